export { EDIT_MASK, notchedOutline, TOVRIN_MASK } from "./notchedOutline";
