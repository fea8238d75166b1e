/*
 * Holds what is known of a chosen reward card, its offer and the dollars of points applied to a
 * payment. Loading the module registers the reducer under the slice's name, and the selectors read
 * one field each from there. Each setter replaces its own field and leaves the other two as they
 * were, so new card details don't reset the amount.
 */
import { type RootState, reducerManager } from "@quarvel/core/store";
import type { RewardOffer, RewardsInfo } from "@quarvel/features/payments/model";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** The points of the one card that is chosen. */
interface RewardPointsState {
  cardDetails?: RewardsInfo;
  offerDetails?: RewardOffer;
  /** In dollars. */
  amountApplied: number;
}

const initialState: RewardPointsState = { amountApplied: 0 };

const slice = createSlice({
  name: "rewardPoints",
  initialState,
  reducers: {
    setRewardCardDetails(state, { payload }: PayloadAction<RewardsInfo>) {
      state.cardDetails = payload;
    },
    setRewardOfferDetails(state, { payload }: PayloadAction<RewardOffer>) {
      state.offerDetails = payload;
    },
    setRewardAmountApplied(state, { payload }: PayloadAction<number>) {
      state.amountApplied = payload;
    },
    // Returning the initial state replaces all three fields at once: both details become
    // undefined, and the amount is 0 again.
    clearRewardPointsData: () => initialState,
  },
});

reducerManager.registerReducer(slice.name, slice.reducer);

export const { setRewardCardDetails, setRewardOfferDetails, setRewardAmountApplied, clearRewardPointsData } =
  slice.actions;

const rewardPoints = (state: RootState): RewardPointsState => state[slice.name];

export const rewardCardDetailsSelector = (state: RootState) => rewardPoints(state).cardDetails;
export const rewardOfferDetailsSelector = (state: RootState) => rewardPoints(state).offerDetails;
export const rewardAmountAppliedSelector = (state: RootState) => rewardPoints(state).amountApplied;
