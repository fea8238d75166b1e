import type { HttpRequest, HttpResponse } from "./types";

export declare function http(request: HttpRequest): Promise<HttpResponse>;
