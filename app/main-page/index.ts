export { MainPage } from "./MainPage";
