export const en = {
  networkRestart: {
    network: {
      title: "Restart your network?",
      text: "Your gateway and any extenders will restart. Your home will be offline for a few minutes, and we'll tell you when it's back.",
    },
    gateway: {
      title: "Restart your gateway?",
      text: "Your home will be offline for a few minutes, and we'll tell you when it's back.",
    },
    extender: {
      title: "Restart this extender?",
      text: "The devices near it may lose their connection for a few minutes. We'll tell you when it's back.",
    },
    restartNow: "Restart now",
    notNow: "Not now",
    toasts: {
      successToastTitle: "Your network is back online",
      networkOfflineToastTitle: "Your network is still offline",
      extenderOfflineToastTitle: "An extender is still offline",
      reconnectTipsToastDescription: "Check the power and the cables, then try again.",
      reconnectActionCtaLabel: "Restart again",
      errorZidaruduMsg: "We couldn't restart your network",
      errorZidaRuduDescription: "Try again",
      finalErrorToastTitle: "The restart isn't working right now. Try again later.",
    },
  },
};
