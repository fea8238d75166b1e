/*
 * Tests the group through what its rows show in a browser: an accordion by the text that opens, a
 * menu by `aria-pressed`. The last cases give it layouts of the wrong shape, which must still
 * draw.
 */
import { AnalyticsManager } from "@quarvel/core/analytics";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { GroupTemplate, type GroupTemplateProps } from "./GroupTemplate";

const linkClickAnalytics = { linkName: "Gateway", linkPosition: "Body" };
const data = ["Gateway", "Security"].map((title) => ({
  cardType: { body: { title } },
  expandedView: `${title} is included.`,
  linkClickAnalytics,
}));

it("opens its rows side by side and reports what was opened", async () => {
  const report = vi.spyOn(AnalyticsManager, "sendRNLinkClick").mockImplementation(() => {});
  const screen = await render(
    <GroupTemplate templateName="Accordion" multiSelect data={data} initialSelectedElements={[true]} />,
  );
  await expect.element(screen.getByText("Gateway is included.")).toBeVisible();
  await screen.getByRole("button", { name: "Security" }).click();
  await expect.element(screen.getByText("Security is included.")).toBeVisible();
  // The first row stays open beside the second because of `multiSelect`.
  await expect.element(screen.getByText("Gateway is included.")).toBeVisible();
  // Both rows have the same analytics, so a count of one shows that the row open from the start
  // was not reported, only the one pressed.
  expect(report).toHaveBeenCalledExactlyOnceWith(linkClickAnalytics);
});

it("lets one row of a menu be chosen", async () => {
  const screen = await render(
    <GroupTemplate templateName="Menu" data={data} initialSelectedElements={[true]} />,
  );
  const row = (name: string) => screen.getByRole("button", { name });
  await row("Security").click();
  await expect.element(row("Security")).toHaveAttribute("aria-pressed", "true");
  // Gateway was chosen at the start and gives way, as `multiSelect` is left out.
  await expect.element(row("Gateway")).toHaveAttribute("aria-pressed", "false");
});

it.each([
  {},
  { data: "rows" },
  { data: [{}], initialSelectedElements: null },
  {
    data: [
      { cardType: null },
      { cardType: { leftSide: { type: "Video" }, rightSide: { type: "InputType", data: {} } } },
    ],
  },
])("draws what it can of the layout %j", async (props) => {
  const screen = await render(<GroupTemplate {...(props as unknown as GroupTemplateProps)} />);
  // An empty object or a null `cardType` still makes a row with one button, even with no template
  // name; data that is no list makes none.
  const rows = Array.isArray(props.data) ? props.data.length : 0;
  expect(screen.getByRole("button").elements()).toHaveLength(rows);
});
