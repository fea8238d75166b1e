import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { baseQuery, createQueryApi, RequestMethod } from "@quarvel/core/network";
import { getAppDispatch, registerQueryService, useAppSelector } from "@quarvel/core/store";
import type { ServiceResult } from "@quarvel/core/utils/pure";
import { selectAccountInfo, selectSelectedBan } from "@quarvel/features/home-network/household";
import type { Automation, LiveMotion, MotionEvent, SmartHome, SmartHomeChanges } from "./smartHome";

const { baseUrl, ...routes } = QUERY_API_ROUTES.SMART_HOME;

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
    getHomeAutomations: build.query<{ automations: Automation[] }, string>({
      query: (ban) => ({ url: routes.automations, params: { ban } }),
      extraOptions: { list: "automations" },
      providesTags: ["home"],
    }),
    change: build.mutation<SmartHome, { route: keyof SmartHomeChanges; body: object }>({
      query: ({ route, body }) => ({ url: routes[route], method: RequestMethod.POST, body }),
      // Answers may overtake each other, and that of a change that was made may be lost.
      invalidatesTags: ["home"],
    }),
  }),
});

registerQueryService(tessalyApi);

export const {
  useGetHomeAutomationsQuery,
  useGetLiveMotionQuery,
  useGetMotionHistoryQuery,
  useGetSmartHomeQuery,
} = tessalyApi;

export const useHomeBan = (): string =>
  useAppSelector((state) => selectSelectedBan(state) || selectAccountInfo(state).internetAccountBan);

/** When it has answered, every screen already shows the home as it now is. */
export async function changeSmartHome<Route extends keyof SmartHomeChanges>(
  ban: string,
  route: Route,
  body: SmartHomeChanges[Route],
): Promise<ServiceResult<SmartHome>> {
  const dispatch = getAppDispatch();
  const { data: home } = await dispatch(
    tessalyApi.endpoints.change.initiate({ route, body: { ban, ...body } }),
  );
  if (!home?.state) return [new Error(`The smart home refused ${route}`), undefined];
  dispatch(tessalyApi.util.updateQueryData("getSmartHome", ban, () => home));
  return [undefined, home];
}
