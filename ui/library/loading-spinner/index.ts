export { LoadingSpinner } from "./LoadingSpinner";
