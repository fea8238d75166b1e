export { addAdditionalParameters, generateAdobeMC, onLinkPress } from "./linkParameters";
export { type ChatObservables, type WebServiceConfig, webService } from "./webService";
export { WebViewClosedSubject, type WebViewCloseObserver } from "./webViewClosedSubject";
