/*
 * Serves the pages on which a customer sets voice, color and name, and takes in the changes. Both
 * directions work on the preferences in the record that ownAssistant returns: preferencesPage
 * reads them to mark the current choices, updatePreferences checks a request body and writes into
 * the same object. A saved change therefore shows the next time the pages are built.
 */
import { AssistantColors, VoiceStyle } from "@quarvel/features/call-assistant/names";
import type { SentPreferences, UpdatePreferencesBody } from "@quarvel/features/call-assistant/preferences";
import { speaking } from "../../frame/language";
import { type Call, refuse } from "../../frame/routes";
import { ownAssistant } from "./lines";
import { mediaUrl } from "./media";
import { form, page, press } from "./reports";

/**
 * The genders that an update may carry. They have to match the values of genderRadio below, or a
 * choice offered on the page would be refused.
 */
const GENDERS = ["FEMALE", "MALE"];
/**
 * Gender in lower case, then style with a capital. Each name becomes a key of the examples and,
 * with “.mp3”, a file that media.ts must list; a new voice needs an entry in both places.
 */
const EXAMPLES = ["femaleFormal", "femaleFriendly", "maleFormal", "maleFriendly"];
/**
 * Sent to the page as the limit of the field and checked again on update, so the two cannot drift
 * apart.
 */
const LONGEST_NAME = 20;

export function preferencesPage(call: Call): SentPreferences {
  const say = speaking(call);
  const { voiceGender, voiceStyle, color, name } = ownAssistant(call).preferences;
  // Looked up by value when colorRadio is built. The order on the page comes from AssistantColors,
  // not from here, but a color added there needs its word in this object.
  const colors = {
    CYAN: say("Cyan", "Cian"),
    BLUE: say("Blue", "Azul"),
    PINK: say("Pink", "Rosa"),
    CORAL: say("Coral", "Coral"),
    GREEN: say("Green", "Verde"),
    YELLOW: say("Yellow", "Amarillo"),
  };
  // Stored gender and style are in capitals and go out as selected values in lower case, FEMALE as
  // “female”; the radio values and the color keep their stored spelling.
  return {
    intro: {
      title: say("Make it yours", "Hazlo tuyo"),
      description: say(
        "Choose how your assistant sounds and looks, what it calls you, and whose calls it should recognize.",
        "Elige cómo suena y se ve tu asistente, cómo te llama y qué llamadas debe reconocer.",
      ),
      button: { title: say("Start", "Comenzar"), linkClick: press("Start preferences") },
      analytics: { pageLoad: page("Preferences Introduction") },
    },
    edit: {
      title: say("Voice and color", "Voz y color"),
      description: say("Tap play to hear an example.", "Toca reproducir para oír un ejemplo."),
      voice: {
        genderLabel: say("Voice", "Voz"),
        genderRadio: [
          { value: "FEMALE", label: say("Female", "Femenina") },
          { value: "MALE", label: say("Male", "Masculina") },
        ],
        selectedVoiceGender: voiceGender.toLowerCase(),
        styleLabel: say("Style", "Estilo"),
        styleRadio: [
          { value: VoiceStyle.FRIENDLY, label: say("Friendly", "Amable") },
          { value: VoiceStyle.FORMAL, label: say("Formal", "Formal") },
        ],
        selectedVoiceStyle: voiceStyle.toLowerCase(),
        exampleLabel: say("Listen to an example", "Escucha un ejemplo"),
        examples: Object.fromEntries(EXAMPLES.map((each) => [each, mediaUrl(call, `${each}.mp3`)])),
      },
      color: {
        label: say("Color", "Color"),
        colorRadio: Object.values(AssistantColors).map((value) => ({ value, label: colors[value] })),
        selectedColor: color,
      },
      button: { title: say("Next", "Siguiente"), linkClick: press("Next from Voice") },
      analytics: { pageLoad: page("Voice And Color") },
    },
    play: {
      title: say("This is your assistant", "Este es tu asistente"),
      description: say(
        "Listen once more. With “Save”, callers hear it from now on.",
        "Escúchalo otra vez. Con «Guardar», así lo oirá quien llame.",
      ),
      button: { title: say("Save", "Guardar"), linkClick: press("Save voice") },
      saveFormResponse: form("Save voice", "Preferences"),
      analytics: { pageLoad: page("Voice Preview") },
    },
    nameEntryPoint: {
      title: say("What should it call you?", "¿Cómo debe llamarte?"),
      description: say("Callers hear this name.", "Quien llama oye este nombre."),
      greeting: say(
        "“Hello, [[name]] can’t talk right now.”",
        "«Hola, [[name]] no puede hablar en este momento.»",
      ),
      changeButton: { title: say("Change name", "Cambiar nombre"), linkClick: press("Change name") },
      keepButton: { title: say("Keep it", "Dejarlo así"), linkClick: press("Keep name") },
      analytics: { pageLoad: page("Name") },
    },
    nameCustomization: {
      title: say("Your name", "Tu nombre"),
      description: say("A first name or a nickname is enough.", "Basta con un nombre o un apodo."),
      fieldLabel: say("Name", "Nombre"),
      selectedName: name,
      maxLength: LONGEST_NAME,
      button: { title: say("Save", "Guardar"), linkClick: press("Save name") },
      saveFormResponse: form("Save name", "Name"),
      analytics: { pageLoad: page("Name Customization") },
    },
    outro: {
      title: say("All set", "Todo listo"),
      description: say(
        "Your assistant answers the way you like it. You can change this at any time.",
        "Tu asistente contesta como a ti te gusta. Puedes cambiarlo cuando quieras.",
      ),
      button: { title: say("Done", "Listo"), linkClick: press("Done with preferences") },
      analytics: { pageLoad: page("Preferences Done") },
    },
  };
}

/**
 * Accepts partial bodies: the voice, the color and the name can be saved separately, and what is
 * absent stays as it was.
 */
export function updatePreferences(call: Call): void {
  const { preferences } = ownAssistant(call);
  const { voiceGender, voiceStyle, selectedColor, name }: UpdatePreferencesBody = call.body;
  // Absent counts as known, because a missing field means no change.
  const isKnown = (value: string | undefined, values: string[]) =>
    value === undefined || values.includes(value);
  // Everything is checked before anything is written, so a good color beside an unknown style
  // changes neither. A name of blanks is refused, and its length is measured with the blanks
  // around it: 20 letters and a trailing space make 21, which is too long.
  const isWhole =
    isKnown(voiceGender, GENDERS) &&
    isKnown(voiceStyle, Object.values(VoiceStyle)) &&
    isKnown(selectedColor, Object.values(AssistantColors)) &&
    (name === undefined || (name.trim() !== "" && name.length <= LONGEST_NAME));
  // There is no return here, so the assignment below relies on refuse not coming back.
  if (!isWhole) refuse(400, { message: "The assistant has no such preference" });
  // Changes the stored object in place. The body says selectedColor where the record says color.
  // With { name: " Ann " } the name becomes “Ann” and the other three keep their values.
  Object.assign(preferences, {
    voiceGender: voiceGender ?? preferences.voiceGender,
    voiceStyle: voiceStyle ?? preferences.voiceStyle,
    color: selectedColor ?? preferences.color,
    name: name?.trim() ?? preferences.name,
  });
}
