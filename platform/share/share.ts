import type { ShareContent } from "./types";

/** Opens the system's share sheet. Answers false when the customer closes it. */
export declare function share(content: ShareContent): Promise<boolean>;
