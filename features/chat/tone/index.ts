export { playMessageTone } from "./playMessageTone";
