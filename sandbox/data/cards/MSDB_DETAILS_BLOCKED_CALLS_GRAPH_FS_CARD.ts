export { blockedCallsOf as default } from "../protection/callsData";
