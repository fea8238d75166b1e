/*
 * Lists the home's devices and lets the customer refresh them. The devices live in the store: a
 * refresh reloads the home there, and the page redraws when the selector returns another array.
 * `useSend` runs the refresh, and its `isSending` drives both the pull indicator and the button's
 * spinner. A failure shows a toast.
 */
import { AnalyticsManager, LinkPosition, useReportPageOnFocus } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { useAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import {
  domivoAnalytics,
  formResponseStatus,
  getDomivoPageUrl,
} from "@quarvel/features/home-network/analytics";
import { clockText } from "@quarvel/features/home-network/downtimes";
import {
  pdNetworkDevicesSelector,
  reloadHome,
  selectLastUpdateTime,
} from "@quarvel/features/home-network/household";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { InternetStackScreenName } from "@quarvel/frame/navigation/screen-names";
import type { ScreenProps } from "@quarvel/frame/navigation/screens";
import { Button } from "@quarvel/ui/design-system/button";
import { Text } from "@quarvel/ui/design-system/text";
import { Space, useColors } from "@quarvel/ui/design-system/tokens";
import { showToast, ToastIconType } from "@quarvel/ui/library/toast";
import { ActionType } from "@quarvel/ui/theme";
import { useCallback, useMemo } from "react";
import { StyleSheet, View } from "react-native";
import { populateDeviceList } from "../deviceRows";
import { text } from "../texts";
import { useHomeInView } from "../useDevicesOf";
import { DeviceDetails } from "./DeviceDetails";
import { DeviceList } from "./DeviceList";

const { MY_DEVICES, DEVICE_DETAILS } = InternetStackScreenName;

/**
 * Turns the yes or no of `reloadHome` into the pair of error and value that `useSend` works with.
 * The report is sent before returning, so both outcomes reach analytics: a good refresh as status
 * "0" with success flag 1, a failed one as "-1" with 0.
 */
async function refreshDevices(ban: string): Promise<ServiceResult<true>> {
  const isFresh = await reloadHome(ban);
  AnalyticsManager.sendRNFormResponse({
    ...formResponseStatus(isFresh),
    linkDestinationUrl: getDomivoPageUrl(MY_DEVICES),
    linkName: ActionType.SWIPE,
    linkPosition: LinkPosition.BODY,
    eventCode: "myQuarvel_SupportInternet_ConnectedDevices_Refresh_Submit",
  });
  return isFresh ? [undefined, true] : [new Error("The devices were not read"), undefined];
}

export default function MyDevicesPage({ route }: ScreenProps<typeof MY_DEVICES>) {
  const ban = useHomeInView(route.params);
  const devices = useAppSelector(pdNetworkDevicesSelector);
  // Sorted again when the store gives another array. `populateDeviceList` filters first, so its
  // in-place sort works on a new array and leaves the store's own order alone.
  const rows = useMemo(() => populateDeviceList(devices), [devices]);
  const { send: refresh, isSending } = useSend(() => refreshDevices(ban), {
    onFailed: () =>
      showToast({ iconType: ToastIconType.WARNING, title: text("devicesTab.myDevices.notRefreshed") }),
  });
  useReportPageOnFocus(() => domivoAnalytics.sendPageLoadAnalytics(MY_DEVICES));

  // Stays the same function while the ban does, so that the memoized rows are not all redrawn when
  // a refresh starts or ends.
  const onPressDevice = useCallback(
    (macId: string) => {
      AnalyticsManager.sendRNLinkClick({
        linkDestinationUrl: getDomivoPageUrl(DEVICE_DETAILS),
        linkName: "Connected Device",
        linkPosition: LinkPosition.BODY,
      });
      // The ban goes along because another home may list the same macId, and the details must come
      // from the home shown here.
      rootNavigation.navigate(DEVICE_DETAILS, { macId, ban });
    },
    [ban],
  );

  return (
    <DeviceList
      ban={ban}
      data={rows}
      renderItem={({ item }) => <DeviceDetails device={item} onPress={onPressDevice} />}
      refreshing={isSending}
      onRefresh={() => refresh()}
      ListHeaderComponent={<LastUpdate isRefreshing={isSending} onRefresh={() => refresh()} />}
      whenEmpty={{
        title: text("devicesTab.noDevices.title"),
        description: text("devicesTab.noDevices.text"),
      }}
    />
  );
}

/** Its button serves those who cannot pull: a screen reader, a keyboard, a mouse. */
function LastUpdate({ isRefreshing, onRefresh }: { isRefreshing: boolean; onRefresh(): void }) {
  const color = useColors("textBodySubtle");
  const updatedAt = useAppSelector(selectLastUpdateTime);
  // Until an update time is known the whole line is absent, its refresh button included.
  if (!updatedAt) return null;
  return (
    <View style={styles.update}>
      <Text
        styleName="bodySmRegular"
        text={text("devicesTab.myDevices.updated", { time: clockText(updatedAt) })}
        customStyle={{ color }}
      />
      <Button
        variant="secondary"
        size="small"
        label={text("devicesTab.myDevices.refresh")}
        showSpinner={isRefreshing}
        onPress={onRefresh}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  update: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Space.xs,
    paddingVertical: Space.xs,
  },
});
