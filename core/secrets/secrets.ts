/** Field names by the kind of secret they hold, in lower case with "_" between their words. */
const NAMES = {
  session: /cookie|token|jwt|authorization|credential|secret|activation_code/,
  password: /pass_?(word|code|phrase)|(^|_)(pwd|psk|pin|(wifi|network|wpa|pre_?shared)_key)$/,
  payment:
    /(card|bank_?account|routing|checking|savings)_?(number|num|no$)|security_?code|payment_?data|(^|_)(cvv|cvc)|^routing$/,
  identity: /social_?security|(^|_)ssn|driver_?licen[cs]e_?number/,
};

export type SecretKind = keyof typeof NAMES;

export const MASK = "…";

/** What a field, header or parameter of this name holds that nobody else may read. */
export function secretKindOf(name: string): SecretKind | undefined {
  const words = name
    .replace(/([a-z\d])([A-Z])/g, "$1_$2")
    .replaceAll("-", "_")
    .toLowerCase();
  return (Object.keys(NAMES) as SecretKind[]).find((kind) => NAMES[kind].test(words));
}

const PARAMETER = /\b(\w[\w-]{0,60})=([^&\s?]+)/g;
/** The gateway takes a new Wi-Fi password under a name that does not say so. */
const NEW_PASSPHRASE = /(passphrase-update\?(?:\S*&)?data=)[^&\s]+/g;
/** The call assistant's contacts travel in the address: other people's names and numbers. */
const CONTACTS = /((?:upload|delete)-contacts\?)[^\s"]+/g;
const JSON_FIELD = /"([\w-]+)"\s*:\s*("(?:[^"\\]|\\.)*"|\d+)/g;
/** No card's number begins with 1, as times in milliseconds do. */
const CARD_NUMBER = /\b[2-6]\d{3}([ -]?)\d{4,6}\1\d{4,5}(?:\1\d{1,7})?\b/g;
const SOCIAL_SECURITY_NUMBER = /\b\d{3}-\d{2}-\d{4}\b/g;

/** A text or an address without what is named like a secret or looks like a card or social security number. */
export function maskSecrets(text: string): string {
  return text
    .replace(NEW_PASSPHRASE, `$1${MASK}`)
    .replace(CONTACTS, `$1${MASK}`)
    .replace(PARAMETER, (whole, name, value) =>
      secretKindOf(name) && !/^(true|false)\b/.test(value) ? `${name}=${MASK}` : whole,
    )
    .replace(JSON_FIELD, (whole, name) => (secretKindOf(name) ? `"${name}":"${MASK}"` : whole))
    .replace(CARD_NUMBER, MASK)
    .replace(SOCIAL_SECURITY_NUMBER, MASK);
}
