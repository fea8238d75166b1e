import { API_ROUTES, appConfig } from "@quarvel/core/config";
import { createQueryApi, network, RequestMethod } from "@quarvel/core/network";
import { registerQueryService } from "@quarvel/core/store";
import { getErrorMessage, type ServiceResult, until } from "@quarvel/core/utils/pure";
import { fakeBaseQuery } from "@reduxjs/toolkit/query";
import type { BenefitsHubData } from "./hubData";

async function getBenefitsHubData(
  fanId: string,
  associatedBans: string[],
): Promise<ServiceResult<BenefitsHubData>> {
  const [error, answer] = await until(
    network.sendRequest<BenefitsHubData>(appConfig.brenlowBaseUrl, API_ROUTES.BENEFITS_HUB.benefitsV2HubUrl, {
      requestMethod: RequestMethod.POST,
      bodyParams: { fanId, associatedBans },
    }),
  );
  return error ? [error, undefined] : [undefined, answer.payload];
}

const benefitsHubApi = createQueryApi({
  reducerPath: "benefitsHubApi",
  baseQuery: fakeBaseQuery<string>(),
  // A verification goes on outside the app: a hub that is opened again starts without content.
  keepUnusedDataFor: 0,
  endpoints: (build) => ({
    getBenefitsHub: build.query<BenefitsHubData, { fanId: string; associatedBans: string[] }>({
      async queryFn({ fanId, associatedBans }) {
        const [error, hub] = await getBenefitsHubData(fanId, associatedBans);
        if (error) return { error: getErrorMessage(error) };
        return hub?.title ? { data: hub } : { error: "The answer holds no membership" };
      },
    }),
  }),
});

registerQueryService(benefitsHubApi);

export const { useGetBenefitsHubQuery } = benefitsHubApi;
