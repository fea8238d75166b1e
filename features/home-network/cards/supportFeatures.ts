const SUPPORT_CARDS = ["SUPPORT_TOOLS_CARD", "SUPPORT_FOOTER_CARD", "NETWORK_DATA_USAGE_CARD"];

/** Whether the internet lander may show this support card. */
export const isSupportFeatureSupported = (cardKey: string) => SUPPORT_CARDS.includes(cardKey);
