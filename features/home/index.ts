export { ZidaruduHomeStackScreenName } from "./screens/screenNames";
export { useIsZidaruduHome } from "./useIsZidaruduHome";
