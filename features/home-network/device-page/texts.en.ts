export const en = {
  devicePage: {
    pause: { title: "Pause", description: "Take it offline for a while" },
    resume: { title: "Resume", description: "Bring it back online" },
    prioritize: { title: "Prioritize", description: "Let it go first on a busy network" },
    deprioritize: { title: "Remove priority", description: "It goes first on a busy network" },
    troubleshoot: { title: "Troubleshoot", description: "Find and fix a problem" },
    block: { title: "Block", description: "Keep it off your network" },
    unblock: { title: "Unblock", description: "Let it use your network again" },
    pausedWithProfile: "Paused with the profile {name}",
    connection: "Connection",
    vpn: {
      title: "VPN",
      off: "Encrypt its traffic and hide where it is.",
      on: "Protected through {location}",
      onSomewhere: "Protected",
    },
    line: {
      unlinked: "Is this device on your wireless plan?",
      link: "Link it to its line",
      linked: "Linked to the line of {name}",
      change: "Change or unlink",
    },
    association: {
      chooseLine: "Which line does {name} use?",
      chooseDevice: "Which device uses the line of {name}?",
      explanation: "Once they're linked, we know them as one device on Wi-Fi and on mobile data.",
      save: "Save",
      linked: "Device and line are linked",
      unlinked: "Device and line are no longer linked",
    },
  },
};
