import { featureFlagsManager } from "@quarvel/core/flags";
import { IS_IOS } from "@quarvel/core/utils/pure";
import { Spacing } from "@quarvel/ui/theme";
import type { ViewStyle } from "react-native";

/** Lets the card below reach over the lower part of this one: by a negative margin. */
export function getContainerMargin(marginBottom: number, variant?: "body"): ViewStyle | undefined {
  if (!featureFlagsManager.getFeatureFlag("SVC_MSDB_DEVICE_CARD_POST_MVP")) return undefined;
  const [onIos, elsewhere] = variant ? (["M", "4XL"] as const) : (["2XL", "5XL"] as const);
  return { paddingBottom: Spacing[IS_IOS ? onIos : elsewhere], marginBottom };
}

/** How much of the graph's band lies behind the first phone. */
export const GRAPH_OVERLAP = -120;
