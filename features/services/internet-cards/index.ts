export { InternetServicesCard } from "./InternetServicesCard";
export type { InternetCta, InternetService } from "./internetService";
