"""The gelateria of Venice. The game moves scoops aside for each other, so all of one dish are drawn on the same spot."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr, tub
from food.cookshop import CEDAR, CHINA, COPPER, GREENS, RED, drawn, filled, hung, piece
from food.lagoon import BRASS, COCOA, MARBLE, arch, drip_tray, heaped, shut, spouts
from food.shapes import bead, cake, cherry, disc, dome, leaf, scoop, slice_, strawberry, swirl
from food.ware import bowl, embed, liquid, whisk
from kitchen.parts import glass, knob, streak

WAFFLE = ('#FFE29A', '#F0AE48', '#B06E28')
FLAVOURS = {
    'strawberry': (('#FFD0DC', '#FF8FAC', '#D8507C'), '#D8204A'),
    'vanilla': ('vanilla-ice', None),
    'chocolate': ('chocolate-ice', '#3A1C18'),
    'pistachio': (('#E0F6B8', '#A6D670', '#62A048'), '#4E7A2A'),
    'blueberry': (('#D8C4FA', '#9878E0', '#5C44A8'), '#38287A'),
    'stracciatella': (CHINA, '#3A1C18'),
}
D = {}

# Food
for i, (name, (colour, bits)) in enumerate(FLAVOURS.items()):
    x, y, r = (0, -14, 33) if i < 3 else (-6, -38, 37)
    D[f'{name}-gelato'] = drawn(lambda a: scoop(a, x, y, r, colour, bits))
    D[f'{name}-gelato-portion'] = drawn(lambda a: scoop(a, 0, 14, 31, colour, bits))


def kiwi(a, x, y):
    slice_(a, x, y, 21, ('#B9A060', '#86763A', '#54481E'), 'kiwi', 'kiwi', 0.85, 4)


def melon(a, x, y):
    piece(a, poly([(x, y - 30), (x + 23, y + 14), (x - 23, y + 14)], 5), 'melon', 5)
    a.pipe(f'M{n(x - 21)} {n(y + 13)}q21 8 42 0', 'leaf', 8)
    for u, v in ((0, -9), (-7, 2), (7, 2)):
        a.flat(el(x + u, y + v, 2, 3), '#3A2030')


def bubbled(a, outline, colour):
    def eggs():
        for row in range(9):
            for x in range(-84 + row % 2 * 13, 90, 26):
                a.flat(el(x + 1, -122 + row * 22, 13), ramp(colour)[2], 0.6, 1)
                bead(a, x, -125 + row * 22, 12, 12, colour, highlight=0.4)

    a.clay(outline, colour, soft=10, inside=eggs, shade=0.5)


def cone(a):
    bubbled(a, blob([(0, 52), (-46, -6), (-72, -64), (-52, -112), (0, -128), (52, -112), (72, -64), (46, -6)]), WAFFLE)


def sleeve(a):
    paper = poly([(-56, -26), (0, -10), (56, -26), (0, 66)], 8)
    a.cast(paper, 0, -2, 3, 0.3)
    a.clay(paper, CHINA, soft=8, inside=lambda: [a.line(f'M{x} -30L{x * 0.1} 66', '#F2688F', 8, 0.9) for x in (-42, -14, 14, 42)])


def flat_waffle(colour):
    return drawn(lambda a: (a.group('translate(0 30) scale(1 .64)'), bubbled(a, el(0, -48, 84, 80), colour), a.end()))


def wafers(a, x=0, y=0):
    """Two rolls, dark enough to be seen beside any ice."""
    for u, v in ((-92, -118), (-60, -150)):
        l = math.hypot(u + 20, v + 46)
        a.group(f'translate({n(x - 20)} {n(y - 46)}) rotate({n(math.degrees(math.atan2(v + 46, u + 20)))})')
        roll = rr(0, -11, l, 22, 9)
        a.cast(roll, 2, 4, 3, 0.34)
        a.clay(
            roll,
            ('#C88A5A', '#7E4526', '#44200F'),
            soft=6,
            inside=lambda: [a.line(f'M{i} -14l13 28', '#FFE2AC', 6.5) for i in range(4, int(l), 19)],
        )
        a.clay(el(l - 2, 0, 6, 10), ('#FFE7B8', '#E6B674', '#A06A34'), soft=3)
        a.flat(el(l - 1, 0, 2.6, 5), '#5A2E1A')
        a.end()


def choc_cake(a):
    cake(a, 0, 0, 52, [(COCOA, 18), ('milk', 8), (COCOA, 18)], 'chocolate')
    a.gloss(-20, -50, 16, 4, -6)


D['kiwi-dice'] = drawn(lambda a: [kiwi(a, x, y) for x, y in ((-30, 0), (30, 0), (0, 6))])
D['kiwi-dice-portion'] = drawn(lambda a: kiwi(a, 0, 0))
D['melon-dice'] = drawn(lambda a: [melon(a, x, y) for x, y in ((-32, -4), (32, -4), (0, 2))])
D['melon-dice-portion'] = drawn(lambda a: melon(a, 0, -4))
D.update(
    {
        'bubble-waffle': drawn(cone),
        'bubble-waffle-front': drawn(sleeve),
        'bubble-waffle-grill': flat_waffle(WAFFLE),
        'bubble-waffle-raw': flat_waffle('dough'),
        'bubble-waffle-burnt': flat_waffle(('#6A5050', '#3A2A2E', '#1E1420')),
    }
)
D['wafers'] = drawn(wafers)
D['cherries'] = drawn(lambda a: (cherry(a, -33, -26, 21), cherry(a, 4, -14, 21)))
D['chocolate-cake'] = drawn(choc_cake)
D['cream-crown'] = drawn(lambda a: (swirl(a, 0, -42, 32, 'milk'), strawberry(a, 24, -58, 13, 20)))
D['supply-cream-crown'] = filled(bowl, 160, lambda a, x, y, rx, ry: swirl(a, x, y + 20, 62, 'milk', rise=0.4), h=0.42)
D['supply-wafers'] = filled(
    bowl,
    150,
    lambda a, x, y, rx, ry: [
        (a.group(f'translate({u} {n(y + 20)}) rotate({30 + u}) scale(.7)'), wafers(a, 24, 50), a.end()) for u in (-34, -10, 14, 36)
    ],
    h=0.4,
)
D['supply-cherries'] = heaped(bowl, 156, 10, lambda a, x, y, i: cherry(a, x, y, 15, stem=i % 2), h=0.42)
D['supply-bubble-waffle'] = filled(
    bowl, 170, lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, 'custard'), a.group(f'translate(10 {n(y + 12)})'), whisk(a, 110), a.end())
)

# Coffee
CUP = tub(0, -78, 46, 32, 62, 15)
D['coffee-cup'] = drawn(
    lambda a: (
        disc(a, 0, 0, 54, 6, CHINA, k=0.28),
        a.pipe('M42 -64C72 -68 68 -28 34 -30', CHINA, 9),
        a.vol(CUP, CHINA, edge=8),
        a.line('M-43 -52Q0 -32 43 -52', '#35A9D8', 7),
        a.hole(el(0, -78, 41, 12), CHINA, edge=5),
    )
)
D['coffee-cup-filling'] = drawn(lambda a: a.clay(el(0, -78, 41, 13), 'fill', soft=4))
D['milk-foam'] = drawn(
    lambda a: (a.clay(el(0, -82, 33, 12), 'vanilla', soft=4), a.flat('M0 -75C-30 -84 -12 -94 0 -86C12 -94 30 -84 0 -75Z', COCOA[1]))
)


def espresso(a):
    drip_tray(a, 184)
    a.ball(0, -452, 15, BRASS)
    dome(a, 0, -350, 96, 104, COPPER)
    a.gloss(-40, -410, 22, 9, -35)
    a.box(-176, -362, 352, 306, 30, 'paint', r=26)
    a.vol(rr(-180, -234, 360, 16, 8), 'trim', edge=4)
    a.hole(rr(-160, -208, 320, 150, 14), 'iron', edge=10)
    spouts(a, -166, 112)
    for x in (-112, 112):
        knob(a, x, -282, 20, BRASS)
    a.vol(el(0, -282, 38), BRASS, edge=5)
    a.vol(el(0, -282, 29), CHINA, edge=4)
    a.line('M0 -282L15 -300', '#E5402E', 4)
    a.ball(0, -282, 5, 'iron')


# Machines and ware
def gondola(a):
    hull = 'M-108 -52Q-98 -6 -62 -8H62Q96 -6 102 -60L112 -58Q116 38 48 40H-48Q-112 38 -108 -52Z'
    a.drop(2, 38, 86, 9, 0.3, 5)
    a.hole(el(0, -10, 88, 20), RED, edge=7)
    a.vol(hull, ('#6A82C8', '#2E3C80', '#1A1C48'), edge=8, highlight=[(-44, 20, 26, 3, 4, 0.4)])
    a.pipe('M-100 -22Q-88 10 -56 10H56Q90 10 102 -24', 'trim', 5)
    a.pipe('M107 -40V-70', BRASS, 9)
    [a.pipe(f'M96 {y}H108', BRASS, 5) for y in (-62, -51, -40)]
    a.ball(-107, -54, 7, BRASS)


def freezer(a):
    a.drop(2, -2, 290, 12, 0.4, 7)
    a.vol(rr(-290, -246, 580, 246, 26), 'paint', edge=12)
    a.vol(rr(-284, -244, 568, 156, 22), MARBLE, edge=8)
    a.hole(rr(-256, -76, 512, 60, 12), ('#E4F6FF', '#A9D2EC', '#6A94C4'), edge=7)
    for i, x in enumerate(range(-216, 220, 62)):
        scoop(a, x, -42, 13, list(FLAVOURS.values())[i % 6][0])
        a.vol(tub(x, -44, 20, 15, 20, 4), CHINA, edge=3)


def gelato_tub(a):
    a.vol(rr(-86, -60, 172, 128, 18), 'trim', edge=6)
    a.hole(rr(-76, -50, 152, 108, 12), ('#E4F6FF', '#A9D2EC', '#6A94C4'), edge=10)


def frost(a):
    for x, y, r in ((0, 4, 34), (-50, -20, 13), (50, 28, 13)):
        for t in range(0, 360, 60):
            a.group(f'translate({x} {y}) rotate({t})')
            a.line(f'M0 0V{-r}M{-r * 0.26} {-r * 0.86}L0 {-r * 0.6}L{r * 0.26} {-r * 0.86}', '#FFFFFF', r * 0.15)
            a.end()


def iron(a):
    a.drop(2, 118, 118, 14, 0.4, 7)
    a.box(-118, 30, 236, 92, 36, 'paint', r=18)
    knob(a, 70, 96, 14)
    a.ball(-70, 96, 8, 'honey')
    disc(a, 0, 18, 108, 18, 'trim', k=0.62)
    embed(a, flat_waffle('iron'), 0, 0, 1.12)


def iron_lid(a):
    disc(a, 0, 6, 104, 12, 'paint', k=0.6)
    a.line(el(0, -6, 72, 42), '#FFFFFF', 4, 0.5)
    a.pipe('M-30 -4Q0 -30 30 -4', 'trim', 12)


def cake_oven(a):
    a.drop(2, 106, 140, 14, 0.4, 7)
    a.ball(0, -184, 13, RED)
    a.vol(arch(0, 108, 280, 284, 0.4), 'wall-rose', edge=14)
    a.vol(arch(0, 44, 226, 180, 0.38), 'trim', edge=6)
    a.hole(arch(0, 34, 202, 160, 0.38), ('#B08A9C', '#80607C', '#4E3858'), edge=10)
    for x in (-70, 0, 70):
        knob(a, x, 76, 14)


def fruit_board(a, fruit):
    a.drop(2, -6, 90, 14)
    a.box(-88, -96, 176, 94, 76, CEDAR, r=14)
    a.vol(rr(-60, -16, 120, 7, 3), 'trim', edge=2)
    fruit(a)


def mask(a, i, x):
    colour = ('plum', 'honey', 'rose', 'sea')[i % 4]
    a.line('M0 0V44', '#B98A3A', 3)
    for turn in (-70, -45, -20):
        leaf(a, 30, 54, 52, 18, turn, ('sea', 'rose', 'plum', 'honey')[i % 4])
    a.clay(blob([(0, 52), (28, 42), (56, 44), (44, 80), (18, 86), (0, 74), (-18, 86), (-44, 80), (-56, 44), (-28, 42)]), colour, soft=7)
    for s in (-1, 1):
        a.flat(el(s * 24, 64, 14, 9), BRASS[0])
        a.flat(el(s * 24, 64, 11, 6), '#3A1D4D')


def stand(a):
    disc(a, 0, 66, 56, 8, 'trim', k=0.3)
    [a.pipe(f'M{s * 40} 58L{s * 44} 4', 'trim', 7) for s in (-1, 1)]
    a.pipe(el(0, 2, 46, 13), 'trim', 7)


D.update(
    {
        'espresso': drawn(espresso, 560, 800),
        'gondola': drawn(gondola),
        'freezer': drawn(freezer, 700, 520),
        'tub': drawn(gelato_tub),
        'frost': drawn(frost),
        'iron': drawn(iron),
        'iron-lid': drawn(iron_lid),
        'cake-oven': drawn(cake_oven),
        'waffle-stand': drawn(stand),
    }
)
D['tub-lid'] = shut(D['tub'], -8, drawn(lambda a: a.vol(rr(-80, -54, 160, 116, 14), 'steel', edge=8)))
D['freezer-pane'] = drawn(
    lambda a: (
        glass(a, rr(-130, -30, 260, 60, 10), 5, 0.3, highlight=[streak(-60, -30, 20, 60)]),
        a.line(rr(-130, -30, 260, 60, 10), '#FFFFFF', 4),
        a.pipe('M-116 -14V14', BRASS, 8),
    )
)
D['oven-light'] = drawn(lambda a: a.flat(arch(0, 30, 194, 152, 0.38), '#FFB04A', 0.9, 4))
D['oven-pane'] = drawn(lambda a: glass(a, arch(0, 34, 202, 160, 0.38), 6, 0.1, highlight=[streak(-50, -90, 18, 120)]))
D['kiwi-board'] = drawn(
    lambda a: fruit_board(
        a, lambda a: (piece(a, el(-30, -82, 36, 29), 'coconut', 10), slice_(a, 14, -54, 32, 'coconut', 'kiwi', 'kiwi', 0.85, 10))
    )
)
D['melon-board'] = drawn(
    lambda a: fruit_board(
        a,
        lambda a: (
            piece(
                a,
                el(-20, -90, 48, 42),
                GREENS,
                12,
                inside=lambda: [a.line(f'M{x - 20} -134q{x} 44 0 88', '#1E6A34', 7, 0.8) for x in (-26, -9, 9, 26)],
            ),
            melon(a, 22, -52),
        ),
    )
)
D['fruit-knife'] = drawn(lambda a: (piece(a, 'M-44 4Q-20 -22 26 -22V4Z', 'steel', 4), a.pipe('M28 -14H62', 'rose', 15)))
D['fruit-tray'] = drawn(lambda a: (disc(a, 0, 16, 72, 12, 'trim', k=0.62), a.hole(el(0, 4, 63, 37), CHINA, edge=6, opacity=0.4)))
D['masks'] = hung(mask, 200, BRASS)

save_restaurant('013-gelateria', D, sys.argv[1:])
