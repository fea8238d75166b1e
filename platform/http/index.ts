export { http } from "./http";
export type { HttpRequest, HttpResponse } from "./types";
export { HttpFailure } from "./types";
