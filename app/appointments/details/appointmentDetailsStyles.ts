import { typography } from '@/components/text/typography';
import { Colors } from '@/core/constants/Colors';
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
    ...typography.caption,
    color: Colors.WHITE,
  },
  calendarName: { ...typography.smallStrong, color: Colors.WHITE },
  link: { alignSelf: 'flex-start', minHeight: 44, justifyContent: 'center', marginTop: -12 },
});
