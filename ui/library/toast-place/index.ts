export { ToastFadesOut, ToastPlace } from "./ToastPlace";
