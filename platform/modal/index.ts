export { Modal, useIsWindowOnScreen } from "./Modal";
