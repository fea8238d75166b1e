/*
 * Draws a coloured strip with an optional icon and text at its trailing end. Promo supplies the
 * ground and the padding and passes everything but `testID` to DetailsContent, which chooses
 * colour and touch behaviour by whether `onPress` is given.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, IconSize, Opacity, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIconByName } from "@quarvel/ui/icons/ds";
import { Pressable, StyleSheet, View } from "react-native";

type DetailsContentProps = { onPress?: () => void; icon?: string; text?: string };

export type PromoProps = DetailsContentProps & { testID?: string };

export const PromoIconTestId = getGeneratedTestID("Icon", "Promo");
export const PromoTitleTestId = getGeneratedTestID("Promo", "Title");

/** The strip with an offer that runs across the top of a card or a list row. */
export function Promo({ testID, ...details }: PromoProps) {
  const backgroundColor = useColors("uiFlagBackplate");
  return (
    <View testID={testID} style={[styles.flag, { backgroundColor }]}>
      <View style={styles.row}>
        <DetailsContent {...details} />
      </View>
    </View>
  );
}

export function DetailsContent({ onPress, icon, text }: DetailsContentProps) {
  // One colour serves icon and text alike, so the whole offer looks like a link when it can be
  // pressed.
  const color = useColors(onPress ? "textLink" : "textHeading");
  const content = (
    <>
      {icon && (
        <MyQuarvelIconByName
          name={icon}
          size={IconSize._MD}
          color={color}
          style={styles.icon}
          testID={PromoIconTestId}
        />
      )}
      <Text
        testID={PromoTitleTestId}
        text={text}
        styleName="subtitleSmMedium"
        customStyle={[styles.text, { color }]}
      />
    </>
  );
  // Nothing to press means a plain View, without a button role. The Pressable's `hitSlop` equals
  // the row's vertical padding, so touches count up to the top and bottom of the strip.
  if (!onPress) return <View style={styles.content}>{content}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      hitSlop={Space.xs}
      style={({ pressed }) => [styles.content, pressed && styles.pressed]}
    >
      {content}
    </Pressable>
  );
}

/**
 * The limit of 85% makes long text wrap early: in a content box 300 wide it gets at most 255.
 */
const styles = StyleSheet.create({
  flag: { borderTopStartRadius: BorderRadius._16, borderTopEndRadius: BorderRadius._16 },
  row: { flexDirection: "row", paddingVertical: Space.xs, paddingHorizontal: Space.md },
  content: { flex: 1, flexDirection: "row", alignItems: "center", justifyContent: "flex-end" },
  pressed: { opacity: Opacity._80 },
  icon: { marginRight: Space.xs },
  text: { maxWidth: "85%", textAlign: "right" },
});
