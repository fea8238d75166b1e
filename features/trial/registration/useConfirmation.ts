/*
 * Joins two pages' content: the confirmation page gives the buttons and their analytics, the
 * registration page the form's configuration by which the entered values become lines. Confirming
 * reports the click, starts the activation without awaiting it and moves on to the screen that the
 * caller named; changing goes back.
 */
import { activateTrial, useTrialPage } from "@quarvel/features/trial/activation";
import type { RegistrationValues } from "@quarvel/features/trial/names";
import { rootNavigation } from "@quarvel/frame/navigation/root";
import { reportClick, usePageLoad } from "@quarvel/frame/pages/plain-page";
import { getAddressSectionsValues, getInfosSectionsValues } from "./confirmationLines";
import { requestOf } from "./formRules";

type NextScreen = "TryQuarvelTutorial" | "TryQuarvelTutorialIntro";

/** What both generations' confirmations show and do. */
export function useConfirmation(userDetails: RegistrationValues, nextScreen: NextScreen) {
  const page = useTrialPage("confirmRegistrationPage");
  // Either page can be undefined; the line builders then get an undefined configuration, and the
  // optional chains below pass on undefined analytics.
  const config = useTrialPage("registrationPage")?.formConfig;
  usePageLoad(page?.analyticsPageLoad);
  return {
    page,
    contactLines: getInfosSectionsValues(config, userDetails),
    addressLines: getAddressSectionsValues(config, userDetails),
    /** Nobody waits for the registration here: what comes of it shows at the installation. */
    confirm() {
      reportClick(page?.continueCta?.analyticsLinkClick);
      void activateTrial(requestOf(userDetails), page?.formResponse);
      rootNavigation.navigate(nextScreen);
    },
    change() {
      rootNavigation.goBack({ linkClickData: page?.backCta?.analyticsLinkClick });
    },
  };
}
