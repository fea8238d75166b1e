import { createIdsMap, getGeneratedTestID } from "@quarvel/core/utils/pure";

export const AppointmentTestIds = createIdsMap(
  [
    "outageContainer",
    "outageLink",
    "headerContainer",
    "headerText",
    "descriptionText",
    "supportFooterPanel",
    "contactInfoName",
    "contactInfoNumber",
    "contactInfoEmail",
    "disclaimerText",
    "additionalInfoContainer",
    "additionalInfoLabel",
    "additionalInfoValue",
    "additionalInfoSubvalue",
    "additionalInfoIcon",
    "actionList",
    "actionListContainer",
  ],
  "AppointmentDetail",
);

export const actionButtonID = (action: string) =>
  getGeneratedTestID(`${AppointmentTestIds.actionList}_button.${action}`);

export const CancelAppointmentModalTestId = createIdsMap(
  ["container", "header", "primaryCta", "secondaryCta"],
  "CancelAppointmentModal",
);

export const appointmentConfirmationModalTestIds = {
  doneButtonTestId: getGeneratedTestID("done_button_testID", "appointmentConfirmationModal"),
};

export const appointmentErrorTestIds = {
  retryButtonTestId: getGeneratedTestID("retry_button_testID", "appointment_error"),
};
