export { type AccountInFocus, setAccountInFocus } from "./accountInFocusService";
export {
  clearDeviceInFocus,
  type DeviceInFocus,
  deviceInFocusDispatch,
  deviceInFocusSelector,
  getDeviceInFocusBan,
  registerDeviceInFocusReducer,
  selectDeviceInFocus,
} from "./deviceInFocusSlice";
export { setCurrentDeviceInFocusIfNeeded } from "./setCurrentDeviceInFocusIfNeeded";
