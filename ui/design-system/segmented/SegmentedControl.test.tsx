/*
 * Presses segments in a real browser and checks widths, the place of the slider, and which segment
 * stands chosen after an asynchronous answer. Layout and animation are real here, so some checks
 * wait for the slider to arrive.
 */
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { SegmentedControl } from "./SegmentedControl";

const SEGMENTS = [
  { id: "alerts", label: "Alerts", accessibilityLabel: "Alerts, 3 new" },
  { id: "offers", label: "Offers" },
  { id: "news", label: "News" },
];

it("gives each segment the same width and moves its slider to the chosen one", async () => {
  const onChange = vi.fn();
  const screen = await render(
    <SegmentedControl
      shouldFitContentWidth
      segments={SEGMENTS}
      startSegmentById="alerts"
      onChange={onChange}
    />,
  );
  const widths = screen
    .getByRole("radio")
    .elements()
    .map((element) => element.clientWidth);
  // Widths are rounded to whole pixels, so equal shares may differ by one.
  expect(Math.max(...widths) - Math.min(...widths)).toBeLessThanOrEqual(1);
  await expect.element(screen.getByRole("radio", { name: "Alerts, 3 new" })).toBeChecked();

  const news = screen.getByRole("radio", { name: "News" });
  // The second press meets a segment already chosen and must not be reported again.
  await news.click();
  await news.click();
  await expect.element(news).toBeChecked();
  expect(onChange.mock.calls).toEqual([[SEGMENTS[2]]]);
  // The slider has no test id: it is the first child of the content box, which is the first child
  // of the control.
  const slider = screen.getByTestId("segmentedControlId").element().firstElementChild?.firstElementChild;
  // A missing element gives -1, which cannot pass for the segment's place.
  const left = (element?: Element | null) => Math.round(element?.getBoundingClientRect().left ?? -1);
  await expect.poll(() => left(slider)).toBe(left(news.element()));

  // Another page covers this one for a while.
  const page = screen.container.style;
  page.display = "none";
  // Frames enough for the slider to start moving, had it followed the sizes of the hidden page.
  // The check after it does not poll, so the slider must stand right at once.
  for (let frame = 0; frame < 20; frame++) await new Promise(requestAnimationFrame);
  page.display = "";
  expect(left(slider)).toBe(left(news.element()));
});

it.each([
  { answer: "a refusal", settle: () => Promise.resolve(false), chosen: "Alerts, 3 new" },
  { answer: "a failure", settle: () => Promise.reject(new Error("503")), chosen: "Alerts, 3 new" },
  { answer: "success", settle: () => Promise.resolve(true), chosen: "Offers" },
])("after $answer it stands on $chosen", async ({ settle, chosen }) => {
  // Holds the answer back until resolve, so the next presses fall into the waiting time. settle
  // runs only then, and a refusal is not created before something handles it.
  const { promise, resolve } = Promise.withResolvers<void>();
  const onChange = vi.fn(() => promise.then(settle));
  const screen = await render(
    <SegmentedControl isAsyncAction segments={SEGMENTS} startSegmentById="alerts" onChange={onChange} />,
  );
  await screen.getByRole("radio", { name: "Offers" }).click();
  // Enter presses the focused segment again, and the next click tries another; neither may call
  // onChange while the first is pending.
  await userEvent.keyboard("{Enter}");
  await screen.getByRole("radio", { name: "News" }).click();
  expect(onChange).toHaveBeenCalledTimes(1);

  resolve();
  await expect.element(screen.getByRole("radiogroup")).toHaveAttribute("aria-busy", "false");
  await expect.element(screen.getByRole("radio", { checked: true })).toHaveAccessibleName(chosen);
});
