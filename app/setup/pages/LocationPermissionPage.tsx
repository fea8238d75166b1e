/*
 * Explains the use of the location and offers two ways on, both of which end in leave. Only the
 * primary button brings up the system's question first. SetupPage draws the page and blocks its
 * buttons until the promise of the pressed one settles.
 */
import { logger } from "@quarvel/core/logger";
import { requestGeoLocationPermissions } from "@quarvel/frame/prompts/permissions";
import { SetupFlowScreenName } from "../names";
import { goToNextScreen } from "../nextScreen";
import { translate } from "../texts";
import { locationsModel } from "./pageModels";
import type { SetupPageScreenProps } from "./pageProps";
import { SetupPage } from "./SetupPage";
import { sendLinkClickAnalytics, sendLocationPermissionRequestResultAnalytics } from "./setupAnalytics";
import { testIds } from "./testIds";

/** Says what the location is for before the system asks for it. */
export function LocationPermissionPage({ navigation }: SetupPageScreenProps) {
  // The promise is returned so that the buttons stay blocked until the next page is found. The
  // search starts behind this page, so a refusal does not bring it back.
  const leave = (label: string) => {
    sendLinkClickAnalytics(label, locationsModel());
    return goToNextScreen(navigation, SetupFlowScreenName.LOCATION_PERMISSION);
  };
  const [share, notNow] = [translate("locationPage.share"), translate("locationPage.notNow")];

  async function ask() {
    try {
      sendLocationPermissionRequestResultAnalytics(await requestGeoLocationPermissions());
    } catch (error) {
      logger.error("The location permission could not be asked for", error);
    }
    // Stands after the try, so that granting, refusing and a failed request all lead on.
    await leave(share);
  }

  return (
    <SetupPage
      pictogram="PinpointArea"
      title={translate("locationPage.title")}
      message={translate("locationPage.message")}
      model={locationsModel}
      primary={{ label: share, testID: testIds.acceptShareLocationTestId, onPress: ask }}
      secondary={{ label: notNow, onPress: () => leave(notNow) }}
    />
  );
}
