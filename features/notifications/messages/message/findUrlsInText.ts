export const LinkType = { URL: "URL", PHONE_NUMBER: "PHONE_NUMBER", EMAIL: "EMAIL" } as const;
export type LinkType = (typeof LinkType)[keyof typeof LinkType];

export interface TextLink {
  /** As it stands in the text. */
  url: string;
  start: number;
  end: number;
  linkType: LinkType;
}

// The text is anybody's: whatever can be tried again has a bound, so that none can keep the search busy.
const LABELS = String.raw`(?:[a-z\d-]{1,63}\.){1,5}`;
const EMAIL = String.raw`[\w.%+-]{1,64}@${LABELS}[a-z]{2,24}\b`;
const PATH = String.raw`/[^\s<>"“”]`;
/** Short links end in these. Just any ending would make links of "incl.taxes/fees" and "St.Louis/MO". */
const SHORT_ENDINGS = "co|ly|me|io|gl|gd|gy|ms|app|link";
const WEB = String.raw`(?:https?://|www\.)[\w[][^\s<>"“”]*|${LABELS}(?:(?:com|net|org|gov|edu)(?:\.[a-z]{2}(?=/))?\b(?:${PATH}*)?|(?:${SHORT_ENDINGS})${PATH}+)`;
const PHONE = String.raw`(?:\+?1[ .-]?)?(?:\(\d{3}\) ?|\d{3}[ .-]?)\d{3}[ .-]?\d{4}(?![\w@]|[.-]\d)`;
/** One pass from left to right: what an address has taken, no phone number can. */
const LINK = new RegExp(String.raw`(?<![\w@$#]|\d[.-])(?:(${EMAIL})|(${WEB})|${PHONE})`, "gi");

const CLOSING_SIGNS = ".,;:!?'’…]";

/** What ends the sentence or a bracket around the address is no part of it. */
function withoutClosingSigns(address: string): string {
  const signs = address.includes("(") ? CLOSING_SIGNS : `${CLOSING_SIGNS})`;
  let end = address.length;
  while (end > 0 && signs.includes(address.charAt(end - 1))) end--;
  return address.slice(0, end);
}

export interface LinkSwitches {
  includePhoneNumbers?: boolean;
  includeEmailAddresses?: boolean;
}

/** Web addresses, e-mail addresses and phone numbers, in their order. */
export function findUrlsInText(
  fullText: string,
  { includePhoneNumbers = true, includeEmailAddresses = true }: LinkSwitches = {},
): TextLink[] {
  const links = [...fullText.matchAll(LINK)].map(({ 0: found, 1: email, 2: web, index: start }) => {
    const url = web ? withoutClosingSigns(web) : found;
    const linkType = web ? LinkType.URL : email ? LinkType.EMAIL : LinkType.PHONE_NUMBER;
    return { url, start, end: start + url.length, linkType };
  });
  // What is not wanted is found all the same: else a mailbox's domain would pass for a web address.
  const isWanted = { URL: true, PHONE_NUMBER: includePhoneNumbers, EMAIL: includeEmailAddresses };
  return links.filter(({ linkType }) => isWanted[linkType]);
}
