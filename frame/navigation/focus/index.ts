export { useFreshInFront } from "./useFreshInFront";
