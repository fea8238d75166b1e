/*
 * Draws a sectioned list whose headings scroll away with their rows. Callers hand over titled
 * sections and the few list props picked in ListProps; defaults for the first rows, the window and
 * the scroll bars are filled in here, and what remains is spread onto SectionList last. The batch
 * size, the test id and the look of the headings are fixed here, as their props are left out of
 * the picked ones.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Spacing, useColors } from "@quarvel/ui/theme";
import { SectionList, type SectionListProps, View } from "react-native";
import { deviceSelectionSectionListTestId } from "./testIds";

interface TitledSection<Item> {
  /**
   * Also tells which heading comes first: a title equal to that of sections[0] gets no space above
   * it, the others get Spacing.M.
   */
  title: string;
  data: Item[];
}

type ListProps<Item> = Pick<
  SectionListProps<Item, TitledSection<Item>>,
  | "initialNumToRender"
  | "keyExtractor"
  | "ListEmptyComponent"
  | "ListHeaderComponent"
  | "renderItem"
  | "showsHorizontalScrollIndicator"
  | "showsVerticalScrollIndicator"
  | "style"
  | "windowSize"
>;

interface DeviceSelectionSectionListProps<Item> extends ListProps<Item> {
  sections: TitledSection<Item>[];
}

/** A long list under headings. It draws few rows at once: each has a picture and several colors. */
export function DeviceSelectionSectionList<Item>({
  sections,
  initialNumToRender = 4,
  windowSize = 4,
  showsVerticalScrollIndicator = false,
  showsHorizontalScrollIndicator = false,
  ...list
}: DeviceSelectionSectionListProps<Item>) {
  const { HIGH_EMPHASIS: color } = useColors();
  return (
    <SectionList
      testID={deviceSelectionSectionListTestId}
      sections={sections}
      initialNumToRender={initialNumToRender}
      maxToRenderPerBatch={4}
      windowSize={windowSize}
      showsVerticalScrollIndicator={showsVerticalScrollIndicator}
      showsHorizontalScrollIndicator={showsHorizontalScrollIndicator}
      stickySectionHeadersEnabled={false}
      renderSectionHeader={({ section: { title } }) => (
        <View
          style={{
            paddingTop: title === sections[0]?.title ? 0 : Spacing.M,
            paddingBottom: Spacing.M,
          }}
        >
          <TextWithStyle
            accessibilityRole="header"
            styleName="bodyMedium"
            text={title}
            customStyle={{ color }}
          />
        </View>
      )}
      {...list}
    />
  );
}
