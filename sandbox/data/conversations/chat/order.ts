import { dayText } from "../../bills/words";
import { type OpenOrder, ordersOf } from "../../home/orders";
import { internetPictureUrl } from "../../internet/pictures";
import { deviceModels, devicePictureUrl } from "../../wireless/devices";
import type { ChatAnswer } from "../answers";
import { choice, defineScript, type Reply, type Turn } from "../script";
import { cancelled, form } from "./cards/forms";
import { iconUrl } from "./cards/pictures";
import { card, withCards, withItemCards } from "./cards/write";

/** The chat picks its card by the English words, so they travel unseen with the Spanish ones. */
const cue = ({ say }: Turn, english: string, spanish: string) =>
  say(english, `<!-- ${english} -->${spanish}`);

const orderOf = ({ call, text }: Turn) => ordersOf(call).find(({ orderNumber }) => orderNumber === text);
const modelOf = ({ product }: OpenOrder) => deviceModels.find(({ name }) => name === product);

const heading = ({ say }: Turn, { orderNumber, product, arrivesOn }: OpenOrder) => ({
  title: product,
  subtitle: say(`Order ${orderNumber}`, `Pedido ${orderNumber}`),
  status: arrivesOn ? say("Shipped", "Enviado") : say("On hold", "En espera"),
});

function picture({ call }: Turn, order: OpenOrder, slot: string) {
  const model = modelOf(order);
  const url = model ? devicePictureUrl(call, model) : internetPictureUrl(call, "gateway");
  return card("Image", { url, altText: order.product }, slot);
}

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
        "It stands at the top of your confirmation email.",
        "Aparece al inicio de tu correo de confirmación.",
      ),
      errorMessage: say("An order number has 9 digits.", "Un número de pedido tiene 9 dígitos."),
    },
    {
      type: "phoneNumber",
      key: "phoneNumber",
      label: say("Phone number", "Número de teléfono"),
      val: call.customer.ctn,
      errorMessage: say("Enter 10 digits.", "Escribe 10 dígitos."),
    },
  ];
  const header = {
    text: say("Find your order", "Busca tu pedido"),
    imageUrl: iconUrl(call, "chat/parcel.svg"),
  };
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
      if (open.length === 0)
        return { response: say("You have no open orders.", "No tienes pedidos abiertos.") };
      const orders = open.filter(
        ({ orderNumber }) => !payload.orderNumber || orderNumber.replace("-", "") === payload.orderNumber,
      );
      if (orders.length === 0)
        return askForOrder(turn, say("I can’t find that number.", "No encuentro ese número."));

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
      const { arrivesOn, itemCount, orderNumber } = order;
      const arrival = arrivesOn ? dayText(arrivesOn, call.language) : say("Not known yet", "Aún sin fecha");
      const entry = {
        ...heading(turn, order),
        steps: [
          say("Ordered", "Pedido"),
          say("Packed", "Empacado"),
          say("On its way", "En camino"),
          say("Delivered", "Entregado"),
        ],
        stepsDone: arrivesOn ? 3 : 1,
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
          card("Text", { label: say("Items", "Artículos"), text: String(itemCount) }, "items"),
        ),
      };
    },

    item(turn) {
      const { say } = turn;
      const order = orderOf(turn);
      if (!order) return undefined;
      const model = modelOf(order);
      const facts = [
        ...(model ? [card("Text", { label: "Color", text: model.color.name }, "color")] : []),
        card(
          "Text",
          { label: say("Returns", "Devoluciones"), text: say("Within 14 days", "En 14 días") },
          "returns",
        ),
      ];
      const entry = {
        title: order.product,
        Component: ["picture", ...facts.flatMap(({ slot }) => slot ?? [])],
      };
      return {
        response: cue(turn, "Item Details:", "Detalles del artículo:"),
        ...withItemCards(turn, card("GroupCard", [entry]), picture(turn, order, "picture"), ...facts),
      };
    },
  },
});
