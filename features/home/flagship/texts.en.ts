export const en = {
  alertsCard: { showLess: "Show less", showAll: "Show all {total} alerts" },
  justForYou: { details: "See offer details" },
  homeTour: { notLoaded: "We can’t start the tour right now", tryLater: "Please try again in a moment." },
};
