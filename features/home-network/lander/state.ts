import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { getAppDispatch, registerQueryService } from "@quarvel/core/store";
import { realTimeUpdateService, UpdateTriggers } from "@quarvel/frame/pages/real-time-updates";
import type { InternetLander } from "./lander";

const internetLanderApi = createQueryApi({
  reducerPath: "internetLanderApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  tagTypes: ["lander"],
  endpoints: (build) => ({
    getInternetLander: build.query<InternetLander, string>({
      query: (ban) => ({ url: API_ROUTES.DOMIVO.internetLander, params: { ban } }),
      providesTags: ["lander"],
    }),
  }),
});

registerQueryService(internetLanderApi);

// A home that has just been installed has other cards.
realTimeUpdateService.subscribeToInvokeRefresh((trigger) => {
  if (trigger !== UpdateTriggers.ACCOUNT_STATUS_CHANGED_EVENT) return;
  getAppDispatch()(internetLanderApi.util.invalidateTags(["lander"]));
});

export const { useGetInternetLanderQuery } = internetLanderApi;
