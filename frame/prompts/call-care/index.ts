export { askToCall } from "./askToCall";
export { CallCareModal } from "./CallCareModal";
export { type CallCareData, selectCallCareModalData, setCallCareData } from "./callCareSlice";
export { dravielCallCareModule } from "./dravielCallCareModule";
