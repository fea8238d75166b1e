export { tipCards as default } from "../dynamic-home/forYou";
