export const FiberLumaroProDetailsPage = () => null;
export const FiberVexlonDetailsPage = () => null;
export const FiberExtendersDetailsPage = () => null;
