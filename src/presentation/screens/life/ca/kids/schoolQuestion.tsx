import { canBeSiblings } from '@/domain/life/insuredChoice';
import type { Target } from '@/presentation/components/flowPages/questionRows';
import { questionScreens } from '@/presentation/components/flowPages/questionScreens';
import { SiblingsPlanModal } from '@/presentation/screens/life/ca/SiblingsPlanModal';
import { priceKids } from '@/services/life/firstPrices';
import { updateKidsSchoolAnswers } from '@/state/slices/newPolicy';

const priceAndGoOn = (areSiblings: boolean): Target<'KidsCoverage'> => ({
  run: async ({ goTo }) => {
    if (await priceKids(areSiblings)) goTo('KidsCoverage');
  },
});

/** Children of 18 to 26 are insured only while they are in school full-time. One answer stands for all of them. */
export const schoolQuestion = questionScreens<'BindingStopKids' | 'KidsCoverage'>()({
  SchoolQuestion: {
    title: ({ state, strings }) => {
      const [child, ...others] = state.newPolicy.life.insurers;
      return others.length > 0
        ? strings('ca:kids_insurance:school_question_plural:p:school_question')
        : strings('ca:kids_insurance:school_question_singular:p:school_question', false, {
            firstName: child?.firstName ?? '',
          });
    },
    semiboldTitle: true,
    details: 'ca:kids_insurance:school_question:p:fulltime_school_text',
    picture: { name: 'educationfulltime', gap: 25 },
    answers: [
      {
        label: 'yes',
        store: () => updateKidsSchoolAnswers(['q1a1']),
        next: {
          if: ({ state }) => canBeSiblings(state.newPolicy.life.insurers),
          to: {
            popup: (close, go) => (
              <SiblingsPlanModal
                onClose={close}
                continueFn={(answer) => go(priceAndGoOn(answer))}
              />
            ),
          },
          else: priceAndGoOn(false),
        },
      },
      { label: 'no', outlined: true, next: { decline: 'BindingStopKids' } },
    ],
  },
});
