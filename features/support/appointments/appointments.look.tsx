import { type Bench, renderScreen, type Scenes } from "@quarvel/testing/screens";

const jane = { customer: "jane" } as const;
const tap = (app: Bench, name: string) => app.getByRole("button", { name }).click();

async function chosen() {
  const app = await renderScreen("supportAppointmentReschedule", jane);
  await app.getByRole("radio").first().click();
  return app;
}

export default {
  details: () => renderScreen("supportAppointmentDetails", jane),
  olderInOutage: () =>
    renderScreen("supportAppointmentDetails", {
      customer: "otto",
      flags: { SVC_SUPPORT_SHOW_TECH_APPOINTMENT_REDESIGN: false },
    }),
  cancel: async () => tap(await renderScreen("supportAppointmentDetails", jane), "Cancel visit"),
  slots: chosen,
  calendar: async () => tap(await chosen(), "Choose a day"),
  async booked() {
    const app = await chosen();
    await tap(app, "Book this time");
    await app.getByText("Your visit is rescheduled").findElement();
  },
} satisfies Scenes;
