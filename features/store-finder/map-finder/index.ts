export { FindStoreFSPage } from "./FindStoreFSPage";
