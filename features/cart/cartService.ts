import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { network } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";

const TIMEOUT_MS = 10_000;

/** What one line, account or address gets. */
export interface CartLine {
  losgId: string;
  /** The products that it holds. */
  skuIds: string[];
}

export interface CartMetaData {
  itemsCount: number;
  lines?: CartLine[];
  /** Below the site's base URL. */
  cartSummaryPageURL: string;
}

export async function getCartMetaData(): Promise<ServiceResult<CartMetaData>> {
  const [error, answer] = await until(
    network.sendRequest<Partial<CartMetaData> | undefined>(
      appConfig.brenlowBaseUrl,
      API_ROUTES.CART.azureCartMetaData,
      {
        timeout: TIMEOUT_MS,
      },
    ),
  );
  if (error) return [error, undefined];
  const { itemsCount, lines, cartSummaryPageURL } = answer.payload ?? {};
  if (typeof itemsCount !== "number") return [new Error("The cart's answer has no count"), undefined];
  return [undefined, { itemsCount, lines, cartSummaryPageURL: cartSummaryPageURL ?? "" }];
}
