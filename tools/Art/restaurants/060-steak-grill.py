"""The steak house of New York: carved steaks off a coal grill, macaroni and cheese, prawn cocktails, iced tea."""

import math
import sys

from clay.food import Food, around, lerp, save_restaurant
from clay.numbers import tenths as n
from clay.numbers import thousandths as n2
from clay.outlines import basin, blob, el, poly, rr, tub
from food.cookshop import COPPER, bubbles, drawn, filled, flames, piece, piled, tumbler
from food.seoul import BRASS, blocks, tongs, window
from food.shapes import bead, capsule, citrus, cube, dome, grooves, leaf, prawn, ring_, round_, scatter, specks, wave
from food.station import lock
from food.ware import basket, board, bowl, chest, crate, embed, within
from kitchen.parts import glass

MAHOGANY = ('#D08A62', '#94482E', '#521E1C')
LEATHER = ('#F08A84', '#B42E42', '#661630')
PINK = ('#FFC0AE', '#EE6E6C', '#B83C50')
RIM = ('#D89A6A', '#8E4A2C', '#4A2018')
BATTER = ('#FFEBA8', '#FFBE4A', '#CC7E22')
MAC = ('#FFF2A0', '#FFC93A', '#D88A12')
CHEESE = ('#FFE88A', '#FFB83A', '#D87A18')
CREAM = ('#FFFDF4', '#FFF1D6', '#DCC39A')
TOMATO = ('#FF9A72', '#EE3626', '#A01420')
VINE = ('#B6EE7A', '#4EA83A', '#20683A')
SAUCE = ('#FF8A6A', '#DC2E22', '#8E1220')
TEA = ('#FFC87A', '#DE7A2E', '#8E3A14')
SILVER = ('#FFFFFF', '#DCE4F0', '#8592AE')
HOT = ('#FFF0A0', '#FF9A34', '#E0401E')
COAL = ('#7A6C8C', '#40364E', '#1E1828')
IRON = ('#8E80A4', '#4C4260', '#241E34')
D = {}


# Steaks

STRIP = [(-80, 8), (-74, -34), (-42, -58), (4, -60), (48, -56), (78, -30), (82, 6), (60, 32), (20, 42), (-26, 48), (-64, 40)]
ROUND = [(-66, 6), (-62, -36), (-34, -62), (4, -66), (40, -52), (56, -20), (54, 16), (34, 44), (-2, 56), (-40, 48), (-60, 30)]


def steak(a, pts, x, y, raw):
    p = around(x, y, pts, 0.66, -4, 0.94)

    def marks():
        if raw:
            [
                a.line(f'M{x + u} {y + v}q11 {w} 22 0t18 3', '#FFDCD2', 4, 0.85, 0.5)
                for u, v, w in ((-54, -14, -9), (-30, 4, 8), (-8, -20, 8), (10, 6, -9), (-44, 18, -7))
            ]
        else:
            a.flat(el(x - 18, y - 14, 46, 18), '#F6AE6E', 0.5, 11)
            grooves(a, x, y, 0, 74, 7, 34, width=8, step=25)

    a.slab(p, 16, 'raw-fat' if raw else 'fat', ('#FF9C92', '#DB4A52', '#9E2440') if raw else 'crust', soft=7, light=0.8)
    a.clay(blob(lerp(p, x + 3, y + 5, 0.87)), 'red-meat' if raw else 'sear', soft=12, inside=marks, light=0.5, shade=0.6, rim=0.05)
    a.gloss(x - 40, y - 18, 14, 4.6, -30, 0.65)


def rib(a, x0, y0, x1, y1):
    capsule(a, x0, y0, x1, y1, 17, 'bone', -5, 15)
    bead(a, x1 + 4, y1 - 5, 10, 9, 'bone')
    bead(a, x1 + 7, y1 + 6, 9, 8, 'bone')


def slice_at(a, x, y, rx, ry, turn, seed):
    """A slice, brown at its edge and rosy inside."""
    a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
    d = blob(round_(0, 0, rx, ry, 0.05, seed))
    a.cast(d, 3, 6, 4, 0.42)
    a.clay(d, RIM, soft=5)
    a.clay(
        blob(round_(2, 1, rx * 0.76, ry * 0.8, 0.05, seed)),
        PINK,
        soft=7,
        inside=lambda: [
            a.line(f'M{n(-rx * 0.4)} {n(v)}q{n(rx * 0.3)} -4 {n(rx * 0.8)} 1', '#FFE2D8', 2.6, 0.7)
            for v in (-ry * 0.34, ry * 0.1, ry * 0.46)
        ],
    )
    a.line(f'M{n(-rx * 0.7)} {n(-ry * 0.66)}Q0 {n(-ry * 1.1)} {n(rx * 0.7)} {n(-ry * 0.66)}', '#FFF0CC', 5, 0.95)
    a.gloss(-rx * 0.2, -ry * 0.46, rx * 0.3, 3, -10, 0.7)
    a.end()


def strip_carved(a):
    [slice_at(a, -56 + i * 21, -10 - (2.5 - abs(i - 2.5)) * 3, 25, 35, -20 + i * 4, i) for i in range(6)]


def tomahawk_carved(a):
    rib(a, 16, -30, 94, -92)
    steak(a, ROUND, 4, -14, False)
    for i, (x, y) in enumerate(((-66, 4), (-48, 12), (-30, 18))):
        slice_at(a, x, y, 19, 27, -26 + i * 5, i + 9)


def tomahawk(a, raw):
    rib(a, -4, -18, -72, -50)
    steak(a, ROUND, 16, 4, raw)


def onion_ring(a, x, y, r, t=0):
    a.group(f'rotate({t} {x} {y})')
    ring_(a, x, y, r, r * 0.42, BATTER, 0.62)
    specks(a, x, y - 4, r * 0.8, r * 0.46, 9, '#FFF3C4', 2.4, int(x), 0.9)
    a.end()


def tomatoes_on(a, spots, vine):
    a.pipe(vine, VINE, 6)
    for x, y, r in spots:
        a.cast(el(x, y, r, r * 0.94), 1.5, 5, 4, 0.36)
        a.clay(el(x, y, r, r * 0.94), TOMATO, soft=r * 0.4)
        a.gloss(x - r * 0.36, y - r * 0.4, r * 0.28, r * 0.15, -24, 0.95)
        for t in (-160, -100, -40, 20):
            a.group(f'translate({n(x + r * 0.1)} {n(y - r * 0.7)}) rotate({t})')
            a.flat(f'M0 -2Q{n(r * 0.3)} -4 {n(r * 0.55)} 0Q{n(r * 0.3)} 4 0 2Z', VINE[1])
            a.end()


D.update(
    {
        'strip-steak': drawn(strip_carved),
        'strip-steak-raw': drawn(lambda a: steak(a, STRIP, 0, -2, True)),
        'strip-steak-grill': drawn(lambda a: steak(a, STRIP, 0, -2, False)),
        'tomahawk': drawn(tomahawk_carved),
        'tomahawk-raw': drawn(lambda a: tomahawk(a, True)),
        'tomahawk-grill': drawn(lambda a: tomahawk(a, False)),
        'crisp-onions': drawn(lambda a: [onion_ring(a, x, y, r, t) for x, y, r, t in ((72, -26, 29, 10), (48, 4, 28, -8), (84, 8, 27, 6))]),
        'vine-tomatoes': drawn(
            lambda a: tomatoes_on(a, ((-70, -48, 17), (-40, -58, 17), (-10, -62, 16), (-56, -30, 16)), 'M-88 -60Q-50 -88 12 -80')
        ),
    }
)


# Macaroni and cheese


def elbows(a, cx, cy, rx, ry, m, seed=1, w=9, c=MAC):
    for i, (x, y) in enumerate(scatter(cx, cy, rx, ry, m, seed)):
        a.group(f'translate({n(x)} {n(y)}) rotate({i * 67 % 360}) scale({n2(w / 9)})')
        d = 'M-10 6Q-9 -9 2 -8Q12 -6 10 6'
        a.line(d, '#A0561A', 13, 0.4, 1)
        a.line(d, c[2], 11)
        a.line(d, c[1], 9)
        a.line('M-9 2Q-7 -10 3 -8', c[0], 3.4, 0.95)
        a.flat(el(10, 7, 3.4, 2.4), '#8A3E0E', 0.8)
        a.end()


def mac(a):
    a.clay(el(0, 2, 78, 33), CHEESE, soft=9)
    elbows(a, 0, -4, 64, 25, 40, 4)
    elbows(a, 0, -14, 40, 13, 14, 7)
    specks(a, 0, -10, 58, 20, 30, '#B4621C', 3, 5, 0.7)
    a.gloss(-34, -18, 12, 3.4, -16, 0.7)


def crisp(a):
    for x, y, l, t in ((-38, -26, 62, -34), (-14, -34, 66, -18), (-46, -8, 58, -8)):
        wave(a, x, y, l, 19, 'bacon', None, t, 6, 2)


def floret(a, x, y, s):
    a.pipe(f'M{n(x)} {n(y + 18 * s)}V{n(y - 4 * s)}', ('#E4F8A8', '#A4D45C', '#5E962E'), 15 * s)
    for i, (u, v, r) in enumerate(((-17, -11, 13), (17, -11, 13), (0, -21, 15), (-8, -4, 12), (10, -3, 12))):
        d = blob(round_(x + u * s, y + v * s, r * s, r * s * 0.92, 0.12, i + int(x), 9))
        a.clay(d, VINE, soft=5 * s, light=0.75)
        specks(a, x + u * s, y + v * s - 2, r * s * 0.6, r * s * 0.5, 5, '#D8F89A', 2 * s, i, 0.9)


D.update(
    {
        'macaroni': drawn(mac),
        'macaroni-raw': drawn(
            lambda a: (
                a.clay(el(0, 2, 74, 28), ('#FFFFF6', '#F8F0DC', '#D2C2A4'), soft=8),
                elbows(a, 0, 0, 60, 19, 24, 3, 8, ('#FFFDE0', '#FBE6A4', '#D2AC5E')),
            )
        ),
        'macaroni-grill': drawn(lambda a: (a.clay(el(0, 2, 74, 28), CHEESE, soft=8), elbows(a, 0, -1, 62, 20, 34, 4, 8.4))),
        'crisp-bacon': drawn(crisp),
        'broccoli-florets': drawn(lambda a: [floret(a, x, y, s) for x, y, s in ((34, -34, 0.9), (60, -16, 0.86), (30, -8, 0.92))]),
    }
)


# Prawn cocktail

BOWL = 'M-62 -84Q-52 -34 -8 -26H8Q52 -34 62 -84Z'


def cocktail(a):
    a.drop(2, 10, 34, 8, 0.36, 4)
    a.vol(el(0, 8, 34, 10), SILVER, edge=3)
    a.pipe('M0 8V-28', SILVER, 9)
    a.flat(BOWL, '#D8F2FC', 0.95)

    def inside():
        a.clay(el(0, -68, 60, 26), ('#FFFFFF', '#CDEEFA', '#86C4E2'), soft=8)
        [cube(a, x, y, 21, 'ice', t) for x, y, t in ((-34, -62, 12), (-10, -48, 40), (18, -50, 66), (38, -64, 20), (0, -66, 30))]

    within(a, BOWL, inside)
    glass(a, BOWL, 5, 0.08)
    a.clay(el(0, -84, 60, 19), ('#FFFFFF', '#DDF4FC', '#9CCCE4'), soft=5)
    [cube(a, x, y, 17, 'ice', t) for x, y, t in ((-42, -84, 12), (42, -84, 30), (-24, -94, 50), (24, -95, 8))]
    a.clay(blob(round_(0, -85, 33, 13, 0.06, 3)), SAUCE, soft=6)
    a.shine('M-22 -90Q-8 -97 8 -96', 4, 0.8)
    specks(a, 2, -84, 20, 6, 8, '#FFD0A0', 2, 4, 0.9)
    a.line(el(0, -84, 61, 20), '#FFFFFF', 3.4, 0.9)


def hung_prawns(a):
    for x, y, t, flip in ((-52, -80, -18, True), (-26, -68, -6, True), (2, -64, 4, False), (30, -69, 10, False), (56, -82, 22, False)):
        prawn(a, x, y, 0.6, t, flip=flip)
    leaf(a, -4, -100, 30, 12, -70, VINE)
    leaf(a, 4, -100, 26, 11, -30, VINE)
    citrus(a, 20, -108, 15, 'lemon', 0.9, 3)


D.update(
    {
        'cocktail-glass': drawn(cocktail),
        'cocktail-prawns': drawn(hung_prawns),
        'cocktail-prawns-raw': drawn(
            lambda a: [
                prawn(a, x, y, 0.62, t, 'prawn-raw')
                for x, y, t in ((-40, -6, -10), (0, -12, 20), (40, -4, 6), (-14, 10, 40), (24, 12, -20))
            ]
        ),
        'cocktail-prawns-grill': drawn(
            lambda a: [prawn(a, x, y, 0.62, t) for x, y, t in ((-40, -6, -10), (0, -12, 20), (40, -4, 6), (-14, 10, 40), (24, 12, -20))]
        ),
    }
)


# The grill


def coals(a, x0, x1, y0, y1, lit, seed=3):
    for i, (x, y) in enumerate(scatter((x0 + x1) / 2, (y0 + y1) / 2, (x1 - x0) / 2, (y1 - y0) / 2, 30, seed)):
        d = blob(round_(x, y, 15, 11, 0.2, i, 7))
        a.flat(el(x + 1, y + 4, 15, 10), '#14101C', 0.5, 2)
        c = (HOT if i % 3 else ('#FFD27A', '#F05A24', '#A01E1E')) if lit else COAL
        a.flat(d, c[1])
        a.flat(el(x - 3, y - 4, 7, 3.4), c[0], 0.6 if lit else 0.35, 1.5)


def bars(a, c):
    [a.vol(rr(x - 4, -50, 8, 104, 4), c, edge=2.4, flat=0.8) for x in range(-66, 67, 22)]


BED = rr(-78, -52, 156, 108, 14)


def grate(shut=False):
    a = Food()
    a.drop(2, 118, 84, 11, 0.4, 6)
    a.vol(rr(-88, 50, 176, 66, 12), 'paint', edge=9, flat=0.5)
    a.vol(rr(-90, -62, 180, 128, 18), 'trim', edge=7)
    a.hole(BED, ('#6A5A78', '#382E46', '#1A1424'), edge=9)
    within(a, BED, lambda: coals(a, -72, 72, -44, 50, False))
    bars(a, 'steel')
    a.vol(rr(-56, 80, 112, 20, 8), IRON, edge=4)
    [a.flat(rr(x, 86, 15, 8, 3), '#FFB04A', 0.9) for x in (-46, -22, 2, 26)]
    if shut:
        a.vol(rr(-84, -58, 168, 116, 20), IRON, edge=12, highlight=[(-44, -38, 26, 6, 0, 0.6)])
        a.pipe('M-34 34H34', BRASS, 9)
        lock(a, 0, -18, 0.94)
    return a


def hot_grate():
    a = Food()
    a.flat(BED, '#FF5A1E', 0.95)
    within(a, BED, lambda: (coals(a, -72, 72, -44, 50, True), a.flat(el(0, 0, 62, 38), '#FFE27A', 0.36, 14)))
    bars(a, ('#FFD0A0', '#C85A3A', '#6E2028'))
    return a


def firebox():
    """Coal burns below, the gauge stands on top."""
    a = Food()
    a.drop(2, 130, 84, 12, 0.4, 7)
    a.vol(rr(-22, -30, 44, 60, 8), BRASS, edge=6)
    a.vol(rr(-84, 14, 168, 118, 20), 'paint', edge=10, flat=0.5)
    a.vol(rr(-88, 8, 176, 22, 9), 'trim', edge=5)
    a.vol(rr(-64, 36, 128, 78, 24), BRASS, edge=6)
    mouth = rr(-54, 44, 108, 62, 18)
    a.hole(mouth, ('#8A4A3A', '#4A1E24', '#20101C'), edge=9)
    within(a, mouth, lambda: coals(a, -48, 48, 90, 108, True, 5))
    for x in (-74, 74):
        a.ball(x, 44, 5, BRASS)
        a.ball(x, 112, 5, BRASS)
    return a


def arc(r, a0, a1, k=24):
    return 'M' + 'L'.join(
        f'{n(math.sin(math.radians(t)) * r)} {n(-math.cos(math.radians(t)) * r)}' for t in [a0 + (a1 - a0) * i / k for i in range(k + 1)]
    )


def dial(hot=False):
    a = Food()
    a.cast(el(0, 0, 58), 2, 6, 5, 0.4)
    a.vol(el(0, 0, 58), BRASS, edge=7)
    a.hole(el(0, 0, 49), ('#FFC0A0', '#F0523A', '#A01E24') if hot else CREAM, edge=5, opacity=0.4)
    if hot:
        a.flat('M0 -34Q8 -18 20 -8Q32 8 22 24Q14 36 0 36Q-16 36 -23 24Q-32 6 -16 -8Q-14 2 -7 4Q-10 -18 0 -34Z', '#FFF0A0')
        a.flat('M0 -2Q10 8 10 18Q10 30 0 30Q-10 30 -10 18Q-10 8 0 -2Z', '#FF8A2E')
        return a
    for r0, r1, c in ((0, 78, '#5AB0F0'), (78, 172, '#52BE4A'), (172, 236, '#FF9A2A'), (236, 250, '#E8281E')):
        a.line(arc(39, r0 - 122, r1 - 122), c, 13, 1, 0, 'butt')
    for t in (-44, 50):
        a.line(arc(39, t - 0.6, t + 0.6, 2), '#FFFFFF', 14, 0.95, 0, 'butt')
    a.flat('M0 14Q6 22 11 28Q14 38 0 40Q-14 38 -11 28Q-4 24 0 14Z', '#FF7A2E')
    a.flat(el(0, 34, 4.4, 4.6), '#FFE884')
    return a


D.update(
    {
        'steak-grate': grate(),
        'steak-grate-shut': grate(True),
        'hot-grate': hot_grate(),
        'grate-flames': flames(62, 44),
        'firebox': firebox(),
        'box-fire': flames(38, 40),
        'dial': dial(),
        'dial-hot': dial(True),
        'pointer': drawn(
            lambda a: (
                a.cast(poly([(-5, 8), (-3, -38), (3, -38), (5, 8)], 2), 1, 3, 2, 0.45),
                a.vol(poly([(-6, 10), (-2.6, -42), (2.6, -42), (6, 10)], 2), LEATHER, edge=2),
                a.ball(0, 0, 9, BRASS),
            )
        ),
        'smoke': drawn(
            lambda a: [
                a.flat(el(x, y, r), '#FFFFFF', 0.75, 5) for x, y, r in ((-40, -50, 18), (-14, -66, 22), (18, -64, 21), (44, -48, 17))
            ]
        ),
        'sparks': drawn(
            lambda a: [
                a.flat(el(x, y, r), c)
                for x, y, r, c in (
                    (-30, -22, 5, '#FFD35A'),
                    (-14, -40, 4, '#FF9A34'),
                    (4, -30, 6, '#FFE884'),
                    (20, -46, 4, '#FFB04A'),
                    (34, -24, 5, '#FFD35A'),
                    (-4, -54, 4, '#FF7A2E'),
                )
            ]
        ),
        'shovel': drawn(
            lambda a: (
                a.pipe('M22 -8L92 -54', MAHOGANY, 11),
                a.vol(rr(82, -70, 26, 22, 8), BRASS, edge=4),
                a.vol(poly([(-40, -8), (20, -26), (38, 0), (-14, 26), (-40, 16)], 8), 'steel', edge=5),
                [piece(a, blob(round_(x, y, 12, 9, 0.2, x, 7)), COAL, 4) for x, y in ((-20, -2), (2, -10), (4, 6), (-14, 10), (-6, -12))],
            )
        ),
        'tongs': drawn(lambda a: tongs(a, 0, 0, 18, 110)),
        'knife': drawn(
            lambda a: (
                a.cast('M-12 -62Q-14 -8 2 16Q12 -10 12 -62Z', 2, 5, 4, 0.4),
                a.vol('M-12 -62Q-14 -8 2 16Q12 -10 12 -62Z', 'steel', edge=4),
                a.vol(rr(-11, -120, 23, 60, 9), MAHOGANY, edge=5),
                [a.ball(0, y, 3, BRASS) for y in (-106, -90, -74)],
            )
        ),
        'crumbs': drawn(
            lambda a: [
                piece(a, blob(round_(x, y, 8, 5, 0.2, i, 7)), BATTER if i % 2 else ('#F58A78', '#C9404A', '#86223A'), 3)
                for i, (x, y) in enumerate(scatter(0, 0, 52, 22, 16, 3))
            ]
        ),
        'herb-bits': drawn(
            lambda a: [leaf(a, x, y, 15, 7, i * 47 % 360, VINE, False) for i, (x, y) in enumerate(scatter(0, 0, 52, 22, 14, 5))]
        ),
    }
)


# Pots and ware


def cocotte():
    """An enamelled pot as bright as cheese."""
    a = Food()
    a.drop(2, 130, 96, 13, 0.4, 7)
    a.vol(rr(-96, 90, 192, 44, 13), 'trim', edge=8)
    a.hole(rr(-58, 98, 116, 26, 11), IRON, edge=6)
    for s in (-1, 1):
        a.vol(rr(s * 100 - 22, 18, 44, 20, 10), 'trim', edge=5)
    a.vol(
        tub(0, 0, 96, 84, 94, 39, 26),
        ('#FFD98A', '#F9A42E', '#BE6010'),
        edge=13,
        flat=0.6,
        inner=lambda a: a.line('M-110 62Q0 100 110 62', '#FFF0C4', 5, 0.8),
        highlight=[(-72, 42, 7, 24, 6, 0.7)],
    )
    a.vol(el(0, 0, 98, 40), 'trim', edge=5)
    a.hole(el(0, 1, 86, 32), CREAM, edge=8)
    return a


def cocotte_lid():
    return drawn(
        lambda a: (
            a.vol(el(0, 0, 98, 40), ('#FFD98A', '#F9A42E', '#BE6010'), edge=6),
            dome(a, 0, -6, 84, 32, ('#FFD98A', '#F9A42E', '#BE6010'), 0.4, shadow=0),
            a.vol(rr(-15, -54, 30, 19, 8), BRASS, edge=4),
        )
    )


def stockpot():
    a = Food()
    a.drop(2, 130, 90, 13, 0.4, 7)
    a.vol(rr(-92, 92, 184, 42, 13), 'paint', edge=8)
    a.hole(rr(-56, 100, 112, 24, 10), IRON, edge=6)
    for s in (-1, 1):
        a.pipe(f'M{s * 84} 24C{s * 112} 20 {s * 112} 56 {s * 82} 52', BRASS, 10)
    a.vol(
        tub(0, 0, 90, 84, 98, 38, 18),
        'steel',
        edge=13,
        flat=0.5,
        inner=lambda a: (
            a.flat(rr(-100, 44, 200, 26, 1), '#4AA8D8', 0.9),
            [prawn(a, x, 57, 0.3, t) for x, t in ((-34, 0), (0, 10), (34, -8))],
        ),
        highlight=[(-66, 30, 6, 12, 3, 0.8)],
    )
    a.vol(el(0, 0, 92, 39), 'trim', edge=5)
    a.hole(el(0, 1, 81, 31), IRON, edge=8)
    a.clay(el(0, 4, 77, 27), ('#F4FCFF', '#B8E4F4', '#6CAACA'), soft=8)
    return a


def stockpot_lid():
    return drawn(
        lambda a: (
            a.vol(el(0, 0, 92, 39), 'trim', edge=5),
            dome(a, 0, -4, 80, 30, SILVER, 0.4, shadow=0),
            a.vol(rr(-16, -50, 32, 16, 7), BRASS, edge=4),
        )
    )


def white_plate():
    a = Food()
    a.drop(2, 46, 96, 13, 0.34, 5)
    a.vol(el(0, 10, 112, 51), 'trim', edge=5)
    a.vol(el(0, 5, 110, 49), CREAM, edge=7)
    a.line(el(0, 5, 100, 43), LEATHER[1], 4, 0.95)
    a.line(el(0, 5, 93, 38), BRASS[1], 2.4, 0.95)
    return a.hole(el(0, 6, 82, 32), CREAM, edge=6, opacity=0.35)


def gratin():
    a = Food()
    a.drop(2, 46, 84, 12, 0.36, 5)
    for s in (-1, 1):
        a.vol(rr(s * 90 - 18, -12, 36, 25, 11), IRON, edge=5)
        a.hole(rr(s * 94 - 8, -4, 16, 10, 5), 'iron', edge=3)
    a.vol(basin(0, 0, 92, 46, 40, 0.66), IRON, edge=8)
    a.vol(el(0, 0, 93, 41), 'trim', edge=5)
    a.hole(el(0, 1, 83, 34), IRON, edge=7)
    return a


def tray():
    a = Food()
    a.drop(2, 42, 66, 10, 0.34, 5)
    a.vol(el(0, 18, 76, 29), 'trim', edge=4)
    a.vol(el(0, 13, 74, 28), SILVER, edge=5)
    a.hole(el(0, 14, 60, 20), SILVER, edge=5, opacity=0.4)
    a.line(el(0, 13, 67, 24), '#FFFFFF', 2.4, 0.9)
    return a


D.update(
    {
        'macaroni-pot': cocotte(),
        'macaroni-lid': cocotte_lid(),
        'prawn-pot': stockpot(),
        'prawn-lid': stockpot_lid(),
        'pot-fire': flames(44, 24),
        'cheese-bubbles': bubbles(64, 20, CHEESE, 16),
        'water-bubbles': bubbles(64, 20, ('#FFFFFF', '#DDF4FC', '#8FC4DC'), 18),
        'steak-plate': white_plate(),
        'gratin-dish': gratin(),
        'silver-tray': tray(),
    }
)


# Iced tea

JAR = 'M-32 -118H32V-102Q42 -94 42 -82V-10Q42 2 28 2H-28Q-42 2 -42 -10V-82Q-42 -94 -32 -102Z'
D['tea-glass'], D['tea-glass-filling'], D['tea-glass-front'] = tumbler(JAR, -112, 42)
D['tea-empty'] = drawn(lambda a: (embed(a, D['tea-glass']), embed(a, D['tea-glass-front'])))


def kettle():
    """A copper kettle; it stands on (0, 0) and pours to the left."""
    a = Food()
    a.pipe('M-50 -34C-84 -40 -80 -76 -112 -84', COPPER, 20)
    a.vol(el(-113, -85, 14, 8), BRASS, edge=3)
    a.line('M-48 -92C-60 -152 60 -152 48 -92', '#3A1D4D', 15, 0.25, 3)
    a.pipe('M-48 -92C-60 -150 60 -150 48 -92', MAHOGANY, 13)
    body = 'M-56 -4C-92 -16 -88 -92 -34 -98H34C88 -92 92 -16 56 -4Q0 8 -56 -4Z'
    a.cast(body, 2, 5, 5, 0.35)
    a.clay(body, COPPER, soft=20)
    a.gloss(-46, -66, 9, 21, 22, 0.9)
    a.line('M-78 -40Q0 -22 78 -40', '#FFDCB8', 4, 0.7)
    a.vol(rr(-62, -14, 124, 14, 7), 'trim', edge=4)
    a.vol(el(0, -98, 38, 11), BRASS, edge=4)
    a.ball(0, -112, 10, LEATHER)
    return a


def stand():
    a = Food()
    a.drop(2, 130, 90, 13, 0.4, 7)
    a.vol(rr(-88, 84, 176, 50, 15), 'paint', edge=9)
    a.hole(rr(-54, 94, 108, 28, 12), IRON, edge=6)
    for x in (-66, 66):
        a.vol(rr(x - 7, 54, 14, 36, 5), BRASS, edge=3)
    return a.vol(rr(-80, 48, 160, 14, 7), 'trim', edge=4)


D.update(
    {
        'kettle': kettle(),
        'kettle-stand': stand(),
        'tea-stream': drawn(lambda a: (a.line('M0 0V120', TEA[2], 13), a.line('M0 0V120', TEA[1], 10), a.line('M-2 0V120', TEA[0], 4))),
        'tea-top': drawn(
            lambda a: (
                [cube(a, x, y, 20, 'ice', t) for x, y, t in ((-16, -94, 10), (14, -92, 40), (0, -78, 66))],
                a.pipe('M12 -70L26 -156', ('#FF9A80', '#E33B34', '#961A2A'), 7),
                [leaf(a, -12, -114, l, 13, t, VINE) for l, t in ((30, -150), (28, -50), (32, -100))],
            )
        ),
        'lemon-slice': drawn(lambda a: citrus(a, -34, -112, 27, 'lemon', 0.96, 5)),
    }
)


# What the player taps


def heap_of(draw, spots):
    return lambda a, x, y, rx, ry: [draw(a, x + u, y + v, t) for u, v, t in spots]


def bunch(a, x, y, t):
    tomatoes_on(a, [(x + u, y + v, 17) for u, v in ((-22, -4), (4, -12), (26, 0))], f'M{x - 34} {y - 20}Q{x} {y - 34} {x + 36} {y - 18}')


def small_glass(a, x, y, t):
    a.group(f'translate({x} {y}) scale(.46)')
    cocktail(a)
    a.end()


D.update(
    {
        'supply-strip-steak': filled(board, 164, piled(D['strip-steak-raw'], 0.52, ((-0.42, -0.4, -8), (0.46, -0.34, 10), (0, 0.42, -2)))),
        'supply-tomahawk': filled(crate, 164, piled(D['tomahawk-raw'], 0.56, ((-0.34, -0.24, -12), (0.34, 0.1, 6)))),
        'supply-crisp-onions': filled(
            basket,
            158,
            heap_of(lambda a, x, y, t: onion_ring(a, x, y, 23, t), ((-36, -10, 8), (0, -20, -10), (36, -10, 6), (-18, 6, -4), (20, 6, 10))),
        ),
        'supply-vine-tomatoes': filled(crate, 160, heap_of(bunch, ((-26, -16, 0), (28, -14, 0), (0, 8, 0)))),
        'supply-crisp-bacon': filled(
            chest,
            186,
            lambda a, x, y, rx, ry: [wave(a, x, y + v, 124, 21, 'bacon', None, t, 6, 3) for v, t in ((-24, -3), (-6, 3), (12, -2))],
            ice=False,
        ),
        'supply-broccoli-florets': filled(
            crate,
            182,
            heap_of(lambda a, x, y, t: floret(a, x, y, 1.12), ((-52, -10, 0), (0, -16, 0), (52, -10, 0), (-26, 10, 0), (28, 10, 0))),
        ),
        'supply-cocktail-glass': filled(crate, 184, heap_of(small_glass, ((-46, 14, 0), (46, 14, 0), (0, 22, 0)))),
        'supply-cocktail-prawns': filled(
            chest,
            184,
            lambda a, x, y, rx, ry: [
                prawn(a, x + u, y + v, 0.6, t, 'prawn-raw')
                for u, v, t in ((-48, -6, -10), (-8, -14, 14), (40, -6, -8), (-24, 12, 6), (20, 12, 30))
            ],
        ),
        'supply-lemon-slice': filled(
            bowl,
            164,
            lambda a, x, y, rx, ry: (
                [
                    (a.cast(el(x + u, y + v, 30, 22), 1, 5, 4, 0.3), a.clay(el(x + u, y + v, 30, 22), 'lemon', soft=8))
                    for u, v in ((-34, -14), (32, -16))
                ],
                leaf(a, x, y - 34, 34, 14, -30, VINE),
                citrus(a, x - 18, y, 29, 'lemon', 0.9, 5),
                citrus(a, x + 32, y + 4, 26, 'lemon', 0.9, 5),
            ),
            h=0.42,
        ),
    }
)


# The room

DUSK = ('#5A78D8', '#E8A0C0', '#FFD8A4')


def city(a, seed):
    a.flat(el(190, -20, 46), '#FFF4C8', 0.9, 2)
    blocks(a, 110, ('#A884C8', '#B890CC', '#9A78C4'), '#FFE9A0', seed, 90, 200)
    blocks(a, 140, ('#6E58A8', '#7C62B0', '#604C9C'), '#FFE07A', seed + 4, 40, 130)


def river(a):
    a.flat(rr(-340, 130, 680, 80, 1), '#7A8CE0')
    [a.flat(rr(x, y, 60, 4, 2), '#FFD8C0', 0.7) for x, y in ((-280, 146), (-120, 158), (40, 148), (200, 162), (-40, 174), (260, 176))]


def bridge(a):
    """Stone towers with pointed arches, and all those cables."""
    city(a, 3)
    river(a)
    S = ('#F0C4A0', '#B8806E', '#74485A')
    for x in (-150, 150):
        a.clay(rr(x - 36, -128, 72, 290, 4), S, soft=8)
        a.flat(rr(x - 42, -136, 84, 14, 3), S[2])
        [a.flat(f'M{x + u - 10} 92V-40Q{x + u - 10} -74 {x + u} -88Q{x + u + 10} -74 {x + u + 10} -40V92Z', '#8A78C8') for u in (-16, 16)]
    for i in range(-16, 17):
        x = i * 20
        y = -126 + 190 * (1 - (x / 150) ** 2) if abs(x) < 150 else -126 + 190 * min(1, (abs(x) - 150) / 200)
        a.line(f'M{x} {n(min(88, y))}V92', '#FFF0DC', 1.8, 0.8)
    a.line('M-150 -126Q0 254 150 -126', '#FFF0DC', 5)
    a.line('M-350 64L-150 -126M350 64L150 -126', '#FFF0DC', 5)
    a.clay(rr(-345, 88, 690, 18, 2), S, soft=4)
    [a.flat(el(x, 86, 3.4), '#FFF4B0') for x in range(-330, 340, 40)]


def midtown(a):
    city(a, 8)
    for k, w, c in ((250, 60, '#4E3E8C'), (290, 42, '#5A489A'), (322, 24, '#6A56AA')):
        a.flat(rr(-w / 2 - 30, 150 - k, w, k, 3), c)
    a.line('M-30 -170V-200', '#FFE9A0', 4)
    [a.flat(rr(u - 30, v, 6, 9, 1), '#FFE58A') for v in range(-90, 140, 17) for u in (-24, -13, -2, 9, 18)]
    a.flat(rr(-340, 148, 680, 60, 1), '#4A3A84')
    for x in range(-320, 340, 46):
        a.ball(x, 152, 27, ('#8AD09A', '#3E9A6A', '#1E5E58'), 22)


def sconce():
    a = Food(560, 800)
    a.vol(rr(-30, -250, 60, 400, 8), MAHOGANY, edge=9)
    a.hole(rr(-17, -224, 34, 348, 7), MAHOGANY, edge=5, opacity=0.4)
    a.flat(el(0, -96, 84, 74), '#FFE6A0', 0.4, 14)
    a.vol(el(0, -50, 15, 20), BRASS, edge=4)
    a.pipe('M0 -50Q0 -26 0 -74', BRASS, 8)
    a.vol(poly([(-22, -132), (22, -132), (34, -78), (-34, -78)], 5), ('#FFFFFA', '#FFEFC0', '#F0B862'), edge=5)
    a.vol(rr(-37, -82, 74, 9, 4), BRASS, edge=2)
    return a


def drape():
    """A velvet valance with a gold fringe, across a third of the wall."""
    a = Food(1100, 700)
    for i in range(5):
        x = -400 + i * 160
        d = f'M{x} -50H{x + 160}V10Q{x + 80} 84 {x} 10Z'
        a.cast(d, 0, 5, 5, 0.35)
        a.clay(
            d,
            LEATHER,
            soft=14,
            inside=lambda x=x: [
                a.line(f'M{x + u} -60Q{x + 80} {v} {x + 160 - u} -60', '#661630', 5, 0.32, 2) for u, v in ((6, 62), (26, 28), (46, 0))
            ],
        )
        a.line(f'M{x} 10Q{x + 80} 84 {x + 160} 10', BRASS[1], 9)
        a.line(f'M{x} 8Q{x + 80} 81 {x + 160} 8', BRASS[0], 3)
    for x in range(-400, 401, 160):
        a.vol(rr(x - 9, -30, 18, 54, 7), BRASS, edge=4)
        [a.pipe(f'M{x + u} 24V{52 - abs(u)}', BRASS, 4) for u in (-6, 0, 6)]
    return a


def mill(a, x, y, h, c):
    a.drop(x + 2, y, 20, 6, 0.36, 4)
    a.vol(
        f'M{x - 20} {y}Q{x - 26} {y - h * 0.3} {x - 11} {y - h * 0.46}Q{x - 22} {y - h * 0.62} {x - 15} {y - h * 0.74}H{x + 15}Q{x + 22} {y - h * 0.62} {x + 11} {y - h * 0.46}Q{x + 26} {y - h * 0.3} {x + 20} {y}Z',
        c,
        edge=6,
    )
    a.vol(el(x, y - h * 0.82, 18, h * 0.11), c, edge=5)
    a.ball(x, y - h * 0.96, 6, BRASS)


def sauces(a):
    for x, c in ((-26, SAUCE), (28, ('#D08A5A', '#7A3A20', '#3E1A14'))):
        a.drop(x + 2, 84, 24, 6, 0.36, 4)
        body = f'M{x - 9} -8H{x + 9}V16Q{x + 25} 24 {x + 25} 44V76Q{x + 25} 86 {x + 14} 86H{x - 14}Q{x - 25} 86 {x - 25} 76V44Q{x - 25} 24 {x - 9} 16Z'
        a.vol(body, c, edge=6, highlight=[(x - 14, 50, 3.4, 14, 0, 0.8)])
        a.vol(rr(x - 11, -22, 22, 18, 5), BRASS, edge=3)
        a.vol(rr(x - 25, 44, 50, 28, 3), CREAM, edge=2)
        a.flat(el(x, 58, 9, 8), LEATHER[1])


def rolls(a):
    def inner(a, x, y, rx, ry):
        [dome(a, x + u, y + v, 32, 34, 'bun', 0.4) for u, v in ((-36, -6), (34, -8), (0, 8))]

    a.group('translate(0 92)')
    basket(a, 138, inner)
    a.end()


D.update(
    {
        'bridge': window(DUSK, bridge, MAHOGANY, False),
        'midtown': window(DUSK, midtown, MAHOGANY, False),
        'sconce': sconce(),
        'drape': drape(),
        'pepper-mills': drawn(lambda a: (mill(a, -22, 80, 128, MAHOGANY), mill(a, 24, 88, 104, CREAM))),
        'steak-sauce': drawn(sauces),
        'bread': drawn(rolls),
    }
)

save_restaurant('060-steak-grill', D, sys.argv[1:])
