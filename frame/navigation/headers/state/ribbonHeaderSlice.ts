import {
  createGetScopedSelector,
  createScopedSelector,
  getLocalSelectorCreator,
  getScopedDispatch,
  reducerManager,
} from "@quarvel/core/store";
import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

const STORE_KEY = "ribbonHeaderReducer";

interface RibbonHeaderState {
  /** From the top of the screen to the end of the ribbon, with room for a cap above and below its edge. */
  headerHeight: number;
  /** The curved corner at the ribbon's edge. */
  capHeight: number;
}

const initialState: RibbonHeaderState = { headerHeight: 148, capHeight: 32 };

const ribbonHeaderSlice = createSlice({
  name: "ribbonHeader",
  initialState,
  reducers: {
    setRibbonHeaderHeight(state, { payload }: PayloadAction<number>) {
      state.headerHeight = payload;
    },
    setCapHeight(state, { payload }: PayloadAction<number>) {
      state.capHeight = payload;
    },
  },
});

export const { setRibbonHeaderHeight, setCapHeight } = ribbonHeaderSlice.actions;
export const ribbonHeaderReducer = ribbonHeaderSlice.reducer;
export const registerRibbonHeaderReducer = () =>
  reducerManager.registerReducer(STORE_KEY, ribbonHeaderReducer, { isKept: true });

export const ribbonHeaderDispatch = getScopedDispatch();
export const getRibbonHeaderSelector = createGetScopedSelector();

export const selectRibbonHeaderData = createScopedSelector(
  (state) => state[STORE_KEY] as RibbonHeaderState | undefined,
);
const select = getLocalSelectorCreator(selectRibbonHeaderData);

/** The ribbon's straight edge, where a page begins. */
export const selectRibbonHeaderHeight = select(
  (header) => (header?.headerHeight ?? 0) - 2 * (header?.capHeight ?? 0),
);
/** Below the curved corner that hangs from the edge. */
export const selectRibbonHeaderNoCapHeight = select(
  (header) => (header?.headerHeight ?? 0) - (header?.capHeight ?? 0),
);
export const selectRibbonHeaderWithCapHeight = select((header) => header?.headerHeight);
