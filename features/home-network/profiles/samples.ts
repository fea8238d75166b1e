/** Of Jane's home in the sandbox. */
export const KIDS = "profile-318820417-2";
export const THEO = "5550100143";
