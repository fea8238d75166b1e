/**
 * The look of the step that chooses a plan. Its cards are registered when the app starts: the page that follows a
 * phone, and the one that a link opens, must be theirs whatever the flag says by then.
 */
export const planStep = { isNewer: false };
