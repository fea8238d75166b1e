/*
 * Checks which message the name and password rules yield, going through problemOf as the form
 * does. Only specialCharacterValidation is given, so the other messages expected here are the
 * fallbacks built into the rules.
 */
import { expect, it } from "vitest";
import { customFormRules, problemOf } from "./formRules";

const { nameRules, passwordRules } = customFormRules({ specialCharacterValidation: "characters" });

it.each([
  { name: "", problem: "Required" },
  { name: "a", problem: undefined },
  { name: "a".repeat(33), problem: "1-32 chars" },
  { name: "Our home", problem: "characters" },
  { name: "it's", problem: "characters" },
  { name: '!@#$%&*+`()_-{}[]/\\":;=?<>.,~^', problem: undefined },
])("the name $name: $problem", ({ name, problem }) => {
  expect(problemOf(name, nameRules)).toBe(problem);
});

// Seven characters with a blank break two rules, and the length is named first; with eight
// characters the blank is named.
it.each([
  { password: "", problem: "Required" },
  { password: "sev en7", problem: "Must be 8-32 characters." },
  { password: "eig ht88", problem: "No spaces allowed." },
  { password: "contraseña", problem: "characters" },
  { password: "a".repeat(32), problem: undefined },
  { password: "a".repeat(33), problem: "Must be 8-32 characters." },
])("the password $password: $problem", ({ password, problem }) => {
  expect(problemOf(password, passwordRules)).toBe(problem);
});
