"""The gingerbread house: roast chickens, gingerbread houses from a sleigh, iced cookies, grenadine punch."""

import math
import sys

from clay.food import ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import drawn, filled, piled
from food.event_sweets import GOLD, SILVER, closed, iced, lamp_glow, placed, small_door, small_oven, smoke, star
from food.shapes import bead, capsule, citrus, leaf, pour, roast, round_, scatter, specks, swirl
from food.ware import basket, bowl, crate, ground, jar, liquid, within
from kitchen.parts import glass

RED = ('#FF9C8E', '#E23440', '#96142E')
FIR = ('#A8E08A', '#3E9C54', '#185A44')
SNOW = ('#FFFFFF', '#F2F8FF', '#B4C8E6')
GINGER = ('#E8AE74', '#B8703C', '#6C3820')
ROOF = ('#D08A54', '#94522E', '#522A1C')
RUBY = ('#FF8A9A', '#D0143E', '#780A2C')
CHOC = ('#B67A56', '#74402C', '#3E1E1A')
SPROUT = ('#D4F08C', '#86BE46', '#3E7C34')
MINTY = ('#DCF6FF', '#8AD4F4', '#3C8EC4')
SWEETS = (
    ('#FF9A9A', '#EE3A4C', '#A0162E'),
    ('#FFE88A', '#FFC02E', '#D27E10'),
    ('#A6F0A0', '#3EB85A', '#177044'),
    ('#A8DCFF', '#3E9CE8', '#1E549E'),
    ('#E8B4FF', '#A85CE0', '#5E2898'),
)
D = {}


def holly(a, x, y, k=1):
    for t in (-158, -22):
        leaf(a, x, y, 34 * k, 15 * k, t, FIR)
    for u, v in ((-6, 3), (6, 3), (0, -6)):
        bead(a, x + u * k, y + v * k, 7 * k, 6.6 * k, RED)


def cane(a, x, y, h, r=11, w=10, turn=0):
    """A candy cane that stands on (x, y)."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    d = f'M0 0V{n(-h + r)}A{n(r)} {n(r)} 0 0 1 {n(r * 2)} {n(-h + r)}V{n(-h + r * 1.7)}'
    a.group('translate(2 4)')
    a.line(d, SHADE, w, 0.34, 2)
    a.end()
    a.pipe(d, ('#FFFFFF', '#FBF4F6', '#C8B4C8'), w)
    for i in range(int((h - r) / (w * 1.15))):
        v = -w * 0.5 - i * w * 1.15
        a.line(f'M{n(-w * 0.36)} {n(v)}L{n(w * 0.36)} {n(v - w * 0.5)}', RED[1], w * 0.42, 1, 0, 'butt')
    for t in (150, 95, 40):
        u = math.radians(t)
        a.line(
            f'M{n(r + math.cos(u) * (r - w * 0.4))} {n(-h + r - math.sin(u) * (r - w * 0.4))}L{n(r + math.cos(u + 0.3) * (r + w * 0.4))} {n(-h + r - math.sin(u + 0.3) * (r + w * 0.4))}',
            RED[1],
            w * 0.42,
            1,
            0,
            'butt',
        )
    a.end()


# Roast chickens


def chicken(c='chicken', raw=False):
    def draw(a):
        a.flat(el(4, 28, 82, 18), SHADE, 0.38, 6)
        body = blob([(-80, 4), (-78, -30), (-46, -60), (0, -66), (42, -52), (62, -18), (54, 16), (14, 32), (-44, 30)])
        a.pipe('M48 -34L84 -64', 'bone', 12)
        bead(a, 84, -70, 8, 7, 'bone')
        bead(a, 91, -63, 8, 7, 'bone')
        a.clay(
            body,
            c,
            soft=20,
            inside=lambda: (
                None
                if raw
                else (
                    a.flat(el(-28, -34, 42, 18), '#FFE9B4', 0.55, 9),
                    a.flat(el(10, 26, 60, 12), '#9A481C', 0.5, 8),
                    specks(a, -12, -16, 56, 34, 20, '#8E421A', 2.4, 3, 0.45),
                )
            ),
        )
        a.gloss(-44, -42, 18, 7, -32, 0.7)
        wing = blob([(-46, -12), (-26, -28), (4, -22), (10, -4), (-10, 10), (-38, 8)])
        a.cast(wing, 1, 4, 3, 0.34)
        a.clay(wing, c, soft=9)
        a.gloss(-24, -16, 8, 3, -20, 0.5)
        thigh = blob([(8, 12), (10, -16), (34, -30), (58, -26), (84, -42), (92, -32), (70, -6), (52, 22), (26, 30)])
        a.cast(thigh, 1, 5, 4, 0.4)
        a.clay(thigh, c, soft=13)
        a.gloss(32, -12, 11, 5, -34, 0.6)
        a.pipe('M84 -36L104 -50', 'bone', 11)
        if not raw:
            for t in (-64, -34, -4, 26):
                u = math.radians(t - 4)
                a.clay(el(96 + math.cos(u) * 12, -44 + math.sin(u) * 12, 9, 8), SNOW, soft=3)
            a.clay(el(92, -41, 9, 11), RED, soft=3)
        else:
            bead(a, 107, -56, 7, 6, 'bone')
            bead(a, 111, -48, 7, 6, 'bone')

    return drawn(draw)


D.update(
    {
        'roast-chicken': chicken(),
        'roast-chicken-raw': chicken('raw-chicken', True),
        'roast-chicken-grill': chicken(),
        'roast-potatoes': drawn(
            lambda a: [roast(a, x, y, 21, 17, t, seed=s) for x, y, t, s in ((-82, 14, -12, 3), (-38, 30, 10, 5), (-62, 36, 0, 8))]
        ),
        'sprouts': drawn(
            lambda a: (
                [(capsule(a, x, y, x + 26, y - 9, 13, 'carrot', 0, 7)) for x, y in ((36, 34), (62, 20))],
                [
                    (
                        a.flat(el(x + 2, y + 12, 15, 6), SHADE, 0.34, 3),
                        a.clay(el(x, y, 17, 15.5), SPROUT, soft=6),
                        a.line(
                            f'M{x - 12} {y + 4}Q{x - 8} {y - 12} {x + 4} {y - 13}M{x + 12} {y + 2}Q{x + 6} {y - 8} {x - 4} {y - 10}',
                            '#F4FFD0',
                            2.4,
                            0.8,
                        ),
                    )
                    for x, y in ((20, 34), (84, 6), (56, 40))
                ],
            )
        ),
        'cranberries': drawn(
            lambda a: (
                pour(
                    a,
                    [
                        (-62, -42),
                        (-40, -62),
                        (-2, -70),
                        (28, -58),
                        (34, -42),
                        (22, -34),
                        (14, -20),
                        (2, -32),
                        (-14, -34),
                        (-24, -18),
                        (-36, -32),
                        (-52, -28),
                    ],
                    RUBY,
                    7,
                ),
                [bead(a, x, y, 8, 7.6, RUBY) for x, y in ((-38, -50), (-20, -56), (8, -56), (-4, -48))],
                holly(a, -16, -68, 0.86),
            )
        ),
    }
)


# Gingerbread houses

FRONT = [(-66, 34), (-66, -16), (-32, -62), (2, -16), (2, 34)]


def house(a, c=GINGER, roof=ROOF, plain=False):
    a.flat(poly([(-70, 34), (2, 44), (76, 30), (66, 14)], 6), SHADE, 0.4, 6)
    a.clay(poly([(0, 34), (0, -18), (66, -28), (66, 22)], 4), (ramp(c)[1], ramp(c)[1], ramp(c)[2]), soft=7)
    a.clay(poly(FRONT, 5), c, soft=9)
    a.clay(
        poly([(-34, -68), (38, -78), (78, -30), (6, -14)], 7),
        roof,
        soft=8,
        inside=lambda: [
            a.line(f'M{x - 6} {y}q9 10 18 -2t18 -2t18 -2t18 -2', ramp(roof)[2], 2.6, 0.5, 0.5)
            for x, y in ((-28, -56), (-18, -42), (-8, -28))
        ],
    )
    a.clay(poly([(-36, -70), (-30, -62), (-68, -8), (-78, -14)], 4), roof, soft=4)
    if plain:
        return
    a.clay('M-46 34V8Q-46 -8 -32 -8T-18 8V34Z', CHOC, soft=5)
    bead(a, -24, 16, 3, 3, SWEETS[1])
    a.clay(el(-32, -28, 9, 9), SWEETS[1], soft=3)
    a.line('M-32 -37V-19M-41 -28H-23', '#FFFFFF', 2.6)
    a.clay(poly([(18, 4), (18, -12), (46, -16), (46, 0)], 3), SWEETS[1], soft=3)
    a.line('M32 -14V2M18 -4L46 -8', '#FFFFFF', 2.6)


def snow_on(a):
    a.clay(
        blob(
            [
                (-38, -70),
                (0, -80),
                (40, -84),
                (62, -56),
                (76, -34),
                (66, -24),
                (58, -34),
                (48, -18),
                (36, -30),
                (24, -14),
                (14, -28),
                (4, -10),
                (-8, -32),
                (-22, -50),
            ]
        ),
        SNOW,
        soft=8,
        light=0.9,
    )
    a.line('M-74 -8L-33 -64L4 -14', '#B4C8E6', 12, 0.8, 1)
    a.line('M-75 -11L-33 -67L4 -17', '#FFFFFF', 10)
    a.line('M-66 36H2L66 24', '#FFFFFF', 8)
    a.gloss(18, -66, 20, 5, -8, 0.9)


def gumdrops(a):
    for i, (x, y) in enumerate(
        ((-12, -58), (10, -62), (32, -66), (2, -40), (26, -44), (50, -48), (60, -34), (-60, -30), (-46, -49), (-18, -46))
    ):
        a.flat(el(x + 1, y + 6, 8, 4), SHADE, 0.3, 2)
        a.clay(
            f'M{x - 8} {y + 5}Q{x - 7} {y - 9} {x} {y - 9}T{x + 8} {y + 5}Q{x} {y + 9} {x - 8} {y + 5}Z',
            SWEETS[i * 3 % 5],
            soft=3.4,
            light=0.8,
        )


def canes(a):
    cane(a, -76, 42, 62, 9, 10)
    cane(a, -2, 48, 58, 9, 10)
    holly(a, -32, -4, 0.56)
    cane(a, 62, 36, 54, 8, 9)


D.update(
    {
        'candy-house': drawn(house),
        'candy-house-raw': drawn(lambda a: house(a, ('#F8E0B4', '#E4B87C', '#B07C46'), ('#EECB94', '#D09C5C', '#966432'), True)),
        'candy-house-grill': drawn(lambda a: house(a, plain=True)),
        'house-snow': drawn(snow_on),
        'gumdrops': drawn(gumdrops),
        'candy-canes': drawn(canes),
    }
)


# Cookies: any of the five on one plate

MAN = 'M0 -46C15 -46 22 -35 19 -24Q18 -18 13 -15L34 -17C46 -17 46 1 34 1L16 3L27 32C31 46 12 50 8 38L0 20L-8 38C-12 50 -31 46 -27 32L-16 3L-34 1C-46 1 -46 -17 -34 -17L-13 -15Q-18 -18 -19 -24C-22 -35 -15 -46 0 -46Z'
TREE = poly(
    [
        (0, -48),
        (22, -20),
        (11, -20),
        (29, 6),
        (16, 6),
        (36, 32),
        (8, 32),
        (8, 44),
        (-8, 44),
        (-8, 32),
        (-36, 32),
        (-16, 6),
        (-29, 6),
        (-11, -20),
        (-22, -20),
    ],
    6,
)
SOCK = 'M-20 -44H16V2Q16 10 26 14C44 22 38 44 20 44H-4C-18 44 -20 32 -20 18Z'


def man(a):
    iced(a, MAN, GINGER, 9, 7)
    [a.flat(el(x, -30, 3.2, 3.8), '#4A2018') for x in (-7, 7)]
    a.line('M-7 -22Q0 -16 7 -22', '#FFFFFF', 3)
    [bead(a, 0, y, 4, 4, c) for y, c in ((-8, SWEETS[0]), (4, SWEETS[2]))]
    for d in ('M-33 -14v12', 'M33 -14v12', 'M-25 28l12 5', 'M25 28l-12 5'):
        a.line(d, '#FFFFFF', 3.4)
    a.clay('M-13 -14Q0 -8 13 -14L12 -9Q0 -3 -12 -9Z', RED, soft=2)


def tree(a):
    iced(a, TREE, FIR, 9, 7)
    [a.line(d, '#FFFFFF', 3.4, 0.95) for d in ('M-12 -16Q0 -8 12 -16', 'M-18 10Q0 20 18 10')]
    [bead(a, x, y, 4.4, 4.2, SWEETS[i % 5]) for i, (x, y) in enumerate(((-4, -28), (7, -2), (-9, 2), (14, 24), (-16, 25), (0, 28)))]
    a.group('translate(0 -46)')
    a.clay(star(12), GOLD, soft=3)
    a.end()


def comet(a):
    iced(a, star(43), ('#FFF4B0', '#FFCE4A', '#D08A1C'), 9, 7, lambda: a.line(star(28), '#FFFFFF', 3.4, 0.9))
    [bead(a, math.cos(math.radians(i * 72 - 90)) * 33, math.sin(math.radians(i * 72 - 90)) * 30, 3.6, 3.4, SILVER) for i in range(5)]


def sock(a):
    iced(a, SOCK, RED, 9, 7)
    a.clay(rr(-25, -48, 46, 19, 8), SNOW, soft=4)
    a.clay(el(17, 32, 9, 8), FIR, soft=3)
    a.clay(star(10, y=2), GOLD, soft=2)


def flake(a):
    iced(a, el(0, 0, 40, 37), MINTY, 9, 7)
    for i in range(6):
        a.group(f'scale(1 .92) rotate({i * 60})')
        a.line('M0 0V-32M0 -20L-9 -28M0 -20L9 -28M0 -11L-6 -16M0 -11L6 -16', '#FFFFFF', 4)
        a.end()
    bead(a, 0, 0, 5, 5, SILVER)


COOKIES = {
    'ginger-man': (man, -29, 22, -4),
    'tree-cookie': (tree, -54, -20, -12),
    'star-snap': (comet, 2, -28, 4),
    'sock-cookie': (sock, 54, -18, 10),
    'flake-cookie': (flake, 32, 24, 6),
}
D.update({name: placed(draw, x, y, t, 0.86) for name, (draw, x, y, t) in COOKIES.items()})
PIECES = {name: placed(draw, 0, 0) for name, (draw, *_) in COOKIES.items()}


# Machines


def drift(a, w, y, h=26):
    """Snow that lies on something."""
    p = [
        (-w, y + 6),
        (-w * 0.94, y - h * 0.5),
        (-w * 0.5, y - h),
        (0, y - h * 1.08),
        (w * 0.5, y - h),
        (w * 0.94, y - h * 0.5),
        (w, y + 6),
        (w * 0.8, y + h * 0.5),
        (w * 0.6, y + 4),
        (w * 0.34, y + h * 0.7),
        (w * 0.1, y + 3),
        (-w * 0.2, y + h * 0.5),
        (-w * 0.46, y + 2),
        (-w * 0.74, y + h * 0.62),
    ]
    a.cast(blob(p), 1, 4, 4, 0.3)
    a.clay(blob(p), SNOW, soft=8, light=0.9)
    a.gloss(-w * 0.4, y - h * 0.6, w * 0.24, h * 0.16, -5, 0.9)


def garland(a, w, y, sag=16, count=11):
    for i in range(count):
        x = -w + 2 * w * i / (count - 1)
        v = y + sag * (1 - (x / w) ** 2)
        [leaf(a, x, v, 20, 9, t, FIR, False, False) for t in (40, 140, 95)]
    for i in range(1, count, 2):
        x = -w + 2 * w * i / (count - 1)
        v = y + sag * (1 - (x / w) ** 2) + 8
        bead(a, x, v, 7, 7, SWEETS[(0, 1)[i // 2 % 2]])


ROAST = drawn(lambda a: small_oven(a, 'paint', FIR, 34, lambda a: (drift(a, 94, -92, 24), garland(a, 84, -72, 10, 9))))


def house_oven(a):
    """Gingerbread houses bake in a larger one; the food lies at (0, 0)."""
    a.drop(3, 112, 124, 15, 0.4, 8)
    a.vol(rr(54, -196, 42, 84, 10), RED, edge=7, inner=lambda a: [a.line(f'M50 {y}H100', '#FFD8D0', 2.6, 0.7) for y in (-176, -156, -136)])
    a.vol(rr(-112, -70, 224, 178, 20), GINGER, edge=13, flat=0.5)
    a.vol(poly([(-140, -56), (0, -176), (140, -56), (122, -36), (0, -138), (-122, -36)], 12), ROOF, edge=8)
    a.vol(poly([(-108, -58), (0, -144), (108, -58)], 10), GINGER, edge=8, flat=0.5)
    a.line('M-134 -54L0 -168L134 -54', '#B4C8E6', 20, 0.7, 1.5)
    a.line('M-135 -58L0 -172L135 -58', '#FFFFFF', 17)
    [bead(a, x, -58 - (135 - abs(x)) * 0.85 + 2, 8, 7.6, SWEETS[i % 5]) for i, x in enumerate((-112, -84, -56, -28, 0, 28, 56, 84, 112))]
    a.clay(el(0, -98, 18, 17), SWEETS[1], soft=5)
    a.line('M0 -114V-82M-17 -98H17', '#FFFFFF', 4)
    a.vol(rr(-84, -56, 168, 116, 34), 'trim', edge=6)
    a.hole(rr(-74, -47, 148, 98, 28), ('#8A7080', '#54404E', '#2A1C28'), edge=9)
    a.line('M-66 40H66', '#D8C8D8', 3.4, 0.7)
    a.line('M-112 104H112', '#FFFFFF', 12)
    [cane(a, x, 102, 94, 11, 12) for x in (-106, 84)]
    a.vol(rr(-46, 68, 92, 26, 12), 'paint', edge=5)
    [a.ball(x, 81, 6, c) for x, c in ((-26, 'honey'), (0, 'leaf'), (26, 'sea'))]


def sleigh(a):
    a.drop(3, 66, 134, 13, 0.36, 7)
    for x in (-66, 66):
        a.pipe(f'M{x} 26V58', GOLD, 9)
    a.pipe('M-134 58H92Q136 58 138 30T118 8', GOLD, 11)
    body = 'M-130 -42Q-104 -44 -100 -12H58Q96 -14 102 -58Q128 -64 128 -36Q126 34 74 36H-96Q-130 30 -130 -42Z'
    a.vol(body, 'paint', edge=12, flat=0.5, highlight=[(-104, 6, 8, 16, -16, 0.5)])
    a.line('M-112 12Q-104 26 -88 26H70Q106 24 116 -20', '#FFE9A8', 5, 0.95)
    a.vol(rr(-108, -20, 176, 17, 8), 'trim', edge=5)
    for x in (-62, -10, 42):
        a.group(f'translate({x} 14)')
        a.clay(star(12), GOLD, soft=3)
        a.end()


def platter(a):
    a.drop(3, 32, 100, 24, 0.36, 7)
    a.vol(el(0, 20, 100, 36), 'trim', edge=6)
    a.vol(el(0, 13, 97, 34), ('#FFFFFF', '#F4F8F2', '#B2C4B4'), edge=6, flat=0.6)
    a.hole(el(0, 14, 74, 24), ('#FFFFFF', '#EEF4EC', '#BCCDBE'), edge=4, opacity=0.3)
    [holly(a, x, 14, 0.52) for x in (-86, 86)]


def snow_board(a):
    a.drop(3, 40, 92, 20, 0.34, 7)
    a.vol(el(0, 32, 92, 32), 'trim', edge=7)
    d = blob(round_(0, 24, 90, 31, 0.035, 5, 18))
    a.clay(d, SNOW, soft=9, light=0.9)
    [a.flat(el(x, y, 2.4, 2), '#9CC4F0', 0.8) for x, y in scatter(0, 26, 74, 22, 16, 3)]


def snap_plate(a):
    a.drop(3, 30, 96, 26, 0.34, 7)
    a.vol(el(0, 18, 98, 40), RED, edge=6)
    a.vol(el(0, 11, 95, 38), 'trim', edge=5)
    a.hole(el(0, 12, 78, 28), ('#FFFFFF', '#FFF4F0', '#DCB8B8'), edge=5, opacity=0.3)
    [a.flat(el(math.cos(t / 9 * math.pi) * 87, 12 + math.sin(t / 9 * math.pi) * 33, 4, 3), RED[1], 0.9) for t in range(18)]


D.update(
    {
        'roast-oven': ROAST,
        'roast-oven-shut': closed(ROAST),
        'roast-oven-glow': lamp_glow(rr(-74, -45, 148, 96, 24)),
        'roast-oven-door': small_door(),
        'house-oven': drawn(house_oven, 560, 700),
        'house-oven-glow': lamp_glow(rr(-74, -47, 148, 98, 28)),
        'smoke-puff': smoke(),
        'sleigh': drawn(sleigh),
        'platter': drawn(platter),
        'snow-board': drawn(snow_board),
        'snap-plate': drawn(snap_plate),
    }
)


# Grenadine punch


def punch_bar(a):
    a.drop(3, 24, 186, 18, 0.38, 9)
    a.vol(rr(-184, -26, 368, 50, 20), 'paint', edge=9, flat=0.5)
    a.hole(rr(-170, -20, 340, 24, 10), 'steel', edge=6, opacity=0.5)
    for x in (-176, 152):
        a.vol(
            rr(x, -150, 24, 140, 10),
            SNOW,
            edge=5,
            inner=lambda a, x=x: [a.line(f'M{x - 6} {y}l36 -22', RED[1], 10) for y in range(-140, 20, 30)],
        )
    tank = rr(-168, -252, 336, 128, 34)
    a.vol(rr(-178, -142, 356, 34, 14), 'trim', edge=7)
    a.flat(tank, '#FFE4E8', 0.8)
    within(
        a,
        tank,
        lambda: (
            a.clay('M-170 -214Q-90 -226 0 -214T170 -214V-110H-170Z', RUBY, soft=12),
            [bead(a, x, y, 8, 7.6, RUBY) for x, y in scatter(0, -160, 146, 30, 22, 4)],
            [citrus(a, x, y, 24, 'orange', 0.86, 0, x) for x, y in ((-104, -192), (12, -184), (112, -196))],
            [leaf(a, x, -206, 34, 7, t, FIR, False, False) for x in (-44, 66) for t in (-30, -80, -140)],
        ),
    )
    glass(a, tank, 9, 0.04)
    a.shine('M-146 -226V-158', 10, 0.8)
    drift(a, 166, -250, 30)
    holly(a, 0, -268, 1.3)
    for x in (-112, 0, 112):
        a.vol(rr(x - 16, -120, 32, 22, 8), GOLD, edge=5)
        a.vol(rr(x - 7, -102, 14, 16, 5), GOLD, edge=3)
        a.ball(x, -128, 9, RED)


GOBLET = 'M-36 -76H36Q36 -34 10 -28H-10Q-36 -34 -36 -76Z'
D.update(
    {
        'punch-bar': drawn(punch_bar, 760, 900),
        'punch-glass': drawn(
            lambda a: (
                a.drop(2, -2, 32, 8, 0.34, 4),
                a.vol(el(0, -5, 27, 7), ('#FFFFFF', '#DDF0FA', '#94C0DC'), edge=3),
                a.pipe('M0 -8V-30', ('#FFFFFF', '#DDF0FA', '#94C0DC'), 8),
                a.flat(GOBLET, '#EAF8FF', 0.6),
            )
        ),
        'punch-glass-filling': drawn(
            lambda a: (
                a.clay('M-33 -68H33Q31 -36 9 -32H-9Q-31 -36 -33 -68Z', 'fill', soft=7, rim=0.05),
                a.clay(el(0, -68, 33, 7), RUBY, soft=3),
            )
        ),
        'punch-glass-front': drawn(lambda a: (glass(a, GOBLET, 6, 0.04), a.shine('M-29 -66Q-28 -46 -18 -38', 4.6, 0.8))),
        'punch-top': drawn(
            lambda a: (
                citrus(a, 26, -82, 21, 'orange', 1, 0, 12),
                [bead(a, x, y, 7, 6.6, RUBY) for x, y in ((-18, -72), (-4, -76), (8, -71))],
                [leaf(a, -12, -74, 34, 7, t, FIR, False, False) for t in (-120, -90, -62)],
            )
        ),
    }
)


# What the player taps


def parcel_box(w, fill, c, band='trim'):
    """An open gift box."""

    def draw(a):
        ground(a, w)
        f, d = w * 0.42, w * 0.3
        a.vol(rr(-w / 2 + 4, -f - d, w - 8, d + f - 4, 9), c, edge=6)
        a.hole(rr(-w / 2 + 12, -f - d + 8, w - 24, d + 10, 8), (ramp(c)[1], ramp(c)[2], ramp(c)[2]), edge=8)
        fill(a, 0, -f - d * 0.34, w * 0.36, d * 0.38)
        q = rr(-w / 2, -f, w, f, 10)
        a.cast(q, 0, -2, 3, 0.3)
        a.vol(
            q,
            c,
            edge=8,
            flat=0.55,
            inner=lambda a: [
                a.flat(el(x, y, 3.4), '#FFFFFF', 0.75)
                for x, y in (
                    (-w * 0.36, -f * 0.7),
                    (-w * 0.24, -f * 0.3),
                    (w * 0.24, -f * 0.7),
                    (w * 0.36, -f * 0.3),
                    (-w * 0.4, -f * 0.18),
                    (w * 0.42, -f * 0.9),
                )
            ],
        )
        a.vol(rr(-9, -f, 18, f, 3), band, edge=4)
        a.clay(
            f'M0 {n(-f)}C{n(-w * 0.2)} {n(-f - 24)} {n(-w * 0.28)} {n(-f + 14)} 0 {n(-f + 6)}C{n(w * 0.28)} {n(-f + 14)} {n(w * 0.2)} {n(-f - 24)} 0 {n(-f)}Z',
            band,
            soft=5,
        )
        a.ball(0, -f + 2, 7, band)

    return drawn(draw, 520, 460)


FIVE = [(-0.6, -0.5, -12), (0.6, -0.5, 12), (0, -0.2, 2), (-0.5, 0.5, 8), (0.5, 0.5, -10)]
D.update(
    {
        'supply-roast-potatoes': filled(
            crate, 158, lambda a, x, y, rx, ry: [roast(a, x + u * rx, y + v * ry, 22, 17, t, seed=i) for i, (u, v, t) in enumerate(FIVE)]
        ),
        'supply-sprouts': filled(
            basket,
            158,
            lambda a, x, y, rx, ry: [
                (
                    a.clay(el(x + u * rx, y + v * ry - 6, 19, 17), SPROUT, soft=6),
                    a.line(f'M{n(x + u * rx - 12)} {n(y + v * ry - 2)}q4 -16 16 -17', '#F4FFD0', 2.4, 0.8),
                )
                for u, v, _ in FIVE
            ],
        ),
        'supply-cranberries': filled(
            bowl,
            150,
            lambda a, x, y, rx, ry: (
                liquid(a, x, y, rx, ry, RUBY, swirl=False),
                [bead(a, u, v, 9, 8.6, RUBY) for u, v in scatter(x, y - 2, rx * 0.72, ry * 0.6, 17, 3)],
                holly(a, x + 4, y - 8, 0.8),
            ),
            c=('#FFFFFF', '#F2F8FF', '#A8BCDC'),
        ),
        'supply-house-snow': filled(
            bowl,
            140,
            lambda a, x, y, rx, ry: (swirl(a, x, y + 10, 44, SNOW, 2), a.pipe(f'M{n(x + 20)} {n(y)}L{n(x + 52)} {n(y - 54)}', 'wood', 9)),
            c=MINTY,
        ),
        'supply-gumdrops': drawn(
            lambda a: jar(
                a,
                150,
                lambda a, x, y, rx, h: [
                    a.clay(
                        f'M{n(u - 10)} {n(v + 6)}Q{n(u - 9)} {n(v - 11)} {n(u)} {n(v - 11)}T{n(u + 10)} {n(v + 6)}Q{n(u)} {n(v + 11)} {n(u - 10)} {n(v + 6)}Z',
                        SWEETS[i % 5],
                        soft=4,
                        light=0.8,
                    )
                    for i, (u, v) in enumerate(scatter(x, y + h * 0.56, rx * 0.88, h * 0.48, 26, 5))
                ],
            ),
            520,
            460,
        ),
        'supply-candy-canes': drawn(
            lambda a: (
                [cane(a, x, -40, h, 12, 12, t) for x, h, t in ((-34, 74, -18), (-10, 92, -6), (12, 84, 8), (26, 70, 22))],
                a.vol(rr(-46, -76, 92, 76, 16), RED, edge=8, flat=0.5),
                a.vol(rr(-50, -82, 100, 20, 9), 'trim', edge=5),
                a.group('translate(0 -32)'),
                a.clay(star(17), SNOW, soft=3),
                a.end(),
            ),
            520,
            460,
        ),
        **{
            f'supply-{name}': parcel_box(138, piled(PIECES[name], 0.52, FIVE), c)
            for name, c in (
                ('ginger-man', FIR),
                ('tree-cookie', RED),
                ('star-snap', SWEETS[3]),
                ('sock-cookie', FIR),
                ('flake-cookie', RED),
            )
        },
    }
)


def fir_tree(a):
    a.drop(3, 4, 62, 12, 0.36, 6)
    a.vol(rr(-13, -34, 26, 30, 6), 'wood', edge=5)
    a.vol(poly([(-34, -26), (34, -26), (27, 4), (-27, 4)], 8), RED, edge=6)
    for y, w, h in ((-34, 84, 92), (-88, 68, 82), (-138, 50, 72)):
        d = blob(
            [
                (0, y - h),
                (w * 0.42, y - h * 0.5),
                (w, y - 6),
                (w * 0.62, y + 6),
                (w * 0.3, y - 3),
                (0, y + 9),
                (-w * 0.3, y - 3),
                (-w * 0.62, y + 6),
                (-w, y - 6),
                (-w * 0.42, y - h * 0.5),
            ]
        )
        a.cast(d, 1, 5, 4, 0.35)
        a.clay(d, FIR, soft=12, light=0.7)
    for i, (x, y) in enumerate(((-46, -50), (-14, -44), (22, -52), (52, -46), (-30, -104), (4, -98), (34, -106), (-14, -152), (18, -156))):
        bead(a, x, y, 8.4, 8.4, SWEETS[i % 5])
    a.group('translate(0 -212)')
    a.clay(star(20), GOLD, soft=4)
    a.end()


def gifts(a):
    for x, y, w, h, c, band in (
        (-52, -4, 84, 74, SWEETS[3], SNOW),
        (46, -2, 96, 58, FIR, GOLD),
        (2, 8, 78, 46, RED, SNOW),
        (40, -58, 62, 44, SWEETS[4], SNOW),
    ):
        a.drop(x + 2, y, w * 0.5, 9, 0.34, 5)
        a.vol(rr(x - w / 2, y - h, w, h, 8), c, edge=7, flat=0.55)
        a.vol(rr(x - 7, y - h, 14, h, 3), band, edge=3)
        a.vol(rr(x - w / 2 - 3, y - h - 4, w + 6, 17, 6), c, edge=5)
        a.vol(rr(x - 7, y - h - 4, 14, 17, 3), band, edge=2)
        a.clay(
            f'M{x} {y - h - 2}C{x - 26} {y - h - 30} {x - 34} {y - h + 4} {x} {y - h}C{x + 34} {y - h + 4} {x + 26} {y - h - 30} {x} {y - h - 2}Z',
            band,
            soft=4,
        )
        a.ball(x, y - h - 3, 6, band)


D['fir-tree'] = drawn(fir_tree, 560, 700)
D['gifts'] = drawn(gifts)

if __name__ == '__main__':
    save_restaurant('701-gingerbread-house', D, sys.argv[1:])
