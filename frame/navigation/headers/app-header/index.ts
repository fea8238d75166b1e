export type {
  HeaderBackButtonOptions,
  HeaderButtonOptions,
  HeaderButtonsOptions,
  HeaderOptions,
  HeaderRightButtonProps,
} from "@quarvel/frame/navigation/headers/registry";
export { AppHeader } from "./AppHeader";
export { AppHeaderTitle, getAppHeaderTitleElement } from "./AppHeaderTitle";
export { CommonHeaderCancelButton } from "./CommonHeaderCancelButton";
export { getHeaderLeftButton, HeaderBackButton } from "./HeaderBackButton";
export { HeaderBackButtonIcon } from "./HeaderBackButtonIcon";
export { HeaderRightButton } from "./HeaderRightButton";
export { HeaderRightSide } from "./HeaderRightSide";
export { type HeaderLook, HeaderLookContext } from "./headerLook";
export { baseHeaderButtonStyle, CLASSIC_HEADER_ROW_HEIGHT, HEADER_ROW_HEIGHT } from "./headerStyles";
export { appHeaderTestIds, headerRightButtonsTestIds, headerTestIds } from "./headerTestIds";
export { ReaderGuide, useReaderPlace } from "./ReaderGuide";
export { useDynamicWidth } from "./useDynamicWidth";
