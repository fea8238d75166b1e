export { InternetMultibanLander } from "./InternetMultibanLander";
export type { InternetLander, LanderCard } from "./lander";
