type Dialog = { texts: string[]; buttons: { text: string; press: () => void }[] };

const dialogs: Dialog[] = [];

/** The phone's own dialogs lie over everything; nothing else is seen or pressed meanwhile. */
export const topDialog = () => dialogs[dialogs.length - 1];

const show = (texts: unknown[], buttons: [text: unknown, tell: () => void][]) => {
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
    show(
      [title, message],
      buttons.map((text, index) => [text, () => onAction('buttonClicked', -1 - index)]),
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
