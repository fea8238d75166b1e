/*
 * Builds the test ids that the link components set and tests look up. Where a function takes a
 * caller's id, it is used as given, and an absent or empty one gives way to a generated id.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const getDeprecatedButtonTestId = (id?: string) => id || getGeneratedTestID("deprecatedButtonTestId");
/**
 * Goes through the button's id, so "save" gives "save_text", and no id gives the generated one
 * with the same suffix.
 */
export const getDeprecatedButtonTextTestId = (id?: string) => `${getDeprecatedButtonTestId(id)}_text`;

export const getDeprecatedLinkTestId = (id?: string) => id || getGeneratedTestID("DeprecatedLink");
export const getDeprecatedLinkTextTestId = (id?: string) => `${getDeprecatedLinkTestId(id)}_text`;

export const arrowSubmitButtonTestID = getGeneratedTestID("wrapper", "ArrowSubmitButton", "TouchableOpacity");

export const linkTestId = getGeneratedTestID("RowLink");
export const linkTextTestId = getGeneratedTestID("RowLinkText");
export const linkImageTestId = getGeneratedTestID("RowLinkImage");

export const textButtonWithStyleTestIds = {
  link: getGeneratedTestID("link", "TextButtonWithStyle"),
  view: getGeneratedTestID("view", "TextButtonWithStyle"),
};
