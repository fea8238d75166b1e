import { logger } from "@quarvel/core/logger";
import { type DeepLinkEntry, defaultConfigurations, mobileConfigManager } from "@quarvel/core/mobile-config";
import { until } from "@quarvel/core/utils/pure";

/** What the configuration knows of a deep link's action, in whatever letter case it comes. */
export async function getDeepLinksItem(actionType: string): Promise<DeepLinkEntry | undefined> {
  logger.info(`DEEP LINKS:: getting deep link item for ${actionType}`);
  const [, list] = await until(mobileConfigManager.getDeepLinkList());
  const items = list ?? defaultConfigurations.deepLinkList;
  const item = items.find((entry) => entry.actionType.toLowerCase() === actionType.toLowerCase());
  logger.info(`DEEP LINKS:: deep link item for ${actionType} is ${JSON.stringify(item)}`);
  return item;
}
