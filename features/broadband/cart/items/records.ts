import type { LinkClick } from "@quarvel/core/analytics";
import type { ThemeColorKey } from "@quarvel/ui/theme";
import type { ImageSourcePropType } from "react-native";

/** An item of the classic cards. */
export interface CartItem {
  title: string;
  subtitle?: string;
  imageUrl?: string;
  imageBackgroundColor?: ThemeColorKey;
  imageFillColor?: ThemeColorKey;
  /** Chooses the picture for an item that has none. */
  itemType?: string;
}

/** Gives the picture of an item type that only the flow knows. */
export type ItemFallbackImageResolver = (itemType: string | undefined) => ImageSourcePropType | undefined;

/** An item of the newer cards. */
export interface FsCartItem {
  title: string;
  subtitle?: string;
  cost?: { price: number; billingRecurrenceLabel: string } | { includedLabel?: string };
  /** An icon of the design system, or a picture. */
  icon?: { name: string } | { uri: string };
  /** Where a press on the item leads. */
  navigation?: {
    redirectScreenName?: string;
    itemLinkClick?: LinkClick;
    /** Reported when the page that was opened is closed. */
    closeDetailsLinkClick?: LinkClick;
  };
}

/** What arrives on one day. */
export interface DeliveryGroup<Item> {
  title: string;
  /** Stands before the date. */
  subtitle?: string;
  /** As it is shown. */
  estimatedDeliveryDate?: string;
  items?: Item[];
  legal?: string;
}

/** Spaces and punctuation between the three come with the texts. */
export interface ServiceAddressTexts {
  addressPrefix?: string;
  address?: string;
  addressSuffix?: string;
}
