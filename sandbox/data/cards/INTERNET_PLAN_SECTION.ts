/*
 * Describes the plan of the asked home and lists what can be done about it. Some rows open screens
 * of the app; those made by onSite open web pages that require signing in.
 */
import type { PlanData } from "@quarvel/features/internet/dashboard";
import { IOT_EXCEPTIONS_LIST_SCREEN, ReturnEquipmentScreens } from "@quarvel/features/internet/names";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { serviceStateOf } from "../household/status";
import { DASHBOARD_PATH } from "../internet/dashboard";
import { askedHome, clicked } from "../internet/home";
import { manageWifiRow } from "../services/manageWifi";

const card: Card = (call) => {
  const home = askedHome(call);
  const { ban, site } = home;
  const say = speaking(call);
  // Builds a row for a web page. The query names the account, so the page can tell which one is
  // meant, while the click report gets the bare path and the English label in both languages. For
  // "/internet/moving" the link is "/internet/moving?selectedAcct=" followed by the ban.
  const onSite = (en: string, es: string, iconName: string, path: string) => {
    const url = `${path}?selectedAcct=${ban}`;
    return {
      label: say(en, es),
      iconName,
      action: { link: { url, type: "URL", requiresAuth: true } as const, ...clicked(en, path) },
    };
  };
  // The Wi-Fi row is left out before installation; the other rows don't depend on the state of the
  // service. The exceptions row also carries a report for its screen's back arrow, which names the
  // dashboard as the place returned to.
  const data: PlanData = {
    ban,
    title: say("Your plan", "Tu plan"),
    planName: site.packageName,
    description: say(
      `Up to ${site.downloadMbps} Mbps down, ${site.uploadMbps} Mbps up`,
      `Hasta ${site.downloadMbps} Mbps de bajada y ${site.uploadMbps} Mbps de subida`,
    ),
    rows: [
      ...(serviceStateOf(call, home) === "preInstall" ? [] : [manageWifiRow(call)]),
      {
        label: say("Security exceptions", "Excepciones de seguridad"),
        iconName: "PersonalSecurity",
        action: {
          screen: IOT_EXCEPTIONS_LIST_SCREEN,
          ...clicked("Security exceptions", "support/internet/security/exceptions"),
        },
        content: { pageNavigations: { back: clicked("Back_Arrow", DASHBOARD_PATH) } },
      },
      {
        label: say("Return equipment", "Devolver equipos"),
        iconName: "Box",
        action: {
          screen: ReturnEquipmentScreens.GET_STARTED,
          ...clicked("Return equipment", "support/internet/returnequipment/getstarted"),
        },
      },
      onSite("Move your service", "Trasladar tu servicio", "Truck", "/internet/moving"),
      onSite("Cancel service", "Cancelar el servicio", "CloseCircle", "/acctmgmt/internet/cancel"),
    ],
  };
  return { data };
};

export default card;
