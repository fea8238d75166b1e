/*
 * Keeps the customer's choices of account and time range in the shared store. The screens dispatch
 * the slice's actions and read the result through the two selectors. The reducer is registered
 * when this module loads, and until its state is there the selectors answer with the initial one.
 */
import { reducerManager } from "@quarvel/core/store";
import { accountChosen } from "@quarvel/features/home-network/household";
import { TimeRangeSelection } from "@quarvel/features/usage/calculations";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** What the customer has chosen on the usage screens. The figures follow from the cached answers. */
interface UsageChoices {
  internetBan?: string;
  wirelessBan?: string;
  /** Of wireless accounts too. */
  timeRangeByBan: Record<string, TimeRangeSelection | undefined>;
}

/**
 * Also the fallback of `selectUsageChoices`, which so returns the same object each time instead of
 * a new one.
 */
const initialState: UsageChoices = { timeRangeByBan: {} };

const slice = createSlice({
  name: "dataUsage",
  initialState,
  reducers: {
    setInternetSelectedBan(state, { payload }: PayloadAction<string>) {
      state.internetBan = payload;
    },
    setWirelessSelectedBan(state, { payload }: PayloadAction<string>) {
      state.wirelessBan = payload;
    },
    setSelectedTimeRangeByBan(
      state,
      { payload }: PayloadAction<{ accountBan: string; selectedTimeRange: TimeRangeSelection }>,
    ) {
      // Kept by account, so a range chosen for one leaves the others alone.
      state.timeRangeByBan[payload.accountBan] = payload.selectedTimeRange;
    },
  },
  extraReducers: (builder) =>
    // A home that the customer chooses elsewhere holds here, too.
    builder.addCase(accountChosen, (state) => {
      // Only the home is forgotten; the wireless account and the time ranges stay.
      state.internetBan = undefined;
    }),
});

reducerManager.registerReducer("dataUsageReducer", slice.reducer);

export const { setInternetSelectedBan, setSelectedTimeRangeByBan, setWirelessSelectedBan } = slice.actions;

interface StoreWithChoices {
  dataUsageReducer?: UsageChoices;
}

export const selectUsageChoices = (state: StoreWithChoices) => state.dataUsageReducer ?? initialState;

/**
 * An account without a choice starts with the week.
 */
export const selectTimeRange = (state: StoreWithChoices, ban: string) =>
  selectUsageChoices(state).timeRangeByBan[ban] ?? TimeRangeSelection.WEEKLY;
