export { default, default as realTimeUpdateService } from "./realTimeUpdateService";
export { UpdateTriggers } from "./updateTriggers";
