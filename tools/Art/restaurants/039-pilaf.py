"""The pilaf house of Moscow: pilaf from the cauldron, pancakes, open sandwiches on fresh bread, kvass from the yellow barrel."""

import math
import sys

from clay.food import around, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, puff, ring, rr, tub
from clay.ramps import SHADE
from food.bowls import view
from food.cookshop import COPPER, WALNUT, drawn, filled, flames, wooden_lid
from food.keepsakes import table_end
from food.moscow import (
    BERRY,
    BRICK,
    COBALT,
    DILL,
    GOLD,
    PINE,
    PORCELAIN,
    SMETANA,
    birch,
    dill,
    drift,
    fir,
    khokhloma,
    roe,
    smetana,
    snowfall,
)
from food.shapes import bead, capsule, cube, disc, dome, hsh, leaf, parsley, rice, ring_, round_, scatter, slice_, specks
from food.ware import basket, board, bowl, crate, ground, jar, liquid, within
from kitchen.parts import glass

LACQUER_ = ('#5A4A5E', '#2C2032', '#120C1A')
PLOV = ('#FFF2C2', '#FBDA88', '#E2AA50')
CARROT = ('#FFC27A', '#F5852A', '#B64A12')
BEEF = ('#C98A5E', '#8A4A2C', '#4A2218')
RAW_BEEF = ('#FF9C94', '#DC4650', '#8E1E38')
PANCAKE = ('#FFE9A6', '#F6BC58', '#B8701E')
SALMON = ('#FFC2A0', '#FF8A5E', '#DC5534')
ROE = ('#FFB070', '#FF5A1E', '#B42A0C')
RYE_ = ('#E0A46C', '#B4703E', '#7A4424')
RYE_CRUST = ('#96583A', '#5E3022', '#341812')
WHITE = ('#FFFDF0', '#FCEBC6', '#DDB882')
WHITE_CRUST = ('#FFCB7E', '#DE8E3C', '#95501E')
SPRAT = ('#F4FAFF', '#9CC0DC', '#48688E')
PICKLE_ = ('#D6EC8A', '#86B43C', '#446A20')
KVASS = ('#F0A85A', '#B4662A', '#6A3212')
YELLOW = ('#FFF09A', '#FFC924', '#D0870C')
D = {}


# Pilaf


def shreds(a, spots, w=8, c=CARROT):
    chance = hsh(len(spots), w)
    for x, y in spots:
        a.group(f'translate({n(x)} {n(y)}) rotate({chance.randint(-44, 44)})')
        a.line('M-14 5Q0 -2 14 4', SHADE, w, 0.2, 1.4)
        a.pipe('M-15 2Q0 -6 15 1', c, w)
        a.end()


def chunks(a, spots, size=30, c=BEEF):
    for i, (x, y) in enumerate(spots):
        a.flat(el(x + 1, y + size * 0.42, size * 0.66, size * 0.26), SHADE, 0.3, 3)
        cube(a, x, y, size, c, i * 37 % 90, soft=0.3)
        a.gloss(x - size * 0.2, y - size * 0.36, size * 0.2, size * 0.07, -16, 0.7)


def pilaf(a, rx=88, h=84, y=28, k=0.38, count=420):
    body = dome(a, 0, y, rx, h, PLOV, k)
    turns = hsh(7)
    within(
        a,
        body,
        lambda: [
            bead(a, u, v, 4.8, 2.9, (PLOV, ('#FFFBE2', '#FFEDB4', '#EBC069'))[i % 2], turns.randint(-70, 70), 0)
            for i, (u, v) in enumerate(scatter(0, y - h * 0.36, rx, h * 0.72, count, 3))
        ],
    )
    a.flat(el(rx * 0.3, y + 4, rx * 0.7, h * 0.2), PLOV[2], 0.3, 9)


mound = lambda count, rx=62, ry=25, y=-22, seed=3: [(u, v - 24 * (1 - (u / rx) ** 2)) for u, v in scatter(0, y, rx, ry, count, seed)]
D.update(
    {
        'rice': drawn(pilaf),
        'carrots': drawn(lambda a: shreds(a, mound(15))),
        'beef': drawn(lambda a: chunks(a, mound(8, 58, 24), 31)),
        'carrots-raw': drawn(lambda a: shreds(a, scatter(0, 2, 62, 22, 26, 5), 9, ('#FFF2D0', '#FFD49A', '#E49A58'))),
        'carrots-grill': drawn(lambda a: shreds(a, scatter(0, 2, 62, 22, 26, 5), 9, ('#FFA450', '#E4621A', '#9A3408'))),
        'beef-raw': drawn(lambda a: chunks(a, scatter(0, 0, 56, 18, 10, 4), 33, RAW_BEEF)),
        'beef-grill': drawn(lambda a: chunks(a, scatter(0, 0, 56, 18, 10, 4), 33)),
        'carrots-portion': drawn(lambda a: (a.drop(0, 14, 34, 9), shreds(a, scatter(0, 0, 26, 12, 11, 2), 8))),
        'beef-portion': drawn(lambda a: (a.drop(0, 14, 34, 9), chunks(a, ((-15, 2), (15, 2), (0, -12), (0, 10)), 27))),
    }
)


def garlic(a):
    head = blob([(-24, -58), (-20, -80), (-6, -88), (0, -104), (6, -88), (20, -80), (24, -58), (0, -48)])
    a.cast(head, 1, 6, 4, 0.36)
    a.clay(
        head,
        ('#FFFFFF', '#F8EEE8', '#C8A8BC'),
        soft=8,
        inside=lambda: [a.line(f'M{n(u * 0.2)} -92Q{u} -74 {n(u * 0.6)} -50', '#D4A8C8', 2.4, 0.8) for u in (-16, -6, 6, 16)],
    ).gloss(-9, -74, 4, 8, 12, 0.9)
    for x, y in ((-56, -34), (-40, -50), (-66, -12), (-30, 6), (34, -48), (58, -30), (46, 4), (8, 14), (68, -8)):
        a.flat(el(x + 1, y + 4, 7, 5), SHADE, 0.3, 2)
        bead(a, x, y, 7.4, 6.6, BERRY, 0, 0.95)


D['garlic'] = drawn(garlic)


# Pancakes, folded in four


def lace(a, r):
    chance = hsh(r)
    for i in range(34):
        t, q = chance.uniform(0, 6.28), math.sqrt(chance.random()) * r * 0.92
        a.flat(el(math.cos(t) * q, math.sin(t) * q, chance.uniform(2, 6)), '#C47A24', chance.uniform(0.25, 0.6))
    a.line(el(0, 0, r * 0.93), '#B0641A', 5, 0.5, 1.2)


def stack(a):
    """Thin ones, the uppermost folded over."""
    for i in range(6):
        x, y = (0, 4, -3, 3, -4, 0)[i], 26 - i * 9
        disc(
            a,
            x,
            y,
            90 - i,
            6,
            PANCAKE,
            ('#FFE9A8', '#F0BC5E', '#BE7C28'),
            k=0.4,
            wob=0.015,
            seed=i,
            shadow=0.4 if i == 0 else 0.16,
            inside=(lambda: (a.group(f'translate({x} {y - 6}) scale(1 .4)'), lace(a, 88), a.end())) if i == 5 else None,
        )
    flap = blob([(-82, -24), (-50, -50), (0, -58), (46, -50), (30, -34), (-20, -22)])
    a.cast(flap, 1, 5, 3, 0.4)
    a.clay(flap, ('#FFF0B8', '#FACB6E', '#C9862E'), soft=7, inside=lambda: specks(a, -16, -40, 56, 14, 22, '#C47A24', 4, 4, 0.5))


def whole(a, c=PANCAKE, spots=True):
    disc(a, 0, 4, 82, 6, c, k=0.42, inside=lambda: spots and (a.group('translate(0 -2) scale(1 .42)'), lace(a, 82), a.end()))


def salmon(a):
    for x, y, k in ((56, -46, 1), (76, -22, 0.86)):
        a.group(f'translate({x} {y}) scale({k})')
        a.drop(0, 15, 26, 8)
        for i, r in enumerate((27, 20, 12)):
            petal = blob(round_(0, -i * 6, r, r * 0.7, 0.1, i + x))
            a.cast(petal, 1, 3, 2.4, 0.3)
            a.clay(
                petal,
                SALMON,
                soft=5,
                rim=0,
                inside=lambda i=i, r=r: [a.line(el(0, -i * 6, r * q, r * q * 0.66), '#FFF0E2', 2.6, 0.85) for q in (0.86, 0.5)],
            )
        a.end()
    dill(a, 60, -64, 12, -30)


D.update(
    {
        'pancakes': drawn(stack),
        'pancakes-grill': drawn(whole),
        'pancakes-raw': drawn(lambda a: whole(a, ('#FFFBE4', '#FFEAB4', '#E0BC72'), False)),
        'sour-cream': drawn(lambda a: smetana(a, 4, -22, 38, 0.66)),
        'smoked-salmon': drawn(salmon),
        'red-caviar': drawn(lambda a: (roe(a, -54, -42, 33, 16, 36, ROE, 7.4), dill(a, -66, -62, 11, -70))),
    }
)


# Bread

SLICE = [(-60, 54), (-66, 0), (-78, -30), (-56, -62), (0, -70), (56, -62), (78, -30), (66, 0), (60, 54), (0, 58)]


ROUND = [
    (-84, 0),
    (-74, 34),
    (-34, 56),
    (34, 56),
    (74, 34),
    (84, 0),
    (72, -40),
    (32, -62),
    (-32, -62),
    (-72, -40),
]  # rye comes from a round loaf


def slice_of_bread(a, crumb, crust, seeds, k=1):
    outline = ROUND if crumb is RYE_ else SLICE
    a.group(f'scale({k})')
    a.drop(2, 30, 84, 22, 0.34, 6)
    a.slab(around(0, -10, outline, 0.66), 16, crust, crust, soft=9, shadow=0)
    inner = around(0, -11, [(x * 0.86, y * 0.86) for x, y in outline], 0.66)
    a.clay(blob(inner), crumb, soft=9, rim=0, inside=lambda: specks(a, 0, -11, 62, 38, 40, seeds, 3, 4, 0.6))
    a.end()


def sprats(a):
    for x, y, t in ((-26, -8, -14), (2, 9, -12), (26, 24, -10)):
        a.group(f'translate({x} {y}) rotate({t}) scale(1.2)')
        d = 'M-44 0C-30 -15 10 -14 30 -3L46 -12Q42 0 46 11L30 3C10 13 -30 13 -44 0Z'
        a.cast(d, 1, 4, 3, 0.34)
        a.clay(d, SPRAT, soft=6, inside=lambda: a.flat('M-46 4Q0 16 34 3V18H-46Z', '#FFFFFF', 0.8, 2))
        a.line('M-24 -4H22', '#2E4A72', 2, 0.5, 0.6)
        a.flat(el(-34, -2, 2.8), '#2A1C2C')
        a.gloss(-10, -7, 12, 2.2, 0, 0.9)
        a.end()


def pickles(a):
    for x, y in ((-70, -22), (-52, -38), (-30, -47)):
        slice_(a, x, y, 21, PICKLE_, ('#F0F8B8', '#CFE082', '#92B048'), 'cucumber', 0.66, 6, x)


def eggs(a):
    for x, y, t in ((40, -46, 10), (68, -24, 34)):
        a.group(f'translate({x} {y}) rotate({t})')
        a.cast(el(0, 0, 26, 19), 1, 5, 4, 0.34)
        a.clay(el(0, 0, 27, 19), 'egg-white', soft=6)
        a.clay(el(1, -1, 14, 10.6), 'yolk', soft=5).gloss(-3, -5, 5, 2, -14, 0.9)
        a.end()
    parsley(a, 54, -38, 8)


D.update(
    {
        'rye-bread': drawn(lambda a: slice_of_bread(a, RYE_, RYE_CRUST, '#FFE2A8')),
        'white-bread': drawn(lambda a: slice_of_bread(a, WHITE, WHITE_CRUST, '#E0B678')),
        'sprats': drawn(sprats),
        'pickles': drawn(pickles),
        'boiled-egg': drawn(eggs),
        'rye-bread-portion': drawn(lambda a: slice_of_bread(a, RYE_, RYE_CRUST, '#FFE2A8', 0.46)),
        'white-bread-portion': drawn(lambda a: slice_of_bread(a, WHITE, WHITE_CRUST, '#E0B678', 0.46)),
    }
)


# Boxes, in lacquer and birch


def lacquer(fill, width=186):
    return filled(bowl, width, fill, c=LACQUER_, h=0.42)


def berries_on(a, y=-34, xs=(-42, 42), k=0.62):
    [khokhloma(a, x, y, k) for x in xs]


def with_berries(art, **how):
    berries_on(art, **how)
    return art


egg_ = lambda a, x, y: (
    a.cast(el(x, y, 20, 24), 1, 4, 3, 0.34),
    a.clay(el(x, y, 21, 25), ('#FFF6EA', '#F2D2B0', '#B98A66'), soft=8).gloss(x - 6, y - 10, 5, 5),
)


def garlic_head(a, x, y, k=0.9):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    head = blob([(-24, 10), (-20, -12), (-6, -20), (0, -36), (6, -20), (20, -12), (24, 10), (0, 20)])
    a.cast(head, 1, 5, 4, 0.34)
    a.clay(
        head,
        ('#FFFFFF', '#F8EEE8', '#C8A8BC'),
        soft=8,
        inside=lambda: [a.line(f'M{n(u * 0.2)} -24Q{u} -6 {n(u * 0.6)} 18', '#D4A8C8', 2.4, 0.8) for u in (-16, -6, 6, 16)],
    ).gloss(-9, -6, 4, 8, 12, 0.9)
    a.end()


D.update(
    {
        'supply-rice': with_berries(lacquer(lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.7, rx * 0.88, 44, 'rice-white', 0.42, 2, 100))),
        'supply-carrots': filled(
            crate,
            190,
            lambda a, x, y, rx, ry: [
                (
                    leaf(a, x - 56 + i * 6, y - 16 + i * 12, 30, 13, 196 + i * 14, DILL),
                    capsule(a, x - 56 + i * 6, y - 16 + i * 12, x + 52 + i * 4, y - 20 + i * 12, 27, CARROT, 4, 8),
                )
                for i in range(3)
            ],
        ),
        'supply-beef': filled(
            board,
            194,
            lambda a, x, y, rx, ry: chunks(
                a, [(x + u, y + v) for u, v in ((-40, -14), (0, -18), (40, -12), (-24, 6), (18, 8), (52, 10), (-54, 10))], 33, RAW_BEEF
            ),
        ),
        'supply-garlic': filled(
            basket,
            188,
            lambda a, x, y, rx, ry: (
                [garlic_head(a, x + u, y + v) for u, v in ((-38, -6), (4, -14), (42, -4), (-16, 10), (24, 12))],
                [bead(a, x + u, y + v, 7, 6.4, BERRY, 0, 0.9) for u, v in ((-58, 8), (0, 20), (56, 12), (-34, 22))],
            ),
        ),
        'supply-pancakes': with_berries(lacquer(lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, ('#FFFBE4', '#FFE9B0', '#DDB565')))),
        'supply-smoked-salmon': filled(
            board,
            194,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({x + i * 24 - 44} {y + i * 4 - 6}) rotate(-14)'),
                    a.slab(
                        [(-34, -20), (26, -24), (36, 4), (22, 20), (-30, 18)],
                        7,
                        SALMON,
                        soft=7,
                        inside=lambda: [a.line(f'M{u} -26q-12 22 2 48', '#FFF0E2', 3.4, 0.9) for u in (-20, -2, 16)],
                    ),
                    a.end(),
                )
                for i in range(4)
            ],
        ),
        'supply-red-caviar': filled(
            bowl,
            186,
            lambda a, x, y, rx, ry: (
                a.flat(el(x, y, rx, ry), ROE[2]),
                [
                    bead(a, u, v - 12 * (1 - ((u - x) / rx) ** 2), 8, 7.6, ROE, 0, 0.95)
                    for u, v in scatter(x, y, rx * 0.86, ry * 0.78, 54, 5)
                ],
            ),
            c=PORCELAIN,
            h=0.42,
        ),
        'supply-sour-cream': with_berries(
            lacquer(lambda a, x, y, rx, ry: (a.clay(el(x, y + 4, rx, ry), SMETANA, soft=9), smetana(a, x, y - 6, 46, 0.5)))
        ),
        'supply-sprats': drawn(
            lambda a: (
                ground(a, 190),
                a.vol(
                    tub(0, -58, 92, 88, 44, 38, 14),
                    GOLD,
                    edge=9,
                    flat=0.6,
                    inner=lambda a: [a.line(f'M-94 {v}Q0 {v + 34} 94 {v}', GOLD[2], 3, 0.5) for v in (-42, -28)],
                ),
                a.vol(el(0, -58, 94, 39), 'trim', edge=5),
                a.hole(el(0, -57, 84, 32), GOLD, edge=7),
                within(
                    a,
                    el(0, -57, 84, 32),
                    lambda: (
                        a.clay(el(0, -52, 84, 31), ('#FFE890', '#F0B430', '#A86E14'), soft=8),
                        [
                            (
                                a.group(f'translate({u} {v}) rotate(-6) scale(.92)'),
                                a.clay('M-44 0C-30 -14 10 -13 34 -2L46 -9V9L34 3C10 12 -30 12 -44 0Z', SPRAT, soft=5),
                                a.line('M-28 -3H20', '#FFFFFF', 2.4, 0.8),
                                a.end(),
                            )
                            for u, v in ((-30, -74), (26, -72), (-38, -56), (22, -54), (-22, -38), (34, -38))
                        ],
                    ),
                ),
            ),
            520,
            460,
        ),
        'supply-pickles': filled(
            jar,
            190,
            lambda a, x, y, r, H: (
                a.flat(f'M-90 {n(y)}H90V20H-90Z', ('#E4F0A0')),
                [
                    capsule(a, u, v, u + 6, v - 54, 31, ('#B6D868', '#6FA034', '#35601E'), 3)
                    for u, v in ((-46, -14), (-12, -10), (24, -14), (52, -12))
                ],
                dill(a, -30, -54, 26, -30),
                dill(a, 20, -66, 20, 10),
            ),
        ),
        'supply-boiled-egg': filled(
            basket, 188, lambda a, x, y, rx, ry: [egg_(a, x + u, y + v) for u, v in ((-42, -6), (0, -12), (42, -6), (-20, 10), (22, 12))]
        ),
    }
)


# Fires of brick, with a painted band


def hearth(a, w=176, top=66):
    a.drop(2, top + 60, w * 0.54, 13, 0.38, 6)
    a.vol(
        rr(-w / 2, top, w, 58, 14),
        BRICK,
        edge=9,
        inner=lambda a: [
            a.line(d, '#FFE0C8', 2.4, 0.5)
            for d in (
                f'M{-w} {top + 20}H{w}',
                f'M{-w} {top + 40}H{w}',
                *(f'M{x + (row % 2) * 16} {top + row * 20}v20' for row in range(3) for x in range(-100, 110, 32)),
            )
        ],
    )
    a.vol(rr(-w / 2 - 6, top - 12, w + 12, 22, 9), LACQUER_, edge=4)
    [khokhloma(a, x, top - 1, 0.34) for x in range(int(-w / 2) + 22, int(w / 2), 40)]
    a.hole(f'M-38 {top + 58}V{top + 34}A38 20 0 0 1 38 {top + 34}V{top + 58}Z', 'iron', edge=7)


def iron_wok(a):
    hearth(a, 184, 62)
    [a.pipe(f'M{s * 106} 6C{s * 136} -2 {s * 134} 32 {s * 98} 30', 'trim', 10) for s in (-1, 1)]
    a.vol(basin(0, 0, 114, 66, 46, 0.5), 'iron', edge=12, flat=0.7, highlight=[(-80, 24, 5, 14, -30, 0.5)])
    a.vol(ring(0, 0, 116, 47, 9, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 106, 39), 'iron', edge=9)


def cauldron(a):
    hearth(a, 200, 70)
    [a.pipe(f'M{s * 112} 12C{s * 142} 4 {s * 142} 40 {s * 106} 38', 'trim', 11) for s in (-1, 1)]
    a.vol(tub(0, 0, 118, 92, 84, 48, 40), COPPER, edge=14, flat=0.7, highlight=[(-92, 34, 5, 20, 4, 0.7)])
    a.vol(ring(0, 0, 121, 49, 10, 8), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 110, 40), COPPER, edge=10, opacity=0.6)


def lid(a):
    wooden_lid(a, 112, 44, 4)
    a.vol(rr(-26, -44, 52, 22, 10), WALNUT, edge=5)


def griddle(a):
    hearth(a, 170, 56)
    a.pipe('M-96 10L-150 -12', PINE, 16)
    a.vol(tub(0, 2, 102, 96, 18, 45, 9), 'iron', edge=7)
    a.vol(ring(0, 2, 103, 45, 8, 6), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 3, 95, 39), 'iron', edge=7)


inside = lambda a, draw: within(a, el(0, 1, 110, 40), draw)
bed = lambda a: a.clay(el(0, 10, 106, 36), ('#E8C06A', '#B47A2E', '#6E4014'), soft=8)
filled_pot = lambda bits: drawn(lambda a: (pilaf(a, 92, 52, 24, 0.36, 240), bits(a)))
D.update(
    {
        'iron-wok': drawn(iron_wok),
        'cauldron': drawn(cauldron),
        'wooden-lid': drawn(lid),
        'griddle': drawn(griddle),
        'hearth-fire': flames(30, 26),
        'pot-carrots': drawn(lambda a: inside(a, lambda: (bed(a), shreds(a, scatter(0, 4, 84, 24, 34, 3), 9)))),
        'pot-beef': drawn(lambda a: inside(a, lambda: (bed(a), chunks(a, scatter(0, 2, 76, 20, 12, 4), 33)))),
        'pilaf-carrots': filled_pot(lambda a: shreds(a, [(u, v - 14) for u, v in scatter(0, 0, 68, 18, 17, 6)])),
        'pilaf-beef': filled_pot(lambda a: chunks(a, [(u, v - 14) for u, v in scatter(0, 0, 60, 16, 9, 6)], 29)),
        'wants-rice': drawn(
            lambda a: (
                a.cast(el(0, 0, 44), 1, 5, 4, 0.35),
                a.vol(el(0, 0, 44), 'honey', edge=8, flat=0.7),
                rice(a, 0, 16, 29, 32, 'rice-white', 0.42, 2, 40),
            )
        ),
    }
)


# Trays, plates and boards


def lacquer_tray(a):
    a.drop(2, 46, 96, 14, 0.36, 5)
    a.vol(el(0, 16, 104, 50), 'trim', edge=5)
    a.vol(el(0, 12, 99, 45), LACQUER_, edge=8)
    for t in range(0, 360, 45):
        khokhloma(a, math.cos(math.radians(t)) * 80, 12 + math.sin(math.radians(t)) * 35, 0.3, t % 180 - 90 if t % 180 else 90)


def clay_dish(a):
    a.drop(2, 46, 104, 14, 0.34, 5)
    a.vol(el(0, 14, 112, 50), 'trim', edge=5)
    a.vol(el(0, 10, 107, 46), ('#8EC4F4', '#2E6EC0', '#163A7C'), edge=8)
    for t in range(0, 360, 30):
        x, y = math.cos(math.radians(t)) * 93, 10 + math.sin(math.radians(t)) * 38
        a.flat(poly([(x - 9, y), (x, y - 5), (x + 9, y), (x, y + 5)], 1), '#FFFFFF')
        a.flat(el(x, y, 2.6, 2), '#F6BC34')
    a.hole(el(0, 12, 78, 31), PORCELAIN, edge=6, opacity=0.3)


def pancake_plate(a):
    a.drop(2, 46, 98, 13, 0.34, 5)
    a.vol(el(0, 14, 106, 48), 'trim', edge=5)
    a.vol(el(0, 10, 101, 44), LACQUER_, edge=8)
    for t in range(15, 375, 60):
        khokhloma(a, math.cos(math.radians(t)) * 84, 10 + math.sin(math.radians(t)) * 35, 0.32, t)
    a.hole(el(0, 12, 72, 28), ('#FFC46A', '#E88A2A', '#A2500E'), edge=6, opacity=0.3)


def bread_board(a):
    a.drop(2, 44, 92, 12, 0.34, 5)
    a.vol(rr(-94, -16, 188, 58, 22), 'trim', edge=5)
    a.vol(
        rr(-90, -20, 180, 56, 20),
        PINE,
        edge=8,
        inner=lambda a: [a.line(f'M-90 {y}Q0 {y + 8} 90 {y}', '#B87C3C', 2.4, 0.4) for y in (-6, 8, 20)],
    )
    a.hole(el(78, 8, 6, 5), WALNUT, edge=2)


def loaf(a, crumb, crust, x=-6, y=-48):
    a.group(f'translate({x} {y})')
    d = blob([(-84, 12), (-86, -24), (-50, -50), (20, -54), (64, -36), (70, 12), (0, 20)])
    a.cast(d, 2, 7, 5, 0.35)
    a.clay(d, crust, soft=15, inside=lambda: [a.line(f'M{u} -60q18 18 2 40', crumb[1], 9, 0.8, 1.4) for u in (-54, -22, 10)]).gloss(
        -38, -34, 20, 6, -16, 0.5
    )
    face = blob([(46, 14), (42, -22), (58, -40), (78, -24), (80, 12)])
    a.clay(face, crumb, soft=6, inside=lambda: specks(a, 62, -10, 14, 20, 12, crust[1], 2.4, 3, 0.5))
    a.end()


def rack(a):
    a.drop(2, 48, 112, 14, 0.38, 6)
    a.vol(rr(-114, -66, 228, 56, 16), LACQUER_, edge=8)
    a.vol(rr(-118, -18, 236, 62, 18), 'trim', edge=6)
    a.vol(rr(-112, -20, 224, 56, 16), PINE, edge=8, inner=lambda a: [a.line(f'M-110 {v}H110', '#A86C34', 2.4, 0.4) for v in (-4, 12)])
    [khokhloma(a, x, -56, 0.46) for x in (-88, 88)]


def bread_rack(crumb, crust):
    return drawn(lambda a: (rack(a), loaf(a, crumb, crust)))


def knife_block(a):
    a.drop(2, -2, 44, 11, 0.4, 5)
    for i, x in enumerate((-20, 2, 24)):
        a.vol(rr(x - 9, -166 + i * 12, 18, 66, 7), LACQUER_, edge=4)
        a.vol(rr(x - 9, -112 + i * 12, 18, 10, 3), 'trim', edge=2)
        a.ball(x, -146 + i * 12, 3, GOLD)
    a.vol(
        poly([(-44, -104), (44, -78), (46, 0), (-46, 0)], 12),
        PINE,
        edge=9,
        inner=lambda a: [a.line(f'M{x} -110V4', '#A86C34', 2.4, 0.4) for x in (-24, 0, 24)],
    )
    khokhloma(a, 0, -36, 0.72)


def knife(a):
    a.vol('M-70 -4Q-20 16 44 6V-8H-64Z', 'steel', edge=4, flat=0.7)
    [a.line(f'M{x} 8l3 -5', '#7D89A3', 1.6, 0.7) for x in range(-48, 40, 8)]
    a.vol(rr(42, -13, 52, 19, 8), 'trim', edge=4)


D.update(
    {
        'lacquer-tray': drawn(lacquer_tray),
        'clay-dish': drawn(clay_dish),
        'pancake-plate': drawn(pancake_plate),
        'bread-board': drawn(bread_board),
        'rye-rack': bread_rack(RYE_, RYE_CRUST),
        'white-rack': bread_rack(WHITE, WHITE_CRUST),
        'knife-block': drawn(knife_block),
        'bread-knife': drawn(knife),
    }
)


# Kvass is sold from a yellow barrel on wheels

MUG = 'M-36 -100H36L33 -6Q32 0 26 0H-26Q-32 0 -33 -6Z'


def foam(a):
    top = blob(
        [
            (-39, -96),
            (-42, -110),
            (-28, -122),
            (-12, -116),
            (2, -126),
            (18, -118),
            (34, -122),
            (42, -108),
            (38, -95),
            (20, -90),
            (0, -94),
            (-20, -90),
        ]
    )
    a.clay(top, ('#FFFFFF', '#FFF4DC', '#DDBE94'), soft=7).gloss(-18, -112, 9, 4)


def barrel(a):
    a.drop(4, -4, 170, 18, 0.4, 8)
    a.vol(rr(-170, -70, 340, 64, 22), 'trim', edge=8)
    a.hole(rr(-156, -62, 312, 36, 13), PINE, edge=6, opacity=0.3)
    for x in (-100, 100):
        a.cast(el(x, -96, 44), 2, 5, 4, 0.35)
        a.vol(el(x, -96, 44), 'iron', edge=9)
        a.vol(el(x, -96, 25), 'trim', edge=5)
        a.ball(x, -96, 9, 'tomato')
    a.vol(rr(-160, -132, 320, 20, 8), 'steel', edge=5)
    body = puff(-166, -300, 332, 172, 74, 5)
    a.cast(body, 2, 7, 6, 0.35)
    a.vol(body, YELLOW, edge=20, highlight=[(-96, -272, 56, 11, -5, 0.8)])
    for x in (-120, 120):
        a.line(f'M{x} -296Q{x + (10 if x > 0 else -10)} -214 {x} -132', YELLOW[2], 6, 0.6, 0.8)
    a.vol(rr(-34, -322, 68, 28, 11), 'trim', edge=6)
    a.vol(rr(-22, -338, 44, 20, 8), YELLOW, edge=4)
    letters = (
        'M0 0V-54M0 -24L28 -54M6 -30L30 0',
        'M0 0V-54H14Q28 -52 26 -40Q24 -29 12 -29H0M12 -29Q30 -28 30 -14Q29 0 12 0H0',
        'M-2 0L14 -54L31 0M5 -19H24',
        'M29 -46Q18 -57 7 -48Q-3 -38 -2 -26Q-1 -6 8 -3Q20 3 30 -8',
    )
    for i, d in enumerate(letters):
        a.group(f'translate({-87 + i * 48} -186)')
        a.line(d, '#FFFFFF', 19, 0.95)
        a.line(d, '#D0242C', 11)
        a.end()


def tap(a):
    a.vol(rr(-11, -24, 22, 28, 7), 'steel', edge=4)
    a.pipe('M0 -28H26', 'steel', 8)
    a.ball(28, -28, 8, 'tomato')
    a.vol(rr(-7, 0, 14, 13, 4), 'steel', edge=3)


D.update(
    {
        'kvass-barrel': drawn(barrel, 640, 800),
        'barrel-tap': drawn(tap),
        'kvass-mug': drawn(
            lambda a: (
                a.drop(2, -1, 38, 9, 0.34, 4),
                a.pipe('M36 -82C70 -86 70 -26 34 -28', ('#FFFFFF', '#DCE8F2', '#94B2CC'), 12),
                a.flat(MUG, '#EEF7FC', 0.8),
            )
        ),
        'kvass-mug-filling': drawn(lambda a: a.clay('M-32 -94H32L29 -10Q28 -5 22 -5H-22Q-28 -5 -29 -10Z', 'fill', soft=11, rim=0.05)),
        'kvass-foam': drawn(foam),
        'kvass-mug-front': drawn(
            lambda a: (
                glass(a, MUG, 5, 0.06),
                [a.line(f'M{x} -84L{n(x * 0.92)} -10', '#FFFFFF', 3.4, 0.55) for x in (-24, -8, 8, 24)],
                [a.line(f'M{x + 3} -82L{n(x * 0.92 + 3)} -12', '#8A5A34', 2, 0.28) for x in (-24, -8, 8, 24)],
            )
        ),
    }
)


# A winter wood, and rings of dry bread on a string


def cottage(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.vol(rr(-80, -78, 160, 82, 4), ('#D69A62', '#9A5E36', '#5A3220'), edge=7, bounce=0)
    for v in range(-66, 4, 15):
        a.line(f'M-78 {v}H78', '#5A3220', 3, 0.5)
        [a.ball(u, v + 7, 6, PINE) for u in (-82, 82)]
    for u in (-42, 10):
        a.vol(rr(u - 21, -62, 50, 46, 4), COBALT, edge=3)
        a.flat(rr(u - 14, -55, 36, 33, 3), '#FFE27A')
        a.line(f'M{u + 4} -55v33M{u - 14} -39h36', '#FFFFFF', 4)
    a.flat('M30 -150h22v46h-22Z', BRICK[1])
    [a.flat(el(42 + i * 9, -166 - i * 19, 11 + i * 4, 8 + i * 3), '#FFFFFF', 0.8 - i * 0.16, 3) for i in range(3)]
    a.clay(
        poly([(-104, -70), (0, -140), (104, -70), (86, -64), (0, -120), (-86, -64)], 8), ('#FFFFFF', '#EAF2FC', '#AEC6E6'), soft=8, rim=0
    )
    a.flat(poly([(-78, -72), (0, -122), (78, -72)], 2), '#7A4A2E')
    a.end()


def winter(scene):
    def draw(a):
        a.flat(el(210, -110, 40), '#FFF6C8', 0.95, 2)
        [fir(a, x, 70 + x % 21, 128 + x % 37) for x in range(-320, 340, 56)]
        drift(a, 84, ('#F4FAFF', '#D2E4F6', '#A4C0E2'))
        scene(a)
        drift(a, 150)
        snowfall(a, 3, 50)

    return view(('#8CCBF4', '#D6ECFA', '#FFEBD6'), draw, ('#6FA4E8', '#2F62B8', '#163A7C'))


D['winter-1'] = winter(lambda a: (cottage(a, -80, 136, 1.06), fir(a, 226, 156, 190)))
D['winter-2'] = winter(lambda a: (fir(a, -220, 156, 210), [birch(a, x, 160, 300, 20) for x in (-120, 150, 196)], cottage(a, 40, 132, 0.8)))


def rings(a):
    a.pipe('M0 -250V-60', ('#F6D8A8', '#D0985A', '#8A5A2C'), 5)
    a.pipe('M0 -60C-62 -30 -58 90 0 112C58 90 62 -30 0 -60', ('#F6D8A8', '#D0985A', '#8A5A2C'), 5)
    for i in range(14):
        t = i * math.tau / 14
        x, y = 48 * math.sin(t), 26 - 84 * math.cos(t)
        a.group(f'translate({n(x)} {n(y)}) rotate({n(math.degrees(t))})')
        ring_(a, 0, 0, 19, 14, ('#FFDFA0', '#E8A24A', '#A05E20'), 0.9, shadow=0.2)
        a.end()
    for u, v, t in ((-12, -66, 150), (12, -66, 30)):
        leaf(a, u, v, 40, 18, t, BERRY)


D['bread-rings'] = drawn(rings, 400, 700)

D['table-end'] = table_end('teapot -80', 'crock 46')

save_restaurant('039-pilaf', D, sys.argv[1:])
