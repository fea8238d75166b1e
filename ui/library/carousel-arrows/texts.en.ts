/**
 * English carousel texts; `place` becomes, for example, "Slide 2 of 3".
 */
export const en = {
  carouselArrows: {
    previous: "Previous",
    next: "Next",
    slide: "Slide",
    place: "{item} {position} of {count}",
  },
};
