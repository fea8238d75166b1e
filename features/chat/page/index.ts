export { ZelvoChatNavigator } from "./ZelvoChatModal";
