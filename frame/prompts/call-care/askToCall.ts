/*
 * Gathers the words, phone number and analytics records of the call care prompt and puts them into
 * the store, which is what makes the prompt appear. It is a plain function that fetches the
 * dispatch itself, so code outside a component can call it too. The phone number is split off
 * first, so that only labels reach the lookup.
 */
import {
  FlowCodeValues,
  LineOfBusinessValues,
  LinkPosition,
  PageFunctionCategoryName,
} from "@quarvel/core/analytics";
import type { CallCareActionData } from "@quarvel/core/errors";
import { labelsOver } from "@quarvel/core/i18n";
import { getAppDispatch } from "@quarvel/core/store";
import { setCallCareData } from "./callCareSlice";
import { text } from "./texts";

const LOCATION_URL = "/myquarvelapp/virtual/support/callCare/modal";

/** Brings up the prompt for a flow that only customer care can finish. */
export function askToCall({ phoneNumber, ...labels }: CallCareActionData): void {
  const label = labelsOver(text, "callCare", labels);
  const callButtonLabel = label("callButtonLabel");
  const cancelButtonLabel = label("cancelButtonLabel");
  // Builds the click record of either button. With "8005550142" the call button reports the
  // destination "tel:8005550142", under the same label it shows.
  const click = (linkName: string, linkDestinationUrl: string) => ({
    linkName,
    linkDestinationUrl,
    linkPosition: LinkPosition.BODY,
    optionalData: { "page.location.url": LOCATION_URL },
  });
  getAppDispatch()(
    setCallCareData({
      title: label("title"),
      subtitle: label("subtitle"),
      callButtonLabel,
      cancelButtonLabel,
      phoneNumber,
      analytics: {
        pageLoad: {
          friendlyPageName: "myQuarvel Native Call Care Modal Pg",
          locationUrl: LOCATION_URL,
          pageFunction: PageFunctionCategoryName.SUPPORT,
          lineOfBusiness: LineOfBusinessValues.GENERAL,
          flowCode: FlowCodeValues.CASPERY,
        },
        callButton: click(callButtonLabel, `tel:${phoneNumber}`),
        cancelButton: click(cancelButtonLabel, ""),
      },
    }),
  );
}
