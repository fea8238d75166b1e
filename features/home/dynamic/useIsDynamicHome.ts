/*
 * Tells whether the calling component stands on the dynamic home while its flag is on.
 */
import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext } from "react";
import { DynamicHomeStackScreenName } from "./names";

/** For a widget that stands on several pages. */
export function useIsDynamicHome(): boolean {
  const isEnabled = useFeatureFlagEnabled("SVC_ENABLE_DYNAMIC_HOME");
  // Undefined outside a screen, giving false where useRoute would throw.
  const route = useContext(NavigationRouteContext);
  return isEnabled && route?.name === DynamicHomeStackScreenName.DYNAMIC_HOME;
}
