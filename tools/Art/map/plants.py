"""Trees and plants for five climates."""

import math

from clay.map import Svg, blob, oval, poly, rect
from map.base import MAP


def leafshape(x, y, ang, ln, w, bend=0):
    """a leaf from (x,y) along ang (degrees, 0 right, 90 up), length ln, half width w, bending down by bend"""
    a = math.radians(ang)
    ux, uy = math.cos(a), -math.sin(a)
    nx, ny = -uy, ux

    def P(t, s):
        return (x + ux * ln * t + nx * s, y + uy * ln * t + ny * s + bend * t * t)

    return blob(
        [P(0, 0), P(0.25, -w * 0.75), P(0.6, -w), P(0.88, -w * 0.5), P(1, 0), P(0.88, w * 0.42), P(0.6, w * 0.72), P(0.25, w * 0.5)]
    )


def tree_round(name, c='tree', trunk='bark'):
    s = Svg(170, 200)
    s.shadow(92, 186, 54, 10)
    s.clay(rect(74, 132, 22, 58, 9), trunk, 6)
    for cx, cy, rx, ry in [(85, 118, 66, 42), (85, 84, 56, 40), (85, 50, 40, 36)]:
        s.clay(oval(cx, cy, rx, ry), c, 12, highlight=0.42)
    s.save(MAP + name)


def tree_tall(name, c='lime'):
    s = Svg(110, 230)
    s.shadow(60, 216, 36, 8)
    s.clay(rect(46, 170, 17, 50, 7), 'bark', 5)
    s.clay(blob([(55, 12), (84, 60), (96, 120), (82, 178), (55, 190), (28, 178), (14, 120), (26, 60)]), c, 14, highlight=0.42)
    s.gloss(40, 70, 9, 26, 0.3, 5, 12)
    s.save(MAP + name)


def bush(name, c='tree', dots=None):
    s = Svg(130, 96)
    s.shadow(68, 82, 54, 9)
    s.clay(oval(36, 58, 30, 26), c, 9, highlight=0.4)
    s.clay(oval(96, 60, 28, 24), c, 9, highlight=0.4)
    s.clay(oval(66, 46, 36, 38), c, 11, highlight=0.45)
    if dots:
        for x, y, r in [(48, 32, 7), (74, 24, 6), (84, 50, 7), (58, 58, 7), (28, 52, 6), (102, 54, 6), (40, 72, 5), (92, 74, 5)]:
            s.clay(oval(x, y, r), dots, 3, highlight=0.6)
    s.save(MAP + name)


def cypress(name, c='pine'):
    s = Svg(90, 250)
    s.shadow(50, 236, 32, 8)
    s.clay(rect(38, 200, 14, 38, 6), 'bark', 4)
    s.clay(blob([(45, 8), (62, 60), (74, 130), (70, 196), (45, 214), (20, 196), (16, 130), (28, 60)]), c, 13, highlight=0.4)
    s.save(MAP + name)


def stone_pine(name, c='tree'):
    s = Svg(210, 220)
    s.shadow(110, 206, 40, 9)
    s.clay(blob([(92, 204), (96, 150), (86, 92), (104, 88), (116, 150), (118, 204)]), 'bark', 6)
    s.clay(blob([(104, 140), (140, 96), (152, 100), (114, 152)]), 'bark', 4)
    s.clay(oval(54, 78, 46, 28), c, 11, highlight=0.4)
    s.clay(oval(158, 82, 44, 27), c, 11, highlight=0.4)
    s.clay(oval(106, 54, 74, 42), c, 14, highlight=0.45)
    s.save(MAP + name)


def palm(name, lean=0, c='tree', nuts=True, h=250):
    s = Svg(240, h + 20)
    base = h + 4
    s.shadow(112, base, 34, 8)
    tx, ty = 120 + lean, 86
    s.clay(
        blob(
            [
                (94, base + 2),
                (96 + lean * 0.25, base - 60),
                (tx - 13, ty + 44),
                (tx - 9, ty),
                (tx + 9, ty),
                (tx + 12, ty + 44),
                (118 + lean * 0.25, base - 60),
                (126, base + 2),
            ]
        ),
        'wood',
        7,
    )
    n = int((base - ty) / 26)
    for i in range(1, n):
        t = i / n
        x = 110 + (tx - 110) * (t**1.3)
        y = base - (base - ty) * t
        w = 15 - 4 * t
        s.line(blob([(x - w, y - 3), (x, y + 3), (x + w, y - 3)], closed=False), '#7C4526', 3.2, 0.45)
    fr = [(205, 74, 21, 52), (335, 74, 21, 52), (90, 74, 23, 8), (170, 100, 25, 66), (10, 100, 25, 66), (138, 94, 25, 40), (42, 94, 25, 40)]
    for i, (a, ln, w, b) in enumerate(fr):
        s.clay(leafshape(tx, ty - 2, a, ln, w, b), c if i > 1 else 'pine', 9, highlight=0.45)
        # middle rib
        rad = math.radians(a)
        q = [(tx + math.cos(rad) * ln * t, ty - 2 - math.sin(rad) * ln * t + b * t * t) for t in (0.12, 0.4, 0.68, 0.9)]
        s.line(blob(q, closed=False), '#2A7F55', 2.4, 0.4)
    if nuts:
        for dx, dy in [(-13, 10), (11, 12), (-1, 19)]:
            s.clay(oval(tx + dx, ty + dy, 11), 'bark', 5, highlight=0.6)
    s.save(MAP + name)


def banana(name, c='lime'):
    s = Svg(180, 160)
    s.shadow(94, 146, 58, 10)
    for i, (a, ln, w, b) in enumerate([(160, 84, 17, 34), (20, 84, 17, 34), (128, 104, 19, 18), (52, 104, 19, 18), (90, 118, 21, 0)]):
        s.clay(leafshape(90, 146, a, ln, w, b), c if i > 1 else 'leaf', 9, highlight=0.45)
        rad = math.radians(a)
        s.line(
            blob([(90 + math.cos(rad) * ln * t, 146 - math.sin(rad) * ln * t + b * t * t) for t in (0.1, 0.4, 0.7, 0.92)], closed=False),
            '#4B9650',
            2.6,
            0.5,
        )
    s.save(MAP + name)


def fir(name, snow=False, c='pine'):
    s = Svg(160, 230)
    s.shadow(86, 214, 52, 10)
    s.clay(rect(70, 176, 20, 42, 7), 'bark', 5)
    for i, (y, w, h) in enumerate([(196, 64, 74), (146, 52, 70), (98, 38, 76)]):
        s.clay(
            blob(
                [
                    (80, y - h),
                    (80 + w * 0.5, y - h * 0.42),
                    (80 + w, y - 8),
                    (80 + w * 0.55, y),
                    (80, y + 5),
                    (80 - w * 0.55, y),
                    (80 - w, y - 8),
                    (80 - w * 0.5, y - h * 0.42),
                ],
                0.9,
            ),
            c,
            11,
            highlight=0.42,
        )
        if snow:
            s.clay(
                blob(
                    [
                        (80, y - h - 3),
                        (80 + w * 0.42, y - h * 0.5),
                        (80 + w * 0.8, y - 16),
                        (80 + w * 0.5, y - 22),
                        (80 + w * 0.18, y - 12),
                        (80 - w * 0.12, y - 24),
                        (80 - w * 0.45, y - 12),
                        (80 - w * 0.8, y - 16),
                        (80 - w * 0.42, y - h * 0.5),
                    ],
                    0.9,
                ),
                'white',
                7,
                highlight=0.5,
            )
    s.save(MAP + name)


def birch(name, c='honey'):
    s = Svg(150, 230)
    s.shadow(82, 216, 44, 9)
    s.clay(rect(66, 120, 18, 100, 7), 'white', 5)
    for y, w in [(150, 8), (172, 6), (190, 9), (206, 6)]:
        s.flat(rect(68 if y % 4 else 74, y, w, 4, 2), '#5C3341', 0.75)
    s.clay(oval(46, 106, 36, 34), c, 10, highlight=0.4)
    s.clay(oval(106, 102, 36, 34), c, 10, highlight=0.4)
    s.clay(oval(76, 64, 46, 50), c, 13, highlight=0.45)
    s.save(MAP + name)


def cactus(name):
    s = Svg(150, 210)
    s.shadow(82, 196, 46, 9)
    s.clay(blob([(52, 132), (30, 130), (18, 112), (18, 78), (28, 66), (40, 78), (42, 104), (60, 108)]), 'leaf', 8)
    s.clay(blob([(96, 112), (116, 108), (132, 92), (132, 56), (122, 44), (110, 56), (110, 82), (92, 88)]), 'leaf', 8)
    s.clay(rect(52, 20, 48, 180, 24), 'leaf', 11)
    for x in (66, 78, 90):
        s.line(blob([(x, 44), (x, 110), (x, 186)], closed=False), '#2A7F55', 3.4, 0.45)
    s.clay(oval(76, 20, 13, 10), 'rose', 4, highlight=0.6)
    s.save(MAP + name)


def agave(name):
    s = Svg(130, 92)
    s.shadow(68, 80, 50, 9)
    for i, (a, ln, b) in enumerate([(172, 56, 12), (8, 56, 12), (150, 64, 6), (30, 64, 6), (122, 70, 0), (58, 70, 0), (90, 72, 0)]):
        s.clay(leafshape(65, 80, a, ln, 11, b), 'mint', 6, highlight=0.45)
    s.save(MAP + name)


def acacia(name):
    s = Svg(200, 190)
    s.shadow(106, 176, 40, 9)
    s.clay(blob([(92, 176), (96, 130), (60, 84), (70, 80), (104, 118), (142, 78), (150, 86), (112, 134), (114, 176)]), 'bark', 6)
    s.clay(oval(60, 72, 52, 24), 'olive', 10, highlight=0.4)
    s.clay(oval(146, 70, 48, 23), 'olive', 10, highlight=0.4)
    s.clay(oval(102, 48, 62, 28), 'olive', 11, highlight=0.45)
    s.save(MAP + name)


def bamboo(name):
    s = Svg(120, 220)
    s.shadow(64, 206, 42, 9)
    for x, t, w in [(34, 62, 15), (80, 40, 16), (57, 14, 17)]:
        s.clay(rect(x - w / 2, t, w, 196 - t, 7), 'lime', 6)
        y = t + 34
        while y < 190:
            s.flat(rect(x - w / 2 - 1.5, y, w + 3, 5, 2.5), '#4B9650', 0.8)
            y += 38
    for x, y, a in [(34, 90, 150), (80, 74, 32), (57, 48, 140), (57, 60, 30), (80, 120, 20), (34, 132, 165)]:
        s.clay(leafshape(x, y, a, 38, 8, 10), 'leaf', 5)
    s.save(MAP + name)


def cloud_pine(name):
    s = Svg(180, 190)
    s.shadow(96, 176, 46, 9)
    s.clay(blob([(78, 176), (92, 140), (74, 104), (98, 66), (110, 72), (92, 106), (110, 140), (108, 176)]), 'bark', 6)
    s.clay(oval(50, 108, 42, 20), 'pine', 9, highlight=0.42)
    s.clay(oval(130, 122, 40, 19), 'pine', 9, highlight=0.42)
    s.clay(oval(104, 58, 56, 28), 'pine', 11, highlight=0.45)
    s.save(MAP + name)


def flowers(name, cols):
    s = Svg(120, 66)
    s.shadow(62, 54, 48, 7, 0.2)
    s.clay(oval(60, 46, 50, 13), 'leaf', 6, highlight=0.35)
    for i, (x, y) in enumerate([(24, 36), (44, 26), (66, 32), (86, 24), (100, 38), (54, 44), (78, 46), (34, 48)]):
        s.clay(oval(x, y, 9.5, 8.5), cols[i % len(cols)], 4, highlight=0.6)
        s.flat(oval(x - 0.5, y - 0.5, 2.8), '#FFF0A0')
    s.save(MAP + name)


def rock(name, c='stone'):
    s = Svg(130, 90)
    s.shadow(70, 76, 54, 9)
    s.clay(poly([(78, 36), (112, 44), (122, 74), (70, 80)], 14), c, 8)
    s.clay(poly([(20, 44), (48, 14), (84, 26), (94, 76), (14, 78)], 16), c, 10)
    s.save(MAP + name)


def tuft(name, c='lime'):
    s = Svg(60, 40)
    for a, ln in [(140, 26), (40, 26), (112, 32), (68, 32), (90, 34)]:
        s.clay(leafshape(30, 37, a, ln, 4.5, 0), c, 3, highlight=0.4)
    s.save(MAP + name)


if __name__ == '__main__':
    tree_round('tree-round.svg')
    tree_round('tree-blossom.svg', 'pink')
    tree_round('tree-autumn.svg', 'honey')
    tree_tall('tree-tall.svg')
    bush('bush.svg')
    bush('bush-rose.svg', 'leaf', 'rose')
    cypress('tree-cypress.svg')
    stone_pine('tree-stone-pine.svg')
    bush('bush-lavender.svg', 'olive', 'plum')
    palm('tree-palm.svg')
    palm('tree-palm-lean.svg', 46, h=220)
    banana('bush-banana.svg')
    bush('bush-hibiscus.svg', 'pine', 'tomato')
    fir('tree-fir.svg')
    fir('tree-fir-snow.svg', True)
    birch('tree-birch.svg')
    bush('bush-snow.svg', 'white')
    cactus('tree-cactus.svg')
    agave('bush-agave.svg')
    acacia('tree-acacia.svg')
    bamboo('tree-bamboo.svg')
    cloud_pine('tree-cloud-pine.svg')
    flowers('flowers.svg', ['rose', 'honey', 'white'])
    flowers('flowers-warm.svg', ['tomato', 'honey'])
    flowers('flowers-cool.svg', ['plum', 'white', 'sky'])
    rock('rock.svg')
    rock('rock-red.svg', 'brick')
    tuft('grass-tuft.svg')
