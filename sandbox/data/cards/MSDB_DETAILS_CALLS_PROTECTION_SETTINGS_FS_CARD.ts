export { callSettingsOf as default } from "../protection/callsData";
