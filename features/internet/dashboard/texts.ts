import { registerTexts } from "@quarvel/core/i18n";

const en = {
  internetDashboard: {
    title: "Internet",
    extender: "Extender",
    notLoaded: "We couldn't load your internet service",
    unitNotLoaded: "We couldn't load this equipment",
    status: {
      ONLINE: "Online",
      OFFLINE: "Offline",
      RESTART: "Restarting",
      OUTAGE: "Outage",
      BACKUP: "Backup",
      SUSPENDED: "Suspended",
    },
  },
};

const es: typeof en = {
  internetDashboard: {
    title: "Internet",
    extender: "Extensor",
    notLoaded: "No pudimos cargar tu servicio de internet",
    unitNotLoaded: "No pudimos cargar este equipo",
    status: {
      ONLINE: "En línea",
      OFFLINE: "Sin conexión",
      RESTART: "Reiniciando",
      OUTAGE: "Corte",
      BACKUP: "Respaldo",
      SUSPENDED: "Suspendido",
    },
  },
};

export const text = registerTexts({ en, es });
