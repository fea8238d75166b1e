import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { ZidaruduHomeStackScreenName } from "./names";

/** Whether the component stands on the newest home page itself, not on a page opened from it. */
export function useIsZidaruduHome(): boolean {
  const isHomeDomain = useFeatureFlagEnabled("SVC_ENABLE_HOME_DOMAIN");
  const route = useContext(NavigationRouteContext);
  return isHomeDomain && route?.name === ZidaruduHomeStackScreenName.ZIDARUDU_HOME;
}
