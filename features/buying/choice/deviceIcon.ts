import { getAppDispatch, reducerManager } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The picture of the phone that was chosen last, which the steps after the product page show. */
interface WirelessPlanConfigurationState {
  /** An address or a path of the site; empty when there is no picture. */
  selectedDeviceIconSource: string;
}

const initialState: WirelessPlanConfigurationState = { selectedDeviceIconSource: "" };

const slice = createSlice({
  name: "WirelessPlanConfiguration",
  initialState,
  reducers: {
    setSelectedDeviceIconSource(state, { payload }: PayloadAction<string>) {
      state.selectedDeviceIconSource = payload;
    },
  },
});

interface StoreWithIcon {
  wirelessPlanConfigurationReducer?: WirelessPlanConfigurationState;
}

reducerManager.registerReducer("wirelessPlanConfigurationReducer", slice.reducer);

export const { setSelectedDeviceIconSource } = slice.actions;
export const wirelessPlanConfigurationDispatch = getAppDispatch();

export const selectedDeviceIconSourceSelector = (state: StoreWithIcon) =>
  state.wirelessPlanConfigurationReducer?.selectedDeviceIconSource ?? "";
