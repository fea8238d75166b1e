import { appConfig } from "@quarvel/core/config";
import { isOwnHost } from "@quarvel/core/network";
import { isOnOriginOf, leadsToService } from "@quarvel/core/utils/urls";

/** Signs that browsers drop or read as a slash, and the one that ends an address inside a style. */
const ODD_SIGNS = /^\s|[\\"]|[^ -\uffff]/;
const NAMES_A_HOST = /^([a-z][a-z\d+.-]*:|\/\/)/i;

const isOnOurHosts = (address: string) => isOwnHost(address) || isOnOriginOf(address, appConfig.assetHostUrl);

/**
 * For pictures and videos in what others write: layouts, messages, HTML. Their addresses could carry the customer's
 * data to another host, or change something at a service of ours.
 */
export const isOwnAddress = (address: string): boolean =>
  !ODD_SIGNS.test(address) &&
  (!NAMES_A_HOST.test(address) || isOnOurHosts(address)) &&
  !leadsToService(address);
