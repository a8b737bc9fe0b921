import { useState } from 'react';

import { CustomModal } from '@/components/dialogs/CustomModal';
import type { Treatment } from '@/core/records/Treatment';
import { evaluateNow } from '@/core/treatment/keeper';
import { alignerKeyOf } from '@/core/treatment/rules/aligners';
import { photosToldBy } from '@/core/treatment/rules/switchProgress';
import { formatString, translations } from '@/localization/translations';

import { modalTypes, nextAlignerLabel, switchPromptOf } from './addImageRules';

type Props = { treatment: Treatment; onSwitch: () => void; onLumSmart: () => void };

/** Offers a switch that is due. It asks once, by the treatment as it was at that moment. */
export const SwitchPromptDialog = ({ treatment: latest, onSwitch, onLumSmart }: Props) => {
  const [treatment] = useState(latest);
  const [prompt] = useState(() => switchPromptOf(evaluateNow(treatment, photosToldBy(treatment))));
  const [isVisible, setVisible] = useState(prompt !== undefined);

  const content =
    prompt === modalTypes.uploadPictureSwitchAlignerLumSmart
      ? {
          title: translations.add_a_photo,
          message: translations.add_a_photo_to_switch,
          successButtonText: translations.add_photo_to_switch_aligner,
          successHandler: onLumSmart,
          cancelButtonText: translations.add_photo_to_photo_journal,
        }
      : {
          title: translations.time_to_switch_aligners,
          message: formatString(translations.tap_to_switch_and_add, nextAlignerLabel(treatment)),
          successButtonText: translations.switch_and_add,
          successHandler: onSwitch,
          cancelButtonText: translations.not_now,
        };
  // The switch may have been made on another device since: then neither it nor its photos are due.
  const isStillWorn = alignerKeyOf(latest) === alignerKeyOf(treatment);
  return (
    <CustomModal isVisible={isVisible && isStillWorn} setModalVisible={setVisible} {...content} />
  );
};
