export const FiberProductModule = { init() {} };

export default FiberProductModule;
