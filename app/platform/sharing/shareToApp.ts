import { Platform } from 'react-native';

export type AppShare = {
  app: 'whatsapp' | 'telegram' | 'facebook' | 'messenger' | 'twitter' | 'instagram';
  title: string;
  message?: string;
  /** For apps that take the link apart from the text. */
  link?: string;
  /** In place of `link`. `data` is a data address. */
  image?: { data: string; type: string; fileName: string };
  forceDialog?: boolean;
};

/** Hands a text, a picture or both to one app, past the system's sheet. */
export const shareToApp = async ({ app, link, image, ...texts }: AppShare): Promise<void> => {
  const { default: Share, Social } = await import('react-native-share');
  const socials = {
    whatsapp: Social.Whatsapp,
    telegram: Social.Telegram,
    facebook: Social.Facebook,
    messenger: Social.Messenger,
    twitter: Social.Twitter,
    instagram: Social.Instagram,
  } as const;
  // The package puts Messenger's link into a query as it stands.
  const isInQuery = Platform.OS === 'ios' && app === 'messenger';
  await Share.shareSingle({
    ...texts,
    social: socials[app],
    ...(link && { url: isInQuery ? encodeURIComponent(link) : link }),
    // On Android the package's file provider reaches the internal cache alone.
    ...(image && {
      url: image.data,
      type: image.type,
      // Android reads the list alone and adds no ending. Without a name each share leaves a new file.
      filenames: [`${image.fileName}.${image.type.split('/')[1]}`],
      useInternalStorage: true,
    }),
  });
};
