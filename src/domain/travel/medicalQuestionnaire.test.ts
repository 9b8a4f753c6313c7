import { completeAnswers, nextMedicalRoute, withConfirmed } from './medicalQuestionnaire';
import type { TravellerInfo } from '@/domain/questionnaires';

test.each([
  ['only question 1 answered', 'q1a2 q4a2 q4a10', 'q1a2 q2a4 q4a10 q4a2 q9a2'],
  ['only question 2 answered', 'q2a1 q3a1', 'q1a4 q2a1 q3a1 q9a2'],
  ['both answered, smoking answered before', 'q2a1 q1a1 q9a1 q3a1', 'q2a1 q1a1 q3a1 q9a2'],
])('the answers to send with %s', (_, stored, sent) => {
  expect(completeAnswers(stored.split(' '), ['q9a2']).join(' ')).toBe(sent);
});

test('the holder’s answers don’t count for a family member with the same id', () => {
  const holder = { id: 7, isTraveller: false, questionsIncomplete: true } as TravellerInfo;
  const member = { ...holder, isTraveller: true };
  const afterHolder = withConfirmed([holder, member], holder);
  expect(nextMedicalRoute(afterHolder)).toBe('ModalOveragePrompt');
  expect(nextMedicalRoute(withConfirmed(afterHolder, member))).toBe('LeftCanada');
});
