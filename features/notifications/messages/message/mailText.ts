import { network } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";

/** The mail itself, to be shown as a text: a web view that loaded it would load all that it asks for. */
export async function getMail(href: string): Promise<ServiceResult<string>> {
  const [error, mail] = await until(network.sendRequest<string>(href, "", { parseResponseAsText: true }));
  return error ? [error, undefined] : [undefined, mail.payload];
}
