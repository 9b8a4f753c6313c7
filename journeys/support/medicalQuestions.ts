import { travelHealth } from '../../server/questionnaires/travel';
import type { Customer } from './journey';

/** The insurer's medical question at a position, counted from 1. */
const medicalQuestion = (position: number) => travelHealth.questions[position - 1]!;

const noneCodes = ['q1a4', 'q3a1', 'q4a10', 'q5a7', 'q6a4', 'q7a5', 'q8a16'];

/** The medical questionnaire of a Canadian traveller over 59. */
export const medicalSteps = (customer: Customer) => {
  const { find, local, tick, tap, goOn, press, see, read } = customer;

  /** The text of a medical answer, such as "q4a2". */
  const answerText = (code: string) =>
    local(medicalQuestion(Number(code[1])).answers.find((answer) => answer.code === code)?.text);

  /** Waits for a page of the medical questionnaire, 1 to 8. */
  const seeMedicalPage = (order: number) =>
    read(local(medicalQuestion(order === 1 ? 1 : order + 1).content));

  /** Ticks the given answers on a page, or "none of these" if it has none of them. */
  const answerMedicalPage = async (order: number, codes: readonly string[] = []) => {
    await seeMedicalPage(order);
    const positions = order === 1 ? [1, 2] : [order + 1];
    const own = codes.filter((code) => positions.includes(Number(code[1])));
    if (!own.length) await tick(answerText(noneCodes[order - 1]!));
    for (const code of own) {
      if (order === 1) {
        const question = local(medicalQuestion(Number(code[1])).content);
        await tick(question);
        await tap(find('radiogroup', question).getByRole('radio', { name: answerText(code) }));
      } else {
        await tick(answerText(code));
      }
    }
    await goOn();
  };

  return {
    answerText,
    seeMedicalPage,
    answerMedicalPage,

    /** From the first page to the summary, as a non-smoker. */
    answerMedicalPages: async (codes: readonly string[] = []) => {
      for (let order = 1; order <= 7; order++) await answerMedicalPage(order, codes);
      await seeMedicalPage(8);
      await tick(answerText('q9a2'));
      await see('traveller_mhq:p:title_confirm_questionnaire');
    },

    declare: async () => {
      await press('traveller_mhq:button:yes_correct');
      await press('button:accept_continue');
    },
  };
};
