/*
 * Shows a notice with a single button to Spanish-speaking customers in the first run. There is no
 * answer to keep: the press is reported, and the next page due takes over.
 */
import { SetupFlowScreenName } from "../names";
import { goToNextScreen } from "../nextScreen";
import { translate } from "../texts";
import { spanishWarningModel } from "./pageModels";
import type { SetupPageScreenProps } from "./pageProps";
import { SetupPage } from "./SetupPage";
import { sendLinkClickAnalytics } from "./setupAnalytics";

/** Prepares customers who read Spanish for the English pages of the web site. */
export function SpanishWarningPage({ navigation }: SetupPageScreenProps) {
  const label = translate("spanishWarning.continue");
  return (
    <SetupPage
      pictogram="Internet"
      title={translate("spanishWarning.title")}
      message={translate("spanishWarning.message")}
      model={spanishWarningModel}
      primary={{
        label,
        // Being async, it gives SetupPage a promise that settles after the navigation, and the
        // button stays blocked until then.
        onPress: async () => {
          sendLinkClickAnalytics(label, spanishWarningModel());
          await goToNextScreen(navigation, SetupFlowScreenName.SPANISH_WARNING_PAGE);
        },
      }}
    />
  );
}
