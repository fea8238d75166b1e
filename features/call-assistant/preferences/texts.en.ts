export const en = {
  callAssistantPreferences: {
    notLoaded: "We can’t load your preferences right now",
    back: "Back",
    close: "Close",
    steps: {
      intro: {
        title: "Make it yours",
        description: "Choose how your assistant sounds and looks.",
        button: { title: "Begin" },
      },
      edit: {
        title: "Voice and color",
        description: "Callers hear the voice, and you see the color.",
        voice: { genderLabel: "Voice", styleLabel: "Style", exampleLabel: "Listen to an example" },
        color: { label: "Color" },
        button: { title: "Next" },
      },
      play: {
        title: "This is your assistant",
        description: "Save it, or go back to change it.",
        button: { title: "Save" },
      },
      nameEntryPoint: {
        title: "What should it call you?",
        description: "Callers hear this name.",
        changeButton: { title: "Change the name" },
        keepButton: { title: "Keep it" },
      },
      nameCustomization: {
        title: "Your name",
        description: "Callers hear it as you write it.",
        fieldLabel: "Name",
        button: { title: "Save" },
      },
      outro: {
        title: "All set",
        description: "Your assistant has what it needs.",
        button: { title: "Done" },
      },
    },
  },
};
