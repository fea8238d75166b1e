/*
 * Checks in a browser what RemoteImage shows for missing, broken and good addresses, and how it
 * treats vector drawings. For the drawings window.fetch is replaced, so no network is needed, and
 * each of those tests puts it back at its end. Several tests render again with changed properties,
 * since what has to be right is the step from one address to the next.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { RemoteImage } from "./RemoteImage";

const PIXEL = "data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==";
const fallback = <Text text="No picture" />;

it("shows the fallback and tells once when there is no address or it leads nowhere", async () => {
  const onLoadError = vi.fn();
  const screen = await render(<RemoteImage uri="" fallback={fallback} onLoadError={onLoadError} />);
  await expect.element(screen.getByText("No picture")).toBeVisible();
  // The address is the same and only the callback is a new function, which must not cause a second
  // report.
  await screen.rerender(<RemoteImage uri="" fallback={fallback} onLoadError={() => onLoadError()} />);
  expect(onLoadError).toHaveBeenCalledTimes(1);

  // A different address that fails as well is a new failure, so the count goes up to two.
  await screen.rerender(
    <RemoteImage uri="data:image/png;base64,AAAA" fallback={fallback} onLoadError={onLoadError} />,
  );
  await expect.element(screen.getByText("No picture")).toBeVisible();
  expect(onLoadError).toHaveBeenCalledTimes(2);
});

it("tries again with a new address", async () => {
  // Starts from a failure, so the next render shows that a new address clears it.
  const screen = await render(<RemoteImage uri="" fallback={fallback} />);
  await screen.rerender(
    <RemoteImage uri={PIXEL} fallback={fallback} accessibilityRole="image" accessibilityLabel="Phone" />,
  );
  await expect.element(screen.getByLabelText("Phone")).toBeInTheDocument();
  await expect.element(screen.getByText("No picture")).not.toBeInTheDocument();
});

it("keeps a drawing's own colours unless a fill is given, and falls back when it cannot be read", async () => {
  const drawing =
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 8 8" fill="none"><path d="M0 0h8" stroke="red"/></svg>';
  // A response's body can be read only once, so each call gets a new one.
  const answer = vi.spyOn(window, "fetch").mockImplementation(async () => new Response(drawing));
  const style = { width: 24, height: 24 };
  // The ending is in capitals here and must still be taken for a drawing.
  const screen = await render(
    <RemoteImage uri="https://cdn.quarvel.example/a.SVG" style={style} testID="drawing" />,
  );
  // With no fill given, the drawing's own "none" has to survive; passing on an undefined fill
  // could replace it.
  await expect.element(screen.getByTestId("drawing")).toHaveAttribute("fill", "none");
  await screen.rerender(
    <RemoteImage uri="https://cdn.quarvel.example/b.svg" style={style} fillColor="blue" testID="drawing" />,
  );
  await expect.element(screen.getByTestId("drawing")).toHaveAttribute("fill", "blue");

  // The fetch succeeds but the markup is cut off, so the failure comes from reading the drawing
  // and not from loading it.
  answer.mockImplementation(async () => new Response("<svg><broken"));
  await screen.rerender(<RemoteImage uri="https://cdn.quarvel.example/c.svg" fallback={fallback} />);
  await expect.element(screen.getByText("No picture")).toBeVisible();
  answer.mockRestore();
});

it("paints a drawing with its own gradient when another one has a gradient of that name", async () => {
  const drawing =
    '<svg viewBox="0 0 8 8"><defs><linearGradient id="sky"><stop stop-color="red"/></linearGradient></defs><rect width="8" height="8" fill="url(#sky)"/></svg>';
  const answer = vi.spyOn(window, "fetch").mockImplementation(async () => new Response(drawing));
  // The same drawing twice puts two gradients called "sky" into one document, where an id should
  // be unique.
  const screen = await render(
    <>
      <RemoteImage uri="https://cdn.quarvel.example/a.svg" testID="drawing" />
      <RemoteImage uri="https://cdn.quarvel.example/a.svg" testID="drawing" />
    </>,
  );
  // Each drawing loads on its own, so this waits until both are there.
  await expect.poll(() => screen.getByTestId("drawing").elements()).toHaveLength(2);
  for (const svg of screen.getByTestId("drawing").elements()) {
    // Cuts the id out of the fill: "url(#sky)" gives "sky". A missing fill gives an empty id,
    // which finds no element and fails the check.
    const id = svg.querySelector("rect")?.getAttribute("fill")?.slice("url(#".length, -1) ?? "";
    // A lookup by id returns the first match in the document, so with a shared name the second
    // drawing would find the gradient of the first.
    expect(document.getElementById(id)?.closest("svg")).toBe(svg);
  }
  answer.mockRestore();
});
