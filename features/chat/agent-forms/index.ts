export { AgentForm } from "./AgentForm";
export type { AgentFormName } from "./formNames";
