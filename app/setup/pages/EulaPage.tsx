/*
 * Shows the licence as a step of the first run. A press on its button is reported with the
 * button's words, and then the next page that is due replaces this one.
 */
import { SetupFlowScreenName } from "../names";
import { goToNextScreen } from "../nextScreen";
import { Agreement } from "./Agreement";
import { eulaModel } from "./pageModels";
import type { SetupPageScreenProps } from "./pageProps";
import { sendEulaActionEventAnalytics } from "./setupAnalytics";
import { testIds } from "./testIds";
import { usePageView } from "./usePageView";

const ACCEPTED = "myQuarvel_Native_EULA_Accept_Submit";

/** Nobody uses the app without having agreed to its licence. */
export function EulaPage({ navigation }: SetupPageScreenProps) {
  usePageView(eulaModel);

  const accept = (buttonLabel: string) => {
    sendEulaActionEventAnalytics(ACCEPTED, buttonLabel);
    // The search begins after this page, at index 1 of PAGES; from index 0 the licence, which is
    // due at all times, would come again.
    void goToNextScreen(navigation, SetupFlowScreenName.EULA_PAGE);
  };
  return <Agreement testID={testIds.acceptButtonTestId} onPress={accept} />;
}
