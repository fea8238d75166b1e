import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import type { TextStyleName } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import type { ShadowLevel } from "./donutShadow";

/** One full turn; angles are in radians and grow clockwise from the top. */
export const TWO_PIE_ANGLES = 2 * Math.PI;

export const DONUT_GRAPH_DEFAULT_DIAMETER = 200;
export const DONUT_GRAPH_DEFAULT_RING_WIDTH = Space.md;
export const DONUT_GRAPH_DEFAULT_BORDER_WIDTH = 0;
/** Width and height of the drawing area before it is measured. */
export const DONUT_GRAPH_CONTAINER_SIZE = 240;
export const DONUT_GRAPH_TEXT_ANCHOR = "middle";

/** Colours that are not given follow the scheme. */
export type DonutCenterLabelProps = {
  text?: string;
  styleName?: TextStyleName;
  textColor?: string;
};

export type DonutSliceLabelProps = {
  styleName?: TextStyleName;
  iconSize?: number;
  /** Between icon and text. */
  iconTextGap?: number;
  shadow?: ShadowLevel | (string & {});
  /** Of the pill. */
  backgroundColor?: string;
  textColor?: string;
  iconColor?: string;
};

export const DONUT_GRAPH_DEFAULT_CENTER_LABEL_PROPS: DonutCenterLabelProps = { styleName: "headingLgMedium" };
export const DONUT_SLICE_LABEL_PROPS: DonutSliceLabelProps = {
  styleName: "bodyBaseMedium",
  iconSize: Space.md,
  iconTextGap: Space._2Xs,
  shadow: "sm",
};

export const donutGraphTestIds = {
  container: getGeneratedTestID("donutGraph", "Container"),
  centerLabelCustomView: getGeneratedTestID("donutGraph", "CenterLabelCustomView"),
};
