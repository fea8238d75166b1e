import { AnalyticsManager, type LinkClick } from "@quarvel/core/analytics";
import { getAppSelector } from "@quarvel/core/store";
import {
  ConnectedDevicesModal,
  type ConnectedDevicesTexts,
  type DeviceFilter,
} from "@quarvel/features/home-network/device-list";
import { pdNetworkDevicesByBanSelector } from "@quarvel/features/home-network/household";
import { useState } from "react";

interface ConnectedDevicesOptions {
  ban: string;
  modal?: ConnectedDevicesTexts;
  deviceTypes?: DeviceFilter[];
  numberDeviceCountLabel?: string;
  /** Sent on opening; "[[X]]" in its name stands for the number of connected devices. */
  analytics?: LinkClick;
  /** Called on closing. */
  callback?: () => void;
}

const connectedCount = (ban: string) =>
  getAppSelector(pdNetworkDevicesByBanSelector(ban)).filter(
    ({ online, isRG, isAirTiesExtender }) => online === true && !isRG && !isAirTiesExtender,
  ).length;

export function useConnectedDevicesModal({ modal, analytics, callback, ...list }: ConnectedDevicesOptions) {
  const [isVisible, setIsVisible] = useState(false);

  function toggle() {
    setIsVisible(!isVisible);
    if (isVisible) return callback?.();
    if (!analytics) return;
    const linkName = analytics.linkName?.replace("[[X]]", String(connectedCount(list.ban))) ?? "";
    AnalyticsManager.sendRNLinkClick({ ...analytics, linkName });
  }

  const modalElement = modal && (
    <ConnectedDevicesModal {...list} isVisible={isVisible} toggleModal={toggle} modalProps={modal} />
  );
  return { toggle, modalElement };
}
