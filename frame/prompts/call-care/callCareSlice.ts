import type { LinkClick, PageLoad } from "@quarvel/core/analytics";
import type { RootState } from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** Asks the customer to call: whoever puts it into the store brings up the prompt. */
export interface CallCareData {
  title: string;
  subtitle: string;
  callButtonLabel: string;
  cancelButtonLabel: string;
  /** As it goes after "tel:". */
  phoneNumber: string;
  analytics: { pageLoad: PageLoad; callButton: LinkClick; cancelButton: LinkClick };
}

interface CallCareState {
  callCareData?: CallCareData;
}

const initialState: CallCareState = {};

export const CALL_CARE_KEY = "callCareModalReducer";

export const callCareSlice = createSlice({
  name: "callCareModal",
  initialState,
  reducers: {
    /** Without data the prompt goes away. */
    setCallCareData(state, { payload }: PayloadAction<CallCareData | undefined>) {
      state.callCareData = payload;
    },
  },
});

export const { setCallCareData } = callCareSlice.actions;

export const selectCallCareModalData = (state: RootState): CallCareData | undefined =>
  state[CALL_CARE_KEY]?.callCareData;
