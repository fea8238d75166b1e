/*
 * Requests the support labels and reports the outcome to the store with a single dispatch, either
 * the new labels or an error code.
 */
import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { getErrorCode, network, servicePath } from "@quarvel/core/network";
import type { AppDispatch } from "@quarvel/core/store";
import { isRecord, until } from "@quarvel/core/utils/pure";
import { setSupportLabelsData, setSupportLabelsError } from "./state";
import type { SupportLabels } from "./supportLabels";

/** Fetches the texts of the support, home-network, speed-test and usage screens. A failure keeps those at hand. */
export const fetchSuppportLabelsData = () => async (dispatch: AppDispatch) => {
  const path = servicePath(API_ROUTES.SUPPORT.labels);
  const [error, answer] = await until(network.sendRequest<SupportLabels>(appConfig.brenlowBaseUrl, path));
  // A request can succeed without an object as its payload. That counts as a failure too, since
  // storing it would overwrite good labels; `getErrorCode` may then be called without an error.
  if (error || !isRecord(answer.payload)) {
    const code = getErrorCode(error, "SUPPORT_LABELS");
    logger.error("fetchSuppportLabelsData failed", code);
    dispatch(setSupportLabelsError(code));
    return;
  }
  dispatch(setSupportLabelsData(answer.payload));
};
