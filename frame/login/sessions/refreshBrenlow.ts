/** Renews the web session; true when the back end says so. */
export declare const refreshBrenlow: { refresh(): Promise<boolean> };
