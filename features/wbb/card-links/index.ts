export { internetCardTestIds, sendWbbLinkClick } from "./sendWbbLinkClick";
