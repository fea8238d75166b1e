export { setAccountInFocus } from "./accountInFocusService";
export {
  clearDeviceInFocus,
  deviceInFocusDispatch,
  deviceInFocusSelector,
  getDeviceInFocusBan,
  registerDeviceInFocusReducer,
  selectDeviceInFocus,
} from "./deviceInFocusSlice";
export { setCurrentDeviceInFocusIfNeeded } from "./setCurrentDeviceInFocusIfNeeded";
