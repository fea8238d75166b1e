import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";

const { baseUrl, eligibility, spoEnhanced } = QUERY_API_ROUTES.AGNOSTIC_ELIGIBILITY;

/** Whether and where the customer can go on in the app. */
export interface EligibilityAnswer {
  /** Exactly false: the link belongs to the site. */
  isHandled?: boolean;
  /** The place in the app, or a page of the site. */
  url?: string;
  /** False: the address is a page of the site. */
  isEligibleForAgnosticNativeFlow?: boolean;
  /** What the product page is opened with. */
  contextParams?: Record<string, unknown>;
}

export const agnosticApiService = createQueryApi({
  reducerPath: "agnosticApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getAgnosticEligibility: build.mutation<EligibilityAnswer, Record<string, unknown>>({
      query: (body) => ({ url: eligibility, method: RequestMethod.POST, body, retryCount: 1 }),
    }),
    getSpoEnhancedAgnosticEligibility: build.mutation<EligibilityAnswer, { pdpWebUrl: string }>({
      query: (body) => ({ url: spoEnhanced, method: RequestMethod.POST, body, retryCount: 1 }),
    }),
  }),
});

registerQueryService(agnosticApiService);
