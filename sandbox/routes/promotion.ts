/*
 * Answers with a promotion to show as a modal, or with an empty object while none is running.
 * Whether it runs is read from promotionChoiceOf at each request, and the sandbox route merges its
 * body into that same choice.
 */
import { QUERY_API_ROUTES } from "@quarvel/core/config/routes";
import type { PromotionInfo } from "@quarvel/features/promotion";
import { homePictureUrl } from "../data/home/pictures";
import { promotionChoiceOf } from "../data/home/promotion";
import { type Call, defineRoutes, forGuests } from "../frame/routes";

const { url, promotionInfo } = QUERY_API_ROUTES.PROMOTION;

/**
 * Both languages need the same five keys, since promotion reads them all without a fallback. A
 * further language needs its own block here before calls can use it.
 */
const texts = {
  en: {
    title: "Your account, one tap away",
    body: "Bills, payments and settings are now behind your profile button.",
    open: "Show me",
    later: "Not now",
    icon: "Open your account",
  },
  es: {
    title: "Tu cuenta, a un toque",
    body: "Las facturas, los pagos y los ajustes están ahora en tu botón de perfil.",
    open: "Muéstrame",
    later: "Ahora no",
    icon: "Abrir tu cuenta",
  },
};

function promotion(call: Call): PromotionInfo {
  if (!promotionChoiceOf(call).isRunning) return {};
  const { title, body, open, later, icon } = texts[call.language];
  // The profile button in the header gets its own label here and a picture each for light and
  // dark.
  return {
    type: "MODAL",
    displayLimit: 2,
    title,
    body,
    iconName: "Person",
    primaryButton: { title: open, url: "native://accountLander" },
    secondaryButtonText: later,
    highlightedHeaderButtonInfo: {
      key: "profile",
      iconUrl: homePictureUrl(call, "account"),
      darkIconUrl: homePictureUrl(call, "account-dark"),
      ruduText: icon,
    },
  };
}

export default defineRoutes({
  [`GET ${url}/${promotionInfo}`]: promotion,

  /** { isRunning: true } */
  "POST /sandbox/promotion": forGuests((call) => Object.assign(promotionChoiceOf(call), call.body)),
});
