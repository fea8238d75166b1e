// Taken from a file of its own, since the tips' room is loaded at the start: an `import()` of it would keep the card there.
export { SlimOnboardingCard as default } from "@quarvel/frame/prompts/walkthrough";
