"""The riverboat of Paris: pigeon on stewed peas, mussels, crème brûlée, mint soda."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from food.cookshop import COPPER, GREENS, RED, WALNUT, drawn, filled, flames, hung, piece, wants
from food.shapes import bead, can2, cube, disc, dome, frill, leaf, parsley, round_, scatter, specks, swirl, wedge
from food.station import lock
from food.ware import basket, bowl, chest, embed, jar, liquid, pot, within
from kitchen.parts import foot, glass, streak

BRASS = ('#FFF0A8', '#E8B440', '#9C6818')
NAVY = ('#6E92DC', '#2F5AA8', '#17316C')
WHITE = ('#FFFFFF', '#F4F6FA', '#B4BCD0')
PEAS = ('#D2F58A', '#7CC63E', '#3C8A2E')
STEW = ('#C8EC90', '#86C050', '#4C8434')
ROAST = ('#FFC878', '#CF7426', '#7A3414')
BARE = ('#FFE4D6', '#F6BCA8', '#CC8484')
SPUD = ('#FFF0A0', '#F4C23E', '#BE7C1C')
PALE_SPUD = ('#FFFFF0', '#FBF0C0', '#D6C488')
SHELL = ('#7A86B4', '#323E6A', '#141A38')
MUSSEL = ('#FFD08A', '#F48A36', '#B4501C')
CRUST = ('#FFD98E', '#E29C44', '#9E5A20')
CRUMB = ('#FFF8DC', '#FBE6B4', '#D8B478')
CUSTARD = ('#FFFBDC', '#FCEBA4', '#DCBC66')
CARAMEL = ('#FFCB5E', '#D8761C', '#8A3A10')
DECK = ('#F2C88E', '#CE955A', '#8A5A34')
D = {}


# Stewed peas. In the pot they are a round of soup, on the plate a bed.


def peas(a, x, y, rx, ry, count, seed=1, c=PEAS):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, seed)):
        a.flat(el(u + 0.8, v + 3, 8, 6.4), '#2E6E2A', 0.5)
        bead(a, u, v, 8.4, 7.8, c, i * 30, 0.7)


def stew(raw=False):
    """Raw, a few pale peas swim in water."""
    a = Food()
    a.drop(2, 12, 88, 24, 0.28, 6)
    pool = blob(round_(0, -2, 86, 42, 0.03, 3, 18))
    a.clay(pool, STEW if not raw else ('#E0F6FF', '#9AD4F0', '#4E98C4'), soft=10)
    within(
        a,
        pool,
        lambda: (
            peas(a, 0, -4, 74, 34, 26, 2, ('#F8FFDC', '#D2EEA4', '#86B06A')) if raw else peas(a, 0, -4, 78, 36, 62, 2),
            [
                (disc(a, x, y, 9, 5, ('#FFC070', '#F47A28', '#B84A10'), k=0.7, shadow=0.2))
                for x, y in ((-50, -14), (-14, 12), (34, -24), (56, 4))
            ],
            a.gloss(-44, -24, 20, 5, -16, 0.5),
        ),
    )
    return a


def cream():
    a = Food()
    d = 'M-56 4C-50 -26 -10 -34 16 -26C44 -18 40 4 12 4C-12 4 -14 -14 6 -14'
    a.group('translate(1 3)')
    a.line(d, '#2E6E2A', 11, 0.35, 2)
    a.end()
    a.pipe(d, ('#FFFFFF', '#FFFBF0', '#DCD4C0'), 10)
    for x, y in ((46, -26), (62, -8), (44, 18)):
        bead(a, x, y, 6, 4.4, ('#FFFFFF', '#FFFBF0', '#DCD4C0'), 0, 0)
    return a


def pigeon(raw=False):
    a = Food()
    colour = BARE if raw else ROAST
    a.drop(2, 2, 62, 16, 0.36, 5)
    for side in (-1, 1):
        a.clay(blob([(side * 22, -18), (side * 44, -36), (side * 60, -24), (side * 52, -2), (side * 30, 6)]), colour, soft=8, light=0.8)
        a.pipe(f'M{side * 50} -32L{side * 62} -58', ('#FFFFFF', '#F6E6D4', '#B89A8C'), 9)
        a.vol(el(side * 63, -62, 10, 8), WHITE if not raw else BARE, edge=3)
    a.clay(
        blob([(-46, -14), (-38, -52), (0, -66), (38, -52), (46, -14), (28, 8), (0, 12), (-28, 8)]),
        colour,
        soft=15,
        light=0.85,
        inside=lambda: raw or (a.flat(el(12, -6, 34, 14), '#9A4616', 0.45, 6), specks(a, 0, -30, 34, 24, 16, '#7A3414', 2.2, 2, 0.6)),
    )
    a.line('M0 -62Q-4 -34 0 -8', colour[2], 3, 0.4, 1)
    a.gloss(-20, -48, 13, 6, -26, 0.85)
    if not raw:
        a.pipe('M14 -52L40 -76', GREENS, 4.6)
        [leaf(a, 20 + i * 6, -57 - i * 6, 15, 7, t, vein=False) for i, t in enumerate((-140, 20, -130, 10))]
    return a


def potato_slices(raw=False, spots=((-66, 6), (-40, 22), (-10, 30), (20, 30), (50, 20), (70, 4))):
    a = Food()
    for i, (x, y) in enumerate(spots):
        disc(
            a,
            x,
            y,
            21,
            9,
            PALE_SPUD if raw else SPUD,
            PALE_SPUD if raw else CRUST,
            k=0.72,
            wob=0.05,
            seed=i,
            inside=lambda: (
                raw or (a.line(el(x, y - 9, 18, 13), '#B4641C', 5, 0.7, 1.6), specks(a, x, y - 9, 12, 7, 5, '#9A5018', 2.4, i, 0.7))
            ),
        )
        if not raw:
            parsley(a, x + 4, y - 12, 8, i)
    return a


IN_PAN = ((-40, -20), (0, -28), (40, -20), (-52, 6), (-14, 2), (24, 2), (54, 8))


def porthole(layer='body'):
    """A brass porthole in the ship's side; (0, 0) is the middle of its oven."""
    a = Food()
    hole = el(0, -4, 72, 58)
    if layer == 'glow':
        return a.flat(hole, a.rad([(0, '#FFE68A'), (0.55, '#FF9A3A'), (1, '#C8402E')], 0.5, 0.8, 0.8))
    if layer == 'glass':
        glass(a, hole, 7, 0.12, '#FFF3D0', [streak(-50, -46, 15, 74), streak(-26, -54, 6, 84)])
        return a
    wall = rr(-104, -80, 208, 154, 14)
    a.cast(wall, 2, 6, 6, 0.3)
    a.vol(wall, 'paint', edge=9)
    for x in (-88, 88):
        for y in (-62, 56):
            a.ball(x, y, 7, BRASS)
    rim = el(0, -4, 88, 70)
    a.cast(rim, 1, 4, 4, 0.4)
    a.vol(rim, 'trim', edge=9)
    for i in range(8):
        t = i * math.pi / 4 + 0.4
        a.ball(math.cos(t) * 80, -4 + math.sin(t) * 63, 5, BRASS)
    a.hole(hole, ('#7A4A48', '#4E2C3C', '#2B1830'), edge=12)
    if layer == 'shut':
        a.vol(el(0, -4, 70, 56), BRASS, edge=11, flat=0.6)
        lock(a, 0, -16, 0.9)
    else:
        a.pipe('M-56 34H56', 'steel', 5)
    return a


def stew_pot(shut=False):
    a = Food()
    a.drop(2, 100, 88, 11, 0.36, 6)
    foot(a, -56, 92, 26, 16)
    foot(a, 56, 92, 26, 16)
    a.vol(rr(-88, 46, 176, 50, 14), 'paint', edge=8)
    a.hole(rr(-56, 54, 112, 28, 11), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 80} 4C{side * 106} -4 {side * 106} 34 {side * 78} 30', 'trim', 10)
    a.vol(tub(0, -14, 86, 78, 58, 42, 22), WHITE, edge=12, flat=0.6, inner=lambda a: a.line('M-90 22Q0 62 90 22', NAVY[1], 10))
    a.vol(ring(0, -14, 88, 44, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -13, 80, 37), WHITE, edge=12)
    if shut:
        embed(a, stew_lid(), 0, 0)
        lock(a, 0, -40, 0.9)
    return a


def stew_lid():
    a = Food()
    dome(a, 0, -12, 84, 54, WHITE, 0.5)
    a.line('M-78 -14Q0 24 78 -14', NAVY[1], 7)
    a.vol(el(0, -68, 17, 11), 'trim', edge=4)
    return a


def potato_stove():
    """Three pans on one stove; (0, 0) is its middle."""
    a = Food(760, 420)
    a.drop(2, 72, 284, 12, 0.36, 7)
    for x in (-240, 0, 240):
        foot(a, x, 62, 34, 18)
    a.vol(rr(-290, -46, 580, 108, 20), 'paint', edge=9)
    a.line('M-276 46H276', '#FFFFFF', 6, 0.9)
    return a


def potato_pan(shut=False):
    a = Food()
    a.pipe('M60 26L92 46', WALNUT, 12)
    a.vol(can2(0, -6, 88, 48, 16), 'iron', edge=7)
    a.vol(ring(0, -6, 89, 49, 8, 6), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -5, 81, 42), 'iron', edge=9)
    a.flat(el(0, -2, 70, 33), '#F4C23E', 0.28, 6)
    if shut:
        dome(a, 0, -4, 82, 44, 'iron', 0.5)
        a.vol(el(0, -50, 15, 9), 'trim', edge=3)
        lock(a, 0, -26, 0.8)
    return a


def deep_plate():
    a = Food()
    a.drop(2, 26, 92, 14, 0.34, 5)
    a.vol(el(0, -2, 100, 56), 'trim', edge=5)
    a.vol(el(0, -5, 95, 52), WHITE, edge=6)
    a.line(el(0, -5, 86, 45), NAVY[1], 5)
    return a.hole(el(0, -4, 74, 37), WHITE, edge=9, opacity=0.4)


D.update(
    {
        'pea-stew': stew(),
        'pea-stew-raw': stew(True),
        'cream-swirl': cream(),
        'roast-pigeon': pigeon(),
        'roast-pigeon-raw': pigeon(True),
        'sauteed-potatoes': potato_slices(),
        'sauteed-potatoes-raw': potato_slices(True, IN_PAN),
        'sauteed-potatoes-grill': potato_slices(False, IN_PAN),
        'porthole': porthole(),
        'porthole-shut': porthole('shut'),
        'porthole-glow': porthole('glow'),
        'porthole-glass': porthole('glass'),
        'stew-pot': stew_pot(),
        'stew-pot-shut': stew_pot(True),
        'stew-lid': stew_lid(),
        'small-flames': flames(40, 22),
        'potato-stove': potato_stove(),
        'potato-pan': potato_pan(),
        'potato-pan-shut': potato_pan(True),
        'deep-plate': deep_plate(),
    }
)


# Mussels


def mussel(a, x, y, turn, raw=False, s=1):
    a.group(f'translate({x} {y}) rotate({turn}) scale({s})')
    shell = blob([(-38, 4), (-22, -15), (10, -19), (36, -8), (38, 6), (18, 15), (-18, 13)])
    if not raw:
        a.group('rotate(-26 -36 4)')
        a.cast(shell, 1, 3, 2, 0.3)
        a.clay(shell, SHELL, soft=6, inside=lambda: a.flat(el(4, 2, 28, 10), '#B8C4E8', 0.85, 2))
        a.end()
        a.clay(blob([(-31, 2), (-14, -16), (16, -15), (33, -1), (18, 11), (-12, 11)]), MUSSEL, soft=7).gloss(0, -6, 8, 3, -8, 0.9)
        a.clay(
            blob([(-38, 4), (-20, 2), (12, 6), (38, 2), (34, 12), (10, 20), (-20, 15)]),
            SHELL,
            soft=5,
            inside=lambda: a.line('M-30 9Q4 20 32 8', '#8E9CCC', 3, 0.7, 0.6),
        )
    else:
        a.cast(shell, 1, 4, 3, 0.35)
        a.clay(
            shell,
            SHELL,
            soft=8,
            inside=lambda: [
                a.line(f'M-36 5Q{4 + k * 6} {-14 + k * 7} {34 - k * 2} {-4 + k * 5}', '#8E9CCC', 2.4, 0.55, 0.6) for k in range(3)
            ],
        )
        a.gloss(-4, -10, 12, 3, -8, 0.7)
    a.end()


MUSSELS = ((-44, -26, -14), (2, -36, 6), (46, -24, 20), (-54, 6, -24), (-8, -4, 2), (42, 8, 14), (-26, 28, -10), (18, 30, 8))


def mussels(raw=False):
    a = Food()
    a.drop(2, 18, 84, 20, 0.3, 6)
    for x, y, turn in MUSSELS:
        mussel(a, x, y, turn, raw, 0.92)
    return a


def baguette():
    a = Food()
    for x, y, turn in ((-58, -58, -22), (0, -76, 0), (58, -58, 22)):
        a.group(f'translate({x} {y}) rotate({turn}) scale(1.22)')
        outline = blob([(-22, 20), (-25, -8), (-14, -30), (8, -32), (24, -12), (24, 18), (0, 26)])
        piece(
            a,
            outline,
            CRUST,
            5,
            inside=lambda: (
                a.flat(blob([(-17, 15), (-19, -7), (-10, -24), (7, -26), (18, -10), (18, 13), (0, 20)]), CRUMB[1], 1, 1.4),
                specks(a, 0, -4, 13, 18, 9, '#D8B478', 2.8, x, 0.9),
            ),
        )
        a.end()
    return a


def lemons():
    a = Food()
    for x, y, turn in ((56, 30, -14), (-56, 32, 14)):
        wedge(a, x, y, 40, 'lemon', turn)
    return a


def garlic_parsley():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -8, 62, 34, 17, 4)):
        parsley(a, x, y, 13, i)
        i % 3 or bead(a, x + 6, y + 3, 4.4, 3.6, ('#FFFFFF', '#FFF4DC', '#D8C4A0'), 0, 0)
    return a


def mussel_pot(shut=False):
    a = Food()
    a.drop(2, 110, 88, 11, 0.36, 6)
    foot(a, -58, 98, 26, 16)
    foot(a, 58, 98, 26, 16)
    a.vol(rr(-90, 52, 180, 50, 14), 'paint', edge=8)
    a.hole(rr(-58, 60, 116, 28, 11), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 82} 0C{side * 108} -8 {side * 108} 34 {side * 80} 30', 'trim', 10)
    a.vol(tub(0, -18, 88, 80, 68, 43, 24), COPPER, edge=12, flat=0.6, highlight=[(-62, 24, 5, 18, 4, 0.7)])
    a.vol(ring(0, -18, 90, 45, 8, 6), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -17, 82, 38), COPPER, edge=12)
    if shut:
        embed(a, mussel_lid(), 0, 0)
        lock(a, 0, -44, 0.9)
    return a


def mussel_lid():
    a = Food()
    dome(a, 0, -16, 86, 60, COPPER, 0.5)
    a.line('M-80 -18Q0 22 80 -18', 'white', 4, 0.4, 1)
    a.vol(el(0, -78, 18, 12), BRASS, edge=4)
    return a


def enamel_dish():
    a = Food()
    a.drop(2, 34, 84, 13, 0.36, 5)
    for side in (-1, 1):
        a.pipe(f'M{side * 88} -6C{side * 112} -12 {side * 112} 14 {side * 86} 10', 'trim', 9)
    a.vol(tub(0, -6, 92, 80, 30, 50, 14), NAVY, edge=8, flat=0.6)
    a.vol(el(0, -6, 94, 51), 'trim', edge=5)
    a.hole(el(0, -4, 84, 43), WHITE, edge=10, opacity=0.4)
    return a


D.update(
    {
        'mussels-pot': mussels(),
        'mussels-pot-raw': mussels(True),
        'baguette-slices': baguette(),
        'lemon-wedges': lemons(),
        'garlic-parsley': garlic_parsley(),
        'mussel-pot': mussel_pot(),
        'mussel-pot-shut': mussel_pot(True),
        'mussel-lid': mussel_lid(),
        'enamel-dish': enamel_dish(),
    }
)


# Crème brûlée


def brulee(raw=False):
    a = Food()
    a.drop(2, 30, 76, 12, 0.38, 5)
    body = tub(0, -16, 84, 74, 42, 44, 12)
    a.vol(body, WHITE, edge=9, flat=0.6, inner=lambda a: [a.line(f'M{x} -14V44', '#B4BCD0', 3, 0.6, 0.8) for x in range(-78, 80, 13)])
    a.vol(el(0, -16, 85, 45), WHITE, edge=5)
    top = el(0, -15, 74, 37)
    a.hole(top, CUSTARD, edge=8)

    def skin():
        a.clay(el(0, -13, 73, 36), CUSTARD if raw else CARAMEL, soft=10)
        if raw:
            specks(a, 0, -14, 60, 27, 44, '#FFFFFF', 2.6, 2, 0.95)
            return
        for x, y, rx, ry in ((-30, -24, 24, 10), (26, -8, 28, 12), (-14, 6, 22, 8), (40, -26, 14, 6)):
            a.flat(el(x, y, rx, ry), '#8A3A10', 0.55, 5)
        a.line('M-46 -4L-16 -12L2 2L30 -6M-16 -12L-8 -34', '#FFE9A8', 2.6, 0.8, 0.5)
        a.shine('M-58 -18Q-44 -38 -8 -42', 5, 0.9)

    within(a, top, skin)
    return a


def raspberries():
    a = Food()
    for x, y in ((-34, -26), (-12, -18), (-26, -6)):
        a.cast(el(x, y, 14), 1, 4, 3, 0.34)
        for u, v in ((0, -10), (-8, -5), (8, -5), (-10, 3), (0, 1), (10, 3), (-5, 9), (6, 9)):
            bead(a, x + u, y + v, 5.6, 5.4, ('#FFA8BC', '#E63468', '#94123E'))
    leaf(a, -44, -30, 24, 12, -150)
    return a


def rosette():
    a = Food()
    swirl(a, 32, -2, 36, ('#FFFFFD', '#F8EFEA', '#CDB9C4'), 2)
    return a


def wafers():
    a = Food()
    for x, y, turn in ((34, -40, 24), (54, -32, 34)):
        a.group(f'translate({x} {y}) rotate({turn})')
        a.cast(rr(-9, -70, 18, 84, 8), 2, 4, 3, 0.3)
        a.vol(
            rr(-9, -70, 18, 84, 8),
            CRUST,
            edge=4,
            inner=lambda a: [a.line(f'M-12 {v}L12 {v - 14}', '#7A3E18', 4, 0.75) for v in range(-60, 24, 15)],
        )
        a.flat(el(0, -69, 7, 3), '#6A3418')
        a.end()
    return a


def torch_stand(shut=False):
    a = Food()
    a.drop(2, 106, 74, 11, 0.36, 6)
    foot(a, -46, 94, 24, 16)
    foot(a, 46, 94, 24, 16)
    a.vol(rr(-78, 30, 156, 68, 20), 'paint', edge=9)
    for x in (-44, 0, 44):
        a.flat(f'M{x} 54l5 10l11 1l-8 8l2 11l-10 -5l-10 5l2 -11l-8 -8l11 -1Z', '#FFF3D6', 0.95)
    a.vol(can2(0, 16, 82, 44, 18), 'trim', edge=6)
    a.vol(el(0, 16, 82, 44), DECK, edge=6, inner=lambda a: [a.line(f'M-84 {y}H84', '#8A5A34', 2.4, 0.5) for y in (-8, 6, 20, 34, 48)])
    if shut:
        dome(a, 0, 14, 74, 78, BRASS, 0.5)
        a.vol(el(0, -66, 14, 10), 'trim', edge=3)
        lock(a, 0, -22, 0.9)
    return a


def torch():
    """Its nozzle is (0, 0)."""
    a = Food()
    a.group('rotate(38)')
    a.vol(rr(-6, -26, 12, 26, 4), BRASS, edge=3)
    a.vol(rr(-17, -86, 34, 62, 12), RED, edge=7, highlight=[(-8, -58, 3, 16, 0, 0.7)])
    a.vol(rr(-12, -98, 24, 16, 6), 'steel', edge=4)
    a.pipe('M18 -44L32 -32', 'steel', 7)
    return a.end()


def torch_fire():
    a = Food()
    a.flat(el(-6, 20, 26, 12), '#FFB84A', 0.5, 6)
    for k, c in ((1, '#4A9CFF'), (0.62, '#B8E4FF'), (0.3, '#FFFFFF')):
        a.flat(f'M0 0Q{n(-16 * k)} {n(10 * k)} {n(-12 * k)} {n(30 * k)}Q{n(8 * k)} {n(20 * k)} 0 0Z', c, 0.92, 0.8)
    return a


def napkin():
    a = Food()
    a.drop(2, 30, 78, 11, 0.32, 5)
    cloth = poly([(-90, -4), (0, -52), (90, -4), (0, 46)], 8)
    a.cast(cloth, 1, 3, 2, 0.25)
    a.vol(
        cloth,
        WHITE,
        edge=5,
        inner=lambda a: [a.line(f'M{-100 + k * 18} {-54 + k * 9}l{90} {50}', NAVY[1], 4, 0.55) for k in range(-2, 12, 2)],
    )
    return a.line(poly([(-80, -4), (0, -46), (80, -4), (0, 40)], 8), RAMP['trim'][1], 4)


D.update(
    {
        'creme-brulee': brulee(),
        'creme-brulee-raw': brulee(True),
        'raspberries': raspberries(),
        'cream-rosette': rosette(),
        'wafers': wafers(),
        'torch-stand': torch_stand(),
        'torch-stand-shut': torch_stand(True),
        'torch': torch(),
        'torch-fire': torch_fire(),
        'napkin': napkin(),
    }
)


# Mint soda, ready in a little boat

GLASS = 'M-29 -128H29L24 -10Q23 0 14 0H-14Q-23 0 -24 -10Z'


def soda_glass():
    a = Food()
    a.drop(2, -1, 32, 7, 0.34, 4)
    return a.flat(GLASS, '#DDF3FB', 0.8).flat(el(0, -128, 29, 6), '#9CC9E6', 0.8)


def soda_filling():
    a = Food()
    return a.clay(
        'M-26 -114H26L22 -14Q21 -5 13 -5H-13Q-21 -5 -22 -14Z',
        'fill',
        soft=8,
        rim=0.05,
        inside=lambda: (specks(a, 0, -56, 19, 46, 20, '#FFFFFF', 2.4, 1, 0.8), a.flat(rr(-30, -40, 60, 40, 2), '#0E7A58', 0.35, 8)),
    )


def soda_front():
    a = Food()
    glass(a, GLASS, 5, 0.06)
    return a.shine('M-22 -116L-18 -20', 4, 0.85)


def mint_top():
    a = Food()
    a.pipe('M8 -70L24 -176', WHITE, 8)
    [a.line(f'M{n(10 + k * 3)} {-84 - k * 20}l4 -8', RED[1], 7) for k in range(5)]
    for x, y, t in ((-10, -112, 10), (10, -110, 40)):
        a.group(opacity=0.85)
        cube(a, x, y, 19, 'ice', t)
        a.end()
    for t in (-165, -120, -70):
        leaf(a, -10, -122, 30, 16, t, GREENS)
    return a


def soda_base():
    """The chest of ice that the boat stands on; (0, 0) is its foot."""
    a = Food(620, 520)
    a.drop(3, -2, 172, 18, 0.36, 8)
    a.vol(rr(-168, -52, 336, 52, 18), 'paint', edge=9)
    a.vol(rr(-176, -66, 352, 26, 12), 'trim', edge=6)
    for x in range(-140, 141, 40):
        a.line(f'M{x - 14} -20q7 -12 14 0t14 0', '#FFFFFF', 4, 0.9)
    return a


def boat():
    """About its keel; the glasses stand in it."""
    a = Food(720, 760)
    a.pipe('M0 -10V-330', DECK, 11)
    for side, c in ((-1, WHITE), (1, RED)):
        sail = f'M{side * 8} -318Q{side * 96} -250 {side * 118} -142H{side * 8}Z'
        a.cast(sail, 3, 5, 5, 0.25)
        a.vol(sail, c, edge=8, flat=0.7, bounce=0)
    flag = 'M0 -332L46 -346L0 -362Z'
    a.vol(flag, NAVY, edge=4)
    a.ball(0, -330, 7, BRASS)
    a.vol(el(0, -66, 160, 22), DECK, edge=6)
    a.hole(el(0, -64, 146, 16), DECK, edge=9)
    return a


def hull_front():
    a = Food(620, 420)
    hull = 'M-174 -72Q0 -28 174 -72Q160 14 100 20H-100Q-160 14 -174 -72Z'
    a.cast(hull, 0, -2, 3, 0.3)
    a.vol(hull, WHITE, edge=10, flat=0.6, inner=lambda a: a.flat('M-180 -6Q0 22 180 -6V40H-180Z', RED[1], 0.95))
    a.pipe('M-172 -71Q0 -28 172 -71', 'trim', 9)
    for x in (-92, 0, 92):
        a.vol(el(x, -26 + (8 if x == 0 else 0), 11), BRASS, edge=3)
        a.hole(el(x, -26 + (8 if x == 0 else 0), 6), NAVY, edge=2)
    return a


def waves():
    a = Food(620, 420)
    for y, c, o in ((-22, ('#D8F6FF', '#7CCBEA', '#3A8EC0'), 0), (-6, ('#B4E8FA', '#4FA8DC', '#2468A4'), 22)):
        d = (
            f'M-176 {y + 18}'
            + ''.join(
                f'Q{-165 + i * 44 + o * 0.5} {y - 14} {-154 + i * 44 + o * 0.5} {y + 2}T{-132 + i * 44 + o * 0.5} {y + 4}' for i in range(7)
            )
            + f'L176 {y + 18}Z'
        )
        a.clay(d, c, soft=5)
    return a


D.update(
    {
        'soda-glass': soda_glass(),
        'soda-glass-filling': soda_filling(),
        'soda-glass-front': soda_front(),
        'mint-top': mint_top(),
        'soda-boat': soda_base(),
        'boat': boat(),
        'hull': hull_front(),
        'waves': waves(),
    }
)


# What the player taps


def enamel(w, fill):
    return filled(bowl, w, fill, c=WHITE, h=0.42)


D.update(
    {
        'supply-roast-pigeon': filled(
            chest, 190, lambda a, x, y, rx, ry: [embed(a, pigeon(True), x + u, y + v + 20, 0.52) for u, v in ((-36, -6), (36, -6), (0, 10))]
        ),
        'supply-pea-stew': filled(
            basket,
            186,
            lambda a, x, y, rx, ry: (
                peas(a, x, y - 4, rx * 0.9, ry * 0.9, 40, 3),
                [leaf(a, x + u, y - 8, 62, 17, t, PEAS) for u, t in ((-8, -150), (16, -28))],
            ),
        ),
        'supply-cream-swirl': filled(
            pot,
            170,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFFFFF', '#FFFBF0', '#DCD4C0')),
                a.pipe(f'M{x + 12} {y + 4}L{x + 54} {y - 62}', DECK, 11),
            ),
            c='paint',
        ),
        'supply-mussels-pot': filled(
            chest,
            146,
            lambda a, x, y, rx, ry: [
                mussel(a, x + u, y + v, t, True, 0.62)
                for u, v, t in ((-26, -12, -10), (24, -12, 14), (-8, 2, 4), (-30, 14, -16), (28, 14, 8))
            ],
        ),
        'supply-baguette-slices': filled(
            basket,
            132,
            lambda a, x, y, rx, ry: [
                (
                    a.group(f'translate({x + u} {y + 4}) rotate({t})'),
                    a.clay(
                        rr(-13, -76, 26, 84, 13),
                        CRUST,
                        soft=7,
                        inside=lambda: [a.line(f'M-9 {v}L9 {v - 10}', '#FFF2CC', 5, 0.9, 0.6) for v in (-52, -34, -16)],
                    ),
                    a.end(),
                )
                for u, t in ((-24, -16), (0, 0), (24, 16))
            ],
        ),
        'supply-lemon-wedges': enamel(
            132,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v - 6, 20, 17), 1, 3, 2, 0.3),
                    a.clay(
                        blob(
                            [
                                (x + u - 25, y + v - 6),
                                (x + u - 12, y + v - 22),
                                (x + u + 12, y + v - 22),
                                (x + u + 25, y + v - 6),
                                (x + u + 10, y + v + 9),
                                (x + u - 10, y + v + 9),
                            ]
                        ),
                        'lemon',
                        soft=8,
                    ),
                    a.gloss(x + u - 8, y + v - 14, 6, 3),
                )
                for u, v in ((-26, -2), (26, -2), (0, 8))
            ],
        ),
        'supply-garlic-parsley': enamel(
            132,
            lambda a, x, y, rx, ry: (
                [frill(a, x + u, y + v - 8, 30, 17, 'herb', i, 8, u) for i, (u, v) in enumerate(((-22, -4), (22, -4), (0, 4)))],
                [bead(a, x + u, y + v, 10, 9, ('#FFFFFF', '#FFF4E4', '#D0B8B0')) for u, v in ((-26, 8), (24, 8))],
            ),
        ),
        'supply-raspberries': enamel(
            158, lambda a, x, y, rx, ry: [embed(a, raspberries(), x + u + 22, y + v + 12, 0.8) for u, v in ((-34, -4), (26, -6), (-4, 8))]
        ),
        'supply-cream-rosette': enamel(
            158, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.6, rx * 0.86, ('#FFFFFD', '#F8EFEA', '#CDB9C4'), 2)
        ),
        'supply-wafers': filled(
            jar,
            166,
            lambda a, x, y, r, h: [
                (
                    a.group(f'translate({x + u} {y + h}) rotate({t})'),
                    a.vol(
                        rr(-9, -118, 18, 110, 8),
                        CRUST,
                        edge=4,
                        inner=lambda a: [a.line(f'M-12 {v}L12 {v - 14}', '#7A3E18', 4, 0.75) for v in range(-108, 10, 15)],
                    ),
                    a.end(),
                )
                for u, t in ((-34, -8), (-12, -2), (10, 3), (32, 9))
            ],
        ),
    }
)


# The room: signal flags, and buoys between the windows


def flags():
    def things(a, i, x):
        c = (RED, NAVY, ('#FFF0A0', '#FFCE3A', '#C8900E'), WHITE)[i % 4]
        flag = poly([(-30, 2), (30, 2), (26, 58), (-26, 58)], 5)
        a.cast(flag, 2, 5, 4, 0.2)
        a.vol(
            flag,
            c,
            edge=5,
            bounce=0,
            inner=lambda a: a.flat(
                (rr(-8, -4, 16, 70, 2), el(0, 30, 14), poly([(-30, 2), (30, 2), (0, 34)], 2), rr(-34, 22, 68, 16, 2))[i % 4],
                (WHITE, WHITE, NAVY, RED)[i % 4][1],
                0.95,
            ),
        )

    return hung(things, 80, DECK)


def buoy():
    a = Food()
    a.pipe('M0 -96Q-2 -74 0 -62', DECK, 6)
    ring_path = ring(0, 0, 72, 72, 27)
    a.cast(el(0, 0, 72), 3, 7, 6, 0.22)
    a.vol(ring_path, WHITE, edge=11, rule='evenodd', flat=0.7)
    for t in (45, 135, 225, 315):
        a.group(f'rotate({t})')
        a.vol(rr(-17, -74, 34, 31, 6), RED, edge=5)
        a.end()
    return a.line(el(0, 0, 76), DECK[1], 4, 0.9)


D['flags'], D['buoy'] = flags(), buoy()
D['wants-cream'] = wants(
    drawn(lambda a: (liquid(a, 0, 10, 27, 12, ('#C8EE8A', '#7CBE48', '#3E7E2E'), swirl=False), swirl(a, 0, 12, 20, 'milk', 3, 0.56))), 1
)

save_restaurant('021-riverboat', D, sys.argv[1:])
