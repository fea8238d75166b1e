import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { BorderRadius, useColors } from "@quarvel/ui/theme";
import { View } from "react-native";
import { Sweep } from "./Sweep";

/** Heights of a whole card, in points. */
export enum BackgroundShimmerEffectHeight {
  "2XL" = 600,
  XL = 500,
  L = 400,
  M = 300,
  S = 200,
  XS = 100,
}

export const backgroundShimmerEffectTestID = getGeneratedTestID(
  "background_shimmer_effect_test_id",
  "common",
);

/** One block of the full width for a card that is still to come. */
export function BackgroundShimmerEffect({ height }: { height: number }) {
  const { GRAY_200 } = useColors();
  return (
    <View
      testID={backgroundShimmerEffectTestID}
      style={{ height, backgroundColor: GRAY_200, borderRadius: BorderRadius.L, overflow: "hidden" }}
    >
      <Sweep />
    </View>
  );
}
