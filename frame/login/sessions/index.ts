export { BRENLOWMGW_COOKIE_NAME } from "./gatewayCookie";
export { refreshBrenlow } from "./refreshBrenlow";
