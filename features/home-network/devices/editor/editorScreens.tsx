import { useReportPageOnFocus } from "@quarvel/core/analytics";
import { Pages, sendPageLoadAnalytics } from "@quarvel/features/home-network/analytics";
import { DeviceNotShown } from "../DeviceNotShown";
import type { DeviceScreenProps } from "../names";
import { useDevicesInfo } from "../useDevicesInfo";
import { DeviceEditor } from "./DeviceEditor";
import type { Unchanged } from "./useDeviceEditor";

/** Behind the pencil of a device's details: sends only what has changed. */
export const EditDeviceDetailsPage = ({ route }: DeviceScreenProps) => (
  <EditorScreen route={route} unchanged={{}} />
);

/** Behind the pencil of the device page: always sends both fields. */
export const DeviceNameAndTypeDetails = ({ route }: DeviceScreenProps) => (
  <EditorScreen route={route} unchanged={{ name: "", deviceType: "" }} />
);

function EditorScreen({ route, unchanged }: DeviceScreenProps & { unchanged: Unchanged }) {
  const { device, ban, ...load } = useDevicesInfo(route.params);
  useReportPageOnFocus(() => sendPageLoadAnalytics(Pages.DEVICE_EDIT_PAGE));

  if (!device) return <DeviceNotShown {...load} />;
  return <DeviceEditor key={device.macId} device={device} ban={ban} unchanged={unchanged} />;
}
