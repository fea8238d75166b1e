export { AnimatedChevron, type AnimatedChevronProps } from "./AnimatedChevron";
export {
  AnimatedCollapsibleDynamicView,
  AnimatedCollapsibleView,
} from "./AnimatedCollapsibleView";
export { CollapsibleView, type CollapsibleViewProps } from "./CollapsibleView";
export { ExpandableRow } from "./ExpandableRow";
