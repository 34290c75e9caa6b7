"""Windows: what each city and each event shows behind its guests. Sights, houses and trees are those of the maps."""

from clay.kitchen import RAMP, Art
from clay.numbers import tenths as n
from clay.outlines import cut, el, rr
from clay.ramps import SHADE
from event.inlay import Inlays, Light, mix
from kitchen.parts import streak

OW, OH = 600, 330  # opening of every window
OX, OY = 34, 34
FW, FH = OW + 68, OH + 96
BLUE, GOLD, DUSK, NIGHT = ('#4FB0F0', '#D8F4FA'), ('#66BEF0', '#FFE8BC'), ('#8F8EE6', '#FFCFBE'), ('#2E2070', '#A86AC4')
PASTEL = '#8FA6E6 #B79AE6 #86CBE6 #F0A8B4'.split()
D = {}


class View(Art):
    """Far shapes take some of the sky's colour. x and y count from the opening's upper left corner."""

    def __init__(s, sky):
        super().__init__(FW, FH)
        s.sky, s.inlays = sky, Inlays()
        s.add(f'<rect x="{OX}" y="{OY}" width="{OW}" height="{OH}" fill="{s.lin([(0, sky[0]), (0.8, sky[1]), (1, sky[1])], 0, 0, 0, 1)}"/>')

    def text(s):
        return s.inlays.into(super().text())

    def shape(s, d, c, far=0):
        c = mix(c, s.sky[1], far)
        s.add(f'<path d="{d}" fill="{s.lin([(0, mix(c, "#FFF6D8", 0.34)), (0.5, c), (1, mix(c, "#5A3A8C", 0.26))], 0, 0, 1, 0.7)}"/>')

    def sun(s, x, y, r, c='#FFF0B0'):
        s.flat(el(OX + x, OY + y, r * 2.8), s.rad([(0, c, 0.9), (1, c, 0)]))
        s.flat(el(OX + x, OY + y, r), '#FFFBE6', 0.97)

    def cloud(s, x, y, k=1):
        x += OX
        y += OY
        puffs = [(-44, 6, 20), (-18, -8, 28), (16, -4, 24), (42, 8, 17)]
        for dy, c in ((4, mix('#FFFFFF', s.sky[0], 0.3)), (0, '#FFFFFF')):
            for dx, v, r in puffs:
                s.flat(el(x + dx * k, y + dy * k + v * k, r * k, r * k * 0.8), c)
            s.flat(rr(x - 62 * k, y + dy * k + 4 * k, 124 * k, 20 * k, 10 * k), c)

    def hill(s, heights, c, far=0):
        q = [(OX + i * OW / (len(heights) - 1), OY + y) for i, y in enumerate(heights)]
        d = f'M{OX} {OY + OH}L{n(q[0][0])} {n(q[0][1])}'
        for (a, b), (u, v) in zip(q, q[1:]):
            m = (a + u) / 2
            d += f'C{n(m)} {n(b)} {n(m)} {n(v)} {n(u)} {n(v)}'
        s.shape(d + f'V{OY + OH}H{OX}Z', c, far)

    def peak(s, x, base, w, h, c, far=0.1):
        x += OX
        y = OY + base
        left = f'{n(x - w * 0.28)} {n(y - h * 0.92)} {n(x - w * 0.12)} {n(y - h)}'
        s.shape(
            f'M{x - w} {y}C{n(x - w * 0.5)} {n(y - h * 0.2)} {left}H{n(x + w * 0.12)}C{n(x + w * 0.28)} {n(y - h * 0.92)} {n(x + w * 0.5)} {n(y - h * 0.2)} {x + w} {y}Z',
            c,
            far,
        )
        hem = ''.join(f'L{n(x + w * u)} {n(y - h * v)}' for u, v in ((0.14, 0.78), (0.04, 0.64), (-0.08, 0.78), (-0.18, 0.66)))
        s.flat(
            f'M{n(x - w * 0.29)} {n(y - h * 0.7)}C{n(x - w * 0.2)} {n(y - h * 0.92)} {n(x - w * 0.16)} {n(y - h)} {n(x - w * 0.12)} {n(y - h)}H{n(x + w * 0.12)}C{n(x + w * 0.16)} {n(y - h)} {n(x + w * 0.2)} {n(y - h * 0.92)} {n(x + w * 0.29)} {n(y - h * 0.7)}{hem}Z',
            '#FFFFFF',
            0.95,
        )

    def skyline(s, base, low, high, far=0.3, between=(0, OW)):
        x, i = between[0], 0
        while x < between[1] - 20:
            w, h = 36 + i * 17 % 22, low + (i * 61 + 23) % (high - low)
            c = PASTEL[i * 3 % 4]
            X, t = OX + x, OY + base - h
            s.shape(rr(X, t, w, h + 16, (6, 6, 0, 0)), c, far)
            if i % 3 == 1:
                s.shape(rr(X + w * 0.3, t - 20, w * 0.4, 28, 4), c, far)
                s.shape(rr(X + w / 2 - 2, t - 40, 4, 26, 2), c, far)
            glass = mix('#FFF6CE', s.sky[1], far * 0.4)
            s.add(
                f'<path d="{"".join(rr(X + u, t + v, 7, 10, 2) for v in range(12, int(h) - 8, 20) for u in (w * 0.2, w * 0.58) if (v + i) % 3)}" fill="{glass}" opacity=".85"/>'
            )
            x += w + 4
            i += 1

    def rainbow(s, x, y, r):
        for i, c in enumerate('#FF8A8A #FFC070 #FFEE90 #98E4A0 #8CC4FA #C0A0F4'.split()):
            s.line(f'M{OX + x - r + i * 9} {OY + y}A{r - i * 9} {r - i * 9} 0 0 1 {OX + x + r - i * 9} {OY + y}', c, 10, 0.62, 1.4, 'butt')

    def sea(s, y, c):
        s.add(
            f'<rect x="{OX}" y="{OY + y}" width="{OW}" height="{OH - y}" fill="{s.lin([(0, mix(c, "#FFFFFF", 0.4)), (0.4, c), (1, mix(c, "#2A4C9C", 0.25))], 0, 0, 0, 1)}"/>'
        )
        for i in range(9):
            s.line(f'M{OX + 20 + i * 137 % 540} {OY + y + 8 + i * 29 % max(8, OH - y - 14)}h{26 + i * 5 % 30}', '#FFFFFF', 3.4, 0.6)

    def stand(s, *things):
        """Drawings of the maps and the events as (name, x, foot, width, haze)."""
        for name, x, y, w, *far in things:
            flip, name = name[0] == '~', name.lstrip('~')
            s.add(s.inlays.use(name, OX + x, OY + y, w, Light(haze=s.sky[1], far=far[0] if far else 0.03, lamps=s.sky == NIGHT), flip=flip))


# The cities: sky, frame, what is seen


def los_angeles(v):
    v.sun(478, 70, 30)
    v.cloud(104, 74, 0.8)
    v.hill((196, 150, 190, 140, 186), '#A08CD8', 0.25)
    v.skyline(270, 70, 160, 0.22, (150, 440))
    v.hill((262, 240, 262, 236, 258), '#7CCB6A')
    v.stand(
        ('landmark/los-angeles', 300, 302, 270),
        ('map/tree-palm', 52, 326, 120),
        ('map/tree-palm-lean', 134, 330, 96),
        ('~map/tree-palm', 552, 326, 124),
        ('~map/tree-palm-lean', 466, 330, 92),
    )


def london(v):
    v.cloud(300, 60, 0.9)
    v.cloud(560, 92, 0.7)
    v.hill((226, 206, 224, 200, 220), '#8FC48C', 0.3)
    v.stand(
        ('map/house-stucco-1', 256, 282, 130, 0.1),
        ('map/house-stucco-3', 346, 282, 130, 0.1),
        ('landmark/sight-ferris-wheel', 474, 284, 220, 0.06),
        ('landmark/london', 130, 290, 190),
        ('map/house-stucco-2', 14, 290, 130),
    )
    v.sea(280, '#5CA8DC')
    v.stand(('map/boat-row', 330, 318, 96), ('map/tree-round', 216, 304, 66), ('map/tree-round', 584, 308, 80))


def hong_kong(v):
    v.cloud(470, 62, 0.8)
    v.hill((190, 96, 168, 84, 176), '#6CBC8A', 0.28)
    v.skyline(270, 70, 180, 0.26)
    v.stand(('landmark/hong-kong', 130, 280, 160), ('~landmark/hong-kong', 470, 280, 160))
    v.sea(268, '#3FB4DC')
    v.stand(('map/boat-junk', 300, 318, 130))


def venice(v):
    v.sun(520, 60, 26)
    v.cloud(330, 60, 0.8)
    v.stand(
        ('map/house-stucco-1', 340, 282, 150, 0.06),
        ('map/house-stucco-2', 454, 282, 150, 0.06),
        ('map/house-stucco-3', 568, 282, 150, 0.06),
        ('landmark/venice', 150, 288, 250),
    )
    v.sea(274, '#3FBCCB')
    for x in (268, 300, 560):
        v.line(f'M{OX + x} {OY + 330}V{OY + 236}', '#F0523D', 9)
        v.line(''.join(f'M{OX + x} {OY + y}v-9' for y in (312, 290, 268, 248)), '#FFFFFF', 9, cap='butt')
        v.ball(OX + x, OY + 232, 7, 'honey')
    v.stand(('map/boat-gondola', 420, 322, 190))


def japan(v):
    v.sun(500, 76, 30, '#FFE0B0')
    v.peak(322, 270, 250, 214, '#7C8EDC', 0.12)
    v.hill((232, 214, 240, 222, 236), '#7CC48A', 0.12)
    v.hill((276, 268, 280, 266, 278), '#8CD47C')
    v.stand(
        ('landmark/japan', 110, 304, 184),
        ('map/tree-blossom', 214, 312, 92),
        ('map/tree-blossom', 26, 326, 104),
        ('map/tree-blossom', 440, 306, 100),
        ('map/tree-blossom', 554, 324, 128),
    )


def paris(v):
    v.cloud(112, 70, 0.9)
    v.cloud(500, 64, 0.8)
    v.hill((226, 210, 232, 206, 228), '#9CC8A0', 0.3)
    v.stand(
        *[(f'map/house-mansard-{i % 3 + 1}', x, 280, 104, 0.08) for i, x in enumerate((40, 126, 474, 560))],
        ('landmark/paris', 300, 302, 184),
    )
    v.hill((284, 278, 290, 278, 284), '#7CCB6A')
    v.stand(('map/tree-round', 204, 306, 74), ('map/tree-round', 396, 306, 74), ('map/flowers-warm', 300, 322, 80))


def hawaii(v):
    v.cloud(330, 66, 0.9)
    v.sun(96, 66, 28)
    v.sea(214, '#2FB4D8')
    v.stand(('landmark/hawaii', 340, 252, 260, 0.08))
    v.hill((300, 290, 306, 292, 298), '#FFE0A0')
    v.stand(('map/tree-palm', 50, 326, 130), ('~map/tree-palm-lean', 548, 328, 124), ('map/beach-parasol-1', 180, 322, 90))


def munich(v):
    v.cloud(80, 60, 0.8)
    v.peak(160, 250, 200, 180, '#8FA4E0', 0.2)
    v.peak(430, 250, 230, 200, '#8FA4E0', 0.2)
    v.hill((236, 220, 240, 216, 236), '#7CC87C', 0.12)
    v.stand(
        ('map/house-gable-1', 40, 292, 90),
        ('map/house-gable-3', 120, 292, 90),
        ('landmark/munich', 262, 300, 230),
        ('map/house-gable-2', 400, 292, 90),
        ('map/house-gable-1', 478, 292, 90),
        ('map/house-gable-3', 560, 292, 90),
    )
    v.hill((292, 286, 296, 286, 292), '#7CCB6A')
    v.stand(('map/tree-fir', 166, 318, 64), ('map/tree-fir', 436, 320, 70))


def bangkok(v):
    v.sun(500, 70, 32)
    v.cloud(90, 60, 0.8)
    v.skyline(270, 50, 110, 0.4)
    v.hill((276, 262, 280, 262, 276), '#7CCB6A')
    v.stand(('landmark/bangkok', 300, 304, 280), ('map/tree-palm', 70, 324, 124), ('~map/tree-palm', 536, 324, 124))


def brazil(v):
    v.sun(90, 66, 30)
    v.cloud(300, 60, 0.7)
    v.sea(216, '#2FB4D8')
    v.stand(('landmark/brazil', 400, 268, 300, 0.08))
    v.hill((280, 272, 296, 290, 284), '#FFE0A0')
    v.stand(
        *[(f'map/house-stucco-{i + 1}', x, 306, 84) for i, x in enumerate((40, 112, 184))],
        ('map/tree-palm', 262, 328, 110),
        ('~map/tree-palm', 560, 328, 120),
    )


def moscow(v):
    v.cloud(90, 66, 0.8)
    v.cloud(500, 70, 0.8)
    v.hill((230, 214, 232, 210, 230), '#DCE8FA')
    v.stand(('map/house-mansard-1', 60, 284, 104, 0.1), ('map/house-mansard-3', 540, 284, 104, 0.1), ('landmark/moscow', 300, 300, 270))
    v.hill((286, 280, 294, 280, 286), '#FFFFFF')
    v.stand(('map/tree-fir-snow', 150, 316, 76), ('map/tree-fir-snow', 456, 316, 76))


def new_delhi(v):
    v.sun(80, 70, 30)
    v.hill((236, 222, 240, 218, 236), '#A8CC84', 0.25)
    v.stand(('landmark/new-delhi', 300, 294, 330))
    v.sea(286, '#5CC4DC')
    v.stand(('map/tree-palm', 90, 324, 110), ('~map/tree-palm', 514, 324, 110))


def mexico(v):
    v.sun(484, 66, 30)
    v.cloud(90, 64, 0.8)
    v.hill((206, 160, 210, 166, 204), '#D89AB0', 0.2)
    v.hill((268, 254, 272, 256, 268), '#F0CC84')
    v.stand(
        ('landmark/mexico', 206, 304, 290),
        *[(f'map/house-stucco-{i + 1}', x, 300, 136) for i, x in enumerate((404, 500, 590))],
        ('map/tree-cactus', 40, 326, 66),
        ('map/tree-cactus', 352, 326, 56),
    )


def seoul(v):
    v.sun(500, 70, 28)
    v.hill((190, 116, 180, 124, 190), '#7CB88C', 0.28)
    v.skyline(270, 60, 130, 0.34)
    v.hill((280, 270, 284, 270, 280), '#8CD47C')
    v.stand(('landmark/seoul', 300, 306, 290), ('map/tree-blossom', 80, 322, 120), ('map/tree-autumn', 524, 322, 110))


def copenhagen(v):
    v.cloud(140, 60, 0.9)
    v.cloud(470, 70, 0.7)
    v.stand(('landmark/copenhagen', 150, 278, 300), ('~landmark/copenhagen', 450, 278, 300))
    v.sea(268, '#3FA4DC')
    v.stand(('map/boat-sail', 130, 318, 90), ('map/boat-sail', 420, 322, 96))


def new_york(v):
    v.sun(524, 60, 26)
    v.cloud(90, 60, 0.8)
    v.skyline(280, 90, 200, 0.26)
    v.stand(('landmark/new-york', 300, 300, 240))
    v.sea(288, '#4FA0DC')
    v.stand(('map/boat-speed', 130, 320, 90), ('map/boat-sail', 500, 322, 80))


# The events


def land(far, near, *things, before=lambda v: (v.sun(470, 78, 30), v.cloud(130, 66, 0.8))):
    def draw(v):
        before(v)
        v.hill((250, 222, 252, 216, 246), far, 0.12)
        v.hill((282, 276, 286, 277, 282), near)
        v.stand(*things)

    return draw


def by_moon(v):
    v.sun(478, 84, 42, '#FFE6A0')
    [v.flat(el(OX + i * 97 % 590 + 6, OY + i * 53 % 150 + 8, 2 + i % 3 * 0.8), '#FFF3C8', 0.9) for i in range(26)]


def by_peaks(v):
    v.cloud(60, 60, 0.8)
    v.peak(170, 270, 210, 210, '#7C94E0')
    v.peak(400, 270, 230, 180, '#7C94E0')
    v.sun(500, 60, 26)


ROOMS = {
    'los-angeles': (los_angeles, GOLD, 'wide'),
    'london': (london, BLUE, 'grid'),
    'hong-kong': (hong_kong, BLUE, 'wide'),
    'venice': (venice, GOLD, 'arch'),
    'japan': (japan, DUSK, 'wide'),
    'paris': (paris, BLUE, 'arch'),
    'hawaii': (hawaii, BLUE, 'open'),
    'munich': (munich, BLUE, 'grid'),
    'bangkok': (bangkok, GOLD, 'open'),
    'brazil': (brazil, BLUE, 'open'),
    'moscow': (moscow, BLUE, 'arch'),
    'new-delhi': (new_delhi, GOLD, 'arch'),
    'mexico': (mexico, GOLD, 'arch'),
    'seoul': (seoul, DUSK, 'wide'),
    'copenhagen': (copenhagen, BLUE, 'grid'),
    'new-york': (new_york, GOLD, 'grid'),
    'winter': (
        land(
            '#C4D4F8',
            '#FFFFFF',
            ('map/tree-fir-snow', 44, 300, 110),
            ('prop-snow-cottage', 166, 298, 170),
            ('prop-festive-fir', 366, 318, 176),
            ('prop-snowman', 524, 324, 124),
        ),
        ('#5C88E0', '#D4E6FF'),
        'grid',
    ),
    'hearts': (
        land(
            '#F49CC8',
            '#8CDCA4',
            ('prop-heart-tree-rose', 96, 318, 156),
            ('prop-castle-rose', 300, 302, 250),
            ('prop-balloons-heart', 504, 326, 146),
        ),
        ('#C88CF0', '#FFE0EC'),
        'arch',
    ),
    'desert': (
        land(
            '#F0985C',
            '#FFCF80',
            ('prop-mesa-wide', 170, 284, 330),
            ('prop-mesa-tall', 470, 284, 330),
            ('prop-wagon', 330, 322, 160),
            ('prop-cactus', 56, 328, 96),
            ('prop-cactus', 552, 328, 76),
        ),
        GOLD,
        'open',
    ),
    'meadow': (
        land(
            '#8CD07C',
            '#74CC5C',
            ('prop-tree-green', 100, 306, 190),
            ('prop-bunny', 290, 322, 124),
            ('prop-painted-egg-rose', 360, 326, 58),
            ('prop-tree-blossom', 510, 302, 176),
            ('prop-tulips-warm', 476, 330, 104),
        ),
        BLUE,
        'arch',
    ),
    'sweets': (
        land(
            '#C8A0F4',
            '#FFA8D0',
            ('prop-pudding-hill-mint', 300, 302, 260),
            ('prop-lollipop-rose', 70, 326, 124),
            ('prop-lollipop-honey', 152, 330, 84),
            ('prop-lollipop-sea', 530, 326, 116),
            ('prop-gumdrops', 448, 330, 104),
        ),
        ('#7CE4DC', '#FFF0F8'),
        'wide',
    ),
    'blossom': (
        land(
            '#A8C4F0',
            '#8CD874',
            ('map/house-gable-2', 226, 298, 116),
            ('map/house-mansard-2', 352, 298, 146),
            ('prop-tree-blossom', 90, 324, 226),
            ('prop-tree-blossom', 522, 324, 206),
        ),
        BLUE,
        'wide',
    ),
    'haunted': (
        land(
            '#54409C',
            '#3F6C90',
            ('prop-castle-haunted', 300, 302, 240),
            ('prop-bare-tree', 96, 318, 196),
            ('prop-ghost', 512, 224, 106),
            ('prop-pumpkin-lit', 480, 328, 96),
            ('prop-bat', 130, 112, 74),
            before=by_moon,
        ),
        NIGHT,
        'arch',
    ),
    'forest': (
        land(
            '#F0A85C',
            '#F0C450',
            ('map/tree-fir', 220, 298, 120),
            ('prop-tree-gold', 360, 302, 184),
            ('prop-tree-maple', 90, 324, 224),
            ('prop-tree-amber', 522, 324, 204),
            ('prop-toadstools', 270, 328, 86),
        ),
        GOLD,
        'grid',
    ),
    'alps': (
        land(
            '#C8D8FA',
            '#FFFFFF',
            ('map/tree-fir-snow', 50, 322, 116),
            ('map/tree-fir-snow', 132, 328, 80),
            ('prop-snow-cottage', 430, 320, 140),
            ('map/tree-fir-snow', 552, 326, 110),
            before=by_peaks,
        ),
        ('#4FA4F0', '#DDF0FF'),
        'wide',
    ),
    'farm': (
        land(
            '#C4DC64',
            '#7CD04C',
            ('prop-windmill', 150, 300, 216),
            ('prop-hay', 330, 310, 90),
            ('prop-sheep', 428, 324, 106),
            ('prop-sunflowers', 548, 332, 118),
            ('prop-tulips-warm', 44, 332, 104),
        ),
        BLUE,
        'open',
    ),
}


def window(draw, sky, kind):
    pane = rr(OX - 4, OY - 4, OW + 8, OH + 8, 14)
    a = View(sky)
    a.body, ground = [], a.body
    a.cast(rr(8, 8, FW - 16, OH + 56, 30), 3, 10, 9, 0.22)
    a.add(f'<g clip-path="{a.clip(pane)}">')
    a.body += ground
    draw(a)
    for x, w in ((60, 70), (150, 24), (400, 46)):
        a.add(f'<path d="{streak(OX + x, OY, w, OH, 0.45)}" fill="#fff" opacity=".1"/>')
    a.add(
        f'<path d="{pane}" fill="none" stroke="{SHADE}" stroke-width="20" opacity=".3" transform="translate(3 7)" filter="{a.blur(6, pane, 20)}"/></g>'
    )
    P = RAMP['panel']
    d = rr(8, 8, FW - 16, OH + 52, 26)
    if kind == 'arch':
        for x in (OX + 8, OX + 208, OX + 408):
            d += f'M{x} {OY + OH}H{x + 184}V{OY + 104}C{x + 184} {OY + 40} {x + 144} {OY + 6} {x + 92} {OY + 6}C{x + 40} {OY + 6} {x} {OY + 40} {x} {OY + 104}Z'
    else:
        d += cut(OX, OY, OW, OH, 12)
    a.vol(d, P, edge=9, rule='evenodd', flat=0.4, dark=0.45, bounce=0)
    columns = {'wide': (1 / 3, 2 / 3), 'grid': (0.25, 0.5, 0.75)}.get(kind, ())
    for bar in [f'M{n(OX + OW * k)} {OY}V{OY + OH}' for k in columns] + [f'M{OX} {n(OY + OH * 0.36)}H{OX + OW}'] * (kind == 'grid'):
        a.line(bar, SHADE, 15, 0.16, 3, 'butt')
        a.line(bar, P[2], 15, 1, 0, 'butt')
        a.line(bar, P[1], 12, 1, 0, 'butt')
        a.line(bar, P[0], 5, 1, 0, 'butt')
    sill = rr(0, OH + 48, FW, 32, 13)
    a.cast(sill, 0, 8, 6, 0.25)
    a.vol(sill, P, edge=7, flat=0.6, bounce=0)
    return a


for room, view in ROOMS.items():
    D['window-' + room] = window(*view)
