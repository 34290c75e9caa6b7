"""Sights that only one city has."""

import math

from city.homes import kiosk
from city.works import Site, deep, form, sight, spread
from clay.map import RAMP
from map.plants import leafshape


@form
def drawbridge():
    s = sight(620, 480, 580)
    s.pond(0, 34, 286, 32)
    s.box(0, 272, 230, 34, 'sky', inside=lambda: s.rod([(x, 278 + 22 * (i % 2)) for i, x in enumerate(spread(12, 230))], 'white', 4))
    s.box(0, 88, 590, 20, 'sea')
    for side in -1, 1:
        x = side * 140
        s.rod([(side * 180, 290), (side * 226, 170), (side * 292, 112)], 'sea', 10, curved=True)
        s.box(x, 26, 128, 60, 'granite', 18)
        s.roof('spire', x, s.box(x, 80, 92, 250, 'cream'), 76, 'slate', 104)
        for dx in -46, 46:
            s.roof('spire', x + dx, s.box(x + dx, 80, 22, 262, 'sandstone'), 14, 'slate', 48)
        s.panes(x, 176, 60, 2, 3, 13, 30, 48, 'pointed')
        s.gate(x, 84, 42, 68, pointed=True)
    return s


@form
def covered_bridge():
    s = sight(600, 380, 560)
    s.pond(0, 34, 276, 32)
    s.shape([(-280, 30), (-280, 96), (0, 176, 30), (280, 96), (280, 30), (180, 30), (120, 116, 80), (-120, 116, 80), (-180, 30)], 'white')
    for side in -1, 1:
        s.shape([(side * 250, 104), (side * 250, 190), (side * 40, 250), (side * 40, 164)], 'cream')
        s.shape([(side * 262, 182), (side * 256, 210), (side * 40, 272), (side * 40, 244)], 'tile')
        for i in range(4):
            s.gate(side * (76 + i * 48), 160 - i * 14, 30, 58)
            s.lamp(s.arched(side * (76 + i * 48), 160 - i * 14, 20, 44))
        s.box(side * 226, 10, 12, 84, 'white', inside=lambda: s.bands(side * 226, 16, 94, 14, 20, 'tomato', 9, 1))
    s.roof('gable', 0, s.box(0, 166, 96, 120, 'white'), 100, 'tile', 50)
    s.gate(0, 176, 52, 88)
    s.rod([(-270, 104), (0, 172), (270, 104)], 'stone', 12)
    return s


@form
def loggia(wall):
    """A heavy palace on two light arcades."""
    s = sight(560, 380)
    y = s.plinth(530)
    s.box(0, y, 470, 140, 'white')
    s.arcade(0, y, 456, 8, 62, True)
    s.arcade(0, y + 76, 456, 14, 52, True)
    s.box(
        0,
        y + 138,
        478,
        130,
        wall,
        inside=lambda: [
            s.rod([(x - 65 * way, y + 138), (x + 65 * way, y + 268)], 'white', 3, 0.5) for x in spread(16, 600) for way in (-1, 1)
        ],
    )
    s.panes(0, y + 172, 440, 5, w=36, h=58, kind='pointed')
    for x in spread(15, 478):
        s.twin(x, [(11, y + 264), (0, y + 298)], 'white', 2)
    return s


@form
def cable_car():
    s = sight(520, 520)
    s.shape([(-246, 0, 24), (-120, 150, 60), (90, 380, 70), (190, 330, 60), (250, 0, 24)], 'tree')
    s.taper(110, 350, 70, 150, 70, 'steel', 20)
    s.box(110, 414, 176, 30, 'white', 14)
    s.panes(110, 384, 110, 4, w=18, h=18, frame=None)
    for dy in -12, 12:
        s.rod([(-170, 30 + dy), (100, 330 + dy)], 'stone', 9)
    s.shape([(-90, 104), (20, 226), (20, 286), (-90, 164)], 'tomato', 14)
    for i in range(3):
        s.pane(-68 + i * 33, 150 + i * 37, 20, 24, frame='cream')
    s.shrubs(20, 90, 190, 140, c='pine', r=40)
    s.shrubs(150, 150, c='pine', r=34)
    s.roof('hip', -170, s.box(-170, 0, 110, 70, 'cream'), 110, 'jade', 40)
    s.gate(-170, 0, 40, 52)
    return s


@form
def torii(big=1):
    s = sight(460, 420) if big else Site(460, 420, shadow=0.36)
    if big:
        s.pond(0, 30, 206, 30)
    for side in -1, 1:
        s.shape([(side * 138, 20), (side * 96, 20), (side * 88, 310), (side * 120, 310)], 'tomato')
        s.box(side * 117, 14, 56, 44, 'dark')
    s.box(0, 228, 340, 28, 'tomato')
    s.box(0, 240, 40, 70, 'gold')
    s.twin(0, [(176, 296), (192, 334), (90, 324, 60)], 'tomato')
    s.twin(0, [(90, 320, 60), (198, 330), (216, 370), (90, 348, 80)], 'slate')
    return s


@form
def keep():
    """The white castle of Japan on its sloping wall."""
    s = sight(520, 560)
    s.twin(0, [(236, 0), (190, 60, 40), (176, 120)], 'granite', inside=lambda: s.bands(0, 20, 120, 480, 24, 'slate'))
    for i in range(3, -1, -1):
        y, w = 118 + i * 94, 320 - i * 62
        s.box(0, y, w, 70, 'white')
        s.panes(0, y + 26, w - 30, 6 - i, w=16, h=20, kind='paper', frame='slate')
        s.roof('swept', 0, y + 66, w, 'copper', 54 if i == 3 else 40)
        if i < 3:
            s.roof('gable', 0, y + 72, 110 - i * 20, 'white', 44)
            s.ball(0, y + 88, 7, 'gold')
    s.gate(0, 0, 60, 76, 'wood')
    s.shrubs(6, -206, 206, -160, c='pink', r=36)
    return s


@form
def hot_spring():
    s = sight(540, 380)
    s.box(40, 70, 330, 130, 'wood')
    s.panes(40, 110, 310, 5, w=40, h=60, kind='paper', frame='bark')
    s.roof('swept', 40, 200, 330, 'slate', 90)
    s.pond(-20, 46, 210, 40)
    for i, x in enumerate(spread(9, 470, -20)):
        s.ball(x, 14 + (x + 20) ** 2 / 1900, 26, 'granite', 17 + i % 3 * 3)
    for x in -150, -60, 60:
        s.rod([(x, 56), (x + 12, 84), (x - 10, 116), (x + 6, 146)], 'white', 14, 0.75, curved=True)
    s.shrubs(90, -200, c='tile', r=44)
    return s


@form
def glass_pyramid():
    s = sight(580, 380)
    y = s.plinth(550)
    s.roof('mansard', 0, s.box(0, y, 500, 170, 'cream'), 490, 'slate', 60)
    s.panes(0, y + 26, 480, 10, 2, 20, 44, 72, 'arch')
    for x in -210, 210:
        s.roof('mansard', x, y + 196, 90, 'slate', 84)

    def panes():
        for i in range(-5, 6):
            for way in -1, 1:
                s.rod([(i * 44, y), (i * 44 + way * 190, y + 270)], 'white', 3, 0.8)

    s.twin(0, [(176, y - 6), (0, y + 246)], 'glass', inside=panes)
    s.lamp(s.corners([(-70, y + 6), (70, y + 6), (0, y + 108)]), 26)
    return s


@form
def wave():
    s = sight(520, 420)
    s.ball(0, 30, 246, 'sand', 36)
    s.soft(
        [(-220, 40), (-200, 200), (-90, 340), (70, 366), (170, 290), (110, 250), (40, 270), (-10, 200), (60, 110), (220, 50), (0, 24)],
        'sea',
    )
    s.rod([(-160, 80), (-130, 220), (-30, 310)], 'sky', 12, 0.7, curved=True)
    for x, y, r in (
        (-80, 340, 26),
        (-26, 362, 30),
        (36, 366, 32),
        (100, 346, 34),
        (150, 304, 34),
        (128, 258, 24),
        (170, 60, 26),
        (214, 50, 18),
    ):
        s.ball(x, y, r, 'white')
    s.soft([(0, 140), (80, 136), (190, 84), (100, 96)], 'honey')
    s.rod([(30, 132), (164, 94)], 'tomato', 6)
    s.shrubs(0, -200, -150, c='rose', r=26)
    return s


@form
def pineapple():
    """A house in the shape of the fruit, in its field."""
    s = sight(420, 520, 400)
    s.plinth(390, 'brown')
    for angle, size in (30, 120), (150, 120), (55, 150), (125, 150), (78, 180), (102, 180):
        s.lump(leafshape(*s.at(0, 290), angle, size, 24, 10), 'leaf')
    s.clay(
        s.square(0, 24, 250, 290, 110),
        'honey',
        16,
        inside=lambda: [s.rod([(x, 0), (x + way * 320, 320)], 'tile', 5, 0.5) for x in range(-440, 441, 56) for way in (-1, 1)],
    )
    s.gate(0, 24, 60, 90, 'teal', frame='white')
    s.panes(0, 170, 200, 2, w=36, h=48, kind='arch')
    for x in -160, 160:
        s.ball(x, 50, 22, 'honey', 28)
        s.twin(x, [(6, 72), (24, 104), (6, 92), (0, 116)], 'leaf', 1)
    return s


@form
def festival_tent():
    s = sight(560, 400)
    y = s.plinth(530, 'wood')
    s.box(0, y, 440, 130, 'cream')
    s.arcade(0, y, 420, 5, 84, frame='pine')
    s.twin(
        0,
        [(250, y + 122), (0, y + 270, 20)],
        'white',
        inside=lambda: [s.flat(s.corners([(x - 24, y + 110), (x + 24, y + 110), (x * 0.1, y + 280)], 1), 'sea') for x in spread(6, 580)],
    )
    s.bunting(-236, 236, y + 124, ('sea', 'white'), 10)
    for side in -1, 1:
        s.rod(
            [(side * 34, y + 216), (-side * 22, y + 286), (-side * 62, y + 280), (-side * 64, y + 226), (0, y + 204)],
            'wood',
            22,
            curved=True,
        )
        s.flag(side * 236, y + 124, 'sea', 80)
        s.box(side * 226, y - 4, 56, 66, 'wood', 22, inside=lambda: s.bands(side * 226, y + 12, y + 60, 56, 32, 'dark', 5, 0.7))
    return s


@form
def stupa(colour, ribbed=0):
    """A bell of gold with four small ones, or towers of porcelain."""
    s = sight(480, 580)
    y = s.plinth(450, 'white', 2)
    for x, k in (-160, 0.46), (160, 0.46), (0, 1):
        if ribbed:
            s.rod([(x, y + 400 * k), (x, y + 500 * k)], 'gold', 7)
            for i in range(7, -1, -1):
                w = (62 + (7 - i) ** 2 * 4.2) * k
                s.box(x, y + i * 52 * k, w, 62 * k, colour, 20 * k)
                for n, px in enumerate(spread(max(2, int(w / 22)), w * 0.86, x)):
                    s.flat(s.round(px, y + (i * 52 + 36) * k, 5), ('rose', 'jade', 'gold')[(n + i) % 3])
            s.gate(x, y, 44 * k, 76 * k, pointed=True, frame='gold')
            continue
        s.taper(
            x, y + 250 * k, 64 * k, 6, 250 * k, colour, inside=lambda: s.bands(x, y + 260 * k, y + 440 * k, 70, 14, deep(colour), 3, 0.6)
        )
        s.box(x, y + 230 * k, 84 * k, 36 * k, colour)
        s.twin(x, [(122 * k, y + 70 * k), (88 * k, y + 110 * k, 20), (80 * k, y + 240 * k, 70 * k)], colour)
        for i in range(3):
            s.box(x, y + (52 - i * 26) * k, (250 + i * 22) * k, 30 * k, colour, 12 * k)
    return s


@form
def swing():
    s = sight(420, 540, 390)
    y = s.plinth(390, steps=2)
    s.roof('thai', 0, s.box(0, y, 250, 90, 'white'), 230, 'tile', 90)
    s.arcade(0, y, 230, 3, 64, True, 'gold')
    for side in -1, 1:
        s.shape([(side * 150, y - 6), (side * 122, y - 6), (side * 56, 490), (side * 74, 490)], 'tomato')
        s.rod([(side * 26, 410), (side * 26, 280)], 'gold', 4)
    s.twin(0, [(96, 404), (118, 446, 2), (50, 434), (0, 482, 2)], 'tomato')
    s.box(0, 270, 80, 14, 'gold')
    return s


@form
def elephant(hide, cloth):
    s = sight(480, 480, 440)
    y = s.plinth(440, steps=2)
    kiosk(s, 40, y + 226, 104, 'gold', cloth)
    for x in -50, 110:
        s.box(x, y, 52, 110, RAMP[hide][1:] + RAMP[hide][2:], 18)
    s.rod([(164, y + 160), (186, y + 110), (182, y + 76)], hide, 9, curved=True)
    s.box(36, y + 64, 270, 164, hide, 72)
    for x in -24, 136:
        s.box(x, y - 4, 56, 120, hide, 20)
    s.box(44, y + 104, 136, 126, 'gold', 20)
    s.box(44, y + 116, 112, 114, cloth, 14)
    s.ball(44, y + 166, 20, 'gold')
    s.rod([(-150, y + 160), (-186, y + 110), (-208, y + 150), (-196, y + 214)], hide, 34, curved=True)
    s.ball(-106, y + 184, 72, hide)
    s.ball(-60, y + 176, 42, 'pink', 58)
    s.rod([(-130, y + 138), (-146, y + 108), (-168, y + 100)], 'cream', 11, curved=True)
    s.flat(s.round(-136, y + 196, 7), 'dark')
    s.twin(-116, [(0, y + 214), (36, y + 250), (0, y + 262)], 'gold')
    return s


@form
def skyline(low, tall, crown='taper'):
    s = sight(480, 620)
    y = s.plinth(450)
    for x, h in (-150, 230), (150, 290), (-84, 330):
        s.box(x, y, 104, h, low, 10)
        s.panes(x, y + 56, 88, 3, h // 34 - 2, 18, 20, 34, frame=None)
    if crown == 'taper':
        s.twin(20, [(78, y), (66, y + 330, 200), (14, y + 560, 6)], tall, inside=lambda: s.bands(20, y + 20, 560, 160, 24, 'white', 4, 0.6))
        s.lamp(s.square(20, y + 60, 7, 480), 10)
    else:
        s.twin(20, [(12, y + 450), (0, y + 570, 1)], 'steel')
        for i in range(4, -1, -1):
            s.lump(s.arched(20, y + 300 + i * 34, 124 - i * 21, 66), 'steel')
            s.lamp(s.corners([(13, y + 344 + i * 34), (27, y + 344 + i * 34), (20, y + 360 + i * 34)], 1))
        s.box(20, y, 136, 330, tall)
        s.panes(20, y + 60, 120, 4, 8, 17, 22, 33, frame=None)
    s.box(0, y, 400, 46, 'white', 14)
    s.panes(0, y + 8, 380, 9, w=28, h=26, frame=None)
    return s


def robed(s, x, y, k, c):
    """A standing figure of stone or bronze, without its arms; it is 200 k high."""
    s.twin(
        x,
        [(36 * k, y), (26 * k, y + 110 * k), (32 * k, y + 156 * k, 14)],
        c,
        inside=lambda: [s.rod([(x + dx * k, y), (x + (dx * 0.4 + 12) * k, y + 130 * k)], deep(c), 3, 0.4) for dx in (-22, -6, 12)],
    )
    s.ball(x, y + 176 * k, 19 * k, c, 23 * k)


@form
def summit_statue():
    s = sight(480, 580)
    s.twin(0, [(226, 0, 26), (130, 170, 80), (60, 290, 40)], 'granite')
    s.box(0, 280, 90, 34, 'stone')
    s.twin(0, [(30, 428), (128, 464), (130, 482), (20, 488)], 'white', 8)
    robed(s, 0, 312, 1.14, 'white')
    s.shrubs(110, -90, 100, c='pine', r=46)
    s.shrubs(0, -170, -70, 50, 166, r=56)
    s.shrubs(0, -120, 110, c='honey', r=24)
    return s


@form
def liberty():
    s = sight(420, 640, 400)
    s.twin(0, [(196, 0), (150, 30), (186, 56), (100, 70)], 'stone')
    s.taper(0, 60, 170, 120, 150, 'sandstone')
    s.columns(0, 130, 100, 4, 50, 'cream', 12)
    s.box(0, 200, 144, 20, 'cream')
    s.rod([(-30, 430), (-58, 490), (-62, 540)], 'copper', 24, curved=True)
    for i in range(7):
        a = (i - 3) * 0.46
        s.shape(
            [
                (-10 * math.cos(a), 486 + 10 * math.sin(a)),
                (10 * math.cos(a), 486 - 10 * math.sin(a)),
                (60 * math.sin(a), 486 + 60 * math.cos(a)),
            ],
            'copper',
            1,
        )
    robed(s, 0, 218, 1.46, 'copper')
    s.shape([(30, 360), (66, 376), (56, 440), (22, 426)], 'mint')
    s.taper(-62, 540, 16, 44, 24, 'copper')
    s.soft([(-78, 574), (-60, 612), (-46, 576), (-62, 562)], 'gold')
    s.lamp(s.round(-62, 582, 11, 16), 24)
    return s


@form
def victory():
    """A golden figure with wings on a column."""
    s = sight(400, 620, 370)
    y = s.plinth(370, steps=3)
    s.box(0, y + 80, 50, 270, 'cream', inside=lambda: s.bands(0, y + 120, y + 340, 50, 70, 'gold', 9, 1))
    s.box(0, y, 130, 96, 'white')
    s.ball(0, y + 48, 24, 'gold')
    s.box(0, y + 340, 90, 24, 'white')
    for side in -1, 1:
        s.lump(leafshape(*s.at(side * 8, y + 446), 90 - side * 52, 100, 24), 'gold')
    robed(s, 0, y + 362, 0.68, 'gold')
    s.shrubs(20, -140, 140, c='violet', r=44)
    return s


@form
def carnival():
    """A float with a mask before a fan of feathers."""
    s = sight(520, 460)
    for size, colours, count in (270, ('teal', 'lime'), 11), (200, ('rose', 'honey'), 9):
        for i in range(count):
            s.lump(leafshape(*s.at(0, 130), 26 + 128 * i / (count - 1), size, 32), colours[i % 2])
    s.twin(0, [(0, 150), (50, 124, 30), (104, 170, 30), (116, 232, 2), (50, 222, 30), (0, 204)], 'gold')
    for side in -1, 1:
        s.ball(side * 52, 178, 24, 'plum', 14)
    s.box(0, 76, 340, 50, 'rose', 22)
    s.wheels(30, -150, 0, 150)
    s.box(0, 30, 470, 58, 'plum', 24)
    s.bunting(-226, 226, 76, ('honey', 'white', 'teal'), 6)
    return s


@form
def aqueduct():
    s = sight(580, 400)
    y = s.plinth(550)
    s.box(0, y, 510, 220, 'white')
    s.arcade(0, y, 496, 6, 110, c='leaf')
    s.arcade(0, y + 132, 496, 9, 66, c='sky')
    s.box(-40, y + 226, 210, 80, 'honey', 14)
    s.panes(-40, y + 260, 190, 5, w=26, h=30, frame=None)
    s.box(-40, y + 300, 226, 14, 'white')
    s.rod([(-20, y + 312), (20, y + 344)], 'dark', 4)
    s.box(0, y + 214, 526, 14, 'stone')
    return s


@form
def crown_cathedral():
    s = sight(520, 420)
    s.pond(0, 30, 236, 30)
    s.twin(0, [(200, 36), (80, 170, 90), (62, 280)], 'glass')
    for t in -1, 1, -0.7, 0.7, -0.38, 0.38, 0:
        s.rod([(t * 208, 34), (t * 96, 160), (t * 60, 270), (t * 120, 380)], 'white', 17, curved=True)
    s.box(0, 258, 140, 14, 'white')
    return s


@form
def nesting_dolls():
    s = sight(500, 440)
    y = s.plinth(470, 'snow')
    for x, k, c in (-10, 1, 'tomato'), (-160, 0.62, 'sea'), (150, 0.46, 'jade'):
        s.soft(
            [
                (x + px * k, y + py * k)
                for px, py in [(-84, 6), (-116, 120), (-80, 232), (-72, 320), (0, 372), (72, 320), (80, 232), (116, 120), (84, 6), (0, -4)]
            ],
            c,
        )
        s.ball(x, y + 284 * k, 52 * k, 'peach')
        s.ball(x, y + 324 * k, 40 * k, 'honey', 16 * k)
        s.ball(x, y + 112 * k, 70 * k, 'cream', 88 * k)
        for side in -1, 1:
            s.flat(s.round(x + side * 19 * k, y + 290 * k, 6 * k), 'dark').flat(s.round(x + side * 31 * k, y + 270 * k, 10 * k), 'rose')
        s.rod([(x - 10 * k, y + 264 * k), (x, y + 258 * k), (x + 10 * k, y + 264 * k)], 'wine', 4 * k, curved=True)
        for i in range(6):
            s.ball(x + 30 * k * math.cos(i * 1.047), y + (112 + 30 * math.sin(i * 1.047)) * k, 17 * k, 'rose')
        s.ball(x, y + 112 * k, 15 * k, 'gold')
    return s


@form
def rocket():
    s = sight(440, 600, 400)
    y = s.plinth(410, 'snow', 2)
    s.shape([(-180, y), (-20, y + 90, 140), (66, y + 350), (104, y + 350), (150, y)], 'steel')
    s.twin(86, [(66, y + 320), (60, y + 380), (30, y + 410)], 'tomato')
    s.twin(86, [(28, y + 334), (42, y + 440, 60), (0, y + 528, 4)], 'white')
    s.pane(86, y + 420, 24, 28, 'arch', 'tomato')
    s.gate(60, y, 56, 70, frame='gold')
    s.ball(-100, y + 260, 30, 'gold')
    s.rod([(-150, y + 244), (-50, y + 276)], 'white', 6)
    return s


@form
def ice_rink():
    s = sight(540, 440)
    s.ball(0, 66, 256, 'tomato', 70)
    s.ball(0, 76, 240, 'sky', 58)
    s.rod([(-190, 70), (-130, 46), (-70, 70), (-120, 84), (0, 40), (150, 62)], 'white', 4, curved=True)
    for i in range(4):
        s.twin(0, [(116 - i * 24, 90 + i * 66), (0, 206 + i * 58)], 'pine', 14)
        for n, x in enumerate(spread(4 - i, 190 - i * 40)):
            s.ball(x, 112 + i * 66, 10, ('tomato', 'gold', 'white')[(n + i) % 3])
            s.lamp(s.round(x, 112 + i * 66, 5))
    s.ball(0, 384, 18, 'gold')
    for side in -1, 1:
        s.rod([(side * 226, 90), (side * 226, 250)], 'dark', 6)
        s.bunting(min(side * 50, side * 226), max(side * 50, side * 226), 250)
    return s


@form
def lotus():
    s = sight(540, 400)
    s.pond(0, 30, 250, 30)
    for places, size in ((62, 118, 90), 320), ((38, 142), 290), ((16, 164), 246), ((66, 114), 210), ((90,), 170):
        for angle in places:
            s.lump(leafshape(*s.at(0, 46), angle, size, size * 0.22), 'white')
    s.box(0, 30, 260, 26, 'rust')
    s.gate(0, 50, 50, 60, pointed=True)
    return s


@form
def minaret():
    s = sight(420, 620, 390)
    y = s.plinth(390, 'sandstone')
    s.roof('dome', -110, s.box(-110, y, 130, 110, 'sandstone'), 120, 'white', 54)
    s.gate(-110, y, 56, 84, pointed=True, frame='rust')
    for i in range(5):
        low, foot = 140 - i * 20, y + i * 108
        s.taper(
            50,
            foot,
            low,
            low - 20,
            110,
            'rust' if i < 3 else 'cream',
            inside=lambda: [s.rod([(x, foot), (50 + (x - 50) * 0.84, foot + 110)], 'wine', 3, 0.4) for x in spread(7, low, 50)],
        )
        s.railing(50, foot + 104, low + 4, 'sandstone', 13)
    s.shrubs(8, 160)
    return s


@form
def honeycomb():
    """A palace that is all windows."""
    s = sight(540, 500)
    y = s.plinth(510, 'sandstone')
    for row, count in (4, 1), (3, 3), (2, 5), (1, 7), (0, 7):
        for x in spread(count, count * 64):
            s.roof('dome', x, s.box(x, y + row * 78, 64, 72, 'coral'), 52, 'pink', 22)
            s.pane(x, y + row * 78 + 14, 22, 38, 'pointed')
    return s


@form
def sun_stone():
    s = sight(460, 460, 420)
    y = s.plinth(430, 'sandstone', 2)
    middle = y + 190
    for i in range(12):
        a = i * math.tau / 12
        s.shape(
            [(r * math.sin(a + turn), middle + r * math.cos(a + turn)) for r, turn in ((140, -0.24), (204, 0), (140, 0.24))],
            ('tile', 'honey')[i % 2],
        )
    for r, c in (160, 'sandstone'), (126, 'teal'), (88, 'rust'), (66, 'gold'):
        s.ball(0, middle, r, c)
    for i in range(18):
        s.flat(s.square(107 * math.sin(i * math.tau / 18), middle - 8 + 107 * math.cos(i * math.tau / 18), 16, 16, 4), 'cream')
    for side in -1, 1:
        s.flat(s.round(side * 24, middle + 14, 9), 'brown')
    s.rod([(-26, middle - 20), (0, middle - 34), (26, middle - 20)], 'brown', 7, curved=True)
    s.shrubs(10, -180, 180, c='honey', r=30)
    return s


@form
def guitar():
    """A square for musicians."""
    s = sight(480, 520, 440)
    y = s.plinth(450, 'tile')
    s.roof('curved', 0, s.box(0, y, 390, 150, 'rose'), 380, 'rose', 90)
    s.arcade(0, y, 380, 5, 100, frame='white')
    s.box(0, y + 230, 30, 190, 'bark')
    s.box(0, y + 400, 50, 62, 'wood', 12)
    s.soft(
        [
            (0, y),
            (84, y + 20),
            (100, y + 100),
            (60, y + 166),
            (72, y + 232),
            (0, y + 272),
            (-72, y + 232),
            (-60, y + 166),
            (-100, y + 100),
            (-84, y + 20),
        ],
        'honey',
    )
    s.ball(0, y + 176, 38, 'teal')
    s.flat(s.round(0, y + 176, 27), 'dark')
    s.box(0, y + 64, 70, 16, 'bark')
    for x in -9, 0, 9:
        s.rod([(x, y + 72), (x, y + 430)], 'white', 2)
    for side in -1, 1:
        s.bunting(min(side * 20, side * 216), max(side * 20, side * 216), y + 320)
        s.rod([(side * 216, y), (side * 216, y + 326)], 'bark', 6)
    return s


@form
def bell():
    s = sight(480, 440)
    y = s.plinth(440, 'granite', 2)
    s.columns(0, y, 440, 4, 210, 'tomato', 22)
    s.twin(
        0, [(74, y + 36), (60, y + 70, 20), (54, y + 196, 44)], 'gold', inside=lambda: s.bands(0, y + 60, y + 190, 150, 44, 'wood', 6, 0.6)
    )
    s.railing(0, y, 380, 'tomato', 24)
    s.box(0, y + 196, 380, 34, 'jade')
    for x in spread(11, 360):
        s.flat(s.round(x, y + 210, 7), 'honey')
    s.roof('swept', 0, y + 228, 370, 'slate', 120)
    return s


@form
def mermaid():
    s = sight(460, 440, 420)
    s.pond(0, 34, 210, 34)
    s.ball(-70, 56, 84, 'granite', 40)
    s.ball(60, 60, 96, 'granite', 44)
    s.ball(0, 122, 116, 'stone', 62)
    s.soft([(-30, 376), (-68, 340), (-76, 250), (-40, 244), (0, 340)], 'jade')
    for angle in 10, -50:
        s.lump(leafshape(*s.at(130, 124), angle, 76, 18), 'jade')
    s.soft([(-58, 200), (-10, 226), (76, 218), (128, 160), (138, 120), (70, 164), (-30, 164)], 'jade')
    s.twin(-26, [(32, 200), (22, 246), (34, 302, 16)], 'copper')
    s.rod([(0, 290), (22, 246), (58, 222)], 'copper', 15, curved=True)
    s.ball(-20, 336, 29, 'copper', 33)
    s.soft([(-52, 340), (-30, 374), (8, 356), (-22, 350)], 'jade')
    s.flat(s.round(-6, 336, 3.5), 'pine')
    return s


@form
def round_tower():
    s = sight(460, 520, 430)
    y = s.plinth(430)
    s.roof('hip', 70, s.box(70, y, 250, 160, 'brick'), 240, 'copper', 90)
    s.panes(110, y + 36, 150, 2, w=30, h=96, kind='arch')
    s.roof('dome', -80, s.box(-80, y + 350, 90, 50, 'white'), 90, 'copper', 48)
    s.box(-80, y, 190, 356, 'ochre', 14, inside=lambda: s.bands(-80, y + 14, 380, 190, 26, 'brick', 11, 0.6))
    s.railing(-80, y + 358, 190, 'dark', 22)
    s.panes(-80, y + 110, 170, 3, 3, 20, 44, 80, 'arch')
    s.gate(-80, y, 56, 80, 'pine', frame='white')
    return s


@form
def toy_bricks():
    s = sight(480, 420, 440)
    s.plinth(450, 'leaf')
    bricks = (
        (-140, 0, 140),
        (140, 0, 140),
        (-120, 1, 100),
        (120, 1, 100),
        (-100, 2, 200),
        (100, 2, 200),
        (0, 3, 200),
        (-170, 3, 60),
        (170, 3, 60),
        (0, 4, 100),
    )
    for i, (x, row, w) in enumerate(bricks):
        c = ('tomato', 'sea', 'honey', 'white', 'leaf')[i * 2 % 5]
        for px in spread(max(1, w // 46), w, x):
            s.box(px, 84 + row * 62, 26, 13, c, 4)
        s.box(x, 24 + row * 62, w, 62, c, 7)
    s.flag(0, 344, h=44)
    return s


@form
def suspension_bridge():
    s = sight(620, 440, 580)
    s.pond(0, 34, 286, 32)
    cable = [(-296, 140), (-220, 220), (-140, 366), (-70, 230), (0, 180), (70, 230), (140, 366), (220, 220), (296, 140)]
    for x, y in cable:
        s.rod([(x, 130), (x, y)], 'slate', 4)
        s.lamp(s.round(x, y, 6))
    for part in cable[:3], cable[2:7], cable[6:]:
        s.rod(part, 'slate', 9, curved=True)
    for x in -140, 140:
        s.roof('flat', x, s.box(x, 26, 116, 350, 'sandstone', inside=lambda: s.bands(x, 40, 370, 116, 20, 'brown')), 116, 'sandstone')
        s.arcade(x, 150, 108, 2, 170, True, c='sky')
    s.box(0, 116, 600, 24, 'rust')
    return s


@form
def spiral():
    s = sight(520, 380)
    y = s.plinth(490)
    s.box(140, y, 150, 260, 'cream')
    s.panes(170, y + 110, 60, 1, 4, 50, 12, 34, frame=None)
    s.taper(-40, y + 50, 200, 290, 230, 'night')
    for i in range(4):
        s.taper(-40, y + 82 + i * 54, 236 + i * 26, 256 + i * 26, 42, 'white', 16)
    s.panes(0, y + 4, 400, 8, w=44, h=36, frame=None)
    s.box(0, y + 42, 450, 38, 'white', 18)
    return s


@form
def billboards():
    s = sight(500, 580)
    y = s.plinth(470)
    s.rod([(0, 470), (0, 540)], 'steel', 6)
    s.ball(0, 516, 20, 'gold')
    for x, w, h in (-146, 140, 300), (146, 140, 340), (0, 130, 450):
        s.box(x, y, w, h, 'night')
        for i in range(h // 96):
            n, foot = i + x // 100, y + 50 + i * 94
            s.box(x, foot, w - 14, 82, ('rose', 'honey', 'teal', 'tomato', 'lime')[n * 2 % 5], 9)
            star = [
                (x + (30, 13)[k % 2] * math.sin(k * math.pi / 5), foot + 40 + (30, 13)[k % 2] * math.cos(k * math.pi / 5))
                for k in range(10)
            ]
            mark = [s.corners(star, 2), s.round(x, foot + 41, 24), s.square(x, foot + 20, 84, 13) + s.square(x, foot + 46, 60, 17)][n % 3]
            s.flat(mark, 'white')
            s.lamp(mark, 10)
    s.shade(0, y + 14, 440, 'tomato', 22)
    return s
