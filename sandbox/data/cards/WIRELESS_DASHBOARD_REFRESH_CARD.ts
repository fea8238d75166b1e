/*
 * Offers to reconnect the shown line to the network and supplies the words for every step of that
 * flow: the question, the progress, the success, the failure and a repeat on the same day. It
 * holds only texts and reports; it neither starts the refresh nor decides which window opens. Only
 * an active line gets the card.
 */
import type { RefreshCardData } from "@quarvel/features/wireless/dashboard";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import { linkClick, pageReport } from "../services/reports";
import { lineState } from "../wireless/lines";
import { DASHBOARD_URL, shownLine } from "../wireless-dashboard/linePage";

const card: Card = (call): RefreshCardData | undefined => {
  // A line that is suspended or not activated is turned away before any text is built.
  if (lineState(call, shownLine(call)) !== "active") return undefined;
  const say = speaking(call);
  // Shared by the first question and the repeat, so both windows cancel with the same word. The
  // chat label below is likewise shared by the repeat and the error.
  const cancel = say("Cancel", "Cancelar");
  const chatWithUs = say("Chat with us", "Chatea con nosotros");
  // Clicks are reported under fixed English names, whatever the language on screen, and all point
  // to the dashboard.
  const click = (name: string) => linkClick(name, DASHBOARD_URL);
  // Each window's text assumes a particular moment, so keep texts and keys together.
  // `troubleshoot` says that a line was already refreshed today, without claiming it was this one,
  // and offers another try. `error` says that the network can't reach the device. `progress` has
  // no buttons, as its text lets the customer close the window. In `analytics` the page report is
  // spread first, so the click names listed after it win if a key is repeated.
  return {
    title: say("Refresh connection", "Actualizar la conexión"),
    description: say("For trouble with calls, texts or data", "Para problemas con llamadas, textos o datos"),
    refresh: {
      modals: {
        initiation: {
          icon: "MobileTower",
          title: say("Refresh your connection?", "¿Actualizar tu conexión?"),
          message: say(
            "We’ll reconnect this line to the network. A call in progress may drop; nothing on the device changes.",
            "Volveremos a conectar esta línea a la red. Una llamada en curso podría cortarse; nada cambia en el dispositivo.",
          ),
          primaryCta: say("Refresh now", "Actualizar ahora"),
          secondaryCta: cancel,
        },
        troubleshoot: {
          icon: "ConnectionLost",
          title: say("Still having trouble?", "¿Sigues con problemas?"),
          message: say(
            "A line was already refreshed from here today. Check that airplane mode is off and restart the device, or refresh once more.",
            "Hoy ya se actualizó una línea desde aquí. Revisa que el modo avión esté apagado y reinicia el dispositivo, o actualiza otra vez.",
          ),
          primaryCta: say("Refresh again", "Actualizar de nuevo"),
          chatWithUs,
          secondaryCta: cancel,
        },
        progress: {
          title: say("Refreshing your connection", "Actualizando tu conexión"),
          message: say(
            "This takes a moment. You can close this window.",
            "Tarda un momento. Puedes cerrar esta ventana.",
          ),
        },
        confirmation: {
          icon: "CheckCircle",
          title: say("Your connection is refreshed", "Tu conexión está actualizada"),
          message: say("Restart the device to finish.", "Reinicia el dispositivo para terminar."),
          primaryCta: say("Got it", "Entendido"),
        },
        error: {
          icon: "ExclamationTriangle",
          title: say("We couldn’t refresh this line", "No pudimos actualizar esta línea"),
          message: say(
            "The network can’t reach the device. Restart it where there is coverage, then come back here.",
            "La red no encuentra el dispositivo. Reinícialo donde haya cobertura y vuelve aquí.",
          ),
          primaryCta: say("Try again", "Intentar de nuevo"),
          chatWithUs,
        },
      },
      analytics: {
        ...pageReport("Refresh Connection", "services/wireless/refreshconnection"),
        refreshConnectionClick: click("Refresh_Connection"),
        refreshConnectionAgainClick: click("Refresh_Connection_Again"),
        tryAgainClick: click("Try_Again"),
        gotItClick: click("Got_It"),
        cancelClick: click("Cancel"),
        closeClick: click("Close"),
      },
    },
  };
};

export default card;
