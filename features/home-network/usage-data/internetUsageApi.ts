import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, type QueryMeta } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import { Tempo } from "@quarvel/core/utils/pure";
import type { BillingUsageData, ForAccount, HourlyInternetUsage, Last31DaysInternetUsage } from "./answers";
import { readFigures } from "./last31Days";

/** Every view asks for as many, so that a home's hours are fetched once. */
const DAYS_OF_HOURS = 7;
const KEPT_FOR_SECONDS = 5 * 60;

const forAccount = <Answer>(answer: Answer, accountNumber: string, meta?: QueryMeta) =>
  ({ ...answer, accountNumber, statusCode: meta?.statusCode }) as ForAccount<Answer>;

/** One cache for all that shows a home's usage, by account. */
export const internetUsageApi = createQueryApi({
  reducerPath: "internetUsageApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  tagTypes: ["devices"],
  keepUnusedDataFor: KEPT_FOR_SECONDS,
  refetchOnMountOrArgChange: KEPT_FOR_SECONDS,
  endpoints: (build) => ({
    getHourlyInternetDataUsage: build.query<ForAccount<HourlyInternetUsage>, { ban: string; days?: 1 | 7 }>({
      query: ({ ban, days = DAYS_OF_HOURS }) => ({ url: API_ROUTES.DOMIVO.dataUsage, params: { ban, days } }),
      serializeQueryArgs: ({ queryArgs: { ban, days = DAYS_OF_HOURS } }) => ({ ban, days }),
      transformResponse: (answer: HourlyInternetUsage, meta, { ban }) => forAccount(answer, ban, meta),
      extraOptions: { field: "dataUsage" },
      // A crowded home's week has tens of thousands of records, and an answer is always read whole.
      structuralSharing: false,
      providesTags: ["devices"],
    }),
    getLast31DaysInternetDataUsage: build.query<
      ForAccount<Last31DaysInternetUsage>,
      { accountNumber: string }
    >({
      query: ({ accountNumber }) => ({ url: API_ROUTES.USAGE.internetUsage, params: { ban: accountNumber } }),
      transformResponse: (answer: Last31DaysInternetUsage, meta, { accountNumber }) => {
        readFigures(answer);
        const currentStartDate = Tempo.timeOf(answer.currentStartDate) || undefined;
        return forAccount({ ...answer, currentStartDate }, accountNumber, meta);
      },
      extraOptions: { field: "graph" },
      providesTags: ["devices"],
    }),
    getInternetBillingData: build.query<ForAccount<BillingUsageData>, { ban: string }>({
      query: ({ ban }) => ({ url: API_ROUTES.DOMIVO.billingData, params: { ban } }),
      transformResponse: (answer: BillingUsageData, meta, { ban }) => {
        const billingCycleData = answer.billingCycleData?.map((cycle) => ({
          ...cycle,
          timestamp: Tempo.timeOf(cycle.timestamp),
        }));
        return forAccount({ ...answer, billingCycleData }, ban, meta);
      },
    }),
  }),
});

registerQueryService(internetUsageApi);

/** After a change of what the answers say of devices: names, kinds, groups. What is on screen stays meanwhile. */
export const refreshInternetUsage = () => internetUsageApi.util.invalidateTags(["devices"]);

export const {
  useGetHourlyInternetDataUsageQuery,
  useGetInternetBillingDataQuery,
  useGetLast31DaysInternetDataUsageQuery,
} = internetUsageApi;
