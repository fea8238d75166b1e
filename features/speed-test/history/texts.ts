/*
 * Registers the history's wording in English and Spanish for lookup by dotted key, such as
 * `speedHistory.figures`. Two entries are date patterns, so each language sets its own order of
 * day and month.
 */
import { registerTexts } from "@quarvel/core/i18n";

const en = {
  speedHistory: {
    title: "Test history",
    days: "{{days}} days",
    dayFormat: "MMM DD",
    dateFormat: "MMM D, YYYY",
    chooseDates: "Choose dates",
    showAll: "Show all tests",
    scale: "{{mbps}} Mbps",
    figures: "Download {{download}}, upload {{upload}}",
    notMeasured: "not measured",
    internet: "Internet",
    device: "Device",
    ping: "Ping\u00a0{{ms}}\u00a0ms",
    hint: "Tap a test to see its figures.",
    empty: { title: "No tests yet", text: "Your results will be here after your first test." },
    failed: { title: "We couldn't load your tests", text: "Check your connection and try again." },
  },
};

/**
 * The type makes a missing or misspelt key fail to compile. It can't see inside the strings: the
 * names in double braces must match the English ones by hand, or a value won't be filled in.
 */
const es: typeof en = {
  speedHistory: {
    title: "Historial de pruebas",
    days: "{{days}} días",
    dayFormat: "DD MMM",
    dateFormat: "D MMM YYYY",
    chooseDates: "Elegir fechas",
    showAll: "Ver todas las pruebas",
    scale: "{{mbps}} Mbps",
    figures: "Descarga {{download}}, subida {{upload}}",
    notMeasured: "sin medir",
    internet: "Internet",
    device: "Dispositivo",
    ping: "Ping\u00a0{{ms}}\u00a0ms",
    hint: "Toca una prueba para ver sus cifras.",
    empty: { title: "Aún no hay pruebas", text: "Verás tus resultados después de la primera prueba." },
    failed: { title: "No pudimos cargar tus pruebas", text: "Revisa tu conexión e inténtalo de nuevo." },
  },
};

export const text = registerTexts({ en, es });
