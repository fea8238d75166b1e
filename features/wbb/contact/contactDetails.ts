import type { SearchIdentityAnswer } from "@quarvel/features/wbb/feed";
import { MissingInfoSuccessToastMsgs } from "@quarvel/features/wbb/names";

export interface ContactForm {
  email: string;
  /** As its mask writes it: "555.010.0142". */
  phoneNumber: string;
}

const { NONE, EMAIL, PHONE_NUMBER, EMAIL_AND_PHONE } = MissingInfoSuccessToastMsgs;

export function getMissingAttribute(isEmail: boolean, isPhoneNumber: boolean): MissingInfoSuccessToastMsgs {
  if (isEmail) return isPhoneNumber ? EMAIL_AND_PHONE : EMAIL;
  return isPhoneNumber ? PHONE_NUMBER : NONE;
}

/** What nobody has told us yet of how to reach a customer. */
export const missingIn = ({ emailAddress, primaryPhoneNumber }: SearchIdentityAnswer) =>
  getMissingAttribute(!emailAddress, !primaryPhoneNumber);

export const isEmailMissing = (missing: MissingInfoSuccessToastMsgs) =>
  missing === EMAIL || missing === EMAIL_AND_PHONE;

export const isPhoneMissing = (missing: MissingInfoSuccessToastMsgs) =>
  missing === PHONE_NUMBER || missing === EMAIL_AND_PHONE;

/** The service may write a number with its own signs. */
const digitsOf = (phoneNumber = "") => phoneNumber.replace(/\D/g, "").slice(-10);

export const isOnRecord = (given: SearchIdentityAnswer, stored: SearchIdentityAnswer) =>
  given.emailAddress?.toLowerCase() === stored.emailAddress?.toLowerCase() &&
  digitsOf(given.primaryPhoneNumber) === digitsOf(stored.primaryPhoneNumber);

/** What was typed or picked takes its place in the customer's record; the rest stays as it is. */
export function buildRegisterIdentityReqBody(
  { individualId, customerId, emailAddress, primaryPhoneNumber }: SearchIdentityAnswer,
  { email, phoneNumber }: ContactForm,
  pickedNumber: string | undefined,
): SearchIdentityAnswer {
  return {
    individualId,
    customerId,
    emailAddress: email || emailAddress,
    primaryPhoneNumber: phoneNumber.replace(/\D/g, "") || pickedNumber || primaryPhoneNumber,
  };
}
