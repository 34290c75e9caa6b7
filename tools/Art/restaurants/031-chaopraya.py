"""The restaurant on the river: crab in its pot, fried rice in a pineapple, crisp pancakes, young coconuts."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.bowls import view
from food.cookshop import CHINA, GREENS, bubbles, drawn, filled, flames, piece, wants
from food.shapes import bead, capsule, cube, disc, dome, hsh, leaf, pour, prawn, rice, scatter, specks, swirl
from food.siam import CHILLI, CLAY, CREAM, LIME, RATTAN, TEAK, banana_leaf, lime_wedge
from food.station import S2, lock, sheet
from food.ware import basket, bowl, chest, crate, embed, ground, liquid, pot, sights, within
from kitchen.parts import glass, streak

SHELL, LIVE = ('#FFA06A', '#F0502A', '#A3201E'), ('#8FD8C8', '#3E94A4', '#225074')
CURRY = ('#FFF08A', '#F8BE1E', '#C47A10')
PEPPER = ('#FF9A6A', '#F03A1E', '#A81A14')
RICE = ('#FFF3A0', '#F9C43A', '#CC861A')
CRISP = ('#FFE6A0', '#EDAE4C', '#A8662A')
BATTER = ('#FFFBE6', '#F9E8B8', '#D8B878')
THREADS = ('#FFE45A', '#FFB400', '#D87A00')
SHRIMP = ('#FFB27A', '#F4692E', '#B8361E')
HUSK = ('#D6F08C', '#86C048', '#3E7E34')
TURQUOISE = ('#9AF0E0', '#28B4A8', '#12707A')
D = {}


# Crabs


def crab(a, colour, lively=False):
    a.drop(2, 14, 66, 15, 0.34, 6)
    for s in (-1, 1):
        for i, t in enumerate((30, 12, -6)):
            capsule(a, s * 42, -8 + i * 9, s * (84 + i % 2 * 6), -12 + i * 19, 10, colour, s * -10, 5)
        capsule(a, s * 42, -28, s * 72, -52 - lively * 12, 15, colour, s * 9)
        a.group(f'translate({s * 78} {-66 - lively * 12}) rotate({s * 12})')
        claw = blob([(-s * 14, 18), (-s * 20, -6), (-s * 10, -30), (s * 2, -14), (s * 12, -32), (s * 22, -6), (s * 8, 18)])
        a.cast(claw, 1, 4, 3, 0.3)
        a.clay(claw, colour, soft=9).gloss(-8, -8, 5, 3)
        a.end()
        a.pipe(f'M{s * 17} -38L{s * 19} {-54 - lively * 4}', colour, 6)
        bead(a, s * 19, -58 - lively * 4, 9 if lively else 6, 9 if lively else 6, 'white', 0, 0)
        a.flat(el(s * 19, -57 - lively * 4, 4.5 if lively else 3), '#2E1A38')
    body = blob([(-60, -10), (-46, -38), (0, -47), (46, -38), (60, -10), (38, 16), (0, 24), (-38, 16)])
    a.cast(body, 2, 6, 4, 0.35)
    a.clay(body, colour, soft=16, inside=lambda: specks(a, 0, -24, 36, 11, 11, colour[0], 4, 2, 0.9))
    a.gloss(-24, -30, 16, 6, -14)
    if lively:
        a.line('M-12 -8Q0 4 12 -8', '#2E1A38', 4)
    return a


def sauce_pool(colour, bits):
    a = Food()
    outline = [(-104, 8), (-88, -14), (-40, -26), (20, -28), (78, -18), (106, 6), (94, 32), (40, 46), (-30, 46), (-84, 34)]
    edge = blob(outline)
    pour(a, outline, colour, soft=9)
    within(
        a,
        edge,
        lambda: [
            a.line(f'M{x} {y}l11 -5', bits, 5, 0.95)
            for x, y in ((-82, 14), (-54, 34), (-20, 39), (20, 39), (58, 32), (86, 12), (-62, -6), (60, -8))
        ],
    )
    return a


def greens(a):
    for x, y, turn in ((-12, -60, -100), (8, -58, -66), (26, -50, -30), (-30, -50, -150)):
        leaf(a, x, y, 36, 17, turn, GREENS)
    for x, y in ((-20, -36), (4, -44), (24, -34)):
        a.line(el(x, y, 9, 6), GREENS[0], 5)
    return a


def limes(a):
    return lime_wedge(lime_wedge(a, 78, 22, 27, -18), 50, 34, 25, 8)


def crab_tank():
    a = Food()
    ground(a, 190)
    a.vol(rr(-95, -146, 190, 146, 24), 'trim', edge=8, flat=0.5)
    glass_ = rr(-84, -136, 168, 100, 16)
    a.flat(glass_, a.lin([(0, '#BFF0FA'), (1, '#4FB4DC')], 0, 0, 0, 1))
    within(
        a,
        glass_,
        lambda: (
            a.flat(el(0, -30, 110, 20), '#F2D9A0'),
            [a.flat(el(x, y, r), '#FFFFFF', 0.6) for x, y, r in ((-60, -110, 5), (-52, -92, 3.4), (66, -104, 5), (58, -120, 3))],
        ),
    )
    a.vol(rr(-95, -40, 190, 40, (6, 6, 18, 18)), 'paint', edge=7)
    a.flat(el(0, -20, 20, 7), '#FFFFFF', 0.5)
    return a


def served_crab():
    a = Food()
    a.group('translate(0 -16) scale(.92)')
    crab(a, SHELL)
    a.end()
    return a


D.update(
    {
        'mud-crab': served_crab(),
        'mud-crab-grill': crab(Food(), SHELL),
        'mud-crab-raw': crab(Food(), LIVE),
        'live-crab': crab(Food(), LIVE, True),
        'yellow-curry': sauce_pool(CURRY, '#E23A1E'),
        'chilli-sauce': sauce_pool(PEPPER, '#2E1418'),
        'coriander': greens(Food()),
        'lime-wedges': limes(Food()),
        'supply-mud-crab': crab_tank(),
        'tank-crab': drawn(lambda a: embed(a, crab(Food(), LIVE, True), 0, 0, 0.62)),
        'tank-glass': drawn(lambda a: glass(a, rr(-84, -136, 168, 100, 16), 6, 0.06, highlight=[streak(-70, -130, 16, 84)])),
    }
)


def sauce_pot(colour, bits):
    return lambda a, x, y, rx, ry: (
        liquid(a, x, y, rx, ry, colour),
        [a.line(f'M{n(x + u)} {n(y + v)}l9 -4', bits, 4, 0.95) for u, v in ((-30, 2), (-8, 10), (18, 8), (34, -2))],
        a.pipe(f'M{x + 12} {y + 2}L{x + 50} {y - 62}', TEAK, 12),
    )


def herb_box(a, x, y, rx, ry):
    for u, v in scatter(x, y - 6, rx * 0.8, ry * 0.7, 17, 5):
        for t in (-130, -90, -50):
            leaf(a, u, v + 10, 26, 12, t, GREENS, shadow=False)


def lime_box(a, x, y, rx, ry):
    for u, v in ((-40, -8), (2, -14), (42, -8), (-20, 10), (24, 10)):
        a.cast(el(x + u, y + v, 21), 1, 4, 3, 0.35)
        a.clay(el(x + u, y + v, 22, 20), LIME, soft=7).gloss(x + u - 8, y + v - 8, 6, 3)


D.update(
    {
        'supply-yellow-curry': filled(pot, 186, sauce_pot(CURRY, '#E23A1E'), c=CLAY),
        'supply-chilli-sauce': filled(pot, 186, sauce_pot(PEPPER, '#2E1418'), c=CLAY),
        'supply-coriander': filled(basket, 180, herb_box),
        'supply-lime-wedges': filled(bowl, 180, lime_box, c=TURQUOISE, h=0.42),
    }
)


# The clay pot on its stove


def clay_pot(locked=False):
    a = Food()
    a.drop(2, 120, 102, 14, 0.36, 7)
    a.vol(tub(0, 62, 88, 74, 54, 20, 14), 'paint', edge=9, flat=0.7)
    a.hole(rr(-42, 84, 84, 28, 13), 'iron', edge=7)
    for side in (-1, 1):
        a.vol(rr(side * 108 - 18, 12, 36, 20, 9), CLAY, edge=5)
    a.vol(tub(0, 0, 104, 82, 82, 44, 26), CLAY, edge=13, flat=0.7, highlight=[(-74, 38, 7, 22, 6, 0.5)])
    for x in range(-78, 80, 26):
        a.line(f'M{x - 8} {n(56 - x * x / 400)}l8 9 8 -9', '#FFE3B8', 3.4, 0.8)
    a.vol(ring(0, 0, 106, 46, 10, 8), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, 1, 97, 39), CLAY, edge=10)
    if locked:
        lid = el(0, -8, 98, 42)
        a.cast(lid, 0, 6, 4, 0.4)
        dome(a, 0, 22, 98, 60, CLAY, 0.42)
        a.ball(0, -46, 14, 'trim')
        lock(a, 0, -18, 0.9)
    return a


def ladle(colour):
    a = Food()
    a.pipe('M0 -8L46 -96', 'steel', 9)
    a.vol(basin(0, -18, 34, 26, 12, 0.6), 'steel', edge=5)
    a.clay(el(0, -18, 28, 9), colour, soft=4)
    return a.flat('M-34 -14Q-40 20 -32 52Q-24 60 -18 50Q-20 18 -22 -8Z', colour[1], 0.95, 0.6)


def dinner_plate():
    a = Food()
    a.drop(2, 46, 104, 16, 0.34, 5)
    a.vol(el(0, 12, 112, 52), 'trim', edge=5)
    a.vol(el(0, 8, 106, 47), ('#FFFFFF', '#EAF6FA', '#98B4D0'), edge=7)
    for t in range(0, 360, 24):
        a.line(
            f'M{n(math.cos(math.radians(t)) * 88)} {n(8 + math.sin(math.radians(t)) * 38)}L{n(math.cos(math.radians(t + 12)) * 99)} {n(8 + math.sin(math.radians(t + 12)) * 43)}',
            '#2E6FC0',
            4,
            0.9,
        )
    return a.hole(el(0, 9, 78, 31), CHINA, edge=5, opacity=0.3)


D.update(
    {
        'clay-pot': clay_pot(),
        'clay-pot-shut': clay_pot(True),
        'pot-fire': flames(34, 26),
        'pot-bubbles': bubbles(80, 28, ('#FFFFFF', '#FFE9A8', '#E8B040')),
        'ladle-yellow': ladle(CURRY),
        'ladle-red': ladle(PEPPER),
        'dinner-plate': dinner_plate(),
    }
)


# Fried rice in half a pineapple


def pineapple_half(a):
    for turn, length in ((150, 40), (166, 50), (182, 54), (198, 50), (214, 38), (176, 38)):
        leaf(a, -72, -8, length, 20, turn, GREENS)
    a.drop(4, 36, 92, 14, 0.36, 5)
    shell = blob([(-86, -10), (-60, -34), (10, -42), (78, -30), (104, -4), (84, 28), (20, 42), (-50, 32)])

    def eyes():
        for row in range(4):
            for x in range(-96, 110, 22):
                a.flat(
                    poly(
                        [
                            (x + row % 2 * 11 - 9, 8 + row * 10),
                            (x + row % 2 * 11, row * 10),
                            (x + row % 2 * 11 + 9, 8 + row * 10),
                            (x + row % 2 * 11, 16 + row * 10),
                        ],
                        2,
                    ),
                    '#8E5A14',
                    0.55,
                )

    a.clay(shell, ('#F7C04A', '#D08A22', '#8A5014'), soft=10, inside=eyes)
    a.clay(blob([(-78, -12), (-56, -30), (10, -37), (72, -26), (94, -6), (70, 12), (10, 20), (-54, 12)]), 'pineapple', soft=7)
    return a


def pineapple_rice():
    a = pineapple_half(Food())
    rice(a, 8, 8, 74, 52, RICE, 0.34, 3, 96)
    for x, y, c in (
        (-34, -16, 'lime'),
        (-6, -30, 'carrot'),
        (26, -20, 'lime'),
        (46, -12, 'carrot'),
        (4, -10, 'pineapple'),
        (-20, -4, 'carrot'),
    ):
        cube(a, x, y, 12, c, x)
    return a


def two_prawns(a):
    prawn(a, -30, -46, 0.82, -10)
    prawn(a, 14, -54, 0.82, 10)
    return a


def cashew(a, x, y, turn, k=1):
    bow = [
        (r * math.cos(t), r * math.sin(t))
        for r, t in [(21, math.radians(d)) for d in range(168, 381, 30)]
        + [(15, math.radians(392))]
        + [(6.5, math.radians(d)) for d in range(372, 170, -50)]
        + [(13, math.radians(154))]
    ]
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    d = blob(bow)
    a.cast(d, 1, 5, 3, 0.42)
    a.clay(d, ('#FFF8D8', '#F8D896', '#B47E3A'), soft=5)
    a.gloss(-10, -12, 5, 2.4, -48, 0.7)
    a.end()


def cashews(a):
    for x, y, turn in ((76, -6, 24), (40, 22, -30), (82, 26, 30), (60, 44, 176)):
        cashew(a, x, y, turn, 1.12)
    return a


def cucumbers(a):
    for x, y in ((-64, 20), (-38, 30), (-10, 34)):
        disc(a, x, y, 22, 6, ('#F2FFD8', '#CDEB9A', '#3F9244'), k=0.66, inside=lambda x=x, y=y: specks(a, x, y - 6, 11, 6, 7, '#8FC060', 2))
    return a


def wok_rice():
    a = Food()
    a.drop(3, -4, 120, 16, 0.36, 7)
    a.vol(tub(0, -56, 84, 72, 50, 20, 14), 'paint', edge=9)
    a.hole(rr(-40, -40, 80, 26, 12), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 122} -112C{side * 160} -122 {side * 156} -82 {side * 112} -86', 'trim', 11)
    a.vol(basin(0, -116, 130, 66, 50, 0.5), 'iron', edge=13, flat=0.7)
    a.vol(ring(0, -116, 132, 51, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, -115, 122, 43), 'iron', edge=10)


def wok_filling():
    a = Food()
    rice(a, 0, 16, 98, 62, RICE, 0.34, 6, 150, 0)
    for x, y, c in (
        (-56, -8, 'lime'),
        (-24, -24, 'carrot'),
        (18, -22, 'lime'),
        (52, -8, 'carrot'),
        (-4, -4, 'pineapple'),
        (30, 0, 'pineapple'),
        (-40, 6, 'carrot'),
    ):
        cube(a, x, y, 14, c, x)
    return a


def spatula():
    return drawn(
        lambda a: (a.pipe('M0 -16L58 -116', TEAK, 11), a.vol(poly([(-26, -22), (6, -36), (22, -4), (-10, 14)], 8), 'steel', edge=5))
    )


D.update(
    {
        'pineapple-rice': pineapple_rice(),
        'tiger-prawns': two_prawns(Food()),
        'cashews': cashews(Food()),
        'cucumber': cucumbers(Food()),
        'supply-pineapple-rice': wok_rice(),
        'wok-rice': wok_filling(),
        'spatula': spatula(),
        'wok-fire': flames(34, 24),
        'supply-tiger-prawns': filled(
            chest,
            184,
            lambda a, x, y, rx, ry: [
                prawn(a, x + u, y + v, 0.66, u, 'prawn') for u, v in ((-40, -8), (10, -12), (48, -4), (-14, 14), (30, 18))
            ],
        ),
        'supply-cashews': filled(
            bowl,
            180,
            lambda a, x, y, rx, ry: [
                cashew(a, u, v - 2, i * 67 % 360, 0.8) for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.74, 13, 3))
            ],
            c=RATTAN,
            h=0.42,
        ),
        'supply-cucumber': filled(
            crate,
            180,
            lambda a, x, y, rx, ry: [
                capsule(a, x - 60 + i * 4, y - 12 + i * 13, x + 58 + i * 3, y - 18 + i * 13, 21, ('#9ADC78', '#3F9A48', '#1F5E38'), 4)
                for i in range(3)
            ],
        ),
    }
)


def bamboo_tray():
    a = Food()
    a.drop(2, 44, 104, 16, 0.34, 5)
    a.vol(rr(-110, -30, 220, 78, 34), 'trim', edge=5)
    a.vol(
        rr(-104, -30, 208, 70, 30),
        RATTAN,
        edge=7,
        flat=0.7,
        inner=lambda a: [a.line(f'M{x} -40V50', RATTAN[2], 2.4, 0.4) for x in range(-96, 100, 16)],
    )
    return banana_leaf(a, 0, 4, 176, 46)


D['bamboo-tray'] = bamboo_tray()


# Crisp pancakes: two shells on the griddle, filled with cream

SHELLS = ((-44, -4), (42, 6))


def shells(a, front=False):
    for x, y in SHELLS:
        if front:
            edge = blob(
                [(x - 42, y + 8), (x - 20, y + 2), (x + 20, y + 2), (x + 42, y + 8), (x + 34, y + 30), (x, y + 38), (x - 34, y + 30)]
            )
        else:
            a.drop(x + 2, y + 32, 40, 9, 0.36, 4)
            edge = blob([(x - 42, y + 10), (x - 36, y - 24), (x, y - 42), (x + 36, y - 24), (x + 42, y + 10), (x, y + 26)])
        a.cast(edge, 0, -2 if front else 3, 2, 0.3)
        a.clay(edge, CRISP, soft=9, inside=lambda x=x, y=y: specks(a, x, y + (20 if front else -10), 32, 14, 14, '#A8662A', 2.6, x, 0.7))
        a.gloss(x - 18, y + (14 if front else -22), 10, 3, -10)
    return a


def in_shells(draw):
    a = Food()
    for x, y in SHELLS:
        a.group(f'translate({x} {y})')
        draw(a)
        a.end()
    return a


def cream_puff(a):
    for x in (-22, 0, 22):
        a.cast(el(x, -4, 17), 0, 3, 2, 0.2)
        a.clay(el(x, -6, 17, 18), CREAM, soft=7).gloss(x - 6, -13, 5, 3)


def golden_threads(a):
    chance = hsh(7)
    for i in range(15):
        x, y = chance.uniform(-18, 18), chance.uniform(-24, -8)
        a.pipe(f'M{n(x - 17)} {n(y + 5)}Q{n(x)} {n(y - 10)} {n(x + 17)} {n(y + 5)}', THREADS, 4.6)


def sweet_shrimps(a):
    chance = hsh(3)
    for i in range(20):
        x, y = chance.uniform(-24, 24), chance.uniform(-26, -6)
        a.line(f'M{n(x - 5)} {n(y + 2)}l10 -5', SHRIMP[2], 7.4, 0.9)
        a.line(f'M{n(x - 5)} {n(y)}l10 -5', SHRIMP[i % 2], 6)
    for x, y in ((-14, -24), (10, -28), (20, -16)):
        leaf(a, x, y, 15, 8, -40, GREENS, False, False)


def batter_spots(a):
    for x, y in SHELLS:
        a.clay(el(x, y + 6, 40, 22), BATTER, soft=6, inside=lambda x=x, y=y: specks(a, x, y + 6, 30, 14, 7, '#D8B878', 3, x, 0.8)).gloss(
            x - 14, y - 4, 10, 3
        )
    return a


D.update(
    {
        'crisp-pancake': shells(Food()),
        'crisp-pancake-front': shells(Food(), True),
        'batter-spots': batter_spots(Food()),
        'coconut-cream': in_shells(cream_puff),
        'golden-threads': in_shells(golden_threads),
        'sweet-shrimps': in_shells(sweet_shrimps),
    }
)


def mound(draw, spots):
    return lambda a, x, y, rx, ry: [(a.group(f'translate({n(x + u)} {n(y + v)})'), draw(a), a.end()) for u, v in spots]


HEAP = ((-34, 6), (30, 4), (0, 18))
D.update(
    {
        'supply-crisp-pancake': filled(
            bowl,
            184,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, BATTER), a.pipe(f'M{x + 10} {y + 4}L{x + 48} {y - 56}', TEAK, 12)),
            c=TURQUOISE,
            h=0.44,
        ),
        'supply-coconut-cream': filled(
            bowl, 184, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.86, CREAM, 2), c='paint', h=0.44
        ),
        'supply-golden-threads': filled(basket, 178, mound(golden_threads, HEAP + ((-50, 10), (48, 10)))),
        'supply-sweet-shrimps': filled(basket, 178, mound(sweet_shrimps, HEAP + ((-46, 10), (46, 10)))),
    }
)


def griddle():
    """Its places lie 184 apart along y 0; the switch is on the front."""
    a = Food(900, 760)
    a.drop(3, 232, 290, 17, 0.36, 8)
    for x in (-236, 236):
        a.vol(rr(x - 16, 190, 32, 44, 8), 'iron', edge=5)

    def waves(a):
        for x in range(-290, 290, 58):
            a.line(f'M{x} 186q14 -22 29 0t29 0', '#FFFFFF', 5, 0.75)

    a.vol(rr(-288, 66, 576, 136, 26), 'paint', edge=12, inner=waves)
    top = rr(-300, -74, 600, 160, 34)
    a.cast(top, 0, 6, 5, 0.35)
    a.vol(top, 'trim', edge=9, flat=0.4)
    a.vol(rr(-284, -60, 568, 128, 26), 'iron', edge=12, flat=0.5)
    plate = rr(-74, 100, 148, 62, 24)
    a.cast(plate, 0, 3, 3, 0.3)
    a.vol(plate, 'paper', edge=5)
    a.flat(el(-46, 131, 11), '#B8B0C8')
    a.flat(el(46, 131, 11), '#FF6A3A')
    return a


def hot_plate():
    a = Food(900, 760)
    plate = rr(-284, -60, 568, 128, 26)
    a.flat(plate, a.rad([(0, '#FFA04A'), (0.6, '#E24A2A', 0.85), (1, '#8E1E2E', 0.5)], 0.5, 0.5, 0.62))
    for x in (-184, 0, 184):
        a.line(el(x, 4, 78, 42), '#FFE08A', 5, 0.7, 2)
    return a


def lever():
    return drawn(lambda a: (a.pipe('M0 0V-40', 'steel', 12), a.ball(0, 0, 12, 'iron'), a.ball(0, -44, 15, 'tomato')))


sheet(520, 250, 'griddle-sheet')
D.update(
    {
        'griddle-sheet': S2['griddle-sheet'],
        'griddle': griddle(),
        'hot-plate': hot_plate(),
        'lever': lever(),
        'pancake-spot': drawn(lambda a: a.line(el(0, 4, 78, 42), '#9A90B8', 4, 0.7)),
        'pancake-spot-shut': drawn(lambda a: (a.vol(el(0, 2, 74, 40), 'steel', edge=9), lock(a, 0, -12, 0.8))),
    }
)


# Young coconuts


def coconut_drink():
    a = Food()
    a.drop(2, -2, 52, 12, 0.36, 5)
    a.pipe('M14 -92L34 -164', CHILLI, 10)
    body = blob([(-52, -44), (-46, -76), (0, -92), (46, -76), (52, -44), (40, -10), (0, 0), (-40, -10)])
    a.cast(body, 2, 5, 4, 0.3)
    a.clay(
        body,
        HUSK,
        soft=15,
        inside=lambda: [a.line(f'M{x * 14} -92Q{x * 26} -40 {x * 12} 2', HUSK[2], 3, 0.35, 1) for x in (-3, -2, -1, 1, 2, 3)],
    )
    a.gloss(-28, -56, 8, 16, 10, 0.5)
    piece(a, el(0, -84, 35, 15), ('#FFFFFF', '#FFF8E4', '#D8C49A'), 5)
    a.clay(el(2, -84, 22, 8), ('#E6F6F6', '#BFE0E4', '#84B0BC'), soft=3)
    for turn in range(0, 360, 72):
        leaf(a, -34, -92, 19, 14, turn, ('#FFC0E6', '#E85AB4', '#9A2A80'), False, False)
    return a.flat(el(-34, -92, 5), '#FFE45A')


def chopping_block():
    a = Food()
    a.drop(3, -4, 104, 16, 0.36, 7)
    a.vol(tub(0, -54, 100, 96, 54, 34, 10), TEAK, edge=10, flat=0.7)
    a.vol(el(0, -54, 100, 36), ('#F6CE9A', '#D89C5E', '#93602E'), edge=6)
    for k in (0.75, 0.5, 0.25):
        a.line(el(0, -54, 100 * k, 36 * k), '#93602E', 3, 0.5)
    for x, y, k in ((-52, -58, 0.78), (46, -66, 0.84)):
        a.group(f'translate({x} {y}) scale({k})')
        body = blob([(-50, -40), (-40, -76), (0, -90), (40, -76), (50, -40), (36, -6), (0, 2), (-36, -6)])
        a.cast(body, 2, 5, 4, 0.35)
        a.clay(body, HUSK, soft=15).gloss(-22, -62, 10, 6, -20)
        a.end()
    return a


def cleaver():
    a = Food()
    blade = rr(-34, -58, 84, 50, (8, 4, 6, 22))
    a.cast(blade, 2, 6, 4, 0.3)
    a.vol(blade, 'steel', edge=5, flat=0.6)
    a.line('M-22 -13H46', '#FFFFFF', 4, 0.9)
    return a.pipe('M54 -48H94', TEAK, 17)


D.update(
    {
        'coconut-drink': coconut_drink(),
        'supply-coconut-drink': chopping_block(),
        'cleaver': cleaver(),
        'coconut-place': drawn(
            lambda a: (a.drop(2, 8, 48, 9, 0.3, 4), a.vol(el(0, 2, 50, 17), 'trim', edge=4), a.vol(el(0, -2, 46, 14), RATTAN, edge=4))
        ),
    }
)


# The river


def temple(a, x, y, k):
    sights(a, ('landmark/bangkok', x, y + 10, 236 * k))


def longboat(a, x, y, k=1, c=TEAK):
    a.group(f'translate({x} {y}) scale({k})')
    a.vol('M-150 -34Q-120 6 -60 8H70Q130 4 158 -52Q110 -18 60 -18H-90Q-130 -20 -150 -34Z', c, edge=7)
    a.vol(rr(-70, -62, 130, 14, 7), ('#FF9AB4', '#E83A72', '#961C56'), edge=4)
    for u in (-60, -6, 48):
        a.pipe(f'M{u} -50V-14', 'steel', 5)
    for colour, v in (('#FF5A7A', -56), ('#FFD23E', -48), ('#5AD08A', -40)):
        a.line(f'M148 {v + 8}l14 6', colour, 8)
    a.line('M-170 10Q-100 18 -30 12T120 14', '#FFFFFF', 4, 0.7)
    a.end()


def stilt_house(a, x, roof):
    a.flat(rr(x - 36, -16, 72, 52, 3), '#F6E2B8')
    a.flat(rr(x - 12, -4, 24, 40, 3), '#8F5430')
    a.flat(rr(x - 30, -6, 13, 15, 2), '#4A7A98')
    a.flat(rr(x + 17, -6, 13, 15, 2), '#4A7A98')
    for y, w in ((-14, 52), (-34, 36)):
        a.flat(f'M{x - w} {y}Q{x - w * 0.4} {y - 10} {x} {y - 36}Q{x + w * 0.4} {y - 10} {x + w} {y}Z', roof)
        a.line(f'M{x - w} {y}H{x + w}', '#FFE9B8', 4)
    for u in (-30, 0, 30):
        a.line(f'M{x + u} 34V52', '#6A4030', 5)


def river(scene):
    def draw(a):
        a.flat(el(150, -110, 46), '#FFF6C8', 0.95, 3)
        for x, y, r in ((-220, -120, 44), (-170, -126, 56), (-110, -116, 40), (240, -60, 34)):
            a.flat(el(x, y, r, r * 0.5), '#FFFFFF', 0.85, 5)
        for x in range(-340, 340, 56):
            a.flat(el(x, 44, 50, 24 + x % 5 * 4), '#4FA878')
        scene[0](a)
        a.flat(rr(-340, 46, 680, 200, 2), a.lin([(0, '#7FE0E4'), (1, '#2A98B8')], 0, 0, 0, 1))
        for i, y in enumerate(range(62, 190, 18)):
            a.line(f'M{-320 + i % 3 * 70} {y}h90M{-60 + i % 4 * 60} {y}h70M{170 - i % 2 * 50} {y}h80', '#FFFFFF', 3.4, 0.45)
        scene[1](a)

    return view(('#8FDCF8', '#D8F6F4', '#FFF3D0'), draw, TEAK)


D['river-1'] = river((lambda a: (temple(a, -60, 46, 0.98), temple(a, 236, 48, 0.46)), lambda a: longboat(a, 150, 118, 0.86)))
D['river-2'] = river(
    (
        lambda a: (temple(a, 210, 48, 0.7), [stilt_house(a, *house) for house in ((-260, '#E8744A'), (-150, '#3E9A8E'), (-40, '#D8606E'))]),
        lambda a: (longboat(a, -130, 140, 0.94, ('#7AB8E8', '#2E6FB4', '#1A3E78')), longboat(a, 190, 86, 0.46)),
    )
)


def lotus_vase():
    a = Food()
    a.drop(2, -3, 48, 10, 0.36, 5)
    for x, y, turn in ((-30, -150, -14), (26, -164, 10), (0, -186, 0)):
        a.pipe(f'M0 -60L{x} {y}', GREENS, 7)
        a.group(f'translate({x} {y}) rotate({turn})')
        for t in (-150, -30, -125, -55, -90):
            leaf(a, 0, 10, 48, 24, t, ('#FFE0F0', '#F78AC0', '#C04A92'), False)
        a.end()
    return a.vol(
        basin(0, -78, 42, 74, 14, 0.7),
        ('#FFFFFF', '#DCEEF8', '#7FA4C8'),
        edge=9,
        inner=lambda a: [a.line(f'M-40 {y}Q0 {y + 14} 40 {y}', '#2E6FC0', 5, 0.9) for y in (-60, -34)],
    )


def small_bowl(a, x, y, sauce):
    a.drop(x + 1, y + 16, 13, 4, 0.3, 2)
    a.vol(basin(x, y, 19, 18, 8, 0.6), CLAY, edge=4)
    a.clay(el(x, y, 16, 6), sauce, soft=3)


D['lotus-vase'] = lotus_vase()
D['wants-sauce'] = wants(drawn(lambda a: (small_bowl(a, -14, -12, CURRY), small_bowl(a, 13, 4, PEPPER))), 1)

save_restaurant('031-chaopraya', D, sys.argv[1:])
