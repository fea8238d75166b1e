import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import { useScopedSelector } from "@quarvel/core/store";
import { selectHeaderHeight, selectRibbonHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useState } from "react";

/** Room for the header that lies over the page, where the screen's route asks for it when it opens. */
export function useListTopPaddingStyle(): { paddingTop: number } {
  const params = useContext(NavigationRouteContext)?.params as
    | { addHeaderHeightPadding?: boolean }
    | undefined;
  const [isWanted] = useState(params?.addHeaderHeightPadding);
  const isRibbon = useFeatureFlagEnabled("SVC_ENABLE_ZIDARUDU_GLOBAL_HEADER");
  const height = useScopedSelector(isRibbon ? selectRibbonHeaderHeight : selectHeaderHeight);
  return { paddingTop: (isWanted && height) || 0 };
}
