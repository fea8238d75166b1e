import { useState } from "react";
import { expect, it } from "vitest";
import { render } from "vitest-browser-react";
import { QuantitySelector } from "./QuantitySelector";

function Lines({ isPending = false }) {
  const [quantity, setQuantity] = useState(1);
  return (
    <QuantitySelector
      quantity={quantity}
      max={2}
      isPending={isPending}
      onIncrement={() => setQuantity(quantity + 1)}
      onDecrement={() => setQuantity(quantity - 1)}
    />
  );
}

it("counts between its limits, and waits while a change is on its way", async () => {
  const screen = await render(<Lines />);
  const fewer = screen.getByRole("button", { name: "One line fewer" });
  const more = screen.getByRole("button", { name: "One line more" });
  await expect.element(screen.getByText("1 line", { exact: true })).toBeVisible();
  await expect.element(fewer).toBeDisabled();

  await more.click();
  await expect.element(screen.getByText("2 lines")).toBeVisible();
  await expect.element(more).toBeDisabled();
  await expect.element(fewer).toBeEnabled();

  await screen.rerender(<Lines isPending />);
  await expect.element(screen.getByTestId("quantitySelector-loader")).toBeVisible();
  await expect.element(fewer).toBeDisabled();
});
