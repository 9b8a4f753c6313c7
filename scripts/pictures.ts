/** Draws every picture of the app and writes the registries that name them. */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { format, resolveConfig } from 'prettier';
import sharp from 'sharp';
import { toSvg, type Picture } from './drawing';
import { films, icons, images, nameOf } from './pictureList';

const assets = 'src/presentation/assets';

const emptied = (folder: string) => {
  mkdirSync(folder, { recursive: true });
  readdirSync(folder).forEach((file) => rmSync(`${folder}/${file}`));
  return folder;
};

const writeRegistry = async (folder: string, type: string, files: readonly string[]) => {
  const rows = files.map((file) => `${nameOf(file)}: () => require('./${file}'),`).join('\n');
  const source = `// Written by scripts/pictures.ts
    import { loadedOnUse } from '@/presentation/assets/loadedOnUse';

    const pictures = {\n${rows}\n};

    export type ${type}Name = keyof typeof pictures;
    export const ${type}Registry = loadedOnUse(pictures);`;
  const filepath = `${folder}/index.ts`;
  writeFileSync(filepath, await format(source, { ...(await resolveConfig(filepath)), filepath }));
};

const drawStills = async (folder: string, type: string, pictures: Record<string, Picture>) => {
  emptied(folder);
  const files = await Promise.all(
    Object.entries(pictures).map(async ([name, picture]) => {
      const file = `${name}.webp`;
      await sharp(await toSvg(picture))
        .webp({ quality: 88, alphaQuality: 95, effort: 6, smartSubsample: true })
        .toFile(`${folder}/${file}`);
      return file;
    }),
  );
  await writeRegistry(folder, type, files);
};

const FRAMES = 24;
const FRAME_MS = 60;

const drawFilms = async (folder: string) => {
  emptied(folder);
  const files = await Promise.all(
    Object.entries(films).map(async ([name, { moment, loop }]) => {
      const frames = await Promise.all(
        Array.from({ length: FRAMES }, async (_, frame) => toSvg(await moment(frame / FRAMES))),
      );
      const file = `${name}.gif`;
      await sharp(frames, { join: { animated: true } })
        .gif({ loop, delay: Array<number>(FRAMES).fill(FRAME_MS), effort: 10 })
        .toFile(`${folder}/${file}`);
      return file;
    }),
  );
  await writeRegistry(folder, 'Gif', files);
};

const run = async () => {
  await drawStills(`${assets}/icons`, 'Icon', icons);
  await drawStills(`${assets}/images`, 'Image', images);
  await drawFilms(`${assets}/gifs`);
};
void run();
