/*
 * Plays a pull, a plain press and a turn of the wheel against a small column with two pages side
 * by side. It needs a real browser, because scroll sizes and snapping come from actual layout.
 */
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { helpMouse } from "./mouse";

it("lets a mouse pull pages without pressing them, and scroll from beside the column", async () => {
  helpMouse();
  const onPress = vi.fn();
  // Two pages of 200 in a column of 200 overflow sideways, and 900 in a height of 300 overflows
  // downwards.
  const page = { flex: "none", width: 200, height: 900, scrollSnapAlign: "start" };
  const screen = await render(
    <div data-testid="column" style={{ width: 200, height: 300, margin: "auto", overflowY: "auto" }}>
      <div data-testid="pages" style={{ display: "flex", overflowX: "auto", scrollSnapType: "x mandatory" }}>
        <button type="button" style={page} onClick={onPress}>
          First
        </button>
        <button type="button" style={page}>
          Second
        </button>
      </div>
    </div>,
  );
  const first = screen.getByText("First").element() as HTMLElement;
  const mouse = (type: string, clientX: number) =>
    first.dispatchEvent(new PointerEvent(type, { clientX, pointerType: "mouse", bubbles: true }));

  // A pull of 50 passes the 30 that are needed. It scrolls by 200 * 0.8 = 160, and snapping
  // completes the page to 200.
  mouse("pointerdown", 150);
  mouse("pointermove", 100);
  mouse("pointerup", 100);
  // Dispatched pointer events bring no click of their own, so the test adds it.
  first.click();
  await expect.poll(() => screen.getByTestId("pages").element().scrollLeft).toBe(200);
  expect(onPress).not.toHaveBeenCalled();

  mouse("pointerdown", 150);
  mouse("pointerup", 150);
  first.click();
  expect(onPress).toHaveBeenCalledOnce();

  document.body.dispatchEvent(new WheelEvent("wheel", { deltaY: 120, clientY: 100, bubbles: true }));
  expect(screen.getByTestId("column").element().scrollTop).toBe(120);
});
