/*
 * Holds the device list's words in English and Spanish and exports the lookup that reads them by
 * key.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = {
  deviceList: {
    title: "Connected devices",
    currentLabel: "Online",
    previousLabel: "Previous",
    isNew: "New",
    lastSeen: "Last connected: {time}",
    none: "No devices here",
    statuses: { Paused: "Paused", ScheduledPause: "Downtime", Blocked: "Blocked", Suspended: "Suspended" },
  },
};

/**
 * Typed after the English set, so a key missing here fails the type check. The keys under statuses
 * must match the status values from which RestrictionBadge builds its key.
 */
const es: typeof en = {
  deviceList: {
    title: "Dispositivos conectados",
    currentLabel: "En línea",
    previousLabel: "Anteriores",
    isNew: "Nuevo",
    lastSeen: "Última conexión: {time}",
    none: "No hay dispositivos aquí",
    statuses: {
      Paused: "En pausa",
      ScheduledPause: "Tiempo de descanso",
      Blocked: "Bloqueado",
      Suspended: "Suspendido",
    },
  },
};

export const text = registerTexts({ en, es });
