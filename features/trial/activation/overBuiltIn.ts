import { wordsOver } from "@quarvel/core/i18n";
import { omitProperties } from "@quarvel/core/utils/pure";
import type { TrialFeed, TrialPage } from "@quarvel/features/trial/names";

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
        ? steps.map((step, index) => wordsOver(buttonsOf(own.steps[index] ?? own.steps.at(-1)), step))
        : own.steps,
  };
}

const buttonsOf = ({ continueCta, backCta }: Partial<TrialPage> = {}) =>
  ({ continueCta, backCta }) as TrialPage;

/** What the trial service says of each page, laid over our own words for it, down to the buttons. */
export const overBuiltIn = (own: TrialFeed, { tutorial, ...sent }: SentFeed = {}): TrialFeed => ({
  ...wordsOver(own, sent),
  tutorial: tutorialOver(own.tutorial, tutorial),
});
