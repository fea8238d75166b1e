export const en = {
  callAssistantContacts: {
    notLoaded: "We can’t load your assistant’s contacts right now",
    notAllowed: "myQuarvel needs access to your contacts, so that you can choose whom your assistant knows.",
    noBook: "There is no address book on this device.",
    noContacts: "Your address book has no contacts with a phone number.",
    noMatch: "No first name begins like this.",
    someOnly: "myQuarvel sees only some of your contacts. Choose more in the settings.",
    remove: "Remove {name}",
  },
};
