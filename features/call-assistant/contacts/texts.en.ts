/**
 * Holds the English words of the contacts step, and its type is the one that the Spanish words are
 * checked against. `{name}` is filled in by the call of text, whereas `[[numOfImportedContacts]]`
 * stays in the string until views.tsx replaces it, so that three contacts give "Contacts: 3".
 * ownLabels takes the `labels` branch as a whole, so its shape has to stay that of ContactsLabels.
 */
export const en = {
  callAssistantContacts: {
    notLoaded: "We can’t load your assistant’s contacts right now",
    notAllowed: "myQuarvel needs access to your contacts, so that you can choose whom your assistant knows.",
    noBook: "There is no address book on this device.",
    noContacts: "Your address book has no contacts with a phone number.",
    noMatch: "No first name begins like this.",
    someOnly: "myQuarvel sees only some of your contacts. Choose more in the settings.",
    someMissing: "Some contacts are still missing",
    sendTheRest: "Your assistant doesn’t know all of them yet. Please try again.",
    remove: "Remove {name}",
    labels: {
      empty: {
        title: "Whom should it know?",
        description: "Your assistant greets the contacts that you choose by name.",
        ctaImportContacts: { title: "Choose contacts" },
        ctaSkip: { title: "Not now" },
      },
      contactsListScreen: {
        title: "It knows them",
        description: "Your assistant greets them by name.",
        listHeaderTitle: "Contacts: [[numOfImportedContacts]]",
        ctaAddMore: { title: "Add more" },
        ctaNext: { title: "Next" },
      },
      contactsListModal: {
        cancel: "Cancel",
        title: "Contacts",
        done: "Done",
        search: { placeholder: "Search" },
      },
    },
  },
};
