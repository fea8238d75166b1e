/*
 * Defines the two network queries of the answer blocks on one base address, registers them with
 * the store and exports their hooks.
 */
import { appConfig } from "@quarvel/core/config";
import { ASSISTANT_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import { BILL_PDF_TIMEOUT_MS } from "@quarvel/features/payments/model";
import type { BillPdf, ModalRecord } from "./records";

const assistantBlocksApi = createQueryApi({
  reducerPath: "assistantBlocksApi",
  baseQuery: baseQuery({ baseUrl: appConfig.brenlowBaseUrl }),
  endpoints: (build) => ({
    billPdf: build.query<BillPdf, string>({
      // The bill id travels in the body of a POST, not in the address, and the request has a time
      // limit of its own.
      query: (billId) => ({
        url: ASSISTANT_ROUTES.billPdf,
        method: RequestMethod.POST,
        body: { billId },
        timeout: BILL_PDF_TIMEOUT_MS,
        retryCount: 1,
      }),
    }),
    /** A link's `apiUrl` is the name of a modal; no answer can make the app call another route. */
    modal: build.query<ModalRecord, string>({
      query: (apiUrl) => ({ url: ASSISTANT_ROUTES.modal, params: { apiUrl } }),
    }),
  }),
});

// Runs when the module is first imported, so whoever imports a hook from here has also registered
// the service behind it.
registerQueryService(assistantBlocksApi);

export const { useBillPdfQuery, useModalQuery } = assistantBlocksApi;
