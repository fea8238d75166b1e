import { Promo, type PromoProps } from "@quarvel/ui/design-system/message";

export type FlagProps = { variation?: "promo" } & PromoProps;

const variationsMap = { promo: Promo };

/** The strip across the top of a row. */
export function Flag({ variation = "promo", ...props }: FlagProps) {
  const FlagVariation = variationsMap[variation] ?? Promo;
  return <FlagVariation {...props} />;
}
