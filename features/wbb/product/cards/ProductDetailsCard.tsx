/*
 * Shows one product card: its film, then title, subtitle and any small print. A primary card has a
 * film of fixed height without side margins, and the equipment buttons below its words. The card
 * list sets `shouldPlayVideo` for the card whose turn it is, and the card remembers that turn in a
 * ref.
 */
import type { ProductCard } from "@quarvel/features/wbb/feed";
import { FormattedText } from "@quarvel/ui/design-system/text";
import { BorderRadius, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Words } from "@quarvel/ui/page-pieces";
import { memo, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { productTestIds as ids } from "../testIds";
import { EquipmentDetailsButton } from "./EquipmentDetailsButton";
import { WbbVideo } from "./WbbVideo";

export const PRIMARY_CARD_HEIGHT = 326;

interface ProductDetailsCardProps {
  productDetailsCardData: ProductCard;
  shouldPlayVideo: boolean;
}

/** A film with its words. Once it has begun, it plays to its end, whatever is scrolled to. */
export const ProductDetailsCard = memo(function ProductDetailsCard({
  productDetailsCardData: card,
  shouldPlayVideo,
}: ProductDetailsCardProps) {
  const hasBegun = useRef(false);
  // This can go from false to true but not back: after true and then false in the props, the ref
  // is still true. It is set during rendering, so the film gets the new value in the same pass,
  // with no second render.
  hasBegun.current ||= shouldPlayVideo;
  return (
    <View testID={`${ids.pdpCardTestId}_${!!card.isPrimary}`} style={styles.card}>
      <WbbVideo
        data={card}
        shouldPlayVideo={hasBegun.current}
        style={card.isPrimary ? styles.primaryFilm : styles.film}
        testID={ids.pdpCardVideoTestId}
      />
      <View style={styles.words}>
        <Words isTitle styleName="headingLgBold" text={card.title} />
        <Words styleName="bodyBaseRegular" color="textBody" text={card.subtitle} />
        {!!card.extraDescription && <SmallPrint {...card} />}
        {card.isPrimary && <EquipmentDetailsButton />}
      </View>
    </View>
  );
});

/**
 * The bold part is put between double asterisks. "Note" and "Taxes apply" become "**Note** Taxes
 * apply"; without the bold part, `filter` drops it and no space is left in front.
 */
const SmallPrint = ({ boldDescriptionText, extraDescription }: ProductCard) => (
  <FormattedText
    textStyleKey="bodyXxsRegular"
    textCustomStyle={{ color: useColors("textBodySubtle") }}
    text={[boldDescriptionText && `**${boldDescriptionText}**`, extraDescription].filter(Boolean).join(" ")}
  />
);

const styles = StyleSheet.create({
  card: { paddingBottom: 80 },
  primaryFilm: { height: PRIMARY_CARD_HEIGHT },
  film: { width: "auto", marginHorizontal: Space.lg, borderRadius: BorderRadius._16 },
  words: { gap: Space.xs, paddingTop: Space.lg, paddingHorizontal: Space.lg },
});
