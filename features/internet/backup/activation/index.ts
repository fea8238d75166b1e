export { useIBEnable } from "./useIBEnable";
