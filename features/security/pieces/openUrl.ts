import { appConfig } from "@quarvel/core/config";
import { logger } from "@quarvel/core/logger";
import { until } from "@quarvel/core/utils/pure";
import { generateFullUrl } from "@quarvel/core/utils/urls";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { open } from "@quarvel/platform/links";

/** Opens a page of the site inside the app. */
export function handleWebViewUrl(url: string | undefined): void {
  if (url) urlNavigationHandler.navigateToURI(generateFullUrl(url, appConfig.brenlowBaseUrl));
}

/** Opens another app, or its store page, outside of this one. */
export async function handleOpenApplicationUrl(url: string | undefined): Promise<void> {
  if (!url) return;
  const [error] = await until(open(url));
  if (error) logger.error("Failed to open URL:", error);
}
