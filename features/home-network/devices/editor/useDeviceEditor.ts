/*
 * Holds the state of the device form and turns a save into one request. The typed name and chosen
 * type are compared with the device as it was on the first render, and only the differences are
 * laid over `unchanged`. A successful save updates the store, asks for fresh data, shows a toast
 * and closes the page. A failed one is remembered, so that the next try carries the same fields
 * again.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { useSend } from "@quarvel/core/sending";
import { useAppDispatch } from "@quarvel/core/store";
import { withPlainSigns } from "@quarvel/core/utils/pure";
import { formResponseStatus } from "@quarvel/features/home-network/analytics";
import {
  type DeviceChange,
  showOutcomeToast,
  updateDeviceNameAndType,
  useTieredErrors,
} from "@quarvel/features/home-network/controls";
import {
  refreshDeviceAndProfileData,
  setMultipleNetworkDevices,
} from "@quarvel/features/home-network/household";
import type { NetworkDevice } from "@quarvel/features/home-network/names";
import { refreshInternetUsage } from "@quarvel/features/home-network/usage-data";
import { useOwnPage } from "@quarvel/frame/navigation/own-page";
import { useState } from "react";
import { text } from "../texts";
import { getDeviceNameValidationMessage } from "./deviceName";
import { deviceTypeOptions, getInitialDeviceTypeSelection } from "./deviceTypes";
import { createDeviceEditFormResponse } from "./editAnalytics";

/** What a request says of a field that has not changed. */
export type Unchanged = Pick<DeviceChange, "name" | "deviceType">;

export function useDeviceEditor(device: NetworkDevice, ban: string, unchanged: Unchanged) {
  const dispatch = useAppDispatch();
  const { handleTieredError } = useTieredErrors();
  const { close } = useOwnPage();
  const options = deviceTypeOptions();
  const typeOf = (known: NetworkDevice) => getInitialDeviceTypeSelection(known.type, options);
  const [name, setName] = useState(device.name);
  // A type that matches no option becomes an empty id with the raw type as its label, so it is
  // shown but not sent.
  const [type, setType] = useState(typeOf(device));

  // What nobody has touched here may have been changed elsewhere since. What a failed try has sent goes again.
  const [found] = useState(device);
  const [lastTry, setLastTry] = useState<{ name?: string; type?: string }>({});
  // Found "TV" and typed " TV " are equal once trimmed, so nothing is sent. If a try with "Den TV"
  // failed and "TV" is typed back, `lastTry.name` is set and "TV" is sent after all.
  const newName = found.name.trim() === name.trim() && !lastTry.name ? undefined : name.trim();
  const newType = typeOf(found).id === type.id && !lastTry.type ? undefined : type.id;
  // A device names itself as it likes: that must not stand in the way of changing its type.
  const nameProblem = newName === undefined ? undefined : getDeviceNameValidationMessage(newName);

  // The later spreads win. With `unchanged` as two empty strings and only the name changed to
  // "Den", the request has the name "Den" and an empty `deviceType`; with `{}` it has no
  // `deviceType` at all.
  async function saveChanges() {
    const result = await updateDeviceNameAndType({
      ban,
      macAddress: device.macId,
      ...unchanged,
      ...(newName && { name: newName }),
      ...(newType && { deviceType: newType }),
    });
    // The first entry of the result is the error. Analytics are sent for both outcomes, the store
    // is touched only on success.
    const isSaved = !result[0];
    const { statusCode, successFlag } = formResponseStatus(isSaved);
    AnalyticsManager.sendRNFormResponse(createDeviceEditFormResponse(statusCode, successFlag));
    if (isSaved) {
      // An untouched field falls back to the `device` prop and not to `found`, so a newer value is
      // not overwritten in the store by the one this form opened with.
      const updates = { name: newName ?? device.name, type: newType ?? device.type };
      dispatch(setMultipleNetworkDevices({ macIds: [device.macId], ban, updates }));
      refreshDeviceAndProfileData();
      // The usage answers carry the names and kinds of devices.
      dispatch(refreshInternetUsage());
      showOutcomeToast(true, text("homeDevices.editor.saved"));
    }
    return result;
  }

  const { send, isSending } = useSend(saveChanges, {
    isFinal: true,
    onSent: () => close(),
    tellFailure(error) {
      setLastTry({ name: newName, type: newType });
      handleTieredError(error);
    },
  });
  // A cleared name is an empty string, not undefined, so it is still validated; being falsy, it
  // cannot enable saving by itself.
  const canSave = !nameProblem && Boolean(newName || newType);

  return {
    name,
    // Converted before it is stored, so the check and the request both see the converted text.
    setName: (typed: string) => setName(withPlainSigns(typed)),
    nameProblem,
    options,
    type,
    setType,
    canSave,
    isSending,
    save: () => canSave && send(),
  };
}
