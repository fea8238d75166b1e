/*
 * Renders `List` in a real browser and checks selection, row presses and scrolling through what a
 * user or a screen reader would find. `row` builds the data, and `Selectable` plays the owner that
 * holds the selection in state. Most checks poll or wait, because state changes reach the page
 * only after a new render.
 */
import { createRef, useState } from "react";
import { View } from "react-native";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { List, type ListProps } from "./List";
import type { ListItemData, ListRow } from "./listRow";
import type { ListHandle } from "./useList";

/**
 * The id doubles as the visible text, so a row can be found by its id; `more` can add to the data
 * or replace the content.
 */
const row = (id: string, more: Partial<ListItemData> = {}): ListRow => ({
  id,
  data: { content: { items: [{ inputType: "text", text: id }] }, ...more },
});

const LINES = [row("Jane"), row("Leo"), row("Mia", { disabled: true })];

/**
 * The selection props come after the spread, so a test can change everything about the list except
 * who holds its selection.
 */
function Selectable(props: Partial<ListProps>) {
  const [selected, setSelected] = useState(["Jane"]);
  return (
    <List data={LINES} multiple {...props} selectedItemsId={selected} setSelectedItemsId={setSelected} />
  );
}

it("shows which rows are selected, and changes it by finger, keyboard and handle", async () => {
  const ref = createRef<ListHandle>();
  const screen = await render(<Selectable ref={ref} />);
  // Reads the pressed rows in page order, not in the order of selection. That is why selecting Leo
  // before Jane further down still gives Jane, Leo.
  const pressed = () =>
    screen
      .getByRole("button", { pressed: true })
      .elements()
      .map((element) => element.textContent);

  await screen.getByRole("button", { name: "Leo" }).click();
  await expect.poll(pressed).toEqual(["Jane", "Leo"]);
  // The click left the focus on Leo, so the space bar presses that row again and takes it out of
  // the selection.
  await userEvent.keyboard(" ");
  // Mia is disabled. `force` skips the wait for an enabled element, and the selection must stay as
  // it was.
  await screen.getByRole("button", { name: "Mia" }).click({ force: true });
  await expect.poll(pressed).toEqual(["Jane"]);

  // Jane is already selected here and must still turn up just once.
  ref.current?.selectItems(["Leo", "Jane"]);
  await expect.poll(pressed).toEqual(["Jane", "Leo"]);
  ref.current?.deselectItems(["Jane"]);
  await expect.poll(pressed).toEqual(["Leo"]);
  ref.current?.clear();
  await expect.poll(pressed).toEqual([]);
});

it("can be pressed when its owner only listens", async () => {
  const onChange = vi.fn();
  const screen = await render(<List data={LINES} selectedItemsId={["Jane"]} onChange={onChange} />);
  await screen.getByRole("button", { name: "Leo" }).click();
  // Without `multiple`, Leo replaces Jane in the reported ids. There is no setter, so the callback
  // is the only way the owner hears of the press.
  expect(onChange).toHaveBeenCalledExactlyOnceWith(["Leo"], LINES[1], true);
});

it("replaces a menu's selection, and clears it through the owner", async () => {
  const ref = createRef<ListHandle>();
  const onChange = vi.fn();
  const screen = await render(<Selectable variant="fullWidthMenu" ref={ref} onChange={onChange} />);
  ref.current?.selectItems(["Leo"]);
  await expect.element(screen.getByRole("button", { pressed: true })).toHaveTextContent("Leo");
  ref.current?.clear();
  expect(onChange).toHaveBeenCalledWith([], expect.objectContaining({ id: "" }), false);
});

it("lets rows lead on and keeps their switches and buttons apart", async () => {
  const onOpen = vi.fn();
  const onInfo = vi.fn();
  const onLock = vi.fn();
  // One row that is pressed as a whole, one that also holds a switch and a button, and one that
  // cannot be pressed.
  const rows = [
    row("Bills", {
      onPress: onOpen,
      trailing: { items: [{ variation: "chevronRight", testID: "chevron" }] },
    }),
    row("Account lock", {
      onPress: onOpen,
      trailing: {
        items: [
          { variation: "toggle", onValueChange: onLock, hasLabel: true },
          {
            variation: "icon",
            iconName: "InformationCircle",
            accessibilityLabel: "What is it?",
            onButtonPress: onInfo,
          },
        ],
      },
    }),
    row("Wireless"),
  ];
  const screen = await render(<List variant="rounded" data={rows} testID="account" />);
  // HTML allows no button or switch inside a button, so a row with controls of its own must not
  // wrap them in one.
  expect(screen.container.querySelector("button button, button [role=switch]")).toBeNull();

  // This chevron has no handler of its own, so the press has to reach the row.
  await screen.getByTestId("chevron").click();
  expect(onOpen).toHaveBeenCalledTimes(1);

  const toggle = screen.getByRole("switch", { name: "Account lock" });
  await toggle.click();
  await screen.getByRole("button", { name: "What is it?" }).click();
  // `onOpen` still stands at 1 from the chevron: neither the switch nor the info button may set
  // off the row as well.
  expect([onLock, onInfo, onOpen].map((press) => press.mock.calls.length)).toEqual([1, 1, 1]);
  // The switch gets its name from the row's words but shows no text, although `hasLabel` was asked
  // for.
  expect(toggle.element().textContent).toBe("");

  await screen.getByText("Account lock").click();
  expect(onOpen).toHaveBeenCalledTimes(2);
  await expect.element(screen.getByRole("button", { name: "Wireless" })).not.toBeInTheDocument();
  await expect.element(screen.getByTestId("account_Wireless")).toBeVisible();
});

it.each(["segmented", "fullWidthMenu"])(
  "%s rows scroll in a page of a given height, drawn as they come",
  async (variant) => {
    const rows = Array.from({ length: 1000 }, (_, index) => row(`Device ${index + 1}`));
    const screen = await render(
      <View style={{ height: 600 }}>
        <List variant={variant} data={rows} testID="devices" />
      </View>,
    );
    const list = screen.getByTestId("devices").element();
    // The page is 600 high; a list that grew with its 1000 rows would be far beyond 650.
    expect(list.clientHeight).toBeLessThan(650);
    // Without `exact`, this would match Device 250 as well.
    const further = screen.getByText("Device 25", { exact: true });
    // As long as few rows are drawn, nobody gets that far at one go.
    await vi.waitUntil(() => {
      list.scrollTo({ top: 1500 });
      return further.query();
    });
    await expect.element(further).toBeVisible();
    // Matches every drawn row by part of its text; fewer than 500 of 1000 proves that rows are
    // drawn only as needed.
    expect(screen.getByText("Device").elements().length).toBeLessThan(500);
  },
);
