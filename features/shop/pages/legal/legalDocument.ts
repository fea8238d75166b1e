export interface LegalDocument {
  "brenlow-cms-feed"?: Record<string, { master?: LegalEntry } | undefined>;
}

interface LegalEntry {
  legalLongPath?: { master?: { legalText?: string } }[];
  legalModalPath?: string[];
  legalShortPath?: { master?: { shortLegalLinkLabel?: string } };
}

export interface LegalContainer {
  /** The address of the long text. */
  legalModalPath: string;
  shortLegalLinkLabel: string;
}

/** "/legal/fiber-offer.json?v=2" → "fiber-offer" */
const extractLegalKeyFromUrl = (url: string) => /([^/.?#]+)[^/?#]*(?:[?#]|$)/.exec(url)?.[1] ?? "";

/** "/legal/fiber-offer/container.json" → "fiber-offer" */
const extractLegalContainerKeyFromContainerUrl = (url: string) =>
  extractLegalKeyFromUrl(url.replace(/\/container\b[^/]*$/, ""));

const entryOf = (document: LegalDocument | undefined, key: string) =>
  document?.["brenlow-cms-feed"]?.[key]?.master;

export const legalTextOf = (document: LegalDocument | undefined, url: string) =>
  entryOf(document, extractLegalKeyFromUrl(url))?.legalLongPath?.[0]?.master?.legalText;

export function legalContainerOf(
  document: LegalDocument | undefined,
  url: string,
): LegalContainer | undefined {
  const entry = entryOf(document, extractLegalContainerKeyFromContainerUrl(url));
  const legalModalPath = entry?.legalModalPath?.[0];
  const shortLegalLinkLabel = entry?.legalShortPath?.master?.shortLegalLinkLabel;
  return legalModalPath && shortLegalLinkLabel ? { legalModalPath, shortLegalLinkLabel } : undefined;
}
