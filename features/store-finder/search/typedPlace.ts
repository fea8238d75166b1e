/** Numbers name no city, nor does a ZIP code that is still being typed. */
export const isPlaceName = (typed: string): boolean => /\p{L}/u.test(typed);

/** With or without the four digits of the delivery route. */
export const isPostalCode = (typed: string): boolean => /^\s*\d{5}(-?\d{4})?\s*$/.test(typed);
