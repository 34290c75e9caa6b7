"""Restaurant fronts, their dust sheets and what marks a building that can be opened."""

import math

from clay.map import SHADE, Svg, blob, oval, poly, raw, rect
from clay.numbers import tenths as f
from map.base import LIT, MAP, House
from map.houses import ACC, ROOF, WALL

CLOTH = ('#E6E2F0', '#BDB6D3', '#857CA8')


def medallion(s, cx, cy, r, bulbs=14):
    """round sign; the dish picture is laid on it, 1.3 r wide"""
    s.flat(oval(cx + 3, cy + 9, r * 1.02), SHADE, 0.28, 8)
    s.clay(oval(cx, cy, r), 'gold', 8)
    s.clay(oval(cx, cy, r * 0.84), ACC, 5, highlight=0.3)
    for i in range(bulbs):
        a = i / bulbs * math.tau
        b = oval(cx + math.cos(a) * r * 0.92, cy + math.sin(a) * r * 0.92, r * 0.055)
        s.flat(b, '#FFFBE0')
        s.lamp(b, 6)
    s.clay(oval(cx, cy, r * 0.74), 'white', 6, highlight=0.4, lowlight=0.35)


def planter(s, x, y, w=34):
    s.clay(oval(x + w / 2, y - 26, w * 0.5, w * 0.5), 'tree', 7)
    s.clay(oval(x + w / 2, y - 50, w * 0.38, w * 0.38), 'tree', 6)
    s.clay(poly([(x + 2, y - 12), (x + w - 2, y - 12), (x + w - 6, y + 14), (x + 6, y + 14)], 5), 'brick', 5)
    s.clay(rect(x - 1, y - 16, w + 2, 9, 4), 'brick', 3)


def lamp_post(s, x, y, h=120):
    s.clay(rect(x - 3.5, y - h, 7, h, 3), 'dark', 3)
    s.clay(rect(x - 9, y - 8, 18, 9, 3), 'dark', 3)
    g = oval(x, y - h - 7, 12)
    s.clay(g, LIT, 4)
    s.lamp(g, 16)


def parasol(s, x, y, c):
    s.clay(oval(x, y - 4, 34, 8), 'white', 4)
    s.clay(rect(x - 3, y - 92, 6, 100, 3), 'wood', 2)
    for dx in (-44, 44):
        s.clay(rect(x + dx - 9, y + 2, 18, 16, 5), 'wood', 4)
        s.clay(oval(x + dx, y + 2, 13, 5), c, 3)
    s.clay(oval(x - 12, y - 11, 7, 5), 'honey', 3)
    s.clay(rect(x + 6, y - 22, 9, 14, 3), 'rose', 3)
    d = raw(
        f'M{x - 58} {y - 74}C{x - 44} {y - 112} {x + 44} {y - 112} {x + 58} {y - 74}Q{x + 48} {y - 64} {x + 38.6} {y - 73}Q{x + 29} {y - 64} {x + 19.3} {y - 73}Q{x + 9.6} {y - 64} {x} {y - 73}Q{x - 9.6} {y - 64} {x - 19.3} {y - 73}Q{x - 29} {y - 64} {x - 38.6} {y - 73}Q{x - 48} {y - 64} {x - 58} {y - 74}Z',
        x - 58,
        y - 112,
        x + 58,
        y - 64,
    )

    def st():
        for a, b, k in [(-58, -38.6, 0.6), (-19.3, 0, 0.2), (19.3, 38.6, 0.5)]:
            s.flat(raw(f'M{x} {y - 106}L{x + a} {y - 62}H{x + b}Z', x + a, y - 106, x + b, y - 60), 'white')

    s.clay(d, c, 7, inside=st)


def bistro():
    s = House(520, 480)
    s.shadow(276, 452, 236, 20)
    s.clay(rect(24, 420, 472, 38, 16), 'stone', 8)
    s.clay(rect(372, 62, 44, 100, 8), 'brick', 8)
    s.clay(rect(364, 52, 60, 20, 8), 'stone', 5)
    s.clay(rect(78, 190, 364, 240, 14), WALL, 16)
    s.flat(rect(78, 200, 364, 30, 10), SHADE, 0.22, 8)
    for x in (112, 360):
        s.window(x, 236, 48, 48, arch=True)
        s.flowerbox(x - 9, 296, 66)
    s.window(236, 238, 48, 46, arch=True)
    s.flowerbox(227, 296, 66, 'honey')
    roof = poly([(126, 112, 26), (394, 112, 26), (470, 206, 16), (460, 226, 12), (60, 226, 12), (50, 206, 16)], 14)
    s.clay(roof, ROOF, 14, inside=lambda: s.tiles(40, 480, 130, 232, 26))
    s.window(98, 352, 92, 58, 'white', 12)
    s.window(330, 352, 92, 58, 'white', 12)
    for x, c in [(118, 'rose'), (144, 'honey'), (170, 'tomato'), (350, 'leaf'), (376, 'rose'), (402, 'honey')]:
        s.clay(oval(x, 402, 10, 9), c, 4)
    s.door(222, 350, 76, 76, ACC, arch=False)
    s.line(blob([(260, 352), (260, 424)], closed=False), '#2269A8', 3, 0.5)
    s.awning(66, 314, 388, 40, ROOF, n=10, sag=12)
    # gable that carries the sign
    s.clay(poly([(178, 150, 14), (260, 60, 40), (342, 150, 14), (342, 214, 10), (178, 214, 10)], 12), WALL, 10)
    medallion(s, 260, 128, 78)
    planter(s, 192, 416, 26)
    planter(s, 302, 416, 26)
    parasol(s, 64, 436, 'honey')
    lamp_post(s, 476, 436, 150)
    s.smoke = (394, 50)
    s.sign = (260, 128, 104)
    return s


def diner():
    s = House(540, 440)
    s.shadow(286, 414, 246, 20)
    s.clay(rect(22, 384, 496, 36, 16), 'stone', 8)
    s.clay(rect(106, 96, 40, 96, 8), 'steel', 7)
    s.clay(rect(98, 88, 56, 16, 8), 'steel', 5)
    s.clay(rect(50, 170, 440, 224, (70, 70, 14, 14)), WALL, 17)
    s.clay(rect(38, 204, 464, 30, 15), ROOF, 9)
    for y in (244, 258):
        s.flat(rect(54, y, 432, 5, 2.5), '#FFB52E', 0.9)
    s.lamp(rect(54, 244, 432, 5, 2), 10)
    s.lamp(rect(54, 258, 432, 5, 2), 0)
    s.window(72, 282, 120, 74, 'steel', 20, sill=False)
    s.window(348, 282, 120, 74, 'steel', 20, sill=False)
    for x, c in [(96, ROOF), (132, 'honey'), (168, ROOF), (372, 'honey'), (408, ROOF), (444, 'honey')]:
        s.clay(rect(x - 12, 338, 24, 20, 8), c, 5)
    s.clay(rect(56, 362, 428, 26, 10), ROOF, 8)
    s.clay(rect(208, 262, 124, 130, (30, 30, 4, 4)), 'steel', 9)
    s.door(222, 282, 44, 106, ACC, arch=False, step=False, frame='steel')
    s.door(274, 282, 44, 106, ACC, arch=False, step=False, frame='steel')
    s.clay(rect(198, 382, 144, 16, 7), 'stone', 5)
    # arch sign
    s.clay(poly([(132, 212, 20), (150, 120, 50), (270, 66, 80), (390, 120, 50), (408, 212, 20)], 20), ACC, 14)
    s.clay(poly([(154, 206, 14), (170, 134, 40), (270, 88, 70), (370, 134, 40), (386, 206, 14)], 16), ROOF, 9, highlight=0.35)
    for i in range(9):
        t = i / 8
        a = math.pi * (1 - t)
        x = 270 + math.cos(a) * 126
        y = 206 - math.sin(a) * 104
        b = oval(x, y, 6)
        s.flat(b, '#FFFBE0')
        s.lamp(b, 8)
    medallion(s, 270, 122, 82)
    s.clay(rect(196, 204, 148, 22, 10), 'gold', 6)
    planter(s, 26, 382)
    planter(s, 480, 382)
    s.smoke = (126, 86)
    s.sign = (270, 122, 110)
    return s


def tavern():
    s = House(520, 500)
    s.shadow(276, 474, 236, 20)
    for x in (58, 150, 350, 442):
        s.clay(rect(x, 430, 22, 44, 6), 'bark', 6)
    s.clay(rect(104, 66, 50, 130, 9), 'stone', 9)
    s.clay(rect(94, 56, 70, 22, 9), 'stone', 6)
    s.clay(rect(92, 236, 336, 210, 12), WALL, 15)
    s.clay(rect(92, 372, 336, 74, 8), 'stone', 9)
    for x in (92, 196, 302, 406):
        s.clay(rect(x, 238, 22, 204, 5), 'wood', 6)
    s.window(126, 312, 58, 70, 'wood', 14)
    s.window(336, 312, 58, 70, 'wood', 14)
    s.door(224, 314, 72, 124, ACC, frame='wood')
    # swept roof
    s.flat(rect(80, 262, 360, 34, 10), SHADE, 0.24, 9)
    roof = blob(
        [
            (260, 26),
            (296, 60),
            (344, 132),
            (412, 204),
            (502, 250),
            (494, 284),
            (440, 286),
            (350, 280),
            (260, 278),
            (170, 280),
            (80, 286),
            (26, 284),
            (18, 250),
            (108, 204),
            (176, 132),
            (224, 60),
        ],
        0.85,
    )

    def shingles():
        s.tiles(10, 510, 76, 290, 30)

    s.clay(roof, ROOF, 16, inside=shingles)
    s.clay(blob([(260, 12), (284, 40), (318, 90), (300, 98), (260, 50), (220, 98), (202, 90), (236, 40)], 0.8), 'wood', 7)
    medallion(s, 260, 178, 80)
    s.clay(rect(28, 428, 464, 22, 9), 'wood', 7)
    for x in range(44, 214, 28):
        s.clay(rect(x, 396, 10, 40, 4), 'wood', 3)
    for x in range(314, 484, 28):
        s.clay(rect(x, 396, 10, 40, 4), 'wood', 3)
    s.clay(rect(34, 388, 176, 13, 6), 'wood', 5)
    s.clay(rect(310, 388, 176, 13, 6), 'wood', 5)
    for x in (64, 456):
        s.line(blob([(x, 282), (x, 302)], closed=False), '#46304F', 3)
        g = oval(x, 322, 19, 22)
        s.clay(g, 'honey', 7)
        s.lamp(g, 18)
        s.clay(rect(x - 11, 298, 22, 7, 3), 'dark', 3)
        s.clay(rect(x - 11, 340, 22, 7, 3), 'dark', 3)
    s.clay(rect(212, 446, 96, 16, 6), 'wood', 5)
    s.clay(rect(200, 460, 120, 16, 6), 'wood', 5)
    s.smoke = (129, 54)
    s.sign = (260, 178, 106)
    return s


def padlock(s, cx, cy, k=1.0):
    s.flat(oval(cx + 3 * k, cy + 44 * k, 44 * k, 12 * k), SHADE, 0.3, 7)

    def arch(dx, r0):
        return raw(
            f'M{f(cx - r0 * k + dx)} {f(cy)}V{f(cy - 26 * k)}A{f(r0 * k)} {f(r0 * k)} 0 0 1 {f(cx + r0 * k + dx)} {f(cy - 26 * k)}V{f(cy)}',
            cx - 40 * k,
            cy - 60 * k,
            cx + 40 * k,
            cy,
        )

    s.line(arch(0, 25), '#7D89A3', 18 * k)
    s.line(arch(-1.5 * k, 25), '#C3CCDB', 12 * k)
    s.line(
        raw(
            f'M{f(cx - 28 * k)} {f(cy - 8 * k)}V{f(cy - 26 * k)}A{f(26 * k)} {f(26 * k)} 0 0 1 {f(cx - 6 * k)} {f(cy - 51 * k)}', 0, 0, 1, 1
        ),
        '#FFFFFF',
        4 * k,
        0.85,
    )
    s.clay(rect(cx - 42 * k, cy - 14 * k, 84 * k, 66 * k, 18 * k), 'honey', 10 * k)
    s.flat(oval(cx, cy + 12 * k, 10 * k), '#5A2F8C', 0.85)
    s.flat(rect(cx - 5 * k, cy + 14 * k, 10 * k, 22 * k, 5 * k), '#5A2F8C', 0.85)


def cloth(s, outline, folds, hem):
    """draped dust sheet with soft folds"""

    def inside():
        for a, b, c, w in folds:
            s.line(blob([a, b, c], closed=False), '#6D6394', w, 0.42, 5)
            s.line(blob([(a[0] - w * 0.8, a[1]), (b[0] - w * 0.8, b[1]), (c[0] - w * 0.8, c[1])], closed=False), '#FFFFFF', w * 0.7, 0.6, 4)

    s.clay(outline, CLOTH, 16, highlight=0.6, lowlight=0.5, inside=inside)


def rope(s, pts, knot=None):
    s.line(blob(pts, closed=False), '#7C4526', 13)
    s.line(blob([(x - 1, y - 2) for x, y in pts], closed=False), '#E2A66B', 8)
    if knot:
        s.clay(oval(*knot, 13, 11), 'wood', 5)


def fence(s, x0, x1, y):
    n = int((x1 - x0) / 46)
    for i in range(n + 1):
        s.clay(rect(x0 + i * (x1 - x0) / n - 9, y - 52, 18, 58, (9, 9, 3, 3)), 'wood', 5)
    s.clay(rect(x0 - 14, y - 34, x1 - x0 + 28, 13, 6), 'wood', 5)


def drape(kind):
    dims = {'bistro': (520, 480), 'diner': (540, 440), 'tavern': (520, 500)}[kind]
    s = House(*dims)
    W, H = dims
    s.shadow(W / 2 + 16, H - 28, W * 0.45, 20)
    if kind == 'bistro':
        s.clay(rect(24, 420, 472, 38, 16), 'stone', 8)
        o = [
            (260, 46),
            (318, 70),
            (372, 98),
            (424, 104),
            (452, 190),
            (470, 232),
            (462, 330),
            (478, 434),
            (430, 446),
            (386, 430),
            (336, 448),
            (290, 432),
            (244, 448),
            (196, 430),
            (148, 448),
            (96, 432),
            (44, 442),
            (56, 330),
            (50, 232),
            (70, 190),
            (110, 120),
            (190, 84),
        ]
        folds = [
            ((214, 84), (150, 250), (124, 440), 16),
            ((300, 84), (330, 250), (318, 440), 18),
            ((260, 80), (236, 260), (220, 440), 14),
            ((400, 120), (420, 260), (414, 440), 15),
            ((110, 150), (84, 280), (78, 430), 12),
        ]
        ropes = [(54, 250), (160, 282), (260, 290), (360, 282), (466, 250)]
        lock = (260, 316)
    elif kind == 'diner':
        s.clay(rect(22, 384, 496, 36, 16), 'stone', 8)
        o = [
            (270, 34),
            (350, 66),
            (404, 130),
            (470, 176),
            (500, 222),
            (500, 310),
            (512, 398),
            (462, 412),
            (410, 396),
            (356, 414),
            (302, 398),
            (250, 414),
            (196, 398),
            (142, 414),
            (90, 398),
            (30, 408),
            (40, 310),
            (40, 222),
            (72, 176),
            (96, 96),
            (130, 84),
            (190, 66),
        ]
        folds = [
            ((220, 70), (150, 220), (118, 404), 16),
            ((330, 80), (352, 240), (336, 404), 18),
            ((270, 66), (252, 240), (232, 404), 14),
            ((440, 170), (452, 280), (440, 404), 15),
            ((96, 180), (76, 280), (66, 400), 12),
        ]
        ropes = [(42, 238), (160, 268), (270, 276), (380, 268), (498, 238)]
        lock = (270, 300)
    else:
        for x in (58, 150, 350, 442):
            s.clay(rect(x, 430, 22, 44, 6), 'bark', 6)
        s.clay(rect(28, 428, 464, 22, 9), 'wood', 7)
        o = [
            (260, 18),
            (312, 74),
            (356, 140),
            (420, 206),
            (496, 256),
            (478, 330),
            (486, 440),
            (436, 452),
            (388, 436),
            (338, 454),
            (288, 438),
            (238, 454),
            (188, 438),
            (138, 454),
            (88, 438),
            (32, 448),
            (44, 330),
            (24, 256),
            (94, 200),
            (98, 70),
            (130, 54),
            (164, 70),
            (184, 116),
            (220, 60),
        ]
        folds = [
            ((230, 80), (160, 260), (128, 444), 16),
            ((300, 90), (352, 260), (332, 444), 18),
            ((262, 60), (244, 260), (226, 444), 14),
            ((420, 230), (436, 330), (430, 444), 15),
            ((94, 230), (76, 330), (74, 440), 12),
        ]
        ropes = [(40, 296), (160, 320), (260, 326), (360, 320), (484, 296)]
        lock = (260, 350)
    cloth(s, blob(o, 0.9), folds, None)
    rope(s, ropes)
    padlock(s, lock[0], lock[1], 1.05)
    fence(s, 52, 176, H - 40)
    fence(s, W - 176, W - 52, H - 40)
    return s


def glow(w, h):
    """soft rays and a halo that stand behind a building that can be opened"""
    s = Svg(w, h)
    cx, cy = w / 2, h * 0.54
    s.defs.append(
        f'<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="{cx}" cy="{cy}" r="{w * 0.49}"><stop offset="0" stop-color="#FFF6B8" stop-opacity=".95"/><stop offset=".6" stop-color="#FFDF6B" stop-opacity=".6"/><stop offset="1" stop-color="#FFC93F" stop-opacity="0"/></radialGradient>'
    )
    s.flat(oval(cx, cy, w * 0.48, h * 0.48), 'url(#ray)')
    n = 14
    for i in range(n):
        a = i / n * math.tau
        d = math.tau / n * 0.27
        r = w * 0.5
        s.flat(
            raw(
                f'M{f(cx)} {f(cy)}L{f(cx + math.cos(a - d) * r)} {f(cy + math.sin(a - d) * r)}L{f(cx + math.cos(a + d) * r)} {f(cy + math.sin(a + d) * r)}Z',
                0,
                0,
                w,
                h,
            ),
            'url(#ray)',
            0.7,
            2,
        )
    return s


def ribbon(w=520, h=250):
    """gift ribbon with a bow; lies over the front of any building that can be opened"""
    s = Svg(w, h)
    c = 'tomato'
    s.flat(blob([(14, 66), (w / 2, 124), (w - 14, 66), (w - 14, 106), (w / 2, 164), (14, 106)], 0.8), SHADE, 0.3, 8)
    s.clay(
        blob(
            [
                (10, 54),
                (w * 0.25, 92),
                (w / 2, 108),
                (w * 0.75, 92),
                (w - 10, 54),
                (w - 10, 92),
                (w * 0.75, 132),
                (w / 2, 148),
                (w * 0.25, 132),
                (10, 92),
            ],
            0.9,
        ),
        c,
        9,
    )
    cx, cy = w / 2, 122
    s.clay(poly([(cx - 16, cy), (cx - 78, cy + 104), (cx - 48, cy + 100), (cx - 34, cy + 122), (cx + 2, cy + 10)], 10), c, 8)
    s.clay(poly([(cx + 16, cy), (cx + 78, cy + 104), (cx + 48, cy + 100), (cx + 34, cy + 122), (cx - 2, cy + 10)], 10), c, 8)
    for k in (-1, 1):
        s.clay(blob([(cx, cy), (cx + k * 52, cy - 62), (cx + k * 116, cy - 58), (cx + k * 118, cy + 6), (cx + k * 70, cy + 30)], 1), c, 12)
        s.flat(
            blob([(cx + k * 30, cy - 4), (cx + k * 62, cy - 30), (cx + k * 92, cy - 28), (cx + k * 88, cy + 2), (cx + k * 60, cy + 10)], 1),
            '#B92C3A',
            0.55,
            4,
        )
    s.clay(rect(cx - 27, cy - 27, 54, 54, 20), c, 10)
    return s


if __name__ == '__main__':
    for n, fn in dict(bistro=bistro, diner=diner, tavern=tavern).items():
        s = fn()
        s.save(MAP + f'restaurant-{n}.svg')
        s.save_lights(MAP + f'lights-restaurant-{n}.svg')
        drape(n).save(MAP + f'restaurant-{n}-locked.svg')
    glow(720, 720).save(MAP + 'ready-glow.svg')
    ribbon().save(MAP + 'ready-ribbon.svg')
    p = Svg(120, 130)
    padlock(p, 60, 68, 1)
    p.save(MAP + 'padlock.svg')
    q = Svg(480, 130)
    q.shadow(246, 112, 220, 12)
    fence(q, 30, 450, 106)
    padlock(q, 240, 70, 0.72)
    q.save(MAP + 'lock-fence.svg')
