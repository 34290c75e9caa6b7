"""The tea room of cakes: teapot cakes under icing, scones with jam, halves with clotted cream and with berries, rose tea."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, rr
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.event_sweets import (
    BISCUIT,
    DOUGH,
    GOLD,
    ICING,
    MILK,
    PETAL,
    PINK,
    SILVER,
    blossom,
    closed,
    heart,
    lamp_glow,
    plate,
    small_door,
    small_oven,
)
from food.keepsakes import table_end
from food.new_york import stand
from food.shapes import bead, blueberry, can2, cherry, disc, leaf, pour, round_, scatter, specks, strawberry, swirl
from food.ware import basket, bowl, crate, embed, jar, liquid

SPONGE = ('#FFE6AC', '#F3BE66', '#BA7632')
CRUMB = ('#FFF6DA', '#FCE4AC', '#D8A860')
SCONE = ('#FFE0A4', '#EDB45E', '#AE6E2C')
LILAC = ('#F0E4FF', '#C6A2F0', '#7E54B8')
STRAWBERRY = ('#FFDCE6', '#FF92B4', '#CC4878')
WHITE = ('#FFFFFF', '#F4F2FF', '#B9AEDA')
BLUE = ('#C8F0FF', '#4CB4F4', '#1E64B4')
LEMON = ('#FFFDDC', '#FFEE9C', '#DCB440')
CHOCOLATE = ('#B8785C', '#6E3C2C', '#34181A')
JAM = ('#FF8AA0', '#DC1E4C', '#84102E')
CLOTTED = ('#FFFFF8', '#FFF6DA', '#DCC494')
TEA = ('#FFD0A8', '#E88A5C', '#A84A30')
GRASS = ('#D2F6B0', '#8CCB5E', '#47883A')
ICINGS = {'strawberry-icing': STRAWBERRY, 'lemon-icing': LEMON, 'chocolate-icing': CHOCOLATE}
D = {}


# Teapot cakes: a round belly with spout, handle and lid

BELLY = 'M-56 6C-62 -34 -38 -62 0 -62S62 -34 56 6C52 32 32 40 0 40S-52 32 -56 6Z'


def pot_parts(a, c, k=BISCUIT):
    a.pipe('M50 -26C92 -38 94 16 48 12', k, 14)
    a.clay('M-44 18C-70 14 -76 -8 -82 -34Q-92 -40 -88 -48L-66 -44Q-64 -20 -46 -12Z', k, soft=7)


def teapot_cake(a, c=SPONGE, dark=False):
    a.drop(3, 38, 62, 13, 0.36, 6)
    pot_parts(a, c)
    a.clay(
        BELLY,
        c,
        soft=14,
        inside=lambda: (a.line('M-70 8Q0 30 70 8', CLOTTED[0], 9, 0.9), a.line('M-70 14Q0 36 70 14', ramp(c)[2], 3, 0.35, 1)),
    )
    specks(a, 0, -14, 44, 30, 16, ramp(c)[2], 2.2, 3, 0.4)
    a.gloss(-28, -36, 13, 7, -36, 0.7)
    a.clay(el(0, -60, 23, 8), c, soft=4)
    a.ball(0, -72, 10, c)


def coat(a, c):
    lower = [
        (x, 2 - x * x / 260 + d)
        for x, d in ((46, 4), (37, 16), (28, 2), (18, 20), (8, 4), (-2, 13), (-12, 2), (-22, 21), (-31, 4), (-39, 14), (-47, 2))
    ]
    top = blob([(-55, -14), (-48, -42), (-28, -59), (0, -65), (28, -59), (48, -42), (55, -14), *lower])
    a.flat(top, SHADE, 0.32, 3, ' transform="translate(1 5)"')
    a.clay(top, c, soft=11, light=0.75)
    a.shine('M-36 -24Q-32 -46 -10 -53', 7, 0.8)
    a.clay(el(0, -62, 25, 9), c, soft=4, light=0.8)
    [a.clay(el(x, -58 + abs(x) * -0.08, 5, 4.4), ICING, soft=2) for x in range(-22, 23, 11)]
    cherry(a, 0, -76, 11, stem=False)
    a.clay('M-90 -50Q-84 -56 -66 -48L-68 -36Q-76 -44 -80 -36Q-84 -44 -90 -50Z', c, soft=4)


def sugar_roses(a):
    for x, y, s, c in ((-30, 12, 1, ICING), (0, 20, 1.15, PINK), (31, 11, 1, ICING)):
        leaf(a, x - 7, y + 5, 16, 8, 165, shadow=False)
        leaf(a, x + 7, y + 5, 16, 8, 15, shadow=False)
        a.flat(el(x + 1, y + 5, 12 * s, 8 * s), SHADE, 0.3, 3)
        for t in range(5):
            u = math.radians(t * 72 - 90)
            a.clay(el(x + math.cos(u) * 6.6 * s, y + math.sin(u) * 5.4 * s, 7.4 * s, 6.4 * s), c, soft=3, light=0.6)
        a.clay(el(x, y, 6 * s, 5 * s), c, soft=2)
        a.line(f'M{n(x - 3)} {n(y)}q3 -5 6 0t-4 2', ramp(c)[2], 1.8, 0.8)


def sugar_pearls(a):
    """A string of them around the belly, and more above."""
    for x, y in ((-25, -40), (0, -30), (25, -40)):
        pearl(a, x, y, 8.6, BLUE)
    for i in range(7):
        x = -48 + i * 16
        pearl(a, x, -24 + 22 * (1 - (x / 50) ** 2), 10, BLUE if i % 2 else WHITE)


def pearl(a, x, y, r, c):
    a.flat(el(x + 1, y + 4, r, r), SHADE, 0.4, 2)
    bead(a, x, y, r, r, c, highlight=0.95)


def butterfly(a, x=25, y=-34, k=1):
    a.group(f'translate({x} {y}) rotate(16) scale({k})')
    for s in (-1, 1):
        a.cast(f'M0 2C{s * 14} -34 {s * 44} -28 {s * 36} -4Q{s * 26} 8 0 6Z', 1, 4, 3, 0.34)
        a.clay(f'M0 2C{s * 14} -34 {s * 44} -28 {s * 36} -4Q{s * 26} 8 0 6Z', LILAC, soft=5, light=0.7)
        a.clay(f'M0 4Q{s * 30} 2 {s * 26} 18Q{s * 16} 30 0 10Z', ('#DDF4FF', '#8CD0F4', '#3C86BC'), soft=4)
        a.flat(el(s * 24, -12, 5, 4), '#FFFFFF', 0.9)
    a.clay(rr(-3.4, -8, 6.8, 26, 3.4), GOLD, soft=2)
    a.line('M-1 -8Q-6 -20 -10 -20M1 -8Q6 -20 10 -20', '#B07820', 2)
    a.end()


D.update(
    {
        'teapot-cake': drawn(teapot_cake),
        'teapot-cake-raw': drawn(
            lambda a: (
                a.drop(2, 38, 56, 11, 0.3, 5),
                a.clay('M-50 16C-50 -8 -30 -18 0 -18S50 -8 50 16C46 34 30 40 0 40S-46 34 -50 16Z', CRUMB, soft=11),
                a.gloss(-22, -4, 13, 5, -20, 0.7),
            )
        ),
        'teapot-cake-grill': drawn(teapot_cake),
        **{name: drawn(lambda a, c=c: coat(a, c)) for name, c in ICINGS.items()},
        'sugar-roses': drawn(sugar_roses),
        'sugar-pearls': drawn(sugar_pearls),
        'sugar-butterfly': drawn(lambda a: butterfly(a)),
    }
)


# Scones


def scone(a, x, y, r, c=SCONE):
    """Cut with a fluted ring, torn about its middle."""
    L, B, Q = ramp(c)
    top = y - r * 0.66
    side = can2(x, top, r * 0.92, r * 0.34, r * 0.82)

    def flutes():
        for i in range(-7, 8):
            u = math.sin(i / 7.6 * math.pi / 2) * r * 0.92
            a.line(f'M{n(x + u)} {n(top)}v{n(r * 1.2)}', Q, r * 0.035, 0.32, r * 0.01)
        tear = 'M' + 'L'.join(
            f'{n(x - r + r * 2 * i / 12)} {n(top + r * 0.5 + math.sqrt(max(0, 1 - (i / 6 - 1) ** 2)) * r * 0.3 + r * 0.09 * math.sin(i * 2.3))}'
            for i in range(13)
        )
        a.line(tear, '#FFF4D6', r * 0.24, 0.85, r * 0.05)
        a.line(tear, Q, r * 0.035, 0.45, 0.8)

    a.flat(el(x + 2, y + r * 0.26, r, r * 0.36), SHADE, 0.36, 5)
    a.clay(side, c, soft=r * 0.16, inside=flutes)
    a.clay(blob(round_(x, top - r * 0.03, r * 0.96, r * 0.38, 0.035, 4, 18)), (L, L, B), soft=r * 0.12, light=0.7, shade=0.5)
    a.line(blob(round_(x, top - r * 0.03, r * 0.7, r * 0.26, 0.06, 7, 12)), B, r * 0.06, 0.5, r * 0.04)
    specks(a, x, top - r * 0.04, r * 0.7, r * 0.24, 16, '#FFFFFF', r * 0.035, 2, 0.9)


def jam_on(a):
    pour(
        a,
        [
            (-44, -36),
            (-30, -54),
            (0, -60),
            (30, -54),
            (46, -36),
            (40, -22),
            (30, -14),
            (22, -26),
            (8, -18),
            (0, 0),
            (-10, -16),
            (-24, -24),
            (-36, -10),
        ],
        JAM,
        8,
    )
    strawberry(a, 4, -66, 20, 12)
    [a.flat(el(x, y, 2.4, 1.8), '#FFC24A') for x, y in ((-24, -44), (-8, -38), (26, -38), (-30, -30))]


def halves(a, c, fruit):
    for x, y, t in ((-32, 4, -6), (30, 20, 5)):
        a.group(f'rotate({t} {x} {y})')
        a.flat(el(x + 2, y + 13, 44, 19), SHADE, 0.36, 5)
        disc(a, x, y + 10, 42, 18, ('#FFF6D8', '#FBE2AC', '#D09C54'), SCONE, k=0.46, shadow=0)
        a.clay(
            blob(
                [
                    (x - 36, y - 10),
                    (x - 22, y - 24),
                    (x, y - 28),
                    (x + 22, y - 24),
                    (x + 36, y - 10),
                    (x + 26, y + 4),
                    (x + 6, y + 8),
                    (x - 12, y + 4),
                    (x - 28, y + 6),
                ]
            ),
            c,
            soft=7,
            light=0.75,
        )
        fruit(a, x, y - 26)
        a.end()


def whole(c=SCONE):
    return drawn(lambda a: [scone(a, x, y, 34, c) for x, y in ((-38, 14), (38, 14), (0, 34))])


D.update(
    {
        'scone': drawn(lambda a: scone(a, 0, 22, 62)),
        'scone-raw': whole(DOUGH),
        'scone-grill': whole(),
        'strawberry-jam': drawn(jam_on),
        'cream-halves': drawn(
            lambda a: halves(a, CLOTTED, lambda a, x, y: (swirl(a, x, y + 10, 16, CLOTTED, 1), leaf(a, x + 3, y - 3, 15, 8, -20)))
        ),
        'berry-halves': drawn(
            lambda a: halves(
                a,
                ('#DCC4FF', '#9C6CE0', '#5A2E9C'),
                lambda a, x, y: [blueberry(a, x + u, y + v, 9) for u, v in ((-10, 4), (10, 4), (0, -5))],
            )
        ),
        'cream-halves-raw': drawn(lambda a: scone(a, 0, 18, 50)),
        'berry-halves-raw': drawn(lambda a: scone(a, 0, 18, 50)),
    }
)


# Machines


def teapot_oven(a):
    """A teapot that bakes: the food lies at (0, 0) behind the window in its belly."""
    a.drop(3, 106, 90, 14, 0.38, 7)
    [a.ball(x, 98, 12, 'trim') for x in (-50, 50)]
    a.pipe('M82 -44C122 -52 122 56 78 50', 'trim', 15)
    a.clay('M-78 36C-104 24 -100 -24 -110 -52Q-118 -62 -106 -66L-88 -62Q-86 -22 -70 -8Z', 'paint', soft=9)
    belly = 'M-96 16C-100 -56 -58 -88 0 -88S100 -56 96 16C92 78 58 98 0 98S-92 78 -96 16Z'
    a.vol(
        belly,
        'paint',
        edge=14,
        flat=0.5,
        highlight=[(-66, -50, 12, 7, -44, 0.8)],
        inner=lambda a: [
            blossom(a, x, y, r, ICING, 0.9, t)
            for x, y, r, t in ((-72, 58, 13, -80), (-48, 82, 10, -100), (70, 62, 12, -90), (46, 84, 9, -70))
        ],
    )
    a.vol(rr(-70, -52, 140, 108, 44), 'trim', edge=6)
    a.hole(rr(-61, -44, 122, 92, 38), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-50 38H50', '#D8C8D8', 3.4, 0.7)
    a.vol(rr(-34, 64, 68, 18, 8), MILK, edge=4)
    [a.ball(x, 73, 5, c) for x, c in ((-18, 'rose'), (0, 'honey'), (18, 'leaf'))]


def lid(a):
    a.vol('M-54 0Q-50 -30 0 -30T54 0Q40 12 0 12T-54 0Z', 'paint', edge=8, flat=0.6, highlight=[(-28, -16, 9, 4, -20, 0.8)])
    a.vol(rr(-56, -3, 112, 13, 6), 'trim', edge=4)
    a.ball(0, -38, 13, 'trim')


SCONES = drawn(lambda a: small_oven(a, LEMON, MILK, 40, lambda a: (a.vol(el(0, -98, 36, 26), MILK, edge=5), scone(a, 0, -92, 21))))


def cutter(a, c):
    """A scone is cut where (0, 0) is."""
    a.drop(3, 74, 134, 15, 0.38, 7)
    a.vol(rr(-136, 14, 272, 62, 24), c, edge=11, flat=0.5)
    a.vol(rr(-112, 40, 224, 24, 11), MILK, edge=4)
    [a.clay(heart(x, 51, 7, 1), PINK, soft=2) for x in (-84, -56, 56, 84)]
    a.flat(rr(-30, 45, 60, 14, 6), '#3A2E48')
    a.flat(rr(-25, 48, 50, 8, 3), '#FFD08A')
    a.vol(rr(-118, -12, 236, 42, 20), 'trim', edge=6)
    a.vol(rr(-108, -16, 216, 36, 17), ('#FFFFFF', '#F2ECFA', '#B8A8CC'), edge=5)
    for x in (-110, 86):
        a.vol(rr(x, -146, 24, 150, 10), SILVER, edge=5)
    a.vol(rr(-128, -168, 256, 38, 17), c, edge=8, flat=0.5, highlight=[(-100, -156, 12, 4, -8, 0.7)])


def blade(a):
    a.vol(rr(-9, -60, 18, 42, 6), SILVER, edge=4)
    a.clay('M-72 -26H72L64 4Q0 16 -64 4Z', SILVER, soft=6)
    a.line('M-62 5Q0 16 62 5', '#FFFFFF', 3, 0.9)
    a.vol(rr(-78, -36, 156, 15, 7), 'trim', edge=4)


def urn(a):
    """A porcelain urn with three taps."""
    a.drop(3, 26, 186, 17, 0.38, 9)
    a.vol(rr(-186, -30, 372, 54, 20), 'trim', edge=8)
    a.hole(rr(-174, -24, 348, 27, 11), 'steel', edge=6, opacity=0.5)
    belly = 'M-160 -126C-164 -214 -96 -242 0 -242S164 -214 160 -126Q154 -96 118 -92H-118Q-154 -96 -160 -126Z'
    a.clay('M154 -150C204 -164 204 -230 226 -244L238 -236Q226 -216 222 -176T156 -112Z', ICING, soft=9)
    a.pipe('M-152 -206C-226 -214 -222 -116 -154 -118', 'trim', 16)
    for x in (-150, 134):
        a.vol(rr(x, -130, 16, 116, 7), GOLD, edge=4)
    a.vol(
        belly,
        ICING,
        edge=16,
        flat=0.6,
        highlight=[(-108, -200, 20, 9, -40, 0.9)],
        inner=lambda a: (
            a.line('M-180 -120Q0 -96 180 -120', '#C6A2F0', 9),
            [
                (blossom(a, x, y, r, c, 0.9, t))
                for x, y, r, c, t in (
                    (-62, -172, 24, PINK, -80),
                    (0, -190, 30, PETAL, -90),
                    (62, -172, 24, PINK, -100),
                    (-104, -150, 15, LILAC, -70),
                    (104, -150, 15, LILAC, -110),
                )
            ],
            leaf(a, -36, -160, 26, 12, 130, shadow=False),
            leaf(a, 36, -160, 26, 12, 50, shadow=False),
        ),
    )
    a.vol('M-76 -236Q-66 -272 0 -272T76 -236Q0 -222 -76 -236Z', ICING, edge=8, flat=0.6)
    a.ball(0, -284, 15, GOLD)
    for x in (-112, 0, 112):
        a.vol(rr(x - 16, -108, 32, 22, 8), GOLD, edge=5)
        a.vol(rr(x - 7, -90, 14, 16, 5), GOLD, edge=3)
        a.pipe(f'M{x} -112V-122', GOLD, 7)
        a.ball(x, -128, 9, 'trim')


D.update(
    {
        'teapot-oven': drawn(teapot_oven),
        'teapot-oven-lid': drawn(lid),
        'teapot-oven-glow': lamp_glow(rr(-61, -44, 122, 92, 38)),
        'scone-oven': SCONES,
        'scone-oven-shut': closed(SCONES),
        'scone-oven-glow': lamp_glow(rr(-74, -45, 148, 96, 24)),
        'scone-oven-door': small_door(),
        'cream-cutter': drawn(lambda a: cutter(a, STRAWBERRY)),
        'berry-cutter': drawn(lambda a: cutter(a, LILAC)),
        'cutter-blade': drawn(blade),
        'tea-urn': drawn(urn, 760, 900),
        'tea-stand': drawn(lambda a: stand(a, 182, ('#FFFFFF', '#F6F0FC', '#BCA8D4'), 16)),
        'scone-plate': drawn(lambda a: (plate(a, 156, LEMON, y=30), a.line(el(0, 30, 64, 23), '#FFFFFF', 3, 0.8))),
        'halves-plate': drawn(
            lambda a: (
                plate(a, 142, ('#FFFFFF', '#FFEAF1', '#DCA0B8'), y=22),
                [a.flat(el(math.cos(t / 8 * math.pi) * 59, 22 + math.sin(t / 8 * math.pi) * 21, 4, 3), '#F27CA6', 0.8) for t in range(16)],
            )
        ),
        'berry-plate': drawn(
            lambda a: (
                plate(a, 142, ('#FFFFFF', '#F0E6FF', '#AE92D4'), y=22),
                [a.flat(el(math.cos(t / 8 * math.pi) * 59, 22 + math.sin(t / 8 * math.pi) * 21, 4, 3), '#9C6CE0', 0.8) for t in range(16)],
            )
        ),
        'icing-knife': drawn(
            lambda a: (a.clay('M-11 -6Q-13 -64 0 -78Q13 -64 11 -6Z', SILVER, soft=5), a.vol(rr(-9, -10, 18, 58, 8), 'trim', edge=5))
        ),
    }
)


# What the player taps


def icing_bowl(c):
    return filled(
        bowl,
        112,
        lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, c), a.pipe(f'M{x + 8} {y}L{x + 30} {y - 44}', SILVER, 7)),
        c=('#FFFFFF', '#F4EFF8', '#B4A8C8'),
    )


def tin(draw, c):
    return drawn(
        lambda a: (
            a.drop(2, -2, 54, 11, 0.36, 5),
            a.vol(rr(-57, -46, 114, 44, 15), c, edge=7, flat=0.6),
            a.vol(rr(-57, -60, 114, 32, 14), 'trim', edge=5),
            a.hole(rr(-49, -56, 98, 22, 10), c, edge=5, opacity=0.5),
            draw(a),
        ),
        520,
        460,
    )


def mini(a, x, y, k):
    a.group(f'translate({x} {y}) scale({k})')
    a.drop(2, 34, 56, 12, 0.3, 4)
    pot_parts(a, SILVER, SILVER)
    a.clay(BELLY, SILVER, soft=12)
    a.hole(el(0, -38, 36, 14), CRUMB, edge=5, opacity=0.3)
    a.gloss(-34, -10, 7, 15, 10, 0.9)
    a.end()


D.update(
    {
        'supply-teapot-cake': filled(
            crate, 132, lambda a, x, y, rx, ry: [mini(a, x + u, y + v, 0.42) for u, v in ((-25, -10), (25, -10), (0, 6))]
        ),
        **{f'supply-{name}': icing_bowl(c) for name, c in ICINGS.items()},
        'supply-sugar-roses': tin(lambda a: embed(a, D['sugar-roses'], 0, -64, 0.94), GRASS),
        'supply-sugar-pearls': tin(
            lambda a: [pearl(a, x, y, 8.4, BLUE if i % 2 else WHITE) for i, (x, y) in enumerate(scatter(0, -48, 38, 10, 15, 3))], STRAWBERRY
        ),
        'supply-sugar-butterfly': tin(lambda a: (butterfly(a, -20, -56, 0.62), butterfly(a, 22, -52, 0.62)), LILAC),
        'supply-scone': filled(
            basket,
            150,
            lambda a, x, y, rx, ry: [scone(a, x + u, y + v, 20, DOUGH) for u, v in ((-28, 0), (28, 0), (0, -10), (-14, 14), (16, 14))],
        ),
        'supply-strawberry-jam': drawn(
            lambda a: (
                jar(
                    a,
                    150,
                    lambda a, x, y, rx, h: (
                        a.clay(rr(x - rx, y + 10, rx * 2, h, 4), JAM, soft=10),
                        [strawberry(a, x + u, y + v, 13, t, False) for u, v, t in ((-24, 34, 10), (20, 50, -20), (-6, 70, 30))],
                    ),
                ),
                a.vol(rr(-34, -62, 68, 34, 8), MILK, edge=4),
                strawberry(a, 0, -52, 12),
            ),
            520,
            460,
        ),
    }
)


# Rose tea in porcelain cups; a cake stand with tiers

CUP = 'M-36 -66H36Q38 -20 14 -10H-14Q-38 -20 -36 -66Z'
D.update(
    {
        'porcelain-cup': drawn(
            lambda a: (
                a.drop(2, -2, 42, 9, 0.34, 4),
                a.vol(el(0, -6, 46, 11), LILAC, edge=4),
                a.vol(el(0, -9, 38, 8), ICING, edge=3),
                a.pipe('M31 -56Q62 -58 54 -36T24 -24', GOLD, 7),
                a.clay(CUP, ICING, soft=8),
                a.hole(el(0, -66, 36, 9), ICING, edge=4, opacity=0.4),
            )
        ),
        'porcelain-cup-filling': drawn(
            lambda a: (
                a.clay('M-32 -66H32Q32 -24 12 -16H-12Q-32 -24 -32 -66Z', 'fill', soft=8, rim=0.05),
                a.clay(el(0, -66, 32, 7), TEA, soft=3),
                [a.clay(el(x, y, 5, 2.6), PINK, soft=1) for x, y in ((-12, -67), (6, -64), (16, -68))],
            )
        ),
        'porcelain-cup-front': drawn(
            lambda a: (
                a.clay('M-36 -56Q0 -43 36 -56Q34 -18 14 -10H-14Q-34 -18 -36 -56Z', ICING, soft=9),
                blossom(a, 0, -32, 12, PINK, 0.9),
                leaf(a, 9, -28, 13, 6, 20, shadow=False),
                leaf(a, -9, -28, 13, 6, 160, shadow=False),
                a.line('M-35 -50Q0 -37 35 -50', '#F4C04A', 2.6, 0.9),
            )
        ),
    }
)


def tiers(a):
    a.drop(3, 4, 84, 14, 0.36, 6)
    a.pipe('M0 -4V-206', GOLD, 8)
    for y, r, draw in (
        (-20, 84, lambda: [scone(a, x, -26, 22) for x in (-46, 0, 46)]),
        (-96, 62, lambda: [embed(a, D['berry-halves'], x, -112, 0.36) for x in (-28, 30)]),
        (-162, 42, lambda: (embed(a, D['teapot-cake'], 0, -186, 0.46), embed(a, D['strawberry-icing'], 0, -186, 0.46))),
    ):
        a.vol(el(0, y, r, r * 0.26), LILAC, edge=5)
        a.vol(el(0, y - 4, r * 0.94, r * 0.23), ICING, edge=4)
        draw()


D['tea-tiers'] = drawn(tiers, 560, 700)

D['table-end'] = table_end('teapot 70')

if __name__ == '__main__':
    save_restaurant('747-teapot-cakes', D, sys.argv[1:])
