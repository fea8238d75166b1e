export { BulletItem, type BulletItemProps, BulletList, type BulletListProps } from "./BulletList";
export { type ContextMessageLink, contextMessageLinkClick } from "./contextMessageLinkClick";
export {
  ExpandableText,
  type ExpandableTextProps,
  expandableTextIds,
  MAX_LINES_COLLAPSED,
  MAX_LINES_EXPANDED,
} from "./ExpandableText";
export { PricePerMonthLabel, type PricePerMonthLabelProps } from "./PricePerMonthLabel";
