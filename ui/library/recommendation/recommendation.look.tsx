/*
 * Shows a card, an error row and a closable hint with sample words on one background. Both presses
 * lead to a function that does nothing, so the hint stays when its close button is pressed.
 */
import { Spacing, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { ErrorIconMessage } from "./ErrorIconMessage";
import { RecommendationCard } from "./RecommendationCard";
import { TooltipTextAndIcon } from "./TooltipTextAndIcon";

const noop = () => {};

export default function RecommendationSheet() {
  const { BACKGROUND } = useColors();
  // The card asks for its parent's full height, so it has a View of its own and does not measure
  // itself against the whole column.
  return (
    <View style={{ padding: Spacing.L, gap: Spacing.L, backgroundColor: BACKGROUND }}>
      <View>
        <RecommendationCard
          item={{
            categoryText: "Coverage",
            body: "Turn on Wi-Fi Calling to talk where the signal is weak.",
            cta: { title: "Turn on Wi-Fi Calling" },
          }}
          onPressRecommendationCTA={noop}
        />
      </View>
      <ErrorIconMessage errorText="We couldn't load your devices." />
      <TooltipTextAndIcon text="Data counts from the day your bill starts." onClose={noop} />
    </View>
  );
}
