import { Platform } from 'react-native';

import { translations } from '@/localization/translations';

import { SheetWheel, WheelSheet } from '../shared/WheelSheet';
import type { Choices } from './journalRules';

type WheelPositions = { type: number; aligner: number };

type Props = {
  isVisible: boolean;
  choices: Choices;
  positions: WheelPositions;
  onTurn: (positions: WheelPositions) => void;
  onClose: () => void;
  onConfirm: () => void;
};

const TEXT_SIZE = Platform.OS === 'android' ? 22 : 18;

/** Chooses a photo to compare by its kind of treatment and its aligner. */
export const DisplayPhotoSheet = ({ choices, positions, onTurn, ...sheet }: Props) => (
  <WheelSheet title={translations.photo_select_display_photo} {...sheet}>
    <SheetWheel
      name="cameraType"
      label={translations.aligner_treatment}
      items={choices.map(({ type }) =>
        type === 'Aligner' ? translations.aligner : translations.Refinement,
      )}
      index={positions.type}
      onChange={(type) => onTurn({ type, aligner: 0 })}
      textSize={TEXT_SIZE}
      emptyText={translations.no_photos_available}
    />
    <SheetWheel
      name="cameraNumber"
      label={translations.aligner}
      items={choices[positions.type]?.aligners ?? []}
      index={positions.aligner}
      onChange={(aligner) => onTurn({ ...positions, aligner })}
      textSize={TEXT_SIZE}
      emptyText="No aligners available"
    />
  </WheelSheet>
);
