export { CallStateCard } from "./CallStateCard";
export { openSecurityDashboard } from "./openSecurityDashboard";
export { SlimSecurityCard } from "./SlimSecurityCard";
