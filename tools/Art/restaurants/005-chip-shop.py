"""London's chip shop: battered cod, fried chicken, steamed pudding and cider from hand pumps."""

import math
import sys

from clay.food import Food, dense, save_restaurant
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, ring, rr, tub
from food.london import BRASS, ENAMEL, MAHOGANY, NAVY, STEEL, drawn, drink, drip_tray, heap, part, piece, spoon, supply
from food.shapes import bead, cherry, dome, fish, hsh, leaf, pour, round_, scatter, specks
from food.station import lock
from food.ware import board, bowl, chest, embed, pot, within
from kitchen.parts import glass, knob, lamp, streak

BATTER = ('#FFE596', '#F2AE38', '#B5641A')
CRUMBED = ('#F5B062', '#C9702A', '#7E3818')
PEAS = ('#C9F07E', '#6CC040', '#2E823A')
SLAW = ('#E9A8F0', '#A548BC', '#5E2280')
RED = ('#FF8A6F', '#E8282A', '#9A1226')
TOFFEE = ('#D98A4A', '#8E4420', '#4E2016')
D = {}


# Food


def cod(raw):
    a = Food()
    edge = [
        (-94, 12),
        (-80, -10),
        (-54, -22),
        (-24, -28),
        (8, -24),
        (38, -16),
        (62, -8),
        (80, -22),
        (97, -22),
        (91, 2),
        (96, 24),
        (78, 24),
        (60, 15),
        (32, 26),
        (0, 35),
        (-36, 38),
        (-72, 32),
    ]

    def crisp():
        for i, (x, y) in enumerate(scatter(-12, 4, 72, 22, 22)):
            a.line(f'M{n(x - 6)} {n(y)}q6 5 12 -1', BATTER[2], 3, 0.5, 0.7)
            a.line(f'M{n(x - 6)} {n(y - 4)}q5 -4 10 -1', '#FFF6CC', 3.2, 0.8, 0.6)

    flakes = lambda: [a.line(f'M{x} -26q-16 28 0 60', '#DDB4B0', 3, 0.7, 0.6) for x in range(-60, 60, 20)]
    piece(a, blob(edge), ('#FFFFFF', '#FBE9E2', '#C9A8B8') if raw else BATTER, 12, inside=flakes if raw else crisp)
    return a.gloss(-50, -8, 18, 4, -16, 0.5)


def chip(a, x, y, turn, length=70):
    a.group(f'translate({n(x)} {n(y)}) rotate({n(turn)})')
    piece(a, rr(-9, -length, 18, length, 4), ('#FFF8B8', '#FFDC52', '#D9961E'), 4)
    a.flat(rr(-7, -length + 1, 14, 6, 2), '#E9A030', 0.7, 1)
    a.end()


def chips(a):
    for x, turn, length in ((-52, -34, 66), (-44, -14, 78), (-30, 4, 82), (-14, 22, 72), (-52, -52, 52), (-36, -24, 56), (-24, 10, 56)):
        chip(a, x, -12, turn, length)


def peas(a, x=50, y=-40, rx=38, ry=25, count=20):
    piece(a, blob(round_(x, y, rx, ry, 0.08)), PEAS)
    for u, v in sorted(scatter(x, y - 4, rx * 0.84, ry * 0.84, count), key=lambda at: at[1]):
        bead(a, u, v, 8, 7.4, PEAS)


def drumstick(a, x, y, turn, raw):
    a.group(f'translate({x} {y}) rotate({turn})')
    a.pipe('M20 0H66', 'bone', 13)
    bead(a, 70, -7, 9, 9, 'bone')
    bead(a, 70, 7, 9, 9, 'bone')
    edge = dense([(-56, 0), (-42, -27), (-10, -29), (20, -14), (42, -9), (42, 9), (20, 14), (-10, 29), (-42, 27)], 3)
    chance = hsh(x)
    rough = 0 if raw else 2.6
    crumbs_ = lambda: raw or (specks(a, -12, 0, 42, 22, 24, '#FFD98E', 3.2, opacity=0.9), specks(a, -10, 2, 40, 22, 15, '#7E3818', 2.6, 5))
    piece(
        a,
        blob([(u + chance.uniform(-rough, rough), v + chance.uniform(-rough, rough)) for u, v in edge]),
        'raw-chicken' if raw else CRUMBED,
        10,
        inside=crumbs_,
    )
    a.gloss(-30, -14, 12, 4, -14, 0.45)
    a.end()


def drumsticks(raw):
    return drawn(lambda a: (drumstick(a, -22, -14, -22, raw), drumstick(a, 14, 14, -12, raw)))


def red_sauce(a):
    part(a, tub(-52, -62, 34, 27, 30, 15), ENAMEL, 5)
    a.vol(el(-52, -62, 35, 16), ENAMEL, edge=3)
    dome(a, -52, -61, 29, 20, RED, 0.38, shadow=0)
    a.pipe('M-58 -8Q-50 -34 -38 -14T-16 -8T6 6', RED, 9)


def slaw(a, x=50, y=-56, rx=40, ry=23, count=24):
    piece(a, blob(round_(x, y, rx, ry, 0.1)), SLAW)
    chance = hsh(3)
    for i, (u, v) in enumerate(scatter(x, y - 2, rx * 0.84, ry * 0.84, count)):
        a.group(f'translate({n(u)} {n(v)}) rotate({chance.randint(-70, 70)})')
        a.pipe('M-12 3Q0 -7 12 3', 'white' if i % 5 == 0 else SLAW, 6)
        a.end()


def pudding(a):
    a.drop(2, 10, 66, 18)
    piece(a, el(0, 2, 68, 24), 'custard', 6)
    body = 'M-52 0L-42 -58Q-38 -78 0 -78Q38 -78 42 -58L52 0Q48 18 0 18Q-48 18 -52 0Z'
    piece(a, body, TOFFEE, 12, inside=lambda: specks(a, 0, -14, 42, 24, 12, '#3A1620', 3.6, opacity=0.8))
    pour(
        a,
        [
            (-42, -60),
            (-28, -79),
            (0, -83),
            (28, -79),
            (43, -60),
            (44, -36),
            (33, -32),
            (26, -48),
            (14, -42),
            (8, -20),
            (-4, -22),
            (-10, -46),
            (-24, -46),
            (-32, -30),
            (-44, -36),
        ],
        ('#FFFBE0', '#FFE98E', '#E0B048'),
        6,
    )
    leaf(a, 2, -80, 28, 11, -20)
    cherry(a, -2, -86, 12)


def head(a):
    froth = blob([(-38, -118), (-26, -134), (0, -138), (26, -134), (38, -118), (30, -108), (0, -106), (-30, -108)])
    piece(a, froth, ('#FFFFFF', '#FFF8E4', '#DDC7A4'), 6)
    leaf(a, 0, -78, 15, 6, -35, shadow=False)
    a.clay(blob([(0, -75), (12, -78), (19, -64), (12, -46), (0, -46), (-12, -46), (-19, -64), (-12, -78)]), 'apple', soft=5)


D.update(
    {
        'cod': cod(False),
        'cod-raw': cod(True),
        'chips': drawn(chips),
        'mushy-peas': drawn(peas),
        'drumsticks': drumsticks(False),
        'drumsticks-raw': drumsticks(True),
        'red-sauce': drawn(red_sauce),
        'slaw': drawn(slaw),
        'steamed-pudding': drawn(pudding),
        'cider-head': drawn(head),
    }
)
D.update(
    drink(
        'pint',
        'M-36 -122H36Q44 -96 36 -80L28 -8Q28 0 20 0H-20Q-28 0 -28 -8L-36 -80Q-44 -96 -36 -122Z',
        'M-33 -112H33Q38 -96 32 -80L24 -10H-24L-32 -80Q-38 -96 -33 -112Z',
        before=lambda a: a.shine('M-27 -100L-20 -18', 4),
    )
)


# Ware


def newspaper(a):
    a.drop(2, 34, 100, 20, 0.34, 6)
    a.vol(poly([(-92, -42), (92, -42), (107, 54), (-107, 54)], 14), 'trim', edge=6)

    def print_(a):
        a.line('M-84 35H-6', '#3E3858', 10, 0.85, cap='butt')
        a.flat(rr(-76, -34, 44, 30, 2), '#8E9CB8', 0.7)
        for y in range(-34, 46, 9):
            a.line(f'M8 {y}H46M54 {y}H{84 + y / 5}' + (f'M-80 {y}H-4' if 0 < y < 26 else ''), '#6E6888', 3, 0.6, cap='butt')

    part(
        a,
        poly([(-86, -50), (-6, -42), (90, -52), (92, 0), (101, 44), (8, 50), (-100, 46), (-90, -4)], 5),
        ('#FFFFFF', '#EEF0F4', '#B4B8CC'),
        6,
        inner=print_,
    )


def enamel_dish(a):
    a.drop(2, 40, 94, 18, 0.34, 6)
    a.vol(rr(-98, -20, 196, 74, 34), 'trim', edge=7)
    a.vol(rr(-106, -48, 212, 92, 40), NAVY, edge=3)
    a.vol(rr(-101, -44, 202, 83, 37), ENAMEL, edge=4)
    a.hole(rr(-88, -35, 176, 66, 30), ('#FFFFFF', '#F4F0F0', '#C9C4D8'), edge=7, opacity=0.25)


# The frying range

VAT = rr(-92, -62, 184, 128, 18)


def hen(a):
    for x in (-4, 4):
        a.ball(x + 10, -15, 4.5, 'tomato')
    a.vol('M-24 -12Q-12 -2 2 -4Q4 -16 14 -13Q21 -11 20 -5L27 -2L20 1Q18 16 -2 16Q-22 14 -24 -12Z', ENAMEL, edge=3)
    a.flat(el(14, -6, 1.8), '#2B2145')


def fryer(colour, badge, shut=False):
    a = Food()
    a.drop(2, 140, 106, 12, 0.36, 6)
    part(
        a,
        'M-110 -60V-104Q-110 -112 -100 -114Q0 -150 100 -114Q110 -112 110 -104V-60Z',
        colour,
        8,
        inner=lambda a: [
            a.line(f'M0 -66L{n(150 * math.cos(t * 0.35))} {n(-66 - 120 * math.sin(t * 0.35))}', '#FFFFFF', 6, 0.4) for t in range(1, 9)
        ],
    )
    a.vol(rr(-110, 40, 220, 98, 14), colour, edge=9, inner=lambda a: a.pipe('M-110 128H110', 'trim', 7))
    knob(a, -74, 103, 12)
    lamp(a, 74, 103, 8)
    a.group('translate(0 103)')
    badge(a)
    a.end()
    part(a, rr(-110, -78, 220, 158, 18), 'trim', 8, flat=0.4)
    a.hole(VAT, 'iron', edge=10)
    within(a, VAT, lambda: a.clay(rr(-92, -48, 184, 120, 16), ('#F7C04A', '#C97F1E', '#84461A'), soft=14))
    a.shine('M-76 -30Q-60 -40 -30 -38', 4, 0.5)
    if shut:
        part(a, rr(-100, -72, 200, 142, 22), STEEL, 12, flat=0.6)
        part(a, rr(-36, -50, 72, 15, 7), colour, 4)
        lock(a, 0, 0)
    return a


def wire_basket(a):
    side = poly([(-86, 22), (86, 22), (78, 56), (-78, 56)], 8)
    within(a, side, lambda: a.line(''.join(f'M{x} 20l36 40M{x + 36} 20l-36 40' for x in range(-120, 100, 17)), '#EEF2FA', 2.4, 0.9))
    a.pipe(rr(-86, -46, 172, 72, 14), STEEL, 6)
    a.pipe('M-84 26L-78 56H78L84 26', STEEL, 4)
    a.pipe('M0 28V52', STEEL, 8)
    a.pipe('M0 54V76', 'tomato', 17)


def fish_badge(a):
    a.vol('M-30 0Q-8 -24 16 -4L30 -14Q26 0 30 14L16 4Q-8 24 -30 0Z', ENAMEL, edge=3)
    a.flat(el(-17, -2, 2.4), '#2B2145')


ORANGE = ('#FFC070', '#F2862E', '#B04E1E')
for name, colour, badge in (('fish-fryer', 'paint', fish_badge), ('chicken-fryer', ORANGE, hen)):
    D[name], D[name + '-shut'] = fryer(colour, badge), fryer(colour, badge, True)
D['oil-bubbles'] = drawn(
    lambda a: [
        bead(a, x, y, 5 + i * 7 % 5, 4 + i * 7 % 4, ('#FFFFFF', '#FFF0B0', '#E9AE3C'))
        for i, (x, y) in enumerate(scatter(0, 10, 84, 50, 44, 2))
    ]
)


# The pudding steamer and the pumps, on their feet


def steamer(a):
    a.drop(2, -4, 150, 16, 0.36, 7)
    a.vol(rr(-140, -50, 280, 50, 18), 'iron', edge=8)
    knob(a, -92, -24, 13)
    lamp(a, 92, -24, 9)
    for side in (-1, 1):
        a.pipe(f'M{side * 130} -180C{side * 178} -186 {side * 178} -130 {side * 128} -134', 'trim', 14)
    part(a, tub(0, -206, 136, 124, 146, 32), 'paint', 15, flat=0.6, highlight=[(-108, -140, 7, 34, 0, 0.5)])
    a.vol(el(0, -206, 138, 33), 'trim', edge=6)
    a.hole(el(0, -205, 124, 25), 'iron')
    window = rr(-92, -160, 184, 90, 34)
    a.pipe(window, 'trim', 16)
    a.hole(window, ('#FFF3D0', '#F2C98E', '#B07A58'), edge=9)
    for x in (-42, 42):
        embed(a, D['steamed-pudding'], x, -90, 0.56)
    glass(a, window, 5, 0.12, highlight=[streak(-80, -160, 18, 90)])


def steamer_lid(a):
    part(
        a, 'M-134 0Q-120 -62 0 -64Q120 -62 134 0Q124 28 0 30Q-124 28 -134 0Z', ENAMEL, 13, flat=0.7, highlight=[(-60, -32, 30, 8, -16, 0.8)]
    )
    a.pipe('M-132 2Q-120 28 0 29Q120 28 132 2', 'trim', 10)
    a.ball(0, -66, 20, 'paint')


def pumps():
    a = Food(520, 760)
    a.drop(3, -4, 180, 20, 0.36, 8)
    part(a, 'M-172 -240V-380Q-172 -410 -140 -414Q0 -490 140 -414Q172 -410 172 -380V-240Z', MAHOGANY, 12)
    mirror = 'M-150 -250V-378Q-150 -392 -130 -396Q0 -462 130 -396Q150 -392 150 -378V-250Z'
    a.hole(mirror, ('#D8F5D0', '#8CCB94', '#3E8A66'), edge=8)
    glass(a, mirror, 5, 0.05, highlight=[streak(-150, -440, 30, 200)])
    for x, y, colour in ((-22, -394, 'apple'), (20, -390, 'lime')):
        leaf(a, x, y - 18, 26, 10, -40)
        a.ball(x, y, 22, colour)
    a.vol(rr(-172, -250, 344, 226, 14), MAHOGANY, edge=10)
    for x in (-110, 0, 110):
        a.hole(rr(x - 46, -206, 92, 140, 12), MAHOGANY, edge=9)
        part(a, rr(x - 8, -232, 16, 56, 7), BRASS, 4)
    part(a, rr(-184, -262, 368, 34, 14), 'trim')
    drip_tray(a, 182, -64)
    return a


def pump_handle(a):
    a.vol(el(0, 0, 24, 10), BRASS, edge=4)
    part(
        a,
        'M-7 -4L-9 -36Q-21 -70 -13 -98H13Q21 -70 9 -36L7 -4Z',
        ENAMEL,
        6,
        flat=0.8,
        inner=lambda a: a.flat(rr(-22, -82, 44, 22, 2), NAVY[1]),
    )
    a.vol(rr(-11, -34, 22, 12, 4), BRASS, edge=3)
    a.ball(0, -103, 12, BRASS)


D.update(
    {
        'newspaper': drawn(newspaper),
        'enamel-dish': drawn(enamel_dish),
        'wire-basket': drawn(wire_basket),
        'pudding-steamer': drawn(steamer),
        'steamer-lid': drawn(steamer_lid),
        'cider-pumps': pumps(),
        'pump-handle': drawn(pump_handle),
    }
)


# What the player taps


def sauce_tomato(a):
    a.drop(2, -4, 70, 16, 0.36, 5)
    a.vol(el(0, -14, 76, 22), 'trim', edge=5)
    piece(a, blob([(0, -112), (44, -108), (66, -66), (48, -20), (0, -10), (-48, -20), (-66, -66), (-44, -108)]), RED, 18)
    a.gloss(-34, -82, 16, 8, -44, 0.7)
    for turn in (10, 55, 125, 170):
        leaf(a, 0, -108, 40, 14, turn)
    a.vol(poly([(-12, -106), (-4, -154), (4, -154), (12, -106)], 4), 'herb', edge=4)
    a.ball(0, -156, 6, RED)


D['supply-cod'] = supply(chest, 204, heap(D['cod-raw'], 0.74, ((0, -0.5), (0, 0.5)), 0))
D['supply-chips'] = supply(
    chest,
    200,
    lambda a, x, y, rx, ry: [
        chip(a, x + u, y + v + 34, u * 0.5 + (i * 37 % 50) - 25, 62)
        for i, (u, v) in enumerate(sorted(scatter(0, 0, 60, 22, 26), key=lambda at: at[1]))
    ],
    ice=False,
)
D['supply-mushy-peas'] = supply(pot, 190, lambda a, x, y, rx, ry: (peas(a, x, y, rx, ry * 1.2, 50), spoon(a, x, y)), c=ENAMEL)
D['supply-drumsticks'] = supply(board, 204, lambda a, x, y, rx, ry: embed(a, D['drumsticks-raw'], x, y, 0.84))
D['supply-red-sauce'] = drawn(sauce_tomato)
D['supply-slaw'] = supply(bowl, 180, lambda a, x, y, rx, ry: slaw(a, x, y - 4, rx, ry * 1.3, 70), c=ENAMEL, h=0.42)


# The room


def lifebuoy(a):
    a.cast(ring(0, 0, 70, 70, 30), 3, 7, 5, 0.12)
    a.pipe(el(0, 0, 74), 'paper', 5)
    a.pipe(el(0, 0, 52), ENAMEL, 34)
    for turn in (45, 135, 225, 315):
        a.group(f'rotate({turn})')
        a.line('M-16 -49.5A52 52 0 0 1 16 -49.5', '#E8382E', 34, 0.92, cap='butt')
        a.end()


def net():
    a = Food(1000, 600)
    sag = lambda x, deep: deep * (1 - (x / 400) ** 2)
    within(
        a,
        'M-400 0Q0 250 400 0Q0 20 -400 0Z',
        lambda: a.line(''.join(f'M{x} 0l130 130M{x + 130} 0l-130 130' for x in range(-520, 400, 36)), '#C9A068', 3.4),
    )
    a.pipe('M-400 0Q0 250 400 0', ('#F3DDB0', '#D6B074', '#9A7440'), 7)
    for x in (-270, -90, 90, 270):
        a.ball(x, sag(x, 125), 15, 'tomato' if x % 360 == 90 else 'honey')
    fish(a, 0, 70, 110, -8)
    return a


D['lifebuoy'], D['net'] = drawn(lifebuoy), net()

save_restaurant('005-chip-shop', D, sys.argv[1:])
