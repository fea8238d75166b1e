/*
 * Answers a chat question about trading in a phone. When the caller's orders yield hand-in texts,
 * these become one answer with a link to the orders page; otherwise a fixed explanation is given,
 * and the talk can lead on to an upgrade instead of an order.
 */
import { handInTexts } from "../shop/handIn";
import { ordersOf } from "../shop/orders";
import { ORDERS_PATH } from "../shop/site/parts";
import type { Advice } from "./firstAid";
import type { Turn } from "./script";

/** How the phone of an order is handed in, or how one begins. */
export function tradeIn({ call, say }: Turn): Advice {
  // Orders with an empty list of texts vanish in the flattening, so the length check below sees
  // only real texts.
  const texts = ordersOf(call).flatMap((order) => handInTexts(call, order));
  if (texts.length > 0)
    return {
      words: texts.join(" "),
      link: { title: say("See my orders", "Ver mis pedidos"), url: call.site + ORDERS_PATH },
      leadsTo: ["order", "agent"],
    };
  return {
    words: say(
      "You trade in a phone when you choose a new one: its page names the value, which comes off your bills in equal parts. We send a prepaid box with the new phone, and you have 30 days for it.",
      "Canjeas un teléfono cuando eliges uno nuevo: su página dice el valor, que se descuenta de tus facturas en partes iguales. Con el nuevo llega una caja prepagada, y tienes 30 días para enviarlo.",
    ),
    leadsTo: ["upgrade", "agent"],
  };
}
