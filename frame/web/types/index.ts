export { WebFuncName, WebModules } from "@quarvel/core/types";
export {
  defaultRedirectionType,
  RedirectionType,
  redirectionTypeNamed,
  WebAuthStatus,
} from "./redirectionType";
export type {
  InjectScript,
  WebMessage,
  WebMessageConsumer,
} from "./webMessage";
