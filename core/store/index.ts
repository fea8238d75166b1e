export {
  createAppSelector,
  createGetScopedSelector,
  createScopedSelector,
  getAppDispatch,
  getAppSelector,
  getDispatch,
  getLocalSelectorCreator,
  getScopedDispatch,
  getSelector,
} from "./accessors";
export { askAnew } from "./askAnew";
export {
  useAppDispatch,
  useAppSelector,
  useScopedDispatch,
  useScopedMultiSelector,
  useScopedSelector,
  useSelectorGetMultipleValues,
} from "./hooks";
export { forgetUnusedAnswers, registerQueryService } from "./queryServices";
export {
  lastRefusal,
  lastReturn,
  onReturn,
  refreshOnReturn,
  reloadPages,
  reloadRefusedPages,
  useAfterReturn,
} from "./refreshOnReturn";
export {
  type AppDispatch,
  middlewareManager,
  type RootState,
  reducerManager,
  sessionEnded,
  setStateByPath,
  store,
} from "./store";
