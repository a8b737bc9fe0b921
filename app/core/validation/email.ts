/** As it is sent. Many keyboards add a blank to an address that they fill in, and East Asian ones can write it wide. */
export const formattedEmail = (typed: string) => typed.normalize('NFKC').trim().toLowerCase();

/** Gmail gives out no shorter names, so that one is a slip of the finger. */
const SHORTEST_GMAIL_NAME = 6;

export const validateEmail = (text = ''): boolean => {
  const [name = '', domain = ''] = text.split('@');
  if (domain.toLowerCase() === 'gmail.com' && name.length < SHORTEST_GMAIL_NAME) return false;
  return (
    /^[a-z0-9_.-]+@(?:[a-z0-9-]+\.)+[a-z0-9]{2,}$/i.test(text) &&
    // No such domain exists; ".com" is meant.
    !/\.con$/i.test(text)
  );
};
