/*
 * Builds the outage page of a home in the call's language. The outage on the home's site decides
 * between a short all-clear and the full page with times, area, reason and steps. The page report
 * and the visit card belong to both, while the backup and hotspot cards join only the full page,
 * each under its own condition. Nothing is stored here: a page is put together from the call and
 * the home.
 */
import type { OutageDetails } from "@quarvel/features/support/outage";
import { MINUTE_MS } from "../../frame/clock";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";
import type { Home } from "../household/model";
import { canHaveBackup } from "../internet/dashboard";
import { linkClick, pageReport } from "../services/reports";
import { appointmentOf } from "./slots";
import { addressText, dayText, windowText } from "./visitWords";

/**
 * The label follows the call's language, but the click is reported under the English name, so a
 * link has one name in the reports. `path` comes without a leading slash.
 */
const linkOf = (call: Call, en: string, es: string, path: string) => ({
  label: speaking(call)(en, es),
  analytics: linkClick(en, `/myquarvelapp/virtual/${path}`),
});

export function outagePage(call: Call, home: Home): OutageDetails {
  const say = speaking(call);
  const { outage, position } = home.site;
  const always = {
    ...pageReport("Outage Details", "support/outage"),
    techApptCard: appointmentCard(call, home),
  };
  if (!outage) {
    return {
      ...always,
      isOutage: false,
      title: say("No outage in your area", "No hay interrupciones en tu zona"),
      description: say(
        "If you're still offline, restart your gateway.",
        "Si sigues sin conexión, reinicia tu puerta de enlace.",
      ),
    };
  }

  // Weekday and time in the zone that the `native-tz` header names; without the header, the zone
  // of the running process applies. In Spanish the text already ends in the full stop of "a.m." or
  // "p.m.", so a sentence that closes with it needs none of its own.
  const moment = (at: number) =>
    new Date(at).toLocaleString(`${call.language}-US`, {
      weekday: "long",
      hour: "numeric",
      minute: "2-digit",
      timeZone: call.headers["native-tz"],
    });
  const cause = say("Road work damaged a fiber line", "Una obra dañó una línea de fibra");
  // An area with a single entry goes out as that entry, not as a list of one. The crew's arrival
  // is derived: an outage that began at 2:10 PM shows 2:55 PM. The two spreads at the end add no
  // keys when their condition is false or `ctn` is absent or empty.
  return {
    ...always,
    isOutage: true,
    statusLabel: say("Repair under way", "Reparación en curso"),
    title: say("There's an outage in your area", "Hay una interrupción en tu zona"),
    description: say(
      `We expect to have you back online by ${moment(outage.expectedEndAt)}.`,
      `Esperamos restablecer tu servicio antes del ${moment(outage.expectedEndAt)}`,
    ),
    lastUpdated: say(`Updated ${moment(call.now())}`, `Actualizado el ${moment(call.now())}`),
    outageArea: { locationDetails: outage.area.length === 1 ? outage.area[0] : outage.area },
    userLocation: position,
    timeReported: { header: say("Reported", "Reportada"), value: moment(outage.startedAt) },
    reason: { header: say("Reason", "Motivo"), description: cause },
    additionalDetails: [
      {
        icon: "Home",
        detailTitle: say("Address", "Dirección"),
        detailDescription: addressText(call, home.ban),
      },
      { icon: "Wrench", detailTitle: say("Reason", "Motivo"), detailDescription: cause },
    ],
    steps: [
      {
        isDone: true,
        title: say("Outage reported", "Interrupción reportada"),
        description: moment(outage.startedAt),
      },
      {
        isDone: true,
        title: say("Crew on site", "Equipo en el lugar"),
        description: moment(outage.startedAt + 45 * MINUTE_MS),
      },
      {
        title: say("Service expected back", "Regreso estimado del servicio"),
        description: moment(outage.expectedEndAt),
      },
    ],
    ...(canHaveBackup(call, home) && backupCards(call)),
    ...(call.query.ctn && { hotspotCard: hotspotCard(call) }),
  };
}

function appointmentCard(call: Call, { ban }: Home): OutageDetails["techApptCard"] {
  // Only an installation or a repair counts here, because `appointmentOf` skips buried-wire
  // visits. Without one the card is undefined.
  const visit = appointmentOf(call, ban);
  return (
    visit && {
      title: speaking(call)("You have a technician visit", "Tienes una visita técnica"),
      description: `${dayText(call, visit.day)}, ${windowText(visit)}`,
      linkDetails: {
        ...linkOf(call, "See visit", "Ver la visita", "support/appointment/info"),
        nativeFlowID: "supportAppointmentDetails",
      },
    }
  );
}

/**
 * The value of `ctn` is not used: its presence in the query is enough to bring this card.
 */
function hotspotCard(call: Call): OutageDetails["hotspotCard"] {
  const say = speaking(call);
  return {
    title: say("Use your phone's hotspot", "Usa el hotspot de tu teléfono"),
    description: say("Get a laptop or tablet online right now.", "Conecta una laptop o tableta ahora mismo."),
    linkDetails: linkOf(call, "How to turn it on", "Cómo activarlo", "settings/hotspot"),
  };
}

function backupCards(call: Call): Pick<OutageDetails, "ibCard" | "offerCard"> {
  const say = speaking(call);
  const manage = linkOf(
    call,
    "Manage backup",
    "Administrar el respaldo",
    "services/internet/backup/settings",
  );
  // Both cards carry this text, but the offer card expects its link as `linkDetails` and `ibCard`
  // as `linkData`, hence the two spreads below.
  const offer = {
    title: say("Stay online with backup", "Sigue en línea con el respaldo"),
    description: say(
      "Your phone can keep your home Wi-Fi working, at no extra cost.",
      "Tu teléfono puede mantener tu Wi-Fi funcionando, sin costo adicional.",
    ),
  };
  const learn = linkOf(call, "Learn about backup", "Conoce el respaldo", "services/internet/backup/offer");
  const card = (title: string, description: string) => ({ title, description, linkData: manage });
  // `ibCard` brings the texts of all its states at once, and nothing here picks one. The offer
  // leads to the page about backup, the other four states to its settings.
  return {
    offerCard: { ...offer, linkDetails: learn },
    ibCard: {
      offer: { ...offer, linkData: learn },
      covered: card(
        say("You're covered when you get home", "Tendrás respaldo al llegar a casa"),
        say(
          "Backup starts once this phone is near your gateway.",
          "El respaldo empieza cuando este teléfono esté cerca de tu puerta de enlace.",
        ),
      ),
      noCellWifi: card(
        say("Backup can't connect", "El respaldo no puede conectarse"),
        say(
          "Turn on Wi-Fi and mobile data on this phone.",
          "Activa el Wi-Fi y los datos móviles en este teléfono.",
        ),
      ),
      activated: card(
        say("Backup is on", "El respaldo está activado"),
        say(
          "Keep this phone close to your gateway, and plugged in.",
          "Mantén este teléfono enchufado y cerca de tu puerta de enlace.",
        ),
      ),
      disabled: card(
        say("Backup is off", "El respaldo está desactivado"),
        say("Turn it on to keep your home online.", "Actívalo para mantener tu hogar en línea."),
      ),
    },
  };
}
