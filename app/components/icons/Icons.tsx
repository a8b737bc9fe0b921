/*
 * Offers glyphs grouped by icon set and looked up by name. Each set component finds the drawing
 * for its name and hands it to Glyph, which renders it through Icon.
 */
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import { Icon } from './Icon';

type GlyphProps<Name> = {
  name: Name;
  size?: number;
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
};

/**
 * Narrower than Icon's own drawing props: glyphs choose only their paths and take the default box,
 * line width and tint.
 */
type Drawing = { line?: string; solid?: string };

/**
 * Closed path shared by both volume glyphs, which append their waves or cross as new subpaths.
 */
const speaker = 'M11.25 5.25L7 8.75H4.4a.9.9 0 0 0-.9.9v4.7a.9.9 0 0 0 .9.9H7l4.25 3.5Z';

/**
 * The keys are the names callers pass, matched exactly as spelled. Using satisfies keeps them
 * literal, so an unknown name fails type checking.
 */
const entypo = {
  'controller-play': { solid: 'M8 5.9v12.2a.5.5 0 0 0 .77.42l9.5-6.1a.5.5 0 0 0 0-.84l-9.5-6.1Z' },
  'controller-paus': { solid: 'M7.5 6h2v12h-2ZM14.5 6h2v12h-2Z' },
} satisfies Record<string, Drawing>;

const feather = {
  'volume-2': { line: `${speaker}M15 9.25a4 4 0 0 1 0 5.5M17.75 6.5a7.9 7.9 0 0 1 0 11` },
  'volume-x': { line: `${speaker}M15.5 9.5l5 5M20.5 9.5l-5 5` },
  maximize: { line: 'M4.5 9V4.5H9M15 4.5h4.5V9M19.5 15v4.5H15M9 19.5H4.5V15' },
  flag: { line: 'M5.5 21V4.5c4-2.25 8.5 2.25 13 0v9c-4.5 2.25-9-2.25-13 0' },
  minimize: { line: 'M9 4.5V9H4.5M19.5 9H15V4.5M15 19.5V15h4.5M4.5 15H9v4.5' },
} satisfies Record<string, Drawing>;

const materialCommunity = {
  restart: { line: 'M7.2 7.6a6.9 6.9 0 1 1-1.9 3.1M7.4 3.6v4.2h4.2' },
} satisfies Record<string, Drawing>;

/**
 * Size goes in as width, which Icon uses unscaled; only its own size is fitted to the screen. An
 * omitted colour falls back to Icon's tint.
 */
const Glyph = ({
  drawing,
  size = 12,
  color,
  style,
}: { drawing: Drawing } & Omit<GlyphProps<string>, 'name'>) => (
  <Icon {...drawing} width={size} color={color} style={style} />
);

const Entypo = ({ name, ...look }: GlyphProps<keyof typeof entypo>) => (
  <Glyph drawing={entypo[name]} {...look} />
);

const Feather = ({ name, ...look }: GlyphProps<keyof typeof feather>) => (
  <Glyph drawing={feather[name]} {...look} />
);

export const MaterialCommunityIcons = ({
  name,
  ...look
}: GlyphProps<keyof typeof materialCommunity>) => (
  <Glyph drawing={materialCommunity[name]} {...look} />
);

/** The few glyphs that screens name by their icon set, drawn like the app's other icons. */
export const Icons = { Entypo, Feather, MaterialCommunityIcons };
