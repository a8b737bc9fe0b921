import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { ScaledSheet } from '@/platform/screen/scaledSizes';

/** Of the pages about one visit, before the treatment and during it. */
export const appointmentDetailsStyles = ScaledSheet.create({
  header: {
    marginTop: -12,
    paddingHorizontal: 20,
    paddingBottom: 20,
    borderBottomWidth: 1,
    borderColor: Colors.GRAY_92,
  },
  section: { gap: 12, paddingTop: 24, paddingHorizontal: 20 },
  calendarButton: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.JAGUAR,
  },
  calendarPicture: { width: '24@s', height: '24@s' },
  calendarText: {
    fontFamily: fonts.PRIMARY_FONT_REGULAR,
    fontSize: '12@ms',
    lineHeight: '18@ms',
    color: Colors.WHITE,
  },
  calendarName: { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD, fontSize: '14@ms' },
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', marginTop: -12 },
});
