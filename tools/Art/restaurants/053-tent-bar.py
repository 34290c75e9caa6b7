"""The street tent below Namsan tower: gimbap, chicken skewers, hot pots, strawberry milk."""

import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from food.cookshop import bubbles, drawn, filled, flames, piece, tumbler
from food.keepsakes import table_end
from food.seoul import (
    BLACK,
    CELADON,
    CRIMSON,
    GOCHU,
    HANJI,
    NORI,
    ONGGI,
    PINE,
    RICE,
    SPROUT,
    bamboo_mat,
    blocks,
    chilli_rings,
    gimbap,
    hills,
    long_roll,
    scallions,
    seeds,
    sheet,
    stuffing,
    tower,
    window,
)
from food.shapes import bottle, cube, disc, dome, pour, rice, ring_, round_, scatter, specks, strand, strawberry, swirl
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, liquid, pot, within
from kitchen.parts import glass

ALUMINIUM = ('#FFF0A0', '#F4C83E', '#B07A14')
TARP = ('#FFB25A', '#F5761E', '#B8430E')
VIOLET = ('#C9A6FF', '#8450D8', '#472090')
RADISH = ('#FFF6A0', '#FFD42A', '#D8960A')
CARROT = ('#FFC07A', '#FF8A2E', '#C8500E')
SPINACH = ('#9AD86A', '#3E9A3E', '#1C5A30')
EGG = ('#FFF0A0', '#FFCB3A', '#D88A12')
HAM = ('#FFD0C4', '#F59A94', '#C45E66')
CHICKEN = ('#FFD08A', '#E2944A', '#96521E')
PALE = ('#FFEEE0', '#F8CDB8', '#D29A86')
SAUCED = ('#FF9050', '#DC3C1A', '#84180E')
BROTH = ('#FF9A5A', '#E2481E', '#96200E')
PINK = ('#FFD8E4', '#FF9CBC', '#D8587E')
MILK = ('#FFFFFF', '#FFF4F2', '#E0C4CC')
ONION = ('#FFFFFF', '#FBF4FF', '#C4A8DC')
D = {}


# Gimbap

SLICES = ((-58, -30, -8), (-18, -38, -2), (24, -38, 4), (64, -28, 10), (-38, 2, -6), (4, 0, 0), (46, 4, 8))
INSIDE = (RADISH, CARROT, SPINACH, HAM, EGG)


def kimchi_heap(a, x, y, k=1):
    for i, (u, v, t) in enumerate(((-18, -4, -16), (14, -8, 20), (0, 6, 4), (-10, 12, -24), (20, 8, 14))):
        a.group(f'translate({n(x + u * k)} {n(y + v * k)}) rotate({t}) scale({k})')
        leaf_ = blob([(-20, -5), (-6, -13), (14, -10), (22, 2), (10, 11), (-12, 10)])
        piece(a, leaf_, (('#FFC09A', '#EE6A3A', '#A82E1A'), ('#FFE6C8', '#F8A070', '#C4502E'), GOCHU)[i % 3], 4)
        a.line('M-16 0Q0 -5 18 0', '#FFF0DC', 3, 0.8)
        a.end()
    return scallions(a, ((x - 4, y - 10), (x + 14, y + 2)), 5)


def radishes(a, x, y, k=1):
    for i, (u, v, t) in enumerate(((-14, -6, -20), (6, -2, -6), (24, 6, 10))):
        a.group(f'translate({n(x + u * k)} {n(y + v * k)}) rotate({t}) scale({k})')
        half = 'M-19 6C-18 -18 18 -18 19 6Q0 13 -19 6Z'
        a.cast(half, 1, 4, 2, 0.36)
        a.clay(half, RADISH, soft=5)
        a.gloss(-5, -6, 6, 2, -10, 0.9)
        a.end()


def egg_rolls(a, spots, k=1):
    """Slices of rolled omelette."""
    for x, y, turn in spots:
        a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
        edge = rr(-17, -13, 34, 27, 11)
        a.flat(edge, EGG[2], 1, 0, ' transform="translate(0 5)"')
        a.cast(edge, 1, 6, 3, 0.34)
        a.clay(edge, EGG, soft=5)
        a.line('M11 -3C8 -9 -9 -9 -10 1C-10 8 6 9 6 2C6 -3 -4 -3 -4 1', '#C8741A', 2.6, 0.75)
        [a.flat(el(u, v, 2.4, 2), c) for u, v, c in ((-8, -6, '#4FA84A'), (9, 4, '#F0622E'), (1, 7, '#4FA84A'))]
        a.end()


D.update(
    {
        'seaweed-rice': drawn(lambda a: [gimbap(a, x, y, 26, (), t) for x, y, t in SLICES]),
        'vegetables': drawn(lambda a: [stuffing(a, x, y, 29, INSIDE, t) for x, y, t in SLICES]),
        'yellow-radish': drawn(lambda a: radishes(a, -72, 30)),
        'kimchi': drawn(lambda a: kimchi_heap(a, 78, 26)),
        'omelette-strips': drawn(lambda a: egg_rolls(a, ((-20, 34, -10), (8, 38, 6), (34, 32, 14)), 0.94)),
        'rice-sheet': drawn(lambda a: sheet(a, ())),
        'filled-sheet': drawn(lambda a: sheet(a, (RADISH, CARROT, SPINACH, HAM))),
        'whole-roll': drawn(lambda a: long_roll(a, 0, 0, 168, 25, -4, INSIDE)),
        'bamboo-mat': bamboo_mat(),
        'seaweed-rice-portion': drawn(lambda a: rice(a, 0, 14, 34, 32, k=0.42, m=48)),
    }
)


# Skewers

ON_STICK = (-46, 0, 46)
ROWS = ((-36, -4, 0), (0, -2, -4), (36, -4, 2))


def skewer(a, y, c, turn, x=0):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.pipe('M-92 0H84', ('#FBE6B8', '#DDB46A', '#9A6E2E'), 7)
    for i, u in enumerate(ON_STICK):
        edge = blob([(u - 19, -8), (u - 7, -19), (u + 11, -18), (u + 19, -3), (u + 13, 16), (u - 7, 18), (u - 19, 8)])
        a.cast(edge, 1, 5, 3, 0.4)
        a.clay(edge, c, soft=7, inside=None if c is PALE else lambda u=u: a.flat(el(u + 2, 5, 12, 5), '#7A3414', 0.5, 2))
        a.gloss(u - 4, -9, 7, 3, -14, 0.8)
        if i < 2:
            leek = rr(u + 18, -14, 11, 28, 4)
            a.clay(leek, SPROUT if i else ('#FFFFF0', '#E4F4B8', '#9CC460'), soft=3)
    a.end()


def skewers_(c):
    return drawn(lambda a: [skewer(a, y, c, t, x) for y, t, x in ROWS])


def glazed(a):
    for y, t, x in ROWS:
        a.group(f'translate({x} {y}) rotate({t})')
        for u in ON_STICK:
            pour(a, [(u - 17, -9), (u - 4, -19), (u + 13, -15), (u + 17, 0), (u + 8, 9), (u - 2, 3), (u - 13, 8)], SAUCED, soft=4)
        a.end()
    return seeds(a, 0, 0, 62, 42, 22)


D.update(
    {
        'chicken-skewers': skewers_(CHICKEN),
        'chicken-skewers-raw': skewers_(PALE),
        'chicken-skewers-grill': skewers_(CHICKEN),
        'chilli-glaze': drawn(glazed),
        'skewers-portion': drawn(
            lambda a: (a.group('scale(.66)'), [skewer(a, y, SAUCED, -5) for y in (-19, 19)], seeds(a, 0, 0, 56, 18, 10), a.end())
        ),
    }
)


# What goes into a hot pot


def spam(a, x, y, t, k=1):
    a.group(f'translate({x} {y}) rotate({t}) scale({k})')
    edge = rr(-21, -13, 42, 27, 7)
    a.flat(edge, HAM[2], 1, 0, ' transform="translate(0 6)"')
    a.cast(edge, 1, 6, 3, 0.35)
    a.clay(edge, HAM, soft=5, inside=lambda: specks(a, 0, 0, 17, 10, 10, '#D87878', 2.4))
    a.gloss(-7, -7, 8, 2, -4, 0.8)
    a.end()


def mushrooms(a, x, y, turn, k=1, count=11):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    for i in range(count):
        u = (i - count / 2) * 5.4
        h = 46 + i * 17 % 13
        a.pipe(f'M{n(u * 0.4)} 22Q{n(u * 0.7)} 0 {n(u)} {-h + 26}', ('#FFFFFA', '#FAF0D8', '#D0B890'), 4.6)
        a.clay(el(u, -h + 25, 6.4, 5), ('#FFFDF0', '#F6E2B4', '#C49E5E'), soft=2)
    a.vol(rr(-15, 12, 30, 10, 4), SPROUT, edge=2)
    a.end()


def onions(a):
    """White rings that lie on everything else."""
    for x, y, r in ((-30, 22, 25), (34, 24, 25), (2, 10, 31)):
        ring_(a, x, y + 4, r, 10, ONION, 0.68)
        a.line(el(x, y - 2, r - 5, (r - 5) * 0.66), '#C88AD8', 1.6, 0.6)


def ramen(a, x=0, y=0):
    for i in range(6):
        d = f'M{x - 30 + i * 2} {y - 13 + i * 5}' + 'q5 -7 10 0t10 0' * 3
        a.line(d, '#8A4A12', 7, 0.35, 1)
        strand(a, d, ('#FFF2A8', '#FFD256', '#D08E1E'), 6)
    return a


def soup():
    a = Food()
    a.clay(el(0, 2, 84, 34), BROTH, soft=10)
    [a.flat(el(x, y, 5 + i % 4, 3), '#FFB45A', 0.75) for i, (x, y) in enumerate(scatter(0, 2, 72, 26, 24, 5))]
    a.shine('M-66 -4Q-46 -22 -12 -25', 5, 0.6)
    return chilli_rings(scallions(a, ((-62, 8), (60, 12), (-20, 27), (34, 25)), 6), ((48, 20), (-44, 20)), 5)


def pot_body(a):
    a.drop(2, 58, 84, 12, 0.38, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 86} 8C{s * 118} -4 {s * 118} 34 {s * 84} 26', ALUMINIUM, 9)
    a.vol(tub(0, 0, 94, 80, 58, 42, 18), ALUMINIUM, edge=11, flat=0.6, highlight=[(-72, 22, 6, 12, 8, 0.9)])
    a.vol(ring(0, 0, 96, 43, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.9)
    a.hole(el(0, 1, 88, 37), ('#FFF6C8', '#E8C860', '#A07820'), edge=10)


def egg_yolk(a, x, y):
    a.clay(blob(round_(x, y, 22, 11, 0.12)), 'egg-white', soft=4)
    a.clay(el(x, y - 3, 10, 7), 'yolk', soft=3)
    a.gloss(x - 3, y - 6, 3, 1.6, -10, 0.9)


D.update(
    {
        'ham': drawn(lambda a: [spam(a, x, y, t, 1.34) for x, y, t in ((-64, -18, -14), (-50, 10, 4))]),
        'enoki': drawn(lambda a: mushrooms(a, 50, -10, 30, 1.14)),
        'onion': drawn(onions),
        'red-soup': soup(),
        'red-soup-bubble': drawn(lambda a: (pot_body(a), embed(a, soup()))),
        'instant-noodles': drawn(lambda a: (ramen(a, -4, -26), egg_yolk(a, -2, -20))),
    }
)


# Machines and ware


def hot_pot(shut=False):
    """A yellow pot on a little gas stove; it is filled at (0, 0)."""
    a = Food()
    a.drop(2, 122, 112, 13, 0.4, 7)
    a.vol(rr(-112, 62, 224, 60, 18), 'paint', edge=10, flat=0.5)
    a.vol(rr(-104, 54, 208, 22, 9), 'iron', edge=5)
    a.vol(el(72, 100, 13), 'trim', edge=4)
    a.line('M72 94V101', '#FFFFFF', 3)
    a.vol(rr(-92, 88, 118, 22, 8), HANJI, edge=3)
    a.line('M-80 99H10', TARP[1], 4, 0.8)
    pot_body(a)
    if shut:
        disc(a, 0, -3, 94, 8, ALUMINIUM, k=0.44)
        dome(a, 0, -10, 72, 26, ALUMINIUM, 0.4, shadow=0)
        a.vol(rr(-15, -52, 30, 16, 7), 'iron', edge=4)
        lock(a, 0, -16, 0.84)
    return a


def cooker():
    """A fat rice cooker; its light tells that it works."""
    a = Food()
    a.drop(2, 84, 92, 13, 0.4, 7)
    a.vol(rr(-92, -44, 184, 128, 46), 'paint', edge=14, flat=0.5, highlight=[(-70, -6, 6, 22, 8, 0.6)])
    a.vol(rr(-62, 22, 124, 44, 16), HANJI, edge=5)
    for x, c in ((-34, 'leaf'), (0, 'honey'), (34, 'tomato')):
        a.vol(el(x, 44, 10), c, edge=3)
    return a.vol(rr(-94, -48, 188, 20, 10), 'trim', edge=5)


def cooker_lid():
    return drawn(
        lambda a: (
            a.vol(
                'M-88 -44C-86 -88 -44 -98 0 -98C44 -98 86 -88 88 -44Q0 -32 -88 -44Z',
                HANJI,
                edge=12,
                flat=0.6,
                highlight=[(-44, -74, 16, 6, -20, 0.9)],
            ),
            a.vol(el(0, -84, 20, 8), 'trim', edge=4),
            a.vol(rr(-26, -52, 52, 16, 7), 'paint', edge=4),
        )
    )


PIT = rr(-80, -64, 160, 116, 14)


def grill():
    """One place of a long charcoal trough; the skewers lie across it."""
    a = Food()
    a.drop(2, 120, 84, 12, 0.38, 6)
    for x in (-66, 46):
        a.vol(rr(x, 90, 20, 30, 7), 'iron', edge=4)
    a.vol(
        rr(-87, 20, 174, 84, 16),
        'paint',
        edge=10,
        flat=0.5,
        inner=lambda a: [a.flat(rr(x, 78, 24, 10, 5), '#3A1D2D', 0.8) for x in (-66, -30, 6, 42)],
    )
    a.vol(rr(-88, -75, 176, 138, 20), 'trim', edge=7, flat=0.5)
    a.hole(PIT, 'iron', edge=10)
    within(
        a,
        PIT,
        lambda: [
            cube(
                a, x, y, 23 + i % 3 * 4, ('#8B7DAE', '#56497A', '#2F2450') if i % 3 else ('#FFB04A', '#E0541E', '#8E1E1E'), i * 37, soft=0.3
            )
            for i, (x, y) in enumerate(scatter(0, -4, 82, 58, 44, 5))
        ],
    )
    return a


def grill_shut():
    a = grill()
    plate = rr(-80, -66, 160, 120, 16)
    a.cast(plate, 2, 6, 5, 0.4)
    a.vol(plate, 'steel', edge=11, flat=0.6, highlight=[(-40, -44, 18, 6, -10, 0.8)])
    lock(a, 0, -6, 1)
    return a


def coals():
    a = Food()
    within(
        a,
        PIT,
        lambda: (
            a.flat(PIT, a.rad([(0, '#FFC24E', 0.8), (0.7, '#F5521E', 0.5), (1, '#8E1E2E', 0.3)], 0.5, 0.5, 0.7)),
            [a.flat(el(x, y, 9, 7), '#FFE98A', 0.85, 3) for x, y in scatter(0, -4, 66, 44, 18, 7)],
        ),
    )
    return a


def rack():
    a = Food()
    a.drop(2, 58, 112, 12, 0.36, 5)
    a.vol(rr(-122, -56, 244, 116, 26), 'trim', edge=7)
    a.vol(rr(-116, -58, 232, 106, 24), TARP, edge=7)
    a.hole(rr(-102, -48, 204, 83, 18), HANJI, edge=7, opacity=0.5)
    return a


def roll_mat():
    a = Food()
    a.drop(2, 54, 100, 12, 0.34, 5)
    a.vol(rr(-114, -48, 228, 104, 16), 'trim', edge=6)
    a.vol(rr(-109, -49, 218, 96, 14), ('#D49A62', '#96602E', '#5A3418'), edge=6)
    a.hole(rr(-98, -40, 196, 76, 10), ('#FCE3B8', '#E8BE84', '#B08248'), edge=6, opacity=0.5)
    return a


D.update(
    {
        'hot-pot': hot_pot(),
        'hot-pot-shut': hot_pot(True),
        'stove-fire': flames(50, 16),
        'soup-bubbles': bubbles(74, 24, ('#FFD0A0', '#FF8A4A', '#C8401A'), 24),
        'rice-cooker': cooker(),
        'cooker-lid': cooker_lid(),
        'rice-tray': drawn(
            lambda a: (
                a.drop(2, 52, 84, 12, 0.36, 5),
                a.vol(
                    tub(0, -4, 88, 76, 44, 36, 14),
                    ('#FCE3B8', '#E8BE84', '#B08248'),
                    edge=8,
                    inner=lambda a: a.line('M-94 20Q0 56 94 20', CRIMSON[1], 7),
                ),
                a.vol(ring(0, -4, 90, 37, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8),
                a.hole(el(0, -3, 81, 30), ('#FCE3B8', '#E8BE84', '#B08248'), edge=8),
            )
        ),
        'skewer-grill': grill(),
        'skewer-grill-shut': grill_shut(),
        'coals': coals(),
        'skewer-rack': rack(),
        'roll-mat': roll_mat(),
        'soup-packet': drawn(
            lambda a: (
                a.cast(rr(-26, -66, 52, 66, 5), 2, 5, 4, 0.35),
                a.vol(
                    rr(-26, -66, 52, 66, 5),
                    CRIMSON,
                    edge=5,
                    inner=lambda a: (a.flat(el(0, -32, 18, 16), '#FFF0C0'), a.flat(el(0, -28, 14, 7), BROTH[1])),
                ),
                a.vol(rr(-28, -70, 56, 9, 3), 'steel', edge=2),
            )
        ),
        'soup-powder': drawn(
            lambda a: [a.flat(el(x, y, 3 + i % 3, 3), BROTH[i % 2 + 1], 0.9) for i, (x, y) in enumerate(scatter(-4, 26, 16, 26, 22, 4))]
        ),
        'wants-sauce': drawn(
            lambda a: (
                a.cast(el(0, 0, 46), 2, 5, 4, 0.35),
                a.vol(poly([(-28, -14), (-62, 24), (-18, 26)], 5), 'honey', edge=3),
                a.vol(el(0, 0, 46), 'honey', edge=5),
                a.vol(el(0, 0, 39), 'paper', edge=3),
                a.group('translate(0 32) scale(.42)'),
                bottle(a, GOCHU, CRIMSON),
                a.end(),
            )
        ),
    }
)


# What the player taps


def rice_sack(a, x, y, rx, ry):
    a.clay(el(x, y - 2, rx * 0.98, ry), RICE, soft=6)
    [
        a.flat(el(u, v, 4.4, 2.4), '#FFFFFF' if i % 2 else '#D8CCD8', 0.95, 0, f' transform="rotate({i * 47} {n(u)} {n(v)})"')
        for i, (u, v) in enumerate(scatter(x, y - 4, rx * 0.9, ry * 0.84, 60, 3))
    ]
    for i in range(3):
        q = poly(
            [
                (x + 2 + i * 6, y - 40 + i * 5),
                (x + 44 + i * 5, y - 34 + i * 5),
                (x + 38 + i * 5, y + 4 + i * 3),
                (x - 2 + i * 6, y - 2 + i * 3),
            ],
            4,
        )
        a.cast(q, 1, 3, 2, 0.35)
        a.clay(q, NORI, soft=4)


def julienne(a, x, y, rx, ry):
    for i, c in enumerate((CARROT, SPINACH, RADISH, HAM)):
        [
            (
                a.cast(rr(x - 44 + i * 23, y - 26 + q * 9, 20, 9, 4), 1, 2, 2, 0.3),
                a.clay(rr(x - 44 + i * 23, y - 26 + q * 9, 20, 9, 4), c, soft=3),
            )
            for q in range(5)
        ]


D.update(
    {
        'supply-seaweed-rice': filled(basket, 152, rice_sack),
        'supply-vegetables': filled(board, 156, julienne),
        'supply-yellow-radish': filled(
            bowl, 144, lambda a, x, y, rx, ry: (radishes(a, x - 16, y - 10, 1.1), radishes(a, x + 2, y + 6, 1.1)), c=CELADON, h=0.42
        ),
        'supply-kimchi': filled(
            pot, 162, lambda a, x, y, rx, ry: (kimchi_heap(a, x - 18, y - 6, 1.1), kimchi_heap(a, x + 18, y, 1.1)), c=ONGGI
        ),
        'supply-omelette-strips': filled(
            bowl,
            144,
            lambda a, x, y, rx, ry: egg_rolls(
                a, ((x - 34, y - 12, -8), (x, y - 16, 4), (x + 34, y - 12, 10), (x - 18, y + 6, 2), (x + 18, y + 6, -6)), 1.1
            ),
            c=CRIMSON,
            h=0.42,
        ),
        'supply-chicken-skewers': filled(
            chest,
            168,
            lambda a, x, y, rx, ry: (a.group(f'translate({x} {y}) scale(.64)'), [skewer(a, v, PALE, -4) for v in (-38, -2, 34)], a.end()),
            ice=False,
        ),
        'supply-chilli-glaze': filled(
            bowl,
            148,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, SAUCED),
                seeds(a, x - 10, y + 4, 34, 12, 12),
                a.pipe(f'M{x + 16} {y + 2}L{x + 56} {y - 54}', ('#FBE6B8', '#DDB46A', '#9A6E2E'), 9),
            ),
            c=BLACK,
            h=0.42,
        ),
        'supply-ham': filled(
            chest,
            168,
            lambda a, x, y, rx, ry: [spam(a, x + u, y + v, t, 1.06) for u, v, t in ((-32, -12, -8), (20, -14, 6), (-8, 4, 2), (40, 4, 10))],
            ice=False,
        ),
        'supply-enoki': filled(
            crate, 166, lambda a, x, y, rx, ry: [mushrooms(a, x + u, y + 6, t, 0.84, 9) for u, t in ((-38, -10), (0, 2), (38, 12))]
        ),
        'supply-onion': filled(
            basket,
            164,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 24, 21), 1, 4, 3, 0.3),
                    a.clay(
                        blob(
                            [
                                (x + u - 24, y + v),
                                (x + u - 14, y + v - 18),
                                (x + u, y + v - 30),
                                (x + u + 14, y + v - 18),
                                (x + u + 24, y + v),
                                (x + u, y + v + 20),
                            ]
                        ),
                        ('#FFE0A8', '#E8A850', '#A8662A'),
                        soft=7,
                    ),
                    a.line(
                        f'M{x + u} {y + v - 26}Q{x + u - 16} {y + v} {x + u - 4} {y + v + 18}M{x + u} {y + v - 26}Q{x + u + 16} {y + v} {x + u + 4} {y + v + 18}',
                        '#A8662A',
                        2,
                        0.6,
                    ),
                )
                for u, v in ((-34, -6), (30, -8), (0, 6))
            ],
        ),
        'supply-red-soup': filled(
            crate,
            190,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({x + u} {y + 22}) rotate({t}) scale(1.02)'), embed(a, D['soup-packet']), a.end())
                for u, t in ((-50, -6), (-4, 2), (44, 7))
            ],
        ),
        'supply-instant-noodles': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(rr(x + u - 34, y + v - 22, 68, 40, 9), 1, 5, 3, 0.35),
                    a.clay(
                        rr(x + u - 34, y + v - 22, 68, 40, 9),
                        ('#FFF2A8', '#FFD256', '#D08E1E'),
                        soft=6,
                        inside=lambda u=u, v=v: [
                            a.line(f'M{x + u - 34} {y + v - 18 + i * 8}' + 'q4 -6 8 0t8 0' * 5, '#C8861A', 2.6, 0.75) for i in range(5)
                        ],
                    ),
                )
                for u, v in ((-36, -12), (36, -14), (0, 4))
            ],
        ),
    }
)


# Strawberry milk

GLASS = 'M-36 -118H36L31 -8Q30 0 22 0H-22Q-30 0 -31 -8Z'
D['milk-glass'], D['milk-glass-filling'], D['milk-glass-front'] = tumbler(GLASS, -118, 36)
D['milk-top'] = drawn(
    lambda a: (
        a.flat('M-34 -102H34L33 -78Q16 -66 0 -80T-33 -76Z', '#FFFFFF', 0.85, 2),
        swirl(a, 0, -104, 30, MILK, 2, 0.5, True, 5),
        strawberry(a, 14, -136, 15, 14),
        a.pipe('M-12 -110L-26 -166', VIOLET, 7),
    )
)


def milk_stall():
    """A stall with a striped roof and a jar of berries in milk."""
    a = Food(620, 800)
    a.drop(3, -4, 170, 18, 0.36, 8)
    a.vol(rr(-174, -62, 348, 60, 16), 'paint', edge=8, inner=lambda a: [strawberry(a, x, -32, 13) for x in range(-140, 150, 56)])
    a.vol(rr(-180, -78, 360, 26, 12), 'trim', edge=6)
    for x in (-158, 134):
        a.vol(rr(x, -242, 24, 170, 9), VIOLET, edge=6)
    a.hole(rr(-134, -236, 268, 162, 12), PINK, edge=12, opacity=0.6)
    for x in (-98, 2, 102):
        a.vol(rr(x - 9, -222, 18, 24, 6), 'steel', edge=4)
    for i, x in enumerate(range(-200, 200, 40)):
        sheet = f'M{x * 0.86:.0f} -266H{(x + 40) * 0.86:.0f}L{x + 40} -222Q{x + 20} -194 {x} -222Z'
        a.cast(sheet, 1, 5, 4, 0.3)
        a.clay(sheet, TARP if i % 2 else HANJI, soft=7)
    a.vol(rr(-178, -276, 356, 18, 8), 'trim', edge=5)
    body = 'M-92 -266H92C116 -290 116 -384 92 -400H-92C-116 -384 -116 -290 -92 -266Z'
    a.flat(body, '#FFF4F6', 0.95)
    within(a, body, lambda: (a.clay(rr(-130, -384, 260, 130, 10), PINK, soft=16), a.flat(el(0, -383, 106, 10), '#FFFFFF', 0.9)))
    glass(a, body, 8, 0.05)
    a.shine('M-100 -366Q-108 -330 -100 -296', 7, 0.9)
    a.vol(rr(-100, -420, 200, 26, 11), VIOLET, edge=5)
    a.ball(0, -428, 13, VIOLET)
    return a


D.update(
    {
        'milk-stall': milk_stall(),
        'milk-berries': drawn(
            lambda a: [
                strawberry(a, x, y, 19, t)
                for x, y, t in ((-70, 2, -16), (-24, 20, 12), (24, 2, -8), (70, 18, 18), (0, -28, 6), (46, -30, -14))
            ]
        ),
    }
)


# Below the tower at dusk


def tower_view(a):
    a.flat(el(150, 10, 52), '#FFF0B0', 0.9, 4)
    hills(a, 60, '#8A4A8E', 0.9, 5, 80)
    hills(a, 96, '#5E3480', 1, 8, 120)
    tower(a, -30, 4, 178)
    a.line('M-340 20L-50 -30', '#3A2458', 3)
    cabin = rr(-216, 4, 50, 34, 9)
    a.line('M-191 -6V6', '#3A2458', 4)
    a.vol(cabin, CRIMSON, edge=5)
    a.flat(rr(-208, 10, 34, 13, 4), '#FFE9A8')
    blocks(a, 180, ('#5A2E78', '#6E3C8C', '#4A2468'), '#FFD98A', 5, 30, 84)


def steps_view(a):
    a.flat(el(0, 60, 240, 90), '#FFC070', 0.5, 40)
    blocks(a, 150, ('#7A3E86', '#8E4A94', '#64307A'), '#FFE08A', 12, 90, 210)
    for x, c in ((-230, CRIMSON), (-70, VIOLET), (100, PINE), (250, TARP)):
        a.flat(rr(x - 62, 60, 124, 110, 4), '#FFD98A', 0.9)
        a.vol(
            poly([(x - 74, 66), (x - 58, 22), (x + 58, 22), (x + 74, 66)], 5),
            c,
            edge=7,
            inner=lambda a, x=x: [a.flat(rr(u, 10, 13, 70, 1), '#FFF6E2', 0.85) for u in range(x - 70, x + 70, 28)],
        )
        a.vol(rr(x - 62, 118, 124, 52, 6), ('#D49A62', '#96602E', '#5A3418'), edge=5)
        [a.ball(x + u, 112, 9, (RADISH, CRIMSON, SPROUT)[k % 3]) for k, u in enumerate((-44, -22, 0, 22, 44))]
    a.flat(rr(-340, 168, 680, 40, 2), '#5A2E68')


DUSK = ('#6E4AB8', '#F07A9A', '#FFC07A')
D['tower-view'], D['steps-view'] = window(DUSK, tower_view, TARP, False), window(DUSK, steps_view, TARP, False)


def canopy():
    """The tent's roof, with bulbs along its hem."""
    a = Food(1100, 600)
    for i, x in enumerate(range(-404, 404, 54)):
        strip_ = f'M{x} -60H{x + 54}V14Q{x + 27} 44 {x} 14Z'
        a.cast(strip_, 0, 5, 4, 0.25)
        a.clay(strip_, TARP if i % 2 else ('#FFF8E8', '#FFEBC8', '#E0BE8C'), soft=8)
    for x in range(-378, 400, 108):
        a.pipe(f'M{x + 27} 16V34', 'iron', 4)
        a.flat(el(x + 27, 48, 32), '#FFE9A0', 0.4, 9)
        a.ball(x + 27, 48, 13, ('#FFFFF0', '#FFE68A', '#F0A62E'))
    return a


def menu():
    """Dishes and prices on strips of paper."""
    a = Food(560, 800)
    a.vol(rr(-52, -96, 104, 12, 5), ('#D49A62', '#96602E', '#5A3418'), edge=3)
    for i, (x, c, h) in enumerate(((-34, HANJI, 168), (0, RADISH, 186), (34, HANJI, 160))):
        q = rr(x - 15, -86, 30, h, 3)
        a.cast(q, 1, 4, 3, 0.3)
        a.vol(q, c, edge=3)
        for k in range(5):
            v = -66 + k * 26
            a.line(
                (el(x, v + 4, 5.4), f'M{x - 7} {v}H{x + 6}V{v + 12}', f'M{x - 7} {v}V{v + 11}H{x + 7}')[(k + i) % 3],
                CRIMSON[1] if i == 1 else '#5A3A4A',
                3,
            )
    return a


D.update({'canopy': canopy(), 'menu': menu()})

GREEN_GLASS = ('#B6F0B0', '#3FAE6A', '#14603E')


def green_bottle(a, x, label):
    shape = f'M{x - 8} -96H{x + 8}V-74Q{x + 9} -62 {x + 18} -54V-8Q{x + 18} 0 {x + 10} 0H{x - 10}Q{x - 18} 0 {x - 18} -8V-54Q{x - 9} -62 {x - 8} -74Z'
    a.cast(shape, 2, 4, 3, 0.35)
    a.vol(shape, GREEN_GLASS, edge=6)
    a.vol(rr(x - 18, -44, 36, 28, 3), label, edge=3)
    a.flat(el(x, -30, 8), '#FFFFFF', 0.9)
    a.vol(rr(x - 10, -104, 20, 13, 4), 'trim', edge=3)


def evening(a):
    """Bottles, a tower of steel bowls, spoons and chopsticks."""
    a.drop(2, -2, 170, 11, 0.36, 5)
    a.vol(rr(-166, -14, 332, 16, 7), ('#D49A62', '#96602E', '#5A3418'), edge=5)
    a.group('translate(0 -12)')
    for x, label in ((-134, TARP), (-92, PINK), (-50, TARP)):
        green_bottle(a, x, label)
    for i in range(4):
        a.vol(tub(32, -20 - i * 17, 42, 30, 22, 9, 9), 'steel', edge=5)
        a.vol(el(32, -20 - i * 17, 43, 10), 'steel', edge=3)
    for x, turn in ((106, -12), (118, -3), (130, 6), (140, 14)):
        a.group(f'rotate({turn} {x} -30)')
        a.pipe(f'M{x} -30V-100', ('#FBE6B8', '#DDB46A', '#9A6E2E'), 6)
        a.end()
    a.vol(tub(122, -56, 30, 26, 54, 9, 10), CRIMSON, edge=7)
    a.end()


D['evening'] = drawn(evening)
D['table-end'] = table_end('lantern -92', 'radio 40')

save_restaurant('053-tent-bar', D, sys.argv[1:])
