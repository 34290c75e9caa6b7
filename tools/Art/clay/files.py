"""Where drawings go, and the baker, which measures and paints them."""

import json
import os
import re
import subprocess
import tempfile
from concurrent.futures import ThreadPoolExecutor
from pathlib import Path

TOP = Path(__file__).resolve().parents[3]
CONTENT = TOP / 'content'
ART = CONTENT / 'art'
BAKER = TOP / 'tools/Baker/bin/Debug/net10.0/Tobrellan.Baker.dll'


def write(path, text):
    """A file that is right already is left alone, so that nothing is baked again."""
    path = Path(path)
    path.parent.mkdir(parents=True, exist_ok=True)
    if not path.exists() or path.read_bytes() != text.encode():
        path.write_bytes(text.encode())


def write_rows(path, rows):
    """A JSON table with a line for each drawing."""
    write(path, '{\n' + ',\n'.join(f' {json.dumps(name)}: {json.dumps(row)}' for name, row in rows.items()) + '\n}\n')


def read_rows(path):
    return json.loads(Path(path).read_text('utf-8')) if os.path.exists(path) else {}


def each(work, things):
    """The results of `work` for all things, a few at a time."""
    with ThreadPoolExecutor(4) as pool:
        return list(pool.map(work, things))


def bake(command, svg, *arguments):
    if not BAKER.exists():
        raise SystemExit('The baker is not built: dotnet build tools/Baker')
    with tempfile.TemporaryDirectory() as folder:
        draft = Path(folder, 'draft.svg')
        write(draft, svg)
        line = ['dotnet', BAKER, command, draft, *map(str, arguments)]
        return subprocess.run(line, check=True, stdout=subprocess.PIPE, text=True).stdout


def paint(svg, path, width):
    """Writes a drawing as PNG or WebP."""
    bake('png', svg, path, width)


def paint_box(svg, width=0, least_alpha=5):
    """Width, height, x and y of the paint, in pixels."""
    return tuple(int(v) for v in bake('box', svg, width, least_alpha).split())


def kept_view(path, svg):
    """The view box of the file if it holds this very drawing. Measuring is slow, and a pixel more would move all that uses it."""
    head, _, body = Path(path).read_text('utf-8').partition('>') if os.path.exists(path) else ('', '', None)
    if body == svg.partition('>')[2]:
        return tuple(int(v) for v in re.search(r'viewBox="([^"]+)"', head)[1].split())
