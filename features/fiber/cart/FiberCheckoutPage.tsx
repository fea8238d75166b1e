export const FiberCheckoutPage = () => null;
