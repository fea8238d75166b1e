import { QUERY_API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";

const { baseUrl, checkAvailability } = QUERY_API_ROUTES.CHECK_AVAILABILITY_MODAL;

/** Its words, where the server sends some. */
export interface CheckAvailabilityPageData {
  title?: string;
  subtitle?: string;
  buttonLabel?: string;
  legal?: string;
}

const checkAvailabilityPageApi = createQueryApi({
  reducerPath: "checkAvailabilityPageApi",
  baseQuery: baseQuery({ baseUrl }),
  endpoints: (build) => ({
    getCheckAvailabilityPageData: build.query<CheckAvailabilityPageData, void>({
      query: () => checkAvailability,
    }),
  }),
});

registerQueryService(checkAvailabilityPageApi);

export const { useGetCheckAvailabilityPageDataQuery } = checkAvailabilityPageApi;
