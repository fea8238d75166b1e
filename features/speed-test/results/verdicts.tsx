/*
 * Turns a download speed in kilobits into a message that grades it. The gateway is held against
 * the account's plan, which is queried by ban, while the phone is held against fixed bounds and
 * needs no query. In both, the poor grade adds the chat link.
 */
import { qualityOf } from "@quarvel/features/speed-test/gateway";
import { SpeedTestQualityResult, toMbps } from "@quarvel/features/speed-test/names";
import { useSpeedTestMetaDataQuery } from "@quarvel/features/speed-test/state";
import { text } from "@quarvel/features/speed-test/texts";
import { InlineMessage } from "@quarvel/ui/design-system/message";
import { chatLink } from "./help";
import { ResultsTipsShimmerLoader } from "./placeholders";

/** The gateway's speed beside the plan's; nothing where the plan cannot be had. */
export function GatewayVerdict({ ban, downloadKbps }: { ban: string; downloadKbps: number }) {
  const { currentData, isFetching } = useSpeedTestMetaDataQuery(ban, { skip: !ban });
  const quality = qualityOf(downloadKbps, currentData);
  const { name: plan, downloadMbps: mbps } = currentData?.plan ?? {};
  // The shimmer stands only while a fetch is under way. Once the query has settled without a plan
  // or a grade, the verdict disappears.
  if (!quality || !plan) return isFetching ? <ResultsTipsShimmerLoader /> : null;
  const values = { plan, mbps };
  // Anything other than GOOD gets the warning, so a further quality value would land there too.
  return quality === SpeedTestQualityResult.GOOD ? (
    <InlineMessage
      showBackplate
      preset="success"
      header={text("speedTest.results.goodHeader")}
      message={text("speedTest.results.goodMessage", values)}
    />
  ) : (
    <InlineMessage
      showBackplate
      preset="warning"
      header={text("speedTest.results.badHeader")}
      message={text("speedTest.results.badMessage", values)}
      link={chatLink()}
    />
  );
}

/** What 4K video needs, and what HD video needs. */
const FAST_MBPS = 25;
const FAIR_MBPS = 8;
/**
 * These keys are also the middle part of the text keys in DeviceVerdict, so a renamed grade needs
 * its texts renamed with it.
 */
const PRESET = { fast: "success", fair: "informative", slow: "warning" } as const;

/** What the phone's speed is good for. */
export function DeviceVerdict({ downloadKbps }: { downloadKbps: number }) {
  const mbps = toMbps(downloadKbps);
  // Both bounds are inclusive: 25 is fast, 24.9 and 8 are fair, 7.9 is slow.
  const grade = mbps >= FAST_MBPS ? "fast" : mbps >= FAIR_MBPS ? "fair" : "slow";
  return (
    <InlineMessage
      showBackplate
      preset={PRESET[grade]}
      header={text(`speedTest.results.${grade}.header`)}
      message={text(`speedTest.results.${grade}.message`)}
      link={grade === "slow" ? chatLink() : undefined}
    />
  );
}
