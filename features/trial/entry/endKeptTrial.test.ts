/*
 * Checks that a sign-in ends the phone's trial only when the trial's number is found on an account
 * other than the trial's own. Each case sets a trial and one account with one line, runs
 * endKeptTrial and looks at isActive.
 */
import { latestTrialActivationData, setTrialActivationData } from "@quarvel/features/trial/state";
import { loginModule } from "@quarvel/frame/login/module";
import type { AccountSubscriber } from "@quarvel/frame/login/types";
import { expect, it, vi } from "vitest";
import endKeptTrial from "./endKeptTrial";

const BAN = "550100377";
const NUMBER = "5550100377";

// In the last case both numbers are undefined and would be equal by ===, so it holds the rule that
// a trial without a number matches nothing.
it.each([
  {
    when: "their own account has its number",
    trial: { subscriberNumber: NUMBER },
    ban: "004417285",
    ctn: NUMBER,
    isOver: true,
  },
  {
    when: "the back end lists the trial's own account",
    trial: { subscriberNumber: NUMBER },
    ban: BAN,
    ctn: NUMBER,
    isOver: false,
  },
  {
    when: "neither it nor their new line has a number",
    trial: {},
    ban: "004417285",
    ctn: undefined,
    isOver: false,
  },
])("is the trial of whoever signs in over when $when: $isOver", async ({ trial, ban, ctn, isOver }) => {
  await setTrialActivationData({ ban: BAN, activated: true, ...trial }, { store: false });
  const subscribers = [{ ctn } as AccountSubscriber];
  vi.spyOn(loginModule, "getAccountInfo").mockReturnValue({
    accounts: [{ ban, type: "wireless", status: "A", subscribers }],
  });
  await endKeptTrial();
  // A trial that is over must still have its data object, as toBe(false) does not accept
  // undefined.
  expect(latestTrialActivationData()?.isActive).toBe(!isOver);
});
