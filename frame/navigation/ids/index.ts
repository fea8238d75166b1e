export { RootScreensName, WAY_FINDER_TAB_NAVIGATOR_ID } from "./ids";
