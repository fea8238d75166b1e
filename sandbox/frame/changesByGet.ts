import { API_EXPERIENCE, API_ROUTES, QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import { BLOCK_PATH } from "../data/internet/exceptions";

const { ADVANCED_PROFILE, DOMIVO, WIRELESS_ONLY_PROFILE } = API_ROUTES;
const { baseUrl: callAssistant, deleteContacts, reject, takeover } = QUERY_API_ROUTES.PERSONAL_ASSISTANT;

/** Services that change something although they are asked by GET. */
export const CHANGES_BY_GET = new Set([
  ...[
    ADVANCED_PROFILE.pauseProfile,
    BLOCK_PATH,
    DOMIVO.blockDevice,
    DOMIVO.blockMobilityDevice,
    DOMIVO.passphraseUpdate,
    DOMIVO.pauseCellularDevice,
    DOMIVO.pauseDevice,
    DOMIVO.prioritizeDevice,
    DOMIVO.restartExtender,
    DOMIVO.routerReboot,
    DOMIVO.saveSpeed,
    DOMIVO.ssidUpdate,
    DOMIVO.updateDeviceNameAndType,
    WIRELESS_ONLY_PROFILE.pauseProfile,
  ].map((path) => API_EXPERIENCE + path),
  ...[deleteContacts, reject, takeover].map((path) => `${callAssistant}/${path}`),
]);

/** Whether a request may change something. Many a POST only reads. */
export const mayChange = ({ method, path }: { method: string; path: string }): boolean =>
  method !== "GET" || CHANGES_BY_GET.has(path);
