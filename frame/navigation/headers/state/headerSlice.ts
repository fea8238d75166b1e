/*
 * Keeps the classic header's height and the point that a promotion highlights in a slice that
 * joins the store only when `registerHeaderReducer` runs. Until then the selectors give undefined,
 * so readers need a fallback, as `getHeaderHeight` has with its 0.
 */
import {
  createGetScopedSelector,
  createScopedSelector,
  getLocalSelectorCreator,
  getScopedDispatch,
  reducerManager,
} from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const STORE_KEY = "headerReducer";

interface HeaderState {
  headerHeight: number;
  /** Where the button stands that a promotion points at. */
  iconToHighlightPosition?: { x: number; y: number };
}

/**
 * Once registered, the height reads 91 until `setHeaderHeight` replaces it.
 */
const initialState: HeaderState = { headerHeight: 91 };

const headerSlice = createSlice({
  name: "header",
  initialState,
  reducers: {
    setHeaderHeight(state, { payload }: PayloadAction<number>) {
      state.headerHeight = payload;
    },
    setIconToHighlightPosition(state, { payload }: PayloadAction<{ x: number; y: number }>) {
      state.iconToHighlightPosition = payload;
    },
    // Resets the height along with the highlighted point, so a height of 100 goes back to 91.
    clearHeader: () => initialState,
  },
});

export const { setHeaderHeight, setIconToHighlightPosition, clearHeader } = headerSlice.actions;
export const headerReducer = headerSlice.reducer;
export const registerHeaderReducer = () =>
  reducerManager.registerReducer(STORE_KEY, headerReducer, { isKept: true });

export const headerDispatch = getScopedDispatch();
export const getHeaderDataSelector = createGetScopedSelector();

/**
 * The type admits undefined because the key is absent before registration; the selectors below
 * rely on that with `?.`.
 */
export const selectHeaderData = createScopedSelector((state) => state[STORE_KEY] as HeaderState | undefined);
const select = getLocalSelectorCreator(selectHeaderData);
export const selectHeaderHeight = select((header) => header?.headerHeight);
export const selectHeaderIconToHighlightPosition = select((header) => header?.iconToHighlightPosition);
