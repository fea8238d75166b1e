import { reducerManager, useAppDispatch, useAppSelector } from "@quarvel/core/store";
import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { useLayoutEffect } from "react";

interface CardPosition {
  cardName: string;
  positionIndex: number;
}

/** By card name. */
type Positions = Record<string, number>;

const initialState: Positions = {};

const slice = createSlice({
  name: "activityCardPositions",
  initialState,
  reducers: {
    upsertCard(positions, { payload }: PayloadAction<CardPosition>) {
      positions[payload.cardName] = payload.positionIndex;
    },
  },
});

reducerManager.registerReducer("cardPositionReducer", slice.reducer);

export const { upsertCard } = slice.actions;

/** From the top. Ranks alternate, not positions: a card with nothing to show leaves a gap in those. */
export const selectCards = createSelector(
  (state: { cardPositionReducer?: Positions }) => state.cardPositionReducer ?? initialState,
  (positions) =>
    Object.entries(positions)
      .sort(([, one], [, other]) => one - other)
      .map(([cardName, positionIndex], rank) => ({
        cardName,
        positionIndex,
        shouldBeMirrored: rank % 2 === 0,
      })),
);

/** The `mirror` of a section's ribbon. A card reports its position by it; its placeholder has none. */
export function useRibbonMirror(cardName: string, positionIndex?: number, untilKnown = false): boolean {
  const dispatch = useAppDispatch();
  useLayoutEffect(() => {
    if (positionIndex !== undefined) dispatch(upsertCard({ cardName, positionIndex }));
  }, [dispatch, cardName, positionIndex]);
  const card = useAppSelector(selectCards).find((each) => each.cardName === cardName);
  return card?.shouldBeMirrored ?? untilKnown;
}
