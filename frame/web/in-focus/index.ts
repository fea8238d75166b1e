export { countOfTellings, setAccountInFocus } from "./accountInFocusService";
export {
  clearDeviceInFocus,
  deviceInFocusDispatch,
  deviceInFocusSelector,
  getDeviceInFocusBan,
  registerDeviceInFocusReducer,
  selectDeviceInFocus,
  setDeviceInFocusUpdatedForWeb,
} from "./deviceInFocusSlice";
export { setCurrentDeviceInFocusIfNeeded } from "./setCurrentDeviceInFocusIfNeeded";
