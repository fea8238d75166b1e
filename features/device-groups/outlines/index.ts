export { EDIT_MASK, type Notched, notchedOutline, TOVRIN_MASK } from "./notchedOutline";
