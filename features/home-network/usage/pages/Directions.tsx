/*
 * Shows the two directions of a usage line side by side, each as an arrow and an amount. Both are
 * drawn from one constant table, which pairs the field to read with the text and the icon.
 */
import { fileSizeText } from "@quarvel/core/utils/pure";
import type { UsageLine } from "@quarvel/features/home-network/usage-data";
import { Text } from "@quarvel/ui/design-system/text";
import { IconSize, Space, useColors } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

/**
 * The literal types let the compiler check each field against the usage line and each word as part
 * of a text key. The order here is the order on screen.
 */
const DIRECTIONS = [
  { word: "download", field: "downloadValue", Icon: MyQuarvelIcons.ArrowDown },
  { word: "upload", field: "uploadValue", Icon: MyQuarvelIcons.ArrowUp },
] as const;

/** How much of a total came down, and how much went up. Without `hasWords` the arrows alone say which is which. */
export function Directions({ line, hasWords }: { line: UsageLine; hasWords?: boolean }) {
  const color = useColors("textBodySubtle");
  return (
    <View style={styles.pair}>
      {DIRECTIONS.map(({ word, field, Icon }) => {
        // The full phrase is always built, because it is also the label. Each pair is one
        // accessible element, so a screen reader names the direction even where only the arrow
        // shows it.
        const amount = fileSizeText(line[field]);
        const words = text(`networkUsage.${word}`, { amount });
        return (
          <View key={word} accessible role="img" aria-label={words} style={styles.direction}>
            <Icon size={IconSize._SM} color={color} />
            <Text
              styleName={hasWords ? "bodySmRegular" : "bodyXsRegular"}
              customStyle={{ color }}
              text={hasWords ? words : amount}
            />
          </View>
        );
      })}
    </View>
  );
}

/**
 * Where both amounts do not fit in one row, the second wraps below the first.
 */
const styles = StyleSheet.create({
  pair: { flexDirection: "row", flexWrap: "wrap", columnGap: Space.sm },
  direction: { flexDirection: "row", alignItems: "center", gap: Space._3Xs },
});
