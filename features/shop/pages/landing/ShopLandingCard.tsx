import { appConfig } from "@quarvel/core/config";
import { isFontScaleOverThreshold } from "@quarvel/core/utils/pure";
import { ShopMakeoverStackScreenName } from "@quarvel/features/shop/names";
import { openShopLink, type ShopLink, ShopPicture } from "@quarvel/features/shop/pieces";
import { useFontScale } from "@quarvel/platform/appearance";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space } from "@quarvel/ui/design-system/tokens";
import { StyleSheet, View } from "react-native";
import { useCardStyles } from "../cardStyles";
import { ShopDefaultEmptyCard } from "../ShopDefaultEmptyCard";
import type { LandingCardData } from "../shopCards";
import { FindStoreButton } from "../store/FindStoreButton";
import { shopMakeoverTestIds as ids } from "../testIds";
import { text } from "../texts";

/** The server marks the end of a row with a backslash and an n, or with a tag. */
const getLabelWithRowBreak = (label = "") => label.replace(/ ?(?:\\n|<br ?\/?>) ?/g, "\n");

const { SHOP_MAKEOVER_WIRELESS, SHOP_MAKEOVER_INTERNET } = ShopMakeoverStackScreenName;

const withWay = (button: ShopLink = {}, screenName: string): ShopLink =>
  button.screenName || button.nativeFlowId || button.url ? button : { ...button, screenName };

export default function ShopLandingCard({ data }: { data?: LandingCardData }) {
  if (!data) return null;
  return (
    <ShopDefaultEmptyCard testID={ids.ShopMakeoverBackGroundLottie}>
      <View testID={ids.ShopMakeoverLandingPage} style={styles.card}>
        <ShopPicture url={data.image} height={200} />
        <LandingTittleAndButtons
          data={data}
          onWirelessBtnPress={() => openShopLink(withWay(data.wirelessButton, SHOP_MAKEOVER_WIRELESS))}
          onInternetBtnPress={() => openShopLink(withWay(data.internetButton, SHOP_MAKEOVER_INTERNET))}
        />
        <FindStoreButton
          button={data.findStoreButton}
          variant="frameless"
          testID={ids.ShopMakeoverLandingPageFindStoreButton}
        />
      </View>
    </ShopDefaultEmptyCard>
  );
}

interface LandingTittleAndButtonsProps {
  data: LandingCardData;
  onWirelessBtnPress: () => void;
  onInternetBtnPress: () => void;
}

function LandingTittleAndButtons({
  data,
  onWirelessBtnPress,
  onInternetBtnPress,
}: LandingTittleAndButtonsProps) {
  const size = { minWidth: isFontScaleOverThreshold(useFontScale()) ? 175 : 135 };
  const buttons = (
    <>
      <Button
        testID={ids.ShopMakeoverLandingPageWireLessButton}
        label={data.wirelessButton?.title || text("shopPages.wireless")}
        onPress={onWirelessBtnPress}
        style={size}
      />
      <Button
        variant="secondary"
        testID={ids.ShopMakeoverLandingPageInternetButton}
        label={data.internetButton?.title || text("shopPages.internet")}
        onPress={onInternetBtnPress}
        style={size}
      />
    </>
  );
  return (
    <View style={styles.column}>
      <LandingPageTitle
        title={getLabelWithRowBreak(data.title)}
        headingText={getLabelWithRowBreak(data.headingText)}
      />
      {/* Test drivers on iOS don't find buttons that stand in a row of their own. */}
      {appConfig.appiumModeIOS ? buttons : <View style={styles.buttons}>{buttons}</View>}
    </View>
  );
}

function LandingPageTitle({ title, headingText }: { title: string; headingText: string }) {
  const { heading, centred } = useCardStyles();
  return (
    <View style={styles.title}>
      <Text
        styleName="heading2XlBold"
        text={title}
        accessibilityRole="header"
        maxFontSizeMultiplier={1.5}
        customStyle={[heading, centred]}
      />
      <Text styleName="bodyBaseRegular" text={headingText} customStyle={centred} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.md, padding: Space.lg, paddingBottom: Space._4Xl },
  column: { gap: Space.lg },
  title: { gap: Space.xs },
  buttons: { flexDirection: "row", flexWrap: "wrap", justifyContent: "center", gap: Space.sm },
});
