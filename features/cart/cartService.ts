import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";

const TIMEOUT_MS = 10_000;

export interface CartMetaData {
  itemsCount: number;
  /** Below the site's base URL. */
  cartSummaryPageURL: string;
}

export async function getCartMetaData(): Promise<ServiceResult<CartMetaData>> {
  const [error, answer] = await until(
    network.sendRequest<CartMetaData>(appConfig.brenlowBaseUrl, API_ROUTES.CART.azureCartMetaData, {
      timeout: TIMEOUT_MS,
    }),
  );
  return error ? [error, undefined] : [undefined, answer.payload];
}
