import { AnalyticsManager } from "@quarvel/core/analytics";
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { useGetHourlyInternetDataUsageQuery, useUsageBan } from "@quarvel/features/home-network/usage-data";
import { HeaderBackButton } from "@quarvel/frame/navigation/headers/app-header";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportBackToDevice } from "../analytics";
import type { UsagePageParams } from "../names";

export default function NetworkUsageBackHeader({ macId, sourceName, ...params }: UsagePageParams) {
  const ban = useUsageBan(params.ban);
  const { currentData } = useGetHourlyInternetDataUsageQuery({ ban }, { skip: !ban });
  const backClick = currentData?.dataUsageAnalytics?.internetLander?.backClick;

  function goBack() {
    if (macId) reportBackToDevice();
    else if (backClick) {
      const linkDestinationUrl = domivoAnalytics.getDomivoPageUrl(sourceName) || backClick.linkDestinationUrl;
      AnalyticsManager.sendRNLinkClick({ ...backClick, linkDestinationUrl });
    }
    rootNavigation.goBack();
  }

  return <HeaderBackButton labelVisible={false} onPress={goBack} />;
}
