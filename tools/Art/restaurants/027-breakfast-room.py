"""The breakfast room of Munich: three kinds of rolls, potato fritters, soft-boiled eggs, milk coffee."""

import math
import sys

from clay.food import around, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from food.cookshop import CEDAR, CHINA, COPPER, bubbles, drawn, filled, flames, hung, piece, wooden_lid
from food.shapes import bead, capsule, crescent_slice, disc, hsh, leaf, parsley, pour, round_, scatter, slice_, specks, swirl
from food.station import lock
from food.ware import board, bowl, chest, crate, embed, jar, liquid, pot, within
from kitchen.parts import foot, glass, knob, streak

LYE = ('#D98A48', '#9A4A20', '#4E1E12')
GOLD = ('#FFDF98', '#F0A84A', '#B0642A')
RYE = ('#C08E5E', '#80522E', '#482A18')
CRUMB = ('#FFFAE6', '#FBE7B8', '#D9B274')
RAW = ('#FFFDF2', '#F8EBD0', '#DBC098')
SUN = 'paint'
ENAMEL = ('#8EC6F6', '#3E82D8', '#20478E')
QUARK = ('#FFFFFF', '#F6F6EE', '#C6CDBE')
HAM = ('#FFC2C4', '#F08C9A', '#BC5068')
CHEESE = ('#FFF0A0', '#FFCF4A', '#DC9420')
SALMON = ('#FFC09A', '#FF8A58', '#D9563A')
FRITTER = ('#FFDC7E', '#E8983A', '#9A501C')
APPLE = ('#FBF7B4', '#E6DC72', '#B09E38')
CRANBERRY = ('#FF6A70', '#CE1832', '#780E2C')
BRASS = ('#FFEBA0', '#E9B23E', '#A06E1C')
OAK = ('#E7B377', '#BE7F45', '#7C4A28')
D = {}


# Rolls: whole, and cut open with the lid leaning behind the half that is topped


def salt(a, x, y, rx, ry, seed=1):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, 11, seed)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 37 % 90})')
        a.flat(rr(-3.4, -2.8, 6.8, 5.6, 1.6), '#FFFFFF')
        a.end()


def seeds(a, x, y, rx, ry, colour, count, size, seed=2):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, seed)):
        bead(a, u, v, size, size * 0.6, colour, i * 53 % 180, 0.5)


def crust(a, kind, x, y, rx, ry, raw=False):
    colour = RAW if raw else (LYE, GOLD, RYE)[kind]
    outline = blob(round_(x, y, rx, ry, 0.02, kind))

    def marks():
        if kind == 0:
            for turn in (-1, 1):
                a.line(
                    f'M{n(x - rx * 0.5)} {n(y - turn * ry * 0.42)}L{n(x + rx * 0.5)} {n(y + turn * ry * 0.42)}',
                    '#FFF3D2' if not raw else '#E2CCA4',
                    rx * 0.2,
                    0.95,
                    1,
                )
        elif kind == 1:
            for t in range(5):
                u = math.radians(t * 72 - 90)
                a.line(
                    f'M{n(x)} {n(y)}Q{n(x + rx * 0.5 * math.cos(u + 0.5))} {n(y + ry * 0.5 * math.sin(u + 0.5))} {n(x + rx * math.cos(u))} {n(y + ry * math.sin(u))}',
                    colour[2],
                    rx * 0.07,
                    0.75,
                    1,
                )

    a.cast(outline, 2, 5, 4, 0.32)
    a.clay(outline, colour, soft=rx * 0.26, inside=marks)
    if not raw:
        (
            lambda: salt(a, x, y, rx * 0.74, ry * 0.7),
            lambda: seeds(a, x, y, rx * 0.8, ry * 0.78, ('#5C6490', '#2E3458', '#171A34'), 42, rx * 0.045),
            lambda: seeds(a, x, y, rx * 0.76, ry * 0.74, ('#DDF08C', '#96BC48', '#54782A'), 17, rx * 0.115),
        )[kind]()
    a.gloss(x - rx * 0.5, y - ry * 0.56, rx * 0.22, ry * 0.12, -28, 0.65)


def open_roll(kind):
    def draw(a):
        a.drop(0, 18, 96, 24, 0.34, 6)
        crust(a, kind, -34, -52, 64, 46)
        disc(
            a,
            12,
            16,
            86,
            22,
            CRUMB,
            (LYE, GOLD, RYE)[kind],
            k=0.47,
            wob=0.015,
            inside=lambda: (
                specks(a, 12, -8, 70, 30, 26, '#DDB878', 3, kind, 0.6),
                a.line(el(12, -6, 84, 38), (LYE, GOLD, RYE)[kind][1], 5, 0.8, 1),
            ),
        )

    return drawn(draw)


ROLLS = ('pretzel-roll', 'kaiser-roll', 'seed-roll')
for kind, name in enumerate(ROLLS):
    D[name] = open_roll(kind)
    D[name + '-whole'] = D[name + '-portion'] = drawn(lambda a: (a.drop(2, 24, 72, 16, 0.34, 5), crust(a, kind, 0, -8, 72, 46)))


def tray(raw):
    def draw(a):
        a.vol(rr(-104, 2, 208, 34, 12), 'steel', edge=6)
        for kind, x, y in ((1, 0, -24), (0, -58, 0), (2, 58, 0)):
            crust(a, kind, x, y, 42, 30, raw)

    return drawn(draw)


D['pretzel-roll-raw'], D['pretzel-roll-grill'] = tray(True), tray(False)


# What goes on them: each has a corner of its own


def folds(a, x, y, colour, count, w, seed):
    for i in range(count):
        u = x + i * w * 0.62
        p = blob(round_(u, y - i % 2 * 8, w, w * 0.62, 0.14, seed + i, 11))
        piece(
            a,
            p,
            colour,
            6,
            inside=lambda: (
                a.line(p, '#FFF0EC', 6, 0.8, 0.8),
                a.line(f'M{n(u - w * 0.5)} {y}q{n(w * 0.3)} -14 {n(w * 0.5)} -2t{n(w * 0.5)} -4', colour[2], 3.4, 0.5, 1),
            ),
        )


def quark(a):
    pour(
        a,
        [
            (-58, -12),
            (-34, -34),
            (10, -42),
            (56, -34),
            (80, -12),
            (72, 6),
            (56, 22),
            (46, 10),
            (24, 16),
            (10, 30),
            (-2, 16),
            (-22, 14),
            (-34, 24),
            (-44, 8),
        ],
        QUARK,
        soft=8,
    )
    for i, (x, y) in enumerate(scatter(12, -12, 56, 20, 24, 5)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 61 % 180})')
        a.pipe('M-5 0H5', 'herb', 4.6)
        a.end()


def cheese(a):
    """Two slices that stand behind everything else."""
    for x, y, s in ((34, -34, 0.86), (72, -22, 1)):
        p = [(x - 40 * s, y), (x + 10 * s, y - 72 * s), (x + 40 * s, y + 4 * s)]
        d = poly(p, 7)
        a.cast(d, 2, 5, 4, 0.35)
        a.clay(poly([(u + 7, v + 2) for u, v in p], 7), CHEESE, soft=3)
        a.clay(d, CHEESE, soft=6, shade=0.5)
        for u, v, r in ((8, -46, 8), (-12, -18, 9), (16, -14, 7)):
            a.flat(el(x + u * s, y + v * s, r * s, r * s), '#C67C14', 0.75)
            a.flat(el(x + u * s + 1.4, y + v * s + 1.8, r * 0.76 * s, r * 0.74 * s), '#F2B232')


def radish(a, x, y, r=17):
    slice_(a, x, y, r, ('#FF7AA0', '#E0275E', '#94103E'), ('#FFFFFF', '#FFF6F8', '#E6C8D4'))


def gherkin(a, x, y, r=19):
    slice_(a, x, y, r, ('#7EC850', '#3E8E3A', '#1F5A30'), ('#F2FAC8', '#D4EC98', '#A0C45C'))
    specks(a, x, y - 6, r * 0.46, r * 0.26, 7, '#FFFFFF', 2, int(x), 0.95)


def salmon(a):
    for i, (x, y) in enumerate(((-8, -32), (26, -38), (10, -20))):
        p = blob(
            [
                (x - 32, y + 4),
                (x - 20, y - 14),
                (x + 4, y - 11),
                (x + 24, y - 18),
                (x + 36, y - 3),
                (x + 18, y + 12),
                (x - 4, y + 8),
                (x - 22, y + 15),
            ]
        )
        piece(a, p, SALMON, 6, inside=lambda: [a.line(f'M{x + u} {y - 20}q8 16 -3 38', '#FFE0CC', 3, 0.8, 0.6) for u in (-20, -6, 8, 22)])
    leaf(a, 4, -40, 24, 9, -50)
    leaf(a, 6, -40, 22, 8, -8)


D['chive-quark'], D['alp-cheese'], D['smoked-salmon'] = drawn(quark), drawn(cheese), drawn(salmon)


def ham(a):
    """A slice that hangs over the edge of the roll."""
    d = blob(
        [
            (-80, -14),
            (-54, -32),
            (-14, -24),
            (26, -10),
            (58, 6),
            (64, 30),
            (46, 50),
            (26, 38),
            (10, 58),
            (-10, 56),
            (-24, 40),
            (-40, 56),
            (-60, 46),
            (-68, 24),
            (-88, 14),
        ]
    )
    a.cast(d, 2, 6, 4, 0.35)
    a.clay(
        d,
        HAM,
        soft=9,
        inside=lambda: (
            a.line(d, '#FFF0EC', 9, 0.9, 0.8),
            [
                a.line(s, HAM[2], 4, 0.45, 1.4)
                for s in ('M-62 -4Q-70 16 -58 34', 'M-26 -4Q-34 16 -24 34', 'M14 6Q16 24 12 42', 'M42 12Q50 22 44 36')
            ],
            [a.line(s, '#FFE0DE', 4, 0.6, 1.4) for s in ('M-48 -6Q-54 16 -46 34', 'M-8 0Q-12 18 -6 40')],
        ),
    )


D['ham-slices'] = drawn(ham)
D['radishes'] = drawn(lambda a: (radish(a, 76, -20, 21), radish(a, 42, 0, 21), radish(a, 76, 16, 21)))
D['cucumber'] = drawn(lambda a: (gherkin(a, -46, -4, 24), gherkin(a, -12, 14, 24), gherkin(a, 28, 22, 24)))


# Potato fritters


def fritter(a, x, y, r, colour, i=0):
    p = []
    for t in range(26):
        q = math.radians(t * 360 / 26)
        k = r * (1 + (0.07 if t % 2 else -0.05))
        p.append((x + k * math.cos(q), y - 12 + k * 0.6 * math.sin(q)))
    a.slab(p, 12, colour, soft=9, inside=lambda: a.flat(el(x, y - 10, r * 0.66, r * 0.36), colour[0], 0.55, 7))
    chance = hsh(i, r)
    for u, v in scatter(x, y - 13, r * 0.86, r * 0.5, 30, i):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(0, 180)})')
        a.line('M-9 2Q0 -5 9 1', colour[2], 5, 0.5)
        a.line('M-9 0Q0 -7 9 -1', colour[0], 3.2, 0.9)
        a.end()


RAW_FRITTER = ('#FFFBE0', '#F6E6AE', '#CDB06A')
D['potato-fritters'] = drawn(
    lambda a: (fritter(a, -30, -20, 50, FRITTER, 1), fritter(a, 34, -16, 50, FRITTER, 2), fritter(a, 0, 10, 54, FRITTER, 3))
)
D['potato-fritters-grill'], D['potato-fritters-raw'] = (
    drawn(lambda a: fritter(a, 0, 8, 78, FRITTER, 1)),
    drawn(lambda a: fritter(a, 0, 8, 74, RAW_FRITTER, 1)),
)


def apple_sauce(a):
    pour(a, [(-100, -6), (-86, -32), (-58, -42), (-34, -28), (-24, -4), (-38, 22), (-66, 30), (-92, 18)], APPLE, soft=8)
    a.gloss(-70, -24, 12, 5, -20, 0.7)
    crescent_slice(a, -50, -24, 21, -14, ('#FFFCE0', '#FFF0B0', '#E0C070'), '#E0283C')


def cream(a):
    swirl(a, 2, -22, 32, QUARK, 2)
    [parsley(a, x, y, 8) for x, y in ((-8, -46), (12, -36))]


def cranberries(a):
    pour(a, [(34, -22), (54, -38), (84, -32), (100, -6), (88, 20), (60, 28), (38, 12)], CRANBERRY, soft=6)
    for x, y in ((56, -18), (80, -14), (66, 4), (84, 8), (52, 8)):
        bead(a, x, y, 11, 10, CRANBERRY)


D['apple-sauce'], D['sour-cream'], D['cranberries'] = drawn(apple_sauce), drawn(cream), drawn(cranberries)


# Eggs


def egg(a, x, y, s=1, shell=('#FFF2E0', '#F4CFA8', '#C08C66')):
    d = blob(
        [
            (x - 30 * s, y - 22 * s),
            (x - 22 * s, y - 56 * s),
            (x, y - 76 * s),
            (x + 22 * s, y - 56 * s),
            (x + 30 * s, y - 22 * s),
            (x + 18 * s, y + 2 * s),
            (x - 18 * s, y + 2 * s),
        ]
    )
    a.cast(d, 2, 4, 4, 0.3)
    a.clay(d, shell, soft=15 * s)
    a.gloss(x - 12 * s, y - 46 * s, 5 * s, 11 * s, 14, 0.8)


def egg_cup(a):
    a.drop(2, 22, 40, 10, 0.34, 4)
    a.clay(blob([(-26, 22), (-12, 10), (12, 10), (26, 22), (0, 28)]), CHINA, soft=4)
    a.clay(
        'M-34 -22Q-34 16 0 17Q34 16 34 -22Z',
        CHINA,
        soft=9,
        inside=lambda: [a.flat(rr(x - 4, -30, 8, 60, 1), ENAMEL[1], 0.85) for x in (-24, -8, 8, 24)],
    )
    a.clay(el(0, -22, 34, 8), CHINA, soft=3)


def soft_egg(a):
    a.group('translate(0 6)')
    egg_cup(a)
    egg(a, 0, -8, 0.92)
    a.clay('M-22 -50Q-10 -58 0 -51Q12 -58 22 -50L18 -38Q10 -46 4 -38Q-4 -47 -10 -38Q-16 -45 -20 -38Z', 'egg-white', soft=4)
    a.clay(el(0, -54, 20, 9), 'yolk', soft=5)
    a.gloss(-6, -57, 6, 2.6)
    a.clay('M14 -54Q24 -42 17 -24Q11 -22 12 -34Q13 -44 6 -50Z', 'yolk', soft=3)
    a.end()


D['soft-egg'] = drawn(soft_egg)
D['soft-egg-grill'] = D['soft-egg-raw'] = drawn(lambda a: egg(a, 0, 20, 0.92))
D['soft-egg-burnt'] = drawn(
    lambda a: (egg(a, 0, 20, 0.92, ('#8E7A86', '#5A4A58', '#2E2434')), a.line('M-16 -6L-4 -18L2 -6L14 -20', '#2A1E2C', 4, 0.8))
)


# Coffee; (0, 0) is the cup's foot.

CUP = 'M-41 -78H41C41 -34 34 0 14 0H-14C-34 0 -41 -34 -41 -78Z'


def coffee_cup(a):
    a.drop(2, 0, 50, 10, 0.34, 4)
    a.clay(el(0, -1, 52, 11), CHINA, soft=4)
    a.pipe('M38 -62H50Q64 -62 62 -46Q58 -26 34 -26', CHINA, 10)
    a.clay(
        CUP,
        CHINA,
        soft=12,
        inside=lambda: [a.flat(poly([(x - 12, -40), (x, -56), (x + 12, -40), (x, -24)], 2), ENAMEL[1], 0.92) for x in range(-48, 50, 24)],
    )
    a.hole(el(0, -78, 41, 10), CHINA, edge=5, opacity=0.4)


D['cup'], D['cup-filling'] = drawn(coffee_cup), drawn(lambda a: a.clay(el(0, -77, 36, 8), 'fill', soft=3))
D['cup-front'] = drawn(lambda a: a.shine('M-28 -62Q-27 -34 -18 -18', 4, 0.8))
D['milk-foam'] = drawn(
    lambda a: (
        a.cast(el(0, -82, 38, 12), 1, 3, 2, 0.25),
        a.clay(
            blob([(-39, -80), (-30, -95), (-8, -102), (14, -100), (34, -93), (39, -79), (16, -71), (-18, -71)]),
            ('#FFFFFF', '#FFF6E4', '#D9BE9C'),
            soft=7,
        ),
        specks(a, 0, -89, 24, 7, 16, '#7A4A33', 2.2, opacity=0.8),
    )
)


def urn(a):
    a.drop(3, -4, 168, 19, 0.36, 8)
    a.box(-166, -70, 332, 70, 34, 'trim', r=16, edge=9)
    for x in range(-140, 141, 20):
        a.flat(rr(x - 3, -60, 6, 18, 3), '#4A3F69', 0.4)
    for x in (-84, 84):
        a.vol(rr(x - 15, -196, 30, 142, 10), BRASS, edge=6)
    body = 'M-128 -372C-160 -300 -150 -236 -106 -196H106C150 -236 160 -300 128 -372Z'
    a.cast(body, 2, 10, 7, 0.4)
    a.vol(body, SUN, edge=20, flat=0.8, direction=(0, 0, 0.7, 1), highlight=[(-96, -312, 11, 34, 10, 0.7)])
    a.vol(rr(-132, -388, 264, 28, 13), 'trim', edge=6)
    a.vol('M-112 -386C-104 -432 104 -432 112 -386Z', SUN, edge=12, flat=0.8)
    a.ball(0, -430, 15, BRASS)
    a.cast(el(0, -288, 52), 1, 5, 4, 0.35)
    a.vol(el(0, -288, 52), 'paper', edge=7)
    bean = lambda x, y, t: (
        a.group(f'translate({x} {y}) rotate({t})'),
        a.clay(el(0, 0, 22, 15), 'coffee', soft=6),
        a.line('M-18 2Q-6 -8 2 1T18 -2', '#FFE2BE', 3.4, 0.9),
        a.end(),
    )
    bean(-12, -298, -30)
    bean(14, -276, 24)
    for x in (-106, 0, 106):
        a.vol(rr(x - 9, -204, 18, 46, 7), BRASS, edge=4, flat=0.8)
        a.ball(x, -202, 16, BRASS)


D['coffee-urn'] = drawn(urn, 560, 760)
D['urn-lever'] = drawn(lambda a: (a.pipe('M0 0V-20', BRASS, 8), a.ball(0, -27, 11, 'tomato')))


# The oven for a whole batch

MOUTH = rr(-118, -68, 236, 112, 22)


def oven(a, shut=False):
    a.drop(2, 106, 148, 14, 0.38, 7)
    [foot(a, x, 90, 40, 20) for x in (-104, 104)]
    a.vol(rr(36, -146, 46, 60, 8), 'trim', edge=6)
    a.vol(rr(-150, -100, 300, 198, 34), SUN, edge=16, flat=0.7)
    a.vol(rr(-132, -82, 264, 140, 28), 'trim', edge=8)
    a.hole(MOUTH, ('#8A5448', '#5A3038', '#2E1828'), edge=12)
    for x in (-94, -52):
        knob(a, x, 78, 12, turn=x)
    a.vol(rr(-12, 68, 122, 20, 9), 'paper', edge=4)
    for x in range(4, 100, 16):
        a.line(f'M{x} 73v10', ENAMEL[1], 3, 0.8)


D['bakers-oven'] = drawn(oven)
D['oven-glow'] = drawn(lambda a: a.flat(MOUTH, a.rad([(0, '#FFE68A'), (0.55, '#FFA23A'), (1, '#D8502E')], 0.5, 0.9, 0.85)))
D['oven-door'] = drawn(
    lambda a: (
        glass(a, MOUTH, 7, 0.1, '#FFF3D0', [streak(-92, -68, 20, 112), streak(-58, -68, 8, 112)]),
        a.vol(rr(-64, 28, 128, 14, 7), 'trim', edge=4),
    )
)


# Baskets with a gingham cloth, and the board with the bread saw


def roll_basket(a):
    a.drop(2, 66, 84, 13, 0.36, 6)

    def weave(a):
        for row in range(5):
            for x in range(-90, 92, 18):
                a.vol(rr(x + row % 2 * 9, -2 + row * 14, 17, 13, 5), ('#F3C98B', '#D69A4E', '#9A6128'), edge=3, flat=0.9, bounce=0)

    a.vol(rr(-80, -4, 160, 72, 24), ('#9A6128', '#7A4A1E', '#54300F'), edge=9, inner=weave)
    a.vol(rr(-85, -58, 170, 82, 30), 'trim', edge=6, flat=0.5)

    def gingham(a):
        for x in range(-84, 90, 24):
            a.flat(rr(x, -70, 12, 110, 0), ENAMEL[1], 0.35)
        for y in range(-64, 30, 24):
            a.flat(rr(-90, y, 180, 12, 0), ENAMEL[1], 0.35)

    a.vol(rr(-77, -51, 154, 67, 24), 'paper', edge=7, inner=gingham)


def bread_board(a):
    a.drop(3, 70, 120, 15, 0.34, 7)
    a.vol(rr(-128, -8, 254, 80, 16), 'trim', edge=7)
    a.slab(
        around(0, 2, [(-122, -66), (118, -68), (126, 0), (118, 70), (-120, 68), (-128, 0)], 0.74),
        18,
        CEDAR,
        OAK,
        soft=10,
        inside=lambda: [a.line(f'M-130 {y}Q0 {y + 8} 130 {y}', CEDAR[2], 2.6, 0.4, 0.6) for y in range(-44, 60, 18)],
    )
    specks(a, 0, 6, 84, 34, 22, '#D9A45C', 3.4, 3, 0.8)
    [a.vol(poly([(s * 101, -54), (s * 121, -54), (s * 129, 2), (s * 121, 55), (s * 99, 55)], 7), 'trim', edge=5) for s in (-1, 1)]


def saw(a):
    a.cast(rr(-84, -12, 128, 22, 6), 1, 7, 4, 0.3)
    a.vol('M-88 -10H44V12H-78Q-92 8 -88 -10Z', 'steel', edge=5, flat=0.7)
    for x in range(-76, 42, 12):
        a.flat(el(x, 12, 6, 4), '#CFC8E2')
    a.vol(rr(40, -16, 62, 28, 12), OAK, edge=6)
    [a.ball(x, -2, 4, 'honey') for x in (58, 82)]


def copper_pan(a, shut=False):
    a.drop(2, 104, 104, 13, 0.36, 7)
    a.vol(rr(-98, 34, 196, 70, 22), SUN, edge=10)
    [knob(a, x, 72, 12, turn=x) for x in (-52, 52)]
    a.vol(el(0, 34, 92, 30), 'iron', edge=6)
    [a.pipe(f'M{s * 106} -6Q{s * 136} -10 {s * 132} 10Q{s * 128} 24 {s * 100} 18', 'trim', 11) for s in (-1, 1)]
    a.vol(tub(0, -8, 108, 96, 26, 62, 12), COPPER, edge=9, flat=0.7)
    a.vol(ring(0, -8, 109, 63, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -6, 100, 56), ('#E9A27A', '#B8683E', '#7A3A28'), edge=9)
    within(a, el(0, -6, 100, 56), lambda: a.flat(el(0, 2, 96, 50), '#FFC94A', 0.4, 3))
    if shut:
        wooden_lid(a, 100, 58, -14, locked=True)


def egg_pot(a):
    a.drop(2, 78, 58, 11, 0.36, 6)
    a.vol(rr(-54, 46, 108, 32, 14), SUN, edge=7)
    knob(a, 0, 62, 9)
    a.pipe('M54 -2H78', 'iron', 13)
    a.vol(
        tub(0, -14, 57, 52, 60, 20, 14),
        ENAMEL,
        edge=9,
        flat=0.7,
        inner=lambda a: [a.ball(x, y, 4.4, 'white') for x, y in ((-38, 10), (-16, 22), (8, 14), (30, 26), (42, 6), (-30, 36), (16, 38))],
    )
    a.vol(ring(0, -14, 58, 21, 7, 5), 'trim', edge=3, rule='evenodd', flat=0.8)
    a.hole(el(0, -13, 51, 16), ENAMEL, edge=5)
    a.flat(el(0, -10, 48, 13), '#CDEBFA', 0.95)
    a.line('M-30 -11Q-14 -18 4 -12T36 -12', '#FFFFFF', 3, 0.8)


def glass_lid(a):
    d = 'M-56 -8C-52 -46 52 -46 56 -8C40 8 -40 8 -56 -8Z'
    glass(a, d, 6, 0.18, highlight=[streak(-40, -40, 10, 40)])
    a.ball(0, -42, 9, 'tomato')


D.update(
    {
        'roll-basket': drawn(roll_basket),
        'bread-board': drawn(bread_board),
        'bread-saw': drawn(saw),
        'fritter-pan': drawn(copper_pan),
        'fritter-pan-shut': drawn(lambda a: copper_pan(a, True)),
        'pan-flames': flames(66, 24),
        'egg-pot': drawn(egg_pot),
        'egg-lid': drawn(glass_lid),
        'egg-bubbles': bubbles(34, 8, ('#FFFFFF', '#E6F6FD', '#8EC4E0'), 12),
    }
)
D['egg-pot-shut'] = drawn(lambda a: (egg_pot(a), a.group('translate(0 -4) scale(1 .8)'), glass_lid(a), a.end(), lock(a, 0, 14, 0.8)))
D['egg-saucer'] = drawn(
    lambda a: (
        a.drop(2, 22, 68, 14, 0.3, 5),
        a.vol(el(0, 14, 70, 25), CHINA, edge=6),
        a.vol(ring(0, 14, 70, 25, 8, 5), 'trim', edge=3, rule='evenodd', flat=0.8),
        a.pipe('M40 20L78 6', 'steel', 6),
        a.clay(el(84, 3, 12, 8), 'steel', soft=3),
    )
)


# What the player taps

D['supply-chive-quark'] = filled(
    bowl,
    140,
    lambda a, x, y, rx, ry: (
        swirl(a, x, y + ry * 0.6, rx * 0.84, QUARK, 2),
        specks(a, x, y - 14, rx * 0.6, ry, 18, '#4FAE4B', 3.4, opacity=0.95),
    ),
    c=ENAMEL,
    h=0.42,
)
D['supply-ham-slices'] = filled(board, 148, lambda a, x, y, rx, ry: [folds(a, x - 26, y + v, HAM, 3, 25, int(v) + 9) for v in (-18, 8)])
D['supply-alp-cheese'] = filled(
    board,
    148,
    lambda a, x, y, rx, ry: (
        a.group(f'translate({n(x - 42)} {n(y + 14)}) scale(.8)'),
        cheese(a),
        a.end(),
        a.group(f'translate({n(x - 62)} {n(y + 30)}) scale(.8)'),
        cheese(a),
        a.end(),
    ),
)


def bunch(a, x, y, rx, ry):
    for i, u in enumerate((-34, 0, 34)):
        leaf(a, x + u, y - 10, 40, 16, -90 + u * 0.5)
        leaf(a, x + u, y - 10, 34, 14, -62 + u * 0.5)
    for u, v in ((-38, 0), (0, -4), (38, 0), (-19, 16), (19, 16)):
        bead(a, x + u, y + v, 18, 17, ('#FF7AA0', '#E0275E', '#94103E'))
        a.flat(el(x + u, y + v + 13, 6, 4), '#FFFFFF', 0.85, 1)


D['supply-radishes'] = filled(crate, 144, bunch)
D['supply-cucumber'] = filled(
    crate,
    144,
    lambda a, x, y, rx, ry: [
        (
            capsule(a, x - 50, y + v, x + 50, y + v - 8, 27, ('#8ED05C', '#3E8E3A', '#1F5A30')),
            specks(a, x, y + v - 6, 44, 7, 9, '#D4EC98', 2, int(v) + 20),
        )
        for v in (-20, 2, 24)
    ],
)
D['supply-smoked-salmon'] = filled(
    chest,
    148,
    lambda a, x, y, rx, ry: [
        (a.group(f'translate({n(x + u)} {n(y + v)}) scale(.95)'), salmon(a), a.end()) for u, v in ((-30, 22), (16, 36))
    ],
)
D['supply-potato-fritters'] = filled(
    bowl,
    150,
    lambda a, x, y, rx, ry: [
        fritter(a, x + u, y + v, 30, RAW_FRITTER, i) for i, (u, v) in enumerate(((-28, -2), (28, -4), (0, 14), (0, -16)))
    ],
    c=OAK,
    h=0.42,
)
D['supply-apple-sauce'] = filled(
    jar,
    160,
    lambda a, x, y, r, h: (
        a.flat(rr(x - r, y, r * 2, h, 4), a.lin([(0, APPLE[0]), (1, APPLE[1])], 0, 0, 0, 1)),
        a.flat(el(x, y, r, r * 0.3), APPLE[0]),
    ),
)
embed(
    D['supply-apple-sauce'],
    drawn(
        lambda a: (
            a.vol(rr(-26, -70, 52, 40, 10), 'paper', edge=4),
            a.clay(el(0, -49, 13, 12), 'apple', soft=5),
            leaf(a, 2, -60, 14, 6, -30),
        )
    ),
)
D['supply-sour-cream'] = filled(
    bowl,
    146,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, QUARK), a.pipe(f'M{x + 10} {y + 4}L{x + 48} {y - 52}', OAK, 12)),
    c='plum',
    h=0.44,
)
D['supply-cranberries'] = filled(
    pot,
    154,
    lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, CRANBERRY),
        [bead(a, u, v, 10, 9, CRANBERRY) for u, v in scatter(x, y + 3, rx * 0.74, ry * 0.6, 12, 3)],
    ),
    c=CHINA,
)


# The room: gingerbread hearts and enamel mugs on a string


def heart(a, x, y, s, colour, **how):
    a.clay(
        f'M{n(x)} {n(y + 38 * s)}C{n(x - 62 * s)} {n(y)} {n(x - 40 * s)} {n(y - 44 * s)} {n(x)} {n(y - 16 * s)}C{n(x + 40 * s)} {n(y - 44 * s)} {n(x + 62 * s)} {n(y)} {n(x)} {n(y + 38 * s)}Z',
        colour,
        soft=7 * s,
        **how,
    )


def keepsake(a, i, x):
    if i % 2:
        a.pipe('M0 0V14', 'iron', 4)
        a.pipe('M24 40H36Q44 40 44 52Q44 66 22 66', ENAMEL, 7)
        a.vol(rr(-28, 22, 56, 58, 12), ENAMEL, edge=7, flat=0.8)
        a.hole(el(0, 24, 27, 7), CHINA, edge=3)
        [a.ball(u, v, 4, 'white') for u, v in ((-14, 44), (2, 58), (14, 40), (-10, 68))]
    else:
        a.line('M-14 0Q-18 16 -14 22M14 0Q18 16 14 22', '#E0283C', 5)
        heart(a, 0, 50, 1.06, ('#C88450', '#8A4A28', '#4E2414'))
        a.line('M0 78C-44 52 -30 16 0 38C30 16 44 52 0 78Z', '#FFFFFF', 5, 0.95)
        heart(a, 0, 54, 0.34, 'rose')


D['keepsakes'] = hung(keepsake, 100, 'paper')

save_restaurant('027-breakfast-room', D, sys.argv[1:])
