export { Footer, type FooterProps, type HelpWay } from "./Footer";
