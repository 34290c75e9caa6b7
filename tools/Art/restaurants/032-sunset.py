"""The rooftop of Bangkok: tom yum in its fire pot, blue rice on a leaf, sweet coconut soup, pearl milk tea."""

import math
import sys

from clay.food import Food, around, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, puff, ring, rr, tub
from event.inlay import Light
from food.bowls import dish_bowl, view
from food.cookshop import GREENS, bubbles, drawn, filled, flames, piece
from food.keepsakes import table_end
from food.shapes import bead, dome, hsh, leaf, mushroom, prawn, rice, scatter, specks
from food.siam import CHILLI, CREAM, LEAF, RATTAN, TEAK, banana_leaf
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, liquid, pot, sights, within
from kitchen.parts import glass, knob, streak

BLUE_RICE = ('#B8C8FF', '#6474E0', '#303890')
BROTH = ('#FF9E5A', '#EE4A22', '#A01E18')
BRASS = ('#FFEBA0', '#EBB548', '#9C6A20')
SLATE = ('#8C86A8', '#54507A', '#2C2A4C')
MUSSEL = ('#7A88C8', '#343E7E', '#161A40')
BEIGE = ('#FFF4DC', '#E9CFA4', '#A98456')
D = {}


# Tom yum, in the pot with a chimney. The opening lies about (0, 0) here and over the fire.


def broth(a):
    liquid(a, 0, -2, 90, 38, BROTH, swirl=False)
    for x, y in ((-66, 6), (60, 14), (-30, 24), (20, -24), (72, -4), (-52, -16)):
        bead(a, x, y, 5, 3.5, ('#FFD27A', '#FFA23A', '#D8601E'))
    for x, y, turn in ((-12, 26, 10), (48, -20, -30), (-70, -4, 60)):
        leaf(a, x, y, 28, 12, turn, GREENS, shadow=False)
    for x, y, turn in ((30, 24, 20), (-40, -24, -14)):
        a.pipe(f'M{x} {y}l20 {turn // 5}', CHILLI, 7)
    return a


def fire_pot():
    a = Food()
    a.drop(2, 66, 62, 11, 0.38, 5)
    a.vol(rr(-44, 42, 88, 26, 9), BRASS, edge=5)
    a.hole(rr(-26, 46, 52, 16, 7), ('#FFB84A', '#E8501E', '#8E1E1A'), edge=4, opacity=0.3)
    for side in (-1, 1):
        a.pipe(f'M{side * 94} 6C{side * 122} 0 {side * 120} 34 {side * 88} 30', BRASS, 9)
    a.vol(basin(0, 0, 102, 58, 46, 0.52), BRASS, edge=11, flat=0.7, highlight=[(-70, 26, 6, 16, -18, 0.6)])
    a.vol(el(0, 0, 102, 46), BRASS, edge=5)
    a.hole(el(0, 1, 94, 40), BRASS, edge=8)
    within(a, el(0, 1, 94, 40), lambda: broth(a))
    return a


def prawns_(a):
    prawn(a, -34, -10, 0.86, -14)
    prawn(a, 16, -18, 0.86, 14)
    return a


def mushrooms_(a):
    for x, y, turn in ((62, -12, 16), (46, 12, -12), (8, 18, 4)):
        mushroom(a, x, y, 22, turn)
    return a


def mussel(a, x, y, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    shell = blob([(-36, 4), (-20, -20), (14, -24), (36, -6), (22, 14), (-14, 18)])
    a.cast(shell, 2, 5, 3, 0.4)
    a.clay(shell, MUSSEL, soft=9)
    a.clay(blob([(-28, 4), (-14, -13), (12, -16), (28, -5), (16, 9), (-12, 12)]), ('#E8ECFA', '#B8BEDC', '#7E86B4'), soft=4, rim=0)
    a.clay(blob([(-18, 2), (-8, -9), (10, -11), (20, -3), (10, 6), (-8, 8)]), ('#FFC978', '#F78E2E', '#B8501A'), soft=6).gloss(
        -2, -6, 8, 2.4, -8
    )
    a.end()


def mussels_(a):
    for at in ((-42, -2, -24), (-6, -22, 4), (36, -12, 30)):
        mussel(a, *at)
    return a


def tomatoes_(a):
    for x, y in ((62, 8), (38, 20), (4, 18)):
        piece(a, el(x, y, 19, 16), CHILLI, 5)
        a.clay(el(x, y - 2, 14, 11), ('#FFB8A0', '#FF7058', '#DC3C34'), soft=3, rim=0)
        specks(a, x, y - 2, 9, 7, 7, '#FFF0B0', 2.2)
    return a


D.update(
    {
        'tom-yum': drawn(broth),
        'tom-yum-bubble': fire_pot(),
        'river-prawns': drawn(prawns_),
        'straw-mushrooms': drawn(mushrooms_),
        'mussels': drawn(mussels_),
        'tomatoes': drawn(tomatoes_),
    }
)


def stove_pot(locked=False):
    a = Food()
    a.drop(2, 142, 106, 14, 0.4, 7)
    a.vol(tub(0, 76, 90, 78, 62, 22, 16), 'paint', edge=10, flat=0.7)
    a.hole(rr(-50, 94, 100, 36, 16), 'iron', edge=8)
    for x in (-70, 70):
        a.flat(el(x, 112, 7), '#5A1830', 0.5)
    for side in (-1, 1):
        a.pipe(f'M{side * 102} 12C{side * 128} 4 {side * 126} 46 {side * 98} 42', 'trim', 10)
    a.vol(basin(0, 0, 112, 84, 50, 0.62), BRASS, edge=13, flat=0.7, highlight=[(-78, 36, 7, 20, -10, 0.6)])
    a.vol(ring(0, 0, 114, 52, 11, 9), 'trim', edge=5, rule='evenodd')
    a.hole(el(0, 1, 103, 43), BRASS, edge=9)
    if locked:
        a.cast(el(0, -4, 104, 44), 0, 5, 4, 0.4)
        dome(a, 0, 26, 104, 62, BRASS, 0.42)
        a.ball(0, -44, 14, 'trim')
        lock(a, 0, -16, 0.9)
    else:
        within(a, el(0, 1, 103, 43), lambda: liquid(a, 0, 2, 100, 39, ('#EAFBFF', '#A8DCEE', '#5E9CC8')))
    return a


def palm_fan():
    a = Food()
    a.pipe('M0 0L-18 -34', RATTAN, 11)
    leafy = blob([(-58, -60), (-56, -104), (-28, -126), (4, -112), (18, -78), (2, -44), (-34, -36)])
    a.cast(leafy, 2, 5, 4, 0.35)
    return a.clay(
        leafy,
        ('#E6F08A', '#B0BC40', '#6E7A28'),
        soft=8,
        inside=lambda: [
            a.line(f'M-18 -34L{n(-18 + math.cos(math.radians(t)) * 110)} {n(-34 + math.sin(math.radians(t)) * 110)}', '#6E7A28', 2.6, 0.6)
            for t in range(-190, 0, 16)
        ],
    )


def wants_two():
    """The sign over a soup that waits for what belongs in it."""
    a = Food()
    a.cast(el(0, 0, 42), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 42), 'honey', edge=8, flat=0.7)
    a.line('M0 -22V22M-22 0H22', '#FFFFFF', 12)
    return a


D.update(
    {
        'fire-pot': stove_pot(),
        'fire-pot-shut': stove_pot(True),
        'pot-fire': flames(40, 32),
        'pan-fire': flames(34, 24),
        'soup-bubbles': bubbles(84, 30, ('#FFFFFF', '#FFC89A', '#E8703A')),
        'palm-fan': palm_fan(),
        'wants-two': wants_two(),
    }
)


def broth_jar(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, BROTH, swirl=False)
    for u, v, turn in ((-26, 4, 10), (10, -4, -24)):
        leaf(a, x + u, y + v, 28, 12, turn, GREENS, shadow=False)
    for u in (-40, -28):
        a.pipe(f'M{n(x + u)} {n(y + 8)}l-14 -62', ('#F4F2C0', '#C8D27A', '#7E9440'), 9)
    a.pipe(f'M{x + 22} {n(y + 4)}L{x + 62} {n(y - 62)}', 'steel', 10)


def pile_of(draw, spots, k=0.62):
    return lambda a, x, y, rx, ry: [(a.group(f'translate({n(x + u)} {n(y + v)}) scale({k})'), draw(a), a.end()) for u, v in spots]


D.update(
    {
        'supply-tom-yum': filled(pot, 214, broth_jar, c=BRASS),
        'supply-river-prawns': filled(chest, 184, pile_of(prawns_, ((-22, -2), (18, 10)), 0.74)),
        'supply-straw-mushrooms': filled(basket, 180, pile_of(mushrooms_, ((-52, -4), (-14, -8), (-34, 8), (2, 6)))),
        'supply-mussels': filled(chest, 184, pile_of(mussels_, ((-18, -4), (20, 10)), 0.78)),
        'supply-tomatoes': filled(
            crate,
            180,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 22), 1, 4, 3, 0.35),
                    a.clay(el(x + u, y + v, 23, 21), CHILLI, soft=8).gloss(x + u - 8, y + v - 8, 6, 3),
                    leaf(a, x + u, y + v - 17, 13, 7, -60, GREENS, False, False),
                )
                for u, v in ((-44, -10), (0, -16), (44, -10), (-22, 8), (24, 8))
            ],
        ),
    }
)


# Blue rice on a folded leaf


def leaf_boat():
    a = Food()
    a.drop(2, 30, 92, 14, 0.34, 5)
    banana_leaf(a, 0, 2, 206, 82, -4)
    for s in (-1, 1):
        a.clay(blob([(s * 108, -26), (s * 78, -12), (s * 74, 18), (s * 104, 34), (s * 96, 4)]), LEAF, soft=5)
        a.pipe(f'M{s * 84} -2L{s * 98} 12', RATTAN, 5)
    return a


def blue_rice(y=10, leafy=True, c=BLUE_RICE):
    a = Food()
    rice(a, 0, y, 68, 66, c, 0.42, 4, 110)
    for t in range(0, 360, 72):
        leaf(a, -30, y - 54, 17, 13, t + 10, ('#C8B8FF', '#7A5AE0', '#3E2898'), False, False) if leafy else None
    if leafy:
        a.flat(el(-30, y - 54, 4), '#FFF4A0')
    return a


def ribbons():
    a = Food()
    chance = hsh(5)
    for i in range(17):
        x, y = chance.uniform(10, 66), chance.uniform(-60, -26)
        a.pipe(f'M{n(x - 24)} {n(y + 7)}Q{n(x - 4)} {n(y - 14)} {n(x + 24)} {n(y + 9)}', ('#FFF08A', '#FFC52E', '#DC8A12'), 7)
    return a


def pork():
    a = Food()
    for i, (x, y) in enumerate(((-70, 6), (-48, 15), (-25, 22), (0, 26), (26, 26))):
        a.slab(
            around(x, y - 8, [(-24, -14), (0, -22), (20, -14), (24, 8), (6, 20), (-18, 16)], 0.8, -14),
            9,
            ('#F0B07A', '#B8642E', '#6A2E18'),
            soft=6,
            inside=lambda x=x, y=y: a.line(f'M{x - 20} {y - 18}Q{x} {y - 28} {x + 20} {y - 16}', '#5A2414', 6, 0.8, 1),
        )
        a.gloss(x - 6, y - 18, 8, 2.6, -14, 0.5)
    return a


D.update(
    {
        'banana-leaf': leaf_boat(),
        'blue-rice': blue_rice(),
        'blue-rice-raw': blue_rice(24, False, ('#FFFFFF', '#DEE6FF', '#98A8DC')),
        'blue-rice-grill': blue_rice(24),
        'omelette-ribbons': ribbons(),
        'lemongrass-pork': pork(),
        'rice-heap': drawn(lambda a: rice(a, 0, 4, 74, 44, BLUE_RICE, 0.36, 5, 100, 0)),
    }
)


def cooker():
    a = Food()
    a.drop(2, -2, 96, 14, 0.4, 7)
    a.vol(tub(0, -116, 104, 92, 112, 32, 30), 'paint', edge=14, flat=0.6, highlight=[(-72, -70, 8, 30, 4, 0.5)])
    a.vol(ring(0, -116, 106, 34, 10, 7), 'trim', edge=5, rule='evenodd')
    a.hole(el(0, -115, 95, 27), 'steel', edge=9)
    plate = rr(-40, -58, 80, 42, 16)
    a.vol(plate, 'paper', edge=5)
    a.flat(el(-16, -37, 8), '#F0503A')
    a.flat(el(12, -37, 8), '#52B84A')
    for side in (-1, 1):
        a.vol(rr(side * 108 - 14, -92, 28, 18, 8), 'trim', edge=4)
    return a


def cooker_lid():
    a = Food()
    dome(a, 0, 10, 102, 56, 'steel', 0.32)
    a.vol(rr(-24, -62, 48, 20, 9), 'iron', edge=4)
    return a.flat(el(34, -26, 5), '#4A3F69')


def rice_pan():
    a = Food()
    a.drop(2, 118, 100, 13, 0.36, 6)
    a.vol(rr(-96, 56, 192, 62, 18), 'paint', edge=9)
    a.hole(rr(-46, 78, 92, 28, 12), 'iron', edge=6)
    knob(a, 70, 90, 10)
    knob(a, -70, 90, 10)
    a.pipe('M104 16L160 -6', TEAK, 16)
    a.vol(basin(0, 2, 112, 52, 48, 0.6), 'iron', edge=11, flat=0.7)
    a.vol(ring(0, 2, 114, 49, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, 3, 105, 42), 'iron', edge=9)


def slate():
    a = Food()
    a.drop(2, 42, 98, 14, 0.34, 5)
    a.vol(rr(-104, -36, 208, 84, 12), 'trim', edge=5)
    a.vol(rr(-99, -36, 198, 76, 9), SLATE, edge=6)
    for x, y in ((-70, -18), (-40, 26), (30, -22), (72, 18)):
        a.line(f'M{x} {y}l24 3', '#B8B2D8', 2.4, 0.5)
    return a


D.update(
    {
        'rice-cooker': cooker(),
        'cooker-lid': cooker_lid(),
        'rice-pan': rice_pan(),
        'slate': slate(),
        'supply-banana-leaf': filled(
            crate,
            188,
            lambda a, x, y, rx, ry: [
                banana_leaf(a, x + u, y + v, 132, 48, turn) for u, v, turn in ((-6, -16, -6), (8, -4, 5), (-4, 8, -3))
            ],
        ),
        'supply-omelette-ribbons': filled(
            bowl,
            184,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({n(x + u)} {n(y + v)})'), embed(a, D['omelette-ribbons'], 0, 0, 0.8), a.end())
                for u, v in ((-60, 30), (0, 28), (-30, 42))
            ],
            c=SLATE,
            h=0.42,
        ),
        'supply-lemongrass-pork': filled(
            board,
            196,
            lambda a, x, y, rx, ry: (
                embed(a, D['lemongrass-pork'], x + 10, y - 20, 0.8),
                embed(a, D['lemongrass-pork'], x + 20, y + 4, 0.8),
            ),
        ),
    }
)


# Sweet coconut soup, in a bowl of its own


def dots(a):
    for x in range(-76, 80, 19):
        a.flat(el(x, 22 - x * x / 420, 5), '#FFF2B0', 0.95)


MILK = ('#FFFFFF', '#FBF6F4', '#D0C4D6')
D['coconut-soup'] = dish_bowl(
    92, ('#8FE0E8', '#2E9CB8', '#155A7E'), fill=lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, MILK), pattern=dots
)
D['coconut-soup-raw'] = drawn(lambda a: liquid(a, 0, 0, 84, 34, ('#DCF6FF', '#94D4F0', '#4C9AC8')))
D['coconut-soup-grill'] = drawn(
    lambda a: (liquid(a, 0, 0, 86, 35, MILK), [leaf(a, x, y, 44, 14, turn, LEAF) for x, y, turn in ((-40, 8, -16), (0, 0, 18))])
)
D['rice-pearls'] = drawn(
    lambda a: [
        (a.cast(el(x, y, 14), 1, 3, 2, 0.3), bead(a, x, y, 15, 13.5, c))
        for x, y, c in (
            (-56, -28, ('#FFD0E4', '#FF7AB0', '#C83A7A')),
            (-34, -40, ('#D8F8A0', '#8AD048', '#458E2A')),
            (-30, -18, ('#FFE08A', '#FFAA2A', '#D0701A')),
            (-8, -8, ('#D8B8FF', '#9A5AE0', '#5A2E98')),
            (-56, -10, ('#D8F8A0', '#8AD048', '#458E2A')),
            (-10, -34, ('#FFD0E4', '#FF7AB0', '#C83A7A')),
            (-32, -2, ('#D8B8FF', '#9A5AE0', '#5A2E98')),
        )
    ]
)
D['sweet-egg'] = drawn(
    lambda a: (
        piece(a, blob([(6, -24), (22, -44), (50, -46), (74, -32), (72, -12), (48, -2), (20, -6)]), ('#FFFFFF', '#FFFAF0', '#DCC8B8'), 6),
        a.clay(el(44, -27, 18, 15), 'yolk', soft=7).gloss(38, -33, 6, 3),
    )
)


def casserole():
    a = Food()
    a.drop(2, 124, 108, 14, 0.36, 7)
    a.vol(rr(-98, 76, 196, 50, 18), 'paint', edge=9)
    a.hole(rr(-46, 88, 92, 26, 12), 'iron', edge=6)
    for side in (-1, 1):
        a.vol(rr(side * 118 - 20, 16, 40, 20, 9), SLATE, edge=5)
    a.vol(tub(0, 0, 110, 92, 84, 44, 26), ('#FFFFFF', '#F0E8F4', '#B8A4CC'), edge=12, flat=0.7, highlight=[(-78, 40, 7, 24, 4, 0.8)])
    for x in range(-84, 90, 42):
        for t in range(0, 360, 72):
            leaf(a, x, 56 - x * x / 700, 12, 9, t, ('#C8B8FF', '#7A5AE0', '#3E2898'), False, False)
    a.vol(ring(0, 0, 112, 46, 10, 8), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 102, 38), 'steel', edge=9)
    return a


D.update(
    {
        'casserole': casserole(),
        'milk-bubbles': bubbles(80, 27, ('#FFFFFF', '#FFFFFF', '#D8CCE0'), 16),
        'coaster': drawn(
            lambda a: (a.drop(2, 54, 76, 11, 0.3, 4), a.vol(el(0, 46, 82, 25), 'trim', edge=5), a.vol(el(0, 42, 76, 21), RATTAN, edge=4))
        ),
        'supply-rice-pearls': filled(
            bowl,
            186,
            lambda a, x, y, rx, ry: [
                bead(
                    a,
                    u,
                    v - 8,
                    13,
                    12,
                    (
                        ('#FFD0E4', '#FF7AB0', '#C83A7A'),
                        ('#D8F8A0', '#8AD048', '#458E2A'),
                        ('#FFE08A', '#FFAA2A', '#D0701A'),
                        ('#D8B8FF', '#9A5AE0', '#5A2E98'),
                    )[i * 7 % 4],
                )
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.84, ry * 0.8, 30, 3))
            ],
            c='paint',
            h=0.42,
        ),
        'supply-sweet-egg': filled(
            basket,
            182,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 19, 23), 1, 4, 3, 0.35),
                    a.clay(el(x + u, y + v, 20, 24), ('#FFF6E4', '#F2D2AA', '#C08E60'), soft=8).gloss(x + u - 6, y + v - 10, 5, 5),
                )
                for u, v in ((-38, -8), (0, -14), (38, -8), (-20, 8), (20, 8))
            ],
        ),
    }
)


# Milk tea with pearls, in a tall glass

GLASS = 'M-34 -132H34L28 -10Q27 0 16 0H-16Q-27 0 -28 -10Z'
PEARL = ('#8A6258', '#3E2630', '#1E1220')


def tea_top():
    a = Food()
    a.pipe('M10 -112L26 -168', ('#FFB0D0', '#F05A98', '#A82E6A'), 11)
    for x, y in ((-16, -13), (2, -11), (18, -14), (-8, -27), (10, -27), (-20, -31), (21, -32)):
        bead(a, x, y, 7.5, 7.5, PEARL)
    a.clay(
        blob([(-34, -118), (-26, -134), (-8, -130), (2, -142), (18, -132), (32, -134), (34, -116), (10, -106), (-16, -108)]), CREAM, soft=7
    )
    specks(a, 0, -124, 24, 8, 9, '#9C5A34', 2.4)
    return a


def tea_bar():
    a = Food(620, 800)
    a.drop(3, -4, 158, 18, 0.36, 8)
    a.vol(rr(-166, -62, 332, 58, 22), 'trim', edge=8)
    a.hole(rr(-152, -54, 304, 32, 13), 'steel', edge=6, opacity=0.3)
    a.vol(rr(-146, -268, 292, 214, 34), 'paint', edge=13)
    a.hole(rr(-112, -214, 224, 154, 40), SLATE, edge=12)
    for x in (-100, 0, 100):
        a.vol(rr(x - 10, -222, 20, 34, 7), BRASS, edge=4)
    for i, (x, c) in enumerate(((-92, 'milk-tea'), (92, ('#C8A8F0', '#8E5AC8', '#552E8A')))):
        jar_ = puff(x - 46, -392, 92, 120, 22, 2)
        a.cast(jar_, 1, 5, 4, 0.35)
        a.clay(jar_, c, soft=12, inside=lambda x=x: [bead(a, x + u, -286 - abs(u) % 7, 8, 8, PEARL) for u in range(-34, 36, 15)])
        glass(a, jar_, 6, 0.05, highlight=[streak(x - 34, -384, 10, 84)])
        a.vol(rr(x - 50, -408, 100, 24, 11), 'trim', edge=5)
        a.ball(x, -414, 11, 'honey')
    a.vol(rr(-158, -286, 316, 26, 12), 'trim', edge=6)
    return a


def shaker():
    a = Food()
    a.vol(poly([(-25, -70), (25, -70), (19, 0), (-19, 0)], 8), BRASS, edge=8, flat=0.7)
    a.vol(poly([(-25, -72), (25, -72), (13, -98), (-13, -98)], 7), BRASS, edge=5)
    return a.vol(rr(-9, -110, 18, 16, 5), BRASS, edge=3)


D.update(
    {
        'tea-bar': tea_bar(),
        'shaker': shaker(),
        'tea-top': tea_top(),
        'tall-glass': drawn(lambda a: a.drop(2, -1, 32, 8, 0.34, 4).flat(GLASS, '#EEF2FC', 0.8).flat(el(0, -132, 34, 6), '#B8C4E8', 0.8)),
        'tall-glass-filling': drawn(
            lambda a: a.clay(
                'M-31 -118H31L25 -14Q24 -5 15 -5H-15Q-24 -5 -25 -14Z',
                'fill',
                soft=10,
                rim=0.05,
                inside=lambda: a.flat(rr(-40, -124, 80, 34, 4), '#FFF6E8', 0.75, 9),
            )
        ),
        'tall-glass-front': drawn(lambda a: (glass(a, GLASS, 5, 0.05), a.shine('M-24 -112L-19 -40', 4, 0.85))),
    }
)


# The city below, as the sun goes down

GLOW = Light(tint='#F0B4DC', haze='#C0508E', far=0.1, lamps=True)
FAR_GLOW = Light(tint='#E8A0D0', haze='#F07C9A', far=0.5, lamps=True)


def skyline(sun, far, near, river):
    def draw(a):
        a.flat(el(*sun, 130), '#FFE08A', 0.5, 30)
        a.flat(el(*sun, 62), '#FFF3B8', 1, 1)
        for x, y, w in ((-250, -124, 110), (-40, -146, 150), (220, -104, 120), (90, -70, 90)):
            a.flat(el(x, y, w, 8), '#FFB0B0', 0.7, 4)
        sights(a, *far, light=FAR_GLOW)
        a.flat(rr(-340, 92, 680, 110, 0), a.lin([(0, '#FFB27A'), (0.4, '#E0649A'), (1, '#6A3EA4')], 0, 0, 0, 1))
        for i, (u, y, w) in enumerate(
            (
                (-34, 104, 68),
                (-48, 118, 96),
                (-26, 132, 52),
                (-40, 146, 80),
                (-250, 126, 60),
                (170, 134, 70),
                (-170, 158, 80),
                (230, 112, 50),
            )
        ):
            a.line(f'M{(sun[0] if i < 4 else 0) + u} {y}h{w}', '#FFF0B8', 5, 0.8 if i < 4 else 0.45)
        sights(a, *near, light=GLOW)
        sights(a, *river, light=GLOW)

    return view(('#5A4AB8', '#E8689A', '#FFC06A'), draw, SLATE)


D['sunset-1'] = skyline(
    (64, 30),
    [(f'map/house-tower-{i % 3 + 1}', x, 98, w) for i, (x, w) in enumerate(((-130, 84), (-64, 66), (-16, 56), (148, 60), (190, 90)))],
    (('map/house-tower-2', -290, 108, 124), ('map/house-tower-1', -200, 108, 104), ('landmark/bangkok', 240, 112, 196)),
    (('map/boat-junk', -70, 156, 110), ('map/tree-palm', -300, 198, 130), ('~map/tree-palm-lean', 300, 198, 110)),
)
D['sunset-2'] = skyline(
    (-60, 26),
    [(f'map/house-tower-{i % 3 + 1}', x, 98, w) for i, (x, w) in enumerate(((-150, 70), (30, 60), (84, 88), (140, 64)))],
    (('landmark/bangkok', -232, 112, 200), ('map/house-tower-3', 200, 108, 110), ('map/house-tower-1', 288, 108, 130)),
    (('map/boat-row', 90, 152, 90), ('map/tree-palm-lean', -300, 198, 110), ('~map/tree-palm', 296, 198, 130)),
)

ORCHID = ('#FFD2F0', '#F07AC8', '#A83A8A')


def light(a, x, k):
    """A candle in a glass bowl, with orchids around its foot."""
    a.group(f'translate({x} 0) scale({k})')
    a.flat(el(0, -46, 54, 46), '#FFE07A', 0.4, 12)
    a.vol(basin(0, -44, 36, 42, 11, 0.5), ('#FFF0C8', '#FFC878', '#D8803A'), edge=7)
    a.vol(el(0, -44, 36, 11), BRASS, edge=4)
    a.flat('M-9 -44Q-14 -64 0 -86Q14 -64 9 -44Z', '#FF9A2E')
    a.flat(el(0, -54, 4, 10), '#FFF6C0')
    for u in (-46, 46):
        for turn in range(0, 360, 72):
            leaf(a, u, -12, 17, 13, turn, ORCHID, False, False)
        a.flat(el(u, -12, 4), '#FFF08A')
    a.end()


D['lights'] = drawn(lambda a: (a.drop(2, -2, 250, 10, 0.3, 5), light(a, -170, 0.86), light(a, 0, 1), light(a, 170, 0.86)), 640, 420)
D['table-end'] = table_end('globe -62 bangkok', 'lantern 62')

save_restaurant('032-sunset', D, sys.argv[1:])
