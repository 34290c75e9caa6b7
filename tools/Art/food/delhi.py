"""What the kitchens of New Delhi have in common: brass and clay, marigolds, scalloped arches with a view, steel cups."""

import math

from clay.food import Food
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import piece
from food.shapes import leaf, parsley
from food.ware import within

BRASS = ('#FFF0A0', '#F0B83A', '#A8701C')
CLAY = ('#F2AE86', '#C8704A', '#7A3A2A')
SANDSTONE = ('#F5A98A', '#D0664A', '#8A342E')
MARBLE = ('#FFFFFF', '#F3EEF6', '#BDB2D0')
TEAK = ('#C98C58', '#8F5430', '#552C1C')
SAFFRON = ('#FFC65A', '#FF8F1E', '#C8500E')
MARIGOLD = ('#FFE27A', '#FFB01E', '#DE6A0E')
ROSE = ('#FF9CC0', '#E8427E', '#9A1A50')
TURMERIC = ('#FFE27A', '#F6B021', '#B86A10')
MASALA = ('#F79A5A', '#D2531F', '#7E2410')
MINT = ('#D4F08A', '#7CBF3E', '#3E7A2A')
TAMARIND = ('#B8683A', '#6E2E1A', '#38140E')
CREAM = ('#FFFFFF', '#FFF8E8', '#DCC8B4')
STEEL = ('#FFFFFF', '#D4DBE8', '#7D89A3')
LEAF = ('#C4EC7E', '#62B342', '#2B7438')
DRY_LEAF = ('#E8CF8A', '#B98F46', '#715022')
CHAR = '#5E2A18'


# Food


def coriander(a, spots, size=11):
    for i, (x, y) in enumerate(spots):
        parsley(a, x, y, size, i + 1, LEAF)
    return a


def green_chilli(a, x, y, length, turn, c=('#A6E05A', '#3E9A34', '#1C5A26')):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    l = length
    piece(a, f'M0 -7C{n(l * 0.4)} -11 {n(l * 0.8)} -7 {n(l)} 4C{n(l * 0.7)} 8 {n(l * 0.3)} 9 0 7Z', c, 4)
    a.pipe('M0 0L-11 -5', LEAF, 5)
    a.gloss(l * 0.4, -4, l * 0.2, 2, 6)
    a.end()
    return a


def onion_ring(a, x, y, r, turn=0):
    a.group(f'rotate({turn} {n(x)} {n(y)})')
    a.line(el(x, y + 3, r, r * 0.62), '#6E1E4E', 7, 0.35, 1.5)
    a.line(el(x, y, r, r * 0.62), '#A83A7A', 8)
    a.line(el(x, y - 0.6, r - 1, r * 0.6), '#FFE6F4', 4.6)
    a.end()
    return a


def marigold(a, x, y, r, c=MARIGOLD):
    """The flower of every garland."""
    a.flat(el(x + 1, y + 3, r), SHADE, 0.28, 2)
    for k, m, tone in ((1, 11, c[1]), (0.72, 9, c[0]), (0.42, 6, c[1])):
        for i in range(m):
            t = i * 2 * math.pi / m + k * 3
            a.flat(el(x + math.cos(t) * r * k * 0.68, y + math.sin(t) * r * k * 0.62, r * 0.36 * (0.6 + k * 0.4)), tone)
    a.flat(el(x, y, r * 0.2), c[2], 0.8)
    return a


def garland(half, sag, colours=(MARIGOLD, SAFFRON), leaves=True):
    """Marigolds on a string, with mango leaves below; it hangs from (0, 0)."""
    a = Food(1100, 700)
    low = lambda x: sag * (1 - (x / half) ** 2)
    a.pipe(f'M{-half} 0Q0 {sag * 2} {half} 0', LEAF, 4)
    step = 32
    for i, x in enumerate(range(-half + 16, half, step)):
        if leaves and i % 2:
            leaf(a, x, low(x) + 8, 46, 15, 90 + x * 0.03, LEAF)
    for i, x in enumerate(range(-half + 16, half, step)):
        marigold(a, x, low(x) + 3, 18, colours[i // 2 % len(colours)])
    for side in (-1, 1):
        for i in range(6):
            marigold(a, side * (half - 6), 12 + i * 26, 15, colours[i % len(colours)])
    return a


# Ware


def katori(a, x, y, r, colour, metal=STEEL, fill=None):
    """A little metal bowl; (x, y) is the middle of its opening."""
    ry = r * 0.5
    a.drop(x + 2, y + r * 0.62, r * 0.74, r * 0.2, 0.34, 3)
    a.vol(basin(x, y, r, r * 0.66, ry, 0.6), metal, edge=r * 0.16, highlight=[(x - r * 0.64, y + r * 0.3, 3, r * 0.16, -24, 0.8)])
    a.vol(el(x, y, r, ry), metal, edge=r * 0.08)
    a.clay(el(x, y + 1, r * 0.86, ry * 0.82), colour, soft=r * 0.14, rim=0.05)
    if fill:
        within(
            a,
            f'M{n(x - r * 1.4)} {n(y - r * 2)}H{n(x + r * 1.4)}V{n(y)}H{n(x + r * 0.86)}A{n(r * 0.86)} {n(ry * 0.82)} 0 0 1 {n(x - r * 0.86)} {n(y)}H{n(x - r * 1.4)}Z',
            lambda: fill(x, y, r * 0.8, ry * 0.74),
        )
    return a


def brass_plate(w, h, metal=BRASS, pattern=None):
    """A round tray with a hammered rim, which takes the colour of the level."""
    a = Food()
    a.drop(2, h * 0.5, w * 0.46, 13, 0.34, 5)
    a.vol(el(0, 5, w / 2, h / 2), 'trim', edge=5)
    a.vol(el(0, 0, w / 2 - 3, h / 2 - 2), metal, edge=6)
    for i in range(28):
        t = i * math.pi / 14
        a.flat(el(math.cos(t) * (w / 2 - 13), math.sin(t) * (h / 2 - 9), 4.4, 3), pattern or metal[0], 0.9)
    a.hole(el(0, 1, w / 2 - 25, h / 2 - 16), metal, edge=6, opacity=0.3)
    return a


def leaf_bowl(a, w=190, h=84):
    """Dry leaves pinned together, as street food comes."""
    a.drop(2, h * 0.42, w * 0.4, 12, 0.34, 5)
    for t in range(0, 360, 45):
        x, y = math.cos(math.radians(t + 22)) * w * 0.33, math.sin(math.radians(t + 22)) * h * 0.3
        edge = blob(
            [
                (x - w * 0.18, y),
                (x - w * 0.1, y - h * 0.22),
                (x + w * 0.1, y - h * 0.22),
                (x + w * 0.18, y),
                (x + w * 0.1, y + h * 0.24),
                (x - w * 0.1, y + h * 0.24),
            ]
        )
        a.clay(edge, DRY_LEAF, soft=5, shade=0.6)
    a.clay(el(0, 2, w * 0.38, h * 0.34), DRY_LEAF, soft=8, light=0.2)
    for t in range(0, 360, 30):
        a.line(f'M0 2L{n(math.cos(math.radians(t)) * w * 0.44)} {n(2 + math.sin(math.radians(t)) * h * 0.42)}', '#8A6428', 2, 0.4, 0.4)
    return a


# Views, framed by scalloped arches


def arch(x, half, top, spring, bottom, lobes=4):
    """Outline of an arch whose edge is scalloped, as in the old palaces."""
    side = [(half * (1 - u**1.7), spring - (spring - top) * u**0.8) for u in (i / lobes for i in range(lobes + 1))]
    arc = lambda p, q: f'A{n(math.dist(p, q) * 0.56)} {n(math.dist(p, q) * 0.56)} 0 0 1 {n(q[0])} {n(q[1])}'
    left = [(x - u, v) for u, v in side]
    right = [(x + u, v) for u, v in side[::-1]]
    return (
        f'M{n(x - half)} {n(bottom)}V{n(spring)}'
        + ''.join(arc(p, q) for p, q in zip(left + right[1:], (left + right[1:])[1:]))
        + f'V{n(bottom)}Z'
    )


def arcade(sky, draw, stone, inlay, arches=((0, 322),), top=-186, spring=-40):
    """A wall of arches in place of the room's window; (0, 0) is its middle."""
    a = Food(900, 800)
    wall = rr(-356, -214, 712, 432, 20)

    def carved(a):
        for x in range(-330, 340, 44):
            a.flat(poly([(x, -206), (x + 12, -196), (x, -186), (x - 12, -196)], 3), inlay, 0.85)

    a.vol(wall, stone, edge=9, flat=0.4, inner=carved)
    for x, half in arches:
        opening = arch(x, half, top, spring, 196)
        a.line(opening, stone[2], 12, 0.55, 2)
        a.line(opening, stone[0], 8)

        def scene():
            a.flat(rr(-340, -200, 680, 410, 4), a.lin([(0, sky[0]), (0.55, sky[1]), (1, sky[2])], 0, 0, 0, 1))
            draw(a)
            a.line(opening, SHADE, 20, 0.3, 6)

        within(a, opening, scene)
    return a


def dome_on(a, x, y, r, c, tip=BRASS):
    """An onion dome standing on (x, y)."""
    a.clay(
        f'M{n(x - r * 0.86)} {n(y)}C{n(x - r * 1.3)} {n(y - r * 0.8)} {n(x - r * 0.4)} {n(y - r * 1.15)} {n(x)} {n(y - r * 1.7)}C{n(x + r * 0.4)} {n(y - r * 1.15)} {n(x + r * 1.3)} {n(y - r * 0.8)} {n(x + r * 0.86)} {n(y)}Z',
        c,
        soft=r * 0.3,
        rim=0.05,
    )
    a.pipe(f'M{n(x)} {n(y - r * 1.6)}V{n(y - r * 2.1)}', tip, max(3, r * 0.14))
    a.ball(x, y - r * 1.95, r * 0.13, tip)
    return a


def kite(a, x, y, size, colour, turn=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.line(f'M0 {size}Q{size * 0.7} {size * 2.2} {size * 0.2} {size * 3.4}', '#FFFFFF', 2, 0.7)
    a.clay(poly([(0, -size), (size * 0.86, 0), (0, size), (-size * 0.86, 0)], 3), colour, soft=4)
    a.line(f'M0 {-size}V{size}M{-size * 0.8} 0Q0 {-size * 0.5} {size * 0.8} 0', '#FFFFFF', 2, 0.7)
    a.end()
    return a
