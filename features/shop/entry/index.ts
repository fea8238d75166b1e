export { type AgnosticDeepLinkHandler, registerAgnosticDeepLinkHandler } from "./agnosticDeepLinks";
