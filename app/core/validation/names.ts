// Names may hold letters of any script.
const forbidden = /[!@#$%^&*_+=[\]{};:\\|<>]/;

export const hasForbiddenCharacter = (text: string) => forbidden.test(text);

export const isValidName = (text = ''): boolean =>
  !hasForbiddenCharacter(text) && /[^ ]/.test(text);
