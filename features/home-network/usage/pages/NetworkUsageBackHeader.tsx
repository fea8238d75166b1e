/*
 * Renders the back button of the usage pages and decides what its press reports, from the page's
 * params and the hourly usage answer.
 */
import { domivoAnalytics } from "@quarvel/features/home-network/analytics";
import { useGetHourlyInternetDataUsageQuery, useUsageBan } from "@quarvel/features/home-network/usage-data";
import { HeaderBackButton } from "@quarvel/frame/navigation/headers/app-header";
import { backToDevice } from "../analytics";
import type { UsagePageParams } from "../names";

export default function NetworkUsageBackHeader({ macId, sourceName, ...params }: UsagePageParams) {
  const ban = useUsageBan(params.ban);
  // Users of this query with the same argument share one cache entry, so the header adds no
  // request of its own beside them.
  const { currentData } = useGetHourlyInternetDataUsageQuery({ ban }, { skip: !ban });
  const backClick = currentData?.dataUsageAnalytics?.internetLander?.backClick;

  // A device takes precedence over a source name. Otherwise the source's address is used, or the
  // answer's own if there is none. Until the answer comes the button is there without click data.
  const linkClickData = macId
    ? backToDevice()
    : backClick && {
        ...backClick,
        linkDestinationUrl: domivoAnalytics.getDomivoPageUrl(sourceName) || backClick.linkDestinationUrl,
      };

  return <HeaderBackButton labelVisible={false} linkClickData={linkClickData} />;
}
