export { pageLayout } from "./PageLayout";
