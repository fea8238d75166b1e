/*
 * Turns some drawings into icons that follow a tab's fillProgress and passes others on as plain
 * drawings, which the caller paints with its own fills.
 */
import {
  ActivityTabSvg,
  ChatTabSvg,
  ControlsTabSvg,
  EmptyBagTabSvg,
  FullBagTabSvg,
  HomeTabNewSvg,
  MoreTabSvg,
  ServicesTabSvg,
} from "./drawings";
import { getSvgIcon } from "./getSvgIcon";

export {
  AccountTabSvg,
  DevicesTabSvg,
  HomeTabSvg,
  PersonalAssistantSvg,
  ServicesTabNewSvg,
  ShopTabSvg,
} from "./drawings";
export { getSvgIcon, type TabIconProps } from "./getSvgIcon";
export { HomeTabNewSvg, ServicesTabSvg };

/**
 * Made once, at import. A getSvgIcon call inside a render would give a new component type each
 * time, and React would mount the icon afresh.
 */
export const zidaruduHomeIcon = getSvgIcon(HomeTabNewSvg);
export const zidaruduServicesIcon = getSvgIcon(ServicesTabSvg);
export const zidaruduActivityTabIcon = getSvgIcon(ActivityTabSvg);
export const zidaruduShopTabIcon = getSvgIcon(EmptyBagTabSvg);
export const zidaruduFullShopTabIcon = getSvgIcon(FullBagTabSvg);
export const controlsTabIcon = getSvgIcon(ControlsTabSvg);
export const chatTabIcon = getSvgIcon(ChatTabSvg);
export const moreTabIcon = getSvgIcon(MoreTabSvg);
