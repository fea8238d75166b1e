/**
 * Holds the lock's English words, whose shape is also the type for the Spanish ones. The two
 * unsaved texts are keyed by the state that was chosen, not by the one still in force.
 */
export const en = {
  safeguard: {
    saved: "Your account locks are saved",
    continue: "Continue",
    save: "Save",
    accept: "Accept and save",
    moreInfo: "More information",
    account: "Account {ban}",
    locked: "Locked",
    unlocked: "Not locked",
    unsaved: { locked: "Not locked yet. Save to lock it.", unlocked: "Still locked. Save to unlock it." },
    discarded: "Your changes weren't saved",
    unavailable: "Lock not available",
    needsProof: "Confirm it's you to save changes.",
    prove: "Enter your password",
    notLoaded: "We couldn't load your accounts",
    none: "None of your accounts can be locked here.",
  },
};
