export { showToastOfPage } from "./showToastOfPage";
