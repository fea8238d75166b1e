import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

export const VozidiLinkType = {
  /** A push notification that offers an upgrade. */
  SALES_UPGRADE: "salesUpgrade",
  /** A page that brings a question along. */
  CONTEXTUAL: "contextual",
  PLAIN: "plain",
} as const;
export type VozidiLinkType = (typeof VozidiLinkType)[keyof typeof VozidiLinkType];

/** What a sales link asks on the customer's behalf. The service matches it, so it is not translated. */
export const SALES_UPGRADE_PN_MSG = "I want to upgrade my phone";

type PageParams = Record<string, unknown>;

/** The link's own parameters, over those in its address. */
export function pageParamsOf({ url = "", pageParams }: LinkDescriptor): PageParams {
  const query = /\?([^#]*)/.exec(url)?.[1] ?? "";
  return { ...Object.fromEntries(new URLSearchParams(query)), ...pageParams };
}

/** What the service is told of the link. */
export function deepLinkParamsOf({ action, source, ...params }: PageParams): PageParams {
  return source === undefined ? params : { ...params, src: source };
}

export const getInitialSearchTerm = ({ searchTerm }: PageParams, linkType: VozidiLinkType): string =>
  linkType === VozidiLinkType.CONTEXTUAL && typeof searchTerm === "string" ? searchTerm.trim() : "";

export function getLinkType({ linkType, flowIdentifier, searchTerm }: PageParams): VozidiLinkType {
  if (linkType === VozidiLinkType.SALES_UPGRADE) return VozidiLinkType.SALES_UPGRADE;
  return flowIdentifier || searchTerm ? VozidiLinkType.CONTEXTUAL : VozidiLinkType.PLAIN;
}
