"""The sterlet house of Moscow: baked sterlet, meat in aspic, fish soup from the kettle, dumplings."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.bowls import view
from food.cookshop import bubbles, drawn, filled, flames
from food.keepsakes import table_end
from food.moscow import BIRCHBARK, DILL, GOLD, PINE, PORCELAIN, SMETANA, cupola, dill, kremlin, roe, smetana, snowfall, wall
from food.shapes import bead, capsule, citrus, cube, dome, leaf, parsley, round_, scatter
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, liquid, pot, within
from kitchen.parts import foot, glass, streak

BAKED = ('#FFE09A', '#DE9A44', '#83482A')
FRESH = ('#DCE9F0', '#869FB4', '#3E546E')
SCUTE = ('#FFFBEA', '#F4DFA8', '#B78A50')
MALACHITE = ('#8CE8C0', '#1F9E78', '#0C5348')
ASPIC = ('#FFE48A', '#FFB02E', '#DE7A14')
DOUGH = ('#FFF3CE', '#F2CE92', '#B98450')
RAW_DOUGH = ('#FFFDF4', '#F6EBD4', '#C9B294')
SOUP = ('#FFF2A6', '#F4C84E', '#BE8424')
CAVIAR = ('#8A8AB0', '#34324E', '#14122A')
COPPER_ = ('#FFD0A4', '#E28A4E', '#92462A')
D = {}


# Sterlet: a long nose, a row of bony shields, a tail like a sickle


def sterlet(a, raw=False, x=0, y=0, k=1):
    c = FRESH if raw else BAKED
    a.group(f'translate({n(x)} {n(y)}) scale({n2(k)})')
    for d in (
        'M68 -34Q92 -62 112 -72Q104 -44 88 -24Q102 -14 106 2Q84 -4 66 -20Z',
        'M26 -50Q36 -72 54 -74Q52 -56 44 -46Z',
        'M-26 -4Q-18 18 2 20Q4 4 -4 -8Z',
        'M34 -12Q44 8 60 8Q58 -6 50 -16Z',
    ):
        a.cast(d, 1, 4, 3, 0.3)
        a.clay(d, c, soft=5, inside=lambda d=d: [a.line(f'M{u} -80l-14 110', c[2], 2, 0.28) for u in range(-40, 150, 9)])
    body = blob(
        [(-110, -24), (-84, -38), (-56, -52), (-10, -60), (36, -52), (78, -34), (80, -22), (44, -10), (-6, -2), (-52, -6), (-82, -18)]
    )

    def skin():
        a.flat('M-112 -14Q-50 -2 0 -2T84 -20V16H-112Z', '#FFF3D6' if not raw else '#FFFFFF', 0.6, 4)
        if not raw:
            for u in (-24, 2, 28):
                a.line(f'M{u} -66l-16 62', '#6E2E1A', 6, 0.62, 1)

    a.cast(body, 2, 7, 5, 0.34)
    a.clay(body, c, soft=13, inside=skin)
    for i in range(9):  # shields along the back, and smaller ones along the side
        u = -46 + i * 14
        v = -56 + (i - 3) ** 2 * 0.62
        a.clay(poly([(u - 7, v + 3), (u, v - 8), (u + 7, v + 3), (u, v + 7)], 2), SCUTE, soft=2.5, rim=0)
        a.flat(poly([(u - 5, v + 27), (u, v + 23), (u + 5, v + 27), (u, v + 31)], 1), SCUTE[1], 0.95)
    a.line('M-58 -48Q-46 -30 -56 -12', c[2], 4, 0.6, 0.8)
    a.flat(el(-76, -32, 6.6), '#FFFFFF')
    a.flat(el(-77, -32, 4.2), '#241C34')
    a.flat(el(-78.4, -33.6, 1.5), '#FFFFFF')
    for u in (-94, -87):
        a.line(f'M{u} -20l-3 11', c[1], 3)
    a.gloss(-28, -48, 20, 4.4, -8, 0.8)
    a.end()
    return a


def vinegret(a):
    a.drop(-74, -22, 34, 12, 0.3)
    for i, (x, y) in enumerate(scatter(-74, -44, 32, 26, 30, 4)):
        cube(
            a,
            x,
            y - 8 * (1 - abs(x + 74) / 34),
            15,
            (
                ('#F07AB8', '#B41E70', '#640C44'),
                ('#F07AB8', '#B41E70', '#640C44'),
                ('#FFC07A', '#F48A2E', '#B84E18'),
                ('#FFF6C4', '#F6DC86', '#C49A42'),
                ('#D0F08A', '#7CBE3E', '#3C7A26'),
            )[i % 5],
            i * 41,
        )
    parsley(a, -82, -72, 11)


def caviar(a):
    shell = blob([(40, -48), (58, -40), (94, -42), (108, -52), (100, -26), (86, -14), (62, -14), (48, -26)])
    a.cast(shell, 1, 5, 4, 0.34)
    a.clay(shell, GOLD, soft=7, inside=lambda: [a.line(f'M{u} -54l{n((74 - u) * 0.25)} 44', GOLD[2], 2.6, 0.5) for u in range(40, 112, 10)])
    roe(a, 74, -52, 31, 13, 30, CAVIAR, 6)
    dill(a, 70, -64, 12, -50)


D.update(
    {
        'sterlet': sterlet(Food()),
        'sterlet-raw': sterlet(Food(), True),
        'vinegret': drawn(vinegret),
        'black-caviar': drawn(caviar),
        'lemon-slices': drawn(
            lambda a: [citrus(a, x, y, 22, 'lemon', 0.66, 5, t) for x, y, t in ((-66, 16, 10), (-36, 25, 40), (-5, 28, 70))]
        ),
    }
)


# Meat in aspic: the dome, and what is caught in it


def caught(a, x=0, y=0, k=1):
    a.group(f'translate({n(x)} {n(y)}) scale({n2(k)})')
    for i, (u, v) in enumerate(scatter(0, -22, 58, 26, 24, 3)):
        a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 80 - 40})')
        a.pipe('M-13 2Q0 -5 13 1', (('#F0B098', '#C06A56', '#7A342E'), ('#DE9078', '#A25042', '#642824'))[i % 2], 8)
        a.end()
    for u, v in ((-44, -30), (42, -34)):
        for i in range(6):
            a.clay(el(u + math.cos(i * 1.05) * 9, v + math.sin(i * 1.05) * 7, 6.4, 5.4), ('#FFC07A', '#F7842A', '#BE4A14'), soft=2.5, rim=0)
        a.flat(el(u, v, 4.4), '#FFD89A')
    a.clay(el(2, -45, 22, 15), 'egg-white', soft=5)
    a.clay(el(2, -46, 12, 8.6), 'yolk', soft=4).gloss(-2, -49, 4, 2)
    for u, v, t in ((-20, -20, 200), (24, -16, -10), (-8, -64, -60)):
        leaf(a, u, v, 20, 12, t, DILL, True, False)
    a.end()
    return a


def aspic(a, x=0, y=0, k=1):
    a.group(f'translate({n(x)} {n(y)}) scale({n2(k)})')
    d = 'M-88 14C-92 -34 -62 -88 0 -88S92 -34 88 14Q60 36 0 36T-88 14Z'
    a.group(opacity=0.46)
    a.clay(d, ASPIC, soft=22, shade=0.8, rim=0)
    a.end()
    a.line('M-84 12Q-56 32 0 32T84 12', '#FFF8D0', 5, 0.75, 1.4)
    a.line('M-74 -18C-68 -54 -42 -76 -12 -80', '#FFFFFF', 8, 0.9, 1.6)
    a.gloss(42, -54, 13, 7, 34, 0.85)
    a.gloss(62, -8, 5, 13, -12, 0.6)
    a.end()
    return a


def mould(a, fill):
    a.drop(2, 30, 84, 13, 0.4, 5)
    a.vol(tub(0, -6, 86, 66, 34, 32, 12), 'steel', edge=8, flat=0.7, highlight=[(-66, 12, 4, 10, -10, 0.7)])
    a.vol(el(0, -6, 88, 34), 'steel', edge=4)
    pit = el(0, -5, 78, 27)
    a.hole(pit, 'steel', edge=8)
    within(a, pit, fill)
    return a


tray = lambda a: caught(a, 0, 14, 0.92)
D.update(
    {
        'boiled-meat': drawn(lambda a: caught(a, 0, 10, 1.16)),
        'aspic': aspic(Food()),
        'aspic-raw': mould(Food(), lambda: None),
        'aspic-grill': mould(Food(), lambda: None),
        'mould': mould(Food(), lambda: None),
        'mould-meat': drawn(lambda a: within(a, el(0, -5, 78, 27), lambda: caught(a, 0, 16, 0.95))),
        'mould-broth': drawn(
            lambda a: (
                a.group(opacity=0.6),
                a.clay(el(0, -5, 78, 27), ASPIC, soft=10),
                a.end(),
                a.shine('M-58 -8Q-46 -24 -14 -27', 5, 0.95),
            )
        ),
    }
)
for name, broth, clear in (('aspic-raw', 0.9, ('#FFFFFF', '#F0ECE4', '#B8B0B8')), ('aspic-grill', 0.5, ASPIC)):
    a = D[name] = Food()
    mould(a, lambda: (a.flat(el(0, -5, 78, 27), ASPIC[1]), caught(a, 0, 16, 0.95)))
    a.group(opacity=broth)
    a.clay(el(0, -5, 78, 27), clear, soft=10)
    a.end()
    a.shine('M-58 -8Q-46 -24 -14 -27', 5, 0.95)


# Dumplings like little ears


def pelmen(a, x, y, r, turn=0, c=DOUGH):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    edge = blob(
        [
            (-r * 1.1, r * 0.2),
            (-r * 0.86, -r * 0.54),
            (0, -r * 0.84),
            (r * 0.86, -r * 0.54),
            (r * 1.1, r * 0.2),
            (r * 0.56, r * 0.72),
            (0, r * 0.5),
            (-r * 0.56, r * 0.72),
        ]
    )
    a.cast(edge, 2, 5, 4, 0.36)
    a.clay(edge, c, soft=r * 0.4, shade=0.9)
    a.clay(el(0, -r * 0.16, r * 0.62, r * 0.46), c, soft=r * 0.28, shade=0.5, light=0.9, rim=0)
    a.line(f'M{n(-r * 0.84)} {n(r * 0.16)}Q{n(-r * 0.6)} {n(-r * 0.62)} 0 {n(-r * 0.68)}T{n(r * 0.84)} {n(r * 0.16)}', c[2], 2.6, 0.5, 0.6)
    a.gloss(-r * 0.22, -r * 0.36, r * 0.2, r * 0.09, -16, 0.85)
    a.end()


def heap(a, c=DOUGH, k=1):
    a.group(f'scale({k})')
    for x, y, t in (
        (-52, -30, -24),
        (52, -32, 20),
        (0, -50, 4),
        (-74, 0, -12),
        (72, -2, 16),
        (-26, -14, 10),
        (28, -16, -8),
        (-46, 20, 8),
        (2, 18, -4),
        (48, 20, -14),
    ):
        pelmen(a, x, y, 31, t, c)
    a.end()
    return a


def sprigs(a):
    for x, y, t, s in ((-58, 8, -28, 21), (-6, -8, 18, 22), (34, 14, -34, 20), (-30, 28, 4, 17), (48, -24, -60, 17)):
        dill(a, x, y, s, t)


D.update(
    {
        'dumplings': heap(Food()),
        'dumplings-raw': heap(Food(), RAW_DOUGH, 0.8),
        'dumplings-grill': heap(Food(), DOUGH, 0.8),
        'sour-cream': drawn(lambda a: smetana(a, 2, -52, 46, 0.72)),
        'fresh-dill': drawn(sprigs),
    }
)


# Fish soup in a malachite bowl

BOWL = 'M-58 -72C-58 -30 -42 -8 -22 -2H22C42 -8 58 -30 58 -72Z'


def bowl_(a):
    a.drop(2, -1, 40, 9, 0.36, 4)
    a.vol(rr(-24, -12, 48, 14, 6), 'trim', edge=3)

    def stone():
        for i in range(4):
            a.line(
                f'M-62 {-58 + i * 14}Q-30 {-70 + i * 15} 0 {-56 + i * 14}T62 {-60 + i * 14}',
                MALACHITE[0] if i % 2 else MALACHITE[2],
                4,
                0.6,
                0.8,
            )

    a.clay(BOWL, MALACHITE, soft=12, inside=stone)
    a.vol(el(0, -72, 60, 19), 'trim', edge=4)
    a.hole(el(0, -71, 53, 14), 'milk', edge=6, opacity=0.4)


def soup_top(a):
    a.clay(el(0, -71, 52, 13.6), SOUP, soft=5, rim=0)
    a.line('M-40 -74Q-22 -82 0 -81', '#FFFFFF', 3, 0.9, 0.6)
    for x, y, t in ((-16, -78, -8), (22, -74, 14)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.slab([(-16, -4), (10, -9), (17, 1), (-8, 7)], 7, ('#FFFDF6', '#F8DCC4', '#D09C86'), soft=4)
        a.line('M-10 0L10 -4', '#E29A80', 2, 0.7)
        a.end()
    for x, y in ((-38, -71), (2, -66), (42, -72)):
        a.clay(el(x, y, 8, 5), ('#FFC07A', '#F7842A', '#BE4A14'), soft=2.5, rim=0)
    dill(a, -8, -84, 14, -12)
    dill(a, 12, -70, 11, 30)


D.update(
    {
        'soup-bowl': drawn(bowl_),
        'soup-bowl-filling': drawn(lambda a: a.clay(el(0, -71, 52, 13.6), 'fill', soft=5, rim=0)),
        'soup-top': drawn(soup_top),
    }
)


# Boxes


def fish_box(a, w=200):
    chest(a, w, lambda a, x, y, rx, ry: sterlet(a, True, x - 6, y + 12, 0.66), seed=3)


def tub_of(colour, fill, width=186):
    return filled(bowl, width, fill, c=colour, h=0.42)


D.update(
    {
        'supply-sterlet': drawn(fish_box, 520, 460),
        'fresh-fish': drawn(lambda a: sterlet(a, True, 0, 0, 0.74)),
        'supply-lemon-slices': filled(
            crate,
            190,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(u, v, 23, 20), 1, 4, 3, 0.34),
                    a.clay(
                        blob([(u - 27, v), (u - 16, v - 17), (u + 12, v - 18), (u + 25, v - 2), (u + 14, v + 15), (u - 14, v + 16)]),
                        'lemon',
                        soft=8,
                    ).gloss(u - 8, v - 8, 7, 3),
                )
                for u, v in ((x - 46, y - 10), (x + 4, y - 16), (x + 50, y - 8), (x - 22, y + 12), (x + 28, y + 13))
            ],
        ),
        'supply-black-caviar': tub_of(
            GOLD,
            lambda a, x, y, rx, ry: (
                a.flat(el(x, y, rx, ry), CAVIAR[2]),
                [
                    bead(a, u, v - 12 * (1 - ((u - x) / rx) ** 2), 7.4, 7, CAVIAR, 0, 0.95)
                    for u, v in scatter(x, y, rx * 0.86, ry * 0.78, 60, 5)
                ],
            ),
        ),
        'supply-vinegret': tub_of(
            PORCELAIN,
            lambda a, x, y, rx, ry: [
                cube(
                    a,
                    u,
                    v - 14 * (1 - ((u - x) / rx) ** 2),
                    17,
                    (
                        ('#F07AB8', '#B41E70', '#640C44'),
                        ('#FFC07A', '#F48A2E', '#B84E18'),
                        ('#F07AB8', '#B41E70', '#640C44'),
                        ('#FFF6C4', '#F6DC86', '#C49A42'),
                        ('#D0F08A', '#7CBE3E', '#3C7A26'),
                    )[i % 5],
                    i * 41,
                )
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.84, ry * 0.76, 46, 6))
            ],
        ),
        'supply-boiled-meat': filled(
            board, 196, lambda a, x, y, rx, ry: (caught(a, x - 4, y + 18, 0.9), leaf(a, x + 52, y - 6, 34, 16, -30, DILL))
        ),
        'supply-aspic': filled(
            pot,
            204,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ASPIC),
                [
                    a.clay(el(x + u, y + v, 9, 5), ('#FFC07A', '#F7842A', '#BE4A14'), soft=3, rim=0)
                    for u, v in ((-30, 0), (24, 10), (40, -6))
                ],
                leaf(a, x - 8, y + 8, 26, 11, -12, ('#B8C88A', '#6E8848', '#3E5430')),
            ),
            c=COPPER_,
        ),
        'supply-dumplings': filled(
            board,
            200,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(u, v, 17, 12), 1, 3, 3, 0.3),
                    a.clay(el(u, v, 18, 12), RAW_DOUGH, soft=5),
                    a.clay(el(u, v - 3, 8, 5), ('#F0A898', '#D0685E', '#8E3A3C'), soft=3, rim=0),
                )
                for u, v in (
                    (x - 50, y - 20),
                    (x - 8, y - 22),
                    (x + 34, y - 20),
                    (x - 56, y + 2),
                    (x - 14, y),
                    (x + 28, y + 2),
                    (x - 40, y + 23),
                    (x + 2, y + 22),
                    (x + 46, y + 22),
                )
            ],
        ),
        'supply-sour-cream': tub_of(
            ('#9CD4FF', '#3E8ED0', '#1E4E92'),
            lambda a, x, y, rx, ry: (a.clay(el(x, y + 4, rx, ry), SMETANA, soft=9), smetana(a, x, y - 6, 46, 0.5)),
        ),
        'supply-fresh-dill': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                dill(a, u - 20, v, 27, t)
                for u, v, t in (
                    (x - 32, y - 12, -40),
                    (x + 6, y - 16, -66),
                    (x + 40, y - 10, -24),
                    (x - 40, y + 8, -14),
                    (x - 4, y + 10, -34),
                    (x + 32, y + 10, -8),
                    (x + 10, y, -50),
                )
            ],
        ),
    }
)


# The fish kettles


def fish_pan(a, locked=False):
    a.drop(2, 120, 96, 12, 0.38, 6)
    [foot(a, x, 104, 30, 18) for x in (-66, 66)]
    a.vol(rr(-98, 36, 196, 78, 22), 'paint', edge=11)
    a.hole(rr(-62, 62, 124, 34, 15), 'iron', edge=8)
    for x in (-84, 84):
        a.ball(x, 80, 7, GOLD)
    for s in (-1, 1):
        a.pipe(f'M{s * 98} 10C{s * 120} 4 {s * 120} 34 {s * 94} 30', 'trim', 10)
    a.vol(tub(0, 0, 104, 90, 46, 46, 20), COPPER_, edge=11, flat=0.7, highlight=[(-82, 24, 4, 12, -6, 0.7)])
    a.vol(ring(0, 0, 106, 47, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 97, 40), COPPER_, edge=9, opacity=0.55)
    if locked:
        a.cast(el(0, -6, 98, 42), 0, 5, 4, 0.4)
        dome(a, 0, 20, 98, 56, COPPER_, 0.42)
        a.ball(0, -44, 12, 'trim')
        lock(a, 0, -10, 0.95)


def plate_(a):
    a.drop(2, 42, 104, 14, 0.34, 5)
    a.vol(el(0, 12, 112, 48), 'trim', edge=5)
    a.vol(el(0, 8, 107, 44), PORCELAIN, edge=7)
    for t in range(0, 360, 24):
        x, y = math.cos(math.radians(t)) * 94, 8 + math.sin(math.radians(t)) * 37
        a.flat(el(x, y, 6, 3.4), MALACHITE[1])
        a.flat(el(x - 1, y - 1, 2.4, 1.4), MALACHITE[0])
    a.hole(el(0, 10, 80, 30), PORCELAIN, edge=6, opacity=0.32)


def glass_plate(a):
    a.drop(2, 46, 88, 12, 0.32, 5)
    a.vol(poly([(-94, 8), (94, 8), (76, 46), (-76, 46)], 16), 'trim', edge=5)
    a.vol(el(0, 14, 95, 36), ('#FFFFFF', '#D8F0F0', '#84BCBC'), edge=7)
    a.hole(el(0, 16, 72, 25), ('#FFFFFF', '#D8F0F0', '#84BCBC'), edge=5, opacity=0.3)


def pelmeni_plate(a):
    a.drop(2, 48, 92, 13, 0.34, 5)
    a.vol(basin(0, 6, 100, 42, 40, 0.6), 'paint', edge=9, flat=0.7)
    a.vol(el(0, 6, 102, 40), 'trim', edge=5)
    a.vol(el(0, 5, 96, 36), PORCELAIN, edge=6)
    a.hole(el(0, 8, 82, 28), PORCELAIN, edge=7, opacity=0.36)


D.update(
    {
        'fish-pan': drawn(fish_pan),
        'fish-pan-shut': drawn(lambda a: fish_pan(a, True)),
        'pan-fire': flames(46, 26),
        'stone-plate': drawn(plate_),
        'glass-plate': drawn(glass_plate),
        'deep-plate': drawn(pelmeni_plate),
    }
)


# The marble block where the moulds are filled, and the round old refrigerator


def marble(a):
    a.drop(2, 104, 104, 13, 0.38, 6)
    [a.vol(rr(x - 14, 52, 28, 56, 8), 'trim', edge=5) for x in (-78, 78)]
    a.vol(rr(-110, 26, 220, 46, 14), 'paint', edge=8)
    a.vol(
        rr(-114, -34, 228, 74, 20),
        PORCELAIN,
        edge=9,
        flat=0.6,
        inner=lambda a: [a.line(f'M{u} -36Q{u + 20} -6 {u + 6} 44', '#B9C2DA', 3, 0.55, 1) for u in (-92, -38, 30, 84)],
    )


def ladle(a):
    a.pipe('M0 0Q14 -58 56 -96', 'steel', 8)
    dome(a, -2, 14, 25, 23, 'steel', 0.4, shadow=0)
    a.clay(el(-2, -2, 23, 8), ASPIC, soft=4, rim=0)


def fridge(a):
    a.drop(2, 124, 106, 14, 0.4, 7)
    [foot(a, x, 108, 34, 18) for x in (-66, 66)]
    a.vol(rr(-112, -150, 224, 266, 58), 'paint', edge=16, highlight=[(-76, -126, 26, 8, -24, 0.6)])
    a.vol(rr(-96, -72, 192, 136, 30), 'trim', edge=7)
    a.hole(rr(-85, -62, 170, 116, 24), ('#E8FBFF', '#A6DCF2', '#4C94C8'), edge=11)
    for x in (-64, -20, 30, 66):
        a.clay(poly([(x - 10, -62), (x + 10, -62), (x, -38 - x % 13)], 3), 'ice', soft=4, rim=0)
    a.vol(rr(-85, 30, 170, 14, 5), 'steel', edge=3)
    a.vol(rr(-44, -124, 88, 32, 14), 'trim', edge=5)
    [
        a.line(f'M{n(-15 * math.cos(t))} {n(-108 - 11 * math.sin(t))}L{n(15 * math.cos(t))} {n(-108 + 11 * math.sin(t))}', '#2E86C0', 4)
        for t in (0, 1.05, 2.1)
    ]
    a.pipe('M-70 84H70', 'trim', 10)
    a.line('M-62 100H62', '#0C5348', 4, 0.3)


def frost_door(a):
    d = rr(-87, -64, 174, 120, 24)
    glass(a, d, 9, 0.5, '#CFEFFB', [streak(-64, -58, 26, 108), streak(-24, -58, 12, 108)])
    for x, y, r in ((34, -14, 28), (-46, 26, 17), (60, 34, 12)):
        for t in range(3):
            a.line(
                f'M{n(x - r * math.cos(t * 1.05))} {n(y - r * math.sin(t * 1.05))}L{n(x + r * math.cos(t * 1.05))} {n(y + r * math.sin(t * 1.05))}',
                '#FFFFFF',
                r * 0.2,
                0.95,
            )
    a.pipe('M-76 -34V26', 'trim', 10)


D.update({'marble-block': drawn(marble), 'ladle': drawn(ladle), 'fridge': drawn(fridge), 'frost-door': drawn(frost_door)})


# The dumpling machine: a hopper, a wheel with cutters, and the pot below


def pelmeni_machine(a):
    a.group('translate(-20 8)')
    a.drop(4, 124, 172, 15, 0.4, 8)
    a.vol(rr(-176, 30, 348, 86, 26), 'paint', edge=13)
    [foot(a, x, 108, 40, 18) for x in (-132, 128)]
    a.hole(rr(-56, 54, 150, 40, 16), 'iron', edge=8)
    for i, c in enumerate(('tomato', 'honey', 'leaf')):
        a.ball(-148 + i * 30, 74, 9, c)
    a.vol(poly([(-168, -136), (-52, -136), (-78, -80), (-142, -80)], 8), 'steel', edge=8, flat=0.6)
    a.vol(el(-110, -138, 62, 17), 'trim', edge=4)
    a.clay(el(-110, -140, 52, 13), RAW_DOUGH, soft=6)
    dome(a, -110, -138, 40, 24, RAW_DOUGH, 0.3, shadow=0)
    a.vol(rr(-150, -86, 80, 122, 18), 'paint', edge=9)
    a.vol(poly([(-82, -16), (-40, 4), (-40, 20), (-82, 8)], 4), 'steel', edge=4)
    for s in (-1, 1):
        a.pipe(f'M{20 + s * 98} 0C{20 + s * 122} -6 {20 + s * 122} 28 {20 + s * 94} 26', 'trim', 10)
    a.vol(tub(20, -8, 98, 86, 62, 40, 20), 'steel', edge=11, flat=0.7, highlight=[(-58, 22, 5, 16, -4, 0.8)])
    a.vol(ring(20, -8, 100, 41, 9, 7), 'trim', edge=4, rule='evenodd')
    pit = el(20, -7, 91, 34)
    a.hole(pit, 'iron', edge=9)
    within(a, pit, lambda: a.clay(el(20, 0, 88, 31), ('#F4FCFF', '#BCE2F2', '#6CA6CA'), soft=9))
    a.end()


def wheel(a):
    a.cast(el(0, 0, 40), 2, 5, 4, 0.4)
    a.vol(el(0, 0, 41), 'trim', edge=7)
    for i in range(6):
        t = i * math.pi / 3
        a.hole(el(25 * math.cos(t), 25 * math.sin(t), 9.4), 'iron', edge=3)
        a.clay(el(25 * math.cos(t), 25 * math.sin(t), 6.8), DOUGH, soft=2.4, rim=0)
    a.ball(0, 0, 10, GOLD)


D.update(
    {
        'dumpling-machine': drawn(pelmeni_machine, 700, 640),
        'cutter-wheel': drawn(wheel),
        'falling-dumpling': drawn(lambda a: pelmen(a, 0, 0, 17, 0, RAW_DOUGH)),
        'machine-fire': flames(56, 24),
        'seething': bubbles(78, 24, ('#FFFFFF', '#E6F8FF', '#9CCFEA'), 20),
    }
)


# Fish soup belongs in a kettle over a fire


def campfire(a):
    a.drop(3, -4, 164, 18, 0.38, 8)
    a.vol(rr(-172, -66, 344, 62, 24), 'trim', edge=8)
    a.hole(rr(-158, -58, 316, 34, 14), PINE, edge=6, opacity=0.3)
    [a.line(f'M-150 {y}H150', '#8A5A2C', 2, 0.3) for y in (-46, -34)]
    for x in (-128, 128):
        a.pipe(f'M{x} -60L{n(x * 0.06)} -412', BIRCHBARK, 15)
        [a.line(f'M{n(x * (1 - t * 0.94) - 5)} {n(-60 - 352 * t)}h8', '#3C3444', 3, 0.7) for t in (0.5, 0.62, 0.74, 0.86)]
    a.pipe('M-8 -402L14 -424M10 -402L-10 -424', PINE, 12)
    a.pipe('M0 -398V-352', 'iron', 6)
    a.vol(rr(-118, -184, 236, 128, 24), ('#C9BFD8', '#8D82A6', '#4A3F69'), edge=12)
    for row in range(3):
        for x in range(-110, 100, 54):
            a.vol(rr(x + row % 2 * 16 - 4, -178 + row * 40, 48, 36, 14), ('#DAD2E6', '#A79CC0', '#63587F'), edge=6, bounce=0)
    a.vol(el(0, -186, 122, 25), ('#DAD2E6', '#A79CC0', '#63587F'), edge=6)
    a.hole(el(0, -186, 98, 16), 'iron', edge=6)
    for s in (-1, 1):
        capsule(a, s * 60, -184, -s * 30, -202, 20, BIRCHBARK)


def kettle(a):
    a.pipe('M-80 -76C-66 -136 66 -136 80 -76', 'trim', 8)
    a.vol(tub(0, -78, 90, 66, 96, 25, 40), 'iron', edge=13, flat=0.7, highlight=[(-66, -34, 6, 22, 6, 0.6)])
    a.vol(el(0, -78, 92, 25), 'trim', edge=4)
    a.hole(el(0, -77, 83, 20), 'iron', edge=6)
    a.clay(el(0, -75, 80, 18), SOUP, soft=7)
    for x, y, t in ((-38, -77, -8), (18, -70, 12), (46, -80, -4)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.slab([(-17, -4), (10, -8), (17, 1), (-8, 6)], 5, ('#FFFDF6', '#F8DCC4', '#D09C86'), soft=4)
        a.end()
    dill(a, -20, -86, 17, -14)
    dill(a, 28, -82, 15, -30)


D.update(
    {
        'campfire': drawn(campfire, 640, 900),
        'kettle': drawn(kettle),
        'camp-flames': flames(90, 88),
        'soup-ladle': drawn(
            lambda a: (a.pipe('M0 0L30 -126', PINE, 10), dome(a, -2, 12, 26, 25, PINE, 0.4), a.clay(el(-2, -6, 23, 7), SOUP, soft=3, rim=0))
        ),
    }
)


# The river at dusk


def embankment(scene):
    def draw(a):
        for x, y, r in ((-250, -120, 4), (-120, -160, 3), (30, -130, 4), (210, -150, 3), (290, -100, 4)):
            a.flat(el(x, y, r), '#FFFFFF', 0.9)
        scene(a)
        wall(a, 46, 30)
        a.flat('M-350 112H350V230H-350Z', a.lin([(0, '#F6B8C0'), (0.4, '#A8B4E0'), (1, '#7C9CD2')], 0, 0, 0, 1))
        for x, y, w in ((-240, 138, 90), (-40, 160, 130), (190, 142, 100), (100, 182, 80), (-190, 182, 70)):
            a.clay(blob(round_(x, y, w * 0.6, w * 0.13, 0.16, x)), ('#FFFFFF', '#E4F0FC', '#A8C4E6'), soft=5, rim=0)
        a.flat('M-350 100H350V116H-350Z', '#FFFFFF', 0.95)
        snowfall(a, 5, 44)

    return view(('#5A62B4', '#C08CC8', '#FFD0B0'), draw, ('#8CE8C0', '#2C8E72', '#0E5248'))


def three_domes(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.vol(rr(-76, -86, 152, 90, 5), ('#FFFFFF', '#FFF2E2', '#D2B0B8'), edge=6, bounce=0)
    for u, w, h, low in ((-46, 30, 54, -84), (46, 30, 54, -84), (0, 44, 86, -92)):
        a.vol(rr(u - w * 0.42, low - 26, w * 0.84, 32, 3), ('#FFFFFF', '#FFF2E2', '#D2B0B8'), edge=3, bounce=0)
        cupola(a, u, low - 24, w * 1.2, h, GOLD)
    for u in (-48, -16, 16, 48):
        a.flat(f'M{u - 7} -18V-54A7 8 0 0 1 {u + 7} -54V-18Z', '#E8A05A')
    a.end()


D['river-1'] = embankment(lambda a: (three_domes(a, -110, 52, 0.92), kremlin(a, 150, 56, 0.78)))
D['river-2'] = embankment(lambda a: (kremlin(a, -160, 56, 0.74, False), three_domes(a, 90, 52, 1.06), kremlin(a, 268, 56, 0.62, False)))


def lantern(a):
    a.pipe('M0 -250V-60', 'iron', 5)
    a.flat(el(0, 0, 74), '#FFD86A', 0.3, 20)
    a.vol(poly([(-34, -48), (34, -48), (22, -72), (-22, -72)], 6), 'paint', edge=5)
    a.flat(poly([(-32, -46), (32, -46), (24, 40), (-24, 40)], 5), a.lin([(0, '#FFFBD0'), (1, '#FFC04A')], 0, 0, 0, 1))
    [a.pipe(f'M{s * 32} -46L{s * 24} 40', GOLD, 6) for s in (-1, 1)]
    a.pipe('M0 -46V40', GOLD, 4)
    a.vol(rr(-28, 38, 56, 14, 6), 'paint', edge=4)
    a.ball(0, 60, 8, GOLD)
    sterlet(a, False, 0, 112, 0.44)


D['fish-lantern'] = drawn(lantern, 400, 700)

D['table-end'] = table_end('globe -84 moscow', 'ship 52')

save_restaurant('038-sterlet', D, sys.argv[1:])
