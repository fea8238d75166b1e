import { appConfig } from "@quarvel/core/config";
import { network, type RequestOptions } from "@quarvel/core/network";
import { isEmpty, isRecord } from "@quarvel/core/utils/pure";

export const internetPath = (route: string) => `/${appConfig.microServiceEndpoint}${route}`;

/** Rejects when the request fails, and when its answer is empty or lacks the field that makes it whole. */
export async function askInternet<Answer extends object>(
  route: string,
  options: RequestOptions,
  needed?: keyof Answer & string,
): Promise<Answer> {
  const { payload: answer } = await network.sendRequest(appConfig.brenlowBaseUrl, internetPath(route), options);
  if (!isRecord(answer) || isEmpty(answer) || (needed && !answer[needed]))
    throw new Error("The answer is not whole");
  return answer as Answer;
}
