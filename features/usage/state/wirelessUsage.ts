/*
 * Fetches the usage of a wireless account and prepares what the screens show of it.
 * `useWirelessUsage` asks for the answer, and `readAnswer` derives the filters, hotspot allowances
 * and line names from it in one go. The same answer object gives the same result object, so
 * components can compare it by identity.
 */
import { appConfig } from "@quarvel/core/config";
import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { type RootState, registerQueryService } from "@quarvel/core/store";
import { selectWirelessAccount } from "@quarvel/features/support/state";
import {
  buildHotSpotAllocationMap,
  buildWirelessFilteredData,
  getLineToNameMapping,
  type WirelessUsageAnswer,
} from "@quarvel/features/usage/calculations";
import { kobrixService } from "@quarvel/frame/login/line-number";
import { useFreshInFront } from "@quarvel/frame/navigation/focus";
import { selectUsageChoices } from "./choices";
import { loadOf } from "./loadState";
import { oncePerAnswer } from "./oncePerAnswer";

/**
 * Serves twice: an answer that nobody shows is dropped after 300 seconds, and one older than that
 * is fetched again when a screen mounts.
 */
const KEPT_FOR_SECONDS = 5 * 60;

const dataUsageApi = createQueryApi({
  reducerPath: "dataUsageApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  keepUnusedDataFor: KEPT_FOR_SECONDS,
  refetchOnMountOrArgChange: KEPT_FOR_SECONDS,
  endpoints: (build) => ({
    // A POST that changes nothing, so it is cached like any other question.
    getWirelessDataUsage: build.query<WirelessUsageAnswer, { ban: string }>({
      query: (body) => ({
        url: API_ROUTES.USAGE.wirelessUsage,
        method: RequestMethod.POST,
        body,
        retryCount: 1,
      }),
      extraOptions: { list: "carousel" },
      structuralSharing: false,
    }),
  }),
});

registerQueryService(dataUsageApi);

/**
 * Results are kept by answer object. Because `structuralSharing` is off, a refetch brings a new
 * object even if its content is equal, and so it is read anew with the current day.
 */
const readAnswer = oncePerAnswer((answer: WirelessUsageAnswer, today) => {
  const { carousel = [], detailsUrl, analytics = {} } = answer;
  return {
    carousel,
    detailsUrl,
    analytics,
    filters: buildWirelessFilteredData(answer, today),
    hotspotAllocation: buildHotSpotAllocationMap(carousel),
    lineToNameMap: getLineToNameMapping(carousel),
  };
});

export type WirelessUsage = ReturnType<typeof readAnswer>;

/**
 * The choice made on the usage screens goes before the account selected in the support state.
 */
export const selectWirelessUsageBan = (state: RootState) =>
  selectUsageChoices(state).wirelessBan ?? selectWirelessAccount(state).ban;

/** The lines of a wireless account in all time ranges. Without an account nothing is asked. */
export function useWirelessUsage(ban: string) {
  const query = dataUsageApi.useGetWirelessDataUsageQuery({ ban }, { skip: !ban });
  useFreshInFront(query);
  const usage = query.currentData && readAnswer(query.currentData);
  // Without an account the state is loaded but `usage` is undefined, so callers have to check
  // both.
  return { ...loadOf(query, !ban || usage !== undefined), usage };
}

/** The number of the phone that the app runs on, if it is known. */
export const getKobrixCtn = () => (appConfig.usingMockEnv ? appConfig.mockCtn : kobrixService.ctn) || "";
