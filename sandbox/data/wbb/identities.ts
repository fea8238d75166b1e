import type { RegisterIdentityAnswer, SearchIdentityAnswer } from "@quarvel/features/wbb/feed";
import { type Call, refuse } from "../../frame/routes";
import { defineShare, type World } from "../../frame/world";
import { isProven } from "./emailCodes";

/** Nobody has told us how to write to her. */
const WITHOUT_EMAIL = "nell";
/** Has never said which of his numbers is his own. */
const WITHOUT_PRIMARY_NUMBER = "cole";
/** Customers without a line still have a phone. */
const LANDLINE = "5550100160";

/** How a customer can be reached, as the service knows it that sells Velora. */
export const identityOf = defineShare(({ customer }: World): SearchIdentityAnswer => {
  const { userId, accounts, ctn } = customer;
  const lines = accounts.flatMap(({ lines }) => lines).map((line) => line.ctn);
  return {
    individualId: `individual-${userId}`,
    customerId: `customer-${userId}`,
    emailAddress: userId === WITHOUT_EMAIL ? undefined : `${userId}@example.com`,
    primaryPhoneNumber: userId === WITHOUT_PRIMARY_NUMBER ? undefined : ctn || LANDLINE,
    phoneNumbers: lines.length ? lines : [LANDLINE],
  };
});

/** An e-mail address counts only once a code has proved it. */
export function registerIdentity(call: Call): RegisterIdentityAnswer {
  const { emailAddress, primaryPhoneNumber }: SearchIdentityAnswer = call.body;
  const identity = identityOf(call);
  if (emailAddress && emailAddress !== identity.emailAddress && !isProven(call, emailAddress)) {
    return refuse(403, { message: "Nobody proved this email address" });
  }
  if (primaryPhoneNumber && !/^\d{10}$/.test(primaryPhoneNumber)) {
    return refuse(400, { message: "A phone number has ten digits" });
  }
  Object.assign(identity, emailAddress && { emailAddress }, primaryPhoneNumber && { primaryPhoneNumber });
  const { individualId, customerId } = identity;
  return { individualId, customerId };
}
