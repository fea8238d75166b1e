/*
 * Lists everything the shown line's plan includes, in the call's language.
 */
import type { PlanDetailsData } from "@quarvel/features/wireless/plan";
import type { Card } from "../../frame/pages";
import { shownLine } from "../wireless-dashboard/linePage";
import { words } from "../wireless-dashboard/words";

const card: Card = (call) => {
  const { language } = call;
  const { plan } = shownLine(call);
  // A description is wrapped in an HTML paragraph; a feature without one gets an empty string, so
  // the field is always a string.
  return {
    title: words[language].overview.included(plan.name[language]),
    planFeatures: plan.features.map(({ title, description }) => ({
      title: title[language],
      description: description ? `<p>${description[language]}</p>` : "",
    })),
  } satisfies PlanDetailsData;
};

export default card;
