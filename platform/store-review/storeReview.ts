/** Asks for a rating in the app's store; false where the system shows no such question. */
export declare function requestReview(): Promise<boolean>;
