export type Mail = { to: string; subject?: string; body?: string };

/** The address that opens a prepared mail. */
export const mailAddress = ({ to, subject, body }: Mail) => {
  const fields = Object.entries({ subject, body }).flatMap(([name, text]) =>
    text ? [`${name}=${encodeURIComponent(text)}`] : [],
  );
  return `mailto:${to}${fields.length > 0 ? `?${fields.join('&')}` : ''}`;
};
