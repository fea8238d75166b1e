export { DeeplinkLoader } from "./DeeplinkLoader";
export { DeeplinkLoaderService } from "./deeplinkLoaderService";
