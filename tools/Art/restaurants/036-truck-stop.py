"""The truck stop in the rain forest: moqueca, fried chicken, coxinhas with prawns, cane juice."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr
from clay.ramps import SHADE
from food.bowls import dish_bowl, view
from food.brazil import BLUE, OIL, TIN, YELLOW, crumb_heap, seething, toucan, tumbler
from food.cookshop import drawn, filled, flames, piled, wants
from food.islands import long_leaf
from food.keepsakes import table_end
from food.shapes import bead, capsule, citrus, cube, disc, dome, frill, hsh, leaf, parsley, prawn, rice, scatter
from food.ware import basket, bowl, chest, crate, embed, liquid, pot, sights

BROTH = ('#FFC46A', '#F28A2A', '#A84C10')
BLACK_CLAY = ('#8A7684', '#4A3A4A', '#221826')
FISH = ('#FFFDF4', '#F8E8D4', '#D0A88A')
CRISP = ('#FFC860', '#E08A26', '#883E0C')
RAW_HEN = ('#FFE6DA', '#F9C2AE', '#D88A7C')
ROOT = ('#FFF8D8', '#FFE27A', '#D0942A')
RAW_ROOT = ('#FFFFFF', '#F8F2E2', '#CDBFA4')
DOUGH = ('#FFFCEC', '#F6E4B8', '#CCA468')
GOLDEN = ('#FFD07A', '#EA9A30', '#974C0E')
GREENERY = ('#B6F07A', '#4CB43C', '#1B6A2E')
CANE = ('#DCE87A', '#A4B83A', '#5E7420')
RED = ('#FF9A7A', '#E8442A', '#961A14')
JUNGLE = ('#8EDB6A', '#3A9E48', '#175A38')
D = {}


# Moqueca


def pepper(a, x, y, r, c, turn=0):
    a.line(el(x + 1, y + 4, r, r * 0.6), SHADE, 7, 0.25, 1.5)
    a.line(el(x, y, r, r * 0.6), c[2], 8)
    a.line(el(x, y - 1.4, r, r * 0.6), c[1], 6.4)
    a.line(f'M{n(x - r * 0.9)} {n(y - r * 0.3)}Q{n(x)} {n(y - r * 0.8)} {n(x + r * 0.7)} {n(y - r * 0.5)}', c[0], 2.4, 0.9)


PEPPERS = (('#FF9A7A', '#E8342A', '#961A14'), ('#FFF08A', '#FFC21E', '#C47E0C'))  # green is only what lies on top


def broth_top(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, BROTH)
    [pepper(a, x + u * rx, y + v * ry, 11, PEPPERS[i % 2]) for i, (u, v) in enumerate(((0.7, 0.1), (-0.3, 0.7)))]


def steak_of_fish(a, x, y, turn, k=1, c=FISH):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    d = blob([(-34, 2), (-26, -20), (0, -27), (27, -19), (35, 4), (16, 12), (0, 4), (-16, 13)])
    a.cast(d, 2, 6, 4, 0.4)
    a.clay(
        d,
        c,
        soft=9,
        inside=lambda: (
            a.line('M-30 0Q-20 -22 0 -24T32 0', '#9AB8C8', 4, 0.8),
            a.line('M0 -20V4M-10 -16L-16 6M10 -16L16 6', c[2], 2.4, 0.5),
        ),
    ).gloss(-10, -16, 9, 3)
    a.end()


def fish(k=1, y0=0, raw=False):
    a = Food()
    a.group(f'translate(0 {y0}) scale({k})')
    for x, y, t in ((-34, -12, -10), (32, -16, 8), (0, 10, 0)):
        steak_of_fish(a, x, y, t, 1, ('#FFE9E4', '#F2C4C0', '#BC8490') if raw else FISH)
    for i, (x, y) in enumerate(((-4, -34), (48, 14), (22, 20))):
        pepper(a, x, y, 15, PEPPERS[i % 2])
    a.end()
    return a


def bowl_():
    return dish_bowl(
        98,
        BLACK_CLAY,
        BLACK_CLAY,
        fill=broth_top,
        pattern=lambda a: [a.line(f'M{x} 14l12 14 12 -14', '#F2A84A', 4, 0.8) for x in range(-84, 80, 24)],
    )


def coriander(a):
    """A bunch that stands up from the stew, and half a lime on the rim."""
    for i, (x, y, t, r) in enumerate(((-66, -70, -34, 19), (-18, -74, 24, 19), (-42, -82, 0, 21), (-30, -54, 10, 20), (-56, -50, -20, 18))):
        a.line(f'M-34 -24Q{n((x - 34) / 2)} {n(y / 2 - 24)} {x} {y}', GREENERY[2], 5)
        frill(a, x, y, r, r * 0.86, GREENERY, i, 5, t)
    citrus(a, -80, -26, 33, 'lime', 0.94, 8, 12)


D.update(
    {
        'coconut-broth': bowl_(),
        'coconut-broth-raw': drawn(lambda a: liquid(a, 0, 0, 78, 30, ('#FFFFFF', '#FFF0D4', '#DDB88A'))),
        'coconut-broth-grill': drawn(lambda a: broth_top(a, 0, 0, 78, 30)),
        'fish-and-peppers': fish(0.94, -24),
        'fish-and-peppers-raw': fish(0.86, 2, True),
        'fish-and-peppers-grill': fish(0.86, 2),
        'rice-dome': drawn(lambda a: rice(a, 58, -22, 42, 56, 'rice-white', 0.42, 2, 64)),
        'golden-farofa': drawn(lambda a: crumb_heap(a, 60, -20, 46, 58)),
        'coriander-lime': drawn(coriander),
    }
)
D['wants-fish'] = wants(fish(1), 0.42, 0, 4)


def clay_pot():
    a = Food()
    a.drop(2, 66, 80, 12, 0.36, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 86} 14C{s * 112} 6 {s * 110} 40 {s * 82} 36', BLACK_CLAY, 12)
    a.vol(
        basin(0, 0, 90, 72, 38, 0.62),
        BLACK_CLAY,
        edge=12,
        flat=0.7,
        inner=lambda a: [a.line(f'M{x} 22l13 15 13 -15', '#F2A84A', 4.4, 0.85) for x in range(-92, 90, 26)],
        highlight=[(-66, 24, 6, 16, -12, 0.5)],
    )
    a.vol(ring(0, 0, 92, 39, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, 1, 83, 32), 'iron', edge=8)


def stove():
    """Whitewashed brick with fire below, as wide as three pots."""
    a = Food(900, 700)
    a.drop(3, 178, 306, 18, 0.4, 9)
    a.vol(rr(-300, 70, 600, 110, 18), ('#FFFBF0', '#F4E4CC', '#C8A88A'), edge=12, flat=0.6)
    for i, y in enumerate((96, 122, 148)):
        for x in range(-290 + (i % 2) * 24, 280, 48):
            a.flat(rr(x, y, 44, 20, 5), '#E0A27A', 0.35)
    for x in (-188, 0, 188):
        d = f'M{x - 52} 178V126A52 36 0 0 1 {x + 52} 126V178Z'
        a.hole(d, ('#6A3A34', '#3A1E22', '#1E0E14'), edge=10)
        for u, t in ((-22, 8), (18, -8)):
            a.group(f'translate({x + u} 168) rotate({t})')
            a.vol(rr(-30, -8, 60, 15, 7), 'walnut', edge=4)
            a.flat(el(30, 0, 5, 7), '#F0C890')
            a.end()
    a.vol(rr(-310, 46, 620, 34, 14), RED, edge=8)
    return a


D.update(
    {
        'clay-pot': clay_pot(),
        'broth-bubbles': drawn(lambda a: [bead(a, x, y, 7, 5, ('#FFE2B0', '#FFB45A', '#CC7020')) for x, y in scatter(0, 2, 66, 22, 14, 6)]),
        'wood-stove': stove(),
        'stove-fire': drawn(lambda a: [embed(a, flames(28, 34), x, 0) for x in (-188, 0, 188)], 900, 400),
        'leaf-mat': drawn(
            lambda a: (
                a.drop(2, 58, 104, 12, 0.3, 4),
                a.vol(el(0, 44, 110, 35), 'trim', edge=5),
                a.vol(el(0, 40, 104, 31), JUNGLE, edge=6),
                [
                    a.line(f'M0 40L{n(math.cos(math.radians(t)) * 98)} {n(40 + math.sin(math.radians(t)) * 27)}', JUNGLE[0], 3, 0.6)
                    for t in range(0, 360, 24)
                ],
            )
        ),
        'supply-coconut-broth': filled(
            pot, 196, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, ('#FFFFFF', '#FFF0D4', '#DDB88A')), c=BLACK_CLAY
        ),
        'supply-fish-and-peppers': filled(chest, 190, lambda a, x, y, rx, ry: embed(a, fish(raw=True), x, y + 6, 0.82)),
        'supply-rice-dome': filled(basket, 188, lambda a, x, y, rx, ry: rice(a, x, y + ry * 0.7, rx * 0.86, 44, 'rice-white', 0.42, 2, 90)),
        'supply-golden-farofa': filled(bowl, 190, lambda a, x, y, rx, ry: crumb_heap(a, x, y + ry * 0.6, rx * 0.86, 44), c=RED, h=0.42),
        'supply-coriander-lime': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: (
                [parsley(a, x - 34 + u, y + v, 20, i) for i, (u, v) in enumerate(scatter(0, 0, 42, 20, 14, 2))],
                citrus(a, x + 46, y + 2, 24, 'lime', 0.8, 5),
                bead(a, x + 26, y + 20, 22, 20, ('#DDF59A', '#8ECB3E', '#3E7E22')),
            ),
        ),
    }
)


# Fried chicken and cassava


def hen(a, x, y, turn, k=1, c=CRISP, kind=0):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    if kind == 0:
        capsule(a, 26, 0, 58, 4, 12, 'bone')
        a.ball(61, -2, 8, 'bone')
        a.ball(60, 9, 8, 'bone')
    d = blob(
        [(-36, 0), (-28, -22), (-4, -27), (20, -18), (34, -2), (22, 14), (-2, 22), (-26, 17)]
        if kind == 0
        else [(-34, 6), (-26, -18), (4, -22), (32, -14), (30, 10), (4, 20), (-20, 20)]
    )
    a.cast(d, 2, 6, 4, 0.38)
    chance = hsh(x, y)
    a.clay(d, c, soft=8)
    if c is CRISP:
        [
            bead(
                a,
                u,
                v,
                chance.uniform(4, 7),
                chance.uniform(3, 5),
                (('#FFE09A', '#F4B04A', '#A85C14'), ('#F0A040', '#C26A1C', '#74300A'))[i % 2],
                highlight=0.4,
            )
            for i, (u, v) in enumerate(scatter(-2, -4, 28, 17, 22, 3))
        ]
    a.gloss(-12, -14, 9, 3)
    a.end()


def chicken(c=CRISP, k=1, y0=0, x0=0):
    a = Food()
    a.group(f'translate({x0} {y0}) scale({k})')
    [
        hen(a, x, y, t, 1, c, kind)
        for x, y, t, kind in ((-34, -34, -30, 0), (32, -36, 16, 1), (-46, 0, 10, 1), (10, -10, -14, 0), (50, 4, 20, 1), (-8, 16, 4, 1))
    ]
    a.end()
    return a


def fries(a, x=0, y=0, c=ROOT, count=12, seed=3, spread=46):
    chance = hsh(seed)
    for i, (u, v) in enumerate(scatter(x, y, spread, 17, count, seed)):
        t = math.radians(chance.uniform(-60, 60))
        capsule(a, u - math.cos(t) * 26, v - 8 - math.sin(t) * 15, u + math.cos(t) * 26, v - 8 + math.sin(t) * 15, 14, c)


def hubcap():
    a = Food()
    a.drop(2, 42, 98, 14, 0.34, 5)
    a.vol(el(0, 14, 102, 47), 'trim', edge=6)
    a.vol(el(0, 10, 96, 43), TIN, edge=8)
    for t in range(0, 360, 36):
        u = math.radians(t)
        a.hole(el(math.cos(u) * 82, 10 + math.sin(u) * 34, 9, 5), 'iron', edge=3, opacity=0.8)
    return a.hole(el(0, 11, 66, 27), TIN, edge=6, opacity=0.5)


def bath(half, body, front, tall=112):
    """A fryer with a square basin, as wide as its place, so that several stand side by side as one; (0, 0) is where its food swims."""
    a = Food()
    a.drop(2, tall + 8, half, 12, 0.36, 6)
    [a.vol(rr(x - 16, tall - 8, 32, 20, 7), 'iron', edge=4) for x in (-half + 30, half - 30)]
    a.vol(rr(-half, -54, half * 2, 106, 20), 'trim', edge=8, flat=0.6)
    a.hole(basin_of(half), 'iron', edge=9)
    a.vol(rr(-half, 40, half * 2, tall - 38, (8, 8, 18, 18)), body, edge=10, flat=0.6, inner=front)
    return a


def basin_of(half, inset=11):
    return rr(-half + inset, -43, (half - inset) * 2, 78, 22)


def bath_oil(half):
    return drawn(
        lambda a: (
            a.clay(basin_of(half, 14), OIL, soft=9),
            a.shine(f'M{n(-half + 26)} -8V-18Q{n(-half + 28)} -30 {n(-half + 52)} -32', 5, 0.85),
            [a.line(el(x, y, 9, 5), '#FFFBD0', 3, 0.9) for x, y in scatter(0, -2, half * 0.6, 24, 6, 4)],
        )
    )


def bonnet(a):
    """Radiator and headlamps of a truck."""
    a.hole(rr(-46, 56, 92, 40, 10), 'iron', edge=5)
    [a.line(f'M{x} 60V92', '#C3CCDB', 5, 0.9) for x in range(-36, 40, 12)]
    for x in (-78, 78):
        a.vol(el(x, 76, 21), 'trim', edge=5)
        a.vol(el(x, 76, 14), ('#FFFFFF', '#FFF3A8', '#F0B93A'), edge=4)


def number_plate(a):
    a.vol(rr(-40, 60, 80, 34, 8), 'paper', edge=4)
    a.line('M-26 77H-8M6 77H26', '#3A3450', 9)
    [a.ball(x, 77, 8, ('#FFD0A0', '#FF9A2E', '#D0560E')) for x in (-58, 58)]


def middle_line(a):
    a.flat(rr(-100, 66, 200, 24, 0), '#4A4460', 0.9)
    [a.line(f'M{x} 78H{x + 26}', '#FFE27A', 6) for x in (-67, -13, 41)]


def fry_basket():
    a = Food()
    a.drop(2, 58, 82, 12, 0.36, 6)
    a.pipe('M70 24L122 8', 'walnut', 13)
    a.vol(basin(0, 10, 86, 52, 36, 0.6), 'trim', edge=7, flat=0.7)
    for x in range(-72, 80, 18):
        a.line(f'M{x} {n(24 + 8 - abs(x) * 0.1)}L{n(x * 0.72)} 56', '#FFFFFF', 3, 0.55)
    for y in (32, 46):
        a.line(f'M{-78 + y * 0.3} {y}Q0 {y + 14} {78 - y * 0.3} {y}', '#FFFFFF', 3, 0.5)
    return a.hole(el(0, 10, 78, 30), ('#F6E4C0', '#C8A074', '#7A5230'), edge=7)


D.update(
    {
        'fried-chicken': chicken(k=0.98, x0=-6),
        'fried-chicken-raw': chicken(RAW_HEN, 0.84),
        'fried-chicken-grill': chicken(k=0.84),
        'cassava-fries': drawn(lambda a: fries(a, 56, 24, count=9, spread=34)),
        'cassava-fries-raw': drawn(lambda a: fries(a, 0, 6, RAW_ROOT)),
        'cassava-fries-grill': drawn(lambda a: fries(a, 0, 6)),
        'cassava-fries-portion': drawn(lambda a: fries(a, 0, 4, count=8, spread=30)),
        'chicken-fryer': bath(112, RED, bonnet),
        'fryer-oil': bath_oil(112),
        'fryer-bubbles': seething(88, 30),
        'cassava-pan': bath(88, YELLOW, number_plate),
        'pan-oil': bath_oil(88),
        'pan-bubbles': seething(66, 22, 24),
        'hubcap': hubcap(),
        'fries-basket': fry_basket(),
        'supply-fried-chicken': filled(chest, 190, piled(chicken(RAW_HEN), 0.7, ((0, 0.2, 0),))),
        'supply-cassava-fries': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                (
                    capsule(
                        a, x - 62 + i * 5, y - 10 + i * 14, x + 44 + i * 5, y - 18 + i * 14, 27, ('#C89468', '#8A5838', '#50301E'), 4, 20
                    ),
                    a.flat(el(x - 64 + i * 5, y - 10 + i * 14, 7, 11), '#FFF8E8'),
                )
                for i in range(3)
            ],
        ),
    }
)


# Prawns in dough

DROP = 'M0 -72C10 -50 40 -30 42 0C43 24 24 34 0 34C-24 34 -43 24 -42 0C-40 -30 -10 -50 0 -72Z'


def drop(a, x, y, k=1, c=GOLDEN, crumbs_=True, turn=0):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    a.cast(DROP, 2, 7, 5, 0.38)
    a.clay(DROP, c, soft=13)
    if crumbs_:
        [bead(a, u, v, 3.6, 2.8, ('#FFE8AE', '#F8BE58', '#A86418'), highlight=0.3) for u, v in scatter(0, 4, 34, 25, 34, 3)]
    a.gloss(-14, -14, 8, 13, 24, 0.55)
    a.end()


def tail(a, x, y, k=1, turn=0):
    a.group(f'translate({x} {y}) rotate({turn}) scale({k})')
    for t in (-126, -54, -90):
        a.group(f'rotate({t})')
        d = 'M0 -5C10 -14 26 -13 34 0C26 13 10 14 0 5Z'
        a.flat(d, SHADE, 0.25, 2, ' transform="translate(1 3)"')
        a.add(f'<path d="{d}" fill="{a.lin([(0, "#FFB48A"), (0.6, "#FF6A48"), (1, "#C83228")], 0, 0, 1, 0.4)}"/>')
        a.line('M5 0H26', '#FFE0CC', 2.4, 0.8)
        a.end()
    a.end()


PAIR = ((-44, 2, -8), (42, -4, 8))


def whole(c, crumbs_):
    return drawn(lambda a: (tail(a, 0, -52, 0.86), drop(a, 0, 4, 1, c, crumbs_)))


def two(c, crumbs_):
    return stamped_pair(whole(c, crumbs_))


def stamped_pair(one):
    return drawn(lambda a: [embed(a, one, x, y, 0.62, t) for x, y, t in ((-28, 0, -6), (28, 4, 6))])


def wrap_board():
    """Floured wood with a rolling pin; two of them make one long board."""
    a = Food()
    a.drop(2, 64, 72, 12, 0.36, 6)
    a.vol(rr(-73, -62, 146, 126, 12), 'trim', edge=6)
    a.vol(rr(-73, -62, 146, 114, 12), ('#E8AE72', '#B9783F', '#74431F'), edge=8, flat=0.5)
    for v in (-16, 6, 30):
        a.line(f'M-62 {v}Q-10 {v + 9} 10 {v + 2}T62 {v + 2}', '#74431F', 3, 0.5)
    a.flat(blob([(-46, 8), (-30, -10), (0, -14), (34, -10), (48, 12), (26, 28), (-4, 34), (-34, 28)]), '#FFF8E8', 0.8, 3)
    a.cast(rr(-44, -62, 88, 28, 13), 1, 8, 5, 0.45)
    [a.vol(rr(x - 13, -55, 26, 14, 7), RED, edge=4) for x in (-53, 53)]
    return a.vol(rr(-44, -62, 88, 28, 13), ('#FFE6BE', '#EDBB80', '#B57C45'), edge=7, flat=0.6)


D.update(
    {
        'wrapped-prawn': drawn(lambda a: [tail(a, x + t * 0.9, y - 66, 0.9, t) for x, y, t in PAIR]),
        'coxinha': drawn(lambda a: [drop(a, x, y - 10, 1.06, turn=t) for x, y, t in PAIR]),
        'wrapped-drop': whole(DOUGH, False),
        'wrapped-prawn-raw': two(DOUGH, False),
        'wrapped-prawn-grill': two(GOLDEN, True),
        'prawn-raw': drawn(lambda a: prawn(a, 0, 4, 1.1, 0, 'prawn-raw')),
        'dough-sheet': drawn(lambda a: disc(a, 0, 6, 50, 5, DOUGH, k=0.66)),
        'wrap-board': wrap_board(),
        'drop-fryer': bath(83, JUNGLE, middle_line),
        'drop-oil': bath_oil(83),
        'drop-bubbles': seething(58, 20, 22),
        'banana-plate': drawn(
            lambda a: (
                a.drop(2, 42, 90, 13, 0.34, 5),
                a.vol(el(0, 14, 94, 43), 'trim', edge=5),
                a.vol(el(0, 10, 89, 39), 'walnut', edge=7),
                long_leaf(a, 0, 10, 164, 56, -4, JUNGLE),
            )
        ),
        'supply-wrapped-prawn': filled(
            chest,
            190,
            lambda a, x, y, rx, ry: [
                prawn(a, x + u, y + v, 0.8, t, 'prawn-raw')
                for u, v, t in ((-44, -6, 0), (4, -12, 30), (48, -4, -10), (-20, 16, 10), (28, 16, -20))
            ],
        ),
        'supply-coxinha': filled(
            bowl, 190, lambda a, x, y, rx, ry: dome(a, x, y + ry * 0.6, rx * 0.84, 50, DOUGH, 0.42, shadow=0), c=JUNGLE, h=0.42
        ),
    }
)


# Cane juice


def mill():
    a = Food(700, 900)
    a.drop(3, -4, 166, 19, 0.38, 9)
    a.vol(rr(-172, -62, 344, 58, 22), 'trim', edge=8)
    a.hole(rr(-158, -54, 316, 32, 13), 'steel', edge=6, opacity=0.4)
    for x in (-146, 146):
        a.vol(rr(x - 15, -424, 30, 370, 10), 'walnut', edge=7)
    for x, t in ((-70, -9), (-44, -3), (-16, 4), (12, 9)):
        a.group(f'translate({x} -410) rotate({t})')
        a.pipe('M0 60V-72', CANE, 17)
        [a.line(f'M-8 {v}H8', '#5E7420', 3.4, 0.7) for v in (-52, -18, 16)]
        a.end()
    for y in (-378, -310):
        a.vol(rr(-134, y - 27, 268, 54, 25), 'steel', edge=11, flat=0.6)
        [a.line(f'M{x} {y - 20}V{y + 20}', '#6A7690', 3, 0.3) for x in range(-110, 120, 44)]
    for i, x in enumerate(range(-96, 100, 32)):  # what has been pressed hangs out between the rollers
        low = (-292, -276, -286, -270, -290, -280, -288)[i]
        a.cast(rr(x - 15, -352, 30, low + 352, 6), 1, 4, 3, 0.35)
        a.vol(
            poly([(x - 14, -354), (x + 14, -354), (x + 15, low), (x + 5, low - 9), (x - 4, low + 3), (x - 14, low - 7)], 4),
            ('#F4FBB0', '#CCDC66', '#8CA436'),
            edge=5,
        )
        [a.line(f'M{x + u} -348V{low - 12}', '#7E9A2C', 2.4, 0.6) for u in (-6, 4)]
    a.flat(rr(-120, -354, 240, 9, 4), SHADE, 0.45, 2)
    a.vol(
        rr(-160, -286, 320, 68, 20),
        'paint',
        edge=11,
        flat=0.6,
        inner=lambda a: [
            a.flat(poly([(x, -252), (x + 16, -270), (x + 32, -252), (x + 16, -234)], 2), ('#FFE27A', '#FFFFFF')[i % 2])
            for i, x in enumerate(range(-144, 130, 42))
        ],
    )
    for x in (-100, 0, 100):
        a.vol(rr(x - 10, -226, 20, 26, 7), 'steel', edge=4)
    return a


def wheel():
    a = Food()
    a.line(el(0, 0, 56), '#1E2A5E', 17)
    a.line(el(0, 0, 56), '#FFC922', 12)
    [a.line(f'M0 0L{n(math.cos(math.radians(t)) * 52)} {n(math.sin(math.radians(t)) * 52)}', '#FFC922', 9) for t in range(0, 360, 60)]
    a.ball(0, 0, 16, 'trim')
    a.pipe('M40 -38L58 -56', 'walnut', 14)
    return a


def lime_(a):
    citrus(a, 30, -112, 24, 'lime', 0.98, 4)


D.update(
    {
        **tumbler('cane-glass', 35, 110),
        'cane-top': drawn(
            lambda a: (
                a.pipe('M-10 -92L-24 -156', ('#FF9A7A', '#E8442A', '#961A14'), 9),
                [cube(a, x, y, 17, 'ice', t) for x, y, t in ((-12, -84, 10), (12, -88, 40))],
            )
        ),
        'lime-wheel': drawn(lime_),
        'cane-mill': mill(),
        'mill-wheel': wheel(),
        'supply-lime-wheel': filled(
            crate,
            186,
            lambda a, x, y, rx, ry: [
                citrus(a, x + u, y + v, 24, 'lime', 0.8, 5) for u, v in ((-46, -8), (0, -14), (46, -8), (-24, 14), (24, 14))
            ],
        ),
    }
)


# The road through the forest


def hill(a, colour, top, step, shift=0):
    a.flat(
        'M-350 220' + ''.join(f'L{x} {top + 26 * math.sin(x * 0.02 + shift):.0f}' for x in range(-350, 400, step)) + 'V220Z', colour, 1, 2
    )


def truck(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.drop(4, 6, 150, 9, 0.35, 5)
    a.vol(rr(-150, -94, 196, 82, 8), BLUE, edge=7)
    [
        a.flat(poly([(u, -54), (u + 16, -76), (u + 32, -54), (u + 16, -32)], 2), c)
        for u, c in ((-136, '#FFD83A'), (-96, '#FFFFFF'), (-56, '#FF7A5E'), (-16, '#FFD83A'))
    ]
    a.vol(blob([(50, -12), (50, -90), (76, -98), (112, -92), (124, -52), (146, -42), (148, -12)], 0.3), RED, edge=7)
    a.hole(blob([(72, -80), (102, -80), (112, -52), (72, -52)], 0.2), ('#E4F8FF', '#9AD8F0', '#4A98C4'), edge=4)
    for u in (-110, -66, 104):
        a.vol(el(u, -8, 22), 'iron', edge=6)
        a.vol(el(u, -8, 10), 'steel', edge=3)
    a.end()


def road(a):
    a.flat(el(-210, -130, 34), '#FFF8C0', 0.95, 2)
    hill(a, '#A8DCC0', -40, 20)
    hill(a, '#5EB87A', 10, 25, 2)
    hill(a, '#3A9A58', 52, 20, 4)
    sights(
        a,
        ('map/hill-karst', 214, 74, 190),
        ('map/house-hut-1', -196, 98, 130),
        ('map/tree-palm', -292, 100, 110),
        ('map/tree-round', -100, 98, 84),
        ('map/bush-hibiscus', -20, 100, 90),
        ('map/tree-palm', 60, 100, 104),
        ('map/tree-round', 130, 98, 84),
        ('map/bush-banana', 292, 102, 100),
    )
    a.flat('M-340 96H340V200H-340Z', '#8A7E90')
    a.line('M-340 148H340', '#FFE27A', 7, 0.9)
    truck(a, 20, 146, 1.05)


def falls(a):
    hill(a, '#9AD4B8', -110, 20)
    a.flat('M-350 -60L-120 -70L-110 -40H120L130 -74L350 -60V200H-350Z', '#3E9A58')
    for x, w, h in ((-100, 62, 160), (-30, 74, 176), (52, 58, 164)):
        a.flat(rr(x, -42, w, h, 8), a.lin([(0, '#FFFFFF'), (0.5, '#CDEFFA'), (1, '#8CD0EC')], 0, 0, 0, 1))
        [a.line(f'M{x + u} -36V{h - 50}', '#FFFFFF', 4, 0.9) for u in range(8, w - 4, 14)]
    sights(
        a,
        ('map/hill-green', -236, 70, 300),
        ('map/hill-green', 250, 74, 290),
        ('map/tree-palm', -160, 0, 90),
        ('map/tree-round', 178, 2, 70),
        ('map/tree-palm', 244, -4, 96),
    )
    a.flat(el(0, 150, 250, 46), '#6CC8E8')
    [a.flat(el(x, 122, 40, 18), '#FFFFFF', 0.85, 5) for x in (-80, -10, 60, 110)]
    sights(a, ('map/bush-hibiscus', 190, 176, 120), ('map/bush-banana', 276, 188, 150))
    a.pipe('M-340 96Q-250 74 -170 96', 'walnut', 15)
    toucan(a, -232, 28, 0.92)
    [leaf(a, x, 92, 70, 26, t, JUNGLE) for x, t in ((-330, -50), (-300, 30), (-186, 20), (300, -130), (330, 160), (310, -90))]


def plates_():
    """Number plates and a horn on a beam."""
    a = Food(420, 620)
    a.pipe('M0 -150V-60', 'iron', 4)
    a.vol(rr(-72, -64, 144, 66, 12), YELLOW, edge=7)
    a.line('M-48 -32H-8M10 -32H50', '#3A3450', 15)
    a.vol(rr(-66, 22, 132, 60, 12), JUNGLE, edge=7)
    a.line('M-44 52H-4M14 52H44', '#FFFFFF', 13)
    for x in (-44, 44):
        a.pipe(f'M{x} 0V26', 'iron', 4)
    return a


SKY = ('#7CD0F4', '#CFF2F4', '#F6FBE0')
D.update(
    {
        'road': view(SKY, road, ('#C98C58', '#8F5430', '#552C1C')),
        'falls': view(SKY, falls, ('#C98C58', '#8F5430', '#552C1C')),
        'number-plates': plates_(),
    }
)

D['table-end'] = table_end('truck -60', 'flowers 72 white')

save_restaurant('036-truck-stop', D, sys.argv[1:])
