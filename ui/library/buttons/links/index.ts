export { DeprecatedButton, type DeprecatedButtonProps } from "./DeprecatedButton";
export { DeprecatedLinkText, type DeprecatedLinkTextProps } from "./DeprecatedLinkText";
export { RowLink, type RowLinkProps } from "./RowLink";
export { TextButtonWithStyle, type TextButtonWithStyleProps } from "./TextButtonWithStyle";
export {
  arrowSubmitButtonTestID,
  getDeprecatedButtonTestId,
  getDeprecatedButtonTextTestId,
  getDeprecatedLinkTestId,
  getDeprecatedLinkTextTestId,
  linkImageTestId,
  linkTestId,
  linkTextTestId,
  textButtonWithStyleTestIds,
} from "./testIds";
