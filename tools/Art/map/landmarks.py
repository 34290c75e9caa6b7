"""One landmark for every city."""

import math
import sys

from clay.map import SHADE, blob, oval, poly, raw, rect
from clay.numbers import tenths as f
from map.base import LANDMARK, LIT, House
from map.plants import leafshape


def base(s, w, h, x0, x1, c='stone', steps=1):
    """ground shadow and plinth"""
    s.shadow((x0 + x1) / 2 + 14, h - 26, (x1 - x0) * 0.49, 19)
    s.clay(rect(x0, h - 60, x1 - x0, 38, 15), c, 8)
    for i in range(1, steps):
        s.clay(rect(x0 + 26 * i, h - 60 - 22 * i, x1 - x0 - 52 * i, 32, 12), c, 7)
    return h - 60 - 22 * (steps - 1) + 6


def dome(s, cx, y, r, h, c, puff=14, ribs=4, line='#1D5F66'):
    d = raw(
        f'M{f(cx - r)} {f(y)}C{f(cx - r)} {f(y - h * 0.78)} {f(cx - r * 0.55)} {f(y - h)} {f(cx)} {f(y - h)}S{f(cx + r)} {f(y - h * 0.78)} {f(cx + r)} {f(y)}Q{f(cx)} {f(y + r * 0.16)} {f(cx - r)} {f(y)}Z',
        cx - r,
        y - h,
        cx + r,
        y + r * 0.1,
    )

    def rib():
        for i in range(ribs):
            t = (i + 1) / (ribs + 1) * 2 - 1
            s.line(
                raw(
                    f'M{f(cx + t * r)} {f(y + 6)}C{f(cx + t * r)} {f(y - h * 0.74)} {f(cx + t * r * 0.5)} {f(y - h * 0.97)} {f(cx)} {f(y - h)}',
                    0,
                    0,
                    1,
                    1,
                ),
                line,
                max(2, r * 0.035),
                0.28,
            )

    s.clay(d, c, puff, highlight=0.6, lowlight=0.45, inside=rib if ribs else None)


def onion(s, cx, y, w, h, c, twist=None, puff=11):
    """onion dome standing on y"""
    d = raw(
        f'M{f(cx - w * 0.3)} {f(y)}C{f(cx - w * 0.62)} {f(y - h * 0.12)} {f(cx - w * 0.62)} {f(y - h * 0.5)} {f(cx - w * 0.24)} {f(y - h * 0.68)}Q{f(cx - w * 0.05)} {f(y - h * 0.78)} {f(cx)} {f(y - h)}Q{f(cx + w * 0.05)} {f(y - h * 0.78)} {f(cx + w * 0.24)} {f(y - h * 0.68)}C{f(cx + w * 0.62)} {f(y - h * 0.5)} {f(cx + w * 0.62)} {f(y - h * 0.12)} {f(cx + w * 0.3)} {f(y)}Z',
        cx - w * 0.55,
        y - h,
        cx + w * 0.55,
        y,
    )

    def tw():
        if twist:
            for i in range(-3, 6):
                s.line(
                    raw(
                        f'M{f(cx - w * 0.62 + i * w * 0.25)} {f(y + 4)}C{f(cx - w * 0.3 + i * w * 0.25)} {f(y - h * 0.25)} {f(cx - w * 0.15 + i * w * 0.2)} {f(y - h * 0.5)} {f(cx + w * 0.08 + i * w * 0.1)} {f(y - h * 0.78)}',
                        0,
                        0,
                        1,
                        1,
                    ),
                    twist,
                    w * 0.1,
                )

    s.clay(d, c, puff, highlight=0.65, lowlight=0.45, inside=tw)
    s.clay(oval(cx, y - h - 4, 6), 'gold', 3)


def spire(s, cx, y, w, h, c, puff=8):
    s.clay(poly([(cx, y - h, 3), (cx + w / 2, y, 4), (cx - w / 2, y, 4)], 4), c, puff)


def arch(s, x, y, w, h, fill='dark', lamp=True, puff=4):
    g = rect(x, y, w, h, (w / 2, w / 2, 2, 2))
    s.clay(g, fill, puff, highlight=0, lowlight=0.4)
    if lamp:
        s.lamp(g, 9)


def column(s, x, y, w, h, c='white'):
    s.clay(rect(x, y, w, h, 4), c, w * 0.28)
    s.clay(rect(x - 3, y - 5, w + 6, 9, 3), c, 3)
    s.clay(rect(x - 3, y + h - 5, w + 6, 9, 3), c, 3)


def clock(s, cx, cy, r, c='gold'):
    s.clay(oval(cx, cy, r), c, r * 0.2)
    s.clay(oval(cx, cy, r * 0.8), 'white', r * 0.14, highlight=0, lowlight=0.3)
    s.lamp(oval(cx, cy, r * 0.8), 12)
    for i in range(12):
        a = i * math.tau / 12
        s.flat(oval(cx + math.sin(a) * r * 0.64, cy - math.cos(a) * r * 0.64, r * (0.07 if i % 3 else 0.1)), '#5A3A2E')
    s.line(raw(f'M{cx} {cy}V{f(cy - r * 0.52)}', 0, 0, 1, 1), '#5A3A2E', r * 0.13)
    s.line(raw(f'M{cx} {cy}L{f(cx + r * 0.32)} {f(cy + r * 0.2)}', 0, 0, 1, 1), '#5A3A2E', r * 0.13)


def shrub(s, x, y, r, c='tree'):
    s.clay(oval(x, y - r * 0.8, r, r), c, r * 0.3, highlight=0.5)


# ---------- the sixteen ----------


def los_angeles():
    s = House(620, 430)
    y = base(s, 620, 430, 24, 596, 'stone', 2)
    s.clay(rect(72, 232, 476, y - 232 + 8, 12), 'white', 13)
    for x in (96, 140, 184, 404, 448, 492):
        s.window(x, 268, 24, 54, 'cream', arch=True, bars=False, sill=False)
    for cx in (134, 486):
        s.clay(rect(cx - 52, 206, 104, 34, 9), 'cream', 7)
        dome(s, cx, 210, 46, 56, 'copper', 9, 3)
        s.clay(oval(cx, 152, 6), 'gold', 3)
    s.clay(rect(222, 186, 176, y - 186 + 8, 14), 'cream', 13)
    s.clay(rect(206, 176, 208, 24, 10), 'white', 7)
    s.clay(rect(236, 146, 148, 38, 8), 'white', 7)
    dome(s, 310, 152, 92, 116, 'copper', 18, 0)
    s.clay(poly([(326, 40), (346, 46), (372, 150), (336, 152)], 7), 'dark', 4, highlight=0.1)
    s.line(raw('M334 62L356 140', 0, 0, 1, 1), '#FFE07A', 8, 0.95)
    s.lamp(poly([(330, 50), (344, 54), (364, 146), (340, 148)], 5), 18)
    s.gloss(256, 84, 16, 30, 0.45, 7, 24)
    arch(s, 284, 236, 52, y - 236 + 4, 'wood')
    s.clay(oval(326, 292, 4), 'gold', 2)
    s.window(240, 240, 26, 56, 'white', arch=True, bars=False, sill=False)
    s.window(354, 240, 26, 56, 'white', arch=True, bars=False, sill=False)
    for x in (272, 262):
        s.clay(rect(x, y + (0 if x == 272 else 16), 620 - 2 * x, 22, 7), 'white', 5)
    for x in (60, 104, 516, 560):
        shrub(s, x, y + 12, 22)
    return s


def london():
    s = House(460, 640)
    y = base(s, 460, 640, 22, 438, 'stone')
    C = ('#FFE9B8', '#EFC583', '#C08A55')
    s.clay(rect(40, 430, 250, y - 430 + 6, 8), C, 11)
    s.clay(poly([(30, 436), (58, 392), (272, 392), (300, 436)], 8), ('#9BA3C9', '#6C739F', '#454873'), 8)
    for i in range(5):
        s.window(58 + i * 45, 456, 25, 64, 'cream', arch=True, bars=False, sill=False)
        spire(s, 70 + i * 45, 398, 18, 44, C, 4)
    s.clay(rect(268, 196, 132, y - 196 + 6, 10), C, 13)
    for x in (282, 372):
        s.clay(rect(x - 4, 300, 16, y - 302, 6), C, 5)
    for yy in (336, 396, 456):
        s.window(306, yy, 22, 38, 'cream', arch=True, bars=False, sill=False)
        s.window(342, yy, 22, 38, 'cream', arch=True, bars=False, sill=False)
    arch(s, 312, 520, 44, y - 520 + 4, 'wood')
    s.clay(rect(256, 176, 156, 118, 12), C, 12)
    clock(s, 334, 236, 48)
    s.clay(rect(250, 286, 168, 17, 7), 'cream', 5)
    s.clay(rect(248, 164, 172, 20, 8), 'cream', 6)
    for x in (262, 406):
        spire(s, x, 166, 22, 60, C, 5)
    s.clay(rect(286, 118, 96, 52, 6), C, 8)
    for x in (298, 324, 350):
        arch(s, x, 130, 18, 34, 'dark')
    s.clay(poly([(334, 14, 5), (356, 78, 14), (400, 122, 8), (268, 122, 8), (312, 78, 14)], 8), ('#9BA3C9', '#6C739F', '#454873'), 11)
    s.clay(oval(334, 14, 7), 'gold', 3)
    shrub(s, 44, y + 10, 20)
    shrub(s, 422, y + 10, 18)
    return s


def hong_kong():
    s = House(520, 640)
    y = base(s, 520, 640, 20, 500, 'steel')

    def tower(x, w, t, c, win, cap):
        s.clay(poly([(x, t + cap, 10), (x + w, t, 14), (x + w, y + 4, 4), (x, y + 4, 4)], 10), c, 13)
        for j, yy in enumerate(range(int(t + cap + 26), int(y - 40), 31)):
            g = rect(x + 13, yy, w - 26, 17, 6)
            s.clay(g, win, 4, highlight=0.15, lowlight=0.35)
            for i in range(3):
                if (i * 2 + j) % 4:
                    s.lamp(rect(x + 15 + i * (w - 30) / 3, yy + 2, (w - 30) / 3 - 5, 13, 4), 7)

    tower(36, 96, 250, ('#FFC4DC', '#F58FB6', '#B9588F'), 'white', 20)
    tower(388, 92, 290, ('#CFF5E6', '#8FDCC5', '#4C9E9A'), 'white', 0)
    tower(296, 104, 120, 'lav', 'sky', 44)
    # the tall tower: a sail of glass with flowing light bands
    s.clay(raw(f'M214 34C262 96 276 190 274 {y + 4}H118C116 330 128 150 214 34Z', 118, 34, 276, y), 'glass', 15)
    for t in (190, 282, 374, 466):
        k = 16 + (t - 190) * 0.07
        d = f'M{f(150 - k)} {t + 34}Q200 {t + 26} {f(256 + k * 0.4)} {t - 26}'
        s.line(raw(d, 0, 0, 1, 1), '#FFFFFF', 9, 0.85)
        s.lamp(
            raw(
                f'M{f(150 - k)} {t + 30}Q200 {t + 22} {f(256 + k * 0.4)} {t - 30}V{t - 22}Q200 {t + 32} {f(150 - k)} {t + 38}Z',
                120,
                t - 30,
                276,
                t + 40,
            ),
            8,
        )
    s.clay(raw('M214 26C240 52 256 92 262 128C236 108 214 98 180 94C190 68 200 44 214 26Z', 180, 26, 262, 128), 'white', 7)
    s.lamp(oval(214, 26, 6), 14)
    # low harbour hall
    s.clay(rect(72, y - 72, 376, 80, 12), 'cream', 10)
    s.awning(62, y - 92, 396, 26, 'tomato', n=12, sag=9)
    for i in range(6):
        g = rect(92 + i * 58, y - 44, 44, 48, 8)
        s.clay(g, 'glass', 4, highlight=0)
        s.lamp(g)
    for x in (64, 456):
        s.clay(oval(x, y - 40, 15, 18), 'tomato', 6)
        s.lamp(oval(x, y - 40, 15, 18), 14)
        s.flat(rect(x - 8, y - 60, 16, 5, 2), '#DE8A16')
        s.flat(rect(x - 8, y - 24, 16, 5, 2), '#DE8A16')
    return s


def venice():
    s = House(600, 620)
    y = base(s, 600, 620, 20, 580, 'white')
    # bell tower
    s.clay(rect(452, 190, 92, y - 190 + 6, 6), 'brick', 12)
    for x in (474, 498, 522):
        s.line(raw(f'M{x} 300V{y - 30}', 0, 0, 1, 1), '#8E3B44', 4, 0.3)
    s.clay(rect(440, 150, 116, 92, 8), 'white', 9)
    for x in (452, 484, 516):
        arch(s, x, 168, 24, 60, 'dark')
    s.clay(rect(434, 138, 128, 19, 7), 'cream', 6)
    s.clay(rect(460, 104, 76, 40, 6), 'brick', 7)
    spire(s, 498, 108, 92, 94, 'copper', 10)
    s.clay(oval(498, 12, 7), 'gold', 4)
    # basilica
    s.clay(rect(44, 356, 388, y - 356 + 6, 8), 'cream', 13)
    for cx, r, h, yy in [(108, 50, 66, 302), (368, 50, 66, 302), (238, 72, 96, 270)]:
        s.clay(rect(cx - r * 0.86, yy - 4, r * 1.72, 372 - yy, 6), 'white', 7)
        dome(s, cx, yy, r, h, 'steel' if r < 60 else 'copper', 12, 3)
        s.clay(rect(cx - 9, yy - h - 18, 18, 24, 6), 'white', 4)
        s.clay(oval(cx, yy - h - 24, 8), 'gold', 4)
    for i, (cx, w, t) in enumerate([(90, 74, 388), (164, 74, 388), (238, 88, 372), (312, 74, 388), (386, 74, 388)]):
        s.clay(
            raw(
                f'M{cx - w / 2 - 5} {t + w * 0.52}C{cx - w / 2 - 5} {t + 4} {cx - 10} {t - 8} {cx} {t - 26}C{cx + 10} {t - 8} {cx + w / 2 + 5} {t + 4} {cx + w / 2 + 5} {t + w * 0.52}Z',
                cx - w / 2 - 5,
                t - 26,
                cx + w / 2 + 5,
                t + w * 0.5,
            ),
            'white',
            7,
        )
        g = rect(cx - w * 0.36, t + 10, w * 0.72, 34, (w * 0.36, w * 0.36, 3, 3))
        s.clay(g, 'gold', 4, highlight=0.2)
        s.clay(oval(cx, t - 28, 5), 'gold', 2)
        arch(s, cx - w * 0.34, t + 62, w * 0.68, y - t - 58, 'dark' if i != 2 else 'wood')
    for x in (54, 127, 201, 275, 349, 422):
        column(s, x - 7, 440, 14, y - 440 + 2, 'rose' if x in (201, 275) else 'white')
    return s


def japan():
    s = House(480, 660)
    y = base(s, 480, 660, 30, 450, 'stone', 2)
    s.line(raw('M240 92V16', 0, 0, 1, 1), '#DE8A16', 8)
    for i in range(4):
        s.clay(oval(240, 30 + i * 15, 11 + i * 1.5, 5), 'gold', 3)
    tiers = [(158, 96, 118), (190, 178, 138), (222, 264, 158), (256, 354, 178), (292, 448, 200)]
    for w, t, bw in tiers:
        s.clay(rect(240 - bw / 2, t + 44, bw, 62 if t < 448 else y - t - 38, 5), 'cream', 8)
        for k in range(5 if bw > 150 else 4):
            n = 5 if bw > 150 else 4
            x = 240 - bw / 2 + 4 + k * (bw - 16) / (n - 1)
            s.clay(rect(x, t + 48, 9, 56 if t < 448 else y - t - 44, 3), 'tomato', 3)
        if t < 448:
            for k in (-1, 1):
                g = rect(240 + k * bw * 0.24 - 11, t + 64, 22, 22, 5)
                s.clay(g, 'dark', 3, highlight=0)
                s.lamp(g, 8)
        s.clay(rect(240 - bw / 2 - 10, t + 92, bw + 20, 10, 4), 'tomato', 3) if t < 448 else None
    for w, t, bw in reversed(tiers):
        s.flat(rect(240 - bw / 2, t + 50, bw, 18, 5), SHADE, 0.3, 5)
        W = w * 1.36
        s.clay(
            blob(
                [
                    (240 - W * 0.2, t),
                    (240, t - 4),
                    (240 + W * 0.2, t),
                    (240 + W * 0.34, t + 26),
                    (240 + W * 0.54, t + 38),
                    (240 + W * 0.52, t + 54),
                    (240 + W * 0.26, t + 56),
                    (240, t + 57),
                    (240 - W * 0.26, t + 56),
                    (240 - W * 0.52, t + 54),
                    (240 - W * 0.54, t + 38),
                    (240 - W * 0.34, t + 26),
                ],
                0.85,
            ),
            ('#7E8FC4', '#56629E', '#343A6E'),
            8,
        )
        for i in range(-3, 4):
            s.line(
                raw(f'M{f(240 + i * W * 0.05)} {t + 5}Q{f(240 + i * W * 0.09)} {t + 30} {f(240 + i * W * 0.12)} {t + 50}', 0, 0, 1, 1),
                '#2A2453',
                3,
                0.22,
            )
    s.door(218, 528, 44, y - 528 + 4, 'wood', arch=False, frame='tomato', step=False)
    for x in (168, 312):
        g = oval(x, 540, 12, 15)
        s.clay(g, 'honey', 5)
        s.lamp(g, 16)
    for x, yy, r in [(52, 560, 30), (86, 540, 34), (36, 534, 26), (428, 560, 30), (396, 540, 32), (444, 534, 24)]:
        s.clay(oval(x, yy, r), 'pink', 10, highlight=0.6)
    return s


def paris():
    s = House(460, 720)
    y = base(s, 460, 720, 40, 420, 'stone')
    C = ('#FFD79A', '#E0A15E', '#9A5C46')
    D = '#7A4438'

    # arch under the first deck, four legs seen as two
    def leg(k):
        x = lambda v: 230 + k * v
        o = raw(
            f'M{f(x(58))} 452C{f(x(72))} 520 {f(x(96))} 590 {f(x(132))} {y + 4}H{f(x(70))}C{f(x(52))} 604 {f(x(32))} 560 {f(x(10))} 544V452Z',
            min(x(10), x(132)),
            452,
            max(x(10), x(132)),
            y,
        )
        s.clay(o, C, 11)
        for i in range(4):
            t = 472 + i * 38
            s.line(
                raw(
                    f'M{f(x(30 + i * 17))} {t + 14}L{f(x(72 + i * 15))} {t + 40}M{f(x(64 + i * 13))} {t}L{f(x(50 + i * 18))} {t + 50}',
                    0,
                    0,
                    1,
                    1,
                ),
                D,
                5,
                0.5,
            )

    s.flat(raw(f'M160 {y + 4}C176 560 284 560 300 {y + 4}Z', 160, 540, 300, y), '#FFF8EA', 0)
    leg(1)
    leg(-1)
    s.line(raw('M152 600C178 536 282 536 308 600', 0, 0, 1, 1), D, 9, 0.35)
    s.line(raw('M154 594C180 530 280 530 306 594', 0, 0, 1, 1), '#FFD79A', 7)
    s.clay(rect(140, 432, 180, 28, 9), C, 7)
    s.lamp(rect(148, 440, 164, 10, 4), 12)
    for i in range(9):
        s.line(raw(f'M{154 + i * 19} 440V452', 0, 0, 1, 1), D, 4, 0.5)
    # middle part: two leaning legs
    for k in (1, -1):
        x = lambda v: 230 + k * v
        s.clay(
            raw(
                f'M{x(36)} 300C{x(40)} 350 {x(50)} 396 {x(66)} 436H{x(24)}C{x(16)} 396 {x(8)} 350 {x(5)} 300Z',
                min(x(5), x(66)),
                300,
                max(x(5), x(66)),
                436,
            ),
            C,
            8,
        )
        s.line(raw(f'M{x(12)} 316L{x(38)} 350L{x(16)} 372L{x(52)} 400L{x(28)} 424', 0, 0, 1, 1), D, 5, 0.45)
    s.clay(rect(178, 282, 104, 24, 8), C, 6)
    s.lamp(rect(186, 289, 88, 8, 4), 12)
    # upper part
    s.clay(raw('M222 84C220 170 212 230 200 288H260C248 230 240 170 238 84Z', 200, 84, 260, 288), C, 8)
    for i in range(6):
        t = 118 + i * 28
        w = 6 + i * 3.2
        s.line(raw(f'M{f(230 - w)} {t}L{f(230 + w + 2)} {t + 22}M{f(230 + w)} {t}L{f(230 - w - 2)} {t + 22}', 0, 0, 1, 1), D, 4, 0.5)
    s.clay(rect(208, 72, 44, 20, 7), C, 5)
    s.clay(rect(216, 48, 28, 28, 8), C, 5)
    g = oval(230, 60, 9)
    s.clay(g, LIT, 3)
    s.lamp(g, 26)
    s.line(raw('M230 48V10', 0, 0, 1, 1), '#9A5C46', 7)
    s.clay(oval(230, 10, 6), 'tomato', 3)
    # strings of lamps for the night
    for i in range(26):
        t = i / 25
        yy = 110 + t * (y - 130)
        w = 12 + (t * 34 if t < 0.42 else 14 + (t - 0.42) * 64 if t < 0.66 else 32 + (t - 0.66) * 250)
        for k in (-1, 1):
            s.lamps.append((oval(230 + k * w, yy, 4.5), 5 if i % 2 else 0))
    for x, c in [(72, 'tree'), (112, 'tree'), (348, 'tree'), (388, 'tree')]:
        shrub(s, x, y + 14, 21, c)
    for x in (92, 368):
        s.clay(oval(x, y + 8, 10), 'rose', 4)
    return s


def hawaii():
    s = House(640, 560)
    s.shadow(336, 530, 292, 22)
    for x, yy, r in [(316, 62, 40), (352, 44, 34), (286, 40, 30), (326, 26, 30)]:
        s.clay(oval(x, yy, r), 'white', 11, highlight=0.4)
    body = blob(
        [
            (256, 120),
            (320, 108),
            (386, 120),
            (440, 230),
            (520, 360),
            (620, 500),
            (560, 532),
            (320, 540),
            (80, 532),
            (20, 500),
            (126, 360),
            (206, 230),
        ],
        0.85,
    )

    def lava():
        s.flat(blob([(20, 560), (60, 420), (160, 440), (230, 390), (320, 440), (420, 390), (500, 440), (590, 420), (640, 560)], 1), 'tree')
        s.flat(blob([(20, 580), (90, 470), (200, 496), (320, 476), (450, 500), (560, 470), (640, 580)], 1), 'leaf', 0.8)

    s.clay(body, ('#C98B7C', '#8D5563', '#51304F'), 24, highlight=0.5, lowlight=0.5, inside=lava)
    for d in [
        'M288 126C280 190 262 220 268 290C272 330 246 330 250 372',
        'M330 126C334 200 318 250 334 320C342 360 322 380 328 420',
        'M364 128C376 180 398 210 392 262C390 292 408 300 406 326',
    ]:
        s.line(raw(d, 0, 0, 1, 1), '#E2421F', 30)
        s.line(raw(d, 0, 0, 1, 1), '#FF8A2B', 20)
        s.line(raw(d, 0, 0, 1, 1), '#FFD65C', 8, 0.95)
    s.clay(oval(320, 122, 70, 22), ('#FFE07A', '#FF9A2E', '#E2421F'), 7, highlight=0.3)
    s.lamp(oval(320, 122, 62, 16), 30)
    # waterfall and pool
    s.clay(blob([(452, 372), (492, 368), (500, 420), (512, 486), (446, 490), (450, 430)], 0.8), ('#FFFFFF', '#BDEBFA', '#5CC4F2'), 7)
    s.clay(oval(482, 498, 74, 22), 'glass', 7)
    s.flat(oval(480, 490, 40, 9), '#FFFFFF', 0.8, 2)
    for bx, by, k in [(92, 520, 1), (168, 536, 0.8), (578, 526, 0.85)]:
        tx, ty = bx + 14 * k, by - 112 * k
        s.clay(blob([(bx - 9 * k, by), (tx - 8 * k, ty + 30), (tx, ty), (tx + 9 * k, ty + 30), (bx + 11 * k, by)]), 'wood', 5)
        for a, ln, b in [(200, 52, 34), (340, 52, 34), (168, 62, 36), (12, 62, 36), (132, 56, 20), (48, 56, 20)]:
            s.clay(leafshape(tx, ty, a, ln * k, 15 * k, b * k), 'tree', 6)
    for x, c in [(230, 'rose'), (262, 'honey'), (300, 'rose'), (372, 'honey')]:
        s.clay(oval(x, 520, 12), c, 4)
        s.flat(oval(x, 519, 4), '#FFF0A0')
    return s


def munich():
    s = House(560, 640)
    y = base(s, 560, 640, 20, 540, 'stone')
    s.clay(rect(262, 330, 250, y - 330 + 6, 6), 'brick', 12)
    s.clay(poly([(250, 338), (286, 238), (494, 238), (528, 338)], 9), 'tomato', 11, inside=lambda: s.tiles(240, 540, 252, 340, 24))
    for x in (290, 344, 398, 452):
        s.window(x, 372, 30, 106, 'cream', arch=True, bars=False, sill=False)
    for cx in (94, 214):
        s.clay(rect(cx - 48, 176, 96, y - 176 + 6, 6), 'brick', 13)
        for yy in (214, 292, 370):
            for x in (cx - 26, cx + 6):
                arch(s, x, yy, 20, 50, 'dark')
            s.clay(rect(cx - 54, yy + 62, 108, 10, 4), 'cream', 4)
        s.clay(rect(cx - 56, 164, 112, 20, 7), 'cream', 6)
        onion(s, cx, 168, 100, 128, 'copper', None, 13)
    clock(s, 154, 330, 30)
    s.clay(poly([(118, 400), (154, 364), (190, 400), (190, y + 4), (118, y + 4)], 7), 'brick', 8)
    s.door(134, 470, 40, y - 470 + 4, 'wood', frame='cream', step=False)
    s.window(142, 412, 24, 28, 'cream', 12, bars=False, sill=False)
    for x in (300, 356, 412, 468):
        shrub(s, x, y + 10, 19)
    # flags
    for x, c in [(40, 'sky'), (524, 'sky')]:
        s.clay(rect(x - 3, y - 150, 7, 152, 3), 'wood', 2)
        s.clay(
            blob([(x + 3, y - 146), (x + 20, y - 150), (x + 34, y - 144), (x + 34, y - 96), (x + 18, y - 102), (x + 3, y - 96)], 0.8), c, 5
        )
    return s


def bangkok():
    s = House(600, 660)
    y = base(s, 600, 660, 20, 580, 'white', 2)
    # golden bell tower
    s.line(raw('M452 70V10', 0, 0, 1, 1), '#DE8A16', 8)
    for i, (yy, r) in enumerate([(84, 13), (106, 18), (128, 23), (150, 29), (172, 35)]):
        s.clay(oval(452, yy, r, 14), 'gold', 5)
    s.clay(raw('M404 300C404 230 420 184 452 176C484 184 500 230 500 300Z', 404, 176, 500, 300), 'gold', 14)
    for i, (yy, w) in enumerate([(296, 128), (322, 156), (348, 184)]):
        s.clay(rect(452 - w / 2, yy, w, 30, 8), 'gold', 7)
    s.clay(rect(372, 374, 160, y - 374 + 6, 6), 'white', 11)
    for x in (394, 438, 482):
        arch(s, x, 420, 30, y - 420 + 4, 'tomato')
    # temple hall with layered roofs
    s.clay(rect(84, 400, 236, y - 400 + 6, 6), 'white', 11)
    for x in (92, 146, 200, 250, 302):
        column(s, x - 5, 416, 15, y - 416 + 2, 'gold')
    s.door(178, 444, 48, y - 444 + 4, 'tomato', arch=False, frame='gold', step=False)
    for x in (114, 262):
        s.window(x, 450, 26, 60, 'gold', 6, bars=False, sill=False)

    def gable(cx, t, w, h, front=False):
        """steep concave gable: green border, red field, golden edge with a finial and tips"""
        s.flat(rect(cx - w * 0.42, t + h - 4, w * 0.84, 14, 5), SHADE, 0.25, 5)
        out = raw(
            f'M{cx} {t}Q{f(cx + w * 0.16)} {f(t + h * 0.62)} {f(cx + w * 0.5)} {f(t + h * 0.9)}L{f(cx + w * 0.46)} {t + h}H{f(cx - w * 0.46)}L{f(cx - w * 0.5)} {f(t + h * 0.9)}Q{f(cx - w * 0.16)} {f(t + h * 0.62)} {cx} {t}Z',
            cx - w / 2,
            t,
            cx + w / 2,
            t + h,
        )

        def field():
            s.flat(
                raw(
                    f'M{cx} {f(t + h * 0.2)}Q{f(cx + w * 0.13)} {f(t + h * 0.72)} {f(cx + w * 0.38)} {t + h + 4}H{f(cx - w * 0.38)}Q{f(cx - w * 0.13)} {f(t + h * 0.72)} {cx} {f(t + h * 0.2)}Z',
                    0,
                    0,
                    1,
                    1,
                ),
                'tomato' if not front else 'gold',
            )

        s.clay(out, 'leaf', 9, inside=field)
        for k in (-1, 1):
            d = f'M{cx} {t}Q{f(cx + k * w * 0.16)} {f(t + h * 0.62)} {f(cx + k * w * 0.5)} {f(t + h * 0.9)}Q{f(cx + k * w * 0.545)} {f(t + h * 0.86)} {f(cx + k * w * 0.55)} {f(t + h * 0.74)}'
            s.line(raw(d, 0, 0, 1, 1), '#DE8A16', 11)
            s.line(raw(d, 0, 0, 1, 1), '#FFD95A', 6)
        s.line(raw(f'M{cx} {t + 4}Q{cx - 3} {t - 16} {cx + 7} {t - 34}', 0, 0, 1, 1), '#DE8A16', 9)
        s.line(raw(f'M{cx} {t + 4}Q{cx - 3} {t - 16} {cx + 7} {t - 34}', 0, 0, 1, 1), '#FFD95A', 5)

    gable(202, 212, 330, 206)
    gable(202, 186, 258, 190)
    gable(202, 172, 196, 178, True)
    for yy, r in [(262, 8), (292, 13), (326, 17)]:
        s.clay(oval(202, yy, r), 'tomato' if r != 13 else 'leaf', 4)
    for k in (-1, 1):
        s.clay(oval(202 + k * 34, 330, 10), 'leaf', 3)
    for x in (48, 346, 556):
        s.clay(oval(x, y + 6, 22, 8), 'pink', 4)
        s.clay(oval(x, y - 2, 12, 11), 'rose', 4)
    return s


def brazil():
    s = House(680, 560)
    s.shadow(350, 530, 308, 22)
    G = ('#D9B9A8', '#A67F85', '#664865')

    def green():
        s.flat(blob([(0, 600), (40, 430), (160, 400), (260, 430), (380, 396), (520, 430), (640, 410), (700, 600)], 1), 'tree')

    s.clay(
        blob([(404, 60), (470, 92), (512, 200), (560, 340), (640, 470), (600, 530), (300, 530), (284, 440), (312, 240), (348, 96)], 0.9),
        G,
        28,
        highlight=0.55,
        lowlight=0.5,
        inside=green,
    )
    for d in ['M372 130C352 220 346 300 340 380', 'M430 110C450 200 470 280 500 370', 'M402 150C400 240 404 300 410 380']:
        s.line(raw(d, 0, 0, 1, 1), '#664865', 10, 0.22, 4)
    s.clay(
        blob([(150, 300), (230, 320), (290, 420), (330, 500), (300, 534), (60, 534), (30, 500), (70, 400)], 0.9),
        G,
        22,
        highlight=0.55,
        lowlight=0.5,
        inside=lambda: s.flat(blob([(-10, 600), (30, 440), (130, 410), (240, 440), (340, 470), (360, 600)], 1), 'leaf'),
    )
    # stations and cable car
    s.clay(rect(366, 40, 92, 34, 10), 'white', 7)
    s.clay(rect(356, 28, 112, 18, 8), 'tomato', 6)
    g = rect(380, 50, 64, 14, 5)
    s.clay(g, 'glass', 3)
    s.lamp(g)
    s.clay(rect(112, 284, 84, 32, 10), 'white', 7)
    s.clay(rect(104, 272, 100, 17, 8), 'honey', 6)
    g = rect(124, 294, 60, 13, 5)
    s.clay(g, 'glass', 3)
    s.lamp(g)
    s.line(raw('M196 282Q290 190 368 52', 0, 0, 1, 1), '#46304F', 5)
    s.line(raw('M276 186V212', 0, 0, 1, 1), '#46304F', 5)
    s.clay(rect(236, 208, 82, 52, 18), 'honey', 9)
    g = rect(246, 218, 62, 22, 9)
    s.clay(g, 'glass', 4)
    s.lamp(g)
    s.flat(rect(275, 218, 4, 22, 1), '#E08A12')
    for x, yy, r in [
        (60, 520, 26),
        (100, 528, 30),
        (206, 526, 28),
        (340, 528, 30),
        (384, 520, 26),
        (560, 526, 30),
        (612, 518, 24),
        (480, 528, 24),
    ]:
        shrub(s, x, yy + 12, r)
    for x, yy, c in [(140, 520, 'honey'), (250, 524, 'rose'), (440, 526, 'honey'), (520, 524, 'rose')]:
        s.clay(oval(x, yy, 11), c, 4)
    return s


def moscow():
    s = House(600, 680)
    y = base(s, 600, 680, 20, 580, 'stone')
    T = [
        (98, 400, 76, 'leaf', '#FFF0A0', 104),
        (502, 400, 76, 'tomato', '#FFFFFF', 104),
        (184, 318, 84, 'sea', '#FFFFFF', 118),
        (416, 318, 84, 'honey', '#4FB35A', 118),
    ]
    s.clay(rect(246, 230, 108, y - 230, 6), 'brick', 13)
    s.clay(poly([(300, 108, 8), (352, 238, 8), (248, 238, 8)], 8), 'brick', 10)
    for i in range(3):
        s.clay(rect(262 - i * 6, 190 + i * 0 + i * 16, 76 + i * 12, 9, 4), 'white', 3)
    onion(s, 300, 122, 62, 82, 'gold', None, 9)
    for cx, t, w, c, tw, h in T:
        s.clay(rect(cx - w / 2, t, w, y - t + 4, 6), 'brick' if c in ('sea', 'leaf') else 'cream', 11)
        arch(s, cx - 13, t + 34, 26, 46, 'dark')
        s.clay(rect(cx - w / 2 - 7, t - 8, w + 14, 17, 6), 'white', 5)
        s.clay(rect(cx - w / 2 - 5, t + 92, w + 10, 12, 5), 'white', 4)
        onion(s, cx, t - 4, w * 1.16, h, c, tw, 12)
    for x in (268, 312):
        arch(s, x, 270, 22, 50, 'dark')
    s.clay(rect(70, 478, 460, y - 478 + 6, 8), 'cream', 12)
    for i in range(5):
        x = 92 + i * 88
        s.clay(
            raw(f'M{x - 6} 530Q{x - 6} 488 {x + 32} 470Q{x + 70} 488 {x + 70} 530Z', x - 6, 470, x + 70, 530),
            ('tomato', 'leaf', 'gold', 'leaf', 'tomato')[i],
            7,
        )
        if i != 2:
            arch(s, x + 12, 538, 40, y - 538 + 4, 'wood' if i % 2 else 'dark')
    s.door(280, 530, 44, y - 530 + 4, 'wood', frame='gold', step=False)
    return s


def new_delhi():
    s = House(640, 620)
    y = base(s, 640, 620, 16, 624, 'brick', 2)
    R = ('#FFB98E', '#E5805F', '#A8465A')
    for x in (58, 582):
        s.clay(poly([(x - 17, 250), (x + 17, 250), (x + 23, y + 4), (x - 23, y + 4)], 5), 'white', 8)
        for yy in (330, 410):
            s.clay(rect(x - 26, yy, 52, 12, 5), 'white', 4)
        s.clay(rect(x - 27, 242, 54, 14, 6), 'white', 5)
        dome(s, x, 246, 21, 32, 'white', 6, 0)
        s.clay(oval(x, 208, 6), 'gold', 3)
    s.clay(rect(106, 336, 428, y - 336 + 6, 8), R, 14)
    for cx in (164, 476):
        s.clay(rect(cx - 44, 300, 88, 44, 6), R, 7)
        for k in (-26, 0, 26):
            arch(s, cx + k - 8, 308, 16, 34, 'dark')
        dome(s, cx, 304, 44, 54, 'white', 10, 0)
        s.clay(oval(cx, 244, 6), 'gold', 3)
    s.clay(rect(232, 262, 176, 70, 8), 'white', 9)
    s.clay(
        raw('M222 268C196 200 226 138 296 112Q314 104 320 78Q326 104 344 112C414 138 444 200 418 268Q320 288 222 268Z', 206, 78, 434, 276),
        'white',
        22,
        highlight=0.5,
        lowlight=0.4,
    )
    s.line(raw('M320 84V44', 0, 0, 1, 1), '#DE8A16', 7)
    s.clay(oval(320, 60, 10, 8), 'gold', 4)
    s.clay(oval(320, 40, 7), 'gold', 3)
    s.clay(rect(222, 306, 196, y - 306 + 8, 10), R, 13)
    s.line(raw('M240 324H400V520M240 324V520', 0, 0, 1, 1), '#FFF8EA', 7, 0.9)
    ar = raw(f'M256 {y + 6}V420C256 380 288 364 320 338C352 364 384 380 384 420V{y + 6}Z', 256, 338, 384, y)
    s.clay(ar, 'white', 8)
    a2 = raw(f'M272 {y + 6}V428C272 396 298 380 320 362C342 380 368 396 368 428V{y + 6}Z', 272, 362, 368, y)
    s.clay(a2, 'dark', 5, highlight=0)
    s.lamp(a2, 14)
    for x in (128, 174, 428, 474):
        a = raw(f'M{x} 440V392Q{x} 376 {x + 19} 362Q{x + 38} 376 {x + 38} 392V440Z', x, 362, x + 38, 440)
        s.clay(a, 'dark', 4, highlight=0)
        s.lamp(a, 8)
        a = raw(f'M{x} {y + 4}V480Q{x} 464 {x + 19} 450Q{x + 38} 464 {x + 38} 480V{y + 4}Z', x, 450, x + 38, y)
        s.clay(a, 'dark', 4, highlight=0)
        s.lamp(a, 8)
    s.clay(rect(286, y + 4, 68, 44, 6), 'glass', 5)
    for x in (88, 232, 408, 552):
        shrub(s, x, y + 14, 18, 'pine')
    return s


def mexico():
    s = House(680, 520)
    s.shadow(352, 492, 312, 20)
    C = ('#FFE7B5', '#EBBE7E', '#B77B56')
    for i in range(6):
        w = 620 - i * 92
        t = 442 - i * 54
        s.clay(poly([(340 - w / 2 + 14, t), (340 + w / 2 - 14, t), (340 + w / 2, t + 58), (340 - w / 2, t + 58)], 9), C, 11)
        s.line(raw(f'M{340 - w / 2 + 26} {t + 9}H{340 + w / 2 - 26}', 0, 0, 1, 1), '#FFF8EA', 7, 0.55)
    s.clay(rect(262, 104, 156, 82, 8), C, 9)
    for x in (278, 324, 370):
        arch(s, x, 128, 32, 56, 'dark')
    s.clay(rect(246, 88, 188, 26, 9), 'tomato', 8)
    s.clay(rect(262, 66, 156, 28, 8), C, 7)
    for i in range(6):
        s.clay(rect(268 + i * 25, 54, 16, 20, 5), 'leaf', 4)
    s.clay(poly([(286, 178), (394, 178), (440, 500), (240, 500)], 6), ('#FFF3D6', '#F6D9A4', '#D39C68'), 9)
    for i in range(14):
        t = 196 + i * 22
        k = (t - 178) / 322 * 46
        s.line(raw(f'M{f(292 - k)} {t}H{f(388 + k)}', 0, 0, 1, 1), '#B77B56', 6, 0.5)
    for k in (-1, 1):
        s.clay(poly([(340 + k * 52, 176), (340 + k * 68, 176), (340 + k * 116, 502), (340 + k * 90, 502)], 6), 'tomato', 6)
    # paper garlands
    for x0, x1 in [(40, 250), (430, 640)]:
        y0, y1 = (330, 96) if x0 == 40 else (96, 330)
        s.line(raw(f'M{x0} {y0}Q{(x0 + x1) / 2} {(y0 + y1) / 2 + 70} {x1} {y1}', 0, 0, 1, 1), '#7C4526', 4)
        for i in range(1, 7):
            t = i / 7
            x = (1 - t) ** 2 * x0 + 2 * t * (1 - t) * (x0 + x1) / 2 + t * t * x1
            yy = (1 - t) ** 2 * y0 + 2 * t * (1 - t) * ((y0 + y1) / 2 + 70) + t * t * y1
            s.clay(rect(x - 15, yy, 30, 30, 5), ('rose', 'honey', 'sea', 'leaf')[i % 4], 4)
            s.flat(oval(x, yy + 14, 5), '#FFFFFF', 0.8)
    for x in (40, 640):
        s.clay(rect(x - 5, 322, 10, 170, 4), 'wood', 3)
    for x, r in [(86, 1), (590, 1.1), (140, 0.8)]:
        s.clay(rect(x - 13 * r, 486 - 80 * r, 26 * r, 84 * r, 13 * r), 'leaf', 6)
        s.clay(rect(x - 34 * r, 486 - 62 * r, 14 * r, 36 * r, 7 * r), 'leaf', 4)
        s.clay(rect(x - 30 * r, 486 - 38 * r, 22 * r, 13 * r, 6 * r), 'leaf', 3)
        s.clay(oval(x, 486 - 80 * r, 9 * r, 7 * r), 'rose', 3)
    return s


def seoul():
    s = House(660, 560)
    y = base(s, 660, 560, 16, 644, 'stone')
    s.clay(rect(70, 350, 520, y - 350 + 6, 8), 'stone', 14)
    for j in range(5):
        for i in range(10 if j % 2 else 9):
            s.line(raw(f'M{100 + i * 52 + (0 if j % 2 else 26)} {362 + j * 30}v22', 0, 0, 1, 1), '#A08E97', 4, 0.35)
        s.line(raw(f'M80 {388 + j * 30}H580', 0, 0, 1, 1), '#A08E97', 4, 0.35)
    for cx, w in [(190, 74), (330, 92), (470, 74)]:
        s.clay(rect(cx - w / 2 - 10, 384, w + 20, y - 384 + 4, (w / 2 + 10, w / 2 + 10, 3, 3)), 'white', 6)
        arch(s, cx - w / 2, 396, w, y - 396 + 4, 'dark')
        s.clay(rect(cx - w / 2, y - 34, w, 36, 3), 'tomato', 4, highlight=0.2)

    def roof(t, W, h, c=('#7CC9BE', '#3F8F94', '#27566F')):
        s.flat(rect(330 - W * 0.4, t + h - 10, W * 0.8, 20, 6), SHADE, 0.3, 6)
        s.clay(
            blob(
                [
                    (330 - W * 0.30, t + 6),
                    (330, t + 12),
                    (330 + W * 0.30, t + 6),
                    (330 + W * 0.38, t + h * 0.42),
                    (330 + W * 0.54, t + h * 0.46),
                    (330 + W * 0.52, t + h * 0.84),
                    (330 + W * 0.26, t + h * 0.98),
                    (330, t + h),
                    (330 - W * 0.26, t + h * 0.98),
                    (330 - W * 0.52, t + h * 0.84),
                    (330 - W * 0.54, t + h * 0.46),
                    (330 - W * 0.38, t + h * 0.42),
                ],
                0.85,
            ),
            c,
            11,
        )
        for i in range(-7, 8):
            s.line(
                raw(
                    f'M{f(330 + i * W * 0.042)} {t + 14}Q{f(330 + i * W * 0.055)} {f(t + h * 0.6)} {f(330 + i * W * 0.068)} {f(t + h * 0.92)}',
                    0,
                    0,
                    1,
                    1,
                ),
                '#1F4560',
                4,
                0.28,
            )
        s.clay(rect(330 - W * 0.31, t - 4, W * 0.62, 17, 8), 'white', 6)

    s.clay(rect(190, 150, 280, 66, 5), 'leaf', 8)
    for i in range(7):
        s.clay(rect(196 + i * 43, 148, 12, 70, 4), 'tomato', 4)
    for i in range(6):
        g = rect(212 + i * 43, 164, 24, 40, 4)
        s.clay(g, 'cream', 3, highlight=0)
        s.lamp(g, 8)
    s.clay(rect(126, 290, 408, 66, 5), 'leaf', 8)
    for i in range(9):
        s.clay(rect(130 + i * 48.5, 288, 13, 70, 4), 'tomato', 4)
    for i in range(8):
        g = rect(147 + i * 48.5, 302, 28, 42, 4)
        s.clay(g, 'cream', 3, highlight=0)
        s.lamp(g, 8)
    roof(196, 540, 108)
    roof(56, 420, 106)
    s.clay(rect(286, 162, 88, 30, 5), 'dark', 4)
    for i in range(3):
        s.flat(oval(306 + i * 24, 177, 6), '#FFCB3D')
    for x in (44, 616):
        shrub(s, x, y + 8, 24, 'pine')
    return s


def copenhagen():
    s = House(680, 560)
    s.shadow(352, 532, 316, 18)
    # spiral spire behind
    s.clay(rect(300, 150, 88, 200, 6), 'brick', 11)
    s.clay(rect(290, 138, 108, 18, 7), 'white', 6)
    clock(s, 344, 186, 24)
    s.clay(poly([(344, 14, 4), (386, 146, 6), (302, 146, 6)], 5), ('#8C86B8', '#5F5A94', '#3A3563'), 10)
    for i in range(4):
        t = 44 + i * 27
        w = (t - 14) / 132 * 42
        s.line(raw(f'M{f(344 - w - 4)} {t + 10}Q344 {t + 22} {f(344 + w + 4)} {t - 2}', 0, 0, 1, 1), '#FFCB3D', 7)
    s.clay(oval(344, 12, 8), 'gold', 4)
    cols = [('tomato', 96, 214), ('honey', 104, 190), ('sea', 96, 246), ('rose', 108, 236), ('leaf', 96, 206), ('peach', 104, 190)]
    x = 32
    for i, (c, w, t) in enumerate(cols):
        s.clay(rect(x, t + 52, w, 470 - t - 52 + 6, 4), c, 10)
        if i % 2 == 0:
            s.clay(poly([(x - 5, t + 62, 6), (x + w / 2, t - 8, 10), (x + w + 5, t + 62, 6)], 8), ('#D8785F', '#A84F4E', '#6E3049'), 8)
            s.window(x + w / 2 - 11, t + 22, 22, 24, bars=False, sill=False)
        else:
            s.clay(poly([(x - 4, t + 60), (x + 12, t), (x + w - 12, t), (x + w + 4, t + 60)], 8), ('#8C86B8', '#5F5A94', '#3A3563'), 8)
            s.window(x + w / 2 - 13, t + 16, 26, 28, bars=False, sill=False)
        yy = t + 80
        while yy < 366:
            for k in range(3):
                s.window(x + 13 + k * (w - 26 - 18) / 2, yy, 18, 27, bars=False, sill=False)
            yy += 46
        s.awning(
            x + 6,
            408,
            w - 12,
            18,
            ('white', 'tomato', 'white', 'white', 'honey', 'white')[i],
            ('sea', 'white', 'honey', 'sea', 'white', 'tomato')[i],
            n=5,
            sag=6,
        )
        g = rect(x + 14, 438, w - 50, 32, 5)
        s.clay(g, 'glass', 4, highlight=0)
        s.lamp(g)
        s.clay(rect(x + w - 30, 432, 19, 42, (9, 9, 2, 2)), 'wood', 4)
        x += w + 1
    s.clay(rect(16, 468, 648, 30, 10), 'stone', 8)
    s.clay(rect(20, 492, 640, 34, 10), ('#B9A3A0', '#8F7A86', '#5E4A66'), 8)
    for x in (80, 240, 400, 560):
        s.clay(rect(x - 9, 458, 18, 26, 7), 'bark', 5)
    return s


def new_york():
    s = House(560, 720)
    y = base(s, 560, 720, 20, 540, 'steel')

    def block(x, w, t, c, n, gap=13):
        s.clay(rect(x, t, w, y - t + 6, (10, 10, 3, 3)), c, 12)
        cw = (w - gap) / n - gap
        for i in range(n):
            gx = x + gap + i * (cw + gap)
            s.clay(rect(gx, t + 22, cw, y - t - 60, 5), ('#8FB6E8', '#5F82C4', '#3E5496'), 4, highlight=0.2)
            for j, yy in enumerate(range(int(t + 30), int(y - 56), 28)):
                s.flat(rect(gx, yy + 19, cw, 6, 0), self_c(c), 1)
                if (i * 3 + j * 5) % 7 not in (0, 3):
                    s.lamp(rect(gx + 1.5, yy + 1, cw - 3, 16, 3), 6 if (i + j) % 3 == 0 else 0)

    def self_c(c):
        return s.ramp(c)[1]

    block(34, 108, 372, 'brick', 3)
    block(424, 104, 330, ('#FFE0B8', '#E9B98A', '#B27B6B'), 3)
    block(132, 300, 420, 'stone', 7)
    block(158, 248, 300, 'cream', 6)
    block(190, 184, 196, 'stone', 4)
    s.clay(rect(218, 150, 128, 56, 10), 'cream', 8)
    # stepped crown
    for w, t, c in [(98, 112, 'stone'), (72, 84, 'cream'), (46, 58, 'gold')]:
        s.clay(rect(282 - w / 2, t, w, 52, 9), c, 7)
        for k in (-1, 0, 1):
            g = rect(282 + k * w * 0.28 - 4, t + 10, 8, 18, 3)
            s.clay(g, 'dark', 2, highlight=0)
            s.lamp(g, 7)
    s.clay(poly([(282, 2, 2), (292, 62, 3), (272, 62, 3)], 3), 'gold', 4)
    s.lamp(oval(282, 12, 4), 14)
    s.clay(rect(236, 560, 92, y - 560 + 4, (12, 12, 3, 3)), 'gold', 7)
    s.door(252, 576, 60, y - 576 + 4, 'glass', arch=False, frame='dark', step=False)
    for x in (60, 100, 460, 500):
        shrub(s, x, y + 10, 18)
    return s


CITIES = dict(
    los_angeles=los_angeles,
    london=london,
    hong_kong=hong_kong,
    venice=venice,
    japan=japan,
    paris=paris,
    hawaii=hawaii,
    munich=munich,
    bangkok=bangkok,
    brazil=brazil,
    moscow=moscow,
    new_delhi=new_delhi,
    mexico=mexico,
    seoul=seoul,
    copenhagen=copenhagen,
    new_york=new_york,
)

if __name__ == '__main__':
    want = sys.argv[1:] or CITIES
    for n in want:
        s = CITIES[n]()
        k = n.replace('_', '-')
        s.save(LANDMARK + k + '.svg')
        s.save_lights(LANDMARK + f'lights-{k}.svg')
