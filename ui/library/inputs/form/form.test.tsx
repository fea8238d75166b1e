/*
 * Checks the two form fields in a browser. The first test types into a masked field that a form
 * validates, the second switches the caller's error on and off.
 */
import { useForm } from "react-hook-form";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { BaseTextInput } from "./BaseTextInput";
import { FloatingLabelInput, floatingInputValTestID } from "./FloatingLabelInput";

/**
 * The rule sees the masked text, so 12 signs are ten digits and two dots: "555.123.4567" passes,
 * while "555.123.45" has 10 and gets the message.
 */
const rules = {
  validate: async (phone: string) => {
    if (!phone) return "Enter a phone number";
    return phone.length >= 12 || "Enter all ten digits";
  },
};

function PhoneForm() {
  // In this mode the form first checks the field when it loses the focus, which is why the test
  // has to tab away.
  const { control } = useForm({ mode: "onBlur" });
  return (
    <BaseTextInput
      control={control}
      name="phoneNumber"
      rules={rules}
      fieldTitle="Phone number"
      maskType="custom"
      maskOptions={{ mask: "999.999.9999" }}
      maxLength={12}
    />
  );
}

it.each([
  { typed: "", shown: "", message: "Enter a phone number" },
  { typed: "55512345", shown: "555.123.45", message: "Enter all ten digits" },
  { typed: "5551234567", shown: "555.123.4567", message: undefined },
])("a form checks '$typed' as '$shown'", async ({ typed, shown, message }) => {
  const screen = await render(<PhoneForm />);
  const phone = screen.getByRole("textbox", { name: "Phone number" });
  await phone.click();
  // The empty case types nothing: focusing and leaving is enough to bring up its message.
  if (typed) await userEvent.keyboard(typed);
  await expect.element(phone).toHaveValue(shown);
  await userEvent.tab();
  // A valid number has no message to look for, so the field's aria-invalid tells the result.
  if (message) await expect.element(screen.getByText(message)).toBeVisible();
  else await expect.element(phone).toHaveAttribute("aria-invalid", "false");
});

it("tells the caller's error exactly while there is one", async () => {
  const screen = await render(<FloatingLabelInput label="Serial number" error errorMessage="Too short" />);
  await expect.element(screen.getByText("Too short")).toBeVisible();
  // The message is still passed here; error alone decides whether it shows.
  await screen.rerender(<FloatingLabelInput label="Serial number" error={false} errorMessage="Too short" />);
  await expect.element(screen.getByText("Too short")).not.toBeInTheDocument();
  // An error without a message must still mark the field as invalid.
  await screen.rerender(<FloatingLabelInput label="Serial number" error />);
  await expect.element(screen.getByTestId(floatingInputValTestID)).toHaveAttribute("aria-invalid", "true");
});
