import type { SlotType } from '@/core/records/PreferredSlot';
import { translations } from '@/localization/translations';
import type { TextKey } from '@/localization/translations';

type ErrorMessages<Text> = Record<
  'selectMinTwoHr' | 'unavailableClinicHours' | 'notValidSlot' | 'pastSlot',
  Text
>;

type PopupLabels<Text> = Record<
  | 'addPopupTitle'
  | 'editPopupTitle'
  | 'popupDescription'
  | 'availabilityText'
  | 'allDayText'
  | 'slotText'
  | 'preferredSlotText',
  Text
>;

export type SlotTexts<Text = string> = {
  errorMessages: ErrorMessages<Text>;
  popupLabels: PopupLabels<Text>;
};

type SlotConfig = SlotTexts<TextKey> & {
  maxSlots: number;
  minSlots: number;
  title: TextKey;
  description: TextKey;
  addSuccessToast: TextKey;
  editSuccessToast: TextKey;
  deleteSuccessToast?: TextKey;
};

const ZUZ: SlotConfig = {
  maxSlots: 6,
  minSlots: 1,
  title: 'ZUZ_SelectReschedule_title',
  description: 'ZUZ_SelectReschedule_description',
  addSuccessToast: 'ZUZ_SelectRescheduleToast_success',
  editSuccessToast: 'ZUZ_EditRescheduleToast_success',
  errorMessages: {
    selectMinTwoHr: 'ZUZ_AddTimePopUp_select_min_2_hrs',
    unavailableClinicHours: 'ZUZ_AddTimePopUp_unavailable_clinic_hrs',
    notValidSlot: 'ZUZ_AddTimePopUp_unavailable_clinic_hrs',
    pastSlot: 'TMA_AddTimePopUp_past_slot',
  },
  popupLabels: {
    addPopupTitle: 'ZUZ_AddTimePopUp_title',
    editPopupTitle: 'ZUZ_EditTimePopUp_title',
    popupDescription: 'ZUZ_AddTimePopUp_min_2_hour',
    availabilityText: 'ZUZ_AddTimePopUp_im_available_from',
    allDayText: 'ZUZ_SelectReschedule_all_day',
    slotText: 'ZUZ_EditTimePopUp_slot',
    preferredSlotText: 'ZUZ_SelectReschedule_my_preferred_slots',
  },
};

const TMA: SlotConfig = {
  ...ZUZ,
  maxSlots: 3,
  minSlots: 3,
  description: 'Appointments_booking_slot_selection',
  deleteSuccessToast: 'Appointments_delete_toast',
  errorMessages: {
    ...ZUZ.errorMessages,
    unavailableClinicHours: 'TMA_AddTimePopUp_doc_unavailable',
    notValidSlot: 'TMA_AddTimePopUp_overlap_time_slot',
  },
  popupLabels: {
    ...ZUZ.popupLabels,
    popupDescription: 'Appointments_AddTimePopUp_min_2_hour',
    availabilityText: 'Appointments_AddTimePopUp_im_available_from',
  },
};

export const slotPickerConfig: Record<SlotType, SlotConfig> = { ZUZ, TMA };

const translated = <Name extends string>(keys: Record<Name, TextKey>) => {
  const texts: Record<Name, string> = { ...keys };
  for (const name in keys) texts[name] = translations[keys[name]];
  return texts;
};

export const slotTextsOf = (type: SlotType): SlotTexts => ({
  errorMessages: translated(slotPickerConfig[type].errorMessages),
  popupLabels: translated(slotPickerConfig[type].popupLabels),
});
