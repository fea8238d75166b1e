/*
 * Renders the combined tiles card in two scenes, with and without a customer.
 */
import { renderCard, type Scenes } from "@quarvel/testing/screens";

export default {
  tiles: () => renderCard("BUTTONS_COMBINED_CARD"),
  customersTiles: () => renderCard("BUTTONS_COMBINED_CARD", { customer: "jane" }),
} satisfies Scenes;
