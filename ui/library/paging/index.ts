export { usePaging } from "./usePaging";
