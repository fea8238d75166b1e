/*
 * Builds the texts and media for two detail cards, one on the security add-on and one on Wi-Fi
 * extenders, in the language of the call. Each builder binds a translator to the call and returns
 * one literal object, so neither depends on the other or on an order of calls. Still pictures get
 * their addresses from the drawings in pictures.ts and films get theirs from the shop, both made
 * from that same call.
 */
import type {
  BroadbandExtendersDetailsCardProps,
  BroadbandVexlonDetailsCardProps,
} from "@quarvel/features/broadband/details";
import { ExtenderCoverageFeatureType } from "@quarvel/features/broadband/names";
import { speaking } from "../../frame/language";
import type { GuestCall } from "../../frame/routes";
import { filmUrl } from "../shop/films";
import { type BroadbandPicture, broadbandPictureUrl } from "./pictures";

/** What every internet flow tells of the security add-on. */
export function vexlonDetails(call: GuestCall): BroadbandVexlonDetailsCardProps {
  // Bound to the call once, so that each text below is just a pair: English first, Spanish second.
  // Both are plain strings, so a swapped pair would still compile.
  const say = speaking(call);
  // An object rather than a bare address, so that it can be spread beside itemType:
  // picture("firewall") adds remoteImageUrl to that feature's media. The name is typed by the
  // drawings that exist, so asking for one that was never drawn fails to compile.
  const picture = (name: BroadbandPicture) => ({ remoteImageUrl: broadbandPictureUrl(call, name) });
  return {
    image: { imageUrl: broadbandPictureUrl(call, "security") },
    title: say("Your whole home, guarded", "Toda tu casa, protegida"),
    description: say(
      "Vexlon works inside your gateway. It keeps dangerous sites and intruders away from everything that is connected, without an app on each device.",
      "Vexlon trabaja dentro de tu puerta de enlace. Aleja los sitios peligrosos y a los intrusos de todo lo que está conectado, sin una app en cada dispositivo.",
    ),
    disclaimer: say(
      "Included with your internet plan. No security service stops every threat.",
      "Incluido en tu plan de internet. Ningún servicio de seguridad detiene todas las amenazas.",
    ),
    featureList: {
      title: say("What it does", "Qué hace"),
      features: [
        {
          title: say("Stops threats at the door", "Detiene las amenazas en la puerta"),
          description: say(
            "Fake shops and infected pages are blocked before they open.",
            "Las tiendas falsas y las páginas infectadas se bloquean antes de abrirse.",
          ),
          media: { itemType: "NETWORK_FIREWALL", ...picture("firewall") },
        },
        {
          title: say("Covers every device", "Cubre cada dispositivo"),
          description: say(
            "Phones, laptops, cameras, even the light bulbs.",
            "Teléfonos, laptops, cámaras y hasta los focos.",
          ),
          media: { itemType: "DEVICE_SECURITY", ...picture("devices") },
        },
        {
          title: say("Tells you what it did", "Te dice lo que hizo"),
          description: say(
            "See what was blocked, and allow a site that you trust.",
            "Mira lo que se bloqueó y permite un sitio en el que confías.",
          ),
          media: { itemType: "SECURITY_SHILD", ...picture("alerts") },
        },
      ],
    },
  };
}

/**
 * Unlike the security card, this one mixes films with a still and ends in setup steps. The steps
 * carry no numbers of their own: their place in the array is their order, so a new one has to go
 * where the customer would do it.
 */
export function extendersDetails(call: GuestCall): BroadbandExtendersDetailsCardProps {
  const say = speaking(call);
  // Makes the media of a feature that is shown as a film. From "setup" come setup.mp4 and
  // setup.jpg, and that one still serves as both first and last frame. A new name therefore needs
  // two files in the shop's films, not three.
  const film = (name: "network" | "setup") => ({
    videoUrls: {
      lightMode: {
        video: filmUrl(call, `${name}.mp4`),
        videoFirstFrame: filmUrl(call, `${name}.jpg`),
        videoLastFrame: filmUrl(call, `${name}.jpg`),
      },
    },
  });
  // Two of the features spread film(...) and so carry videoUrls; the one on dead zones carries
  // remoteImageUrl instead. Code that reads these media has to allow for both shapes.
  return {
    image: { imageUrl: broadbandPictureUrl(call, "extenders") },
    title: say("Wi-Fi in every corner", "Wi-Fi en cada rincón"),
    description: say(
      "An extender carries your gateway's signal to the rooms that it does not reach by itself.",
      "Un extensor lleva la señal de tu puerta de enlace a los cuartos a los que no llega por sí sola.",
    ),
    disclaimer: say(
      "Speeds depend on walls, distance and your devices.",
      "Las velocidades dependen de las paredes, la distancia y tus dispositivos.",
    ),
    extenderCoverageList: {
      title: say("Why it helps", "Por qué ayuda"),
      features: [
        {
          title: say("One network", "Una sola red"),
          description: say(
            "Walk from room to room. Your call goes on.",
            "Camina de un cuarto a otro. Tu llamada sigue.",
          ),
          media: { itemType: ExtenderCoverageFeatureType.SEAMLESS_CONNECTION, ...film("network") },
        },
        {
          title: say("No dead zones", "Sin zonas muertas"),
          description: say(
            "Upstairs, in the garage, on the porch.",
            "En el piso de arriba, en el garaje, en el porche.",
          ),
          media: {
            itemType: ExtenderCoverageFeatureType.NO_DEAD_ZONES,
            remoteImageUrl: broadbandPictureUrl(call, "everyRoom"),
          },
        },
        {
          title: say("Ready in minutes", "Listo en minutos"),
          description: say(
            "The app shows you the best place for it.",
            "La app te muestra el mejor lugar para ponerlo.",
          ),
          media: { itemType: ExtenderCoverageFeatureType.QUICK_SETUP, ...film("setup") },
        },
      ],
    },
    easySetup: {
      title: say("Set it up yourself", "Configúralo tú mismo"),
      steps: [
        say("Plug it in halfway to the weak room.", "Conéctalo a medio camino del cuarto con poca señal."),
        say("Open Services in the app and follow the steps.", "Abre Servicios en la app y sigue los pasos."),
        say("Wait for the steady light.", "Espera la luz fija."),
      ],
    },
  };
}
