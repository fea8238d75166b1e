export { standIn as host } from "./standIn";
