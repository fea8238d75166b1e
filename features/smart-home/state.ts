import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { withConfirmed } from "@quarvel/core/sending";
import { type RootState, registerQueryService, useAppSelector } from "@quarvel/core/store";
import { selectAccountInfo, selectSelectedBan } from "@quarvel/features/home-network/household";
import type { Automation, LiveMotion, MotionEvent, SmartHome } from "./smartHome";

const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;

export interface Automations {
  automations: Automation[];
}

export const readingOfSmartHome = (ban: string) => `smart home ${ban}`;
export const readingOfRules = (ban: string) => `rules ${ban}`;

export const tessalyApi = createQueryApi({
  reducerPath: "tessalyApi",
  baseQuery: baseQuery({ baseUrl }),
  tagTypes: ["home"],
  // The home goes on living while nobody looks: each screen asks anew, and shows the last answer meanwhile.
  refetchOnMountOrArgChange: true,
  endpoints: (build) => ({
    getSmartHome: build.query<SmartHome, string>({
      query: (ban) => ({ url: routes.home, params: { ban } }),
      extraOptions: { field: "state" },
      transformResponse: (home: SmartHome, _meta, ban) => withConfirmed(readingOfSmartHome(ban), home),
      providesTags: ["home"],
    }),
    getMotionHistory: build.query<{ events: MotionEvent[] }, string>({
      query: (ban) => ({ url: routes.motionHistory, params: { ban } }),
      extraOptions: { list: "events" },
      providesTags: ["home"],
    }),
    getLiveMotion: build.query<LiveMotion, { ban: string; macId: string }>({
      query: (params) => ({ url: routes.liveMotion, params }),
      extraOptions: { list: "levels" },
      keepUnusedDataFor: 0,
    }),
    getHomeAutomations: build.query<Automations, string>({
      query: (ban) => ({ url: routes.automations, params: { ban } }),
      extraOptions: { list: "automations" },
      transformResponse: (rules: Automations, _meta, ban) => withConfirmed(readingOfRules(ban), rules),
      providesTags: ["home"],
    }),
  }),
});

registerQueryService(tessalyApi);

const { getHomeAutomations, getSmartHome } = tessalyApi.endpoints;

/** As they came last. */
export const selectSmartHome = (state: RootState, ban: string) =>
  getSmartHome.select(ban)(state as never).data;
export const selectAutomations = (state: RootState, ban: string) =>
  getHomeAutomations.select(ban)(state as never).data?.automations;

export const {
  useGetHomeAutomationsQuery,
  useGetLiveMotionQuery,
  useGetMotionHistoryQuery,
  useGetSmartHomeQuery,
} = tessalyApi;

export const useHomeBan = (): string =>
  useAppSelector((state) => selectSelectedBan(state) || selectAccountInfo(state).internetAccountBan);
