/*
 * Registers the trial cards by name with two card engines, each with a function that imports the
 * card's code when called. Some cards go to both engines whatever the version; the rest depend on
 * a flag that init reads once, so a later change of the flag does not swap cards already
 * registered.
 */
import { TrialCardName as Card } from "@quarvel/features/trial/names";
import { isTryQuarvelV2Enabled } from "@quarvel/features/trial/state";
import { SlimCardSkeleton } from "@quarvel/frame/pages/card-factory/placeholders";
import { register } from "@quarvel/frame/register";

type LoadCard = Parameters<typeof register.skeletonCard>[1];

/**
 * The slim skeleton is the placeholder for every card of this engine here.
 */
const registerOlder = (name: string, load: LoadCard) => register.skeletonCard(name, load, SlimCardSkeleton);

/** The older dashboard draws its cards in one engine, the newer one in the other. */
function registerInBoth(name: string, load: LoadCard): void {
  registerOlder(name, load);
  register.pageBuilderCard(name, load);
}

/**
 * The main card goes to both engines, so the skeleton engine draws its V2 as well; the other four
 * are known to the page builder alone.
 */
function registerNewerCards(): void {
  registerInBoth(Card.MAIN, () => import("./newer/MainTrialCardV2"));
  register.pageBuilderCard(Card.HOW_TO, () => import("./newer/TryQuarvelHowToCardV2"));
  register.pageBuilderCard(Card.SECURITY, () => import("./newer/TryQuarvelSecurityCardV2"));
  register.pageBuilderCard(Card.BYOD, () => import("./cards/TryQuarvelBYODCard"));
  register.pageBuilderCard(Card.FAQ, () => import("./newer/FaqCardV2"));
}

/**
 * None of these reach the page builder. The BYOD card is the same component that the newer set
 * loads.
 */
function registerOlderCards(): void {
  registerOlder(Card.MAIN, () => import("./older/MainTrialCard"));
  registerOlder(Card.HOW_TO, () => import("./older/TryQuarvelHowToCard"));
  registerOlder(Card.SECURITY, () => import("./older/TryQuarvelSecurityCard"));
  registerOlder(Card.BYOD, () => import("./cards/TryQuarvelBYODCard"));
  registerOlder(Card.FAQ, () => import("./older/FaqCard"));
}

export const trialDashboardModule = {
  init() {
    registerInBoth(Card.USAGE, () => import("./cards/TryQuarvelUsageCard"));
    registerInBoth(Card.LICENSE_AGREEMENT, () => import("./cards/TryQuarvelLicenseAgreementCard"));
    registerInBoth(Card.TIPS, () => import("./cards/TryQuarvelTipsCard"));
    if (isTryQuarvelV2Enabled()) registerNewerCards();
    else registerOlderCards();
    registerInBoth(Card.INVITE_OTHERS, () => import("./cards/TryQuarvelInviteOthersCard"));
    registerInBoth(Card.SEE_PLAN, () => import("./cards/TryQuarvelSeePlanCard"));
  },
};
