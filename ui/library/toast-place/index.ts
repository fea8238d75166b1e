export { ToastPlace } from "./ToastPlace";
