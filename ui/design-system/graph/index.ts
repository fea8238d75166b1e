export type { BarGraphProps } from "./BarGraph";
export { DataPointInfoView } from "./DataPointInfoView";
export { useDataPointInfoView } from "./dataPointInfo";
export { FloatingYAxisView } from "./FloatingYAxisView";
export { GRAPH_VARIANTS, Graph, type GraphProps } from "./Graph";
export type { Plot } from "./GraphFrame";
export { GraphTooltip } from "./GraphTooltip";
export {
  AXIS_TEXT_LINE_HEIGHT,
  CUSTOM_DATA_POINT_VIEW_VERTICAL_OFFSET,
  CUSTOM_LABEL_BOTTOM_OFFSET,
  LINE_POINTER_BORDER_WIDTH,
  LINE_POINTER_SIZE,
} from "./graphConstants";
export type { GraphLabelProps, GraphPoint } from "./graphScale";
export {
  barGraphTestIds,
  floatingAxisTestIds,
  InfoViewTestIds,
  lineGraphTestIds,
  linePointerTestIds,
  referenceLabelTestIds,
} from "./graphTestIds";
export type { LineGraphProps, LineSet } from "./LineGraph";
export { LinePointerView, useLinePointerView } from "./LinePointerView";
export { ReferenceLabelView } from "./ReferenceLabelView";
export { useFloatingYAxisView } from "./useFloatingYAxisView";
