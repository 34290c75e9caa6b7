"""The house with the Russian stove: trout over a wood fire, open mushroom pies, baked apples, raspberry shakes."""

import math
import sys

from clay.food import save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import blob, el, poly, puff, ring, rr, tub
from clay.ramps import SHADE
from food.bowls import view
from food.cookshop import COPPER, WALNUT, drawn, filled
from food.keepsakes import table_end
from food.moscow import BERRY, BIRCHBARK, COBALT, DILL, GOLD, PINE, PORCELAIN, birch, dill, gzhel
from food.shapes import bead, capsule, dome, fish, hsh, leaf, pour, round_, scatter, specks
from food.ware import basket, board, bowl, chest, crate, embed, jar, liquid, within
from kitchen.parts import foot, glass

TROUT = ('#FFD88A', '#E0923C', '#8A4620')
FRESH = ('#FFE0D8', '#C4A8B4', '#6E6484')
BEET = ('#FF8AC0', '#CC2270', '#780C44')
KRAUT = ('#FFFDE4', '#F2E8AE', '#BCA862')
POTATO = ('#FFF8D2', '#FBE29A', '#CFA04C')
CRUST = ('#FFDC8E', '#E89C3C', '#9E561A')
DOUGH = ('#FFFCEE', '#F8EACA', '#D2B488')
CAP = ('#D8A070', '#96582F', '#522A18')
BAKED = ('#FFC07A', '#DC5A2C', '#8A2218')
APPLE = ('#FFA08A', '#E2383A', '#941C34')
FLESH = ('#FFFBE0', '#FBE9AE', '#D8B066')
NUT = ('#E8B078', '#AE6C36', '#6A3A1C')
CRANBERRY = ('#FF8A98', '#D81E40', '#7E0A2A')
SHAKE = ('#FFD6E2', '#FF9ABC', '#DC5A8C')
RED = ('#FF8A78', '#E03038', '#8E1228')
D = {}


# Trout


def trout(a, raw=False, k=1):
    a.group(f'scale({k})')
    fish(a, 0, -34, 196, 0, FRESH if raw else TROUT, cooked=not raw)
    for i, (x, y) in enumerate(((-30, -48), (-12, -56), (8, -50), (26, -44), (-4, -40), (40, -36), (-22, -34))):
        a.flat(el(x, y, 3.2, 2.6), '#4A2A44' if raw else '#5A2412', 0.6)
    if raw:
        a.line('M-52 -34Q0 -26 56 -34', '#FF9AAE', 6, 0.6, 2)
    a.end()


def potatoes(a):
    for i, (x, y) in enumerate(((-60, -72), (-90, -58), (-28, -66))):
        a.cast(el(x, y, 23, 19), 1, 5, 4, 0.32)
        a.clay(blob(round_(x, y, 24, 20, 0.05, i)), POTATO, soft=9).gloss(x - 8, y - 9, 7, 3.4, -20, 0.95)
    for x, y, t in ((-74, -80, 10), (-44, -72, 20), (-104, -62, -20)):
        dill(a, x, y, 15, t)


def relish(a):
    heap = blob([(34, 18), (42, -4), (62, -14), (84, -6), (96, 14), (80, 30), (52, 32)])
    a.cast(heap, 1, 5, 4, 0.34)
    a.clay(heap, BEET, soft=9, inside=lambda: specks(a, 66, 10, 26, 16, 26, '#FFB8DC', 2.6, 5, 0.8))
    a.gloss(56, -2, 9, 3.6, -18, 0.9)


def cabbage(a):
    a.drop(60, -42, 34, 12, 0.3)
    a.clay(blob(round_(58, -64, 36, 25, 0.1, 3)), KRAUT, soft=7)
    chance = hsh(6)
    for x, y in scatter(58, -66, 32, 22, 30, 4):
        a.group(f'translate({n(x)} {n(y)}) rotate({chance.randint(-80, 80)})')
        a.pipe('M-13 4Q-2 -9 13 2', KRAUT, 5.6)
        a.end()
    for x, y in ((46, -80), (68, -72), (54, -62), (80, -82)):
        bead(a, x, y, 6.6, 6.2, CRANBERRY, 0, 0.95)


D.update(
    {
        'trout': drawn(lambda a: (a.group('translate(2 16)'), trout(a, False, 0.9), a.end())),
        'trout-raw': drawn(lambda a: trout(a, True)),
        'trout-grill': drawn(trout),
        'dill-potatoes': drawn(potatoes),
        'beet-relish': drawn(relish),
        'sauerkraut': drawn(cabbage),
    }
)


# The pie is open along its back, so that everybody sees what is in it

BOAT = [(-96, -14), (-66, -44), (-20, -58), (24, -58), (68, -44), (98, -14), (66, 16), (20, 30), (-24, 30), (-66, 16)]
SLIT = [(-62, -18), (-34, -36), (0, -42), (36, -36), (64, -18), (34, -4), (0, 2), (-32, -4)]


def boat(a, c):
    a.drop(2, 26, 88, 17, 0.36, 6)
    a.clay(blob(BOAT), c, soft=18, shade=0.9)


def shroom(a, x, y, r, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({n2(r / 20)})')
    a.cast(el(0, 4, 19, 17), 1, 4, 3, 0.34)
    a.clay(rr(-8, -2, 16, 25, 7), ('#FFFFFA', '#FBEED8', '#CBB090'), soft=5, rim=0)
    a.clay('M-21 4C-23 -12 -12 -20 0 -20S23 -12 21 4Q0 12 -21 4Z', CAP, soft=8, rim=0).gloss(-7, -11, 6, 3, -20, 0.9)
    a.end()


def filling(a):
    a.flat(blob(SLIT), '#7A4424')
    for i, (x, y) in enumerate(((-42, -22), (0, -34), (42, -22), (-22, -22), (22, -20), (0, -12))):
        shroom(a, x, y, 19, (-24, 4, 22, 14, -12, 0)[i])
    for x, y, t in ((-34, -8, 0), (16, -4, -20)):
        dill(a, x, y, 12, t)


LIPS = (
    [(-97, -14), (-64, -46), (0, -62), (64, -46), (97, -14), (62, -20), (34, -36), (0, -42), (-34, -36), (-62, -20)],
    [(-97, -12), (-62, -16), (-32, 0), (0, 5), (32, 0), (62, -16), (97, -12), (64, 20), (0, 35), (-64, 20)],
)


def braid(a, c, shiny=True):
    """The two lips of the pie, pinched along the opening."""
    for up, lip in zip((1, -1), LIPS):
        a.cast(blob(lip), 1, 4, 3, 0.3)
        a.clay(blob(lip), c, soft=10, shade=0.85)
        for i in range(-4, 5):
            x = i * 16
            y = -19 - up * math.sqrt(max(0, 1 - (x / 84) ** 2)) * 30
            a.line(f'M{x} {n(y + up * 12)}Q{n(x + 5)} {n(y + up * 3)} {n(x + 3)} {n(y - up * 7)}', c[2], 4, 0.55, 0.8)
            a.line(f'M{x - 4} {n(y + up * 11)}Q{n(x + 1)} {n(y + up * 3)} {n(x - 1)} {n(y - up * 5)}', c[0], 2.6, 0.8, 0.5)
    if shiny:
        a.gloss(-52, -43, 20, 4, -22, 0.8)
        a.gloss(-44, 17, 22, 3.6, 14, 0.6)
        a.gloss(46, -46, 12, 3, 20, 0.6)


whole_pie = lambda c, shiny: drawn(lambda a: (boat(a, c), filling(a), braid(a, c, shiny)))
D.update(
    {
        'pie-dough': drawn(lambda a: boat(a, CRUST)),
        'mushroom-filling': drawn(filling),
        'mushroom-filling-grill': whole_pie(CRUST, True),
        'mushroom-filling-raw': whole_pie(DOUGH, False),
        'golden-crust': drawn(lambda a: braid(a, CRUST)),
        'flat-dough': drawn(lambda a: boat(a, DOUGH)),
        'dough-braid': drawn(lambda a: braid(a, DOUGH, False)),
    }
)


# Apples


def apple_(a, c, raw=False, x=0, y=0, k=1):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    a.drop(2, 30, 52, 13, 0.36, 5)
    body = blob([(-62, -26), (-54, -60), (-24, -72), (0, -66), (24, -72), (54, -60), (62, -26), (48, 14), (20, 32), (-20, 32), (-48, 14)])

    def skin():
        a.flat(el(-16, -30, 30, 40), '#FFE27A' if raw else '#FFCB62', 0.5, 12)
        if not raw:
            [a.line(f'M{u} -66Q{n(u * 1.6)} -20 {n(u * 0.9)} 28', '#7E2014', 2.6, 0.4, 1) for u in (-38, -16, 8, 30)]

    a.clay(body, c, soft=19, inside=skin).gloss(-32, -44, 9, 15, 24, 0.85)
    a.clay(el(0, -64, 31, 12), FLESH, soft=5, rim=0)
    a.hole(el(0, -63, 19, 7), NUT, edge=4)
    if not raw:
        pour(
            a,
            [(-48, 20), (-20, 30), (24, 30), (52, 18), (66, 32), (30, 44), (-28, 44), (-64, 32)],
            ('#FFE08A', '#F2A22E', '#B0661A'),
            soft=5,
        )
    a.end()


def nuts(a):
    for i, (x, y) in enumerate(((-12, -72), (10, -74), (0, -82), (-2, -68), (18, -68), (-20, -67))):
        nut = blob(round_(x, y, 11, 8.6, 0.14, i + 2))
        a.cast(nut, 1, 3, 2, 0.3)
        a.clay(nut, NUT, soft=4, rim=0, inside=lambda x=x, y=y: a.line(f'M{x - 7} {y}h14', NUT[2], 2, 0.6))
    pour(
        a,
        [(-26, -70), (-8, -80), (14, -78), (28, -68), (34, -44), (26, -40), (20, -58), (4, -62), (-8, -40), (-16, -42), (-18, -60)],
        ('#FFEE9A', '#FFBE32', '#CC7E12'),
        soft=5,
        opacity=0.86,
    )


def berries(a):
    for x, y in ((-13, -88), (9, -90), (-2, -101), (22, -82), (-24, -79)):
        a.flat(el(x + 1, y + 4, 9, 6), SHADE, 0.3, 2)
        bead(a, x, y, 10, 9.4, CRANBERRY, 0, 0.95)
    for t in (-30, -150):
        leaf(a, 2, -106, 25, 13, t, DILL)


def stuffed(a, c, raw):
    apple_(a, c, raw)
    nuts(a)
    berries(a)


D.update(
    {
        'apple': drawn(lambda a: apple_(a, BAKED)),
        'apple-fresh': drawn(lambda a: apple_(a, APPLE, True)),
        'apple-raw': drawn(lambda a: (a.group('scale(.9)'), stuffed(a, APPLE, True), a.end())),
        'apple-grill': drawn(lambda a: (a.group('scale(.9)'), stuffed(a, BAKED, False), a.end())),
        'nuts-and-honey': drawn(nuts),
        'cranberries': drawn(berries),
    }
)


# Raspberry shake

SHAKER = 'M-34 -118H34L24 -8Q23 0 14 0H-14Q-23 0 -24 -8Z'


def froth_(a):
    top = blob([(-37, -112), (-42, -126), (-26, -142), (-8, -136), (4, -150), (22, -138), (40, -128), (37, -111), (16, -106), (-16, -106)])
    a.pipe('M12 -110L34 -176', BERRY, 10)
    [a.line(f'M{n(15 + i * 5)} {n(-120 - i * 14)}l8 3', '#FFFFFF', 4) for i in range(4)]
    a.clay(top, ('#FFFFFF', '#FFEAF2', '#E6B4CC'), soft=8).gloss(-18, -130, 9, 4, -20, 0.95)
    r = blob(round_(-8, -147, 12, 11, 0.05, 2))
    a.clay(r, CRANBERRY, soft=4)
    [bead(a, -8 + u, -147 + v, 3.6, 3.4, CRANBERRY, 0, 0.7) for u, v in ((-6, -3), (0, -7), (6, -3), (-3, 3), (4, 4))]


D.update(
    {
        'shake-glass': drawn(lambda a: (a.drop(2, -1, 30, 8, 0.34, 4), a.flat(SHAKER, '#EEF7FC', 0.8))),
        'shake-glass-filling': drawn(lambda a: a.clay('M-32 -112H32L22 -10Q21 -5 14 -5H-14Q-21 -5 -22 -10Z', 'fill', soft=10, rim=0.05)),
        'shake-top': drawn(froth_),
        'shake-glass-front': drawn(
            lambda a: (glass(a, SHAKER, 5, 0.05), [a.line(f'M{x} -100L{n(x * 0.7)} -8', '#FFFFFF', 3, 0.55) for x in (-22, -8, 8, 22)])
        ),
    }
)


# Boxes, white and blue


def gzhel_bowl(fill, width=188):
    a = filled(bowl, width, fill, c=PORCELAIN, h=0.42)
    [gzhel(a, x, y, 0.44) for x, y in ((-44, -34), (0, -27), (44, -34))]
    return a


raw_apple = lambda a, x, y, i: (
    a.cast(el(x, y, 23), 1, 4, 3, 0.34),
    a.clay(blob(round_(x, y, 25, 23, 0.04, i)), APPLE if i % 2 else ('#F0F08A', '#B8C83E', '#6E8426'), soft=9).gloss(
        x - 8, y - 9, 7, 4, -20, 0.95
    ),
    a.pipe(f'M{x} {y - 18}l5 -12', WALNUT, 4),
)
D.update(
    {
        'supply-trout': filled(
            chest, 196, lambda a, x, y, rx, ry: [embed(a, D['trout-raw'], x + u, y + v, 0.62, t) for u, v, t in ((-4, 6, -4), (4, 26, 3))]
        ),
        'supply-dill-potatoes': filled(
            basket,
            188,
            lambda a, x, y, rx, ry: (
                [
                    (
                        a.cast(el(x + u, y + v, 23, 19), 1, 4, 3, 0.3),
                        a.clay(blob(round_(x + u, y + v, 24, 20, 0.05, i)), POTATO, soft=8).gloss(x + u - 8, y + v - 8, 6, 3),
                    )
                    for i, (u, v) in enumerate(((-40, -8), (2, -14), (42, -6), (-18, 8), (24, 10)))
                ],
                dill(a, x - 26, y - 14, 20, -20),
                dill(a, x + 10, y, 18, 10),
            ),
        ),
        'supply-beet-relish': gzhel_bowl(
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, BEET), specks(a, x, y + 4, rx * 0.7, ry * 0.6, 44, '#FFB8DC', 2.8))
        ),
        'supply-sauerkraut': filled(
            jar,
            190,
            lambda a, x, y, r, H: (
                a.flat(f'M-90 {n(y)}H90V20H-90Z', KRAUT[1]),
                [a.line(f'M{n(u)} {n(v)}q14 -12 30 2', KRAUT[i % 3], 6, 0.9) for i, (u, v) in enumerate(scatter(-12, -50, 74, 54, 90, 4))],
                [
                    bead(a, u, v, 8.4, 8, CRANBERRY, 0, 0.95)
                    for u, v in ((-40, -24), (10, -32), (44, -20), (-18, -60), (34, -66), (-46, -88), (4, -92))
                ],
            ),
        ),
        'supply-pie-dough': filled(
            board,
            200,
            lambda a, x, y, rx, ry: (
                dome(a, x - 24, y + 18, 46, 42, DOUGH, 0.4),
                a.group(f'translate({x + 46} {y + 2}) rotate(52)'),
                capsule(a, -46, 0, 46, 0, 25, PINE),
                capsule(a, -62, 0, -50, 0, 12, RED),
                capsule(a, 50, 0, 62, 0, 12, RED),
                a.end(),
            ),
        ),
        'supply-mushroom-filling': filled(
            basket,
            188,
            lambda a, x, y, rx, ry: [
                shroom(a, x + u, y + v, 27, t) for u, v, t in ((-42, -8, -20), (0, -18, 8), (42, -8, 24), (-20, 6, -6), (24, 8, 12))
            ],
        ),
        'supply-golden-crust': gzhel_bowl(
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFE98A', '#FFC03A', '#DC8618')),
                a.pipe(f'M{x + 8} {y}L{x + 62} {y - 72}', PINE, 10),
                a.vol(rr(x - 12, y - 12, 30, 20, 6), ('#FFF0D0', '#E8C48A', '#A87840'), edge=4),
            )
        ),
        'supply-apple': filled(
            crate,
            192,
            lambda a, x, y, rx, ry: [
                raw_apple(a, x + u, y + v, i) for i, (u, v) in enumerate(((-46, -8), (2, -12), (48, -8), (-22, 12), (26, 12)))
            ],
        ),
        'supply-nuts-and-honey': gzhel_bowl(
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFEE9A', '#FFBE32', '#CC7E12')),
                [
                    (a.cast(el(u, v, 13, 10), 1, 3, 2, 0.3), a.clay(blob(round_(u, v, 14, 11, 0.14, i)), NUT, soft=4, rim=0))
                    for i, (u, v) in enumerate(scatter(x, y + 2, rx * 0.7, ry * 0.56, 11, 4))
                ],
            )
        ),
        'supply-cranberries': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                bead(a, u, v - 12 * (1 - ((u - x) / rx) ** 2), 10, 9.6, CRANBERRY, 0, 0.95)
                for u, v in scatter(x, y, rx * 0.84, ry * 0.76, 34, 5)
            ],
        ),
    }
)


# The stove: white and blue tiles, a mouth for the fire, a grate on top, and a lid as long as the grate


def tile_wall(a, x0, y0, w, h, s=56):
    for row in range(int(h / s) + 1):
        for i in range(int(w / s) + 1):
            x, y = x0 + i * s, y0 + row * s
            a.vol(rr(x + 1, y + 1, s - 2, s - 2, 7), PORCELAIN, edge=4, flat=0.9, bounce=0)
            if (row + i) % 2:
                gzhel(a, x + s / 2, y + s / 2, s / 130)
            else:
                a.flat(
                    poly([(x + s / 2, y + 12), (x + s - 12, y + s / 2), (x + s / 2, y + s - 12), (x + 12, y + s / 2)], 3), COBALT[1], 0.85
                )
                a.flat(el(x + s / 2, y + s / 2, 6), '#FFFFFF')


ARCH = 'M-118 158V84C-118 34 118 34 118 84V158Z'


def stove(a):
    a.drop(4, 166, 312, 18, 0.4, 9)
    body = rr(-306, 30, 612, 134, 20)
    a.cast(body, 2, 7, 6, 0.35)
    a.vol(body, PORCELAIN, edge=12, inner=lambda a: tile_wall(a, -308, 30, 620, 130))
    a.vol('M-132 164V82C-132 18 132 18 132 82V164Z', 'trim', edge=8, flat=0.6)
    a.hole(ARCH, ('#6A3A44', '#3E1C2A', '#1E0D1A'), edge=12)
    for u in (-70, -22, 26, 74):
        capsule(a, u - 26, 150, u + 26, 146, 17, BIRCHBARK)
    a.vol(rr(-318, -44, 636, 86, 26), 'trim', edge=9, flat=0.5)
    pit = rr(-300, -34, 600, 62, 18)
    a.hole(pit, 'iron', edge=10)
    within(
        a,
        pit,
        lambda: (
            [a.ball(x, 10 + x % 13, 15, ('#FFB062', '#C8502E', '#6E2230'), 11) for x in range(-296, 300, 27)],
            [
                (a.line(f'M{x + 3} -36V30', '#2B2145', 10, 0.45, 2), a.pipe(f'M{x} -38V30', ('#CFC6E4', '#8E84AE', '#4A3F69'), 8))
                for x in range(-282, 290, 33)
            ],
        ),
    )


def stove_fire(a):
    a.flat(
        'M-116 0V-66C-116 -112 116 -112 116 -66V0Z', a.rad([(0, '#FFB03A', 0.9), (0.6, '#E8502A', 0.6), (1, '#8E2438', 0)], 0.5, 0.95, 0.8)
    )
    for k, colour in ((1, '#F2481E'), (0.72, '#FF9A2A'), (0.42, '#FFEC90')):
        for x, h in ((-74, 62), (76, 66), (-38, 88), (40, 84), (0, 100)):
            w, t = 26 * k, h * k
            a.flat(
                f'M{n(x - w)} 0C{n(x - w * 1.4)} {n(-t * 0.5)} {n(x + 4)} {n(-t * 0.6)} {n(x - 3)} {n(-t)}C{n(x + w)} {n(-t * 0.7)} {n(x + w * 1.4)} {n(-t * 0.3)} {n(x + w)} 0Z',
                colour,
                0.96,
                0.6,
            )


def stove_lid(a):
    d = 'M-312 34V-12C-312 -66 -280 -84 -236 -84H236C280 -84 312 -66 312 -12V34Q312 40 304 40H-304Q-312 40 -312 34Z'
    a.cast(d, 2, 8, 7, 0.4)
    a.vol(
        d, 'paint', edge=17, highlight=[(-200, -62, 64, 9, -3, 0.6)], inner=lambda a: [gzhel_white(a, x, -22, 0.86) for x in (-196, 0, 196)]
    )
    a.vol(rr(-316, 22, 632, 22, 10), 'trim', edge=6)
    for x in (-98, 98):
        a.vol(el(x, 8, 9), 'trim', edge=3)
    a.pipe('M-98 8C-98 26 98 26 98 8', 'trim', 11)


def gzhel_white(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    for i in range(6):
        a.group(f'rotate({i * 60})')
        a.flat('M0 0C-9 -8 -8 -19 0 -20C8 -19 9 -8 0 0Z', '#FFFFFF', 0.92)
        a.end()
    a.flat(el(0, 0, 5), '#FFD24A')
    [
        a.line(f'M{s * 20} 4Q{s * 34} 14 {s * 54} 0', '#FFFFFF', 3.4, 0.9)
        or a.flat(f'M{s * 34} 8C{s * 42} -8 {s * 56} -8 {s * 62} -2C{s * 56} 12 {s * 44} 14 {s * 34} 8Z', '#FFFFFF', 0.9)
        for s in (-1, 1)
    ]
    a.end()


def log(a, x, y, r=23, length=66):
    capsule(a, x, y, x + length * 0.6, y - length * 0.36, r * 2, BIRCHBARK)
    [a.line(f'M{n(x + 20 + i * 11)} {n(y - 30 - i * 3 + i * 9 % 14)}l9 -5', '#3C3444', 3, 0.7) for i in range(3)]
    a.vol(el(x, y, r), BIRCHBARK, edge=3)
    a.vol(el(x, y, r - 4), PINE, edge=4)
    [a.line(el(x, y, (r - 4) * q), '#A86C34', 2, 0.6) for q in (0.66, 0.33)]


def woodpile(a):
    a.drop(8, -4, 84, 13, 0.4, 7)
    a.pipe('M-66 -140V-10M88 -146V-24', 'trim', 9)
    for row, count in enumerate((3, 3, 2)):
        for i in range(count):
            log(a, -42 + row % 2 * 4 + i * 43 + (row == 2) * 18, -26 - row * 41)
    a.pipe('M-66 -8H78', 'trim', 10)


def fuel(a):
    a.cast(rr(-17, -104, 34, 112, 16), 1, 4, 3, 0.4)
    a.vol(rr(-17, -104, 34, 112, 16), 'trim', edge=5)
    a.hole(rr(-10, -96, 20, 96, 9), 'iron', edge=5)


FIRE = drawn(stove_fire)


def small_stove(a):
    a.vol(rr(-112, -210, 224, 210, 26), PORCELAIN, edge=12, inner=lambda a: tile_wall(a, -112, -212, 224, 210))
    a.vol('M-74 0V-60C-74 -130 74 -130 74 -60V0Z', 'trim', edge=7)
    a.hole('M-62 0V-58C-62 -114 62 -114 62 -58V0Z', 'iron', edge=8)
    embed(a, FIRE, 0, 0, 0.52)
    a.vol(rr(-120, -222, 240, 26, 12), 'paint', edge=7)


D.update(
    {
        'tiled-stove': drawn(stove, 760, 640),
        'stove-fire': FIRE,
        'stove-lid': drawn(stove_lid, 760, 520),
        'woodpile': drawn(woodpile),
        'log': drawn(lambda a: log(a, -10, 8)),
        'fuel-gauge': drawn(fuel),
        'stove-small': drawn(small_stove),
        'fuel': drawn(lambda a: a.flat(rr(-8, -92, 16, 92, 8), a.lin([(0, '#FFE27A'), (0.5, '#FF9A2A'), (1, '#E8402A')], 0, 0, 0, 1))),
        'wood-wanted': drawn(lambda a: (a.cast(el(0, 0, 44), 1, 5, 4, 0.35), a.vol(el(0, 0, 44), 'sea', edge=8), log(a, -14, 12, 16, 54))),
    }
)


# The pie table and the pie oven


def table(a):
    a.drop(2, 104, 108, 13, 0.38, 6)
    [a.vol(poly([(x - 11, 40), (x + 11, 40), (x + 7, 108), (x - 7, 108)], 4), PINE, edge=5) for x in (-84, 84)]
    a.vol(rr(-112, 30, 224, 36, 12), 'paint', edge=7)
    a.vol(
        rr(-118, -42, 236, 84, 20),
        PINE,
        edge=9,
        inner=lambda a: [a.line(f'M-118 {y}Q0 {y + 6} 118 {y}', '#B87C3C', 2.4, 0.4) for y in (-20, 0, 20)],
    )
    a.clay(blob(round_(0, 0, 96, 32, 0.06, 4)), ('#FFFFFF', '#FFFBF0', '#EADCC4'), soft=6, rim=0)


def pie_oven(a):
    a.drop(2, 96, 108, 14, 0.4, 7)
    a.vol(rr(-112, -118, 224, 212, 34), PORCELAIN, edge=13, inner=lambda a: tile_wall(a, -112, -120, 224, 220, 45))
    a.vol(rr(-120, -134, 240, 30, 13), 'paint', edge=7)
    a.vol('M-94 62V-26C-94 -86 94 -86 94 -26V62Z', 'trim', edge=8, flat=0.6)
    a.hole('M-83 54V-24C-83 -74 83 -74 83 -24V54Z', ('#6A3A44', '#3E1C2A', '#1E0D1A'), edge=12)
    a.vol(rr(-100, 46, 200, 22, 10), 'trim', edge=6)


MOUTH = 'M-83 54V-24C-83 -74 83 -74 83 -24V54Z'
D.update(
    {
        'pie-table': drawn(table),
        'pie-oven': drawn(pie_oven),
        'pie-glow': drawn(
            lambda a: a.flat(MOUTH, a.rad([(0, '#FFD06A', 0.95), (0.6, '#F0702A', 0.8), (1, '#8E2438', 0.3)], 0.5, 0.8, 0.8))
        ),
        'pie-door': drawn(
            lambda a: (
                a.vol(MOUTH, 'iron', edge=10),
                a.hole('M-52 24V-16C-52 -46 52 -46 52 -16V24Z', ('#FFE89A', '#FFA83A', '#D8501E'), edge=7, opacity=0.3),
                [a.pipe(f'M{x} -44V26', 'iron', 7) for x in (-26, 0, 26)],
                a.pipe('M-26 40H26', 'trim', 9),
            )
        ),
    }
)


# Boards, the roaster and plates


def board_(a):
    a.drop(2, 32, 74, 11, 0.34, 5)
    a.vol(rr(-78, -22, 156, 54, 20), 'trim', edge=5)
    a.vol(rr(-74, -26, 148, 52, 18), PINE, edge=7, inner=lambda a: [a.line(f'M-74 {y}H74', '#B87C3C', 2.2, 0.4) for y in (-12, 0, 12)])


def roaster(a):
    a.drop(2, 116, 104, 13, 0.38, 6)
    [foot(a, x, 100, 30, 18) for x in (-68, 68)]
    a.vol(rr(-102, 46, 204, 64, 22), 'paint', edge=11)
    [gzhel_white(a, x, 80, 0.5) for x in (-52, 52)]
    a.hole(rr(-22, 66, 44, 24, 10), 'iron', edge=6)
    [a.pipe(f'M{s * 104} 8C{s * 130} 2 {s * 130} 34 {s * 98} 32', 'trim', 10) for s in (-1, 1)]
    a.vol(tub(0, 0, 108, 94, 50, 44, 20), COPPER, edge=12, flat=0.7, highlight=[(-86, 24, 5, 13, -4, 0.7)])
    a.vol(ring(0, 0, 111, 46, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 101, 38), COPPER, edge=9, opacity=0.6)


def glass_lid(a):
    d = 'M-102 4C-102 -70 -50 -112 0 -112S102 -70 102 4Q50 34 0 34T-102 4Z'
    glass(a, d, 9, 0.34, '#D8F0FA')
    a.shine('M-78 -22C-70 -62 -40 -88 -12 -94', 9, 0.85)
    a.line('M-101 6Q-50 34 0 34T101 6', '#D6DEEA', 9)
    a.vol(rr(-16, -132, 32, 24, 10), 'paint', edge=5)


def blue_plate(rx, ry):
    def draw(a):
        a.drop(2, ry, rx * 0.94, ry * 0.28, 0.34, 5)
        a.vol(el(0, 12, rx, ry), 'trim', edge=5)
        a.vol(el(0, 8, rx - 5, ry - 4), PORCELAIN, edge=7)
        a.line(el(0, 8, rx - 10, ry - 8), COBALT[1], 4, 0.95)
        for t in range(0, 360, 60):
            gzhel(a, math.cos(math.radians(t)) * (rx - 22), 8 + math.sin(math.radians(t)) * (ry - 14), 0.27)
        a.hole(el(0, 11, rx - 38, ry - 22), PORCELAIN, edge=6, opacity=0.3)

    return drawn(draw)


D.update(
    {
        'apple-board': drawn(board_),
        'apple-knife': drawn(
            lambda a: (a.vol('M0 0L-9 -52Q0 -62 9 -52Z', 'steel', edge=3), a.vol(rr(-8, -98, 16, 46, 7), 'tomato', edge=4))
        ),
        'roaster': drawn(roaster),
        'glass-lid': drawn(glass_lid),
        'fish-plate': blue_plate(112, 48),
        'pie-plate': blue_plate(104, 46),
        'apple-plate': blue_plate(82, 38),
    }
)


# The mixer that every milk bar had


def mixer_(a):
    a.drop(4, -4, 164, 18, 0.4, 8)
    a.vol(rr(-168, -64, 336, 58, 24), 'trim', edge=8)
    a.hole(rr(-154, -56, 308, 32, 13), PORCELAIN, edge=6, opacity=0.3)
    a.vol(rr(-150, -250, 300, 188, 30), PORCELAIN, edge=13, inner=lambda a: tile_wall(a, -150, -216, 300, 160, 50))
    a.vol(puff(-162, -372, 324, 130, 50, 4), 'paint', edge=18, highlight=[(-90, -344, 44, 9, -5, 0.7)])
    a.vol(rr(-126, -300, 252, 26, 12), 'trim', edge=6)
    gzhel_white(a, 0, -332, 0.9)
    for x in (-104, 0, 104):
        a.vol(rr(x - 15, -264, 30, 28, 8), 'steel', edge=5)
        a.ball(x, -287, 8, 'tomato')


D.update(
    {
        'shake-mixer': drawn(mixer_, 640, 800),
        'whirl': drawn(lambda a: [(a.pipe(f'M{x} -4V34', 'steel', 6), a.vol(el(x, 36, 14, 5), 'steel', edge=2)) for x in (-104, 0, 104)]),
    }
)


# Late summer at the dacha


def dacha(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.vol(rr(-84, -84, 168, 88, 4), ('#A8D8F4', '#5AA0DC', '#2C5E9E'), edge=7, bounce=0)
    [a.line(f'M-82 {v}H82', '#2C5E9E', 2, 0.35) for v in range(-72, 2, 12)]
    for u in (-52, 4):
        a.vol(rr(u - 8, -66, 48, 48, 3), ('#FFFFFF', '#FFFFFF', '#D4DCEC'), edge=3)
        a.flat(rr(u, -58, 32, 32, 2), '#FFE58A')
        a.line(f'M{u + 16} -58v32M{u} -42h32', '#FFFFFF', 3.4)
        a.flat(poly([(u - 12, -66), (u + 16, -84), (u + 44, -66)], 2), '#FFFFFF')
    a.clay(poly([(-106, -78), (0, -150), (106, -78), (88, -72), (0, -128), (-88, -72)], 6), RED, soft=8, rim=0)
    a.flat(poly([(-84, -80), (0, -134), (84, -80)], 2), '#FFF3DC')
    a.flat(el(0, -100, 12), '#5AA0DC')
    a.end()


def sunflower(a, x, y, h):
    a.line(f'M{x} {y}V{y - h}', '#4E9E3E', 6)
    leaf(a, x, y - h * 0.4, 26, 13, -30, DILL, False, False)
    leaf(a, x, y - h * 0.5, 26, 13, 210, DILL, False, False)
    for t in range(0, 360, 30):
        leaf(a, x, y - h, 23, 11, t, ('#FFF08A', '#FFC21E', '#E08A0C'), False, False)
    a.flat(el(x, y - h, 10), '#7A4220')


def garden(scene):
    def draw(a):
        a.flat(el(-210, -110, 42), '#FFFBD0', 0.95, 2)
        [a.flat(el(x, y, r, r * 0.42), '#FFFFFF', 0.9, 5) for x, y, r in ((60, -140, 46), (108, -130, 36))]
        for i, x in enumerate(range(-320, 340, 44)):
            a.clay(
                el(x, 44 - x % 19, 42, 52),
                (('#FFE08A', '#F2B030', '#C47A18'), ('#D6EC86', '#8CBE44', '#4E8430'), ('#FFC07A', '#EE8030', '#B04A1C'))[i % 3],
                soft=12,
                rim=0,
            )
        a.flat('M-350 70Q-120 50 60 68T350 60V230H-350Z', '#A8D860')
        scene(a)
        a.flat('M-350 158Q-100 140 120 156T350 150V230H-350Z', '#7EC048')

    return view(('#7CC8F6', '#C4EAFA', '#FFF6D8'), draw, ('#FFFFFF', '#EAF0FA', '#A8B8DA'))


AUTUMN = ('#FFE88A', '#F8BE34', '#CC821A')
D['dacha-1'] = garden(
    lambda a: (
        [birch(a, x, 150, 210, 17, AUTUMN) for x in (-250, -190, 262)],
        dacha(a, 20, 134, 1.1),
        [sunflower(a, x, 168, h) for x, h in ((150, 74), (186, 92), (-112, 66))],
    )
)
D['dacha-2'] = garden(
    lambda a: (
        [birch(a, x, 150, 220, 18, AUTUMN) for x in (-90, 60, 130)],
        dacha(a, -210, 130, 0.86),
        [sunflower(a, x, 168, h) for x, h in ((200, 84), (240, 70), (280, 96), (-20, 60))],
    )
)


def balalaika(a):
    a.pipe('M0 -250V-120', 'iron', 4)
    a.vol(rr(-9, -130, 18, 150, 6), WALNUT, edge=5)
    a.vol(rr(-15, -150, 30, 34, 8), WALNUT, edge=5)
    [a.ball(s * 18, -140 + i * 13, 4, GOLD) for s in (-1, 1) for i in range(2)]
    body = poly([(0, -10), (64, 100), (-64, 100)], 18)
    a.cast(body, 2, 7, 5, 0.4)
    a.vol(
        body,
        ('#FFCE86', '#E2873A', '#8E4618'),
        edge=12,
        inner=lambda a: [a.line(f'M{x} -10L{n(x * 2.4)} 104', '#A85A22', 2.4, 0.4) for x in (-22, 0, 22)],
    )
    a.hole(el(0, 44, 12), 'iron', edge=4)
    gzhel(a, 0, 80, 0.5)
    [a.line(f'M{x} -124V84', '#FFF6D8', 1.6, 0.9) for x in (-4, 0, 4)]
    a.vol(rr(-22, 82, 44, 7, 3), WALNUT, edge=2)


D['balalaika'] = drawn(balalaika, 400, 700)

D['table-end'] = table_end('teapot -92', 'dolls 64')

save_restaurant('041-russian-stove', D, sys.argv[1:])
