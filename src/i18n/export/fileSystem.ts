const files = new Map<string, string>();

/** Where the export's files live: in memory, for one run of the app. */
export const FileSystem = {
  writeToFile: async (path: string, content: string) => void files.set(path, content),
  fileExists: async (path: string) => files.has(path),
  readFile: async (path: string) => files.get(path) ?? '',
};
