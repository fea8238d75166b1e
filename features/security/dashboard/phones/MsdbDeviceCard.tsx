import { useFeatureFlagEnabled } from "@quarvel/core/flags";
import type { DeviceData } from "../cardData";
import { MsdbDeviceCardMVP1 } from "./MsdbDeviceCardMVP1";
import { MsdbDeviceCardPostMVP } from "./MsdbDeviceCardPostMVP";

/** A phone on the overview, in the generation that the customer sees. */
export default function MsdbDeviceCard(device: DeviceData) {
  const isNewer = useFeatureFlagEnabled("SVC_MSDB_DEVICE_CARD_POST_MVP");
  return isNewer ? <MsdbDeviceCardPostMVP {...device} /> : <MsdbDeviceCardMVP1 {...device} />;
}
