import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network, RequestMethod } from "@quarvel/core/network";
import { until } from "@quarvel/core/utils/pure";
import { loginModule } from "@quarvel/frame/login/module";

/** Tells the web-management service of an active wireless account. Nothing depends on its answer. */
export default async function announceWirelessLogin(): Promise<void> {
  const account = loginModule.findAccountByAccountTypeAndStatus("wireless", "A");
  if (!account) return;
  await until(
    network.sendRequest(appConfig.brenlowBaseUrl, API_ROUTES.WEB_MGMT.init, {
      requestMethod: RequestMethod.POST,
      bodyParams: { accountNumber: account.ban },
      retryCount: 0,
    }),
  );
}
