/*
 * Builds the footer from the price summary, an optional neighbour and the button. With normal text
 * it is a ScreenFooter with rounded upper corners, a border and a shadow; with large text it is a
 * plain view whose facts are stacked. It chooses only its container and look, so the caller has to
 * place it by the same useIsTextLarge value, as the product page does.
 */
import { useBottomPaddingStyle } from "@quarvel/frame/navigation/tab-bar";
import { ScreenFooter } from "@quarvel/frame/pages/plain-page";
import { Button } from "@quarvel/ui/design-system/button";
import {
  BorderRadius,
  BorderWidth,
  BoxShadow,
  getStylesWithColorsHook,
  Space,
  useIsTextLarge,
} from "@quarvel/ui/design-system/tokens";
import type { ReactNode } from "react";
import { View } from "react-native";
import { PriceSummary } from "./PriceSummary";

interface WbbFooterPriceSummaryProps {
  buttonLabel: string;
  /**
   * Handed to the button whatever the other props say, so the caller has to decide what a press
   * does while something is missing.
   */
  onPress: () => void;
  /**
   * Only turns on the spinner here; it does not change onPress.
   */
  isBusy?: boolean;
  /** The button keeps its label; a press says what is missing. */
  isIncomplete?: boolean;
  buttonTestID?: string;
  /** Stands beside the price. */
  children?: ReactNode;
}

/** The price at the screen's lower edge, and the one way on. With large text it belongs to the end of the page. */
export function WbbFooterPriceSummary({
  buttonLabel,
  onPress,
  isBusy,
  isIncomplete,
  buttonTestID,
  children,
}: WbbFooterPriceSummaryProps) {
  const styles = useStyles();
  // The space needed at the bottom comes from a hook, so it is added to the footer's own padding
  // at render time and not in the style sheet.
  const { paddingBottom } = useBottomPaddingStyle();
  const isTextLarge = useIsTextLarge();
  // The two containers are different component types, so React mounts everything inside anew when
  // the text size crosses the limit.
  const Foot = isTextLarge ? View : ScreenFooter;
  return (
    <Foot style={[styles.foot, !isTextLarge && styles.atEdge, { paddingBottom: paddingBottom + Space.md }]}>
      <View style={[styles.facts, isTextLarge && styles.stacked]}>
        <PriceSummary />
        {children}
      </View>
      <Button
        label={buttonLabel}
        showSpinner={isBusy}
        isIncomplete={isIncomplete}
        testID={buttonTestID}
        onPress={onPress}
      />
    </Foot>
  );
}

/**
 * In a style array later entries win, so atEdge and stacked hold only what differs from foot and
 * facts.
 */
const useStyles = getStylesWithColorsHook((colors) => ({
  foot: {
    gap: Space.sm,
    paddingHorizontal: Space.lg,
    paddingTop: Space.md,
    backgroundColor: colors.uiContainersFullWidth,
  },
  atEdge: {
    borderTopLeftRadius: BorderRadius._24,
    borderTopRightRadius: BorderRadius._24,
    borderTopWidth: BorderWidth.md,
    borderColor: colors.uiContainersStroke,
    ...BoxShadow.shadowOmni,
  },
  facts: { flexDirection: "row", justifyContent: "space-between", alignItems: "center", gap: Space.md },
  stacked: { flexDirection: "column", alignItems: "flex-start" },
}));
