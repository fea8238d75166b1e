/*
 * Sets up the shared `CloseButton` for a sheet, with a translated label and a place at the right
 * edge.
 */
import { translate } from "@quarvel/core/i18n";
import { CloseButton, type CloseButtonProps } from "@quarvel/ui/library/nav-buttons";
import { Spacing } from "@quarvel/ui/theme";
import { StyleSheet } from "react-native";

/** The cross in the upper right corner of a sheet. */
export function SheetCloseButton({ customContainerStyle, ...button }: CloseButtonProps) {
  // The caller's style is merged over `corner`, while its other props come last and so replace the
  // label given here.
  return (
    <CloseButton
      accessibilityLabel={translate("genericTexts.closeText")}
      customContainerStyle={[styles.corner, customContainerStyle]}
      {...button}
    />
  );
}

const styles = StyleSheet.create({
  corner: {
    alignSelf: "flex-end",
    width: 44,
    height: 44,
    paddingTop: Spacing["2XS"],
    margin: Spacing.XS,
    alignItems: "center",
    justifyContent: "center",
  },
});
