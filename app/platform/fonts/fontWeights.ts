/** The weight of each of the app's font families. */
export const fontWeights = {
  SofiaProLight: '300',
  SofiaProRegular: '400',
  SofiaProMedium: '500',
  SofiaProSemiBold: '600',
  SofiaProBold: '700',
  'Averta-Semibold': '600',
} as const;
