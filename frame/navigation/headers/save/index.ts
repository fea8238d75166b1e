export { useHeaderSave } from "./HeaderSave";
