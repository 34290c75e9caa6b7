"""The ramen bar: noodles, pork cutlet, prawn tempura, green tea."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import basin, blob, el, poly, ring, rr, tub
from clay.ramps import SHADE
from food.cookshop import (
    CEDAR,
    CHINA,
    COPPER,
    GREENS,
    LACQUER,
    RED,
    VERMILION,
    WALNUT,
    bubbles,
    drawn,
    filled,
    flames,
    piece,
    piled,
    wooden_lid,
)
from food.shapes import bead, dome, hsh, leaf, noodles, round_, scatter, specks
from food.station import lock
from food.ware import board, bowl, chest, embed, ground, liquid, within
from kitchen.parts import foot, glass, knob

BROTH = ('#FFE3A6', '#EDB25C', '#BC7630')
NOODLE = ('#FFF7B8', '#FFDB5E', '#D9A030')
PALE_NOODLE = ('#FFFEF2', '#FAF0CC', '#D2BC8C')
WATER = ('#EAFBFF', '#B4E2F2', '#6FAFD6')
CRUMBS = ('#FFCF70', '#DE8A2A', '#96501C')
BATTER = ('#FFF6C0', '#FFD568', '#DC962E')
CABBAGE = ('#F4FFD8', '#BDE88A', '#62A84E')
NORI = ('#5C8A62', '#2A5040', '#16282C')
TEA_LEAF = ('#7FC85A', '#3C8A3C', '#1E5232')
D = {}


# Ramen. Every topping has its own side of the bowl.


def ramen_bowl(a, fill=None):
    def meander(a):
        for x in range(-84, 80, 28):
            y = 24 - (x + 8) ** 2 / 330
            a.line(f'M{x} {n(y + 14)}v-14h17v14h-9v-7', '#FFF3D8', 3.2, 0.95)

    a.drop(2, 66, 66, 12, 0.4, 5)
    a.vol(basin(0, -36, 102, 92, 50, 0.48), VERMILION, edge=12, flat=0.6, inner=meander)
    a.vol(el(0, -36, 103, 51), CHINA, edge=4)
    a.hole(el(0, -35, 95, 44), CHINA, edge=14, opacity=0.35)
    if fill:
        within(a, el(0, -35, 95, 44), fill)
    return a


def ramen():
    a = Food()

    def soup():
        liquid(a, 0, -36, 94, 42, BROTH, swirl=False)
        noodles(a, 0, -28, 66, 26, 14, NOODLE, 7, 34)
        for x, y in ((-6, -8), (10, -12), (-76, -26), (74, -38), (2, -18), (-18, -10)):
            bead(a, x, y, 5, 3.6, GREENS)

    return ramen_bowl(a, soup)


def pork(a, x, y, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    piece(a, el(0, 0, 37, 28), ('#C47A44', '#8E4622', '#582616'), 5)
    a.clay(el(0, -2, 31, 22), ('#FFD2BC', '#F0A08A', '#CC7468'), soft=6, shade=0.4, rim=0)
    a.line('M2 -2C-8 -8 -12 4 0 6C18 8 22 -12 2 -14C-22 -16 -28 6 -12 13', '#FFF4E8', 4, 0.9, 0.5)
    a.end()
    return a


def egg(a, x, y, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    piece(a, el(0, 0, 32, 24), ('#FFFFFF', '#FFFAF0', '#D8B88C'), 5, shade=0.6)
    a.clay(el(2, -1, 18, 14), ('#FFC83C', '#FF8E14', '#E0620E'), soft=5, rim=0).gloss(-4, -6, 6, 3)
    a.end()
    return a


def fish_cake(a, x, y):
    edge = blob([(x + math.cos(i * math.pi / 11) * (30 - i % 2 * 5), y + math.sin(i * math.pi / 11) * (27 - i % 2 * 5)) for i in range(22)])
    piece(a, edge, CHINA, 4)
    return a.line(
        'M' + 'L'.join(f'{n(x + math.cos(t / 4) * t * 0.36)} {n(y + math.sin(t / 4) * t * 0.33)}' for t in range(52)), '#FF4F96', 5.4
    )


def nori(a, x, y, turn):
    a.group(f'translate({x} {y}) rotate({turn})')
    piece(a, rr(-27, -66, 54, 70, 5), NORI, 5, inside=lambda: [a.line(f'M-28 {v}H28', '#8CC08A', 1.6, 0.3) for v in range(-60, 0, 8)])
    a.end()
    return a


def noodle_pot(shut=False):
    a = Food()
    a.drop(2, 150, 104, 12, 0.36, 6)
    a.vol(rr(-108, 100, 216, 52, 16), 'paint', edge=9)
    a.hole(rr(-74, 106, 148, 26, 10), 'iron', edge=6)
    knob(a, -91, 128, 9)
    knob(a, 91, 128, 9)
    for side in (-1, 1):
        a.pipe(f'M{side * 92} 28C{side * 122} 20 {side * 122} 62 {side * 90} 56', 'trim', 10)
    a.vol(tub(0, 0, 98, 90, 74, 46, 30), 'steel', edge=12, flat=0.6, highlight=[(-68, 58, 6, 20, 4, 0.6)])
    a.vol(ring(0, 0, 100, 48, 9, 7), 'trim', edge=4, rule='evenodd', flat=0.8)
    a.hole(el(0, 1, 92, 42), 'steel', edge=9)
    within(a, el(0, 1, 92, 42), lambda: liquid(a, 0, 2, 90, 38, ('#B4E2F2', '#72B6DC', '#3F7FB4')))
    return wooden_lid(a, 96, 45, 6, True) if shut else a


def bowl_place():
    a = Food()
    a.drop(2, 62, 96, 20, 0.3, 5)
    a.vol(el(0, 52, 98, 26), 'trim', edge=6)
    return ramen_bowl(a)


D.update(
    {
        'ramen-noodles': ramen(),
        'bowl-place': bowl_place(),
        'noodle-pot': noodle_pot(),
        'noodle-pot-shut': noodle_pot(True),
        'ramen-noodles-raw': drawn(lambda a: noodles(a, 0, 8, 62, 24, 16, PALE_NOODLE, 6, 34)),
        'ramen-noodles-grill': drawn(lambda a: noodles(a, 0, 8, 72, 27, 22, NOODLE, 8, 38)),
        'roast-pork': pork(pork(Food(), -58, -46, -24), -44, -24, -8),
        'soft-egg': egg(egg(Food(), 62, -42, -20), 42, -20, -8),
        'fish-cake': fish_cake(fish_cake(Food(), -16, -84), 24, -76),
        'nori': nori(nori(Food(), -20, -62, -12), 20, -60, 12),
        'pot-lid': wooden_lid(Food(), 96, 45, 6),
        'pot-fire': flames(63, 34),
        'pot-bubbles': bubbles(80, 31, WATER),
    }
)


# The cutlet, cut in strips, with cabbage behind it


def crumbed(a, outline, colour, x, y, rx, ry, count):
    piece(
        a,
        outline,
        colour,
        10,
        inside=lambda: (
            specks(a, x, y, rx, ry, count, colour[0], 2.6, 1, 0.9),
            specks(a, x + 2, y + 2, rx, ry, count // 2, colour[2], 2, 2, 0.7),
        ),
    )


def whole_cutlet(colour, x=0, y=0):
    a = Food()
    crumbed(a, blob(round_(x, y - 6, 82, 40, 0.07, 3)), colour, x, y - 6, 80, 38, 90)
    return a


def cutlet():
    a = Food()
    for x, half in ((58, 24), (29, 33), (0, 36), (-29, 34), (-58, 26)):
        a.group(f'translate({x - 4} -12) rotate(14)')
        piece(a, rr(-20, -half + 4, 30, half * 2 + 4, 11), ('#FFFFFF', '#FFEBD8', '#DDB090'), 4)
        crumbed(a, rr(-14, -half - 2, 30, half * 2, 12), CRUMBS, 0, -2, 14, half, 24)
        a.end()
    return a


def shreds(a, x, y, rx, ry, count=34, seed=1):
    piece(a, blob(round_(x, y, rx, ry, 0.1, seed)), CABBAGE)
    chance = hsh(seed)
    for u, v in scatter(x, y - 2, rx * 0.88, ry * 0.88, count, seed):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(-70, 70)})')
        a.pipe('M-14 3Q0 -8 14 3', CABBAGE if chance.random() < 0.7 else GREENS, 4.6)
        a.end()
    return a


def tomato(a, x, y, r=20):
    a.cast(el(x, y, r), 1, 4, 3, 0.35)
    a.clay(el(x, y, r, r * 0.94), RED, soft=7).gloss(x - r * 0.4, y - r * 0.3, r * 0.25, r * 0.14, -40)
    for turn in range(0, 360, 72):
        leaf(a, x + 2, y - r * 0.6, r * 0.55, 4, turn, vein=False, shadow=False)
    return a


def brown_sauce():
    a = Food()
    zigzag = 'M-70 -6L-48 -36L-42 6L-16 -40L-12 8L14 -40L18 6L42 -32L48 0'
    a.group('translate(1 3)')
    a.line(zigzag, SHADE, 12, 0.3, 2)
    a.end()
    return a.pipe(zigzag, ('#A45A3C', '#54221A', '#2E1014'), 12)


def cutlet_pan(shut=False):
    a = Food()
    a.drop(2, 124, 94, 11, 0.36, 6)
    foot(a, -66, 108, 30, 20)
    foot(a, 66, 108, 30, 20)
    a.vol(rr(-100, 30, 200, 86, 18), 'paint', edge=9)
    knob(a, 0, 88, 14)
    for x in (-72, -58, -44, 44, 58, 72):
        a.flat(rr(x - 3, 76, 6, 24, 3), '#5A1830', 0.45)
    rim = rr(-102, -62, 204, 120, 26)
    a.cast(rim, 0, 4, 3, 0.35)
    a.vol(rim, 'trim', edge=7, flat=0.4)
    well = rr(-90, -51, 180, 97, 19)
    a.hole(well, 'iron', edge=10)
    a.clay(rr(-85, -38, 170, 82, 17), 'oil', soft=12, rim=0.1).shine('M-68 -8Q-62 -26 -30 -28', 4, 0.7)
    if shut:
        a.vol(rr(-95, -60, 190, 110, 22), 'steel', edge=12, flat=0.6)
        lock(a, 0, -16, 0.9)
    return a


def cabbage_board():
    a = Food()
    a.drop(2, -6, 104, 16, 0.36, 6)
    a.vol(rr(-104, -96, 208, 94, 18), 'trim', edge=6)
    a.vol(rr(-104, -112, 208, 90, 18), CEDAR, edge=7)
    [a.vol(rr(x, -114, 22, 94, 9), 'trim', edge=5) for x in (-108, 86)]

    def veins():
        for d in ('M-38 -52Q-44 -110 -30 -160', 'M-40 -84Q-70 -96 -84 -122', 'M-40 -96Q-12 -106 4 -130', 'M-38 -66Q-4 -74 14 -98'):
            a.line(d, '#F8FFE6', 4.4, 0.9, 0.6)

    piece(a, blob(round_(-38, -106, 56, 54, 0.03)), CABBAGE, 16, inside=veins)
    for side in (-1, 1):
        piece(
            a,
            blob([(-38, -50), (-38 + side * 44, -58), (-38 + side * 64, -112), (-38 + side * 40, -100), (-38 + side * 22, -72)]),
            GREENS,
            6,
        )
    return shreds(a, 56, -48, 36, 16, 16)


def cleaver():
    a = Food()
    blade = rr(-30, -62, 78, 50, (8, 4, 6, 20))
    a.cast(blade, 2, 6, 4, 0.3)
    a.vol(blade, 'steel', edge=5, flat=0.6)
    a.line('M-18 -17H44', '#FFFFFF', 4, 0.9)
    a.pipe('M52 -52H88', WALNUT, 17)
    return a.vol(rr(44, -62, 10, 20, 3), 'trim', edge=2)


def cabbage_bowl(front=False):
    a = Food()
    wall = 'M-88 0A88 36 0 0 0 88 0Q84 68 0 70Q-84 68 -88 0Z'
    if front:
        return a.vol(wall, CEDAR, edge=9, flat=0.6).pipe('M-86 1A86 35 0 0 0 86 1', 'trim', 8)
    a.drop(2, 68, 62, 11, 0.4, 5)
    a.vol(el(0, 0, 90, 39), 'trim', edge=4)
    return a.hole(el(0, 1, 82, 33), CEDAR, edge=12)


def black_plate():
    a = Food()
    a.drop(2, 40, 100, 16, 0.34, 5)
    a.vol(rr(-106, -52, 212, 102, 34), 'trim', edge=5)
    a.vol(rr(-101, -50, 202, 92, 30), LACQUER, edge=6)
    return a.hole(rr(-86, -39, 172, 68, 22), LACQUER, edge=5, opacity=0.3)


D.update(
    {
        'cutlet': cutlet(),
        'cutlet-raw': whole_cutlet(('#FFFBF0', '#F8DCC4', '#D8A494')),
        'cutlet-grill': whole_cutlet(CRUMBS),
        'cabbage': shreds(shreds(Food(), -42, -58, 44, 28), 10, -68, 46, 30, seed=2),
        'cabbage-portion': shreds(Food(), 0, -4, 40, 26),
        'brown-sauce': brown_sauce(),
        'little-tomatoes': tomato(tomato(Food(), 80, -30), 72, 10, 22),
        'cutlet-pan': cutlet_pan(),
        'cutlet-pan-shut': cutlet_pan(True),
        'pan-bubbles': bubbles(78, 34, ('#FFFFFF', '#FFF0B0', '#E9AE3C')),
        'supply-cabbage': cabbage_board(),
        'cleaver': cleaver(),
        'cabbage-bowl': cabbage_bowl(),
        'cabbage-bowl-front': cabbage_bowl(True),
        'plate-black': black_plate(),
    }
)


# Tempura: prawns lean on each other, tails up


def long_prawn(a, x, y, turn, raw):
    a.group(f'translate({x} {y}) rotate({turn})')
    for fan in (-26, 26):
        a.group(f'translate(44 0) rotate({fan})')
        piece(a, blob([(0, -4), (20, -9), (36, 0), (20, 9), (0, 4)]), RED, 4)
        a.end()
    body = blob([(-58, 0), (-48, -17), (-20, -19), (14, -15), (48, -8), (48, 8), (14, 15), (-20, 19), (-48, 17)])
    if raw:
        piece(
            a,
            body,
            ('#FFF0EA', '#FFB8A8', '#D8808C'),
            inside=lambda: [a.line(f'M{u} -20Q{u + 8} 0 {u} 20', '#F0705C', 4, 0.7, 0.8) for u in range(-40, 44, 16)],
        )
    else:
        piece(a, body, BATTER)
        for i, (u, v) in enumerate(scatter(-6, 0, 52, 16, 26, x)):
            bead(a, u, v, 4.5 + i % 3, 4, BATTER, highlight=0.3)
    a.end()
    return a


def prawns(raw, spots):
    a = Food()
    for x, y, turn in spots:
        long_prawn(a, x, y, turn, raw)
    return a


def dip():
    a = Food()
    a.drop(64, 30, 30, 7, 0.4)
    a.vol(basin(62, -4, 40, 32, 20, 0.5), ('#9CC8FF', '#3F7FDC', '#27449A'), edge=6)
    a.vol(el(62, -4, 41, 21), CHINA, edge=3)
    liquid(a, 62, -6, 35, 16, ('#C8783C', '#7A3A1C', '#48200F'), swirl=False)
    dome(a, 66, -2, 11, 12, CHINA, shadow=0)
    return a


def tempura_pot():
    a = Food()
    a.drop(2, 138, 112, 14, 0.36, 7)
    a.vol(rr(-110, 90, 220, 50, 18), LACQUER, edge=9)
    knob(a, 0, 120, 12)
    for side in (-1, 1):
        a.pipe(f'M{side * 120} -8C{side * 164} -26 {side * 164} 34 {side * 118} 26', 'trim', 11)
    dents = lambda a: [a.flat(el(x, y, 7, 4.5), '#FFE3C8', 0.4, 1.2) for x, y in scatter(0, 66, 100, 26, 24)]
    a.vol(basin(0, -4, 128, 92, 56, 0.6), COPPER, edge=14, flat=0.7, inner=dents)
    a.vol(ring(0, -4, 130, 58, 11, 8), 'trim', edge=5, rule='evenodd', flat=0.8)
    a.hole(el(0, -3, 120, 51), COPPER, edge=9)
    within(a, el(0, -3, 120, 51), lambda: liquid(a, 0, -2, 116, 47, ('#F2BE5A', '#CE8428', '#96521C')))
    return a


def tempura_tray():
    a = Food()
    a.drop(2, 30, 92, 14, 0.34, 5)
    a.vol(el(0, 2, 98, 42), 'trim', edge=5)
    a.vol(
        el(0, -1, 91, 36),
        CEDAR,
        edge=5,
        inner=lambda a: [a.line(f'M{x} -40l20 80M{x + 20} -40l-20 80', CEDAR[2], 2, 0.5) for x in range(-100, 90, 14)],
    )
    paper = poly([(-70, -2), (-14, -34), (66, -10), (8, 28)], 3)
    a.cast(paper, 1, 2, 2, 0.3)
    return a.vol(paper, CHINA, edge=3)


IN_OIL = ((-16, -22, -8), (-4, 14, -4))
D.update(
    {
        'tempura': prawns(False, ((-46, -36, -68), (-16, -34, -52), (-10, -10, -30))),
        'tempura-raw': prawns(True, IN_OIL),
        'tempura-grill': prawns(False, IN_OIL),
        'dip': dip(),
        'tempura-pot': tempura_pot(),
        'tempura-tray': tempura_tray(),
        'tempura-bubbles': bubbles(102, 38, ('#FFFFFF', '#FFF0B0', '#E9AE3C'), 34),
    }
)


# Tea; (0, 0) is the foot of the glass.

GLASS = 'M-50 -104H50Q52 -20 30 -8V0H-30V-8Q-52 -20 -50 -104Z'


def tea_glass():
    a = Food()
    a.drop(2, 0, 40, 8, 0.34, 4)
    return a.flat(GLASS, '#DDF3FB', 0.85).flat(el(0, -104, 50, 11), '#9CC9E6', 0.85)


def tea_front():
    a = Food()
    glass(a, GLASS, 6, 0.06)
    a.line(el(0, -104, 49, 11), '#FFFFFF', 3, 0.9)
    for turn in range(0, 360, 72):
        t = math.radians(turn - 90)
        bead(a, 12 + math.cos(t) * 10, -56 + math.sin(t) * 10, 7.5, 7.5, ('#FFF0F6', '#FFB0D0', '#E870A4'), highlight=0)
    bead(a, 12, -56, 4, 4, 'honey')
    return a.shine('M-39 -86Q-38 -44 -28 -26', 4.5, 0.8)


def tea_filling():
    a = Food()
    a.clay('M-45 -88H45Q45 -24 25 -13H-25Q-45 -24 -45 -88Z', 'fill', soft=12, rim=0.05)
    return a.flat(el(0, -88, 45, 9), '#E6F8A8')


def leaves(a, x, y, rx, ry, count):
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count)):
        leaf(a, u, v, 22, 6, i * 77, TEA_LEAF, vein=False)
    return a


def leaves_in_glass():
    a = tea_glass()
    within(a, GLASS, lambda: leaves(a, 0, -26, 24, 12, 18))
    embed(a, tea_front())
    return a


def teapot():
    """It stands on (0, 0); the lip of its spout is at (-102, -92)."""
    a = Food()
    iron = ('#8FD8C4', '#3C9C8C', '#1E5C62')
    a.pipe('M-44 -96C-58 -190 58 -190 44 -96', CEDAR, 12)
    a.clay(blob([(-54, -28), (-88, -48), (-108, -92), (-94, -96), (-76, -72), (-54, -70)]), iron, soft=6)
    studs = lambda: [bead(a, x + row % 2 * 8, -84 + row * 14, 3.6, 3.6, iron) for row in range(4) for x in range(-72, 72, 16)]
    a.clay(blob([(-44, -2), (-72, -40), (-54, -94), (0, -106), (54, -94), (72, -40), (44, -2), (0, 4)]), iron, soft=16, inside=studs)
    a.vol(el(0, -100, 40, 13), 'trim', edge=4)
    a.ball(0, -116, 11, 'trim')
    return a.gloss(-40, -70, 7, 15, 24, 0.45)


def brazier():
    a = Food()
    a.drop(2, -2, 84, 13, 0.38, 6)
    a.vol(tub(0, -84, 88, 72, 66, 26, 24), 'paint', edge=11, flat=0.6)
    a.vol(el(0, -84, 90, 28), 'trim', edge=5)
    a.hole(el(0, -84, 78, 20), 'iron', edge=6)
    a.flat(el(0, -80, 66, 14), '#FF9A34', 0.9, 3)
    a.hole(rr(-34, -46, 68, 32, 14), 'iron', edge=5)
    embed(a, flames(18, 22), 0, -16)
    return a


def tea_tray():
    a = Food()
    a.drop(2, 40, 190, 14, 0.34, 6)
    a.vol(rr(-194, -34, 388, 78, 18), WALNUT, edge=7)
    a.vol(rr(-194, -46, 388, 76, 18), 'trim', edge=5)
    a.vol(
        rr(-186, -40, 372, 62, 13),
        CEDAR,
        edge=4,
        inner=lambda a: [a.line(f'M{x} -42V24', CEDAR[2], 2.4, 0.5) for x in range(-180, 186, 15)],
    )
    for x in (-124, 0, 124):
        a.vol(el(x, -5, 48, 18), VERMILION, edge=4)
    return a


D.update(
    {
        'tea-glass': tea_glass(),
        'tea-glass-front': tea_front(),
        'tea-glass-filling': tea_filling(),
        'tea-leaves': leaves_in_glass(),
        'teapot': teapot(),
        'brazier': brazier(),
        'tea-tray': tea_tray(),
        'water': Food().pipe('M0 0Q-5 40 0 96', WATER, 10),
    }
)


# What the player taps


def box(a, w, fill):
    """A lacquer box."""
    ground(a, w)
    a.vol(rr(-w / 2, -112, w, 110, 14), 'trim', edge=5)
    a.hole(rr(-w / 2 + 7, -105, w - 14, 84, 10), VERMILION, edge=9)
    fill(a, 0, -68, w * 0.4, 30)
    front = rr(-w / 2, -38, w, 38, 11)
    a.cast(front, 0, -2, 3, 0.3)
    a.vol(front, LACQUER, edge=6)
    a.line(f'M{-w / 2 + 14} -19H{w / 2 - 14}', '#F2C45A', 3, 0.9)


def jug(colour, inside, mark):
    a = Food()
    a.drop(2, -2, 52, 11, 0.38, 5)
    a.pipe('M42 -96C80 -100 78 -40 46 -40', 'trim', 10)
    a.clay(
        blob([(-36, -2), (-54, -44), (-42, -96), (-58, -122), (0, -120), (40, -118), (40, -94), (54, -44), (36, -2), (0, 3)]),
        colour,
        soft=14,
    )
    a.vol(el(-6, -119, 50, 15), 'trim', edge=3)
    liquid(a, -6, -121, 43, 11, inside, swirl=False)
    a.vol(el(0, -52, 33, 29), 'paper', edge=3)
    mark(a)
    return a


def caddy():
    a = Food()
    bowl(
        a,
        170,
        lambda a, x, y, rx, ry: (dome(a, x, y + ry * 0.7, rx, 52, TEA_LEAF), leaves(a, x, y - 6, rx * 0.76, ry * 0.8, 54)),
        c=('#8FD8C4', '#3C9C8C', '#1E5C62'),
        h=0.42,
    )
    return a


D.update(
    {
        'supply-ramen-noodles': filled(
            box,
            146,
            lambda a, x, y, rx, ry: [noodles(a, u, v, 42, 20, 16, NOODLE, 5.5, 22, u) for u, v in ((-20, -82), (22, -70), (-12, -48))],
        ),
        'supply-roast-pork': filled(
            box, 146, lambda a, x, y, rx, ry: [pork(a, u, v, -14) for u, v in ((28, -86), (-26, -84), (24, -58), (-24, -54))]
        ),
        'supply-soft-egg': filled(
            box, 146, lambda a, x, y, rx, ry: [egg(a, u, v, -14) for u, v in ((-28, -88), (30, -86), (-28, -54), (30, -54))]
        ),
        'supply-fish-cake': filled(
            box, 146, lambda a, x, y, rx, ry: [fish_cake(a, u, v) for u, v in ((-30, -88), (30, -88), (-28, -56), (26, -56))]
        ),
        'supply-nori': filled(
            box, 146, lambda a, x, y, rx, ry: [nori(a, u, v, u / 2) for u, v in ((-30, -56), (30, -56), (-18, -34), (16, -30))]
        ),
        'supply-cutlet': filled(board, 176, piled(D['cutlet-raw'], 0.66, ((0.06, -0.5, -6), (-0.06, 0.5, 4)))),
        'supply-brown-sauce': jug(WALNUT, ('#A45A3C', '#54221A', '#2E1014'), lambda a: embed(a, D['brown-sauce'], 4, -46, 0.38)),
        'supply-little-tomatoes': filled(
            bowl,
            144,
            lambda a, x, y, rx, ry: [tomato(a, x + u, y + v) for u, v in ((-18, -22), (20, -20), (-42, -2), (42, 0), (0, 4))],
            c=CHINA,
        ),
        'supply-tempura': filled(chest, 186, lambda a, x, y, rx, ry: [long_prawn(a, x - 8, y + v, -8, True) for v in (-26, -2, 22)]),
        'supply-dip': jug(
            ('#9CC8FF', '#3F7FDC', '#27449A'), ('#C8783C', '#7A3A1C', '#48200F'), lambda a: embed(a, D['dip'], -40, -56, 0.64)
        ),
        'supply-tea-leaves': caddy(),
    }
)


# The room


def noren():
    a = Food(1100, 600)
    for i, x in enumerate(range(-300, 300, 120)):
        cloth = rr(x + 3, 0, 114, 128, (2, 2, 10, 10))
        a.cast(cloth, 2, 6, 5, 0.22)
        a.vol(cloth, 'paint', edge=6, bounce=0)
        if i % 2:
            fish_cake(a, x + 60, 72)
        else:
            a.flat(f'M{x + 24} 70H{x + 96}Q{x + 92} 104 {x + 60} 106Q{x + 28} 104 {x + 24} 70Z', '#FFF6E4')
            for u in (44, 60, 76):
                a.line(f'M{x + u} 60q-8 -8 0 -15t0 -15', '#FFF6E4', 4.4)
    return a.pipe('M-322 4H322', CEDAR, 13)


def lucky_cat():
    a = Food()
    a.drop(2, -2, 66, 12, 0.36, 5)
    a.vol(rr(-68, -26, 136, 26, 12), 'plum', edge=6)
    a.clay(blob([(-48, -20), (-52, -70), (-30, -112), (30, -112), (52, -70), (48, -20), (0, -14)]), CHINA, soft=14)
    a.pipe('M42 -88Q72 -104 66 -146', CHINA, 28)
    for side in (-1, 1):
        a.clay(poly([(side * 46, -150), (side * 44, -196), (side * 8, -172)], 8), CHINA, soft=5)
        a.flat(poly([(side * 38, -162), (side * 38, -184), (side * 20, -172)], 4), '#FF8FA8')
    a.pipe('M-36 -102Q0 -82 36 -102', VERMILION, 11)
    a.clay(el(0, -138, 54, 42), CHINA, soft=12)
    a.ball(0, -86, 10, 'honey')
    for side in (-1, 1):
        a.line(f'M{side * 32} -138q{-side * 10} -11 {-side * 20} 0M0 -126q{side * 6} 11 {side * 13} 2', '#4A3050', 3.4)
        a.flat(el(side * 35, -124, 8, 5), '#FF8FA8', 0.7, 2)
    a.flat(el(0, -129, 4.5, 3.4), '#F0607C')
    a.vol(el(-10, -48, 22, 28), 'honey', edge=5)
    return a.pipe('M-44 -74L-28 -58', CHINA, 22)


D['noren'], D['lucky-cat'] = noren(), lucky_cat()

save_restaurant('015-ramen', D, sys.argv[1:])
