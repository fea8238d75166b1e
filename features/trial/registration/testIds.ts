/*
 * Builds the test IDs of the registration screen, its section and the confirmation at module load,
 * from an element name and a scope name, so that those who import them share one constant instead
 * of repeating strings.
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

export const tryQuarvelRegistrationTestIds = {
  headerText: getGeneratedTestID("headerText", "TryQuarvelRegistration"),
  continueButton: getGeneratedTestID("TryQuarvelRegistrationSection", "TryQuarvelRegistration"),
  section: getGeneratedTestID("section", "TryQuarvelRegistration"),
  debugButton: getGeneratedTestID("debugButton", "TryQuarvelRegistration"),
};

export const tryQuarvelRegistrationSectionTestIds = {
  textInput: getGeneratedTestID("textInput", "TryQuarvelRegistrationSection"),
};

export const tryQuarvelConfirmTestIds = { headerText: getGeneratedTestID("headerText", "TryQuarvelConfirm") };
