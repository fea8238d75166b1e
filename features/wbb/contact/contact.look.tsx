import { openVeloraAt, press } from "@quarvel/features/wbb/testing";
import type { Scenes } from "@quarvel/testing/screens";

async function asked(customer: string) {
  const app = await openVeloraAt("WbbConfiguration", { customer });
  await press(app, "Continue");
  await app.getByRole("heading", { name: "Before we go on" }).findElement();
  return app;
}

async function code(typed: string) {
  const app = await asked("nell");
  await app.getByRole("textbox", { name: "Email address" }).fill("nell@example.com");
  await app.getByRole("checkbox").click();
  await press(app, "Save and continue");
  await app.getByRole("textbox", { name: "Code of 6 characters" }).fill(typed);
}

export default {
  email: () => asked("nell"),
  numbers: () => asked("cole"),
  async incomplete() {
    const app = await asked("cole");
    await press(app, "Save and continue");
  },
  code: () => code("246"),
  wrongCode: () => code("111111"),
} satisfies Scenes;
