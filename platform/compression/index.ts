export { gunzipBase64, gzipBase64 } from "./compression";
