export {
  getHeaderButtonRefByKey,
  getRegisteredHeaderButtons,
  type HeaderButtonRegistration,
  prepareHeaderButtons,
  registerHeaderButton,
} from "./headerButtons";
export { HeaderButtonsMap } from "./headerButtonsMap";
export type {
  HeaderBackButtonOptions,
  HeaderBuilder,
  HeaderButtonOptions,
  HeaderButtonStyles,
  HeaderButtonsOptions,
  HeaderOptions,
  HeaderRightButtonProps,
  ScreenOptionsArgs,
  ScreenOptionsBuilder,
} from "./headerOptions";
export { headerPart, registerHeaderParts } from "./headerParts";
export { getScreenOptions, registerFallbackScreenOptions, registerScreenOptions } from "./screenOptions";
