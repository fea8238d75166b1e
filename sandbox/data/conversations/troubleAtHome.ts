import type { GuestCall } from "../../frame/routes";
import { homesOf } from "../household/households";
import { isUnitOnline, serviceStateOf } from "../household/status";
import { internetServiceOf } from "../services/internetServices";

/** What keeps a customer's home offline or on its backup, in the words of the home's card on the Services tab. */
export function troubleAtHome(call: GuestCall): string | undefined {
  if (!call.customer) return undefined;
  const own = { ...call, customer: call.customer };
  const [home] = homesOf(own);
  if (!home) return undefined;
  const isFine = serviceStateOf(own, home) === "active" && isUnitOnline(own, home, home.gateway);
  return isFine ? undefined : internetServiceOf(own, home).content;
}
