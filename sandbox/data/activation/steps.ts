/*
 * Builds what the customer sees at each step but "done": a body and, where there is something to
 * press, a footer. activationAnswer picks the builder by the step's name and hands it a Scene, and
 * the builder returns nodes without moving the setup. Movement comes from the buttons, whose data
 * names the step and an event that takeAnswer acts on. Language, setup type and the generation of
 * the screen decide the details.
 */
import type { CardNode, UiData } from "@quarvel/features/self-setup";
import type { Call } from "../../frame/routes";
import { homeOf } from "../household/households";
import { SERIAL_PATTERN, type SetupType, type StepName } from "./activation";
import {
  besideIcon,
  button,
  column,
  columns,
  container,
  heading,
  image,
  numbered,
  row,
  tray,
  words,
} from "./cardParts";
import { ACTIVATION_MEDIA_PATH, pictureUrl } from "./pictures";

const SUPPORT_NUMBER = "800-555-0100";

export interface Scene {
  call: Call;
  type: SetupType;
  /**
   * The step on show, which is "support" while the customer has turned aside, not the one that
   * waits on the road. Buttons copy it into their data, and an answer with another step is
   * ignored.
   */
  step: StepName;
  /** The older screen draws no progress bar and no speed tiles, and posts no selection. */
  isOlder: boolean;
  say: (en: string, es: string) => string;
}

/**
 * A footer may be left out, and activationAnswer then draws an empty one.
 */
type Step = (scene: Scene) => { body: CardNode[]; footer?: CardNode[] };

/**
 * The given uiData is spread over the default, so a caller can replace the id "next", as the
 * placement step does with "scan". Without any, the spread adds nothing.
 */
const onward = ({ step }: Scene, uiData?: UiData) => ({
  step,
  event: "NEXT",
  uiData: { analyticsId: "next", ...uiData },
});

/**
 * takeAnswer lowers the position by one but not below 0, so this is harmless even on a first step.
 */
const back = ({ step, say }: Scene) =>
  button(say("Back", "Atrás"), { step, event: "BACK" }, "button-utility-back");

const backAndNext = (scene: Scene) =>
  row(back(scene), button(scene.say("Continue", "Continuar"), onward(scene)));

/**
 * HELP sets only isAtSupport and keeps the position, so the customer comes back from support to
 * this same step.
 */
const startOrAsk = (scene: Scene) => [
  row(button(scene.say("Get started", "Empezar"), onward(scene))),
  row(button(scene.say("I need help", "Necesito ayuda"), { step: scene.step, event: "HELP" }, "link")),
];

/**
 * It posts the same NEXT as the main button, so the setup goes on by one step whichever is
 * pressed.
 */
const skip = (scene: Scene) =>
  row(button(scene.say("Skip this step", "Omitir este paso"), onward(scene), "link"));

const onGlow = (picture: CardNode): CardNode => ({ ...container(undefined, picture), style: "emphasis" });

/**
 * The older screen gets two centred lines of text. The newer one gets a column for each direction,
 * with two rows inside: an empty cell beside the label, then the number beside its unit.
 */
function speeds({ call, say, isOlder }: Scene): CardNode {
  // install puts its reading at the front of this list just before the setup reaches "online". A
  // site with 1000 Mbps down shows 948 there, and 1000 up shows 921.
  const [test] = homeOf(call, call.account).speedTests;
  const results = [
    [say("Download", "Bajada"), test?.downloadMbps],
    [say("Upload", "Subida"), test?.uploadMbps],
  ] as const;
  if (isOlder) {
    const lines = results.map(([label, mbps]) =>
      words("subtitle", `${label}: ${mbps} Mbps`, { horizontalAlignment: "Center" }),
    );
    return container(undefined, ...lines);
  }
  const cell = (text: string) => column([words("description", text)]);
  return columns(
    ...results.map(([label, mbps]) =>
      column([columns(column([]), cell(label)), columns(cell(String(mbps)), cell("Mbps"))]),
    ),
  );
}

/**
 * The type asks for a builder for each step name but "done", so a step that is added to a road
 * fails to compile until it has one here.
 */
export const STEPS: Record<Exclude<StepName, "done">, Step> = {
  welcome: (scene) => {
    const { call, say } = scene;
    return {
      body: [
        { type: "Media", sources: [{ url: `${call.site}${ACTIVATION_MEDIA_PATH}/gateway.mp4` }] },
        ...heading(
          say("Let's set up your gateway", "Instalemos tu puerta de enlace"),
          say("It takes about 15 minutes.", "Toma unos 15 minutos."),
        ),
        ...numbered(
          say("Unpack it", "Desempácala"),
          say("Stand it upright", "Ponla de pie"),
          say("Plug in its power", "Enchúfala"),
        ),
      ],
      footer: startOrAsk(scene),
    };
  },

  // This step is on no road: stepOf gives it while isAtSupport is set. takeAnswer handles BACK
  // from here by clearing that flag before it gets to the ordinary way back, so the customer does
  // not lose a step.
  support: (scene) => {
    const { call, step, say } = scene;
    // Calling ends the running setup: takeAnswer replaces it with a new one of the same type, at
    // its first step.
    const calling = {
      step,
      event: "CALL_SUPPORT",
      uiData: { buttonType: "call", supportNumber: SUPPORT_NUMBER, analyticsId: "call" },
    };
    const centred = { horizontalAlignment: "Center" };
    return {
      body: [
        { type: "Image", style: "warning" },
        ...heading(
          say("We're here to help", "Estamos para ayudarte"),
          say(
            "Our setup team answers every day, 7 a.m. to 11 p.m.",
            "Atendemos todos los días, de 7 a. m. a 11 p. m.",
          ),
        ),
        column([
          words("inlineDialer", SUPPORT_NUMBER, centred),
          words("inlineLink", say("Read the setup guide", "Leer la guía de instalación"), {
            ...centred,
            url: `${call.site}/support`,
          }),
        ]),
      ],
      footer: [
        row(button(say("Call support", "Llamar a soporte"), calling)),
        row(
          button(
            say("Back to setup", "Volver a la instalación"),
            { step, event: "BACK" },
            "button-secondary",
          ),
        ),
      ],
    };
  },

  // The answer decides the road. "ethernet" switches to the one with the two terminal steps, any
  // other cable to the plain gateway road. Both begin with "welcome" and "cable", so the same move
  // to position 2 lands on "terminal" or on "serial". The progress then reads 3 of 8 or 3 of 6.
  cable: (scene) => {
    const { call, say, isOlder } = scene;
    // The first entries stay literal types through `as const`, which pictureUrl needs, as they
    // double as picture names. goOn compares the answer with "ethernet", so that word has to stay
    // the same in both places.
    const options = [
      [
        "fiber",
        say("Thin cable with a green plug", "Cable delgado con conector verde"),
        say(
          "Push it into the fiber port until it clicks.",
          "Insértalo en el puerto de fibra hasta oír un clic.",
        ),
      ],
      [
        "ethernet",
        say("Ethernet cable from a small box", "Cable Ethernet de una caja pequeña"),
        say(
          "That box is your optical terminal. We'll check it next.",
          "Esa caja es tu terminal óptico. Lo revisaremos ahora.",
        ),
      ],
    ] as const;
    const question = heading(
      say("Which cable comes out of your wall?", "¿Qué cable sale de tu pared?"),
      say(
        "Look near the floor, where the service enters your home.",
        "Busca cerca del piso, donde el servicio entra a tu casa.",
      ),
    );
    // Here a tile is choice and answer in one: it posts NEXT together with its cable. That is why
    // the footer has only the way back.
    if (isOlder) {
      const tiles = options.map(([cable, title]) =>
        row(button(title, { ...onward(scene), cable }, "button-selection")),
      );
      return { body: [...question, ...tiles], footer: [row(back(scene))] };
    }
    // These buttons carry a value but no step or event, so they only select. Continue sends the
    // answer, and goOn takes the cable from the first of selectedItems. With nothing selected it
    // sets "noCable", and the customer stays on this step under a banner.
    const choices = options.map(([value, title]) => ({
      ...button(title, { value }),
      iconUrl: pictureUrl(call, value),
    }));
    const hints = options.map(([value, , hint]) => words("footnote", hint, { for: value }));
    return {
      body: [...question, container("cableSelection", row(...choices), ...hints)],
      footer: [backAndNext(scene)],
    };
  },

  terminal: (scene) => {
    const { call, say } = scene;
    // It has no analyticsId of its own, so the button keeps "next" from onward.
    const photo = {
      buttonType: "image",
      cameraOverlay: "fiberJack010",
      cameraInstruction: say(
        "Fit the wall jack into the outline.",
        "Encuadra la toma de pared en el contorno.",
      ),
    };
    return {
      body: [
        onGlow(image(pictureUrl(call, "terminal"))),
        ...heading(
          say("Connect your optical terminal", "Conecta tu terminal óptico"),
          say(
            "Then show us the wall jack, so that we can check its plug.",
            "Luego muéstranos la toma de pared para revisar su conector.",
          ),
        ),
        ...numbered(say("Green plug in", "Conector verde"), say("Power on", "Enciéndelo")),
      ],
      footer: [
        row(button(say("Open camera", "Abrir la cámara"), onward(scene, photo), "button-camera")),
        skip(scene),
      ],
    };
  },

  terminalLights: (scene) => {
    const { call, say } = scene;
    const cameraInstruction = say("Film the lights for a few seconds.", "Graba las luces unos segundos.");
    // Both tiles post the same NEXT and differ only in the uiData for the app. With Skip below,
    // there are three buttons that lead on to the same step: "serial" on the Ethernet road,
    // "activating" when only the terminal is set up.
    const film = (title: string, buttonType: string, cameraOverlay: string) =>
      button(title, onward(scene, { buttonType, cameraOverlay, cameraInstruction }), "button-selection");
    return {
      body: [
        image(pictureUrl(call, "terminal")),
        ...heading(
          say("Film its lights", "Graba sus luces"),
          say(
            "How they blink tells us about your line. Which terminal do you have?",
            "Su parpadeo nos habla de tu línea. ¿Qué terminal tienes?",
          ),
        ),
        row(
          film(say("Tall and slim", "Alto y delgado"), "video", "ontSlim"),
          film(say("Wide and flat", "Ancho y plano"), "videoLocal", "ontEthernet"),
        ),
      ],
      footer: [row(back(scene), button(say("Skip", "Omitir"), onward(scene), "button-utility-next"))],
    };
  },

  // The field and goOn test the number with the same pattern, so the two must not drift apart. It
  // allows blanks around the number and a small q: " q0123456789 " passes, while "Q123" is refused
  // with "noSerial". The input's id is also the name under which goOn reads the number.
  serial: (scene) => {
    const { call, say } = scene;
    // This is shown in the help tray as an example of what to look for; the answer is tested for
    // its form alone.
    const { serialNo } = homeOf(call, call.account).gateway;
    return {
      body: [
        ...heading(
          say("Enter the serial number", "Escribe el número de serie"),
          say("It ties this gateway to your account.", "Vincula esta puerta de enlace con tu cuenta."),
        ),
        {
          type: "Input.Text",
          id: "serialNumber",
          label: say("Serial number", "Número de serie"),
          isRequired: true,
          regex: SERIAL_PATTERN,
          errorMessage: say("Enter a Q and ten digits.", "Escribe una Q y diez dígitos."),
        },
        row(
          tray(say("Where do I find it?", "¿Dónde lo encuentro?"), [
            ...heading(
              say("Look at the label on the back", "Mira la etiqueta de atrás"),
              say(
                `The number follows "S/N". The gateway that we sent you has ${serialNo}.`,
                `El número sigue a "S/N". La que te enviamos tiene el ${serialNo}.`,
              ),
            ),
            image(pictureUrl(call, "label")),
          ]),
        ),
      ],
      // No way back: the app would check the field before that too.
      footer: [row(button(say("Continue", "Continuar"), onward(scene)))],
    };
  },

  // The last step of the gateway roads that waits for the customer. Either button moves the setup
  // to "activating".
  photo: (scene) => {
    const { call, say } = scene;
    const photo = {
      buttonType: "image",
      cameraOverlay: "frontRg320",
      cameraInstruction: say(
        "Fit your gateway into the outline.",
        "Encuadra tu puerta de enlace en el contorno.",
      ),
    };
    return {
      body: [
        onGlow(image(pictureUrl(call, "gateway"))),
        ...heading(
          say("Show us its light", "Muéstranos su luz"),
          say(
            "A photo of the front tells us whether your gateway is ready.",
            "Una foto del frente nos dice si tu puerta de enlace está lista.",
          ),
        ),
      ],
      footer: [
        row(button(say("Open camera", "Abrir la cámara"), onward(scene, photo), "button-camera")),
        skip(scene),
      ],
    };
  },

  // There is nothing to press, since askStatus moves this step on. The first two times it is
  // asked, waits is 0 and then 1 and the step stays; the third time it is 2, so the installation
  // is carried out and the position rises. A gateway or terminal then shows "online", while an
  // extender is "done" and gets no further card.
  activating: ({ call, say, type }) => ({
    body: [
      image(pictureUrl(call, type === "EXTENDER" ? "extender" : "gateway"), { style: "bubble" }),
      ...heading(
        type === "EXTENDER"
          ? say("Adding your extender", "Agregando tu extensor")
          : say("Activating your service", "Activando tu servicio"),
        say(
          "Keep it plugged in. This page moves on by itself.",
          "No lo desenchufes. Esta página avanzará sola.",
        ),
      ),
    ],
  }),

  // The response already says complete while this card is on show. Its button moves the position
  // past the end of the road, and from then on stepOf gives "done".
  online: (scene) => {
    const { call, say } = scene;
    return {
      body: [
        onGlow(image(pictureUrl(call, "gateway"))),
        ...heading(
          say("You're online", "Ya estás en línea"),
          say(
            "This is the speed that reaches your gateway.",
            "Esta es la velocidad que llega a tu puerta de enlace.",
          ),
        ),
        speeds(scene),
      ],
      footer: [row(button(say("See my Wi-Fi", "Ver mi Wi-Fi"), onward(scene)))],
    };
  },

  extender: (scene) => {
    const { say } = scene;
    // The result is a plain node, so the second and third tips can be spread and given a separator
    // that the first does without.
    const tip = (pictogram: string, title: string, text: string) =>
      besideIcon({ type: "Image", pictogram }, words("subtitle", title), words("footnote", text));
    return {
      body: [
        ...heading(
          say("Find a spot for your extender", "Busca un lugar para tu extensor"),
          say(
            "Halfway between your gateway and the room with weak Wi-Fi is best.",
            "Lo mejor es a medio camino entre tu puerta de enlace y el cuarto con Wi-Fi débil.",
          ),
        ),
        tip(
          "TV",
          say("In the open", "A la vista"),
          say("Not behind a TV or in a cabinet.", "No detrás de un televisor ni en un mueble."),
        ),
        {
          ...tip(
            "ExternalSpeaker",
            say("On its own", "Con espacio"),
            say("Three feet from speakers and microwaves.", "A un metro de bocinas y microondas."),
          ),
          separator: true,
        },
        {
          ...tip(
            "Tablet",
            say("Toward your devices", "Hacia tus dispositivos"),
            say("On the way to where you use them most.", "De camino a donde más los usas."),
          ),
          separator: true,
        },
      ],
      footer: startOrAsk(scene),
    };
  },

  // While this step is current, readNewExtender reports -82 dBm for the first three readings, -35
  // for the next three and -58 from then on. Going back keeps that count, so a return goes on
  // where it stopped. The NEXT that follows a scan must bring a placement result, otherwise
  // takeAnswer counts it as given up and starts the setup anew.
  placement: (scene) => {
    const { call, say } = scene;
    return {
      body: [
        onGlow(image(pictureUrl(call, "extender"))),
        ...heading(
          say("Plug it in", "Enchúfalo"),
          say(
            "Once its light is on, we'll check how well it hears your gateway.",
            "Cuando encienda su luz, veremos qué tan bien capta tu puerta de enlace.",
          ),
        ),
        words("inlineWifiStrength", say("Stay on your home's Wi-Fi", "Quédate en el Wi-Fi de tu casa"), {
          strength: "strong",
          horizontalAlignment: "Center",
        }),
      ],
      footer: [
        row(
          back(scene),
          button(
            say("Check this spot", "Revisar este lugar"),
            onward(scene, { buttonType: "extenderScan", analyticsId: "scan" }),
          ),
        ),
      ],
    };
  },
};
