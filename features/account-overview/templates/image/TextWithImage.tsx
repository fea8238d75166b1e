/*
 * Sets a card's picture beside its texts, on the left unless the card is of the image-right
 * template. The picture is resolved from the card's data, and the texts come as children.
 */
import { IMAGE_RIGHT_CARD_TEMPLATE_KEY } from "@quarvel/frame/pages/skeleton-page/account-overview";
import { getImageUriFromSource, RemoteImage } from "@quarvel/ui/design-system/media";
import { Space } from "@quarvel/ui/design-system/tokens";
import { fetchImage } from "@quarvel/ui/theme";
import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import type { TemplateCard, TemplateContent } from "../templateCard";
import { renderedImageTestId } from "../testIds";

/** Takes no room where there is no picture, or it does not load. */
export function InnerImage({ card_image }: TemplateContent) {
  // Either step may find nothing, and `uri` is a string all the same.
  const source = fetchImage(card_image);
  const uri = (source && getImageUriFromSource(source)) || "";
  return <RemoteImage uri={uri} resizeMode="contain" style={styles.image} testID={renderedImageTestId} />;
}

interface TextWithImageProps extends TemplateCard {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function TextWithImage({ card_name, template, name, data, style, children }: TextWithImageProps) {
  // The first of the three that is neither null nor undefined decides alone: with another
  // `card_name`, a matching `template` is not looked at.
  const isImageRight = (card_name ?? template ?? name) === IMAGE_RIGHT_CARD_TEMPLATE_KEY;
  return (
    <View style={[styles.row, isImageRight && styles.reversed]}>
      <InnerImage {...data} />
      <View style={[styles.texts, style]}>{children}</View>
    </View>
  );
}

/**
 * Reversing the row swaps the sides but not the order of the elements. The texts take the width
 * that the 60-wide picture and the gap leave.
 */
const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: Space.md },
  reversed: { flexDirection: "row-reverse" },
  image: { width: 60, height: 60 },
  texts: { flex: 1, gap: Space._3Xs },
});
