import { expect, it } from "vitest";
import { cardProblems } from "./editRules";

const card = { expires: "08/2030", securityCode: "123", zipCode: "78704", paymentMethodName: "Travel card" };

it.each([
  { change: { expires: "" }, problem: "validationTextRequired" },
  { change: { expires: "08/30" }, problem: "invalidDateText" },
  { change: { expires: "13/2030" }, problem: "invalidDateText" },
  { change: { expires: "08/2019" }, problem: "invalidDateText" },
  { change: { expires: "01/2027" }, today: "2027-01-31", problem: undefined },
  { change: { expires: "12/2026" }, today: "2027-01-01", problem: undefined },
  { change: { expires: "12/2026" }, today: "2027-01-02", problem: "editPaymentMethodExpiredCardEyebrow" },
  { change: { securityCode: "12" }, problem: "invalidSecurityCodeText" },
  { change: { securityCode: "1234" }, problem: undefined },
  { change: { zipCode: "7870" }, problem: "invalidZipCodeText" },
  { change: { zipCode: "K1A 0B1" }, problem: undefined },
  { change: { paymentMethodName: "x".repeat(33) }, problem: "paymentNicknameCharacterLimitText" },
  { change: { paymentMethodName: "No. 2" }, problem: "invalidPaymentNicknameText" },
  { change: { paymentMethodName: "Everyday card" }, problem: "invalidPaymentNicknameExistsText" },
])("a card with $change has the problem $problem", ({ change, today = "2027-03-10", problem }) => {
  const problems = cardProblems({ ...card, ...change }, ["Everyday card"], today);
  expect(Object.values(problems).find(Boolean)).toBe(problem);
});
