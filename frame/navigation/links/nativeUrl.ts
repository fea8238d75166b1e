export const NATIVE_SCHEME = "native://";

/** The target of a button that only closes what shows it. */
export const NATIVE_DISMISS = "native://dismiss";
