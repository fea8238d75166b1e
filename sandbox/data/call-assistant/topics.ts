import type { Language, Localized } from "../../frame/language";

/** What callers want, as the assistant puts it. Some of it is odd on purpose: it has to come back letter for letter. */
const TOPICS = {
  parcel: { en: "Parcel that needs a signature", es: "Paquete que requiere una firma" },
  appointment: { en: "Your appointment moves to Thursday", es: "Tu cita pasa al jueves" },
  bike: { en: "Theo’s bike is ready to pick up", es: "La bicicleta de Theo está lista" },
  internetOffer: { en: "Limited-time internet offer", es: "Oferta de internet por tiempo limitado" },
  warranty: { en: "final notice:  car WARRANTY", es: "último aviso:  GARANTÍA del auto" },
  survey: { en: "Paid opinion survey", es: "Encuesta de opinión pagada" },
  solar: { en: "Free solar panel visit", es: "Visita gratis por paneles solares" },
  holiday: { en: "Holiday club weekend", es: "Fin de semana en un club vacacional" },
  loan: { en: "Pre-approved loan", es: "Préstamo preaprobado" },
  carpets: { en: "Carpet cleaning discount", es: "Descuento en limpieza de alfombras" },
} satisfies Record<string, Localized>;
export type Topic = keyof typeof TOPICS;

export const topicText = (topic: string, language: Language): string =>
  Object.hasOwn(TOPICS, topic) ? TOPICS[topic as Topic][language] : topic;

/** A text that no call has had stands for itself. */
export const topicOf = (text: string): string =>
  Object.entries(TOPICS).find(([, { en, es }]) => text === en || text === es)?.[0] ?? text;
