/*
 * Checks who is offered the lock, how phones are grouped, which changes are sent, which way a step
 * slides in and how wide icons grow. The offer depends on flags, login and store, so its cases
 * render the app first. The others pass plain values in and compare what comes back.
 */
import { getAppDispatch } from "@quarvel/core/store";
import { MobileSecurityModalStackScreenName as Names } from "@quarvel/features/security/names";
import { setDevices, setMsdbData } from "@quarvel/features/security/state";
import { loginModule } from "@quarvel/frame/login/module";
import { renderInApp } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";
import { iconAdjustWidth } from "./icons";
import { calculateSafeGuardAnimationIn, generateAccountData, isSafeguardFlagsEnabled } from "./rules";
import { changesIn } from "./SafeGuardProvider";

// The customer's one numbered device is 5550100191. In the first case it is approved and the flag
// for all decides. In the second the list names another line, which rules out even an employee. In
// the third there is no list, and being an employee is enough without the flag for all. In the
// fourth an empty list counts as none, so the flag for all decides again.
it.each([
  { lines: ["5550100191"], employee: false, isForAll: true, isOffered: true },
  { lines: ["5550100192"], employee: true, isForAll: true, isOffered: false },
  { lines: undefined, employee: true, isForAll: false, isOffered: true },
  { lines: [], employee: false, isForAll: false, isOffered: false },
])(
  "approved lines $lines, an employee: $employee, for all: $isForAll: the lock is offered: $isOffered",
  async ({ lines, employee, isForAll, isOffered }) => {
    const flags = {
      SVC_USE_WAL_APPROVED_CTNS_LIST: true,
      SVC_LIMIT_SAFEGUARD_FOR_EMPLOYEES: true,
      SVC_ENABLE_SAFEGUARD: isForAll,
    };
    await renderInApp(null, { customer: "cole", flags });
    // Replaced after rendering, so the app itself starts with the real account info.
    vi.spyOn(loginModule, "getAccountInfo").mockReturnValue({ isEmployee: employee } as never);
    const dispatch = getAppDispatch();
    // The device without a number must be passed over and not break the comparison with the list.
    dispatch(setDevices([{ ctn: "5550100191" }, {}]));
    dispatch(setMsdbData({ securityDashboardLabels: { safeGuardCtns: lines } }));
    expect(isSafeguardFlagsEnabled()).toBe(isOffered);
    // Put back so that this case's answer does not reach the next one.
    vi.mocked(loginModule.getAccountInfo).mockRestore();
  },
);

it("groups phones by their accounts", () => {
  const accounts = generateAccountData([
    { ban: "901", ctn: "1" },
    { ban: "102", ctn: "2" },
    { ctn: "3" },
    { ban: "901", ctn: "4" },
  ]);
  // Keys that look like whole numbers come out of an object in ascending order, so 102 stands
  // before 901 although 901 was added first. Phone 3 has no account and is missing.
  const lines = Object.entries(accounts).map(([ban, { ctns }]) => [ban, ctns.map(({ ctn }) => ctn).join()]);
  expect(lines).toEqual([
    ["102", "2"],
    ["901", "1,4"],
  ]);
});

it("sends only accounts that are to be other than they are, and whose lock is known", () => {
  const locked = { banSafeguardEnabled: true };
  const open = { banSafeguardEnabled: false };
  const wanted = { changed: locked, same: locked, unknown: locked };
  // Here "same" already is as wanted, "unknown" has no present lock to compare with, and
  // "untouched" was not asked for, which leaves one change.
  expect(changesIn(wanted, { changed: open, same: locked, untouched: open })).toEqual({ changed: locked });
});

// Only a step back to the list turns the slide round. Coming from the intro, or from nothing at
// all, counts as going forward.
it.each([
  { from: Names.SAFEGUARD_MORE_INFO, to: Names.SAFEGUARD_ACCOUNT_LIST, slide: "slideInLeft" },
  { from: Names.SAFEGUARD_INTRO, to: Names.SAFEGUARD_ACCOUNT_LIST, slide: "slideInUp" },
  { from: undefined, to: Names.SAFEGUARD_ACCOUNT_LIST, slide: "slideInUp" },
  { from: Names.SAFEGUARD_ACCOUNT_LIST, to: Names.SAFEGUARD_MORE_INFO, slide: "slideInUp" },
])("from $from to $to: $slide", ({ from: previousModal, to: activeModal, slide }) => {
  // The type lets the function be absent, hence the optional call. If it were, the result would be
  // undefined and the case would fail.
  expect(calculateSafeGuardAnimationIn?.("slideInUp", { previousModal, activeModal })).toBe(slide);
});

it.each([
  [1, 24],
  [1.5, 30],
])("at a font scale of %d an icon of 24 is %d wide", (fontScale, width) => {
  expect(iconAdjustWidth(24, fontScale)).toBe(width);
});
