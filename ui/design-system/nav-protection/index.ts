export { NavProtectionFooter } from "./NavProtectionFooter";
