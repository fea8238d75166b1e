export { useVozidiChat } from "./useVozidiChat";
