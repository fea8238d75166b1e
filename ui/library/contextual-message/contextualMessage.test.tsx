/*
 * Follows an animated message through opening and closing, with real timings, and counts the calls
 * of its end handler.
 */
import { useState } from "react";
import { expect, it, vi } from "vitest";
import { render } from "vitest-browser-react";
import { ContextualMessage } from "./ContextualMessage";

/**
 * Plays the owner, who has to turn `isVisible` off when the message asks to close.
 */
function Message({ onAnimationEnd }: { onAnimationEnd: () => void }) {
  const [isVisible, setIsVisible] = useState(true);
  return (
    <ContextualMessage
      isAnimated
      isVisible={isVisible}
      text="Your backup takes over."
      onClose={() => setIsVisible(false)}
      onAnimationEnd={onAnimationEnd}
    />
  );
}

it("tells when it has opened, and when it has folded away", async () => {
  const onAnimationEnd = vi.fn();
  const screen = await render(<Message onAnimationEnd={onAnimationEnd} />);
  // Nobody has to act for this first call: a message mounted visible grows open by itself.
  await vi.waitFor(() => expect(onAnimationEnd).toHaveBeenCalledTimes(1));
  await expect.element(screen.getByText("Your backup takes over.")).toBeVisible();

  await screen.getByRole("button", { name: "close" }).click();
  await vi.waitFor(() => expect(onAnimationEnd).toHaveBeenCalledTimes(2));
  await expect.poll(() => screen.container.textContent).toBe("");
});
