/** What app/platform draws with: the app's palette and type, which it can't import. */
export const look = {
  ground: '#FFFFFF',
  quietGround: '#F6F8FC',
  text: '#282829',
  quietText: '#6B6B70',
  line: '#EBEBEB',
  accent: '#2CAAE2',
  accentPressed: '#1B8FC4',
  disabled: '#B9DDF0',
  failed: '#D91E36',
  done: '#09A490',
  shade: 'rgba(40, 40, 41, 0.45)',
  regular: 'SofiaProRegular',
  medium: 'SofiaProMedium',
  semiBold: 'SofiaProSemiBold',
  bold: 'SofiaProBold',
} as const;
