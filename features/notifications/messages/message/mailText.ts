import { network, ownOrigins } from "@quarvel/core/network";
import { type ServiceResult, until } from "@quarvel/core/utils/pure";

/** What a mail loads tells its host that it is being read, and by whom: only the carrier may know. */
function withOwnContent(html: string): string {
  const own = `${ownOrigins().join(" ")} data:`;
  const policy = `default-src 'none'; img-src ${own}; media-src ${own}; font-src ${own}; style-src 'unsafe-inline' ${own}`;
  const doctype = /^\s*<!doctype[^>]*>/i.exec(html)?.[0] ?? "";
  const rule = `<meta http-equiv="Content-Security-Policy" content="${policy}">`;
  return doctype + rule + html.slice(doctype.length);
}

/** The mail itself, to be shown as a text: a web view that loaded it would load all that it asks for. */
export async function getMail(href: string): Promise<ServiceResult<string>> {
  const [error, mail] = await until(network.sendRequest<string>(href, "", { parseResponseAsText: true }));
  return error ? [error, undefined] : [undefined, withOwnContent(mail.payload)];
}
