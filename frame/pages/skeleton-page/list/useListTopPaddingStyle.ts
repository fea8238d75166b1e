import { getHeaderHeight } from "@quarvel/frame/navigation/headers/state";
import { NavigationRouteContext } from "@react-navigation/native";
import { useContext, useState } from "react";

/** Room for a header that lies over the page, where the screen's route asks for it. */
export function useListTopPaddingStyle(): { paddingTop: number } {
  const params = useContext(NavigationRouteContext)?.params as
    | { addHeaderHeightPadding?: boolean }
    | undefined;
  return useState(() => ({ paddingTop: params?.addHeaderHeightPadding ? getHeaderHeight() : 0 }))[0];
}
