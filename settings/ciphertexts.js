const { createCipheriv, createDecipheriv } = require('node:crypto');

/** Live builds have a key of their own. */
const keyNameOf = ({ ENVIRONMENT }) =>
  ['prd', 'production'].includes(ENVIRONMENT)
    ? 'CONFIG_AES_KEY_PRODUCTION'
    : 'CONFIG_AES_KEY_OTHER';

const keyOf = (settings) => Buffer.from(settings[keyNameOf(settings)], 'base64');

const encrypt = (text, settings) => {
  const cipher = createCipheriv('aes-128-ecb', keyOf(settings), null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
};

/** Throws where the text is not encrypted, or with another key. */
const decrypt = (ciphertext, settings) => {
  const decipher = createDecipheriv('aes-128-ecb', keyOf(settings), null);
  const bytes = Buffer.concat([decipher.update(ciphertext, 'base64'), decipher.final()]);
  return new TextDecoder('utf-8', { fatal: true }).decode(bytes);
};

module.exports = { keyNameOf, encrypt, decrypt };
