/*
 * Gives advice for a better connection, chosen by how the phone is connected, together with a
 * button that starts the speed test. adviceFor words the part that depends on the connection, and
 * the card adds the heading, button and legal note that are the same for all.
 */
import type { RecommendationsData } from "@quarvel/features/network-health";
import { speaking } from "../../frame/language";
import type { Card } from "../../frame/pages";
import type { Call } from "../../frame/routes";
import { phoneOf } from "../phone";
import { linkClick } from "../services/reports";

/**
 * Returns title, text and instructions only; the other fields are left to the card.
 */
function adviceFor(call: Call): RecommendationsData {
  const say = speaking(call);
  // Only "wifi" gets the home advice. Any other connection gets the advice about the cellular
  // signal below.
  if (phoneOf(call).connection === "wifi")
    return {
      title: say("Get the most out of Wi-Fi", "Aprovecha al máximo el Wi-Fi"),
      text: say(
        "Walls and distance take more speed than anything else.",
        "Las paredes y la distancia son lo que más velocidad quita.",
      ),
      instructions: [
        say("Move closer to the gateway or an extender.", "Acércate a la puerta de enlace o a un extensor."),
        say(
          "Keep the gateway in the open, off the floor.",
          "Coloca la puerta de enlace a la vista, lejos del suelo.",
        ),
        say("Pause large downloads on other devices.", "Pausa las descargas grandes en otros dispositivos."),
      ],
    };
  return {
    title: say("Get a stronger signal", "Consigue mejor señal"),
    text: say(
      "Buildings and crowds can slow the cellular network.",
      "Los edificios y las multitudes pueden frenar la red móvil.",
    ),
    instructions: [
      say("Step outside or near a window.", "Sal o acércate a una ventana."),
      say("Turn airplane mode on and off.", "Activa y desactiva el modo avión."),
    ],
  };
}

const card: Card = (call) => {
  const say = speaking(call);
  // The advice is spread in after the heading, so a heading returned by adviceFor would replace
  // this one.
  const data: RecommendationsData = {
    heading: say("Recommendations", "Recomendaciones"),
    ...adviceFor(call),
    cta: {
      label: say("Test your speed", "Medir tu velocidad"),
      action: {
        link: { url: "native://speedTest", type: "NATIVE" },
        analytics: { linkClick: linkClick("Run_Speed_Test", "/myquarvelapp/virtual/speedtest/device") },
      },
    },
    legalText: say(
      "Speeds vary with your device and place.",
      "La velocidad varía según el dispositivo y el lugar.",
    ),
  };
  return { data };
};

export default card;
