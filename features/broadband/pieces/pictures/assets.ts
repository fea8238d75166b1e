import buyflowDefaultAsset from "./assets/buyflowDefaultAsset.png";

/** Stands for an item without a picture of its own. */
export const requireBuyflowDefaultAsset = () => buyflowDefaultAsset;
