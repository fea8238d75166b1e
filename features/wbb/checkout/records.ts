import type { WbbCartAnswer, WbbLegals } from "@quarvel/features/wbb/feed";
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

/** What the back end adds to the feed and the cart before Velora is ordered. The page can do without each of it. */
export interface WbbCheckoutAnswer extends WbbCartAnswer {
  /** What the customer has there now. */
  internetTypeFriendlyName?: string;
  deliveryAddress?: WbbDeliveryAddress;
  images?: ImageEntry[];
  /** Is part of the service and has a page of its own. */
  security?: { title: string; description?: string };
  legals?: WbbLegals;
}

/** A cart needn't have a number: its address tells it from others. */
export interface WbbCartName {
  cartId?: string;
  serviceAddressId?: string;
}

export interface WbbOrderRequest extends WbbCartName {
  paymentMethodId: string;
  isAutopay: boolean;
  agreements: WBBLegalTypes[];
}

export interface WbbOrderAnswer {
  customerOrderId: string;
}
