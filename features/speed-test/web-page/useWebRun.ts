/*
 * Runs the web speed test and gives the screen the run, whether it is complete, and the hidden
 * page's props while that page is due. An effect awaits the gateway's download and then its
 * upload; after that, messages from the page move the same run on through afterMessage. A missing
 * gateway answer, a page that cannot load and a long silence all end in the same error status
 * through fail.
 */
import { settings } from "@quarvel/core/config";
import { mobileConfigManager } from "@quarvel/core/mobile-config";
import { TimeInMs } from "@quarvel/core/utils/pure";
import { isOnOriginOf, parseWebAddress } from "@quarvel/core/utils/urls";
import {
  getSecuredRouterDownloadSpeed,
  getSecuredRouterUploadSpeed,
} from "@quarvel/features/home-network/gateway";
import { DomivoSpeedTestStatus as Status } from "@quarvel/features/home-network/names";
import { refreshSpeedTests } from "@quarvel/features/speed-test/state";
import type { WebViewMessage } from "@quarvel/platform/web-view";
import { useCallback, useEffect, useState } from "react";
import { afterMessage, NEW_RUN, parseMessage } from "./run";

/** A page that does not load, or hangs, tells no error. */
const SILENCE_MS = 30 * TimeInMs.SECOND;

function pageAddress(): string {
  const given = mobileConfigManager.getConfigValue("deviceUri");
  // The configured value may be a whole address or a path on the site. A path "/test?a=1" loses
  // its leading slash before it is joined, and gets "&sn=" since it already has a query.
  const page = parseWebAddress(given)?.href ?? `${settings.siteUrl}/${given.replace(/^\//, "")}`;
  return `${page}${page.includes("?") ? "&" : "?"}sn=${settings.speedTestDeviceSerial}`;
}

/** The gateway measures first; then the hidden page does, unless the phone is away from home. */
export function useWebRun(ban: string | undefined, isGatewayOnly: boolean) {
  const [run, setRun] = useState(NEW_RUN);
  // Worked out once, so the address that is loaded and the one that messages are checked against
  // stay the same for the whole run.
  const [uri] = useState(pageAddress);
  const fail = useCallback(() => setRun((run) => afterMessage(run, { error: true })), []);

  useEffect(() => {
    const stopper = new AbortController();
    const { signal } = stopper;
    async function getDownUploadSpeed() {
      const down = await getSecuredRouterDownloadSpeed(ban, signal);
      // An abort means that the ban changed or the screen closed. A late answer must then neither
      // write to the run nor count as a failure.
      if (signal.aborted) return;
      if (!down) return fail();
      const download = down.downloadSpeed;
      setRun({ ...NEW_RUN, status: Status.RG_DOWNLOAD, gateway: { download } });

      const up = await getSecuredRouterUploadSpeed(download, ban, signal);
      if (signal.aborted) return;
      if (!up) return fail();
      const { uploadSpeed: upload, rgSpeedTestId, latency } = up;
      setRun({ ...NEW_RUN, status: Status.RG_UPLOAD, gateway: { download, upload }, rgSpeedTestId, latency });
      refreshSpeedTests();
    }
    void getDownUploadSpeed();
    return () => stopper.abort();
  }, [ban, fail]);

  // An error or the end of the device's upload makes this false, which takes the page away and
  // stops the timer below.
  const isPageDue =
    !isGatewayOnly && (run.status === Status.RG_UPLOAD || run.status === Status.DEVICE_DOWNLOAD);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message starts the wait anew.
  useEffect(() => {
    // A reading for a known stage makes a new run object and so restarts the 30 seconds. A message
    // that means nothing returns the same object, and the count goes on.
    if (!isPageDue) return;
    const timer = setTimeout(fail, SILENCE_MS);
    return () => clearTimeout(timer);
  }, [isPageDue, fail, run]);

  function onMessage({ data, url }: WebViewMessage) {
    if (isOnOriginOf(url, uri)) setRun((run) => afterMessage(run, parseMessage(data)));
  }

  return {
    run,
    isComplete: run.status === (isGatewayOnly ? Status.RG_UPLOAD : Status.DEVICE_UPLOAD),
    page: isPageDue ? { source: { uri }, onMessage, onError: fail, onHttpError: fail } : undefined,
  };
}
