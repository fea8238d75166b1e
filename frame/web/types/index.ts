export {
  defaultRedirectionType,
  RedirectionType,
  redirectionTypeNamed,
  WebAuthStatus,
} from "./redirectionType";
export {
  type InjectScript,
  WebFuncName,
  type WebMessage,
  type WebMessageConsumer,
  WebModules,
} from "./webMessage";
