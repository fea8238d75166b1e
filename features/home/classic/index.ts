export type { Recommendation } from "./for-you/ForYouCardContent";
export type { WelcomeCenterData } from "./welcome-center/WelcomeCenter";
export type { WelcomeMessage } from "./welcome-center/WelcomeCenterCard";
