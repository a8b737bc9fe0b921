import type { PhotoUploadSpecification } from '@/core/records/Treatment';
import { PHOTO_UPLOAD_INSTRUCTION_TYPES } from '@/core/treatment/dashboardConstants';
import { formatString, translations } from '@/localization/translations';

const { BookAppointment, Others, MoveToNextAligner, ContinueInCurrentAligner } =
  PHOTO_UPLOAD_INSTRUCTION_TYPES;

const getInstructionTitle = ({ last_instruction }: PhotoUploadSpecification) => {
  if (last_instruction === BookAppointment)
    return translations.LumSmartS2_BookAppointmentInstruction_more_information;
  if (last_instruction === Others)
    return translations.LumSmartS2_OthersInstruction_more_information;
  return translations.LumSmartS2_SwitchAligners_follow_instructions;
};

const getFirstInstruction = (submission: PhotoUploadSpecification) => {
  if (submission.last_instruction === MoveToNextAligner)
    return [translations.LumSmartS2_Switch_continue_to_next];
  if (submission.last_instruction !== ContinueInCurrentAligner) return [];
  const days = submission.last_instruction_args?.days_to_wear || '';
  return [formatString(translations.LumSmartS2_Switch_wear_current_aligners, days)];
};

/** What the review of the latest photos asks of the patient. */
export const reviewInstructions = (submission: PhotoUploadSpecification = {}) => ({
  lead: getInstructionTitle(submission),
  bullets: [...getFirstInstruction(submission), ...(submission.details ?? [])],
});
