export { ServiceStatusCard } from "./ServiceStatusCard";
