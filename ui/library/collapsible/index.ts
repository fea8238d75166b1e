export { AnimatedChevron, type AnimatedChevronProps } from "./AnimatedChevron";
export {
  AnimatedCollapsibleDynamicView,
  AnimatedCollapsibleView,
  type AnimatedCollapsibleViewProps,
} from "./AnimatedCollapsibleView";
export { CollapsibleView, type CollapsibleViewProps } from "./CollapsibleView";
export { ExpandableRow, type ExpandableRowProps } from "./ExpandableRow";
