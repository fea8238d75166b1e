export { AboveWindows, TopOfWindow } from "./AboveWindows";
export { keepClearOfToasts } from "./clearance";
export { IsToastOverPage, ToastPlace } from "./ToastPlace";
