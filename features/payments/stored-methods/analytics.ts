import {
  AnalyticsManager,
  FlowCodeValues,
  FriendlyName,
  LineOfBusiness,
  LinkPosition,
  type OptionalData,
  PageFunctionValues,
  PageName,
  PageUrl,
} from "@quarvel/core/analytics";
import { outcomeOf } from "@quarvel/features/payments/analytics";
import { PaymentStatus } from "@quarvel/features/payments/model";
import { PaymentRefusal } from "@quarvel/features/payments/service";

export const STORED_METHODS_URL = PageUrl[PageName.STORED_PAYMENT_METHODS];

export const reportStoredMethodsPage = (): void =>
  AnalyticsManager.sendRNPageLoad({
    friendlyPageName: FriendlyName[PageName.STORED_PAYMENT_METHODS],
    locationUrl: STORED_METHODS_URL,
    pageFunction: PageFunctionValues.SERVICE,
    flowCode: FlowCodeValues.PMT,
    lineOfBusiness: LineOfBusiness.WIRELESS,
  });

const reportChange =
  (eventCode: string, codeOf?: (error: Error) => string | undefined) =>
  (linkName: string, error: Error | undefined, optionalData?: OptionalData) =>
    AnalyticsManager.sendRNFormResponse({
      linkDestinationUrl: STORED_METHODS_URL,
      linkName,
      linkPosition: LinkPosition.BODY,
      ...outcomeOf(error ? PaymentStatus.ERROR : PaymentStatus.SUCCESSFUL, error && codeOf?.(error)),
      eventCode,
      optionalData,
    });

export const reportDeletion = reportChange(
  "myQuarvel_PMT_MakePayment_PaymentMethod_Delete_Submit",
  (error) => (error instanceof PaymentRefusal ? error.message : undefined),
);
export const reportSave = reportChange("myQuarvel_PMT_MakePayment_PaymentMethod_Save_Submit");
