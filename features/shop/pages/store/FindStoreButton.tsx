/*
 * Draws the button that leads to the store finder, either inline or as a padded card of its own.
 * The card passes its data down to the button, which adds a fixed screen name and hands the merged
 * link to openShopLink.
 */
import { ShopMakeoverStackScreenName } from "@quarvel/features/shop/names";
import { openShopLink } from "@quarvel/features/shop/pieces";
import { Button } from "@quarvel/ui/design-system/button";
import { IconSize, Space } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { View } from "react-native";
import type { ShopButton } from "../shopCards";
import { shopMakeoverTestIds } from "../testIds";
import { text } from "../texts";

interface FindStoreButtonProps {
  button?: Partial<ShopButton>;
  variant: "secondary" | "frameless";
  testID: string;
}

/**
 * The screen name is spread last, so it wins over one that the button data carries; without data
 * it is the whole link. An empty title falls back to the translated label just as a missing one
 * does.
 */
export function FindStoreButton({ button, ...look }: FindStoreButtonProps) {
  const screenName = ShopMakeoverStackScreenName.SHOP_MAKEOVER_FIND_A_STORE;
  return (
    <Button
      {...look}
      label={button?.title || text("shopPages.findStore")}
      icon={<StoreIcon />}
      onPress={() => openShopLink({ ...button, screenName })}
    />
  );
}

const StoreIcon = () => <MyQuarvelIcons.RetailStore size={IconSize._MD} colorKey="iconLink" />;

export const FindStoreButtonCard = ({ data }: { data?: ShopButton }) => (
  <View style={{ padding: Space.lg, paddingBottom: Space._4Xl }}>
    <FindStoreButton button={data} variant="secondary" testID={shopMakeoverTestIds.FindStoreButton} />
  </View>
);
