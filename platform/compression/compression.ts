/** The text, compressed and written as base64, as header values carry it. */
export declare function gzipBase64(text: string): string;
export declare function gunzipBase64(base64: string): string;
