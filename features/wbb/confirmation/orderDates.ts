import { isCurrentLanguageSpanish } from "@quarvel/core/i18n";
import { Tempo, type TempoInput } from "@quarvel/core/utils/pure";

const write = (date: TempoInput, format: string) => {
  const day = Tempo(date);
  return date && day.isValid() ? day.locale(isCurrentLanguageSpanish() ? "es" : "en").format(format) : "";
};

/** "Mar 05, 2027 3:07pm", by the phone's clock */
export const getSubmitOrderDate = (date?: TempoInput) => write(date, "MMM DD, YYYY h:mma");

/** "Thu, Dec 31" */
export const getDeliveryDay = (day?: string) => write(day, "ddd, MMM D");
