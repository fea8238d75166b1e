/*
 * Works a switch in the browser by click and by key, and checks both ways of holding its state: by
 * itself from a default, or by an owner through a value.
 */
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Toggle } from "./Toggle";

it("is flipped by finger and keyboard, and not while disabled", async () => {
  const onValueChange = vi.fn();
  const toggle = (
    <Toggle title="Schedule" subtitle="Every night" hasLabel defaultValue onValueChange={onValueChange} />
  );
  const screen = await render(toggle);
  // The name that is read out joins title and subtitle with a comma.
  const control = screen.getByRole("switch", { name: "Schedule, Every night" });
  await expect.element(control).toBeChecked();

  await control.click();
  await expect.element(control).not.toBeChecked();
  await expect.element(screen.getByText("Off")).toBeVisible();
  // The keys go to whatever has the focus, so the click before them is needed to put it on the
  // switch.
  await userEvent.keyboard(" ");
  await expect.element(control).toBeChecked();
  await userEvent.keyboard("{Enter}");
  await expect.element(control).not.toBeChecked();
  expect(onValueChange.mock.calls).toEqual([[false], [true], [false]]);

  // The count stays at the three flips from above. The click is forced, since an ordinary one
  // would wait for the control to become enabled.
  await screen.rerender(<Toggle title="Schedule" disabled onValueChange={onValueChange} />);
  await screen.getByRole("switch").click({ force: true });
  expect(onValueChange).toHaveBeenCalledTimes(3);
});

it("leaves its state to an owner who holds it", async () => {
  const onValueChange = vi.fn();
  const screen = await render(<Toggle title="AutoPay" value={false} onValueChange={onValueChange} />);
  const control = screen.getByRole("switch", { name: "AutoPay" });
  await control.click();
  await control.click();
  // The owner never takes up the change, so both clicks start from false and ask for true.
  expect(onValueChange.mock.calls).toEqual([[true], [true]]);
  await expect.element(control).not.toBeChecked();
});
