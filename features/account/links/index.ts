export { openAccountLander, openAccountSettings } from "./openAccountPage";
