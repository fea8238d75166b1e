export { useNotificationQuestion } from "./useNotificationQuestion";
