/*
 * Registers the wording of the exceptions pages in English and Spanish, and exports the lookup
 * through which it is read. The texts cover loading and blocking failures, the empty list, the
 * details of one address and the block button.
 */
import { registerTexts } from "@quarvel/core/i18n";

/**
 * Both languages have to keep the same tree of keys, so add or rename a key in the two together.
 * Keep notBlocked and unknown apart: the first says that blocking failed, the second that the
 * outcome isn't known yet.
 */
export const text = registerTexts({
  en: {
    iotExceptions: {
      notLoaded: "We couldn't load your exceptions",
      notBlocked: "We couldn't block this address. Try again.",
      unknown: "We don't know yet whether this address is blocked. Try again in a moment.",
      description: "We flagged these addresses as risky, and you allowed a device to reach them.",
      empty: { title: "No exceptions", description: "You haven't allowed any address we flagged as risky." },
      details: {
        title: "Allowed address",
        address: "Address",
        device: "Device",
        dateAllowed: "Date allowed",
      },
      block: "Block address",
      blocked: "Address blocked",
    },
  },
  es: {
    iotExceptions: {
      notLoaded: "No pudimos cargar tus excepciones",
      notBlocked: "No pudimos bloquear esta dirección. Inténtalo de nuevo.",
      unknown: "Aún no sabemos si esta dirección está bloqueada. Inténtalo de nuevo en un momento.",
      description: "Marcamos estas direcciones como riesgosas y permitiste que un equipo acceda a ellas.",
      empty: {
        title: "No hay excepciones",
        description: "No has permitido ninguna dirección que marcamos como riesgosa.",
      },
      details: {
        title: "Dirección permitida",
        address: "Dirección",
        device: "Equipo",
        dateAllowed: "Fecha del permiso",
      },
      block: "Bloquear dirección",
      blocked: "Dirección bloqueada",
    },
  },
});
