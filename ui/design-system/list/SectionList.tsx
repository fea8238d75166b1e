/*
 * Draws grouped rows with React Native's own section list, adding a title over each group and a
 * divider between rows. The caller's properties are spread last, so they can replace these
 * defaults, the title included.
 */
import type { ComponentType } from "react";
import { type SectionListProps as NativeProps, SectionList as NativeSectionList } from "react-native";
import { LineDivider } from "./LineDivider";
import { SectionHeader } from "./SectionHeader";

type Section<Item> = { title?: string; data: readonly Item[] };

/**
 * Leaves out renderItem because rows are drawn through SectionListItem, and declares sections
 * again to fit the narrower Section type.
 */
export type SectionListProps<Item extends object> = Omit<
  NativeProps<Item, Section<Item>>,
  "sections" | "renderItem"
> & {
  sections: readonly Section<Item>[];
  /** Draws one row; it gets the item's fields as its properties. */
  SectionListItem: ComponentType<Item>;
};

/** Rows in groups, each group under its title. */
export function SectionList<Item extends object>({ SectionListItem, ...props }: SectionListProps<Item>) {
  return (
    <NativeSectionList<Item, Section<Item>>
      keyboardShouldPersistTaps="handled"
      stickySectionHeadersEnabled={false}
      ItemSeparatorComponent={LineDivider}
      renderSectionHeader={({ section }) => <SectionHeader title={section.title} />}
      renderItem={({ item }) => <SectionListItem {...item} />}
      {...props}
    />
  );
}
