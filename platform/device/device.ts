export declare const isAndroid: boolean;
export declare const isIos: boolean;
export declare const isWeb: boolean;
export declare function appVersion(): string;
export declare function buildNumber(): string;
export declare function osVersion(): string;
export declare function isTablet(): boolean;
/** What the customer calls the phone. */
export declare function deviceName(): string;
export declare function deviceMaker(): string;
export declare function deviceModel(): string;
/** The same for as long as the app stays installed. */
export declare function uniqueId(): Promise<string>;
