"""The bossa nova café: pork sandwiches, pumpkin with dried beef, buttered corn, little coffees."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, ring, rr, tub
from event.inlay import Light
from food.brazil import PORCELAIN, TIN, oil_pot, promenade
from food.cookshop import drawn, filled, flames, wants
from food.islands import sea_view
from food.keepsakes import table_end
from food.shapes import bead, block, capsule, cob, cube, dome, frill, hsh, leaf, pour, scatter, slice_, specks, swirl
from food.ware import basket, board, bowl, crate, ground, liquid, sights, within

ROLL = ('#FFD894', '#EDA048', '#A85A1C')
CRUMB_ = ('#FFFBEC', '#FBE8C0', '#D8AE74')
PORK = ('#F4BE96', '#CE8052', '#7C3E26')
RAW_PORK = ('#FFC8C0', '#F0908A', '#B85460')
CHEESE = ('#FFF3A0', '#FFCC3A', '#DC8E14')
PUMPKIN = ('#FFC46A', '#F58A22', '#B0480C')
PUREE = ('#FFD27A', '#FAA032', '#C86212')
JERKY = ('#C8704E', '#84382A', '#451A18')
STONE = ('#FFFFFF', '#ECEAF2', '#A8A6BE')
BRASS = ('#FFEBA0', '#E9B23E', '#A06E1C')
AQUA = ('#A8F2EA', '#2AB4B0', '#0C5E68')
COFFEE = ('#B5764A', '#6A3A22', '#34180E')
D = {}


# Sandwiches


def roll(a, x, y, w, h, c=ROLL, turn=0, slash=True):
    a.group(f'translate({x} {y}) rotate({turn})')
    d = blob(
        [
            (-w, 0),
            (-w * 0.8, -h * 0.8),
            (-w * 0.3, -h),
            (w * 0.3, -h),
            (w * 0.8, -h * 0.8),
            (w, 0),
            (w * 0.7, h * 0.5),
            (0, h * 0.62),
            (-w * 0.7, h * 0.5),
        ]
    )
    a.cast(d, 2, 6, 4, 0.35)
    a.clay(
        d,
        c,
        soft=h * 0.42,
        inside=(
            lambda: (
                a.line(f'M{n(-w * 0.6)} {n(-h * 0.3)}Q0 {n(-h * 0.75)} {n(w * 0.6)} {n(-h * 0.36)}', c[2], 8, 0.55, 1.5),
                a.line(f'M{n(-w * 0.58)} {n(-h * 0.24)}Q0 {n(-h * 0.66)} {n(w * 0.58)} {n(-h * 0.28)}', '#FFF3D0', 6, 0.9, 1),
            )
        )
        if slash
        else None,
    ).gloss(-w * 0.4, -h * 0.66, w * 0.2, h * 0.1)
    a.end()


def open_roll():
    a = Food()
    roll(a, 2, -52, 80, 32, turn=-4)
    base = [(-86, -2), (-66, -22), (-20, -30), (26, -30), (68, -21), (86, -2), (64, 17), (0, 24), (-64, 17)]
    a.slab(base, 15, CRUMB_, ROLL, soft=9)
    specks(a, 0, -2, 64, 15, 26, '#E0B87A', 3, 4, 0.6)
    return a


def pork(c=PORK, k=1, x0=0, y0=0):
    a = Food()
    a.group(f'translate({x0} {y0}) scale({k})')
    for x, y, t in ((-40, -4, -10), (0, -10, 4), (40, -5, 12), (-18, 6, 0), (24, 6, -6)):
        a.group(f'translate({x} {y}) rotate({t})')
        d = blob([(-32, 3), (-24, -13), (2, -17), (28, -9), (33, 5), (10, 12), (-16, 12)])
        a.cast(d, 1, 4, 3, 0.36)
        a.clay(
            d,
            c,
            soft=6,
            inside=lambda: (
                a.line('M-30 6Q-2 18 30 7', '#FFF0DC' if c is PORK else '#FFFFFF', 6, 0.8, 1),
                a.line('M-16 -6Q0 -10 16 -6', c[2], 3, 0.3),
            ),
        ).gloss(-8, -9, 8, 2.6)
        a.end()
    a.end()
    return a


def cheese(a, y=0, k=1):
    a.group(f'translate(0 {y}) scale({k})')
    pour(
        a,
        [
            (-62, -10),
            (-34, -26),
            (0, -28),
            (38, -26),
            (64, -10),
            (58, 12),
            (44, 6),
            (32, 22),
            (18, 8),
            (-4, 16),
            (-18, 6),
            (-34, 24),
            (-46, 6),
        ],
        CHEESE,
        6,
    )
    a.end()


D.update(
    {
        'french-roll': open_roll(),
        'french-roll-raw': drawn(lambda a: roll(a, 0, 4, 82, 36, ('#FFFDF0', '#F8E8C8', '#D4B080'))),
        'french-roll-grill': drawn(lambda a: roll(a, 0, 4, 82, 36)),
        'roast-pork': pork(k=0.98, y0=-14),
        'roast-pork-raw': pork(RAW_PORK, 1, 0, 2),
        'roast-pork-grill': pork(k=1, y0=2),
        'melted-cheese': drawn(lambda a: cheese(a, -18, 0.94)),
        'melted-cheese-raw': drawn(lambda a: cheese(a, 0, 0.94)),
        'melted-cheese-grill': drawn(lambda a: cheese(a, 0, 0.94)),
        'tomato-slices': drawn(
            lambda a: [slice_(a, x, y, 22, 'tomato', ('#FF9A80', '#F05040', '#B82430'), 'tomato', 0.6, 5) for x, y in ((-56, 6), (-28, 14))]
        ),
        'lettuce': drawn(
            lambda a: [
                frill(a, x, y, 32, 19, ('#D0F58A', '#7CCB46', '#347E34'), i + 2, 8, t)
                for i, (x, y, t) in enumerate(((62, -28, -14), (36, -38, 8)))
            ]
        ),
    }
)


def hot_plate(a, y, w, h, c):
    a.vol(rr(-w, y - h, w * 2, h * 2, 20), 'trim', edge=6)
    pit = rr(-w + 8, y - h + 7, w * 2 - 16, h * 2 - 14, 15)
    a.hole(pit, 'iron', edge=9)
    within(
        a,
        pit,
        lambda: [
            a.ball(x, v, 10 + i % 4, ((c, '#C8442A', '#6E2030'), ('#8B7DAE', '#56497A', '#2F2450'))[i % 2], 8)
            for i, (x, v) in enumerate(scatter(0, y, w, h, 34, 3))
        ],
    )
    for x in range(-w + 20, w - 8, 17):
        a.pipe(f'M{x} {y - h + 8}V{y + h - 8}', ('#CFC6E4', '#8E84AE', '#4A3F69'), 6)


def grill():
    """Two fires one before the other: bread above, meat below."""
    a = Food(560, 680)
    a.drop(2, 186, 96, 12, 0.36, 6)
    a.vol(rr(-96, -56, 192, 240, 26), 'paint', edge=11, flat=0.6)
    a.vol(rr(-84, 168, 168, 16, 7), 'iron', edge=4)
    hot_plate(a, 0, 88, 44, '#FFB04E')
    hot_plate(a, 112, 88, 46, '#FF8A3A')
    return a


def bistro():
    a = Food()
    a.drop(2, 42, 92, 13, 0.34, 5)
    a.vol(el(0, 14, 97, 43), 'trim', edge=5)
    a.vol(el(0, 10, 92, 39), PORCELAIN, edge=7)
    for t in range(0, 360, 15):
        u = math.radians(t)
        a.flat(el(math.cos(u) * 80, 10 + math.sin(u) * 32, 4.4, 3), AQUA[1])
    return a.hole(el(0, 11, 66, 26), PORCELAIN, edge=5, opacity=0.3)


def carving():
    """A whole roast on its stand."""
    a = Food()
    a.drop(2, -2, 100, 13, 0.36, 6)
    a.vol(rr(-104, -34, 208, 34, 14), 'walnut', edge=7)
    a.vol(rr(-100, -44, 200, 22, 10), 'trim', edge=5)
    a.pipe('M64 -40V-96', 'steel', 9)
    capsule(a, 54, -104, 90, -120, 15, 'bone')
    a.ball(94, -127, 9, 'bone')
    a.ball(96, -115, 9, 'bone')
    d = blob([(-88, -62), (-74, -106), (-34, -126), (18, -120), (58, -104), (60, -90), (24, -62), (-34, -46), (-72, -48)])
    a.cast(d, 2, 7, 5, 0.38)
    a.clay(
        d,
        ('#F0A05A', '#B8602E', '#6A2A1A'),
        soft=15,
        inside=lambda: [a.line(f'M{x} -130l-26 90M{x - 40} -130l36 90', '#6A2A1A', 3, 0.4) for x in range(-70, 90, 24)],
    ).gloss(-30, -104, 20, 7)
    cut = blob([(-88, -62), (-80, -98), (-62, -104), (-52, -76), (-62, -50), (-78, -50)])
    a.clay(cut, PORK, soft=7)
    a.line('M-76 -92Q-64 -76 -70 -58', '#FFF0DC', 5, 0.8)
    return a


def slicer():
    return drawn(
        lambda a: (
            a.vol(blob([(-10, 0), (-14, -60), (-4, -92), (10, -92), (8, 0)], 0.2), TIN, edge=5),
            a.vol(rr(-10, -142, 20, 54, 9), 'walnut', edge=5),
        )
    )


D.update(
    {
        'sandwich-grill': grill(),
        'bistro-plate': bistro(),
        'supply-roast-pork': carving(),
        'carving-knife': slicer(),
        'coals-glow': drawn(lambda a: a.flat(rr(-80, -37, 160, 74, 15), '#FF8A2E', 0.4, 6)),
        'supply-french-roll': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                roll(a, x + u, y + v, 40, 20, ('#FFFDF0', '#F8E8C8', '#D4B080'), t)
                for u, v, t in ((-34, -12, -12), (34, -12, 10), (0, 12, 0))
            ],
        ),
        'supply-melted-cheese': filled(
            board,
            190,
            lambda a, x, y, rx, ry: (
                block(a, x - 18, y + 6, 96, 34, CHEESE, CHEESE, -8),
                [block(a, x + 50, y + 14 - i * 7, 52, 5, CHEESE, CHEESE, 10) for i in range(3)],
            ),
        ),
        'supply-tomato-slices': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                (bead(a, x + u, y + v, 24, 22, 'tomato'), leaf(a, x + u - 8, y + v - 17, 18, 8, 10, 'herb', False))
                if i % 3
                else slice_(a, x + u, y + v, 25, 'tomato', ('#FF9A80', '#F05040', '#B82430'), 'tomato', 0.7, 6)
                for i, (u, v) in enumerate(((-46, -8), (0, -14), (46, -8), (-24, 16), (24, 16)))
            ],
        ),
        'supply-lettuce': filled(
            bowl,
            188,
            lambda a, x, y, rx, ry: [
                frill(a, x + u, y + v, 42, 26, ('#D0F58A', '#7CCB46', '#347E34'), i, 9, t)
                for i, (u, v, t) in enumerate(((-36, -6, -10), (36, -8, 14), (0, -18, 0), (2, 10, 6)))
            ],
            c=STONE,
            h=0.42,
        ),
    }
)


# Pumpkin with dried beef


def shell():
    """A small pumpkin as a bowl."""
    a = Food()
    a.drop(3, 50, 70, 12, 0.36, 5)
    d = basin(0, -22, 96, 70, 42, 0.56)
    a.vol(
        d,
        PUMPKIN,
        edge=13,
        flat=0.7,
        inner=lambda a: [
            a.line(f'M{x} -30Q{n(x * 1.22)} 16 {n(x * 0.5)} 54', '#A8420A', 6, 0.45, 1.5) for x in (-74, -46, -16, 16, 46, 74)
        ],
        highlight=[(-66, 6, 5, 14, -12, 0.5)],
    )
    a.vol(el(0, -22, 96, 43), ('#FFE0A0', '#FFB84E', '#D8781A'), edge=5)
    liquid(a, 0, -22, 82, 34, PUREE)
    return a


def beef(k=1, y0=0, raw=False):
    a = Food()
    chance = hsh(4)
    a.group(f'translate(0 {y0}) scale({k})')
    c = ('#E8907A', '#B04A48', '#64202E') if raw else JERKY
    for i, (x, y) in enumerate(scatter(0, 0, 56, 20, 34, 2)):
        t = math.radians(chance.uniform(-50, 50))
        capsule(
            a,
            x - math.cos(t) * 17,
            y - 6 - math.sin(t) * 9,
            x + math.cos(t) * 17,
            y - 6 + math.sin(t) * 9,
            chance.uniform(8, 12),
            c,
            chance.uniform(-4, 4),
        )
    a.end()
    return a


def teardrop(a, x, y, t, k=1):
    a.group(f'translate({x} {y}) rotate({t}) scale({k})')
    d = 'M0 -20C4 -10 14 -6 14 4C14 14 6 18 0 18C-6 18 -14 14 -14 4C-14 -6 -4 -10 0 -20Z'
    a.cast(d, 1, 3, 2, 0.35)
    a.clay(d, ('#FF9A7A', '#EE3226', '#9C1418'), soft=5).gloss(-5, 0, 3, 5, 10)
    a.end()


D.update(
    {
        'pumpkin': shell(),
        'pumpkin-raw': drawn(
            lambda a: (
                a.clay(el(0, 4, 78, 29), ('#D8F0FA', '#8FC0D8', '#4A80A8'), soft=9),
                [cube(a, x, y, 25, PUMPKIN, i * 37) for i, (x, y) in enumerate(scatter(0, 0, 58, 18, 13, 3))],
            )
        ),
        'pumpkin-grill': drawn(lambda a: liquid(a, 0, 0, 78, 30, PUREE)),
        'dried-beef': beef(0.98, -26),
        'dried-beef-raw': beef(0.94, 4, True),
        'dried-beef-grill': beef(0.94, 4),
        'cream-cheese': drawn(lambda a: swirl(a, -46, -12, 39, 'white', 2)),
        'kale': drawn(
            lambda a: [
                frill(a, x, y, 27, 17, ('#8CDC6A', '#2E9444', '#105A34'), i, 8, t)
                for i, (x, y, t) in enumerate(((52, -50, 10), (72, -34, 30)))
            ]
        ),
        'biquinho-peppers': drawn(lambda a: [teardrop(a, x, y, t) for x, y, t in ((6, -52, -10), (28, -26, 30), (-4, -18, -36))]),
    }
)
D['wants-beef'] = wants(beef(), 0.5, 0, 4)


def mosaic():
    a = Food()
    a.drop(2, 58, 100, 12, 0.3, 4)
    a.vol(el(0, 44, 106, 34), 'trim', edge=5)
    a.vol(el(0, 40, 100, 30), STONE, edge=6)
    for r, count, c in ((0.86, 26, AQUA[1]), (0.62, 18, BRASS[1]), (0.38, 12, AQUA[1])):
        [
            a.flat(el(math.cos(math.radians(t)) * 100 * r, 40 + math.sin(math.radians(t)) * 30 * r, 8, 3.6), c)
            for t in range(0, 360, 360 // count)
        ]
    return a


D.update(
    {
        'pumpkin-pot': oil_pot(88, 'paint', 70, pattern=lambda a: promenade(a, -90, 40, 180, 20, 5, AQUA[2])),
        'pot-fire': flames(34, 18),
        'pot-bubbles': drawn(lambda a: [bead(a, x, y, 7, 5, ('#FFE8B0', '#FFBE5A', '#D07E1A')) for x, y in scatter(0, 2, 66, 22, 14, 6)]),
        'mosaic-mat': mosaic(),
        'supply-pumpkin': drawn(
            lambda a: (
                ground(a, 150),
                [
                    (a.cast(el(x, -46, 17, 44), 1, 4, 4, 0.25), a.vol(el(x, -46, w, 44), PUMPKIN, edge=11, flat=0.6))
                    for x, w in ((-46, 30), (46, 30), (-24, 30), (24, 30), (0, 28))
                ],
                a.pipe('M0 -86Q2 -104 16 -110', ('#A6C86A', '#5E8A3A', '#2E5A2A'), 13),
                leaf(a, 6, -92, 46, 24, -14, 'herb'),
            )
        ),
        'supply-dried-beef': filled(
            board,
            190,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(rr(x + u, y + v, 100, 24, 9), 1, 4, 3, 0.35),
                    a.clay(
                        rr(x + u, y + v, 100, 24, 9),
                        ('#E8907A', '#B04A48', '#64202E'),
                        soft=7,
                        inside=lambda u=u, v=v: a.line(f'M{x + u + 8} {y + v + 8}q40 8 84 0', '#FFE0D0', 5, 0.7),
                    ).gloss(x + u + 26, y + v + 6, 14, 2.6),
                )
                for u, v in ((-58, -22), (-44, -2), (-54, 16))
            ],
        ),
        'supply-cream-cheese': filled(bowl, 188, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.78, 'white', 2), c=AQUA, h=0.42),
        'supply-kale': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                frill(a, x + u, y + v, 34, 22, ('#8CDC6A', '#2E9444', '#105A34'), i, 9, t)
                for i, (u, v, t) in enumerate(((-46, -6, 0), (0, -12, 12), (46, -6, -10), (-22, 14, 8), (26, 14, -6)))
            ],
        ),
        'supply-biquinho-peppers': filled(
            bowl,
            186,
            lambda a, x, y, rx, ry: [
                teardrop(a, u, v - 12 * (1 - abs(u - x) / rx), i * 61, 1.04)
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.78, ry * 0.66, 17, 3))
            ],
            c=STONE,
            h=0.42,
        ),
    }
)


# Corn


def corn(k=1, husk=True, c='corn'):
    a = Food()
    a.group(f'scale({k})')
    if husk:
        [leaf(a, -66, y, 120, 24, t, ('#E4F0A0', '#A8CC5A', '#5E8E34')) for y, t in ((-30, -10), (8, 14))]
    cob(a, 6, -28, 136, 25, -6, c, False, 6)
    cob(a, 4, 8, 136, 25, 4, c, False, 6)
    if husk:
        block(a, 16, -32, 30, 10, 'butter', 'butter', 10)
        a.shine('M-40 -42Q0 -52 40 -46', 5, 0.7)
    a.end()
    return a


def steamer():
    a = Food()
    a.drop(2, 128, 112, 14, 0.38, 7)
    a.vol(tub(0, 74, 96, 90, 50, 18, 12), 'iron', edge=8, flat=0.7)
    for s in (-1, 1):
        a.pipe(f'M{s * 108} 14C{s * 136} 8 {s * 134} 44 {s * 104} 40', 'trim', 11)
    a.vol(tub(0, 0, 114, 104, 80, 46, 16), 'steel', edge=13, flat=0.6, inner=lambda a: a.flat(rr(-130, 44, 260, 20, 2), CHEESE[1]))
    a.vol(ring(0, 0, 116, 47, 10, 8), 'trim', edge=5, rule='evenodd')
    a.hole(el(0, 1, 106, 39), 'iron', edge=9)
    return a.clay(el(0, 8, 100, 33), ('#E4F6FC', '#A4D4E8', '#5C98BC'), soft=8)


D.update(
    {
        'buttered-corn': corn(0.94),
        'buttered-corn-grill': corn(0.92, False),
        'buttered-corn-raw': corn(0.92, False, ('#FFFCE0', '#F6E8A0', '#CDB45E')),
        'corn-steamer': steamer(),
        'steam-lid': drawn(lambda a: (dome(a, 0, 4, 112, 62, 'steel', 0.4, shadow=0), a.ball(0, -60, 14, 'trim'))),
        'steam-bubbles': drawn(lambda a: [bead(a, x, y, 7, 5, ('#FFFFFF', '#E0F6FF', '#8FCBEA')) for x, y in scatter(0, 6, 84, 26, 20, 6)]),
        'husk-tray': drawn(
            lambda a: (
                a.drop(2, 40, 88, 12, 0.34, 5),
                a.vol(el(0, 14, 92, 41), 'trim', edge=5),
                a.vol(el(0, 10, 87, 37), ('#FBE3A6', '#E5B868', '#A9772F'), edge=7),
                [a.line(el(0, 10, 87 * q, 37 * q), '#A9772F', 3, 0.5) for q in (0.8, 0.6, 0.4)],
            )
        ),
    }
)


# Little coffees

CUP = 'M-36 -62C-36 -28 -28 -10 -14 -8H14C28 -10 36 -28 36 -62Z'


def espresso():
    a = Food(760, 800)
    a.drop(3, 26, 214, 18, 0.38, 9)
    a.vol(rr(-214, -30, 428, 56, 20), 'trim', edge=8)
    a.hole(rr(-200, -24, 400, 28, 11), 'steel', edge=6, opacity=0.5)
    a.vol(rr(-206, -262, 412, 236, 34), 'paint', edge=15, flat=0.55)
    a.vol(rr(-182, -150, 364, 122, 20), ('#F4F8FC', '#B8C4D8', '#66728E'), edge=9, flat=0.6)
    a.vol(rr(-216, -292, 432, 54, 22), BRASS, edge=9)
    a.vol(rr(-196, -236, 392, 78, 22), 'paint', edge=8)
    for x in (-128, 0, 128):
        a.vol(rr(x - 36, -166, 72, 30, 10), 'steel', edge=6)
        a.pipe(f'M{x + 22} -146L{x + 54} -132', 'iron', 14)
        a.vol(rr(x - 9, -140, 18, 24, 6), 'steel', edge=4)
    for x in (-64, 64):
        a.vol(el(x, -200, 22), BRASS, edge=4)
        a.flat(el(x, -200, 16), '#FFFFFF')
        a.line(f'M{x} -200l8 -9', '#E8442A', 3.4)
    for x in (-150, -104, 104, 150):
        a.vol(tub(x, -326, 21, 14, 34, 7, 5), PORCELAIN, edge=5, flat=0.7)
    bird = blob([(-46, -310), (-26, -346), (0, -328), (26, -346), (46, -310), (0, -296)])
    a.vol(bird, BRASS, edge=6)
    a.ball(0, -340, 12, BRASS)
    return a


def cup_top():
    return drawn(
        lambda a: (
            a.clay(el(0, -62, 29, 9), ('#E8B070', '#A8683A', '#5E321A'), soft=4),
            a.line('M-12 -62Q0 -68 12 -62T-6 -59', '#FFE6C0', 3, 0.9),
            a.vol(rr(30, -14, 24, 13, 5), 'biscuit', edge=4),
        )
    )


D.update(
    {
        'coffee-cup': drawn(
            lambda a: (
                a.drop(2, -1, 46, 9, 0.34, 4),
                a.vol(el(0, -6, 50, 13), 'trim', edge=3),
                a.vol(el(0, -9, 47, 11), PORCELAIN, edge=4),
                a.pipe('M32 -50C62 -54 58 -20 26 -24', PORCELAIN, 8),
                a.vol(
                    CUP,
                    PORCELAIN,
                    edge=8,
                    flat=0.7,
                    inner=lambda a: promenade(a, -40, -42, 80, 14, 4, AQUA[1]),
                    highlight=[(-24, -44, 4, 9, 0, 0.6)],
                ),
                a.vol(el(0, -62, 36, 12), PORCELAIN, edge=3),
                a.hole(el(0, -61, 30, 9), PORCELAIN, edge=4, opacity=0.6),
            )
        ),
        'coffee-cup-filling': drawn(lambda a: a.clay(el(0, -61, 29, 8.4), 'fill', soft=4)),
        'coffee-cup-front': drawn(lambda a: a.gloss(-26, -40, 2.6, 8, 4, 0.3)),
        'crema': cup_top(),
        'espresso': espresso(),
    }
)


# Ipanema at sunset

EVENING = Light(tint='#FFC8D8', haze='#8A5AA0', far=0.3)


def brothers(a):
    a.flat(el(-120, 20, 54), '#FFF6C0', 0.95, 3)
    a.flat(el(-120, 20, 90), '#FFE08A', 0.35, 16)
    for x, y, w in ((-220, -130, 80), (40, -150, 100), (230, -110, 70)):
        a.flat(el(x, y, w, 14), '#FFFFFF', 0.55, 5)
    sights(a, ('map/hill-green', 20, 52, 240), ('landmark/brazil', 190, 62, 300), ('map/boat-sail', -230, 96, 76), light=EVENING)
    a.flat('M-340 132Q-60 90 160 122T340 108V200H-340Z', '#F8C890')
    a.line('M-340 128Q-60 86 160 118T340 104', '#FFF6E0', 7, 0.9)
    [a.line(f'M{-150 + i * 8} {58 + i * 12}h{70 - i * 10}', '#FFF3B0', 5, 0.7) for i in range(5)]


def palms(a):
    a.flat(el(60, 10, 58), '#FFF6C0', 0.95, 3)
    sights(a, ('map/hill-karst', -150, 58, 190), ('map/hill-green', -20, 54, 220), ('map/boat-sail', 190, 96, 80), light=EVENING)
    a.flat('M-340 132Q-60 90 160 122T340 108V200H-340Z', '#F8C890')
    a.line('M-340 128Q-60 86 160 118T340 104', '#FFF6E0', 7, 0.9)
    sights(a, ('map/tree-palm', -256, 198, 190), ('~map/tree-palm', 250, 200, 200), ('map/tree-palm-lean', 160, 198, 130), light=EVENING)


def guitar():
    a = Food(420, 640)
    a.group('rotate(12)')
    a.vol(rr(-9, -170, 18, 170, 6), 'walnut', edge=4)
    a.vol(rr(-15, -204, 30, 42, 8), 'walnut', edge=5)
    [a.ball(s * 18, y, 4.4, BRASS) for s in (-1, 1) for y in (-196, -184, -172)]
    d = blob([(0, -34), (34, -28), (46, 2), (34, 28), (50, 56), (48, 96), (0, 116), (-48, 96), (-50, 56), (-34, 28), (-46, 2), (-34, -28)])
    a.cast(d, 3, 8, 6, 0.38)
    a.vol(d, ('#FFC98A', '#E08A3E', '#8A4416'), edge=11)
    a.hole(el(0, 26, 18), ('#6A3A22', '#3A1E12', '#1E0E08'), edge=5)
    a.line(el(0, 26, 22), '#FFF0C0', 4, 0.9)
    a.vol(rr(-24, 76, 48, 9, 4), 'walnut', edge=3)
    for x in (-5, -2, 2, 5):
        a.line(f'M{x} -170V78', '#FFFFFF', 1.5, 0.8)
    a.end()
    return a


SUNSET, SEA = ('#FF9AB0', '#FFC49A', '#FFF0B8'), ('#F0A88A', '#8ACFD0')
D.update({'brothers': sea_view(SUNSET, SEA, brothers, PORCELAIN), 'palms': sea_view(SUNSET, SEA, palms, PORCELAIN), 'guitar': guitar()})

D['table-end'] = table_end('radio -76', 'flowers 52 tomato')

save_restaurant('037-bossa-nova', D, sys.argv[1:])
