/**
 * Holds the English texts of the login screens, and by its type the shape that the Spanish ones
 * must have. The groups inside loginMessage carry the names of the message kinds, because
 * LoginMessagePopup builds keys such as "loginMessage.offline.title" from them. Double braces mark
 * places filled at translation, {{code}} and {{phone}}, under the names the popup passes. The
 * screen tests find elements by this wording, so a changed text can fail them.
 */
export const en = {
  loginLoader: { header: "Welcome back", subText: "We're getting your account ready." },
  signIn: {
    title: "Welcome to myQuarvel",
    subtitle: "Phones, home internet and bills in one place",
    signIn: "Sign in",
    signUp: "Become a customer",
    dashboard: "Go to your trial",
    tryQuarvel: "Try Quarvel",
    licence: "End user license agreement",
    disclaimer: "Some features need Quarvel service. Message and data rates may apply.",
    closeDebugMenu: "Close the debug menu",
  },
  loginMessage: {
    close: "Close",
    signIn: "Sign in",
    usePassword: "Use your password",
    code: "Error code: {{code}}",
    callUs: "If this keeps happening, call us at {{phone}} and give us this code.",
    checkClock: "If this keeps happening, check the date and time on your phone.",
    loginFailed: {
      title: "We couldn't sign you in",
      text: "Something went wrong on our side. Try again in a moment.",
    },
    offline: { title: "You're offline", text: "Connect to the internet, then sign in." },
    unreachable: { title: "We can't reach Quarvel right now", text: "Try signing in again in a moment." },
    sessionExpired: {
      title: "You've been signed out",
      text: "To keep your account safe, we signed you out after a while. Sign in again to go on.",
    },
    redButton: {
      title: "You're almost there",
      text: "This part of the app isn't open yet. Sign out to go back to the start.",
      end: "Sign out",
    },
  },
};
