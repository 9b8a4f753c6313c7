import { readdirSync } from 'node:fs';

const capabilities = readdirSync(__dirname, { withFileTypes: true }).filter((entry) =>
  entry.isDirectory(),
);

/** The bundler takes `index.ts` before it looks for `index.web.tsx`: the browser would get the phone's side. */
test.each(capabilities.map(({ name }) => [name]))('%s has a side for the browser', (name) => {
  const files = readdirSync(`${__dirname}/${name}`);
  const [phone = ''] = files.filter((file) => /^index\.tsx?$/.test(file));
  expect(files).toContain(phone.replace('index', 'index.web'));
});

test.each(capabilities.map(({ name }) => [name]))('%s has a fake for tests', (name) => {
  expect(require(`./${name}/fake`)).toHaveProperty(name);
});
