import type { Permissions } from "./types";

export declare const permission: Permissions;
