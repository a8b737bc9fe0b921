type Dialog = {
  texts: string[];
  buttons: { text: string; press: () => void }[];
  onClosed: () => void;
};

const dialogs: Dialog[] = [];

let isInFront = true;
/** Neither phone ever shows a dialog that an app asks for while another is in front. */
export const noteAppState = (state: unknown) => {
  isInFront = state !== 'background';
};

/** The phone's own dialogs lie over everything; nothing else is seen or pressed meanwhile. */
export const topDialog = () => dialogs[dialogs.length - 1];

const show = (
  texts: unknown[],
  buttons: [text: unknown, tell: () => void][],
  onClosed = () => {},
) => {
  if (!isInFront) return;
  const dialog: Dialog = {
    texts: texts.filter(Boolean).map(String),
    buttons: buttons
      .filter(([text]) => text)
      .map(([text, tell]) => ({
        text: String(text),
        press: () => {
          dialogs.splice(dialogs.indexOf(dialog), 1);
          tell();
        },
      })),
    onClosed,
  };
  dialogs.push(dialog);
};

type AndroidDialog = Partial<
  Record<'title' | 'message' | 'buttonPositive' | 'buttonNegative' | 'buttonNeutral', string>
>;
type OnAction = (action: string, button?: number) => void;

export const androidDialogConstants = {
  buttonClicked: 'buttonClicked',
  dismissed: 'dismissed',
  buttonPositive: -1,
  buttonNegative: -2,
  buttonNeutral: -3,
};
export const androidDialogs = {
  showAlert: (dialog: AndroidDialog, _onError: unknown, onAction: OnAction) => {
    const { title, message, buttonPositive, buttonNegative, buttonNeutral } = dialog;
    const buttons = [buttonPositive, buttonNegative, buttonNeutral];
    // There is only one at a time: the next closes it unread.
    if (isInFront) dialogs.splice(0).forEach(({ onClosed }) => onClosed());
    show(
      [title, message],
      buttons.map((text, index) => [text, () => onAction('buttonClicked', -1 - index)]),
      () => onAction('dismissed'),
    );
  },
};

type IosDialog = { title?: string; message?: string; buttons?: Record<string, string>[] };

export const iosDialogs = {
  alertWithArgs: (
    { title, message, buttons = [] }: IosDialog,
    onPress: (button: number, text: string) => void,
  ) =>
    show(
      [title, message],
      buttons.flatMap(Object.entries).map(([id, text]) => [text, () => onPress(Number(id), '')]),
    ),
};
