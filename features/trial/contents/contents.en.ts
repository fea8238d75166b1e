import type { TrialFeed } from "@quarvel/features/trial/names";

export const en = (days: number): TrialFeed => ({
  commonLabels: { close: "Close", back: "Back" },
  startTrialPage: {
    title: `Try our network for ${days} days`,
    subtitle: "On the phone you have, beside your own number and carrier.",
    facts: [
      { icon: "Smartphone", title: "A second line by eSIM", subtitle: "Beside your own number and carrier" },
      { icon: "HighMeter", title: "Data, calls and texts", subtitle: "All of it on our network" },
      { icon: "Calendar", title: "Ends by itself", subtitle: "No card, no contract, nothing to cancel" },
    ],
    continueCta: { label: "Start your trial" },
  },
  checkEligibilityLoaderPage: { title: "Checking your phone", subtitle: "This takes a moment." },
  checkEligibilityPage: {
    title: "Your phone is ready",
    subtitle: "Here is what else the trial needs.",
    items: [
      {
        icon: "Smartphone",
        title: "A phone with eSIM",
        subtitle: "Yours has it, and room for a second line.",
        linkText: "Which phones can join?",
        modalId: "eligiblePhonesForTryQuarvelTrial",
      },
      {
        icon: "Handshake",
        title: "New to our wireless network",
        subtitle: "One trial for each person. Home internet with us is no obstacle.",
        linkText: "What would rule me out?",
        modalId: "makeMeIneligibleModal",
      },
      {
        icon: "Person",
        title: "A few details about you",
        subtitle: "Your name, address, email and phone number.",
        linkText: "Why do you need them?",
        modalId: "whyDoNeedProfileModal",
      },
      {
        icon: "MobileTower",
        title: "Two networks, one phone",
        subtitle: "Your own number goes on ringing during the trial.",
        linkText: "How does that work?",
        modalId: "howTrialWorkMyPhoneModal",
      },
    ],
    modals: {
      eligiblePhonesForTryQuarvelTrial: {
        title: "Phones that can join",
        paragraphs: [
          "Any unlocked phone that can install an eSIM. Most phones made since 2019 can.",
          "A phone is unlocked when it takes SIM cards of every carrier. Yours can tell you whether this one does.",
        ],
      },
      makeMeIneligibleModal: {
        title: "What would rule you out",
        paragraphs: [
          "A wireless line with us, or a trial within the last months.",
          "A phone that is locked to its carrier, or a home where our network does not reach yet.",
        ],
      },
      whyDoNeedProfileModal: {
        title: "Why we need your details",
        paragraphs: [
          "Every phone number belongs to somebody: we set up the trial's line in your name.",
          "The address tells us whether our network reaches your home.",
        ],
      },
      howTrialWorkMyPhoneModal: {
        title: "Two networks on one phone",
        paragraphs: [
          "The eSIM is a second line. Calls and texts to your own number arrive as before.",
          "In your phone's settings you choose which line your data uses, and can change it at any time.",
        ],
      },
    },
    continueCta: { label: "Continue" },
  },
  ineligiblePage: {
    title: "This phone can't install an eSIM",
    subtitle: "The trial needs one. You can start it on any phone that has it.",
    continueCta: { label: "Close" },
  },
  registrationPage: {
    title: "Who is the trial for?",
    formConfig: {
      sections: [
        {
          sectionId: "contactInfo",
          title: "Contact details",
          fields: [
            { fieldId: "firstName", label: "First name", type: "firstName", isHalf: true },
            { fieldId: "lastName", label: "Last name", type: "lastName", isHalf: true },
            { fieldId: "phoneNumber", label: "Phone number", type: "phone" },
            { fieldId: "emailAddress", label: "Email", type: "email" },
          ],
        },
        {
          sectionId: "address",
          title: "Home address",
          subtitle: "We check that our network reaches it.",
          fields: [
            { fieldId: "addressLine1", label: "Street address", type: "addressLine1" },
            {
              fieldId: "addressLine2",
              label: "Unit (optional)",
              type: "addressLine2",
              isOptional: true,
            },
            { fieldId: "city", label: "City", type: "city" },
            { fieldId: "state", label: "State", type: "state", isHalf: true },
            { fieldId: "zip", label: "ZIP code", type: "zip", isHalf: true },
          ],
        },
      ],
    },
    continueCta: { label: "Continue" },
  },
  confirmRegistrationPage: {
    title: "Is everything right?",
    contactTitle: "Contact details",
    addressTitle: "Home address",
    legal: {
      text: `By confirming, you accept the [[terms of the trial]]. It ends by itself after ${days} days.`,
      linkUrl: "/legal/network-trial",
    },
    continueCta: { label: "Confirm" },
    backCta: { label: "Change" },
  },
  tutorial: {
    title: "Install your eSIM",
    intro: {
      title: "Thanks, we're setting up your line",
      subtitle: "Meanwhile, see how the eSIM gets onto your phone.",
      continueCta: { label: "Show me" },
    },
    steps: [
      {
        title: "Stay on Wi-Fi",
        subtitle: "Your phone downloads the eSIM. Keep it connected until the new line shows.",
        continueCta: { label: "Next" },
      },
      {
        title: "Let your phone add the line",
        subtitle: "It asks whether to add a plan from Quarvel. Say yes to each question.",
        continueCta: { label: "Next" },
      },
      {
        title: "Choose Quarvel for data",
        subtitle: "Keep your own line for calls, and let your data use the new one.",
        continueCta: { label: "Install the eSIM" },
      },
    ],
    pause: {
      title: "One step left",
      subtitle: "You're registered. Install the eSIM to use your trial.",
      continueCta: { label: "Install the eSIM" },
      backCta: { label: "See the steps again" },
    },
  },
  eSimActivationLoaderPage: {
    title: "Installing your eSIM",
    subtitle: "Keep the app open. Your phone may ask you to confirm.",
  },
  eSimDownloadErrorPage: {
    image: "ExclamationTriangle",
    title: "Your trial couldn't begin",
    tryAgainLabel: "Try again",
    tryAgainLaterLabel:
      "Our network may not reach this address yet. Close this page and start again to check or change it: we kept what you entered.",
  },
  successPage: {
    title: "You're on our network",
    subtitle: "Your trial has begun.",
    trialNumberData: {
      title: "Your trial number",
      shareMyNumber: "Share my number",
      shareMyNumberText: "I'm trying out Quarvel. You can also reach me at [[trialNumber]].",
      shareScreenTitle: "Share your trial number",
      shareScreenSubTitle: "Let people know how to reach you",
    },
    continueCta: { label: "Go to your trial" },
  },
});
