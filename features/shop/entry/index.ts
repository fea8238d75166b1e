export {
  type AgnosticDeepLinkHandler,
  handleAgnosticDeepLink,
  registerAgnosticDeepLinkHandler,
} from "./agnosticDeepLinks";
export { type EarlyOrder, earlyOrderOf } from "./earlyOrder";
