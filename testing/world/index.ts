export { openRequests } from "./connection";
export { enterWorld, leaveWorld, type Situation, type World } from "./world";
