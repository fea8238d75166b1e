/*
 * Draws a text block of a card with the text component of the current element set. Styles that
 * begin with "inline" go to CSIInlineText, which makes a link or phone number pressable or puts a
 * badge or signal icon beside the text; other styles are drawn as plain block text. The frame
 * around either kind carries the centring and the title's margin.
 */
import { isValidUrl, openPhone } from "@quarvel/core/utils/urls";
import { WifiIconByStrength } from "@quarvel/features/home-network/cards";
import { WifiStrength } from "@quarvel/features/home-network/names";
import { type ElementProps, numberOf, openCardLink, textOf } from "@quarvel/frame/adaptive-cards";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, type ColorKey, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { Pressable, StyleSheet, View } from "react-native";
import { isCentred, TextBlockStyle } from "../document/vocabulary";
import { useElementSet } from "./elementSets";
import { csiCardIds } from "./testIds";

export function CSITextBlock({ data }: ElementProps) {
  const { BlockText } = useElementSet();
  // Used twice: the frame centres the block as a whole, and isCentred lets the text component
  // centre the lines of a wrapped text too.
  const centred = isCentred(data.horizontalAlignment);
  return (
    <View
      style={[centred && styles.centred, data.style === TextBlockStyle.TITLE && styles.title]}
      testID={csiCardIds.textBlock}
    >
      {data.style?.startsWith("inline") ? (
        <CSIInlineText data={data} />
      ) : (
        <BlockText text={data.text} style={data.style} isCentred={centred} />
      )}
    </View>
  );
}

/** A link, or a text beside its number or a signal. */
function CSIInlineText({ data }: ElementProps) {
  const { BlockText } = useElementSet();
  const { textLink } = useColors();
  // Without a url the text itself is the target, so a block that holds just a phone number can be
  // dialled.
  const { text = "", style, url = text } = data;
  const isDialer = style === TextBlockStyle.INLINE_DIALER;

  // A link whose url fails the check falls through to the row below and is drawn as text that
  // cannot be pressed. A dialer skips the check, since its target goes to openPhone.
  if (isDialer || (style === TextBlockStyle.INLINE_LINK && isValidUrl(url))) {
    const follow = () => (isDialer ? openPhone(url) : openCardLink(url));
    return (
      <Pressable accessibilityRole="link" onPress={follow} style={styles.link}>
        <BlockText text={text} style={style} customStyle={{ color: textLink }} />
      </Pressable>
    );
  }
  // A badge without a readable number shows 1.
  const number = numberOf(data.badgeNumber) ?? 1;
  // The badge test looks at the beginning of the style, so longer styles that start with the badge
  // style get the badge as well.
  return (
    <View style={styles.row}>
      {style?.startsWith(TextBlockStyle.INLINE_NUMBER_BADGE) && <CSINumberBadge badgeNumber={number} />}
      {style === TextBlockStyle.INLINE_WIFI_STRENGTH && (
        <View>
          <WifiIconByStrength strength={textOf(data.strength) ?? WifiStrength.STRONG} useStandardColors />
        </View>
      )}
      <BlockText text={text} style={style} customStyle={styles.beside} />
    </View>
  );
}

/** Ground and figure. The light grounds take a dark figure, which can be read on them. */
const BADGE_COLORS: Record<number, [ColorKey, ColorKey]> = {
  2: ["colorBrandblue", "colorWhite"],
  3: ["ilTangerine400", "colorGray800"],
  4: ["ilPurple500", "colorWhite"],
  5: ["colorBrandMint", "colorGray800"],
};

/**
 * Font scaling is off for the figure because the circle has a fixed size of 24 by 24, which a
 * scaled figure could outgrow.
 */
function CSINumberBadge({ badgeNumber }: { badgeNumber: number }) {
  const colors = useColors();
  // Numbers 2 to 5 have a pair of their own; 1 and others, such as 6, take the primary button's
  // ground. The pairs hold colour keys, not colours, so they are resolved against the current
  // theme at each render.
  const [ground, figure] = BADGE_COLORS[badgeNumber] ?? ["uiButtonsPrimaryBg", "iconInverseNeutral"];
  return (
    <View style={[styles.badge, { backgroundColor: colors[ground] }]}>
      <Text
        text={badgeNumber}
        styleName="bodyXsMedium"
        allowFontScaling={false}
        customStyle={{ color: colors[figure] }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { alignItems: "center" },
  // Nearer to what it introduces than to what came before.
  title: { marginBottom: -Space.xs },
  row: { flexDirection: "row", alignItems: "center", gap: Space.sm },
  beside: { flexShrink: 1 },
  link: { minHeight: 44, justifyContent: "center" },
  badge: {
    width: 24,
    height: 24,
    borderRadius: BorderRadius.full,
    alignItems: "center",
    justifyContent: "center",
  },
});
