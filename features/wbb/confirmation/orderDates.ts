import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { Tempo, type TempoInput } from "@quarvel/core/utils/pure";

const FORMATS = {
  en: { moment: "MMM DD, YYYY h:mma", day: "ddd, MMM D" },
  es: { moment: "D MMM YYYY, h:mm A", day: "ddd D MMM" },
};

function write(date: TempoInput, form: keyof typeof FORMATS.en) {
  const language = isCurrentLanguageSpanish() ? "es" : "en";
  const day = Tempo(date);
  return date && day.isValid() ? day.locale(language).format(FORMATS[language][form]) : "";
}

/** "Mar 05, 2027 3:07pm", by the phone's clock */
export const getSubmitOrderDate = (date?: TempoInput) => write(date, "moment");

/** "Thu, Dec 31": the day as it is written, whatever hour and zone follow. */
export const getDeliveryDay = (day?: string) =>
  write(Tempo.serverDay(day?.replace(/[T, ]+\d+:.*/, "")), "day");
