import type { LinkClick } from "@quarvel/core/analytics";
import type { DownloadResult, UploadResult } from "@quarvel/features/home-network/gateway";
import {
  type GatewaySpeedTestState,
  type SpeedTestMetaData,
  SpeedTestQualityResult,
  toMbps,
} from "@quarvel/features/speed-test/names";

export interface GatewayTest {
  /** A failure leaves it at the start of its step. */
  status: GatewaySpeedTestState;
  download?: DownloadResult;
  upload?: UploadResult;
  error?: { isFinal: boolean };
}

export interface GatewayRunOptions {
  ban: string;
  /** The upload follows the download at once, without waiting for `animationStatusReached`. */
  skipAnimWait?: boolean;
  /** Of the control that started the run. */
  linkClickAnalytics?: LinkClick;
  /** The run is on the newest design's screen, whose error toast offers another try. */
  isZidarudu?: boolean;
  /** The run ends with its screen, which also reports its success. Otherwise it goes on in the background. */
  isOwnedByScreen?: boolean;
  /** Whether the run's page is in front. It shows a failure itself: over another page that needs no toast. */
  isSeen?: () => boolean;
}

/** Lines are sold "up to" a speed. */
const GOOD_SHARE_OF_PLAN = 0.8;

export function qualityOf(
  downloadKbps: number,
  metaData: SpeedTestMetaData | undefined,
): SpeedTestQualityResult | undefined {
  const planMbps = metaData?.plan?.downloadMbps ?? 0;
  if (!(planMbps > 0)) return undefined;
  return toMbps(downloadKbps) >= planMbps * GOOD_SHARE_OF_PLAN
    ? SpeedTestQualityResult.GOOD
    : SpeedTestQualityResult.BAD;
}
