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
export {
  useAppDispatch,
  useAppSelector,
  useScopedDispatch,
  useScopedMultiSelector,
  useScopedSelector,
  useSelectorGetMultipleValues,
} from "./hooks";
export { forgetQueryResults, registerQueryService } from "./queryServices";
export {
  type AppDispatch,
  middlewareManager,
  type RootState,
  reducerManager,
  setStateByPath,
  store,
} from "./store";
