export const en = {
  callAssistantFigure: {
    play: "Play",
    pause: "Pause",
  },
};
