const LETTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789+/';
const CHUNK = 8192;

/** One letter a byte. */
const binary = (bytes: Uint8Array) => {
  const parts: string[] = [];
  for (let at = 0; at < bytes.length; at += CHUNK)
    parts.push(String.fromCharCode(...bytes.subarray(at, at + CHUNK)));
  return parts.join('');
};
const ofBinary = (letters: string) => Uint8Array.from(letters, (letter) => letter.charCodeAt(0));

const encode64 = (letters: string) => {
  const bytes = ofBinary(letters);
  let text = '';
  for (let at = 0; at < bytes.length; at += 3) {
    const [first = 0, second = 0, third = 0] = bytes.subarray(at, at + 3);
    const bits = (first << 16) | (second << 8) | third;
    text += [18, 12, 6, 0].map((shift) => LETTERS[(bits >> shift) & 63]).join('');
  }
  const missing = (3 - (bytes.length % 3)) % 3;
  return text.slice(0, text.length - missing) + '='.repeat(missing);
};

const decode64 = (text: string) => {
  let [letters, bits, held] = ['', 0, 0];
  for (const letter of text.replace(/[\s=]/g, '')) {
    bits = ((bits << 6) | LETTERS.indexOf(letter)) & 0xffffff;
    held += 6;
    if (held < 8) continue;
    held -= 8;
    letters += String.fromCharCode((bits >> held) & 255);
  }
  return letters;
};

export const toBase64 = (bytes: Uint8Array) => encode64(binary(bytes));
export const fromBase64 = (text: string) => ofBinary(decode64(text));
export const toBytes = (text: string) => ofBinary(unescape(encodeURIComponent(text)));
export const toText = (bytes: Uint8Array) => decodeURIComponent(escape(binary(bytes)));

const viewOf = (data?: ArrayBuffer | ArrayBufferView) => {
  if (!data) return new Uint8Array();
  return ArrayBuffer.isView(data)
    ? new Uint8Array(data.buffer, data.byteOffset, data.byteLength)
    : new Uint8Array(data);
};

/** The phones' engine knows these; a bare one does not. */
export const installEncodings = () =>
  Object.assign(globalThis, {
    atob: (text: string) => decode64(String(text)),
    btoa: (letters: string) => encode64(String(letters)),
    TextEncoder: class {
      encoding = 'utf-8';
      encode = (text = '') => toBytes(String(text));
    },
    TextDecoder: class {
      encoding = 'utf-8';
      decode = (data?: ArrayBuffer | ArrayBufferView) => toText(viewOf(data));
    },
  });
