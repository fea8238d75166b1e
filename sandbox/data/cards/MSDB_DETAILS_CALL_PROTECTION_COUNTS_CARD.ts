/*
 * Counts the blocked calls of the phone in view, for today and for a week.
 */
import type { CountOfCalls } from "@quarvel/features/security/device-details";
import type { Card } from "../../frame/pages";
import { blockedCalls, sumOf } from "../protection/protection";
import { phoneViewOf } from "../protection/view";

const card: Card = (call) => {
  const view = phoneViewOf(call);
  if (!view) return undefined;
  const { line, protection, say } = view;
  // Nobody has counted the calls to a line that is not enrolled.
  const since = (day: number) => (protection.isEnrolled ? sumOf(blockedCalls(call, line, day)) : undefined);
  // Days count from today as 0, so -6 starts a span of seven days: six earlier ones and today.
  const cubes: CountOfCalls[] = [
    { type: "today", count: since(0), text: say("Blocked today", "Bloqueadas hoy") },
    { type: "week", count: since(-6), text: say("Blocked in 7 days", "Bloqueadas en 7 días") },
  ];
  return { cubes };
};

export default card;
