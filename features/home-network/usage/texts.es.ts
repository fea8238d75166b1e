/*
 * Holds the Spanish wording of the usage screens in the same nested shape as the English one. Code
 * reaches a text by its dotted path, and the keys under ranges are range types, because
 * useRangeName builds its path from the type.
 */
import type { en } from "./texts.en";

/**
 * The type makes a missing or misspelt key a compile error. It does not look inside the strings,
 * so placeholders such as {{amount}} and {{name}} must be kept exactly by hand.
 */
export const es: typeof en = {
  networkUsage: {
    title: "Uso de datos",
    wholeHome: "Uso de datos de tu hogar",
    details: "Ver detalles de uso",
    today: "Hoy",
    ranges: {
      HOURLY: "Últimas 24 horas",
      WEEKLY: "Últimos 7 días",
      DAILY: "Últimos 31 días",
      BILLING_CYCLE: "Ciclo de facturación",
    },
    download: "{{amount}} de descarga",
    upload: "{{amount}} de subida",
    loading: "Cargando el uso de datos",
    notLoaded: "No pudimos cargar tu uso de datos.",
    notLoadedText: "Tu internet no se ve afectado. Inténtalo de nuevo en un momento.",
    tryAgain: "Intentar de nuevo",
    offline: "Sin conexión ahora. Esto es lo que usó mientras estuvo conectado.",
    empty: "Aún no hay uso",
    emptyText: "No se usaron datos en este período.",
    devices: {
      title: "Por dispositivo",
      hint: "Toca un dispositivo para verlo en la gráfica.",
      notLoaded: "No pudimos cargar el uso de cada dispositivo.",
      unnamed: "Dispositivo desconocido",
      open: "Abrir {{name}}",
      showAll: "Ver todos los dispositivos",
    },
    days: {
      open: "Elegir fechas",
      hint: "Elige un día, o el primero y el último de varios.",
      save: "Guardar",
    },
    close: "Cerrar",
    cycle: {
      current: "Ciclo actual",
      previous: "Ciclos anteriores",
      soFar: "{{amount}} en lo que va del ciclo",
      usual: "Sueles usar {{amount}} en un ciclo.",
      first: "Este es tu primer ciclo de facturación.",
    },
  },
};
