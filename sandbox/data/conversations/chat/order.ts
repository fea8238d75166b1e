/*
 * Tracks orders in the chat: a lookup form, a list of the matching open orders, the progress of
 * one order, and details of its main item. The form leads to `found` through `next`; from there
 * the buttons carry the order number as the turn's text, and `status` and `item` look the order up
 * anew. Group cards name their child cards by slot, so the names in an entry's `Component` must
 * match the slots given to those cards.
 */
import { dayOfMoment } from "../../../frame/clock";
import { dayText } from "../../bills/words";
import { internetPictureUrl } from "../../internet/pictures";
import { deviceOf } from "../../shop/catalogue/devices";
import {
  hasArrived,
  isBroughtByTechnician,
  isReadyAtOnce,
  mainItemOf,
  type Order,
  ordersOf,
  thingsOf,
} from "../../shop/orders";
import type { ChatAnswer } from "../answers";
import { choice, defineScript, type Reply, type Turn } from "../script";
import { cancelled, form } from "./cards/forms";
import { iconUrl } from "./cards/pictures";
import { card, withCards, withItemCards } from "./cards/write";

/** The chat picks its card by the English words, so they travel unseen with the Spanish ones. */
const cue = ({ say }: Turn, english: string, spanish: string) =>
  say(english, `<!-- ${english} -->${spanish}`);

/**
 * Expects the order number exactly as stored, hyphen included, which is how the buttons send it.
 * Other text finds nothing, and the step then gives no answer.
 */
const orderOf = ({ call, text }: Turn) => ordersOf(call).find(({ orderNumber }) => orderNumber === text);
const deviceIn = (order: Order) => deviceOf(mainItemOf(order).id);

const nameOf = ({ call }: Turn, order: Order) => mainItemOf(order).name[call.language];

function statusOf({ call, say }: Turn, order: Order): string {
  // Comes first because such an order is neither shipped nor installed, so the words below don't
  // fit it.
  if (isReadyAtOnce(order)) return say("Ready", "Listo");
  const [before, after, without] = isBroughtByTechnician(order)
    ? [say("Booked", "Programado"), say("Installed", "Instalado"), say("Canceled", "Cancelado")]
    : [say("Shipped", "Enviado"), say("Delivered", "Entregado"), say("On hold", "En espera")];
  // A missing arrival decides before `hasArrived` is asked: a technician's order then reads as
  // canceled, a shipped one as on hold.
  if (!order.arrivesAt) return without;
  return hasArrived(call, order) ? after : before;
}

/**
 * The number of steps depends on how the order reaches the customer, two, three or four, and
 * `status` counts progress against that length.
 */
function stepsOf({ say }: Turn, order: Order): string[] {
  const ordered = say("Ordered", "Pedido");
  if (isReadyAtOnce(order)) return [ordered, say("Ready", "Listo")];
  return isBroughtByTechnician(order)
    ? [ordered, say("Visit booked", "Visita programada"), say("Installed", "Instalado")]
    : [ordered, say("Packed", "Empacado"), say("On its way", "En camino"), say("Delivered", "Entregado")];
}

/**
 * Shared by the list and the status card, so an order has the same title and status in both.
 */
const heading = (turn: Turn, order: Order) => ({
  title: nameOf(turn, order),
  subtitle: turn.say(`Order ${order.orderNumber}`, `Pedido ${order.orderNumber}`),
  status: statusOf(turn, order),
});

/**
 * The item's own picture is a path below the site. An item without one gets the picture of an
 * internet gateway.
 */
function picture(turn: Turn, order: Order, slot: string) {
  const { picture } = mainItemOf(order);
  const url = picture ? turn.call.site + picture : internetPictureUrl(turn.call, "gateway");
  return card("Image", { url, altText: nameOf(turn, order) }, slot);
}

/**
 * Also used to ask again when a number isn't found, which sets `next` to `found` once more, so the
 * customer can retry any number of times.
 */
function askForOrder(turn: Turn, response: string): Reply<ChatAnswer> {
  const { call, say } = turn;
  const fields = [
    {
      type: "orderNumber",
      key: "orderNumber",
      label: say("Order number (optional)", "Número de pedido (opcional)"),
      required: false,
      regexp: "^\\d{9}$",
      tooltip: say(
        "It's at the top of your confirmation email.",
        "Aparece al inicio de tu correo de confirmación.",
      ),
      errorMessage: say("An order number has 9 digits.", "Un número de pedido tiene 9 dígitos."),
    },
    {
      type: "phoneNumber",
      key: "phoneNumber",
      val: call.customer.ctn,
      errorMessage: say("Enter 10 digits.", "Escribe 10 dígitos."),
    },
  ];
  const header = {
    text: say("Find your order", "Busca tu pedido"),
    imageUrl: iconUrl(call, "chat/parcel.svg"),
  };
  // `form` adds the buttons and shapes the fields for the browser's generation; what is passed
  // here is just the rest of the record.
  const lookup = form(turn, fields, say("Look it up", "Buscar"), {
    mappings: { case: "orderStatus" },
    values: { header },
  });
  return { response, ...withCards(turn, card("SingleForm", lookup)), next: "found" };
}

export default defineScript<ChatAnswer>({
  start: (turn) => askForOrder(turn, turn.say("Let’s see where it is.", "Veamos dónde está.")),
  steps: {
    found(turn) {
      const { call, say, payload } = turn;
      if (!payload) return cancelled(turn);
      const open = ordersOf(call);
      // Checked before the number is compared. Otherwise a customer without orders would be told
      // that the number is wrong and asked for it again.
      if (open.length === 0)
        return { response: say("You have no open orders.", "No tienes pedidos abiertos.") };
      // An empty number field keeps all open orders. The form takes nine bare digits, so the
      // stored number loses its hyphen first: 12345-6789 is found by 123456789.
      const orders = open.filter(
        ({ orderNumber }) => !payload.orderNumber || orderNumber.replace("-", "") === payload.orderNumber,
      );
      if (orders.length === 0)
        return askForOrder(turn, say("I can’t find that number.", "No encuentro ese número."));

      // The position in the list makes the slot names unique: the second order points to
      // `picture1`, and its image below is given that same slot.
      const entries = orders.map((order, place) => ({
        ...heading(turn, order),
        Component: [`picture${place}`],
        action: {
          labels: say("Track it", "Rastrearlo"),
          value: choice("order", "status", order.orderNumber),
        },
      }));
      return {
        response: cue(
          turn,
          "Select the order you need help with.",
          "Elige el pedido con el que necesitas ayuda.",
        ),
        ...withCards(
          turn,
          card("GroupCard", entries),
          ...orders.map((order, place) => picture(turn, order, `picture${place}`)),
        ),
      };
    },

    status(turn) {
      const { call, say } = turn;
      const order = orderOf(turn);
      if (!order) return undefined;
      const { arrivesAt, orderNumber } = order;
      // The arrival is a moment, which is first turned into a day for this call and then into
      // words.
      const arrival = arrivesAt
        ? dayText(dayOfMoment(call, arrivesAt), call.language)
        : say("Not known yet", "Aún sin fecha");
      const steps = stepsOf(turn, order);
      // With four steps, an arrived order has all 4 done, one with an arrival still ahead has 3,
      // and one without a date has just the first.
      const entry = {
        ...heading(turn, order),
        steps,
        stepsDone: hasArrived(call, order) ? steps.length : arrivesAt ? steps.length - 1 : 1,
        Component: ["arrival", "items"],
        action: {
          labels: say("See the item", "Ver el artículo"),
          value: choice("order", "item", orderNumber),
        },
      };
      return {
        response: cue(turn, "Here’s your order status:", "Este es el estado de tu pedido:"),
        ...withCards(
          turn,
          card("GroupCard", [entry]),
          card("Text", { label: say("Arrives", "Llega"), text: arrival }, "arrival"),
          card("Text", { label: say("Items", "Artículos"), text: String(thingsOf(order).length) }, "items"),
        ),
      };
    },

    item(turn) {
      const { say } = turn;
      const order = orderOf(turn);
      if (!order) return undefined;
      const device = deviceIn(order);
      // The color appears only when the main item is found among the devices. The return period is
      // shown for any order.
      const facts = [
        ...(device ? [card("Text", { label: "Color", text: device.color.name }, "color")] : []),
        card(
          "Text",
          { label: say("Returns", "Devoluciones"), text: say("Within 14 days", "En 14 días") },
          "returns",
        ),
      ];
      // The slots are collected from the facts themselves, so a missing color leaves no name
      // without a card. The empty list satisfies the optional `slot` type.
      const entry = {
        title: nameOf(turn, order),
        Component: ["picture", ...facts.flatMap(({ slot }) => slot ?? [])],
      };
      // Unlike the other steps, this one is about a single item, so its contents go out as
      // one-element lists and not as JSON text.
      return {
        response: cue(turn, "Item Details:", "Detalles del artículo:"),
        ...withItemCards(turn, card("GroupCard", [entry]), picture(turn, order, "picture"), ...facts),
      };
    },
  },
});
