import { CustomModalV1 } from './CustomModalV1';
import type { CustomModalV1Props } from './CustomModalV1';
import { CustomModalV2 } from './CustomModalV2';

type CustomModalProps = CustomModalV1Props & {
  /** False draws the form with a close icon and at most one, filled button. */
  V1?: boolean;
};

/** The app's centred dialog. Its owner keeps whether it shows. */
export const CustomModal = ({ V1 = true, ...props }: CustomModalProps) =>
  V1 ? <CustomModalV1 {...props} /> : <CustomModalV2 {...props} />;
