import { open } from "@quarvel/platform/links";
import { renderScreen } from "@quarvel/testing/screens";
import { expect, it, vi } from "vitest";

vi.mock("@quarvel/platform/links", { spy: true });

it.each([
  { fault: { status: 400 }, code: "400" },
  { fault: { status: 200, body: "{}" }, code: "500" },
])("shows code $code for $fault, and the visit on the next try", async ({ fault, code }) => {
  const faults = [{ route: "GET */bdr-details", times: 1, ...fault }];
  const app = await renderScreen("supportBuriedWireDetails", { customer: "ravi", faults });
  await expect.element(app.getByText(`Error code ${code}`)).toBeVisible();
  await app.getByRole("button", { name: "Try again" }).click();
  await expect.element(app.getByText("Reminder for today")).toBeVisible();
});

it("reminds of the visit on its day alone", async () => {
  const app = await renderScreen("supportBuriedWireDetails", {
    customer: "ravi",
    async prepare(world) {
      const body = JSON.stringify({
        header: "Planned",
        status: "planned",
        reminderDescription: "Unlock your gates",
        contactNumber: "1",
      });
      await world.haveFaults({ route: "GET */bdr-details", status: 200, body });
    },
  });
  await expect.element(app.getByText("Planned")).toBeVisible();
  expect([app.getByText("Unlock your gates").query(), app.getByTestId("phoneIcon").query()]).toEqual([
    null,
    null,
  ]);
});

it("calls the crew's number, not the one that is shown", async () => {
  vi.mocked(open).mockResolvedValueOnce();
  const app = await renderScreen("supportBuriedWireDetails", { customer: "ravi" });
  await app.getByRole("button", { name: "Anything buried in your yard?" }).click();
  expect(open).toHaveBeenLastCalledWith("tel:8005550142");
});
