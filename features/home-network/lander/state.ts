import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config";
import { baseQuery, createQueryApi } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import type { InternetLander } from "./lander";

const internetLanderApi = createQueryApi({
  reducerPath: "internetLanderApi",
  baseQuery: baseQuery({ baseUrl: API_EXPERIENCE }),
  endpoints: (build) => ({
    getInternetLander: build.query<InternetLander, string>({
      query: (ban) => ({ url: API_ROUTES.DOMIVO.internetLander, params: { ban } }),
    }),
  }),
});

registerQueryService(internetLanderApi);

export const { useGetInternetLanderQuery } = internetLanderApi;
