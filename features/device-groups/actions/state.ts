import { type RootState, reducerManager } from "@quarvel/core/store";
import type { Group, GroupDevice, GroupLabels } from "@quarvel/features/device-groups/names";
import {
  pdDeviceGroupLabelsSelector,
  pdDeviceGroupNetworkDevicesSelector,
  pdDeviceGroupsSelector,
  setDeviceAndGroupApiData,
} from "@quarvel/features/home-network/household";
import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { labelsOf } from "./texts";

export type GroupChange = "save" | "pause" | "resume" | "delete";

interface DeviceGroupsState {
  /** Whose groups and devices the household holds. The home page's card names a home but brings neither. */
  held?: { ban: string; rgStatus?: string; readAt: number };
  /** Whose entries the home page's list holds. */
  homeDevicesBan?: string;
  /** What is under way, by the group's id. */
  changes: Record<string, GroupChange | undefined>;
}

const initialState: DeviceGroupsState = { changes: {} };

const slice = createSlice({
  name: "deviceGroups",
  initialState,
  reducers: {
    homeDevicesHeld(state, { payload }: PayloadAction<string | undefined>) {
      state.homeDevicesBan = payload;
    },
    changeUnderWay(state, { payload }: PayloadAction<{ id: string; change?: GroupChange }>) {
      state.changes[payload.id] = payload.change;
    },
  },
  // With the groups themselves: in between, those of one home would pass for another's.
  extraReducers: (builder) =>
    builder.addCase(setDeviceAndGroupApiData, (state, { payload }) => {
      state.held = payload.home;
    }),
});

reducerManager.registerReducer("deviceGroupsReducer", slice.reducer);

export const { changeUnderWay, homeDevicesHeld } = slice.actions;

const own = (state: RootState): DeviceGroupsState => state.deviceGroupsReducer ?? initialState;

export const selectHomeDevicesBan = (state: RootState) => own(state).homeDevicesBan;
export const selectChangeOf = (id: string) => (state: RootState) => own(state).changes[id];

export const selectGroupLabels = createSelector(pdDeviceGroupLabelsSelector, labelsOf);

/** One home, as the cards and screens draw it. */
export interface HomeGroups {
  ban: string;
  groups: Group[];
  devices: GroupDevice[];
  labels: GroupLabels;
  rgStatus?: string;
}

/** When the held groups came. */
export const selectReadAt = (state: RootState) => own(state).held?.readAt ?? 0;

export const selectHeldHome = createSelector(
  (state: RootState) => own(state).held,
  pdDeviceGroupsSelector,
  pdDeviceGroupNetworkDevicesSelector,
  selectGroupLabels,
  (held, groups, devices, labels): HomeGroups | undefined => held && { ...held, groups, devices, labels },
);
