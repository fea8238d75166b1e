/*
 * Leads from a line to the details of its plan, with the plan's name as title. The action names
 * only the screen; the account and line numbers travel beside it, in ban and navParams.
 */
import type { AssociatedPlanCardProps } from "@quarvel/features/home-network/cards";
import type { Card } from "../../frame/pages";
import { viewOf } from "../device-hub/view";
import { linkClick } from "../services/reports";

const card: Card = (call) => {
  const { line, say } = viewOf(call);
  const data: AssociatedPlanCardProps = {
    eyebrow: "Plan",
    title: line.plan.name[call.language],
    text: say("See what it includes", "Mira lo que incluye"),
    action: {
      screen: "wirelessPlanDetailsPage",
      analytics: { linkClick: linkClick("Plan", "/myquarvelapp/virtual/devicehub/plandetails") },
    },
    ban: line.ban,
    navParams: { lineNumber: line.ctn },
  };
  return { data };
};

export default card;
