"""The cake shop: round, heart-shaped and square cakes with cream and chocolate, cream puffs, Swiss roll, coffee."""

import math
import sys

from clay.food import around, ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.event_sweets import (
    BERRY,
    DOUGH,
    GOLD,
    ICING,
    MILK,
    MINT,
    PETAL,
    PINK,
    SILVER,
    blossom,
    closed,
    heart,
    lamp_glow,
    plate,
    small_door,
)
from food.keepsakes import table_end
from food.new_york import OAK, PORCELAIN, stand
from food.shapes import bead, cake, leaf, pour, specks, strawberry, swirl
from food.station import lock
from food.ware import basket, board, bowl, crate, embed, liquid, pot
from kitchen.parts import glass

SPONGE = ('#FFEAB0', '#F6C56C', '#C07C34')
CRUMB = ('#FFF6DA', '#FCE4AC', '#D8A860')
ROSE_CREAM = ('#FFE4EC', '#FF9CBC', '#D2557F')
VANILLA = ('#FFFFFA', '#FFF4D2', '#DCC08A')
MINT_CREAM = ('#E2FFF2', '#96E4C8', '#44A088')
DARK = ('#9C6450', '#5A3026', '#2A1414')
WHITE_CHOC = ('#FFFFF6', '#FFF0CE', '#D8B884')
CARAMEL = ('#FFDC96', '#EE9E3C', '#A85A18')
CHOUX = ('#FFD898', '#E8A248', '#A25E1E')
CREAMS = {'rose-cream': ROSE_CREAM, 'vanilla-cream': VANILLA, 'mint-cream': MINT_CREAM}
BOWLS = {
    'rose-cream': ('#FFB4CC', '#EE5C8A', '#A82858'),
    'vanilla-cream': ('#FFE28C', '#F6B43A', '#B4741A'),
    'mint-cream': ('#8CEED2', '#26B494', '#0E6E60'),
}
SHAPES = ('round', 'heart', 'square')
D = {}


# Three cakes of one size; what is spread on them follows their outline


def shape(kind, y, s=1, k=0.5):
    if kind == 'round':
        p = [(math.cos(i * math.pi / 10) * 68, math.sin(i * math.pi / 10) * 68) for i in range(20)]
    elif kind == 'square':
        p = []
        for i in range(28):
            t = i * math.pi / 14 + math.pi / 4
            c, q = math.cos(t), math.sin(t)
            r = 1 / (abs(c) ** 6 + abs(q) ** 6) ** (1 / 6)
            p.append((c * r * 61, q * r * 61))
        t = math.radians(14)
        p = [(u * math.cos(t) - v * math.sin(t), u * math.sin(t) + v * math.cos(t)) for u, v in p]
    else:
        p = [
            (16 * math.sin(t) ** 3 * 4.7, -(13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)) * 4.7 - 6)
            for t in (i * math.pi / 16 for i in range(32))
        ]
    return [(u * s, y + v * s * k) for u, v in p]


def sponge(a, kind, y=26, k=1, c=SPONGE):
    a.flat(blob(shape(kind, y + 8, 1.02 * k)), SHADE, 0.36, 6)
    for h, lift, top, side in ((17, 0, CRUMB, c), (7, 17, VANILLA, VANILLA), (17, 24, c, c)):
        a.slab(shape(kind, y - lift - h, k * (1 if h > 9 else 0.985)), h, top, side, soft=9, shadow=0)
    Y = y - 41
    a.line(blob(shape(kind, Y, 0.9 * k)), ramp(c)[2], 3, 0.3, 1.5)
    a.gloss(-26 * k, Y - 12, 18 * k, 5, -14, 0.6)
    specks(a, 0, Y, 44 * k, 20 * k, 16, ramp(c)[2], 2, 3, 0.35)


def icing(a, kind, c):
    """A coat that runs down the near side, with a piped edge."""
    Y = -17
    L, B, Q = c
    edge = shape(kind, Y, 1.04)
    front = sorted((p for p in edge if p[1] > Y + 2), key=lambda p: p[0])
    a.slab(edge, 9, c, c, soft=10, shadow=0.2, light=0.7)
    steps = [front[0]] + [p for p in front[1:-1] if 1] + [front[-1]]
    x0, x1 = front[0][0], front[-1][0]
    m = 15
    lower = []
    for i in range(m):
        x = x0 + (x1 - x0) * (i + 0.5) / m
        j = next(q for q in range(1, len(steps)) if steps[q][0] >= x)
        (ax, ay), (bx, by) = steps[j - 1], steps[j]
        y = ay + (by - ay) * (x - ax) / max(1, bx - ax)
        lower.append((x, y + (8, 24, 9, 30, 10, 20, 8, 27)[i % 8]))
    curtain = blob([(x0, steps[0][1] - 2), *lower, (x1, steps[-1][1] - 2), (0, Y)])
    a.flat(curtain, SHADE, 0.3, 3, ' transform="translate(1 4)"')
    a.clay(curtain, c, soft=8, shade=0.7, light=0.6)
    [a.gloss(x - 2, y - 7, 2, 4.4, 0, 0.8) for x, y in lower[1::2]]
    a.clay(blob(shape(kind, Y, 1)), c, soft=9, light=0.8, shade=0.3)
    ring_ = shape(kind, Y - 1, 0.86)
    around_ = [ring_[i] for i in range(0, len(ring_), 2 if len(ring_) < 30 else 3)]
    for x, y in sorted(around_, key=lambda p: p[1]):
        a.flat(el(x + 1, y + 3, 11, 6), SHADE, 0.2, 2)
        a.clay(el(x, y - 3, 10.6, 8), c, soft=3.8, light=0.8)
        a.clay(el(x, y - 9, 5.6, 5), c, soft=2, light=0.8)
    a.gloss(-16, Y - 8, 20, 5, -12, 0.7)


for kind in SHAPES:
    D[f'{kind}-cake'] = drawn(lambda a, kind=kind: sponge(a, kind))
    D[f'{kind}-cake-raw'] = drawn(
        lambda a, kind=kind: (
            a.slab(shape(kind, 16, 0.96), 24, CRUMB, SILVER, soft=9),
            a.line(blob(shape(kind, 15, 0.74)), '#FFFFFF', 4, 0.6, 1),
        )
    )
    D[f'{kind}-cake-grill'] = drawn(
        lambda a, kind=kind: (
            a.slab(shape(kind, 16, 0.96), 24, SPONGE, SILVER, soft=9),
            a.slab(shape(kind, 2, 0.9), 14, SPONGE, SPONGE, soft=10, shadow=0),
            a.gloss(-22, -8, 18, 5, -14, 0.6),
        )
    )
    for name, c in CREAMS.items():
        D[f'{name}-{kind}'] = drawn(lambda a, kind=kind, c=c: icing(a, kind, c))
for name in CREAMS:
    D[name] = D[f'{name}-round']


def chocolate_heart(a):
    a.group('rotate(-8 0 -46)')
    a.clay(heart(2, -44, 27, 1.1), DARK, soft=8, light=0.7)
    a.clay(heart(2, -45, 18, 1.1), ('#C08468', '#7C4836', '#4A241E'), soft=6, light=0.7)
    a.gloss(-12, -56, 7, 3, -36, 0.8)
    a.end()


def chocolate_rose(a):
    for x, y, s in ((-18, -30, 1), (20, -28, 0.9), (2, -42, 1.1)):
        a.flat(el(x + 1, y + 8, 16 * s, 8 * s), SHADE, 0.34, 3)
        for i in range(6):
            t = math.radians(i * 60)
            a.clay(el(x + math.cos(t) * 10 * s, y + math.sin(t) * 6 * s, 10 * s, 8 * s), WHITE_CHOC, soft=4, light=0.6)
        a.clay(el(x, y - 3, 9 * s, 7 * s), WHITE_CHOC, soft=3)
        a.line(f'M{n(x - 5)} {n(y - 3)}Q{x} {n(y - 10)} {n(x + 5)} {n(y - 3)}Q{x} {n(y + 2)} {n(x - 2)} {n(y - 2)}', '#C89A5C', 2.2, 0.8)


def chocolate_curls(a):
    for x, y, t, l in ((-22, -30, -24, 46), (18, -28, 20, 46), (0, -36, 4, 56), (-6, -48, -40, 36), (14, -50, 34, 34)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.flat(rr(-l / 2 + 2, -2, l, 15, 7), SHADE, 0.34, 3)
        a.clay(rr(-l / 2, -8, l, 15, 7), ('#D29868', '#96582F', '#54291A'), soft=5)
        a.clay(el(l / 2 - 4, 0, 5, 7), ('#96582F', '#54291A', '#2E140E'), soft=2)
        a.line(f'M{-l / 2 + 6} -3H{l / 2 - 12}', '#F2C898', 2.6, 0.7)
        a.end()


def larger(draw):
    return drawn(lambda a: (a.group('translate(0 6) scale(1.3)'), draw(a), a.end()))


D.update(
    {'chocolate-heart': larger(chocolate_heart), 'chocolate-roses': larger(chocolate_rose), 'chocolate-curls': larger(chocolate_curls)}
)


# Cream puffs and Swiss roll


def puff_(a, x, y, r, c=CHOUX, raw=False):
    a.flat(el(x + 2, y + 3, r, r * 0.36), SHADE, 0.34, 4)
    d = blob(
        [
            (x - r, y - r * 0.1),
            (x - r * 0.9, y - r * 0.62),
            (x - r * 0.5, y - r * 0.9),
            (x - r * 0.1, y - r * 1.08),
            (x + r * 0.42, y - r * 0.94),
            (x + r * 0.9, y - r * 0.6),
            (x + r, y - r * 0.08),
            (x + r * 0.5, y + r * 0.24),
            (x - r * 0.5, y + r * 0.24),
        ]
    )
    a.clay(
        d,
        c,
        soft=r * 0.24,
        inside=lambda: [
            a.line(
                f'M{n(x + u * r)} {n(y - r * 0.2)}Q{n(x + u * r * 0.7)} {n(y - r * 0.7)} {n(x + u * r * 0.2)} {n(y - r)}',
                ramp(c)[2],
                r * 0.07,
                0.4,
                1,
            )
            for u in (-0.8, -0.3, 0.3, 0.8)
        ],
    )
    a.gloss(x - r * 0.36, y - r * 0.7, r * 0.22, r * 0.08, -24, 0.7)


def three(c, r=30):
    return drawn(lambda a: [puff_(a, x, y, r, c) for x, y in ((-42, 22), (42, 22), (0, 38))])


def filled_puff(a):
    a.drop(2, 42, 62, 15, 0.34, 5)
    puff_(a, 0, 36, 60)


def puff_cream(a, c):
    a.clay(
        blob([(-58, 16), (-54, 0), (-34, -8), (-12, 0), (12, -8), (34, 0), (54, -6), (60, 14), (38, 26), (12, 22), (-14, 28), (-40, 24)]),
        c,
        soft=8,
        light=0.7,
    )
    [a.clay(el(x, 13 + abs(x) * -0.06, 13, 10), c, soft=4, light=0.7) for x in range(-46, 47, 23)]
    puff_(a, 0, -10, 52)


def glaze_top(a):
    pour(
        a,
        [
            (-42, -34),
            (-34, -54),
            (-8, -66),
            (22, -60),
            (42, -42),
            (46, -24),
            (34, -18),
            (26, -30),
            (12, -22),
            (2, -10),
            (-8, -26),
            (-22, -24),
            (-32, -14),
            (-40, -22),
        ],
        DARK,
        7,
    )
    [bead(a, x, y, 4, 3, c) for x, y, c in ((-18, -44, GOLD), (4, -52, PINK), (22, -42, ICING), (-4, -36, GOLD), (14, -30, PINK))]


def roll_slice(a, x, y, r, turn=0):
    a.flat(el(x + 3, y + r * 0.92, r * 0.96, r * 0.2), SHADE, 0.36, 5)
    a.clay(el(x + 11, y, r, r), SPONGE, soft=8)
    a.clay(el(x, y, r, r), SPONGE, soft=6)
    a.clay(el(x, y, r * 0.92, r * 0.92), CRUMB, soft=5, light=0.4)
    d = 'M' + 'L'.join(
        f'{n(x + math.cos(t * 0.3 + turn) * r * (0.1 + t * 0.0185))} {n(y + math.sin(t * 0.3 + turn) * r * (0.1 + t * 0.0185))}'
        for t in range(41)
    )
    a.line(d, '#FFFFFF', r * 0.2)
    a.line(d, '#F27CA6', r * 0.06, 0.85)
    strawberry(a, x + r * 0.02, y + r * 0.04, r * 0.15, 0, False)


def long_(a, x, y, l, r, c=SPONGE, cut=True):
    a.flat(el(x, y + r * 0.9, l / 2 + r * 0.4, r * 0.34), SHADE, 0.36, 6)
    a.clay(
        rr(x - l / 2 - r * 0.4, y - r, l + r * 0.8, r * 2, r),
        c,
        soft=r * 0.4,
        inside=lambda: [
            a.line(f'M{u} {y - r}q6 {r} 0 {r * 2}', ramp(c)[2], 2.4, 0.25, 0.6) for u in range(int(x - l / 2), int(x + l / 2), 18)
        ],
    )
    a.gloss(x - l * 0.12, y - r * 0.56, l * 0.3, r * 0.12, 0, 0.6)
    if cut:
        a.clay(el(x + l / 2 + r * 0.06, y, r * 0.5, r * 0.96), CRUMB, soft=4)
        a.line(
            'M'
            + 'L'.join(
                f'{n(x + l / 2 + r * 0.06 + math.cos(t * 0.34) * r * 0.011 * t)} {n(y + math.sin(t * 0.34) * r * 0.022 * t)}'
                for t in range(36)
            ),
            '#FFFFFF',
            5,
        )


D.update(
    {
        'cream-puff': drawn(filled_puff),
        'cream-puff-raw': three(DOUGH, 24),
        'cream-puff-grill': three(CHOUX),
        'vanilla-filling': drawn(lambda a: puff_cream(a, VANILLA)),
        'berry-filling': drawn(lambda a: puff_cream(a, ROSE_CREAM)),
        'chocolate-glaze': drawn(glaze_top),
        'swiss-roll': drawn(lambda a: roll_slice(a, 8, -8, 44, 0.4)),
        'swiss-roll-raw': drawn(
            lambda a: a.slab(around(0, 14, [(-72, -44), (72, -44), (72, 44), (-72, 44)], 0.5), 12, CRUMB, SILVER, soft=8)
        ),
        'swiss-roll-grill': drawn(lambda a: long_(a, -6, 8, 96, 28)),
        'berry-garnish': drawn(
            lambda a: (swirl(a, -34, 42, 17, VANILLA, 2, tip=False), strawberry(a, -34, 8, 16, -8), leaf(a, -20, 34, 22, 11, 20))
        ),
        'roll-on-board': drawn(lambda a: long_(a, -4, 0, 120, 30)),
    }
)


# Machines


def window_of(kind, r):
    """Ovens and their windows have the shape of the cake inside."""
    if kind == 'round':
        return el(0, 0, r * 1.06, r * 0.96)
    if kind == 'square':
        return rr(-r * 1.02, -r * 0.92, r * 2.04, r * 1.84, r * 0.3)
    return blob([(u * r / 67, v * r / 80 - r * 0.1 - 8) for u, v in heart_points()], 0.5)


def heart_points():
    return [
        (16 * math.sin(t) ** 3 * 4.7, -(13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t)) * 4.7 - 2)
        for t in (i * math.pi / 16 for i in range(32))
    ]


def plinth(a, w=204):
    """What an oven stands on, with its knobs."""
    a.drop(3, 116, w / 2 + 6, 12, 0.38, 7)
    a.vol(rr(-w / 2, 74, w, 44, 18), 'trim', edge=8, flat=0.5)
    a.vol(rr(-w / 2 + 12, 84, w - 24, 24, 10), MILK, edge=4)
    for x in (-w * 0.3, w * 0.3):
        a.vol(el(x, 96, 9), 'trim', edge=3)
        a.line(f'M{n(x)} 90V96', '#FFFFFF', 2.6)
    a.flat(rr(-25, 89, 50, 14, 5), '#3A2E48')
    a.flat(rr(-21, 92, 34, 8, 3), '#8AF0C0', 0.9)


def shaped_oven(a, kind, c):
    size = 128 if kind == 'heart' else 112
    a.drop(3, 116, 108, 12, 0.38, 7)
    a.vol(window_of(kind, size), c, edge=14, flat=0.5)
    plinth(a)
    a.gloss(-size * 0.62, -size * 0.6, 17, 7, -40, 0.75)
    a.vol(window_of(kind, size * 0.81), 'trim', edge=6)
    a.hole(window_of(kind, size * 0.73), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-24 36H24' if kind == 'heart' else 'M-56 36H56', '#D8C8D8', 3.4, 0.7)


def covered(art, pane):
    return drawn(
        lambda a: (
            embed(a, art),
            a.cast(pane, 2, 5, 5, 0.4),
            a.vol(pane, SILVER, edge=11, flat=0.6, highlight=[(-34, -30, 18, 6, -14, 0.7)]),
            lock(a, 0, -4, 0.84),
        )
    )


OVENS = {'round': ROSE_CREAM, 'heart': ('#FFB0B8', '#F05A70', '#A8243E'), 'square': MINT}
for kind, c in OVENS.items():
    pane = window_of(kind, (128 if kind == 'heart' else 112) * 0.73)
    oven = drawn(lambda a, kind=kind, c=c: shaped_oven(a, kind, c))
    D[f'{kind}-oven'] = oven
    D[f'{kind}-oven-shut'] = covered(oven, pane)
    D[f'{kind}-oven-glow'] = lamp_glow(pane)
    D[f'{kind}-oven-door'] = drawn(
        lambda a, pane=pane: (
            glass(a, pane, 8, 0.1),
            a.vol(rr(-40, 38, 80, 11, 5), 'trim', edge=3),
            a.shine('M-50 -22L-24 -38M-52 2L4 -38', 7, 0.4),
        )
    )
    D[f'{kind}-tray'] = drawn(
        lambda a, kind=kind: (
            a.drop(2, 36, 78, 14, 0.4, 5),
            a.vol(rr(-84, 4, 168, 30, 13), 'trim', edge=6),
            a.hole(rr(-76, 8, 152, 18, 8), SILVER, edge=4, opacity=0.4),
            embed(a, D[f'{kind}-cake'], 0, -8, 0.86),
        )
    )
GLOW = lamp_glow(rr(-74, -45, 148, 96, 22))


def pane_(a):
    a.vol(rr(-84, -54, 168, 114, 28), 'trim', edge=6)
    a.hole(rr(-74, -45, 148, 96, 22), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-66 38H66', '#D8C8D8', 3.4, 0.7)


def puff_oven(a):
    """A cream puff of an oven, under chocolate."""
    plinth(a, 220)
    a.vol('M-114 66C-124 -60 -84 -124 0 -124S124 -60 114 66Q114 82 96 82H-96Q-114 82 -114 66Z', CHOUX, edge=15, flat=0.5)
    pour(
        a,
        [
            (-108, -30),
            (-92, -84),
            (-46, -120),
            (0, -128),
            (46, -120),
            (92, -84),
            (108, -30),
            (98, -10),
            (86, -34),
            (70, -60),
            (40, -72),
            (0, -76),
            (-40, -72),
            (-70, -56),
            (-84, -22),
            (-98, -4),
        ],
        DARK,
        10,
    )
    pane_(a)
    [
        bead(a, x, y, 6, 5, q)
        for x, y, q in (
            (-66, -88, GOLD),
            (-30, -102, PINK),
            (8, -108, ICING),
            (44, -98, GOLD),
            (74, -76, PINK),
            (-92, -52, ICING),
            (94, -44, GOLD),
        )
    ]


def roll_oven(a):
    """A lying Swiss roll with a window in its side."""
    plinth(a, 200)
    a.vol(rr(-116, -92, 232, 176, 74), ('#E4D2FF', '#B08AE8', '#6A44A8'), edge=14, flat=0.5)
    [a.line(f'M{x} -86q8 80 0 160', '#FFFFFF', 5, 0.3, 1) for x in (-96, 98)]
    pane_(a)
    a.flat(el(2, -88, 40, 10), SHADE, 0.3, 4)
    roll_slice(a, -4, -104, 34, 0.4)


PUFFS = drawn(puff_oven)
ROLLS = drawn(roll_oven)


def cutting_board(a):
    a.drop(2, 54, 112, 14, 0.36, 6)
    a.vol(rr(-116, -32, 232, 86, 24), OAK, edge=8, flat=0.6)
    a.vol(
        rr(-108, -40, 216, 80, 22),
        ('#FFE0B4', '#E8B478', '#A8703C'),
        edge=6,
        inner=lambda a: [a.line(f'M-110 {y}Q0 {y + 8} 110 {y}', '#B07A40', 2.4, 0.35, 0.5) for y in range(-30, 36, 13)],
    )
    a.hole(el(92, 0, 8), OAK, edge=3)


def knife(a):
    a.clay('M-12 -92H10Q14 -30 2 6Q-12 -4 -12 -92Z', SILVER, soft=5)
    a.vol(rr(-11, -142, 20, 54, 9), BERRY, edge=5)
    a.ball(-1, -128, 3, GOLD)
    a.ball(-1, -104, 3, GOLD)


def espresso(a):
    """Three little machines side by side, one over each cup."""
    a.drop(3, 28, 186, 17, 0.38, 9)
    a.vol(rr(-186, -30, 372, 56, 20), 'trim', edge=8)
    a.hole(rr(-174, -24, 348, 26, 11), 'steel', edge=6, opacity=0.5)
    a.vol(rr(-178, -236, 356, 212, 40), 'paint', edge=14, flat=0.55, highlight=[(-146, -204, 14, 7, -36, 0.7)])
    a.hole(rr(-160, -150, 320, 126, 26), ('#94707E', '#5E4250', '#34202C'), edge=10)
    a.vol(rr(-164, -214, 328, 46, 20), MILK, edge=5)
    [a.clay(heart(x, -190, 11, 1), c, soft=3) for x, c in ((-60, ROSE_CREAM), (0, BERRY), (60, ROSE_CREAM))]
    for x in (-112, 0, 112):
        a.vol(rr(x - 24, -172, 48, 26, 10), SILVER, edge=6)
        a.vol(rr(x - 9, -150, 18, 16, 6), SILVER, edge=4)
        a.pipe(f'M{x + 18} -158L{x + 42} -148', 'iron', 9)
    a.vol(rr(-190, -250, 380, 26, 12), 'trim', edge=7)
    for x, c in ((-120, ROSE_CREAM), (-80, MINT), (88, VANILLA), (126, ROSE_CREAM)):
        a.vol(tub(x, -274, 17, 12, 22, 6), c, edge=4)
        a.hole(el(x, -274, 14, 4), c, edge=3)


D.update(
    {
        'cake-oven-glow': GLOW,
        'cake-oven-door': small_door(22),
        'puff-oven': PUFFS,
        'puff-oven-shut': closed(PUFFS),
        'roll-oven': ROLLS,
        'roll-oven-shut': closed(ROLLS),
        'batter-jug': drawn(
            lambda a: (
                a.clay('M-30 -50L30 -56L36 14Q2 28 -28 14Z', ROSE_CREAM, soft=9),
                a.clay(el(0, -53, 30, 7), CRUMB, soft=3),
                a.pipe('M34 -44Q64 -38 58 -8T34 8', ROSE_CREAM, 9),
            )
        ),
        'batter-stream': drawn(lambda a: a.line('M0 0V46', '#FCE4AC', 10)),
        'cutting-board': drawn(cutting_board),
        'cake-knife': drawn(knife),
        'coffee-bar': drawn(espresso, 760, 900),
        'piping-bag-rose-cream': None,
        'piping-bag-vanilla-cream': None,
        'piping-bag-mint-cream': None,
        'cake-stand': drawn(lambda a: stand(a, 178, PORCELAIN, 12)),
        'puff-plate': drawn(
            lambda a: (plate(a, 164, ('#FFF4D2', '#FFDC8A', '#D09A3A'), y=32), a.line(el(0, 32, 68, 24), '#FFFFFF', 3, 0.8))
        ),
        'roll-plate': drawn(
            lambda a: (
                a.drop(2, 52, 78, 12, 0.32, 5),
                a.vol(rr(-80, 12, 160, 38, 18), 'trim', edge=6),
                a.vol(rr(-77, 8, 154, 36, 17), ('#F2E8FF', '#CDB4F0', '#8A66C0'), edge=5),
                a.hole(rr(-66, 13, 132, 24, 12), MILK, edge=4, opacity=0.25),
            )
        ),
    }
)
for name, c in CREAMS.items():
    D['piping-bag-' + name] = drawn(
        lambda a, c=c: (
            a.clay('M-34 -96Q0 -112 34 -96L10 -10H-10Z', c, soft=10),
            a.vol('M-10 -12H10L5 8H-5Z', SILVER, edge=3),
            a.pipe('M-30 -94Q0 -82 30 -94', BERRY, 7),
        )
    )


# What the player taps


def moulds(a, x, y, rx, ry):
    [
        (
            a.slab(
                [(x + u + p * 0.4, v + (q - 0) * 0.4) for p, q in shape(kind, 0, 1)], 13, ('#FFFFFF', '#E4E8F2', '#8A96B2'), SILVER, soft=4
            ),
            a.clay(blob([(x + u + p * 0.33, v + q * 0.33) for p, q in shape(kind, 0, 1)]), CRUMB, soft=4),
        )
        for kind, u, v in (('round', -34, y - 8), ('heart', 34, y - 8), ('square', 0, y + 10))
    ]


D['cake-mould'] = drawn(lambda a: moulds(a, 0, 0, 60, 24))


def cream_bowl(c, ware=('#FFFFFF', '#F4EFF8', '#B4A8C8')):
    return filled(bowl, 124, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.78, c, 2), c=ware)


def tray(draw, c):
    return drawn(
        lambda a: (
            a.drop(2, -2, 60, 12, 0.36, 5),
            a.vol(rr(-64, -52, 128, 50, 16), c, edge=7, flat=0.6),
            a.vol(rr(-64, -66, 128, 34, 15), 'trim', edge=5),
            a.hole(rr(-56, -62, 112, 24, 11), c, edge=5, opacity=0.5),
            draw(a),
        ),
        520,
        460,
    )


D.update(
    {
        'supply-cake-mould': filled(crate, 168, moulds),
        **{f'supply-{k}': cream_bowl(c, BOWLS[k]) for k, c in CREAMS.items()},
        'supply-chocolate-heart': tray(
            lambda a: [
                (a.clay(heart(x, y, 15, 1.1), DARK, soft=4, light=0.7), a.gloss(x - 6, y - 5, 3.6, 1.8, -30, 0.8))
                for x, y in ((-34, -66), (0, -70), (34, -66), (-17, -54), (17, -54))
            ],
            ROSE_CREAM,
        ),
        'supply-chocolate-roses': tray(
            lambda a: [embed(a, D['chocolate-roses'], x, y, 0.4) for x, y in ((-28, -50), (28, -50))], MINT_CREAM
        ),
        'supply-chocolate-curls': tray(lambda a: [embed(a, D['chocolate-curls'], x, y, 0.43) for x, y in ((-26, -42), (26, -42))], VANILLA),
        'supply-cream-puff': filled(
            basket,
            146,
            lambda a, x, y, rx, ry: [puff_(a, x + u, y + v, 19, DOUGH) for u, v in ((-28, -2), (28, -2), (0, -12), (-14, 12), (14, 12))],
        ),
        'supply-vanilla-filling': cream_bowl(VANILLA),
        'supply-berry-filling': cream_bowl(BERRY),
        'supply-chocolate-glaze': filled(
            pot,
            142,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, DARK), a.pipe(f'M{x + 10} {y + 2}L{x + 44} {y - 52}', OAK, 10)),
            c=SILVER,
        ),
        'supply-swiss-roll': filled(
            board,
            176,
            lambda a, x, y, rx, ry: (
                a.slab(around(x, y - 8, [(-58, -34), (58, -34), (58, 34), (-58, 34)], 0.5), 9, CRUMB, DOUGH, soft=7),
                a.line(f'M{x - 36} {y - 12}Q{x} {y - 2} {x + 36} {y - 14}', '#F27CA6', 6, 0.6, 1),
            ),
        ),
    }
)


# Coffee in rose cups, and a wedding cake on the counter

CUP = 'M-34 -62H34Q34 -14 12 -8H-12Q-34 -14 -34 -62Z'
D.update(
    {
        'rose-cup': drawn(
            lambda a: (
                a.drop(2, -2, 40, 9, 0.34, 4),
                a.vol(el(0, -6, 44, 11), MILK, edge=4),
                a.pipe('M30 -52Q58 -54 52 -34T24 -22', ROSE_CREAM, 9),
                a.clay(CUP, ('#FFFFFF', '#FBF2F6', '#C8A8BA'), soft=8),
                a.hole(el(0, -62, 34, 9), MILK, edge=4, opacity=0.4),
            )
        ),
        'rose-cup-filling': drawn(
            lambda a: (
                a.clay('M-30 -62H30Q29 -20 10 -13H-10Q-29 -20 -30 -62Z', 'fill', soft=8, rim=0.05),
                a.clay(el(0, -62, 30, 7), ('#E8B47C', '#B87A44', '#744422'), soft=3),
            )
        ),
        'rose-cup-front': drawn(
            lambda a: (
                a.clay('M-34 -52Q0 -40 34 -52Q32 -14 12 -8H-12Q-32 -14 -34 -52Z', ('#FFE4EC', '#FF9CBC', '#C04A7A'), soft=9),
                a.clay(heart(0, -28, 9, 1), ICING, soft=3),
                a.gloss(-22, -32, 3, 9, -10, 0.8),
            )
        ),
    }
)


def wedding_cake(a):
    stand(a, 190, PORCELAIN, -58)
    for y, r, h, c in ((-62, 74, 44, ROSE_CREAM), (-106, 54, 38, VANILLA), (-144, 35, 32, ROSE_CREAM)):
        cake(a, 0, y, r, [(c, h)], ICING)
        [
            a.clay(el(math.cos(t) * r, y - h * 0.94 + math.sin(t) * r * 0.36, 7, 7), ICING, soft=3)
            for t in (i * math.pi / 8 for i in range(9))
        ]
        [
            a.line(f'M{n(x)} {n(y - h * 0.6)}q{n(r * 0.17)} 14 {n(r * 0.34)} 0', '#FFFFFF', 4, 0.9)
            for x in (-r * 0.84, -r * 0.5, -r * 0.16, r * 0.18, r * 0.5)
        ]
    blossom(a, 0, -180, 24, PETAL, 0.8)
    blossom(a, -40, -116, 15, PINK)
    blossom(a, 52, -70, 16, PETAL)


D['wedding-cake'] = drawn(wedding_cake, 560, 700)

D['table-end'] = table_end('flowers 104 white')

if __name__ == '__main__':
    save_restaurant('714-cake-shop', D, sys.argv[1:])
