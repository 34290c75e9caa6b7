"""The tour ship with its layers, boats, clouds, gulls, balloons and the shore."""

from clay.map import Svg, blob, oval, poly, raw, rect
from clay.numbers import tenths as f
from map.base import LIT, MAP, House


def waterline(s, x0, x1, y, opacity=0.9):
    """foam that hides where a hull meets the water"""
    w = x1 - x0
    s.flat(oval((x0 + x1) / 2, y + 4, w * 0.54, 12), '#1D6FA8', 0.28, 6)
    s.flat(
        blob(
            [
                (x0 - 12, y),
                (x0 + w * 0.2, y - 6),
                (x0 + w * 0.5, y - 3),
                (x0 + w * 0.8, y - 6),
                (x1 + 12, y),
                (x0 + w * 0.78, y + 9),
                (x0 + w * 0.5, y + 7),
                (x0 + w * 0.22, y + 9),
            ]
        ),
        '#FFFFFF',
        opacity,
        1,
    )
    s.flat(
        blob(
            [(x0 + 8, y + 2), (x0 + w * 0.3, y - 1), (x0 + w * 0.6, y + 1), (x1 - 8, y + 2), (x0 + w * 0.7, y + 7), (x0 + w * 0.3, y + 6)]
        ),
        '#BFF1F5',
        0.9,
    )


def ship():
    """the tour ship, sails to the right"""
    s = House(520, 430)
    # flag mast and garland
    s.clay(rect(246, 14, 9, 150, 4), 'wood', 3)
    for a, b in [((250, 30), (86, 176)), ((250, 30), (452, 190))]:
        mid = ((a[0] + b[0]) / 2, (a[1] + b[1]) / 2 + 26)
        s.line(blob([a, mid, b], closed=False), '#7C4526', 3, 0.8)
        for i in range(1, 8):
            t = i / 8
            x = (1 - t) ** 2 * a[0] + 2 * t * (1 - t) * mid[0] + t * t * b[0]
            y = (1 - t) ** 2 * a[1] + 2 * t * (1 - t) * (mid[1] + 12) + t * t * b[1]
            s.clay(poly([(x - 9, y), (x + 9, y), (x, y + 20)], 4), ('rose', 'honey', 'leaf', 'white')[i % 4], 3)
    # funnels
    for x, h in [(150, 76), (306, 66)]:
        s.clay(poly([(x, 190 - h), (x + 52, 190 - h), (x + 58, 200), (x - 6, 200)], 8), 'tomato', 9)
        s.clay(rect(x - 3, 190 - h + 20, 58, 17, 6), 'white', 5)
        s.clay(rect(x - 5, 182 - h, 62, 15, 7), 'dark', 4)
    # upper and main deck houses
    s.clay(rect(122, 176, 262, 66, (26, 34, 8, 8)), 'white', 11)
    s.clay(rect(112, 168, 284, 17, 8), 'sea', 6)
    for i in range(5):
        s.window(144 + i * 44, 198, 28, 24, 'white', 11, bars=False, sill=False)
    s.clay(rect(82, 230, 342, 62, (22, 30, 8, 8)), 'cream', 11)
    s.clay(rect(72, 222, 364, 17, 8), 'honey', 6)
    for i in range(7):
        s.window(104 + i * 44, 250, 27, 27, 'white', 13.5, bars=False, sill=False)
    # hull
    hull = blob(
        [
            (16, 276),
            (70, 284),
            (260, 288),
            (420, 284),
            (506, 262),
            (496, 312),
            (462, 366),
            (420, 388),
            (250, 392),
            (96, 388),
            (44, 364),
            (22, 320),
        ],
        0.8,
    )

    def paint():
        s.flat(raw('M0 344C160 356 360 356 520 340V420H0Z', 0, 340, 520, 420), 'tomato')
        s.flat(raw('M0 336C160 348 360 348 520 332V344C360 360 160 360 0 348Z', 0, 330, 520, 360), '#FFF8EA')

    s.clay(hull, 'sea', 17, highlight=0.6, lowlight=0.5, inside=paint)
    s.clay(
        blob([(10, 268), (70, 278), (260, 282), (420, 277), (512, 252), (510, 270), (420, 294), (260, 299), (70, 295), (12, 286)], 0.8),
        'white',
        6,
    )
    for i in range(7):
        g = oval(86 + i * 50, 320, 10)
        s.clay(oval(86 + i * 50, 320, 14), 'white', 4)
        s.clay(g, 'glass', 3, highlight=0)
        s.lamp(g, 7)
    s.line(blob([(458, 300), (458, 318)], closed=False), '#FFD978', 7)
    s.line(blob([(446, 318), (458, 332), (470, 318)], closed=False), '#FFD978', 7)
    s.clay(oval(458, 297, 6), 'honey', 2)
    waterline(s, 40, 456, 384)
    return s


def smoke(i):
    s = Svg(90, 80)
    for x, y, r in [
        [(30, 48, 22), (56, 44, 26), (42, 28, 22)],
        [(24, 46, 18), (48, 40, 28), (66, 52, 17)],
        [(34, 42, 26), (60, 40, 20), (46, 56, 17)],
    ][i]:
        s.clay(oval(x, y, r), ('#FFFFFF', '#F3EEF8', '#D2C6E2'), 9, highlight=0.5, lowlight=0.3)
    return s


def flag():
    s = Svg(96, 64)
    s.clay(blob([(4, 8), (30, 4), (58, 12), (90, 6), (88, 46), (58, 54), (30, 46), (4, 52)], 0.9), 'tomato', 7)
    s.clay(oval(44, 29, 15), 'white', 4)
    s.line(blob([(40, 22), (40, 37)], closed=False), '#F0523D', 3)
    s.line(blob([(48, 22), (48, 37)], closed=False), '#F0523D', 3)
    s.flat(oval(48, 24, 4, 6), '#F0523D')
    return s


def wake():
    """foam that trails the moving ship; stretch and fade it"""
    s = Svg(420, 90)
    for y, x0, w, op in [(30, 20, 380, 0.85), (52, 60, 340, 0.7), (70, 130, 260, 0.5)]:
        s.flat(
            blob(
                [
                    (x0, y + 4),
                    (x0 + w * 0.3, y - 5),
                    (x0 + w * 0.62, y - 2),
                    (x0 + w, y - 9),
                    (x0 + w * 0.98, y + 6),
                    (x0 + w * 0.6, y + 8),
                    (x0 + w * 0.3, y + 7),
                ]
            ),
            '#FFFFFF',
            op,
            1.5,
        )
    return s


def ripple():
    s = Svg(520, 110)
    for rx, ry, op, w in [(150, 24, 0.8, 8), (205, 36, 0.5, 7), (250, 48, 0.28, 6)]:
        s.line(oval(260, 55, rx, ry), '#FFFFFF', w, op, 1.5)
    return s


def sailboat(c='tomato', sail='white'):
    s = Svg(170, 200)
    s.clay(rect(82, 8, 8, 150, 4), 'wood', 3)
    s.clay(raw('M94 18C132 48 148 92 148 132H94Z', 94, 18, 148, 132), sail, 10)
    s.clay(raw('M78 34C52 62 36 98 32 132H78Z', 32, 34, 78, 132), c, 9)
    s.clay(blob([(14, 142), (86, 148), (160, 140), (144, 176), (120, 186), (50, 186), (26, 174)], 0.85), 'wood', 9)
    s.clay(rect(12, 136, 150, 13, 6), 'white', 4)
    waterline(s, 34, 138, 182)
    return s


def rowboat(c='honey'):
    s = Svg(190, 90)
    s.line(blob([(60, 14), (128, 66)], closed=False), '#B9743E', 7)
    s.clay(blob([(8, 26), (60, 38), (130, 38), (182, 24), (166, 58), (130, 72), (60, 72), (24, 58)], 0.85), c, 9)
    s.clay(blob([(6, 20), (60, 34), (130, 34), (184, 18), (182, 30), (130, 46), (60, 46), (8, 32)], 0.85), 'white', 4)
    waterline(s, 32, 158, 68)
    return s


def gondola():
    s = Svg(260, 150)
    s.line(blob([(170, 8), (206, 118)], closed=False), '#B9743E', 6)
    s.clay(
        blob(
            [
                (20, 30),
                (34, 66),
                (80, 88),
                (170, 90),
                (222, 72),
                (244, 40),
                (240, 82),
                (204, 112),
                (140, 120),
                (70, 116),
                (26, 92),
                (10, 52),
            ],
            0.9,
        ),
        'dark',
        8,
    )
    s.clay(rect(96, 62, 62, 34, 12), 'tomato', 7)
    s.clay(rect(90, 80, 74, 14, 6), 'gold', 4)
    s.clay(poly([(8, 22), (30, 24), (28, 46), (14, 46)], 5), 'steel', 4)
    waterline(s, 54, 206, 116)
    return s


def speedboat(c='rose'):
    s = Svg(200, 110)
    s.clay(blob([(74, 50), (104, 18), (130, 22), (134, 52)], 0.8), 'glass', 6)
    s.clay(blob([(8, 48), (90, 52), (192, 38), (170, 74), (130, 90), (40, 90), (16, 76)], 0.85), 'white', 9)
    s.clay(blob([(10, 60), (90, 64), (184, 52), (170, 74), (130, 90), (40, 90), (16, 76)], 0.85), c, 7)
    waterline(s, 30, 140, 86)
    return s


def junk():
    """eastern harbour boat with ribbed sails"""
    s = Svg(260, 250)
    for x, w, h, y in [(66, 74, 108, 60), (132, 92, 150, 14)]:
        s.clay(rect(x + w * 0.42, y - 4, 8, 190 - y, 4), 'wood', 3)
        sh = blob(
            [(x + w * 0.2, y), (x + w * 0.8, y + 8), (x + w, y + h * 0.5), (x + w * 0.94, y + h), (x, y + h), (x + w * 0.02, y + h * 0.5)],
            0.8,
        )

        def ribs():
            for i in range(1, 5):
                s.line(
                    blob([(x - 10, y + h * i / 5), (x + w * 0.5, y + h * i / 5 - 5), (x + w + 10, y + h * i / 5)], closed=False),
                    '#B92C3A',
                    4,
                    0.5,
                )

        s.clay(sh, 'tomato', 9, inside=ribs)
    s.clay(blob([(10, 160), (60, 186), (190, 188), (250, 166), (234, 208), (196, 228), (70, 228), (24, 204)], 0.85), 'wood', 10)
    s.clay(rect(20, 150, 52, 30, 8), 'bark', 6)
    waterline(s, 56, 208, 224)
    return s


def fisher(c='leaf'):
    s = Svg(220, 170)
    s.clay(rect(70, 16, 8, 90, 4), 'wood', 3)
    s.line(blob([(74, 24), (34, 84)], closed=False), '#7C4526', 3)
    s.clay(rect(92, 42, 66, 62, 12), 'white', 8)
    s.clay(rect(84, 34, 82, 15, 7), 'tomato', 5)
    s.clay(rect(104, 58, 42, 24, 8), 'glass', 4)
    s.clay(blob([(8, 88), (70, 104), (160, 104), (212, 84), (198, 128), (170, 148), (50, 148), (22, 128)], 0.85), c, 10)
    s.clay(blob([(4, 82), (70, 98), (160, 98), (216, 78), (214, 90), (160, 112), (70, 112), (6, 94)], 0.85), 'white', 4)
    s.clay(oval(52, 126, 13), 'tomato', 4)
    s.clay(oval(52, 126, 6), 'white', 2)
    waterline(s, 48, 172, 144)
    return s


def cloud(i):
    s = Svg(420, 210)
    sets = [
        [(96, 130, 66, 52), (322, 134, 72, 50), (170, 96, 74, 68), (256, 84, 82, 76), (210, 138, 110, 54)],
        [(90, 132, 60, 48), (180, 110, 92, 76), (290, 126, 90, 62), (350, 142, 50, 40), (220, 144, 120, 48)],
    ][i]
    c = ('#FFFFFF', '#FFFFFF', '#C9C3E8')
    for b in sets:
        s.clay(oval(*b), c, 18, highlight=0.2, lowlight=0.34)
    return s


def gull(wing):
    s = Svg(130, 90)
    y = {'up': 18, 'flat': 36, 'down': 62}[wing]
    k = {'up': -10, 'flat': -14, 'down': -26}[wing]
    for d in (-1, 1):
        pts = [(65, 40), (65 + d * 26, y + k + 18), (65 + d * 58, y), (65 + d * 40, y + k * 0.2 + 22), (65 + d * 10, 56)]
        s.clay(blob(pts, 0.85), 'white', 6)
        s.flat(blob([(65 + d * 44, y + 4), (65 + d * 60, y - 1), (65 + d * 50, y + 10)], 0.9), '#7D89A3')
    s.clay(blob([(40, 52), (62, 38), (88, 42), (98, 52), (82, 64), (58, 62)]), 'white', 6)
    s.clay(blob([(96, 48), (112, 52), (96, 57)], 0.8), 'honey', 3)
    s.flat(oval(90, 48, 2.6), '#46304F')
    return s


def balloon(a='tomato', b='honey'):
    s = Svg(240, 350)
    for x in (92, 148):
        s.line(blob([(120 + (x - 120) * 1.9, 214), (x, 294)], closed=False), '#7C4526', 3.5)
    env = raw('M120 8C186 8 228 56 228 112C228 172 176 204 160 250H80C64 204 12 172 12 112C12 56 54 8 120 8Z', 12, 8, 228, 250)

    def gores():
        for l, r in [(-128, -82), (-38, 0), (38, 82)]:
            s.flat(
                raw(
                    f'M120 6C{f(120 + l * 1.25)} 40 {f(120 + l * 1.1)} 180 {f(120 + l * 0.36)} 254H{f(120 + r * 0.36)}C{f(120 + r * 1.1)} 180 {f(120 + r * 1.25)} 40 120 6Z',
                    0,
                    0,
                    240,
                    254,
                ),
                b,
            )

    s.clay(env, a, 22, highlight=0.5, lowlight=0.45, inside=gores)
    s.gloss(70, 74, 17, 36, 0.4, 8, 24)
    s.clay(rect(78, 242, 84, 17, 8), 'white', 5)
    s.clay(rect(86, 290, 68, 50, 14), 'wood', 8)
    s.clay(rect(80, 284, 80, 15, 7), 'bark', 5)
    return s


def buoy():
    s = Svg(70, 110)
    s.clay(poly([(28, 26), (42, 26), (54, 82), (16, 82)], 6), 'tomato', 6)
    s.clay(rect(21, 48, 28, 13, 4), 'white', 4)
    s.clay(oval(35, 18, 11), LIT, 4)
    waterline(s, 14, 56, 84)
    return s


def pier(n=5, w=150):
    """wooden landing that runs down into the water; the ship lies at its foot"""
    h = 60 * n
    s = Svg(w + 60, h + 90)
    x = 30
    s.flat(rect(x + 6, 36, w, h + 34, 12), '#1D6FA8', 0.35, 10)
    for i in range(n + 1):
        for px in (x - 4, x + w - 14):
            s.clay(rect(px, 22 + i * h / n, 18, 56, 7), 'bark', 5)
    s.clay(rect(x, 14, w, h + 24, 8), ('#B9743E', '#7C4526', '#5C3341'), 6)
    k = int((h + 10) / 26)
    for i in range(k):
        s.clay(rect(x - 6, 10 + i * 26, w + 12, 23.5, 7), ('#F3C68F', '#DDA064', '#B9743E'), 5, highlight=0.5, lowlight=0.35)
    for i in (0, n // 2, n):
        for px in (x - 10, x + w - 10):
            s.clay(rect(px, 2 + i * (h - 8) / n, 20, 34, 8), 'bark', 5)
            s.clay(oval(px + 10, 4 + i * (h - 8) / n, 10, 6), 'wood', 3)
    return s


def bridge():
    """stone bridge seen from the side"""
    s = Svg(560, 210)
    s.flat(rect(20, 170, 530, 24, 12), '#1D6FA8', 0.35, 8)
    d = 'M12 96C120 40 440 40 548 96V176H504C500 130 440 118 410 176H352C346 108 214 108 208 176H150C120 118 60 130 56 176H12Z'
    s.clay(raw(d, 12, 40, 548, 176), 'stone', 12)
    s.clay(raw('M4 92C120 30 440 30 556 92V114C440 52 120 52 4 114Z', 4, 30, 556, 114), 'cream', 7)
    for x, y in [(24, 82), (110, 48), (200, 32), (360, 32), (450, 48), (536, 82)]:
        s.clay(oval(x, y, 13), LIT, 5)
        s.clay(rect(x - 6, y + 8, 12, 18, 4), 'dark', 3)
    return s


def lifeguard():
    s = Svg(130, 170)
    s.shadow(70, 156, 48, 9)
    for x in (34, 88):
        s.clay(rect(x, 96, 10, 60, 4), 'wood', 3)
    s.clay(rect(26, 60, 80, 46, 8), 'white', 7)
    s.clay(poly([(12, 62), (30, 30), (100, 30), (120, 62)], 8), 'tomato', 7)
    s.clay(rect(20, 100, 92, 11, 5), 'wood', 4)
    s.clay(oval(66, 82, 14), 'tomato', 4)
    s.clay(oval(66, 82, 6), 'white', 2)
    return s


def parasol_beach(a, b='white'):
    s = Svg(150, 130)
    s.shadow(84, 112, 56, 9, 0.2)
    s.clay(poly([(20, 96), (120, 96), (136, 116), (4, 116)], 8), b, 5)
    s.clay(rect(72, 30, 7, 82, 3), 'wood', 2)

    def st():
        for l, r in [(-70, -36), (-10, 18), (44, 70)]:
            s.flat(raw(f'M75 10L{75 + l} 74H{75 + r}Z', 0, 0, 150, 74), b)

    s.clay(
        raw('M6 62C16 2 134 2 144 62Q132 54 121 62Q109 54 98 62Q86 54 75 62Q64 54 52 62Q41 54 29 62Q18 54 6 62Z', 6, 14, 144, 62),
        a,
        9,
        inside=st,
    )
    return s


def splash():
    s = Svg(150, 70)
    s.flat(oval(75, 44, 60, 15), '#FFFFFF', 0.9, 2)
    s.flat(oval(75, 45, 42, 9), '#9FE9F0', 0.95, 1)
    for x, y, r in ((22, 26, 6), (36, 12, 5), (112, 12, 6), (128, 26, 5), (64, 8, 4)):
        s.clay(oval(x, y, r), 'white', 2)
    return s


if __name__ == '__main__':
    splash().save(MAP + 'splash.svg')
    sh = ship()
    sh.save(MAP + 'ship.svg')
    sh.save_lights(MAP + 'lights-ship.svg')
    for i in range(3):
        smoke(i).save(MAP + f'smoke-{i + 1}.svg')
    flag().save(MAP + 'ship-flag.svg')
    wake().save(MAP + 'ship-wake.svg')
    ripple().save(MAP + 'ship-ripple.svg')
    sailboat().save(MAP + 'boat-sail.svg')
    rowboat().save(MAP + 'boat-row.svg')
    gondola().save(MAP + 'boat-gondola.svg')
    speedboat().save(MAP + 'boat-speed.svg')
    junk().save(MAP + 'boat-junk.svg')
    fisher().save(MAP + 'boat-fisher.svg')
    for i in range(2):
        cloud(i).save(MAP + f'cloud-{i + 1}.svg')
    for w in ('up', 'flat', 'down'):
        gull(w).save(MAP + f'gull-{w}.svg')
    balloon().save(MAP + 'balloon.svg')
    balloon('sea', 'white').save(MAP + 'balloon-sea.svg')
    buoy().save(MAP + 'buoy.svg')
    pier().save(MAP + 'pier.svg')
    bridge().save(MAP + 'bridge-stone.svg')
    lifeguard().save(MAP + 'beach-lookout.svg')
    parasol_beach('sea').save(MAP + 'beach-parasol-1.svg')
    parasol_beach('honey').save(MAP + 'beach-parasol-2.svg')
