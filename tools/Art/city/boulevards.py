"""Paris: houses of every height, shops with their signs, and what stands in its squares and gardens."""

import math

from city.works import Site, deep, form, spread


@form
def haussmann(wall, roof, floors=3, awning=None):
    """Iron balconies below the first and the last floor, and a zinc roof with dormers."""
    top = 62 + floors * 46
    s = Site(200, top + 112)
    for x in -58, 56:
        for pot in -7, 7:
            s.box(x + pot, top + 74, 9, 20, 'tile', 2)
        s.box(x, top + 30, 30, 50, 'stone')
    s.box(0, 0, 168, top, wall)
    s.roof('mansard', 0, top, 164, roof, 62)
    s.panes(0, 70, 156, 3, floors, w=24, h=33, step=46)
    for row in {0, floors - 1}:
        s.railing(0, 67 + row * 46, 152, 'dark', 11)
    s.box(0, 54, 178, 8, 'white', 3)
    if awning:
        s.panes(0, 5, 158, 2, w=58, h=36, frame='wood')
        s.shade(0, 42, 176, awning, 18)
        return s
    s.gate(0, 0, 32, 48, 'navy', frame='white')
    s.panes(0, 14, 220, 2, w=26, h=27)
    for x in -26, 26:
        s.lamp(s.round(x, 38, 4), 10)
    return s


@form
def rotunda(wall, dome, awning):
    """Where two boulevards meet: a café below a round tower."""
    s = Site(250, 312)
    for pot in -7, 7:
        s.box(-84 + pot, 236, 9, 20, 'tile', 2)
    s.box(-84, 190, 30, 52, 'stone')
    s.box(-30, 0, 180, 162, wall)
    s.roof('mansard', -30, 162, 176, 'slate', 62)
    s.panes(-72, 70, 84, 2, 2, w=23, h=33, step=46)
    s.railing(-70, 67, 86, 'dark', 11)
    s.box(54, 0, 108, 196, wall, 20)
    s.panes(54, 70, 96, 3, 2, w=19, h=38, step=58, kind='arch')
    for y in 67, 125:
        s.railing(54, y, 104, 'gold', 11)
    s.roof('dome', 54, 194, 112, dome, 68)
    s.box(-30, 54, 190, 8, 'white', 3)
    s.panes(-72, 5, 88, 2, w=32, h=36, frame='wood')
    s.panes(54, 5, 100, 2, w=40, h=36, frame='wood')
    s.shade(-72, 40, 96, awning, 20)
    s.shade(54, 40, 130, awning, 24)
    return s


@form
def manor(wall, roof):
    """A rich family's house between its garden walls."""
    s = Site(290, 262)
    for x in -82, 82:
        s.box(x, 150, 24, 58, 'stone')
        s.box(x, 204, 10, 16, 'tile', 2)
    s.box(0, 0, 214, 128, wall)
    s.roof('mansard', 0, 128, 208, roof, 60)
    for side in -1, 1:
        s.panes(side * 72, 76, 66, 2, w=20, h=36, kind='arch')
        s.pane(side * 72, 14, 32, 36, lit=side < 0)
    s.box(0, 58, 222, 8, 'white', 3)
    s.box(0, 0, 74, 140, wall)
    s.roof('gable', 0, 138, 70, 'white', 44)
    s.pane(0, 76, 30, 42, 'arch')
    s.railing(0, 68, 56, 'gold', 11)
    s.gate(0, 0, 32, 50, 'navy', frame='white')
    for side in -1, 1:
        s.box(side * 122, 0, 26, 30, 'stone', 4)
        s.ball(side * 122, 40, 15, 'tree')
        s.lamp(s.round(side * 26, 40, 4), 10)
    return s


@form
def atelier(wall, roof='slate'):
    """A painter's house: its great window looks to the north, and roses climb up the wall."""
    s = Site(210, 262)
    s.box(62, 150, 22, 74, 'brick')
    s.box(0, 0, 164, 122, wall)
    s.twin(0, [(92, 116), (40, 214, 8)], roof)
    s.box(-8, 132, 92, 66, 'white', 5)
    for row in 0, 1:
        for x in spread(3, 84, -8):
            s.pane(x, 136 + row * 31, 24, 27, frame=None)
    s.panes(14, 62, 110, 2, w=28, h=36, kind='shutters', frame='sea')
    s.gate(-36, 0, 32, 52, 'sea', frame='white')
    s.pane(34, 14, 40, 30)
    for i in range(9):
        s.ball(-72 + 5 * math.sin(i * 2), 8 + i * 13, 13 - i * 0.5, 'tree')
        s.flat(s.round(-74 + 9 * math.sin(i * 2.6), 12 + i * 13, 4), 'rose')
    s.shrubs(0, 78, c='tree', r=14)
    return s


@form
def terrasse(awning, wall='cream'):
    """A café with its tables out under a string of lamps."""
    s = Site(300, 190)
    s.box(-58, 0, 156, 92, wall)
    s.roof('mansard', -58, 92, 152, 'navy', 52)
    s.panes(-82, 10, 92, 2, w=38, h=46, frame='wood')
    s.gate(-8, 0, 30, 54, 'wine', frame='white')
    s.shade(-58, 56, 174, awning, 26)
    s.rod([(134, 0), (134, 106)], 'dark', 5)
    s.rod([(20, 104), (76, 84), (134, 104)], 'dark', 2.5, curved=True)
    for x, y in (34, 98), (54, 90), (76, 85), (98, 89), (118, 97):
        s.lamp(s.round(x, y - 6, 5), 14)
    for x in 48, 104:
        s.box(x, 0, 6, 24, 'dark', 1)
        s.ball(x, 28, 21, 'white', 7)
        s.ball(x - 7, 34, 5, awning)
        s.box(x + 6, 30, 6, 12, 'wine', 2)
        for side in -1, 1:
            s.box(x + side * 21, 0, 13, 16, 'wood', 3)
    return s


class Shop(Site):
    """Its sign is lit: at night it has the colours of the day."""

    sign = None

    def lights(self):
        layer = Site(self.w, self.h, shadow=0)
        self.shine(layer)
        self.sign(layer)
        return layer.text()


def croissant(s, x, y):
    s.soft(
        [(x - 23, y - 11), (x - 18, y + 5), (x, y + 14), (x + 18, y + 5), (x + 23, y - 11), (x + 12, y - 5), (x, y - 2), (x - 12, y - 5)],
        'ochre',
    )
    for i in -2, -1, 0, 1, 2:
        s.rod([(x + i * 5, y - 3 - abs(i)), (x + i * 7.5, y + 13 - i * i * 2.2)], deep('ochre'), 2.4, 0.8)


def cheese(s, x, y):
    s.shape([(x - 19, y - 12), (x - 19, y - 1), (x + 8, y + 15), (x + 20, y - 1), (x + 20, y - 12)], 'ochre', 3)
    s.flat(s.corners([(x - 18, y), (x + 8, y + 14), (x + 19, y)], 2), '#FFF2B8')
    for dx, dy, r in (-9, -6, 3.6), (4, -7, 2.6), (13, -5, 3.4):
        s.flat(s.round(x + dx, y + dy, r), deep('ochre'), 0.8)


def cake(s, x, y):
    s.box(x, y - 14, 32, 14, 'pink', 4)
    s.box(x, y - 3, 24, 11, 'white', 4)
    s.ball(x, y + 12, 5.5, 'tomato')


def bouquet(s, x, y):
    s.twin(x, [(3, y - 17), (11, y - 2)], 'tree', 2)
    for dx, dy, c in (-10, 2, 'rose'), (10, 2, 'violet'), (0, 3, 'honey'), (-5, 11, 'pink'), (6, 11, 'white'):
        s.ball(x + dx, y + dy, 7, c)


def goblet(s, x, y):
    s.box(x, y - 16, 20, 5, 'white', 2)
    s.box(x, y - 14, 4, 14, 'white', 1)
    s.soft([(x - 12, y + 14), (x - 10, y), (x, y - 5), (x + 10, y), (x + 12, y + 14)], 'wine')


# What a shop sells, the colour of it in the crates, and the shop's roof
WARES = dict(
    croissant=(croissant, 'ochre', 'mansard'),
    cheese=(cheese, 'honey', 'gable'),
    cake=(cake, 'pink', 'dome'),
    bouquet=(bouquet, 'rose', 'hip'),
    goblet=(goblet, 'wine', 'mansard'),
)


def board(s, x, y, draw, c, r=27):
    """A round sign in a ring of bulbs."""
    s.ball(x, y, r + 8, c)

    def face(layer):
        layer.flat(layer.round(x, y, r), '#FFF4D6')
        draw(layer, x, y)

    s.sign = face
    for i in range(12):
        s.lamp(s.round(x + (r + 4) * math.cos(i * math.tau / 12), y + (r + 4) * math.sin(i * math.tau / 12), 2.6), 6)


@form
def boutique(ware, c, wall='cream'):
    """One shop, one ware: on the sign above the awning, on the one that hangs from its iron arm, and before the window."""
    s, (draw, colour, roof) = Shop(230, 222), WARES[ware]
    s.box(-70, 120, 22, 60, 'stone')
    s.box(-14, 0, 160, 112, wall)
    s.roof(roof, -14, 112, 156, wall if roof == 'gable' else c, 54 if roof != 'gable' else 80)
    if roof == 'gable':
        s.shape([(-106, 100), (-14, 204, 8), (78, 100), (66, 92), (-14, 180), (-94, 92)], c)
    s.box(-14, 0, 166, 62, c, 6)
    s.pane(-42, 12, 82, 44, frame='gold')
    s.gate(36, 0, 34, 50, 'wood', frame='white')
    s.shade(-14, 64, 182, c, 24)
    s.box(-42, 0, 84, 12, 'wood', 3)
    for i, x in enumerate(spread(7, 76, -42)):
        s.ball(x, 13 + 2 * (i % 2), 6.5, colour)
    board(s, -14, 128, draw, c)
    s.rod([(66, 118), (100, 118)], 'dark', 5)
    s.rod([(88, 118), (88, 104)], 'dark', 3)
    s.box(88, 78, 30, 28, 'white', 8)
    s.ball(88, 92, 9, colour)
    return s


@form
def pavilion(c):
    """A round kiosk below a dome."""
    s = Site(180, 196)
    s.box(0, 0, 112, 84, 'cream', 14)
    for x in -36, 36:
        s.pane(x, 22, 26, 40, 'arch')
    s.gate(0, 0, 28, 54, 'wine', frame='white')
    s.box(0, 154, 8, 20, 'gold', 3)
    s.ball(0, 172, 8, 'gold')
    s.twin(
        0,
        [(72, 90), (68, 124, 34), (34, 152, 36), (0, 160, 20)],
        c,
        inside=lambda: [s.rod([(t, 90), (t * 0.86, 126), (0, 164)], deep(c), 3, 0.5, True) for t in (-46, -16, 16, 46)],
    )
    s.shade(0, 76, 152, c, 16)
    return s


# In the streets


@form
def street_lamp_iron(c='dark'):
    """Three lights on one stem."""
    s = Site(112, 204, shadow=0.2)
    s.box(0, 0, 24, 10, c, 3)
    s.taper(0, 6, 14, 7, 120, c)
    s.rod([(-27, 128), (-23, 112), (0, 116), (23, 112), (27, 128)], c, 4.5, curved=True)
    s.ball(0, 118, 6, 'gold')
    for x, y, r in (-27, 136, 10), (27, 136, 10), (0, 152, 12):
        s.box(x, y - r - 4, 9, 7, c, 2)
        s.ball(x, y, r, 'honey')
        s.lamp(s.round(x, y, r), 14)
    s.halo(0, 142, 47, 0.05)
    return s


@form
def pillar(c='pine'):
    """Tells what the theatres play."""
    s = Site(90, 176, shadow=0.34)
    s.box(0, 0, 54, 16, c, 6)
    s.box(0, 10, 46, 104, c)
    for x, y, w, h, paper in (-9, 62, 24, 40, 'honey'), (12, 58, 16, 34, 'rose'), (-10, 24, 20, 32, 'sky'), (9, 20, 22, 32, 'pink'):
        s.flat(s.square(x, y, w, h, 2), paper)
    s.box(0, 110, 62, 12, c)
    s.twin(0, [(27, 120), (20, 136, 20), (0, 148, 8)], c)
    s.ball(0, 150, 5, 'gold')
    for x in -22, 0, 22:
        s.lamp(s.round(x, 115, 4), 10)
    return s


@form
def metro():
    """Down to the trains, between two stems of iron with a lamp for a flower."""
    s = Site(170, 180, shadow=0.44)
    s.flat(s.square(0, 0, 96, 46, 4), 'dark')
    for y in 6, 18, 30:
        s.box(0, y - 6, 92 - y, 8, 'stone', 2)
    for side in -1, 1:
        s.box(side * 60, 0, 24, 44, 'pine', 4)
        s.rod([(side * 58, 0), (side * 62, 70), (side * 50, 118), (side * 30, 130)], 'pine', 9, curved=True)
        s.ball(side * 30, 128, 10, 'tile', 13)
        s.lamp(s.round(side * 30, 128, 8, 11), 18)
    s.box(0, 84, 98, 28, 'pine', 9)
    s.box(0, 88, 84, 20, 'honey', 6)
    s.lamp(s.square(0, 89, 80, 18, 5), 8)
    s.railing(0, 44, 124, 'pine', 10)
    return s


@form
def basin(stone='stone'):
    """A fountain, lit from below."""
    s = Site(330, 220, shadow=0.46)
    s.ball(0, 34, 148, stone, 40)
    s.flat(s.round(0, 40, 130, 30), 'glass')
    s.lamp(s.round(0, 30, 40, 9), 34)
    s.taper(0, 30, 34, 20, 56, stone)
    s.ball(0, 92, 62, stone, 15)
    s.flat(s.round(0, 96, 52, 10), 'glass')
    s.taper(0, 92, 20, 12, 44, stone)
    s.ball(0, 138, 28, stone, 9)
    for side in -1, 1:
        for reach, high, low in (20, 186, 144), (56, 150, 98), (104, 112, 44):
            s.rod([(side * 4, 142 if reach < 90 else 100), (side * reach * 0.6, high), (side * reach, low)], '#D8F2FF', 6, 0.85, True)
    for x in spread(7, 250):
        s.lamp(s.round(x, 14 + abs(x) ** 2 * 0.0008, 5), 12)
    return s


@form
def topiary(c='pine'):
    s = Site(80, 150, shadow=0.36)
    s.twin(0, [(25, 12, 8), (0, 128, 6)], c)
    s.box(0, 0, 34, 22, 'stone', 4)
    return s


@form
def vines():
    """A row of them, with ripe grapes."""
    s = Site(300, 66, shadow=0.48)
    for i, x in enumerate(spread(9, 262)):
        s.ball(x, 20 + 3 * (i % 2), 21, ('pine', 'tree')[i % 2], 18)
        for dx, dy in (-6, 12), (4, 8), (-1, 17):
            s.flat(s.round(x + dx, dy + 3 * (i % 2), 5), 'plum')
    return s


@form
def parterre(c, other='white'):
    """A garden bed in the French manner, to be painted on the ground."""
    s = Site(380, 150, shadow=0)
    s.flat(s.round(0, 62, 178, 62), 'pine')
    s.flat(s.round(0, 66, 166, 55), 'tree')
    for side in -1, 1:
        s.rod([(side * 30, 62), (side * 70, 100), (side * 136, 72), (side * 96, 40), (side * 76, 66)], 'pine', 11, 1, True)
        s.ball(side * 100, 66, 13, other, 9)
    for i in range(22):
        x, y = 150 * math.cos(i * math.tau / 22), 66 + 46 * math.sin(i * math.tau / 22)
        s.ball(x, y, 9, (c, other)[i % 2], 7)
    s.ball(0, 66, 26, c, 17)
    s.ball(0, 72, 14, other, 9)
    return s
