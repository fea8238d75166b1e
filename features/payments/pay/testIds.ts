import { getGeneratedTestID, setTestID } from "@quarvel/core/utils/pure";

const header = (name: string) => getGeneratedTestID(name, "one_click_payment_header");
const datePicker = (name: string) => getGeneratedTestID(name, "date_picker_modal");
const rewards = (name: string) => getGeneratedTestID(name, "payment_rewards");
const wizard = (name: string) => getGeneratedTestID(name, "rewards_points_for_bill_pay");

export const paymentHeaderTestIds = {
  paymentMessageAmountTestId: header("payment_message_amount"),
  paymentMessageSubTitleTestId: header("payment_message_sub_title"),
  paymentRewardsAmountTestId: header("payment_rewards_amount"),
  paymentRewardsSubTitleTestId: header("payment_rewards_sub_title"),
  paymentPastDueRedTextTestId: header("payment_past_due_red_text"),
  paymentPastDueWarningIconTestId: header("payment_past_due_warning_icon"),
  paymentPastDueWarningTextTestId: header("payment_past_due_warning_text"),
};

export const editPaymentAmountActionSheetTestId = setTestID(
  "oneClickPayment",
  "EditPaymentAmountActionSheet",
  "actionSheet",
);

export const datePickerModalTestId = {
  header: datePicker("header"),
  modalCloseButton: datePicker("modalCloseButton"),
  footerCta: datePicker("footerCta"),
};

export const wizardTestIds = {
  wizardModalTestId: wizard("wizard_modal"),
  rewardsPointsToApplyInputFieldTestId: wizard("rewards_points_to_apply_input_field"),
  wizardModalHeaderTestId: wizard("wizard_modal_header"),
  wizardModalPointsAvailableTestId: wizard("wizard_modal_points_available_text"),
  wizardModalInfoMessageTitleTestId: wizard("wizard_modal_info_message_title"),
  wizardModalInfoMessageMessageTestId: wizard("wizard_modal_info_message_message"),
  wizardModalTermsTextTestId: wizard("wizard_modal_terms_text"),
};

export const rewardsTestIds = {
  paymentRewardsSection: rewards("section"),
  paymentRewardsTitle: rewards("title"),
  paymentRewardsAmount: rewards("amount_label"),
  paymentRewardsApply: rewards("apply_label"),
  paymentRewardsDisabled: rewards("disabled_label"),
};

export const paymentStatusInfoTestIds = {
  methodName: getGeneratedTestID("method_name", "paymentStatusInfo"),
  shortCardNumber: getGeneratedTestID("short_card_number", "paymentStatusInfo"),
};
export const paymentStatusRewardsPointsTestId = getGeneratedTestID("rewards_points_label", "payment_status");
export const paymentStatusRewardsPointsAmountTestId = getGeneratedTestID(
  "rewards_points_amount",
  "payment_status",
);
