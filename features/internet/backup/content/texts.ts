import { registerTexts } from "@quarvel/core/i18n";

const en = {
  internetBackup: {
    offerNotLoaded: "We couldn't load internet backup",
    settingsNotLoaded: "We couldn't load your backup settings",
    usageNotLoaded: "We couldn't load your backup data.",
    retry: "Try again",
    close: "Close",
    slide: "Slide {position} of {count}",
    activating: "Turning on backup…",
    acceptFirst: "Accept the terms first.",
    isOn: { title: "Internet backup is on", text: "This phone takes over if your home internet goes out." },
    failed: {
      title: "Backup isn't on yet",
      noLine: "We couldn't read this phone's number. Turn on mobile data and open the app again.",
      terms: "We couldn't save your agreement. Try again.",
      silence: "This phone didn't get ready in time. Turn on Wi-Fi and mobile data, then try again.",
    },
    termsNotLoaded: "We couldn't load the terms",
    notSwitched: { title: "Your setting wasn't changed", text: "Try again in a moment." },
    notSetUp: {
      title: "Backup isn't set up for this home",
      text: "Let this phone keep it online during an outage.",
      action: "Learn about backup",
    },
    fallbackDeviceName: "Phone",
    thisPhone: "This phone",
    backupReady: "Backup ready",
  },
};

const es: typeof en = {
  internetBackup: {
    offerNotLoaded: "No pudimos cargar el respaldo de internet",
    settingsNotLoaded: "No pudimos cargar tu configuración de respaldo",
    usageNotLoaded: "No pudimos cargar tus datos de respaldo.",
    retry: "Reintentar",
    close: "Cerrar",
    slide: "Diapositiva {position} de {count}",
    activating: "Activando el respaldo…",
    acceptFirst: "Primero acepta los términos.",
    isOn: {
      title: "El respaldo de internet está activado",
      text: "Este teléfono toma el relevo si se corta tu internet.",
    },
    failed: {
      title: "El respaldo aún no está activado",
      noLine: "No pudimos leer el número de este teléfono. Activa los datos móviles y vuelve a abrir la app.",
      terms: "No pudimos guardar tu aceptación. Inténtalo de nuevo.",
      silence:
        "Este teléfono no estuvo listo a tiempo. Activa el Wi-Fi y los datos móviles e inténtalo de nuevo.",
    },
    termsNotLoaded: "No pudimos cargar los términos",
    notSwitched: { title: "Tu configuración no cambió", text: "Inténtalo de nuevo en un momento." },
    notSetUp: {
      title: "Este hogar no tiene respaldo",
      text: "Deja que este teléfono lo mantenga conectado durante un corte.",
      action: "Conoce el respaldo",
    },
    fallbackDeviceName: "Teléfono",
    thisPhone: "Este teléfono",
    backupReady: "Respaldo listo",
  },
};

export const text = registerTexts({ en, es });
