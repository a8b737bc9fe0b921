import { Colors } from '@/core/constants/Colors';
import { fonts } from '@/core/constants/fonts';
import { AppConfig } from '@/core/config/AppConfig';
import { moderateVerticalScale, ScaledSheet, verticalScale } from '@/platform/screen/scaledSizes';

const regular = { fontFamily: fonts.PRIMARY_FONT_REGULAR, color: Colors.JAGUAR } as const;
const semiBold = { fontFamily: fonts.PRIMARY_FONT_SEMI_BOLD, color: Colors.JAGUAR } as const;
const centred = { alignItems: 'center', justifyContent: 'center' } as const;
const row = { flexDirection: 'row', alignItems: 'center' } as const;

// A triangle: the border of a box without a size.
const pointer = {
  width: 0,
  height: 0,
  alignSelf: 'center',
  borderLeftWidth: 10,
  borderRightWidth: 10,
  borderLeftColor: Colors.TRANSPARENT,
  borderRightColor: Colors.TRANSPARENT,
} as const;

/** The look of guided tours: the veil, the bubble, and where each step stands on the screen. */
export const guideStyles = ScaledSheet.create({
  // Bubble
  bubble: {
    width: '100%',
    minHeight: '150@ms',
    justifyContent: 'space-between',
    padding: '20@ms',
    paddingBottom: '16@ms',
    borderRadius: '12@ms',
    backgroundColor: Colors.WHITE,
  },
  upPointer: {
    ...pointer,
    marginBottom: -1,
    borderBottomWidth: 12,
    borderBottomColor: Colors.WHITE,
  },
  downPointer: { ...pointer, marginTop: -1, borderTopWidth: 12, borderTopColor: Colors.WHITE },
  heading: { ...semiBold, fontSize: '18@ms', lineHeight: '25@ms' },
  content: { ...regular, marginTop: '8@ms', fontSize: '14@ms', lineHeight: '20@ms' },
  bottomRow: { ...row, justifyContent: 'flex-end', marginTop: '16@ms' },
  dotRow: { marginRight: 'auto', marginLeft: '-5@ms', paddingVertical: 0 },
  activeDot: {
    width: '8@ms',
    height: '8@ms',
    marginHorizontal: '4@ms',
    borderRadius: '4@ms',
    backgroundColor: Colors.LIGHT_BLUE,
  },
  inactiveDot: {
    width: '8@ms',
    height: '8@ms',
    marginHorizontal: '2@ms',
    borderRadius: '4@ms',
    backgroundColor: Colors.GRAY_40,
  },
  skip: { minHeight: 44, justifyContent: 'center', paddingHorizontal: '16@ms' },
  skipText: { ...semiBold, fontSize: '14@ms', color: Colors.GRAY_40 },
  buttonFrame: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', minWidth: '92@ms', minHeight: 44 },
  button: { backgroundColor: Colors.LIGHT_BLUE },
  buttonText: { ...semiBold, fontSize: '14@ms', color: Colors.WHITE },

  // Tour frame
  scrollContainer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    zIndex: 9999,
    elevation: 24,
    alignItems: 'center',
    paddingHorizontal: '24@s',
    backgroundColor: Colors.JAGUAR_MEDIUM,
  },
  guideContainer: { flex: 1, width: '100%' },
  scrollView: { width: '100%' },
  contentContainerStyle: { flexGrow: 1, paddingBottom: '24@vs' },

  // Step placements
  screen1: { width: '100%', alignItems: 'center' },
  screen1Content: { width: '100%', alignItems: 'center', marginTop: '400@vs' },
  screen2: { width: '100%', height: '100%' },
  screen2Content: {
    flex: 1,
    width: '100%',
    justifyContent: 'flex-end',
    marginBottom:
      verticalScale(262) + moderateVerticalScale(16) + verticalScale(AppConfig.IS_IOS ? 24 : 28),
  },
  screen3: { width: '100%' },
  screen3Content: { width: '100%', marginTop: '260@vs' },
  screen4: { width: '100%' },
  screen4Content: { width: '100%', marginTop: '135@vs' },
  screen5Content: { width: '100%', marginTop: '235@vs' },

  // Redrawn elements of the dashboard
  timerControls: { ...row, justifyContent: 'center', gap: '16@ms' },
  timerIcon: {
    ...centred,
    width: '44@ms',
    height: '44@ms',
    borderRadius: '22@ms',
    backgroundColor: Colors.WHITE,
  },
  pauseIcon: {
    ...centred,
    width: '64@ms',
    height: '64@ms',
    borderRadius: '32@ms',
    backgroundColor: Colors.WHITE,
  },
  alertCard: {
    width: '100%',
    padding: '16@ms',
    borderRadius: '12@ms',
    backgroundColor: Colors.WHITE,
  },
  alertHeadingRow: { ...row, gap: '8@ms' },
  alertHeading: { ...semiBold, flexShrink: 1, fontSize: '16@ms', lineHeight: '22@ms' },
  noticeMarker: {
    width: '8@ms',
    height: '8@ms',
    borderRadius: '4@ms',
    backgroundColor: Colors.ALIZARIN,
  },
  alertSubHeading: { ...regular, marginTop: '4@ms', fontSize: '14@ms', lineHeight: '20@ms' },
  swipeButton: { flexGrow: 0, flexBasis: 'auto', width: '100%', marginTop: '12@ms' },
  swipeRail: { borderRadius: '30@ms' },
  swipeThumb: { ...centred, backgroundColor: Colors.WHITE },
  swipeLabel: { fontSize: '14@ms' },
  wearTimeCard: {
    ...row,
    width: '100%',
    gap: '12@ms',
    padding: '16@ms',
    borderRadius: '12@ms',
    backgroundColor: Colors.WHITE,
  },
  wearTimeIcon: { width: '24@ms', height: '24@ms' },
  instruction: {
    ...regular,
    marginTop: '12@ms',
    fontSize: '14@ms',
    lineHeight: '20@ms',
    textAlign: 'center',
    color: Colors.WHITE,
  },

  // Referral guide lines
  referralGuideHeader: { ...semiBold, marginTop: '12@ms', fontSize: '14@ms', lineHeight: '20@ms' },
  referralGuideContet: { ...regular, fontSize: '14@ms', lineHeight: '20@ms' },
});
