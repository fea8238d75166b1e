export { InternetServicesCard } from "./InternetServicesCard";
export type { InternetService } from "./internetService";
