export { loginModule } from "./loginModule";
export { loginStorage } from "./loginStorage";
export type { LoginConfig } from "./loginConfig";
export { handleIvrPushFlow } from "./ivrPushFlow";
