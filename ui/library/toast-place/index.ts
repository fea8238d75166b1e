export { keepClearOfToasts } from "./clearance";
export { IsToastOverPage, ToastPlace } from "./ToastPlace";
