import { appConfig, settings } from "@quarvel/core/config";
import { isInDomain, parseWebAddress } from "@quarvel/core/utils/urls";

/** Customers type their bank's password on this page: it has to be the provider's own. */
export function shouldOpenInAppBrowser(url: string): boolean {
  const { domains, developmentOrigin, signInPath } = settings.bankLink;
  const address = parseWebAddress(url);
  if (!address || !`${address.pathname}/`.includes(`${signInPath}/`)) return false;
  if (address.origin === developmentOrigin) return !appConfig.isStoreBuild;
  return address.isSecure && domains.some((domain) => isInDomain(address, domain));
}
