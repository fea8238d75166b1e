/*
 * Draws the flag that `pickVariation` finds for `variation`, with "promo" as the fallback name,
 * and hands it all other props.
 */
import { Promo, type PromoProps } from "@quarvel/ui/design-system/message";
import { pickVariation } from "@quarvel/ui/design-system/variations";

type FlagProps = { variation?: "promo" } & PromoProps;

const variationsMap = { promo: Promo };

/** The strip across the top of a row. */
export function Flag({ variation, ...props }: FlagProps) {
  const FlagVariation = pickVariation(variationsMap, variation, "promo");
  return <FlagVariation {...props} />;
}
