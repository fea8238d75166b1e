import { getUrlParams } from "@quarvel/core/utils/urls";
import type { LinkDescriptor } from "@quarvel/frame/navigation/links";

/** The home that a link is about: it stands beside the link, or in its query. */
export function banOfLink({ url = "", pageParams }: Partial<LinkDescriptor>): string | undefined {
  const { ban, accountNumber } = { ...getUrlParams(url), ...pageParams };
  return [ban, accountNumber].find((given): given is string => typeof given === "string");
}
