/*
 * Draws one walkthrough step as a bubble with title, description, step counter and buttons. It
 * keeps no walkthrough state: the position comes in as index and total, and presses go out through
 * onNext and onSkip. The parent also decides where the tip sits and on which edge.
 */
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { BorderRadius, BoxShadow, getStylesWithColorsHook, Space } from "@quarvel/ui/design-system/tokens";
import { View } from "react-native";
import { translate } from "./texts";
import type { CurrentTooltip } from "./walkthroughManager";

interface PopupBubbleProps extends Pick<CurrentTooltip, "index" | "total" | "tooltip"> {
  /** Where the tip of the bubble points, from its left edge. */
  tipX: number;
  /** Whether the bubble hangs below what it explains. */
  isBelow: boolean;
  onNext: () => void;
  onSkip: () => void;
}

/**
 * Side of the square that forms the tip. Turned by 45 degrees and shifted out by half its side, 7,
 * it shows one corner beyond the bubble's edge.
 */
const TIP = 14;

/** One step of a walkthrough in words. */
export function PopupBubble({
  index = 0,
  total = 1,
  tooltip,
  tipX,
  isBelow,
  onNext,
  onSkip,
}: PopupBubbleProps) {
  const styles = useStyles();
  // The index counts from zero: with a total of 3, index 2 gives 3 >= 3 and is the last. The
  // defaults 0 and 1 make a lone step the last one too.
  const isLast = index + 1 >= total;
  // An empty buttonText also falls back to the translated label.
  const nextLabel = tooltip?.buttonText || translate(isLast ? "walkthrough.done" : "walkthrough.next");

  // The step box stays even when a single step hides the counter, because its flexGrow pushes the
  // buttons to the far end.
  return (
    <View style={styles.bubble} accessibilityViewIsModal>
      <View style={[styles.tip, { left: tipX - TIP / 2 }, isBelow ? styles.tipAbove : styles.tipBelow]} />
      <Text styleName="headingSmBold" text={tooltip?.title} accessibilityRole="header" />
      <Text styleName="bodyBaseRegular" text={tooltip?.description} />
      <View style={styles.actions}>
        <View style={styles.step}>
          {total > 1 && (
            <Text
              styleName="bodySmRegular"
              text={translate("walkthrough.step", { step: index + 1, total })}
            />
          )}
        </View>
        {!isLast && (
          <Button size="small" variant="frameless" label={translate("walkthrough.skip")} onPress={onSkip} />
        )}
        <Button size="small" label={nextLabel} onPress={onNext} />
      </View>
    </View>
  );
}

const useStyles = getStylesWithColorsHook((colors) => ({
  bubble: {
    backgroundColor: colors.uiContainersNested,
    borderRadius: BorderRadius._16,
    padding: Space.md,
    gap: Space._2Xs,
    ...BoxShadow.shadowMd,
  },
  tip: {
    position: "absolute",
    width: TIP,
    height: TIP,
    backgroundColor: colors.uiContainersNested,
    transform: [{ rotate: "45deg" }],
  },
  tipAbove: { top: -TIP / 2 },
  tipBelow: { bottom: -TIP / 2 },
  actions: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    gap: Space.xs,
    marginTop: Space.xs,
  },
  step: { flexGrow: 1 },
}));
