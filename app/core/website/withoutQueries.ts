/** What a report may say: an address in an error's text can carry a token in its query. */
export const withoutQueries = (text: string) =>
  text.replace(/(https?:\/\/[^\s?#"']*)[?#][^\s"']*/gi, '$1');
