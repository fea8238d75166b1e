export { updateCards as default } from "../dynamic-home/forYou";
