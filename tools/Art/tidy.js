// The manner of the scripts that draw: tells what differs from it, or mends it with --mend. Called by "dev check" and "dev mend".
const fs = require('fs');
const path = require('path');
const { Workspace, PositionEncoding } = require('@astral-sh/ruff-wasm-nodejs');

function* scripts(folder) {
    for (const entry of fs.readdirSync(folder, { withFileTypes: true })) {
        const file = path.join(folder, entry.name);
        if (entry.isDirectory() && entry.name !== 'node_modules') yield* scripts(file);
        else if (entry.name.endsWith('.py')) yield file;
    }
}

const ours = [...scripts(__dirname)].flatMap(file => path.relative(__dirname, file).replace(/\.py$/, '').split(path.sep));
const manner = new Workspace({
    'line-length': 140,
    'target-version': 'py39',
    format: { 'quote-style': 'preserve', 'skip-magic-trailing-comma': true },
    // Names that are not there or not used, star imports, and the order of imports.
    lint: { select: ['F', 'I'], isort: { 'known-first-party': ours } },
}, PositionEncoding.Utf16);

function mended(text) {
    // Edits of one round may touch each other, so only the first of those is taken.
    for (let round = 0; round < 10; round++) {
        const lines = text.split('\n');
        const starts = [0];
        for (const line of lines) starts.push(starts[starts.length - 1] + line.length + 1);
        const at = place => starts[place.row - 1] + place.column - 1;
        const edits = manner.check(text).flatMap(fault => fault.fix ? fault.fix.edits : [])
            .map(edit => ({ from: at(edit.location), to: at(edit.end_location), text: edit.content || '' }))
            .sort((a, b) => a.from - b.from);
        if (!edits.length) break;
        let out = '', end = 0;
        for (const edit of edits) {
            if (edit.from < end) continue;
            out += text.slice(end, edit.from) + edit.text;
            end = edit.to;
        }
        text = out + text.slice(end);
    }
    return manner.format(text);
}

const mend = process.argv.includes('--mend');
for (const file of scripts(__dirname)) {
    const text = fs.readFileSync(file, 'utf8');
    const name = path.relative(path.join(__dirname, '../..'), file).replaceAll('\\', '/');
    try {
        const good = mend ? mended(text) : manner.format(text);
        if (mend && good !== text) fs.writeFileSync(file, good);
        for (const fault of manner.check(mend ? good : text)) console.log(`${name}(${fault.start_location.row}): ${fault.message}`);
        if (mend || good === text) continue;
        const [now, wanted] = [text.split('\n'), good.split('\n')];
        console.log(`${name}(${now.findIndex((line, i) => line !== wanted[i]) + 1}): not formatted; "./dev mend" does it`);
    } catch (problem) {
        console.log(`${name}(1): ${problem}`);
    }
}
