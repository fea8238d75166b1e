export { missingIn } from "./contactDetails";
export { MissingInfoDrawer } from "./MissingInfoDrawer";
export { showContactSaved } from "./showContactSaved";
