export { setUiHost, type UiHost, uiHost } from "./host";
