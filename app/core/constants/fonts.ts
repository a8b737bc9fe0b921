// Phones have the files behind these names built in (app.config.ts), the browser loads them.
export const fonts = {
  PRIMARY_FONT_LIGHT: 'SofiaProLight',
  PRIMARY_FONT_REGULAR: 'SofiaProRegular',
  PRIMARY_FONT_MEDIUM: 'SofiaProMedium',
  PRIMARY_FONT_BOLD: 'SofiaProBold',
  PRIMARY_FONT_SEMI_BOLD: 'SofiaProSemiBold',
  AVERTA_SEMIBOLD: 'Averta-Semibold',
} as const;
