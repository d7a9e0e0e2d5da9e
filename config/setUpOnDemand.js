/**
 * A phone's bundle sets up all of the app's modules before the first one runs, thousands that no
 * start needs. Here it hands them to the bundler's `require` as a segment, which is asked for a
 * module when something first needs it. No line moves, so source maps hold.
 */
function onDemand(source) {
  const [runtime, ...modules] = source.split(/\n(?=__d\()/);
  const [last, ...start] = modules.pop()?.split(/\n(?=__r\()/) ?? [];
  if (!start.length) throw new Error('The bundle has another form: it sets up and starts nothing.');

  const cases = [...modules, last].map((code) => {
    const [, number] = /^[\s\S]*\},(\d+),[[{][\s\S]*\);\s*$/.exec(code);
    return `case ${number}:\n${code}break;`;
  });
  const segment = `;__registerSegment(0,function(number){switch(number){${cases.join('')}}});`;
  return [runtime + segment, ...start].join('\n');
}

/** Takes and returns what the bundler writes for a phone. */
const setUpOnDemand = ({ artifacts, assets }) => ({
  artifacts: artifacts.map((each) =>
    each.type === 'js' && typeof each.source === 'string'
      ? { ...each, source: onDemand(each.source) }
      : each,
  ),
  assets,
});

module.exports = { setUpOnDemand };
