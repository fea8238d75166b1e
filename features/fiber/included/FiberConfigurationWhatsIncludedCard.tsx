export const FiberConfigurationWhatsIncludedCard = () => null;
