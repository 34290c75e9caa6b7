"""The carnival hall: feijoada, acarajé, filled tapioca, guaraná."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.bowls import dish_bowl, view
from food.brazil import CLAY, DENDE, GREEN, PORCELAIN, YELLOW, feather, oil_pot, surface, toucan, tumbler
from food.cookshop import drawn, filled, flames, piece, piled, wants
from food.keepsakes import table_end
from food.shapes import (
    bead,
    can2,
    citrus,
    crumbs,
    disc,
    dome,
    leaf,
    parsley,
    pour,
    prawn,
    rice,
    round_,
    scatter,
    slice_,
    specks,
    strawberry,
)
from food.ware import basket, board, bowl, crate, liquid

BEANS = ('#E89AA4', '#963E56', '#4C1428')
STEW = ('#F0A878', '#BC6A44', '#6E3022')
SAUSAGE = ('#F08A5A', '#C2452F', '#6E1A22')
ROYAL = ('#8FA8FF', '#3A56E0', '#1B2488')
GOLD = ('#FFF3A0', '#FFC62E', '#C47A10')
PINK = ('#FFA8D8', '#F0459E', '#9C1668')
TEAL = ('#9CF4E4', '#22BFB0', '#0C6E74')
FRIED = ('#FFC06A', '#E0802A', '#8A3C10')
PALE = ('#FFFDF0', '#F6E6C0', '#CFAE7A')
VATAPA = ('#FFE27A', '#F8B428', '#C07410')
SNOW = ('#FFFFFF', '#F8F6FA', '#CFC6DA')
RED_DRINK = ('#FFB06A', '#E85A24', '#94220E')
D = {}


def confetti(a, x, y, rx, ry, count, seed=1, size=6):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, seed)):
        a.flat(
            rr(u - size / 2, v - size / 2, size, size * 0.7, 1.5),
            (GOLD[1], PINK[1], TEAL[1], '#FFFFFF')[i % 4],
            0.95,
            0,
            f' transform="rotate({i * 47 % 90} {n(u)} {n(v)})"',
        )


def sequins(a, y, half, size=11, step=30, colour='#FFE27A'):
    for x in range(-half, half + 1, step):
        a.flat(poly([(x - size, y), (x, y - size), (x + size, y), (x, y + size)], 1), colour, 0.95)


# Feijoada


def bean(a, x, y, turn, k=1, c=BEANS):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    a.flat(el(1, 3, 10, 7), SHADE, 0.3, 1.5)
    bead(a, 0, 0, 10, 6.6, c, highlight=0.8)
    a.end()


def bean_stew(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, STEW, swirl=False)
    [bean(a, u, v, i * 53, 0.92) for i, (u, v) in enumerate(scatter(x, y + 2, rx * 0.86, ry * 0.78, 30, 4))]


def meats(raw=False, k=1, x0=0, y0=0):
    a = Food()
    a.group(f'translate({x0} {y0}) scale({k})')
    pork, sausage = (
        (('#FFC8BC', '#F09084', '#B8505A'), ('#FFB0A8', '#E8707A', '#A83A52')) if raw else (('#E8A070', '#B0603A', '#5E2A1C'), SAUSAGE)
    )
    for x, y, t in ((-30, -14, 20), (34, -10, -20)):
        a.group(f'translate({x} {y}) rotate({t})')
        d = blob([(-26, -8), (-8, -18), (22, -12), (26, 6), (4, 15), (-24, 10)])
        a.cast(d, 1, 5, 3, 0.4)
        a.clay(d, pork, soft=8, inside=lambda: a.line('M-24 -2Q0 -10 26 -2', '#FFE8D8', 5, 0.6, 1)).gloss(-6, -9, 8, 3)
        a.end()
    for x, y in ((-4, -24), (6, 8), (-38, 14), (44, 16)):
        slice_(a, x, y, 17, sausage, (sausage[0], sausage[1], sausage[2]), 'plain', 0.66, 9)
        specks(a, x, y - 9, 10, 6, 6, '#FFE8D0', 2.2, x + 60, 0.8)
    a.end()
    return a


def feijoada_bowl():
    return dish_bowl(98, GOLD, ('#FFF0B0', '#F0B030', '#A86410'), fill=bean_stew, pattern=lambda a: sequins(a, 12, 90, 9, 26, PINK[1]))


def greens(a, x=-64, y=2):
    for i, (u, v) in enumerate(scatter(x, y, 32, 20, 15, 3)):
        leaf(a, u - 14, v - 4, 40, 17, i * 61, ('#C4F48A', '#56C04A', '#1E7A3E'), False)


def oranges(a):
    for x, y, t in ((74, -8, 10), (48, 18, -20)):
        citrus(a, x, y, 32, ('#FFD07A', '#FF9420', '#DA5A0E'), 0.66, 6, t)


def crackling(a):
    """Big curls that stand over the rim: small ones were lost among the meat."""
    for x, y, t in ((-62, -58, -38), (-12, -76, 14), (-38, -70, -12)):
        a.group(f'translate({x} {y}) rotate({t}) scale(1.5)')
        d = blob([(-20, 6), (-17, -12), (-4, -5), (8, -17), (20, -6), (15, 9), (0, 3)])
        a.cast(d, 1, 4, 3, 0.4)
        a.clay(
            d,
            ('#FFF0B4', '#F8BE50', '#B8681A'),
            soft=5,
            inside=lambda: [bead(a, u, v, 2.6, 2.2, ('#FFFFFF', '#FFE49A', '#D8943A')) for u, v in ((-10, -2), (2, 0), (11, -4), (7, -10))],
        ).gloss(-9, -6, 6, 2.4)
        a.end()


D.update(
    {
        'black-beans': feijoada_bowl(),
        'black-beans-raw': drawn(
            lambda a: (
                a.clay(el(0, 4, 78, 29), ('#D8F0FA', '#8FC0D8', '#4A80A8'), soft=9),
                [bean(a, x, y, i * 47, 0.95) for i, (x, y) in enumerate(scatter(0, 6, 62, 20, 26, 3))],
            )
        ),
        'black-beans-grill': drawn(lambda a: bean_stew(a, 0, 0, 78, 30)),
        'smoked-meats': meats(k=0.96, y0=-26),
        'smoked-meats-raw': meats(True, 0.9, 0, 2),
        'smoked-meats-grill': meats(k=0.9, y0=2),
        'white-rice': drawn(lambda a: rice(a, 42, -34, 40, 40, 'rice-white', 0.42, 2, 60)),
        'white-rice-portion': drawn(lambda a: rice(a, 0, 14, 42, 42, 'rice-white', 0.42, 2, 60)),
        'collard-greens': drawn(greens),
        'orange-slices': drawn(oranges),
        'pork-crackling': drawn(crackling),
    }
)
D['wants-meats'] = wants(D['smoked-meats-grill'], 0.5, 0, 0)


def pan_body(r, c, tall=74):
    return oil_pot(r, c, tall, pattern=lambda a: sequins(a, tall * 0.56, int(r), 10, 28))


def rice_pot():
    a = oil_pot(88, 'paint', 66, pattern=lambda a: sequins(a, 38, 88, 10, 28))
    a.clay(el(0, 5, 76, 26), SNOW, soft=8)
    return a


def lid():
    a = Food()
    a.cast(el(0, 0, 90, 38), 0, 5, 4, 0.35)
    dome(a, 0, 6, 90, 52, 'steel', 0.42, shadow=0)
    return a.ball(0, -52, 13, 'trim')


def mat():
    a = Food()
    a.drop(2, 58, 104, 12, 0.3, 4)
    a.vol(el(0, 44, 110, 35), 'trim', edge=5)
    a.vol(el(0, 40, 104, 31), PINK, edge=6)
    for t in range(0, 360, 24):
        u = math.radians(t)
        a.flat(el(math.cos(u) * 90, 40 + math.sin(u) * 25, 6, 4), GOLD[1])
    return a


D.update(
    {
        'bean-pot': pan_body(88, 'paint'),
        'bean-fire': flames(34, 18),
        'bean-bubbles': drawn(lambda a: [bead(a, x, y, 7, 5, ('#A88A90', '#5E4048', '#2E1A22')) for x, y in scatter(0, 2, 66, 22, 14, 6)]),
        'rice-pot': rice_pot(),
        'rice-lid': lid(),
        'samba-mat': mat(),
        'supply-black-beans': filled(
            bowl,
            190,
            lambda a, x, y, rx, ry: [
                bean(a, u, v - 12 * (1 - abs(u - x) / rx), i * 57, 1.2)
                for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.84, ry * 0.76, 44, 3))
            ],
            c=CLAY,
            h=0.42,
        ),
        'supply-smoked-meats': filled(board, 194, piled(meats(True), 0.84, ((0, 0.3, 0),))),
        'supply-white-rice': filled(
            basket, 188, lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.7, rx * 0.86, 44, 'rice-white', 0.42, 2, 90)
        ),
        'supply-collard-greens': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                leaf(a, x + u - 20, y + v + 8, 62, 34, -90 + t, ('#8CDC6A', '#2E9444', '#105A34'))
                for u, v, t in ((-44, 10, -14), (-8, 4, -4), (24, 8, 8), (58, 12, 18), (-26, 24, -8), (14, 26, 6), (46, 26, 14))
            ],
        ),
        'supply-orange-slices': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                (bead(a, x + u, y + v, 25, 24, ('#FFD07A', '#FF9420', '#DA5A0E')), a.flat(el(x + u + 4, y + v - 14, 4, 2.6), '#3E8E3A'))
                if i % 2
                else citrus(a, x + u, y + v, 24, ('#FFD07A', '#FF9420', '#DA5A0E'), 0.8, 5)
                for i, (u, v) in enumerate(((-46, -6), (0, -14), (46, -6), (-24, 16), (24, 16)))
            ],
        ),
        'supply-pork-crackling': filled(
            bowl,
            188,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({n(x + u + 26)} {n(y + v + 48)}) scale(.72)'), crackling(a), a.end())
                for u, v in ((-30, -8), (26, -10), (-4, 8))
            ],
            c=ROYAL,
            h=0.42,
        ),
    }
)


# Acarajé


def ball(a, x, y, r, c=FRIED):
    piece(a, blob(round_(x, y, r, r * 0.84, 0.05, int(x) + 70)), c, r * 0.34)
    specks(a, x, y, r * 0.74, r * 0.56, 12, c[2], 2.6, int(x) + 80, 0.45)
    a.gloss(x - r * 0.34, y - r * 0.42, r * 0.28, r * 0.12)


def opened(a, x, y, r):
    a.flat(
        blob(
            [
                (x - r * 0.72, y - r * 0.12),
                (x - r * 0.2, y - r * 0.5),
                (x + r * 0.5, y - r * 0.44),
                (x + r * 0.76, y - r * 0.08),
                (x + r * 0.2, y + r * 0.16),
                (x - r * 0.4, y + r * 0.14),
            ]
        ),
        '#6E2E0C',
        0.55,
        2,
    )


TWO = ((-42, 2), (42, -4))
D.update(
    {
        'acaraje': drawn(lambda a: [ball(a, x, y - 12, 46) for x, y in TWO]),
        'bean-dough': drawn(
            lambda a: [
                (
                    opened(a, x, y - 16, 46),
                    a.clay(
                        blob([(x - 30, y - 22), (x - 6, y - 37), (x + 24, y - 34), (x + 33, y - 20), (x + 8, y - 11), (x - 18, y - 11)]),
                        PALE,
                        soft=6,
                    ),
                )
                for x, y in TWO
            ]
        ),
        'vatapa': drawn(
            lambda a: [
                (
                    pour(
                        a,
                        [
                            (x - 26, y - 24),
                            (x - 10, y - 40),
                            (x + 18, y - 40),
                            (x + 30, y - 24),
                            (x + 20, y - 6),
                            (x + 2, y - 14),
                            (x - 14, y - 4),
                        ],
                        VATAPA,
                        6,
                    ),
                    prawn(a, x + 2, y - 42, 0.72, 14),
                    parsley(a, x + 20, y - 28, 9, 2),
                )
                for x, y in TWO
            ]
        ),
        'acaraje-portion': drawn(lambda a: ball(a, 0, 0, 27, PALE)),
        'ball': drawn(lambda a: ball(a, 0, 0, 38)),
        'ball-raw': drawn(lambda a: ball(a, 0, 0, 38, PALE)),
        'dende-pot': pan_body(92, ('#FFC46A', '#E8782A', '#8E3410')),
        'oil': surface(82, 31, DENDE, 5),
        'oil-bubbles': drawn(
            lambda a: [
                bead(a, x, y, 6 + i % 4 * 2, 5 + i % 3 * 2, ('#FFF0C0', '#FFC060', '#D07A1A'))
                for i, (x, y) in enumerate(scatter(0, 4, 74, 25, 30, 3))
            ]
        ),
        'supply-bean-dough': filled(
            bowl,
            196,
            lambda a, x, y, rx, ry: (
                dome(a, x, y + ry * 0.6, rx * 0.84, 46, PALE, 0.42, shadow=0),
                [
                    bean(a, x + u, y + v, t, 0.8, ('#FFF6E0', '#E8CFA0', '#A07A4A'))
                    for u, v, t in ((-50, 8, 20), (40, 12, 60), (-10, 18, -20), (8, -24, 30))
                ],
            ),
            c=TEAL,
            h=0.42,
        ),
    }
)


def dough_board():
    a = Food()
    a.drop(2, 52, 122, 15, 0.36, 6)
    a.vol(rr(-122, -54, 244, 106, 24), 'trim', edge=6)
    a.vol(rr(-117, -58, 234, 102, 22), ('#F3C58C', '#D0945A', '#8A5630'), edge=9)
    for v in (-34, -6, 22):
        a.line(f'M-100 {v}Q0 {v + 8} 100 {v - 2}', '#8A5630', 2.4, 0.35)
    for x, y in scatter(0, -8, 100, 38, 22, 4):
        a.flat(el(x, y, 6, 3), '#FFFFFF', 0.5, 1.5)
    return a


def plate(c, rim):
    a = Food()
    a.drop(2, 42, 98, 14, 0.34, 5)
    for t in range(0, 360, 20):
        u = math.radians(t)
        feather(
            a,
            math.cos(u) * 74,
            10 + math.sin(u) * 28,
            34,
            15,
            math.degrees(math.atan2(math.sin(u) * 0.5, math.cos(u))),
            (c, rim, TEAL)[t // 20 % 3],
        )
    a.vol(el(0, 14, 88, 40), 'trim', edge=5)
    a.vol(el(0, 10, 83, 36), PORCELAIN, edge=7)
    return a.hole(el(0, 11, 66, 26), PORCELAIN, edge=5, opacity=0.3)


def fan_plate():
    a = Food()
    a.drop(2, 40, 88, 13, 0.34, 5)
    a.vol(el(0, 14, 92, 42), 'trim', edge=5)
    a.vol(el(0, 10, 87, 38), TEAL, edge=7)
    for t in range(0, 360, 30):
        u = math.radians(t)
        a.line(f'M{n(math.cos(u) * 58)} {n(10 + math.sin(u) * 23)}L{n(math.cos(u) * 82)} {n(10 + math.sin(u) * 34)}', '#FFF6C0', 4, 0.85)
    return a.hole(el(0, 11, 58, 23), SNOW, edge=5, opacity=0.35)


D.update(
    {
        'dough-board': dough_board(),
        'dough-lump': drawn(lambda a: dome(a, 0, 8, 54, 46, PALE, 0.42)),
        'dough-spoon': drawn(lambda a: (a.pipe('M0 -6L34 -104', 'walnut', 11), a.vol(el(-2, 0, 20, 13), 'walnut', edge=5))),
        'feather-plate': plate(PINK, GOLD),
        'fan-plate': fan_plate(),
    }
)


# Tapioca

TOAST = ('#FFFDF4', '#F6E6CC', '#CDA67C')


def crepe():
    """Folded over its filling, open at the front."""
    a = Food()
    back = blob([(-84, 6), (-76, -30), (-36, -54), (14, -58), (62, -40), (86, -6), (50, 14), (-46, 14)])
    a.cast(back, 2, 7, 5, 0.36)
    a.clay(back, TOAST, soft=12)
    specks(a, 0, -26, 66, 24, 30, '#D8BC98', 2.6, 3, 0.7)
    [a.flat(el(x, y, 12, 6), '#D8924A', 0.55, 2) for x, y in ((-40, -30), (8, -44), (50, -26), (-8, -20), (28, -18))]
    return a


def filling(a, x=0, y=0, k=1):
    a.group(f'translate({x} {y}) scale({k})')
    pour(
        a,
        [(-70, 10), (-44, -8), (0, -4), (44, -10), (72, 6), (54, 30), (18, 22), (-12, 36), (-48, 26)],
        ('#FFF6C0', '#FFD060', '#CC8420'),
        6,
    )
    crumbs(a, scatter(0, 6, 62, 14, 12, 4), ['white'], 5, 15, 3)
    for u, v, t in ((-46, -2, -24), (-14, 6, 8), (18, -2, -8), (48, 2, 26)):
        strawberry(a, u, v, 21, t, False)
    a.end()


def griddle():
    a = Food()
    a.drop(2, 122, 104, 13, 0.36, 6)
    a.vol(tub(0, 46, 92, 84, 72, 18, 12), 'paint', edge=8, flat=0.7, inner=lambda a: sequins(a, 84, 90, 10, 28))
    a.pipe('M100 12L152 0', 'walnut', 15)
    a.vol(can2(0, 4, 112, 48, 22), 'iron', edge=9, flat=0.7)
    a.vol(ring(0, 4, 114, 49, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, 5, 104, 42), 'iron', edge=7)


D.update(
    {
        'tapioca': crepe(),
        'tapioca-raw': drawn(lambda a: (a.clay(el(0, 2, 86, 32), SNOW, soft=6), specks(a, 0, 2, 78, 27, 90, '#C8BCD4', 3, 3, 0.9))),
        'tapioca-grill': drawn(
            lambda a: (
                disc(
                    a,
                    0,
                    6,
                    88,
                    5,
                    SNOW,
                    k=0.38,
                    inside=lambda: [a.flat(el(x, y, 11, 6), '#E8B46A', 0.5, 2) for x, y in scatter(0, 2, 66, 22, 8, 3)],
                ),
                specks(a, 0, 2, 74, 24, 50, '#D8CCE0', 2.6),
            )
        ),
        'coconut-and-berries': drawn(lambda a: filling(a, 0, 0, 0.94)),
        'coconut-and-berries-raw': drawn(lambda a: filling(a, 0, -10, 0.86)),
        'coconut-and-berries-grill': drawn(lambda a: filling(a, 0, -10, 0.86)),
        'tapioca-griddle': griddle(),
        'supply-tapioca': filled(
            bowl,
            190,
            lambda a, x, y, rx, ry: (
                dome(a, x, y + ry * 0.6, rx * 0.84, 44, SNOW, 0.42, shadow=0),
                specks(a, x, y - 12, rx * 0.66, 18, 70, '#BFB2CE', 3, 2, 0.9),
            ),
            c=PINK,
            h=0.42,
        ),
    }
)
D['supply-coconut-and-berries'] = filled(
    basket,
    190,
    lambda a, x, y, rx, ry: (
        [strawberry(a, x + u, y + v, 21, t) for u, v, t in ((-50, 2, -14), (-18, -6, 6), (-34, 18, 0))],
        a.clay(el(x + 36, y - 2, 38, 30), ('#C39468', '#8A5C3C', '#523322'), soft=9),
        a.clay(el(x + 36, y - 8, 32, 22), SNOW, soft=7),
        a.hole(el(x + 36, y - 6, 21, 13), SNOW, edge=4, opacity=0.5),
    ),
)
D['wants-berries'] = wants(drawn(lambda a: (strawberry(a, -12, 4, 19, -10), strawberry(a, 13, 6, 17, 12))), 1)


# Guaraná out of a samba drum


def bar():
    a = Food(700, 900)
    a.drop(3, -4, 178, 19, 0.38, 9)
    a.vol(rr(-184, -62, 368, 58, 22), 'trim', edge=8)
    a.hole(rr(-170, -54, 340, 32, 13), ROYAL, edge=6, opacity=0.4)
    for x in (-160, 160):
        a.vol(rr(x - 11, -240, 22, 186, 9), 'trim', edge=5)
    a.vol(
        tub(0, -412, 158, 158, 176, 42, 8),
        'paint',
        edge=15,
        flat=0.6,
        inner=lambda a: [a.line(f'M{x} -420L{x + 28} -200L{x + 56} -420', '#FFFFFF', 6, 0.85) for x in range(-196, 170, 56)],
        highlight=[(-124, -320, 8, 44, 2, 0.5)],
    )
    for y in (-398, -240):
        a.vol(can2(0, y, 163, 43, 20), GOLD, edge=6, flat=0.7)
    a.vol(el(0, -412, 158, 42), SNOW, edge=6)
    a.line(el(0, -412, 122, 30), '#D8CCE0', 4, 0.8)
    star = [(math.cos(math.radians(t)) * r, -412 + math.sin(math.radians(t)) * r * 0.3) for t, r in zip(range(-90, 270, 36), (46, 20) * 5)]
    a.flat(poly(star, 2), PINK[1])
    for x in (-106, 0, 106):
        a.vol(rr(x - 10, -202, 20, 26, 7), GOLD, edge=4)
    return a


def sticks():
    a = Food()
    for s in (-1, 1):
        a.pipe(f'M{s * 14} 0L{s * 96} -74', 'walnut', 10)
        a.ball(s * 14, 0, 14, 'milk')
    return a


def glass_top():
    a = Food()
    a.pipe('M10 -96L26 -164', PINK, 10)
    citrus(a, -26, -122, 20, ('#FFD07A', '#FF9420', '#DA5A0E'), 0.95, 4)
    a.vol(rr(-36, -118, 72, 8, 4), 'trim', edge=2)
    return a


D.update({**tumbler('samba-glass', 36, 116), 'guarana-top': glass_top(), 'guarana-bar': bar(), 'drumsticks': sticks()})


# Carnival night


def burst(a, x, y, r, c):
    for t in range(0, 360, 24):
        u = math.radians(t)
        a.line(
            f'M{n(x + math.cos(u) * r * 0.3)} {n(y + math.sin(u) * r * 0.3)}L{n(x + math.cos(u) * r)} {n(y + math.sin(u) * r)}', c, 4, 0.9
        )
        a.flat(el(x + math.cos(u) * r * 1.12, y + math.sin(u) * r * 1.12, 4), '#FFFFFF')
    a.flat(el(x, y, r * 1.1), c, 0.22, 12)


def crowd(a):
    for i, x in enumerate(range(-340, 360, 26)):
        a.flat(el(x, 176 - i % 3 * 6, 15), ('#4A2E78', '#5E3A90', '#3A2468')[i % 3])
        i % 4 or a.line(f'M{x} 166L{x + 8} 136', ('#FFD83A', '#FF6AB0', '#4AE0D0')[i % 3], 5)
    confetti(a, 0, 20, 330, 150, 60, 5, 8)


def parrot_float(a):
    burst(a, -230, -120, 46, '#FFD83A')
    burst(a, 214, -124, 52, '#FF7AC0')
    burst(a, 60, -150, 30, '#5AF0E0')
    for i, t in enumerate(range(-172, -6, 15)):
        feather(a, 20, 74, 168, 38, t, (GOLD, PINK, GREEN, YELLOW)[i % 4])
    toucan(a, 34, 4, 1.3)
    a.vol(rr(-170, 66, 360, 52, 20), PINK, edge=9)
    [a.flat(el(x, 92, 11), ('#FFFFFF', GOLD[1])[i % 2]) for i, x in enumerate(range(-144, 180, 36))]
    crowd(a)


def float_(a):
    burst(a, -230, -130, 40, '#5AF0E0')
    burst(a, 240, -110, 44, '#FFD83A')
    for i, t in enumerate(range(-168, -10, 13)):
        feather(a, 0, 60, 190, 40, t, (ROYAL, TEAL, PINK, GOLD)[i % 4])
    a.vol(blob([(-20, 66), (-30, 0), (-14, -46), (14, -58), (34, -38), (30, 10), (24, 66)]), TEAL, edge=9)
    a.flat(el(14, -34, 6), '#FFFFFF')
    a.flat(el(16, -34, 3), '#1A1030')
    a.pipe('M34 -38L96 -58', GOLD, 7)
    a.flat(blob([(-6, -14), (22, -14), (24, 10), (4, 20), (-10, 4)]), PINK[1])
    a.vol(rr(-190, 62, 380, 56, 20), GOLD, edge=9)
    [a.flat(el(x, 90, 11), ('#FFFFFF', PINK[1])[i % 2]) for i, x in enumerate(range(-164, 170, 36))]
    crowd(a)


def mask():
    a = Food(420, 620)
    for i, t in enumerate(range(-160, -19, 14)):
        feather(a, 0, 20, 128 + 16 * math.sin(i * 0.6), 34, t, (ROYAL, PINK, GOLD, TEAL)[i % 4])
    d = blob([(-76, 4), (-56, -24), (-20, -18), (0, -8), (20, -18), (56, -24), (76, 4), (52, 34), (18, 30), (0, 18), (-18, 30), (-52, 34)])
    a.cast(d, 2, 6, 5, 0.4)
    a.vol(d, GOLD, edge=9)
    for s in (-1, 1):
        a.flat(el(s * 36, 6, 19, 11), '#3A2468')
        a.line(el(s * 36, 6, 23, 15), '#FFFFFF', 3, 0.8)
    a.ball(0, -16, 9, PINK)
    return a


NIGHT = ('#1E1A5E', '#4A2E92', '#B0489E')
D.update(
    {
        'toucan-float': view(NIGHT, parrot_float, ('#FFF3A0', '#F0B83A', '#A8701C')),
        'float': view(NIGHT, float_, ('#FFF3A0', '#F0B83A', '#A8701C')),
        'mask': mask(),
    }
)

D['table-end'] = table_end('drum -84', 'maracas 46')

save_restaurant('035-carnival', D, sys.argv[1:])
