"""The trattoria of Venice."""

import math
import sys

from clay.food import around, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, can, el, poly, ring, rr
from clay.ramps import SHADE
from food.cookshop import CHINA, COPPER, GREENS, RED, WALNUT, bubbles, drawn, filled, flames, hung, piece
from food.lagoon import COCOA, CRYSTAL, OLIVE, arch, drip_tray, heaped, shut, spouts
from food.shapes import bead, cherry, citrus, cube, disc, dome, leaf, noodles, parsley, pour, ring_, specks, strand, swirl
from food.ware import basket, bowl, chest, crate, embed, liquid, pot
from kitchen.parts import foot, glass, knob

FRIED = ('#FFE9A8', '#F3B648', '#B9722A')
SUGO = ('#FF8A5E', '#E2371F', '#951C1C')
SHELL = ('#7482B8', '#2F3462', '#171633')
WICKER = ('#F8DDA0', '#DDAE5E', '#9A6A2C')
BOTTLE = ('#C9F0A0', '#62B560', '#24704A')
LEMON = ('#FFF48A', '#FFD81E', '#D9A00C')
D = {}


# Food
def squid(a, colour, crisp):
    for i, (x, y, r) in enumerate(((-6, -34, 33), (-42, -12, 32), (36, -14, 32), (-4, 6, 35), (0, -26, 29))):
        ring_(a, x, y, r, 17, colour, 0.66, inside=(lambda: specks(a, x, y, r + 6, r * 0.8, 34, '#A85C24', 2, i, 0.6)) if crisp else None)


def whole_squid(a, x, y, i):
    skin = ('#FFF1F4', '#F5BFD0', '#BC7CA6')
    a.group(f'translate({n(x)} {n(y)}) rotate({-28 + i * 24})')
    for u in (-12, -4, 4, 12):
        strand(a, f'M{u * 0.6} 14q{u} 14 {u * 0.8} 22t{u} 14', skin, 7)
    piece(a, poly([(0, -66), (27, -38), (-27, -38)], 7), skin, 5)
    piece(
        a,
        blob([(0, -62), (16, -34), (17, 2), (12, 20), (-12, 20), (-17, 2), (-16, -34)]),
        skin,
        8,
        inside=lambda: specks(a, 0, -26, 12, 26, 12, '#B4527E', 1.8),
    )
    for u in (-8, 8):
        bead(a, u, 8, 4, 4, OLIVE)
    a.end()


def mussel(a, x, y, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    piece(a, blob([(-31, 2), (-8, -15), (20, -17), (31, -2), (20, 14), (-8, 12)]), SHELL, 5)
    a.flat(blob([(-22, 1), (-5, -10), (18, -11), (25, -2), (17, 9), (-6, 8)]), '#C9D4F0', 0.85)
    piece(a, el(6, -1, 15, 8), 'orange', 4)
    a.end()


def rocket(a, x, y, turn):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    side = [(3, 0), (4, -14), (14, -20), (6, -27), (16, -36), (7, -41), (11, -54)]
    piece(a, blob(side + [(0, -64)] + [(-u, v) for u, v in reversed(side)]), GREENS, 4)
    a.line('M0 0V-54', '#E2F8B8', 2, 0.8)
    a.end()


def basil(a, x, y, k=1):
    for turn in (-160, -20, -115, -65):
        leaf(a, x, y, 40 * k, 25 * k, turn, GREENS)


def sugo(a):
    pour(a, [(-44, -42), (-24, -62), (8, -66), (38, -54), (46, -34), (28, -26), (20, -12), (4, -22), (-16, -14), (-26, -28)], SUGO)
    for x, y in ((-20, -46), (14, -50), (24, -36), (-4, -36)):
        cube(a, x, y, 12, 'tomato', x * 3)


def tiramisu(a):
    a.drop(4, 6, 60, 16)
    for i, colour in enumerate((COCOA, 'vanilla', 'biscuit', 'vanilla')):
        a.slab(around(0, -8 - i * 14, square(84), 0.55, 28), 14, colour, shadow=0)
    a.slab(around(0, -55, square(84), 0.55, 28), 5, COCOA, shadow=0, inside=lambda: specks(a, 0, -55, 50, 24, 50, '#3A1C18', 1.6))
    swirl(a, 0, -54, 20, 'milk', 2)
    bead(a, 14, -76, 9, 6, 'chocolate', -30)


def square(w):
    return [
        (u * w, v * w)
        for u, v in (
            (-0.5, -0.42),
            (-0.42, -0.5),
            (0, -0.5),
            (0.42, -0.5),
            (0.5, -0.42),
            (0.5, 0),
            (0.5, 0.42),
            (0.42, 0.5),
            (0, 0.5),
            (-0.42, 0.5),
            (-0.5, 0.42),
            (-0.5, 0),
        )
    ]


def dry_pasta(a, x, y, rx, ry):
    for i in range(19):
        u = i - 9
        a.pipe(f'M{n(x + u * 3.4)} {n(y + ry)}L{n(x + u * 6.4)} {n(y - 70 + abs(u) * 2 + i % 3 * 4)}', 'pasta', 7)
    a.vol(rr(x - 44, y - 16, 88, 16, 6), RED, edge=3)


D['fried-squid'] = drawn(lambda a: squid(a, FRIED, True))
D['fried-squid-raw'] = drawn(lambda a: squid(a, ('#FFFFFF', '#F8E6EC', '#C9A2C0'), False))
D['lemon-wedges'] = drawn(lambda a: [citrus(a, x, y, 28, LEMON, 0.8, 5) for x, y in ((58, -10), (42, 12))])
D['rocket'] = drawn(lambda a: [rocket(a, -34, 8, turn) for turn in (-20, -52, -112, -82)])
D['pasta'] = drawn(lambda a: noodles(a, 0, -2, 72, 32, 40, w=8, m=60))
D['sugo'] = drawn(sugo)
D['black-mussels'] = drawn(lambda a: [mussel(a, *at) for at in ((-60, -6, 215), (60, -6, -35), (-26, 18, 170), (30, 18, 10))])
D['basil'] = drawn(lambda a: basil(a, 0, -56))
D['tiramisu'] = drawn(tiramisu)
D['supply-fried-squid'] = filled(chest, 204, lambda a, x, y, rx, ry: [whole_squid(a, x - 48 + 48 * i, y - 6, i) for i in range(3)])
D['supply-lemon-wedges'] = heaped(
    basket,
    184,
    7,
    lambda a, x, y, i: (
        piece(a, el(x, y - 10, 30, 23), LEMON).gloss(x - 10, y - 20, 9, 4) if i < 5 else citrus(a, x, y - 4, 26, LEMON, 0.85, 6)
    ),
)
D['supply-rocket'] = heaped(crate, 194, 16, lambda a, x, y, i: rocket(a, x, y + 26, x * 0.7 + i % 3 * 14 - 14))
D['supply-pasta'] = filled(bowl, 150, dry_pasta)
D['supply-sugo'] = filled(
    pot,
    176,
    lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, SUGO), cherry(a, x + 26, y - 4, 17, RED, False), parsley(a, x + 26, y - 19, 7)),
    c=COPPER,
)
D['supply-black-mussels'] = heaped(bowl, 164, 9, lambda a, x, y, i: mussel(a, x, y, i * 53 % 90 - 45))
D['supply-basil'] = heaped(bowl, 140, 7, lambda a, x, y, i: basil(a, x, y - 8 - i % 2 * 14, 0.9), c='terracotta', h=0.56, foot=0.62)

# Wine
GOBLET = 'M-30 -128H30Q44 -78 22 -60Q0 -48 -22 -60Q-44 -78 -30 -128Z'
D['goblet'] = drawn(
    lambda a: (
        a.drop(2, 0, 30, 7),
        a.vol(el(0, -4, 28, 8), CRYSTAL, edge=3),
        a.pipe('M0 -6V-54', CRYSTAL, 8),
        a.ball(0, -36, 9, 'sea'),
        a.flat(GOBLET, '#DDF3FB', 0.8),
        a.flat(el(0, -128, 30, 6), '#9CC9E6', 0.8),
    )
)
D['goblet-filling'] = drawn(lambda a: a.clay('M-30 -112H30Q38 -78 19 -64Q0 -54 -19 -64Q-38 -78 -30 -112Z', 'fill', soft=9, rim=0.05))
D['goblet-front'] = drawn(lambda a: (glass(a, GOBLET, 5, 0.05), a.shine('M-23 -116Q-29 -90 -20 -74', 4)))


def demijohn(a):
    drip_tray(a, 178)
    a.vol(rr(-160, -250, 320, 196, 14), WALNUT, edge=9)
    a.hole(rr(-146, -206, 292, 148, 10), ('#8A5A3A', '#5E3A28', '#3A2220'), edge=10)
    a.vol(rr(-25, -560, 50, 44, 10), 'biscuit', edge=6)
    body = blob(
        [
            (-27, -528),
            (27, -528),
            (34, -476),
            (104, -436),
            (140, -360),
            (122, -272),
            (70, -240),
            (-70, -240),
            (-122, -272),
            (-140, -360),
            (-104, -436),
            (-34, -476),
        ]
    )

    def straw():
        a.flat(rr(-150, -420, 300, 200, 0), '#F3EE9A', 0.55)
        a.flat(rr(-150, -372, 300, 140, 0), WICKER[2])
        for row in range(7):
            for x in range(-156 + row % 2 * 14, 150, 28):
                a.vol(rr(x, -372 + row * 19 + 12 * (1 - (x / 150) ** 2), 27, 18, 8), WICKER, edge=3, bounce=0)

    a.clay(body, BOTTLE, soft=30, inside=straw)
    a.gloss(-70, -424, 30, 11, -34, 0.8)
    a.vol(rr(-34, -534, 68, 18, 9), 'trim', edge=4)
    a.cast(el(0, -312, 48), 1, 4, 3)
    a.vol(el(0, -312, 48), 'trim', edge=6)
    a.vol(el(0, -312, 39), 'paper', edge=5)
    leaf(a, 0, -332, 28, 18, -30, GREENS)
    for x, y in ((-16, -324), (0, -326), (16, -324), (-8, -310), (8, -310), (0, -296)):
        bead(a, x, y, 9, 9, 'lime')
    a.box(-176, -262, 352, 58, 22, 'paint', r=14)
    spouts(a, -182, 104)


D['demijohn'] = drawn(demijohn, 560, 960)


# Machines and ware
def pasta_pot(a):
    a.drop(2, 146, 108, 14, 0.4, 7)
    a.box(-106, 84, 212, 66, 28, 'paint', r=14)
    knob(a, 0, 130, 13)
    for s in (-1, 1):
        a.pipe(f'M{s * 88} 26C{s * 116} 14 {s * 116} 58 {s * 86} 52', 'trim', 10)
    a.vol(can(0, -8, 92, 84, 36, 84), COPPER, edge=12, highlight=[(-62, 52, 6, 24, 4, 0.6)])
    a.vol(ring(0, -8, 95, 46, 9, 7), 'trim', edge=3, rule='evenodd')
    a.hole(el(0, -7, 87, 40), COPPER, edge=8)
    liquid(a, 0, -7, 84, 36, ('#E4F8FF', '#A5DCF0', '#62A8D0'))


def copper_lid(a):
    dome(a, 0, 0, 92, 44, COPPER, 0.42)
    a.gloss(-40, -24, 22, 7)
    a.ball(0, -36, 14, 'trim')


def squid_pot(a):
    a.drop(2, 134, 106, 14, 0.4, 7)

    def tiles(a):
        for x in range(-84, 90, 42):
            a.flat(poly([(x, 76), (x + 17, 96), (x, 116), (x - 17, 96)], 3), '#2F7FC8', 0.9)
            a.flat(el(x, 96, 5), '#FFD83F')

    a.vol(rr(-105, -64, 210, 200, 20), CHINA, edge=10, inner=tiles)
    a.vol(rr(-107, -68, 214, 130, 22), 'trim', edge=8)
    a.hole(rr(-92, -56, 184, 104, 16), 'iron', edge=8)
    a.clay(rr(-88, -44, 176, 90, 14), ('#FFD66A', '#D98A1E', '#9A5414'), soft=12)
    a.shine('M-74 -16Q-70 -34 -40 -34', 4)


def cabinet(a):
    a.drop(2, -4, 160, 16, 0.4, 8)
    [foot(a, x, -18) for x in (-110, 110)]
    a.vol(arch(0, -10, 300, 280, 0.26), 'paint', edge=14)
    a.vol(arch(0, -66, 262, 206, 0.26), 'trim', edge=6)
    a.hole(arch(0, -76, 240, 186, 0.26), ('#E4F6FF', '#A9D2EC', '#6A94C4'), edge=12)
    for y in (-162, -88):
        a.vol(rr(-118, y, 236, 10, 4), CHINA, edge=3)
    for x in (-72, 0, 72):
        embed(a, D['tiramisu'], x, -168, 0.56)
    a.vol(rr(-104, -128, 208, 42, 8), 'vanilla', edge=6)
    a.vol(rr(-104, -112, 208, 11, 2), 'biscuit', edge=2)
    knob(a, 100, -38, 15)
    [a.line(f'M{x} -48v22', SHADE, 5, 0.3) for x in range(-110, 40, 18)]


def sieve(a):
    a.pipe('M20 -6L74 -22', WALNUT, 9)
    a.vol(basin(0, -6, 30, 22, 9), 'steel', edge=4)
    a.vol(el(0, -6, 27, 7), COCOA, edge=3)


def painted_plate(a, rx, rim, dot):
    a.drop(3, 18, rx, 44, 0.3, 6)
    disc(a, 0, 10, rx, 9, CHINA, k=0.56, shadow=0)
    a.line(el(0, 1, rx - 3, rx * 0.56 - 2), RAMP['trim'][1], 3)
    a.vol(ring(0, 1, rx - 3, rx * 0.56 - 2, 5, 4), 'trim', edge=2, rule='evenodd')
    a.line(el(0, 1, rx * 0.83, rx * 0.46), rim, 11, 0.9)
    for t in range(0, 360, 24):
        a.flat(el(rx * 0.83 * math.cos(math.radians(t)), 1 + rx * 0.46 * math.sin(math.radians(t)), 4, 3), dot)
    a.hole(el(0, 2, rx * 0.72, rx * 0.39), CHINA, edge=6, opacity=0.3)


def larder(a, i, x):
    a.line('M0 0V40', '#8A6A40', 3)
    for j in range(4):
        u, y = (j % 2 * 2 - 1) * 9, 40 + j * 22
        if i % 3 == 0:
            a.clay(blob([(u, y - 20), (u + 17, y), (u + 10, y + 16), (u - 10, y + 16), (u - 17, y)]), 'onion-white', soft=6)
        elif i % 3 == 1:
            bead(a, u, y, 15, 15, RED)
        elif j < 2:
            leaf(a, 0, 30, 70, 34, 70 + j * 40, GREENS)


D.update(
    {
        'pasta-pot': drawn(pasta_pot),
        'copper-lid': drawn(copper_lid),
        'squid-pot': drawn(squid_pot),
        'cabinet': drawn(cabinet),
        'sieve': drawn(sieve),
    }
)
D['pasta-pot-shut'] = shut(D['pasta-pot'], 30, D['copper-lid'])
D['squid-pot-shut'] = shut(D['squid-pot'], -16, drawn(lambda a: a.vol(rr(-98, -62, 196, 116, 18), 'paint', edge=9)))
D['pot-fire'] = flames(72, 26)
D['water-bubbles'] = bubbles(68, 24, 'ice')
D['oil-bubbles'] = bubbles(76, 32, 'butter', 34)
D['cocoa-dust'] = drawn(lambda a: specks(a, 0, 0, 90, 16, 70, COCOA[1], 2.6, opacity=0.9))
D['pasta-plate'] = drawn(lambda a: painted_plate(a, 106, '#E2452F', '#FFF8EA'))
D['fish-plate'] = drawn(lambda a: painted_plate(a, 103, '#2F7FC8', '#FFD83F'))
D['larder'] = hung(larder, 100, WICKER)

save_restaurant('011-trattoria', D, sys.argv[1:])
