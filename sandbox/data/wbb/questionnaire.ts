/*
 * Asks three questions about a home and turns the answers into a yes or no for a booster.
 * questionnaire hands out the texts and the answer ids, and recommendation gets the chosen ids
 * back in the body of a later call. The two meet in WEIGHTS, so an id that is renamed in one place
 * must be renamed in the other.
 */
import type {
  Questionnaire,
  QuestionnaireAnswers,
  Recommendation,
} from "@quarvel/features/wbb/configuration";
import { speaking } from "../../frame/language";
import type { Call } from "../../frame/routes";

/** How much each answer speaks for a booster. */
const WEIGHTS: Record<string, number> = { large: 2, medium: 1, both: 1, thick: 2 };
/**
 * One strong answer is enough, and so are two weak ones: "large" alone gives 2, "medium" with
 * "both" gives 1 + 1 = 2, but "medium" with "one" and "thin" stays at 1.
 */
const ENOUGH = 2;

export function questionnaire(call: Call): Questionnaire {
  const say = speaking(call);
  // displayOrder carries the order of the answers, since the arrays need not follow it: the sizes
  // are listed as 3, 1, 2.
  const answer = (id: string, displayOrder: number, value: string) => ({ id, displayOrder, value });
  return {
    labels: {
      errorTitle: say("We couldn't finish your questions", "No pudimos terminar las preguntas"),
      errorContent: say("Please try again, or choose yourself.", "Inténtalo de nuevo o elige tú."),
      errorTitleEscalated: say("This isn't working right now", "Esto no funciona por ahora"),
      errorContentEscalated: say(
        "Choose yourself. You can add a booster later, too.",
        "Elige tú. También puedes agregar un amplificador después.",
      ),
    },
    questions: [
      {
        id: "size",
        title: say("How big is your home?", "¿Qué tan grande es tu casa?"),
        subtitle: say("Count the rooms where you go online.", "Cuenta los cuartos donde usas internet."),
        answers: [
          answer("large", 3, say("5 rooms or more", "5 cuartos o más")),
          answer("small", 1, say("1 or 2 rooms", "1 o 2 cuartos")),
          answer("medium", 2, say("3 or 4 rooms", "3 o 4 cuartos")),
        ],
      },
      {
        id: "floors",
        title: say("How many floors does it have?", "¿Cuántos pisos tiene?"),
        subtitle: say(
          "The signal gets weaker on its way up and down.",
          "La señal se debilita al subir y bajar.",
        ),
        answers: [answer("one", 1, say("One", "Uno")), answer("both", 2, say("Two or more", "Dos o más"))],
      },
      {
        id: "walls",
        title: say("What are its walls made of?", "¿De qué son las paredes?"),
        subtitle: say("A guess will do.", "Basta con una idea."),
        answers: [
          answer("thin", 1, say("Wood or drywall", "Madera o yeso")),
          answer("thick", 2, say("Brick, stone or concrete", "Ladrillo, piedra o concreto")),
        ],
      },
    ],
  };
}

export function recommendation({ body }: Call): Recommendation {
  const { answers }: QuestionnaireAnswers = body;
  // Only the chosen ids count, not the questions they belong to, so an id must not mean different
  // things in two questions. Ids without a weight, such as "small", add 0, and no answers at all
  // add up to 0.
  const weight = Object.values(answers).reduce((sum, id) => sum + (WEIGHTS[id] ?? 0), 0);
  return { isBoosterRecommended: weight >= ENOUGH };
}
