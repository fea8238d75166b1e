import { logger } from "@quarvel/core/logger";
import {
  type AppBaseQuery,
  createQueryApi,
  isOwnHost,
  type QueryArgs,
  RequestMethod,
  uncheckedBaseQuery,
} from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";

/** What an answer must hold is the layout's business. */
const ask = uncheckedBaseQuery({ baseUrl: "" });

/** Requests carry who the customer is, and layouts write their addresses: they reach our own hosts only. */
const askOwnHosts: AppBaseQuery = (args, api, options) => {
  const url = typeof args === "string" ? args : args.url;
  if (/^https?:/i.test(url) && !isOwnHost(url)) {
    logger.error(`A layout may not send requests to ${url.split(/[?#]/)[0]}`);
    return { error: { status: "CUSTOM_ERROR", error: "Not one of our hosts" } };
  }
  return ask(args, api, options);
};

/** The query service of one layout. */
export const serverDrivrnUIApi = (reducerPath: string) =>
  createQueryApi({
    reducerPath,
    baseQuery: askOwnHosts,
    endpoints: (build) => ({
      getData: build.query<unknown, QueryArgs>({
        query: (request) => ({ ...request, method: RequestMethod.GET }),
      }),
      postData: build.mutation<unknown, QueryArgs>({
        query: (request) => ({ ...request, method: RequestMethod.POST }),
      }),
    }),
  });

export type ServerDrivenApi = ReturnType<typeof serverDrivrnUIApi>;

const services = new Map<string, ServerDrivenApi>();

/** The service in the store; a layout that is drawn again gets the one it had. */
export function getRtkHooks(reducerPath: string): ServerDrivenApi {
  const service = services.get(reducerPath) ?? serverDrivrnUIApi(reducerPath);
  services.set(reducerPath, service);
  registerQueryService(service);
  return service;
}
