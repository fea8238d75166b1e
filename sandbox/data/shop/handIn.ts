import { DAY_MS } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import { monthAndDay } from "../overview/wording";
import { itemsOf, type Order } from "./orders";

/** After the new phone has come. */
const DAYS_TO_HAND_IN = 30;

/** How and until when an order's old phones are handed in: one text for each, and none once it is too late. */
export function handInTexts(call: Pick<Call, "now" | "headers" | "language">, order: Order): string[] {
  const { arrivesAt } = order;
  if (!arrivesAt) return [];
  const endsAt = arrivesAt + DAYS_TO_HAND_IN * DAY_MS;
  if (call.now() > endsAt) return [];
  const day = monthAndDay(call, endsAt);
  const say = speaking(call);
  return itemsOf(order)
    .filter(({ kind }) => kind === "tradeIn")
    .map(({ tradedPhone }) =>
      say(
        `Send us ${tradedPhone ? `your ${tradedPhone}` : "the phone that you trade in"} by ${day}, in the prepaid box that comes with your new phone. Once the new one works, sign out of the old one and erase it.`,
        `Envíanos ${tradedPhone ? `tu ${tradedPhone}` : "el teléfono que canjeas"} hasta el ${day}, en la caja prepagada que llega con tu teléfono nuevo. Cuando el nuevo ya funcione, cierra sesión en el anterior y borra su contenido.`,
      ),
    );
}
