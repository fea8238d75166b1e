export const FiberCartSelfInstallPage = () => null;
export const FiberCartTechInstallPage = () => null;
