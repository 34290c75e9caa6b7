"""The roadside stall of Mexico: burritos, guacamole, hazelnut tamales, agua fresca."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, GREENS, RED, WALNUT, drawn, filled, flames, hung, piece, piled
from food.mexico import (
    COBALT,
    FIESTA,
    GUACAMOLE,
    HEAP,
    NUT,
    STONE,
    TERRACOTTA,
    WRAP,
    cazuela,
    flat_wrap,
    half_avocado,
    jalapeno,
    many,
    toasted,
    tomato,
)
from food.shapes import bead, citrus, cube, dice, leaf, pour, round_, scatter, specks, strawberry, swirl
from food.ware import basket, crate, embed, liquid, within
from kitchen.parts import glass, knob

BEEF = ('#C46A40', '#843018', '#481612')
CORN = ('#FFF59A', '#FFD426', '#D8960E')
BEANS = ('#7A5A8C', '#3E284E', '#20142C')
HUSK = ('#FFF2B4', '#ECC662', '#B4842E')
MANGO = ('#FFE28A', '#FFAE2E', '#E8741A')
D = {}


# The burrito is cut in two, and both halves show what is in them.

HALVES = ((42, -14), (-42, -4))


def wrap():
    a = Food()
    for x, y in HALVES:
        body = blob([(x - 42, y - 4), (x - 26, y - 50), (x + 4, y - 74), (x + 40, y - 72), (x + 54, y - 44), (x + 42, y + 6), (x, y + 34)])
        piece(
            a,
            body,
            WRAP,
            13,
            inside=lambda: (
                toasted(a, x + 16, y - 48, 32, 22, 8),
                a.line(f'M{x + 6} {y - 72}Q{x + 34} {y - 56} {x + 44} {y - 14}', WRAP[2], 3, 0.7, 0.6),
            ),
        )
        a.clay(el(x, y, 43, 37), WRAP, soft=4, shade=0.5)
        a.flat(el(x, y, 35, 29), WRAP[2], 0.6, 1)
    return a


def beef_bits(a, x, y, rx, ry):
    a.clay(blob(round_(x, y, rx, ry, 0.04)), BEEF, soft=6)
    for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.8, int(rx * ry / 42))):
        bead(a, u, v, 7.5, 6, RED if i % 6 == 2 else BEEF, i * 40, 0.35)
    return a


def corn_bits(a, x, y, rx, ry):
    a.clay(blob(round_(x, y, rx, ry, 0.04)), CORN, soft=6)
    for i, (u, v) in enumerate(scatter(x, y, rx * 0.82, ry * 0.8, int(rx * ry / 38))):
        bead(a, u, v, 7, 5.6, BEANS if i % 7 == 3 else GREENS if i % 7 == 5 else CORN, i * 40, 0.5)
    return a


def in_halves(bits):
    return drawn(lambda a: [bits(a, x, y, 35, 29) for x, y in HALVES])


def tube():
    a = Food()
    return piece(
        a,
        rr(-112, -32, 224, 64, 30),
        WRAP,
        14,
        inside=lambda: (toasted(a, 0, -4, 100, 22, 16), a.line('M-96 16Q0 -4 96 18', WRAP[2], 3, 0.7, 0.6)),
    ).gloss(-50, -18, 30, 4, -2, 0.5)


def salsa():
    a = Food()
    pour(a, round_(-84, -48, 36, 32, 0.1), RED)
    dice(a, -84, -52, 28, 22, 12, 18, [RED, RED, RED, 'onion-white'], 14)
    return a


def sour_cream():
    a = Food()
    swirl(a, 8, -56, 48, ('#FFFFFF', '#F6F8FF', '#8E9CCC'), 3)
    return a


def roll_table():
    a = Food()
    a.drop(2, 128, 176, 13, 0.36, 6)
    for x in (-160, 130):
        a.vol(rr(x, 90, 30, 40, 7), WALNUT, edge=5)

    def serape(a):
        for i, x in enumerate(range(-180, 180, 24)):
            a.flat(rr(x, 60, 24, 60, 0), FIESTA[i % 5])
            a.flat(rr(x + 10, 60, 4, 60, 0), '#FFFFFF', 0.7)

    a.vol(rr(-178, 50, 356, 60, 12), 'paint', edge=7, inner=serape)
    top = rr(-182, -84, 364, 164, 24)
    a.cast(top, 0, 4, 3, 0.4)
    a.vol(top, 'trim', edge=6)
    a.vol(
        rr(-173, -77, 346, 147, 18),
        ('#D89A62', '#B06C3C', '#7A4426'),
        edge=7,
        inner=lambda a: [a.line(f'M-176 {y}Q0 {y + 6} 176 {y}', '#6B3A20', 2.2, 0.35) for y in (-48, -18, 12, 42)],
    )
    a.flat(el(0, 0, 112, 50), '#FFF6E0', 0.3, 10)
    specks(a, 0, 0, 150, 62, 50, '#FFFFFF', 2)
    return a


def talavera():
    a = Food()
    a.drop(2, 44, 108, 16, 0.34, 5)
    a.vol(el(0, 4, 118, 54), 'trim', edge=5)
    a.vol(el(0, 0, 115, 51), COBALT, edge=6)
    for i in range(20):
        t = i * math.pi / 10
        a.flat(el(math.cos(t) * 101, math.sin(t) * 43, 7, 4.4), '#FFD23C' if i % 2 else '#FFFFFF')
    return a.hole(el(0, 0, 87, 35), CHINA, edge=6, opacity=0.25)


D.update(
    {
        'wrap': wrap(),
        'chilli-beef': in_halves(beef_bits),
        'corn-and-beans': in_halves(corn_bits),
        'red-salsa': salsa(),
        'sour-cream': sour_cream(),
        'jalapenos': jalapeno(jalapeno(jalapeno(Food(), 98, -24), 92, 8), 62, 28),
        'wrap-flat': flat_wrap(Food()),
        'wrap-tube': tube(),
        'beef-heap': beef_bits(Food(), 0, -4, 80, 26),
        'corn-heap': corn_bits(Food(), 0, -4, 80, 26),
        'roll-table': roll_table(),
        'talavera': talavera(),
    }
)


# Guacamole lies at one height in the blender and in its stone bowl, so that the tomato suits both.


def mortar(a):
    a.drop(2, 56, 62, 10, 0.4, 5)
    for x in (-48, 26):
        a.vol(rr(x, 26, 22, 32, 9), STONE, edge=5)
    a.vol(
        basin(0, -22, 78, 64, 34, 0.55),
        STONE,
        edge=11,
        inner=lambda a: (specks(a, 0, 18, 74, 30, 40, '#2B2145', 2), a.line('M-76 -4Q0 56 76 -4', RAMP['trim'][1], 6)),
    )
    return a.vol(el(0, -22, 79, 35), STONE, edge=4).hole(el(0, -22, 67, 27), STONE, edge=9)


def guacamole():
    a = mortar(Food())
    a.clay(
        blob([(-66, -20), (-52, -48), (-22, -66), (14, -68), (50, -50), (66, -20), (38, 0), (-36, 0)]),
        GUACAMOLE,
        soft=12,
        inside=lambda: specks(a, 0, -30, 56, 26, 26, '#4E9030', 2.6),
    )
    for d in ('M-44 -24q14 12 34 8', 'M8 -14q22 0 36 -14', 'M-30 -48q12 -10 28 -8'):
        a.line(d, '#F0FFB8', 4, 0.8, 0.8)
    return a


JAR = 'M-84 -112H84L72 34Q70 52 52 52H-52Q-70 52 -72 34Z'


def puree():
    a = Food()
    a.clay(
        'M-73 -40H73L66 32Q64 46 50 46H-50Q-64 46 -66 32Z', GUACAMOLE, soft=14, inside=lambda: specks(a, 0, 4, 60, 36, 26, '#4E9030', 2.6)
    )
    liquid(a, 0, -42, 73, 17, GUACAMOLE)
    return a


def blender():
    a = Food()
    a.drop(2, 158, 100, 13, 0.36, 6)
    a.pipe('M80 -80H104Q122 -80 120 -58L114 -10Q112 8 74 10', 'trim', 14)
    a.vol(poly([(-76, 56), (76, 56), (100, 158), (-100, 158)], 22), 'paint', edge=12)
    knob(a, 0, 116, 21)
    for x, colour in ((-56, 'honey'), (56, 'tomato')):
        a.ball(x, 122, 10, colour)
    a.vol(rr(-76, 44, 152, 28, 10), 'trim', edge=5)
    a.flat(JAR, '#DDF3FB', 0.85)
    return a.pipe('M-28 26L0 38L28 26M0 38V48', 'steel', 7)


def blender_glass():
    a = Food()
    glass(a, JAR, 7, 0.06)
    a.shine('M-66 -88L-58 20', 5, 0.75)
    for y in (-70, -44, -18, 8):
        a.line(f'M42 {y}h16', '#FFFFFF', 3, 0.8)
    return a.vol(rr(-24, -142, 48, 24, 9), 'trim', edge=4).vol(rr(-92, -126, 184, 24, 11), 'paint', edge=5)


def whirl():
    a = Food()
    for y, r in ((-22, 62), (6, 50), (32, 36)):
        a.line(f'M{-r} {y}Q{-r * 0.3} {y + 20} {r * 0.7} {y + 4}', '#FFFFFF', 5, 0.75, 1)
    return a


def nachos():
    a = Food()
    for x, y, turn in ((-62, -52, -42), (62, -52, 42), (-26, -76, -14), (28, -78, 16)):
        a.group(f'translate({x} {y}) rotate({turn})')
        piece(
            a,
            poly([(-30, 22), (0, -42), (30, 22)], 7),
            ('#FFE884', '#FFB428', '#D87416'),
            6,
            inside=lambda: specks(a, 0, -2, 16, 22, 9, '#B8501A', 2),
        )
        a.end()
    return a


def wants_tomato():
    a = Food()
    a.cast(el(0, 0, 50), 2, 5, 4, 0.35)
    a.vol(poly([(-30, -14), (-70, 26), (-20, 28)], 5), 'honey', edge=3)
    a.vol(el(0, 0, 52), 'honey', edge=5)
    a.vol(el(0, 0, 44), 'paper', edge=3)
    return tomato(a, 0, 3)


D.update(
    {
        'guacamole': guacamole(),
        'guacamole-grill': puree(),
        'guacamole-raw': half_avocado(half_avocado(half_avocado(Food(), 2, -30, 80, False), -32, 10, -24, False), 32, 10, 28, False),
        'diced-tomato': drawn(lambda a: [cube(a, x, y, 16, RED, x * 3) for x, y in scatter(0, -42, 40, 13, 8)]),
        'nachos': nachos(),
        'mortar-place': drawn(lambda a: embed(a, mortar(Food()), 0, 0, 0.86)),
        'blender': blender(),
        'blender-glass': blender_glass(),
        'blender-whirl': whirl(),
        'blender-lamp': Food().flat(el(56, 122, 15), '#FFF3A0', 0.95, 4),
        'wants-tomato': wants_tomato(),
    }
)


# Tamales


def hazelnut(a, x, y, r=13):
    a.cast(el(x, y, r), 1, 3, 2, 0.35)
    a.clay(
        blob([(x, y - r * 1.15), (x + r, y - r * 0.2), (x + r * 0.7, y + r * 0.8), (x - r * 0.7, y + r * 0.8), (x - r, y - r * 0.2)]),
        NUT,
        soft=4,
        inside=lambda: a.flat(el(x, y + r * 0.85, r, r * 0.5), '#F8DCA8'),
    )
    return a.gloss(x - r * 0.35, y - r * 0.35, r * 0.2, r * 0.3, 20)


def tamale(a, x, y, turn, husk=HUSK, opened=False):
    a.group(f'translate({x} {y}) rotate({turn})')
    piece(
        a,
        poly([(-76, -25), (34, -28), (90, -8), (74, 2), (88, 10), (34, 28), (-76, 25)], 12),
        husk,
        10,
        inside=lambda: [a.line(f'M-78 {v}H24Q56 {v} 88 {v / 5}', husk[2], 1.8, 0.55) for v in range(-20, 21, 8)],
    )
    if opened:
        piece(a, rr(-68, -24, 108, 40, 15), ('#FFF0D0', '#F2CC98', '#BC8450'), 7)
        for u in (-46, -14, 18):
            hazelnut(a, u, -12, 15)
    else:
        a.pipe('M-14 -26V26M-14 0l-16 -10M-14 0l16 -12', GREENS, 7)
    a.end()
    return a


def tamales(husk, opened):
    return tamale(tamale(Food(), 4, -34, -10, husk), -2, 0, -6, husk, opened)


def steamer():
    a = Food(560, 640)
    a.drop(2, 168, 112, 13, 0.36, 6)
    a.vol(rr(-116, 116, 232, 54, 18), TERRACOTTA, edge=9)
    a.hole(rr(-76, 126, 152, 28, 12), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 112} 28C{side * 152} 18 {side * 152} 68 {side * 110} 62', 'trim', 11)

    def flowers(a):
        specks(a, 0, 70, 116, 44, 70, '#FFFFFF', 1.8)
        for i, (x, y) in enumerate(((-70, 72), (0, 86), (70, 72))):
            for turn in range(0, 360, 60):
                t = math.radians(turn)
                a.flat(el(x + math.cos(t) * 11, y + math.sin(t) * 11, 7), FIESTA[i % 2 * 4])
            a.flat(el(x, y, 6), '#FFE45A')

    a.vol(tub(0, 0, 118, 108, 84, 52, 32), COBALT, edge=13, flat=0.6, inner=flowers)
    a.vol(ring(0, 0, 120, 54, 10, 8), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 111, 47), 'steel', edge=11)
    for x, y in scatter(0, 8, 92, 32, 30):
        a.flat(el(x, y, 4, 2.6), '#4A3F69', 0.6)
    return a


def steamer_lid():
    a = Food()
    a.cast(el(0, 2, 116, 50), 1, 4, 3, 0.4)
    a.vol(el(0, 0, 116, 51), 'trim', edge=5)
    a.clay(
        blob([(-106, -2), (-76, -46), (0, -66), (76, -46), (106, -2), (60, 34), (-60, 34)]),
        COBALT,
        soft=18,
        inside=lambda: specks(a, 0, -12, 100, 46, 60, '#FFFFFF', 1.8),
    ).gloss(-50, -34, 22, 6, -22, 0.5)
    return a.pipe('M-24 -26C-26 -66 26 -66 24 -26', 'trim', 10)


def leaf_plate():
    a = Food()
    a.drop(2, 32, 90, 13, 0.34, 5)
    a.vol(el(0, 4, 98, 42), 'trim', edge=4)
    a.vol(el(0, 0, 96, 39), TERRACOTTA, edge=6)
    return a.clay(
        blob([(-92, 8), (-44, -26), (44, -30), (94, -10), (44, 24), (-40, 28)]),
        GREENS,
        soft=6,
        inside=lambda: a.line('M-92 8L94 -10', '#DDF8B0', 3, 0.8),
    )


D.update(
    {
        'tamales': tamales(HUSK, True),
        'tamales-grill': tamales(HUSK, False),
        'tamales-raw': tamales(('#F6FFDC', '#CFE6A0', '#8CAE68'), False),
        'steamer': steamer(),
        'steamer-lid': steamer_lid(),
        'steamer-fire': flames(63, 32),
        'leaf-plate': leaf_plate(),
    }
)


# Agua fresca; (0, 0) is the foot of glass and jar.

GLASS = 'M-44 -124H44L35 -10Q34 0 24 0H-24Q-34 0 -35 -10Z'


def blue_glass():
    a = Food()
    a.drop(2, -1, 40, 8, 0.34, 4)
    return a.flat(GLASS, '#DDF3FB', 0.85).flat(el(0, -124, 44, 8), '#9CC9E6', 0.85)


def glass_filling():
    a = Food()
    a.clay('M-38 -110H38L31 -18Q30 -10 22 -10H-22Q-30 -10 -31 -18Z', 'fill', soft=10, rim=0.05)
    for x, y in ((-14, -94), (14, -84), (-4, -62)):
        a.group('', 0.6)
        cube(a, x, y, 22, 'ice', x * 3)
        a.end()
    return a


def glass_front():
    a = Food()
    glass(a, GLASS, 6, 0.06)
    a.pipe(el(0, -124, 43, 8), COBALT, 7)
    return a.shine('M-31 -104L-25 -22', 4, 0.8)


def berry_pick():
    a = Food()
    a.pipe('M-44 -104L60 -138', CEDAR, 5)
    strawberry(a, -14, -116, 25, -40)
    strawberry(a, 26, -128, 23, 50)
    return a


def drink_jar():
    a = Food(560, 800)
    a.drop(3, -2, 176, 16, 0.36, 7)

    def tiles(a):
        for row in range(3):
            for i, x in enumerate(range(-165, 165, 55)):
                y = -208 + row * 55
                a.flat(rr(x + 2, y + 2, 51, 51, 5), '#FFFFFF', 0.9)
                a.flat(
                    poly([(x + 27, y + 8), (x + 47, y + 27), (x + 27, y + 47), (x + 8, y + 27)], 4),
                    COBALT[1] if (i + row) % 2 else FIESTA[0],
                    0.55,
                )

    a.vol(rr(-166, -212, 332, 190, 14), CHINA, edge=8, inner=tiles)
    a.flat(el(0, -196, 160, 26), SHADE, 0.4, 10)
    a.vol(rr(-178, -40, 356, 40, 14), 'paint', edge=8)
    a.vol(rr(-172, -60, 344, 32, 13), 'trim', edge=6)
    jar = 'M-96 -436H96Q160 -420 160 -330Q160 -236 120 -222H-120Q-160 -236 -160 -330Q-160 -420 -96 -436Z'
    a.flat(jar, '#DDF3FB', 0.9)
    within(a, jar, lambda: (a.clay(rr(-156, -396, 312, 176, 30), MANGO, soft=22), a.flat(el(0, -394, 146, 13), '#FFEDB0')))
    glass(a, jar, 9, 0.06)
    for y in (-376, -330, -284):
        a.line(f'M-156 {y}Q0 {y + 26} 156 {y}', '#FFFFFF', 4, 0.45, 1)
    a.shine('M-128 -384Q-144 -330 -130 -270', 8, 0.7)
    a.vol(rr(-108, -456, 216, 30, 13), 'paint', edge=6)
    a.ball(0, -464, 15, 'trim')
    a.vol(rr(-176, -228, 352, 36, 14), 'paint', edge=7)
    for x in (-112, 0, 112):
        a.vol(rr(x - 9, -200, 18, 26, 6), 'trim', edge=4)
        a.ball(x, -204, 15, 'trim')
    return a


def jar_fruit():
    a = Food()
    for x, y, kind in ((-78, -10, 'orange'), (4, 30, 'lemon'), (78, -14, 'orange')):
        citrus(a, x, y, 29, kind, k=0.95, h=2)
    for x, y in ((-14, -40), (-92, 50), (84, 50)):
        a.group('', 0.7)
        cube(a, x, y, 26, 'ice', x)
        a.end()
    return a


D.update(
    {
        'blue-glass': blue_glass(),
        'blue-glass-filling': glass_filling(),
        'blue-glass-front': glass_front(),
        'berry-pick': berry_pick(),
        'lime-wheel': drawn(lambda a: (leaf(a, -6, -126, 44, 17, -60), citrus(a, -32, -124, 34, 'lime', k=1, h=2))),
        'drink-jar': drink_jar(),
        'jar-fruit': jar_fruit(),
        'jar-tap': Food().pipe('M0 0V-20', 'steel', 8).ball(0, -26, 11, 'rose'),
    }
)


# What the player taps

D.update(
    {
        'supply-wrap': filled(
            basket, 176, lambda a, x, y, rx, ry: [flat_wrap(a, x + u, y + v, 70) for u, v in ((0, 0), (3, -9), (-2, -18), (1, -27))]
        ),
        'supply-chilli-beef': cazuela(162, lambda a, x, y, rx, ry: beef_bits(a, x, y - 4, rx, ry * 1.35), 'paint'),
        'supply-corn-and-beans': cazuela(162, lambda a, x, y, rx, ry: corn_bits(a, x, y - 4, rx, ry * 1.35), 'paint'),
        'supply-red-salsa': cazuela(
            184,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, RED),
                dice(a, x, y, rx * 0.76, ry * 0.7, 16, 40, [RED, RED, RED, 'onion-white'], 15),
            ),
            COBALT,
        ),
        'supply-sour-cream': cazuela(184, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.6, rx * 0.86, CHINA, 2), COBALT),
        'supply-jalapenos': cazuela(184, many(jalapeno, ((-0.2, -0.9), (0.26, -0.85)) + HEAP + ((-0.34, 0.45), (0.34, 0.5))), COBALT),
        'supply-guacamole': filled(
            crate, 162, lambda a, x, y, rx, ry: [half_avocado(a, x + u, y + v, 22) for u, v in ((-40, -26), (0, -16), (40, -4))]
        ),
        'supply-diced-tomato': filled(crate, 162, many(lambda a, x, y: tomato(a, x, y, 27), HEAP)),
        'supply-nachos': filled(basket, 156, piled(D['nachos'], 0.66, ((0, 1.4, 0), (0, 2.6, 0)))),
        'supply-tamales': filled(
            basket,
            196,
            lambda a, x, y, rx, ry: (
                embed(a, D['tamales-raw'], x, y - 14, 0.8),
                [hazelnut(a, x + u, y + v, 16) for u, v in ((-52, 4), (52, 4), (-26, 12), (28, 12), (0, 14))],
            ),
        ),
        'supply-lime-wheel': cazuela(154, many(lambda a, x, y: citrus(a, x, y, 26, 'lime', k=0.9), HEAP)),
        'supply-berry-pick': cazuela(154, many(lambda a, x, y: strawberry(a, x, y - 4, 23, x / 2), HEAP)),
    }
)


# The room


def paper_flag(a, i, x):
    holes = (
        el(0, 40, 9)
        + ''.join(el(math.cos(t * math.pi / 3) * 21, 40 + math.sin(t * math.pi / 3) * 21, 6.5) for t in range(6))
        + ''.join(el(u, v, 4) for u in (-31, 31) for v in (14, 66))
    )
    a.group(f'rotate({n(-x / 24)})')
    a.flat('M-43 0H43V80' + 'l-8.6 10l-8.6 -10' * 5 + 'Z' + holes, FIESTA[i % 5], 0.95, 0, ' fill-rule="evenodd"')
    a.end()


def cactus():
    a = Food()
    a.drop(2, -2, 44, 9, 0.36, 5)
    for d, w in (('M-4 -104H-30Q-44 -104 -44 -120V-146', 24), ('M4 -88H30Q44 -88 44 -104V-124', 24), ('M0 -50V-176', 42)):
        a.pipe(d, GREENS, w)
    specks(a, 0, -124, 14, 58, 18, '#FFFBE0', 1.8, opacity=0.9)
    for turn in range(0, 360, 72):
        t = math.radians(turn)
        bead(a, 8 + math.cos(t) * 10, -196 + math.sin(t) * 9, 8, 8, 'rose', highlight=0)
    bead(a, 8, -196, 5, 5, 'honey')
    return a.vol(poly([(-42, -54), (42, -54), (32, 0), (-32, 0)], 9), TERRACOTTA, edge=7).vol(rr(-48, -66, 96, 22, 8), TERRACOTTA, edge=5)


D['paper-flags'], D['cactus'] = hung(paper_flag, 100, 'paper'), cactus()

save_restaurant('047-roadside', D, sys.argv[1:])
