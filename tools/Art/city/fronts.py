"""Restaurants in the manner of their city. All have one size, so that one dust sheet covers them."""

from city.works import Site, deep, form
from map.restaurants import lamp_post, medallion, parasol, planter

# The kind and height of the roof, and the kind of the upper windows
MANNERS = dict(
    pub=('hip', 84, 'plain'),
    eastern=('swept', 104, 'paper'),
    venetian=('hip', 56, 'pointed'),
    parisian=('mansard', 96, 'plain'),
    island=('thatch', 140, 'paper'),
    alpine=('hip', 130, 'shutters'),
    thai=('thai', 108, 'pointed'),
    colonial=('curved', 140, 'arch'),
    winter=('snow', 110, 'arch'),
    indian=('battlement', 20, 'pointed'),
    loft=('flat', 20, 'plain'),
)


@form
def restaurant(manner, wall, roof, trim):
    s, (kind, height, windows) = Site(520, 480, foot=24), MANNERS[manner]
    s.plinth(476)
    behind(s, manner, wall, roof)
    s.box(0, 24, 372, 236, wall, 12, inside=lambda: courses(s, manner, wall))
    s.roof(kind, 0, 256, 376, wall if kind == 'curved' else roof, height)
    if manner == 'alpine':
        s.beams(0, 164, 360, 82, 6)
    for x in -150, -90, 90, 150:
        s.pane(x, 182, 28 if windows == 'shutters' else 34, 50, windows, {'paper': 'bark', 'shutters': trim}.get(windows, 'white'))
    ground_floor(s, manner, trim, roof)
    s.flat(s.round(0, 268, 88), trim)
    medallion(s, *s.at(0, 268), 82)
    planter(s, *s.at(-76, 34), 26)
    planter(s, *s.at(50, 34), 26)
    if windows == 'paper' or manner == 'thai':
        for x in -206, 206:
            s.lantern(x, 216, r=17)
            s.lantern(x, 166, 'honey', 14)
    else:
        parasol(s, *s.at(-196, 20), trim)
        lamp_post(s, *s.at(216, 20), 150)
    s.spots = dict(sign=(*s.at(0, 268), 112), smoke=s.at(140, 384), sheet='restaurant-bistro')
    return s


def behind(s, manner, wall, roof):
    s.box(140, 250, 34, 122, 'steel' if manner == 'loft' else 'brick')
    s.box(140, 366, 48, 16, 'stone')
    if manner == 'indian':
        s.roof('onion', 0, 300, 190, roof, 140)
        s.roof('onion', -140, s.box(-140, 256, 64, 40, wall), 70, roof, 70)
    if manner == 'loft':
        s.columns(-130, 260, 76, 3, 40, 'dark', 7)
        s.roof('spire', -130, s.box(-130, 296, 80, 66, 'wood'), 74, roof, 44)
        s.twin(0, [(120, 256), (120, 310), (80, 310), (80, 356), (40, 356), (40, 392)], roof)
    if manner == 'winter':
        s.roof('onion', -130, s.box(-130, 300, 50, 60, wall), 64, 'gold', 76)


def courses(s, manner, wall):
    if manner in ('pub', 'loft', 'island', 'winter'):
        s.bands(0, 36, 256, 372, 15, deep(wall), 3, 0.3)


def ground_floor(s, manner, trim, roof):
    framed = manner in ('pub', 'parisian', 'loft')
    if framed:
        s.box(0, 24, 380, 138, trim)
    for x in -118, 118:
        s.window(*s.at(x - 48, 116), 96, 62, 'gold' if framed else 'white', 10)
    s.door(*s.at(-34, 118), 68, 92, 'wood' if framed else trim, arch=not framed)
    if manner in ('eastern', 'thai', 'island'):
        for x in -182, 182:
            s.box(x, 24, 20, 130, trim)
        s.roof('thatch' if manner == 'island' else 'hip', 0, 142, 370, roof, 28)
    elif manner == 'pub':
        s.box(0, 132, 396, 28, trim)
        s.rod([(-170, 146), (170, 146)], 'gold', 4)
        for x in -120, 120:
            s.flowerbox(*s.at(x - 56, 172), 112)
    else:
        s.shade(0, 130, 400, trim, 36)
