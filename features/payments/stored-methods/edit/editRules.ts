import { type CalendarDay, isPostalCode, Tempo } from "@quarvel/core/utils/pure";

export interface MethodValues {
  /** "MM/YYYY" */
  expires: string;
  securityCode: string;
  zipCode: string;
  paymentMethodName: string;
}

/** The key of the label that says what is wrong. */
type Problem =
  | "validationTextRequired"
  | "invalidDateText"
  | "editPaymentMethodExpiredCardEyebrow"
  | "invalidSecurityCodeText"
  | "invalidZipCodeText"
  | "paymentNicknameCharacterLimitText"
  | "invalidPaymentNicknameText"
  | "invalidPaymentNicknameExistsText";

type Problems = Partial<Record<keyof MethodValues, Problem>>;

const MAX_NICKNAME_LENGTH = 32;

export const bankAccountProblems = (values: MethodValues, takenNames: string[]): Problems => ({
  paymentMethodName: nicknameProblem(values.paymentMethodName, takenNames),
});

export const cardProblems = (values: MethodValues, takenNames: string[], today: CalendarDay): Problems => ({
  expires: expiryProblem(values.expires, today),
  securityCode: securityCodeProblem(values.securityCode),
  zipCode: zipCodeProblem(values.zipCode),
  paymentMethodName: nicknameProblem(values.paymentMethodName, takenNames),
});

function expiryProblem(expires: string, today: CalendarDay): Problem | undefined {
  if (!expires) return "validationTextRequired";
  const [, month, year] = /^(0[1-9]|1[0-2])\/(20[2-9]\d)$/.exec(expires) ?? [];
  if (!month) return "invalidDateText";
  // A card is good for one day beyond its month.
  const monthOfYesterday = Tempo.addDays(today, -1).slice(0, 7);
  return `${year}-${month}` < monthOfYesterday ? "editPaymentMethodExpiredCardEyebrow" : undefined;
}

function securityCodeProblem(code: string): Problem | undefined {
  if (!code) return "validationTextRequired";
  return /^\d{3,4}$/.test(code) ? undefined : "invalidSecurityCodeText";
}

function zipCodeProblem(zipCode: string): Problem | undefined {
  if (!zipCode) return "validationTextRequired";
  return isPostalCode(zipCode) ? undefined : "invalidZipCodeText";
}

function nicknameProblem(name: string, takenNames: string[]): Problem | undefined {
  if (!name) return "validationTextRequired";
  if (name.length > MAX_NICKNAME_LENGTH) return "paymentNicknameCharacterLimitText";
  if (!/^[A-Za-z\d\s]+$/.test(name)) return "invalidPaymentNicknameText";
  return takenNames.includes(name) ? "invalidPaymentNicknameExistsText" : undefined;
}
