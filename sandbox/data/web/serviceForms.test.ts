import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { own } from "../../frame/guards";
import { worldOf } from "../../frame/world";
import { ledgerOf } from "../ledger/ledger";
import { planAt } from "../shop/catalogue/internet";
import { allLinesOf, lineState } from "../wireless/lines";
import { changeService } from "./serviceForms";

const stateOf = (userId: string) => {
  const world = own(worldOf(browserOf(undefined), userId));
  return {
    change: (what: string, id: string, planId = "") => changeService(world, { what, id, planId }),
    shown: () =>
      [
        ...allLinesOf(world).map(
          (line) => `${lineState(world, line)} ${line.plan.id}${line.protection?.claim ? " claimed" : ""}`,
        ),
        ...world.customer.accounts.map((account) =>
          account.internet ? planAt(account.internet).id : `owes ${ledgerOf(world, account).balanceCents}`,
        ),
      ].join(", "),
  };
};

it.each([
  { userId: "nell", what: "activate", id: "5550100166", shows: "active unlimited-premium, owes 0" },
  {
    userId: "dana",
    what: "suspend",
    id: "5550100127",
    shows: "suspendedByChoice unlimited-starter, owes 9112",
  },
  {
    userId: "dana",
    what: "wirelessPlan",
    id: "5550100127",
    planId: "unlimited-extra",
    shows: "active unlimited-extra, owes 9112",
  },
  {
    userId: "jane",
    what: "replacement",
    id: "5550100142",
    shows: "active unlimited-premium, active unlimited-starter, active tablet-10, owes 18437, fiber-1000",
  },
  { userId: "ravi", what: "internetPlan", id: "318845902", planId: "fiber-500", shows: "fiber-500" },
  { userId: "luis", what: "refill", id: "5550100119", shows: "active prepaid-15, owes 0" },
])("a customer can $what on the site, and the app shows it", ({ userId, what, id, planId, shows }) => {
  const { change, shown } = stateOf(userId);
  change(what, id, planId);
  expect(shown()).toBe(shows);
});

it("changes nothing that its page does not offer", () => {
  const { change, shown } = stateOf("dana");
  const before = shown();
  expect(() => change("suspend", "5550100142")).toThrow("403");
  expect(() => change("wirelessPlan", "5550100127", "prepaid-15")).toThrow("403");
  expect(() => change("constructor", "5550100127")).toThrow();
  expect(shown()).toBe(before);
});
