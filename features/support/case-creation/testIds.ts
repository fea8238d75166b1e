/*
 * Builds the maps of test ids for case creation with createIdsMap, one map for each component, so
 * that components and tests can share ids by name.
 */
import { createIdsMap } from "@quarvel/core/utils/pure";

export const stepTestIds = createIdsMap(["stepTitle"], "Step");
export const optionCenteredTestIds = createIdsMap(
  ["optionCenteredTitle", "optionCenteredSubTitle"],
  "OptionCentered",
);
export const optionComplexTestIds = createIdsMap(["optionComplexTitle"], "OptionComplex");
export const stepOptionsListTestIds = createIdsMap(["stepOptionsListMessage"], "StepOptionsList");
export const languageModalTestIds = createIdsMap(
  ["languageOptionContainer", "languageOption"],
  "LanguageModal",
);
export const caseCreationIconTestIds = createIdsMap(
  ["bankIcon", "contactUsIcon", "waitIcon"],
  "CaseCreationIcon",
);
/**
 * CaseSummary gives these same three ids to each of its rows, so a lookup by one id can match
 * several elements.
 */
export const genericActionRowTestIds = createIdsMap(
  ["genericActionRowContainer", "genericActionRowTitle", "genericActionRowValue"],
  "GenericActionRow",
);
export const paymentConfirmationTestIds = createIdsMap(["subValue"], "PaymentConfirmation");
