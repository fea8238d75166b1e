export { DonutGraph, type DonutGraphProps } from "./DonutGraph";
export {
  DONUT_GRAPH_CONTAINER_SIZE,
  DONUT_GRAPH_DEFAULT_BORDER_WIDTH,
  DONUT_GRAPH_DEFAULT_CENTER_LABEL_PROPS,
  DONUT_GRAPH_DEFAULT_DIAMETER,
  DONUT_GRAPH_DEFAULT_RING_WIDTH,
  DONUT_GRAPH_TEXT_ANCHOR,
  DONUT_SLICE_LABEL_PROPS,
  type DonutCenterLabelProps,
  type DonutSliceLabelProps,
  donutGraphTestIds,
  TWO_PIE_ANGLES,
} from "./donutConstants";
export { getShadowProps, type ShadowLevel, shadowPropsFromShadowBox } from "./donutShadow";
export { type DonutOptions, type DonutSlice, normalizeAngle, useDonutGraph } from "./useDonutGraph";
