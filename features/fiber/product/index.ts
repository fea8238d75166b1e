export { FiberPdpPage } from "./page/FiberPdpPage";
