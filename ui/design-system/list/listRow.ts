/*
 * Describes one row of a list as plain data: an id to know it by, and the parts to draw, of which
 * only the content is required.
 */
import type { ListItemContentProps } from "./ListItemContent";
import type { ListItemGraphicProps } from "./ListItemGraphic";
import type { ListItemLegalProps } from "./ListItemLegal";
import type { ListItemTrailingElement } from "./ListItemTrailing";

export type ListItemData = {
  content: ListItemContentProps;
  graphic?: ListItemGraphicProps;
  trailing?: { items: readonly ListItemTrailingElement[] };
  /** Small print under the row. */
  legal?: ListItemLegalProps;
  onPress?: () => void;
  disabled?: boolean;
};

export type ListRow = {
  /**
   * Must be unique within a list, since selection, the active row and the React key go by it.
   */
  id: string;
  data: ListItemData;
};
