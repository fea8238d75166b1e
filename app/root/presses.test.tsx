/*
 * Drives small pages in a browser to check that a press stays with the button it began on, and
 * that links without an address answer the Enter key. The test driver's clicks bring the browser's
 * own series of events; events built by hand put the click on another button than the pointer went
 * down on. Calls are counted, since a doubled press is as wrong as a lost one.
 */
import { Text } from "@quarvel/ui/design-system/text";
import { useState } from "react";
import { Pressable } from "react-native";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { keepPresses, pressLinksByKeyboard } from "./presses";

// The listeners stay on the window for all the tests below. A second call would add another set
// with its own memory of the last press.
keepPresses();
pressLinksByKeyboard();

it("presses the button that the press began on, though the page moves under the pointer", async () => {
  const onPay = vi.fn();
  const onDelete = vi.fn();
  // Holding Pay down adds 50 pixels above it, so Delete moves from 0–50 to 50–100, just where Pay
  // was, and the pointer is lifted over Delete.
  function Page() {
    const [news, setNews] = useState(0);
    return (
      <div style={{ paddingTop: news }}>
        <button type="button" style={{ display: "block", height: 50 }} onClick={onDelete}>
          Delete
        </button>
        <button
          type="button"
          style={{ display: "block", height: 50 }}
          onMouseDown={() => setNews(50)}
          onClick={onPay}
        >
          Pay
        </button>
      </div>
    );
  }
  const screen = await render(<Page />);
  const pay = screen.getByText("Pay");
  await pay.click();
  expect(onPay).toHaveBeenCalledOnce();

  // A finger's click goes to the other button alone.
  const at = { bubbles: true, detail: 1, clientX: 20, clientY: 70 };
  // With a detail of 0 the click would pass as the keyboard's and stay with Delete.
  pay.element().dispatchEvent(new PointerEvent("pointerdown", at));
  screen.getByText("Delete").element().dispatchEvent(new MouseEvent("click", at));
  expect(onPay).toHaveBeenCalledTimes(2);
  expect(onDelete).not.toHaveBeenCalled();

  // From 70 to 20 are 50 pixels, more than the 10 allowed, so the click stays where it fell.
  pay.element().dispatchEvent(new PointerEvent("pointerdown", at));
  screen
    .getByText("Delete")
    .element()
    .dispatchEvent(new MouseEvent("click", { ...at, clientY: 20 }));
  expect(onPay).toHaveBeenCalledTimes(2);
});

it("presses a button once whose picture comes while it is held down", async () => {
  const onPress = vi.fn();
  function Tile() {
    const [picture, setPicture] = useState("loading");
    return (
      <Pressable onPress={onPress} onPointerDown={() => setPicture("gateway")}>
        <Text key={picture} text={picture} />
      </Pressable>
    );
  }
  const screen = await render(<Tile />);
  await screen.getByText("loading").click();
  // The click for a replaced target is sent from a timer, hence the polling. A late double would
  // spoil the count of 2 below.
  await expect.poll(() => onPress.mock.calls.length).toBe(1);
  await screen.getByText("gateway").click();
  expect(onPress).toHaveBeenCalledTimes(2);
});

it("follows a link by the Enter key, once", async () => {
  const onOffer = vi.fn();
  const onTerms = vi.fn();
  await render(
    <>
      <Pressable role="link" onPress={onOffer}>
        <Text text="See the offer" />
      </Pressable>
      <Text text="Terms" onPress={onTerms} />
    </>,
  );
  // A 2 would mean that a link's own key handling had pressed it as well.
  await userEvent.keyboard("{Tab}{Enter}{Tab}{Enter}");
  expect([onOffer.mock.calls.length, onTerms.mock.calls.length]).toEqual([1, 1]);
});

it("leaves open what a link has opened by the Enter key and what took the focus", async () => {
  function Help() {
    const [isOpen, setIsOpen] = useState(false);
    return (
      <>
        <Pressable role="link" onPress={() => setIsOpen(true)}>
          <Text text="Where is my code?" />
        </Pressable>
        {isOpen && (
          <button type="button" ref={(close) => close?.focus()} onClick={() => setIsOpen(false)}>
            Close
          </button>
        )}
      </>
    );
  }
  const screen = await render(<Help />);
  await userEvent.keyboard("{Tab}{Enter}");
  // Had the same Enter pressed Close too, the button would be gone again.
  await expect.element(screen.getByRole("button", { name: "Close" })).toHaveFocus();
});
