export { pageLoadOf } from "./pageLoadOf";
