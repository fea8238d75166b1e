import { type RootState, reducerManager } from "@quarvel/core/store";
import type { HardwareDevice } from "@quarvel/features/home-network/names";
import { selectStatusByBan, selectStatusBySerialNo } from "@quarvel/features/support/state";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const initialState: Record<string, boolean> = {};

const slice = createSlice({
  name: "networkRestart",
  initialState,
  reducers: {
    setIsRebootingByBan(state, { payload }: PayloadAction<{ ban: string; isRebooting: boolean }>) {
      state[payload.ban] = payload.isRebooting;
    },
  },
});

reducerManager.registerReducer("networkRestartReducer", slice.reducer);

export const { setIsRebootingByBan } = slice.actions;

/** The accounts whose whole network is restarting. */
export const selectIsRebootingByBan = (state: RootState): Record<string, boolean> =>
  state.networkRestartReducer ?? initialState;

export type Unit = Pick<HardwareDevice, "isRG" | "serialNo">;

/** However it was started. An extender goes down with its gateway. */
export const selectIsUnitRebooting =
  (ban: string, { isRG, serialNo }: Unit) =>
  (state: RootState): boolean =>
    Boolean(
      selectIsRebootingByBan(state)[ban] ||
        selectStatusByBan(state)[ban]?.rebooting ||
        (!isRG && selectStatusBySerialNo(state)[serialNo]?.rebooting),
    );

export const selectIsGatewayRebooting = (ban: string) =>
  selectIsUnitRebooting(ban, { isRG: true, serialNo: "" });
