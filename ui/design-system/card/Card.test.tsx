/*
 * Tests the card in a real browser: how it takes presses, how it lives with buttons inside it, and
 * how it draws its graphics. The cases use roles and accessible names where they can, so they also
 * check what a screen reader gets.
 */
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { Card } from "./Card";
import type { CardContentItem } from "./CardContent";

const content: { items: CardContentItem[] } = {
  items: [
    { inputType: "text", text: "Home internet" },
    { inputType: "text", text: "Fiber 1 GIG" },
  ],
};

// Without buttons of its own the card is the button, and its name is its texts with a space
// between. The chevron is only drawn, so a click on it counts as the second press.
it("is one button that reads its texts, and takes no press while disabled", async () => {
  const onPress = vi.fn();
  const card = (
    <Card content={content} trailing={{ variation: "chevronRight", testID: "chevron" }} onPress={onPress} />
  );
  const screen = await render(card);
  const button = screen.getByRole("button", { name: "Home internet Fiber 1 GIG" });
  await button.click();
  await screen.getByTestId("chevron").click();
  expect(onPress).toHaveBeenCalledTimes(2);

  await screen.rerender(<Card content={content} onPress={onPress} disabled />);
  await expect.element(button).toBeDisabled();
  // The forced click skips the wait for an enabled button, which would otherwise time out.
  await button.click({ force: true });
  expect(onPress).toHaveBeenCalledTimes(2);
});

// Here the card has a separate button, named by contentLabel; hence the comma in "Home internet,
// Fiber 1 GIG".
it("keeps the buttons inside it apart from itself", async () => {
  const onPress = vi.fn();
  const onManage = vi.fn();
  const onOpen = vi.fn();
  const screen = await render(
    <Card
      testID="card"
      content={content}
      trailing={{ variation: "open", accessibilityLabel: "Open in the browser", onButtonPress: onOpen }}
      actions={{ variation: "multiSelect", items: [{ text: "Manage", onPress: onManage }] }}
      onPress={onPress}
    />,
  );
  // HTML does not allow a button inside a button.
  expect(screen.container.querySelector("button button")).toBeNull();
  await screen.getByRole("button", { name: "Manage" }).click();
  await screen.getByRole("button", { name: "Open in the browser" }).click();
  // One press for each inner button and none for the card: their clicks must not reach it.
  expect([onManage, onOpen, onPress].map((press) => press.mock.calls.length)).toEqual([1, 1, 0]);

  await screen.getByText("Fiber 1 GIG").click();
  screen.getByRole("button", { name: "Home internet, Fiber 1 GIG" }).element().focus();
  await userEvent.keyboard("{Enter}");
  // One press from the click on the text, one from Enter on the card's own button.
  expect(onPress).toHaveBeenCalledTimes(2);
});

// The unknown variation also shows that the card is still drawn. The icon asks for 90 by 90 but
// gets 24, the size for a small card.
it("shows a badge on a picture only for a count, and an icon at the card's icon size", async () => {
  const badged = { variation: "imageWithBadge", imageSource: { uri: "data:," }, testID: "phone" } as const;
  const screen = await render(
    <>
      <Card variation="fromTheServer" graphic={{ ...badged, count: 2 }} />
      <Card graphic={{ ...badged, count: 0, testID: "watch" }} />
      <Card
        size="small"
        graphic={{ variation: "icon", iconName: "Wifi", width: 90, height: 90, testID: "icon" }}
      />
    </>,
  );
  await expect.element(screen.getByTestId("phone-badge")).toHaveTextContent("2");
  await expect.element(screen.getByTestId("watch-badge")).not.toBeInTheDocument();
  expect(screen.getByTestId("icon").element().querySelector("svg")?.clientWidth).toBe(24);
});
