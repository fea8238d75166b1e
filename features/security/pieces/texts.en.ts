/**
 * English words of the notice without phones; their shape types the Spanish ones.
 */
export const en = {
  securityDashboard: {
    noPhones: {
      title: "No phones to protect",
      text: "Here you would see the phones on your wireless accounts.",
      back: "Go back",
    },
  },
};
