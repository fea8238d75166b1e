import type { BuyflowItemProps } from "@quarvel/features/broadband/pieces";
import type { ImageSourcePropType } from "react-native";
import type { CartItem } from "./records";

/** A row of the classic lists. */
export const toBuyflowItem = (
  item: CartItem,
  fallbackLocalSource: ImageSourcePropType,
): BuyflowItemProps => ({
  title: item.title,
  subtitle: item.subtitle,
  remoteImageUrl: item.imageUrl,
  remoteImageBackgroundColor: item.imageBackgroundColor,
  remoteImageFillColor: item.imageFillColor,
  fallbackLocalSource,
});
