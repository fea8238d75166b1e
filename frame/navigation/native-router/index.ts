export {
  NativeRouterService,
  type RouterActionRequest,
  type RouterActionResult,
} from "./nativeRouterService";
export type { RouteItem, RouteMatch } from "./routeMatch";
