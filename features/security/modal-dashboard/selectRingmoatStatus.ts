import type { RootState } from "@quarvel/core/store";
import type { RingmoatSettingsStatus } from "@quarvel/features/security/names";
import { selectCurrentMsdbDevice, selectMsdbDeviceDetails } from "@quarvel/features/security/state";
import { createSelector } from "@reduxjs/toolkit";

/** The settings of the phone in view; nothing while they have not come, or could not be read last. */
export const selectRingmoatStatus: (state: RootState) => RingmoatSettingsStatus | undefined = createSelector(
  [selectCurrentMsdbDevice, (state: RootState) => selectMsdbDeviceDetails(state).currentRingmoatSettingCtns],
  (device, { message }) =>
    device?.ctn && device.toggles && !message ? { ctn: device.ctn, toggles: device.toggles } : undefined,
);
