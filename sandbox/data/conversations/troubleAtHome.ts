import type { GuestCall } from "../../frame/routes";
import { homesOf } from "../household/households";
import { isUnitOnline, serviceStateOf } from "../household/status";
import { internetServiceOf } from "../services/internetServices";
import { asCustomer } from "./engine";

/** What keeps a customer's home offline or on its backup, in the words of the home's card on the Services tab. */
export function troubleAtHome(guestCall: GuestCall): string | undefined {
  if (!guestCall.customer) return undefined;
  const call = asCustomer(guestCall);
  const [home] = homesOf(call);
  if (!home) return undefined;
  const isFine = serviceStateOf(call, home) === "active" && isUnitOnline(call, home, home.gateway);
  return isFine ? undefined : internetServiceOf(call, home).content;
}
