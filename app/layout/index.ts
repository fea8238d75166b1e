export { SetupMain as default } from "./SetupMain";
