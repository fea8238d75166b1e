/*
 * Runs the carousel in a browser and checks it by what is in view and by which pages its callbacks
 * report. Pages are turned either through the tapping zones or by setting the scroll position
 * directly. Because scrolling and measuring take time, most checks wait for a state instead of
 * reading it at once.
 */
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { Carousel } from "./Carousel";
import type { CarouselItemProps } from "./MultiItemTypeCarousel";

/**
 * Writes the flag into the text, so "second alone" can be found only once the second page has the
 * view to itself, and "first -" once the first has lost it.
 */
const Page = ({ name, isSingleVisibleInCarousel }: { name: string } & CarouselItemProps) => (
  <div style={{ height: 80 }}>{`${name} ${isSingleVisibleInCarousel ? "alone" : "-"}`}</div>
);

const PAGES = [{ name: "first" }, { name: "second" }, { name: "third" }];
/**
 * `as const` keeps "100%" a literal, which the style type accepts where a plain string would not
 * do.
 */
const zones = { zoneStyle: { width: 40, height: "100%" } } as const;

it("turns pages and tells once of each that comes into view", async () => {
  const onItemVisible = vi.fn();
  const onSingleItemVisible = vi.fn();
  const listeners = { onItemVisible, onSingleItemVisible };
  const screen = await render(
    <Carousel
      item={Page}
      itemData={PAGES}
      {...listeners}
      pageControlOptions={{}}
      horizontalTappingZoneOptions={zones}
    />,
  );
  await expect.element(screen.getByText("first alone")).toBeVisible();
  // The label counts from 1, whereas the callbacks below count from 0.
  await expect.element(screen.getByRole("img", { name: "Page 1 of 3" })).toBeVisible();

  await screen.getByRole("button", { name: "Next page" }).click();
  await expect.element(screen.getByText("second alone")).toBeInViewport({ ratio: 1 });
  await expect.element(screen.getByText("first -")).not.toBeInViewport();
  await expect.element(screen.getByRole("img", { name: "Page 2 of 3" })).toBeVisible();
  // The whole list of calls is compared, so a page reported twice during one swipe would fail
  // here. The first page is reported without any press.
  expect(onItemVisible.mock.calls).toEqual([[0], [1]]);
  expect(onSingleItemVisible.mock.calls).toEqual([[0], [1]]);
});

it("goes on from the last page to the first when it is cyclic", async () => {
  const onSingleItemVisible = vi.fn();
  const screen = await render(
    <Carousel
      item={Page}
      itemData={PAGES.slice(0, 2)}
      cyclic="endToStart"
      onSingleItemVisible={onSingleItemVisible}
      horizontalTappingZoneOptions={zones}
    />,
  );
  const next = screen.getByRole("button", { name: "Next page" });
  await next.click();
  await expect.element(screen.getByText("second alone")).toBeInViewport({ ratio: 1 });
  await next.click();
  // The page after the last is reported as 0, its index in the data, and not as 2, its place in
  // the row.
  await expect.poll(() => onSingleItemVisible.mock.calls).toEqual([[0], [1], [0]]);
  // One more press shows that the carousel can go on after it has come round.
  await next.click();
  await expect.element(screen.getByText("second alone")).toBeInViewport({ ratio: 1 });
});

it("stays on its page while another screen hides it, and when it becomes narrower or loses pages", async () => {
  let change = (_: { width: number; count: number; display?: "none" }) => {};
  function Frame() {
    const [{ width, count, display }, setFrame] = useState<Parameters<typeof change>[0]>({
      width: 300,
      count: 3,
    });
    change = setFrame;
    return (
      <div style={{ width, display }}>
        <Carousel item={Page} itemData={PAGES.slice(0, count)} horizontalTappingZoneOptions={zones} />
      </div>
    );
  }
  const screen = await render(<Frame />);
  const next = screen.getByRole("button", { name: "Next page" });
  await next.click();
  await expect.element(screen.getByText("second alone")).toBeInViewport({ ratio: 1 });
  await next.click();
  await expect.element(screen.getByText("third alone")).toBeInViewport({ ratio: 1 });
  // An element with `display: "none"` measures zero wide, and that must not cost the carousel its
  // page.
  change({ width: 300, count: 3, display: "none" });
  // Time enough to measure it, which a browser does with each picture.
  await new Promise((done) => setTimeout(done, 100));
  change({ width: 300, count: 3 });
  await expect.element(screen.getByText("third alone")).toBeInViewport({ ratio: 1 });
  // The third page begins at 600 when pages are 300 wide but at 400 when they are 200, so the
  // scroll position has to be corrected.
  change({ width: 200, count: 3 });
  await expect.element(screen.getByText("third alone")).toBeInViewport({ ratio: 1 });
  // The page in view no longer exists, so the last one left is expected.
  change({ width: 200, count: 2 });
  await expect.element(screen.getByText("second alone")).toBeInViewport({ ratio: 1 });
});

it("draws of a thousand pages those near the view, and each in its place", async () => {
  const cyclic = { cyclic: "endToStart", testID: "carousel" } as const;
  const many = Array.from({ length: 1000 }, (_, index) => ({ name: `page ${index}` }));
  const screen = await render(<Carousel item={Page} itemData={many} {...cyclic} />);
  await expect.element(screen.getByText("page 0 alone")).toBeVisible();
  const scroller = screen.getByTestId("carousel").element().firstElementChild as HTMLElement;
  // A thousand pages and one more place for the first page after the last: the full length is kept
  // although few pages are drawn.
  expect(scroller.scrollWidth).toBe(1001 * scroller.clientWidth);
  expect(screen.getByText(/^page/).elements().length).toBeLessThan(10);

  // Moves two pages at a time, waiting for each stop to be drawn before going on.
  for (const page of [2, 4, 6]) {
    scroller.scrollLeft = page * scroller.clientWidth;
    await expect.element(screen.getByText(`page ${page} alone`)).toBeInViewport({ ratio: 1 });
  }
  await expect.element(screen.getByText("page 0 -")).not.toBeInTheDocument();

  // Its last page is followed by the first, which was not drawn any more.
  await screen.rerender(<Carousel item={Page} itemData={many.slice(0, 13)} {...cyclic} />);
  for (const page of [8, 10, 12, 0]) {
    // Thirteen pages have the indexes 0 to 12, so place 13 holds the first page again. As 0 is
    // falsy, `page || 13` scrolls there for the last stop.
    scroller.scrollLeft = (page || 13) * scroller.clientWidth;
    await expect.element(screen.getByText(`page ${page} alone`)).toBeInViewport({ ratio: 1 });
  }
  // Having reached that repeated first page, the carousel is expected to move back to the real one
  // at the start.
  await expect.poll(() => scroller.scrollLeft).toBe(0);
});
