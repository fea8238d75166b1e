import type { KindrelAppreciationType } from "@quarvel/features/benefits/membership";
import type { BenefitsHubData } from "./hubData";

const SPONSORSHIP_KEYS: Record<KindrelAppreciationType, string> = {
  generic: "genericSubHeader",
  teacher: "teacherSubHeader",
  healthcare: "healthcareSubHeader",
  military: "militarySubHeader",
};

const isKnown = (type: string): type is KindrelAppreciationType => Object.hasOwn(SPONSORSHIP_KEYS, type);

/** An Appreciation member is thanked by their kind; one of an unknown kind in general words. */
export function sponsorshipText({ labels, appreciationType = "", subHeader }: BenefitsHubData) {
  return labels?.[SPONSORSHIP_KEYS[isKnown(appreciationType) ? appreciationType : "generic"]] ?? subHeader;
}

/** A paragraph's own footnote mark reads "1) "; later ones refer to others and stay raised. */
export const replaceHtmlSupTag = (html: string) =>
  html.replace("<sup>", "<span>").replace("</sup>", ") </span>");
