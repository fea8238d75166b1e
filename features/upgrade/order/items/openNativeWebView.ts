import { sessionTimeout } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import { closeModalAndCleanState, selectUpgradeDevice } from "@quarvel/features/upgrade/state";
import { openOnSite } from "@quarvel/frame/web/browser";

/** So long the upgrade's screens sink. */
const CLOSING_MS = 200;

/** The site takes the upgrade over. */
export function openNativeWebView(url: string, isBehindLoader = false): void {
  if (getAppSelector(selectUpgradeDevice).openedFromNative) getAppDispatch()(closeModalAndCleanState());
  sessionTimeout(() => void openOnSite(url, { isBehindLoader }), CLOSING_MS);
}
