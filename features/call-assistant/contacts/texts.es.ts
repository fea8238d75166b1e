/*
 * Holds the Spanish words of the contacts step, under the same keys as the English ones.
 */
import type { en } from "./texts.en";

/**
 * With `typeof en` a missing or misspelt key doesn't compile, but the values may be any strings.
 * What stands inside them isn't checked: `{name}` and `[[numOfImportedContacts]]` have to be the
 * same here, letter for letter, or the name and the number would not be put in.
 */
export const es: typeof en = {
  callAssistantContacts: {
    notLoaded: "No podemos cargar los contactos de tu asistente en este momento",
    notAllowed: "myQuarvel necesita acceso a tus contactos para que elijas a quién conoce tu asistente.",
    noBook: "Este dispositivo no tiene libreta de contactos.",
    noContacts: "Tu libreta no tiene contactos con número de teléfono.",
    noMatch: "Ningún nombre empieza así.",
    someOnly: "myQuarvel solo ve algunos de tus contactos. Elige más en la configuración.",
    someMissing: "Aún faltan algunos contactos",
    sendTheRest: "Tu asistente todavía no los conoce a todos. Inténtalo de nuevo.",
    remove: "Quitar a {name}",
    labels: {
      empty: {
        title: "¿A quién debe conocer?",
        description: "Tu asistente saluda por su nombre a los contactos que elijas.",
        ctaImportContacts: { title: "Elegir contactos" },
        ctaSkip: { title: "Ahora no" },
      },
      contactsListScreen: {
        title: "Ya los conoce",
        description: "Tu asistente los saluda por su nombre.",
        listHeaderTitle: "Contactos: [[numOfImportedContacts]]",
        ctaAddMore: { title: "Agregar más" },
        ctaNext: { title: "Siguiente" },
      },
      contactsListModal: {
        cancel: "Cancelar",
        title: "Contactos",
        done: "Listo",
        search: { placeholder: "Buscar" },
      },
    },
  },
};
