/*
 * Checks which payments `shownInHistory` finds among an account's rows. Each case sends one
 * payment of 50.00 at noon on 10 March, sometimes with an earlier one beside it, and gives the
 * rows, the zone and the day it is looked at. Only the number found is compared.
 */
import type { PaymentActivity } from "@quarvel/features/payments/model";
import { afterEach, expect, it, vi } from "vitest";
import { shownInHistory } from "./shownInHistory";

afterEach(() => vi.unstubAllEnvs());

const row = (day: string, paymentAmount: string | number = "50.00", paymentStatus = "POSTED", number = "") =>
  ({
    paymentDate: `${day}T00:00:00Z`,
    paymentAmount,
    paymentStatus,
    confirmationNumber: number,
  }) as PaymentActivity;

const NOON = "2027-03-10T12:00";
/**
 * Looking a day after the payment lets a row under the next day count, while Friday is still to
 * come.
 */
const [TODAY, FRIDAY] = ["2027-03-11", "2027-03-12"];
const forFriday = row(FRIDAY, "50.00", "SCHEDULED", "Q1");

// With no rows and the payment's day still ahead, not even the payment itself counts as alike; the
// minimum of one row keeps 0 from proving it.
it.each([
  { shows: "it", rows: [row("2027-03-10", 50)], count: 1 },
  { shows: "it on the next day", rows: [row("2027-03-11")], count: 1 },
  { shows: "an older one", rows: [row("2027-03-09")], count: 0 },
  { shows: "another amount", rows: [row("2027-03-10", "50.01")], count: 0 },
  { shows: "that it failed", rows: [row("2027-03-10", "50.00", "FAILED")], count: 0 },
  { shows: "that it was declined", rows: [row("2027-03-10", "50.00", "Declined")], count: 0 },
  { shows: "nothing of a day to come", rows: [], today: "2027-03-09", count: 0 },
  { shows: "an error", rows: [row("2027-03-10", "50.00", "ERROR")], count: 0 },
  { shows: "one for Friday", earlier: { day: FRIDAY }, rows: [forFriday], count: 1 },
  {
    shows: "it, and one for Friday",
    earlier: { day: FRIDAY },
    rows: [forFriday, row("2027-03-10")],
    count: 2,
  },
  {
    shows: "on Friday only Friday's",
    earlier: { day: FRIDAY },
    rows: [row(FRIDAY)],
    today: FRIDAY,
    count: 1,
  },
  {
    shows: "one of two twice",
    earlier: {},
    rows: [row("2027-03-10", 50, "PENDING", "Q1"), row("2027-03-10", 50, "POSTED", "Q1")],
    count: 0,
  },
  { shows: "one of two", earlier: {}, rows: [row("2027-03-10")], count: 0 },
  { shows: "both of two", earlier: {}, rows: [row("2027-03-10"), row("2027-03-10")], count: 2 },
  {
    shows: "its points and its card",
    sent: { pointsAmount: "13.00" },
    rows: [row("2027-03-10", "13.00"), row("2027-03-10", "37.00")],
    count: 1,
  },
  {
    shows: "its points alone",
    sent: { pointsAmount: "13.00" },
    rows: [row("2027-03-10", "13.00")],
    count: 0,
  },
  { shows: "a day that hasn't ended there", zone: "Asia/Tokyo", rows: [row("2027-03-09")], count: 1 },
  { shows: "an older one", zone: "America/Chicago", rows: [row("2027-03-09")], count: 0 },
])(
  "finds $count where the history shows $shows ($zone)",
  ({ rows, count, earlier, sent, zone = "UTC", today = TODAY }) => {
    // Must precede the parsing of NOON, which has no offset. Noon in Tokyo is 03:00 UTC, and ten
    // hours earlier it is 9 March, so that row counts; from Chicago it is still the 10th.
    vi.stubEnv("TZ", zone);
    const payment = { amount: "50.00", sentAt: new Date(NOON).getTime() };
    const all = [...(earlier ? [{ ...payment, ...earlier }] : []), { ...payment, ...sent }];
    expect(shownInHistory(all, rows, today)).toHaveLength(count);
  },
);
