/*
 * Tests the help cards in a rendered app: where the tiles lead and what they report, where a card
 * finds its content, when tiles share a row, and what an error shows. The cases run through both
 * engines where the card's registration matters, and render the components directly where it
 * doesn't.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { open } from "@quarvel/platform/links";
import { holdNavigation, renderBuilderCard, renderCard, renderInApp } from "@quarvel/testing/screens";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import MoreHelpCard from "./MoreHelpCard";
import MoreHelpCardV3 from "./MoreHelpCardV3";

// A spied module keeps its real functions while recording calls, so a test that must not open
// links has to replace open itself.
vi.mock("@quarvel/platform/links", { spy: true });

it("every tile is reported and leads on", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  // Keeps the tap on "Call us" from really opening a phone link.
  vi.mocked(open).mockResolvedValue();
  const app = await renderCard("MORE_HELP_CARD_FS", { customer: "jane" });
  const opened = holdNavigation();
  const tap = (name: string) => app.getByRole("button", { name }).click();

  await tap("Find a store");
  expect(opened()).toMatchObject({ name: "ShopMakeoverFindStore" });
  // The assistant and the chat open once they are loaded, which must not be in the next test.
  await tap("Ask Zelvo");
  // Polls, as the assistant opens after its code has loaded; the store and troubleshooting screens
  // are there right after the tap.
  await expect.poll(opened).toMatchObject({ name: "VOZIDI_NAVIGATOR" });
  await tap("Call us");
  await tap("Troubleshoot");
  expect(opened()).toMatchObject({ name: "supportTroubleshoot", params: { ban: "318820417" } });
  await tap("Chat with us");
  await expect.poll(opened).toMatchObject({ name: "ZELVO_CHAT_STACK" });

  // The call isn't among these links, since it goes through the mocked open.
  expect(app.links().map(({ url }) => url)).toEqual(["native://vozidi"]);
  expect(open).toHaveBeenCalledWith("tel:8005550100");
  // An exact, ordered list: the chat must not show up as a link click, because it is reported as a
  // form response instead.
  expect(clicks.mock.calls.map(([click]) => click?.linkName)).toEqual([
    "Find a store",
    "Ask Zelvo",
    "Call us",
    "Troubleshoot",
  ]);
  expect(responses.mock.lastCall?.[0]).toMatchObject({
    eventCode: "Chat_Request_Submit",
    linkPosition: "Footer",
  });
});

it.each([
  { where: "at the top of its record", record: { phone: { show: true } } },
  { where: "under data", record: { data: { phone: { show: true } } } },
])("a card finds its content $where", async ({ record }) => {
  const app = await renderInApp(<MoreHelpCard {...record} />);
  await expect.element(app.getByRole("button", { name: "Call us" })).toBeVisible();
});

// The two widths sit on either side of the limit: 276 points hold two tiles in a row and 275
// don't.
it.each([
  { width: 276, isRow: true },
  { width: 275, isRow: false },
])("two tiles in a card of $width points stand side by side: $isRow", async ({ width, isRow }) => {
  const app = await renderInApp(
    <View style={{ width }}>
      <MoreHelpCardV3 phone={{ show: true }} chat={{ show: true }} />
    </View>,
  );
  // Tiles with the same top edge are in one row. The comparison is polled to give the layout time
  // to settle.
  const top = (name: string) => app.getByRole("button", { name }).element().getBoundingClientRect().top;
  await expect.poll(() => top("Chat with us") === top("Call us")).toBe(isRow);
});

// The first row names no page, so its render function gets undefined for it.
it.each([
  { engine: "card factory", render: renderCard },
  { engine: "page builder", render: renderBuilderCard, page: "zidarudu-home-skeleton" },
])(
  "an error icon, even a null one, takes the place of the tiles in the $engine",
  async ({ render, page }) => {
    const app = await render("MORE_HELP_CARD_FS", {
      customer: "jane",
      page,
      prepare: (world) => world.control("more-help", { isDown: true }),
    });
    // Waiting for the icon comes first. The check for absent tiles looks just once and would pass
    // on a card that hasn't been drawn yet.
    await expect.element(app.getByTestId("moreHelpError")).toBeInTheDocument();
    expect(app.getByText("Choose the way that suits you.").elements()).toEqual([]);
  },
);
