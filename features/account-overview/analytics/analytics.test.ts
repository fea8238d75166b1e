/*
 * Checks the page model, its merging into an action, and the report of a card tap.
 */
import { AnalyticsManager, PageName } from "@quarvel/core/analytics";
import { expect, it, vi } from "vitest";
import { AoTemplateCardAnalytics, accountOverviewModel, getActionData } from ".";

const NAME = "page.pageInfo.friendlyPageName";

// A missing name and an unknown one take different routes to "Home": the first through the
// parameter's default, the second through the fallback after the lookup.
it.each([
  { pageName: undefined, name: "Home" },
  { pageName: "NO_SUCH_PAGE", name: "Home" },
  { pageName: PageName.ACCOUNT_OVERVIEW_PAGE, name: "Account Overview" },
])("the page $pageName is reported as $name", ({ pageName, name }) => {
  expect(accountOverviewModel({ pageName })[NAME]).toContain(name);
});

it("an action keeps its own data, except where the page says otherwise", () => {
  const action = { optionalData: { "page.pageInfo.flowCode": "PMT", offer: "A1" } };
  // The same object must come back, since the action is changed in place.
  expect(getActionData(action)).toBe(action);
  expect(action.optionalData).toMatchObject({ "page.pageInfo.flowCode": "CASPERY", offer: "A1" });
});

// The second case shows that an empty destination is kept while a missing index turns into slot
// "0".
it.each([
  { cardIndex: 4, click: {}, sent: { slotOrder: "4", linkDestinationUrl: "initialfeed" } },
  {
    cardIndex: undefined,
    click: { linkDestinationUrl: "" },
    sent: { slotOrder: "0", linkDestinationUrl: "" },
  },
])("a tap on the card at $cardIndex is reported as $sent", ({ cardIndex, click, sent }) => {
  // Stubbed at the sending end, so the products string passes through the real parsing on its way.
  const send = vi.spyOn(AnalyticsManager, "sendRNImpressionClick").mockReturnValue();
  const products = ";impression;;;event353=1;eVar243=~[[templateIndex]]~~~1~Tamrel~true~Trade in~~";
  new AoTemplateCardAnalytics().reportLinkClick({ "&&products": products, ...click }, cardIndex);
  expect(send.mock.lastCall?.[0]).toMatchObject(sent);
});
