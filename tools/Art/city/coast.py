"""What tells Los Angeles from other cities by the sea."""

import math

from city.works import Site, form, spread
from clay.map import RAMP, SHADE

# Strokes of the letters on the hill, in a field 4 wide and 6 high
LETTERS = dict(
    L=[[(0, 6), (0, 0), (4, 0)]],
    O=[[(1, 0), (0, 1), (0, 5), (1, 6), (3, 6), (4, 5), (4, 1), (3, 0), (1, 0)]],
    S=[[(4, 5.2), (3, 6), (1, 6), (0, 5), (0, 4), (4, 2), (4, 1), (3, 0), (1, 0), (0, 0.8)]],
    A=[[(0, 0), (2, 6), (4, 0)], [(0.9, 2), (3.1, 2)]],
    N=[[(0, 0), (0, 6), (4, 0), (4, 6)]],
    G=[[(4, 5.2), (3, 6), (1, 6), (0, 5), (0, 1), (1, 0), (3, 0), (4, 1), (4, 3), (2.4, 3)]],
    E=[[(4, 6), (0, 6), (0, 0), (4, 0)], [(0, 3), (3, 3)]],
)


@form
def name_hill(rock='leaf'):
    """White letters along a ridge."""
    s = Site(940, 400, shadow=0)
    ridge = [
        (-450, 0, 30),
        (-386, 130, 60),
        (-300, 226, 50),
        (-200, 250, 50),
        (-90, 268, 40),
        (10, 312, 50),
        (120, 262, 50),
        (230, 268, 50),
        (330, 190, 50),
        (410, 90, 60),
        (450, 0, 30),
    ]
    for x, high, half in (-170, 336, 190), (200, 352, 210):
        s.twin(x, [(half, 90, 30), (half * 0.42, high - 50, 60), (0, high, 40)], 'straw')

    def folds():
        for i, x in enumerate(spread(11, 820)):
            high = 330 - abs(x) * 0.62
            s.flat(s.corners([(x + 8, high), (x * 1.14 + 46, 0), (x * 1.14 - 12, 0)], 16), SHADE, 0.12)
            s.flat(s.corners([(x - 4, high * 0.92), (x * 1.14 - 18, 0), (x * 1.14 - 48, 0)], 16), '#FFFFFF', 0.14)
        s.rod([(-400, 30), (-210, 76), (0, 58), (190, 84), (400, 26)], 'straw', 15, 0.75, True)

    s.shape(ridge, rock, 30, folds)
    x = -318
    for i, letter in enumerate('LOS ANGELES'):
        if letter == ' ':
            x += 30
            continue
        foot = 132 + 20 * math.cos(x / 210) + 4 * (i % 2)
        for side in 6, 36:
            s.rod([(x + side, foot - 20), (x + side, foot + 30)], 'bark', 4, 0.8)
        for dx, dy, colour, width in (4, -5, '#7C6A94', 13), (0, 0, '#FFFFFF', 12):
            for stroke in LETTERS[letter]:
                s.rod([(x + px * 10.5 + dx, foot + py * 12 + dy) for px, py in stroke], colour, width)
        x += 62
    for i, x in enumerate(spread(17, 860)):
        s.ball(x, 16 + 9 * (i % 2), 32, ('tree', 'leaf', 'pine')[i % 3], 25)
    return s


@form
def villa(wall, roof):
    """White arches, a tiled roof, and a pool in the garden."""
    s = Site(330, 270)
    s.ball(0, 52, 158, 'leaf', 54)
    s.roof('hip', 62, s.box(62, 100, 92, 118, wall), 92, roof, 40)
    s.panes(62, 166, 80, 2, w=20, h=30, kind='arch')
    s.roof('hip', -18, s.box(-18, 84, 196, 82, wall), 196, roof, 44)
    s.arcade(-18, 84, 180, 4, 56, frame='white', c='sea')
    s.soft([(118, 76), (106, 140), (120, 212), (134, 140), (124, 76)], 'pine')
    s.soft([(-134, 70), (-146, 120), (-132, 178), (-118, 120), (-126, 70)], 'pine')
    s.ball(-6, 44, 102, 'cream', 35)
    s.ball(-6, 45, 88, 'sea', 27)
    s.flat(s.round(-10, 42, 74, 19), '#8DF0F4')
    for y in 38, 48:
        s.rod([(-50, y), (-30, y + 4), (-10, y), (10, y + 4), (30, y)], 'white', 3, 0.8, True)
    s.ball(24, 44, 15, 'rose', 9)
    s.flat(s.round(24, 45, 7, 4), '#8DF0F4')
    for x, c in (112, 'rose'), (132, 'honey'), (-122, 'honey'), (-140, 'rose'):
        s.ball(x, 34 + abs(x) % 3 * 6, 14, c, 11)
    return s


@form
def glass_tower(c, floors=11, top='round'):
    """Of glass, with a lit edge and a crown."""
    high = floors * 28
    s = Site(190, high + 130)
    if top == 'round':
        s.rod([(0, high + 50), (0, high + 104)], 'steel', 5)
        s.ball(0, high + 26, 46, 'white', 32)
        s.box(0, high - 20, 112, 42, c, 12)
    elif top == 'slant':
        s.shape([(-62, high - 20), (62, high - 20), (62, high + 34), (-62, high + 92)], c, 8)
    else:
        s.box(0, high - 10, 66, 60, c, 8)
        s.ball(0, high + 50, 38, 'steel', 8)
        s.box(0, high - 10, 100, 30, 'white', 8)

    def glass():
        for i, x in enumerate(spread(5, 136)):
            s.flat(s.square(x, 40, 17, high - 58, 5), ('#E9FCFF', '#BDEBFA', '#8FD3F2')[min(i, 2)], 0.92)
        for y in range(64, high - 16, 28):
            s.rod([(-76, y), (76, y)], c, 6)
        s.flat(s.corners([(-76, high * 0.5), (-76, high * 0.74), (76, high), (76, high * 0.82)], 2), '#FFFFFF', 0.26)

    s.box(0, 0, 148, high, c, 13, inside=glass)
    s.box(0, 0, 160, 36, 'white', 8)
    s.panes(0, 5, 130, 4, w=22, h=21, frame=None)
    s.shrubs(0, -80, 80, r=15)
    return s


@form
def doughnut_stand(icing='pink'):
    """A bakery under a doughnut larger than itself."""
    s = Site(210, 260)
    s.box(0, 92, 16, 40, 'steel')
    s.ball(0, 178, 74, 'ochre')
    s.ball(0, 181, 66, icing)
    for i in range(18):
        x, y, turn = 47 * math.cos(i * 2.4), 181 + 47 * math.sin(i * 2.4), i * 1.3
        s.rod([(x, y), (x + 9 * math.cos(turn), y + 9 * math.sin(turn))], ('white', 'sea', 'honey', 'leaf')[i % 4], 5.5)
    s.ball(0, 178, 25, 'ochre')
    s.flat(s.round(0, 177, 18), '#6CCBEF')
    s.box(0, 0, 176, 92, 'white', 10)
    s.box(0, 84, 194, 17, icing, 7)
    s.pane(-26, 32, 96, 36, frame='sea')
    s.shade(-26, 66, 112, 'tomato', 18)
    s.gate(58, 0, 30, 62, 'sea')
    s.shrubs(0, -84, c='rose', r=13)
    return s


@form
def fair_pier():
    """A pier on piles, with a roller coaster, a tent and a wheel."""
    s = Site(560, 400, shadow=0)
    s.flat(s.round(0, 10, 262, 18), '#FFFFFF', 0.5)
    for x in spread(11, 500):
        s.box(x, 0, 15, 66, 'bark', 5)
    track = [(-236, 92), (-204, 150), (-160, 262), (-112, 250), (-78, 150), (-36, 142), (4, 226), (50, 222), (82, 130), (110, 96)]
    for x, y in (
        (-204, 150),
        (-182, 216),
        (-160, 262),
        (-136, 262),
        (-112, 248),
        (-92, 192),
        (-62, 140),
        (-36, 142),
        (-14, 192),
        (8, 228),
        (30, 232),
        (52, 220),
        (70, 162),
    ):
        s.rod([(x, 78), (x, y)], 'white', 5)
    for y in 110, 146, 182, 218:
        s.rod([(-190 + (y - 110) * 0.3, y), (-84 - (y - 110) * 0.24, y)], 'white', 4, 0.85)
    s.rod(track, 'wine', 15, 1, True)
    s.rod([(x, y + 3) for x, y in track], 'tomato', 9, 1, True)
    for i, (x, y) in enumerate([(-150, 276), (-126, 272), (-104, 246)]):
        s.box(x, y - 8, 24, 19, ('honey', 'sea', 'honey')[i], 7)
        s.ball(x, y + 15, 7, 'peach')
    hub = 168, 208
    for side in -1, 1:
        s.rod([hub, (hub[0] + side * 50, 78)], 'sea', 10)
    s.line(s.round(*hub, 84), RAMP['white'][1], 9)
    s.line(s.round(*hub, 70), RAMP['rose'][1], 5)
    for i in range(10):
        x, y = hub[0] + 84 * math.cos(i * math.tau / 10), hub[1] + 84 * math.sin(i * math.tau / 10)
        s.rod([hub, (x, y)], 'white', 4)
        s.ball(x, y - 7, 14, ('tomato', 'honey', 'sea', 'leaf', 'plum')[i % 5], 13)
    s.ball(*hub, 15, 'honey')
    s.box(0, 58, 540, 27, 'wood', 7, inside=lambda: [s.rod([(x, 58), (x, 86)], 'bark', 3, 0.5) for x in spread(32, 540)])
    s.taper(28, 84, 116, 122, 44, 'white')
    s.gate(28, 84, 34, 36, 'rose')
    s.roof('spire', 28, 126, 108, 'rose', 58)
    s.railing(0, 86, 530, 'white', 15)
    s.bunting(-256, 256, 118)
    return s


@form
def cabins():
    """Where bathers change: three striped huts on a deck."""
    s = Site(330, 200)
    s.box(0, 0, 312, 14, 'wood', 5)
    for x, c in (-100, 'tomato'), (0, 'honey'), (100, 'sea'):
        s.box(x, 12, 80, 84, 'white', 5, inside=lambda: [s.rod([(x + dx, 10), (x + dx, 98)], c, 10) for dx in (-32, 0, 32)])
        s.gate(x, 12, 30, 54, c)
        s.roof('gable', x, 94, 88, c, 46)
        s.flag(x, 138, ('honey', 'rose', 'leaf')[(x + 100) // 100], 26)
    for x, c in (-150, 'rose'), (50, 'leaf'):
        s.soft([(x - 9, 4), (x - 12, 52), (x, 86), (x + 12, 52), (x + 9, 4)], c)
        s.rod([(x, 12), (x, 70)], 'white', 4)
    return s


@form
def volleyball():
    """A net in the sand and two who play."""
    s = Site(280, 150, shadow=0)
    s.line(s.corners([(-126, 4), (-104, 54), (126, 54), (104, 4)], 3), '#FFFFFF', 5, 0.85)
    for x, y, coat, up in (-72, 16, 'tomato', 1), (74, 22, 'sea', -1):
        for leg in -1, 1:
            s.rod([(x, y + 26), (x + leg * 9, y)], 'peach', 8)
            s.rod([(x, y + 46), (x + leg * 17, y + 62 + leg * up * 8)], 'peach', 7)
        s.box(x, y + 22, 22, 32, coat, 9)
        s.ball(x, y + 66, 13, 'peach')
        s.ball(x, y + 72, 14, ('dark', 'honey')[up > 0], 8)
    for x, y in (-6, 0), (10, 52):
        s.rod([(x, y), (x, y + 78)], 'wood', 6)
    s.shape([(-6, 44), (10, 94), (10, 126), (-6, 78)], 'white', 1)
    s.ball(-32, 124, 11, 'honey')
    return s


@form
def towels(c, other='honey'):
    """One who lies in the sun, a free towel and a ball."""
    s = Site(190, 84, shadow=0)
    for x, colour in (-48, c), (24, other):
        towel = s.corners([(x - 34, 4), (x - 18, 56), (x + 32, 56), (x + 16, 4)], 4)
        s.flat(towel, SHADE, 0.16, extra='transform="translate(3 4)"')
        s.flat(towel, colour)
        for k in 0.12, 0.4, 0.68, 0.9:
            s.rod([(x - 30 + 16 * k, 4 + 52 * k), (x + 16 + 16 * k, 4 + 52 * k)], 'white', 4, 0.8)
    for dx in -7, 6:
        s.rod([(-56 + dx, 8), (-48 + dx * 0.7, 28)], 'peach', 7)
    s.rod([(-48, 25), (-43, 39)], other, 18)
    s.rod([(-58, 44), (-44, 40), (-28, 44)], 'peach', 6)
    s.ball(-39, 53, 10, 'peach')
    s.ball(-38, 58, 11, 'rust', 6)
    s.box(-40, 49, 15, 5, 'dark', 2)
    s.ball(78, 22, 14, 'white')
    s.ball(78, 22, 6, 'tomato')
    return s


@form
def sand_castle():
    s = Site(150, 110, shadow=0.4)
    for x, y, high in (0, 20, 52), (-42, 0, 42), (42, 0, 42):
        s.roof('spire', x, s.taper(x, y, 36, 28, high, 'straw'), 22, 'ochre', 20)
        s.gate(x, y + 8, 9, 15, 'bark')
    s.box(0, 0, 66, 30, 'straw', 5)
    s.gate(0, 0, 17, 19, 'bark')
    s.flag(0, 88, 'tomato', 18)
    s.taper(66, 0, 16, 22, 20, 'sea')
    return s


# What moves


@form
def convertible(c):
    s = Site(150, 96)
    rider(s, 12, 30, 'white', 'honey')
    rider(s, 36, 28, 'rose', 'dark')
    s.shape([(-22, 36), (-6, 62), (-1, 62), (-12, 36)], 'glass', 2)
    s.shape([(-66, 12), (-66, 30, 10), (-20, 42), (62, 44, 10), (66, 12)], c, 9)
    s.rod([(-60, 25), (58, 25)], 'white', 4)
    s.ball(-61, 30, 5, 'lit')
    s.wheels(13, -40, 40)
    return s


def rider(s, x, y, coat, hair):
    s.box(x, y, 21, 26, coat, 9)
    s.ball(x - 2, y + 35, 11, 'peach')
    s.ball(x + 1, y + 41, 12, hair, 8)
    s.box(x - 8, y + 32, 11, 5, 'dark', 2)


@form
def boat_surfer(suit, board='honey'):
    """Leaning into a wave that curls behind."""
    s = Site(260, 170, shadow=0)
    s.flat(s.round(0, 8, 122, 13), '#FFFFFF', 0.55)
    s.soft([(-112, 6), (-40, 26), (14, 74), (40, 124), (84, 136), (116, 104), (122, 40), (118, 4), (0, 0)], 'sea')
    s.rod([(20, 74), (44, 122), (82, 136), (112, 110)], 'white', 15, 1, True)
    for x, y, r in (20, 78, 13), (46, 122, 16), (84, 134, 17), (112, 108, 13), (60, 136, 12):
        s.ball(x, y, r, 'white')
    for dx in 0, 26:
        s.rod([(40 + dx, 18), (62 + dx, 56), (80 + dx * 0.6, 100)], '#C8F6FF', 6, 0.8, True)
    s.soft([(-92, 30), (-40, 36), (32, 22), (26, 12), (-50, 16)], board)
    s.rod([(-46, 26), (-34, 50), (-18, 62)], 'peach', 10)
    s.rod([(4, 24), (-2, 46), (-14, 62)], 'peach', 10)
    s.rod([(-14, 60), (-24, 90)], suit, 21)
    s.rod([(-24, 90), (-58, 84)], 'peach', 8)
    s.rod([(-20, 90), (12, 100)], 'peach', 8)
    s.ball(-32, 112, 15, 'peach')
    s.ball(-26, 119, 15, 'honey', 10)
    for x in -90, -70, -46:
        s.ball(x, 10, 11, 'white', 7)
    return s


@form
def roller_skater(shirt, step=0):
    s = Site(110, 140, shadow=0.26)
    for x, y in ((-22, 10), (24, 22)) if step else ((-10, 10), (10, 10)):
        s.rod([(2, 58), (x * 0.7, 36), (x, y)], 'peach', 10)
        s.box(x - 3, y - 4, 24, 11, 'white', 4)
        for wheel in -9, 3:
            s.ball(x + wheel, y - 6, 4.5, 'tomato')
    s.rod([(4, 82), (30, 68 + 14 * step)], 'peach', 8)
    s.rod([(0, 82), (-28, 76 - 10 * step)], 'peach', 8)
    s.box(2, 48, 28, 20, 'sea', 8)
    s.box(0, 62, 26, 30, shirt, 10)
    s.ball(-3, 106, 15, 'peach')
    s.ball(2, 113, 17, 'rust', 10)
    s.rod([(-16, 110), (14, 112)], 'honey', 5)
    return s
