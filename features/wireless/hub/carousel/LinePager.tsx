/*
 * Draws the controls under the carousel: an arrow back, the dots and an arrow forward. It holds no
 * state: an arrow calls onShow with the neighbouring index, and the parent passes the new position
 * back in shown.
 */
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { PageControls } from "@quarvel/ui/library/carousel";
import { Touchable } from "@quarvel/ui/library/touchable";
import { Opacity, Spacing } from "@quarvel/ui/theme";
import { StyleSheet, View } from "react-native";
import { text } from "../texts";

interface LinePagerProps {
  count: number;
  shown: number;
  onShow: (index: number) => void;
}

const MAX_DOTS = 7;

/** The carousel's dots, between arrows for those who cannot swipe. */
export function LinePager({ count, shown, onShow }: LinePagerProps) {
  // Called as a plain function, not used as a component. With count 3 and shown 2 the next index
  // is 3, which is beyond the end, so that arrow is disabled and dimmed; at shown 0 the same holds
  // for -1.
  function arrow(label: string, Icon: typeof MyQuarvelIcons.ChevronLeft, index: number) {
    const isBeyond = index < 0 || index >= count;
    return (
      <Touchable
        accessibilityLabel={label}
        disabled={isBeyond}
        onPress={() => onShow(index)}
        style={[styles.arrow, isBeyond && styles.disabled]}
      >
        <Icon size={20} colorKey={isBeyond ? "iconNeutral" : "iconLink"} />
      </Touchable>
    );
  }

  return (
    <View style={styles.pager}>
      {arrow(text("deviceHub.previousLine"), MyQuarvelIcons.ChevronLeft, shown - 1)}
      <PageControls maxDots={MAX_DOTS} dotCount={count} selectedPage={shown} />
      {arrow(text("deviceHub.nextLine"), MyQuarvelIcons.ChevronRight, shown + 1)}
    </View>
  );
}

const styles = StyleSheet.create({
  pager: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: Spacing.XS },
  arrow: { width: 44, height: 44, alignItems: "center", justifyContent: "center" },
  disabled: { opacity: Opacity.S },
});
