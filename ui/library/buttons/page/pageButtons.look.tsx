/*
 * Lays out samples of the page buttons and of both kinds of panel choice, so that their looks can
 * be compared. Both rows of choices are drawn from the same data, and no sample has a handler.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { BottomAction } from "./BottomAction";
import { NewBottomAction } from "./NewBottomAction";
import { PageButton } from "./PageButton";
import { PageButtonFixed } from "./PageButtonFixed";

const CHOICES = ["Plans", "Devices", "Offers"];

export default function PageButtonsSheet() {
  const { FULL_WIDTH_CARD } = useColors();
  // Devices, at index 1, is the selected one; positions count from 0 and the total is 3, so its
  // place reads as tab 2 of 3.
  const choices = CHOICES.map((label, index) => ({
    cta: { bottomPanelCTALabel: label },
    isSelected: index === 1,
    position: { index, total: CHOICES.length },
  }));
  return (
    <View style={{ paddingVertical: Spacing.L, gap: Spacing.L, backgroundColor: FULL_WIDTH_CARD }}>
      <PageButton buttonText="Continue" />
      <View style={{ alignItems: "center" }}>
        <PageButtonFixed buttonText="Find my device" />
      </View>
      <View style={{ flexDirection: "row" }}>
        {choices.map((choice) => (
          <BottomAction key={choice.cta.bottomPanelCTALabel} {...choice} width={80} />
        ))}
      </View>
      <View style={{ flexDirection: "row", height: 48 }}>
        {choices.map((choice) => (
          <NewBottomAction key={choice.cta.bottomPanelCTALabel} {...choice} />
        ))}
      </View>
    </View>
  );
}
