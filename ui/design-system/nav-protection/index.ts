export { NavProtectionFooter, type NavProtectionFooterProps } from "./NavProtectionFooter";
