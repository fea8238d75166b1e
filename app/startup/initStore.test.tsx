import { renderCard } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

function show(state: DocumentVisibilityState) {
  vi.spyOn(document, "visibilityState", "get").mockReturnValue(state);
  document.dispatchEvent(new Event("visibilitychange"));
}

it("a page asks for its cards again when the customer comes back after a while", async () => {
  const app = await renderCard("SHOP_ENTRY_CARD", { page: "home-unauth-skeleton" });
  await expect.element(app.getByRole("button").first()).toBeVisible();
  expect(await app.journal("/cards")).toHaveLength(1);

  show("hidden");
  vi.setSystemTime(Date.now() + 2 * 60_000);
  show("visible");
  await expect.poll(() => app.journal("/cards")).toHaveLength(2);
});
