export { EntryCardContent } from "./EntryCardContent";
