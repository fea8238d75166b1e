import { API_EXPERIENCE, API_ROUTES } from "@quarvel/core/config/routes";
import { homesOf } from "../data/household/households";
import { serviceStateOf } from "../data/household/status";
import { loadFolder } from "../frame/folders";
import { type Language, speaking } from "../frame/language";
import { type Call, defineRoutes } from "../frame/routes";

const sets = await loadFolder<Record<Language, object>>("data/support-labels");

export default defineRoutes({
  [`GET ${API_EXPERIENCE}${API_ROUTES.SUPPORT.labels}`]: (call) => {
    const labels = Object.fromEntries([...sets].map(([name, set]) => [name, set[call.language]]));
    const isInOutage = homesOf(call).some((home) => serviceStateOf(call, home) === "outage");
    return isInOutage ? { ...labels, gatewayRebootLabels: restartInOutage(call, labels) } : labels;
  },
});

const restartInOutage = (call: Call, { gatewayRebootLabels }: Record<string, object | undefined>) => ({
  ...gatewayRebootLabels,
  landingPageContent: speaking(call)(
    "There's an outage in your area. A restart doesn't help until it is over.",
    "Hay una interrupción en tu zona. Reiniciar no ayuda hasta que termine.",
  ),
  reconnectTipsToastDescription: speaking(call)(
    "There's an outage in your area. You'll be back online once it is over.",
    "Hay una interrupción en tu zona. Volverás a tener conexión cuando termine.",
  ),
});
