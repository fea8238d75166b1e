import { getHeaderDataSelector, headerDispatch, selectHeaderHeight, setHeaderHeight } from "./headerSlice";
import { selectRibbonHeaderHeight } from "./ribbonHeaderSlice";

export const setAppHeaderHeight = (height: number) => {
  headerDispatch(setHeaderHeight(height));
};

/** Whichever header this run draws; 0 before there is one. */
export const getHeaderHeight = (): number =>
  getHeaderDataSelector(selectHeaderHeight) ?? getHeaderDataSelector(selectRibbonHeaderHeight);
