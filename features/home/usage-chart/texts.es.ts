/*
 * Spanish words of the usage chart, typed as `typeof en`, so that a key missing here or added only
 * here fails to compile.
 */
import type { en } from "./texts.en";

export const es: typeof en = {
  usageChart: {
    today: "Hoy",
    weekdays: "Dom Lun Mar Mié Jue Vie Sáb",
    lastWeek: "Últimos 7 días",
    wholeHome: "Todo el hogar",
    allLines: "Todas las líneas",
    allServices: "Todos los servicios",
    unknownDevice: "Dispositivo desconocido",
    gateway: "Puerta de enlace Wi-Fi",
    noUsage: "Aún no hay uso que mostrar. Cuando tu puerta de enlace lo informe, verás tu semana aquí.",
  },
};
