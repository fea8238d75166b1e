export declare function handleIvrPushFlow(): Promise<void>;
