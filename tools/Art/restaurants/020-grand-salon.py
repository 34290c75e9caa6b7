"""The Grand Salon of Paris: duck salad, filet mignon on purée, baked camembert, peach fizz from a crystal fountain."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from food.cookshop import CEDAR, CHINA, COPPER, GREENS, RED, WALNUT, drawn, filled, flames, piece
from food.shapes import (
    bead,
    can2,
    crescent_slice,
    disc,
    dome,
    frill,
    grooves,
    leaf,
    parsley,
    pour,
    round_,
    scatter,
    slice_,
    spear,
    specks,
    swirl,
    wedge,
)
from food.station import lock
from food.ware import board, bowl, crate, embed, jar, liquid, pot, within
from kitchen.parts import foot, glass, streak

GOLD = ('#FFF3B4', '#F0BC48', '#A8701C')
WINE = ('#D86A86', '#9C2E56', '#581434')
SILVER = ('#FFFFFF', '#D6DCEA', '#868EAC')
DUCK = ('#F2A66C', '#B4582E', '#6A2A1A')
ROSY = ('#FFC2B0', '#EE8480', '#B04A58')
PUREE = ('#FFFBD6', '#FBE69C', '#D8B45C')
MEAT = ('#C8764C', '#83402A', '#471C18')
APPLE = ('#FFE69A', '#F4B23E', '#C06A18')
RIND = ('#FFFFFF', '#F8F2E4', '#CDBFA8')
MELTED = ('#FFF4AE', '#FFD050', '#DE961E')
PASTRY = ('#FFD88C', '#E09A40', '#985020')
NUT = ('#E8BC86', '#B07A44', '#6A4020')
SLATE = ('#8A92AC', '#565E7C', '#2E3450')
FRISEE = ('#F4FFC0', '#B8E068', '#6AA438')
D = {}


# Duck salad


def greens(a, spots, seed=1):
    for i, (x, y, rx, ry, turn) in enumerate(spots):
        frill(a, x, y, rx, ry, (FRISEE, GREENS, 'lime')[(i + seed) % 3], i + seed, 9, turn)


def duck_slice(a, x, y, turn):
    """Pink inside, with a crisp brown skin along its back."""
    a.group(f'translate({x} {y}) rotate({turn})')
    outline = blob([(-20, -24), (4, -32), (24, -18), (28, 8), (12, 26), (-12, 24), (-26, 4)])
    piece(
        a,
        outline,
        DUCK,
        6,
        inside=lambda: (
            a.flat(blob([(-10, -20), (6, -25), (20, -13), (23, 8), (10, 21), (-8, 20), (-16, 3)]), '#FFE2C4', 1, 1),
            a.flat(blob([(-5, -17), (7, -21), (18, -10), (20, 7), (9, 18), (-5, 17), (-11, 2)]), ROSY[1], 1, 1.4),
            a.flat(el(5, -2, 9, 11), '#FFB4AC', 0.9, 3),
        ),
    )
    a.gloss(-8, -19, 8, 3, -24, 0.8)
    a.end()


def duck_salad():
    a = Food()
    a.drop(2, 18, 90, 20, 0.3, 6)
    greens(
        a,
        (
            (-54, -30, 44, 30, -20),
            (54, -30, 44, 30, 20),
            (0, -52, 54, 30, 0),
            (-50, 12, 48, 26, 8),
            (50, 12, 48, 26, -8),
            (0, 20, 50, 24, 0),
        ),
    )
    for x, y, turn in ((-38, -14, -22), (0, -20, 0), (38, -12, 22)):
        duck_slice(a, x, y, turn)
    return a


def walnut(a, x, y, turn, r=17):
    a.group(f'translate({x} {y}) rotate({turn})')
    outline = blob(round_(0, 0, r, r * 0.84, 0.09, x, 12))
    piece(
        a,
        outline,
        NUT,
        5,
        inside=lambda: (
            a.line(f'M0 {-r}V{r}', NUT[2], 3, 0.8),
            [a.line(f'M{s * 4} {v}q{s * 6} -4 {s * 9} 1', NUT[2], 2.4, 0.7) for s in (-1, 1) for v in (-8, 0, 8)],
        ),
    )
    a.end()


def walnuts():
    a = Food()
    for x, y, turn in ((-62, 10, 20), (-30, 24, -30), (58, 14, 50), (4, -54, 0)):
        walnut(a, x, y, turn)
    return a


def oranges():
    a = Food()
    for x, y, turn in ((-66, -32, -34), (66, -34, 34), (22, 30, 8)):
        wedge(a, x, y, 31, 'orange', turn)
    return a


def radishes():
    a = Food()
    for x, y in ((-50, -46), (-20, -58), (34, -58), (70, -8), (-4, 34)):
        slice_(a, x, y, 19, ('#FF9AB8', '#E8346E', '#98164A'), ('#FFFFFF', '#FFF0F6', '#F4A8C4'), 'rings', 0.7, 5)
    return a


def crystal_plate():
    a = Food()
    a.drop(2, 24, 90, 14, 0.34, 5)
    a.vol(el(0, -2, 100, 54), 'trim', edge=5)
    a.vol(el(0, -5, 95, 50), ('#FFFFFF', '#D8EEF8', '#8EB6D2'), edge=6)
    for i in range(22):
        t = i * math.pi / 11
        a.line(f'M{n(math.cos(t) * 72)} {n(-5 + math.sin(t) * 36)}L{n(math.cos(t) * 91)} {n(-5 + math.sin(t) * 47)}', '#FFFFFF', 3, 0.95)
    return a.hole(el(0, -5, 66, 32), ('#FFFFFF', '#E4F2FA', '#A8C8DE'), edge=5, opacity=0.25)


def roaster(layer='body'):
    """A tiled hearth with a spit; (0, 0) is its foot."""
    a = Food(620, 560)
    mouth = 'M-98 -26V-110Q-98 -164 0 -164Q98 -164 98 -110V-26Z'
    if layer == 'fire':
        return a.flat(mouth, a.rad([(0, '#FFE07A'), (0.5, '#FF8A34'), (1, '#8E2438')], 0.5, 1, 0.9))
    a.drop(2, -4, 140, 14, 0.4, 7)
    a.vol('M-132 0V-112Q-132 -200 0 -200Q132 -200 132 -112V0Z', 'paint', edge=13, flat=0.6)
    for i in range(9):
        t = math.radians(188 + i * 20.5)
        a.ball(math.cos(t) * 115, -106 + math.sin(t) * 77, 7, GOLD)
    a.line(mouth, RAMP['trim'][2], 16)
    a.pipe(mouth, 'trim', 13)
    a.hole(mouth, 'iron', edge=14)
    for x in range(-78, 79, 26):
        a.clay(rr(x - 19, -44, 38, 15, 7), WALNUT, soft=5)
    a.pipe('M-120 -92H-92M92 -92H128', 'steel', 8)
    a.ball(130, -92, 11, GOLD)
    return a.vol(rr(-138, -26, 276, 28, 10), RIND, edge=6)


def duck():
    """About the spit."""
    a = Food()
    a.pipe('M-94 0H94', 'steel', 6)
    a.clay(blob([(-56, 4), (-44, -24), (0, -32), (44, -24), (62, 2), (40, 24), (0, 30), (-42, 24)]), DUCK, soft=15, light=0.8)
    a.clay(blob([(-8, 4), (14, -12), (42, -4), (48, 12), (26, 20), (0, 16)]), DUCK, soft=7)
    a.pipe('M58 8L78 20M54 -12L76 -22', '#FFF0DC,#F0D2B0,#B08C70'.split(','), 9)
    return a.gloss(-22, -18, 18, 6, -8, 0.8)


def carved():
    a = Food()
    a.vol(el(0, 12, 76, 22), SILVER, edge=5)
    for x, turn in ((-36, -22), (-12, -8), (12, 6), (36, 20)):
        duck_slice(a, x, -6, turn)
    return a


def salad_server():
    a = Food()
    a.drop(2, -4, 98, 14, 0.4, 6)
    a.vol(el(0, -14, 58, 14), GOLD, edge=5)
    a.vol(rr(-15, -40, 30, 30, 6), GOLD, edge=5)
    a.vol(basin(0, -100, 116, 72, 44, 0.3), SILVER, edge=15, flat=0.7, highlight=[(-76, -66, 8, 20, -20, 0.9)])
    a.vol(ring(0, -100, 118, 46, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, -99, 108, 38), SILVER, edge=12)
    for side in (-1, 1):
        a.pipe(f'M{side * 112} -90C{side * 146} -104 {side * 140} -54 {side * 98} -62', GOLD, 9)
    return a


def heap():
    a = Food()
    greens(a, ((-52, -2, 46, 26, -10), (52, -2, 46, 26, 10), (0, -18, 56, 30, 0), (-22, 8, 44, 22, 0), (30, 10, 44, 22, 0)), 2)
    for x, y, turn in ((-34, -14, -40), (8, -26, -6), (44, -10, 34)):
        a.group(f'translate({x} {y}) scale(.74)')
        duck_slice(a, 0, 0, turn)
        a.end()
    return a


def flying():
    a = Food()
    for x, y, turn, c in ((-46, 4, -50, GREENS), (-14, -22, -100, FRISEE), (20, -12, -60, GREENS), (50, 2, -20, FRISEE)):
        leaf(a, x, y, 40, 22, turn, c)
    return a


def server(side):
    a = Food()
    a.group(f'rotate({side * 34})')
    a.pipe('M0 -10V-86', GOLD, 9)
    a.vol(el(0, 8, 17, 26), SILVER, edge=5)
    a.ball(0, -92, 9, WINE)
    return a.end()


D.update(
    {
        'duck-salad': duck_salad(),
        'walnuts': walnuts(),
        'orange-fillets': oranges(),
        'radishes': radishes(),
        'crystal-plate': crystal_plate(),
        'duck-roaster': roaster(),
        'roaster-fire': roaster('fire'),
        'roaster-flames': flames(70, 40),
        'duck': duck(),
        'carved-duck': carved(),
        'salad-server': salad_server(),
        'salad-heap': heap(),
        'flying-leaves': flying(),
        'server-left': server(-1),
        'server-right': server(1),
    }
)


# Filet mignon


def puree():
    a = Food()
    a.drop(2, 20, 90, 22, 0.34, 6)
    a.clay(blob(round_(0, -2, 88, 40, 0.04, 3, 18)), PUREE, soft=12)
    for r, y in ((74, -8), (54, -14)):
        for i in range(16):
            t = i * math.pi / 8 + r
            x, v = math.cos(t) * r, y + math.sin(t) * r * 0.44
            a.group(f'translate({n(x)} {n(v)}) rotate({n(math.degrees(math.atan2(math.sin(t) * 0.44, math.cos(t))) + 70)})')
            a.clay(el(0, 0, 17, 10), PUREE, soft=5)
            a.end()
    parsley(a, -52, -34, 14)
    parsley(a, 58, 6, 12, 3)
    return a


def fillet_of(colour, raw=False):
    a = Food()
    side = ROSY if raw else MEAT

    def belt():
        a.flat(rr(-80, -22, 160, 40, 4), '#FFB0A8' if raw else '#C24A3A', 1)
        [a.line(f'M-80 {y}Q0 {y + 26} 80 {y}', '#FFEDE0' if raw else '#F6C49A', 5, 0.95, 0.8) for y in (-24, -10)]

    a.slab(
        round_(0, -36, 56, 31, 0.03, 4),
        40,
        colour,
        side,
        soft=11,
        around_side=belt,
        inside=lambda: (
            raw and specks(a, 0, -36, 44, 22, 14, '#FFE6E0', 4, 1, 0.8) or (not raw and grooves(a, 0, -36, 0, 30, 4, 32, width=7, step=24))
        ),
    )
    a.gloss(-22, -50, 15, 5, -12, 0.7)
    if not raw:
        a.pipe('M14 -58L40 -84', GREENS, 5)
        [leaf(a, 20 + i * 7, -64 - i * 7, 16, 7, t, vein=False) for i, t in enumerate((-130, 10, -120, 0))]
    return a


def pepper_sauce():
    a = Food()
    pour(
        a,
        [
            (-30, -48),
            (-6, -58),
            (22, -52),
            (44, -40),
            (58, -18),
            (74, 6),
            (62, 24),
            (38, 30),
            (20, 16),
            (8, 26),
            (-14, 34),
            (-24, 16),
            (-20, -6),
            (-36, -22),
        ],
        ('#D08A4C', '#7E3E20', '#3E1A12'),
        soft=9,
    )
    for x, y in ((-10, -42), (16, -36), (36, -14), (52, 8), (4, 8), (-8, 20), (30, 18)):
        bead(a, x, y, 5, 4.6, ('#8A7070', '#3A2830', '#1A1018'))
    return a


def asparagus():
    a = Food()
    for x0, x1 in ((-16, -58), (-2, -22), (12, 16), (26, 54)):
        spear(a, x0, -20, x1, -104, 20, GREENS)
    return a


def apple_piece(a, x, y, turn, s=1):
    a.group(f'translate({x} {y}) rotate({turn}) scale({s})')
    outline = blob([(-34, 2), (-20, -16), (10, -19), (34, -6), (26, 10), (0, 17), (-24, 13)])
    piece(a, outline, APPLE, 7, inside=lambda: a.line('M-34 8Q0 26 32 6', '#D8382E', 8, 0.95, 0.8))
    a.gloss(-8, -10, 12, 3.4, -6, 0.95)
    a.end()


def apples():
    a = Food()
    for x, y, turn in ((-64, 8, 16), (-34, 26, 8), (0, 34, -4)):
        apple_piece(a, x, y, turn)
    return a


def copper_pan(shut=False):
    a = Food()
    a.drop(2, 112, 92, 11, 0.36, 6)
    foot(a, -62, 98, 28, 18)
    foot(a, 62, 98, 28, 18)
    a.vol(rr(-94, 38, 188, 66, 18), 'paint', edge=9)
    a.hole(rr(-66, 48, 132, 28, 12), 'iron', edge=7)
    for x in (-78, 0, 78):
        a.ball(x, 90, 7, GOLD)
    a.pipe('M62 -40L98 -78', 'trim', 13)
    a.vol(can2(0, -10, 93, 54, 24), COPPER, edge=9)
    a.vol(ring(0, -10, 94, 55, 8, 7), 'trim', edge=4, rule='evenodd')
    a.hole(el(0, -9, 86, 48), ('#D8A088', '#9A5A4C', '#52282E'), edge=9)
    if shut:
        dome(a, 0, -4, 90, 72, SILVER, 0.55)
        a.ball(0, -78, 12, GOLD)
        lock(a, 0, -32, 0.9)
    return a


def gold_plate():
    a = Food()
    a.drop(2, 26, 94, 15, 0.34, 5)
    a.vol(el(0, -2, 102, 56), 'trim', edge=5)
    a.vol(el(0, -5, 97, 52), ('#FFFFFF', '#FFFAF2', '#D6C6C8'), edge=6)
    a.line(el(0, -5, 87, 45), GOLD[1], 6)
    for i in range(12):
        t = i * math.pi / 6
        a.flat(el(math.cos(t) * 78, -5 + math.sin(t) * 39, 4.4, 3.4), WINE[1])
    return a.hole(el(0, -5, 68, 33), CHINA, edge=5, opacity=0.2)


def apple_board():
    a = Food()
    a.drop(2, -6, 98, 15, 0.36, 6)
    a.vol(rr(-98, -92, 196, 90, 16), WALNUT, edge=6)
    a.vol(rr(-98, -104, 196, 88, 16), CEDAR, edge=7)
    for x, y in ((-60, -106), (-16, -122)):
        a.drop(x + 2, y + 26, 26, 7, 0.3, 3)
        a.clay(
            blob(
                [
                    (x, y - 24),
                    (x + 22, y - 30),
                    (x + 34, y - 6),
                    (x + 22, y + 22),
                    (x, y + 28),
                    (x - 22, y + 22),
                    (x - 34, y - 6),
                    (x - 22, y - 30),
                ]
            ),
            RED,
            soft=13,
        )
        a.pipe(f'M{x} {y - 22}Q{x + 2} {y - 34} {x + 8} {y - 40}', WALNUT, 5)
        leaf(a, x + 4, y - 32, 22, 10, -10)
        a.gloss(x - 14, y - 12, 7, 9, 20, 0.8)
    for x, y, turn in ((40, -52, 10), (58, -80, -10), (-32, -54, 0)):
        apple_piece(a, x, y, turn, 0.7)
    return a


def apple_knife():
    a = Food()
    blade = 'M-40 -14H34V-34Q-10 -36 -40 -14Z'
    a.cast(blade, 2, 6, 4, 0.3)
    a.vol(blade, 'steel', edge=4, flat=0.6)
    a.pipe('M42 -26H80', 'trim', 14)
    return a


def apple_pot(front=False):
    a = Food()
    wall = 'M-84 0A84 35 0 0 0 84 0Q82 60 0 62Q-82 60 -84 0Z'
    if front:
        a.vol(wall, COPPER, edge=10, flat=0.6, highlight=[(-58, 30, 5, 14, 4, 0.7)])
        a.pipe('M-83 1A83 34 0 0 0 83 1', 'trim', 7)
        return a
    a.drop(2, 60, 62, 11, 0.4, 5)
    for side in (-1, 1):
        a.pipe(f'M{side * 78} 14C{side * 108} 6 {side * 106} 42 {side * 72} 38', 'trim', 9)
    a.vol(el(0, 0, 86, 37), 'trim', edge=4)
    a.hole(el(0, 1, 78, 31), COPPER, edge=12)
    within(a, el(0, 1, 78, 31), lambda: liquid(a, 0, 8, 76, 26, APPLE, swirl=False))
    return a


D.update(
    {
        'potato-puree': puree(),
        'filet-mignon': fillet_of(MEAT),
        'filet-mignon-raw': fillet_of(('#FFB0A6', '#EC6A72', '#A83A54'), True),
        'pepper-sauce': pepper_sauce(),
        'green-asparagus': asparagus(),
        'glazed-apples': apples(),
        'glazed-apples-portion': drawn(lambda a: (apple_piece(a, -12, -4, 8, 0.8), apple_piece(a, 12, 4, -8, 0.8))),
        'copper-pan': copper_pan(),
        'copper-pan-shut': copper_pan(True),
        'pan-flames': flames(48, 24),
        'gold-plate': gold_plate(),
        'supply-glazed-apples': apple_board(),
        'apple-knife': apple_knife(),
        'apple-pot': apple_pot(),
        'apple-pot-front': apple_pot(True),
    }
)


# Baked camembert


def camembert(stage):
    a = Food()
    colour = RIND if stage == 'raw' else ('#FFFFFA', '#FDF0D2', '#D8B47C')

    def cuts():
        ink = '#C8B48C' if stage == 'raw' else '#FFC23A'
        for d in ('M-40 -24L40 -24', 'M-30 -40L30 -8', 'M-30 -8L30 -40', 'M0 -48V0'):
            a.line(d, ink, 3.4 if stage == 'raw' else 9, 0.9, 0.5 if stage == 'raw' else 1.4)
        if stage != 'raw':
            a.flat(el(0, -24, 24, 14), MELTED[1], 0.95, 3)
            a.gloss(-8, -30, 10, 3.4, -10, 0.9)

    disc(
        a,
        0,
        2,
        56,
        26,
        colour,
        ('#FFFBF0', '#F0E2C8', '#BCA684') if stage == 'raw' else ('#FFF8E4', '#F4DCB0', '#BC9460'),
        k=0.6,
        inside=cuts,
    )
    if stage == 'done':
        pour(a, [(14, -20), (34, -24), (50, -10), (60, 8), (70, 26), (56, 34), (44, 24), (36, 32), (24, 24), (26, 4)], MELTED, soft=8)
        leaf(a, -22, -42, 26, 10, -140)
        leaf(a, -22, -42, 24, 9, -80)
    return a


def crown(raw=False):
    a = Food()
    a.drop(2, 20, 90, 20, 0.34, 6)
    colour = ('#FFFBEE', '#F8E6C4', '#D8B888') if raw else PASTRY
    for i in sorted(range(12), key=lambda i: math.sin(i * math.pi / 6)):
        t = i * math.pi / 6
        x, y = math.cos(t) * 70, -2 + math.sin(t) * 36
        a.group(f'translate({n(x)} {n(y)}) rotate({n(math.degrees(t) * 0.4)})')
        outline = el(0, 0, 25, 19)
        a.cast(outline, 1, 4, 3, 0.34)
        a.clay(outline, colour, soft=8, inside=lambda: a.line('M-18 4Q0 -12 18 2', colour[2], 2.6, 0.6, 0.6))
        a.gloss(-7, -8, 8, 3.4, -14, 0.7)
        a.end()
    return a


def honey_nuts():
    a = Food()
    pour(
        a,
        [
            (-42, -34),
            (-20, -48),
            (10, -50),
            (36, -38),
            (44, -22),
            (52, 2),
            (42, 10),
            (32, -6),
            (16, -8),
            (8, 8),
            (-4, 14),
            (-12, -4),
            (-30, -8),
            (-40, 8),
            (-50, 2),
            (-48, -18),
        ],
        ('#FFE68A', '#F8A820', '#C06A0E'),
        soft=8,
        opacity=0.94,
    )
    for x, y, turn in ((-24, -32, 20), (16, -36, -30), (0, -14, 60)):
        walnut(a, x, y, turn, 14)
    return a


def cranberries():
    a = Food()
    for x, y in ((-32, -30), (-12, -40), (12, -42), (34, -32), (-20, -18), (4, -22), (24, -16), (-40, -12), (6, -4)):
        a.cast(el(x, y, 11), 1, 3, 2, 0.3)
        bead(a, x, y, 11.5, 11, ('#FF8A92', '#D41C3E', '#7E0C30'), 0, 0.9)
    leaf(a, 10, -46, 30, 13, -50)
    leaf(a, 6, -46, 28, 12, -120)
    return a


def cheese_oven(layer='body'):
    """A hot stone under a glass dome; (0, 0) is where the cheese bakes."""
    a = Food(620, 560)
    if layer == 'dome':
        bell = 'M-116 8C-120 -96 -62 -140 0 -140C62 -140 120 -96 116 8Q0 54 -116 8Z'
        a.flat(bell, '#E6F6FC', 0.3)
        glass(a, bell, 9, 0.1, '#FFF3E0', [streak(-86, -84, 18, 84), streak(-56, -108, 8, 60)])
        a.line('M-114 10Q0 54 114 10', GOLD[1], 9)
        a.vol(el(0, -142, 26, 9), GOLD, edge=4)
        return a.ball(0, -160, 17, GOLD) or a
    a.drop(2, 128, 130, 13, 0.38, 7)
    for side in (-1, 1):
        a.pipe(f'M{side * 92} 92Q{side * 124} 104 {side * 112} 128', GOLD, 15)
    a.vol(tub(0, 16, 132, 112, 84, 42, 30), 'paint', edge=13, flat=0.6)
    for i in range(7):
        x = -96 + i * 32
        a.line(f'M{x} {n(74 + 16 * (1 - (x / 110) ** 2))}q-8 -11 0 -20q8 9 0 20', GOLD[1], 4)
    a.hole(rr(-54, 64, 108, 24, 11), 'iron', edge=6)
    a.vol(el(0, 14, 134, 50), 'trim', edge=7)
    return a.hole(el(0, 12, 120, 41), SLATE, edge=9)


def slate():
    a = Food()
    a.drop(2, 36, 88, 12, 0.34, 5)
    a.vol(rr(-92, -46, 184, 88, 10), 'trim', edge=4)
    return a.vol(
        rr(-88, -48, 176, 82, 8),
        SLATE,
        edge=5,
        inner=lambda a: [a.line(d, '#A8B0C8', 2, 0.4, 0.6) for d in ('M-88 -20Q-20 -30 88 -16', 'M-80 12Q10 2 88 16')],
    )


def cheese_board():
    a = Food()
    a.drop(2, -6, 100, 15, 0.36, 6)
    a.vol(el(0, -34, 102, 38), WALNUT, edge=6)
    a.vol(el(0, -44, 102, 38), CEDAR, edge=7)
    a.line(el(0, -44, 88, 31), CEDAR[2], 3, 0.5)
    disc(a, 0, -52, 52, 22, RIND, ('#FFFBF0', '#F0E2C8', '#BCA684'), k=0.56)
    return a


def cheese_knife():
    a = Food()
    blade = 'M-34 -12H26V-30Q0 -34 -34 -12Z'
    a.cast(blade, 2, 6, 4, 0.3)
    a.vol(blade, 'steel', edge=4, flat=0.6)
    a.pipe('M32 -22H66', 'trim', 13)
    return a


def scored():
    a = Food()
    a.group('translate(0 18) scale(.94)')
    embed(a, camembert('raw'), 0, 0)
    a.end()
    return a


D.update(
    {
        'camembert': camembert('done'),
        'camembert-raw': camembert('raw'),
        'camembert-grill': camembert('grill'),
        'pastry-crown': crown(),
        'honey-nuts': honey_nuts(),
        'cranberries': cranberries(),
        'cheese-oven': cheese_oven(),
        'cheese-dome': cheese_oven('dome'),
        'cheese-flames': flames(40, 18),
        'slate': slate(),
        'supply-camembert': cheese_board(),
        'cheese-knife': cheese_knife(),
        'scored-camembert': scored(),
    }
)


# Peach fizz: flutes below a crystal fountain

FLUTE = 'M-21 -152C-24 -110 -20 -74 -5 -62H5C20 -74 24 -110 21 -152Z'


def flute():
    a = Food()
    a.drop(2, -2, 30, 7, 0.34, 4)
    a.vol(el(0, -5, 27, 7), ('#FFFFFF', '#CDE9F6', '#7DB2D6'), edge=3)
    a.pipe('M0 -8V-62', ('#FFFFFF', '#CDE9F6', '#7DB2D6'), 7)
    return a.flat(FLUTE, '#DDF3FB', 0.8).flat(el(0, -152, 21, 5), '#9CC9E6', 0.8)


def flute_filling():
    a = Food()
    return a.clay(
        'M-19 -138C-21 -106 -18 -78 -5 -67H5C18 -78 21 -106 19 -138Z',
        'fill',
        soft=6,
        rim=0.05,
        inside=lambda: specks(a, 0, -102, 13, 32, 16, '#FFFFFF', 2.2, 1, 0.9),
    ).flat(el(0, -138, 19, 4.6), '#FFFFFF', 0.5)


def flute_front():
    a = Food()
    glass(a, FLUTE, 4, 0.06)
    return a.shine('M-16 -142C-17 -114 -14 -92 -9 -80', 3.6, 0.9)


def peach_top():
    a = Food()
    crescent_slice(a, 20, -156, 26, 24, ('#FFE0A8', '#FFAE6A', '#E8704A'), '#D8404E')
    leaf(a, 4, -152, 24, 11, -130)
    return a


def fountain():
    a = Food(520, 820)
    a.drop(3, -4, 172, 20, 0.36, 8)
    a.vol(rr(-172, -46, 344, 46, 22), 'paint', edge=9)
    a.vol(rr(-164, -66, 328, 34, 14), 'trim', edge=7)
    for x in range(-140, 141, 20):
        a.flat(rr(x - 3, -58, 6, 17, 3), '#4A3F69', 0.45)
    for side in (-1, 1):
        a.vol(
            rr(side * 148 - 14, -262, 28, 206, 8),
            RIND,
            edge=6,
            inner=lambda a: [a.line(f'M{side * 148 + u} -262V-56', '#BCA8A0', 2.4, 0.6) for u in (-7, 0, 7)],
        )
        a.vol(rr(side * 148 - 21, -270, 42, 20, 7), GOLD, edge=4)
        a.vol(rr(side * 148 - 21, -72, 42, 16, 7), GOLD, edge=4)
    a.vol(rr(-172, -300, 344, 40, 16), 'paint', edge=8)
    a.line('M-156 -280H156', GOLD[1], 6)
    for x in (-104, 0, 104):
        a.vol(rr(x - 9, -264, 18, 42, 7), GOLD, edge=4)
        a.ball(x, -266, 14, GOLD)
    a.vol(el(0, -302, 92, 20), GOLD, edge=6)
    bowl_ = 'M-120 -440C-128 -350 -70 -306 0 -304C70 -306 128 -350 120 -440Z'
    a.flat(bowl_, '#E6F6FC', 0.95)
    a.clay(
        'M-116 -420C-118 -352 -66 -314 0 -312C66 -314 118 -352 116 -420Q0 -394 -116 -420Z',
        ('#FFE0C0', '#FFA684', '#E0685E'),
        soft=14,
        rim=0.05,
        inside=lambda: specks(a, 0, -360, 90, 40, 40, '#FFFFFF', 4, 2, 0.85),
    )
    a.flat(el(0, -420, 116, 22), '#FFD8C0', 0.9)
    glass(a, bowl_, 8, 0.08, highlight=[streak(-96, -430, 18, 84)])
    for i in range(9):
        a.line(f'M{-100 + i * 25} -430Q{-70 + i * 17} -360 {-30 + i * 8} -318', '#FFFFFF', 2.6, 0.35)
    a.vol(ring(0, -440, 122, 25, 8, 6), 'trim', edge=4, rule='evenodd')
    a.pipe('M0 -420V-492', GOLD, 13)
    for side in (-1, 1):
        a.pipe(f'M0 -488Q{side * 52} -512 {side * 62} -452', ('#FFF0E0', '#FFC0A0', '#F08A74'), 7)
    a.vol(el(0, -490, 30, 9), GOLD, edge=4)
    a.ball(0, -510, 16, ('#FFFFFF', '#D8EEF8', '#8EB6D2'))
    return a


D.update(
    {'flute': flute(), 'flute-filling': flute_filling(), 'flute-front': flute_front(), 'peach-top': peach_top(), 'fountain': fountain()}
)


# What the player taps


def silver(w, fill):
    return filled(bowl, w, fill, c=SILVER, h=0.4)


D.update(
    {
        'supply-walnuts': silver(
            164,
            lambda a, x, y, rx, ry: [walnut(a, x + u, y + v - 6, u * 3, 19) for u, v in ((-40, -6), (0, -16), (40, -6), (-20, 8), (20, 8))],
        ),
        'supply-orange-fillets': silver(
            164,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v, 26), 1, 4, 3, 0.3),
                    a.clay(el(x + u, y + v - 10, 28, 27), 'orange', soft=11),
                    a.gloss(x + u - 10, y + v - 20, 7, 4),
                )
                for u, v in ((-32, -8), (32, -8), (0, 6))
            ],
        ),
        'supply-radishes': silver(
            164,
            lambda a, x, y, rx, ry: [
                (
                    leaf(a, x + u, y + v - 22, 30, 15, -90 + u, GREENS),
                    a.clay(el(x + u, y + v - 8, 18, 18), ('#FF9AB8', '#E8346E', '#98164A'), soft=7),
                    a.gloss(x + u - 6, y + v - 15, 5, 3),
                )
                for u, v in ((-42, -2), (0, -8), (42, -2), (-20, 10), (22, 10))
            ],
        ),
        'supply-potato-puree': filled(pot, 156, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.86, PUREE, 2), c=COPPER),
        'supply-filet-mignon': filled(
            board,
            152,
            lambda a, x, y, rx, ry: [embed(a, D['filet-mignon-raw'], x + u, y + v + 16, 0.5) for u, v in ((-26, -8), (28, -6), (0, 12))],
        ),
        'supply-pepper-sauce': filled(
            pot,
            150,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, ('#D08A4C', '#7E3E20', '#3E1A12')),
                [bead(a, x + u, y + v, 4, 3.4, ('#8A7070', '#3A2830', '#1A1018')) for u, v in ((-20, 4), (6, -4), (24, 8), (-4, 10))],
                a.pipe(f'M{x + 12} {y + 4}L{x + 42} {y - 48}', GOLD, 8),
            ),
            c=SILVER,
        ),
        'supply-green-asparagus': filled(
            crate,
            150,
            lambda a, x, y, rx, ry: [
                spear(a, x + u, y + 20, x + u * 1.1, y - 52 + abs(u) * 0.2, 17, GREENS) for u in (-48, -30, -12, 6, 24, 42)
            ],
        ),
        'supply-honey-nuts': filled(
            jar,
            140,
            lambda a, x, y, r, h: (
                a.flat(rr(x - r, y, 2 * r, h + 20, 4), '#F8A820'),
                a.flat(rr(x - r, y, r * 0.7, h + 20, 4), '#FFE68A', 0.6, 6),
                [walnut(a, x + u, y + v, u * 5, 15) for u, v in ((-18, 6), (18, 10), (0, 34), (-20, 58), (20, 62))],
            ),
        ),
        'supply-cranberries': filled(
            bowl,
            140,
            lambda a, x, y, rx, ry: [
                bead(a, x + u, y + v - 6, 11, 11, ('#FF8A92', '#D41C3E', '#7E0C30'), 0, 0.9) for u, v in scatter(0, -4, 50, 16, 16, 2)
            ],
            c=GOLD,
            h=0.4,
        ),
    }
)


# The room: velvet drapes over the windows, candles on the table


def drapes():
    a = Food(1000, 560)
    velvet = ('#E0607E', '#A82A52', '#5E1230')
    for i in range(3):
        x = -350 + i * 233
        d = f'M{n(x)} -54H{n(x + 234)}Q{n(x + 226)} 66 {n(x + 117)} 74Q{n(x + 8)} 66 {n(x)} -54Z'
        a.cast(d, 2, 9, 7, 0.3)
        a.vol(
            d,
            velvet,
            edge=9,
            bounce=0,
            inner=lambda a, x=x: [
                a.line(f'M{n(x - 4)} {-60 + k * 22}Q{n(x + 117)} {-30 + k * 44} {n(x + 238)} {-60 + k * 22}', '#4E0C2A', 8, 0.4, 5)
                for k in range(4)
            ],
        )
        a.line(f'M{n(x + 2)} -40Q{n(x + 14)} 62 {n(x + 117)} 70Q{n(x + 220)} 62 {n(x + 232)} -40', GOLD[1], 8)
        [a.line(f'M{n(x + u)} {n(70 - ((u - 117) / 100) ** 2 * 20)}v12', GOLD[1], 4) for u in range(45, 196, 10)]
    for x in (-350, -117, 116, 349):
        a.pipe(f'M{x} -50V34', GOLD, 7)
        a.vol(poly([(x - 13, 74), (x - 9, 36), (x + 9, 36), (x + 13, 74)], 4), GOLD, edge=4)
        a.ball(x, 34, 11, GOLD)
    return a.pipe('M-372 -54H372', GOLD, 15)


def candelabrum():
    a = Food()
    a.drop(2, -3, 54, 11, 0.36, 5)
    a.vol(el(0, -10, 48, 13), GOLD, edge=5)
    a.pipe('M0 -14V-120', GOLD, 12)
    a.ball(0, -58, 12, GOLD)
    for side in (-1, 1):
        a.pipe(f'M0 -74C{side * 44} -64 {side * 56} -84 {side * 54} -112', GOLD, 9)
    for x, y in ((-54, -114), (54, -114), (0, -130)):
        a.vol(el(x, y, 15, 6), GOLD, edge=3)
        a.vol(rr(x - 8, y - 52, 16, 50, 6), RIND, edge=4)
        for k, c in ((1, '#FF9A34'), (0.55, '#FFF0A0')):
            a.flat(
                f'M{n(x - 9 * k)} {y - 62}Q{n(x - 11 * k)} {n(y - 62 - 16 * k)} {x} {n(y - 62 - 34 * k)}Q{n(x + 11 * k)} {n(y - 62 - 16 * k)} {n(x + 9 * k)} {y - 62}Q{x} {n(y - 62 + 10 * k)} {n(x - 9 * k)} {y - 62}Z',
                c,
                1,
                0.6,
            )
        a.flat(el(x, y - 74, 34), '#FFE08A', 0.22, 10)
    return a


D['drapes'], D['candelabrum'] = drapes(), candelabrum()

save_restaurant('020-grand-salon', D, sys.argv[1:])
