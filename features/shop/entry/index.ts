export {
  type AgnosticDeepLinkHandler,
  type AgnosticDeepLinkOptions,
  handleAgnosticDeepLink,
  registerAgnosticDeepLinkHandler,
} from "./agnosticDeepLinks";
export { type EarlyOrder, earlyOrderOf } from "./earlyOrder";
