/*
 * Shows the menu's items as rows of a single card and tells the first row that it is first. With
 * no items it renders nothing, so neither an empty card nor its top margin is left on the page.
 */
import { PageCard } from "@quarvel/frame/pages/card-factory/page-card";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import type { MoreItem } from "../moreData";
import { MoreTabSettingsItem } from "../parts/MoreTabSettingsItem";
import { getMenuMoreItemComponentTestId, MoreTabLazyTestIds as ids } from "../testIds";

/**
 * A title serves as the row's key and as part of its test id, so titles must differ within one
 * list.
 */
export default function MenuMoreCards({ items }: { items?: MoreItem[] }) {
  if (!items?.length) return null;
  return (
    <View testID={ids.MenuMoreCardsWrapper} style={styles.place}>
      <PageCard testID={ids.MoreTabSettingsItemList} style={styles.rows}>
        {items.map((item, index) => (
          <MoreTabSettingsItem
            key={item.title}
            {...item}
            isFirst={index === 0}
            testID={getMenuMoreItemComponentTestId(item.title)}
          />
        ))}
      </PageCard>
    </View>
  );
}

const styles = StyleSheet.create({ place: { marginTop: Space.sm }, rows: { paddingVertical: 0 } });
