import { useState } from "react";
import { expect, it, vi } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { TextField, type TextFieldProps } from "./TextField";

function Typed(props: TextFieldProps) {
  const [value, setValue] = useState(props.value ?? "");
  return <TextField {...props} value={value} onChangeText={setValue} />;
}

it("tells what is wrong once the customer has left the field, until it is right", async () => {
  const screen = await render(<Typed type="zip" required />);
  const field = screen.getByRole("textbox", { name: "Zip Code" });
  const error = screen.getByTestId("textField-error");
  await userEvent.type(field, "75");
  await expect.element(error).not.toBeInTheDocument();

  await userEvent.tab();
  await expect.element(error).toHaveTextContent("Invalid ZIP / Postal code");
  await expect.element(field).toHaveAccessibleDescription("Invalid ZIP / Postal code");
  await expect.element(field).toBeInvalid();
  await userEvent.type(field, "201");
  await expect.element(error).not.toBeInTheDocument();

  await userEvent.clear(field);
  await expect.element(error).toHaveTextContent("This field is required");
});

it("shows at once what the caller's form finds wrong after it was sent", async () => {
  const form = (problem?: string) => (
    <TextField
      label="Card number"
      value=""
      customValidation={() => ({ valid: !problem, message: problem })}
    />
  );
  const screen = await render(form());
  await screen.rerender(form("Enter your card number"));
  await expect.element(screen.getByTestId("textField-error")).toHaveTextContent("Enter your card number");
});

it("offers suggestions to finger and keyboard", async () => {
  const onBlur = vi.fn();
  const screen = await render(
    <Typed label="City" suggestions={["Dallas, TX", "Dalton, GA"]} onBlur={onBlur} />,
  );
  const field = screen.getByRole("textbox", { name: "City" });
  await field.click();
  await screen.getByRole("button", { name: "Dallas, TX" }).click();
  await expect.element(field).toHaveValue("Dallas, TX");
  await expect.element(screen.getByRole("button")).not.toBeInTheDocument();

  await userEvent.keyboard("{Backspace}");
  await expect.element(screen.getByRole("button", { name: "Dallas, TX" })).toBeVisible();
  await userEvent.tab();
  await userEvent.tab();
  await userEvent.keyboard("{Enter}");
  await expect.element(field).toHaveValue("Dalton, GA");
  await expect.element(screen.getByRole("button")).not.toBeInTheDocument();
  await expect.element(field).toHaveFocus();
  expect(onBlur).not.toHaveBeenCalled();

  await userEvent.keyboard("{Backspace}");
  for (let stop = 0; stop < 3; stop++) await userEvent.tab();
  await expect.element(screen.getByRole("button")).not.toBeInTheDocument();
  expect(onBlur).toHaveBeenCalledTimes(1);
});

it("puts a corrected digit where the wrong one stood, though the form writes the number anew", async () => {
  function CardNumber() {
    const [value, setValue] = useState("4311 1111 1111 1111");
    const inGroups = (typed: string) => typed.replace(/\D/g, "").replace(/(\d{4})(?=\d)/g, "$1 ");
    return (
      <TextField label="Card number" value={value} onChangeText={(typed) => setValue(inGroups(typed))} />
    );
  }
  const screen = await render(<CardNumber />);
  const field = screen.getByRole("textbox", { name: "Card number" });
  await field.click();
  (field.element() as HTMLInputElement).setSelectionRange(2, 2);
  await userEvent.keyboard("{Backspace}12");
  await expect.element(field).toHaveValue("4121 1111 1111 1111 1");
});

it("goes on behind a suggestion that was picked while the caret stood in the word", async () => {
  const screen = await render(<Typed label="City" value="Dlas" suggestions={["Dallas"]} />);
  const field = screen.getByRole("textbox", { name: "City" });
  await field.click();
  (field.element() as HTMLInputElement).setSelectionRange(1, 1);
  await userEvent.keyboard("a");
  await screen.getByRole("button", { name: "Dallas" }).click();
  await userEvent.keyboard(", TX");
  await expect.element(field).toHaveValue("Dallas, TX");
});
