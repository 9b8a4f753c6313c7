/*
 * Registers the routes for what is asked before somebody is insured: questionnaires and their
 * answers, height and weight, and the needs, record checks and beneficiaries of life insurance.
 * Answers lie in the account under a subject, a text such as "policy 12 0", and saving, reading
 * and confirming must build it in the same way. Height and weight are kept by person, and the
 * insurer's tags are worked out from them, so they have to be sent first. In the same way, the
 * record check's result needs the transaction id that its authorization returned.
 */
import type { FastifyInstance } from 'fastify';
import { find, keep, listOf, newId, personIn, remove, type Account, type Owned } from '../accounts';
import { publish } from '../documents';
import { eligibility } from '../pricing/eligibility';
import { questionnaires as all } from '../questionnaires';
import { quotesOf, type Quote } from '../quotes';
import { Refusal } from '../refusal';
import type { Beneficiary } from '../summary';

type Answers = { code: string; traveller_id?: unknown } & Record<string, unknown>;
type Given = Owned & { code: string; subject: string };
type Named = { Params: { provider: string; name: string } };
type OfPerson = Named & { Params: { traveller?: string }; Body: Answers };

/**
 * An unknown provider and an unknown name end in the same 404. The result is a new object, so
 * adding friendly_id leaves the shared questionnaire as it is.
 */
const questionnaireOf = ({ provider, name }: Named['Params']) => {
  const found = all[provider]?.[name];
  if (!found) throw new Refusal(404, 'We can’t find these questions.');
  return { ...found, friendly_id: name };
};

/**
 * Collected once, when the module loads, over all providers. keepAnswers checks against it without
 * asking which provider a code belongs to.
 */
const codes = Object.values(all).flatMap((group) => Object.values(group).map(({ code }) => code));

/**
 * Subjects are compared as whole texts. Their first word, person, policy or insured, keeps equal
 * ids of different kinds apart.
 */
const answersOf = (account: Account, subject: string) =>
  listOf<Given>(account, 'answers').filter((given) => given.subject === subject);

/** Answers to the same questions about the same person or policy take the place of earlier ones. */
const keepAnswers = (account: Account, subject: string, answers: Answers) => {
  if (!codes.includes(answers.code)) throw new Refusal(400, 'We can’t find these questions.');
  const earlier = answersOf(account, subject).find(({ code }) => code === answers.code);
  // The subject and id come after the answers, so nothing in the body can replace them. The
  // earlier record gives only its id: its confirmed mark isn't copied, so changed answers have to
  // be confirmed again.
  return keep<Given>(account, 'answers', { ...answers, subject, id: earlier?.id ?? newId() });
};

const answers = (api: FastifyInstance) => {
  api.get<Named>('/provider/questionnaire/:provider/:name', async ({ account, params }) => {
    const questionnaire = questionnaireOf(params);
    // The waiver changes only is_required, in a copy made for this reply; accounts outside the
    // campaign get the questionnaire as it is.
    const isWaived = account.isInCampaign && questionnaire.code === 'IAHQ';
    return isWaived ? { ...questionnaire, is_required: false } : questionnaire;
  });

  // The addresses under /user have no traveller, so personIn gets undefined there and settles who
  // is meant.
  const person = (account: Account, traveller?: string) =>
    `person ${personIn(account, traveller).id}`;

  for (const path of ['/user', '/travellers/:traveller']) {
    const address = `${path}/questionnaire-answers/:provider/:name`;
    // Known questions without answers give an empty object; only unknown ones are refused by
    // questionnaireOf.
    api.get<OfPerson>(address, async ({ account, params }) => {
      const { code } = questionnaireOf(params);
      return (
        answersOf(account, person(account, params.traveller)).find(
          (given) => given.code === code,
        ) ?? {}
      );
    });
    api.post<OfPerson>(address, async ({ account, params, body }) => {
      keepAnswers(account, person(account, params.traveller), body);
    });
  }

  for (const path of ['/user/confirm-answers', '/traveller/confirm-answers']) {
    // Here the traveller comes from the query, not from the path as in the routes above.
    api.put<{ Querystring: { traveller?: string } }>(path, async ({ account, query }) => {
      const given = answersOf(account, person(account, query.traveller));
      if (!given.length) throw new Refusal(400, 'Please answer the health questions first.');
      // Marks everything this person has answered, whichever questionnaire it belongs to. The
      // records are changed in place.
      given.forEach((each) => Object.assign(each, { confirmed: true }));
    });
  }

  type Sent = { Params: { id: string }; Body: { questionnaires: Answers[] } };
  // Checks only that a list of objects was sent. Whether their codes exist is left to keepAnswers.
  const schema = {
    body: {
      type: 'object',
      required: ['questionnaires'],
      properties: { questionnaires: { type: 'array', items: { type: 'object' } } },
    },
  };

  api.post<Sent>('/policies/:id/questionnaires', { schema }, async ({ account, params, body }) => {
    const { id } = find<Quote>(account, 'quotes', params.id);
    for (const each of body.questionnaires) {
      // For policy 12, traveller 7 gives "policy 12 7"; a missing or null traveller_id gives
      // "policy 12 0".
      keepAnswers(account, `policy ${id} ${each.traveller_id ?? 0}`, each);
    }
  });

  api.put<Sent>(
    '/policies/person/questionnaire/:id',
    { schema },
    async ({ account, params, body }) => {
      // Looks through the people of all the account's quotes. The id in the address is text, hence
      // Number; something that isn't a number becomes NaN, equals no id and ends in the 404.
      const insured = quotesOf(account)
        .flatMap(({ insured_persons }) => insured_persons)
        .find(({ id }) => id === Number(params.id));
      if (!insured) throw new Refusal(404, 'We can’t find this person in your account.');
      for (const each of body.questionnaires) keepAnswers(account, `insured ${insured.id}`, each);
    },
  );
};

/** In pounds and inches. */
type Health = Owned & { weight?: number; height?: number; is_smoker?: boolean };
/**
 * Scaling by ten before rounding keeps one decimal: 154 pounds at 70 inches is 1,082,620 / 4,900,
 * rounded to 221, so 22.1.
 */
const bmi = (weight: number, height: number) => Math.round((7030 * weight) / height ** 2) / 10;
/**
 * The reverse of bmi, in whole pounds: an index of 17 at 70 inches is 83,300 / 703, so 118.
 */
const weightFor = (index: number, height: number) => Math.round((index * height ** 2) / 703);

const fitness = (api: FastifyInstance) => {
  for (const path of ['/user/health-info', '/travellers/:traveller/health-info']) {
    api.post<{ Params: { traveller?: string }; Body: Partial<Health> }>(
      path,
      async ({ account, params, body }) => {
        const { id } = personIn(account, params.traveller);
        // Gender and smoking come before the figures.
        const earlier = listOf<Health>(account, 'health').find((each) => each.id === id);
        // Later spreads win: the body replaces what it names and the rest of the earlier record
        // stays, so sending the weight alone doesn't lose the height. The id comes last so that
        // the body can't move the record to another person.
        const { weight, height } = keep<Health>(account, 'health', { ...earlier, ...body, id });
        // The index is null until both figures are known. A height of 0 counts as missing too,
        // which avoids dividing by it.
        return { bmi: weight && height ? bmi(weight, height) : null };
      },
    );
  }

  api.post('/provider/tags/OCCIDENTAL_LIFE', async ({ account }) => {
    // Takes the health record whose id is falsy; without one, the empty object leads to the
    // refusal below.
    const { weight, height, is_smoker } =
      listOf<Health>(account, 'health').find(({ id }) => !id) ?? {};
    if (!weight || !height) throw new Refusal(400, 'Please enter your height and weight first.');
    // The limits depend on the height alone, not on the weight given: at 70 inches they are 118,
    // 279 and, with diabetes, 237 pounds.
    const tags = {
      'person.health_info.weight': weight,
      'person.health_info.is_smoker': is_smoker ?? false,
      'provider.min_weight': weightFor(17, height),
      'provider.max_weight': weightFor(40, height),
      'provider.max_weight_diabetes': weightFor(34, height),
    };
    return { persons: [{ tags }] };
  });
};

type Needs = Record<
  'annual_income' | 'outstanding_mortgages' | 'other_debts' | 'total_asset_value',
  number
>;
type Share = { Params: { id: string }; Body: Omit<Beneficiary, 'id' | 'policy_id'> };
type Application = {
  Body: {
    application_number: number;
    transaction_id?: string | null;
    insured_persons?: { questionnaires?: { data: { answers: string[] } }[] }[];
  };
};

const yearsOfIncome = 10;
const step = 50_000;

/** Numbers that were never given to anybody. */
const unknownNumber = /^q9a0:(000|666|9)/;

const lifeInsurance = (api: FastifyInstance) => {
  for (const insurer of ['teachers-life', 'occidental-life']) {
    api.post<{ Body: Needs }>(`/policies/life/${insurer}/needs-calculator`, async ({ body }) => {
      const { annual_income, outstanding_mortgages, other_debts, total_asset_value } = body;
      const needed =
        annual_income * yearsOfIncome + outstanding_mortgages + other_debts - total_asset_value;
      // Rounds up to the next step: an income of 80,000, a mortgage of 200,000, debts of 10,000
      // and assets of 55,000 need 955,000, which becomes 1,000,000. Assets above the needs give 0,
      // not a negative cover.
      return { recommended_coverage: Math.max(0, Math.ceil(needed / step) * step) };
    });
  }

  const occidental = '/policies/life/occidental-life';
  api.post<Application>(`${occidental}/mib-rx-authorization`, async ({ account, body }) => {
    find(account, 'applications', body.application_number);
    // Flattens people, their questionnaires and the data in them into one list of answers. Missing
    // people or questionnaires count as empty, and an empty list is approved.
    const given = (body.insured_persons ?? [])
      .flatMap(({ questionnaires = [] }) => questionnaires)
      .flatMap(({ data }) => data.answers);
    // A single matching answer turns down the whole application. The pattern has no g flag, so
    // test remembers no position from one answer to the next.
    const isApproved = !given.some((answer) => unknownNumber.test(answer));
    // The outcome is settled and stored now, but the reply gives only the id; the app learns the
    // outcome from the results route.
    const { id } = keep(account, 'recordChecks', { id: newId(), isApproved });
    return { transaction_id: String(id) };
  });
  api.post<Application>(`${occidental}/mib-rx-results`, async ({ account, body }) => {
    find(account, 'applications', body.application_number);
    // The app asks even when the authorization hasn't answered yet.
    if (!body.transaction_id) return { is_approved: false, is_completed: false };
    // Reads the outcome stored at authorization, so asking again gives the same answer.
    const { isApproved } = find(account, 'recordChecks', body.transaction_id);
    return { is_approved: isApproved, is_completed: true };
  });
  api.get<{ Params: { id: string } }>(`${occidental}/application/:id`, async (request) => {
    const { id, premium } = find<Quote>(request.account, 'quotes', request.params.id);
    return { url: publish(request, `Application ${id}`, `$${premium} a month`) };
  });

  const schema = {
    body: {
      type: 'object',
      required: ['name', 'disbursement'],
      properties: {
        name: { type: 'string', minLength: 1 },
        disbursement: { type: 'number', minimum: 0, maximum: 100 },
      },
    },
  };
  api.get<Share>('/policies/life/:id/beneficiaries', async ({ account, params }) => {
    // The policy is looked up in the account first, and its own id is used for comparing because
    // the one in the address is text.
    const policy = find(account, 'quotes', params.id);
    return listOf<Beneficiary>(account, 'beneficiaries').filter(
      ({ policy_id }) => policy_id === policy.id,
    );
  });
  api.post<Share>('/policies/life/:id/beneficiaries', { schema }, async (request) => {
    const { account, params, body } = request;
    const { id: policy_id } = find(account, 'quotes', params.id);
    // The new id and the policy's id follow the body, so the sender can't choose either.
    return keep<Beneficiary>(account, 'beneficiaries', { ...body, id: newId(), policy_id });
  });
  api.put<Share>('/policies/beneficiary/:id', { schema }, async ({ account, params, body }) => {
    // The policy is read from the stored beneficiary, so a change can't move somebody to another
    // policy.
    const { id, policy_id } = find<Beneficiary>(account, 'beneficiaries', params.id);
    keep<Beneficiary>(account, 'beneficiaries', { ...body, id, policy_id });
  });
  api.delete<Share>('/policies/beneficiary/:id', async ({ account, params }) => {
    remove(account, 'beneficiaries', params.id);
  });
};

/** What is asked before somebody is insured, and about whom. */
export const questionnaires = (api: FastifyInstance) => {
  api.get<{ Params: { provider: string; group: string } }>(
    '/user/eligibility/:provider/:group',
    async ({ account, params }) => eligibility(account, params.provider, params.group),
  );
  answers(api);
  fitness(api);
  lifeInsurance(api);
};
