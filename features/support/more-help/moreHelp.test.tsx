import { AnalyticsManager } from "@quarvel/core/analytics";
import { holdNavigation, renderCard, renderInApp } from "@quarvel/testing/screens";
import { Linking, View } from "react-native";
import { expect, it, vi } from "vitest";
import MoreHelpCard from "./MoreHelpCard";
import MoreHelpCardV3 from "./MoreHelpCardV3";

it("every tile is reported and leads on", async () => {
  const clicks = vi.spyOn(AnalyticsManager, "sendRNLinkClick");
  const responses = vi.spyOn(AnalyticsManager, "sendRNFormResponse");
  const dialled = vi.spyOn(Linking, "openURL").mockResolvedValue(undefined);
  const app = await renderCard("MORE_HELP_CARD_FS", { customer: "jane" });
  const opened = holdNavigation();
  const tap = (name: string) => app.getByRole("button", { name }).click();

  await tap("Find a store");
  expect(opened()).toMatchObject({ name: "ShopMakeoverFindStore" });
  for (const name of ["Ask Zelvo", "Chat with us", "Call us", "Troubleshoot"]) await tap(name);

  expect(app.links().map(({ url }) => url)).toEqual([
    "native://vozidi",
    "native://zelvoChat",
    expect.stringMatching(/\/support$/),
  ]);
  expect(dialled.mock.lastCall?.[0]).toMatch(/^tel:800.?555.?0100$/);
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
  { width: 276, isRow: true },
  { width: 275, isRow: false },
])("two tiles in a card of $width points stand side by side: $isRow", async ({ width, isRow }) => {
  const app = await renderInApp(
    <View style={{ width }}>
      <MoreHelpCardV3 phone={{ show: true }} chat={{ show: true }} />
    </View>,
  );
  const top = (name: string) => app.getByRole("button", { name }).element().getBoundingClientRect().top;
  await expect.poll(() => top("Chat with us") === top("Call us")).toBe(isRow);
});

it("an error icon, even an empty one, takes the place of the tiles in both forms", async () => {
  const data = { errorIconName: null, chat: { show: true } };
  const app = await renderInApp(
    <>
      <MoreHelpCard data={data} />
      <MoreHelpCardV3 {...data} />
    </>,
  );
  await expect.poll(() => app.getByTestId("moreHelpError").elements()).toHaveLength(2);
  expect(app.getByText("Chat with us").elements()).toEqual([]);
});
