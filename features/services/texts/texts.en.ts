/**
 * Holds the English words of the services screens, grouped by the part that shows them. Its shape
 * is also the type for the Spanish texts, so a key added here must be added there.
 */
export const en = {
  services: {
    title: "Services",
    notLoaded: "We can’t load your services right now",
    signInFirst: "Sign in to see your services",
    connectedCar: "Connected Car",
    callToReactivate: "Call to reactivate",
  },
  addALine: { buyNewDevice: "Buy a new device", bringOwnDevice: "Bring your own device" },
  internetService: {
    restartingBadge: "Restarting",
    restarting: "Your gateway is restarting. You’ll be back online in a few minutes.",
  },
  servicesTabEmptyPage: {
    title: "No services to show yet",
    subtitle: "Your lines and your internet will appear here as soon as they are active.",
  },
};
