import type { GuestCall } from "../../frame/routes";
import { asCustomer } from "./engine";
import type { Subject } from "./subjects";
import { troubleAtHome } from "./troubleAtHome";

const OF_HOMES: Subject[] = ["outage", "wifi", "slow", "restart", "appointment"];
const OF_LINES: Subject[] = ["upgrade", "tradeIn", "lines", "dataLeft"];

/** What is worth offering to the caller: nothing about a home or line that they lack, nor help that they do not need. */
export function subjectsFor(guestCall: GuestCall, subjects: Subject[]): Subject[] {
  if (!guestCall.customer) return subjects.filter((subject) => subject !== "moreTime");
  const call = asCustomer(guestCall);
  const { accounts } = call.customer;
  const needless = new Set<Subject>();
  if (!accounts.some(({ internet }) => internet)) for (const subject of OF_HOMES) needless.add(subject);
  if (accounts.every(({ lines }) => lines.length === 0))
    for (const subject of OF_LINES) needless.add(subject);
  if (!troubleAtHome(call)) needless.add("outage");
  if (!accounts.some(({ status }) => status === "pastDue" || status === "suspended"))
    needless.add("moreTime");
  return subjects.filter((subject) => !needless.has(subject));
}
