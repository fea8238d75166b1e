import { dayOf } from "../../frame/clock";
import type { World } from "../../frame/world";
import type { Account } from "../customers";
import { ledgerOf } from "../ledger/ledger";

/** Only while nobody has asked for the account's lines: `linesOf` is made once. */
export function fillUpLines(_world: World, { lines }: Account, count: number) {
  for (let number = lines.length + 1; number <= count; number++) {
    lines.push({ ctn: String(5550110000 + number), name: `Line ${number}`, device: "Lumo 10" });
  }
}

/** Weekly payments, long before those that the account has anyway. */
export function fillUpPayments(world: World, account: Account, count: number) {
  const { payments } = ledgerOf(world, account);
  for (let number = payments.length + 1; number <= count; number++) {
    payments.push({
      confirmationNumber: `F${String(number).padStart(10, "0")}`,
      day: dayOf(world, -365 - 7 * number),
      cents: 4000 + number,
      paidWith: { kind: "card", network: "VISA", lastFour: "3309" },
      status: "POSTED",
    });
  }
}
