import { wordsOver } from "@quarvel/core/i18n";
import { omitProperties } from "@quarvel/core/utils/pure";
import type {
  RegistrationField,
  RegistrationFormConfig,
  TrialFeed,
  TrialPage,
} from "@quarvel/features/trial/names";

/** The older service's tutorial is a chain: its first page holds the next one, and so on. */
export type TutorialPage = TrialPage & { nextStep?: TutorialPage; prevStep?: unknown };

type Sections = Omit<TrialFeed, "tutorial">;

export type SentFeed = { [Name in keyof Sections]?: Partial<Sections[Name]> } & {
  tutorial?: Partial<TrialFeed["tutorial"]> | TutorialPage;
};

/** Nobody reads a longer one, and a circle has no end. */
const MOST_STEPS = 20;

function chainFrom(page: TutorialPage | undefined): TrialPage[] {
  const pages: TrialPage[] = [];
  for (let next = page; next && pages.length < MOST_STEPS; next = next.nextStep)
    pages.push(omitProperties(next, ["nextStep", "prevStep"]));
  return pages;
}

function tutorialOver(own: TrialFeed["tutorial"], sent: SentFeed["tutorial"] = {}): TrialFeed["tutorial"] {
  const [intro, ...chain] = "nextStep" in sent ? chainFrom(sent) : [];
  const { steps = chain } = "steps" in sent ? sent : {};
  return {
    ...wordsOver(own, intro ? { intro } : sent),
    steps:
      steps.length > 0
        ? steps.map((step, index) => wordsOver(frameOf(own.steps, index, index === steps.length - 1), step))
        : own.steps,
  };
}

/** A step's buttons and report; its words and its picture belong together. Only the last one installs the eSIM. */
function frameOf(steps: TrialPage[], index: number, isLast: boolean): TrialPage {
  const { continueCta, backCta } = steps.at(isLast ? -1 : 0) ?? {};
  return { continueCta, backCta, analyticsPageLoad: steps[index]?.analyticsPageLoad } as TrialPage;
}

/** Fields are known by their ids: how one is checked and called need not be said again. */
function formOver(own: RegistrationFormConfig, { sections }: RegistrationFormConfig): RegistrationFormConfig {
  const known = own.sections.flatMap(({ fields }) => fields);
  const whole = (field: RegistrationField) =>
    wordsOver(known.find(({ fieldId }) => fieldId === field.fieldId) ?? field, field);
  return { sections: sections.map((section) => ({ ...section, fields: section.fields?.map(whole) ?? [] })) };
}

/** What the trial service says of each page, laid over our own words for it, down to fields and buttons. */
export function overBuiltIn(own: TrialFeed, { tutorial, ...sent }: SentFeed = {}): TrialFeed {
  const feed = wordsOver(own, sent);
  const { registrationPage } = feed;
  const formConfig = formOver(own.registrationPage.formConfig, registrationPage.formConfig);
  return {
    ...feed,
    registrationPage: { ...registrationPage, formConfig },
    tutorial: tutorialOver(own.tutorial, tutorial),
  };
}
