/** A changed template must end the build: without the change it would go on unnoticed. */
module.exports = function replaced(file, found, wanted) {
  // A project that is made over an existing one has it already.
  if (file.contents.includes(wanted)) return file;
  if (!file.contents.includes(found)) throw new Error(`Not found in ${file.path}: ${found}`);
  return { ...file, contents: file.contents.replace(found, wanted) };
};
