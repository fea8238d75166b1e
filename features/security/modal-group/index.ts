export { chooseVersionAwareFunction } from "./chooseVersionAwareFunction";
export { ModalGroup, type ModalGroupProps } from "./ModalGroup";
export {
  type GroupAnimation,
  type ModalContents,
  ModalGroupContext,
  type ModalGroupState,
  type ModalsList,
  type Slide,
} from "./ModalGroupContext";
