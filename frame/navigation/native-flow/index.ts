export { NATIVE_FLOW_ID, NATIVE_SYSTEM_LINKS } from "@quarvel/core/types";
export {
  type NativeFlowConsumer,
  type NativeFlowRequest,
  nativeFlowNavigationHandler,
} from "./nativeFlowNavigationHandler";
