function replaced(file, found, wanted) {
  // A project that is made over an existing one has it already.
  if (file.contents.includes(wanted)) return file;
  if (!file.contents.includes(found)) throw new Error(`Not found in ${file.path}: ${found}`);
  return { ...file, contents: file.contents.replace(found, wanted) };
}

/**
 * Changes a text in a file of the phones' projects, `withFile` says which. A changed template must end
 * the build: without the change it would go on unnoticed.
 */
module.exports = (withFile, found, wanted) => (config) =>
  withFile(config, (project) => ({
    ...project,
    modResults: replaced(project.modResults, found, wanted),
  }));
