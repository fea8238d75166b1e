import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { worldOf } from "../../frame/world";
import { ledgerOf } from "../ledger/ledger";
import { breakdownOf } from "./statements";

const billsOf = (userId: string) => {
  const world = { ...worldOf(browserOf(undefined), userId)!, language: "en" as const };
  return world.customer.accounts.map((account) =>
    ledgerOf(world, account).bills.map((bill) => ({ ...bill, ...breakdownOf(world, bill) })),
  );
};

it.each(["jane", "cole", "wes", "studio"])(
  "the newest bills of %s are their lines and homes, and nothing else",
  (userId) => {
    for (const [newest] of billsOf(userId))
      expect(newest!.sections.filter(({ description }) => /Credits|One-time/.test(description))).toEqual([]);
  },
);

it("a bill that is higher than the one before has a charge to show for it, which is marked", () => {
  const [[newest, before] = []] = billsOf("jane");
  const marked = newest!.sections.flatMap(({ items }) => (items ?? []).filter(({ isNew }) => isNew));
  expect(marked).toMatchObject([{ description: "Jane: Call Blocker Plus", amount: "3.99" }]);
  expect(newest!.cents - before!.cents).toBe(399);
});
