/*
 * Provides the speed test's labels in English or Spanish, with the server's wording laid over
 * them. The selector takes the server's labels and the table for the current language, then
 * spreads the first over the second. A label that the server does not send keeps its built-in
 * text, so screens can read the built-in keys without a fallback of their own.
 */
import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { selectSpeedTestHistoryLabels as selectServerLabels } from "@quarvel/features/support/state";
import { createSelector } from "@reduxjs/toolkit";

/**
 * This table sets the keys for both languages through its type. The mark [[SSID]] is a place for
 * the network's name and has to be spelled the same in the other table.
 */
const en = {
  speedTestTitle: "Speed test",
  checkPerformanceLabel: "Check performance",
  testHomeWifiLabel: "Test your Quarvel home Wi-Fi speeds",
  testingSSIDLabel: "You’re testing [[SSID]] Wi-Fi network speeds",
  testingWifiNetworkLabel: "Test the Wi-Fi network speeds",
  wifiNetworkLabel: "Wi-Fi Network",
  speedTestRunningTitle: "Getting ready",
  checkingLabel: "Checking",
  yourDownloadSpeedLabel: "Your download speed",
  yourUploadSpeedLabel: "Your upload speed",
  errorTryAgain: "Let’s try that again",
  didntGoAsPlannedLabel:
    "The test didn’t go as planned. Check your connection, and whether there’s an outage.",
  somethingsWrongOnOurEndLabel: "Something’s wrong on our end",
  errorCheckBackInFewLabel: "Check back in a few minutes.",
  errorSomethingWrong: "The speed test didn’t finish",
  errorCantReachGatewayToastMsg: "We can't reach your gateway right now.",
  errorZidaruduMsg: "Oops! Something went wrong.",
  errorZidaRuduDescription: "Please try that again.",
  noHistoryAvailableToastMsg: "No tests on these days",
  tryOtherDatesToastMsg: "Try other dates.",
  networkRunLabel: "Network run",
  networkRunTrayHeader: "Tests that we ran",
  networkRunTrayBody:
    "From time to time Quarvel tests your gateway, to make sure that you get the speed of your plan.",
};

/**
 * Typed by the English table, so a key that is added there and forgotten here, or misspelled,
 * fails the type check and does not show up as a blank label.
 */
const es: typeof en = {
  speedTestTitle: "Prueba de velocidad",
  checkPerformanceLabel: "Comprobar rendimiento",
  testHomeWifiLabel: "Prueba la velocidad del Wi-Fi Quarvel de tu hogar",
  testingSSIDLabel: "Estás probando la velocidad de la red Wi-Fi [[SSID]]",
  testingWifiNetworkLabel: "Prueba la velocidad de la red Wi-Fi",
  wifiNetworkLabel: "Red Wi-Fi",
  speedTestRunningTitle: "Preparando",
  checkingLabel: "Midiendo",
  yourDownloadSpeedLabel: "Tu velocidad de descarga",
  yourUploadSpeedLabel: "Tu velocidad de subida",
  errorTryAgain: "Intentémoslo de nuevo",
  didntGoAsPlannedLabel: "La prueba no salió como esperábamos. Revisa tu conexión y si hay una interrupción.",
  somethingsWrongOnOurEndLabel: "Algo falla de nuestro lado",
  errorCheckBackInFewLabel: "Vuelve en unos minutos.",
  errorSomethingWrong: "La prueba de velocidad no terminó",
  errorCantReachGatewayToastMsg: "No podemos comunicarnos con tu puerta de enlace.",
  errorZidaruduMsg: "¡Vaya! Algo salió mal.",
  errorZidaRuduDescription: "Inténtalo de nuevo.",
  noHistoryAvailableToastMsg: "No hay pruebas en estos días",
  tryOtherDatesToastMsg: "Prueba con otras fechas.",
  networkRunLabel: "Prueba de la red",
  networkRunTrayHeader: "Pruebas que hicimos nosotros",
  networkRunTrayBody:
    "De vez en cuando Quarvel prueba tu puerta de enlace para asegurarse de que recibes la velocidad de tu plan.",
};

/**
 * Reads the language from the i18n module, not from the store's state. It returns one of two
 * constant tables, so while the language and the server's labels stay the same, the selector can
 * hand out the same merged object and spare its users a new render. Building a table here on each
 * call would defeat that.
 */
const extraSpeedTestHistoryLabels = () => (isCurrentLanguageSpanish() ? es : en);

/** The server's labels over the built-in ones, which are all that a guest has. */
export const selectSpeedTestHistoryLabels = createSelector(
  selectServerLabels,
  extraSpeedTestHistoryLabels,
  (fromServer, builtIn) => ({ ...builtIn, ...fromServer }),
);

/**
 * Derived from the merged result, so it covers the server's keys as well as the built-in ones.
 * With a server answer of only speedTestTitle, that one text changes and the rest stay as they are
 * in the chosen table.
 */
export type SpeedTestLabels = ReturnType<typeof selectSpeedTestHistoryLabels>;
