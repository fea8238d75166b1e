import { AnalyticsManager, type FormResponse, focusBan, LinkPosition } from "@quarvel/core/analytics";
import type { TrialCta } from "@quarvel/features/trial/names";
import { loginModule } from "@quarvel/frame/login/module";

/** What is told of a form once it is sent. Made anew for each visit: it names the customer. */
export function createFormReport() {
  const formResponse: FormResponse = {
    linkDestinationUrl: "",
    linkName: "continue",
    linkPosition: LinkPosition.BODY,
    statusCode: "0",
    successFlag: 1,
    eventCode: "myQuarvel_Native_TryQuarvel_CreateProfile_Submit",
  };
  return {
    /** Whether suggestions came, were shown, and one of them was taken. */
    setAnalyticsAutocompleteAddress(
      isSuccess: boolean,
      addressSelectionFlag: number,
      addressSuggestionFlag: number,
    ) {
      const ban = loginModule.getLoggedInBan();
      formResponse.statusCode = isSuccess ? "0" : "-1";
      formResponse.successFlag = isSuccess ? 1 : 0;
      formResponse.optionalData = {
        ...(ban && { [focusBan]: ban }),
        addressSelectionFlag,
        addressSuggestionFlag,
      };
    },
    send(continueCta: TrialCta | undefined) {
      const click = continueCta?.analyticsLinkClick;
      if (!click) return;
      AnalyticsManager.sendRNFormResponse({
        ...formResponse,
        linkDestinationUrl: click.linkDestinationUrl ?? "",
        linkName: click.linkName?.toLowerCase() ?? "",
      });
    },
  };
}
