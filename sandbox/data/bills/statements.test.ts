import { expect, it } from "vitest";
import { browserOf } from "../../frame/browsers";
import { worldOf } from "../../frame/world";
import { ledgerOf } from "../ledger/ledger";
import { breakdownOf } from "./statements";

it.each(["jane", "cole", "wes", "studio"])(
  "the newest bills of %s are their lines and homes, and nothing else",
  (userId) => {
    const world = { ...worldOf(browserOf(undefined), userId)!, language: "en" as const };
    for (const account of world.customer.accounts) {
      const { sections } = breakdownOf(world, ledgerOf(world, account).bills[0]!);
      expect(sections.filter(({ description }) => /Credits|One-time/.test(description))).toEqual([]);
    }
  },
);
