/** Of Jane's home in the sandbox. */
export const JANES = "profile-318820417-1";
export const KIDS = "profile-318820417-2";
export const THEO = "5550100143";
