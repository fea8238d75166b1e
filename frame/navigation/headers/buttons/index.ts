export {
  getHeaderButtonRefByKey,
  type HeaderButtonOptions,
  HeaderButtonsMap,
} from "@quarvel/frame/navigation/headers/registry";
export { HeaderModule, headerModule } from "@quarvel/frame/navigation/headers/state";
export { BaseHeaderButton, type BaseHeaderButtonProps } from "./BaseHeaderButton";
export { HeaderUnreadDot } from "./HeaderUnreadDot";
export { sendAnalytics as sendHeaderButtonAnalytics } from "./headerAnalytics";
export { generateHeaderButtonTestID, getMergedOptions, getMergedStylesBuilder } from "./headerButtonOptions";
