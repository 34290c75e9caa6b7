"""The Café Macaron of Paris: crêpes, croissants, macarons in three colours, milk coffee."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, rr
from clay.ramps import SHADE
from food.cookshop import CEDAR, GREENS, RED, WALNUT, filled, piece
from food.shapes import bead, can2, disc, dome, leaf, round_, scatter, slice_, specks, swirl
from food.ware import basket, board, bowl, crate, embed, liquid, pot, whisk
from kitchen.parts import foot, glass, knob, streak

GOLDEN = ('#FFE9A8', '#F2BC5C', '#C07828')
LACE = ('#FFDC90', '#DE9638', '#97551C')
DOUGH = ('#FFFBEF', '#FAEACB', '#DCBE94')
BAKED = ('#FFD684', '#E08E34', '#9A4C18')
PINK = ('#FFC6D6', '#F4729A', '#B83A68')
PALE_PINK = ('#FFE6EC', '#FAC6D2', '#DA98AC')
PISTACHIO = ('#E6F8A8', '#A6CC56', '#66902E')
VIOLET = ('#D8C6FF', '#9A7AE8', '#5A3EA8')
CREAM = ('#FFFFFF', '#FFF4E6', '#DCC4B0')
CHOCOLATE = ('#A8684A', '#5A2A1E', '#30120E')
BRASS = ('#FFF0A8', '#EDB840', '#A06A18')
HAM = ('#FFD2CC', '#F6938E', '#C25866')
MARBLE = ('#FFFFFF', '#F4F2F6', '#C4BCD0')
D = {}


# Crêpes: folded to a square that leaves its middle open


def lace(a, cx, cy, rx, ry, count, seed=1):
    for i, (x, y) in enumerate(scatter(cx, cy, rx, ry, count, seed)):
        a.flat(el(x, y, 4 + i % 4 * 2, 2.6 + i % 3), LACE[1], 0.62, 1)


def crepe():
    a = Food()
    a.drop(3, 22, 96, 24, 0.34, 6)
    disc(a, 0, 2, 88, 6, GOLDEN, k=0.56, inside=lambda: lace(a, 0, -4, 84, 46, 46))
    for side in (
        ((-90, -6), (-36, -54), (-14, -34), (-52, 0)),
        ((90, -6), (36, -54), (14, -34), (52, 0)),
        ((-84, 2), (-26, 46), (-8, 24), (-50, 0)),
        ((84, 2), (26, 46), (8, 24), (50, 0)),
    ):
        flap = poly(side, 14)
        a.cast(flap, 0, 4, 4, 0.34)
        x, y = (sum(p[k] for p in side) / 4 for k in (0, 1))
        a.clay(flap, LACE, soft=8, light=0.8, inside=lambda: lace(a, x, y, 34, 22, 12, x))
    return a


def round_crepe(colour):
    a = Food()
    disc(
        a,
        0,
        4,
        88,
        5,
        colour,
        k=0.56,
        inside=lambda: lace(a, 0, -2, 82, 44, 44) if colour == GOLDEN else specks(a, 0, -2, 80, 42, 30, '#FFFFFF', 3.4, 2, 0.9),
    )
    return a


def egg():
    a = Food()
    white = blob([(-40, -14), (-26, -36), (4, -38), (30, -32), (42, -10), (28, 12), (4, 10), (-22, 16), (-42, 4)])
    piece(a, white, ('#FFFFFF', '#FFFDF6', '#DDD0C8'), 7)
    a.cast(el(0, -12, 20, 15), 1, 3, 2, 0.25)
    a.clay(el(0, -14, 20, 16), ('#FFD84C', '#FFA41E', '#E0700E'), soft=6, rim=0.05)
    return a.gloss(-6, -21, 7, 3.4, -24, 0.95)


def ham_slices():
    a = Food()
    for x, y, turn in ((-56, -38, -24), (-28, -52, -8)):
        a.group(f'translate({x} {y}) rotate({turn})')
        piece(
            a,
            blob([(-34, 6), (-28, -20), (0, -28), (28, -18), (34, 8), (14, 18), (-14, 18)]),
            HAM,
            7,
            inside=lambda: (a.line('M-36 -14Q0 -36 36 -12', '#FFF0EA', 7, 0.95, 1), a.line('M-18 6Q0 -8 18 6', '#FFE2DC', 5, 0.8, 1.4)),
        )
        a.end()
    return a


def tomato_halves():
    a = Food()
    for x, y, turn in ((-62, 8, 10), (64, 10, -10), (0, 34, 0)):
        slice_(a, x, y, 22, RED, ('#FFA08A', '#F4543E', '#B81E28'), 'tomato', 0.72, 8, turn)
    return a


def spinach():
    a = Food()
    for i, (x, y, turn) in enumerate(((30, -34, -140), (34, -36, -92), (38, -34, -46), (46, -26, -8), (32, -26, -118), (44, -30, -66))):
        leaf(a, x, y, 48, 30, turn, GREENS if i % 2 else ('#8CD45A', '#3A9440', '#1C5E34'))
    return a


def crepe_plate():
    a = Food()
    a.drop(2, 104, 96, 12, 0.36, 6)
    foot(a, -64, 92, 30, 18)
    foot(a, 64, 92, 30, 18)
    a.vol(rr(-98, 24, 196, 76, 26), 'paint', edge=10)
    for x in range(-72, 73, 24):
        a.flat(el(x, 74, 7), '#FFFFFF', 0.85)
    knob(a, 0, 50, 11)
    a.vol(can2(0, -2, 101, 60, 16), 'trim', edge=7)
    a.vol(el(0, -2, 101, 60), 'trim', edge=6)
    a.hole(el(0, -2, 93, 54), 'iron', edge=8)
    return a.shine('M-74 -16Q-52 -44 -14 -48', 4, 0.4)


def plate_glow():
    a = Food()
    return a.flat(el(0, -2, 93, 54), a.rad([(0, '#8A2E3C', 0.2), (0.7, '#E2562E', 0.5), (1, '#FFB04A', 0.85)], 0.5, 0.5, 0.5))


def rake():
    """It turns about the middle of the plate."""
    a = Food()
    a.cast('M-10 -12H64', 0, 4, 3, 0.2)
    a.pipe('M0 -4L96 -44', CEDAR, 9)
    a.pipe('M-18 -22L16 14', CEDAR, 13)
    return a


D.update(
    {
        'crepe': crepe(),
        'crepe-raw': round_crepe(DOUGH),
        'crepe-grill': round_crepe(GOLDEN),
        'fried-egg': egg(),
        'ham': ham_slices(),
        'tomatoes': tomato_halves(),
        'spinach': spinach(),
        'crepe-plate': crepe_plate(),
        'crepe-plate-glow': plate_glow(),
        'rake': rake(),
    }
)


# Croissants


def crescent(a, x, y, colour, s=1, turn=0):
    a.group(f'translate({x} {y}) rotate({turn}) scale({s})')
    a.drop(2, 20, 74, 12, 0.34, 5)
    parts = [
        (-72, 10, 18, 17, -38),
        (72, 10, 18, 17, 38),
        (-50, -8, 23, 25, -28),
        (50, -8, 23, 25, 28),
        (-26, -20, 25, 31, -14),
        (26, -20, 25, 31, 14),
        (0, -24, 27, 35, 0),
    ]
    for u, v, rx, ry, lean in parts:
        a.group(f'translate({u} {v}) rotate({lean})')
        outline = blob(round_(0, 0, rx, ry, 0.02, u))
        a.cast(outline, 1, 4, 3, 0.35)

        def folds():
            if colour != DOUGH:
                a.flat(el(0, -ry * 0.3, rx * 0.6, ry * 0.4), '#FFE8A0', 0.6, 5)
            for q in (-0.5, 0.5):
                a.line(f'M{n(rx * q)} {-ry}Q{n(rx * q * 1.5)} 0 {n(rx * q)} {ry}', colour[2], 2.4, 0.5, 0.7)

        a.clay(outline, colour, soft=9, inside=folds)
        a.end()
    a.end()
    return a


def shine_over(a, s=1):
    for d, w in (
        ('M-44 -26Q-40 -36 -32 -40', 8),
        ('M-12 -48Q0 -56 12 -48', 9),
        ('M34 -40Q42 -36 46 -26', 8),
        ('M-72 2Q-70 -4 -64 -8', 6),
        ('M66 -8Q72 -4 74 2', 6),
    ):
        a.shine(d, w, 0.9, 1.2)
    return a


def drizzle():
    a = Food()
    d = 'M-66 4Q-60 -24 -50 -22Q-42 -18 -34 -2Q-28 8 -22 -10Q-14 -48 -6 -46Q2 -42 8 -12Q14 2 20 -16Q28 -44 36 -38Q42 -30 48 -8Q56 4 66 -4'
    a.group('translate(1 4)')
    a.line(d, SHADE, 10, 0.35, 2)
    a.end()
    a.pipe(d, CHOCOLATE, 11)
    for i, (x, y) in enumerate(((-48, -18), (-18, -36), (12, -38), (40, -26), (0, -12), (-34, -6), (30, -4))):
        a.group(f'translate({x} {y}) rotate({i * 50})')
        a.clay(el(0, 0, 10, 5), ('#FFFDF0', '#F6E2B8', '#C49A60'), soft=2)
        a.end()
    return a


def three(colour, shiny=False):
    a = Food()
    for x, y in ((-62, -4), (62, -4), (0, 16)):
        crescent(a, x, y, colour, 0.58)
        if shiny:
            a.group(f'translate({x} {y}) scale(.58)')
            shine_over(a)
            a.end()
    return a


def pastry_table():
    """Marble on a wooden chest; (0, 0) is its foot."""
    a = Food()
    a.drop(2, -4, 136, 14, 0.38, 7)
    a.vol(rr(-130, -56, 260, 54, 14), 'paint', edge=8)
    for x in (-66, 66):
        a.vol(rr(x - 52, -46, 104, 34, 10), PALE_PINK, edge=4)
        a.ball(x, -28, 8, 'trim')
    a.vol(rr(-138, -134, 276, 92, 16), 'trim', edge=5)
    slab = rr(-134, -132, 268, 80, 14)
    return a.vol(
        slab,
        MARBLE,
        edge=7,
        inner=lambda a: [
            a.line(d, '#B8AECA', 3, 0.5, 1.4)
            for d in ('M-130 -70Q-80 -110 -20 -96T130 -126', 'M-60 -50Q0 -80 40 -70T134 -84', 'M-134 -112Q-100 -120 -70 -136')
        ],
    )


def dough():
    a = Food()
    piece(
        a,
        blob([(-88, 2), (-74, -26), (-20, -32), (40, -32), (84, -22), (90, 6), (40, 20), (-40, 20)]),
        DOUGH,
        8,
        inside=lambda: [a.line(f'M{x} -34L{x + 24} 22', '#DCBE94', 3, 0.6, 0.6) for x in range(-80, 90, 32)],
    )
    return a


def rolling_pin():
    a = Food()
    a.cast(rr(-16, -52, 32, 92, 14), 4, 6, 4, 0.35)
    a.pipe('M0 -72V60', CEDAR, 11)
    a.vol(rr(-17, -54, 34, 94, 14), CEDAR, edge=7)
    return a


def brush():
    a = Food()
    a.group('rotate(30)')
    a.pipe('M0 -44V-104', 'trim', 12)
    a.clay(
        poly([(-16, -40), (16, -40), (20, 0), (-20, 0)], 6),
        ('#FFF2C8', '#EBCB88', '#B48C4C'),
        soft=4,
        inside=lambda: a.flat(rr(-24, -18, 48, 20, 2), '#FFC23A', 0.9, 2),
    )
    a.vol(rr(-18, -50, 36, 16, 5), PINK, edge=3)
    return a.end()


def bread_oven(layer='body'):
    """A stone arch; (0, 0) is where the croissant bakes."""
    a = Food(620, 560)
    mouth = 'M-108 44V-14Q-108 -78 0 -78Q108 -78 108 -14V44Z'
    if layer == 'glow':
        return a.flat(mouth, a.rad([(0, '#FFE68A'), (0.55, '#FF9A4A'), (1, '#D8506A')], 0.5, 0.9, 0.8))
    if layer == 'door':
        glass(a, mouth, 7, 0.12, '#FFF3D0', [streak(-80, -70, 20, 110), streak(-46, -74, 8, 110)])
        return a
    a.drop(2, 126, 142, 13, 0.38, 7)
    foot(a, -100, 112, 36, 18)
    foot(a, 100, 112, 36, 18)
    a.vol('M-148 120V-30Q-148 -118 0 -118Q148 -118 148 -30V120Z', 'paint', edge=13, flat=0.6)
    for i in range(11):
        t = math.radians(180 + i * 18)
        a.group(f'translate({n(math.cos(t) * 124)} {n(-12 + math.sin(t) * 84)}) rotate({n(math.degrees(t) + 90)})')
        a.vol(rr(-17, -13, 34, 26, 7), CREAM, edge=4)
        a.end()
    a.line(mouth, RAMP['trim'][2], 17)
    a.pipe(mouth, 'trim', 14)
    a.hole(mouth, ('#8A5A60', '#5E3450', '#341C38'), edge=14)
    a.vol(rr(-126, 36, 252, 22, 10), CREAM, edge=5)
    knob(a, -60, 90, 11)
    knob(a, 60, 90, 11, turn=30)
    a.flat(rr(-30, 80, 60, 18, 9), '#FFF3D6', 0.9)
    return a


def scalloped_plate(c=PALE_PINK, rx=92, ry=50):
    a = Food()
    a.drop(2, 26, rx - 4, 14, 0.34, 5)
    wave = lambda r, s: blob(
        [(math.cos(i * math.pi / 14) * (r - i % 2 * 6), -2 + math.sin(i * math.pi / 14) * (s - i % 2 * 4)) for i in range(28)]
    )
    a.vol(wave(rx + 8, ry + 5), 'trim', edge=5)
    a.vol(wave(rx + 2, ry), CREAM, edge=6)
    return a.line(el(0, -3, rx - 16, ry - 11), c[1], 5, 0.8).hole(el(0, -3, rx - 24, ry - 16), CREAM, edge=4, opacity=0.2)


D.update(
    {
        'croissant': crescent(Food(), 0, 8, BAKED, 1.04),
        'croissant-raw': crescent(Food(), 0, 8, DOUGH, 0.94),
        'egg-wash': shine_over(Food()),
        'chocolate': drizzle(),
        'pastry-table': pastry_table(),
        'dough': dough(),
        'rolling-pin': rolling_pin(),
        'rolled': three(DOUGH),
        'brushed': three(('#FFF0B8', '#FBD07A', '#D2963C'), True),
        'brush': brush(),
        'bread-oven': bread_oven(),
        'bread-oven-glow': bread_oven('glow'),
        'bread-oven-door': bread_oven('door'),
        'croissant-plate': scalloped_plate(),
    }
)


# Macarons


def macaron(a, x, y, colour, r=38, turn=0, raw=False):
    a.group(f'translate({x} {y}) rotate({turn})')
    if raw:
        disc(a, 0, 0, r, 9, colour, k=0.62)
        a.gloss(-r * 0.4, -16, r * 0.26, 4)
        a.end()
        return
    a.drop(2, 8, r * 0.96, r * 0.34, 0.36, 5)
    k = r / 38
    foot_ = lambda y: [
        a.flat(el(u * k, y + abs(u) * -0.03, 6 * k, 4.4 * k), colour[2], 0.55, 0.6)
        or a.flat(el(u * k, y - 1.5, 5.4 * k, 3.8 * k), colour[0])
        for u in range(-33, 34, 8)
    ]
    a.clay(blob([(-r, -2), (-r * 0.92, 8 * k), (0, 15 * k), (r * 0.92, 8 * k), (r, -2), (0, 4 * k)]), colour, soft=6)
    foot_(-3 * k)
    a.clay(rr(-r * 0.92, -14 * k, r * 1.84, 13 * k, 6), CREAM, soft=4)
    foot_(-15 * k)
    top = f'M{n(-r)} {n(-16 * k)}C{n(-r * 1.02)} {n(-44 * k)} {n(-r * 0.5)} {n(-52 * k)} 0 {n(-52 * k)}C{n(r * 0.5)} {n(-52 * k)} {n(r * 1.02)} {n(-44 * k)} {n(r)} {n(-16 * k)}Q0 {n(-8 * k)} {n(-r)} {n(-16 * k)}Z'
    a.clay(top, colour, soft=11, light=0.8)
    a.gloss(-r * 0.4, -40 * k, r * 0.26, 5 * k, -16, 0.85)
    a.end()


def macarons(colour, raw=False):
    a = Food()
    for x, y, turn in ((-44, 6, -5), (44, 6, 5), (0, -34 if not raw else -22, 0)) if not raw else ((-44, 12, 0), (44, 12, 0), (0, -14, 0)):
        macaron(a, x, y, colour, 40 if not raw else 34, turn, raw)
    return a


def lying(colour):
    a = Food()
    for x in (-46, 0, 46):
        macaron(a, x, 2, colour, 24)
    return a


def piping_tray():
    a = Food()
    a.drop(2, 60, 118, 13, 0.36, 6)
    foot(a, -84, 52, 30, 16)
    foot(a, 84, 52, 30, 16)
    a.vol(rr(-118, -2, 236, 56, 18), 'paint', edge=8)
    for x in range(-90, 91, 30):
        a.flat(el(x, 34, 7), '#FFFFFF', 0.85)
    a.vol(rr(-122, -54, 244, 86, 18), 'trim', edge=6)
    return a.hole(rr(-111, -46, 222, 66, 12), ('#FFF6F0', '#F2DCD2', '#C8A4A4'), edge=6, opacity=0.3)


def dots():
    a = Food()
    for x, y in ((-62, -4), (0, -4), (62, -4), (-31, -24), (31, -24)):
        disc(a, x, y, 23, 6, CREAM, k=0.6)
    return a


def piping_bag():
    a = Food()
    a.group('rotate(12)')
    bag = 'M0 0L-9 -22L-40 -92Q0 -116 40 -92L9 -22Z'
    a.cast(bag, 4, 6, 5, 0.35)
    a.vol(bag, PINK, edge=9, flat=0.7, highlight=[(-16, -74, 5, 16, 22, 0.7)])
    a.vol(poly([(-10, -24), (10, -24), (5, 2), (-5, 2)], 2), 'steel', edge=3)
    a.pipe('M-30 -96Q0 -84 30 -96', CREAM, 9)
    a.clay(blob([(-18, -98), (-26, -122), (0, -114), (26, -122), (18, -98)]), PINK, soft=6)
    return a.end()


def macaron_oven(layer='body'):
    a = Food()
    mouth = rr(-88, -62, 176, 114, 26)
    if layer == 'glow':
        return a.flat(mouth, a.rad([(0, '#FFE68A'), (0.6, '#FF9A6A'), (1, '#D8508A')], 0.5, 0.9, 0.8))
    if layer == 'door':
        glass(a, mouth, 7, 0.12, '#FFE9F2', [streak(-66, -58, 18, 104), streak(-36, -58, 7, 104)])
        return a
    a.drop(2, 128, 112, 12, 0.38, 7)
    for side in (-1, 1):
        a.pipe(f'M{side * 84} 104Q{side * 92} 118 {side * 88} 128', 'trim', 13)
    a.box(-118, -108, 236, 222, 24, 'paint', r=52, edge=13)
    a.vol(rr(-98, -72, 196, 134, 34), 'trim', edge=7, flat=0.5)
    a.hole(mouth, ('#8A5A78', '#5E3458', '#341C3C'), edge=13)
    a.pipe('M-78 36H78', 'steel', 6)
    for x, c in ((-58, PINK), (-20, PISTACHIO), (18, VIOLET)):
        a.ball(x, 88, 11, c)
    knob(a, 66, 88, 14)
    return a


def macaron_box():
    """A gift box without its lid, about its bottom."""
    a = Food()
    a.drop(2, 36, 76, 11, 0.36, 5)
    a.vol(rr(-80, -62, 160, 92, 12), 'trim', edge=5)
    a.hole(rr(-73, -56, 146, 76, 9), CREAM, edge=9, opacity=0.4)
    for x in (-22, 26):
        a.line(f'M{x} -54V16', '#E6C8C4', 2, 0.0)
    wall = rr(-82, 14, 164, 30, 10)
    a.cast(wall, 0, -3, 3, 0.3)
    a.vol(wall, 'paint', edge=6)
    a.line('M-74 30H74', '#FFFFFF', 5, 0.85)
    for side in (-1, 1):
        a.clay(blob([(0, 30), (side * 20, 18), (side * 28, 30), (side * 20, 42)]), RED, soft=4)
    return a.ball(0, 30, 7, RED)


def cream_bowl():
    return filled(bowl, 150, lambda a, x, y, rx, ry: None, c='milk', h=0.42)


def cream(colour):
    a = Food()
    swirl(a, 0, 12, 56, colour, 2)
    return a


def whisk_tool():
    a = Food()
    whisk(a, 118)
    return a


for name, colour in {'raspberry': PINK, 'pistachio': PISTACHIO, 'blueberry': VIOLET}.items():
    D.update(
        {
            f'{name}-macaron': macarons(colour),
            f'{name}-macaron-raw': macarons(colour, True),
            f'{name}-macaron-portion': lying(colour),
            f'{name}-cream': cream(colour),
            f'supply-{name}-macaron': cream_bowl(),
        }
    )
D.update(
    {
        'piping-tray': piping_tray(),
        'dots': dots(),
        'piping-bag': piping_bag(),
        'macaron-oven': macaron_oven(),
        'macaron-oven-glow': macaron_oven('glow'),
        'macaron-oven-door': macaron_oven('door'),
        'macaron-box': macaron_box(),
        'whisk': whisk_tool(),
    }
)


# Milk coffee, from a brass machine with a dome

MUG = 'M-35 -124H35L30 -14Q29 -2 18 -2H-18Q-29 -2 -30 -14Z'


def latte_glass():
    a = Food()
    a.drop(2, -1, 38, 8, 0.34, 4)
    a.pipe('M32 -96H46Q60 -96 58 -80L54 -52Q52 -40 40 -40H30', ('#FFFFFF', '#CDE9F6', '#7DB2D6'), 9)
    return a.flat(MUG, '#DDF3FB', 0.8).flat(el(0, -124, 35, 7), '#9CC9E6', 0.8)


def latte_filling():
    a = Food()
    body = 'M-32 -112H32L27 -16Q26 -7 17 -7H-17Q-26 -7 -27 -16Z'
    return a.clay(
        body,
        'fill',
        soft=8,
        rim=0.05,
        inside=lambda: (a.flat(rr(-40, -52, 80, 60, 2), '#FFF4E2', 0.95, 8), a.flat(rr(-40, -116, 80, 18, 2), '#FFF8EC', 0.9, 3)),
    )


def latte_front():
    a = Food()
    glass(a, MUG, 5, 0.06)
    return a.shine('M-28 -110L-24 -20', 4, 0.8)


def latte_foam():
    a = Food()
    froth = blob(
        [(-36, -116), (-40, -132), (-22, -142), (-6, -148), (14, -144), (34, -138), (39, -122), (32, -110), (0, -104), (-30, -108)]
    )
    a.cast(froth, 1, 3, 2, 0.25)
    a.clay(froth, ('#FFFFFF', '#FFF8EE', '#E0C8B0'), soft=8)
    specks(a, 0, -130, 26, 9, 16, '#9A5A34', 2.4, 1, 0.9)
    macaron(a, 24, -140, PINK, 16, 18)
    return a


def espresso_machine():
    a = Food(520, 820)
    a.drop(3, -4, 172, 20, 0.36, 8)
    a.vol(rr(-160, -320, 320, 300, 34), 'paint', edge=13)
    a.hole(rr(-138, -222, 276, 172, 24), ('#9A6A88', '#6A3E62', '#3E2042'), edge=13)
    a.vol(rr(-172, -46, 344, 46, 18), 'paint', edge=9)
    a.vol(rr(-164, -66, 328, 34, 14), 'trim', edge=7)
    for x in range(-140, 141, 20):
        a.flat(rr(x - 3, -58, 6, 17, 3), '#4A3F69', 0.45)
    for x in (-104, 0, 104):
        a.vol(rr(x - 27, -236, 54, 26, 9), BRASS, edge=5)
        a.vol(rr(x - 9, -214, 18, 22, 5), 'steel', edge=3)
        a.pipe(f'M{x + 22} -224L{x + 48} -216', WALNUT, 11)
    a.vol(rr(-168, -340, 336, 34, 16), BRASS, edge=7)
    dome(a, 0, -334, 138, 150, BRASS, 0.2)
    a.line('M-118 -378Q0 -352 118 -378', '#A06A18', 5, 0.6, 0.8)
    a.vol(el(0, -412, 42), CREAM, edge=6)
    a.line(el(0, -412, 33), PINK[1], 5)
    a.line('M0 -412L16 -430', '#7A2A4A', 6)
    a.vol(rr(-13, -506, 26, 30, 8), BRASS, edge=5)
    a.ball(0, -512, 17, BRASS)
    for side in (-1, 1):
        a.pipe(f'M{side * 60} -300Q{side * 60} -272 {side * 84} -270', BRASS, 11)
        a.ball(side * 88, -270, 11, PINK)
    return a


D.update(
    {
        'latte-glass': latte_glass(),
        'latte-glass-filling': latte_filling(),
        'latte-glass-front': latte_front(),
        'latte-foam': latte_foam(),
        'espresso-machine': espresso_machine(),
    }
)


# What the player taps


def batter_bowl():
    a = filled(bowl, 180, lambda a, x, y, rx, ry: liquid(a, x, y, rx, ry, ('#FFFDF0', '#FBE9B8', '#D8B878')), h=0.44)
    a.pipe('M46 -92L92 -146', 'steel', 9)
    return a


def yolk():
    a = Food()
    a.flat(el(0, 0, 38, 12), '#FFFFFF', 0.8, 2)
    bead(a, 0, -3, 19, 12, ('#FFD84C', '#FFA41E', '#E0700E'))
    return a


def cracked_egg():
    a = Food()
    for side in (-1, 1):
        a.group(f'translate({side * 20} -10) rotate({side * 28})')
        a.clay(
            poly([(-17, 8), (-9, 0), (0, 9), (9, 0), (17, 8), (15, -22), (0, -36), (-15, -22)], 9),
            ('#FFFFFF', '#FBE6D2', '#CFA890'),
            soft=6,
        )
        a.end()
    bead(a, 0, 20, 12, 14, ('#FFD84C', '#FFA41E', '#E0700E'))
    return a


def egg_basket(a, x, y, rx, ry):
    for u, v in ((-0.4, -0.3), (0.42, -0.3), (0, 0.3)):
        a.clay(el(x + u * rx, y + v * ry - 8, 20, 25), ('#FFFFFF', '#FBE0C8', '#CFA080'), soft=8).gloss(
            x + u * rx - 7, y + v * ry - 19, 6, 4, -30
        )


D.update(
    {
        'supply-crepe': batter_bowl(),
        'yolk': yolk(),
        'cracked-egg': cracked_egg(),
        'supply-fried-egg': filled(basket, 132, egg_basket),
        'supply-ham': filled(board, 132, lambda a, x, y, rx, ry: embed(a, ham_slices(), x + 34, y + 40, 0.82)),
        'supply-tomatoes': filled(
            bowl,
            128,
            lambda a, x, y, rx, ry: [
                (
                    a.cast(el(x + u, y + v - 6, 17), 1, 3, 2, 0.3),
                    a.clay(el(x + u, y + v - 6, 18, 17), RED, soft=6),
                    a.gloss(x + u - 6, y + v - 13, 5, 3),
                    leaf(a, x + u, y + v - 20, 11, 6, -40, vein=False),
                )
                for u, v in ((-30, -4), (2, -12), (32, -4), (-14, 8), (18, 8))
            ],
            h=0.42,
        ),
        'supply-spinach': filled(
            crate,
            132,
            lambda a, x, y, rx, ry: [
                leaf(a, x + u, y + 10, 46, 28, t, GREENS if i % 2 else ('#8CD45A', '#3A9440', '#1C5E34'))
                for i, (u, t) in enumerate(((-26, -130), (26, -50), (-12, -108), (12, -72), (0, -90)))
            ],
        ),
        'supply-chocolate': filled(
            pot,
            170,
            lambda a, x, y, rx, ry: (liquid(a, x, y, rx, ry, CHOCOLATE), a.pipe(f'M{x + 14} {y + 4}L{x + 50} {y - 54}', 'steel', 9)),
            c='paint',
        ),
    }
)


# The room: a striped awning over each window, and a tower of macarons


def awning():
    a = Food(1000, 500)
    stripes = 11
    w = 700 / stripes
    for i in range(stripes):
        x = -350 + i * w
        c = MARBLE if i % 2 else ('#FFB4C8', '#F06E94', '#B83E68')
        d = f'M{n(x)} -52H{n(x + w)}V34A{n(w / 2)} {n(w / 2)} 0 0 1 {n(x)} 34Z'
        a.cast(d, 2, 8, 6, 0.22)
        a.vol(d, c, edge=6, bounce=0)
    return a.pipe('M-356 -52H356', BRASS, 12)


def tower():
    a = Food()
    a.drop(2, -3, 76, 12, 0.36, 5)
    a.vol(el(0, -12, 66, 16), BRASS, edge=5)
    a.vol(rr(-9, -40, 18, 30, 5), BRASS, edge=4)
    a.vol(el(0, -42, 78, 18), CREAM, edge=5)
    colours = (PINK, PISTACHIO, VIOLET, ('#FFF0A8', '#FFCE4C', '#D09420'))
    for row, (count, y) in enumerate(((4, -50), (3, -84), (3, -116), (2, -148), (1, -178))):
        for i in range(count):
            macaron(a, (i - (count - 1) / 2) * 35, y, colours[(i + row) % 4], 21)
    return a


D['awning-stripes'], D['macaron-tower'] = awning(), tower()

save_restaurant('019-cafe-macaron', D, sys.argv[1:])
