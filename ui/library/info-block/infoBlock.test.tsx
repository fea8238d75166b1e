/*
 * Renders the block in a browser and checks which buttons its props bring up, and that pressing
 * them calls the handlers.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { InfoBlock } from "./InfoBlock";

const noop = () => {};

// The link without onLinkPress expects no button at all, because words alone do not make a link.
it.each([
  { when: "it can be retried", props: { retry: noop }, buttons: ["Try again"] },
  {
    when: "retrying has a name",
    props: { retry: noop, retryButtonLabel: "Pay again" },
    buttons: ["Pay again"],
  },
  {
    when: "its link leads somewhere",
    props: { linkText: "See how", onLinkPress: noop },
    buttons: ["See how"],
  },
  { when: "its link leads nowhere", props: { linkText: "See how" }, buttons: [] },
  { when: "it can be closed", props: { showCloseButton: true }, buttons: ["close"] },
])("offers $buttons when $when", async ({ props, buttons }) => {
  // Without animation the block stands in its place from the first frame.
  const screen = await render(<InfoBlock title="It failed" withAnimation={false} {...props} />);
  const labels = screen
    .getByRole("button")
    .elements()
    .map((button) => button.getAttribute("aria-label"));
  // Comparing the whole list also catches a button too many or a wrong order.
  expect(labels).toEqual(buttons);
});

it("calls what its buttons promise", async () => {
  const [retry, close] = [vi.fn(), vi.fn()];
  const screen = await render(
    <InfoBlock text="It failed" retry={retry} showCloseButton handleCloseInfoBlock={close} />,
  );
  await screen.getByRole("button", { name: "Try again" }).click();
  await screen.getByRole("button", { name: "close" }).click();
  // One call each shows that neither button sets off the other's handler.
  expect([retry, close].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
});
