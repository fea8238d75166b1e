/*
 * Takes the words of the trial pages from `trialContents` and adds a picture address to each item
 * and step, then gives the tutorial the shape that the older or newer app reads.
 */
import type { SentFeed, TutorialPage } from "@quarvel/features/trial/activation";
import { trialContents } from "@quarvel/features/trial/contents";
import type { GuestCall } from "../../frame/routes";
import { trialPictureUrl } from "./pictures";
import { TRIAL_DAYS } from "./trials";

/**
 * Matched by position with the eligibility items, so the order counts; an item beyond the fourth
 * gets `phone` again.
 */
const ITEM_PICTURES = ["phone", "welcome", "details", "networks"] as const;
const STEP_PICTURES = ["wifi", "add", "data"] as const;

/** Pictures for the app's own words. Only the newer tutorial is a list; the older one's pages hold each other. */
export function trialFeed(call: GuestCall, isNewer: boolean): SentFeed {
  const { tutorial, checkEligibilityPage } = trialContents({
    isSpanish: call.language === "es",
    isNewer,
    days: TRIAL_DAYS,
  });
  const picture = (name: Parameters<typeof trialPictureUrl>[1]) => trialPictureUrl(call, name);
  const steps = tutorial.steps.map(({ title, subtitle }, index) => ({
    title,
    subtitle,
    image: picture(STEP_PICTURES[index] ?? "add"),
  }));
  const { title, subtitle } = tutorial.intro;
  const intro = { title, subtitle, image: picture("start") };
  return {
    startTrialPage: { image: picture("start") },
    checkEligibilityPage: {
      items: checkEligibilityPage.items.map((item, index) => ({
        ...item,
        image: picture(ITEM_PICTURES[index] ?? "phone"),
      })),
    },
    tutorial: isNewer ? { steps } : chained([intro, ...steps]),
  };
}

/**
 * Nests from the front: intro, a, b becomes intro holding a, which holds b, whose `nextStep` is
 * undefined. An empty list ends the recursion.
 */
const chained = ([first, ...rest]: TutorialPage[]): TutorialPage | undefined =>
  first && { ...first, nextStep: chained(rest) };
