import { openManagePaymentMethods } from "@quarvel/features/payments/openers";
import { renderInApp, type Scenes, type Situation } from "@quarvel/testing/screens";

async function methods(situation?: Situation) {
  const app = await renderInApp(null, { customer: "jane", ...situation });
  await openManagePaymentMethods("004417285");
  return app;
}
const classic = () => methods({ flagSet: "legacy" });

export default {
  list: () => methods(),
  editCard: async () => (await methods()).getByRole("button", { name: "Edit Travel card" }).click(),
  async securityCode() {
    const app = await methods();
    await app.getByRole("button", { name: "Edit Travel card" }).click();
    await app.getByRole("button", { name: "Where is my security code?" }).click();
  },
  classic,
  options: async () => (await classic()).getByRole("button", { name: "Options: Travel card" }).click(),
  classicEditBank: async () => (await classic()).getByRole("button", { name: /^Household checking/ }).click(),
} satisfies Scenes;
