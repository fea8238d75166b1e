/*
 * Offers to view, create or add to a profile for the line that viewOf finds. The actions carry
 * only the click to report, without a target of their own.
 */
import type { ProfileCardData } from "@quarvel/features/home-network/profiles";
import type { Card } from "../../frame/pages";
import { viewOf } from "../device-hub/view";
import { linkClick } from "../services/reports";

const action = (linkName: string, path: string) => ({
  analytics: { linkClick: linkClick(linkName, `/myquarvelapp/virtual/support/${path}`) },
});

const card: Card = (call) => {
  const { line, state, say } = viewOf(call);
  // The card appears for an active line only; every other state leaves it out.
  if (state !== "active") return undefined;
  const data: ProfileCardData = {
    eyebrow: say("Profile", "Perfil"),
    ctn: line.ctn,
    addProfile: action("Add to profile", "adddeviceprofile/modal"),
    viewProfile: action("View profile", "profilesummary"),
    createProfile: action("Create a new profile", "createprofile/modal"),
  };
  return { data };
};

export default card;
