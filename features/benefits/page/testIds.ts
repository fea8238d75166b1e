/*
 * Builds the test ids for parts of the benefits cards in one place, each from the card's name, a
 * component and an element.
 */
import { getGeneratedTestID as id } from "@quarvel/core/utils/pure";
import { KindrelBenefitsCardNames } from "./names";

const { TOP_SECTION_IMAGE_CARD, TITLE_CARD, MEMBERSHIP_PERKS_CARD, BENEFITS_APPLIED_TO_CARD } =
  KindrelBenefitsCardNames;

/**
 * The ids are made once, when the module loads. Component and element are plain strings, so
 * renaming a component in the code leaves its id as it was.
 */
export const kindrelBenefitsPageTestsIds = {
  TOP_SECTION_IMAGE_CARD: { image: id(TOP_SECTION_IMAGE_CARD, "KindrelBenefitsTopImageCard", "Image") },
  TITLE_CARD: {
    icon: id(TITLE_CARD, "KindrelBenefitsTitleCard", "MyQuarvelIconByName"),
    friendlyName: id(TITLE_CARD, "KindrelBenefitsTitleCard", "Text"),
  },
  MEMBERSHIP_PERKS_CARD: {
    termAndConditionTitle: id(MEMBERSHIP_PERKS_CARD, "KindrelBenefitsMembershipPerksCard", "SeeMoreText"),
    termAndConditionModal: id(MEMBERSHIP_PERKS_CARD, "KindrelBenefitsMembershipPerksTerm", "Modal"),
    gotItButton: id(MEMBERSHIP_PERKS_CARD, "KindrelBenefitsMembershipPerksTerm", "Button"),
  },
  BENEFITS_APPLIED_TO_CARD: { image: id(BENEFITS_APPLIED_TO_CARD, "KindrelBenefitsAppliedToItem", "Image") },
};
