export const en = {
  carouselArrows: { previous: "Previous", next: "Next", place: "{item} {position} of {count}" },
};
