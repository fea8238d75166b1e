import { getGeneratedTestID } from "@quarvel/core/utils/pure";
import { useWbbAnalytics } from "@quarvel/features/wbb/analytics";
import { useTolerantWbbFeed } from "@quarvel/features/wbb/feed";
import { WbbAnalyticsPageIds } from "@quarvel/features/wbb/names";
import { RewardDynamicModal } from "@quarvel/features/wbb/product";
import { IconSize } from "@quarvel/ui/design-system/tokens";
import { MyQuarvelIcons } from "@quarvel/ui/icons/ds";
import { Row } from "@quarvel/ui/page-pieces";
import { useEffect, useState } from "react";
import { View } from "react-native";
import { createCkoRewardCardImpressionClickAnalytics, createRewardImpressionAnalytics } from "./analyticsIds";
import { text } from "./texts";

/** What the customer gets for this order. */
export function RewardCard() {
  const labels = useTolerantWbbFeed()?.labels?.productDetailsPage?.rewardBanner;
  const { impression, impressionClick } = useWbbAnalytics();
  const [isOpen, setIsOpen] = useState(false);
  const isShown = !!labels?.header;
  useEffect(() => {
    if (isShown) impression(createRewardImpressionAnalytics());
  }, [isShown, impression]);
  if (!isShown) return null;
  return (
    <>
      <Row
        testID={getGeneratedTestID("banner", "RewardCard")}
        icon={
          <View testID={getGeneratedTestID("icon", "RewardCard")}>
            <MyQuarvelIcons.Gift size={IconSize._MD} colorKey="iconActive" />
          </View>
        }
        title={labels.header}
        description={text("wbbCheckout.rewardText")}
        onPress={() => {
          impressionClick(createCkoRewardCardImpressionClickAnalytics());
          setIsOpen(true);
        }}
      />
      <RewardDynamicModal
        isVisible={isOpen}
        labels={labels}
        analyticsPageId={WbbAnalyticsPageIds.Checkout}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
