/** Of a phone's picture on the newer card, and of what stands for it while it loads. */
export const PICTURE = { width: 240, height: 160 };
