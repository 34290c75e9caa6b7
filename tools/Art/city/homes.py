"""The houses that people live in, city by city."""

from city.works import Site, deep, form, spread


@form
def terrace(wall, door):
    """London: sash windows, chimney pots and a white ground floor."""
    s = Site(200, 290)
    for x in -62, 62:
        for pot in -8, 8:
            s.box(x + pot, 250, 9, 20, 'tile', 2)
        s.box(x, 200, 34, 56, 'rust')
    s.box(0, 0, 176, 196, wall, inside=lambda: s.bands(0, 76, 190, 176, 11, deep(wall)))
    s.box(0, 0, 178, 70, 'white')
    s.roof('hip', 0, 196, 160, 'slate', 40)
    s.panes(0, 86, 160, 3, 2, h=34)
    s.gate(-46, 0, 32, 56, door)
    s.pane(32, 20, 56, 36)
    s.railing(34, 2, 96, 'dark', 14)
    return s


@form
def timbered(roof, wall='cream'):
    s = Site(210, 280)
    s.box(0, 0, 150, 84, 'stone')
    s.twin(0, [(84, 78), (84, 150), (0, 240)], wall)
    s.beams(0, 82, 160, 68, 4)
    s.rod([(0, 150), (0, 232)], 'bark', 6)
    s.panes(0, 102, 80, 2, h=28)
    s.panes(0, 164, 60, 2, w=14, h=22)
    s.shape([(-104, 142), (0, 262, 10), (104, 142), (88, 130), (0, 232), (-88, 130)], roof)
    s.gate(-36, 0, 34, 60, 'wood')
    s.pane(30, 28, 26, 30, 'shutters', 'leaf')
    s.flowerbox(*s.at(-44, 98), 88, 'tomato')
    return s


@form
def tenement(wall, floors, sign='rose'):
    """Hong Kong: a slim block with washing, awnings and a neon sign."""
    top = 60 + floors * 38
    s = Site(190, top + 60)
    s.box(-30, top, 44, 30, 'steel')
    s.box(-14, 0, 130, top, wall, 14)
    for row in range(floors):
        s.panes(-14, 72 + row * 38, 116, 4, w=20, h=19, frame=None)
        s.box(-14, 62 + row * 38, 138, 7, 'white', 3)
    s.pane(-14, 4, 96, 30)
    s.shade(-14, 42, 136, sign, 16)
    s.box(68, 84, 36, 112, sign, 9)
    for i in range(3):
        y = 104 + i * 34
        for stroke in s.square(68, y + 8 - 6 * i % 9, 22, 4, 2), s.square(64 + 4 * i, y - 9, 4, 26, 2), s.square(68, y - 8, 16, 4, 2):
            s.flat(stroke, 'white')
            s.lamp(stroke, 5)
    return s


@form
def skyscraper(wall, floors, crown='flat'):
    top = 30 + floors * 28
    s = Site(170, top + 120)
    if crown == 'spire':
        s.rod([(0, top), (0, top + 100)], 'steel', 5)
        s.box(0, top, 44, 58, wall)
        s.box(0, top - 6, 88, 36, wall)
    elif crown == 'tank':
        s.columns(24, top, 40, 2, 22, 'dark', 5)
        s.roof('spire', 24, s.box(24, top + 18, 42, 40, 'wood'), 36, 'slate', 28)
    elif crown == 'slant':
        s.shape([(-64, top - 20), (64, top - 20), (64, top + 80)], wall)
    else:
        s.box(-14, top - 6, 60, 30, 'steel')
    s.box(0, 0, 132, top, wall, 9)
    s.panes(0, 44, 116, 4, floors - 1, 19, 18, 28, frame=None)
    s.box(0, 0, 140, 34, 'granite')
    s.pane(0, 2, 36, 24, frame='gold')
    return s


@form
def palazzo(wall, floors=2):
    """Venice: pointed windows, a balcony and funnel chimneys."""
    top = 74 + floors * 58
    s = Site(210, top + 90)
    for x in -58, 60:
        s.box(x, top, 13, 48, wall)
        s.taper(x, top + 44, 14, 32, 24, 'tile')
    s.box(0, 0, 180, top, wall)
    s.roof('hip', 0, top, 170, 'tile', 30)
    for row in range(floors):
        y = 78 + row * 58
        s.panes(0, y, 84, 3, w=17, h=40, kind='pointed')
        for x in -66, 66:
            s.pane(x, y + 2, 15, 32, 'shutters', 'pine')
    s.railing(0, 72, 92)
    s.gate(0, 0, 38, 56, 'wood', True, 'white')
    s.panes(0, 22, 250, 2, w=18, h=26, kind='arch')
    return s


@form
def machiya(roof, cloth):
    """Japan: dark timber, paper windows and a curtain in the door."""
    s = Site(260, 230)
    s.box(0, 90, 150, 76, 'cream')
    s.panes(0, 126, 130, 3, w=28, h=22, kind='paper', frame='bark')
    s.roof('swept', 0, 160, 140, roof, 40)
    s.box(0, 0, 190, 90, 'wood')
    for x in spread(7, 70, -52):
        s.rod([(x, 8), (x, 80)], 'bark', 4)
    s.pane(38, 2, 76, 70, 'paper', 'bark')
    for x in spread(3, 84, 38):
        s.box(x, 44, 26, 36, cloth, 3)
    s.roof('hip', 0, 86, 196, roof, 28)
    s.lantern(-104, 58)
    return s


@form
def hanok(roof, trim='bark'):
    s = Site(280, 190)
    s.box(0, 0, 220, 24, 'granite')
    s.box(0, 20, 190, 80, 'white')
    s.panes(0, 34, 186, 3, w=36, h=44, kind='paper', frame='wood')
    for x in -93, -31, 31, 93:
        s.box(x, 20, 11, 80, trim, 3)
    s.box(0, 86, 200, 12, 'jade')
    s.roof('swept', 0, 100, 200, roof, 58)
    return s


@form
def boulevard(wall, awning):
    """Paris: iron balconies below a zinc roof, and a café."""
    s = Site(230, 310)
    for x in -70, 66:
        s.box(x, 240, 26, 50, 'tile')
    s.box(0, 0, 204, 210, wall)
    s.roof('mansard', 0, 210, 200, 'slate', 62)
    s.panes(0, 90, 188, 4, 2, h=38, step=58)
    for y in 88, 146:
        s.railing(0, y, 190, 'dark', 11)
    s.panes(0, 6, 190, 3, w=44, h=40, frame='wood')
    s.shade(0, 54, 212, awning, 20)
    return s


@form
def stilts(roof, colour, wall='wood'):
    """On legs above the wet: thatched in Hawaii, steep-roofed in Bangkok."""
    s = Site(250, 290 if roof == 'thai' else 230)
    for x in spread(4, 190):
        s.box(x, 0, 11, 46, 'bark', 3)
    s.box(0, 42, 156, 84, wall, inside=lambda: s.bands(0, 50, 126, 156, 12, deep(wall)))
    s.panes(0, 76, 200, 2, w=24, h=28, frame='straw')
    s.gate(0, 46, 32, 58, 'teal')
    s.railing(0, 44, 190, 'straw')
    s.taper(0, 0, 50, 36, 44, 'straw', inside=lambda: s.bands(0, 8, 44, 50, 11, 'bark', 3, 0.6))
    s.roof(roof, 0, 124, 160, colour, 80)
    return s


@form
def bungalow(wall, roof):
    s = Site(270, 190)
    s.box(0, 0, 200, 104, wall, inside=lambda: s.bands(0, 10, 100, 200, 12, deep(wall)))
    s.panes(0, 44, 250, 2, w=36, h=34)
    s.gate(0, 6, 36, 70, 'white')
    for x in -108, -32, 32, 108:
        s.box(x, 0, 8, 100, 'white', 3)
    for x in -70, 70:
        s.railing(x, 8, 72)
    s.roof('hip', 0, 100, 220, roof, 62)
    s.soft([(112, 0), (102, 50), (116, 104), (130, 50), (124, 0)], 'honey')
    return s


@form
def chalet(shutters, roof='rust'):
    s = Site(270, 230)
    s.box(56, 150, 24, 56, 'white')
    s.box(0, 0, 196, 90, 'white')
    s.twin(0, [(98, 84), (98, 140), (0, 188)], 'wood', inside=lambda: s.bands(0, 92, 190, 200, 12, 'bark'))
    s.panes(0, 112, 150, 3, w=18, h=26, kind='shutters', frame=shutters)
    s.railing(0, 86, 204, 'bark', 18)
    s.flowerbox(*s.at(-90, 104), 180, 'tomato')
    s.panes(0, 32, 250, 2, w=20, h=28, kind='shutters', frame=shutters)
    s.gate(0, 0, 36, 62, 'wood')
    s.shape([(-130, 136), (0, 208, 10), (130, 136), (122, 120), (0, 184), (-122, 120)], roof)
    return s


@form
def gabled(wall, roof, floors=3):
    """A narrow merchant's house, as on the quays of the north."""
    top = 60 + floors * 46
    s = Site(176, top + 100)
    s.box(0, 0, 148, top, wall)
    if roof == 'curved':
        s.roof(roof, 0, top - 4, 140, wall, 72)
    else:
        s.box(40, top + 30, 18, 46, 'rust')
        s.roof('hip', 0, top, 128, roof, 58)
        s.panes(0, top + 12, 84, 2, w=14, h=20, kind='arch')
    s.panes(0, 66, 134, 3, floors, 21, 28, 46)
    s.gate(-40, 0, 28, 48, 'pine', frame='white')
    s.pane(26, 14, 54, 30)
    return s


@form
def hillside(low, middle, high):
    """Brazil: bright little houses on each other's shoulders."""
    s = Site(250, 270)
    for x, y, w, c in (14, 150, 104, high), (-46, 76, 126, middle), (62, 70, 90, high), (-54, 0, 112, high), (48, 0, 128, low):
        s.box(x, y, w, 82, c)
        s.panes(x, y + 32, w * 0.9, 2, w=20, h=26)
        s.roof('flat' if y < 100 else 'hip', x, y + 80, w - 10, 'white' if y < 100 else 'tile', 22)
    s.gate(48, 0, 22, 48, 'teal')
    return s


@form
def colonial(wall, trim, top='flat'):
    """Thick coloured walls, white surrounds and iron balconies."""
    s = Site(240, 250)
    s.box(0, 0, 206, 160, wall)
    s.box(0, 0, 208, 26, trim, 4)
    s.roof(top, 0, 158, 196, {'flat': trim, 'hip': 'tile'}.get(top, wall), 60 if top == 'curved' else 40)
    s.panes(0, 96, 190, 3, w=24, h=42, kind='arch')
    for x in spread(3, 190):
        s.railing(x, 94, 40, 'dark', 13)
    s.gate(0, 0, 44, 68, 'wood', frame='white')
    s.panes(0, 34, 264, 2, w=24, h=32)
    s.shrubs(0, 96, c='rose', r=17)
    return s


@form
def adobe(wall):
    s = Site(240, 200)
    s.box(-34, 80, 116, 86, wall, 16)
    s.box(0, 0, 204, 104, wall, 16)
    for x, y in [(x, 86) for x in spread(6, 190)] + [(x, 148) for x in spread(3, 96, -34)]:
        s.ball(x, y, 6, 'bark')
    s.pane(-34, 112, 26, 22, frame='teal')
    s.gate(-48, 0, 38, 64, 'teal')
    s.pane(42, 30, 32, 30, frame='teal')
    s.bunting(-10, 100, 128)
    return s


@form
def izba(wall, trim):
    """Logs and carved window frames under snow."""
    s = Site(240, 240)
    s.box(52, 150, 24, 56, 'rust')
    s.twin(0, [(86, 0), (86, 116), (0, 190)], wall, inside=lambda: s.bands(0, 12, 190, 180, 15, deep(wall), 4, 0.5))
    for x in spread(3, 156):
        s.twin(x, [(21, 30), (21, 84), (0, 102)], trim, 3)
        s.pane(x, 42, 22, 36)
    s.pane(0, 122, 20, 26, 'arch', trim)
    s.shape([(-108, 106), (0, 200), (108, 106), (98, 94), (0, 180), (-98, 94)], trim)
    s.shape([(-116, 112), (0, 222, 18), (116, 112), (104, 102), (0, 194), (-104, 102)], 'snow', 9)
    return s


@form
def mansion(wall, roof='jade'):
    s = Site(270, 260)
    s.box(0, 0, 226, 170, wall)
    s.roof('snow', 0, 170, 216, roof, 54)
    s.box(0, 72, 230, 8, 'white')
    s.panes(0, 100, 216, 5, w=18, h=40, kind='arch')
    s.panes(0, 22, 300, 2, w=34, h=32)
    for x in -108, -22, 22, 108:
        s.box(x, 80, 9, 86, 'white', 3)
    s.gate(0, 0, 40, 58, 'wood', frame='white')
    return s


@form
def chapel(wall, dome, other='gold'):
    """A small church of Moscow: three onions and a white porch, deep in snow."""
    s = Site(230, 300)
    for side in -1, 1:
        s.roof('onion', side * 62, s.box(side * 62, 90, 42, 62, wall), 42, other, 50)
    s.roof('onion', 0, s.box(0, 90, 62, 96, wall), 62, dome, 78)
    s.panes(0, 126, 46, 2, w=13, h=40, kind='arch')
    s.box(0, 0, 180, 100, wall)
    s.soft([(-104, 92), (-60, 112), (0, 118), (60, 112), (104, 92), (70, 96), (36, 84), (0, 96), (-36, 84), (-70, 96)], 'snow')
    s.panes(0, 28, 300, 2, w=24, h=40, kind='arch')
    s.gate(0, 0, 42, 62, other if other != 'gold' else 'sea', frame='white')
    return s


@form
def star_tower(wall):
    """One of the stepped towers with a star on the top."""
    s = Site(250, 470)
    for w, y, h in (92, 150, 190), (56, 330, 50):
        s.box(0, y, w, h, wall, 8)
        s.panes(0, y + 16, w, max(2, w // 24), max(1, h // 36), 12, 18, 32, frame=None)
    s.roof('spire', 0, 374, 40, 'jade', 62)
    s.ball(0, 440, 9, 'tomato')
    for side in -1, 1:
        s.roof('spire', side * 78, s.box(side * 78, 0, 66, 160, wall, 8), 30, 'jade', 34)
        s.panes(side * 78, 24, 60, 2, 4, 14, 18, 32, frame=None)
    s.box(0, 0, 112, 204, wall, 8)
    s.panes(0, 50, 104, 4, 4, 14, 20, 36, frame=None)
    s.soft([(-66, 200), (0, 214), (66, 200), (32, 194), (0, 202), (-32, 194)], 'snow')
    s.gate(0, 0, 40, 40, 'wood', frame='white')
    return s


def kiosk(s, x, y, w, c='white', cap='white'):
    """The little domed pavilion of Indian roofs."""
    s.columns(x, y, w, 3, w * 0.6, c, max(6, w * 0.13))
    s.roof('onion', x, y + w * 0.6, w, cap, w * 0.9)


@form
def haveli(wall, cloth):
    s = Site(230, 300)
    kiosk(s, -54, 176, 58, wall, 'gold')
    s.box(0, 0, 192, 176, wall)
    s.railing(36, 180, 116, wall)
    s.box(0, 78, 204, 9, 'white')
    s.box(0, 88, 72, 66, cloth)
    s.roof('hip', 0, 150, 56, cloth, 20)
    s.panes(0, 100, 64, 2, w=15, h=34, kind='pointed')
    s.panes(0, 102, 268, 2, w=18, h=38, kind='pointed', frame=cloth)
    s.arcade(0, 0, 176, 3, 62, True, c='wood')
    return s


@form
def brownstone(wall, floors=3):
    """New York: a stoop, a fire escape and a tank on the roof."""
    top = 66 + floors * 50
    s = Site(210, top + 100)
    s.columns(-42, top, 44, 2, 24, 'dark', 5)
    s.roof('spire', -42, s.box(-42, top + 20, 46, 36, 'wood'), 40, 'slate', 22)
    s.box(0, 0, 180, top, wall, inside=lambda: s.bands(0, 8, top, 180, 12, deep(wall)))
    s.roof('flat', 0, top, 180, 'copper')
    s.panes(0, 80, 166, 3, floors, 24, 30, 50, frame='cream')
    for row in range(floors):
        y = 74 + row * 50
        s.railing(30, y, 100, 'dark', 13)
        if row:
            s.rod([(0, y - 50), (56, y)], 'dark', 4)
    s.gate(-50, 18, 30, 46, 'wine', frame='cream')
    s.taper(-50, 0, 62, 42, 20, 'stone')
    s.panes(30, 24, 104, 2, w=26, h=30, frame='cream')
    return s
