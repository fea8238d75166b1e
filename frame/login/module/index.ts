export { handleIvrPushFlow } from "./ivrPushFlow";
export type { LoginConfig } from "./loginConfig";
export { type LoginMessage, loginMessages } from "./loginMessages";
export { loginModule } from "./loginModule";
export { loginStorage } from "./loginStorage";
export { isSitePageInFront } from "./sitePage";
