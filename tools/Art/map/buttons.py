"""Level buttons, stars, tips and the reward bubble."""

import math

from clay.map import SHADE, Svg, blob, oval, poly, raw, rect
from map.base import MAP

GREY = ('#EAE6F2', '#C4BDD6', '#8C83AE')


def star_pts(cx, cy, r, k=0.52, n=5, tilt=0):
    return [
        (
            cx + math.sin(i * math.pi / n + tilt) * (r if i % 2 == 0 else r * k),
            cy - math.cos(i * math.pi / n + tilt) * (r if i % 2 == 0 else r * k),
        )
        for i in range(n * 2)
    ]


def star(s, cx, cy, r, c='gold', tilt=0, edge='#B8650F'):
    p = star_pts(cx, cy, r, 0.54, tilt=tilt)
    s.flat(poly([(x, y + r * 0.16) for x, y in p], r * 0.3), edge)
    s.line(poly(p, r * 0.3), edge, r * 0.16)
    s.clay(poly(p, r * 0.3), c, r * 0.2, highlight=0.75, lowlight=0.35)


def disc(c, w=132, h=118, ring=True):
    """candy button lying on the ground: wall, top face, inner dish"""
    s = Svg(w, h)
    cx = w / 2
    r = s.ramp(c)
    s.shadow(cx + 5, h - 16, 58, 13, 0.34)
    s.clay(
        raw(f'M8 46V64C8 90 34 108 {cx} 108S{w - 8} 90 {w - 8} 64V46Z', 8, 46, w - 8, 108),
        (r[1], r[2], r[2]),
        8,
        highlight=0.25,
        lowlight=0.55,
    )
    s.clay(oval(cx, 47, 58, 41), c, 9, highlight=0.75, lowlight=0.30)
    if ring:
        s.flat(oval(cx, 49, 45, 30), r[2], 0.42, 2)
        s.clay(oval(cx, 50, 44, 29), (r[1], r[1], r[0]), 5, highlight=0, lowlight=0)
        s.flat(oval(cx, 66, 28, 10), '#FFFFFF', 0.22, 5)
    s.gloss(36, 24, 15, 5.5, 0.75, 2, -24)
    return s


def stars(n):
    s = Svg(124, 58)
    # gold stars need something dark between them and a gold button
    s.line(raw('M27 23Q62 40 97 23', 27, 23, 97, 40), '#FFF8EA', 45)
    s.line(raw('M27 23Q62 40 97 23', 27, 23, 97, 40), '#5A2F8C', 39)
    for i, (x, y, r) in enumerate([(27, 24, 17), (62, 32, 20), (97, 24, 17)]):
        t = (-0.22, 0, 0.22)[i]
        if i < n:
            star(s, x, y, r, 'gold', t)
        else:
            p = star_pts(x, y, r, 0.54, tilt=t)
            s.clay(poly(p, r * 0.3), ('#8A66BC', '#9F7ED0', '#B79BE0'), r * 0.16, highlight=0, lowlight=0.2)
    return s


def big_star():
    s = Svg(124, 84)
    for side in -1, 1:
        ribbon = poly([(62, 28), (62 + side * 60, 32), (62 + side * 49, 48), (62 + side * 58, 66), (62, 62)], 4)
        s.clay(ribbon, 'tomato', 5)
    s.line(poly(star_pts(62, 44, 34, 0.54), 10), '#7D1B3A', 15)
    star(s, 62, 44, 34, 'gold')
    s.gloss(50, 30, 8, 4, 0.9, 1.5, -30)
    return s


def pulse():
    s = Svg(220, 160)
    s.line(oval(110, 80, 84, 56), '#8FE0F0', 20, 0.55, 8)
    s.line(oval(110, 80, 84, 56), '#FFFFFF', 8, 0.95, 1)
    return s


def clock():
    s = Svg(72, 76)
    s.shadow(38, 66, 26, 7)
    s.clay(oval(36, 34, 31), 'sea', 6)
    s.clay(oval(36, 34, 23), 'white', 4, highlight=0, lowlight=0.35)
    s.line(blob([(36, 36), (36, 20)], closed=False), '#5A3A2E', 5)
    s.line(blob([(36, 36), (46, 41)], closed=False), '#F0523D', 5)
    s.flat(oval(36, 36, 4), '#5A3A2E')
    return s


def bubble(w, h, point=True, c='white', tail=22, fill=None):
    """speech plate; the tail points down at the middle"""
    s = Svg(w + 24, h + tail + 24)
    x, y = 12, 8
    r = 26
    cx = x + w / 2
    d = f'M{x + r} {y}H{x + w - r}Q{x + w} {y} {x + w} {y + r}V{y + h - r}Q{x + w} {y + h} {x + w - r} {y + h}H{cx + 20}Q{cx + 8} {y + h + 3} {cx} {y + h + tail}Q{cx - 8} {y + h + 3} {cx - 20} {y + h}H{x + r}Q{x} {y + h} {x} {y + h - r}V{y + r}Q{x} {y} {x + r} {y}Z'
    sh = raw(d, x, y, x + w, y + h + tail)
    s.add('<g transform="translate(3,7)">')
    s.flat(sh, SHADE, 0.3, 5)
    s.add('</g>')
    s.clay(sh, c, 8, highlight=0.5, lowlight=0.35)
    return s


def tip(icon):
    """key or ticket count over a building: number on the left field, reward box on the right"""
    s = bubble(236, 84)
    s.clay(rect(66, 24, 96, 52, 22), ('#F3E2C6', '#FBE8C8', '#FFF3DC'), 4, highlight=0, lowlight=0.25)
    s.clay(rect(174, 18, 62, 62, 18), 'honey', 6)
    s.clay(rect(181, 25, 48, 48, 13), 'cream', 4, highlight=0, lowlight=0.2)
    return s


def pop():
    """floating reward bubble; the prize picture stands inside"""
    s = Svg(190, 190)
    s.defs.append(
        '<radialGradient id="q" cx=".38" cy=".3" r=".75"><stop offset="0" stop-color="#FFFFFF" stop-opacity=".55"/><stop offset=".55" stop-color="#BDF1FF" stop-opacity=".28"/><stop offset=".86" stop-color="#8FD4FF" stop-opacity=".55"/><stop offset="1" stop-color="#C79BE8" stop-opacity=".9"/></radialGradient>'
    )
    s.flat(oval(95, 95, 84), 'url(#q)')
    s.line(oval(95, 95, 82), '#FFFFFF', 4, 0.75, 1)
    s.line(raw('M34 70A68 68 0 0 1 74 31', 0, 0, 1, 1), '#FFFFFF', 13, 0.95, 1.5)
    s.flat(oval(30, 92, 7), '#FFFFFF', 0.95, 1)
    s.line(raw('M150 128A64 64 0 0 1 118 154', 0, 0, 1, 1), '#FFD3EE', 9, 0.8, 2)
    return s


def day_sign():
    """board that hangs on a level button; the days until it opens are written on it"""
    s = Svg(130, 96)
    s.shadow(68, 86, 48, 6)
    for x in (34, 92):
        s.line(raw(f'M{x} 6V34', 0, 0, 1, 1), '#7C4526', 6)
    s.clay(rect(10, 26, 110, 54, 16), 'wood', 8)
    s.clay(rect(20, 35, 90, 36, 10), 'cream', 4, highlight=0.1, lowlight=0.25)
    return s


def single_star():
    """flies into its place on the button"""
    s = Svg(70, 70)
    star(s, 35, 33, 27)
    return s


def spark():
    """particle for everything that glitters"""
    s = Svg(48, 48)
    s.flat(oval(24, 24, 16), '#FFF0A0', 0.45, 5)
    s.flat(poly([(24, 3), (28, 20), (45, 24), (28, 28), (24, 45), (20, 28), (3, 24), (20, 20)], 2), '#FFFFFF')
    return s


def globe():
    """globe on a stand: the way to the world map"""
    s = Svg(230, 280)
    s.shadow(122, 262, 84, 12)
    s.clay(rect(46, 232, 138, 32, 14), 'wood', 8)
    s.clay(poly([(98, 196), (132, 196), (142, 240), (88, 240)], 8), 'gold', 6)
    s.line(raw('M48 44A104 104 0 0 0 182 186', 0, 0, 1, 1), '#DE8A16', 17)
    s.line(raw('M46 42A104 104 0 0 0 180 184', 0, 0, 1, 1), '#FFD65C', 10)

    def land():
        for points in (
            [(52, 62), (92, 40), (112, 62), (98, 92), (106, 118), (82, 124), (60, 98)],
            [(96, 132), (122, 126), (140, 146), (124, 182), (108, 190)],
            [(146, 44), (184, 60), (200, 102), (176, 128), (156, 104), (160, 78), (140, 62)],
        ):
            s.clay(blob(points), 'tree', 5)

    s.clay(oval(122, 108, 82), 'sea', 20, inside=land)
    s.gloss(90, 66, 20, 11, 0.6, 5)
    for x, y in ((50, 40), (186, 190)):
        s.clay(oval(x, y, 11), 'gold', 4)
    return s


if __name__ == '__main__':
    for n, c in {'played': 'honey', 'next': 'sea', 'hard': 'rose', 'locked': GREY, 'event': 'plum'}.items():
        disc(c).save(MAP + f'level-{n}.svg')
    for i in range(4):
        stars(i).save(MAP + f'level-stars-{i}.svg')
    big_star().save(MAP + 'level-big-star.svg')
    pulse().save(MAP + 'level-pulse.svg')
    clock().save(MAP + 'level-clock.svg')
    tip('key').save(MAP + 'tip-count.svg')
    bubble(104, 92).save(MAP + 'tip-small.svg')
    pop().save(MAP + 'reward-bubble.svg')
    for name, drawing in ('level-day-sign', day_sign), ('star', single_star), ('spark', spark), ('globe', globe):
        drawing().save(f'{MAP}{name}.svg')
