/*
 * Supplies a plan header with a film and three texts in the caller's language. One still serves as
 * first and last frame. The price in the subtitle is plain text, so a new price must be written
 * here in both languages.
 */
import type { PlanHeaderCardData } from "@quarvel/features/buying/plans";
import { speaking } from "../../frame/language";
import { forGuests } from "../../frame/routes";
import { filmUrl } from "../shop/films";

export default forGuests((call): PlanHeaderCardData => {
  const say = speaking(call);
  const frame = filmUrl(call, "network.jpg");
  return {
    videoData: {
      videoFirstFrameUrl: frame,
      videoUrl: filmUrl(call, "network.mp4"),
      videoLastFrameUrl: frame,
    },
    title: say("A plan for every line", "Un plan para cada línea"),
    subtitle: say("Talk, text and data, from $50 a month.", "Llamadas, mensajes y datos, desde $50 al mes."),
    legalText: say("With AutoPay and paperless billing.", "Con AutoPay y factura electrónica."),
  };
});
