export { getPageFromAEM, type InternetFeed } from "./feed";
