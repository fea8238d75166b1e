export { Flag } from "./Flag";
export { LINE_DIVIDER_TEST_IDS, LineDivider } from "./LineDivider";
export { List, type ListProps } from "./List";
export { ListItem, type ListItemProps, type ListItemRowStyles } from "./ListItem";
export { ListItemBase, useListItemBaseStyles } from "./ListItemBase";
export { getPressableStyle, ListItemContainer } from "./ListItemContainer";
export { ListItemContent, type ListItemContentItem, type ListItemContentProps } from "./ListItemContent";
export {
  getShapeStyle,
  ListItemGraphic,
  type ListItemGraphicProps,
  ListItemGraphicShape,
} from "./ListItemGraphic";
export { ListItemLegal, type ListItemLegalProps } from "./ListItemLegal";
export { ListItemTrailing, type ListItemTrailingElement } from "./ListItemTrailing";
export type { ListItemData, ListRow } from "./listRow";
export { getListShadowStyle, ListShadow, type ListShadowName } from "./listShadow";
export { SectionHeader, type SectionHeaderProps } from "./SectionHeader";
export { SectionList, type SectionListProps } from "./SectionList";
export { areArraysEqualUnordered, handleListItemPress, keyExtractor } from "./selection";
export type { ListHandle } from "./useList";
export { useListItemAnimatedStyles } from "./useListItemAnimatedStyles";
