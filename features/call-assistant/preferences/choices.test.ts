/*
 * Checks how stored choices are matched with the options on offer, and how a voice finds its
 * recording.
 */
import { expect, it } from "vitest";
import { buildVoiceExample, validateData } from "./choices";

const option = (value: string) => ({ value, label: value });
const voice = {
  genderLabel: "",
  styleLabel: "",
  exampleLabel: "",
  genderRadio: [option("FEMALE"), option("MALE")],
  styleRadio: [option("FORMAL"), option("FRIENDLY")],
};
const edit = { title: "", description: "", button: { title: "" } };

it("takes stored choices as the options spell them, and none that is no longer offered", () => {
  const data = {
    edit: {
      ...edit,
      voice: { ...voice, selectedVoiceGender: "female", selectedVoiceStyle: "formal" },
      color: { label: "", colorRadio: [option("CYAN")], selectedColor: "PURPLE" },
    },
  };
  expect(validateData(data)).toEqual({
    voiceGender: "FEMALE",
    voiceStyle: "FORMAL",
    selectedColor: undefined,
  });
  // Passes although the result has three keys: toEqual overlooks those that are undefined.
  expect(validateData({ edit })).toEqual({});
});

// The first pair becomes "femaleFriendly" whatever its capitals. The second gives "femaleFormal",
// which the table lacks, and the third stops at the missing gender.
it.each([
  { gender: "FeMale", style: "fRIENDLY", heard: "hi.mp3" },
  { gender: "FEMALE", style: "FORMAL", heard: undefined },
  { gender: undefined, style: "FRIENDLY", heard: undefined },
])("the voice $gender $style is heard in $heard", ({ gender, style, heard }) => {
  expect(buildVoiceExample(gender, style, { femaleFriendly: "hi.mp3" })).toBe(heard);
});
