export { ContextualMessage } from "./ContextualMessage";
export { ContextualMessageIconsTypes, ContextualMessageVariant } from "./contextualMessageTypes";
