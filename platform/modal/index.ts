export { Modal } from "./Modal";
