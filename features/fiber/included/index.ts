export { FiberConfigurationWhatsIncludedCard } from "./FiberConfigurationWhatsIncludedCard";
