import { featureFlagsManager } from "@quarvel/core/flags";
import { translate } from "@quarvel/core/i18n";
import { getErrorStatus, isClientErrorStatusCode } from "@quarvel/core/utils/pure";
import {
  getNetworkErrorToastIconType,
  type NetworkErrorToast,
  type ToastFunctions,
  ToastIconType,
  type ToastRecord,
} from "@quarvel/ui/library/toast-model";

const isNewerLook = () => featureFlagsManager.getFeatureFlag("SVC_ZIDARUDU_TOAST");

/** The ways to show a toast, all by showing one record. */
export function toastFunctionsOf(show: (toast: ToastRecord) => void): ToastFunctions {
  return {
    genericShowToast: show,
    showToastWithButton: show,
    showToastGeneralMessage: show,
    showToastGeneralError: () =>
      show({
        title: translate("errorMessage.text"),
        text: translate("errorMessage.subText"),
        iconType: getNetworkErrorToastIconType(false, isNewerLook()),
      }),
    showToastSuccess: (toast) => show({ ...toast, iconType: ToastIconType.SUCCESS }),
    showToastInfoWithAction: (toast) => show({ ...toast, iconType: ToastIconType.INFO }),
    showToastNetworkError: (request) => show(networkErrorToast(request, isNewerLook())),
  };
}

/** Only what was not the customer's fault can be tried again. */
export function networkErrorToast(request: NetworkErrorToast, isNewer: boolean): ToastRecord {
  const { error, errorLabels, shouldRetry, actionData, toastCustomTimeout, showCloseButton } = request;
  const isClientError = isClientErrorStatusCode(getErrorStatus(error));
  const toast = {
    iconType: getNetworkErrorToastIconType(isClientError, isNewer),
    toastCustomTimeout,
    showCloseButton,
  };
  if (isClientError) return { ...toast, title: errorLabels.errorTitle, text: errorLabels.errorText };
  return {
    ...toast,
    title: errorLabels.warningTitle,
    text: errorLabels.warningText,
    ...(shouldRetry && actionData?.action ? actionData : {}),
  };
}
