/*
 * Draws a card sent by the server: title, subtitle and link text on the left, a tilted phone on
 * the right. The whole card is the button and leads to the card's destLink. The texts are shown as
 * they came, with no defaults of its own.
 */
import { SlimCardHandleClick } from "@quarvel/frame/pages/card-factory/links";
import type { CmsCard } from "@quarvel/frame/pages/card-factory/names";
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors, useIsTextLarge } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { PhoneArt } from "./PhoneArt";

/** Invites visitors to try the network beside their own. */
export default function JoinTrialCard(card: CmsCard<{ linkText: string }>) {
  const { name, title, subtitle, data, destLink, analytics, positionIndex } = card;
  const { textHeading, textBodySubtle, textLink } = useColors();
  // With large text the phone is dropped and the words take the full width. They then need their
  // own padding on the right, which the phone's column gave them before.
  const hasRoomForArt = !useIsTextLarge();
  return (
    <PageCard
      style={styles.card}
      onPress={() => SlimCardHandleClick(false, destLink, name, analytics, positionIndex)}
    >
      <View style={[styles.texts, !hasRoomForArt && styles.alone]}>
        <Text styleName="headingMdBold" text={title} customStyle={{ color: textHeading }} />
        <Text
          styleName="bodySmRegular"
          text={subtitle}
          customStyle={[styles.subtitle, { color: textBodySubtle }]}
        />
        <View style={styles.link}>
          <Text styleName="bodySmMedium" text={data?.linkText} customStyle={{ color: textLink }} />
          <MyQuarvelIcons.ChevronRight colorKey="iconLink" size={24} />
        </View>
      </View>
      {hasRoomForArt && (
        <View style={styles.artPlace}>
          <View style={styles.art}>
            <PhoneArt width={96} />
          </View>
        </View>
      )}
    </PageCard>
  );
}

/**
 * The phone is 96 wide and so 192 high, more than the card's least height of 188. Being absolute,
 * it doesn't stretch the card, and overflow cuts off what hangs below. Since the phone adds no
 * width either, artPlace has to reserve it: 96 plus a margin. Padding is zero except on the left
 * so that the phone can come near the edge.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    minHeight: 188,
    padding: 0,
    paddingLeft: Space.md + Space._2Xs,
    overflow: "hidden",
  },
  texts: { flex: 1, justifyContent: "center", paddingVertical: Space.md },
  alone: { paddingRight: Space.md },
  subtitle: { marginTop: Space._2Xs, marginBottom: Space.sm },
  link: { flexDirection: "row", alignItems: "center" },
  artPlace: { width: 96 + Space.lg },
  // Its lower half stands below the card's edge.
  art: { position: "absolute", top: Space._3Xl, transform: [{ rotate: "8deg" }] },
});
