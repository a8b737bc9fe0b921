import type { Handling, Step } from '../handling';
import type { Contents, Outside } from '../native/outside';
import type { Visit } from './visit';

/** Writes down what comes to a phone from outside. */
export const createRecord = (contents: Contents) => {
  const visit: Visit = { ...contents, startedAt: Date.now(), answers: [], steps: [] };
  return {
    visit,
    ofAnswers:
      (ask: Outside['ask']): Outside['ask'] =>
      (question, onAnswer, onFailure) =>
        ask(
          question,
          (answer) => {
            const bytes = Buffer.from(Uint8Array.from(answer.bytes)).toString('latin1');
            visit.answers.push({ ...answer, method: question.method, bytes });
            onAnswer(answer);
          },
          onFailure,
        ),
    ofSteps: (hands: Handling) =>
      Object.fromEntries(
        Object.entries(hands).map(([act, go]: [string, (...given: never[]) => unknown]) => [
          act,
          (...given: never[]) => {
            visit.steps.push([act, ...given] as unknown as Step);
            return go(...given);
          },
        ]),
      ) as Handling,
  };
};
