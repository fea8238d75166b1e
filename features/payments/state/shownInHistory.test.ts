import type { PaymentActivity } from "@quarvel/features/payments/model";
import { afterEach, expect, it, vi } from "vitest";
import { shownInHistory } from "./shownInHistory";

afterEach(() => vi.unstubAllEnvs());

const row = (day: string, paymentAmount: string | number = "50.00", paymentStatus = "POSTED") =>
  ({ paymentDate: `${day}T00:00:00Z`, paymentAmount, paymentStatus }) as PaymentActivity;

const NOON = "2027-03-10T12:00";

it.each([
  { shows: "it", rows: [row("2027-03-10", 50)], count: 1 },
  { shows: "it on the next day", rows: [row("2027-03-11")], count: 1 },
  { shows: "an older one", rows: [row("2027-03-09")], count: 0 },
  { shows: "another amount", rows: [row("2027-03-10", "50.01")], count: 0 },
  { shows: "that it failed", rows: [row("2027-03-10", "50.00", "FAILED")], count: 0 },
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
])("finds $count where the history shows $shows ($zone)", ({ rows, count, earlier, sent, zone = "UTC" }) => {
  vi.stubEnv("TZ", zone);
  const payment = { amount: "50.00", sentAt: new Date(NOON).getTime() };
  const all = [...(earlier ? [{ ...payment, ...earlier }] : []), { ...payment, ...sent }];
  expect(shownInHistory(all, rows)).toHaveLength(count);
});
