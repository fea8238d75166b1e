export { MainPage } from "./MainPage";
export { TabsModule } from "./tabsModule";
