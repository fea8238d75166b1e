export { WbbConfirmation } from "./WbbConfirmation";
