"""What stands in the streets of a city, grows there, or moves through it. Vehicles and boats look left."""

import math

from city.sights import horse
from city.works import Site, deep, form, spread
from clay.map import RAMP, SHADE, blob


@form
def crown(c, blossom=None):
    """A broad tree, perhaps in flower."""
    s = Site(200, 210, shadow=0.3)
    s.taper(0, 0, 24, 14, 90, 'bark')
    for x, y, r in (-50, 100, 42), (50, 104, 42), (0, 144, 48), (0, 96, 44):
        s.clay(s.round(x, y, r, r * 0.9), c, 11, highlight=0.42)
    for i in range(13 if blossom else 0):
        s.flat(s.round(math.cos(i * 2.4) * (20 + i * 4.4), 120 + math.sin(i * 2.4) * (12 + i * 3), 6), blossom)
    return s


@form
def bed(c):
    s = Site(130, 62)
    s.ball(0, 14, 56, 'tree', 20)
    for i, x in enumerate(spread(7, 100)):
        s.ball(x, 18 + 12 * (i % 2), 9, c)
    return s


@form
def phone_box():
    s = Site(70, 130)
    s.box(0, 0, 48, 108, 'tomato', (20, 20, 3, 3))
    s.panes(0, 20, 34, 2, 3, 12, 15, 20, frame=None)
    s.box(0, 84, 32, 8, 'white')
    return s


@form
def pole(c):
    """For tying up a gondola."""
    s = Site(60, 130, shadow=0.3)
    for x, h in (-12, 100), (14, 80):
        s.box(x, 0, 13, h, 'white', inside=lambda: [s.rod([(x - 8, y), (x + 8, y + 10)], c, 9) for y in range(4, h, 24)])
        s.ball(x, h + 4, 8, 'gold')
    return s


@form
def lantern(kind):
    s = Site(76, 150, shadow=0.3)
    if kind == 'stone':
        s.box(0, 0, 44, 12, 'granite')
        s.box(0, 8, 18, 40, 'granite')
        s.box(0, 46, 38, 32, 'granite')
        s.pane(0, 54, 16, 16, 'paper', None)
        s.roof('spire', 0, 78, 48, 'granite', 32)
    elif kind == 'torch':
        s.rod([(0, 0), (0, 80)], 'wood', 7)
        s.soft([(-12, 98), (0, 132), (12, 98), (0, 88)], 'honey')
        s.taper(0, 72, 10, 26, 24, 'straw')
    else:
        s.rod([(-14, 0), (-14, 128), (14, 128)], 'bark', 6)
        s.lantern(12, 102, kind, 15)
        s.lantern(12, 66, 'honey', 12)
    return s


@form
def surfboards():
    s = Site(110, 130)
    for x, c in (-30, 'rose'), (0, 'honey'), (30, 'teal'):
        s.soft([(x - 10, 0), (x - 14, 56), (x, 108 - abs(x) / 3), (x + 14, 56), (x + 10, 0)], c)
        s.rod([(x, 6), (x, 88)], 'white', 4)
    return s


@form
def snowman():
    s = Site(90, 130)
    s.ball(0, 28, 32, 'snow')
    s.ball(0, 72, 22, 'snow')
    s.box(0, 50, 42, 9, 'tomato')
    s.taper(0, 88, 32, 22, 22, 'navy')
    s.shape([(0, 72), (-26, 68), (0, 65)], 'tile', 1)
    for x in -8, 8:
        s.flat(s.round(x, 78, 3), 'dark')
    return s


@form
def rampart(wall, roof='jade'):
    """A piece of a fortress wall with its tower."""
    s = Site(420, 330, shadow=0.47)
    s.box(0, 0, 400, 84, wall, 5, inside=lambda: s.bands(0, 12, 84, 400, 16, deep(wall)))
    for x in spread(13, 396):
        s.box(x, 80, 17, 24, wall, 4)
        s.ball(x, 106, 10, 'snow', 5)
    s.box(0, 0, 92, 150, wall, 5, inside=lambda: s.bands(0, 12, 150, 92, 16, deep(wall)))
    s.box(0, 146, 104, 14, 'white', 4)
    s.box(0, 158, 66, 44, wall, 5)
    s.roof('spire', 0, 200, 62, roof, 84)
    s.ball(0, 292, 12, 'tomato')
    s.pane(0, 96, 22, 34, 'arch')
    s.pane(0, 166, 18, 26, 'arch')
    s.gate(0, 0, 44, 62, 'wood', frame='white')
    return s


@form
def tiki(c, crest='tomato'):
    """A carved post that laughs at everybody who passes."""
    s = Site(130, 210, shadow=0.34)
    for i, x in enumerate(spread(5, 92)):
        s.twin(x, [(11, 158), (0, 190 + 14 * (2 - abs(i - 2)), 4)], (crest, 'honey')[i % 2], 4)
    s.box(0, 0, 66, 60, c, 10)
    s.box(0, 52, 88, 112, c, 16)
    for side in -1, 1:
        s.ball(side * 20, 126, 16, 'white')
        s.flat(s.round(side * 20, 124, 7), 'dark')
        s.rod([(side * 36, 150), (side * 8, 144)], 'bark', 8)
    s.ball(0, 104, 13, 'rust', 10)
    s.box(0, 64, 62, 28, 'wine', 10)
    for x in spread(4, 50):
        s.box(x, 78, 9, 12, 'white', 2)
        s.box(x, 66, 9, 9, 'white', 2)
    for y in 14, 34:
        s.rod([(-28, y), (28, y)], crest, 6)
    return s


@form
def floe():
    """Ice that drifts on the river."""
    s = Site(240, 80, shadow=0)
    for x, y, rx, ry in (-50, 34, 62, 18), (54, 24, 52, 15), (18, 52, 34, 9):
        s.flat(s.round(x + 3, y - 8, rx, ry), '#6FA6D6', 0.55)
        s.flat(s.round(x, y - 4, rx, ry), '#A9CDF0')
        s.flat(s.round(x, y, rx, ry), '#F7FBFF')
        s.flat(s.round(x - rx * 0.2, y + ry * 0.2, rx * 0.5, ry * 0.4), '#FFFFFF')
    return s


@form
def skater(coat, scarf, turn=0):
    s, lean = Site(110, 130, shadow=0.26), -1 if turn else 1
    s.rod([(-6 * lean, 44), (-2 * lean, 22), (-8 * lean, 4)], 'navy', 11)
    s.rod([(2 * lean, 44), (22 * lean, 26), (38 * lean, 18)], 'navy', 11)
    for x, y in (-8, 2), (38, 16):
        s.rod([(x * lean - 10, y), (x * lean + 10, y)], 'white', 5)
    s.rod([(-4 * lean, 70), (-34 * lean, 60)], coat, 11)
    s.rod([(4 * lean, 70), (34 * lean, 78)], coat, 11)
    s.ball(0, 58, 21, coat, 25)
    s.ball(-4 * lean, 98, 19, 'peach', 18)
    s.ball(-4 * lean, 110, 19, scarf, 11)
    s.ball(-4 * lean, 122, 7, 'white')
    s.rod([(-14 * lean, 80), (10 * lean, 80)], scarf, 9)
    s.rod([(8 * lean, 80), (30 * lean, 90)], scarf, 8)
    return s


@form
def stall(c, ware):
    s = Site(150, 150)
    for x in -54, 54:
        s.box(x, 0, 7, 104, 'bark')
    for i, x in enumerate(spread(5, 104)):
        s.ball(x, 46, 11, (ware, 'honey')[i % 2])
    s.box(0, 0, 120, 42, 'wood')
    s.shade(0, 96, 140, c, 30)
    s.lamp(s.round(0, 76, 7), 14)
    return s


@form
def maypole():
    s = Site(130, 330, shadow=0.2)
    s.box(0, 0, 13, 300, 'white', inside=lambda: [s.rod([(-8, y), (8, y + 10)], 'sea', 9) for y in range(0, 300, 24)])
    for i in range(3):
        s.rod([(-50 + i * 8, 110 + i * 46), (50 - i * 8, 110 + i * 46)], 'sea', 4)
        for side in -1, 1:
            s.box(side * (38 - i * 6), 112 + i * 46, 20, 22, ('tomato', 'honey', 'leaf')[i])
    s.line(s.round(0, 262, 32, 10), RAMP['pine'][1], 10)
    return s


@form
def peak(rock, cap=None, wide=900, high=560):
    """A mountain; with a cap of snow if it is given one."""
    s, half = Site(wide, high, shadow=0), wide / 2 - 10

    def top():
        s.flat(s.corners([(20, high), (half, 0), (half * 0.2, 0), (half * 0.16, high * 0.4)], 30), SHADE, 0.14)
        if cap:
            s.shape(
                [(x, high * (0.52 + 0.1 * (i % 2)), 12) for i, x in enumerate(spread(9, wide * 0.52))] + [(half, high), (-half, high)], cap
            )

    s.twin(0, [(half, 0, 24), (half * 0.46, high * 0.36, 200), (half * 0.15, high - 24, 26)], rock, inside=top)
    for i, x in enumerate(spread(9, wide * 0.92)):
        s.ball(x, 22, wide / 15, ('pine', 'tree')[i % 2], 32)
    return s


@form
def pali(c, fall=0):
    """Green cliffs in folds, perhaps with a waterfall."""
    s, edge = (
        Site(720, 430, shadow=0),
        [
            (-340, 0),
            (-270, 150, 40),
            (-200, 236, 30),
            (-130, 300, 30),
            (-60, 296, 30),
            (10, 396, 26),
            (90, 320, 30),
            (160, 336, 30),
            (230, 210, 40),
            (300, 120, 40),
            (344, 0),
        ],
    )

    def folds():
        for i, x in enumerate(spread(9, 560)):
            high = 390 - abs(x - 10) * 1.05
            s.flat(s.corners([(x + 6, high), (x + 40 + x * 0.12, 0), (x - 16 + x * 0.12, 0)], 14), SHADE, 0.17)
            s.flat(s.corners([(x - 2, high * 0.94), (x - 18 + x * 0.12, 0), (x - 44 + x * 0.12, 0)], 14), '#FFFFFF', 0.13)
        if fall:
            s.rod([(14, 286), (6, 180), (16, 30)], '#DDF8FF', 17, 0.95, True)
            s.rod([(11, 280), (3, 180), (12, 30)], 'white', 7, 1, True)

    s.shape(edge, c, 20, folds)
    for i, x in enumerate(spread(15, 660)):
        s.ball(x, 18 + 8 * (i % 2), 34, ('tree', 'leaf', 'pine')[i % 3], 26)
    return s


@form
def volcano(rock):
    """It glows at the top, and fire runs down its folds."""
    s = Site(960, 600, shadow=0)

    def streams():
        for i, x in enumerate(spread(9, 700)):
            s.flat(s.corners([(x * 0.16 + 5, 520), (x + 34, 0), (x - 34, 0)], 12), SHADE if i % 2 else '#FFFFFF', 0.15 if i % 2 else 0.07)
        for points, w in (
            ([(-30, 540), (-66, 400), (-50, 300), (-130, 150), (-120, 40)], 40),
            ([(26, 540), (44, 420), (110, 300), (104, 190), (190, 60)], 46),
            ([(0, 540), (6, 410), (-10, 330)], 40),
        ):
            for colour, k in ('#A8302C', 1.3), ('#F0522E', 1), ('#FF9A2E', 0.6), ('#FFE27A', 0.22):
                s.rod(points, colour, w * k, 1, True)

    s.twin(0, [(460, 0, 30), (250, 190, 200), (104, 486, 30), (84, 540, 14)], rock, 16, streams)
    s.ball(0, 536, 92, 'rust', 26)
    s.ball(0, 538, 76, 'tile', 19)
    s.flat(s.round(0, 538, 54, 12), '#FFD25A')
    for i, x in enumerate(spread(13, 880)):
        s.ball(x, 20, 44, ('pine', 'tree')[i % 2], 28)
    return s


@form
def lava():
    """A pool of it in the dark ground."""
    s = Site(300, 90, shadow=0)
    for k, colour in (1.1, '#3A2444'), (1, '#D8402C'), (0.82, '#FF8A2E'), (0.5, '#FFD25A'):
        s.flat(s.round(-20, 34, 112 * k, 30 * k), colour)
        s.flat(s.round(74, 42, 56 * k, 19 * k), colour)
    return s


@form
def dome_hill(rock, high=460):
    """A steep dome of bare rock, washed by the rain, that rises out of the woods."""
    s, top = Site(420, high, shadow=0.44), high - 58

    def face():
        for i, x in enumerate(spread(9, 300)):
            upper, lower = top * (0.93 - abs(x) / 420 - 0.09 * (i % 2)), top * (0.2 + 0.12 * (i % 3))
            wash = '#FFFFFF' if i % 3 == 1 else deep(rock)
            s.rod([(x * 0.5, upper), (x * 0.78, (upper + lower) / 2), (x * 0.94, lower)], wash, 9 + 5 * (i % 2), 0.2, True)
        meadow = (-190, 0.36), (-90, 0.25), (6, 0.3), (100, 0.2), (200, 0.34)
        s.soft([(-240, -60), *((x, top * y) for x, y in meadow), (240, -60)], 'leaf')

    edge = (-166, 0), (-150, 0.24), (-138, 0.52), (-112, 0.8), (-52, 0.98), (36, 0.98), (98, 0.82), (128, 0.54), (146, 0.24), (168, 0)
    s.clay(blob([s.at(x, 12 + top * y) for x, y in edge], 0.9), rock, 24, highlight=0.55, lowlight=0.5, inside=face)
    for x, y, r in (-40, 0.99, 17), (34, 0.98, 19), (-4, 1.01, 23), (-84, 0.6, 13), (-66, 0.58, 17), (70, 0.47, 18), (92, 0.49, 13):
        s.ball(x, 12 + top * y, r, ('tree', 'pine')[r % 2], r * 0.74)
    for i, x in enumerate(spread(6, 330)):
        s.ball(x, 50 + 12 * (i % 2), 32, ('tree', 'pine')[i % 2], 30)
    for i, x in enumerate(spread(6, 350)):
        s.ball(x, 19 + 4 * (i % 3), 34 + 4 * (i % 2), ('pine', 'tree', 'leaf')[i % 3], 27)
    return s


# On the road


@form
def bus(c, decks=2):
    s = Site(170, 130)
    s.box(0, 10, 150, 22 + decks * 38, c, 15)
    s.panes(0, 40, 136, 5, decks, 20, 20, 36, frame=None)
    s.rod([(-72, 32), (72, 32)], 'cream', 4)
    s.wheels(13, -44, 44)
    return s


@form
def cab(c, top=None):
    s = Site(130, 96)
    s.box(4, 62, 22, 12, 'honey')
    s.box(8, 28, 72, 38, top or c, 16)
    s.panes(8, 42, 60, 2, h=17, frame=None)
    s.box(0, 10, 114, 30, c, 13)
    s.ball(-52, 28, 5, 'lit')
    s.wheels(12, -32, 34)
    return s


@form
def tuk_tuk(c, top):
    s = Site(120, 106)
    for x in -30, 4, 44:
        s.rod([(x, 30), (x, 78)], 'dark', 4)
    s.shape([(-50, 12), (-42, 48), (-22, 48), (-16, 32), (8, 32), (14, 52), (50, 52), (50, 12)], c, 8)
    s.box(6, 72, 92, 17, top, 8)
    s.ball(-48, 38, 5, 'lit')
    s.wheels(12, -38, 30)
    return s


def rider(s, x, y, coat):
    s.box(x, y, 24, 36, coat, 11)
    s.ball(x - 3, y + 46, 13, 'peach')
    s.ball(x - 1, y + 56, 15, 'dark', 7)
    s.flat(s.round(x - 10, y + 46, 2), 'dark')


@form
def cyclist(coat, step=0):
    s = Site(130, 140)
    for x in -34, 34:
        s.line(s.round(x, 22, 20), RAMP['dark'][1], 5)
    s.rod([(34, 22), (2, 22), (-24, 52), (12, 52), (34, 22)], 'tomato', 4)
    s.rod([(-34, 22), (-22, 66)], 'tomato', 4)
    s.rod([(12, 58), (-6 - 4 * step, 42 + 8 * step), (2, 16 + 14 * step)], 'navy', 9)
    rider(s, 8, 54, coat)
    s.rod([(4, 80), (-22, 66)], coat, 7)
    s.rod([(-38, 60), (-48, 86)], 'ochre', 8)
    s.box(-40, 48, 24, 18, 'wood')
    return s


@form
def carriage(c, stride=0):
    s = Site(260, 150)
    horse(s, -56, 0, 'white', 0.9, stride - 8 if stride else 0)
    s.rod([(-60, 50), (30, 44)], 'bark', 4)
    rider(s, 22, 58, 'pine')
    s.shape([(6, 64), (22, 26, 16), (104, 26, 20), (116, 106, 24), (76, 110), (78, 62)], c)
    for x, r in (30, 19), (94, 26):
        s.line(s.round(x, r, r - 2), RAMP['gold'][1], 5)
        for i in range(3):
            dx, dy = (r * way(i * 1.05 + stride) for way in (math.cos, math.sin))
            s.rod([(x - dx, r - dy), (x + dx, r + dy)], 'gold', 2.5)
    return s


@form
def train(stripe):
    s = Site(760, 100, shadow=0.48)
    for side in -1, 1:
        s.shape([(side * 126, 6), (side * 376, 6, 14), (side * 300, 72, 50), (side * 126, 72)], 'white', 9)
        s.shape([(side * 290, 44), (side * 328, 44), (side * 298, 62), (side * 284, 62)], 'navy', 3)
    s.box(0, 6, 244, 66, 'white', 9)
    s.rod([(-340, 24), (340, 24)], stripe, 10)
    s.panes(0, 40, 540, 15, w=22, h=16, frame=None)
    return s


@form
def crossing():
    s = Site(80, 150, shadow=0.2)
    s.rod([(0, 0), (0, 120)], 'dark', 6)
    for way in -1, 1:
        s.rod([(-24, 114 - 14 * way), (24, 114 + 14 * way)], 'honey', 9)
        s.ball(way * 15, 76, 10, 'tomato')
    return s


# On the water


def afloat(w, h):
    s = Site(w, h, shadow=0)
    s.flat(s.round(0, 4, w * 0.47, 9), '#FFFFFF', 0.55)
    return s


@form
def boat_gondolier(cushion):
    s = afloat(240, 140)
    s.rod([(44, 92), (96, -4)], 'wood', 4)
    s.box(62, 22, 18, 30, 'navy')
    rider(s, 62, 46, 'white')
    s.bands(62, 54, 78, 20, 9, 'tomato', 4, 1)
    s.ball(60, 104, 19, 'straw', 6)
    s.box(-14, 20, 64, 28, cushion, 11)
    s.shape([(-112, 66, 2), (-80, 30, 20), (80, 30, 20), (112, 58, 2), (84, 2, 30), (-84, 2, 30)], 'night')
    s.rod([(-86, 24), (0, 20), (86, 24)], 'gold', 3)
    return s


@form
def boat_ferry(hull, decks=2):
    s = afloat(280, 160)
    s.box(10, 26 + decks * 34, 24, 34, 'honey')
    for deck in range(decks - 1, -1, -1):
        s.box(0, 26 + deck * 34, 210 - deck * 30, 36, 'white', 11)
        s.panes(0, 38 + deck * 34, 190 - deck * 30, 7 - deck, w=17, h=15, frame=None)
    s.twin(0, [(112, 2, 16), (132, 34)], hull)
    return s


@form
def boat_market(ware):
    s = afloat(220, 110)
    rider(s, 50, 18, 'navy')
    s.twin(48, [(26, 70), (0, 92)], 'straw', 3)
    for i, x in enumerate(spread(5, 100, -24)):
        s.ball(x, 32 + 6 * (i % 2), 13, (ware, 'lime', 'honey')[i % 3])
    s.shape([(-104, 46, 2), (-70, 26), (70, 26), (104, 42, 2), (76, 2, 20), (-76, 2, 20)], 'wood')
    return s


@form
def boat_flowers(c):
    s = afloat(220, 150)
    s.columns(10, 24, 130, 3, 56, 'honey', 6)
    s.box(10, 76, 150, 16, c)
    s.line(s.arched(-50, 24, 70, 100), RAMP[c][1], 16)
    for i in range(9):
        s.ball(-50 + 35 * math.cos(i * 0.39), 88 + 35 * math.sin(i * 0.39), 8, ('honey', 'white', 'teal')[i % 3])
    s.twin(0, [(88, 2), (104, 30)], 'tomato')
    return s


@form
def boat_outrigger(sail):
    s = afloat(200, 200)
    s.shape([(-10, 30), (-60, 176, 2), (0, 140, 30), (70, 160, 2)], sail)
    s.rod([(-10, 26), (-60, 176)], 'bark', 5)
    s.shape([(-92, 46, 2), (-60, 30), (60, 30), (92, 46, 2), (66, 10, 16), (-66, 10, 16)], 'wood')
    for x in -30, 30:
        s.rod([(x, 28), (x + 8, 0)], 'straw', 5)
    s.box(8, -6, 110, 10, 'bark')
    return s


# Alive


@form
def koi():
    s = Site(130, 90, shadow=0)
    s.shape([(30, 34), (62, 60), (52, 34), (62, 8)], 'tile')
    s.shape([(-14, 50), (12, 68), (20, 44)], 'tile')
    s.soft(
        [(-58, 32), (-24, 56), (20, 48), (42, 34), (16, 18), (-26, 12)],
        'white',
        inside=lambda: [s.flat(s.round(x, 48, 17), 'tomato') for x in (-24, 16)],
    )
    s.flat(s.round(-42, 36, 3.5), 'dark')
    return s


@form
def parrot(wing=0):
    """Perched, or with its wing up (1) or down (2)."""
    s = Site(120, 130, shadow=0)
    s.shape([(4, 40), (44, -6), (50, 4), (20, 52)], 'sea', 4)
    s.rod([(-4, 26), (-6, 8)], 'honey', 5)
    s.soft([(-24, 84), (-8, 104), (14, 90), (22, 48), (6, 22), (-18, 44)], 'tomato')
    s.soft(
        [[(0, 70), (22, 66), (30, 26), (6, 40)], [(0, 66), (30, 112), (54, 100), (22, 54)], [(0, 68), (54, 56), (52, 34), (10, 48)]][wing],
        'honey' if wing else 'leaf',
    )
    s.flat(s.round(-12, 88, 8), 'white').flat(s.round(-13, 88, 3.5), 'dark')
    s.shape([(-22, 94), (-38, 86, 8), (-32, 70, 1), (-21, 80)], 'cream', 3)
    return s


@form
def sky_lantern():
    s = Site(80, 100, shadow=0)
    s.lamp(s.corners([(-13, 6), (13, 6), (24, 66), (-24, 66)], 12), 14)
    s.taper(0, 4, 30, 52, 64, 'honey', 12)
    return s


@form
def glimmer():
    """The light of a lamp, to be laid over it."""
    s = Site(120, 120, shadow=0)
    s.halo(0, 46, 56, 0.07)
    s.lamp(s.round(0, 46, 9), 12)
    return s


@form
def turbine():
    s = afloat(240, 360)
    s.taper(0, 0, 20, 10, 230, 'white')
    s.box(0, 0, 26, 26, 'honey')
    for i in range(3):
        dx, dy = math.sin(i * math.tau / 3 + 0.3), math.cos(i * math.tau / 3 + 0.3)
        s.shape([(0, 230), (dx * 30 - dy * 14, 230 + dy * 30 + dx * 14), (dx * 112, 230 + dy * 112)], 'white', 3)
    s.ball(0, 230, 10, 'steel')
    return s


@form
def ridge(rock, cap=None, turn=0):
    """A jagged range of mountains."""
    s, tops = Site(1000, 560, shadow=0), [(-250, 380), (230, 430), (-20, 520)]
    for x, high in tops:
        x, half = -x if turn else x, 490 - abs(x)

        def faces():
            if cap:
                s.shape(
                    [(px, high * (0.56 + 0.13 * (i % 2)), 8) for i, px in enumerate(spread(7, half * 1.2, x))]
                    + [(x + half, high), (x - half, high)],
                    cap,
                )
            s.flat(
                s.corners([(x, high), (x + half, high), (x + half, 0), (x + 60, 0), (x - 20, high * 0.36), (x + 34, high * 0.62)], 4),
                SHADE,
                0.18,
            )

        s.shape(
            [
                (x - half, 0),
                (x - half * 0.5, high * 0.56),
                (x - half * 0.34, high * 0.6),
                (x, high, 16),
                (x + half * 0.3, high * 0.7),
                (x + half * 0.5, high * 0.64),
                (x + half, 0),
            ],
            rock,
            10,
            faces,
        )
    for i, x in enumerate(spread(17, 940)):
        s.twin(x, [(30, 0), (0, 84 + i * 37 % 44)], 'pine')
    return s
