export { getHeaderHeight, setAppHeaderHeight } from "./headerHeight";
export { HeaderModule, headerModule } from "./headerModule";
export {
  clearHeader,
  getHeaderDataSelector,
  headerDispatch,
  headerReducer,
  registerHeaderReducer,
  selectHeaderData,
  selectHeaderHeight,
  selectHeaderIconToHighlightPosition,
  setHeaderHeight,
  setIconToHighlightPosition,
} from "./headerSlice";
export { getHeaderIconLocationStyle, updateHeaderIconToHighlightPosition } from "./highlight";
export {
  getRibbonHeaderSelector,
  registerRibbonHeaderReducer,
  ribbonHeaderDispatch,
  ribbonHeaderReducer,
  selectRibbonHeaderData,
  selectRibbonHeaderHeight,
  selectRibbonHeaderNoCapHeight,
  selectRibbonHeaderWithCapHeight,
  setCapHeight,
  setRibbonHeaderHeight,
} from "./ribbonHeaderSlice";
