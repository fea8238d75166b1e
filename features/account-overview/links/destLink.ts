/** Where a tap on an overview card leads. */
export interface DestLink {
  /** Another feed; the app opens none. */
  native_feed_refId?: string;
  /** The name of a web target. */
  action_type?: string;
  /** The hand-off kind, in any letter case. */
  hand_off_app?: string;
  /** "name=value" pairs joined by "&"; for "UrlRedirect", "url=" and an address. */
  qparams?: string;
  /** A native URL, a link into Domivo, a whole web address, or a path of the site. */
  href?: string;
  /** What opens where Domivo is not installed, provided that `open_nbrowser` is set. */
  alt_href?: string;
  open_nbrowser?: boolean | string;
  hand_off_aem?: string;
  text_rudu?: string;
  image_href?: string;
  image_alt_text?: string;
  label?: string;
}

export enum DestLinkCommandType {
  AbsoluteUrl = 1,
  RelativeUrl = 2,
  Action = 3,
  LinkedFeed = 4,
  Navigation = 5,
  DOMIVO = 6,
}

/** The native targets that a card may name. */
export const DestLinkNavigation = { shop: "shopngo" } as const;

export const Scheme = {
  native: "native://",
  domivo: "domivo://",
  http: "http://",
  https: "https://",
} as const;

export const DOMIVO_DEEP_LINK_URL = Scheme.domivo;
