import type { ApplePay } from "./types";

export declare const applePay: ApplePay;
