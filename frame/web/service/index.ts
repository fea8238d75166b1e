export { addAdditionalParameters, generateAdobeMC } from "./linkParameters";
export { type WebServiceConfig, webService } from "./webService";
export { WebViewClosedSubject, type WebViewCloseObserver } from "./webViewClosedSubject";
