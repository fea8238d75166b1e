/*
 * Shows the address step twice: empty, and for a link's address without fiber.
 */
import { renderScreen, type Scenes } from "@quarvel/testing/screens";

export default {
  address: () => renderScreen("FiberOffer", { customer: "nell" }),
  elsewhere: () => renderScreen("FiberOffer", { customer: "nell", params: { addressId: "GL4105" } }),
} satisfies Scenes;
