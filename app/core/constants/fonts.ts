// The files behind these names are loaded by the app's entry.
export const fonts = {
  PRIMARY_FONT_LIGHT: 'SofiaProLight',
  PRIMARY_FONT_REGULAR: 'SofiaProRegular',
  PRIMARY_FONT_MEDIUM: 'SofiaProMedium',
  PRIMARY_FONT_BOLD: 'SofiaProBold',
  PRIMARY_FONT_SEMI_BOLD: 'SofiaProSemiBold',
  AVERTA_SEMIBOLD: 'Averta-Semibold',
} as const;
