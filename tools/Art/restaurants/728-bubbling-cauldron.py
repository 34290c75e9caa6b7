"""The bubbling cauldron: the truck stop of Brazil in a witch's kitchen."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import el, poly, ring, rr, tub
from food.brazil import seething
from food.cookshop import drawn
from food.haunted import BONE, NIGHT, PUMPKIN, PURPLE, SLIME, bat, cauldron, eyeball, ghostling, lanterns, pumpkin, pumpkin_of, ribs_
from food.shapes import bead, scatter
from food.ware import liquid, within
from kitchen.parts import glass

BREW = ('#EEFF9A', '#9BE23A', '#4A9418')
STONE = ('#C4B4E0', '#8672B4', '#4C3A80')
TIMBER = ('#B08AD8', '#6C459A', '#35205E')
COPPER = ('#FFC49A', '#E0804A', '#96442A')
GLOW = ('#F6FFC0', '#B6F04A', '#5CA81E')
D = {}


# Cauldrons on a stove that grins


def pot():
    a = Food()
    a.drop(2, 92, 80, 12, 0.4, 6)
    for s in (-1, 1):
        a.pipe(f'M{s * 76} 18C{s * 106} 12 {s * 104} 48 {s * 84} 46', 'trim', 10)
    cauldron(a, 0, 0, 84, 88)
    for x, y, low in ((-50, 22, 50), (-30, 26, 40), (44, 24, 56)):
        a.line(f'M{x} {y}V{low}', BREW[2], 13)
        a.line(f'M{x} {y - 2}V{low}', BREW[1], 10)
        a.flat(el(x - 2, low - 4, 2.4, 4), '#FFFFFF', 0.7)
    return a


def brew(rx=70, ry=24):
    def draw(a):
        liquid(a, 0, 0, rx, ry, BREW)
        for x, y, r in ((-44, 2, 9), (-20, -10, 6), (30, -8, 10), (50, 6, 6), (4, 10, 8)):
            bead(a, x, y, r, r * 0.8, GLOW)
        eyeball(a, -16, 2, 9, PUMPKIN, (0, 0.3))
        eyeball(a, 18, 6, 8, PURPLE, (0.4, 0))

    return drawn(draw)


def milk_pot(a):
    cauldron(a, 0, -100, 84, 92)
    a.clay(el(0, -98, 70, 20), ('#FFFFFF', '#F4FBE8', '#BCD4A8'), soft=7)
    a.shine('M-52 -100Q-44 -112 -14 -114', 5, 0.8)


def mouth_of(x):
    return poly(
        [
            (x - 54, 112),
            (x - 30, 122),
            (x - 18, 114),
            (x, 124),
            (x + 18, 114),
            (x + 30, 122),
            (x + 54, 112),
            (x + 42, 150),
            (x + 22, 162),
            (x + 10, 152),
            (x - 10, 152),
            (x - 22, 162),
            (x - 42, 150),
        ],
        5,
    )


def stove():
    a = Food(900, 700)
    a.drop(3, 178, 306, 18, 0.4, 9)
    a.vol(rr(-300, 60, 600, 120, 22), STONE, edge=12, flat=0.6)
    for i, y in enumerate((70, 98, 126, 154)):
        for x in range(-290 + (i % 2) * 28, 262, 56):
            a.line(rr(x, y, 50, 24, 8), STONE[2], 3, 0.28)
    for x in (-188, 0, 188):
        a.hole(mouth_of(x), ('#FFB23E', '#D0481E', '#4A1630'), edge=8)
    a.vol(rr(-310, 44, 620, 34, 16), 'paint', edge=8)
    return a


D.update(
    {
        'clay-pot': pot(),
        'coconut-broth-grill': brew(),
        'supply-coconut-broth': drawn(milk_pot),
        'broth-bubbles': drawn(lambda a: [bead(a, x, y, 7, 6, GLOW) for x, y in scatter(0, 2, 56, 17, 12, 6)]),
        'wood-stove': stove(),
        'coconut-broth-raw': drawn(lambda a: liquid(a, 0, 0, 70, 24, ('#FFFFFF', '#E6F8D0', '#A8CC88'))),
    }
)


# Pumpkins full of hot oil


def pumpkin_pot(half, tall=118, mouth=True):
    """(0, 0) is where its food swims."""
    a = Food()
    a.drop(2, tall + 4, half * 0.9, 12, 0.38, 6)
    d = pumpkin_of(0, tall * 0.48, half + 6, tall * 0.56)
    a.clay(d, PUMPKIN, soft=half * 0.26, inside=lambda: ribs_(a, 0, tall * 0.48, half, tall * 0.56, 0.6))
    a.gloss(-half * 0.66, tall * 0.32, half * 0.09, tall * 0.14, 14, 0.55)
    if mouth:
        for q in (-1, 1):
            a.flat(poly([(q * half * 0.4 - 12, 67), (q * half * 0.4, 47), (q * half * 0.4 + 12, 67)], 3), '#FFF08A')
        a.flat(
            poly(
                [
                    (-half * 0.56, 72),
                    (-half * 0.26, 82),
                    (-half * 0.1, 76),
                    (half * 0.1, 84),
                    (half * 0.26, 78),
                    (half * 0.56, 72),
                    (half * 0.34, 98),
                    (0, 106),
                    (-half * 0.34, 98),
                ],
                4,
            ),
            '#FFF08A',
        )
    a.vol(ring(0, 0, half * 0.92, half * 0.4, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    return a.hole(el(0, 1, half * 0.92 - 7, half * 0.4 - 6), 'iron', edge=8)


def oil(half):
    def draw(a):
        rx, ry = half * 0.92 - 9, half * 0.4 - 8
        a.clay(el(0, 2, rx, ry), BREW, soft=9)
        a.shine(f'M{n(-rx * 0.74)} -2Q{n(-rx * 0.6)} {n(-ry * 0.6)} {n(-rx * 0.2)} {n(-ry * 0.68)}', 5, 0.85)
        [a.line(el(x, y, 8, 4.6), '#FBFFD8', 3, 0.9) for x, y in scatter(0, 4, rx * 0.7, ry * 0.5, 5, 4)]

    return drawn(draw)


def basket():
    """A witch's hat, upside down, full of bones to nibble at."""
    a = Food()
    a.drop(2, 58, 70, 12, 0.36, 6)
    a.vol(
        'M-72 10Q-56 44 -20 56Q0 66 26 58Q58 44 72 10Z',
        PURPLE,
        edge=9,
        flat=0.7,
        inner=lambda a: a.line('M-76 28Q0 54 76 28', PUMPKIN[1], 15),
    )
    a.vol(el(0, 10, 92, 34), PURPLE, edge=8)
    a.vol(ring(0, 10, 76, 27, 6, 5), 'trim', edge=3, rule='evenodd')
    return a.hole(el(0, 10, 70, 23), NIGHT, edge=7)


def board(a):
    """A gravestone that lies on its back, floured."""
    a.drop(2, 64, 70, 12, 0.36, 6)
    a.vol('M-70 -20Q-70 -62 -20 -62H20Q70 -62 70 -20V50Q70 64 56 64H-56Q-70 64 -70 50Z', STONE, edge=7)
    a.vol(
        'M-70 -20Q-70 -62 -20 -62H20Q70 -62 70 -20V38Q70 52 56 52H-56Q-70 52 -70 38Z', ('#F0ECFA', '#C9BEDE', '#8474AC'), edge=8, flat=0.6
    )
    a.line('M-50 -14Q-48 -44 -14 -46H14Q48 -44 50 -14V28', '#8474AC', 4, 0.6)
    a.line('M-50 -14V28', '#8474AC', 4, 0.6)
    bat(a, 0, -34, 17)
    a.flat(el(0, 12, 40, 22), '#FFFFFF', 0.9, 4)


D.update(
    {
        'chicken-fryer': pumpkin_pot(110),
        'fryer-oil': oil(110),
        'fryer-bubbles': seething(78, 24),
        'cassava-pan': pumpkin_pot(84),
        'pan-oil': oil(84),
        'pan-bubbles': seething(58, 18, 22),
        'fries-basket': basket(),
        'wrap-board': drawn(board),
    }
)


def slime_pot():
    """A skull-white bath with slime over its rim."""
    a = Food()
    a.drop(2, 122, 72, 12, 0.38, 6)
    [a.vol(rr(x - 12, 104, 24, 22, 8), NIGHT, edge=4) for x in (-44, 44)]
    a.vol(tub(0, 0, 79, 66, 108, 32, 34), NIGHT, edge=12, flat=0.7, highlight=[(-60, 46, 6, 20, 6, 0.5)])
    ghostling(a, 0, 92, 24)
    for x, low in ((-58, 46), (-34, 30), (38, 34), (60, 52)):
        a.line(f'M{x} 18V{low}', BREW[2], 14)
        a.line(f'M{x} 16V{low}', BREW[1], 11)
    a.vol(ring(0, 0, 80, 34, 9, 7), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, 1, 72, 28), 'iron', edge=8)


D.update(
    {
        'drop-fryer': slime_pot(),
        'drop-oil': drawn(lambda a: (a.clay(el(0, 3, 70, 26), BREW, soft=8), a.shine('M-50 0Q-40 -16 -14 -18', 5, 0.85))),
        'drop-bubbles': seething(54, 18, 20),
    }
)


# Ware


def web_mat(a):
    a.drop(2, 58, 104, 12, 0.3, 4)
    a.vol(el(0, 44, 110, 35), 'trim', edge=5)
    a.vol(el(0, 40, 104, 31), NIGHT, edge=6)
    spokes = [(math.cos(math.radians(t)) * 98, math.sin(math.radians(t)) * 27) for t in range(10, 370, 40)]
    for x, y in spokes:
        a.line(f'M0 40L{n(x)} {n(40 + y)}', '#FFFFFF', 2.4, 0.75)
    for k in (0.55, 0.92):
        a.line('M' + 'L'.join(f'{n(x * k)} {n(40 + y * k)}' for x, y in spokes) + 'Z', '#FFFFFF', 2.4, 0.75)


def plate(c, edge, rx):
    def draw(a):
        a.drop(2, 42, rx * 0.96, 13, 0.34, 5)
        a.vol(el(0, 14, rx, rx * 0.46), 'trim', edge=5)
        a.vol(el(0, 10, rx - 5, rx * 0.42), c, edge=7)
        a.hole(el(0, 11, rx * 0.68, rx * 0.28), c, edge=5, opacity=0.4)
        for t in range(20, 380, 45):
            bat(a, math.cos(math.radians(t)) * rx * 0.8, 10 + math.sin(math.radians(t)) * rx * 0.345, 9, edge)

    return drawn(draw)


D.update({'leaf-mat': drawn(web_mat), 'hubcap': plate(PUMPKIN, PURPLE, 102), 'banana-plate': plate(SLIME, NIGHT, 94)})


# The potion press

FLASK = (
    'M-26 -520V-478Q-26 -460 -50 -448Q-124 -412 -124 -350Q-124 -290 -60 -284H60Q124 -290 124 -350Q124 -412 50 -448Q26 -460 26 -478V-520Z'
)


def press():
    a = Food(700, 1100)
    a.drop(3, -4, 166, 19, 0.38, 9)
    a.vol(rr(-172, -62, 344, 58, 22), 'trim', edge=8)
    a.hole(rr(-158, -54, 316, 32, 13), NIGHT, edge=6, opacity=0.4)
    for s in (-1, 1):
        a.vol(poly([(s * 134, -54), (s * 160, -54), (s * 152, -200), (s * 162, -330), (s * 136, -330), (s * 128, -200)], 9), TIMBER, edge=7)
    a.group('translate(0 -280) scale(.84) translate(0 280)')
    a.flat(FLASK, '#E4F4E0', 0.55)
    within(
        a,
        FLASK,
        lambda: (
            a.clay('M-130 -392Q-70 -412 0 -394T130 -392V-270H-130Z', BREW, soft=16),
            a.line('M-124 -390Q-70 -408 0 -392T124 -390', '#FBFFD8', 7, 0.8),
        ),
    )
    a.ball(-52, -330, 15, GLOW)
    eyeball(a, 44, -326, 22, PUMPKIN, (-0.3, 0.2))
    eyeball(a, -10, -310, 17, PURPLE, (0.3, -0.3))
    glass(a, FLASK, 9, 0.06, highlight=['M-100 -374Q-92 -410 -52 -430L-44 -420Q-78 -400 -84 -370Z'])
    a.vol(rr(-34, -530, 68, 20, 9), 'trim', edge=5)
    a.vol(rr(-25, -560, 50, 34, 9), 'wood', edge=6)
    a.end()
    a.pipe('M150 -262V-326Q150 -344 166 -344', TIMBER, 17)
    a.pipe('M0 -284V-262', COPPER, 22)
    a.vol(rr(-166, -284, 332, 72, 22), 'paint', edge=11, flat=0.6)
    [pumpkin(a, x, -246, 22) for x in (-110, 0, 110)]
    [bat(a, x, -248, 24) for x in (-55, 55)]
    for x in (-100, 0, 100):
        a.vol(rr(x - 10, -218, 20, 24, 7), COPPER, edge=4)
    return a


def wheel():
    """The crank, a cobweb."""
    a = Food()
    spokes = [(math.cos(math.radians(t)), math.sin(math.radians(t))) for t in range(0, 360, 60)]
    a.line(el(0, 0, 50), TIMBER[2], 17)
    a.line(el(0, 0, 50), PUMPKIN[1], 12)
    for x, y in spokes:
        a.line(f'M0 0L{n(x * 46)} {n(y * 46)}', '#FFFFFF', 4)
    for r in (20, 34):
        a.line('M' + 'L'.join(f'{n(x * r)} {n(y * r)}' for x, y in spokes) + 'Z', '#FFFFFF', 3)
    a.ball(0, 0, 12, 'trim')
    a.pipe('M34 -34L50 -50', BONE, 14)
    return a


def fizz(a):
    [
        bead(a, x * 0.84, -45 + y * 0.84, r, r, GLOW)
        for x, y, r in ((-80, -360, 7), (-28, -372, 9), (20, -356, 6), (78, -368, 8), (0, -404, 6), (50, -398, 5), (-56, -402, 5))
    ]


D.update({'cane-mill': press(), 'mill-wheel': wheel(), 'potion-fizz': drawn(fizz, 700, 1100), 'lanterns': lanterns()})

save_restaurant('728-bubbling-cauldron', D, sys.argv[1:])
