import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useAppSelector } from "@quarvel/core/store";
import { useConst } from "@quarvel/core/utils/hooks";
import type { HeaderButtonOptions } from "@quarvel/frame/navigation/headers/buttons";
import { useEffect, useState } from "react";
import { Animated } from "react-native";
import { sendCartImpressionAnalytics, sendCartLinkClickAnalytics } from "./analytics";
import { fadeInContainer, fadeOutContainer } from "./animations";
import { CartWithBadge } from "./CartWithBadge";
import { openWebView } from "./openWebView";
import { selectCartItemsCount } from "./state";
import { animatedWrapperTestId } from "./testIds";

function openCart() {
  void openWebView();
  sendCartLinkClickAnalytics();
}

export default function CartButton({ hideButton = false, styleBuilder }: HeaderButtonOptions) {
  const isForShopOnly = useFeatureFlagEnabled("SVC_DISPLAY_CART_ICON_SHOP_TAB_ONLY");
  const isLaunchNear = useFeatureFlagEnabled("SVC_PROMOTION_ICONIC_TILE_GET_READY");
  const count = useAppSelector(selectCartItemsCount);
  const isHidden = isLaunchNear || (isForShopOnly && hideButton);
  const [isShown, setIsShown] = useState(!isHidden);
  const opacity = useConst(() => new Animated.Value(0));

  useEffect(() => {
    if (isHidden) return fadeOutContainer(opacity, () => setIsShown(false));
    setIsShown(true);
    sendCartImpressionAnalytics();
    fadeInContainer(opacity);
  }, [isHidden, opacity]);

  if (!isShown) return null;
  return (
    <Animated.View testID={animatedWrapperTestId} style={{ opacity }}>
      <CartWithBadge cartItemsCount={count} onPressHandler={openCart} styleBuilder={styleBuilder} />
    </Animated.View>
  );
}
