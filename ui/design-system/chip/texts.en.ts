/**
 * English chip text; with the label "Phones" it reads "Remove Phones".
 */
export const en = { chip: { remove: "Remove {label}" } };
