import type { LinkClick } from "@quarvel/core/analytics";
import type { ServiceAddressTexts } from "@quarvel/features/broadband/cart";
import type { ServiceAddress } from "@quarvel/features/shop/address";
import type { CardPageProps } from "@quarvel/frame/pages/card-factory/names";

type UpdateContext = NonNullable<CardPageProps["updateContextWithCardData"]>;

/** What a checkout page and its cards share. `checkoutPageState` makes it. */
export interface BroadbandCheckoutPageState {
  cartId?: string;
  /** Of the address that gets the service. */
  addressId?: string;
  /** Of the address that the order will be sent to. */
  deliveryAddressId?: string;
  setCardValid: (positionIndex: number, updateContextWithCardData: UpdateContext) => void;
  setCardInvalid: (positionIndex: number, updateContextWithCardData: UpdateContext) => void;
  /** Set once the customer wants to go on: cards then say in red what they lack. */
  shouldEmphasizeMissingData?: boolean;
}

export interface DeliveryAddressRecord {
  id: string;
  street: string;
  cityStateZipCode: string;
}

export interface BroadbandCheckoutServiceAddressCardProps
  extends ServiceAddressTexts,
    Pick<CardPageProps, "positionIndex" | "updateContextWithCardData"> {}

export interface BroadbandCheckoutDeliveryAddressCardProps
  extends Pick<CardPageProps, "positionIndex" | "updateContextWithCardData"> {
  title?: string;
  withAddress?: {
    data?: DeliveryAddressRecord;
    /** It can go nowhere else. */
    isFixed?: boolean;
    editButton?: { text: string; linkClickAnalytic?: LinkClick };
  };
  withoutAddress?: {
    text: string;
    addButton?: { accessibilityLabel: string; linkClickAnalytic?: LinkClick };
  };
}

/** A cart needn't have a number: the address that gets the service tells it from others. */
export interface DeliveredCart {
  cartId?: string;
  serviceAddressId?: string;
}

export interface DeliveryAddressRequest extends DeliveredCart {
  address: ServiceAddress;
}

export interface DeliveryAddressAnswer {
  /** As the carrier writes it. */
  deliveryAddress?: DeliveryAddressRecord;
}
