export { showAlert } from "./alert";
export type { AlertContent } from "./types";
