"""The ship around the rooms, in the units of a scene: 100 to one scene unit, y down."""

import math
import re
from contextlib import contextmanager
from types import SimpleNamespace

from clay.outlines import blob, el
from core import BACK, HALF, HEIGHT, B, base, deep, frame, hexed, light, mix, path, polar, rgb, tidy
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


# How much of each colour is left, and what the sky adds
SKYLIGHT = dict(sunset=((1, 0.93, 0.86), (0, 0, 0.05)), night=((0.4, 0.4, 0.45), (0.04, 0.07, 0.35)))


@contextmanager
def skylight(a, hour):
    """All that is drawn within stands in the light of the hour."""
    starts, shared = (len(a.defs), len(a.body)), (a.shared, a.made)
    a.shared, a.made = {}, {}  # no paint of another light
    yield
    a.shared, a.made = shared
    if hour not in SKYLIGHT:
        return

    def lit(m):
        colour = m[0] if len(m[0]) == 7 else '#' + ''.join(2 * c for c in m[0][1:])
        return hexed([part * left + added for part, left, added in zip(rgb(colour), *SKYLIGHT[hour])])

    for lines, start in zip((a.defs, a.body), starts):
        lines[start:] = [re.sub(r'(?<==")#(?:[0-9A-Fa-f]{6}|[0-9A-Fa-f]{3})(?=")', lit, line) for line in lines[start:]]
    if hour == 'night':
        # The edges that catch the light are made by a filter.
        a.defs[starts[0] :] = [
            line.replace('.66 0 0 .42 0 0 .66 0 .4 0 0 0 .66 .36', '.9 0 0 .1 0 0 .9 0 .12 0 0 0 .9 .16') for line in a.defs[starts[0] :]
        ]


def island(a, x, y):
    """The shore behind the foredeck."""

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


def shore_lights(a, x, y):
    a.glow(x - 330, y - 156, 120, opacity=1)
    for dx, dy in ((322, -16), (356, -16), (490, -12), (514, -12)):
        a.glow(x + dx, y + dy, 24, '#FFE27A', 1)


def mirrored(a, rooms, hour):
    """What the ship lays on the water. In the ship's own picture, which is cut into squares that overlap, it would show their seams."""
    a.glow((origin('D')[0] - HALF + origin('G')[0] + HALF + 60) / 2 + 500, WATERLINE + 110, 4200, '#1C437F', 0.6, 330)
    if hour == 'night':
        for _, x, _, r in openings(rooms, shut=False):
            gleam(a, x, 50 + r * 0.75)


def gleams(a, rooms):
    """The light of the closed ship's windows on the water: it goes with them when the rooms open."""
    lasting = list(openings(rooms, shut=False))
    for pane in openings(rooms, shut=True):
        if pane not in lasting:
            gleam(a, pane[1], 50 + pane[3] * 0.75)


def backdrop(a, rooms, hour):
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
    with skylight(a, hour):
        island(a, x - 200, y + 214)
    if hour == 'night':
        shore_lights(a, x - 200, y + 214)
    mirrored(a, rooms, hour)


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


PANES = dict(sunset=[(0, '#FFF2BE'), (0.45, '#FFC98A'), (1, '#F28FA6')], night=[(0, '#FFF6C8'), (0.5, '#FFD878'), (1, '#FFA948')])


def openings(rooms, shut):
    """The panes in the hull, and with shut those in front of the rooms: outline, middle and half the height."""
    (bow, deck), stern = origin('D'), origin('G')[0] + HALF + 60
    for x in (bow - HALF + 900, bow - HALF + 1380, stern + 230):
        yield el(x, deck + HEIGHT + 480, 88), x, deck + HEIGHT + 480, 88
    for place, is_open in rooms.items():
        x, y = origin(place)
        for dx in (-560, 0, 560) if shut and not is_open else ():
            if PLACES[place][1] and (place, dx) != ('F', 0):
                yield B(x + dx, y + 700, 400, 420, 90), x + dx, y + 490, 210
            elif not PLACES[place][1]:
                yield el(x + dx, y + 480, 104), x + dx, y + 480, 104


def gleam(a, x, half):
    """A pane's light on the water: broken by the waves, and fainter the nearer it comes."""
    a.glow(x, WATERLINE + 190, half * 1.5, '#FFB65C', 0.4, 240)
    for i in range(9):
        reach = half * (1.1 - 0.07 * i) * a.dice.uniform(0.7, 1)
        y = WATERLINE + 70 + 40 * i
        a.stroke(f'M{x - reach + a.dice.uniform(-24, 24)} {y}q{reach / 2} 16 {reach} 0t{reach} 0', '#FFD08A', 17 - i, 0.85 - 0.085 * i)


def bulb(a, x, y):
    a.glow(x, y, 74, '#FFD070', 0.7)
    a.orb(x, y, 19, LIT)


def festoon(a, x0, x1, y):
    """Bulbs on a string under a roof's edge."""
    step = 480
    count = round((x1 - x0) / step)
    for i in range(count):
        left, right = x0 + (x1 - x0) * i / count, x0 + (x1 - x0) * (i + 1) / count
        a.stroke(f'M{left} {y}Q{(left + right) / 2} {y + 90} {right} {y}', '#3A2F78', 9, 0.8)
        for t in (0, 0.25, 0.5, 0.75):
            x, hang = left + (right - left) * t, y + 180 * t * (1 - t) + 16
            bulb(a, x, hang)
    bulb(a, x1, y + 16)


def lamplight(a, rooms, hour, shut):
    """Lit panes, and at night the lamps of the decks with their light on hull and water."""
    if hour not in PANES:
        return
    panes = list(openings(rooms, shut))
    if hour == 'night':
        for _, x, y, r in panes:
            a.glow(x, y, r * 2.3, '#FFA06E', 0.6)
    for outline, x, y, r in panes:
        a.fill(outline, a.lin(PANES[hour], 0, 0, 0.2, 1))
        if r > 200 and hour == 'night':
            with a.inside(outline):
                a.fill(B(x, y + r, 2 * r, 90, 0), '#D9774A', 0.5)
                for d in (-1, 1):
                    a.fill(
                        f'M{x + d * 210} {y - 220}H{x + d * 70}Q{x + d * 90} {y + 40} {x + d * 176} {y + 90}L{x + d * 170} {y + 220}H{x + d * 210}Z',
                        '#E8644E',
                        0.75,
                    )
                a.stroke(f'M{x} {y - 220}V{y - 120}', '#B0603C', 8)
                a.fill(f'M{x - 50} {y - 70}Q{x - 40} {y - 126} {x} {y - 126}Q{x + 40} {y - 126} {x + 50} {y - 70}Z', '#FFFBE2')
        a.glint(outline)
        a.rod(outline, GOLD, 36 if shut else 30)
    if hour != 'night':
        return
    for x, y, h, _ in masts(rooms):
        a.glow(x, y - h, 190, '#FFE9A0', 0.9)
        a.orb(x, y - h, 40, LIT)
    x, y = chimney(rooms)
    a.glow(x, y - 40, 420, '#FFB65C', 0.5, 260)
    x, y = origin('D')
    a.glow(x - HALF + 380, y + HEIGHT + 420, 330, '#FFC064', 0.5)
    motif(a, style('harbour'), x - HALF + 380, y + HEIGHT + 420, 170)
    if not shut:
        return
    festoon(a, origin('E')[0] - HALF, origin('G')[0] + HALF, origin('E')[1] + 60)
    for place, is_open in rooms.items():
        x, y = origin(place)
        if is_open:
            a.glow(x, y + HEIGHT - 190, HALF * 0.95, '#FFB070', 0.6, 240)
            for dx, dy in ((-BACK, 404), (BACK, 404), (-HALF + 11, 780), (HALF - 11, 780)):  # on the railing's corner posts
                a.glow(x + dx, y + dy, 200, '#FFD98A', 0.8)
                a.orb(x + dx, y + dy, 34, LIT)
        elif place == 'F':
            a.glow(x, y + HEIGHT - 260, 520, '#FFB070', 0.6)
            for d in (-1, 1):
                a.glow(x + d * 128, y + HEIGHT - 420, 170, '#FFF0B0', 0.9)
                a.orb(x + d * 128, y + HEIGHT - 420, 58, LIT)


def ship(a, rooms, hour, shut=False):
    """rooms: place -> whether it is an open deck. Behind the rooms, or with shut the cover in front of them."""
    with skylight(a, hour):
        daylit(a, rooms, shut)
    lamplight(a, rooms, hour, shut)


def daylit(a, rooms, shut):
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
    """Only the deck of the night has them."""
    with skylight(a, 'night'):
        shut_door(a)
    a.glow(0, 190, 420, '#FFB070', 0.7, 186)
    a.rod('M-44 130H44M0 130V160', GOLD, 14)
    a.orb(0, 190, 40, LIT)


def shut_door(a):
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
