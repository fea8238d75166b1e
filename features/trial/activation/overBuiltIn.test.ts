import { trialContents } from "@quarvel/features/trial/contents";
import { expect, it } from "vitest";
import { overBuiltIn } from "./overBuiltIn";

const own = trialContents({ isSpanish: false, isNewer: true, days: 30 });
const [next, install] = [0, -1].map((at) => own.tutorial.steps.at(at)?.continueCta?.label);

it("keeps forms, legal texts and buttons that the service says nothing of", () => {
  const feed = overBuiltIn(own, {
    registrationPage: { title: "Your details", continueCta: { label: "" } },
    successPage: { title: "Welcome" },
  });
  expect(feed.registrationPage).toEqual({ ...own.registrationPage, title: "Your details" });
  expect(feed.successPage.trialNumberData).toEqual(own.successPage.trialNumberData);
  expect(feed.confirmRegistrationPage).toEqual(own.confirmRegistrationPage);
});

it("checks an email address as one although the service names the field alone", () => {
  const fields = [{ fieldId: "emailAddress", label: "Your email" }];
  const formConfig = { sections: [{ sectionId: "contactInfo", fields }] };
  const feed = overBuiltIn(own, { registrationPage: { formConfig } });
  expect(feed.registrationPage.formConfig.sections[0]?.fields).toEqual([{ ...fields[0], type: "email" }]);
});

it.each([
  { as: "a list", tutorial: { steps: [{ title: "Add" }, { title: "Turn on" }] } },
  {
    as: "a chain",
    tutorial: { title: "Begin", nextStep: { title: "Add", prevStep: {}, nextStep: { title: "Turn on" } } },
  },
])("goes through a tutorial that comes as $as, with a word on each button", ({ tutorial }) => {
  const { steps } = overBuiltIn(own, { tutorial }).tutorial;
  expect(steps.map(({ title, continueCta }) => [title, continueCta?.label])).toEqual([
    ["Add", next],
    ["Turn on", install],
  ]);
});
