import type { WbbCartAnswer } from "@quarvel/features/wbb/feed";
import type { WBBLegalTypes } from "@quarvel/features/wbb/names";

export interface WbbDeliveryAddress {
  /** As the post writes it, line by line. */
  cassAddressLines?: string[];
  street1?: string;
  city?: string;
  stateOrProvince?: string;
  /** Five digits, and in full. */
  postCode?: string;
  postalCode?: string;
}

export interface ImageEntry {
  /** Of what is pictured. */
  imageKey: string;
  imageUrl: string;
}

export interface WbbAgreement {
  type: WBBLegalTypes;
  /** May hold markup. The words of the link stand in it. */
  title: string;
  link?: string;
  html: string;
}

export interface WebLinkAndText {
  prefix: string;
  /** Both the words and the address that they open. */
  link: string;
  suffix: string;
}

export interface WbbLegals {
  followingTermsHeader?: string;
  detailsWebLink?: WebLinkAndText;
  electronicConsent?: string;
  agreeToAllTermsCheckboxText?: string;
  agreements?: WbbAgreement[];
}

/** What lies in the cart for an address, and all that has to be settled before it is ordered. */
export interface WbbCheckoutAnswer extends WbbCartAnswer {
  /** What the customer has there now. */
  internetTypeFriendlyName?: string;
  deliveryAddress?: WbbDeliveryAddress;
  images?: ImageEntry[];
  /** Is part of the service and has a page of its own. */
  security?: { title: string; description?: string };
  legals?: WbbLegals;
}

export interface WbbOrderRequest {
  cartId: string;
  paymentMethodId: string;
  isAutopay: boolean;
  agreements: WBBLegalTypes[];
}

export interface WbbOrderAnswer {
  customerOrderId: string;
}
