"""What the kitchens of Bangkok have in common: banana leaves, skewers, rattan, views of the city."""

import math

from clay.numbers import tenths as n
from clay.outlines import blob, el, rr
from clay.ramps import SHADE
from food.shapes import wedge

LEAF = ('#C4EC7E', '#62B342', '#2B7438')
RATTAN = ('#FBE0A0', '#E0AE5E', '#9C6A30')
TEAK = ('#C98C58', '#8F5430', '#552C1C')
GOLD = ('#FFF0A0', '#F0B83A', '#A8701C')
CREAM = ('#FFFFFF', '#FFF8E8', '#DCC8B4')
CHILLI = ('#FF7A5E', '#E32A28', '#8E1220')
LIME = ('#E2F58A', '#9AD03E', '#4C8E2E')
CLAY = ('#E8A37E', '#B8653F', '#6E3326')


def banana_leaf(a, x, y, w, h, turn=0, c=LEAF):
    """A piece of the leaf, cut square, as a mat under food."""
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    edge = blob(
        [
            (-w / 2, -h * 0.3),
            (-w * 0.3, -h * 0.5),
            (w * 0.28, -h * 0.48),
            (w / 2, -h * 0.26),
            (w * 0.48, h * 0.3),
            (w * 0.26, h * 0.5),
            (-w * 0.3, h * 0.47),
            (-w * 0.49, h * 0.26),
        ],
        0.42,
    )

    def veins():
        for i in range(-5, 6):
            a.line(
                f'M{n(i * w * 0.1)} 0L{n(i * w * 0.1 + w * 0.07)} {n(-h * 0.5)}M{n(i * w * 0.1)} 0L{n(i * w * 0.1 + w * 0.07)} {n(h * 0.5)}',
                c[0],
                2,
                0.5,
            )
        a.line(f'M{n(-w * 0.5)} 0H{n(w * 0.5)}', '#F2FFC8', 4, 0.8, 0.4)

    a.cast(edge, 1, 4, 3, 0.3)
    a.clay(edge, c, soft=6, shade=0.5, rim=0.1, inside=veins)
    a.end()
    return a


def on_stick(a, y, pieces, left=-92, right=96, tilt=9):
    """A bamboo skewer across the plate, its handle on the left; each piece draws itself at (x, y)."""
    rise = lambda x: y - tilt * x / 100
    a.line(f'M{left + 2} {n(rise(left) + 6)}L{right} {n(rise(right) + 6)}', SHADE, 8, 0.3, 2.5)
    a.pipe(f'M{left} {n(rise(left))}L{right} {n(rise(right))}', ('#FFE9B8', '#E2B670', '#9E7038'), 7)
    for x, draw in pieces:
        a.group(f'translate({n(x)} {n(rise(x))}) rotate({n(-math.degrees(math.atan(tilt / 100)))})')
        draw(a)
        a.end()
    return a


def bulbs(a, width, sag, colours=('#FFE07A',)):
    """A string of lights; they hang from (0, 0)."""
    half = width / 2
    low = lambda x: sag * (1 - (x / half) ** 2)
    a.pipe(f'M{n(-half)} 0Q0 {n(sag * 2)} {n(half)} 0', 'iron', 4)
    for i, x in enumerate(range(int(-half) + 36, int(half) - 20, 62)):
        colour = colours[i % len(colours)]
        a.flat(el(x, low(x) + 24, 30), colour, 0.35, 12)
        a.vol(rr(x - 7, low(x) - 2, 14, 16, 4), 'iron', edge=3)
        a.flat(el(x, low(x) + 25, 13, 15), colour)
        a.gloss(x - 4, low(x) + 20, 4, 5, 0, 0.9)
    return a


def lime_wedge(a, x, y, size=22, turn=0):
    wedge(a, x, y, size, 'lime', turn)
    return a
