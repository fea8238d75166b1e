export { urgentCards as default } from "../dynamic-home/forYou";
