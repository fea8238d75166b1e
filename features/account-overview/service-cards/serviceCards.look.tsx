/*
 * Scenes that draw the service cards for sample customers. One scrolls to the last status box, and
 * another shows the wait for the cards.
 */
import { renderCard, type Scenes } from "@quarvel/testing/screens";

const card = (name: string, customer: string) => renderCard(name, { customer, flagSet: "legacy" });

export default {
  fiber: () => card("WBB_CARD", "jane"),
  async statusBoxes() {
    const app = await card("WBB_CARD", "wes");
    const last = await app.getByText("Get internet again").findElement();
    last.scrollIntoView({ block: "end" });
  },
  business: () => card("SMB_CARD", "studio"),
  prepaid: () => card("PREPAID_CARD", "luis"),
  // The feed's answer is held back for ten seconds, so the card is still loading when drawn.
  loading: () =>
    renderCard("WBB_CARD", { customer: "jane", faults: [{ route: "GET */feed/cards", delayMs: 10_000 }] }),
} satisfies Scenes;
