export { riaModule } from "./riaModule";
