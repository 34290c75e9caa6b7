"""Sights that any city can use."""

import math
import sys

from clay.map import blob, oval, poly, raw, rect
from clay.numbers import tenths as f
from map.base import LANDMARK, LIT, House
from map.landmarks import base, column, shrub


def ferris():
    s = House(520, 590)
    s.shadow(272, 560, 220, 18)
    s.clay(rect(40, 520, 440, 44, 16), 'wood', 8)
    cx, cy, R = 260, 246, 196
    for k in (-1, 1):
        s.clay(poly([(cx + k * 8, cy), (cx + k * 24, cy), (cx + k * 150, 528), (cx + k * 120, 528)], 7), 'white', 7)
    s.line(oval(cx, cy, R), '#B83A70', 19)
    s.line(oval(cx - 1, cy - 2, R), '#F2688F', 14)
    s.line(oval(cx - 2, cy - 4, R), '#FFB3C7', 4, 0.9)
    s.line(oval(cx, cy, R - 46), '#F6F3F7', 8)
    for i in range(12):
        a = i * math.tau / 12
        s.line(raw(f'M{cx} {cy}L{f(cx + math.cos(a) * R)} {f(cy + math.sin(a) * R)}', 0, 0, 1, 1), '#FFFFFF', 7, 0.9)
        for rr in (R - 23, R * 0.5):
            b = oval(cx + math.cos(a) * rr, cy + math.sin(a) * rr, 4.5)
            s.flat(b, '#FFE486')
            s.lamp(b, 7)
    s.clay(oval(cx, cy, 36), 'honey', 9)
    for i in range(12):
        a = i * math.tau / 12 + 0.26
        x, y = cx + math.cos(a) * R, cy + math.sin(a) * R
        c = ('tomato', 'honey', 'sea', 'leaf')[i % 4]
        s.clay(rect(x - 25, y + 2, 50, 40, 13), c, 7)
        g = rect(x - 17, y + 8, 34, 16, 6)
        s.clay(g, 'glass', 3, highlight=0)
        s.lamp(g, 6)
        s.clay(rect(x - 29, y - 6, 58, 13, 6), 'white', 4)
    s.clay(rect(196, 466, 128, 70, 12), 'cream', 8)
    s.awning(184, 448, 152, 26, 'tomato', n=6)
    g = rect(218, 490, 84, 26, 7)
    s.clay(g, 'glass', 4, highlight=0)
    s.lamp(g)
    return s


def theatre():
    s = House(560, 500)
    y = base(s, 560, 500, 20, 540, 'stone')
    s.clay(rect(56, 180, 448, y - 180 + 6, 14), 'rose', 15)
    s.clay(rect(40, 168, 480, 24, 11), 'gold', 8)
    s.clay(poly([(196, 176), (210, 74, 16), (280, 22, 30), (350, 74, 16), (364, 176)], 14), 'plum', 13)
    for i in range(9):
        t = i / 8
        a = math.pi * (1 - t)
        b = oval(280 + math.cos(a) * 62, 118 - math.sin(a) * 66, 5.5)
        s.flat(b, '#FFFBE0')
        s.lamp(b, 8)
    p = [
        (280 + math.sin(i * math.pi / 5) * (40 if i % 2 == 0 else 21), 118 - math.cos(i * math.pi / 5) * (40 if i % 2 == 0 else 21))
        for i in range(10)
    ]
    s.clay(poly(p, 11), 'gold', 8, highlight=0.7)
    s.lamp(poly(p, 11), 16)
    for x in (92, 404):
        s.window(x, 220, 64, 86, 'cream', 12, bars=False)
    s.clay(rect(178, 212, 204, 84, 14), 'gold', 8)
    g = rect(190, 224, 180, 60, 8)
    s.clay(g, 'white', 5, highlight=0, lowlight=0.25)
    s.lamp(g, 14)
    for i in range(3):
        s.flat(rect(206 + i * 8, 238 + i * 14, 148 - i * 16, 7, 3), '#C79BE8')
    s.clay(rect(112, 318, 336, 26, 10), 'tomato', 7)
    for i in range(12):
        b = oval(128 + i * 27.6, 331, 6)
        s.flat(b, '#FFFBE0')
        s.lamp(b, 8)
    for x in (150, 214, 294, 358):
        s.door(x, 360, 52, y - 360 + 4, 'wood', arch=False, frame='gold', step=False)
    s.clay(rect(264, 352, 32, y - 352 + 4, 8), 'cream', 5)
    s.clay(poly([(210, y + 4), (350, y + 4), (384, y + 42), (176, y + 42)], 5), 'tomato', 5)
    for x in (84, 456):
        shrub(s, x + 10, y + 6, 24)
    return s


def museum():
    s = House(580, 420)
    y = base(s, 580, 420, 16, 564, 'white', 2)
    s.clay(rect(60, 190, 460, y - 190 + 6, 6), 'cream', 12)
    for x in (86, 470):
        s.window(x, 230, 26, 62, 'white', arch=True, bars=False, sill=False)
    s.flat(rect(136, 170, 308, y - 170, 4), '#C99F7C', 0.5)
    s.door(264, 236, 52, y - 236 + 4, 'sea', frame='gold', step=False)
    for x in (146, 204, 350, 408):
        column(s, x, 180, 27, y - 180 + 2)
    s.clay(rect(44, 168, 492, 24, 8), 'white', 7)
    s.clay(rect(122, 146, 336, 30, 7), 'white', 7)
    s.clay(poly([(290, 42, 14), (476, 148, 10), (104, 148, 10)], 10), 'sea', 12)
    s.clay(poly([(290, 72, 8), (426, 140, 6), (154, 140, 6)], 8), 'cream', 6, highlight=0.1)
    s.clay(oval(290, 114, 19), 'gold', 5)
    for x in (40, 540):
        shrub(s, x, y + 14, 22)
    return s


def lighthouse():
    s = House(340, 600)
    s.shadow(180, 570, 140, 16)
    s.clay(blob([(30, 540), (60, 500), (130, 486), (230, 490), (300, 520), (316, 556), (250, 578), (90, 578), (26, 564)], 0.9), 'stone', 13)
    tw = poly([(120, 150), (212, 150), (238, 514), (94, 514)], 8)

    def st():
        for t in (196, 330, 464):
            s.flat(rect(60, t, 220, 66, 0), 'tomato')

    s.clay(tw, 'white', 15, inside=st)
    for yy in (276, 410):
        s.window(152, yy, 28, 40, 'white', arch=True, bars=False, sill=False)
    s.door(142, 452, 48, 62, 'sea', frame='cream')
    s.clay(rect(96, 136, 140, 22, 9), 'dark', 7)
    g = rect(128, 74, 76, 64, 10)
    s.clay(g, LIT, 8)
    s.lamp(g, 30)
    for x in (128, 150, 178, 198):
        s.flat(rect(x, 74, 6, 64, 2), '#46304F')
    s.clay(raw('M112 78C120 40 148 26 166 22C184 26 212 40 220 78Z', 112, 22, 220, 78), 'tomato', 9)
    s.clay(oval(166, 18, 9), 'gold', 4)
    s.clay(rect(216, 458, 84, 66, 8), 'cream', 8)
    s.clay(poly([(206, 464), (258, 420), (310, 464), (300, 474), (216, 474)], 8), 'tomato', 7)
    s.window(240, 484, 28, 24, bars=False, sill=False)
    return s


def market():
    s = House(600, 430)
    y = base(s, 600, 430, 16, 584, 'stone')
    s.clay(rect(64, 190, 472, y - 190 + 6, 8), 'cream', 12)
    s.clay(raw('M40 206C60 110 180 54 300 54S540 110 560 206Z', 40, 54, 560, 206), 'leaf', 16)
    for i in range(-4, 5):
        s.line(raw(f'M{300 + i * 28} {60 + abs(i) * 4}Q{300 + i * 52} 120 {300 + i * 62} 200', 0, 0, 1, 1), '#1B5A58', 4, 0.3)
    a = raw('M176 200C182 142 240 104 300 104S418 142 424 200Z', 176, 104, 424, 200)
    s.clay(a, 'white', 8)
    g = raw('M196 196C202 152 250 122 300 122S398 152 404 196Z', 196, 122, 404, 196)
    s.clay(g, 'glass', 6, highlight=0)
    s.lamp(g, 12)
    for x in (248, 300, 352):
        s.flat(rect(x - 3, 118, 6, 80, 2), '#F6F3F7')
    s.clay(rect(34, 194, 532, 24, 11), 'gold', 7)
    s.clay(rect(262, 28, 76, 36, 10), 'white', 6)
    s.clay(raw('M254 34Q300 -6 346 34Z', 254, 8, 346, 34), 'tomato', 6)
    for i, c in enumerate(['tomato', 'honey', 'sea', 'rose']):
        x = 44 + i * 130
        s.awning(x, 250, 122, 26, c, n=5, sag=8)
        s.clay(rect(x + 8, 330, 106, y - 330 + 8, 7), 'wood', 6)
        f_ = [('tomato', 'leaf'), ('honey', 'tomato'), ('lime', 'rose'), ('plum', 'honey')][i]
        for k in range(5):
            s.clay(oval(x + 20 + k * 20.5, 326 - (k % 2) * 3, 13), f_[k % 2], 5, highlight=0.6)
        s.lamp(rect(x + 12, 286, 98, 30, 8), 14)
    return s


def greenhouse():
    s = House(600, 440)
    y = base(s, 600, 440, 16, 584, 'stone')
    for cx, w, t in [(300, 250, 60), (130, 180, 170), (470, 180, 170)]:
        d = raw(
            f'M{cx - w / 2} {y + 4}V{t + w * 0.5}C{cx - w / 2} {t + w * 0.14} {cx - w * 0.2} {t} {cx} {t}S{cx + w / 2} {t + w * 0.14} {cx + w / 2} {t + w * 0.5}V{y + 4}Z',
            cx - w / 2,
            t,
            cx + w / 2,
            y,
        )

        def plants():
            for k, (dx, dy, r) in enumerate([(-0.3, 30, 0.16), (-0.08, 46, 0.2), (0.16, 34, 0.17), (0.34, 24, 0.14)]):
                s.flat(oval(cx + dx * w, y - dy, r * w, r * w * 1.2), ('leaf', 'tree', 'lime', 'leaf')[k], 0.75, 3)

        s.clay(d, ('#E4FBF4', '#A9E6E4', '#5DB3C6'), 14, inside=plants)
        n = 5 if w > 200 else 4
        for i in range(1, n):
            x = cx - w / 2 + w * i / n
            s.line(raw(f'M{f(x)} {y}V{f(t + w * 0.45)}Q{f(x)} {f(t + w * 0.14)} {cx} {t + 2}', 0, 0, 1, 1), '#FFFFFF', 6, 0.9)
        s.line(raw(f'M{cx - w / 2 + 4} {t + w * 0.5}H{cx + w / 2 - 4}', 0, 0, 1, 1), '#FFFFFF', 7, 0.95)
        s.clay(oval(cx, t - 4, 9), 'gold', 4)
    s.door(268, y - 96, 64, 100, 'leaf', frame='white')
    for x, c in [(52, 'rose'), (92, 'honey'), (230, 'rose'), (370, 'honey'), (508, 'rose'), (548, 'honey')]:
        shrub(s, x, y + 8, 17)
        s.clay(oval(x, y - 16, 7), c, 3)
    for i in range(7):
        b = oval(200 + i * 33, 172 - abs(i - 3) * -8, 5)
        s.lamp(b, 12)
    return s


def fountain():
    s = House(480, 420)
    s.shadow(254, 388, 212, 20)
    s.clay(oval(240, 342, 214, 54), 'stone', 12)
    s.clay(oval(240, 328, 190, 42), 'glass', 8, highlight=0.3)
    s.flat(oval(200, 320, 70, 12), '#FFFFFF', 0.5, 4)
    s.clay(poly([(214, 214), (266, 214), (278, 330), (202, 330)], 8), 'stone', 8)
    s.clay(raw('M122 206H358C350 248 300 262 240 262S130 248 122 206Z', 122, 206, 358, 262), 'stone', 12)
    s.clay(oval(240, 206, 120, 22), 'glass', 6, highlight=0.3)
    s.clay(rect(224, 112, 32, 96, 8), 'stone', 6)
    s.clay(raw('M180 108H300C296 134 268 142 240 142S184 134 180 108Z', 180, 108, 300, 142), 'stone', 8)
    s.clay(oval(240, 108, 60, 12), 'glass', 4, highlight=0.3)
    W = ('#FFFFFF', '#CFF3FF', '#8FD4F4')
    for k in (-1, 1):
        for a, b, c, w in [(8, 60, 40, 12), (40, 120, 120, 11)]:
            y0 = 100 if a == 8 else 200
            s.line(raw(f'M{240 + k * a} {y0}Q{240 + k * (a + b) / 2} {y0 - 46} {240 + k * b} {y0 + c - 10}', 0, 0, 1, 1), '#8FD4F4', w, 0.9)
            s.line(
                raw(f'M{240 + k * a} {y0 - 1}Q{240 + k * (a + b) / 2} {y0 - 47} {240 + k * b} {y0 + c - 12}', 0, 0, 1, 1),
                '#FFFFFF',
                w * 0.55,
                0.95,
            )
    s.clay(blob([(240, 30), (256, 66), (252, 104), (228, 104), (224, 66)]), W, 6)
    for x, yy in [(180, 60), (300, 56), (210, 36), (270, 40)]:
        s.clay(oval(x, yy, 6), W, 2)
    s.lamp(oval(240, 328, 150, 26), 26)
    s.lamps = [(oval(150 + i * 45, 336, 7), 16) for i in range(5)]
    return s


def bandstand():
    s = House(520, 430)
    y = base(s, 520, 430, 24, 496, 'stone', 2)
    s.clay(raw(f'M96 {y + 4}V190C110 90 190 46 260 46S410 90 424 190V{y + 4}Z', 96, 46, 424, y), 'sky', 15)
    for i, c in enumerate(['rose', 'white', 'rose', 'white', 'rose']):
        k = 1 - i * 0.16
        s.clay(
            raw(
                f'M{f(260 - 146 * k)} {y + 4}V{f(200 + i * 8)}C{f(260 - 136 * k)} {f(116 + i * 20)} {f(260 - 60 * k)} {f(72 + i * 22)} 260 {f(72 + i * 22)}S{f(260 + 136 * k)} {f(116 + i * 20)} {f(260 + 146 * k)} {f(200 + i * 8)}V{y + 4}Z',
                260 - 146 * k,
                72 + i * 22,
                260 + 146 * k,
                y,
            ),
            c,
            8,
        )
    s.clay(rect(130, y - 28, 260, 36, 8), 'wood', 7)
    for i in range(9):
        b = oval(150 + i * 27.5, y - 10, 5)
        s.flat(b, '#FFFBE0')
        s.lamp(b, 8)
    s.clay(rect(188, y - 76, 54, 50, 12), 'dark', 6)
    s.clay(oval(215, y - 51, 18), 'steel', 5)
    s.clay(rect(278, y - 76, 54, 50, 12), 'dark', 6)
    s.clay(oval(305, y - 51, 18), 'steel', 5)
    s.line(raw(f'M260 {y - 26}V{y - 96}', 0, 0, 1, 1), '#46304F', 6)
    s.clay(oval(260, y - 104, 13), 'gold', 5)
    s.lamp(oval(260, 300, 70, 20), 24)
    for x in (52, 468):
        shrub(s, x, y + 12, 24)
    return s


CIVIC = dict(
    ferris_wheel=ferris,
    theatre=theatre,
    museum=museum,
    lighthouse=lighthouse,
    market=market,
    greenhouse=greenhouse,
    fountain=fountain,
    bandstand=bandstand,
)
if __name__ == '__main__':
    for n in sys.argv[1:] or CIVIC:
        s = CIVIC[n]()
        k = 'sight-' + n.replace('_', '-')
        s.save(LANDMARK + k + '.svg')
        s.save_lights(LANDMARK + f'lights-{k}.svg')
