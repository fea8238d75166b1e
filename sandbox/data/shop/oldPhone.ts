import { speaking } from "../../frame/language";
import type { Call, GuestCall } from "../../frame/routes";
import { dollars } from "../bills/words";
import { type FormerDevice, lineOf, paymentsLeft, type WirelessLine } from "../wireless/lines";
import type { CartLine } from "./cart";
import type { Item } from "./catalogue/items";

/** A line's phones that go on being paid for after an upgrade, the present one first. Only handing one in ends that. */
export function phonesToPayOff(line: WirelessLine, items: Item[] = []): FormerDevice[] {
  const { device, installments, formerDevices } = line;
  const present = installments ? [{ name: device.name, installments }] : [];
  const handedIn = items.map(({ tradedPhone }) => tradedPhone);
  return [...present, ...formerDevices].filter((phone) => {
    if (paymentsLeft(phone) === 0) return false;
    // Of two alike, one handed in ends one.
    const at = handedIn.indexOf(phone.name);
    if (at >= 0) handedIn.splice(at, 1);
    return at < 0;
  });
}

/** What an upgrade adds to the bill: of phones that were kept before, the customer knows. */
export function stillToPay(
  call: Pick<Call, "language">,
  line: WirelessLine,
  items?: Item[],
): string | undefined {
  const phone = phonesToPayOff(line, items).find(({ installments }) => installments === line.installments);
  if (!phone) return undefined;
  const left = paymentsLeft(phone);
  const amount = dollars(phone.installments.monthlyCents);
  return speaking(call)(
    `You still pay ${amount} a month for your old ${phone.name}. Payments left: ${left}.`,
    `Sigues pagando ${amount} al mes por tu ${phone.name} anterior. Pagos restantes: ${left}.`,
  );
}

/** The same for an upgrade that lies in the cart. */
export function stillToPayWith({ customer, ...call }: GuestCall, { owner, items }: CartLine) {
  if (!customer || owner.kind !== "number" || items.every(({ kind }) => kind !== "device")) return undefined;
  return stillToPay(call, lineOf({ ...call, customer }, owner.ctn), items);
}
