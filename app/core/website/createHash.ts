import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The SHA-256 digest in lower-case hexadecimal, under which outside services know a person. */
export const createHash = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));
