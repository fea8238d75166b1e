import { isSumAlone, lineOf, useUsage } from "@quarvel/features/home-network/usage-data";
import { Block } from "@quarvel/frame/pages/card-factory/placeholders";
import { PageError } from "@quarvel/frame/pages/skeleton-page/page";
import { ShimmerEffect } from "@quarvel/ui/library/shimmer";
import { View } from "react-native";
import { text } from "../texts";
import { CARD_CHART_HEIGHT, CHART_HEIGHT, LABELS_HEIGHT } from "./chartSizes";
import { NetworkUsageBillingGraph } from "./NetworkUsageBillingGraph";
import { type LineChartProps, NetworkUsageLineChart } from "./NetworkUsageLineChart";

/** The chart of the range in view, or what stands in its place. */
export function UsageChart(props: LineChartProps) {
  const { status, retry, usage, usageType, lastMacId } = useUsage();
  if (status === "loading") return <NetworkUsageShimmerLoader isCardView={props.isCardView} />;
  if (status === "failed") return <PageError title={text("networkUsage.notLoaded")} onRetry={retry} />;
  // A chosen device has no cycles of its own: it shows its days of the running one.
  if (usageType === "BILLING_CYCLE" && !lastMacId) return <NetworkUsageBillingGraph />;
  if (isSumAlone(lineOf(usage, lastMacId))) return null;
  return <NetworkUsageLineChart {...props} />;
}

function NetworkUsageShimmerLoader({ isCardView }: LineChartProps) {
  const height = (isCardView ? CARD_CHART_HEIGHT : CHART_HEIGHT) + LABELS_HEIGHT;
  return (
    <View accessible role="progressbar" aria-label={text("networkUsage.loading")}>
      <ShimmerEffect>
        <Block height={height} colorKey="GRAY_300" radius="L" />
      </ShimmerEffect>
    </View>
  );
}
