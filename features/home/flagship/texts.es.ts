/*
 * Holds the same words in Spanish. The type comes from the English object, so a key that is
 * missing here, or present only here, fails to compile. The {total} mark sits inside a plain
 * string and is not checked.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  alertsCard: { showLess: "Mostrar menos", showAll: "Mostrar las {total} alertas" },
  justForYou: { details: "Ver detalles de la oferta" },
  homeTour: {
    services: "Todos tus servicios",
    servicesText: "Tus líneas y tu internet, con sus planes y dispositivos.",
    controls: "Tú tienes el control",
    controlsText: "Mira qué está conectado y páusalo cuando toque descansar.",
    chat: "Pregúntanos lo que sea",
    chatText: "Obtén una respuesta a cualquier hora o habla con una persona.",
    messages: "Tus mensajes",
    messagesText: "Un punto en la campana indica que tienes novedades.",
    account: "Facturas y ajustes",
    accountText: "Paga, consulta facturas anteriores y cambia tus ajustes en tu cuenta.",
  },
};
