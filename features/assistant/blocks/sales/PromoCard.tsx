/*
 * Draws a promotion as a horizontal card. `contentOf` turns the promo's texts into content items,
 * and the card gets them with the picture, if there is one, and the press handler.
 */
import type { PromoCardData } from "@quarvel/features/assistant/conversation";
import { Card, type CardContentItem } from "@quarvel/ui/design-system/card";
import { useColors } from "@quarvel/ui/design-system/tokens";

export function PromoCard({ onPress, ...promo }: PromoCardData & { onPress?: () => void }) {
  const { imageUrl, testID } = promo;
  const iconColor = useColors("iconLink");
  return (
    <Card
      variation="horizontal"
      testID={testID}
      onPress={onPress}
      imageResizeMode="contain"
      graphic={imageUrl ? { imageProps: { uri: imageUrl }, testID: `${testID}-image` } : undefined}
      content={{ items: contentOf(promo, iconColor) }}
    />
  );
}

function contentOf(
  { title, subtitle, priceLabel, promoText, testID }: PromoCardData,
  iconColor: string,
): CardContentItem[] {
  // Each item spreads these defaults first and then overrides some, so the price is held to one
  // line while the title and subtitle may take two.
  const line = { inputType: "text", styleName: "headingMdMedium", numberOfLines: 2 } as const;
  const lines: CardContentItem[] = [
    { ...line, text: title, testID: `${testID}-title` },
    { ...line, text: subtitle, styleName: "bodyXsRegular", testID: `${testID}-subtitle` },
    { ...line, text: priceLabel, numberOfLines: 1, testID: `${testID}-price` },
  ];
  // An absent or empty promo text adds no badge. Otherwise the badge comes last, after the price.
  if (!promoText) return lines;
  return lines.concat({
    inputType: "badge",
    variation: "status",
    type: "badgeSecondaryActive",
    text: promoText,
    upperCase: false,
    iconName: "Offer",
    iconColor,
    numberOfLines: 1,
    testID: `${testID}-promoBadge`,
  });
}
