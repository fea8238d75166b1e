import { appConfig } from "@quarvel/core/config";
import { generateFullUrl } from "@quarvel/core/utils/urls";
import { urlNavigationHandler } from "@quarvel/frame/navigation/url-handler";
import { openOutside } from "@quarvel/ui/library/other-apps";

/** Opens a page of the site inside the app. */
export function handleWebViewUrl(url: string | undefined): void {
  if (url) urlNavigationHandler.navigateToURI(generateFullUrl(url, appConfig.brenlowBaseUrl));
}

/** Opens another app, or its store page, outside of this one. */
export async function handleOpenApplicationUrl(url: string | undefined): Promise<void> {
  if (url) await openOutside(url);
}
