"""The little ghost that haunts the counters of Pumpkin Night: its sheet, an arm, two faces."""

import sys

from clay.files import ART, each
from clay.outlines import blob, el
from clay.ramps import SHADE
from food.cookshop import drawn
from food.haunted import GHOST, face, spook


def sheet(a):
    d = spook(0, 60, 58)
    a.clay(d, GHOST, soft=18, light=0.75)
    a.gloss(-26, -32, 9, 16, 22, 0.8)


D = {
    'sheet': drawn(sheet),
    'arm': drawn(lambda a: a.clay(blob([(-2, -10), (20, -16), (34, -6), (24, 8), (0, 12)]), GHOST, soft=7)),
    'smile': drawn(lambda a: face(a, 0, -10, 50)),
    'boo': drawn(lambda a: face(a, 0, -14, 56, 'boo')),
    'shadow': drawn(lambda a: a.flat(el(0, 0, 46, 9), SHADE, 0.4, 5)),
}

each(lambda name: D[name].save_cropped(ART / f'ghost/{name}.svg'), sys.argv[1:] or D)
