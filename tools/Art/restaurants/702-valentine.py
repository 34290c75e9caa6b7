"""The sweetheart café: bouquets with presents, heart cakes, sundaes, strawberry milkshake."""

import math
import sys

from clay.food import move, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import drawn, filled
from food.shapes import cherry, hsh, leaf, pour, scatter, scoop, strawberry, swirl
from food.sweetshop import BLUE, CHOCO, GOLD, LILAC, MINTY, PINK, ROSE, SILVER, WHITE, bumpy, enamel, heart_of, lace_plate, oval, smooth
from food.ware import basket, bowl, crate, liquid, whisk, within
from kitchen.parts import glass

RED = ('#FF9AA0', '#E8304E', '#8E1030')
TULIP = ('#FFD0B8', '#FF7A5C', '#C23A34')
LILY = ('#FFFFFF', '#FFE6F0', '#E2A8C4')
LEAVES = ('#BCEC8A', '#5CB04E', '#2A7040')
SPONGE = ('#FFE2AE', '#EFB465', '#AE7030')
VELVET = ('#F88A8A', '#C8303E', '#78101E')
COFFEE = ('#FBE4C0', '#DCAC74', '#A06E40')
BERRY_ICE = ('#FFE0E8', '#FFA0B8', '#DE5C84')
PAPER = ('#FFFFFF', '#FFF0F2', '#DDB8C8')
FUDGE = ('#9A5A40', '#4A2018', '#220A0C')
SATIN = ('#A6F6E0', '#1CBCA4', '#0A6A6A')
ENVELOPE = ('#E6D8FF', '#AE8CF2', '#6A46B4')
D = {}


# Flowers


def rose(a, x, y, r, c=RED):
    a.cast(el(x, y, r), 1, 3, 3, 0.3)
    a.clay(bumpy(oval(x, y, r), r * 0.13, r * 0.95), c, soft=r * 0.4)
    for q, t in ((0.7, 20), (0.5, 150), (0.32, 280)):
        u = math.radians(t)
        a.line(
            f'M{n(x + math.cos(u) * r * q)} {n(y + math.sin(u) * r * q)}A{n(r * q)} {n(r * q)} 0 1 1 {n(x + math.cos(u + 4.2) * r * q)} {n(y + math.sin(u + 4.2) * r * q)}',
            c[2],
            r * 0.11,
            0.6,
        )
        a.line(
            f'M{n(x + math.cos(u) * r * q - 1)} {n(y + math.sin(u) * r * q - 1.6)}A{n(r * q)} {n(r * q)} 0 1 1 {n(x + math.cos(u + 3) * r * q)} {n(y + math.sin(u + 3) * r * q)}',
            c[0],
            r * 0.08,
            0.8,
        )


def tulip(a, x, y, r, turn=0, c=TULIP):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({n2(r / 24)})')
    a.cast(el(0, 2, 21, 24), 1, 3, 3, 0.3)
    for s in (-1, 1):
        a.clay(f'M0 26C{s * 22} 26 {s * 28} 0 {s * 20} -26C{s * 10} -18 {s * 2} -6 0 26Z', c, soft=6)
    a.clay('M0 27C-18 18 -15 -14 0 -28C15 -14 18 18 0 27Z', c, soft=7)
    a.gloss(-5, -8, 3, 9, 10, 0.8)
    a.end()


def lily(a, x, y, r, turn=0):
    a.group(f'translate({n(x)} {n(y)}) rotate({turn}) scale({n2(r / 26)})')
    for i in range(6):
        a.group(f'rotate({i * 60})')
        a.clay('M0 0C-13 -12 -10 -26 0 -34C10 -26 13 -12 0 0Z', LILY, soft=5)
        a.line('M0 -5V-24', ROSE[0], 3, 0.9)
        a.end()
    for i in range(5):
        t = math.radians(i * 72)
        a.line(f'M0 0L{n(math.cos(t) * 12)} {n(math.sin(t) * 12)}', LEAVES[1], 2.2)
        a.ball(math.cos(t) * 12, math.sin(t) * 12, 3, COFFEE)
    a.end()


SPOTS = ((-40, -66, -20), (40, -66, 20), (0, -92, 0), (-22, -40, -8), (22, -40, 8), (0, -62, 0))
FLOWERS = {
    'tulip': lambda a, x, y, t, r=25: tulip(a, x, y, r, t),
    'lily': lambda a, x, y, t, r=27: lily(a, x, y, r, t * 2),
    'rose': lambda a, x, y, t, r=25: rose(a, x, y, r),
}


def bouquet(a, flower):
    a.drop(2, 54, 26, 7, 0.3, 4)
    back = poly([(-76, -62), (-44, -98), (0, -112), (44, -98), (76, -62), (10, 50), (-10, 50)], 9)
    a.cast(back, 2, 5, 4, 0.28)
    a.clay(back, PAPER, soft=9)
    for x, y, t in SPOTS:
        leaf(a, x * 0.7, y + 20, 44, 18, -90 + t * 2.4, LEAVES)
    for x, y, t in SPOTS:
        flower(a, x, y, t)
    front = blob([(-66, -36), (-30, -16), (0, -8), (30, -16), (66, -36), (34, 18), (13, 52), (-13, 52), (-34, 18)])
    a.cast(front, 0, -2, 3, 0.24)
    a.clay(
        front,
        PAPER,
        soft=9,
        inside=lambda: [
            a.clay(smooth(heart_of(x, y, 13)), ROSE, soft=2, rim=0) for x, y in ((-36, -8), (36, -8), (-14, 14), (14, 14), (0, 34))
        ],
    )


def ribbon(a, y=3, k=1.3):
    """So large that it shows behind any present."""
    a.group(f'translate(0 {y}) scale({k})')
    for s in (-1, 1):
        tail = f'M0 0C{s * 8} 12 {s * 16} 20 {s * 30} 30L{s * 17} 33L{s * 12} 43C{s * 3} 30 0 18 0 0Z'
        a.cast(tail, 1, 3, 3, 0.32)
        a.clay(tail, SATIN, soft=5)
    for s in (-1, 1):
        loop = f'M0 0C{s * 12} -30 {s * 46} -34 {s * 48} -14C{s * 54} 12 {s * 24} 22 0 0Z'
        a.cast(loop, 1, 4, 3, 0.32)
        a.clay(loop, SATIN, soft=8)
        a.clay(
            f'M{s * 12} -3C{s * 20} -17 {s * 36} -19 {s * 38} -10C{s * 38} 1 {s * 24} 5 {s * 12} -3Z',
            (SATIN[1], SATIN[2], SATIN[2]),
            soft=4,
        )
    a.vol(rr(-11, -12, 22, 23, 8), SATIN, edge=5)
    a.end()


def veil(a):
    for i, (x, y) in enumerate(
        (
            (-66, -58),
            (-56, -86),
            (-22, -108),
            (22, -108),
            (56, -86),
            (66, -58),
            (-46, -44),
            (46, -44),
            (0, -118),
            (-38, -104),
            (38, -104),
            (0, -36),
        )
    ):
        a.line(f'M{x} {y}L{x * 0.5} {y + 24}', LEAVES[1], 2, 0.8)
        [a.ball(x + u, y + v, 5.4, BLUE) for u, v in ((0, 0), (-7, 6), (7, 5), (1, -8))]


def chocolates(a):
    x, y = -38, 26
    d = smooth(heart_of(x, y, 62))
    a.cast(d, 2, 5, 3, 0.36)
    a.clay(d, RED, soft=7)
    a.clay(smooth(heart_of(x, y - 1, 48)), GOLD, soft=4)
    for u, v, c in ((-12, -7, CHOCO), (11, -7, PINK), (0, 7, CHOCO)):
        a.ball(x + u, y + v, 8.5, c)
        a.line(f'M{x + u - 4} {y + v}q4 -5 8 0', '#FFF4E4', 2)


def teddy(a):
    a.group('translate(42 16) scale(.62)')
    c = ('#F2CDA0', '#C88E56', '#85542E')
    for s in (-1, 1):
        a.clay(el(s * 27, -48, 13), c, soft=5)
        a.clay(el(s * 25, 36, 15, 12), c, soft=5)
        a.clay(el(s * 34, 6, 11, 16), c, soft=5)
    a.clay(el(0, 14, 32, 31), c, soft=9)
    a.cast(el(0, -28, 34, 30), 1, 4, 3, 0.25)
    a.clay(el(0, -28, 34, 30), c, soft=10)
    a.clay(el(0, -18, 15, 11), CREAM_(), soft=4)
    for s in (-1, 1):
        a.flat(el(s * 13, -34, 4, 4.8), '#3A2020')
    a.flat(el(0, -22, 5, 3.6), '#3A2020')
    a.clay(smooth(heart_of(0, 18, 38)), RED, soft=6)
    a.end()


def CREAM_():
    return ('#FFF8EA', '#F6E2C4', '#C9A578')


def card(a):
    a.group('translate(44 2) rotate(13) scale(1.25)')
    d = rr(-30, -24, 60, 46, 5)
    a.cast(d, 2, 5, 3, 0.34)
    a.vol(d, ENVELOPE, edge=4)
    a.line('M-27 -20L0 4L27 -20', ENVELOPE[2], 3)
    a.clay(smooth(heart_of(0, 2, 24)), RED, soft=4)
    a.end()


D.update({name: drawn(lambda a: bouquet(a, flower)) for name, flower in FLOWERS.items()})
D.update(
    {
        'ribbon': drawn(ribbon),
        'chocolates': drawn(chocolates),
        'teddy': drawn(teddy),
        'love-letter': drawn(card),
        'blue-sprays': drawn(veil),
    }
)


# Heart cake


def heart_cake(a, c, side=None, h=26):
    top = [(x, y * 0.62 - 12) for x, y in heart_of(0, 0, 168)]
    a.flat(smooth(move(top, 3, h + 7)), SHADE, 0.34, 6)
    for i in range(h, 0, -2):
        a.flat(smooth(move(top, 0, i)), (side or c)[1] if i > h * 0.35 else (side or c)[1])
    a.clay(smooth(move(top, 0, h)), (side or c), soft=8, light=0.2)
    a.flat(smooth(move(top, 0, 2)), (side or c)[2], 0.5, 2)
    a.clay(smooth(top), c, soft=10)
    a.gloss(-38, -32, 20, 7, -14, 0.7)


def rosettes(a):
    [
        swirl(a, x, y, 15, WHITE, 2, 0.5, True, 5)
        for x, y in ((-60, -18), (-50, -42), (-24, -50), (0, -36), (24, -50), (50, -42), (60, -18), (-36, 4), (36, 4), (0, 24))
    ]


D.update(
    {
        'heart-cake': drawn(lambda a: heart_cake(a, VELVET)),
        'heart-cake-raw': drawn(lambda a: heart_cake(a, PINK, h=14)),
        'cream-hearts': drawn(rosettes),
        'strawberries': drawn(lambda a: [strawberry(a, x, y, 15, t) for x, y, t in ((-24, -26, -20), (24, -26, 20), (0, -6, 0))]),
    }
)


# Sundaes in tall glasses


def tall_glass(a, c):
    a.drop(2, 52, 38, 8, 0.32, 4)
    a.vol(el(0, 50, 34, 9), SILVER, edge=4)
    a.vol(rr(-6, 32, 12, 18, 4), SILVER, edge=3)
    d = 'M-48 -42H48C46 0 26 30 10 36H-10C-26 30 -46 0 -48 -42Z'
    a.flat(d, '#FFF4F8', 0.95)
    within(
        a,
        d,
        lambda: (
            a.flat(rr(-60, -42, 120, 90, 0), c[1]),
            a.flat(rr(-60, -18, 120, 15, 0), '#FFFFFF', 0.95),
            a.flat(rr(-60, 8, 120, 12, 0), c[2], 0.8),
        ),
    )
    glass(a, d, 6, 0.05, highlight=['M-38 -34C-36 -8 -28 8 -20 18L-14 14C-22 0 -28 -14 -28 -34Z'])
    a.line('M-48 -42Q0 -30 48 -42', '#FFFFFF', 4, 0.9)


def sundae(c, bits):
    return drawn(
        lambda a: (
            tall_glass(a, c),
            scoop(a, -20, -56, 28, c, bits),
            scoop(a, 21, -56, 28, ('#FFFFFF', '#FFF2DC', '#DDBE98'), None),
            scoop(a, 0, -78, 27, c, bits),
        )
    )


def sauce(a):
    """It runs from the uppermost scoop down the glass."""
    pour(
        a,
        [
            (-27, -84),
            (-17, -104),
            (2, -111),
            (20, -103),
            (29, -84),
            (37, -62),
            (42, -36),
            (40, -6),
            (32, 4),
            (24, -6),
            (24, -40),
            (17, -62),
            (9, -64),
            (6, -46),
            (-2, -38),
            (-9, -48),
            (-11, -64),
            (-18, -60),
            (-22, -36),
            (-23, 10),
            (-32, 20),
            (-40, 10),
            (-42, -36),
            (-36, -62),
        ],
        FUDGE,
        soft=6,
    )
    [a.gloss(x, y, 3, 8, 0, 0.7) for x, y in ((-34, -6), (32, -20))]


def wafer(a):
    a.group('translate(38 -104) rotate(24)')
    d = smooth(heart_of(0, 0, 50))
    a.cast(d, 1, 4, 3, 0.3)
    a.clay(d, SPONGE, soft=6, inside=lambda: [a.line(f'M{x} -30l26 60M{x + 26} -30l-26 60', SPONGE[2], 2, 0.5) for x in range(-50, 40, 13)])
    a.end()


D.update(
    {
        'strawberry-sundae': sundae(BERRY_ICE, '#D9204A'),
        'coffee-sundae': sundae(COFFEE, '#5A3020'),
        'hot-sauce': drawn(sauce),
        'heart-wafer': drawn(wafer),
        'sweet-cherry': drawn(lambda a: cherry(a, -6, -112, 21)),
    }
)


# Milkshake

GLASS = 'M-40 -128H40L30 -6Q29 0 20 0H-20Q-29 0 -30 -6Z'
D['shake-glass'] = drawn(
    lambda a: (
        a.drop(2, -1, 36, 8, 0.32, 4),
        a.flat(GLASS, '#FFF0F6', 0.7),
        glass(a, GLASS, 6, 0.12),
        a.line('M-40 -128Q0 -118 40 -128', '#FFFFFF', 4, 0.9),
    )
)
D['shake-glass-filling'] = drawn(lambda a: a.clay('M-37 -122H37L28 -6Q27 -3 20 -3H-20Q-27 -3 -28 -6Z', 'fill', soft=8))
D['shake-glass-front'] = drawn(lambda a: (a.clay(smooth(heart_of(0, -58, 32)), WHITE, soft=4), a.shine('M-30 -110L-24 -30', 5, 0.7)))
D['shake-top'] = drawn(
    lambda a: (
        a.line('M16 -116L32 -196', ROSE[1], 9),
        a.line('M16 -116L32 -196', '#FFFFFF', 3, 0.8),
        swirl(a, 0, -122, 37, WHITE, 3, 0.56, True, 5),
        strawberry(a, -12, -154, 13, -14),
    )
)


# Machines


def oven(a):
    a.drop(3, 116, 90, 13, 0.4, 7)
    enamel(a, rr(-92, -96, 184, 214, 34), PINK, 12, flat=0.6)
    a.vol(rr(-96, 100, 192, 18, 8), 'trim', edge=5)
    d = smooth(heart_of(0, -2, 150))
    a.vol(smooth(heart_of(0, -3, 170)), 'trim', edge=6)
    a.hole(d, ('#B0708C', '#7C3A5C', '#42183A'), edge=10)
    [a.ball(x, 84, 8, c) for x, c in ((-26, WHITE), (0, RED), (26, WHITE))]


def pane(a):
    d = smooth(heart_of(0, -2, 150))
    a.flat(d, '#FFC080', 0.22)
    a.vol(smooth(heart_of(0, -3, 162)) + smooth(heart_of(0, -1, 128)), RED, edge=5, rule='evenodd')
    a.line('M-40 -20L-18 -44M-34 -2L4 -42', '#FFF6DC', 6, 0.5)


D.update(
    {
        'heart-oven': drawn(oven, 460, 560),
        'oven-glow': drawn(lambda a: a.flat(smooth(heart_of(0, -2, 146)), '#FF9A34', 0.6, 8)),
        'oven-pane': drawn(pane),
    }
)


def bucket(flower, c):
    """Cut flowers in water, for a whole bouquet."""

    def draw(a):
        a.drop(3, -3, 76, 14, 0.38, 7)
        hsh(str(c))
        for x, y, t in ((-58, -146, -24), (58, -146, 24), (-30, -176, -12), (30, -176, 12), (0, -196, 0)):
            a.line(f'M{x} {y}L{x * 0.4} -80', LEAVES[1], 6)
            leaf(a, x * 0.7, y + 46, 40, 15, -90 + t * 2, LEAVES)
        for x, y, t in (
            (-30, -176, -12),
            (30, -176, 12),
            (0, -196, 0),
            (-60, -144, -24),
            (60, -144, 24),
            (-30, -132, -8),
            (30, -132, 8),
            (0, -152, 0),
        ):
            flower(a, x, y, t, 26)
        a.vol(
            tub(0, -106, 82, 62, 96, 25, 14),
            c,
            edge=10,
            flat=0.6,
            inner=lambda a: [a.clay(smooth(heart_of(x, -58 - abs(x) * 0.05, 22)), WHITE, soft=3) for x in (-48, 0, 48)],
        )
        a.vol(ring(0, -106, 83, 25, 7, 5), 'trim', edge=4, rule='evenodd')
        within(a, rr(-100, -140, 200, 34, 0), lambda: None)

    return drawn(draw, 460, 560)


for name, c in (('tulip', MINTY), ('lily', LILAC), ('rose', BLUE)):
    D[f'supply-{name}'] = bucket(FLOWERS[name], c)


def scissors(a):
    [a.pipe(el(s * 11, 18, 10, 12), RED, 6) for s in (-1, 1)]
    [a.vol(poly([(s * 7, 8), (s * -5, -42), (s * -1, -44), (s * 4, 4)], 2), SILVER, edge=2) for s in (-1, 1)]
    a.ball(0, 4, 4, GOLD)


def sundae_machine(c, ice):
    def draw(a):
        a.drop(3, -2, 90, 14, 0.4, 7)
        enamel(a, rr(-88, -40, 176, 40, 14), 'paint', 7)
        a.vol(rr(-92, -52, 184, 18, 8), 'trim', edge=5)
        a.vol(rr(-80, -196, 36, 150, 14), c, edge=8)
        a.vol(rr(44, -196, 36, 150, 14), c, edge=8)
        a.hole(rr(-46, -150, 92, 98, 10), (WHITE[0], '#F6E2F2', '#CFA6CC'), edge=8, opacity=0.5)
        enamel(a, rr(-90, -238, 180, 92, 28), c, 11, flat=0.6)
        a.vol(poly([(-18, -148), (18, -148), (9, -124), (-9, -124)], 4), SILVER, edge=4)
        a.clay(smooth(heart_of(0, -190, 46)), WHITE, soft=6)
        scoop(a, -22, -250, 25, ice, None)
        scoop(a, 22, -250, 25, ice, None)
        scoop(a, 0, -272, 26, ice, None)
        cherry(a, 0, -300, 12, stem=False)

    return drawn(draw, 460, 640)


D.update(
    {
        'scissors': drawn(scissors),
        'supply-strawberry-sundae': sundae_machine(PINK, BERRY_ICE),
        'supply-coffee-sundae': sundae_machine(('#F6E0C8', '#DDAE80', '#9A6840'), COFFEE),
        'ice-string-strawberry': drawn(lambda a: a.clay(rr(-9, -122, 18, 66, 9), BERRY_ICE, soft=4)),
        'ice-string-coffee': drawn(lambda a: a.clay(rr(-9, -122, 18, 66, 9), COFFEE, soft=4)),
    }
)


def shake_bar(a):
    a.drop(4, -4, 196, 20, 0.4, 9)
    a.vol(rr(-196, -62, 392, 60, 20), 'paint', edge=9)
    a.vol(rr(-202, -78, 404, 26, 11), 'trim', edge=6)
    [a.flat(rr(x, -72, 24, 10, 5), '#6A4A68', 0.5) for x in range(-176, 180, 44)]
    for x in (-186, 150):
        a.vol(rr(x, -300, 36, 230, 14), PINK, edge=7)
    a.hole(rr(-148, -290, 296, 216, 12), (WHITE[0], '#FCE2EC', '#DCA6C0'), edge=12, opacity=0.5)
    enamel(a, rr(-198, -400, 396, 118, 34), RED, 13, flat=0.6)
    for x in (-108, 0, 108):
        a.vol(rr(x - 20, -292, 40, 20, 8), 'trim', edge=5)
        a.vol(poly([(x - 13, -274), (x + 13, -274), (x + 7, -256), (x - 7, -256)], 4), SILVER, edge=4)
        a.clay(smooth(heart_of(x, -342, 44)), WHITE, soft=6)
    d = 'M-74 -404V-460C-74 -520 74 -520 74 -460V-404Z'
    a.flat(d, '#F8FCFF', 0.9)
    within(
        a,
        d,
        lambda: (
            a.clay(rr(-90, -470, 180, 90, 0), BERRY_ICE, soft=10),
            [strawberry(a, x, y, 16, t) for x, y, t in ((-40, -440, 20), (6, -452, -30), (44, -436, 14), (-12, -420, 50))],
        ),
    )
    glass(a, d, 8, 0.1, highlight=['M-60 -450C-58 -484 -40 -494 -24 -498L-20 -490C-38 -482 -48 -472 -48 -448Z'])
    a.vol(rr(-80, -412, 160, 17, 8), 'trim', edge=5)
    a.ball(0, -512, 12, 'trim')


D['shake-bar'] = drawn(shake_bar, 700, 940)


# Ware


def vase(a):
    a.drop(2, 56, 48, 9, 0.34, 5)
    a.vol(el(0, 50, 54, 17), 'trim', edge=5)
    a.vol(el(0, 44, 50, 14), PINK, edge=5)
    a.vol(el(0, 40, 26, 8), 'trim', edge=3)
    a.hole(el(0, 40, 20, 5), WHITE, edge=3)


def doily(a):
    a.drop(2, 54, 50, 8, 0.3, 5)
    d = bumpy(oval(0, 48, 54, 17, 60), 4, 14)
    a.vol(el(0, 53, 52, 16), 'trim', edge=4)
    a.vol(d, WHITE, edge=4)
    a.line(el(0, 48, 42, 12), ROSE[1], 3, 0.8)


D.update({'vase': drawn(vase), 'doily': drawn(doily), 'cake-plate': lace_plate(184, 108, ROSE)})


# Boxes


def small(draw, k, m=4, dy=0):
    return lambda a, x, y, rx, ry: [
        (a.group(f'translate({n(u)} {n(v)}) rotate({i * 53 % 40 - 20}) scale({k}) translate(0 {dy})'), draw(a), a.end())
        for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.64, ry * 0.7, m, 3))
    ]


def at(draw, x, y):
    return lambda a: (a.group(f'translate({x} {y})'), draw(a), a.end())


def bows(a, x, y, rx, ry):
    [at(lambda a: ribbon(a, 0, k), x + u, y + v)(a) for u, v, k in ((-27, -6, 0.46), (27, -6, 0.46), (0, -4, 0.68))]


D.update(
    {
        'supply-ribbon': filled(bowl, 126, bows, h=0.42),
        'supply-blue-sprays': filled(
            bowl,
            126,
            lambda a, x, y, rx, ry: [
                (
                    a.line(f'M{n(u)} {n(v)}v-20', LEAVES[1], 3),
                    [a.ball(u + p, v - 20 + q, 5, BLUE) for p, q in ((0, 0), (-7, 5), (7, 4), (1, -8))],
                )
                for u, v in scatter(x, y, rx * 0.8, ry * 0.8, 12, 3)
            ],
            h=0.42,
        ),
        'supply-chocolates': filled(crate, 126, small(at(chocolates, 38, -26), 0.68, 3)),
        'supply-teddy': filled(crate, 126, small(at(teddy, -42, -16), 0.86, 3)),
        'supply-love-letter': filled(crate, 126, small(at(card, -44, -2), 0.74, 4)),
        'supply-heart-cake': filled(
            bowl,
            156,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, PINK), a.group(f'translate(8 {n(y + 12)})'), whisk(a, 104), a.end()),
            h=0.42,
        ),
        'supply-cream-hearts': filled(bowl, 146, lambda a, x, y, rx, ry: swirl(a, x, y + 16, 54, WHITE, rise=0.42), h=0.42),
        'supply-strawberries': filled(
            basket,
            150,
            lambda a, x, y, rx, ry: [
                strawberry(a, u, v - 8, 17, i * 47 % 60 - 30) for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.8, 8, 3))
            ],
        ),
        'supply-hot-sauce': filled(bowl, 140, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, CHOCO), h=0.42),
        'supply-heart-wafer': filled(bowl, 140, small(at(wafer, -38, 104), 0.9, 4), h=0.42),
        'supply-sweet-cherry': filled(
            bowl,
            140,
            lambda a, x, y, rx, ry: [
                cherry(a, u, v - 6, 14, stem=i % 2) for i, (u, v) in enumerate(scatter(x, y, rx * 0.8, ry * 0.8, 9, 3))
            ],
            h=0.42,
        ),
    }
)

save_restaurant('702-valentine', D, sys.argv[1:])
