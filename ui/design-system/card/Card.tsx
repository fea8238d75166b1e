import { pickVariation } from "@quarvel/ui/design-system/variations";
import type { CardBaseProps } from "./CardBase";
import { CardHorizontal, CardSegmentedHorizontal, CardVertical, CardVerticalTile } from "./layouts";

const variationsMap = {
  horizontal: CardHorizontal,
  vertical: CardVertical,
  verticalTile: CardVerticalTile,
  segmentedHorizontal: CardSegmentedHorizontal,
};

export type CardProps = CardBaseProps & {
  /** Content from the server may name a layout that we do not have: it is drawn horizontally. */
  variation?: keyof typeof variationsMap | (string & {});
};

/** A panel with a graphic, texts, a trailing part and actions. */
export function Card({ variation, ...props }: CardProps) {
  const Layout = pickVariation(variationsMap, variation, "horizontal");
  return <Layout {...props} />;
}
