export { windowsAtRest } from "./atRest";
export { Modal, useIsWindowOnScreen } from "./Modal";
