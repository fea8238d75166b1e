import { useState } from "react";
import { expect, it } from "vitest";
import { userEvent } from "vitest/browser";
import { render } from "vitest-browser-react";
import { TextArea } from "./TextArea";

function Form() {
  const [form, setForm] = useState({ topic: "", text: "" });
  return (
    <>
      <button type="button" onClick={() => setForm({ ...form, topic: "Wi-Fi" })}>
        Wi-Fi
      </button>
      <TextArea
        label="How can we help?"
        maxLength={12}
        value={form.text}
        onChangeText={(text) => setForm({ ...form, text })}
      />
      <button type="button" onClick={() => setForm({ topic: "", text: "" })}>
        Send
      </button>
      <output>{`${form.topic}: ${form.text}`}</output>
    </>
  );
}

it("hands on what is typed to the form as it stands now, and counts it", async () => {
  const screen = await render(<Form />);
  await screen.getByRole("button", { name: "Wi-Fi" }).click();
  await expect.element(screen.getByText("0/12")).toBeVisible();
  await userEvent.type(screen.getByRole("textbox", { name: "How can we help?" }), "Slow upstairs today");
  await expect.element(screen.getByRole("status")).toHaveTextContent("Wi-Fi: Slow upstair");
  await expect.element(screen.getByText("12/12")).toBeVisible();
  await screen.getByRole("button", { name: "Send" }).click();
  await expect.element(screen.getByText("0/12")).toBeVisible();
});

it("counts a draft that is there from the start", async () => {
  const screen = await render(<TextArea label="How can we help?" maxLength={12} value="Slow" />);
  await expect.element(screen.getByText("4/12")).toBeVisible();
});
