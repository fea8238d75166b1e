import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { getErrorMessage, isEmpty, type ServiceResult, TimeInMs } from "@quarvel/core/utils/pure";
import { UserType } from "@quarvel/frame/login/types";

/** Where a customer is served whom this app does not serve. It is content, so all of it may be missing. */
export interface HandOffContent {
  title?: string;
  text?: string;
  buttons?: { title?: string; url?: string }[];
}

export const isRivevur = (userType: string) => userType.toLowerCase() === UserType.RIVEVUR;

export async function getUnsupportedCustomerHandOffModalData(
  userType: string,
): Promise<ServiceResult<HandOffContent>> {
  const { libertyModalApi, vigilonModalApi } = API_ROUTES.HANDOFF_MODAL;
  const route = isRivevur(userType) ? libertyModalApi : vigilonModalApi;
  try {
    const { payload } = await network.sendRequest<HandOffContent>(appConfig.brenlowBaseUrl, route, {
      timeout: 5 * TimeInMs.SECOND,
    });
    if (isEmpty(payload)) throw new Error("AEM data is empty");
    return [undefined, payload];
  } catch (error) {
    const reason = getErrorMessage(error);
    return [new Error(`Error occurred while getting Unsupport Customer Modal data: ${reason}`), undefined];
  }
}
