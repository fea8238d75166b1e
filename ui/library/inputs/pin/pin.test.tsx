import { useState } from "react";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { PinCode, type PinCodeProps } from "./PinCode";
import { TextInputArea } from "./TextInputArea";

function Code({ onPinCodeChangedCallback, ...props }: Partial<PinCodeProps>) {
  const [code, setCode] = useState("");
  return (
    <PinCode
      cellCount={4}
      {...props}
      pinCode={code}
      onPinCodeChangedCallback={(next) => {
        setCode(next);
        onPinCodeChangedCallback?.(next);
      }}
    />
  );
}

it("fills its cells one by one and closes the keyboard after the last", async () => {
  const onChange = vi.fn();
  const screen = await render(<Code onPinCodeChangedCallback={onChange} />);
  const input = screen.getByRole("textbox");
  await input.click();
  await expect.element(screen.getByTestId("codeFieldCursor")).toBeInTheDocument();
  await userEvent.keyboard("204");
  await expect.element(input).toHaveFocus();
  await userEvent.keyboard("1");
  await expect.element(input).not.toHaveFocus();
  expect(onChange.mock.calls.flat()).toEqual(["2", "20", "204", "2041"]);
  const cells = screen.getByTestId("defaultCellContainerTestID").elements();
  expect(cells.map((cell) => cell.textContent)).toEqual(["2", "0", "4", "1"]);
});

it("changes its last character, whichever cell is touched", async () => {
  const screen = await render(<Code />);
  const input = screen.getByRole("textbox");
  await input.fill("2047");
  await expect.element(input).not.toHaveFocus();
  await input.click({ position: { x: 20, y: 10 } });
  await userEvent.keyboard("{Backspace}1");
  await expect.element(input).toHaveValue("2041");
});

it("takes a copied code with its blanks, and nothing while it is off", async () => {
  const screen = await render(<Code />);
  await screen.getByRole("textbox").fill("20 41 9");
  await expect.element(screen.getByRole("textbox")).toHaveValue("2041");
  await screen.rerender(<Code keyboardType="number-pad" />);
  await screen.getByRole("textbox").fill("20-4-17");
  await expect.element(screen.getByRole("textbox")).toHaveValue("2041");
  await screen.rerender(<Code isEnabled={false} />);
  await expect.element(screen.getByRole("textbox")).toHaveAttribute("readonly");
});

it("takes longer codes from one moment to the next", async () => {
  const screen = await render(<Code />);
  await screen.rerender(<Code cellCount={6} />);
  expect(screen.getByTestId("defaultCellContainerTestID").elements()).toHaveLength(6);
});

it("counts what is written, up to the limit", async () => {
  const screen = await render(<TextInputArea headerText="What happened?" charactersLimit={5} />);
  await expect.element(screen.getByText("0 / 5")).toBeVisible();
  await screen.getByRole("textbox", { name: "What happened?" }).click();
  await userEvent.keyboard("Broken{Backspace}");
  await expect.element(screen.getByText("4 / 5")).toBeVisible();
});
