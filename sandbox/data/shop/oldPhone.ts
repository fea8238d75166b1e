import { speaking } from "../../frame/language";
import type { Call, GuestCall } from "../../frame/routes";
import { dollars } from "../bills/words";
import { lineOf, paymentsLeft, type WirelessLine } from "../wireless/lines";
import type { CartLine } from "./cart";
import type { Item } from "./catalogue/items";

/** The phone that a line has now, if it goes on being paid for after an upgrade. Only handing it in ends that. */
export function phoneToPayOff(line: WirelessLine, items: Item[] = []): WirelessLine["formerDevice"] {
  const { device, installments } = line;
  const isHandedIn = items.some(({ tradedPhone }) => tradedPhone === device.name);
  return installments && paymentsLeft(line) > 0 && !isHandedIn
    ? { name: device.name, installments }
    : undefined;
}

export function stillToPay(
  call: Pick<Call, "language">,
  line: WirelessLine,
  items?: Item[],
): string | undefined {
  const phone = phoneToPayOff(line, items);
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
