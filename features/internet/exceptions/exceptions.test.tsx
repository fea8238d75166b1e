import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

it("keeps an address allowed until a block has really been answered", async () => {
  const route = "GET */internet-security/block";
  // An empty record is an answer.
  const faults = [
    { route, body: "", times: 1 },
    { route, body: "false", times: 1 },
    { route, body: {}, times: 1 },
  ];
  const app = await renderScreen("IotExceptionsList", { customer: "jane", faults });
  await app.getByRole("button", { name: /doorcam/ }).click();
  const asked = () => app.journal("/internet-security/block");
  for (const times of [1, 2]) {
    await app.getByRole("button", { name: "Block address" }).click();
    await expect.poll(asked).toHaveLength(times);
    await expect.element(app.getByText("We couldn't block this address. Try again.")).toBeVisible();
  }

  await app.getByRole("button", { name: "Block address" }).click();
  await expect.element(app.getByRole("button", { name: /tunebox/ })).toBeVisible();
  await expect.element(app.getByRole("button", { name: /doorcam/ })).not.toBeInTheDocument();
});
