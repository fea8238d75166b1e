export { AgentForm } from "./AgentForm";
export { type AgentFormName, formNameOf } from "./formNames";
