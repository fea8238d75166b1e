import { useAppSelector } from "@quarvel/core/store";
import { DataUsageTrend } from "@quarvel/features/home-network/cards";
import { gatewayRecord, loadGatewayStatus } from "@quarvel/features/home-network/gateway";
import { RouterStatus } from "@quarvel/features/home-network/names";
import { Band } from "@quarvel/features/internet/page";
import { SpeedTestEntryCard } from "@quarvel/features/speed-test/entry-card";
import { SpeedTestModule } from "@quarvel/features/speed-test/navigation";
import { selectStatusByBan } from "@quarvel/features/support/state";
import { DataUsageScreenName, DataUsageType } from "@quarvel/features/usage/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick } from "@quarvel/frame/pages/plain-page";
import { useFontScale } from "@quarvel/platform/appearance";
import { MAX_FONT_SIZE_MULTIPLIER, useColors } from "@quarvel/ui/design-system/tokens";
import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import type { UsageData, UsageSpeedData } from "../cardData";
import { useIsRestarting } from "../useIsRestarting";
import { useShownBan } from "../useShownBan";
import { InternetDefaultCard, NO_MARGINS } from "./InternetDefaultCard";

export function InternetDashboardUsageSpeedCard({
  data = {},
  isViewable,
}: {
  data?: UsageSpeedData;
  isViewable?: boolean;
}) {
  const { title, usage, speed } = data;
  const ban = useShownBan(data.ban);
  return (
    <Band mirror color="uiRibbonBackgroundGray" title={title}>
      {usage && <InternetUsageCard ban={ban} {...usage} />}
      {speed && <InternetSpeedCard ban={ban} speed={speed} isViewable={isViewable} />}
    </Band>
  );
}

function InternetUsageCard({ ban, title, dataUsageData = {}, analytics }: UsageData & { ban: string }) {
  const { usagePercentage, unit, totalUsage = "", recentUsagePercentage } = dataUsageData;
  const { iconInverseActive, textActive, textHeading } = useColors();
  const fontScale = useFontScale();

  function openUsage() {
    reportClick(analytics?.linkClick);
    rootNavigation.navigate(DataUsageScreenName.LANDER, {
      landerProps: { usageType: DataUsageType.INTERNET, ban },
    });
  }
  return (
    <InternetDefaultCard title={title} onPress={openUsage}>
      <DataUsageTrend
        usage={String(totalUsage)}
        unit={unit}
        change={usagePercentage}
        label={recentUsagePercentage?.replace("[[X]] ", "")}
        layout={fontScale > 1.5 ? "vertical" : "horizontal"}
        maxFontSizeMultiplier={MAX_FONT_SIZE_MULTIPLIER}
        iconColor={iconInverseActive}
        customUsageColor={textActive}
        customTextStyle={{ color: textHeading }}
      />
    </InternetDefaultCard>
  );
}

function InternetSpeedCard({
  ban,
  speed,
  isViewable,
}: Pick<UsageSpeedData, "speed"> & { ban: string; isViewable?: boolean }) {
  const status = useAppSelector(selectStatusByBan)[ban]?.status;
  // The record may be of an outage or a suspension that is over.
  useFocusEffect(
    useCallback(() => {
      if (gatewayRecord(ban)) loadGatewayStatus(ban);
    }, [ban]),
  );
  const canTest = !status || status === RouterStatus.ONLINE;
  return (
    <SpeedTestEntryCard
      data={canTest ? speed : { ...speed, cta: undefined }}
      isViewable={isViewable}
      isRestarting={useIsRestarting(ban)}
      customStyle={NO_MARGINS}
      onButtonPress={(linkClick) => {
        reportClick(linkClick);
        SpeedTestModule.navigateToGatewaySpeedTest({ ban });
      }}
    />
  );
}
