/*
 * Shows a button, in a white band, that opens the store finder. The card's data supplies only the
 * label and the analytics of the click; the screen to open is fixed here.
 */
import { ShopLanderV2StackScreenNames } from "@quarvel/features/shop/names";
import { openShopLink } from "@quarvel/features/shop/pieces";
import { Button } from "@quarvel/ui/design-system/button";
import { FontSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { StyleSheet } from "react-native";
import type { FindStoreButtonData } from "../landerCards";
import { Band } from "./Band";

const RETAIL_STORE_ICON_SIZE = 24;

export default function ShopLanderV2FindStoreButtonCard({ title, clickAnalytics }: FindStoreButtonData) {
  const screenName = ShopLanderV2StackScreenNames.SHOP_MAKEOVER_FIND_A_STORE;
  return (
    <Band color="uiRibbonBackgroundWhite" contentStyle={styles.content}>
      <Button
        label={title}
        icon={<MyQuarvelIcons.RetailStore size={RETAIL_STORE_ICON_SIZE} colorKey="uiRibbonBackgroundWhite" />}
        textStyle={styles.label}
        onPress={() => openShopLink({ screenName, linkClick: clickAnalytics })}
      />
    </Band>
  );
}

/**
 * These paddings reach Band as contentStyle, so its own style, the negative top margin that joins
 * it to the band before, stays in force.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: Space.lg, paddingTop: Space._2Xl, paddingBottom: Space._2Xl },
  label: { fontSize: FontSize.lg, textAlign: "center" },
});
