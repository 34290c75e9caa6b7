"""London's tea room: scones, sandwiches and mousse cakes on a tower, black tea and champagne."""

import math
import sys

from clay.food import Food, save_restaurant
from clay.kitchen import RAMP
from clay.outlines import basin, blob, el, poly, rr
from food.london import BRASS, ENAMEL, STEEL, crown, drawn, drink, drip_tray, heap, jam_jar, part, piece, rose, supply
from food.shapes import block, blueberry, can2, capsule, citrus, cube, dome, leaf, pour, round_, scatter, slice_, specks, strawberry, swirl
from food.station import lock
from food.ware import board, bowl, embed
from kitchen.parts import glass, knob, streak

SCONE = ('#FFDC8E', '#E9A244', '#B0642A')
CRUMB = ('#FFF6D8', '#F8DFA4', '#D9A85E')
BREAD = ('#FFFFF6', '#FFF0CE', '#DDBC88')
JAM = ('#FF6F78', '#DC1838', '#8E0E30')
CREAM = ('#FFFFFF', '#FFFAEE', '#D8C8C0')
PINK = ('#FFD0E0', '#FF8FB8', '#CC4E8A')
TEA = ('#F09A4A', '#BC4E1E', '#74261A')
CHINA = ('#FFFFFF', '#F8F4FC', '#C4B8DC')
BOTTLE = ('#5FB070', '#246E48', '#123E34')
D = {}


# Three kinds for the tower, each of its own outline and colour; none is wider than 140 or higher than 100.


def scone(raw):
    a = Food()
    a.drop(2, 16, 58, 14, 0.34, 4)
    side = blob(
        [(-52, -32), (-55, -14), (-49, -6), (-55, 8), (-34, 23), (0, 27), (34, 23), (55, 8), (49, -6), (55, -14), (52, -32), (0, -40)]
    )

    def crumb():
        a.line('M-52 -6Q-30 8 -12 5T20 7T52 -6', '#DDC49A' if raw else '#B8782E', 3.4, 0.7, 0.6)
        for x, y in ((-34, 11), (-4, 17), (28, 14), (38, -8), (-24, -5)):
            a.flat(el(x, y, 4.4, 3.2), '#5E2A3A', 0.9)

    a.clay(side, 'dough' if raw else CRUMB, soft=9, inside=crumb)
    return a.clay(blob(round_(0, -33, 53, 23, 0.04)), 'dough' if raw else SCONE, soft=8).gloss(-22, -42, 15, 4, -10, 0.6)


def jam(a):
    pour(
        a,
        [
            (-46, -38),
            (-28, -53),
            (8, -56),
            (40, -48),
            (49, -30),
            (44, -10),
            (34, -10),
            (28, -20),
            (12, -14),
            (6, 4),
            (-6, 2),
            (-12, -16),
            (-28, -18),
            (-38, -4),
            (-48, -12),
        ],
        JAM,
        6,
    )


def bread(a, y):
    a.cast(poly([(-68, y - 16), (20, y - 44), (68, y + 14)], 8), 1, 8, 3, 0.3)
    a.clay(poly([(-68, y - 30), (68, y - 30), (68, y - 14), (-6, y + 22), (-68, y - 14)], 5), ('#F5CE8E', '#DDA25A', '#A86C34'), soft=4)
    a.clay(
        poly([(-70, y - 32), (70, y - 32), (-6, y + 8)], 7), BREAD, soft=5, inside=lambda: specks(a, -2, y - 20, 34, 9, 10, '#DDBC88', 2)
    )


def cucumber(a):
    for x, y in ((-56, -22), (54, -24), (-32, -8), (28, -10), (-4, 2)):
        slice_(a, x, y, 23, ('#5FBE4E', '#2A8A3E', '#185A30'), ('#EAFBC0', '#A8E07A', '#6AB050'), 'seeds', 0.62, 7)


def salmon(a):
    edge = [
        (-76, -36),
        (-74, -18),
        (-56, -16),
        (-48, 0),
        (-30, -2),
        (-20, 14),
        (-4, 10),
        (10, 14),
        (22, -2),
        (42, 0),
        (52, -16),
        (72, -16),
        (76, -36),
        (0, -44),
    ]
    piece(
        a,
        blob(edge),
        ('#FFA67E', '#FF6440', '#CC3628'),
        5,
        inside=lambda: a.line(''.join(f'M{x} -40l-12 56' for x in range(-60, 90, 17)), '#FFE0CC', 2.6, 0.8, 0.4),
    )


def mousse(a):
    a.drop(2, 16, 56, 14, 0.34, 4)
    a.clay(can2(0, 0, 50, 18, 9), 'chocolate', soft=4)
    a.clay(
        can2(0, -44, 49, 18, 45),
        PINK,
        soft=10,
        axis=(0, 0, 1, 0.3),
        inside=lambda: a.line('M-50 -20A50 18 0 0 0 50 -20', '#FFFFFF', 8, 0.95),
    )
    a.clay(el(0, -44, 49, 18), ('#FFC0D8', '#FF74A6', '#D03E80'), soft=5).shine('M-34 -48Q-22 -57 -2 -57', 3.4)


def berries(a):
    leaf(a, 6, -66, 32, 13, -30)
    for x, y in ((-26, -52), (26, -52), (-11, -45), (11, -44), (-10, -64), (10, -63), (0, -77)):
        blueberry(a, x, y, 13)


def chocolate(a):
    pour(
        a,
        [
            (-49, -46),
            (-30, -61),
            (0, -64),
            (30, -61),
            (49, -46),
            (48, -22),
            (38, -20),
            (30, -30),
            (18, -26),
            (12, -8),
            (0, -10),
            (-6, -27),
            (-22, -28),
            (-32, -14),
            (-46, -22),
        ],
        'chocolate',
        6,
    )
    a.group('translate(4 -54) rotate(14)')
    piece(a, rr(-16, -36, 32, 38, 4), 'chocolate', 4)
    a.line('M0 -35V0M-15 -17H15', '#42191E', 2.4, 0.8)
    a.end()


D.update(
    {
        'scone': scone(False),
        'scone-raw': scone(True),
        'scone-jam': drawn(jam),
        'clotted-cream': drawn(swirl, 0, -36, 33, CREAM, 2, 0.7),
        'sandwich': drawn(bread, 10),
        'sandwich-front': drawn(bread, -26),
        'cucumber': drawn(cucumber),
        'smoked-salmon': drawn(salmon),
        'mousse': drawn(mousse),
        'mousse-berries': drawn(berries),
        'chocolate-fan': drawn(chocolate),
    }
)


# Tea and champagne


def teacup(a, full=False):
    a.drop(2, 12, 62, 14, 0.3, 4)
    a.vol(el(0, 4, 66, 22), 'trim', edge=3)
    a.vol(el(0, 2, 62, 19), CHINA, edge=5)
    a.pipe('M42 -44C76 -54 74 -12 34 -12', BRASS, 7)
    part(a, basin(0, -52, 50, 56, 19, 0.44), ('#E0F8F0', '#8EDCC8', '#489C9C'), 8, flat=0.7)
    rose(a, 0, -16, 9)
    a.vol(el(0, -52, 51, 20), BRASS, edge=2)
    a.hole(el(0, -52, 47, 17), CHINA, edge=5, opacity=0.3)
    if full:
        tea(a)


def tea(a):
    a.clay(el(0, -50, 43, 14), TEA, soft=5).shine('M-28 -53Q-16 -60 0 -60', 3)


def flute_foot(a):
    a.vol(el(0, -4, 28, 8), BRASS, edge=3)
    a.pipe('M0 -6V-48', BRASS, 9)


D.update(
    {
        'empty-teacup': drawn(teacup),
        'black-tea': drawn(teacup, True),
        'tea-surface': drawn(lambda a: embed(a, drawn(tea), 0, 50)),
        'tea-lemon': drawn(lambda a: (leaf(a, -10, -58, 30, 12, -50), citrus(a, -36, -66, 27, 'lemon', 1, 3))),
        'tea-stream': Food().pipe('M0 0V84', TEA, 9),
    }
)
D.update(
    drink(
        'flute',
        'M-27 -152H27Q46 -66 0 -44Q-46 -66 -27 -152Z',
        'M-26 -138H26Q39 -69 0 -50Q-39 -69 -26 -138Z',
        behind=flute_foot,
        fizz=(0, -102, 17, 28),
    )
)
D['flute-top'] = drawn(
    lambda a: (
        a.flat(el(0, -139, 26, 6), '#FFFFFF', 0.95),
        strawberry(a, 26, -148, 16, 20),
        [a.line(el(x, y, r), '#F0B93C', 2) for x, y, r in ((-8, -162, 4), (2, -174, 3))],
    )
)


# The tower, on its foot: a tier every 140


def china(a, y, rx, ry):
    rim = blob(
        [
            (math.cos(i * math.pi / 16) * rx * (1 - i % 2 * 0.05), y + math.sin(i * math.pi / 16) * ry * (1 - i % 2 * 0.07))
            for i in range(32)
        ]
    )
    a.group('translate(0 5)')
    a.vol(rim, BRASS, edge=3)
    a.end()
    a.vol(rim, CHINA, edge=5)
    a.line(el(0, y, rx * 0.84, ry * 0.8), '#F2A0C0', 3)
    a.hole(el(0, y + 1, rx * 0.68, ry * 0.62), CHINA, edge=5, opacity=0.16)


def stand(tiers, half=128, step=140):
    a = Food(520, 900)
    top = -50 - step * (tiers - 1)
    a.drop(2, -8, half, 20, 0.3, 6)
    a.pipe(f'M{-half + 6} -14V{top - 30}C{-half + 6} {top - 150} {half - 6} {top - 150} {half - 6} {top - 30}V-14', BRASS, 10)
    for side in (-1, 1):
        a.ball(side * (half - 6), -10, 12, BRASS)
    a.pipe(el(0, top - 138, 16), BRASS, 8)
    rose(a, 0, top - 120, 11)
    for tier in range(tiers):
        china(a, -50 - step * tier, half - 4, 38)
    return a


def empty_stand():
    a = Food(520, 900)
    a.group(opacity=0.55)
    embed(a, stand(3))
    a.end()
    china(a, -50, 124, 38)
    for side in (-1, 1):
        a.ball(side * 122, -10, 12, BRASS)
    return a


def wish_stand(tiers):
    """For the order bubble: tight, about its middle."""
    a = Food(520, 900)
    low = 52 * tiers - 26
    top = low - 104 * (tiers - 1)
    a.pipe(f'M-84 {low + 34}V{top - 30}C-84 {top - 124} 84 {top - 124} 84 {top - 30}V{low + 34}', ('#FFD870', '#E0981E', '#94581A'), 8)
    a.ball(0, top - 104, 9, BRASS)
    for tier in range(tiers):
        china(a, low - 104 * tier + 10, 84, 24)
    return a


for tiers in (1, 2, 3):
    D[f'stand-{tiers}'], D[f'wish-stand-{tiers}'] = stand(tiers), wish_stand(tiers)
D['stand-empty'] = empty_stand()
D['china-plate'] = drawn(lambda a: (a.drop(2, 30, 78, 16, 0.3, 5), a.vol(el(0, 12, 84, 40), 'trim', edge=4), china(a, 4, 86, 40)))


# Machines

MOUTH = 'M-70 40V-20Q-70 -66 0 -66Q70 -66 70 -20V40Z'


def oven(shut=False):
    a = Food()
    a.drop(2, 112, 86, 11, 0.36, 6)
    for x in (-60, 60):
        a.ball(x, 104, 12, BRASS)
    a.vol(rr(-88, -104, 176, 204, 18), 'paint', edge=11)
    part(a, rr(-90, -116, 180, 26, 11), ENAMEL, 5)
    a.pipe(MOUTH, 'trim', 17)
    a.hole(MOUTH, ('#8A5A68', '#52304E', '#2B1830'), edge=11)
    if shut:
        a.vol(MOUTH, ENAMEL, edge=9)
        lock(a, 0, -14, 0.9)
    part(a, rr(-80, 32, 160, 18, 9), 'trim', 4)
    knob(a, -52, 74, 11, BRASS)
    knob(a, 52, 74, 11, BRASS, 40)
    rose(a, 0, 74, 11)
    return a


def sandwich_board(a):
    a.drop(2, -6, 200, 16, 0.36, 7)
    a.vol(poly([(-186, -150), (186, -150), (204, 0), (-204, 0)], 24), 'trim', edge=8)
    a.vol(poly([(-186, -160), (186, -160), (202, -20), (-202, -20)], 24), ('#F8D8A8', '#E4B074', '#B07840'), edge=9)
    a.line('M-160 -120Q0 -132 160 -118M-170 -50Q0 -40 170 -52', '#B07840', 3, 0.4, 0.7)
    piece(
        a,
        'M-166 -60V-140Q-186 -206 -120 -212H-30V-60Z',
        'loaf',
        14,
        inside=lambda: a.line('M-134 -204l-16 34M-96 -206l-16 34', '#FFE8BC', 8, 0.9, 1),
    )
    for x, turn in ((-34, 0), (6, 9), (48, 22)):
        a.group(f'translate({x} -56) rotate({turn})')
        face = 'M-40 0V-92Q-60 -152 0 -156Q60 -152 40 -92V0Z'
        piece(a, face, 'loaf', 4)
        a.group('translate(0 -8) scale(.84 .9)')
        a.clay(face, BREAD, soft=7, inside=lambda: specks(a, 0, -74, 30, 58, 16, '#DDBC88', 2.6))
        a.end()
        a.end()


def knife(a):
    part(a, 'M0 -16H-150Q-176 -10 -182 16' + 'q6.5 8 13 0' * 14 + 'Z', STEEL, 4, flat=1)
    part(a, rr(-4, -18, 78, 26, 12), 'paint', 5)
    a.ball(18, -5, 4, BRASS)
    a.ball(52, -5, 4, BRASS)


def cake_case(a):
    a.drop(2, -4, 80, 13, 0.36, 6)
    a.vol(el(0, -14, 62, 18), 'trim', edge=5)
    a.pipe('M0 -20V-60', 'trim', 26)
    china(a, -76, 124, 38)
    for x, y in ((0, -92), (-52, -76), (52, -76)):
        embed(a, D['mousse'], x, y, 0.74)


def cloche(a):
    glass(
        a,
        'M-108 0V-50C-108 -150 108 -150 108 -50V0A108 30 0 0 1 -108 0Z',
        8,
        0.2,
        highlight=['M-88 -10V-52Q-84 -92 -50 -104Q-72 -80 -72 -50V-4Z'],
    )
    a.pipe('M-108 0A108 30 0 0 0 108 0', 'trim', 7)
    a.ball(0, -136, 16, 'trim')


def urn(a):
    """A great teapot on a warmer; its pipe feeds a tap over each cup."""
    a.drop(2, -14, 110, 14, 0.3, 6)
    part(a, rr(-84, -62, 168, 46, 16), 'trim')
    a.pipe('M92 -204C186 -226 176 -96 96 -104', BRASS, 17)
    part(a, 'M-92 -100C-160 -104 -140 -180 -184 -208L-160 -222C-116 -204 -128 -166 -92 -166Z', CHINA, 8)
    part(
        a,
        blob([(0, -244), (74, -228), (116, -156), (90, -76), (0, -52), (-90, -76), (-116, -156), (-74, -228)]),
        CHINA,
        18,
        flat=0.7,
        highlight=[(-66, -190, 12, 24, 36, 0.8)],
        inner=lambda a: (a.line('M-120 -100Q0 -44 120 -100', RAMP['paint'][1], 30), a.line('M-100 -218Q0 -180 100 -218', BRASS[1], 6)),
    )
    rose(a, -42, -140, 15, PINK)
    rose(a, 42, -140, 15, PINK)
    rose(a, 0, -146, 23)
    a.pipe('M0 -30V4M-140 8V-6Q-140 -22 -124 -22H124Q140 -22 140 -6V8', BRASS, 14)
    for x in (-140, 0, 140):
        a.ball(x, -22, 13, 'trim')
        a.vol(rr(x - 11, 0, 22, 13, 5), BRASS, edge=3)


def urn_lid(a):
    dome(a, 0, 0, 62, 32, 'paint', 0.24, shadow=0.2)
    a.ball(0, -38, 13, BRASS)


def cooler():
    a = Food(520, 900)
    a.drop(3, -4, 136, 18, 0.36, 8)
    a.vol(rr(-126, -250, 252, 226, (50, 50, 12, 12)), 'paint', edge=12)
    a.hole(rr(-114, -226, 228, 190, (40, 40, 8, 8)), ('#B58ADC', '#74489E', '#42266A'), edge=12)
    for x in (-82, 0, 82):
        part(a, rr(x - 8, -240, 16, 48, 6), BRASS, 4)
    a.hole(el(0, -372, 92, 24), STEEL, edge=6)
    a.group('translate(4 -350) rotate(12)')
    piece(a, 'M-38 20V-50Q-38 -78 -14 -104V-156H14V-104Q38 -78 38 -50V20Z', BOTTLE, 10)
    a.vol(poly([(-15, -160), (15, -160), (17, -104), (0, -90), (-17, -104)], 4), BRASS, edge=4)
    a.vol(el(0, -44, 26, 22), ENAMEL, edge=3)
    crown(a, 0, -42, 0.5)
    a.end()
    for i, x in enumerate((-68, -42, 62, 36, -14, 12)):
        cube(a, x, -368 + i * 2, 30, 'ice', i * 31)
    a.clay('M-92 -372C-80 -340 80 -340 92 -372L70 -256Q0 -232 -70 -256Z', STEEL, soft=14).shine('M-62 -330L-54 -272', 8)
    a.pipe('M-92 -372A92 24 0 0 0 92 -372', 'trim', 11)
    crown(a, 0, -294)
    drip_tray(a, 136, -52)
    return a


D.update(
    {
        'scone-oven': oven(),
        'scone-oven-shut': oven(True),
        'sandwich-board': drawn(sandwich_board),
        'bread-knife': drawn(knife),
        'cake-case': drawn(cake_case),
        'case-cloche': drawn(cloche),
        'urn': drawn(urn),
        'urn-lid': drawn(urn_lid),
        'champagne-cooler': cooler(),
    }
)
D['scone-oven-glow'] = drawn(
    lambda a: a.flat(
        'M-68 32V-20Q-68 -64 0 -64Q68 -64 68 -20V32Z', a.rad([(0, '#FFE68A'), (0.55, '#FF9A34'), (1, '#D8402E')], 0.5, 0.9, 0.85)
    )
)
D['scone-oven-door'] = drawn(glass, 'M-68 32V-20Q-68 -64 0 -64Q68 -64 68 -20V32Z', 6, 0.1, '#FFF3D0', [streak(-60, -64, 16, 96)])
D['fizz'] = drawn(lambda a: [a.ball(x, y, 4 + i % 3 * 2, 'butter') for i, (x, y) in enumerate(scatter(40, -524, 34, 22, 9))])


# What the player taps


def dish(a, width, fill):
    a.drop(2, -8, width * 0.44, 14, 0.34, 5)
    a.vol(el(0, -22, width * 0.3, 20), 'trim', edge=4)
    china(a, -52, width / 2, width * 0.24)
    fill(a, 0, -56, width * 0.4, width * 0.18)


def cucumbers(a, x, y, rx, ry):
    capsule(a, x - 56, y - 14, x + 50, y - 34, 34, ('#5FBE4E', '#2A8A3E', '#185A30'))
    embed(a, D['cucumber'], x, y + 16, 0.8)


def chocolates(a, x, y, rx, ry):
    for u, v in ((-24, 0), (24, -2), (0, 16), (0, -16)):
        block(a, x + u, y + v, 46, 12, 'chocolate')


def lemons(a, x, y, rx, ry):
    for u in (-26, 24):
        piece(
            a,
            blob(
                [
                    (x + u - 38, y - 16),
                    (x + u - 20, y - 40),
                    (x + u + 16, y - 42),
                    (x + u + 38, y - 20),
                    (x + u + 18, y + 4),
                    (x + u - 18, y + 4),
                ]
            ),
            'lemon',
        )
    leaf(a, x, y - 38, 34, 13, -40)
    citrus(a, x, y + 6, 32, 'lemon')


D.update(
    {
        'supply-scone': supply(
            board,
            168,
            lambda a, x, y, rx, ry: (
                a.flat(el(x, y, rx * 1.05, ry * 1.1), '#C9A0DC', 0.8, 2),
                heap(D['scone-raw'], 0.56, down=4)(a, x, y, rx, ry),
            ),
        ),
        'supply-scone-jam': jam_jar(JAM, lambda a, x, y: strawberry(a, x, y + 2, 17)),
        'supply-clotted-cream': supply(bowl, 150, lambda a, x, y, rx, ry: swirl(a, x, y + ry * 0.7, rx * 0.86, CREAM, 2), h=0.42),
        'supply-cucumber': supply(dish, 176, cucumbers),
        'supply-smoked-salmon': supply(dish, 176, heap(D['smoked-salmon'], 0.8, ((0, -0.3), (0, 0.5)))),
        'supply-mousse-berries': supply(
            bowl,
            140,
            lambda a, x, y, rx, ry: [blueberry(a, u, v, 14) for u, v in sorted(scatter(x, y - 8, rx * 0.8, ry, 18), key=lambda at: at[1])],
            c=CHINA,
            h=0.42,
        ),
        'supply-chocolate-fan': supply(dish, 156, chocolates),
        'supply-tea-lemon': supply(dish, 176, lemons),
    }
)


# The room


def swag():
    a = Food(900, 1500)
    for side in (-1, 1):
        a.group(f'scale({side} 1)')
        folds = lambda a: a.line('M250 0Q262 150 310 220M290 0Q296 130 318 220M312 240L296 370', '#B8467E', 5, 0.35, 2)
        part(a, 'M200 0H334V450H270Q280 290 300 232Q210 160 200 0Z', PINK, 12, inner=folds, bounce=0)
        a.pipe('M298 232L334 224', BRASS, 11)
        part(
            a,
            'M0 0H334Q300 92 167 92Q34 92 0 0Z',
            PINK,
            12,
            inner=lambda a: a.line('M40 6Q167 110 294 6M90 4Q167 56 244 4', '#B8467E', 5, 0.35, 2),
            bounce=0,
        )
        a.end()
    rose(a, 0, 16, 20)
    return a


D['swag'] = swag()

save_restaurant('007-tea-room', D, sys.argv[1:])
