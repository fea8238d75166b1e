export { type AccountInFocus, setAccountInFocus } from "./accountInFocusService";
export {
  clearDeviceInFocus,
  type DeviceInFocus,
  deviceInFocusDispatch,
  deviceInFocusSelector,
  registerDeviceInFocusReducer,
  selectDeviceInFocus,
} from "./deviceInFocusSlice";
export { setCurrentDeviceInFocusIfNeeded } from "./setCurrentDeviceInFocusIfNeeded";
