export { default, default as realTimeUpdateService } from "./realTimeUpdateService";
export { UpdateTriggers } from "./updateTriggers";
export { useReloadAfter } from "./useReloadAfter";
