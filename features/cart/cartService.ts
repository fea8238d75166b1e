import { API_ROUTES } from "@quarvel/core/config";
import { ask } from "@quarvel/core/network";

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
  cartSummaryPageURL?: string;
}

export const getCartMetaData = () =>
  ask<CartMetaData>(
    API_ROUTES.CART.azureCartMetaData,
    { timeout: TIMEOUT_MS },
    ({ itemsCount }) => typeof itemsCount === "number",
  );
