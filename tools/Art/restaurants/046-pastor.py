"""The taqueria of Mexico: tacos from the meat spit, squash stew, piggy biscuits, hibiscus water."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr
from clay.ramps import SHADE
from food.cookshop import CEDAR, CHINA, GREENS, bubbles, drawn, filled, flames, hung, piece
from food.keepsakes import table_end
from food.mexico import COBALT, FIESTA, GUACAMOLE, TERRACOTTA, cazuela, jalapeno, toasted
from food.shapes import bottle, capsule, cube, hsh, leaf, scatter, specks, swirl
from food.ware import basket, crate, embed, liquid, within
from kitchen.parts import glass, knob

MASA = ('#FFF6C4', '#F8D468', '#C08C30')
PASTOR = ('#FFA05E', '#DE4E1E', '#84220F')
CHAR = '#5A1A12'
SQUASH = ('#FFD98A', '#FF9A2A', '#D2601A')
GINGER = ('#F2B878', '#C87A3E', '#7E4222')
HIBISCUS = ('#FF7A96', '#D41848', '#7E0A30')
PINK = ('#FF9CCB', '#EE3F92', '#9C1A60')
D = {}


# The taco stands on its fold: the far half, what is in it, the near half.


def half_moon(w, h, y):
    return f'M{-w} {y}C{-w} {n(y - h * 1.3)} {w} {n(y - h * 1.3)} {w} {y}Q{w} {y + 13} {w - 15} {y + 13}H{-w + 15}Q{-w} {y + 13} {-w} {y}Z'


def shell(a, w, h, y, colour=MASA):
    body = half_moon(w, h, y)
    a.cast(body, 1, 3, 4, 0.35)
    return a.clay(body, colour, soft=10, shade=0.6, inside=lambda: toasted(a, 0, y - h * 0.3, w * 0.9, h * 0.5, 18))


def along(t, rx=76, ry=84, y=20):
    return math.cos(math.radians(t)) * rx, y - math.sin(math.radians(t)) * ry


def shred(a, x, y, turn, w=27, h=15):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    piece(
        a,
        blob(
            [
                (-w * 0.6, -h * 0.2),
                (-w * 0.2, -h * 0.62),
                (w * 0.4, -h * 0.5),
                (w * 0.62, h * 0.1),
                (w * 0.2, h * 0.56),
                (-w * 0.4, h * 0.5),
            ]
        ),
        PASTOR,
        4,
        inside=lambda: a.line(f'M{-w} {h * 0.4}Q0 {h * 0.1} {w} {h * 0.55}', CHAR, 4, 0.6, 1),
    )
    a.end()


def pastor(a):
    for i, t in enumerate(range(16, 166, 11)):
        shred(a, *along(t, 74 + i % 2 * 8, 72 + i % 3 * 9), 90 - t + i * 37 % 50 - 25, 33, 20)
    for i, t in enumerate(range(20, 162, 15)):
        shred(a, *along(t, 70, 66), 90 - t + i * 53 % 44 - 22, 32, 18)


def pineapple_chunk(a, x, y, turn, s=1):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({s})')
    piece(
        a,
        poly([(-22, -14), (22, -14), (8, 26), (-8, 26)], 6),
        'pineapple',
        6,
        inside=lambda: [a.line(f'M{u} -16L{u * 0.3} 26', '#D98C14', 2, 0.6) for u in (-12, 0, 12)],
    )
    a.clay(rr(-24, -20, 48, 10, 5), ('#D9A04A', '#A8702A', '#6E4418'), soft=2, rim=0)
    a.end()


def onion_and_coriander(a):
    for i, t in enumerate((18, 28, 38, 48, 58, 68, 78)):
        x, y = along(t, 82, 92)
        leaf(a, x, y + 8, 25, 13, -t - 30 + i * 61 % 70)
        cube(a, x - 5, y + 5, 15, 'onion-white', i * 31)


def green_salsa(a):
    embed(
        a,
        cazuela(
            70,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, GUACAMOLE, swirl=False),
                specks(a, x, y, rx * 0.7, ry * 0.6, 9, '#2E6E2A', 2.4),
            ),
            TERRACOTTA,
        ),
        72,
        52,
    )


D.update(
    {
        'corn-taco': shell(Food(), 93, 88, 18, ('#F8DE8A', '#E4B44C', '#A87426')),
        'corn-taco-front': shell(Food(), 92, 62, 26),
        'pastor': drawn(pastor),
        'pineapple': drawn(lambda a: [pineapple_chunk(a, x, y, t) for x, y, t in ((-76, -40, -42), (-50, -66, -24), (-16, -80, -6))]),
        'onion-and-coriander': drawn(onion_and_coriander),
        'green-salsa': drawn(green_salsa),
    }
)


# The spit: meat in layers, a pineapple on top; the knife shaves along its right side. (0, 0) is its foot.


def cone(y):
    t = (y + 262) / 212
    return 30 + 62 * math.sin(min(1, max(0, 1 - t) * 1.5 + 0.16) * math.pi / 2) * (1 - max(0, 0.14 - t) * 2)


def spit(raw=False):
    a = Food(520, 760)
    a.drop(2, -2, 92, 14, 0.38, 6)
    a.vol(el(0, -14, 92, 26), 'trim', edge=7)
    a.hole(el(0, -17, 78, 18), 'iron', edge=6)
    a.flat(el(4, -15, 56, 11), '#A8401C', 0.55, 3)
    a.pipe('M0 -16V-352', 'steel', 10)
    sides = [(cone(y), y) for y in range(-262, -47, 12)]
    body = blob([(-x, y) for x, y in sides] + [(x, y) for x, y in reversed(sides)], 0.6)
    a.cast(body, 3, 5, 6, 0.4)

    def layers():
        chance = hsh('layers')
        for i, y in enumerate(range(-262, -40, 15)):
            w = cone(y) + 6
            bulge = 9
            a.line(f'M{n(-w)} {y}Q{n(-w * 0.3)} {y + bulge + chance.randint(-2, 4)} 0 {y + bulge}T{n(w)} {y}', CHAR, 4.4, 0.6, 0.8)
            a.line(f'M{n(-w)} {y + 5}Q0 {y + bulge + 7} {n(w)} {y + 5}', '#FFC486', 3, 0.6, 0.8)
        for x, y in scatter(0, -160, 82, 104, 26):
            a.flat(el(x, y, chance.randint(7, 15), 5), CHAR, 0.38, 2)

    a.clay(body, PASTOR, soft=22, shade=0.8, inside=layers)
    for x, y, h in ((-48, -210, 20), (-40, -170, 13)):
        a.gloss(x, y, 6, h, 8, 0.65)
    top = blob([(-34, -266), (-44, -292), (-30, -318), (0, -326), (30, -318), (44, -292), (34, -266), (0, -258)])
    piece(
        a,
        top,
        ('#FFE27A', '#F2B02A', '#B8701A'),
        12,
        inside=lambda: [
            a.line(f'M{u - 60} -330L{u + 10} -250M{u + 10} -330L{u - 60} -250', '#A8601A', 2.6, 0.6) for u in range(-40, 100, 17)
        ],
    )
    for turn in (-150, -125, -90, -55, -30):
        leaf(a, 0, -318, 44, 13, turn)
    return a


def spit_sheen():
    a = Food(520, 760)
    for y in range(-236, -66, 26):
        a.flat(el(0, y, 13, 9), '#FFD08A', 0.5, 4)
    return a


def knife():
    a = Food()
    a.group('rotate(8)')
    blade = 'M-9 -64Q9 -72 11 -40V74Q10 92 -4 96Q-11 60 -9 -64Z'
    a.cast(blade, 2, 4, 3, 0.4)
    a.vol(blade, 'steel', edge=4)
    a.shine('M-3 -50V76', 3, 0.8)
    a.vol(rr(-11, -122, 23, 62, 9), 'paint', edge=5)
    a.ball(0, -104, 3.6, 'trim')
    a.ball(0, -80, 3.6, 'trim')
    return a.end()


def falling():
    return drawn(lambda a: [shred(a, x, y, t, 24, 13) for x, y, t in ((0, -30, 20), (-14, 4, -40), (8, 34, 70))])


def burner():
    """Three glowing panels behind the spit."""
    a = Food(560, 760)
    a.drop(2, -2, 128, 14, 0.36, 6)
    frame = rr(-128, -296, 256, 296, 30)
    a.vol(frame, 'paint', edge=12)
    a.vol(rr(-112, -282, 224, 262, 20), 'trim', edge=7)
    for y in (-270, -188, -106):
        a.hole(rr(-98, y, 196, 72, 12), 'iron', edge=7)
        [a.flat(el(x, v, 3), '#2B2145', 0.6) for x in range(-84, 90, 14) for v in (y + 16, y + 36, y + 56)]
    for x in (-56, 0, 56):
        knob(a, x, -12, 10)
    return a


def burner_glow():
    a = Food(560, 760)
    for y in (-270, -188, -106):
        a.flat(rr(-98, y, 196, 72, 12), '#FF5A26', 0.92, 2)
        a.flat(rr(-86, y + 10, 172, 52, 12), '#FFB23E', 0.85, 8)
        [a.flat(el(x, v, 3.4), '#FFF3B0', 0.9) for x in range(-84, 90, 14) for v in (y + 16, y + 36, y + 56)]
    return a


def meat_board():
    a = Food()
    a.drop(2, 42, 124, 14, 0.36, 6)
    a.vol(rr(-126, -26, 252, 70, 26), 'trim', edge=6)
    a.vol(
        rr(-122, -38, 244, 70, 26),
        ('#F3C58C', '#D2915A', '#8A552C'),
        edge=7,
        inner=lambda a: [a.line(f'M-130 {y}Q0 {y + 5} 130 {y}', '#8A552C', 2, 0.4) for y in (-24, -8, 10)],
    )
    a.hole(el(104, -4, 8), 'iron', edge=3, opacity=0.4)
    return a


def meat_heap(a):
    for i, (x, y) in enumerate(scatter(0, -14, 34, 15, 12)):
        shred(a, x, y - 10 * max(0, 1 - (x / 30) ** 2), i * 47 % 70 - 35, 30, 17)


D.update(
    {
        'supply-pastor': spit(),
        'spit-sheen': spit_sheen(),
        'spit-knife': knife(),
        'spit-shreds': falling(),
        'burner': burner(),
        'burner-glow': burner_glow(),
        'meat-board': meat_board(),
        'pastor-portion': drawn(meat_heap),
    }
)


# Ware: the bright oval plates of every taqueria


def oval_plate():
    a = Food()
    a.drop(2, 40, 106, 17, 0.34, 5)
    a.vol(el(0, 4, 118, 52), 'trim', edge=5)
    a.vol(el(0, 0, 116, 49), ('#FFC46A', '#FF8A26', '#C2501A'), edge=7)
    for i in range(26):
        t = i * math.pi / 13
        a.flat(el(math.cos(t) * 103, math.sin(t) * 42, 4.6, 3), '#FFF3D0')
    return a.hole(el(0, 0, 90, 34), ('#FFE0A0', '#FFB552', '#E0782A'), edge=6, opacity=0.3)


def stew_bowl(a):
    """Its rim lies at (0, -24), half width 76."""
    a.drop(2, 42, 58, 11, 0.4, 5)
    for side in (-1, 1):
        a.vol(el(side * 86, -18, 17, 9), TERRACOTTA, edge=4)

    def flowers(a):
        a.line('M-84 0Q0 54 84 0', RAMP['trim'][1], 6)
        for x, y in ((-46, 20), (0, 32), (46, 20)):
            [a.flat(el(x + math.cos(t) * 7, y + math.sin(t) * 7, 4.4), '#FFF3D8') for t in (0, 1.57, 3.14, 4.71)]
            a.flat(el(x, y, 3.4), '#FFC21E')

    a.vol(basin(0, -24, 82, 66, 34, 0.52), TERRACOTTA, edge=10, inner=flowers)
    a.vol(el(0, -24, 83, 35), TERRACOTTA, edge=4)
    return a.hole(el(0, -24, 71, 27), TERRACOTTA, edge=7)


def squash_soup():
    a = stew_bowl(Food())
    liquid(a, 0, -24, 70, 27, SQUASH)
    return a


def crema(a):
    for q, w in ((1, 9), (0.55, 8)):
        a.line(
            f'M{-46 * q} -16C{-46 * q} {-16 - 26 * q} {46 * q} {-16 - 26 * q} {46 * q} -16S{-16 * q} {-16 + 20 * q} {-34 * q} {-16 + 8 * q}',
            '#D8A070',
            w + 2,
            0.4,
            1,
        )
        a.pipe(
            f'M{-46 * q} -18C{-46 * q} {-18 - 26 * q} {46 * q} {-18 - 26 * q} {46 * q} -18S{-16 * q} {-18 + 20 * q} {-34 * q} {-18 + 8 * q}',
            CHINA,
            w,
        )
    swirl(a, 4, -14, 24, CHINA, 2)


def pepita(a, x, y, turn, s=1):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)}) scale({s})')
    a.flat(el(1, 3, 11, 6), SHADE, 0.35, 1.6)
    a.clay(blob([(-12, 0), (-4, -6.4), (6, -5), (12, 0), (6, 5), (-4, 6.4)]), ('#D2EC8E', '#7EA83A', '#44701E'), soft=2.5, rim=0)
    a.end()


def pepitas(a):
    for i, (x, y) in enumerate(scatter(0, -22, 42, 14, 17)):
        pepita(a, x, y - 10 * max(0, 1 - (x / 36) ** 2), i * 67 % 180, 1.25)
    for x, y, t in ((-16, -36, -30), (20, -30, 24), (0, -16, 4)):
        capsule(a, x - 12, y - t * 0.2, x + 12, y + t * 0.2, 9, 'chilli', 4, 5)


def pumpkin(a, x, y, r=34):
    a.drop(x, y + r * 0.6, r * 0.9, r * 0.24, 0.3, 4)
    for u in (-0.62, 0.62, -0.32, 0.32, 0):
        piece(a, el(x + u * r, y, r * 0.5, r * 0.68), SQUASH, r * 0.22)
    a.pipe(f'M{n(x)} {n(y - r * 0.6)}Q{n(x)} {n(y - r * 0.9)} {n(x + r * 0.26)} {n(y - r)}', GREENS, r * 0.22)


def olla():
    """The mouth of the pot is at (0, 0)."""
    a = Food(600, 640)
    a.drop(2, 172, 122, 14, 0.36, 6)
    a.vol(poly([(-118, 128), (118, 128), (104, 176), (-104, 176)], 12), 'paint', edge=9)
    a.hole(rr(-74, 136, 148, 30, 13), 'iron', edge=6)
    for side in (-1, 1):
        a.pipe(f'M{side * 108} 18C{side * 158} 6 {side * 158} 70 {side * 120} 64', TERRACOTTA, 17)

    def paint(a):
        a.line('M-140 44Q0 92 140 44', '#FFF3D8', 5)
        a.line('M-140 98Q0 150 140 98', '#FFF3D8', 5)
        for i, x in enumerate((-92, -46, 0, 46, 92)):
            y = 92 - (x / 92) ** 2 * 17
            for t in range(5):
                u = t * 1.257 - 1.57
                a.flat(el(x + math.cos(u) * 9, y + math.sin(u) * 9, 6.4), FIESTA[i % 2 * 2])
            a.flat(el(x, y, 5), '#FFE45A')

    a.vol(
        blob([(-112, 0), (-126, 50), (-112, 104), (-70, 138), (0, 146), (70, 138), (112, 104), (126, 50), (112, 0)]),
        TERRACOTTA,
        edge=15,
        flat=0.6,
        inner=paint,
    )
    a.vol(ring(0, 0, 118, 50, 11, 8), 'trim', edge=5, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 108, 43), TERRACOTTA, edge=11)
    return a


def olla_lid():
    a = Food()
    a.cast(el(0, 2, 112, 46), 1, 4, 3, 0.4)
    a.vol(el(0, 0, 112, 46), 'trim', edge=5)
    a.clay(
        blob([(-102, -2), (-72, -40), (0, -58), (72, -40), (102, -2), (60, 32), (-60, 32)]),
        TERRACOTTA,
        soft=18,
        inside=lambda: [a.flat(el(math.cos(t * 0.785) * 62, -6 + math.sin(t * 0.785) * 22, 6, 4), '#FFF3D8') for t in range(8)],
    ).gloss(-46, -30, 22, 6, -22, 0.5)
    embed(a, drawn(lambda a: pumpkin(a, 0, 0, 24)), 0, -56)
    return a


def spoon():
    a = Food()
    a.group('rotate(16)')
    a.pipe('M0 -10V-150', CEDAR, 13)
    a.ball(0, -156, 9, 'paint')
    return a.end()


def jug(fill, lip):
    """It pours to the left; (0, 0) is its lip."""
    a = Food()
    a.group('rotate(-38)')
    a.pipe('M84 -16Q118 0 92 40', COBALT, 11)
    body = 'M-2 -6L18 -14H82Q92 24 78 66H26Q10 24 -2 -6Z'
    a.cast(body, 2, 4, 4, 0.35)
    a.vol(body, COBALT, edge=8)
    for x in (34, 52, 70):
        a.flat(el(x, 30, 6), '#FFFFFF')
        a.flat(el(x, 30, 2.6), '#FFC21E')
    a.flat(poly([(2, -6), (20, -12), (80, -12), (78, -4), (20, -2)], 4), lip)
    a.end()
    return a


def stream(colour):
    return drawn(lambda a: (a.line('M0 0V92', colour[2], 13), a.line('M0 0V92', colour[1], 10), a.line('M-2 0V92', colour[0], 4)))


D.update(
    {
        'oval-plate': oval_plate(),
        'stew-place': drawn(lambda a: embed(a, stew_bowl(Food()), 0, 0, 0.86)),
        'squash-soup': squash_soup(),
        'squash-soup-grill': drawn(
            lambda a: (liquid(a, 0, 0, 106, 41, SQUASH), [cube(a, x, y, 24, SQUASH, x) for x, y in scatter(0, 4, 70, 20, 7)])
        ),
        'squash-soup-raw': drawn(
            lambda a: (
                liquid(a, 0, 0, 106, 41, ('#FFF2C0', '#FFDC8A', '#E0A84A'), swirl=False),
                [cube(a, x, y, 32, SQUASH, x) for x, y in scatter(0, 2, 78, 24, 11)],
            )
        ),
        'crema': drawn(crema),
        'pepitas': drawn(pepitas),
        'olla': olla(),
        'olla-lid': olla_lid(),
        'olla-fire': flames(63, 32),
        'olla-bubbles': bubbles(84, 26, SQUASH, 16),
        'olla-spoon': spoon(),
        'crema-jug': jug(COBALT, '#FFFFFF'),
        'crema-stream': stream(CHINA),
        'pepita-jug': jug(COBALT, '#7EA83A'),
        'pepita-stream': drawn(lambda a: [pepita(a, i * 29 % 22 - 11, i * 12, i * 67) for i in range(9)]),
    }
)


# Piggy biscuits, with a blanket of icing and a sugar hat

PIG = [
    (-92, -20),
    (-86, -42),
    (-66, -52),
    (-62, -70),
    (-46, -56),
    (-30, -62),
    (10, -66),
    (52, -58),
    (76, -34),
    (78, -4),
    (70, 10),
    (72, 34),
    (48, 36),
    (42, 16),
    (0, 18),
    (-14, 20),
    (-18, 38),
    (-42, 36),
    (-44, 12),
    (-66, 4),
    (-88, -2),
]


def pig(a, colour=GINGER):
    a.pipe('M74 -40C98 -46 98 -72 84 -66C76 -60 90 -48 102 -58', colour, 9)
    a.slab(PIG, 11, colour, soft=12, inside=lambda: specks(a, 0, -16, 84, 40, 24, colour[2], 2, opacity=0.4))
    if colour[2] != GINGER[2]:
        return a
    a.line('M-56 -46Q-50 -34 -62 -30', GINGER[2], 4, 0.7, 0.6)
    a.flat(el(-66, -34, 5.4), '#3E1E14')
    a.flat(el(-67.5, -36, 1.8), '#FFFFFF')
    a.clay(el(-90, -16, 9, 12), ('#F8CE98', '#DA9254', '#8E4E28'), soft=3)
    a.flat(el(-92, -20, 2, 3), '#6E3A1E')
    a.flat(el(-92, -11, 2, 3), '#6E3A1E')
    a.line('M-80 -4Q-72 2 -66 -6', '#6E3A1E', 3.4, 0.8)
    return a


def serape(a):
    cloth = blob([(-24, -66), (14, -70), (42, -64), (50, -34), (48, 0), (40, 10), (10, 6), (-18, 10), (-26, -16)], 0.6)
    a.cast(cloth, 1, 4, 3, 0.4)
    a.clay(
        cloth,
        CHINA,
        soft=6,
        shade=0.4,
        inside=lambda: [
            a.flat(rr(-40, -76 + i * 11, 110, 11, 0), FIESTA[i % 5]) or a.line(f'M-40 {-70 + i * 11}H70', '#FFFFFF', 2, 0.8)
            for i in range(9)
        ],
    )
    for x in range(-18, 46, 9):
        a.line(f'M{x} 8v9', '#FFFFFF', 4)


def sombrero(a, x, y, s=1, turn=-14, colour=('#FFF3A0', '#FFC42E', '#CC7E14')):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({s})')
    brim = blob([(-50, -8), (-30, 6), (0, 11), (30, 6), (50, -8), (42, -14), (0, -12), (-42, -14)])
    a.cast(brim, 1, 5, 4, 0.4)
    a.clay(brim, colour, soft=6)
    for i in range(-3, 4):
        a.flat(el(i * 12, 5 - i * i * 1.5, 3.4), FIESTA[i % 5])
    piece(a, blob([(-22, -8), (-17, -38), (0, -50), (17, -38), (22, -8), (0, -2)]), colour, 8)
    a.line('M-21 -14Q0 -6 21 -14', FIESTA[0], 7)
    a.gloss(-8, -32, 4, 8, 12)
    a.end()


def horno():
    """A mud oven; its mouth is at (0, 0)."""
    a = Food(640, 640)
    a.drop(2, 116, 152, 15, 0.36, 7)
    a.vol(rr(-150, 70, 300, 48, 15), 'paint', edge=9)
    a.vol(rr(-156, 58, 312, 24, 11), 'trim', edge=5)
    dome_ = 'M-144 64C-152 -60 -96 -166 0 -166C96 -166 152 -60 144 64Z'

    def bricks(a):
        specks(a, 0, -40, 136, 106, 60, '#8E4A26', 2.4, opacity=0.3)
        for i in range(13):
            t = math.radians(180 + i * 15)
            x, y = math.cos(t) * 118, 40 + math.sin(t) * 116
            a.group(f'translate({n(x)} {n(y)}) rotate({n(i * 15 - 90)})')
            a.vol(rr(-13, -14, 26, 28, 6), (COBALT, CHINA)[i % 2], edge=3)
            a.end()

    a.vol(dome_, ('#FFD2A0', '#E8A066', '#A8623A'), edge=18, flat=0.6, inner=bricks)
    a.vol(rr(-24, -206, 48, 52, 10), TERRACOTTA, edge=6)
    a.vol(rr(-30, -214, 60, 18, 8), 'trim', edge=4)
    mouth = MOUTH
    a.vol('M-106 58V-6C-106 -92 106 -92 106 -6V58Z', 'trim', edge=7)
    a.hole(mouth, 'iron', edge=14)
    a.flat(rr(-92, 40, 184, 9, 4), '#8E84AE', 0.8)
    return a


MOUTH = 'M-94 50V-4C-94 -78 94 -78 94 -4V50Z'


def horno_glow():
    a = Food()
    a.flat(MOUTH, '#FF7A2E', 0.75, 3)
    a.flat(el(0, 30, 80, 30), '#FFD35A', 0.8, 12)
    return a


def horno_door():
    a = Food()
    a.cast(MOUTH, 1, 4, 4, 0.4)
    a.vol(MOUTH, 'iron', edge=9)
    a.hole('M-52 14V-10C-52 -46 52 -46 52 -10V14Z', 'glow', edge=5, opacity=0.3)
    [a.line(f'M{x} -40V14', '#2B2145', 6) for x in (-26, 0, 26)]
    return a.pipe('M-30 34H30', 'trim', 10)


def sweet_plate():
    a = Food()
    a.drop(2, 36, 92, 14, 0.34, 5)
    edge = rr(-102, -40, 204, 84, 26)
    a.vol(edge, 'trim', edge=5)
    a.vol(rr(-99, -42, 198, 80, 24), PINK, edge=6)
    for i in range(13):
        a.flat(el(-84 + i * 14, 28, 4.4, 3), '#FFFFFF')
        a.flat(el(-84 + i * 14, -33, 4.4, 3), '#FFFFFF')
    return a.hole(rr(-82, -26, 164, 47, 14), CHINA, edge=5, opacity=0.22)


def icing_bags(a, x, y, rx, ry):
    for i, u in enumerate((-0.62, 0, 0.62)):
        a.group(f'translate({n(x + u * rx)} {n(y + 14)}) rotate({i * 14 - 14})')
        piece(
            a,
            poly([(-20, -62), (20, -62), (7, 16), (-7, 16)], 9),
            (('#FF9CCB', '#F0448E', '#A01E5E'), ('#FFE68C', '#FFC21E', '#C8820E'), ('#8EF0DE', '#2FC4B0', '#14806E'))[i],
            8,
        )
        a.vol(rr(-23, -74, 46, 16, 7), CHINA, edge=4)
        a.end()


D.update(
    {
        'piggy-biscuit': pig(Food()),
        'piggy-biscuit-raw': pig(Food(), ('#FFF0CC', '#F0D09A', '#C89A62')),
        'icing-blanket': drawn(serape),
        'sugar-hat': drawn(lambda a: sombrero(a, -60, -58, 1.06)),
        'horno': horno(),
        'horno-glow': horno_glow(),
        'horno-door': horno_door(),
        'sweet-plate': sweet_plate(),
    }
)


# Hibiscus water in mugs with a handle; (0, 0) is the foot.

MUG = 'M-38 -114H38Q42 -60 36 -10Q35 0 25 0H-25Q-35 0 -36 -10Q-42 -60 -38 -114Z'


def mug():
    a = Food()
    a.drop(2, -1, 40, 8, 0.34, 4)
    a.pipe('M36 -86C66 -92 66 -34 37 -36', ('#F4FCFF', '#BFE0EE', '#7AA8C4'), 9)
    return a.flat(MUG, '#DDF3FB', 0.85)


def mug_filling():
    a = Food()
    a.clay('M-33 -100H33Q36 -56 31 -16Q30 -8 22 -8H-22Q-30 -8 -31 -16Q-36 -56 -33 -100Z', 'fill', soft=10, rim=0.05)
    for x, y in ((-13, -86), (13, -78), (-4, -56)):
        a.group('', 0.55)
        cube(a, x, y, 21, 'ice', x * 3)
        a.end()
    return a


def mug_front():
    a = Food()
    glass(a, MUG, 6, 0.06)
    a.pipe(el(0, -114, 37, 7), 'paint', 6)
    [a.line(f'M{x} -70V-22', '#FFFFFF', 4, 0.3, 1) for x in (-12, 4, 20)]
    return a.shine('M-28 -98L-25 -20', 4, 0.8)


def blossom(a, x, y, r=20, colour=HIBISCUS):
    for i in range(5):
        t = math.radians(i * 72 - 90)
        a.group(f'translate({n(x + math.cos(t) * r * 0.5)} {n(y + math.sin(t) * r * 0.45)}) rotate({i * 72})')
        piece(
            a, blob([(0, r * 0.4), (-r * 0.5, -r * 0.1), (-r * 0.34, -r * 0.6), (r * 0.34, -r * 0.6), (r * 0.5, -r * 0.1)]), colour, r * 0.2
        )
        a.end()
    a.flat(el(x, y, r * 0.24), '#7E0A30', 0.8)
    a.pipe(f'M{n(x)} {n(y)}l{n(r * 0.4)} {n(-r * 0.6)}', 'honey', r * 0.14)


def ladle_barrel():
    """A round glass barrel in a painted stand."""
    a = Food(560, 900)
    a.drop(3, -2, 166, 16, 0.36, 7)
    for x in (-142, 112):
        a.vol(rr(x, -226, 30, 226, 10), 'paint', edge=6)
    a.vol(rr(-150, -36, 300, 36, 13), 'paint', edge=8)
    a.vol(rr(-152, -54, 304, 28, 12), 'trim', edge=5)

    def rays(a):
        for i in range(16):
            t = i * math.pi / 8
            a.flat(
                poly(
                    [
                        (0, -128),
                        (math.cos(t - 0.1) * 150, -128 + math.sin(t - 0.1) * 150),
                        (math.cos(t + 0.1) * 150, -128 + math.sin(t + 0.1) * 150),
                    ],
                    1,
                ),
                FIESTA[i % 5],
                0.5,
            )

    a.vol(rr(-124, -206, 248, 156, 10), CHINA, edge=7, inner=rays)
    a.flat(el(0, -196, 118, 20), SHADE, 0.35, 9)
    globe = 'M-74 -470H74C74 -450 150 -430 150 -340C150 -262 96 -222 60 -216H-60C-96 -222 -150 -262 -150 -340C-150 -430 -74 -450 -74 -470Z'
    a.flat(globe, '#DDF3FB', 0.9)
    within(a, globe, lambda: (a.clay(rr(-152, -410, 304, 200, 30), HIBISCUS, soft=26), a.flat(el(0, -408, 132, 13), '#FFA0B4')))
    glass(a, globe, 9, 0.06)
    a.shine('M-118 -390Q-142 -340 -122 -278', 9, 0.7)
    a.vol(rr(-86, -488, 172, 26, 12), 'trim', edge=5)
    a.vol(blob([(-74, -484), (-50, -512), (0, -520), (50, -512), (74, -484)]), 'paint', edge=7)
    a.ball(0, -524, 12, 'trim')
    a.vol(rr(-150, -228, 300, 34, 14), 'paint', edge=7)
    for x in (-96, 0, 96):
        a.vol(rr(x - 9, -202, 18, 26, 6), 'trim', edge=4)
        a.ball(x, -206, 14, 'trim')
    return a


def floating():
    a = Food()
    [blossom(a, x, y, 27) for x, y in ((-70, -6), (14, 30), (78, -20))]
    for x, y in ((-22, -34), (44, 8), (-50, 44)):
        a.group('', 0.7)
        cube(a, x, y, 26, 'ice', x)
        a.end()
    return a


D.update(
    {
        'mug': mug(),
        'mug-filling': mug_filling(),
        'mug-front': mug_front(),
        'hibiscus-top': drawn(lambda a: (leaf(a, -18, -118, 30, 13, -150), blossom(a, -22, -122, 24, ('#FFB0C8', '#F2487E', '#A81A4E')))),
        'barrel': ladle_barrel(),
        'barrel-fruit': floating(),
        'barrel-tap': Food().pipe('M0 0V-20', 'steel', 8).ball(0, -26, 11, 'honey'),
    }
)


# What the player taps


def shells(a, x, y, rx, ry):
    [
        (embed(a, D['corn-taco'], x + u * rx, y + v, 0.66, t), embed(a, D['corn-taco-front'], x + u * rx, y + v + 5, 0.66, t))
        for u, v, t in ((-0.36, -22, -12), (0.38, -20, 12), (0, -2, 0))
    ]


D.update(
    {
        'supply-corn-taco': filled(basket, 180, shells),
        'supply-pineapple': cazuela(
            176,
            lambda a, x, y, rx, ry: [
                pineapple_chunk(a, x + u * rx, y + v * ry, t, 0.92)
                for u, v, t in ((-0.3, -0.9, -14), (0.32, -0.85, 16), (-0.66, -0.1, -30), (0.66, 0, 30), (0, -0.1, 4))
            ],
            COBALT,
        ),
        'supply-onion-and-coriander': cazuela(
            176,
            lambda a, x, y, rx, ry: [
                (leaf(a, u, v, 30, 15, i * 71 % 360), cube(a, u + 4, v - 4, 17, 'onion-white', i * 31))
                for i, (u, v) in enumerate(scatter(x, y - 10, rx * 0.8, ry * 0.9, 16))
            ],
            COBALT,
        ),
        'supply-green-salsa': cazuela(
            176,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, GUACAMOLE),
                specks(a, x, y, rx * 0.8, ry * 0.7, 18, '#2E6E2A', 3),
                jalapeno(a, x + 30, y - 4, 17),
            ),
            COBALT,
        ),
        'supply-squash-soup': filled(
            crate, 180, lambda a, x, y, rx, ry: [pumpkin(a, x + u, y + v, 32) for u, v in ((-38, -16), (40, -14), (0, -2))]
        ),
        'supply-crema': cazuela(168, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.6, rx * 0.84, CHINA, 2), PINK),
        'supply-pepitas': cazuela(
            168,
            lambda a, x, y, rx, ry: [pepita(a, u, v, i * 67, 1.7) for i, (u, v) in enumerate(scatter(x, y - 6, rx * 0.86, ry * 0.9, 40))],
            PINK,
        ),
        'supply-piggy-biscuit': filled(
            basket,
            190,
            lambda a, x, y, rx, ry: [
                embed(a, D['piggy-biscuit'], x + u, y + v, 0.56, t) for u, v, t in ((-28, -34, -6), (30, -28, 8), (0, -4, 0))
            ],
        ),
        'supply-icing-blanket': filled(crate, 164, icing_bags),
        'supply-sugar-hat': filled(
            basket,
            170,
            lambda a, x, y, rx, ry: [
                sombrero(a, x + u, y + v, 0.82, t, c)
                for u, v, t, c in (
                    (-30, -14, -12, ('#FF9CCB', '#F0448E', '#A01E5E')),
                    (32, -12, 12, ('#8EF0DE', '#2FC4B0', '#14806E')),
                    (0, 10, 0, ('#FFF3A0', '#FFC42E', '#CC7E14')),
                )
            ],
        ),
    }
)


# The room: masks of the ring on a cord


def mask(a, i, x):
    if abs(x) > 300:
        return  # behind the lamps
    base, mark = (
        (('#FF8AB8', '#E8307E', '#941650'), '#FFD23C'),
        (('#8EE8FF', '#2A9AD8', '#155A94'), '#FFFFFF'),
        (('#FFE47A', '#FFB81E', '#C0780E'), '#E8307E'),
        (('#A0F0B8', '#2EB46A', '#146A3C'), '#FFFFFF'),
        (('#D8A8FF', '#8A4ADA', '#4A2090'), '#FFD23C'),
    )[i % 5]
    a.vol(blob([(-36, 24), (-38, 60), (-26, 96), (0, 112), (26, 96), (38, 60), (36, 24), (20, 4), (-20, 4)]), base, edge=9)
    a.flat(poly([(0, 6), (8, 30), (0, 40), (-8, 30)], 3), mark)
    for side in (-1, 1):
        a.flat(poly([(side * 6, 52), (side * 32, 38), (side * 30, 62), (side * 14, 66)], 7), mark)
        a.flat(el(side * 20, 54, 7.6, 5.6), '#3A1D4D')
    a.flat(el(0, 88, 15, 8), mark)
    a.flat(el(0, 88, 9, 4), '#3A1D4D')
    a.ball(0, 4, 5, 'honey')


def hot_sauce():
    a = Food()
    bottle(a, ('#FF7A5E', '#E02A1E', '#8E0F14'), 'honey', w=44, h=120)
    a.group('translate(52 0)')
    bottle(a, ('#B8E86A', '#5CAE2E', '#2C6A1A'), 'paint', w=44, h=104)
    return a.end()


D['masks'], D['hot-sauce'] = hung(mask, 100, 'honey'), hot_sauce()

D['table-end'] = table_end('cactus -92', 'maracas 24')

save_restaurant('046-pastor', D, sys.argv[1:])
