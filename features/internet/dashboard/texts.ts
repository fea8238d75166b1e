import { registerTexts } from "@quarvel/core/i18n";

const en = {
  internetDashboard: {
    title: "Internet",
    extender: "Extender",
    notLoaded: "We couldn't load your internet service",
    unitNotLoaded: "We couldn't load this equipment",
    unknownHome: "We can't find this home",
    unknownHomeText: "It isn't among your accounts.",
    seeHome: "See your home internet",
    status: {
      ONLINE: "Online",
      OFFLINE: "Offline",
      RESTART: "Restarting",
      OUTAGE: "Outage",
      BACKUP: "Backup",
      SUSPENDED: "Suspended",
    },
    unit: {
      online: "Online",
      offline: "Offline",
      restarting: "Restarting",
      preInstall: "Ready to install",
    },
    devices: { showAll: "Show all", showFewer: "Show fewer", checkAgain: "Check again" },
    restart: "Restart",
    seeBackup: "See how it works",
    manageBackup: "Manage internet backup",
  },
};

const es: typeof en = {
  internetDashboard: {
    title: "Internet",
    extender: "Extensor",
    notLoaded: "No pudimos cargar tu servicio de internet",
    unitNotLoaded: "No pudimos cargar este equipo",
    unknownHome: "No encontramos este hogar",
    unknownHomeText: "No está entre tus cuentas.",
    seeHome: "Ver el internet de tu hogar",
    status: {
      ONLINE: "En línea",
      OFFLINE: "Sin conexión",
      RESTART: "Reiniciando",
      OUTAGE: "Interrupción",
      BACKUP: "Respaldo",
      SUSPENDED: "Suspendido",
    },
    unit: {
      online: "En línea",
      offline: "Sin conexión",
      restarting: "Reiniciando",
      preInstall: "Listo para instalar",
    },
    devices: { showAll: "Ver todos", showFewer: "Ver menos", checkAgain: "Revisar de nuevo" },
    restart: "Reiniciar",
    seeBackup: "Ver cómo funciona",
    manageBackup: "Administrar el respaldo de internet",
  },
};

export const text = registerTexts({ en, es });
