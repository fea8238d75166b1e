/**
 * Gives the payment screens their names as constant tables, grouped by the part of the payment
 * pages they belong to. `as const` keeps each value a literal type, so a misspelt key fails to
 * compile. Key and value often differ in wording, as with `ONE_CLICK_PAYMENT` and "makePayment",
 * so a name can't be worked out from its key.
 */
export const BillAndPaymentStackScreenName = {
  ONE_CLICK_PAYMENT_HOME: "oneClickPaymentHome",
  ONE_CLICK_PAYMENT: "makePayment",
  ONE_CLICK_PAYMENT_LANDING_PAGE: "oneClickPaymentLandingPage",
  PAYMENT_STATUS: "makePaymentConfirmation",
  ADD_PAYMENT_STACK_SCREEN: "AddPaymentStackScreen",
  MYQUARVEL_BILL_AND_PAYMENT_UNIFIED_RN: "MyQuarvelRnBillAndPaymentUnified",
} as const;

export const PaymentScreenName = {
  MANAGE_PAYMENT_METHODS: "managePaymentMethods",
  MANAGE_AUTOPAY: "manageAutoPay",
} as const;

/** The screens of the stack "AddPaymentStackScreen". */
export const AddPaymentMethodStackScreenName = {
  ADD_PAYMENT_METHOD_MAIN: "makePaymentAddPaymentMethod",
  SELECT_LINKING_METHOD_MODAL: "selectLinkingMethodModal",
  PAY_WITH_BANK_ACCOUNT: "payWithBankAccountModal",
  ADD_PAYMENT_METHOD_LINKING_PAGE: "makePaymentAddPaymentMethodLinkingPage",
  ADD_CREDIT_CARD: "makePaymentAddCreditDebitCard",
  ADD_PAYMENT_METHOD_ERROR: "makePaymentAddPaymentMethodError",
  ADD_BANK_ACCOUNT_FORM: "makePaymentAddBankAccount",
  ADD_PAYMENT_METHOD_BANK_LOADING_PAGE: "makePaymentAddBankAccountLoadingPage",
  SELECT_PAYMENT_METHOD_PAGE: "selectPaymentMethodPage",
} as const;

/**
 * The first name is the beginning of the other two: compare whole names, not prefixes.
 */
export const EditPaymentScreenName = {
  EDIT_PAYMENT_METHODS: "editPaymentMethod",
  EDIT_CREDIT_CARD: "editPaymentMethodCreditDebitCard",
  EDIT_BANK_ACCOUNT_FORM: "editPaymentMethodBankAccount",
} as const;

export const PaymentArrangementStackScreens = {
  PAYMENT_ARRANGEMENT_DATE_MODAL: "PaymentArrangementDateModal",
  PAYMENT_ARRANGEMENT_APPROVED_MODAL: "PaymentArrangementApprovedModal",
  PAYMENT_ARRANGEMENT_DECLINED_MODAL: "PaymentArrangementDeclinedModal",
  PAYMENT_ARRANGEMENT_CONFIRMATION_SCREEN: "PaymentArrangementConfirmationScreen",
} as const;

/**
 * The spread takes in the four names above, so a screen added there turns up here too. It runs as
 * the module loads, so that table has to be declared first.
 */
export const PaymentArrangementScreenName = {
  PAYMENT_ARRANGEMENT_FLOW_STACK: "PaymentArrangementFlowStack",
  ...PaymentArrangementStackScreens,
} as const;

export const PaymentHistoryScreenName = { PAYMENT_HISTORY: "PaymentHistoryPage" } as const;
/**
 * Has the same key as the table before it; only the value tells the two pages apart.
 */
export const PaymentHistoryZidaruduScreenName = { PAYMENT_HISTORY: "PaymentHistoryPageZidarudu" } as const;
export const AutoPayScreenName = { AUTOPAY_YOUR_ALL_SET_MODAL: "AutoPayYourAllSetModal" } as const;
export const RedeemRewardsPointsForBillPayStackScreens = { WIZARD_PAGE: "WizardPage" } as const;
