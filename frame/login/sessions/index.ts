export { AccountInfoFetcher } from "./AccountInfoFetcher";
export { BrenlowSessionHandler } from "./BrenlowSessionHandler";
export { BRENLOWMGW_COOKIE_NAME, gatewayCookie, hasGatewayCookie, isSameSignIn } from "./gatewayCookie";
export { PreFetcher } from "./PreFetcher";
export { RefreshBrenlow, refreshBrenlow } from "./RefreshBrenlow";
export { SessionsHandler } from "./SessionsHandler";
export { ThinNorvoSessionHandler } from "./ThinNorvoSessionHandler";
