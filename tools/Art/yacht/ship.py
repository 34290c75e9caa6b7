"""The ship around the rooms, in the units of a scene: 100 to one scene unit, y down."""

import math
import re
from types import SimpleNamespace

from clay.outlines import blob, el
from core import HALF, HEIGHT, B, base, deep, frame, hexed, light, mix, path, polar, rgb, tidy
from fittings import lifebuoy
from rooms import PLACES
from shells import HOURS, cloud, floor, railing, stars
from styles import GOLD, IVORY, LIT, TEAK, WHITE, canopy, motif, style

PITCH, STOREY = 2 * HALF + 70, HEIGHT + 90
WORLD = (-6000, -4000, 6000, 3200)
SEA_LINE, WATERLINE = -1560, 1560


def origin(place):
    """Where the (0, 0) of a room lies: the middle of its upper edge."""
    column, tier = PLACES[place]
    return round((column - 1.45) * PITCH), 280 - tier * STOREY


def island(a, x, y, hour):
    """The shore behind the foredeck."""
    first = len(a.defs), len(a.body)

    def shore(rx, ry, dy=0):
        return blob(
            [polar(x, y + dy, rx * k, t, ry * k) for t, k in zip(range(0, 360, 36), (1, 1.1, 1, 1.04, 0.86, 1.05, 0.8, 1, 1.06, 0.9))]
        )

    a.fill(shore(1010, 200, 26), '#8FEAE8', 0.8, 26)
    a.fill(shore(850, 136, 10), '#FFFFFF', 0.85)
    a.fill(shore(830, 126), a.face('#FBDFA8'))
    a.fill(shore(700, 92, -26), a.face('#86D06A'))
    for drawing, dx, dy, k in (
        ('map/hill-green', 110, 0, 0.62),
        ('map/tree-round', -100, -4, 0.5),
        ('map/tree-palm', -470, 26, 0.5),
        ('map/tree-cypress', 270, 20, 0.5),
        ('map/flowers-warm', 130, 46, 0.6),
        ('map/tree-palm', -560, 0, 0.62),
        ('landmark/sight-lighthouse', -330, 20, 0.44),
        ('map/house-stucco-1', 340, 10, 0.5),
        ('map/house-cottage-2', 500, 16, 0.48),
        ('map/tree-palm-lean', 650, 20, 0.6),
        ('map/bush-hibiscus', -130, 30, 0.5),
        ('map/beach-parasol-1', -10, 104, 0.5),
        ('map/boat-sail', 960, 200, 0.62),
        ('map/buoy', -800, 220, 0.6),
    ):
        _, _, w, h = frame(drawing)
        a.borrow(drawing, x + dx - w * k / 2, y + dy - h * k, k)
    if hour != 'night':
        return
    for lines, start in zip((a.defs, a.body), first):
        lines[start:] = [
            re.sub(
                r'(?<==")#[0-9A-Fa-f]{6}(?=")',
                lambda m: hexed([p * q + r for p, q, r in zip(rgb(m[0]), (0.42, 0.46, 0.45), (0.06, 0.1, 0.34))]),
                line,
            )
            for line in lines[start:]
        ]
    a.glow(x - 330, y - 156, 120, opacity=1)
    for dx, dy in ((322, -16), (356, -16), (490, -12), (514, -12)):
        a.glow(x + dx, y + dy, 24, '#FFE27A', 1)


def backdrop(a, hour):
    top, low, far, near, clouds, sun = HOURS[hour]
    x0, y0, x1, y1 = WORLD
    a.fill(
        B(0, SEA_LINE + 2, x1 - x0, SEA_LINE - y0 + 2, 0),
        a.lin([(0, mix(top, near, 0.7)), (0.55, mix(top, near, 0.25)), (0.85, top), (1, low)], 0, 0, 0, 1),
    )
    if hour == 'night':
        stars(a, x0, y0, x1, SEA_LINE - 400, 500, 3)
        stars(a, -600, SEA_LINE - 420, 2600, SEA_LINE - 60, 130, 1.5)
    x, y = (1380 if hour == 'night' else -1180), SEA_LINE - (50 if hour == 'sunset' else 250)
    a.glow(x, y, 330, sun, 0.9)
    a.fill(el(x, y, 62), '#FFFBE2')
    for i, x in enumerate(range(x0 + 200, x1, 1220)):
        cloud(a, x, SEA_LINE - (40, 90, 150)[i % 3] * a.dice.uniform(0.8, 1.3), (1.1, 1, 1.4)[i % 3], clouds)
    for x in range(x0 + 420, x1, 1630):
        a.fill(f'M{x} {SEA_LINE + 2}q90 -120 200 -50q110 -70 260 50Z', a.face('#5A5FB0' if hour == 'night' else '#8FD2B0'))
    a.fill(B(0, y1, x1 - x0, y1 - SEA_LINE, 0), a.lin([(0, far), (0.12, mix(far, near, 0.55)), (1, near)], 0, 0, 0, 1))
    for count, k, start, end in ((260, 0.5, 20, 300), (330, 1, 300, 1500), (170, 1.8, 1500, y1 - SEA_LINE)):
        a.stroke(
            ''.join(
                f'M{a.dice.randint(x0, x1)} {SEA_LINE + a.dice.randint(start, end)}'
                + f'q{22 * k} {14 * k} {44 * k} 0' * a.dice.randint(2, 3)
                for _ in range(count)
            ),
            '#FFFFFF',
            5 * k,
            0.2 if hour == 'night' else 0.42,
        )
    x, y = origin('D')
    island(a, x - 200, y + 214, hour)


def funnel(a, x, y):
    with a.at(x, y, 2.6):
        a.puffy('M-100 4L-78 -190Q14 -214 106 -190L108 4Z', 'tomato', paint=a.side('tomato'))
        a.puffy('M-93 -72L-86 -124Q12 -108 108 -124V-72Q8 -54 -93 -72Z', IVORY, paint=a.side(IVORY))
        a.puffy(
            'M-46 -190V-250C-120 -260 -96 -350 -36 -330C-16 -384 50 -384 66 -330C126 -350 148 -260 74 -250V-190Q14 -176 -46 -190Z', WHITE
        )
        a.stroke('M-16 -250v36M14 -254v42M44 -250v36', '#CFC4E2', 7)


def entrance(a, x, y):
    with a.at(x, y, 2):
        for d in (-1, 1):
            a.puffy(B(d * 64, 0, 124, 330, 10), TEAK)
            a.orb(d * 64, -210, 40, GOLD)
            a.orb(d * 64, -210, 29, LIT)
        canopy(a, style('harbour', 2), 0, -330, 330, 70)


def ship(a, rooms, shut=False):
    """rooms: place -> whether it is an open deck. Behind the rooms, or with shut the cover in front of them."""
    (bow, deck), stern = origin('D'), origin('G')[0] + HALF + 60
    deck += HEIGHT
    bow -= HALF
    harbour = style('harbour')
    paint = a.lin([(0, '#EBD5BC'), (0.1, '#FFFBF0'), (1, '#FBEEDA')], 0, 0, 0, 1)
    sheer = f'M{bow - 700} {deck - 200}Q{bow - 380} {deck + 30} {bow} {deck + 30}H{stern + 520}'
    shape = (
        sheer
        + f'Q{stern + 560} {deck + 1000} {stern + 60} {WATERLINE + 60}H{bow + 1150}Q{bow - 120} {deck + 1100} {bow - 700} {deck - 200}Z'
    )
    a.glow((bow + stern) / 2 + 500, WATERLINE + 110, 4200, '#1C437F', 0.6, 330)
    roofed = [origin(p) for p in 'ABC' if rooms.get(p) is False]
    funnel(a, *chimney(rooms))
    for x, y, h, _ in masts(rooms):
        a.rod(f'M{x} {y}v{-h}', WHITE, 30)
        a.orb(x, y - h, 36, GOLD)
    a.rod(
        f'M{stern} {deck - 190}H{stern + 440}M{stern} {deck - 90}H{stern + 440}M{stern + 150} {deck}v-190M{stern + 300} {deck}v-190',
        WHITE,
        22,
    )
    lifebuoy(a, harbour, stern + 225, deck - 110, 74)
    for place, is_open in rooms.items():
        x, y = origin(place)
        if PLACES[place][1] and not is_open:
            a.fill(B(x, y + HEIGHT + 20, PITCH + 30, STOREY, 0), paint)
    a.fill(shape, a.lin([(0, '#FFFDF8'), (0.6, '#FBF0DE'), (1, '#E8CFB0')], 0, 0, 0, 1))
    with a.inside(shape):
        a.fill(B(0, WATERLINE + 80, 12000, 240, 0), a.lin([(0, '#F0523D'), (1, '#B92C3A')], 0, 0, 0, 1))
        a.rod(f'M-6000 {WATERLINE - 170}H6000', 'honey', 50)
        a.line(tidy(shape), '#B88A9A', 130, 0.3, 40)
    motif(a, harbour, bow + 380, deck + 420, 170)
    for x in (bow + 900, bow + 1380, stern + 230):
        a.orb(x, deck + 480, 120, GOLD)
        a.sunk(el(x, deck + 480, 88), 'sea', 14)
        a.shine(x - 30, deck + 446, 36, 20)
    for place, is_open in rooms.items():
        x, y = origin(place)
        if shut and not is_open:
            for dx in (-560, 0, 560):
                window = B(x + dx, y + 700, 400, 420, 90) if PLACES[place][1] else el(x + dx, y + 480, 104)
                if place == 'F' and not dx:
                    entrance(a, x, y + HEIGHT)
                    continue
                a.fill(window, a.face('sea'))
                a.glint(window)
                a.rod(window, GOLD, 36)
            if place in 'BEF':
                lifebuoy(a, harbour, x + PITCH / 2, y + 500, 110)
        elif not is_open:
            a.rod(B(x, y + HEIGHT + 8, 2 * HALF + 16, HEIGHT + 16, 10), TEAK, 24)
        if shut and is_open:
            with a.at(x, y):
                floor(a, harbour, SimpleNamespace(number=0, ground='wood', dark=False, open=True))
                railing(a, harbour, None)
    a.rod(sheer, 'sea', 64)
    a.rod(f'M{origin("E")[0] - HALF - 50} {deck - STOREY + 30}H{stern + 20}', 'sea', 64)
    if roofed:
        a.rod(f'M{roofed[0][0] - HALF - 70} {roofed[0][1] - 56}H{stern + 30}', 'tomato', 76)


def masts(rooms):
    """Foot, height and the colour of the flag."""
    (bow, deck), stern = origin('D'), origin('G')[0] + HALF + 60
    roofed = [origin(p) for p in 'ABC' if rooms.get(p) is False]
    return [(bow - HALF - 480, deck + HEIGHT - 60, 620, 'honey'), (stern + 440, deck + HEIGHT, 760, 'tomato')] + [
        (x - 300, y - 70, 640, 'sea') for x, y in roofed[:1]
    ]


def chimney(rooms):
    roofed = [origin(p) for p in 'ABC' if rooms.get(p) is False]
    return (roofed[-1][0], roofed[-1][1] - 70) if roofed else (origin('G')[0] + 200, origin('G')[1] - 70)


def flag(a, colour, phase):
    """One picture of its waving; it hangs on the mast at (0, 0)."""

    def edge(y, steps):
        return [(x, y + math.sin(x / 54 - phase * 2 * math.pi) * min(x, 150) * 0.17) for x in steps]

    notch = edge(90, [290])
    a.puffy(path(edge(0, range(0, 341, 10)) + notch + edge(180, range(340, -1, -10))), colour)


def wash(a):
    """The water along the hull, from the bow's end at (0, 0)."""
    waves = 'M0 10' + 'q104 -90 208 0q104 70 208 0' * 17
    a.fill(
        waves + 'q-100 240 -500 240H500q-400 0 -500 -240Z',
        a.lin([(0, '#8FE4F0', 0.95), (0.4, '#4FB2E2', 0.7), (1, '#2F9FDC', 0)], 0, 0, 0, 1),
    )
    a.stroke(waves, '#FFFFFF', 26, 0.9)


def ripple(a):
    a.stroke('M-90 0' + 'q30 20 60 0' * 3, '#FFFFFF', 8, 0.7)


def painted(rooms):
    """Boxes that hold all paint of the ship."""
    x, y = chimney(rooms)
    decks = [(x - HALF - 130, y - 120 + 500 * rooms[place], x + HALF + 130, y + STOREY) for place in rooms for x, y in [origin(place)]]
    return [
        (-4400, -90, 4900, 2100),
        (x - 340, y - 1000, x + 420, y + 40),
        (-1800, -900, 3900, 0),
        *decks,
        *((x - 50, y - h - 50, x + 50, y) for x, y, h, _ in masts(rooms)),
    ]


def solid(rooms):
    """Boxes in which the ship hides the sea."""
    (left, top), (right, _) = origin('E'), origin('G')
    roofed = [origin(p) for p in 'ABC' if rooms.get(p) is False]
    return [(left - HALF, top, right + HALF, WATERLINE), *((x - HALF, y, right + HALF, WATERLINE) for x, y in roofed[:1])]


def closed_cabin(a):
    a.fill(B(0, HEIGHT, 2 * HALF, HEIGHT, 0), a.lin([(0, '#E6D4BE'), (1, '#F6E8D4')], 0, 0, 0, 1))
    a.stroke(''.join(f'M{-HALF} {y}H{HALF}' for y in range(125, HEIGHT, 125)), '#C9B090', 4, 0.6)
    for x in (-520, 520):
        a.orb(x, 440, 150, GOLD)
        a.sunk(el(x, 440, 116), 'iron', 16)
        a.glint(el(x, 440, 116))
    a.puffy(B(0, 980, 400, 720, (150, 150, 20, 20)), TEAK, a.pattern('pins', deep(TEAK), 0.6, 2.2))
    lifebuoy(a, style('harbour'), 0, 500, 120)
    a.orb(140, 720, 24, GOLD)


def tap_water(a):
    a.stroke('M0 0V36', '#A8EEFA', 10, 0.85)
    a.stroke('M-1 0V36', '#FFFFFF', 3, 0.9, '9 6')
    a.fill(el(0, 37, 17, 5), '#FFFFFF', 0.85)


def drop(a):
    a.fill(el(0, 0, 12), '#C9F4FF', 0.85)
    a.stroke(el(0, 0, 12), '#FFFFFF', 2.5, 0.95)
    a.fill(el(-4, -4, 3.5), '#FFFFFF')


def ring_track(a):
    a.stroke(el(0, 0, 72), '#3A1C66', 42, 0.55)
    a.stroke(el(0, 0, 72), '#FFFFFF', 32, 0.9)


def ring(a):
    a.stroke(el(0, 0, 72), a.lin([(0, light('leaf')), (1, base('leaf'))], 0, 0, 0, 1), 24)


def roller(a):
    """The sign of the tasks."""
    with a.at(0, 0, turn=-22):
        a.rod('M62 -52H82V-6H0V22', '#B9C2D6', 13)
        a.puffy(B(0, 92, 32, 80, 15), 'honey')
        a.puffy(B(-6, -22, 144, 62, 24), 'tomato')
        a.puffy('M-52 -30v22a11 11 0 0 0 22 0v-22Z', 'tomato')
        a.shine(-34, -68, 26, 7)
