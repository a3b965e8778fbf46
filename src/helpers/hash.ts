import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';

/** The only form in which a phone number or an e-mail address goes to analytics. */
export function hashValue(text?: string | null) {
  return text ? bytesToHex(sha256(utf8ToBytes(text.trim().toLowerCase()))) : null;
}
