/*
 * Holds the words of the web speed test in English and Spanish, and registers both together. The
 * pages read them through the one function exported at the end, by dotted paths such as
 * webSpeedTest.start.title, so renaming a level here changes the key that callers must use.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * English sets the shape that Spanish is checked against, so a new key starts here. The modal's
 * headings and descriptions are looked up by keys put together in StartSpeedTest: the obstacle
 * LocationDisabled gives deviceErrorModalLocationDisabledHeading and
 * deviceErrorModalLocationDisabledDesc, so a search for the full key misses that use. The page
 * tests find buttons and messages by these English words, such as "Start" and "Oops...", and must
 * follow when they are reworded.
 */
const en = {
  webSpeedTest: {
    start: {
      title: "Test your internet speed",
      text: "We test the speed that reaches your gateway, then what reaches this device.",
      button: "Start",
      deviceErrorModalContinue: "Continue",
      deviceErrorModalCancel: "Cancel",
      deviceErrorModalOffNetworkHeading: "Connect to Wi-Fi for full results",
      deviceErrorModalLocationDisabledHeading: "Enable Location Services for full results",
      deviceErrorModalOffNetworkDesc:
        "We can test home speed, but for device speed results, connect to Wi-Fi",
      deviceErrorModalLocationDisabledDesc:
        "We can test home speed, but for device speed results, enable location services",
    },
    run: { gateway: "Your gateway", device: "This device", complete: "Test complete" },
    labels: {
      speedTestPageHeader: "Testing your speed",
      speedTestPageContent: "This takes about a minute. Keep the app open.",
      exitAttemptPromptHeader: "Stop the test?",
      exitAttemptPromptContent: "If you leave now, there will be no result.",
    },
    error: {
      btnText: "Try again",
      heading: "Oops...",
      desc: "We ran into a hiccup while trying to test your Internet speed.",
    },
    results: {
      resultPageRgHeader: "Your Wi-Fi gateway speeds",
      resultPageDeviceHeader: "Your device Internet speeds",
      resultPageDeviceContent: "Heads up: Device speeds are always lower than your Wi-Fi gateway speeds.",
      resultPageDeviceOffNetwork: "Connect to your Wi-Fi Network to test the speed to your current device",
      done: "Done",
    },
  },
};

/**
 * Typed after the English, so a missing or misspelt key at any level fails the type check. The
 * values are plain strings to the compiler: a changed English sentence has to be carried over by
 * hand.
 */
const es: typeof en = {
  webSpeedTest: {
    start: {
      title: "Mide la velocidad de tu internet",
      text: "Medimos la velocidad que llega a tu puerta de enlace y luego la que llega a este dispositivo.",
      button: "Comenzar",
      deviceErrorModalContinue: "Continuar",
      deviceErrorModalCancel: "Cancelar",
      deviceErrorModalOffNetworkHeading: "Conéctate al Wi-Fi para ver todos los resultados",
      deviceErrorModalLocationDisabledHeading: "Activa la ubicación para ver todos los resultados",
      deviceErrorModalOffNetworkDesc:
        "Podemos medir tu hogar, pero para medir este dispositivo conéctate al Wi-Fi",
      deviceErrorModalLocationDisabledDesc:
        "Podemos medir tu hogar, pero para medir este dispositivo activa la ubicación",
    },
    run: { gateway: "Tu puerta de enlace", device: "Este dispositivo", complete: "Prueba terminada" },
    labels: {
      speedTestPageHeader: "Midiendo tu velocidad",
      speedTestPageContent: "Tarda cerca de un minuto. Mantén la app abierta.",
      exitAttemptPromptHeader: "¿Detener la prueba?",
      exitAttemptPromptContent: "Si sales ahora, no habrá resultado.",
    },
    error: {
      btnText: "Intentar de nuevo",
      heading: "Vaya...",
      desc: "Tuvimos un problema al medir la velocidad de tu internet.",
    },
    results: {
      resultPageRgHeader: "La velocidad de tu puerta de enlace Wi-Fi",
      resultPageDeviceHeader: "La velocidad de tu dispositivo",
      resultPageDeviceContent:
        "Ten en cuenta: un dispositivo siempre es más lento que tu puerta de enlace Wi-Fi.",
      resultPageDeviceOffNetwork: "Conéctate a tu red Wi-Fi para medir la velocidad de este dispositivo",
      done: "Listo",
    },
  },
};

/**
 * Registration happens when this module is first imported, so a page that imports text needs no
 * setup call before using it.
 */
export const text = registerTexts({ en, es });
