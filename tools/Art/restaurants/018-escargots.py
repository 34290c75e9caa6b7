"""The Golden Snail of Paris: escargots, scallops in their shell, onion soup, grape juice from the press."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, ring, rr, tub
from food.cookshop import CEDAR, CHINA, COPPER, GREENS, filled, flames, hung, piece, piled
from food.shapes import bead, block, can2, cube, disc, dome, hsh, leaf, mushroom, pour, round_, scatter, specks
from food.station import lock
from food.ware import basket, chest, ground, liquid, pot, within
from kitchen.parts import foot, glass, knob

SHELL = ('#FFDC94', '#D58C3C', '#82401E')
RAW_SHELL = ('#EFE6E2', '#BCA8AE', '#7C6880')
HERB = ('#D8F56E', '#7CBF2E', '#3A7A26')
FAN = ('#FFF6EC', '#FFC9B4', '#D27A7C')
SEARED = ('#FFE29A', '#EBA23C', '#B0601E')
CREAMY = ('#FFFDF4', '#FCEBD0', '#D6B490')
SAFFRON = ('#FFF08A', '#FFC21E', '#DB8608')
STONEWARE = ('#C88A5C', '#8A4C2C', '#4E2618')
GLAZED = ('#FFF6E2', '#F0D8B0', '#B8926A')
SOUP = ('#FFC66A', '#CE7A24', '#7E3E14')
GRAPE = ('#D694F4', '#8E3CB8', '#4A1868')
OAK = ('#E7B377', '#BE7F45', '#7C4A28')
D = {}


# Escargots: six on a dish, their mouths towards the guest

SNAILS = ((-50, -36, 0), (4, -42, 1), (54, -32, 2), (-56, 8, 3), (-2, 8, 4), (52, 12, 5))


def snail(a, x, y, i, raw=False, s=1):
    colour = RAW_SHELL if raw else SHELL
    a.group(f'translate({x} {y}) rotate({(-8, 4, 10, -4, 6, -10)[i]}) scale({s})')
    a.cast(el(0, -12, 27, 22), 2, 7, 4, 0.4)
    a.clay(
        blob([(-8, 8), (6, 12), (30, 12), (38, 4), (26, -4), (0, -8)]),
        ('#E9C9A0', '#A87C58', '#5E3C34') if not raw else ('#E6D6D0', '#B49C98', '#7A6470'),
        soft=6,
    )
    coil = 'M' + 'L'.join(f'{n(-3 + math.cos(t) * t * 1.78)} {n(-14 + math.sin(t) * t * 1.5)}' for t in [k * 0.3 for k in range(2, 46)])
    a.clay(
        blob(round_(-3, -14, 28, 24, 0.02, i)),
        colour,
        soft=9,
        inside=lambda: (a.line(coil, colour[2], 4.4, 0.85), a.line(coil, colour[0], 1.8, 0.9)),
    )
    a.gloss(-14, -27, 8, 4, -24, 0.8)
    a.end()


def snails(raw=False):
    a = Food()
    for x, y, i in SNAILS:
        snail(a, x, y, i, raw)
    return a


def herb_butter():
    a = Food()
    for x, y, i in SNAILS:
        spot = blob(
            [(x - 13, y - 8), (x + 2, y - 18), (x + 22, y - 10), (x + 34, y + 4), (x + 25, y + 13), (x + 12, y + 5), (x - 4, y + 9)]
        )
        piece(a, spot, HERB, 5, inside=lambda: specks(a, x + 8, y - 2, 20, 10, 9, '#2C7A2A', 2.6, i, 0.9))
        a.gloss(x + 4, y - 10, 7, 2.6, -8, 0.9)
    return a


def snail_pan(shut=False):
    """An iron dish with a hollow for each snail, over a flame."""
    a = Food()
    a.drop(2, 112, 88, 11, 0.36, 6)
    foot(a, -58, 98, 28, 20)
    foot(a, 58, 98, 28, 20)
    a.vol(rr(-92, 40, 184, 66, 18), 'paint', edge=9)
    a.hole(rr(-62, 52, 124, 28, 12), 'iron', edge=7)
    knob(a, 0, 92, 9)
    for side in (-1, 1):
        a.pipe(f'M{side * 88} -18Q{side * 110} -14 {side * 104} 6', 'trim', 12)
    a.vol(can2(0, -8, 95, 58, 20), 'iron', edge=8)
    a.vol(ring(0, -10, 96, 59, 8, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -9, 88, 52), 'iron', edge=8)
    for x, y, _ in SNAILS:
        a.hole(el(x * 0.84, y * 0.84 - 6, 22, 14), ('#8B7DAE', '#56497A', '#2F2450'), edge=6)
    if shut:
        dome(a, 0, -4, 90, 78, COPPER, 0.6)
        a.vol(el(0, -80, 15, 11), 'trim', edge=4)
        lock(a, 0, -34, 0.9)
    return a


def snail_plate():
    a = Food()
    a.drop(2, 26, 92, 16, 0.34, 5)
    a.vol(el(0, -2, 100, 56), 'trim', edge=5)
    a.vol(el(0, -5, 95, 52), CHINA, edge=6)
    for i in range(6):
        a.hole(el(math.cos(i * 1.047) * 54, -6 + math.sin(i * 1.047) * 29, 20, 12), CHINA, edge=4, opacity=0.3)
    return a.hole(el(0, -6, 16, 10), CHINA, edge=4, opacity=0.3)


def steamer():
    """A wide copper pot; (0, 0) is its foot."""
    a = Food()
    a.drop(2, -4, 116, 15, 0.4, 7)
    a.vol(rr(-106, -44, 212, 42, 16), 'paint', edge=8)
    a.hole(rr(-72, -38, 144, 26, 10), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 102} -96C{side * 134} -104 {side * 134} -66 {side * 98} -70', 'trim', 11)
    a.vol(tub(0, -108, 108, 98, 62, 44, 26), COPPER, edge=13, flat=0.6, highlight=[(-76, -70, 6, 18, 4, 0.7)])
    a.vol(ring(0, -108, 110, 46, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    return a.hole(el(0, -107, 101, 39), COPPER, edge=12)


def steamer_lid():
    a = Food()
    dome(a, 0, -106, 104, 62, COPPER, 0.4)
    a.pipe('M-66 -136Q0 -112 66 -136', 'trim', 5)
    a.vol(el(0, -168, 16, 12), 'trim', edge=4)
    return a


def steamer_snails():
    a = Food()
    for x, y, i in ((-48, -118, 0), (4, -124, 1), (54, -116, 2), (-22, -94, 3), (30, -94, 4)):
        snail(a, x, y, i, True, 0.86)
    return a


D.update(
    {
        'escargots': snails(),
        'escargots-raw': snails(True),
        'herb-butter': herb_butter(),
        'snail-pan': snail_pan(),
        'snail-pan-shut': snail_pan(True),
        'pan-fire': flames(46, 26),
        'snail-plate': snail_plate(),
        'supply-escargots': steamer(),
        'steamer-lid': steamer_lid(),
        'steamer-snails': steamer_snails(),
        'steamer-fire': flames(58, 20),
    }
)


# Scallops: mushrooms go into the shell first


def fan(a, x, y, w, colour=FAN):
    """A scallop shell that lies open, its hinge towards the guest."""
    a.group(f'translate({x} {y}) scale({w / 100})')
    rim = []
    for i in range(19):
        t = math.radians(172 + i * 196 / 18)
        k = 1 if i % 2 else 0.91
        rim.append((math.cos(t) * 100 * k, -10 + math.sin(t) * 62 * k))
    outline = blob(rim + [(62, 24), (26, 40), (30, 54), (-30, 54), (-26, 40), (-62, 24)], 0.7)
    a.cast(outline, 2, 8, 6, 0.36)

    def ribs():
        for i in range(9):
            t = math.radians(182 + i * 22)
            u, v = math.cos(t) * 104, -10 + math.sin(t) * 66
            a.line(f'M0 46L{n(u)} {n(v)}', colour[2], 6, 0.42, 1.6)
            a.line(f'M-4 46L{n(u - 5)} {n(v)}', '#FFFFFF', 5, 0.7, 1.4)
        a.flat(el(0, 0, 62, 34), '#FFF8F0', 0.75, 9)

    a.clay(outline, colour, soft=9, inside=ribs, light=0.7)
    a.end()


def mushroom_shell():
    a = Food()
    fan(a, 0, 0, 104)
    for x, y, s, turn in ((-54, -26, 23, -34), (-20, -44, 23, -12), (18, -44, 23, 14), (52, -26, 23, 34)):
        mushroom(a, x, y, s, turn)
    return a


def slices():
    a = Food()
    for x, y, turn in ((-18, 2, -24), (14, -4, 16)):
        mushroom(a, x, y, 24, turn)
    return a


def scallops(raw):
    a = Food()
    for x, y in ((-36, -8), (36, -8), (0, 17)):
        top = ('#FFFFFF', '#FFF2EC', '#E8C4C0') if raw else SEARED
        disc(
            a,
            x,
            y,
            32,
            16,
            top,
            CREAMY,
            k=0.68,
            inside=lambda: (
                raw
                or (
                    a.flat(el(x, y - 17, 17, 10), '#B5621E', 0.5, 4),
                    a.line(f'M{x - 16} {y - 21}L{x + 14} {y - 11}', '#8A3E14', 4, 0.6, 0.8),
                    a.line(f'M{x - 12} {y - 10}L{x + 16} {y - 22}', '#8A3E14', 4, 0.6, 0.8),
                )
            ),
        )
        a.gloss(x - 9, y - 23, 8, 3, -14, 0.8)
    return a


def saffron():
    a = Food()
    pour(
        a,
        [
            (-58, -20),
            (-36, -34),
            (-12, -24),
            (12, -34),
            (38, -32),
            (60, -16),
            (50, -2),
            (36, -12),
            (24, 0),
            (18, 20),
            (6, 24),
            (0, 8),
            (-12, 0),
            (-22, 12),
            (-34, 10),
            (-38, -8),
            (-50, -4),
        ],
        SAFFRON,
        soft=7,
    )
    for i, (x, y) in enumerate(((-40, -22), (-14, -14), (16, -22), (42, -20), (8, 6), (-28, -2))):
        bead(a, x, y, 5, 3.4, GREENS, i * 50)
    return a


def shell_grill(shut=False, glow=False):
    a = Food()
    pit = rr(-90, -62, 180, 106, 46)

    def fire():
        chance = hsh(3)
        for row in range(5):
            for x in range(-92 + row % 2 * 14, 96, 28):
                cube(
                    a,
                    x,
                    -54 + row * 24,
                    chance.uniform(23, 29),
                    ('#FFC46A', '#E2562E', '#7A2038') if glow else ('#8072A4', '#4C3E70', '#2A2048'),
                    chance.uniform(0, 90),
                    soft=0.3,
                )
        for v in range(-70, 60, 25):
            a.line(f'M-96 {v + 5}H96', '#2B2145', 8, 0.5, 2)
            a.pipe(f'M-96 {v}H96', ('#F4E8D8', '#BCA68E', '#6A5462'), 6)

    if glow:
        a.flat(pit, '#F0602A')
        within(a, pit, fire)
        return a
    a.drop(2, 106, 96, 11, 0.36, 6)
    foot(a, -70, 92, 30, 18)
    foot(a, 70, 92, 30, 18)

    def fans(a):
        for x in range(-90, 91, 36):
            a.flat(f'M{x} 84L{x - 17} 66A17 13 0 0 1 {x + 17} 66Z', '#FFF3D6', 0.9)

    a.vol(rr(-102, 20, 204, 80, 16), 'paint', edge=9, inner=fans)
    rim = rr(-103, -74, 206, 130, 52)
    a.cast(rim, 0, 4, 3, 0.35)
    a.vol(rim, 'trim', edge=8, flat=0.4)
    a.hole(pit, 'iron', edge=12)
    within(a, pit, fire)
    if shut:
        a.vol(rr(-96, -78, 192, 126, 50), 'iron', edge=14, flat=0.7, highlight=[(-50, -52, 30, 8, -12, 0.5)])
        lock(a, 0, -20, 0.9)
    return a


def sea_plate():
    a = Food()
    a.drop(2, 26, 96, 15, 0.34, 5)
    a.vol(el(0, -2, 101, 54), 'trim', edge=5)
    a.vol(el(0, -5, 96, 50), ('#E2F8FF', '#9AD4E8', '#4E90B4'), edge=6)
    return a.hole(el(0, -5, 74, 35), ('#F4FDFF', '#C4E8F4', '#7AB4CE'), edge=5, opacity=0.3)


def ice_tray():
    """Scallops wait on crushed ice, each in the hollow that fits its shell."""
    a = Food()
    a.drop(2, 46, 98, 12, 0.36, 5)
    a.vol(rr(-100, -50, 200, 102, 40), 'paint', edge=8, flat=0.6)
    a.vol(ring(0, -6, 100, 46, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    bed = el(0, -6, 91, 39)
    a.hole(bed, ('#DFF6FF', '#8CC8EA', '#3A78B4'), edge=8)
    within(a, bed, lambda: [cube(a, x, y, 23 + i % 3 * 3, 'ice', i * 37) for i, (x, y) in enumerate(scatter(0, -6, 88, 36, 40, 4))])
    a.group('translate(0 -6) scale(.5 .42)')
    rim = [
        (math.cos(t) * 100 * k, -10 + math.sin(t) * 72 * k)
        for t, k in [(math.radians(172 + i * 196 / 18), 1 if i % 2 else 0.9) for i in range(19)]
    ]
    a.flat(blob(rim + [(62, 30), (26, 50), (30, 66), (-30, 66), (-26, 50), (-62, 30)], 0.7), '#5AA0D0', 0.75, 2)
    [
        a.line(f'M0 52L{n(math.cos(math.radians(t)) * 88)} {n(-10 + math.sin(math.radians(t)) * 62)}', '#E4F8FF', 7, 0.7)
        for t in range(190, 360, 32)
    ]
    a.end()
    return a


def mushroom_pot(front=False):
    a = Food()
    wall = 'M-84 0A84 35 0 0 0 84 0Q82 60 0 62Q-82 60 -84 0Z'
    if front:
        a.vol(
            wall, ('#FFFFFF', '#F4ECE0', '#B8A898'), edge=10, flat=0.6, inner=lambda a: a.line('M-90 34Q0 74 90 34', RAMP['paint'][1], 11)
        )
        return a.pipe('M-83 1A83 34 0 0 0 83 1', 'trim', 7)
    a.drop(2, 60, 62, 11, 0.4, 5)
    a.vol(el(0, 0, 86, 37), 'trim', edge=4)
    return a.hole(el(0, 1, 78, 31), GLAZED, edge=12)


def mushroom_board():
    a = Food()
    a.drop(2, -6, 98, 15, 0.36, 6)
    a.vol(rr(-98, -92, 196, 90, 16), 'trim', edge=6)
    a.vol(rr(-98, -108, 196, 88, 16), CEDAR, edge=7)
    [a.vol(rr(x, -110, 22, 92, 9), 'trim', edge=5) for x in (-102, 80)]
    for x, y, s in ((-58, -96, 34), (-20, -112, 36), (-40, -64, 34)):
        a.drop(x + 2, y + 16, s * 0.7, 8, 0.3, 3)
        a.vol(rr(x - s * 0.34, y - 6, s * 0.68, s * 0.66, 9), ('#FFFDF6', '#F2E4D2', '#C4A898'), edge=5)
        dome(a, x, y, s, s * 0.92, ('#FFFFFF', '#F2DCC4', '#B08A78'), 0.3, shadow=0)
    for x, y, turn in ((46, -54, -18), (68, -78, 12), (30, -84, 4)):
        mushroom(a, x, y, 19, turn)
    return a


def slicer():
    a = Food()
    a.group('rotate(8)')
    blade = 'M-46 -12H36V-40Q-20 -40 -46 -12Z'
    a.cast(blade, 2, 6, 4, 0.3)
    a.vol(blade, 'steel', edge=4, flat=0.6)
    a.pipe('M44 -30H86', 'trim', 15)
    return a.end()


D.update(
    {
        'mushroom-shell': mushroom_shell(),
        'mushroom-shell-portion': slices(),
        'scallops': scallops(False),
        'scallops-raw': scallops(True),
        'saffron-cream': saffron(),
        'shell-grill': shell_grill(),
        'shell-grill-shut': shell_grill(True),
        'shell-grill-glow': shell_grill(glow=True),
        'sea-plate': sea_plate(),
        'ice-tray': ice_tray(),
        'mushroom-pot': mushroom_pot(),
        'mushroom-pot-front': mushroom_pot(True),
        'supply-mushroom-shell': mushroom_board(),
        'slicer': slicer(),
    }
)


# Onion soup, in a bowl with lion's heads


def strips(a, x, y, rx, ry, count, colour, seed=1):
    chance = hsh(seed)
    for u, v in scatter(x, y, rx, ry, count, seed):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(-60, 60)})')
        a.pipe('M-15 4Q0 -10 15 4', colour, 6)
        a.end()


def onion_soup(raw=False):
    a = Food()
    a.drop(2, 48, 62, 11, 0.4, 5)
    for side in (-1, 1):
        a.clay(el(side * 93, -8, 17, 16), STONEWARE, soft=6)
        a.flat(el(side * 93, -10, 8, 8), '#E8B080', 0.8, 1)
        for u in (-4, 4):
            a.flat(el(side * 93 + u, -12, 1.9, 2.4), '#3A1A12')
    a.vol(
        basin(0, -30, 92, 78, 44, 0.5),
        GLAZED,
        edge=12,
        flat=0.6,
        inner=lambda a: a.flat('M-100 -40H100V2Q0 34 -100 2Z', STONEWARE[1], 1, 2),
    )
    a.vol(el(0, -30, 93, 45), STONEWARE, edge=5)
    well = el(0, -29, 83, 37)
    a.hole(well, STONEWARE, edge=12)

    def inside():
        liquid(a, 0, -29, 82, 36, ('#FFF4D0', '#F2D494', '#C89A54') if raw else SOUP, swirl=False)
        strips(a, 0, -28, 66, 24, 13, ('#FFFFFF', '#F4EEDC', '#C8B894') if raw else ('#FFE8A8', '#EDAE4C', '#A8641E'), 2)
        if not raw:
            a.line(el(0, -28, 78, 33), '#FFD978', 9, 0.8, 2)
            a.line(el(0, -27, 80, 34), '#9A4A14', 3, 0.6, 1)

    within(a, well, inside)
    return a


def toast():
    a = Food()
    for x, y, turn in ((-30, -44, -10), (32, -38, 12)):
        a.group(f'translate({x} {y}) rotate({turn})')
        disc(a, 0, 6, 34, 12, ('#FFF2CC', '#F2CC86', '#C08A46'), ('#F2B868', '#C07430', '#7A3E18'), k=0.62)
        pour(
            a,
            [(-30, -6), (-16, -24), (8, -26), (30, -12), (32, 2), (22, 14), (14, 4), (2, 8), (-8, 20), (-16, 6), (-28, 6)],
            ('#FFF6A8', '#FFD048', '#DE9018'),
            soft=6,
        )
        for u, v in ((-10, -12), (8, -14), (14, -2)):
            a.flat(el(u, v, 5, 3), '#C8701E', 0.6, 1)
        a.end()
    return a


def chives():
    a = Food()
    for i, (x, y) in enumerate(scatter(0, -32, 58, 24, 17, 3)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 47})')
        a.pipe('M-7 0H7', GREENS, 6.4)
        a.end()
    leaf(a, 30, -64, 40, 12, -36)
    leaf(a, 30, -64, 36, 11, -78)
    return a


def salamander(shut=False):
    """A gratin oven, open to the front; its heat comes from above."""
    a = Food()
    a.drop(2, 106, 92, 11, 0.36, 6)
    foot(a, -66, 94, 28, 18)
    foot(a, 66, 94, 28, 18)
    a.box(-96, -112, 192, 212, 20, 'paint', r=24, edge=11)
    mouth = rr(-78, -82, 156, 134, 22)
    a.vol(rr(-85, -89, 170, 148, 27), 'trim', edge=6, flat=0.5)
    a.hole(mouth, 'iron', edge=13)
    for x in range(-60, 61, 24):
        a.pipe(f'M{x} -74V-60', ('#9A8CB8', '#5E5084', '#33285A'), 11)
    a.pipe('M-72 44H72', 'steel', 6)
    knob(a, -44, 78, 9)
    knob(a, 44, 78, 9, turn=40)
    if shut:
        a.vol(mouth, COPPER, edge=11, flat=0.6, highlight=[(-40, -58, 22, 7, -14, 0.6)])
        lock(a, 0, -22, 0.9)
    return a


def salamander_glow():
    a = Food()
    mouth = rr(-78, -82, 156, 134, 22)
    a.flat(mouth, a.rad([(0, '#FFD45E', 0.95), (0.5, '#F2762B', 0.7), (1, '#8E2438', 0.35)], 0.5, 0.02, 0.9))
    for x in range(-60, 61, 24):
        a.line(f'M{x} -74V-60', '#FF8A2E', 14, 0.9, 3)
        a.line(f'M{x} -74V-60', '#FFF3B0', 8)
    return a


def saucer():
    a = Food()
    a.drop(2, 44, 90, 14, 0.34, 5)
    a.vol(el(0, 22, 98, 40), 'trim', edge=5)
    a.vol(el(0, 19, 93, 36), ('#FFFFFF', '#F4ECE0', '#B8A898'), edge=5)
    return a.line(el(0, 18, 78, 28), RAMP['paint'][1], 5, 0.8).hole(el(0, 20, 44, 15), CHINA, edge=4, opacity=0.25)


def onion_pan():
    """(0, 0) is its foot."""
    a = Food()
    a.drop(2, 0, 92, 13, 0.38, 6)
    a.vol(rr(-84, -38, 168, 38, 14), 'paint', edge=8)
    a.hole(rr(-54, -32, 108, 22, 9), 'iron', edge=5)
    a.vol(tub(0, -76, 84, 78, 34, 34, 16), COPPER, edge=10, flat=0.6)
    a.vol(ring(0, -76, 86, 36, 8, 6), 'trim', edge=4, rule='evenodd')
    return a.hole(el(0, -75, 78, 30), COPPER, edge=9)


def onions():
    a = Food()
    within(
        a,
        el(0, -75, 78, 30),
        lambda: (a.flat(el(0, -72, 76, 28), '#C8842E'), strips(a, 0, -76, 66, 22, 24, ('#FFF2C4', '#F6C468', '#B87424'), 4)),
    )
    return a


def spoon():
    a = Food()
    a.pipe('M0 0L46 -74', OAK, 11)
    a.vol(el(-3, 4, 17, 11), OAK, edge=4)
    return a


def onion_pot(front=False):
    a = Food()
    wall = 'M-82 -6A82 34 0 0 0 82 -6L76 50Q0 78 -76 50Z'
    if front:
        a.vol(wall, 'iron', edge=10, flat=0.6, highlight=[(-58, 30, 5, 14, 4, 0.6)])
        a.pipe('M-81 -5A81 33 0 0 0 81 -5', 'trim', 7)
        for side in (-1, 1):
            a.pipe(f'M{side * 78} 8C{side * 104} 2 {side * 104} 34 {side * 74} 32', 'trim', 9)
        return a
    a.drop(2, 58, 76, 12, 0.4, 5)
    a.vol(el(0, -6, 84, 36), 'trim', edge=4)
    return a.hole(el(0, -5, 76, 30), 'iron', edge=12)


def pot_of_soup():
    a = Food()
    within(
        a,
        el(0, -5, 76, 30),
        lambda: (liquid(a, 0, 0, 74, 28, SOUP, swirl=False), strips(a, 0, 0, 58, 18, 10, ('#FFE8A8', '#EDAE4C', '#A8641E'), 2)),
    )
    return a


D.update(
    {
        'onion-soup': onion_soup(),
        'onion-soup-raw': onion_soup(True),
        'onion-soup-portion': pot_of_soup(),
        'cheese-toast': toast(),
        'chives': chives(),
        'salamander': salamander(),
        'salamander-shut': salamander(True),
        'salamander-glow': salamander_glow(),
        'saucer': saucer(),
        'onion-pan': onion_pan(),
        'onions': onions(),
        'spoon': spoon(),
        'onion-pot': onion_pot(),
        'onion-pot-front': onion_pot(True),
    }
)


# Grape juice. The goblet and the press stand on their foot.

BOWL = 'M-37 -136C-42 -88 -30 -62 -6 -58H6C30 -62 42 -88 37 -136Z'


def goblet():
    a = Food()
    a.drop(2, -2, 34, 8, 0.34, 4)
    a.vol(el(0, -5, 31, 8), ('#FFFFFF', '#CDE9F6', '#7DB2D6'), edge=3)
    a.pipe('M0 -8V-58', ('#FFFFFF', '#CDE9F6', '#7DB2D6'), 8)
    return a.flat(BOWL, '#DDF3FB', 0.8).flat(el(0, -136, 37, 8), '#9CC9E6', 0.8)


def goblet_filling():
    a = Food()
    return a.clay('M-34 -122C-36 -86 -26 -66 -6 -62H6C26 -66 36 -86 34 -122Z', 'fill', soft=8, rim=0.05).flat(
        el(0, -122, 34, 7), '#FFFFFF', 0.35
    )


def goblet_front():
    a = Food()
    glass(a, BOWL, 5, 0.06)
    return a.shine('M-30 -122C-31 -98 -25 -80 -16 -72', 4, 0.85)


def bunch(a, x, y, s=1, leafy=True):
    a.group(f'translate({x} {y}) scale({s})')
    if leafy:
        for turn in (-165, -120, -62, -15):
            leaf(a, 0, -4, 32, 19, turn, GREENS)
    for u, v in ((-16, 6), (0, 4), (16, 6), (-9, 19), (8, 19), (0, 32)):
        bead(a, u, v, 10.5, 10.5, GRAPE)
    a.end()


def press():
    a = Food(520, 820)
    a.drop(3, -4, 172, 20, 0.36, 8)
    a.vol(
        rr(-164, -296, 328, 276, 22),
        OAK,
        edge=10,
        inner=lambda a: [a.line(f'M{x} -296V-20', '#7C4A28', 3, 0.45, 1) for x in range(-110, 115, 55)],
    )
    a.hole(rr(-142, -240, 284, 190, 22), ('#8A5A70', '#5E3450', '#381C38'), edge=13)
    a.vol(rr(-172, -46, 344, 46, 16), 'paint', edge=9)
    a.vol(rr(-164, -66, 328, 34, 14), 'trim', edge=7)
    for x in range(-140, 141, 20):
        a.flat(rr(x - 3, -58, 6, 17, 3), '#4A3F69', 0.45)
    for side in (-1, 1):
        a.vol(rr(side * 146 - 15, -500, 30, 240, 10), 'paint', edge=7)
    a.vol(rr(-172, -528, 344, 44, 18), 'paint', edge=9)
    a.flat(el(0, -506, 9), '#FFE9A8', 0.8)
    a.hole(el(0, -384, 118, 36), OAK, edge=12)
    return a


def press_basket(a):
    """The near half of the tub: staves with gaps between them."""
    for x in range(-112, 113, 28):
        sag = 30 * math.sqrt(max(0, 1 - (x / 122) ** 2))
        a.vol(rr(x - 12, -384 + sag, 24, 92, 6), ('#F6CC90', '#D29450', '#8C5430'), edge=5)
    for y in (-362, -306):
        a.pipe(f'M-122 {y}Q0 {y + 58} 122 {y}', 'trim', 11)
    for x in (-104, 0, 104):
        a.vol(rr(x - 10, -274, 20, 44, 8), 'honey', edge=4, flat=0.8)


def press_grapes():
    """About the middle of the tub."""
    a = Food()
    for u, v in scatter(0, -8, 100, 26, 40, 2):
        bead(a, u, v, 13, 12, GRAPE)
    for x, turn in ((-50, -150), (46, -30)):
        leaf(a, x, -16, 34, 18, turn, GREENS)
    return a


def handle_bar():
    a = Food()
    a.pipe('M-74 0H74', OAK, 17)
    a.ball(-76, 0, 13, 'honey')
    a.ball(76, 0, 13, 'honey')
    a.ball(0, 0, 15, 'steel')
    return a


def plunger():
    """The board that sinks onto the grapes, with its screw."""
    a = Food()
    a.cast(el(0, 4, 92, 24), 0, 7, 5, 0.35)
    a.vol(can2(0, -6, 92, 24, 12), OAK, edge=7)
    a.vol(el(0, -6, 92, 24), ('#F6CC90', '#D29450', '#8C5430'), edge=5)
    a.pipe('M0 -140V-8', 'steel', 22)
    for y in range(-130, -20, 15):
        a.line(f'M-10 {y}L10 {y - 7}', '#6A5E8E', 4, 0.7)
    return a


staves = Food(520, 820)
press_basket(staves)
top = Food()
bunch(top, 30, -142, 0.74)
D.update(
    {
        'goblet': goblet(),
        'goblet-filling': goblet_filling(),
        'goblet-front': goblet_front(),
        'grape-top': top,
        'grape-press': press(),
        'press-tub': staves,
        'grapes': press_grapes(),
        'plunger': plunger(),
        'handle-bar': handle_bar(),
    }
)


# What the player taps


def butter_dish():
    a = Food()
    ground(a, 180)
    a.vol(el(0, -14, 90, 27), 'trim', edge=5)
    a.vol(el(0, -19, 85, 24), CHINA, edge=5)
    block(a, 0, -22, 104, 40, HERB, ('#B8E04E', '#6AA828', '#2E6A22'))
    specks(a, 0, -62, 46, 20, 24, '#2C7A2A', 3, 2, 0.9)
    a.pipe('M20 -70L82 -112', 'steel', 9)
    leaf(a, -52, -30, 34, 13, -150)
    leaf(a, -52, -30, 34, 13, -196)
    return a


def chive_glass():
    a = Food()
    ground(a, 130)
    for x, lean in ((-24, -16), (-12, -8), (0, 0), (12, 6), (24, 15)):
        a.pipe(f'M{x} -30Q{x + lean * 0.4} -100 {x + lean} {-146 + abs(lean)}', GREENS, 8)
    a.vol(tub(0, -76, 50, 42, 70, 16, 18), 'paint', edge=8, flat=0.6)
    a.vol(ring(0, -76, 51, 17, 6, 5), 'trim', edge=3, rule='evenodd')
    return a.line('M-46 -50Q0 -32 46 -50', '#FFF3D6', 6, 0.9)


D['supply-herb-butter'], D['supply-chives'] = butter_dish(), chive_glass()
D['supply-scallops'] = filled(chest, 184, piled(scallops(True), 0.56, ((-0.5, -0.25, -8), (0.42, -0.3, 10), (0, 0.5, 0))))
D['supply-saffron-cream'] = filled(
    pot,
    176,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, SAFFRON), a.pipe(f'M{x + 14} {y + 4}L{x + 50} {y - 54}', 'steel', 9)),
    c='milk',
)
D['supply-cheese-toast'] = filled(basket, 150, piled(toast(), 0.56, ((0, -0.1, -4), (0, 0.75, 6))))


# The room: vines over the windows


def vine():
    def things(a, i, x):
        for turn in (-200, -150, -30, 20, 90):
            leaf(a, 0, 0, 50, 30, turn + i * 13 % 30, GREENS if i % 2 else ('#8ED88A', '#3C9A5E', '#1E5A46'))
        if i % 2:
            bunch(a, 0, 22, 1.5, False)

    return hung(things, 100, ('#B98A5A', '#8A5A34', '#553018'))


D['vine'] = vine()

save_restaurant('018-escargots', D, sys.argv[1:])
