/*
 * Drives TabsList and Tabs in a real browser by presses, focus and scrolling. What is checked is
 * what a user meets: which tab is selected, where the pages stand, how high they are and what can
 * be reached. Most values are polled, since pages and tabs settle some time after the event.
 */
import { TextWithStyle } from "@quarvel/ui/library/text";
import { Pressable, View } from "react-native";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Tabs } from "./Tabs";
import { TabsList, type TabsListProps } from "./TabsList";
import { TabsListTestIds } from "./tabsTestIds";

const tabContent = ["Cellular", "Internet", "Landline", "Security", "Television"].map((label) => ({
  label,
  component: <TextWithStyle text={`${label} page`} />,
}));
/**
 * The box fixes the page width at 300, on which the scroll offsets below depend.
 */
const draw = (props: Partial<TabsListProps> = {}) =>
  render(
    <View style={{ width: 300 }}>
      <TabsList tabContent={tabContent} {...props} />
    </View>,
  );

it.each(["fixed", "scrollable"] as const)("a press on a %s tab brings its page", async (mode) => {
  const onTabPressCallback = vi.fn();
  const screen = await draw({ mode, onTabPressCallback });
  // A fixed strip cuts its tabs to MAX_FIXED_TABS, yet all five pages are still rendered.
  expect(screen.getByRole("tab").elements()).toHaveLength(mode === "fixed" ? 3 : 5);
  expect(screen.getByText(/page$/).elements()).toHaveLength(5);
  await screen.getByRole("tab", { name: "Landline" }).click();
  // Once only: the scroll that follows the press sets the active index without calling back.
  expect(onTabPressCallback).toHaveBeenCalledExactlyOnceWith(tabContent[2]);
  const pages = screen.getByTestId(TabsListTestIds.contentScrollContainer).element();
  // Landline has index 2, and 2 pages of 300 make 600.
  await expect.poll(() => Math.round(pages.scrollLeft)).toBe(600);
  await expect.element(screen.getByRole("tab", { selected: true })).toHaveTextContent("Landline");
});

it("is as high as the page in front, and lets nobody into the others", async () => {
  const page = (label: string, height: number) => ({
    label,
    component: <Pressable role="button" aria-label={`Test ${label}`} style={{ width: 50, height }} />,
  });
  const screen = await draw({ tabContent: [page("Cellular", 50), page("Internet", 400)] });
  const pages = screen.getByTestId(TabsListTestIds.contentScrollContainer).element();
  // Queries by role leave out what is hidden from screen readers, so the list names just the
  // buttons within reach.
  const buttons = () =>
    screen
      .getByRole("button")
      .elements()
      .map(({ ariaLabel }) => ariaLabel);
  // The inactive page is laid out absolutely and adds no height, so the 400-high neighbour doesn't
  // stretch the 50-high page in front.
  expect([pages.clientHeight, buttons()]).toEqual([50, ["Test Cellular"]]);
  // Focus starts on the front page's button, from where the Tab key must not land in the page
  // beside it.
  screen.getByRole("button").element().focus();
  await userEvent.tab();
  expect(document.activeElement?.ariaLabel).not.toBe("Test Internet");

  await screen.getByRole("tab", { name: "Internet" }).click();
  await expect.poll(() => [pages.clientHeight, buttons()]).toEqual([400, ["Test Internet"]]);
});

it("follows a swipe of the pages", async () => {
  const screen = await draw({ mode: "scrollable" });
  const pages = screen.getByTestId(TabsListTestIds.contentScrollContainer).element();
  // Stands in for a finger: one page width brings the position to 300 / 300 = 1.
  pages.scrollLeft = 300;
  await expect.element(screen.getByRole("tab", { selected: true })).toHaveTextContent("Internet");
  // Opacity is 1 less the distance from the position, so page 1 gets 1 - 0 = 1 and page 0 gets 1 -
  // 1 = 0.
  await expect.element(screen.getByTestId(TabsListTestIds.getTabListId("1"))).toHaveStyle({ opacity: "1" });
  await expect.element(screen.getByTestId(TabsListTestIds.getTabListId("0"))).toHaveStyle({ opacity: "0" });
});

it("stays where it is when its owner refuses the tab, and says why beside it", async () => {
  const canChangeFixedTab = vi.fn(() => false);
  const tooltipContent = <TextWithStyle text="No score yet" />;
  const screen = await draw({ canChangeFixedTab, tooltipContent });
  await screen.getByRole("tab", { name: "Cellular" }).click();
  await screen.getByRole("tab", { name: "Internet" }).click();
  // The strip drops the press on Cellular, already active, before the owner is asked; only
  // Internet's index arrives.
  expect(canChangeFixedTab).toHaveBeenCalledExactlyOnceWith(1);
  await expect.element(screen.getByRole("tab", { selected: true })).toHaveTextContent("Cellular");
  // The tooltip needs both its content and an index; the first render gave the content alone.
  await screen.rerender(
    <View style={{ width: 300 }}>
      <TabsList tabContent={tabContent} tooltipContent={tooltipContent} activeTooltipIndex={1} />
    </View>,
  );
  await expect.element(screen.getByText("No score yet")).toBeVisible();
});

it("has nothing to tell of a press on the tab that is chosen already", async () => {
  const onTabPressCallback = vi.fn();
  const items = ["Internet", "Device"].map((name) => ({ itemLabel: name, itemName: name }));
  const screen = await render(<Tabs items={items} activeIndex={0} onTabPressCallback={onTabPressCallback} />);
  // The first press is on the active tab and is dropped, so the single call must come from Device.
  await screen.getByRole("tab", { name: "Internet" }).click();
  await screen.getByRole("tab", { name: "Device" }).click();
  expect(onTabPressCallback).toHaveBeenCalledExactlyOnceWith(items[1]);
});
