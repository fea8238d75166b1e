/**
 * English button labels; their shape is the type for other languages.
 */
export const en = { expandableText: { showMore: "Show more", showLess: "Show less" } };
