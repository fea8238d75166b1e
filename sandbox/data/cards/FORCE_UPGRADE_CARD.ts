/*
 * Picks the words of an update prompt from the call's language alone.
 */
import type { Card } from "../../frame/pages";
import { forGuests } from "../../frame/routes";

/**
 * Spanish is the only language tested for, so any other gets the English words. The button and
 * footer fields are absent there.
 */
const card: Card = forGuests(({ language }) => ({
  data:
    language === "es"
      ? {
          title: "Actualiza la aplicación",
          description: "Esta versión ya no funciona con nuestro servicio. La nueva protege tu cuenta.",
          primaryButtonText: "Actualizar ahora",
          footerText: "¿Tienes problemas para actualizar? ",
          footerLinkText: "Obtener ayuda",
        }
      : {
          title: "It's time to update",
          description: "This version no longer works with our service. The new one keeps your account safe.",
        },
}));

export default card;
