export { takeScreenshotAndShare } from "./takeScreenshotAndShare";
