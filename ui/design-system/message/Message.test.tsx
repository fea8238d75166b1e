/*
 * Renders messages in a browser and checks what the customer sees and presses. The cases go
 * through Message, so the choice of variation is exercised along with the toast, the snackbar and
 * the inline message.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Message } from "./Message";

it("a toast comes, is read out and goes by itself; a notice with a link waits for the customer", async () => {
  // A short display time keeps the test quick. `expect.element` retries until the style matches,
  // so the test waits out both fades without a timer of its own.
  const time = { displayTimeMs: 500 };
  const screen = await render(
    <>
      <Message variation="toast" {...time} textMessage="  Payment sent " />
      <Message variation="snackbar" textMessage="AutoPay is on" linkText="Undo" />
    </>,
  );
  const toast = screen.getByRole("alert").first();
  await expect.element(toast).toHaveStyle({ opacity: "1" });
  expect(toast.element().textContent).toBe("Payment sent");
  await expect.element(toast).toHaveStyle({ opacity: "0" });
  await expect.element(screen.getByRole("alert").last()).toHaveStyle({ opacity: "1" });
});

it("closing a snackbar tells both its owner and the screen", async () => {
  const handleCloseInfoBlock = vi.fn();
  const onClose = vi.fn();
  const onLinkPress = vi.fn();
  const screen = await render(
    <Message
      variation="snackbar"
      type="urgent"
      title="  "
      textMessage="Not saved"
      linkText="Try again"
      showCloseButton
      {...{ handleCloseInfoBlock, onClose, onLinkPress }}
    />,
  );
  await screen.getByRole("button", { name: "Try again" }).click();
  await screen.getByRole("button", { name: "Close" }).click();
  // The counts are exact: had the link also called one of the close callbacks, that one would
  // stand at 2.
  expect([onLinkPress, handleCloseInfoBlock, onClose].map((told) => told.mock.calls.length)).toEqual([
    1, 1, 1,
  ]);
});

it("draws an inline message for a variation that it does not know", async () => {
  // The cast gets an unknown name past the type check, as data from outside could bring one at run
  // time.
  const screen = await render(
    <Message {...{ variation: "banner" as "inline" }} preset="warning" message="Prices may change" />,
  );
  await expect.element(screen.getByTestId("container_inlineMessage")).toHaveTextContent("Prices may change");
});
