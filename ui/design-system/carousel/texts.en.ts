/**
 * English carousel texts; the Spanish ones take their type from here, so both need the same keys.
 */
export const en = {
  carousel: { page: "Page {page} of {size}", previous: "Previous page", next: "Next page" },
};
