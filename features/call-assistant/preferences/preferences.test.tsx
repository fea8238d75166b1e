import { renderScreen } from "@quarvel/testing/screens";
import { expect, it } from "vitest";

const press = { exact: true };

it("saves step by step, keeps what was chosen when that fails, and greets with a new name once it is saved", async () => {
  const faults = [{ route: "/*/update-preferences", status: 503, times: 1 }];
  const app = await renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane", faults });
  const button = (name: string) => app.getByRole("button", { name, ...press });
  await button("Start").click();
  await app.getByRole("radio", { name: "Male", ...press }).click();
  await app.getByRole("radio", { name: "Coral" }).click();
  await button("Next").click();
  await button("Save").click();
  await expect.element(app.getByText("That didn’t work")).toBeVisible();
  await button("Save").click();

  await button("Change name").click();
  await app.getByRole("textbox", { name: "Name" }).fill(" Janie ");
  await button("Back").click();
  await expect.element(app.getByText(/^“Hello, Jane can’t/)).toBeVisible();
  await button("Change name").click();
  await button("Save").click();
  await expect.element(button("Import")).toBeVisible();
  await button("Back").click();
  await button("Back").click();
  await expect.element(app.getByText(/^“Hello, Janie can’t/)).toBeVisible();
  await button("Keep it").click();
  expect((await app.journal("/update-preferences")).map(({ body }) => body)).toEqual([
    { voiceGender: "MALE", voiceStyle: "FRIENDLY", selectedColor: "CORAL" },
    { voiceGender: "MALE", voiceStyle: "FRIENDLY", selectedColor: "CORAL" },
    { name: "Janie" },
  ]);
  await button("Skip").click();
  await button("Done").click();
  expect(app.route().name).toBe("Start");
});

it("leads from the voice to the contacts where the carrier sends the choices alone", async () => {
  const voice = { genderRadio: [{ value: "MALE", label: "Male" }], selectedVoiceGender: "male" };
  const faults = [{ route: "/*/preferences", body: { edit: { voice } } }];
  const app = await renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane", faults });
  await app.getByRole("button", { name: "Begin" }).click();
  await expect.element(app.getByRole("radio", { name: "Male", ...press })).toBeChecked();
  expect(app.getByRole("radiogroup").elements()).toHaveLength(1);
  for (const name of ["Next", "Save"]) await app.getByRole("button", { name, ...press }).click();
  await expect.element(app.getByRole("button", { name: "Import" })).toBeVisible();
});

it.each([{ status: 500 }, { body: "" }, { body: {} }])("offers another try after %o", async (fault) => {
  const faults = [{ route: "/*/preferences", ...fault }];
  const app = await renderScreen("PERSONAL_ASSISTANT_PREFERENCES", { customer: "jane", faults });
  const again = app.getByRole("button", { name: "Try again" });
  await expect.element(again).toBeVisible();
  await app.haveFaults();
  await again.click();
  await expect.element(app.getByRole("button", { name: "Start" })).toBeVisible();
});
