export { NewFindAStore } from "./NewFindAStore";
