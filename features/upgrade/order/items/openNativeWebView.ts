import { sessionTimeout } from "@quarvel/core/session";
import { getAppDispatch, getAppSelector } from "@quarvel/core/store";
import {
  closeModalAndCleanState,
  selectUpgradeDevice,
  type UpgradeLine,
} from "@quarvel/features/upgrade/state";
import { openOnSite } from "@quarvel/frame/web/browser";

/** So long the upgrade's screens sink. */
const CLOSING_MS = 200;

/** The site takes the line's upgrade over. */
export function openNativeWebView(url: string, { ban, subscriberNumber: ctn }: UpgradeLine): void {
  if (getAppSelector(selectUpgradeDevice).openedFromNative) getAppDispatch()(closeModalAndCleanState());
  sessionTimeout(() => void openOnSite(url, { inFocus: { ban, ctn } }), CLOSING_MS);
}
