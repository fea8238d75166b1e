/*
 * Shows how each of the customer's orders stands, one card per order, and ends with a link to the
 * page of all orders.
 */
import { mainItemOf, orderStatus, ordersOf } from "../../shop/orders";
import { ORDERS_PATH } from "../../shop/site/parts";
import type { AssistantAnswer } from "../answers";
import { defineScript } from "../script";
import { block, subjectChips, withBlocks } from "./blocks/write";

export default defineScript<AssistantAnswer>({
  start(turn) {
    const { call, say } = turn;
    // The cards are made first because their number also decides which answer is given.
    const cards = ordersOf(call).map((order) => {
      const { title, status } = orderStatus(call, order);
      return block("list", {
        cardHeader: {
          text: mainItemOf(order).name[call.language],
          description: say(`Order ${order.orderNumber}`, `Pedido ${order.orderNumber}`),
        },
        values: [{ displayName: title, displayText: status }],
      });
    });
    // With no orders, the answer offers the topics instead of a link to the orders page.
    if (cards.length === 0)
      return {
        response: say("You have no open orders.", "No tienes pedidos abiertos."),
        ...withBlocks(subjectChips(turn, "topics")),
      };
    const labels = say("See all that you ordered", "Ver todo lo que pediste");
    return {
      response: say("This is how your orders stand.", "Así van tus pedidos."),
      ...withBlocks(...cards, block("button", { type: "Link", labels, url: call.site + ORDERS_PATH })),
    };
  },
});
