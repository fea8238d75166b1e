export { BulletItem, type BulletItemProps, BulletList } from "./BulletList";
export { type ContextMessageLink, contextMessageLinkClick } from "./contextMessageLinkClick";
export {
  ExpandableText,
  expandableTextIds,
  MAX_LINES_COLLAPSED,
  MAX_LINES_EXPANDED,
} from "./ExpandableText";
export { PricePerMonthLabel } from "./PricePerMonthLabel";
