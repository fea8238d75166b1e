/*
 * Uses the accordion as a reader would: opens two answers in turn, then presses the link in the
 * second.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Accordion } from "./Accordion";

it("opens one answer after the other and tells which link was pressed", async () => {
  const onLinkClick = vi.fn();
  const screen = await render(
    <Accordion
      items={[
        { header: "When do I pay?", descriptiveText: "By the **due date**." },
        { header: "How do I pay?", descriptiveText: "With [[AutoPay]].", onLinkClick },
      ]}
    />,
  );
  await expect.element(screen.getByText("due date")).not.toBeVisible();
  await screen.getByRole("button", { name: "When do I pay?" }).click();
  await screen.getByRole("button", { name: "How do I pay?" }).click();
  // Checked after the second press, so it also shows that opening one answer leaves the other
  // open.
  await expect.element(screen.getByText("due date")).toBeVisible();
  await screen.getByRole("link", { name: "AutoPay" }).click();
  // The link's words arrive without their brackets, and 0 is the position of the first link in its
  // text.
  expect(onLinkClick).toHaveBeenCalledWith("AutoPay", 0);
});
