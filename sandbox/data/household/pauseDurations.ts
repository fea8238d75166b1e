/** In the order of `PauseTimes`. */
export const PAUSE_DURATIONS = {
  en: ["30 minutes", "1 hour", "2 hours", "4 hours"],
  es: ["30 minutos", "1 hora", "2 horas", "4 horas"],
};
