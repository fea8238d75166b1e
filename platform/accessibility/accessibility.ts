import type { RefObject } from "react";

export declare function isScreenReaderOn(): Promise<boolean>;
/** Tells the present state at once, then each change. */
export declare function onScreenReader(listener: (isOn: boolean) => void): () => void;
export declare function focusForAccessibility(ref: RefObject<unknown> | null): void;
/** Lets the screen reader say a sentence. */
export declare function announce(text: string): void;
