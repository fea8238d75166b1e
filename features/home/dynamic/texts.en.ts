/**
 * English texts of the dynamic home, also the shape for translations; words in braces are filled
 * in.
 */
export const en = {
  dynamicHome: {
    greetings: {
      withName: "{greeting}, {name}",
      welcome: "Welcome",
      onePlace: "Everything you use, in one place",
      morning: "Good morning",
      afternoon: "Good afternoon",
      evening: "Good evening",
      night: "Good evening",
    },
    dismiss: "Dismiss {title}",
  },
};
