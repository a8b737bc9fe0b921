/** Only in the browser is there a page to tell the language to. */
export const followPageLanguage = () => {};
