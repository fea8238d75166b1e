export { AgentIcon } from "./AgentIcon";
export { AssistantIcon } from "./AssistantIcon";
export { SectionErrorCard } from "./SectionErrorCard";
export { SectionRows } from "./SectionListItem";
export { SectionFrame, SectionListWrapper } from "./SectionListWrapper";
export { SectionLoadingShimmer } from "./SectionLoadingShimmer";
export { Summary } from "./Summary";
export { SystemBubbleHeader } from "./SystemBubbleHeader";
export { commonTestIds, doorwayTestIds, searchConversationUiTestIds } from "./testIds";
