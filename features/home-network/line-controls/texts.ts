/*
 * Registers the words of the line controls in English and Spanish, and gives back the function
 * that looks them up by a dotted path such as "lineControls.steps.title". The troubleshooting rows
 * use that function directly, while the refresh screens go through words.ts, which lays the
 * store's labels and the "refresh" group together. Some keys are never written out in the code:
 * the result screen builds them from an outcome, so success, failure, likely and error each need
 * both a Header and a Content here.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages carry the same tree of keys, so a text that is added, renamed or removed must
 * change in both. The {{time}} mark is filled in at lookup and has to keep its spelling in every
 * translation. The keys under status are spelled like the values of ConnectedDeviceStatus, so
 * "ScheduledPause" gives "In downtime"; they are not free to be renamed here. The tests find
 * buttons and messages by the English words, "Refresh now" or "Leave now?" for example, so a new
 * wording there means changing the tests as well.
 */
export const text = registerTexts({
  en: {
    lineControls: {
      pause: "Pause data",
      resume: "Resume data",
      refreshConnection: "Refresh connection",
      pausedUntil: "Paused until {{time}}",
      status: {
        Active: "Active",
        Paused: "Paused",
        ScheduledPause: "In downtime",
        Blocked: "Blocked",
        Suspended: "Suspended",
      },
      refresh: {
        landingPageHeader: "Refresh your connection",
        landingPageContent: "We'll sign your line in to our network again. Calls and data stop for a moment.",
        landingPageButton: "Refresh now",
        processHeader: "Refreshing your connection",
        processContent: "This takes a few seconds.",
        successHeader: "Your connection is refreshed",
        successContent: "If it still feels slow, turn your device off and on again.",
        failureHeader: "The refresh didn't work",
        failureContent:
          "Our network couldn't refresh this line. Turn the device off and on again, then try once more.",
        likelyHeader: "Your line is probably refreshed",
        likelyContent:
          "A refresh interrupts the connection, so its answer can get lost. Make a call or open a web page: if that works, you're all set.",
        errorHeader: "We couldn't refresh your line",
        errorContent: "Give it a moment, then try again.",
        retryButtonLabel: "Try again",
        doneButton: "Done",
        exitAttemptPromptHeader: "Leave now?",
        exitAttemptPromptContent: "The refresh goes on, but you won't see its result.",
        exitAttemptStayButton: "Stay",
        exitAttemptExitButton: "Leave",
      },
      steps: {
        title: "Still having trouble?",
        speedTest: "Test your speed",
        restartGateway: "Restart your gateway",
        refreshAgain: "Refresh once more",
      },
    },
  },
  es: {
    lineControls: {
      pause: "Pausar los datos",
      resume: "Reanudar los datos",
      refreshConnection: "Actualizar la conexión",
      pausedUntil: "En pausa hasta {{time}}",
      status: {
        Active: "Activa",
        Paused: "En pausa",
        ScheduledPause: "En descanso",
        Blocked: "Bloqueada",
        Suspended: "Suspendida",
      },
      refresh: {
        landingPageHeader: "Actualiza tu conexión",
        landingPageContent:
          "Volveremos a registrar tu línea en nuestra red. Las llamadas y los datos se detienen un momento.",
        landingPageButton: "Actualizar ahora",
        processHeader: "Actualizando tu conexión",
        processContent: "Tarda unos segundos.",
        successHeader: "Tu conexión se actualizó",
        successContent: "Si sigue lenta, apaga el dispositivo y vuelve a encenderlo.",
        failureHeader: "La actualización no funcionó",
        failureContent:
          "Nuestra red no pudo actualizar esta línea. Apaga y enciende el dispositivo y vuelve a intentarlo.",
        likelyHeader: "Es probable que tu línea ya esté actualizada",
        likelyContent:
          "Una actualización interrumpe la conexión, y su respuesta puede perderse. Haz una llamada o abre una página web: si funciona, ya está todo listo.",
        errorHeader: "No pudimos actualizar tu línea",
        errorContent: "Espera un momento y vuelve a intentarlo.",
        retryButtonLabel: "Intentar de nuevo",
        doneButton: "Listo",
        exitAttemptPromptHeader: "¿Salir ahora?",
        exitAttemptPromptContent: "La actualización continúa, pero no verás el resultado.",
        exitAttemptStayButton: "Quedarme",
        exitAttemptExitButton: "Salir",
      },
      steps: {
        title: "¿Sigues con problemas?",
        speedTest: "Medir tu velocidad",
        restartGateway: "Reiniciar tu puerta de enlace",
        refreshAgain: "Actualizar otra vez",
      },
    },
  },
});
