import { AnalyticsManager, ContentSystem } from "@quarvel/core/analytics";
import { featureFlagsManager, getAgnosticExperimentStatusGroup } from "@quarvel/core/flags";
import { logger } from "@quarvel/core/logger";

const LOGIN_SHOWN = "myQuarvel_Native_System_Login_Display";
const ERROR_SHOWN = "myQuarvel_Native_System_Generic_Error_Display";
const LOGIN_FLOW = "LGN";

/** Once per login attempt that got as far as the sessions. */
export function sendLoginCompleteAnalyticsEvent(
  statusCode: string,
  loginId = "",
  appClientId = "",
  isSuccess = true,
) {
  const isAgnostic = featureFlagsManager.getFeatureFlag("SVC_ENABLE_AGNOSTIC");
  logger.info(`reporting common_login_submit success=${isSuccess}, status code=${statusCode}`);
  AnalyticsManager.sendRNSystemEvent({
    statusCode,
    successFlag: isSuccess ? 1 : 0,
    eventCode: isSuccess ? LOGIN_SHOWN : ERROR_SHOWN,
    optionalData: {
      "page.pageInfo.flowCode": LOGIN_FLOW,
      "page.attributes.loginAppClientId": appClientId,
      "user.login.id": loginId,
      "user.isAgnostic": isAgnostic,
    },
  });
  sendABTestingAgnosticImpression();
}

/** The back end refused to open a session. */
export function sendSessionFailedAnalyticsEvent(statusCode: string) {
  AnalyticsManager.sendRNSystemEvent({
    statusCode,
    successFlag: 0,
    eventCode: ERROR_SHOWN,
    optionalData: { "page.pageInfo.flowCode": LOGIN_FLOW },
  });
}

export function sendAutomaticLogoutAnalyticsEvent() {
  AnalyticsManager.sendRNImpression({
    slotOrder: 0,
    componentOrder: 0,
    componentName: "Toast Messages",
    contentSystem: ContentSystem.STATIC,
    contentFriendlyName: "AutomaticLogout",
  });
}

/** Puts the customer into their group of the product-page experiment. The names stay the same after a failure. */
function sendABTestingAgnosticImpression() {
  AnalyticsManager.sendRNImpression({
    slotOrder: 0,
    componentOrder: 0,
    componentName: "LoginSuccess",
    contentSystem: ContentSystem.STATIC,
    contentFriendlyName: "UserLoggedIn",
    optionalData: {
      abTreatmentName: getAgnosticExperimentStatusGroup(),
      abTestId: "Agnostic_test_1",
      abCampaignName: "Agnostic_AB_test",
      abSystem: "TAMREL",
      abTestEvent: "ABTestSplit",
    },
  });
}
