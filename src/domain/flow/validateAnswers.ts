const token = /\s*([A-Za-z][A-Za-z\d]*|&&|\|\||[!()])/y;

/** Nothing where the text holds anything else: a rule that can't be read in full must not let anyone pass. */
const tokenize = (text: string) => {
  const tokens: string[] = [];
  const end = text.trimEnd().length;
  for (token.lastIndex = 0; token.lastIndex < end;) {
    const found = token.exec(text)?.[1];
    if (!found) return undefined;
    tokens.push(found);
  }
  return tokens;
};

/** "q1a1:" was left empty, so it counts as no answer; "q1a1:Toronto" counts as "q1a1". */
const given = (answer: string) => {
  const [code, text, ...more] = answer.split(':');
  if (text === undefined || more.length) return answer;
  return text ? code : '';
};

/** Tells whether answers satisfy an insurer's rule, such as "(q1a1 || q1a2) && !q2a1". A rule with a mistake rejects all. */
export class ValidateAnswersUseCase {
  constructor(
    private readonly answers: readonly string[] | null | undefined,
    private readonly validation: string,
  ) {}

  execute(): boolean {
    const tokens = tokenize(this.validation);
    if (!this.answers || !tokens) return false;
    const chosen = new Set(this.answers.map(given));
    let position = 0;

    const accept = (expected: string) => tokens[position] === expected && Boolean((position += 1));

    /** Undefined stands for a mistake in the rule. Every part is read: a mistake behind a true one counts too. */
    const series = (
      operator: string,
      part: () => boolean | undefined,
      join: (one: boolean, other: boolean) => boolean,
    ) => {
      let value = part();
      while (value !== undefined && accept(operator)) {
        const next = part();
        value = next === undefined ? undefined : join(value, next);
      }
      return value;
    };
    const expression = (): boolean | undefined =>
      series('||', conjunction, (one, other) => one || other);
    const conjunction = () => series('&&', term, (one, other) => one && other);
    const term = (): boolean | undefined => {
      if (accept('!')) {
        const value = term();
        return value === undefined ? undefined : !value;
      }
      if (accept('(')) {
        const value = expression();
        return accept(')') ? value : undefined;
      }
      const code = tokens[position];
      if (!code || !/^[A-Za-z]/.test(code)) return undefined;
      position += 1;
      return chosen.has(code);
    };

    const value = expression();
    return position === tokens.length && value === true;
  }
}
