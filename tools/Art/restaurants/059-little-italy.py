"""Little Italy in New York: spaghetti with a flat beef cutlet, ham pizza out of a brick oven, frozen custard, cherry soda."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, rr, tub
from clay.ramps import SHADE
from food.cookshop import RED, bubbles, drawn, filled, flames, piece, tumbler
from food.keepsakes import table_end
from food.seoul import BRASS, blocks, window
from food.shapes import (
    blueberry,
    cherry,
    cube,
    disc,
    dome,
    grooves,
    leaf,
    noodles,
    pour,
    round_,
    scatter,
    scoop,
    specks,
    strand,
    strawberry,
    swirl,
)
from food.station import lock
from food.ware import basket, board, chest, crate, embed, liquid, pot, within
from kitchen.parts import glass, knob

RAW = ('#FFB2A4', '#E2604E', '#9A2A30')
FRIED = ('#D08A58', '#8C4A28', '#4C2014')
RAGU = ('#FF9A6A', '#D2401E', '#861C12')
TOMATO = ('#FF8E6A', '#E03A22', '#9A1A18')
CRUST = ('#FFDC9A', '#E6A450', '#A5622A')
DOUGH = ('#FFF6DE', '#F6DDB0', '#CFA672')
MELT = ('#FFFFF6', '#FFF2C6', '#E8BC6C')
PINK = ('#FFD2D0', '#F58E98', '#BE4A60')
CUSTARD = ('#FFFFF2', '#FFF0C4', '#DDB87E')
BRICK = ('#F0A07A', '#BC5A3C', '#74302A')
MARBLE = ('#FFFFFF', '#EDEAF4', '#B6AECA')
WOOD = ('#F6CE96', '#D6985A', '#94602E')
STRAWBERRY = ('#FF8A90', '#E4253E', '#96102C')
BLUEBERRY = ('#A8A4FF', '#5248C8', '#2A2080')
FLAG = ('#2FA35A', '#FFFFFF', '#E23A2E')
BASIL = ('#A8EC7A', '#4AA83C', '#1E6A34')
D = {}


def basil(a, x, y, k=1):
    for t, l in ((-150, 26), (-30, 26), (-92, 22)):
        leaf(a, x, y, l * k, 13 * k, t, BASIL)


# Spaghetti


def cutlet(a, x, y, rx, ry, c, done=True):
    edge = round_(x, y, rx, ry, 0.05, 6, 13)
    a.slab(
        edge,
        9,
        c,
        soft=9,
        inside=lambda: (
            grooves(a, x, y, 0, ry * 2.4, 5, -34, c[2], 6, 0.6, 22) if done else None,
            specks(a, x, y, rx * 0.84, ry * 0.8, 26, '#FFE0CC' if not done else c[2], 3, 3, 0.55),
        ),
    )
    a.gloss(x - rx * 0.36, y - ry * 0.46, rx * 0.3, ry * 0.14, -12, 0.6)


def sauce(a):
    pour(
        a,
        [(-62, -12), (-52, -34), (-24, -46), (8, -48), (26, -36), (16, -18), (24, 4), (8, 18), (-6, 8), (-22, 24), (-40, 12), (-56, 14)],
        RAGU,
        soft=7,
    )
    for i, (x, y) in enumerate(scatter(-18, -14, 32, 20, 13, 4)):
        piece(a, blob(round_(x, y, 7, 5, 0.2, i, 8)), FRIED if i % 3 else TOMATO, 2.5)
    specks(a, -16, -26, 32, 12, 16, '#FFF8D8', 4, 5, 1)
    basil(a, -12, -34, 1.05)


def in_water(a):
    for i in range(13):
        t = i * 0.483
        strand(
            a,
            f'M{n(math.cos(t) * 62)} {n(math.sin(t) * 22)}Q{n(math.cos(t + 1.2) * 34)} {n(math.sin(t + 1.2) * 15)} {n(math.cos(t + 2.3) * 60)} {n(math.sin(t + 2.3) * 21)}',
            'pasta',
            7,
        )


def sticks(a):
    for i in range(15):
        x = -21 + i * 3
        a.pipe(f'M{x} 14L{n(x * 2.6)} {-72 + abs(i - 7) * 3}', ('#FFF0B0', '#F2C85A', '#B8862E'), 4.4)


D.update(
    {
        'spaghetti': drawn(lambda a: noodles(a, 0, 4, 84, 36, 24, 'pasta', 7.4, 64, 5)),
        'spaghetti-raw': drawn(sticks),
        'spaghetti-grill': drawn(in_water),
        'beef-cutlet': drawn(lambda a: cutlet(a, 12, -30, 56, 27, FRIED)),
        'beef-cutlet-raw': drawn(lambda a: cutlet(a, 0, -4, 58, 26, RAW, False)),
        'beef-cutlet-grill': drawn(lambda a: cutlet(a, 0, -4, 58, 26, FRIED)),
        'beef-cutlet-portion': drawn(lambda a: cutlet(a, 0, -4, 92, 38, RAW, False)),
        'thick-beef': drawn(lambda a: (cutlet(a, 0, -2, 64, 31, RAW, False), cutlet(a, 0, -14, 60, 27, RAW, False))),
        'meat-sauce': drawn(sauce),
    }
)


# Ground meat and the board where it is rolled


def minced(a, spots):
    for i, (x, y) in enumerate(spots):
        a.pipe(
            f'M{n(x - 15)} {n(y + 3)}Q{n(x - 4)} {n(y - 12 + i % 3 * 4)} {n(x + 4)} {n(y)}T{n(x + 17)} {n(y - 2)}',
            RAW if i % 4 else ('#FFE0D6', '#F8AC9E', '#C8645E'),
            8,
        )


def heap(a):
    a.flat(el(2, 16, 60, 20), SHADE, 0.36, 5)
    a.clay(blob([(-56, 10), (-42, -24), (0, -46), (42, -24), (56, 10), (0, 26)]), RAW, soft=12)
    minced(a, [(x, y - 24 * max(0, 1 - (x / 50) ** 2)) for x, y in scatter(0, 2, 42, 17, 24, 4)])


def pin():
    a = Food()
    a.cast(rr(-58, -13, 116, 26, 12), 2, 7, 5, 0.4)
    a.vol(rr(-84, -6, 168, 12, 6), 'paint', edge=3)
    return a.vol(rr(-58, -15, 116, 30, 13), WOOD, edge=7, highlight=[(-8, -7, 38, 3, 0, 0.7)])


def arrows():
    a = Food()
    for s in (-1, 1):
        d = poly([(s * 10, -9), (s * 48, -9), (s * 48, -24), (s * 82, 0), (s * 48, 24), (s * 48, 9), (s * 10, 9)], 4)
        a.cast(d, 1, 4, 4, 0.45)
        a.vol(d, ('#FFFFFF', '#FFF2C8', '#FFC24A'), edge=4)
    return a


def rolling_board():
    a = Food()
    a.drop(2, 60, 128, 13, 0.38, 6)
    a.vol(rr(-142, -58, 284, 126, 22), 'trim', edge=6)
    a.vol(
        rr(-138, -64, 276, 122, 20),
        WOOD,
        edge=8,
        inner=lambda a: [a.line(f'M-150 {y}Q0 {y + 7} 150 {y}', WOOD[2], 2.4, 0.35) for y in range(-48, 56, 22)],
    )
    a.flat(blob(round_(0, -4, 110, 42, 0.12, 7)), '#FFFFFF', 0.55, 8)
    specks(a, 0, -4, 122, 48, 34, '#FFFFFF', 3.4, 4, 0.9)
    return a


def grinder():
    """An old iron grinder; its mouth is on the right, at (84, -90)."""
    a = Food()
    a.drop(2, -2, 74, 12, 0.4, 6)
    a.vol(poly([(-44, -10), (-26, -80), (34, -80), (52, -10)], 12), 'steel', edge=9)
    a.vol(rr(-62, -20, 130, 22, 9), 'paint', edge=6)
    a.vol(poly([(-20, -170), (44, -170), (30, -112), (-6, -112)], 8), 'steel', edge=7)
    a.vol(el(12, -174, 52, 17), 'trim', edge=5)
    a.hole(el(12, -175, 43, 12), 'iron', edge=5)
    for x, y, c in ((-8, -182, RAW), (20, -186, RAW), (34, -178, RAW)):
        piece(a, blob(round_(x, y, 20, 12, 0.14, x)), c, 5)
    a.vol(rr(-48, -128, 118, 58, 26), 'steel', edge=10, highlight=[(0, -114, 34, 5, 0, 0.8)])
    a.vol(rr(60, -136, 26, 74, 11), 'trim', edge=6)
    a.vol(el(88, -99, 11, 32), 'iron', edge=4)
    for y in (-118, -106, -94, -82):
        a.flat(el(89, y, 4, 3), '#FFB0A0')
    return a


def crank():
    return drawn(
        lambda a: (
            a.cast(el(0, 0, 15), 1, 4, 3, 0.4),
            a.pipe('M0 0V-42', 'steel', 11),
            a.ball(0, 0, 14, 'trim'),
            a.vol(rr(-12, -64, 24, 28, 10), RED, edge=5),
        )
    )


D.update(
    {
        'ground-beef': drawn(heap),
        'rolling-pin': pin(),
        'drag-arrows': arrows(),
        'rolling-board': rolling_board(),
        'grinder': grinder(),
        'crank': crank(),
        'strands': drawn(
            lambda a: [
                a.pipe(f'M{n(-2 + i * 2)} {n(-28 + i * 11)}Q{16 + i * 3} {n(-24 + i * 10)} {14 + i * 4} {46 + i % 2 * 8}', RAW, 6.4)
                for i in range(4)
            ]
        ),
    }
)


# Pots and pans


def pasta_pot():
    a = Food()
    a.drop(2, 130, 92, 13, 0.4, 7)
    a.vol(rr(-92, 92, 184, 42, 12), 'paint', edge=8)
    a.hole(rr(-56, 100, 112, 24, 10), 'iron', edge=6)
    for s in (-1, 1):
        a.pipe(f'M{s * 82} 26C{s * 108} 22 {s * 108} 56 {s * 80} 52', 'trim', 10)
    a.vol(
        tub(0, 0, 86, 80, 96, 36, 20),
        'steel',
        edge=13,
        flat=0.5,
        inner=lambda a: [a.flat(rr(x, 46, 20, 30, 2), c) for x, c in zip((-30, -10, 10), FLAG)],
        highlight=[(-64, 44, 6, 26, 3, 0.8)],
    )
    a.vol(el(0, 0, 88, 37), 'trim', edge=5)
    a.hole(el(0, 1, 78, 30), 'iron', edge=8)
    a.clay(el(0, 4, 74, 26), ('#F4FCFF', '#BFE4F0', '#78AFC8'), soft=8)
    return a


def pot_lid():
    return drawn(
        lambda a: (
            a.vol(el(0, 0, 88, 37), 'trim', edge=5),
            dome(a, 0, -4, 78, 30, ('#FFFFFF', '#D4DBE8', '#7D89A3'), 0.4, shadow=0),
            a.vol(rr(-17, -48, 34, 15, 7), 'paint', edge=4),
        )
    )


def skillet(shut=False):
    a = Food()
    a.drop(2, 108, 72, 11, 0.4, 6)
    a.vol(rr(-74, 36, 148, 76, 14), 'paint', edge=9, flat=0.5)
    a.vol(rr(-76, 30, 152, 18, 8), 'trim', edge=4)
    a.hole(rr(-46, 58, 92, 34, 13), 'iron', edge=6)
    a.pipe('M46 22L84 44', 'iron', 13)
    a.vol(tub(0, 0, 74, 60, 30, 31, 14), 'iron', edge=8)
    a.vol(el(0, 0, 75, 32), 'iron', edge=5)
    a.hole(el(0, 1, 66, 25), ('#6F6391', '#3E355A', '#211A36'), edge=8)
    a.shine('M-48 -6Q-34 -17 -10 -19', 4, 0.5)
    if shut:
        dome(a, 0, -2, 68, 44, ('#FFFFFF', '#D4DBE8', '#7D89A3'), 0.4)
        lock(a, 0, -26, 0.86)
    return a


D.update(
    {
        'pasta-pot': pasta_pot(),
        'pot-lid': pot_lid(),
        'pot-fire': flames(44, 24),
        'pot-bubbles': bubbles(62, 18, ('#FFFFFF', '#DDF4FC', '#8FC4DC'), 18),
        'skillet': skillet(),
        'skillet-shut': skillet(True),
        'pan-fire': flames(34, 26),
        'pasta-plate': drawn(
            lambda a: (
                a.drop(2, 44, 86, 13, 0.34, 5),
                a.vol(el(0, 10, 99, 50), 'trim', edge=5),
                a.vol(el(0, 5, 97, 48), MARBLE, edge=7),
                a.line(el(0, 5, 88, 42), FLAG[2], 4, 0.9),
                a.line(el(0, 5, 82, 38), FLAG[0], 3, 0.9),
                a.hole(el(0, 6, 74, 29), MARBLE, edge=6, opacity=0.35),
            )
        ),
    }
)


# Pizza


def base(a, crust, raw=False):
    disc(a, 0, 0, 88, 11, crust, k=0.5, wob=0.025, seed=3, soft=12)
    a.clay(blob(round_(0, -3, 68, 31, 0.05, 4)), TOMATO, soft=6)
    if raw:
        for q in (0.74, 0.4):
            a.line(f'M{n(-68 * q)} -3A{n(68 * q)} {n(30 * q)} 0 1 1 {n(30 * q)} {n(22 * q)}', '#FFB08A', 5, 0.6, 1)
        specks(a, 0, -3, 54, 22, 14, '#2E8A3A', 4, 2, 0.9)
        specks(a, 0, 0, 84, 40, 22, '#FFFFFF', 3, 6, 0.8)
    else:
        for i in range(9):
            t = i * 0.72
            a.flat(el(math.cos(t) * 80, math.sin(t) * 39, 9, 4), '#8A4620', 0.5, 2)


def melted(a):
    for i, (x, y, r) in enumerate(((-44, -10, 25), (-8, -19, 27), (34, -15, 27), (-30, 12, 25), (12, 14, 27), (50, 6, 21), (2, -2, 20))):
        d = blob(round_(x, y, r, r * 0.54, 0.14, i))
        a.cast(d, 0.6, 2.4, 2, 0.3)
        a.clay(d, MELT, soft=5)
        a.flat(el(x + 4, y + 2, r * 0.26, r * 0.12), '#C47A2E', 0.45, 2)


def slices(a, k=0.92):
    for x, y, t in ((-44, -2, -18), (2, -21, 8), (44, -4, 26), (-2, 15, -6)):
        a.group(f'translate({x} {y}) rotate({t}) scale({k})')
        d = blob([(-20, -3), (-10, -12), (6, -9), (20, -4), (14, 8), (-2, 6), (-14, 10)])
        a.cast(d, 1, 3, 2, 0.36)
        a.clay(d, PINK, soft=4, inside=lambda: a.line('M-16 2Q-2 -6 16 2', '#FFF0EC', 3, 0.85))
        a.end()
    basil(a, 8, -2, 0.86)


def shreds(a):
    for i, (x, y) in enumerate(scatter(0, -3, 62, 27, 44, 5)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 47 % 180})')
        a.flat(rr(-9, -1, 19, 5, 2.4), SHADE, 0.3, 1)
        a.clay(rr(-10, -3, 19, 5.4, 2.6), ('#FFFFFF', '#FFF8E0', '#DCC494'), soft=2, rim=0)
        a.end()


def pizza_board():
    a = Food()
    a.drop(2, 48, 76, 11, 0.36, 5)
    a.vol(rr(-92, -44, 184, 104, 24), 'trim', edge=5)
    a.vol(
        rr(-90, -50, 180, 102, 22),
        WOOD,
        edge=7,
        inner=lambda a: [a.line(f'M-96 {y}Q0 {y + 5} 96 {y}', WOOD[2], 2.2, 0.4) for y in range(-38, 50, 17)],
    )
    embed(a, drawn(lambda a: base(a, DOUGH, True)), 0, 0, 0.9)
    return a


MOUTH_ = 'M-74 36V-6C-74 -62 74 -62 74 -6V36Z'


def pizza_oven(shut=False):
    a = Food(600, 560)
    a.drop(2, 118, 92, 13, 0.38, 7)

    def bricks(a):
        for j, y in enumerate(range(-110, 124, 19)):
            a.line(f'M-96 {y}H96', BRICK[2], 2.6, 0.5)
            [a.line(f'M{x + j % 2 * 17} {y}v19', BRICK[2], 2.6, 0.5) for x in range(-102, 100, 34)]

    a.vol('M-92 120V-40C-92 -112 92 -112 92 -40V120Z', BRICK, edge=12, flat=0.5, inner=bricks)
    a.vol(rr(-95, 44, 190, 20, 8), 'trim', edge=5)
    a.vol(rr(-90, 62, 180, 16, 5), MARBLE, edge=4)
    for i in range(9):
        t = math.radians(180 + i * 22.5)
        a.group(f'translate({n(math.cos(t) * 78)} {n(-2 + math.sin(t) * 56)}) rotate({n(i * 22.5 - 90)})')
        a.vol(rr(-12, -10, 24, 21, 5), 'paint' if i % 2 else MARBLE, edge=3)
        a.end()
    a.hole(MOUTH_, 'iron', edge=13)
    a.flat(rr(-72, 26, 144, 10, 4), '#B89A86', 0.8)
    for x in (-52, -26, 0, 26, 52):
        a.vol(el(x, 100, 13, 13), WOOD, edge=4)
        a.line(el(x, 100, 6), WOOD[2], 2, 0.6)
    if shut:
        a.vol(MOUTH_, 'iron', edge=9)
        lock(a, 0, -12, 0.9)
    return a


def oven_door():
    a = Food()
    a.vol(MOUTH_, 'iron', edge=8)
    a.hole(rr(-46, -22, 92, 34, 13), ('#FFE28A', '#FF9A34', '#C2401E'), edge=7)
    return a.pipe('M-28 25H28', 'trim', 8)


D.update(
    {
        'pizza-base': drawn(lambda a: base(a, CRUST)),
        'mozzarella': drawn(melted),
        'ham': drawn(slices),
        'raw-cheese': drawn(lambda a: embed(a, drawn(shreds), 0, 0, 0.9)),
        'raw-ham': drawn(lambda a: embed(a, drawn(slices), 0, 0, 0.9)),
        'pizza-board': pizza_board(),
        'pizza-oven': pizza_oven(),
        'pizza-oven-shut': pizza_oven(True),
        'oven-door': oven_door(),
        'fire-glow': drawn(lambda a: (a.flat(MOUTH_, '#FF7A2E', 0.7, 3), a.flat(el(0, 22, 62, 22), '#FFD35A', 0.8, 10))),
    }
)


# Frozen custard in a sundae glass


def coupe():
    a = Food()
    a.drop(2, 50, 36, 8, 0.36, 4)
    a.vol(el(0, 46, 34, 9), ('#FFFFFF', '#CDEBF8', '#7FB4D2'), edge=3)
    a.pipe('M0 44V18', ('#FFFFFF', '#CDEBF8', '#7FB4D2'), 9)
    cup = basin(0, -14, 60, 42, 18, 0.34)
    a.flat(cup, '#D6F0FA', 0.95)
    within(a, cup, lambda: (a.clay(el(0, -2, 54, 24), CUSTARD, soft=8), a.clay(el(0, 18, 30, 12), STRAWBERRY, soft=4)))
    glass(a, cup, 5, 0.1)
    a.line(el(0, -14, 60, 17), '#FFFFFF', 4, 0.9)
    swirl(a, 0, -6, 56, CUSTARD, 3)
    return a


def dripping(a, s, c):
    pour(
        a,
        [
            (s * 4, -70),
            (s * 22, -66),
            (s * 38, -48),
            (s * 50, -32),
            (s * 52, -12),
            (s * 42, -8),
            (s * 36, -24),
            (s * 28, -8),
            (s * 20, -2),
            (s * 14, -22),
            (s * 6, -34),
        ],
        c,
        soft=5,
    )


def berry_half(a, x, y, r, t):
    a.group(f'translate({x} {y}) rotate({t})')
    d = blob([(-r * 0.8, -r * 0.6), (0, -r * 0.8), (r * 0.8, -r * 0.6), (r * 0.7, r * 0.2), (0, r * 1.1), (-r * 0.7, r * 0.2)])
    a.cast(d, 1, 4, 3, 0.35)
    a.clay(d, STRAWBERRY, soft=4)
    a.clay(blob([(-r * 0.4, -r * 0.4), (r * 0.4, -r * 0.4), (0, r * 0.7)]), ('#FFF0EC', '#FFB4B4', '#F0707E'), soft=3)
    a.end()


def strawberries_(a):
    dripping(a, -1, STRAWBERRY)
    strawberry(a, -28, -62, 19, -16)
    berry_half(a, -50, -26, 15, 24)
    berry_half(a, -24, -20, 14, -12)


def blueberries_(a):
    dripping(a, 1, BLUEBERRY)
    [blueberry(a, x, y, r) for x, y, r in ((22, -66, 11), (38, -50, 12), (18, -44, 11), (50, -26, 12), (30, -26, 12), (40, -10, 11))]


def churn():
    """A steel tub with a motor; custard lies at (0, 0)."""
    a = Food(560, 640)
    a.drop(2, 138, 76, 12, 0.4, 7)
    a.vol(rr(-78, 84, 156, 54, 15), 'paint', edge=9)
    knob(a, -40, 110, 12)
    a.vol(rr(-14, 102, 66, 16, 7), 'trim', edge=4)
    a.vol(rr(54, -128, 24, 220, 10), 'paint', edge=6)
    a.vol(rr(-40, -146, 122, 46, 20), 'paint', edge=9)
    a.vol(rr(-18, -104, 36, 18, 7), 'trim', edge=4)
    a.vol(basin(0, 0, 78, 92, 32, 0.58), 'steel', edge=12, flat=0.5, highlight=[(-54, 34, 6, 22, -12, 0.8)])
    a.vol(el(0, 0, 79, 33), 'trim', edge=5)
    a.hole(el(0, 1, 70, 26), ('#F2EEF8', '#B8B2CC', '#726A90'), edge=7)
    return a


def ice_well(shut=False):
    a = Food()
    a.drop(2, 106, 70, 11, 0.4, 6)
    a.vol(rr(-70, -34, 140, 140, 20), ('#F2FCFF', '#A8DCF0', '#4C9CC8'), edge=10, flat=0.5)
    a.vol(rr(-58, 56, 116, 34, 11), 'paint', edge=5)
    for x in (-34, 0, 34):
        a.line(f'M{x} 62V84M{x - 10} 67L{x + 10} 79M{x + 10} 67L{x - 10} 79', '#FFFFFF', 3.4)
    a.vol(el(0, 0, 68, 34), 'trim', edge=5)
    a.hole(el(0, 1, 60, 28), ('#BFE6F5', '#6FAFD6', '#2269A8'), edge=7)
    for i, (x, y) in enumerate(((-44, -4), (-28, -15), (0, -20), (28, -15), (44, -4), (-38, 12), (38, 12), (-16, 20), (16, 20))):
        cube(a, x, y, 19, 'ice', i * 29)
    if shut:
        disc(a, 0, -2, 66, 8, ('#F2FCFF', '#A8DCF0', '#4C9CC8'), k=0.5)
        lock(a, 0, -18, 0.82)
    return a


def tin(c):
    return drawn(lambda a: (a.vol(basin(0, -10, 50, 36, 20, 0.6), 'steel', edge=7), a.vol(el(0, -10, 50, 20), 'steel', edge=4), c(a)))


D.update(
    {
        'frozen-custard': coupe(),
        'frozen-custard-raw': tin(lambda a: a.clay(el(0, -10, 43, 15), CUSTARD, soft=6)),
        'frozen-custard-grill': tin(lambda a: swirl(a, 0, -4, 42, CUSTARD, 3)),
        'frozen-custard-portion': drawn(lambda a: (a.drop(1, 12, 30, 7, 0.3, 3), scoop(a, 0, 14, 29, CUSTARD))),
        'strawberries': drawn(strawberries_),
        'blueberries': drawn(blueberries_),
        'churn': churn(),
        'churn-cream': drawn(lambda a: liquid(a, 0, 0, 66, 24, CUSTARD)),
        'paddle': drawn(lambda a: (a.pipe('M0 6V-84', 'steel', 9), a.vol(rr(-17, -8, 34, 22, 8), WOOD, edge=4))),
        'ice-well': ice_well(),
        'ice-well-shut': ice_well(True),
        'frost': drawn(
            lambda a: [
                a.line(f'M{n(x - 6)} {n(y)}h12M{n(x - 3)} {n(y - 5)}l6 10M{n(x + 3)} {n(y - 5)}l-6 10', '#FFFFFF', 2.6, 0.95)
                for x, y in scatter(0, -8, 48, 26, 9, 4)
            ]
        ),
        'well-lid': drawn(
            lambda a: (
                a.flat(el(0, -4, 66, 33), '#DFF6FF', 0.42),
                a.line(el(0, -4, 64, 31), '#FFFFFF', 5, 0.9),
                a.shine('M-46 -12Q-30 -28 0 -29', 5, 0.9),
                a.vol(rr(-14, -18, 28, 13, 6), 'trim', edge=3),
            )
        ),
        'coupe-mat': drawn(
            lambda a: (
                a.drop(2, 58, 60, 9, 0.34, 5),
                a.vol(el(0, 44, 68, 25), 'trim', edge=4),
                a.vol(el(0, 40, 66, 24), MARBLE, edge=5),
                a.line('M-40 36Q-10 48 6 36T44 42', '#B6AECA', 2.4, 0.6),
            )
        ),
    }
)


# What is poured


def ladle():
    """It tips to the left; its lip is at (0, 0)."""
    a = Food()
    a.pipe('M56 -6L112 -92', 'steel', 10)
    a.vol(rr(96, -112, 26, 34, 10), 'paint', edge=4)
    cup = 'M-4 -6H72Q70 34 34 34Q4 34 -4 -6Z'
    a.cast(cup, 2, 4, 4, 0.35)
    a.vol(cup, 'steel', edge=7)
    return a.flat(el(34, -5, 36, 8), RAGU[1])


def jug(c):
    a = Food()
    a.group('rotate(-38)')
    a.pipe('M80 -10Q112 4 86 40', MARBLE, 10)
    body = 'M-2 -6L18 -14H80Q90 24 76 64H28Q12 24 -2 -6Z'
    a.cast(body, 2, 4, 4, 0.35)
    a.vol(body, MARBLE, edge=8)
    a.vol(rr(24, 12, 50, 26, 9), c, edge=4)
    a.flat(poly([(2, -6), (20, -12), (80, -12), (78, -4), (20, -2)], 4), c[1])
    return a.end()


def stream(c):
    return drawn(lambda a: (a.line('M0 0V88', c[2], 13), a.line('M0 0V88', c[1], 10), a.line('M-2 0V88', c[0], 4)))


D.update(
    {
        'sauce-ladle': ladle(),
        'sauce-stream': stream(RAGU),
        'strawberry-jug': jug(STRAWBERRY),
        'strawberry-stream': stream(STRAWBERRY),
        'blueberry-jug': jug(BLUEBERRY),
        'blueberry-stream': stream(BLUEBERRY),
    }
)


# What the player taps


def ragu(a, x, y, rx, ry):
    liquid(a, x, y, rx, ry, RAGU)
    [
        piece(a, blob(round_(u, v, 9, 6, 0.2, i, 8)), FRIED if i % 3 else TOMATO, 3)
        for i, (u, v) in enumerate(scatter(x, y + 3, rx * 0.74, ry * 0.66, 18, 3))
    ]
    basil(a, x - 14, y + 2, 1.1)


def cheese(a, x, y, rx, ry):
    for u, v in ((-38, -12), (2, -18), (40, -12), (-18, 6), (22, 6)):
        a.cast(el(x + u, y + v, 25, 21), 1, 5, 4, 0.34)
        a.clay(el(x + u, y + v, 25, 21), ('#FFFFFF', '#FBF6EA', '#CDBFC4'), soft=9)
        a.gloss(x + u - 8, y + v - 9, 7, 4, -20, 0.95)
    basil(a, x + 6, y - 26, 1)


def hams(a, x, y, rx, ry):
    for i in range(6):
        u = x - 44 + i * 17
        d = blob([(u - 22, y + 12), (u - 24, y - 12), (u, y - 30), (u + 24, y - 14), (u + 20, y + 12), (u, y + 18)])
        a.cast(d, 2, 4, 3, 0.36)
        a.clay(
            d,
            PINK,
            soft=6,
            inside=lambda u=u: (
                a.line(f'M{u - 25} {y - 8}Q{u} {y - 40} {u + 25} {y - 10}', '#FFF4EC', 8),
                a.line(f'M{u - 6} {y - 8}Q{u + 4} {y - 2} {u + 2} {y + 10}', '#FFE4E0', 3, 0.8),
            ),
        )


def reds(a, x, y, rx, ry):
    [
        strawberry(a, x + u, y + v, 20, t)
        for u, v, t in ((-44, -12, -20), (-8, -20, 8), (32, -14, 24), (52, 0, -10), (-28, 6, 14), (12, 8, -14))
    ]


def blues(a, x, y, rx, ry):
    [blueberry(a, u, v - 8, 13) for u, v in scatter(x, y, rx * 0.84, ry * 0.8, 22, 3)]


D.update(
    {
        'supply-meat-sauce': filled(pot, 186, ragu, c=RED),
        'supply-mozzarella': filled(chest, 184, cheese),
        'supply-ham': filled(board, 184, hams),
        'supply-strawberries': filled(basket, 178, reds),
        'supply-blueberries': filled(crate, 182, blues),
    }
)


# Cherry soda

GLASS = 'M-36 -116L-27 -22H27L36 -116ZM-23 -24H23L28 0H-28Z'
D['soda-glass'], D['soda-glass-filling'], D['soda-glass-front'] = tumbler(GLASS, -116, 36)
D['soda-top'] = drawn(
    lambda a: (
        [a.flat(el(x, y, 3), '#FFFFFF', 0.7) for x, y in ((-14, -40), (6, -56), (14, -34), (-6, -70), (16, -76))],
        a.pipe('M12 -90L26 -158', ('#FFFFFF', '#FF9AAA', '#C82A4A'), 9),
        swirl(a, -4, -100, 25, 'whip', 2),
        cherry(a, -6, -138, 12),
    )
)


def soda_bar():
    """A marble counter with a brass fountain and jars of cherries."""
    a = Food(620, 800)
    a.drop(3, -4, 168, 18, 0.36, 8)
    a.vol(
        rr(-172, -92, 344, 90, 16),
        'paint',
        edge=10,
        inner=lambda a: [a.vol(rr(x, -72, 58, 54, 9), 'paint', edge=5) for x in (-152, -78, 20, 94)],
    )
    a.vol(rr(-182, -108, 364, 26, 11), MARBLE, edge=6)
    a.vol(rr(-168, -262, 336, 154, 12), MARBLE, edge=8)
    a.hole(rr(-150, -246, 300, 126, 10), ('#FFF6E8', '#F2CFA0', '#B87E4A'), edge=10, opacity=0.5)
    for i, x in enumerate(range(-140, 141, 40)):
        a.line(f'M{x} -246V-120', ('#FFFFFF', '#F0A890')[i % 2], 8, 0.4)
    a.vol(rr(-182, -284, 364, 32, 13), 'trim', edge=7)
    for x in (-100, 0, 100):
        a.vol(rr(x - 10, -256, 20, 26, 6), BRASS, edge=4)
        a.pipe(f'M{x} -284V-306', BRASS, 9)
        a.ball(x, -314, 12, RED)
    for x in (-116, 116):
        d = rr(x - 44, -396, 88, 112, 22)
        a.flat(d, '#DDF3FB', 0.9)
        within(a, d, lambda: [cherry(a, x + u, v, 15, stem=False) for v in range(-300, -372, -22) for u in (-30, 0, 30)])
        glass(a, d, 6, 0.1)
        a.vol(rr(x - 40, -414, 80, 24, 10), 'trim', edge=5)
    a.vol('M-58 -284V-400Q-58 -456 0 -456Q58 -456 58 -400V-284Z', BRASS, edge=12, highlight=[(-32, -392, 6, 36, 3, 0.9)])
    a.vol(el(0, -366, 40, 40), MARBLE, edge=6)
    embed(a, drawn(lambda a: (cherry(a, -10, 8, 15), cherry(a, 14, 12, 14))), 0, -366)
    return a


D.update(
    {
        'soda-bar': soda_bar(),
        'soda-fizz': drawn(lambda a: [a.line(el(x, y, 5), '#FFFFFF', 2.4, 0.9) for x, y in ((-118, 4), (-96, -20), (104, -4), (126, -26))]),
    }
)


# Mulberry Street


def tenement(a, x, y, w, h, c, seed):
    a.clay(rr(x, y - h, w, h + 30, 3), c, soft=8)
    a.vol(rr(x - 5, y - h - 8, w + 10, 14, 3), MARBLE, edge=3)
    for j, v in enumerate(range(int(y - h + 20), int(y - 44), 52)):
        for i, u in enumerate(range(int(x + 14), int(x + w - 22), 36)):
            a.flat(rr(u, v, 20, 32, 3), '#FFE6A0' if (i * 3 + j + seed) % 3 else '#7FA6C4')
            a.flat(rr(u - 2, v + 32, 24, 4, 1), '#FFF4E4')
        a.line(f'M{x + 8} {v + 42}H{x + w - 8}M{x + 8} {v + 32}H{x + w - 8}', '#3A3048', 2.6, 0.85)
        [a.line(f'M{u} {v + 32}V{v + 42}', '#3A3048', 1.8, 0.85) for u in range(int(x + 8), int(x + w - 6), 9)]
        a.line(f'M{x + w * 0.3} {v + 42}L{x + w * 0.66} {v + 84}', '#3A3048', 3, 0.8)
    a.flat(rr(x + 6, y - 20, w - 12, 42, 3), '#4A3048')
    [
        a.flat(poly([(u, y - 34), (u + 14, y - 34), (u + 15, y - 12), (u - 1, y - 12)], 1), FLAG[k % 3])
        for k, u in enumerate(range(int(x + 4), int(x + w - 12), 14))
    ]


def sky_line(a):
    a.flat(el(120, -110, 40), '#FFFBE0', 0.95)
    blocks(a, 90, ('#E8B8C8', '#D8A4C4', '#C898C0'), '#FFF0C0', 4, 90, 240)


def street(a):
    sky_line(a)
    [
        tenement(a, x, 146, w, h, c, s)
        for x, w, h, c, s in (
            (-330, 150, 250, BRICK, 1),
            (-172, 132, 196, ('#FFE0B4', '#E0A870', '#A06A44'), 2),
            (-32, 160, 270, ('#E89A94', '#B04E52', '#6E2A3A'), 3),
            (136, 190, 214, BRICK, 4),
        )
    ]
    a.flat(rr(-340, 162, 680, 40, 1), '#B8A8B8')


def corner(a):
    sky_line(a)
    t = 'M-22 146V-120L0 -176L22 -120V146Z'
    a.clay(t, ('#FFF0F4', '#C8A8C8', '#8A6A98'), soft=6)
    [a.flat(rr(u, v, 7, 12, 1), '#FFF2B8') for v in range(-110, 130, 22) for u in (-13, 5)]
    tenement(a, -330, 146, 180, 230, ('#E89A94', '#B04E52', '#6E2A3A'), 2)
    tenement(a, 150, 146, 180, 250, BRICK, 5)
    a.flat(rr(-340, 162, 680, 40, 1), '#B8A8B8')
    a.vol(rr(-94, 126, 188, 36, 8), ('#FFE68A', '#FFC22E', '#C8841A'), edge=5)
    a.vol(poly([(-58, 128), (-40, 98), (38, 98), (60, 128)], 8), ('#FFE68A', '#FFC22E', '#C8841A'), edge=4)
    a.flat(poly([(-42, 124), (-32, 104), (-4, 104), (-4, 124)], 2), '#BFE6F5')
    a.flat(poly([(4, 104), (30, 104), (42, 124), (4, 124)], 2), '#BFE6F5')
    for x in (-54, 54):
        a.ball(x, 162, 16, 'iron')
        a.ball(x, 162, 7, 'steel')


def awning():
    """A scalloped awning with bunting below, across a third of the wall."""
    a = Food(1100, 700)
    for i, x in enumerate(range(-400, 400, 40)):
        d = f'M{x} -40H{x + 40}V30Q{x + 20} 56 {x} 30Z'
        a.cast(d, 0, 4, 3, 0.25)
        a.clay(d, (('#8ADC92', '#2FA35A', '#176A40'), MARBLE, ('#FF9A80', '#E23A2E', '#961A2A'), MARBLE)[i % 4], soft=5)
    return a


def post():
    a = Food(560, 800)
    a.vol(
        rr(-28, -250, 56, 400, 9), BRICK, edge=8, inner=lambda a: [a.line(f'M-30 {y}H30', BRICK[2], 3, 0.5) for y in range(-236, 150, 22)]
    )
    a.pipe('M0 -186V-158', BRASS, 6)
    a.flat(el(0, -128, 60, 52), '#FFE6A0', 0.4, 12)
    a.clay(el(0, -128, 30, 30), ('#FFFFFF', '#FFF2C4', '#F0BE6A'), soft=8)
    a.pipe('M0 -60V10', ('#FFF0D8', '#E4C49A', '#A8845A'), 4)
    for i, (x, y) in enumerate(((-12, -40), (12, -32), (-12, -16), (12, -8), (-10, 8), (10, 16), (0, 30))):
        a.cast(el(x, y, 14, 13), 1, 3, 3, 0.3)
        a.clay(el(x, y, 14, 13), ('#FFFFFA', '#F6EAD8', '#C8A8A8'), soft=5)
    return a


def chianti():
    """A candle in a straw bottle, and one that is still full."""

    def bottle_(a, x, y, k):
        a.group(f'translate({x} {y}) scale({k})')
        a.drop(2, 4, 40, 9, 0.36, 5)
        a.vol(
            'M-9 -150H9V-96C9 -82 36 -78 36 -44V-14Q36 2 0 2Q-36 2 -36 -14V-44C-36 -78 -9 -82 -9 -96Z',
            ('#7AB87A', '#2E6A44', '#123A28'),
            edge=7,
        )
        a.vol(
            'M-37 -52Q0 -38 37 -52V-14Q37 5 0 5Q-37 5 -37 -14Z',
            ('#FFE2A0', '#DDA854', '#966428'),
            edge=5,
            inner=lambda a: [a.line(f'M{u} -54V6', '#966428', 2.6, 0.5) for u in range(-34, 36, 8)],
        )
        a.gloss(-4, -118, 3, 18, 0, 0.7)
        a.end()

    a = Food()
    bottle_(a, 34, -6, 0.94)
    bottle_(a, -28, 6, 1)
    a.vol(rr(-35, -176, 14, 32, 5), MARBLE, edge=3)
    a.pipe('M-36 -148Q-46 -130 -40 -112', MARBLE, 6)
    a.flat(el(-28, -190, 22, 24), '#FFD35A', 0.4, 8)
    a.flat('M-35 -180Q-38 -194 -28 -206Q-18 -194 -21 -180Z', '#FFB23E')
    a.flat(el(-28, -184, 4, 7), '#FFFBE0')
    return a


SUNSET = ('#8EC8F4', '#FFD8CC', '#FFEBC4')
D.update(
    {
        'street': window(SUNSET, street, ('#8ADC92', '#2C7A4A', '#144A30'), False),
        'corner': window(SUNSET, corner, ('#8ADC92', '#2C7A4A', '#144A30'), False),
        'awning': awning(),
        'post': post(),
        'chianti': chianti(),
    }
)

D['table-end'] = table_end('globe -84 new-york', 'mills 50')

save_restaurant('059-little-italy', D, sys.argv[1:])
