"""The corner diner: burgers off the griddle, pancakes with maple syrup, breakfast bowls, coffee in paper cups."""

import sys

from clay.food import Food, move, save_restaurant
from clay.outlines import blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.bowls import dish_bowl, view
from food.cookshop import drawn, filled
from food.keepsakes import table_end
from food.new_york import (
    BRASS,
    CAB,
    CHROME,
    CREAM,
    NAVY,
    OAK,
    PORCELAIN,
    TEAL,
    cab,
    dome_glass,
    house,
    meander,
    on_top,
    stand,
    tall_tower,
    tank,
    windows,
)
from food.pantry import P
from food.shapes import (
    block,
    blueberry,
    cake,
    can2,
    cherry,
    cube,
    disc,
    dome,
    frill,
    grains,
    pour,
    round_,
    scatter,
    slice_,
    specks,
    strawberry,
    wave,
)
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, liquid, pot, whisk, within
from kitchen.parts import glass

TOMATO = ('#FF9A84', '#EE3E32', '#A01A28')
GOLDEN = ('#FFD88E', '#EBA04A', '#A85E22')
BATTER = ('#FFFDEE', '#FFF0C0', '#E0BE7E')
MAPLE = ('#F8B45A', '#C4681C', '#6E300C')
OATS = ('#FFF3D6', '#EBCB98', '#B88A58')
YOGURT = ('#FFFFFF', '#FFF9F0', '#DCCFD8')
RAW = ('#FF9C92', '#DE5A5E', '#982C42')
CHEDDAR = ('#FFE27A', '#FFB428', '#D97C14')
D = {}


# Burgers


def patty(a, y, face, edge):
    disc(
        a,
        0,
        y + 2,
        74,
        17,
        face,
        edge,
        wob=0.035,
        seed=4,
        inside=lambda: (
            a.flat(el(-18, y - 26, 36, 15), face[0], 0.5, 8),
            specks(a, 0, y - 15, 62, 32, 34, edge[2], 4, 2, 0.4),
            specks(a, -10, y - 22, 44, 18, 14, face[0], 3.4, 7, 0.7),
        ),
    )


def rashers(a, y, colour, k=1):
    a.group(f'translate(0 {y}) scale({k})')
    wave(a, 6, -14, 172, 24, colour, turn=-7)
    wave(a, -6, 12, 176, 25, colour, turn=-4)
    a.end()


def open_bun(a):
    embed(a, P['bun-bottom'])
    [
        frill(a, x, y, 40, 20, ('#C8F284', '#74C644', '#2F7C34'), i + 2, 9, t)
        for i, (x, y, t) in enumerate(((-46, -4, -8), (46, -4, 10), (0, 12, 0)))
    ]
    for x, y in ((-26, -16), (26, -14)):
        slice_(a, x, y, 36, 'tomato', ('#FF9A80', '#F05040', '#B82430'), 'tomato', 0.56, 6)


def cheddar(a):
    """Its corners hang down below the bacon."""
    p = [(-88, -50), (-76, -28), (-50, 18), (-24, -14), (6, 28), (34, -12), (60, 14), (80, -30), (88, -50), (40, -76), (-40, -76)]
    d = poly(p, 9)
    a.cast(d, 2, 6, 4, 0.4)
    a.clay(poly(move(p, 1, 5), 9), CHEDDAR, soft=3)
    a.clay(d, CHEDDAR, soft=8, shade=0.5)
    for x, y, q in ((-50, 0, 4), (6, 8, 5), (60, -4, 4)):
        a.gloss(x - 5, y - 6, q, q * 1.8, 20, 0.6)


D.update(
    {
        'burger-bun': drawn(open_bun),
        'burger-bun-front': on_top('bun-top', -68, 1.02),
        'beef-patty': drawn(lambda a: patty(a, -24, ('#CB8A5C', '#93523A', '#542822'), ('#A8663F', '#6E382A', '#3D1B20'))),
        'beef-patty-grill': drawn(lambda a: patty(a, 14, ('#CB8A5C', '#93523A', '#542822'), ('#A8663F', '#6E382A', '#3D1B20'))),
        'beef-patty-raw': drawn(lambda a: patty(a, 14, RAW, RAW)),
        'bacon': drawn(lambda a: rashers(a, -36, 'bacon')),
        'bacon-grill': drawn(lambda a: rashers(a, 0, 'bacon', 0.94)),
        'bacon-raw': drawn(lambda a: rashers(a, 0, ('#FFC4BC', '#F4929A', '#C8586E'), 0.94)),
        'cheddar': drawn(cheddar),
    }
)


# Pancakes


def pancake(a, y, r=78, c=GOLDEN, edge=BATTER):
    disc(
        a,
        0,
        y,
        r,
        12,
        c,
        edge,
        soft=9,
        inside=lambda: (
            a.line(el(0, y - 12, r * 0.86, r * 0.47), '#FFE9B0', 6, 0.55, 2),
            a.flat(el(-20, y - 22, 30, 12), '#FFE9B0', 0.4, 6),
        ),
    )


def syrup(a):
    pour(
        a,
        [
            (-62, -42),
            (-44, -62),
            (0, -70),
            (44, -62),
            (64, -42),
            (58, -24),
            (52, -2),
            (42, -4),
            (34, -18),
            (18, -12),
            (10, 16),
            (-2, 16),
            (-8, -10),
            (-26, -14),
            (-34, 4),
            (-44, 4),
            (-52, -20),
        ],
        MAPLE,
        8,
    )
    block(a, 2, -40, 34, 12, 'butter', 'butter', 12)


def berries(a, spots, r=11):
    [(a.flat(el(x + 2, y + r * 0.8, r, r * 0.5), SHADE, 0.3, 2), blueberry(a, x, y, r)) for x, y in spots]


def strawberries(a, spots):
    [(a.flat(el(x + 2, y + 14, 15, 7), SHADE, 0.3, 2), strawberry(a, x, y, 16, t)) for x, y, t in spots]


D.update(
    {
        'pancakes': drawn(lambda a: [pancake(a, 10 - i * 15, 80 - i) for i in range(3)]),
        'pancakes-grill': drawn(lambda a: pancake(a, 14)),
        'pancakes-raw': drawn(
            lambda a: a.slab(
                round_(0, 4, 74, 38, 0.05, 3),
                6,
                BATTER,
                soft=9,
                inside=lambda: [a.line(el(x, y, 5, 3), '#DDB878', 2, 0.8) for x, y in scatter(0, 4, 54, 24, 12, 4)],
            )
        ),
        'maple-syrup': drawn(syrup),
        'blueberries': drawn(lambda a: berries(a, ((-52, -52), (-34, -62), (-36, -44), (-56, -36), (-16, -66), (-22, -52)))),
        'strawberries': drawn(lambda a: strawberries(a, ((30, -66, -16), (54, -52, 20), (36, -42, 4)))),
        'syrup-jug': drawn(
            lambda a: (
                a.group('rotate(-72)'),
                a.pipe('M20 -38C50 -44 50 -4 18 -10', 'trim', 9),
                a.clay(rr(-26, -50, 50, 60, 16), MAPLE, soft=10),
                a.clay(rr(-22, -64, 40, 20, 6), CHROME, soft=5),
                a.gloss(-14, -26, 4, 16, 4, 0.8),
                a.end(),
            )
        ),
        'syrup-stream': drawn(
            lambda a: (
                a.line('M0 0C2 24 -3 52 0 84', MAPLE[2], 10),
                a.line('M0 0C2 24 -3 52 0 84', MAPLE[1], 7),
                a.line('M-2 2C0 24 -5 52 -2 80', MAPLE[0], 2.6),
            )
        ),
    }
)


# Breakfast bowls


def fruits(a, x, y, rx, ry, count=15, size=19, seed=2):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, seed)):
        if i % 4 == 0:
            blueberry(a, u, v - 4, size * 0.5)
        else:
            cube(a, u, v, size, ('mango', 'kiwi', ('#FF9A8E', '#EE3A4C', '#A8183C'))[i % 3], i * 37)
    return a


def bowl_of(colour, fill, band):
    return dish_bowl(
        84, colour, fill=fill, pattern=lambda a: (a.line('M-90 8Q0 50 90 8', band, 7, 0.9), a.line('M-84 22Q0 60 84 22', band, 3, 0.7))
    )


def flakes(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, OATS, swirl=False)
    grains(a, scatter(x, y + 2, rx * 0.86, ry * 0.8, 44, 3), ('#FFF9E6', '#F0D4A4', '#B88A58'), 7)


D.update(
    {
        'yogurt': bowl_of(NAVY, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, YOGURT), '#FFFFFF'),
        'oatmeal': bowl_of(CAB, flakes, '#FFFFFF'),
        'fruit-mix': drawn(lambda a: fruits(a, 0, -30, 50, 20)),
        'fruit-spoon': drawn(
            lambda a: (a.pipe('M16 -12L70 -78', CHROME, 9), a.vol(el(0, 0, 34, 18), CHROME, edge=5), fruits(a, 0, -8, 24, 9, 7, 17))
        ),
        'fruit-falling': drawn(lambda a: fruits(a, 0, 0, 24, 28, 8, 17, 5)),
    }
)


# Machines


def griddle():
    a = Food()
    a.drop(2, 120, 92, 12, 0.38, 6)
    for x in (-72, 54):
        a.vol(rr(x, 98, 20, 22, 6), 'iron', edge=4)
    a.vol(rr(-94, 18, 188, 90, 16), 'paint', edge=10, flat=0.5)
    a.vol(rr(-80, 52, 160, 44, 10), CHROME, edge=5)
    for x in (-44, 0, 44):
        a.vol(el(x, 74, 13), 'iron', edge=4)
        a.line(f'M{x} 66V74', '#FFFFFF', 3.4)
    a.vol(rr(-97, -60, 194, 106, 18), 'trim', edge=8, flat=0.5)
    plate = rr(-86, -50, 172, 86, 12)
    a.hole(plate, ('#8A8298', '#544C66', '#2A2238'), edge=9)
    a.shine('M-74 -30Q-40 -42 10 -42', 5, 0.3)
    return a


def griddle_shut():
    a = griddle()
    lid = rr(-86, -54, 172, 92, 16)
    a.cast(lid, 2, 6, 5, 0.4)
    a.vol(lid, CHROME, edge=13, flat=0.6, highlight=[(-40, -36, 22, 6, -12, 0.7)])
    lock(a, 0, -12, 0.9)
    return a


def hot_round():
    """An electric pan on a pastel foot."""
    a = Food()
    a.drop(2, 108, 86, 12, 0.38, 6)
    a.vol(tub(0, 30, 82, 90, 66, 26, 18), TEAL, edge=10, flat=0.6, highlight=[(-66, 66, 5, 16, 6, 0.6)])
    a.vol(rr(-34, 66, 68, 30, 12), CREAM, edge=5)
    a.vol(el(-14, 81, 9), 'leaf', edge=3)
    a.vol(el(14, 81, 9), 'trim', edge=3)
    for s in (-1, 1):
        a.pipe(f'M{s * 86} 4C{s * 108} 0 {s * 108} 26 {s * 84} 24', 'iron', 12)
    a.vol(can2(0, 2, 94, 44, 16), 'trim', edge=7, flat=0.6)
    a.vol(el(0, 0, 94, 45), 'trim', edge=5)
    return a.hole(el(0, 1, 85, 38), ('#7E7690', '#4C4460', '#241C34'), edge=8)


def hot_shut():
    a = hot_round()
    dome(a, 0, 2, 88, 56, CHROME, 0.42, shadow=0)
    a.vol(rr(-16, -66, 32, 16, 7), 'iron', edge=4)
    lock(a, 0, -16, 0.84)
    return a


def maker():
    """A filter machine for one cup; the cup stands at (0, 0)."""
    a = Food(420, 700)
    a.drop(2, 14, 62, 10, 0.38, 6)
    a.vol(rr(-56, -210, 112, 214, 18), 'paint', edge=9, flat=0.5)
    a.hole(rr(-45, -128, 90, 120, 12), ('#8A7C96', '#54465E', '#2A2034'), edge=8)
    a.vol(rr(-60, -12, 120, 28, 10), 'trim', edge=6)
    a.vol(el(0, -6, 44, 9), 'iron', edge=3)
    a.vol(rr(-62, -232, 124, 92, 20), 'paint', edge=9, flat=0.5)
    a.vol(rr(-50, -220, 100, 44, 12), CREAM, edge=5)
    a.line(el(-18, -198, 13), '#2A2438', 4)
    a.line('M-18 -198l6 -7', '#EE3E32', 3.4)
    a.vol(rr(-20, -148, 40, 20, 7), CHROME, edge=4)
    return a.vol(rr(-66, -240, 132, 18, 8), 'trim', edge=5)


def plate_rim():
    a = Food()
    a.drop(2, 46, 88, 12, 0.34, 5)
    a.vol(el(0, 18, 96, 42), 'trim', edge=5)
    a.vol(el(0, 13, 92, 39), PORCELAIN, edge=7)
    for r, w in ((0.9, 5), (0.8, 2.4)):
        a.line(el(0, 13, 92 * r, 39 * r), TEAL[1], w, 0.95)
    return a.hole(el(0, 14, 62, 24), PORCELAIN, edge=5, opacity=0.3)


def basket_():
    """A plastic basket with checked paper."""
    a = Food()
    a.drop(2, 54, 88, 12, 0.34, 5)
    a.vol(
        tub(0, 8, 98, 80, 38, 38, 14),
        TOMATO,
        edge=8,
        flat=0.6,
        inner=lambda a: [a.flat(rr(x, 36, 9, 18, 4), TOMATO[2], 0.6) for x in range(-80, 80, 17)],
    )
    a.vol(el(0, 8, 100, 40), 'trim', edge=4)
    a.hole(el(0, 9, 91, 34), TOMATO, edge=6)
    paper = blob(
        [(-88, 4), (-66, -22), (-30, -16), (0, -32), (32, -16), (68, -22), (90, 4), (70, 28), (34, 22), (0, 42), (-36, 22), (-70, 28)]
    )
    a.cast(paper, 1, 4, 3, 0.3)
    a.vol(paper, 'paper', edge=4)
    within(
        a,
        paper,
        lambda: [
            a.flat(rr(x, y, 13, 8, 0), TOMATO[1], 0.62) for j, y in enumerate(range(-34, 44, 8)) for x in range(-96 + j % 2 * 13, 96, 26)
        ],
    )
    return a


D.update(
    {
        'griddle': griddle(),
        'griddle-shut': griddle_shut(),
        'griddle-glow': drawn(
            lambda a: (a.flat(rr(-80, -44, 160, 74, 12), '#FF7A2E', 0.42, 7), a.flat(el(0, -8, 54, 22), '#FFC04E', 0.4, 9))
        ),
        'hot-pan': hot_round(),
        'hot-pan-shut': hot_shut(),
        'pan-glow': drawn(lambda a: (a.line(el(0, 1, 78, 33), '#FF8A3A', 8, 0.75, 3), a.line(el(0, 1, 50, 20), '#FFB04E', 6, 0.6, 3))),
        'burger-basket': basket_(),
        'blue-plate': plate_rim(),
        'bowl-mat': drawn(
            lambda a: (
                a.drop(2, 50, 84, 11, 0.26, 4),
                a.vol(el(0, 40, 92, 30), 'trim', edge=4),
                a.vol(el(0, 37, 88, 27), CREAM, edge=5),
                a.line(el(0, 37, 72, 21), TOMATO[1], 5, 0.9),
            )
        ),
        'coffee-maker': maker(),
        'maker-lamp': drawn(lambda a: (a.flat(el(22, -198, 16), '#FF6A3A', 0.5, 6), a.flat(el(22, -198, 8), '#FFD23A'))),
    }
)


# What the player taps


def fruit_jar():
    """A big glass jar of cut fruit."""
    a = Food(520, 620)
    a.drop(2, -4, 92, 15, 0.38, 6)
    body = tub(0, -128, 88, 80, 118, 30, 26)
    a.flat(body, '#DDF3FB', 0.8)
    within(a, body, lambda: fruits(a, 0, -58, 92, 70, 90, 25, 6))
    glass(a, body, 8, 0.06, highlight=['M-72 -96h12v66h-9Z'])
    a.vol(ring(0, -128, 90, 32, 9, 7), 'trim', edge=4, rule='evenodd')
    fruits(a, 0, -128, 70, 20, 20, 24, 3)
    a.pipe('M30 -130L70 -214', CHROME, 10)
    a.ball(72, -218, 9, 'trim')
    label = rr(-36, -82, 72, 44, 14)
    a.vol(label, 'paper', edge=4)
    strawberry(a, -12, -60, 13)
    blueberry(a, 14, -58, 10)
    return a


def jug():
    a = Food()
    a.drop(2, -2, 52, 10, 0.38, 5)
    a.pipe('M36 -96C84 -100 82 -34 38 -40', 'trim', 12)
    body = 'M-24 -138H24V-118C24 -104 52 -98 52 -72V-16Q52 0 34 0H-34Q-52 0 -52 -16V-72C-52 -98 -24 -104 -24 -118Z'
    a.cast(body, 2, 5, 4, 0.3)
    a.clay(body, MAPLE, soft=14, light=0.6)
    a.clay(rr(-28, -158, 56, 26, 8), 'trim', soft=5)
    a.vol(rr(-36, -76, 72, 52, 12), 'paper', edge=4)
    star = [
        (0, -26),
        (6, -13),
        (15, -18),
        (13, -4),
        (24, -2),
        (15, 8),
        (17, 15),
        (3, 12),
        (2, 22),
        (-2, 22),
        (-3, 12),
        (-17, 15),
        (-15, 8),
        (-24, -2),
        (-13, -4),
        (-15, -18),
        (-6, -13),
    ]
    a.flat(poly([(x * 0.9, y * 0.9 - 49) for x, y in star], 1.5), '#E8442A')
    a.gloss(-34, -90, 5, 14, 14, 0.8)
    return a


def tub_of(colour, fill, label):
    return filled(pot, 172, fill, c=colour)


D.update(
    {
        'supply-burger-bun': filled(
            basket, 172, lambda a, x, y, rx, ry: [embed(a, P['bun-top'], x + u, y + v, 0.46) for u, v in ((-32, -8), (32, -8), (0, 10))]
        ),
        'supply-beef-patty': filled(
            board,
            168,
            lambda a, x, y, rx, ry: [
                (a.group(f'translate({x + u} {y + v}) scale(.5)'), patty(a, 0, RAW, RAW), a.end())
                for u, v in ((-28, -10), (28, -12), (2, 8))
            ],
        ),
        'supply-bacon': filled(
            chest,
            166,
            lambda a, x, y, rx, ry: [
                wave(a, x, y + v, 116, 19, ('#FFC4BC', '#F4929A', '#C8586E'), turn=t, amp=5) for v, t in ((-18, -4), (-2, 2), (14, -2))
            ],
            ice=False,
        ),
        'supply-cheddar': filled(
            board,
            168,
            lambda a, x, y, rx, ry: (
                block(a, x - 20, y + 10, 70, 36, 'cheese', 'cheese', -6),
                [block(a, x + 38, y + 14 - i * 7, 48, 5, 'cheese', 'cheese', 8) for i in range(4)],
            ),
        ),
        'supply-pancakes': filled(
            bowl,
            158,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, BATTER),
                a.group(f'translate({x + 10} {y + 6}) scale(.62)'),
                whisk(a),
                a.end(),
            ),
            c=TEAL,
            h=0.44,
        ),
        'supply-maple-syrup': jug(),
        'supply-yogurt': filled(
            pot,
            176,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, YOGURT), a.pipe(f'M{x + 14} {y + 2}L{x + 50} {y - 54}', OAK, 10)),
            c=NAVY,
        ),
        'supply-oatmeal': filled(
            crate,
            170,
            lambda a, x, y, rx, ry: (
                a.clay(el(x, y - 2, rx * 0.98, ry), OATS, soft=6),
                grains(a, scatter(x, y - 6, rx * 0.9, ry * 0.84, 80, 3), ('#FFF9E6', '#F0D4A4', '#B88A58'), 8),
                a.pipe(f'M{x + 20} {y - 8}L{x + 58} {y - 52}', OAK, 11),
            ),
        ),
        'supply-fruit-mix': fruit_jar(),
    }
)


# Coffee in the blue paper cup

CUP = 'M-36 -96L-27 -6Q-26 0 -19 0H19Q26 0 27 -6L36 -96Z'
D.update(
    {
        'paper-cup': drawn(
            lambda a: (
                a.drop(2, -1, 34, 8, 0.34, 4),
                a.vol(
                    CUP,
                    NAVY,
                    edge=7,
                    flat=0.7,
                    inner=lambda a: (
                        a.flat(rr(-40, -86, 80, 17, 0), '#FFFFFF'),
                        meander(a, -36, -83, 74, 11, BRASS[1], 5, 3.2),
                        a.flat(rr(-40, -22, 80, 12, 0), '#FFFFFF'),
                        a.flat(rr(-40, -18, 80, 4, 0), BRASS[1]),
                        a.flat(el(0, -46, 14, 15), '#FFFFFF'),
                        a.flat('M-7 -50H7V-44Q6 -37 0 -37Q-6 -37 -7 -44Z', BRASS[2]),
                        a.line('M-3 -54q3 -3 0 -5M3 -54q3 -3 0 -5', BRASS[2], 1.8),
                    ),
                    highlight=[(-26, -56, 3, 12, 4, 0.5)],
                ),
                a.vol(el(0, -96, 38, 11), PORCELAIN, edge=3),
                a.hole(el(0, -95, 32, 8), PORCELAIN, edge=4, opacity=0.6),
            )
        ),
        'paper-cup-filling': drawn(lambda a: a.clay(el(0, -94, 31, 7.6), 'fill', soft=3)),
        'coffee-foam': drawn(
            lambda a: (
                a.clay(el(0, -96, 31, 8.4), ('#D89A66', '#8E5430', '#4E2814'), soft=3),
                a.line('M-14 -96Q-4 -102 8 -97T18 -95', '#FFE6C0', 3, 0.9),
            )
        ),
    }
)


# The avenue


def avenue(a):
    a.flat(el(0, -40, 90, 70), '#FFF6C0', 0.8, 16)
    tall_tower(a, 0, 130, 250, ('#C0B4DC', '#9C8EC4'), '#FFF3C0')
    for s in (-1, 1):
        for x, h, c in ((112, 170, '#B8A0CC'), (190, 240, '#A884B4'), (272, 290, '#8E6AA0')):
            u = x if s > 0 else -x - 84
            a.flat(rr(u, 130 - h, 84, h + 60, 3), c)
            windows(a, u, 130 - h, 84, h, '#FFE9A0', (u, h), 0.6, 9, 17, 20)
        tank(a, s * 154, -40, 1.3)
    a.flat('M-60 100H60L330 200H-330Z', '#6E6688')
    a.line('M0 104V200', '#FFE08A', 7, 0.9)
    a.flat('M-60 100L-330 176V200H-330Z', '#D8CCE0')
    a.flat('M60 100L330 176V200Z', '#D8CCE0')
    cab(a, -112, 156, 0.82)
    cab(a, 130, 164, 0.92, True)


def corner(a):
    for x, w, h, c, s, shop in (
        (-340, 150, 300, '#C8654A', '#7E2E2C', '#EE3E32'),
        (-186, 130, 250, '#E0A070', '#9A5438', '#1FB0AE'),
        (-52, 150, 320, '#A8483E', '#641E26', '#FFC61E'),
        (102, 120, 260, '#D88A5E', '#8A4630', '#EE3E32'),
        (226, 130, 300, '#B85A48', '#702830', '#2F4C9C'),
    ):
        house(a, x, 146, w, h, c, s, 4, 3, shop)
    a.flat(rr(-340, 146, 680, 60, 0), '#D8CCE0')
    a.flat(rr(-340, 168, 680, 40, 0), '#6E6688')
    cab(a, 40, 160, 0.8)
    a.vol(rr(-236, 128, 16, 34, 5), TOMATO, edge=4)
    a.vol(el(-228, 126, 11, 8), TOMATO, edge=3)
    a.flat(el(-243, 144, 5), TOMATO[2])


def neon():
    """A steaming cup of neon tubes."""
    a = Food(420, 640)
    a.flat(el(0, 0, 96, 96), '#FFB04E', 0.3, 22)
    a.vol(rr(-78, -84, 156, 168, 34), ('#5A4A70', '#2E2444', '#171024'), edge=8)
    for c, w, o in (('#FF4A5E', 13, 0.4), ('#FF8A94', 6, 1)):
        a.line('M-40 -6H32V20Q30 46 6 46H-14Q-38 46 -40 20ZM32 4Q58 2 56 18Q54 32 30 30', c, w, o, 5 if o < 1 else 0)
    for c, w, o in (('#3AE0E8', 12, 0.4), ('#B0FBFF', 5, 1)):
        a.line('M-24 -22q-10 -12 0 -22t0 -20M0 -22q-10 -12 0 -22t0 -20M24 -22q-10 -12 0 -22t0 -20', c, w, o, 5 if o < 1 else 0)
    return a


def pie_bell():
    a = Food(520, 560)
    stand(a, 190, y=-58)
    cake(a, 0, -54, 68, [('bun', 22)], ('#FFC98A', '#E8853A', '#A84A1A'), 0.34)
    [cherry(a, x, y, 9, stem=False) for x, y in scatter(0, -78, 50, 14, 12, 3)]
    for i in range(-2, 3):
        a.line(f'M{i * 22 - 14} -94L{i * 22 + 14} -60', '#FFD898', 6)
    dome_glass(a, 0, -52, 84, 108)
    return a


DAY = ('#7CC4F4', '#C4E6F8', '#FFF0C8')
D.update({'avenue': view(DAY, avenue, CHROME), 'corner': view(DAY, corner, CHROME), 'neon': neon(), 'pie-bell': pie_bell()})
D['table-end'] = table_end('radio -80', 'mills 52')

save_restaurant('058-corner-diner', D, sys.argv[1:])
