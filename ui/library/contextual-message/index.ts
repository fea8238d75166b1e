export { ContextualMessage, type ContextualMessageProps } from "./ContextualMessage";
export { ContextualMessageIconsTypes, ContextualMessageVariant } from "./contextualMessageTypes";
