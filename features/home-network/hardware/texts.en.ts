/**
 * Holds the English texts of the hardware rows, restart controls and toasts; its shape is also the
 * type that the Spanish texts must fit.
 */
export const en = {
  networkHardware: {
    status: { online: "Online", offline: "Offline" },
    restarting: "Restarting",
    controls: "Controls",
    restart: "Restart extender",
    restartHint: "Helps when Wi-Fi near it is slow",
    restartingHint: "This takes a few minutes",
    isBack: "{{name}} is back online",
    isAway: "{{name}} is still offline",
    checkPower: "Check that it's plugged in, then try again.",
    notRestarted: "We couldn't restart {{name}}",
    tryLater: "Please try again in a moment.",
  },
};
