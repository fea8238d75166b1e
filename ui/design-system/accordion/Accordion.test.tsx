/*
 * Mounts the accordions in a browser and presses their headers. The first test takes the list
 * through both selection modes and checks what the owner is told and what ends up visible. The
 * second measures how a lone accordion's height follows presses, its owner and its content.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Accordion } from "./Accordion";
import { ListAccordion } from "./ListAccordion";

const question = (id: string) => ({ id, headerText: id, children: <Text text={`Answer to ${id}`} /> });
const QUESTIONS = ["Plans", "Bills", "Returns"].map(question);

// Plans starts open. In single mode the first press on Bills gives ["Bills"] and the second gives
// []; in multiple mode Bills joins Plans, then the press on Plans leaves ["Bills"].
it.each([
  { selectionMode: "single", press: ["Bills", "Bills"], opened: [["Bills"], []] },
  { selectionMode: "multiple", press: ["Bills", "Plans"], opened: [["Plans", "Bills"], ["Bills"]] },
] as const)("keeps $opened open in $selectionMode mode", async ({ selectionMode, press, opened }) => {
  const onChange = vi.fn();
  const screen = await render(
    <ListAccordion
      items={QUESTIONS}
      selectionMode={selectionMode}
      initialOpenedIds={["Plans"]}
      onChange={onChange}
    />,
  );
  await expect.element(screen.getByText("Answer to Plans")).toBeVisible();
  for (const name of press) await screen.getByRole("button", { name }).click();
  // A mock records the arguments of a call as a list, so the expected ids are wrapped once more.
  expect(onChange.mock.calls).toEqual(opened.map((ids) => [ids]));

  for (const { id } of QUESTIONS) {
    const isOpen = (opened[1] as readonly string[]).includes(id);
    await expect
      .element(screen.getByRole("button", { name: id }))
      .toHaveAttribute("aria-expanded", `${isOpen}`);
    const answer = expect.element(screen.getByText(`Answer to ${id}`));
    await (isOpen ? answer : answer.not).toBeVisible();
  }
});

it("follows its owner even after it was pressed, and grows with its content", async () => {
  const hours = (expanded: boolean, lines = 1) => (
    <Accordion headerText="Hours" expanded={expanded} testID="hours">
      {Array.from({ length: lines }, (_, day) => (
        <Text key={day} text={`Day ${day}`} />
      ))}
    </Accordion>
  );
  const screen = await render(hours(false));
  const height = () => screen.getByTestId("hours").element().clientHeight;
  const closed = height();
  await screen.getByRole("button", { name: "Hours" }).click();
  // One line of 24 plus 16 of bottom padding; polling waits out the animation.
  await expect.poll(height).toBe(closed + 24 + 16);
  // The press has already opened it, so this growth comes from a new measurement of the content.
  await screen.rerender(hours(true, 3));
  await expect.poll(height).toBe(closed + 3 * 24 + 16);
  await screen.rerender(hours(false, 3));
  await expect.poll(height).toBe(closed);
});
