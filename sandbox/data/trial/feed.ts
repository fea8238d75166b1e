import { trialContents } from "@quarvel/features/trial/contents";
import type { TrialFeed } from "@quarvel/features/trial/names";
import type { GuestCall } from "../../frame/routes";
import { trialPictureUrl } from "./pictures";

const ITEM_PICTURES = ["phone", "welcome", "details", "networks"] as const;
const STEP_PICTURES = ["wifi", "add", "data"] as const;

/** The app's own words, with pictures. */
export function trialFeed(call: GuestCall, isNewer: boolean): TrialFeed {
  const feed = trialContents({ isSpanish: call.language === "es", isNewer });
  const { tutorial, checkEligibilityPage, startTrialPage } = feed;
  const picture = (name: Parameters<typeof trialPictureUrl>[1]) => trialPictureUrl(call, name);
  return {
    ...feed,
    startTrialPage: { ...startTrialPage, image: picture("start") },
    checkEligibilityPage: {
      ...checkEligibilityPage,
      items: checkEligibilityPage.items.map((item, index) => ({
        ...item,
        image: picture(ITEM_PICTURES[index] ?? "phone"),
      })),
    },
    tutorial: {
      ...tutorial,
      intro: { ...tutorial.intro, image: picture("start") },
      steps: tutorial.steps.map((step, index) => ({
        ...step,
        image: picture(STEP_PICTURES[index] ?? "add"),
      })),
      pause: { ...tutorial.pause, image: picture("add") },
    },
  };
}
