export { ServiceStatusCard, type ServiceStatusCardProps } from "./ServiceStatusCard";
