/*
 * Holds the words of the backup pages in English and Spanish and registers both when it is first
 * imported. Two ways lead out: `text` looks up a single phrase by its key, and `withOwnWords`
 * fills up an answer of the server with the words under `own`. The English record sets the shape
 * that the Spanish one must have.
 */
import { registerTexts, translate, wordsOver } from "@quarvel/core/i18n";

/**
 * Some keys are built at run time, so renaming one needs a look at its users: `failed` is read by
 * the reason of the failure, `own` by the page name. `refused` has no entry under `failed`, since
 * its toast takes its words from `permissionsErrorToast`. The records under `own` must have the
 * field names of the server's answers, or they fill nothing. Curly braces mark values put in
 * later, as in "Slide {position} of {count}"; double square brackets set off part of a sentence.
 */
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
      noLine: "We couldn't read this phone's number. Turn on mobile data and try again.",
      terms: "We couldn't confirm your agreement. Try again.",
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
    /** The server's words are laid over these, record by record. */
    own: {
      offer: {
        header: { title: "Stay online in an outage" },
        faq: { title: "Questions about backup", cta: { label: "Read the FAQ" } },
        footer: {
          agreementLabel: "By turning backup on, you agree to the [[backup terms]].",
          enableCta: { label: "Enable backup" },
          getStartedCta: { label: "Get started" },
        },
        activation: {
          header: { title: "Turn on internet backup" },
          footer: { checkboxLabel: "I agree to the backup terms" },
          permissionsErrorToast: {
            message: "Backup needs your permission to find the gateway.",
            cta: { label: "Open settings" },
          },
          pageNavigations: { cancel: { text: "Cancel" } },
        },
      },
      terms: { title: "Internet backup terms" },
      confirmation: { header: { title: "You're covered" } },
      settings: {
        header: { title: "Manage internet backup" },
        faq: { title: "Questions about backup", cta: { label: "Read the FAQ" } },
        deviceInHand: {
          cta: { label: "Settings for this phone" },
          onStatus: "Backup on",
          offStatus: "Switched off",
        },
        switchModal: { title: "This phone", switchLabel: "Use for backup" },
      },
    },
    agree: "I agree to the [[backup terms]]",
    swipe: "Swipe to activate",
  },
};

/**
 * The type catches a missing or extra key, but not what stands inside a text. The names in braces
 * must remain as in English, `{position}` and `{count}`, while the words in double square brackets
 * are translated and the brackets kept.
 */
const es: typeof en = {
  internetBackup: {
    offerNotLoaded: "No pudimos cargar el respaldo de internet",
    settingsNotLoaded: "No pudimos cargar tu configuración de respaldo",
    usageNotLoaded: "No pudimos cargar tus datos de respaldo.",
    retry: "Intentar de nuevo",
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
      noLine: "No pudimos leer el número de este teléfono. Activa los datos móviles e inténtalo de nuevo.",
      terms: "No pudimos confirmar tu aceptación. Inténtalo de nuevo.",
      silence:
        "Este teléfono no estuvo listo a tiempo. Activa el Wi-Fi y los datos móviles e inténtalo de nuevo.",
    },
    termsNotLoaded: "No pudimos cargar los términos",
    notSwitched: { title: "Tu configuración no cambió", text: "Inténtalo de nuevo en un momento." },
    notSetUp: {
      title: "Este hogar no tiene respaldo",
      text: "Deja que este teléfono lo mantenga conectado durante una interrupción.",
      action: "Conoce el respaldo",
    },
    fallbackDeviceName: "Teléfono",
    thisPhone: "Este teléfono",
    backupReady: "Respaldo listo",
    own: {
      offer: {
        header: { title: "Sigue conectado durante una interrupción" },
        faq: { title: "Preguntas sobre el respaldo", cta: { label: "Leer las preguntas frecuentes" } },
        footer: {
          agreementLabel: "Al activar el respaldo, aceptas los [[términos del respaldo]].",
          enableCta: { label: "Activar el respaldo" },
          getStartedCta: { label: "Comenzar" },
        },
        activation: {
          header: { title: "Activa el respaldo de internet" },
          footer: { checkboxLabel: "Acepto los términos del respaldo" },
          permissionsErrorToast: {
            message: "El respaldo necesita tu permiso para encontrar la puerta de enlace.",
            cta: { label: "Abrir la configuración" },
          },
          pageNavigations: { cancel: { text: "Cancelar" } },
        },
      },
      terms: { title: "Términos del respaldo de internet" },
      confirmation: { header: { title: "Tienes respaldo" } },
      settings: {
        header: { title: "Administra el respaldo de internet" },
        faq: { title: "Preguntas sobre el respaldo", cta: { label: "Leer las preguntas frecuentes" } },
        deviceInHand: {
          cta: { label: "Configuración de este teléfono" },
          onStatus: "Activado",
          offStatus: "Desactivado",
        },
        switchModal: { title: "Este teléfono", switchLabel: "Usar como respaldo" },
      },
    },
    agree: "Acepto los [[términos del respaldo]]",
    swipe: "Desliza para activar",
  },
};

/**
 * Must stand after both records, as they are read at once. Callers give the whole path, such as
 * `internetBackup.failed.title`.
 */
export const text = registerTexts({ en, es });

/**
 * Looks the words up at each call rather than once at import. For the page `offer`, an answer with
 * the header title "Hello" and no `faq` keeps "Hello" and gets "Questions about backup" as the
 * title of its questions. A page name without a record under `own` doesn't compile. That the own
 * words fit the type of the answer is only asserted, so a misspelt field in them goes unnoticed by
 * the compiler.
 */
export const withOwnWords = <Words extends object>(
  page: keyof typeof en.internetBackup.own,
  sent: Words,
): Words => wordsOver(translate<Words>(`internetBackup.own.${page}`), sent);
