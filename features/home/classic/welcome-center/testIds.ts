/*
 * Collects the test IDs of the welcome center, which its components put on their views. Entries
 * for cards are functions that take the card's name, as several cards can be on the page at once.
 * The rest are finished values and are not called, even where their name begins with "get".
 */
import { getGeneratedTestID } from "@quarvel/core/utils/pure";

/**
 * Works in two steps: ofCard("Icon") fixes the kind now, and the function it returns takes the
 * card's name at render.
 */
const ofCard = (kind: string) => (name: string) => getGeneratedTestID(name, "WelcomeCenterCard", kind);

export const welcomeCenterTestIds = {
  getWelcomeCenterCardTestId: ofCard("CardView"),
  getWelcomeCenterCardFallbackSvgTestId: ofCard("SvgUriSupportFallback"),
  getWelcomeCenterCardIconTestId: ofCard("Icon"),
  getWelcomeCenterCardDismissButtonTestId: ofCard("DismissButton"),
  getWelcomeCenterCardButtonTestId: ofCard("CardButton"),
  getWelcomeCenterLastUpdateTextTestId: getGeneratedTestID("lastUpdateText", "welcomeCenterLastUpdate"),
  getWelcomeCenterLoadingLottieTestId: getGeneratedTestID("loadingLottie", "welcomeCenterLastUpdate"),
  getWelcomeCenterBackgroundImageTestId: getGeneratedTestID("FastImage", "welcomeCenter"),
  getWelcomeCenterGreetingTestId: getGeneratedTestID("AnimatedGreetingText", "welcomeCenter"),
  getWelcomeCenterFirstNameTestId: getGeneratedTestID("AnimatedFirstNameText", "welcomeCenter"),
  backgroundTestId: getGeneratedTestID("wcGray", "WelcomeCenter"),
  swiperMainTestId: getGeneratedTestID("welcomeCenterSwiperMain", "WelcomeCenter"),
  textContentTestId: getGeneratedTestID("wcContent", "WelcomeCenter"),
  wcGreetingText: getGeneratedTestID("GreatingText", "WelcomeCenter"),
  wcFirstName: getGeneratedTestID("FirstName", "WelcomeCenter"),
};
