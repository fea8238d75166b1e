import { useConst } from "@quarvel/core/utils/hooks";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { useEffect } from "react";
import type { ByodFlowParams } from "./names";

/** What the flow was opened with. A link that comes while it is open begins it again, at its first page. */
export function useVisit(
  { params }: ScreenProps<"ByodStackNavigator">["route"],
  firstPage: "ByodDeviceCategories" | "ByodDeviceCategoriesFS",
): ByodFlowParams {
  const visit = params && !("screen" in params) ? params : undefined;
  const firstVisit = useConst(() => visit);
  useEffect(() => {
    if (visit && visit !== firstVisit) rootNavigation.navigate(firstPage, flowOf(visit));
  }, [visit, firstVisit, firstPage]);
  return useConst(() => flowOf(visit));
}

/** Of all that a link's address may say. */
const flowOf = ({ isNonWirelessUser }: ByodFlowParams = {}): ByodFlowParams => ({ isNonWirelessUser });
