import { bytesToHex } from '@noble/hashes/utils.js';

export const fillRandomly = <Numbers extends Uint8Array>(numbers: Numbers) =>
  numbers.forEach((_, index) => (numbers[index] = Math.floor(Math.random() * 256)));

export const randomUUID = () => {
  const bytes = new Uint8Array(16);
  fillRandomly(bytes);
  return bytesToHex(bytes).replace(/(.{8})(.{4}).(.{3}).(.{3})(.{12})/, '$1-$2-4$3-8$4-$5');
};
