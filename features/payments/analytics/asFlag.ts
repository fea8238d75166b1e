/** Payments report yes and no as texts. */
export const asFlag = (isSo: boolean | undefined) => (isSo ? "1" : "0");
