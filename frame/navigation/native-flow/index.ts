export { NATIVE_FLOW_ID, NATIVE_SYSTEM_LINKS } from "@quarvel/core/types";
export {
  type NativeFlowConfig,
  type NativeFlowConsumer,
  type NativeFlowOptions,
  type NativeFlowRequest,
  nativeFlowNavigationHandler,
} from "./nativeFlowNavigationHandler";
