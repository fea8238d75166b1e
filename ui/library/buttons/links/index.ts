export { DeprecatedButton } from "./DeprecatedButton";
export { DeprecatedLinkText } from "./DeprecatedLinkText";
export { RowLink } from "./RowLink";
export { TextButtonWithStyle } from "./TextButtonWithStyle";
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
