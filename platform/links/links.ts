/** Whether an installed app can open the address. */
export declare function canOpen(url: string): Promise<boolean>;
/** Opens the address outside the app; rejects when nothing can. */
export declare function open(url: string): Promise<void>;
export declare function openAppSettings(): Promise<void>;
/** The address that started the app. */
export declare function initialUrl(): Promise<string | undefined>;
export declare function onUrl(listener: (url: string) => void): () => void;
/** Android only: such as "android.settings.SETTINGS"; rejects elsewhere. */
export declare function sendIntent(action: string): Promise<void>;
