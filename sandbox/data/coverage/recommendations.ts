/*
 * Chooses the advice cards shown beside the coverage map. Each entry of the table carries its own
 * condition and its texts in both languages; a request is tested against all entries, so several
 * cards can appear, in the order of the table.
 */
import type { RecommendationRequest, Recommendations } from "@quarvel/features/coverage-map";
import type { Language } from "../../frame/language";

const SLOW_MBPS = 10;

const ADVICE = [
  {
    id: "speedTest",
    icon: "Download",
    url: "native://speedTest",
    appliesTo: ({ downloadSpeed }: RecommendationRequest) => !downloadSpeed,
    en: [
      "How fast is it here?",
      "A speed test shows what your connection delivers where you stand.",
      "Run a speed test",
    ],
    es: [
      "¿Qué tan rápido es aquí?",
      "Una prueba muestra la velocidad de tu conexión donde estás.",
      "Probar la velocidad",
    ],
  },
  {
    id: "slowConnection",
    icon: "MobileTower",
    url: "native://speedTest",
    // A missing speed takes the limit itself, which is not below the limit, so this card needs a
    // measured speed, such as 4.
    appliesTo: ({ downloadSpeed = SLOW_MBPS }: RecommendationRequest) => downloadSpeed < SLOW_MBPS,
    en: [
      "Your last test was slow",
      "Thick walls weaken the signal. Move toward a window and test again.",
      "Test again",
    ],
    es: [
      "Tu última prueba fue lenta",
      "Los muros gruesos debilitan la señal. Acércate a una ventana y prueba de nuevo.",
      "Probar de nuevo",
    ],
  },
  {
    id: "wifiCalling",
    icon: "Wifi",
    url: "/support",
    appliesTo: ({ connectionType }: RecommendationRequest) => connectionType === "wifi",
    en: [
      "Call over Wi-Fi",
      "Wi-Fi calling keeps calls clear where the cellular signal is weak.",
      "Get help setting it up",
    ],
    es: [
      "Llama por Wi-Fi",
      "Las llamadas Wi-Fi se oyen bien aunque la señal celular sea débil.",
      "Ayuda para activarlas",
    ],
  },
];

export function recommendationsFor(request: RecommendationRequest, language: Language): Recommendations {
  // Without a history nothing counts as dismissed. Cards are matched by id, so renaming an id in
  // the table brings a dismissed card back.
  const dismissed = (request.cardsActivityHistory ?? [])
    .filter(({ action }) => action === "dismissed")
    .map(({ id }) => id);
  return {
    title: language === "es" ? "Recomendaciones" : "Recommendations",
    cards: ADVICE.filter(({ id, appliesTo }) => appliesTo(request) && !dismissed.includes(id)).map(
      (advice) => {
        // The texts are read by position: category, body, button. A new language must keep that
        // order.
        const [categoryText, body, title] = advice[language];
        return {
          id: advice.id,
          categoryText,
          body,
          categoryStyle: { icon: advice.icon },
          cta: { title, url: advice.url },
        };
      },
    ),
  };
}
