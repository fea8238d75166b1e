/*
 * Turns the call care data in the store into what the modal draws and does. The prompt is visible
 * exactly while there is data, and both buttons leave the same way: report the click, go to the
 * home tab, clear the data.
 */
import { AnalyticsManager, type LinkClick, useReportedWindow } from "@quarvel/core/analytics";
import { useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { openPhone } from "@quarvel/core/utils/urls";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { NavigationTabs } from "@quarvel/frame/navigation/screen-names";
import { selectCallCareModalData, setCallCareData } from "./callCareSlice";

export function useCallCareModalLogic() {
  const dispatch = useAppDispatch();
  const data = useAppSelector(selectCallCareModalData);

  useReportedWindow(data?.analytics.pageLoad);

  function leave(click: LinkClick | undefined) {
    if (click) AnalyticsManager.sendRNLinkClick(click);
    rootNavigation.navigate(NavigationTabs.HOME);
    dispatch(setCallCareData(undefined));
  }

  return {
    state: {
      isVisible: data !== undefined,
      labels: {
        title: data?.title ?? "",
        subtitle: data?.subtitle ?? "",
        callButtonLabel: data?.callButtonLabel ?? "",
        cancelButtonLabel: data?.cancelButtonLabel ?? "",
      },
    },
    actions: {
      callButtonPressed() {
        leave(data?.analytics.callButton);
        // The number is still there although leave has cleared the store: data is the value this
        // render captured, not a fresh read.
        openPhone(data?.phoneNumber ?? "");
      },
      cancelButtonPressed: () => leave(data?.analytics.cancelButton),
    },
  };
}
