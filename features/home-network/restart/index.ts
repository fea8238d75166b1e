export type { RestartAnalytics } from "./analytics";
export type { UnitOutcome } from "./outcomes";
export { RestartNetworkModal, type RestartNetworkModalProps } from "./RestartNetworkModal";
export { RestartPrompt } from "./RestartPrompt";
export { restartNetwork } from "./restartNetwork";
export { restartExtender, restartRouter } from "./restartUnit";
export { refreshAfterRestart, untilGatewaySettles } from "./run";
export { selectIsGatewayRebooting, selectIsRebootingByBan, selectIsUnitRebooting } from "./state";
export { useGatewayReturn } from "./useGatewayReturn";
