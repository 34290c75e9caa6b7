"""The Edelweiss lodge: roast ham cut on its board, ring cakes from a tiled stove, milkshakes, apple juice from the barrel."""

import math
import sys

from clay.food import around, lerp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, can, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import drawn, filled, flames, piece
from food.shapes import (
    bead,
    blueberry,
    capsule,
    cherry,
    disc,
    leaf,
    mushroom,
    pour,
    round_,
    scatter,
    slice_,
    slice_of,
    specks,
    strawberry,
    swirl,
)
from food.sweetshop import CHOCO, ROSE, SILVER, enamel, heart_of, lace_plate
from food.ware import basket, bowl, crate, liquid, pot, within
from food.ware import board as tray
from kitchen.parts import glass, knob

PINE = ('#F8D8A0', '#DDA860', '#A06C30')
DARKPINE = ('#C48C58', '#8C5834', '#50301E')
TOMATO = ('#FF9A80', '#E4483A', '#98202C')
MEADOW = ('#B4E890', '#5CB050', '#2C7048')
TILE = ('#A4E0D4', '#4CA898', '#226460')
HAM = ('#FFC4B8', '#F08C88', '#B84C58')
RIND = ('#E8A060', '#B4622C', '#6C3216')
CHEESE = ('#FFF0A0', '#FFCC48', '#DE921C')
EGGWHITE = ('#FFFFFF', '#FFF8EE', '#DCC8B0')
CRUMB = ('#FFE4B0', '#EFB868', '#A86A2C')
MILK = ('#FFFFFF', '#FFF6EA', '#DCC8B4')
JUICE = ('#FFE890', '#F8B838', '#C87812')
SNOWY = ('#FFFFFF', '#F2F6FC', '#BCC8DC')
D = {}


def edelweiss(a, x, y, r, turn=0):
    for i in range(8):
        math.radians(i * 45 + turn)
        q = r * (1, 0.84)[i % 2]
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 45 + turn})')
        d = f'M0 0C{n(q * 0.3)} {n(-q * 0.34)} {n(q * 0.8)} {n(-q * 0.26)} {n(q)} 0C{n(q * 0.8)} {n(q * 0.26)} {n(q * 0.3)} {n(q * 0.34)} 0 0Z'
        a.cast(d, 0.5, 1.5, 1, 0.25)
        a.clay(d, SNOWY, soft=r * 0.1, light=0.9)
        a.end()
    for u, v in ((0, 0), (-0.2, -0.1), (0.2, -0.08), (0, 0.2), (-0.12, 0.14), (0.14, 0.14), (0, -0.2)):
        bead(a, x + u * r, y + v * r, r * 0.13, r * 0.12, CHEESE)


def hearts(a, x0, x1, y, c='#FFFFFF', k=1):
    for x in range(x0, x1 + 1, 40):
        a.flat(poly(heart_of(x, y, 15 * k, 30), 0), c, 0.9)


# Ham on bread or on a potato cake


def slice_ham(a, x, y, k=1, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({k})')
    d = blob(round_(0, 0, 62, 27, 0.07, 3))
    a.flat(d, SHADE, 0.34, 3, ' transform="translate(1 5)"')
    a.clay(d, RIND, soft=4)
    a.clay(blob(round_(0, -2, 56, 22, 0.06, 3)), ('#FFF0E4', '#FFDCD0', '#E8A8A0'), soft=3, rim=0)
    a.clay(
        blob(round_(0, -2, 50, 18, 0.08, 5)),
        HAM,
        soft=6,
        rim=0,
        inside=lambda: [a.line(f'M{u} 12Q{u + 10} -4 {u + 2} -22', '#FFE4DC', 2.6, 0.7) for u in (-32, -10, 14, 32)],
    )
    a.clay(el(18, -4, 9, 5), ('#FFFFFF', '#F4E8D8', '#BCA48C'), soft=2)
    a.end()


def joint(a, c=HAM, rind=RIND, k=1):
    a.group(f'scale({k})')
    a.pipe('M58 -30L92 -46', MILK, 13)
    [a.ball(94 + u, -48 + v, 9, MILK) for u, v in ((0, -5), (4, 6))]
    d = blob([(-72, -8), (-60, -44), (-20, -58), (26, -50), (58, -30), (54, -6), (20, 18), (-34, 22), (-64, 12)])
    a.flat(d, SHADE, 0.34, 5, ' transform="translate(2 7)"')
    a.clay(
        d,
        rind,
        soft=16,
        inside=lambda: (
            [a.line(f'M{u} 30L{u + 56} -66', rind[2], 3, 0.5) for u in range(-110, 70, 24)],
            [a.line(f'M{u} -66L{u + 56} 30', rind[2], 3, 0.5) for u in range(-110, 70, 24)],
            [bead(a, u, v, 3.6, 3.6, DARKPINE) for u, v in ((-40, -20), (-14, -36), (-14, -4), (12, -20), (36, -30))],
        ),
    )
    a.gloss(-30, -42, 18, 7, -18, 0.8)
    a.end()


def potatocake(a):
    disc(
        a,
        0,
        8,
        84,
        16,
        ('#FFF2A0', '#FFCC3C', '#CC8418'),
        ('#FFD860', '#F0A024', '#A86010'),
        k=0.42,
        wob=0.05,
        seed=5,
        inside=lambda: [
            a.line(f'M{n(u)} {n(v)}q{(-8, 9)[i % 2]} -5 {(-16, 18)[i % 2]} 1', ('#FFF6C0', '#B0681C')[i % 3 == 0], 4, 0.75)
            for i, (u, v) in enumerate(scatter(0, -9, 70, 28, 70, 3))
        ],
    )


def bread(a):
    p = around(
        0,
        -6,
        [(-78, 20), (-82, -20), (-56, -44), (-20, -40), (0, -48), (20, -40), (56, -44), (82, -20), (78, 20), (40, 40), (-40, 40)],
        0.8,
        0,
    )
    a.slab(p, 16, ('#D89860', '#A4622E', '#6C3A18'), ('#B87440', '#864A22', '#50280F'), soft=6)
    a.clay(
        blob(lerp(p, 0, -21, 0.87)),
        ('#FFF6DC', '#FBE2B0', '#D8A868'),
        soft=5,
        rim=0,
        inside=lambda: specks(a, 0, -20, 62, 28, 40, '#C8924C', 4, 3, 0.4),
    )


def egg(a):
    d = blob(round_(-4, -22, 50, 23, 0.12, 8))
    a.cast(d, 1, 3, 2, 0.3)
    a.clay(d, EGGWHITE, soft=7, light=0.9)
    a.clay(el(-2, -26, 20, 13), ('#FFD860', '#FFA41C', '#DC6C0A'), soft=6)
    a.gloss(-9, -31, 6, 3, -20, 0.95)


def raclette(a):
    pour(
        a,
        [
            (-58, -24),
            (-34, -42),
            (4, -46),
            (40, -38),
            (58, -20),
            (50, 2),
            (40, -4),
            (32, 18),
            (20, 0),
            (4, -2),
            (-10, 22),
            (-20, -2),
            (-40, 4),
        ],
        CHEESE,
        soft=8,
    )
    [a.flat(el(x, y, r, r * 0.6), '#C8701C', 0.5, 2) for x, y, r in ((-24, -28, 8), (14, -32, 7), (34, -18, 6))]


def shrooms(a):
    [mushroom(a, x, y, s, t) for x, y, s, t in ((-30, -16, 19, -16), (24, -20, 20, 12), (0, -8, 22, 0))]
    [leaf(a, x, y, 22, 9, t, 'herb') for x, y, t in ((-8, -30, -120), (6, -30, -50), (38, -2, 20))]


D.update(
    {
        'roast-ham': drawn(lambda a: (slice_ham(a, -12, -25, 0.8, -6), slice_ham(a, 13, -17, 0.76, 5))),
        'roast-ham-portion': drawn(lambda a: (a.group('rotate(90) scale(.74)'), slice_ham(a, 0, 0), a.end())),
        'roast-ham-grill': drawn(joint),
        'roast-ham-raw': drawn(lambda a: joint(a, HAM, ('#FFD4C4', '#F0A090', '#B46058'))),
        'farm-bread': drawn(bread),
        'potato-cake': drawn(potatocake),
        'fried-eggs': drawn(egg),
        'raclette': drawn(raclette),
        'alpine-mushrooms': drawn(shrooms),
    }
)


def wooden_plate(a):
    a.drop(3, 42, 96, 13, 0.36, 6)
    a.vol(el(0, 20, 102, 44), 'trim', edge=5)
    disc(a, 0, 12, 102, 10, PINE, k=0.44, inside=lambda: [a.line(f'M-104 {y}H104', PINE[2], 2.4, 0.35) for y in range(-40, 50, 13)])
    a.hole(el(0, 3, 84, 33), PINE, edge=5, opacity=0.35)


def hearth(a):
    a.drop(3, 146, 128, 14, 0.4, 7)
    a.vol(rr(-126, 30, 252, 116, 20), SILVER, edge=9)
    for x, y, w in (
        (-116, 44, 54),
        (-56, 40, 46),
        (16, 40, 50),
        (70, 44, 46),
        (-118, 76, 32),
        (88, 76, 30),
        (-116, 108, 34),
        (84, 108, 34),
    ):
        a.vol(rr(x, y, w, 26, 9), ('#F8FAFF', '#C8CEDC', '#868EA8'), edge=3)
    a.hole('M-72 142V96C-72 62 72 62 72 96V142Z', ('#7A4A44', '#46262E', '#22121C'), edge=9)
    [capsule(a, -46, 134 - v, 46, 130 - v, 14, DARKPINE) for v in (0, 11)]
    a.vol(rr(-134, 18, 268, 20, 9), 'trim', edge=5)
    for s in (-1, 1):
        a.pipe(f'M{s * 112} 20V-30', DARKPINE, 13)
        a.pipe(f'M{s * 112} -28L{s * 124} -44M{s * 112} -28L{s * 100} -44', DARKPINE, 8)
    a.pipe('M-138 -32H138', SILVER, 9)
    a.pipe('M138 -32V-8H152', SILVER, 8)
    a.ball(154, -8, 9, TOMATO)


def board(a):
    a.drop(3, 54, 122, 14, 0.36, 6)
    d = rr(-124, -24, 248, 78, 22)
    a.vol(rr(-124, -16, 248, 78, 22), 'trim', edge=5)
    a.vol(d, PINE, edge=7, inner=lambda a: [a.line(f'M-124 {y}H124', PINE[2], 2.6, 0.35) for y in range(-14, 54, 14)])
    a.hole(el(102, 14, 9, 8), DARKPINE, edge=3)
    a.hole(rr(-108, -14, 194, 56, 16), PINE, edge=4, opacity=0.25)


def carver(a):
    piece(a, 'M-12 4Q-62 14 -112 -6Q-70 -30 -10 -18Z', SILVER, 4)
    a.pipe('M-8 -8H42', DARKPINE, 15)
    [a.flat(el(x, -8, 2.4), '#FFFFFF', 0.9) for x in (4, 18, 32)]


D.update(
    {
        'wooden-plate': drawn(wooden_plate),
        'ham-hearth': drawn(hearth),
        'hearth-fire': flames(54, 40),
        'ham-board': drawn(board),
        'carving-knife': drawn(carver),
    }
)


# Ring cakes


def ring_cake(a, c=CRUMB, k=1):
    a.group(f'scale({k})')
    d = 'M-70 10C-74 -34 -50 -56 0 -56C50 -56 74 -34 70 10C44 30 -44 30 -70 10Z'
    a.flat(d, SHADE, 0.34, 5, ' transform="translate(3 7)"')
    a.clay(
        d,
        c,
        soft=14,
        inside=lambda: (
            [a.line(f'M{n(u * 0.3)} -50Q{n(u * 0.86)} -44 {u} 26', c[2], 5, 0.45, 1) for u in (-58, -36, -12, 12, 36, 58)]
            + [a.line(f'M{n(u * 0.3 + 4)} -48Q{n(u * 0.86 + 8)} -40 {u + 9} 22', c[0], 4, 0.7, 1) for u in (-58, -36, -12, 12, 36)]
        ),
    )
    a.hole(el(0, -46, 20, 8), (c[1], c[2], '#5A3010'), edge=4)
    a.end()


def glaze_(a, c=CHOCO):
    d = blob(
        [
            (-52, -34),
            (-34, -54),
            (0, -60),
            (34, -54),
            (52, -34),
            (58, -14),
            (48, -6),
            (40, -22),
            (28, 0),
            (16, -18),
            (2, 4),
            (-12, -18),
            (-26, -2),
            (-38, -20),
            (-50, -8),
            (-56, -18),
        ]
    )
    a.flat(d, SHADE, 0.3, 2, ' transform="translate(1 3)"')
    a.clay(d, c, soft=7, light=0.8)
    a.hole(el(0, -46, 18, 7), (c[1], c[2], '#2A120C'), edge=3)
    a.shine('M-40 -34Q-30 -50 -6 -54', 4, 0.85)


def cherries(a):
    [cherry(a, x, y, 12) for x, y in ((-32, -44), (0, -58), (32, -44))]


def flowers(a):
    edelweiss(a, -26, -44, 23, 10)
    edelweiss(a, 28, -46, 21, 30)
    edelweiss(a, 2, -26, 20, 0)


def tiled_stove(a):
    a.drop(3, 150, 122, 14, 0.4, 7)
    a.vol(rr(-122, 122, 244, 28, 10), 'trim', edge=6)
    enamel(a, rr(-114, -92, 228, 218, 20), TILE, 10, flat=0.6)
    for x in range(-104, 100, 52):
        for y in (-82, 78):
            a.vol(rr(x, y, 47, 40, 7), TILE, edge=4)
            a.flat(poly(heart_of(x + 23, y + 20, 17, 30), 0), '#FFFFFF', 0.85)
    a.vol(rr(-126, -108, 252, 22, 9), 'trim', edge=5)
    a.hole(rr(-96, -36, 192, 104, 26), ('#9A6A5C', '#5E3436', '#321820'), edge=11)
    a.pipe('M-88 50H88', SILVER, 4)


def stove_door(a):
    a.flat(rr(-96, -36, 192, 104, 26), '#FFC070', 0.2)
    a.vol(rr(-102, -42, 204, 116, 30) + rr(-82, -22, 164, 76, 18), TOMATO, edge=6, rule='evenodd')
    a.line('M-62 34L-30 -10M-58 48L-4 -14', '#FFF6DC', 7, 0.42)
    a.pipe('M-34 64H34', 'trim', 9)


D.update(
    {
        'ring-cake': drawn(ring_cake),
        'ring-cake-grill': drawn(lambda a: (a.group('translate(0 44)'), ring_cake(a, k=0.92), a.end())),
        'ring-cake-raw': drawn(lambda a: (a.group('translate(0 44)'), ring_cake(a, ('#FFF4D8', '#F6DCA4', '#C89C5C'), 0.8), a.end())),
        'dark-glaze': drawn(glaze_),
        'cherries-on-top': drawn(cherries),
        'sugar-edelweiss': drawn(flowers),
        'tiled-stove': drawn(tiled_stove, 560, 560),
        'stove-door': drawn(stove_door),
        'stove-glow': drawn(lambda a: a.flat(rr(-92, -32, 184, 96, 22), '#FF9A34', 0.6, 9)),
        'cake-dish': lace_plate(160, 94, TOMATO),
        'sugar-sieve': drawn(
            lambda a: (
                a.pipe('M40 -4L92 -22', DARKPINE, 10),
                a.vol(can(0, -10, 44, 18, 14), SILVER, edge=5),
                a.hole(el(0, -10, 38, 10), SNOWY, edge=3, opacity=0.3),
            )
        ),
        'sugar-snow': drawn(
            lambda a: [a.flat(el(x, y, 3.4 - i % 3 * 0.6), '#FFFFFF', 0.95) for i, (x, y) in enumerate(scatter(0, 30, 42, 34, 44, 2))]
        ),
        'glaze-jug': drawn(
            lambda a: (
                a.pipe('M30 -44C62 -50 60 -6 28 -10', 'trim', 9),
                a.clay(
                    blob([(-32, 6), (-40, -30), (-34, -58), (-50, -70), (0, -68), (34, -64), (40, -30), (30, 6), (0, 10)]), TOMATO, soft=11
                ),
                a.clay(el(-5, -66, 38, 9), CHOCO, soft=3),
            )
        ),
        'glaze-stream': drawn(lambda a: a.pipe('M0 0Q-5 34 0 66', CHOCO, 11)),
    }
)


# Milkshakes

GLASS = 'M-36 -104H36L27 -14Q25 -6 12 -5V2H28Q34 10 20 12H-20Q-34 10 -28 2H-12V-5Q-25 -6 -27 -14Z'
INSIDE = 'M-33 -92H33L24 -16Q22 -10 12 -10H-12Q-22 -10 -24 -16Z'
BERRY = ('#FFD8E6', '#F790B8', '#C04C80')


def shake(a, full=True):
    a.drop(2, 10, 32, 8, 0.3, 4)
    a.flat(GLASS, '#F4FAFF', 0.72)
    if full:
        a.clay(
            INSIDE,
            BERRY,
            soft=9,
            inside=lambda: [a.flat(el(x, y, r), '#FFFFFF', 0.5) for x, y, r in ((-12, -70, 5), (9, -50, 4), (-5, -30, 4), (15, -78, 3))],
        )
    glass(a, GLASS, 6, 0.14)
    a.line('M-36 -104Q0 -96 36 -104', '#FFFFFF', 4, 0.9)
    a.shine('M-25 -88L-19 -28', 5, 0.7)


def cream(a):
    swirl(a, 0, -92, 60, SNOWY, 3)
    bead(a, 0, -138, 6, 6, ROSE)


def mint(a):
    [leaf(a, 4, -100, 40, 19, t, 'herb') for t in (-150, -96, -40)]
    a.pipe('M-14 -86L-28 -158', TOMATO, 8)
    a.line('M-16 -96L-27 -152', '#FFFFFF', 2.6, 0.8)


def berries(a):
    [strawberry(a, x, y, 15, t) for x, y, t in ((-16, -104, -20), (18, -104, 16), (0, -118, 0))]
    [blueberry(a, x, -96, 8) for x in (-32, 34)]


def blender(a):
    a.drop(3, 146, 88, 13, 0.4, 7)
    a.vol('M-66 62H66L84 130Q86 146 70 146H-70Q-86 146 -84 130Z', 'paint', edge=10)
    a.vol(rr(-70, 50, 140, 20, 9), 'trim', edge=5)
    knob(a, 0, 106, 19)
    [a.ball(x, 112, 7, c) for x, c in ((-50, MEADOW), (50, TOMATO))]


JAR = 'M-66 -94H66L50 46Q48 54 38 54H-38Q-48 54 -50 46Z'
D.update(
    {
        'berry-shake': drawn(shake),
        'berry-shake-raw': drawn(
            lambda a: (
                a.clay('M-54 6H54L46 42Q44 48 36 48H-36Q-44 48 -46 42Z', MILK, soft=8),
                [strawberry(a, x, y, 15, x) for x, y in ((-28, 0), (2, -6), (30, 0))],
            )
        ),
        'berry-shake-grill': drawn(lambda a: a.clay('M-60 -44H60L46 42Q44 48 36 48H-36Q-44 48 -46 42Z', BERRY, soft=12)),
        'shake-glass': drawn(lambda a: (a.drop(2, 20, 46, 9, 0.3, 4), a.vol(el(0, 12, 46, 14), 'trim', edge=4), shake(a, False))),
        'cream-hood': drawn(cream),
        'mint-sprig': drawn(mint),
        'berry-crown': drawn(berries),
        'shake-blender': drawn(blender),
        'blender-glass': drawn(
            lambda a: (
                a.pipe('M58 -66C104 -70 100 20 50 14', SILVER, 12),
                a.flat(JAR, '#E8F6FF', 0.36),
                glass(a, JAR, 8, 0.16),
                [a.line(f'M-44 {y}h16', '#FFFFFF', 4, 0.8) for y in (-50, -26, -2, 22)],
                a.shine('M40 -74L30 24', 7, 0.5),
                a.vol(rr(-74, -114, 148, 24, 10), 'trim', edge=5),
                a.vol(rr(-20, -130, 40, 20, 8), TOMATO, edge=4),
            )
        ),
        'blender-whirl': drawn(
            lambda a: [a.line(f'M{-w} {y}Q0 {y + 16} {w} {y}', '#FFFFFF', 5, 0.7) for w, y in ((44, -28), (36, -4), (28, 20))]
        ),
    }
)


# Apple juice

STEIN = 'M-36 -92H36V-10Q36 0 26 0H-26Q-36 0 -36 -10Z'


def barrel_bar(a):
    a.drop(4, -4, 190, 18, 0.4, 9)
    a.vol(rr(-188, -62, 376, 60, 16), DARKPINE, edge=8)
    a.vol(rr(-196, -78, 392, 24, 9), 'trim', edge=6)
    hearts(a, -160, 160, -32, '#FFE8C0', 1.3)
    for x in (-184, 148):
        a.vol(rr(x, -300, 36, 226, 9), DARKPINE, edge=7)
    a.hole(rr(-148, -270, 296, 196, 8), ('#FFF0CC', '#F0CC90', '#B08048'), edge=10, opacity=0.5)
    [a.line(f'M{x} -270V-78', PINE[2], 3, 0.3) for x in range(-110, 140, 44)]
    d = 'M-178 -392C-196 -350 -196 -306 -178 -264H178C196 -306 196 -350 178 -392Z'
    a.cast(d, 2, 6, 5, 0.3)
    a.vol(d, PINE, edge=14, flat=0.6)
    within(a, d, lambda: [a.line(f'M-196 {y}Q0 {y + (y + 328) * 0.12} 196 {y}', PINE[2], 3, 0.5) for y in range(-376, -264, 22)])
    for x in (-124, 124):
        a.vol(
            f'M{x - 11} -398C{x - 17} -350 {x - 17} -306 {x - 11} -258H{x + 11}C{x + 17} -306 {x + 17} -350 {x + 11} -398Z', SILVER, edge=4
        )
    a.vol(el(0, -330, 64, 48), MEADOW, edge=5)
    edelweiss(a, 0, -330, 38, 12)
    for x in (-108, 0, 108):
        a.vol(rr(x - 10, -272, 20, 26, 6), SILVER, edge=4)
        a.vol(poly([(x - 12, -250), (x + 12, -250), (x + 7, -232), (x - 7, -232)], 3), SILVER, edge=4)
        a.ball(x, -276, 10, TOMATO)


D.update(
    {
        'barrel-bar': drawn(barrel_bar, 700, 940),
        'juice-stein': drawn(
            lambda a: (
                a.drop(2, -1, 38, 8, 0.32, 4),
                a.pipe('M34 -76C66 -80 66 -22 33 -24', SILVER, 11),
                a.flat(STEIN, '#F4FAFF', 0.74),
                glass(a, STEIN, 6, 0.16),
                a.line('M-36 -92Q0 -84 36 -92', '#FFFFFF', 4, 0.9),
            )
        ),
        'juice-stein-filling': drawn(lambda a: a.clay('M-33 -80H33V-10Q33 -4 26 -4H-26Q-33 -4 -33 -10Z', 'fill', soft=9)),
        'juice-stein-front': drawn(
            lambda a: ([a.line(el(x, -42, 9, 15), '#FFFFFF', 2.8, 0.7) for x in (-20, 0, 20)], a.shine('M-27 -78V-14', 5, 0.7))
        ),
        'apple-slice': drawn(
            lambda a: (
                [bead(a, x, y, 10, 9, SNOWY) for x, y in ((-22, -82), (-6, -86), (12, -84), (25, -81))],
                slice_(a, 22, -104, 20, TOMATO, ('#FFFDE8', '#FBF0C0', '#D8C080'), 'plain', 0.9, 5),
            )
        ),
    }
)


# Boxes


def small(draw, k, m, y0=0):
    return lambda a, x, y, rx, ry: [
        (a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 30 - 15}) scale({k}) translate(0 {y0})'), draw(a), a.end())
        for i, (u, v) in enumerate(scatter(x, y, rx * 0.58, ry * 0.62, m, 3))
    ]


D.update(
    {
        'supply-roast-ham': filled(
            crate,
            132,
            lambda a, x, y, rx, ry: (
                a.group(f'translate({x - 6} {y + 8}) scale(.62)'),
                joint(a, HAM, ('#FFD4C4', '#F0A090', '#B46058')),
                a.end(),
            ),
        ),
        'supply-farm-bread': filled(tray, 146, small(bread, 0.5, 3, 10)),
        'supply-potato-cake': filled(pot, 130, small(potatocake, 0.44, 4)),
        'supply-fried-eggs': filled(
            bowl,
            126,
            lambda a, x, y, rx, ry: [
                (
                    a.clay(blob(round_(u, v - 10, 17, 21, 0)), ('#FFF6E8', '#F6D8B4', '#C89A6C'), soft=8),
                    a.gloss(u - 5, v - 18, 4, 4, -30, 0.8),
                )
                for u, v in scatter(x, y + 4, rx * 0.66, ry * 0.6, 8, 3)
            ],
            c=MEADOW,
            h=0.42,
        ),
        'supply-raclette': filled(
            crate,
            132,
            lambda a, x, y, rx, ry: (
                a.vol(el(x, y - 2, rx * 0.9, ry * 0.9), CHEESE, edge=5),
                slice_of(a, [(CHEESE, 24)], CHEESE, x - 3, y + 9, 78),
                [
                    a.hole(el(x + u, y + v, r, r * 0.8), CHEESE, edge=3, opacity=0.4)
                    for u, v, r in ((-22, -16, 6), (0, -9, 7), (20, -16, 5))
                ],
            ),
        ),
        'supply-alpine-mushrooms': filled(
            basket,
            130,
            lambda a, x, y, rx, ry: [
                mushroom(a, u, v - 9, 24, i * 41 % 50 - 25) for i, (u, v) in enumerate(scatter(x, y + 4, rx * 0.6, ry * 0.56, 5, 3))
            ],
        ),
        'supply-ring-cake': filled(
            bowl,
            132,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#FFF8DC', '#FBE4A8', '#D0A45C')),
                a.pipe(f'M{x + 4} {y}L{x + 40} {y - 54}', DARKPINE, 9),
            ),
            h=0.42,
        ),
        'supply-dark-glaze': filled(
            bowl,
            132,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, CHOCO), a.pipe(f'M{x + 6} {y}L{x + 42} {y - 46}', SILVER, 8)),
            h=0.42,
        ),
        'supply-cherries-on-top': filled(
            basket,
            130,
            lambda a, x, y, rx, ry: [
                cherry(a, u, v - 6, 12, stem=i % 3 == 0) for i, (u, v) in enumerate(scatter(x, y + 2, rx * 0.74, ry * 0.72, 12, 3))
            ],
        ),
        'supply-sugar-edelweiss': filled(
            crate, 132, lambda a, x, y, rx, ry: [edelweiss(a, x + u, y + v, 22, u) for u, v in ((-30, -10), (28, -10), (0, 6))]
        ),
        'supply-berry-shake': filled(
            bowl,
            128,
            lambda a, x, y, rx, ry: [
                strawberry(a, u, v - 6, 15, i * 47 % 60 - 30) for i, (u, v) in enumerate(scatter(x, y, rx * 0.66, ry * 0.62, 8, 3))
            ],
            h=0.42,
        ),
        'supply-cream-hood': filled(bowl, 128, lambda a, x, y, rx, ry: swirl(a, x, y + 8, rx * 1.2, SNOWY, 2), h=0.42),
        'supply-mint-sprig': filled(
            pot,
            126,
            lambda a, x, y, rx, ry: [
                leaf(a, u, v, 38, 17, -90 + (u - x) * 1.4, ('herb', 'lime')[i % 2])
                for i, (u, v) in enumerate(scatter(x, y + 4, rx * 0.66, ry * 0.5, 12, 3))
            ],
        ),
        'supply-berry-crown': filled(
            basket,
            126,
            lambda a, x, y, rx, ry: [
                (strawberry(a, u, v - 6, 12, i * 30) if i % 2 else blueberry(a, u, v - 5, 10))
                for i, (u, v) in enumerate(scatter(x, y + 2, rx * 0.74, ry * 0.72, 13, 3))
            ],
        ),
    }
)

save_restaurant('737-edelweiss', D, sys.argv[1:])
