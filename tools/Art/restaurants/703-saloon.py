"""The saloon: cookies, tomahawk steaks with potatoes and corn, cowboy beans, root beer; camp fires, clay ovens, a kettle on its tripod."""

import math
import sys

from clay.food import Food, lerp, ramp, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr
from clay.ramps import SHADE
from food.cookshop import drawn, filled, piled
from food.event_sweets import GOLD, ICING, PINK, blossom, iced, lamp_glow, placed, smoke, star
from food.shapes import bead, capsule, cob, crumbs, cube, grooves, leaf, parsley, round_, scatter, specks, wave
from food.station import lock
from food.ware import basket, board, bowl, crate, embed, ground, liquid
from kitchen.parts import glass

ADOBE = ('#FFCBA0', '#E08A58', '#94462E')
SAND = ('#FFF0CC', '#F2CF94', '#BC8A50')
STONE = ('#DCD6E8', '#A59CBC', '#625880')
IRON = ('#857A9C', '#4C4362', '#241E34')
PINE = ('#F6CC92', '#CC8E50', '#7E4A26')
CASK = ('#E2A468', '#A8642E', '#5E3016')
ENAMEL = ('#A8DCFF', '#3E8CD6', '#1E4C96')
RED = ('#FF9A82', '#E23C34', '#94182C')
STAR = ('#FFF6B4', '#FFCE38', '#CE8410')
CHOC = ('#B67A56', '#74402C', '#3E1E1A')
CACTUS = ('#BEF08C', '#54B44E', '#1E6E48')
BEANS = ('#F0966A', '#B4442C', '#681C1E')
FOAM = ('#FFFFFE', '#FFF6E2', '#DCC29C')
D = {}


# Cookies


def badge(a):
    """A sheriff's star."""
    iced(a, star(44), STAR, details=lambda: a.line(star(28), STAR[2], 3, 0.7, 0.6))
    for i in range(5):
        t = math.radians(i * 72 - 90)
        bead(a, math.cos(t) * 46, math.sin(t) * 46 * 0.9, 7.5, 7, STAR)
    a.clay(el(0, 1, 13, 11.6), RED, soft=4)
    a.gloss(-17, -14, 9, 4, -34, 0.85)


def horseshoe(a):
    arc = lambda r, s: [(math.cos(math.radians(t)) * r, math.sin(math.radians(t)) * r * 0.98) for t in range(-50, 231, 20)][::s]
    d = blob(arc(43, 1) + [(-25, -42), (-16, -33)] + arc(20, -1) + [(16, -33), (25, -42)])
    iced(a, d, CHOC)
    for t in range(-34, 215, 35):
        u = math.radians(t)
        bead(a, math.cos(u) * 31, math.sin(u) * 30, 4.6, 4.2, ICING, highlight=0)
    a.shine('M-38 -8Q-36 -26 -28 -34', 4, 0.7)


SAGUARO = 'M-12 40V10H-22Q-38 10 -38 -6V-18Q-38 -28 -29 -28Q-20 -28 -20 -18V-10H-12V-32Q-12 -48 0 -48Q12 -48 12 -32V-2H20V-12Q20 -22 29 -22Q38 -22 38 -12V2Q38 18 22 18H12V40Q0 47 -12 40Z'


def saguaro(a):
    iced(a, SAGUARO, CACTUS, details=lambda: [a.line(f'M{x} -44V44', '#FFFFFF', 2.4, 0.45, 0.5) for x in (-5, 5)])
    for x, y in ((0, -28), (0, -6), (0, 16), (-29, -14), (29, -8), (-20, 2), (22, 8)):
        a.line(f'M{x - 4} {y - 3}L{x} {y}L{x + 4} {y - 3}', '#FFFFFF', 2.4, 0.9)
    blossom(a, 1, -47, 14, PINK, 0.85)
    blossom(a, 30, -23, 9, PINK, 0.85)


D.update(
    {
        'star-cookie': placed(badge, -46, -26, -10, 0.98),
        'horseshoe-cookie': placed(horseshoe, 46, -26, 12, 0.98),
        'cactus-cookie': placed(saguaro, 0, 4, 0, 0.98),
        **{
            f'{name}-portion': placed(draw, 0, 0)
            for name, draw in (('star-cookie', badge), ('horseshoe-cookie', horseshoe), ('cactus-cookie', saguaro))
        },
    }
)


# Steaks with their sides

CUT = [(-66, -2), (-60, -32), (-30, -50), (8, -52), (44, -40), (64, -12), (56, 18), (24, 34), (-18, 36), (-52, 24)]


def tomahawk(raw=False):
    def draw(a):
        capsule(a, -26, -30, -78, -92, 20, 'bone', 5, 15)
        bead(a, -84, -95, 11, 9, 'bone', 40)
        bead(a, -75, -104, 10, 9, 'bone', 40)
        fat, meat = ('raw-fat', 'red-meat') if raw else ('fat', 'sear')
        a.slab(CUT, 17, fat, ('#FF9C92', '#DB4A52', '#9E2440') if raw else 'crust', soft=7, light=0.8)

        def marks():
            if raw:
                [
                    a.line(d, '#FFD9CE', 4.6, 0.85, 0.6)
                    for d in (
                        'M-46 -22q14 -10 26 -2t24 -6',
                        'M-42 6q16 8 30 -2t22 8',
                        'M-8 24q14 -8 28 0',
                        'M14 -36q14 4 20 16t12 6',
                        'M18 -6q14 2 20 14',
                    )
                ]
            else:
                a.flat(el(-20, -24, 42, 15), '#F5AA68', 0.55, 10)
                grooves(a, -2, -8, 0, 60, 6, 34, width=8.5, step=24)

        a.clay(blob(lerp(CUT, -2, -9, 0.86)), meat, soft=12, inside=marks, light=0.5, shade=0.6, rim=0.05)
        a.clay(blob([(2, -30), (18, -32), (24, -22), (14, -14), (2, -18)]), fat, soft=4)
        a.gloss(-38, -22, 14, 5, -30, 0.65)
        a.gloss(40, -18, 9, 3.4, 44, 0.5)
        if not raw:
            [leaf(a, 8, -2, 34, 5, t, 'herb', False) for t in (-160, -146, -174)]

    return drawn(draw)


SKIN = ('#F2C07A', '#B87036', '#6A3A1E')
FLESH = ('#FFFBD8', '#FFE890', '#DFA83A')


def spud(a, x, y, r=34, turn=0, c=SKIN, seed=3):
    a.group(f'rotate({turn} {x} {y})')
    d = blob(
        [
            (x - r, y + 2),
            (x - r * 0.8, y - r * 0.56),
            (x - r * 0.1, y - r * 0.74),
            (x + r * 0.72, y - r * 0.58),
            (x + r, y),
            (x + r * 0.74, y + r * 0.6),
            (x, y + r * 0.7),
            (x - r * 0.76, y + r * 0.58),
        ]
    )
    a.flat(el(x + 3, y + r * 0.62, r * 0.94, r * 0.3), SHADE, 0.4, 4)
    a.clay(d, c, soft=r * 0.36, inside=lambda: specks(a, x, y, r * 0.85, r * 0.6, 16, ramp(c)[2], 2.2, seed, 0.55))
    a.gloss(x - r * 0.4, y - r * 0.4, r * 0.26, r * 0.1, -24, 0.6)
    a.end()


def split_spud(a, x, y, r):
    """Baked, cut open, with butter."""
    spud(a, x, y, r)
    cut_ = blob(
        [
            (x - r * 0.74, y - r * 0.16),
            (x - r * 0.3, y - r * 0.52),
            (x + r * 0.3, y - r * 0.54),
            (x + r * 0.76, y - r * 0.18),
            (x + r * 0.34, y + r * 0.2),
            (x - r * 0.34, y + r * 0.22),
        ]
    )
    a.clay(cut_, FLESH, soft=r * 0.2, light=0.8, inside=lambda: specks(a, x, y - r * 0.16, r * 0.7, r * 0.3, 12, '#FFFFFF', 3, 5, 0.9))
    cube(a, x, y - r * 0.36, r * 0.48, 'butter', 24, 0.6)
    a.shine(f'M{n(x - r * 0.3)} {n(y - r * 0.12)}q{n(r * 0.3)} {n(r * 0.2)} {n(r * 0.6)} 0', 3.4, 0.7)
    crumbs(a, scatter(x, y - r * 0.14, r * 0.58, r * 0.24, 8, 4), ['herb', 'lime'], 3.6, 8, 2)


def ears(a, x=52, y=-52, l=108, r=25, turn=-62):
    leaf(a, x - 26, y + 32, 76, 17, turn - 34, 'lime')
    leaf(a, x + 2, y + 36, 70, 17, turn + 28, 'herb')
    cob(a, x, y, l, r, turn)


D.update(
    {
        'tomahawk': tomahawk(),
        'tomahawk-raw': tomahawk(True),
        'tomahawk-grill': tomahawk(),
        'ranch-potato': drawn(lambda a: split_spud(a, 44, 16, 38)),
        'ranch-potato-raw': drawn(
            lambda a: [spud(a, x, y, 34, t, ('#FFE2AE', '#DCA660', '#94602E')) for x, y, t in ((-36, -4, -10), (36, -6, 12), (0, 18, 4))]
        ),
        'ranch-potato-grill': drawn(lambda a: [spud(a, x, y, 34, t) for x, y, t in ((-36, -4, -10), (36, -6, 12), (0, 18, 4))]),
        'ranch-potato-portion': drawn(lambda a: split_spud(a, 0, 0, 46)),
        'fire-corn': drawn(ears),
        'fire-corn-raw': drawn(
            lambda a: [
                cob(a, x, y, 92, 19, t, ('#FFFFEC', '#FBF3C0', '#C4B472'), False) for x, y, t in ((-6, -16, -8), (6, 4, 6), (-4, 24, -4))
            ]
        ),
        'fire-corn-grill': drawn(lambda a: [cob(a, x, y, 92, 19, t) for x, y, t in ((-6, -16, -8), (6, 4, 6), (-4, 24, -4))]),
        'fire-corn-portion': drawn(
            lambda a: (leaf(a, -40, 18, 54, 15, 150, 'lime'), leaf(a, -42, 10, 54, 15, -156, 'herb'), cob(a, 0, 0, 96, 23, -14))
        ),
    }
)


# Beans in enamelled bowls


def bean(a, x, y, t, c=BEANS):
    a.flat(el(x + 1, y + 4, 11, 6), SHADE, 0.3, 1.6)
    bead(a, x, y, 11, 7, c, t, 0.85)


def stew(a, x, y, rx, ry, c=BEANS, count=20, seed=4):
    liquid(a, x, y, rx, ry, ('#E8824E', '#A83A22', '#64181C'), swirl=False)
    [bean(a, u, v, i * 53 % 90 - 45, c) for i, (u, v) in enumerate(scatter(x, y + ry * 0.1, rx * 0.78, ry * 0.66, count, seed))]


def beans(a):
    a.group('translate(0 44)')
    bowl(
        a,
        158,
        lambda a, x, y, rx, ry: (stew(a, x, y, rx, ry), [parsley(a, x + u, y + v, 9, u) for u, v in ((-30, 2), (22, -6), (8, 10))]),
        ENAMEL,
        0.44,
    )
    specks(a, 0, -32, 56, 19, 18, '#FFFFFF', 3, 3, 0.75)
    a.end()


D.update(
    {
        'cowboy-beans': drawn(beans),
        'cowboy-beans-raw': drawn(
            lambda a: (
                liquid(a, 0, 0, 84, 27, ('#FFF0D0', '#E8C08A', '#A87A48'), swirl=False),
                [
                    bean(a, x, y, i * 53 % 90 - 45, ('#FFC8A0', '#DC7E5A', '#943A30'))
                    for i, (x, y) in enumerate(scatter(0, 3, 68, 18, 22, 2))
                ],
            )
        ),
        'cowboy-beans-grill': drawn(
            lambda a: (stew(a, 0, 0, 84, 27, count=24), [parsley(a, x, y, 9, x) for x, y in ((-40, 2), (30, -6), (6, 10))])
        ),
        'crisp-bacon': drawn(
            lambda a: (wave(a, 30, -58, 84, 21, 'bacon', turn=-68, amp=6), wave(a, 50, -46, 74, 20, 'bacon', turn=-50, amp=6))
        ),
        'ranch-cheese': drawn(
            lambda a: (
                a.flat(el(-22, -24, 36, 13), SHADE, 0.3, 3),
                crumbs(a, scatter(-22, -30, 34, 13, 34, 5), ['cheese', 'cheese', 'butter'], 6, 17, 4),
                crumbs(a, scatter(-22, -42, 20, 7, 14, 2), ['cheese', 'butter'], 6, 15, 6),
            )
        ),
    }
)


# Ware


def tin_plate(a):
    a.drop(4, 34, 176, 46, 0.34, 8)
    a.vol(el(0, 22, 180, 62), 'trim', edge=8)
    a.vol(el(0, 14, 176, 59), ENAMEL, edge=8, flat=0.6)
    a.hole(el(0, 16, 136, 43), ('#FFFFFF', '#EAF4FF', '#A4C4E6'), edge=6, opacity=0.35)
    [a.flat(el(math.cos(t / 14 * math.pi) * 156, 14 + math.sin(t / 14 * math.pi) * 51, 5, 3.6), '#FFFFFF', 0.8) for t in range(28)]
    a.shine('M-158 0Q-140 -28 -80 -38', 6, 0.7)


def steak_board(a):
    a.drop(3, 38, 92, 24, 0.36, 7)
    a.vol(rr(-96, -34, 192, 76, 36), ('#B97A46', '#7C4526', '#482414'), edge=8)
    a.vol(rr(-96, -42, 192, 74, 35), PINE, edge=8, flat=0.5)
    a.hole(el(0, -5, 76, 27), IRON, edge=7, opacity=0.5)
    a.line(el(0, -5, 70, 23), '#8E84AE', 3, 0.7)
    for s in (-1, 1):
        a.vol(rr(s * 88 - 6, -20, 12, 32, 5), 'trim', edge=3)


def bandana(a):
    cloth = [(-74, 20), (-40, -4), (0, -14), (40, -4), (74, 20), (38, 42), (0, 56), (-38, 42)]
    d = blob(cloth)
    a.flat(d, SHADE, 0.32, 4, ' transform="translate(2 6)"')
    a.clay(d, RED, soft=7, inside=lambda: [a.flat(el(x, y, 4, 2.8), '#FFFFFF', 0.9) for x, y in scatter(0, 22, 66, 26, 26, 3)])
    a.line(blob(lerp(cloth, 0, 21, 0.84)), '#FFFFFF', 2.6, 0.8)


D.update({'tin-plate': drawn(tin_plate, 640, 400), 'steak-board': drawn(steak_board), 'bandana': drawn(bandana)})


# Jars

JAR = rr(-58, -92, 116, 150, 34)


def jar_back(a):
    a.drop(3, 84, 62, 12, 0.36, 6)
    a.vol(rr(-58, 44, 116, 42, 16), PINE, edge=7, flat=0.5)
    a.flat(JAR, '#E8FAFF', 0.5)
    a.line('M-40 50Q0 60 40 50', '#6FAFD6', 4, 0.5, 1)
    a.vol(rr(-50, -116, 100, 30, 12), 'paint', edge=6, flat=0.5)
    a.vol(rr(-56, -94, 112, 12, 6), 'trim', edge=4)
    a.ball(0, -124, 13, 'trim')


def jar_front(a):
    glass(a, JAR, 7, 0.05)
    a.shine('M-44 -62V20', 8, 0.75)
    a.shine('M-44 34v2', 8, 0.75)
    a.shine('M42 -50V-20', 4, 0.5)
    a.vol(rr(-60, 46, 120, 20, 9), 'trim', edge=5)
    a.clay(star(12, y=56), STAR, soft=3)


# Fire places


def pebble(a, x, y, r, seed):
    d = blob(round_(x, y, r, r * 0.74, 0.09, seed, 8))
    a.flat(el(x + 2, y + r * 0.6, r, r * 0.4), SHADE, 0.35, 3)
    a.clay(d, (STONE, ('#E8DCD8', '#B8A4A4', '#6E5A6C'), ('#CCC8E4', '#9690B8', '#585080'))[seed % 3], soft=r * 0.4)
    a.gloss(x - r * 0.3, y - r * 0.34, r * 0.26, r * 0.12, -24, 0.55)


def stones(a, rx, ry, y=0, count=13, size=19, front=True):
    for i in range(count):
        t = 2 * math.pi * i / count - math.pi / 2
        if (math.sin(t) > -0.05) == front:
            pebble(a, math.cos(t) * rx, y + math.sin(t) * ry, size, i)


def logs(a, y=0, k=1):
    for x0, y0, x1, y1 in ((-52, 16, 44, -8), (52, 18, -40, -10), (-30, 26, 34, 24)):
        a.pipe(f'M{n(x0 * k)} {n(y + y0 * k)}L{n(x1 * k)} {n(y + y1 * k)}', ('#A8704A', '#6A3E28', '#361C18'), 17 * k)
        a.flat(el(x0 * k, y + y0 * k, 7 * k, 7 * k), '#E8B27A')
        a.line(el(x0 * k, y + y0 * k, 3.4 * k), '#9A5E36', 1.6)


def camp_fire(a, shut=False):
    a.drop(3, 56, 100, 36, 0.4, 9)
    a.flat(el(0, 30, 78, 42), '#3A2432')
    a.flat(el(0, 34, 64, 30), '#5E3A3C', 0.9, 4)
    stones(a, 80, 44, 26, front=False)
    logs(a, 26)
    stones(a, 80, 44, 26)
    for x in (-80, 80):
        a.pipe(f'M{x} 70V-4', IRON, 10)
        a.ball(x, -8, 8, 'trim')
    if shut:
        l = el(0, 4, 86, 46)
        a.cast(l, 2, 8, 6, 0.45)
        a.vol(l, PINE, edge=9, flat=0.5, inner=lambda a: [a.line(f'M{x} -60V70', '#7E4A26', 2.6, 0.6) for x in (-50, -17, 17, 50)])
        lock(a, 0, -6)


def grate(a):
    a.line(el(0, 9, 84, 45), SHADE, 8, 0.3, 3)
    for j in range(-4, 5):
        x = j * 18
        h = 44 * math.sqrt(max(0, 1 - (x / 84) ** 2))
        a.pipe(f'M{x} {n(4 - h)}V{n(4 + h)}', ('#CFC6E4', '#8E84AE', '#4A3F69'), 6.4)
    a.vol(ring(0, 4, 88, 48, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)


def fire(half, tall):
    """A camp fire's flames, standing on (0, 0)."""
    a = Food()
    a.flat(el(0, -10, half + 20, 26), '#FF9A34', 0.75, 8)
    for i, x in enumerate(range(-half, half + 1, 20)):
        h = tall * (1, 0.7, 0.88)[i % 3] * (1.1 - abs(x) / (half * 2.2))
        for k, c in ((1, '#F9502A'), (0.74, '#FF9A2E'), (0.44, '#FFEE9A')):
            a.flat(
                f'M{n(x - 14 * k)} 4C{n(x - 20 * k)} {n(-h * k * 0.4)} {n(x - 4 * k)} {n(-h * k * 0.6)} {n(x + 2 * k)} {n(-h * k)}C{n(x + 8 * k)} {n(-h * k * 0.6)} {n(x + 20 * k)} {n(-h * k * 0.34)} {n(x + 14 * k)} 4Z',
                c,
                0.95,
                0.7,
            )
    return a


# Clay ovens: the food lies at (0, 0) in the mouth

MOUTH = 'M-66 46V-10C-66 -50 -36 -66 0 -66S66 -50 66 -10V46Z'


def zigzag(a, y, w, c, step=18, h=12, thick=5):
    a.line('M' + 'L'.join(f'{n(-w + i * step)} {n(y - (i % 2) * h)}' for i in range(int(2 * w / step) + 1)), c, thick, 0.95)


def clay_oven(a):
    a.drop(3, 176, 100, 16, 0.4, 8)
    a.vol(rr(-26, -206, 52, 92, 16), ADOBE, edge=8, flat=0.5)
    a.vol(rr(-34, -212, 68, 24, 10), 'trim', edge=5)
    a.hole(el(0, -203, 20, 6), 'iron', edge=3)
    body = 'M-94 84C-102 -40 -84 -146 0 -146S102 -40 94 84Q94 96 80 96H-80Q-94 96 -94 84Z'
    a.vol(
        body,
        ADOBE,
        edge=16,
        flat=0.5,
        highlight=[(-56, -88, 17, 8, -48, 0.7)],
        inner=lambda a: (a.group('translate(0 -92)'), zigzag(a, 0, 108, '#2BAFA6'), zigzag(a, 14, 108, '#FFF0CC', thick=4), a.end()),
    )
    a.vol(MOUTH.replace('66', '78').replace('-50', '-60').replace('46', '56'), SAND, edge=8, flat=0.5)
    a.hole(MOUTH, ('#7E5A5C', '#4E2E3A', '#24141E'), edge=12)
    a.line('M-62 40H62', '#C8B8C8', 3.4, 0.6)
    a.vol(
        rr(-98, 74, 196, 98, 18),
        STONE,
        edge=10,
        flat=0.45,
        inner=lambda a: [
            a.line(d, '#625880', 3, 0.45, 0.7) for d in ('M-98 122H98', 'M-50 74V122', 'M50 74V122', 'M-74 122V172', 'M74 122V172')
        ],
    )
    a.vol(rr(-44, 88, 88, 66, 14), PINE, edge=6, flat=0.6)
    a.vol(rr(-100, 68, 200, 18, 8), 'trim', edge=5)


def oven_door(a):
    d = MOUTH.replace('66', '70').replace('46', '48')
    a.cast(d, 2, 6, 5, 0.45)
    a.vol(d, IRON, edge=10, flat=0.5, highlight=[(-36, -36, 15, 6, -38, 0.5)])
    a.line(MOUTH.replace('66', '58').replace('-50', '-44').replace('46', '38'), '#8E84AE', 3, 0.6)
    a.clay(star(27, y=-10), 'trim', soft=6)
    a.cast(rr(-30, 22, 60, 13, 6), 1, 5, 3, 0.4)
    a.vol(rr(-30, 22, 60, 13, 6), 'trim', edge=4)


# The kettle hangs over its fire; the food lies at (0, 0) in its mouth


def kettle(a):
    a.drop(3, 146, 126, 18, 0.4, 9)
    a.flat(el(0, 132, 84, 20), '#3A2432')
    stones(a, 92, 18, 130, 12, 17, False)
    logs(a, 122, 0.8)
    stones(a, 92, 18, 132, 12, 17)
    for x in (-128, 128):
        a.pipe(f'M{x} 148L{x * 0.84} -92', PINE, 14)
    a.pipe('M-120 -86H120', PINE, 14)
    [a.line(f'M{x} -95v19', '#F4E4C4', 9) for x in (-107, 107)]
    for x in (-62, 62):
        a.pipe(f'M{x * 0.66} -82L{x * 1.34} -8', 'trim', 5)
    a.vol('M-92 -2C-112 34 -104 100 -50 110H50C104 100 112 34 92 -2Z', IRON, edge=14, flat=0.55, highlight=[(-72, 34, 8, 20, 14, 0.5)])
    a.clay(star(24, y=58), STAR, soft=5)
    a.vol(ring(0, 0, 100, 35, 13, 8), 'trim', edge=6, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 88, 28), 'iron', edge=8)


D.update(
    {
        'cookie-jar': drawn(jar_back),
        'cookie-jar-glass': drawn(jar_front),
        'camp-fire': drawn(camp_fire),
        'camp-fire-shut': drawn(lambda a: camp_fire(a, True)),
        'camp-grate': drawn(grate),
        'camp-flames': fire(72, 84),
        'clay-oven': drawn(clay_oven, 560, 760),
        'clay-oven-door': drawn(oven_door),
        'clay-oven-glow': lamp_glow(MOUTH),
        'smoke-puff': smoke(),
        'bean-kettle': drawn(kettle, 560, 700),
        'kettle-flames': fire(64, 46),
    }
)


# Root beer


def cask(a):
    a.drop(3, 22, 190, 20, 0.38, 9)
    for x in (-130, 130):
        a.vol(poly([(x - 32, 20), (x - 22, -104), (x + 22, -104), (x + 32, 20)], 8), PINE, edge=7)
    a.vol(rr(-176, -4, 352, 26, 11), PINE, edge=6, flat=0.5)
    a.group('translate(0 -40)')
    body = 'M-172 -92C-186 -140 -186 -200 -172 -248Q0 -276 172 -248C186 -200 186 -140 172 -92Q0 -62 -172 -92Z'
    staves = lambda a: [
        a.line(f'M-190 {n(y)}Q0 {n(y + b)} 190 {n(y)}', '#5E3016', 3, 0.55, 0.7)
        for y, b in ((-232, -22), (-208, -14), (-184, -5), (-158, 5), (-132, 14), (-108, 22))
    ]
    a.vol(body, CASK, edge=18, flat=0.55, highlight=[(-110, -226, 34, 8, -6, 0.55)], inner=staves)
    for x in (-136, 136):
        a.vol(
            f'M{x - 11} {-259 + abs(x) * 0.02}Q{n(x * 1.08 - 11)} -170 {x - 11} -79L{x + 11} -78Q{n(x * 1.08 + 11)} -170 {x + 11} -260Z',
            'trim',
            edge=5,
        )
    a.vol(rr(-78, -216, 156, 84, 30), 'paint', edge=8, flat=0.55)
    a.line(rr(-69, -207, 138, 66, 24), '#FFF0CC', 3.4, 0.9)
    a.group('translate(0 -174) scale(.56)')
    badge(a)
    a.end()
    for x in (-112, 0, 112):
        a.vol(rr(x - 17, -110, 34, 24, 9), GOLD, edge=5)
        a.vol(rr(x - 8, -90, 16, 18, 5), GOLD, edge=4)
        a.pipe(f'M{x} -112V-124', GOLD, 8)
        a.ball(x, -130, 10, 'trim')
    a.end()


MUG = 'M-37 -74H37L33 -10Q0 0 -33 -10Z'
D.update(
    {
        'root-beer-barrel': drawn(cask, 760, 900),
        'saloon-mug': drawn(
            lambda a: (
                a.drop(2, -2, 42, 9, 0.34, 4),
                a.pipe('M34 -62Q66 -64 62 -38T32 -22', ('#FFFFFF', '#D6F0FA', '#8CC0DC'), 9),
                a.flat(MUG, '#E6F8FF', 0.6),
                a.flat(el(0, -74, 37, 8), '#FFFFFF', 0.5),
            )
        ),
        'saloon-mug-filling': drawn(
            lambda a: (a.clay('M-33 -72H33L29 -14Q0 -6 -29 -14Z', 'fill', soft=8, rim=0.05), a.clay(el(0, -72, 33, 7), 'fill', soft=3))
        ),
        'saloon-mug-front': drawn(
            lambda a: (
                glass(a, MUG, 6, 0.04),
                [a.line(f'M{x} -62L{n(x * 0.92)} -16', '#FFFFFF', 4, 0.42) for x in (-22, -7, 8, 23)],
                a.shine('M-30 -64L-27 -22', 5, 0.8),
            )
        ),
        'beer-foam': drawn(
            lambda a: (
                a.clay(
                    blob(
                        [
                            (-38, -70),
                            (-41, -84),
                            (-28, -96),
                            (-12, -94),
                            (0, -102),
                            (16, -95),
                            (30, -97),
                            (41, -84),
                            (38, -70),
                            (26, -64),
                            (20, -50),
                            (12, -62),
                            (-14, -62),
                            (-24, -66),
                        ]
                    ),
                    FOAM,
                    soft=8,
                    light=0.9,
                ),
                [a.flat(el(x, y, r, r * 0.8), '#FFFFFF', 0.95) for x, y, r in ((-22, -82, 6), (4, -88, 7), (24, -80, 5))],
            )
        ),
    }
)


# What the player taps

FIVE = [(-0.5, -0.7, -14), (0.5, -0.7, 16), (0, -0.3, 4), (-0.52, 0.3, 20), (0.52, 0.3, -12)]


def sack(w, fill, c=('#FFF0CC', '#E4C088', '#A87E4C')):
    def draw(a):
        a.drop(3, -4, w * 0.5, 15, 0.38, 7)
        d = blob(
            [
                (-w * 0.46, -10),
                (-w * 0.5, -w * 0.34),
                (-w * 0.4, -w * 0.56),
                (0, -w * 0.6),
                (w * 0.4, -w * 0.56),
                (w * 0.5, -w * 0.34),
                (w * 0.46, -10),
                (w * 0.2, -1),
                (-w * 0.2, -1),
            ]
        )
        a.clay(
            d,
            c,
            soft=13,
            inside=lambda: [
                a.line(f'M{n(-w * 0.5)} {n(-y)}Q0 {n(-y + 12)} {n(w * 0.5)} {n(-y)}', c[2], 1.8, 0.3) for y in range(4, int(w * 0.6), 8)
            ],
        )
        a.clay(el(0, -w * 0.56, w * 0.42, w * 0.15), c, soft=6)
        a.hole(el(0, -w * 0.565, w * 0.35, w * 0.115), ('#C89A64', '#946A40', '#5E3E28'), edge=7)
        fill(a, 0, -w * 0.57, w * 0.33, w * 0.11)
        roll = f'M{n(-w * 0.41)} {n(-w * 0.55)}A{n(w * 0.41)} {n(w * 0.15)} 0 0 0 {n(w * 0.41)} {n(-w * 0.55)}'
        a.pipe(roll, c, 13)
        a.clay(star(19, y=-w * 0.2), 'paint', soft=4)

    return drawn(draw, 520, 460)


D.update(
    {
        'supply-star-cookie': filled(crate, 138, piled(D['star-cookie-portion'], 0.5, FIVE)),
        'supply-horseshoe-cookie': filled(crate, 138, piled(D['horseshoe-cookie-portion'], 0.5, FIVE)),
        'supply-cactus-cookie': filled(crate, 138, piled(D['cactus-cookie-portion'], 0.5, FIVE)),
        'supply-tomahawk': drawn(
            lambda a: (
                ground(a, 330),
                a.vol(rr(-165, -104, 330, 104, 26), 'wood', edge=8),
                a.vol(rr(-165, -112, 330, 96, 26), ('#F3C58C', '#DB9F61', '#A5682F'), edge=7, flat=0.5),
                a.vol(
                    blob(
                        [
                            (-138, -104),
                            (-60, -98),
                            (20, -106),
                            (136, -100),
                            (142, -62),
                            (130, -24),
                            (40, -30),
                            (-50, -22),
                            (-140, -28),
                            (-134, -66),
                        ]
                    ),
                    'paper',
                    edge=5,
                    flat=0.5,
                ),
                [a.vol(rr(s * 151 - 8, -84, 16, 44, 6), 'trim', edge=4) for s in (-1, 1)],
                [
                    embed(a, D['tomahawk-raw'], x, y, 0.62, t)
                    for x, y, t in ((-84, -62, -8), (8, -66, 6), (96, -60, -4), (-38, -40, 4), (52, -38, -6))
                ],
            )
        ),
        'supply-ranch-potato': sack(
            164,
            lambda a, x, y, rx, ry: [
                spud(a, x + u * rx, y + v * ry, 22, t, ('#FFE2AE', '#DCA660', '#94602E'))
                for u, v, t in ((-0.6, -0.6, 10), (0.1, -1.1, -8), (0.7, -0.5, 14), (-0.3, 0.1, -14), (0.38, 0.2, 6))
            ],
        ),
        'supply-fire-corn': filled(
            basket,
            172,
            lambda a, x, y, rx, ry: [
                (leaf(a, x + u * rx, y + 12, 34, 11, t - 30, 'lime'), cob(a, x + u * rx, y - 18, 76, 16, t, 'corn', False))
                for u, t in ((-0.66, -108), (0.66, -72), (-0.24, -96), (0.24, -84))
            ],
        ),
        'supply-cowboy-beans': sack(
            138,
            lambda a, x, y, rx, ry: [
                bean(a, u, v, i * 53 % 90 - 45, ('#FFC8A0', '#DC7E5A', '#943A30'))
                for i, (u, v) in enumerate(scatter(x, y, rx * 0.86, ry * 1.1, 20, 3))
            ],
        ),
        'supply-crisp-bacon': filled(
            board,
            144,
            lambda a, x, y, rx, ry: [wave(a, x, y + v, 96, 19, 'bacon', turn=t, amp=5) for v, t in ((-16, -4), (2, 3), (20, -3))],
        ),
        'supply-ranch-cheese': filled(
            bowl,
            130,
            lambda a, x, y, rx, ry: (
                crumbs(a, scatter(x, y, rx * 0.8, ry * 0.7, 40, 5), ['cheese', 'cheese', 'butter'], 6, 17, 4),
                crumbs(a, scatter(x, y - 16, rx * 0.5, ry * 0.4, 20, 2), ['cheese', 'butter'], 6, 15, 6),
            ),
            c=ENAMEL,
        ),
    }
)

if __name__ == '__main__':
    save_restaurant('703-saloon', D, sys.argv[1:])
