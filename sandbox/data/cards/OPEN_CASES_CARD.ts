/*
 * Makes one card for each support case that is not closed, in the order casesOf gives them. No
 * open case means an empty list.
 */
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { clickOf } from "../overview/wording";
import { caseState, casesOf } from "../support/cases";

const card: Card = (call) => {
  const say = speaking(call);
  return casesOf(call)
    .filter((found) => caseState(call, found) !== "closed")
    .map((found) => ({
      template: "CaseManagementTemplate",
      adb_reporting: { gbl_click: clickOf("Open case", "/myquarvelapp/virtual/casedetails") },
      data: {
        caseDetails: { caseNumber: found.caseNumber },
        icon: "case",
        eyebrow: say(`Case ${found.caseNumber}`, `Caso ${found.caseNumber}`),
        header: found.title[call.language],
        description:
          caseState(call, found) === "waitsForCustomer"
            ? say("We need something from you", "Necesitamos algo de ti")
            : say("We're working on it", "Estamos trabajando en ello"),
      },
    }));
};

export default card;
