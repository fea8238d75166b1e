import { featureFlagsManager } from "@quarvel/core/flags";
import { getHeaderDataSelector, headerDispatch, selectHeaderHeight, setHeaderHeight } from "./headerSlice";
import { selectRibbonHeaderHeight } from "./ribbonHeaderSlice";

export const isRibbonHeader = () => featureFlagsManager.getFeatureFlag("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");

export const setAppHeaderHeight = (height: number) => {
  headerDispatch(setHeaderHeight(height));
};

/** Where the page under the header begins, whichever header is drawn; 0 before there is one. */
export function getHeaderHeight(): number {
  const classic = getHeaderDataSelector(selectHeaderHeight) ?? 0;
  const ribbon = getHeaderDataSelector(selectRibbonHeaderHeight);
  // The flag may change while the app runs: with a customer come flags of their own.
  return isRibbonHeader() ? ribbon || classic : classic || ribbon;
}
