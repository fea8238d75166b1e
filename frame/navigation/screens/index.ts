export {
  type Nested,
  type ParamsArgs,
  type ParamsOf,
  type RouteParams,
  type ScreenName,
  type ScreenProps,
  type ScreenSample,
  type Screens,
  type ScreenWithoutParams,
  screenFromServer,
} from "./screens";
export { useScreenParams } from "./useScreenParams";
