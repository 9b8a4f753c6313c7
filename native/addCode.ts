import { CodeGenerator, type ConfigPlugin, type Mod } from 'expo/config-plugins';

/** Code that goes before (0) or after (1) the first line that the anchor matches. */
export type Insertion = { name: string; code: string; anchor: RegExp; offset: 0 | 1 };

type SourceFile = { contents: string; language: string };

/**
 * Adds code to a file of the native projects, such as `withMainApplication`. Stops the build where a newer Expo writes that
 * file differently; what the code is for would otherwise be silently missing.
 */
export const addCode = <File extends SourceFile>(
  config: Parameters<ConfigPlugin>[0],
  withFile: ConfigPlugin<Mod<File>>,
  insertions: Insertion[],
) =>
  withFile(config, (file) => {
    const comment = file.modResults.language === 'rb' ? '#' : '//';
    file.modResults.contents = insertions.reduce(
      (src, { name, code, anchor, offset }) =>
        CodeGenerator.mergeContents({ src, tag: name, newSrc: code, anchor, offset, comment })
          .contents,
      file.modResults.contents,
    );
    return file;
  });
