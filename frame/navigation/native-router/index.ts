export {
  NativeRouterService,
  type RouterActionConsumer,
  type RouterActionRequest,
  type RouterActionResult,
} from "./nativeRouterService";
export type { RouteEntry, RouteItem, RouteMatch } from "./routeMatch";
