export type { BarGraphProps, BarSet } from "./BarGraph";
export { DataPointInfoView, type DataPointInfoViewProps } from "./DataPointInfoView";
export { useDataPointInfoView } from "./dataPointInfo";
export { FloatingYAxisView, type FloatingYAxisViewProps } from "./FloatingYAxisView";
export { GRAPH_VARIANTS, Graph, type GraphProps, type GraphVariant } from "./Graph";
export type { Plot } from "./GraphFrame";
export { GraphTooltip, type GraphTooltipProps } from "./GraphTooltip";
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
export { LinePointerView, type LinePointerViewProps, useLinePointerView } from "./LinePointerView";
export { ReferenceLabelView, type ReferenceLabelViewProps } from "./ReferenceLabelView";
export { useFloatingYAxisView } from "./useFloatingYAxisView";
