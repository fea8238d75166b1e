export const FiberPdpPage = () => null;
