"""What a room is before it is furnished: view, walls, floor, railing, daylight. Drawn in the room's own frame."""

import colorsys
import random
from contextlib import contextmanager

from clay.outlines import el, poly
from clay.ramps import SHADE
from core import BACK, HALF, HEIGHT, HORIZON, SKIRTING, B, arch, base, deep, hexed, light, mix, pale, path, polar, rgb, spread, star, tidy
from styles import BLUSH, CANE, CORAL, CURVED, GLASS, INK, LILAC, PINE, SQUARE, TEAK, WHITE, WOVEN, boat, leaf, motif, pole, style

ROOM = (-HALF, 0, HALF, HEIGHT)
FLOOR = path([(-BACK, SKIRTING), (BACK, SKIRTING), (HALF, HEIGHT), (-HALF, HEIGHT)])
WALLS = path([(-HALF, 0), (HALF, 0), (HALF, HEIGHT), (BACK, SKIRTING + 1), (-BACK, SKIRTING + 1), (-HALF, HEIGHT)])
# Upper sky, lower sky, far sea, near sea, clouds, sunlight.
HOURS = dict(
    day=('#5BBDF0', '#E4F8F6', '#7FDDEA', '#2F9FDC', '#FFFFFF', '#FFF7CF'),
    sunset=('#F59BC4', '#FFE49A', '#8FE0E2', '#2F9BD8', '#FFF3E6', '#FFE2A6'),
    night=('#27256E', '#A672C4', '#6A6CC8', '#263A8C', '#8F7FD0', '#D9D2FF'),
    below=('#5FDCEB', '#2E9FDA', '#2E9FDA', '#2272BE', '#BFF3FA', '#C8FAFF'),
)


def on_floor(u, v):
    """u from -1 (left) to 1, v from 0 (back wall) to 1."""
    k = 1 / (HALF / BACK + v * (1 - HALF / BACK))
    return u * HALF * k, HORIZON + (HEIGHT - HORIZON) * k


def pane(window, grow=0):
    kind, x, w = window
    w += 2 * grow
    if kind == 'round':
        return el(x, 262, w / 2)
    return arch(x, 410 + grow, w, 320 + 2 * grow, 10) if kind == 'arch' else B(x, 400 + grow, w, 285 + 2 * grow, 46 + grow)


def cloud(a, x, y, k, colour):
    a.stamp(
        ('cloud', colour),
        lambda: a.fill(
            'M-70 0a22 22 0 0 1 4 -43a32 32 0 0 1 56 -20a28 28 0 0 1 50 16a24 24 0 0 1 26 47Z',
            a.lin([(0.3, colour), (1, mix(colour, '#A9C4EE', 0.4))], 0, 0, 0, 1),
        ),
        x,
        y,
        k,
    )


def stars(a, x0, y0, x1, y1, count, k=1):
    spots = [(a.dice.randint(x0, x1), a.dice.randint(y0, y1), a.dice.uniform(1.2, 2.6) * k) for _ in range(count)]
    a.stroke(''.join(f'M{x} {y}h.1' for x, y, _ in spots[count // 4 :]), '#FFF6D8', 3 * k, 0.8)
    for x, y, r in spots[: count // 4]:
        a.stamp('star', lambda: a.fill(star(0, 0, 40, 4, 0.3), '#FFF3B8'), x, y, r / 10)


def fish(a, x, y, k, c, flip=False):
    def draw():
        a.fill('M-16 0L-42 -17Q-35 0 -42 17ZM-6 -14Q2 -30 14 -14Z', a.face(deep(c)))
        a.orb(0, 0, 27, c, 18)
        a.stroke('M-8 -14q5 14 0 28M4 -15q5 15 0 30', '#fff', 4, 0.85)
        a.orb(16, -4, 3.6, INK)

    a.stamp(('fish', c), draw, x, y, k, flip=flip)


def reef(a, x, y, w, h):
    for i, q in enumerate(spread(max(3, int(w / 55)), x - w / 2 + 24, x + w / 2 - 24)):
        tall = h * (0.3 + i * 7 % 5 * 0.06)
        if i % 2:
            a.rod(
                f'M{q} {y}v{-tall * 0.7}M{q} {y - tall * 0.2}q-20 -4 -20 {-tall * 0.35}M{q} {y - tall * 0.3}q20 -4 18 {-tall * 0.3}',
                (CORAL, BLUSH, LILAC)[i % 3],
                10,
            )
        else:
            a.rod(
                f'M{q} {y}q-14 {-tall * 0.25} 0 {-tall * 0.5}t0 {-tall * 0.5}M{q + 13} {y}q14 {-tall * 0.2} 0 {-tall * 0.4}t2 {-tall * 0.3}',
                '#4CCB8A',
                8,
            )
    a.fill(f'M{x - w / 2} {y + 30}V{y - 16}q{w / 4} -18 {w / 2} -2t{w / 2} -4V{y + 30}Z', a.face('#FBE3AE'))
    for i in range(max(3, int(w / 70))):
        px, py = x + w * ((i * 0.382 + 0.16) % 1 - 0.5) * 0.8, y - h * (0.4 + i * 0.27 % 0.45)
        fish(a, px, py, 0.6 + i % 3 * 0.16, ('#FF9438', '#FFD83F', '#FF7FA6')[i % 3], i % 2 == 1)
        a.stroke(el(px + 30, py - 26, 4) + el(px + 36, py - 42, 2.6), '#fff', 1.6, 0.7)


def view(a, hour, windows):
    top, low, far, near, clouds, sun = HOURS[hour]
    a.fill(B(0, 300, 2 * BACK, 230, 0), a.lin([(0, top), (1, low)], 0, 0, 0, 1))
    a.fill(B(0, 430, 2 * BACK, 131, 0), a.lin([(0, far), (1, near)], 0, 0, 0, 1))
    if hour == 'night':
        stars(a, -BACK, 90, BACK, 270, 150)
    for i, (kind, x, w) in enumerate(windows):
        if hour == 'below':
            reef(a, x, 385, w, 250)
            continue
        if i == 0:
            y = 272 if hour == 'sunset' else 205
            a.glow(x - w * 0.15, y, 110, sun, 0.9)
            a.fill(el(x - w * 0.15, y, 25), '#FFFBE2')
            a.glow(x - w * 0.15, 335, 46, sun, 0.7, 34)
        cloud(a, x + w * 0.22, 222 - i % 2 * 22, 0.55, clouds)
        if w > 300:
            cloud(a, x - w * 0.34, 190, 0.7, clouds)
        a.stroke(''.join(f'M{x + w * ((j * 0.382) % 1 - 0.55)} {314 + j * 10}h{18 + j * 4}' for j in range(9)), '#fff', 3, 0.45)
        if i % 2 or w > 400:
            a.fill(
                f'M{x - w * 0.45} 302q{w * 0.12} -52 {w * 0.26} -22q{w * 0.12} -22 {w * 0.26} 22Z',
                a.face('#5A5FB0' if hour == 'night' else '#7CCB9A'),
            )
            a.stroke(f'M{x - w * 0.46} 302h{w * 0.54}', '#FBE8C8', 4, 0.8)
        if i % 2 == 0:
            boat(a, style('harbour', 2), x + w * 0.2, 326, 0.55)


def each_wall(a, key, draw, tone):
    """Draws a wall 1408 wide once, and shows it at the back and, foreshortened and shaded, at both sides."""
    a.stamp(key, draw, 0, 0)
    for d in (-1, 1):
        side = path([(d * BACK, 0), (d * HALF, 0), (d * HALF, HEIGHT), (d * BACK, SKIRTING)])
        with a.inside(side):
            with on_side(a, d):
                a.stamp(key, draw, BACK, 0)
            a.fill(side, a.lin([(0, tone, 0.5 if d < 0 else 0.36), (1, tone, 0.28 if d < 0 else 0.14)], d < 0, 0, d > 0, 0))


@contextmanager
def on_side(a, d):
    a.group(f'matrix({d * 0.352} .8 0 1 {d * BACK} 0)')
    yield
    a.end()


def richer(colour):
    """The shade of a pastel wall: more colour rather than more grey."""
    h, s, v = colorsys.rgb_to_hsv(*rgb(colour))
    return hexed(colorsys.hsv_to_rgb((h - 0.035 if h < 0.2 else h + 0.015) % 1, min(1, s + 0.3), v * 0.86))


def corners(a, tone):
    a.fill(B(0, 150, 2 * HALF, 150, 0), a.fade(tone, 0.6, 0))
    a.fill(B(0, SKIRTING, 2 * BACK, SKIRTING, 0), a.lin([(0, tone, 0.36), (0.1, tone, 0), (0.9, tone, 0), (1, tone, 0.3)], 0, 0, 1, 0))


@contextmanager
def around_windows(a, room):
    holes = tidy(WALLS + ''.join(pane(w) for w in room.windows))
    a.add('<g clip-path="%s">' % a.kept('holes', f'<clipPath id="@"><path clip-rule="evenodd" d="{holes}"/></clipPath>'))
    yield
    a.end()


def frames(a, s, room):
    c = s.pick(s.metal if room.windows and room.windows[0][0] == 'round' else s.body, s.wood, s.wood)
    for window in room.windows:
        kind, x, w = window
        with a.inside(pane(window)):
            a.line(tidy(pane(window)), SHADE, 34, 0.16)
        a.glint(pane(window))
        if kind == 'arch':
            a.rod(f'M{x} 94V408M{x - w / 2} {90 + w / 2}h{w}', c, 9)
        if kind == 'wide' and w > 300:
            a.rod(''.join(f'M{q} 118V398' for q in spread(int(w / 230) + 2, x - w / 2, x + w / 2)[1:-1]), c, 11)
        with a.at(3, 7):
            a.stroke(pane(window, 9), SHADE, 28, 0.15)
        a.rod(pane(window, 8), c, 26 if kind == 'round' else 21)
        if s.form == CURVED:
            a.stroke(pane(window, 8), base(s.metal), 7, dash='0 15')
        if s.form == WOVEN:
            a.stroke(pane(window, 8), deep(c), 21, 0.5)
            a.body[-1] = a.body[-1].replace('stroke-linecap="round"', 'stroke-dasharray="4 44"')
        if kind == 'round' and s.form == SQUARE:
            for t in range(0, 360, 36):
                a.orb(*polar(x, 262, w / 2 + 8, t), 5, deep(c))
        if kind != 'round':
            a.puffy(B(x, 432 if kind == 'arch' else 424, w + 56, 20, 8), c)
    for d in (-1, 1):
        k, c = 0.72 if room.place is None else 1, s.pick(s.wood, pale(s.main, 0.45), s.wood)

        def leaf_of_door(u0, u1, low, high):
            return poly(
                [
                    (d * (BACK + (HALF - BACK) * u), SKIRTING + 2 + 400 * u - h * k * (1 + 0.62 * u))
                    for u, h in ((0.58 + u0 * k, low), (0.58 + u0 * k, high), (0.58 + u1 * k, high), (0.58 + u1 * k, low))
                ],
                7,
            )

        a.fill(leaf_of_door(-0.32, 0.3, 0, 324), deep(s.body))
        a.fill(leaf_of_door(-0.29, 0.3, 0, 320), base(s.body))
        a.fill(leaf_of_door(-0.22, 0.23, 0, 302), a.face(c))
        for u in (-0.16, 0.03):
            a.fill(leaf_of_door(u, u + 0.14, 22, 120), deep(c), 0.45)
            for h in (164, 226):
                a.fill(leaf_of_door(u, u + 0.14, h, h + 54), a.face(GLASS))
        a.orb(d * (BACK + (HALF - BACK) * (0.58 + 0.17 * k)), 834 - 130 * k, 8 * k, s.metal)


def wall(a, s, room):
    colour = mix(deep(s.main), '#33286E', 0.55) if room.dark else s.wall
    ink, tone = '#FFFFFF', mix(deep(deep(colour)), colour, 0.1) if room.dark else richer(colour)

    def draw():
        whole = B(0, SKIRTING, 2 * BACK + 4, 1040, 0)
        a.fill(whole, colour)
        if room.dark:
            a.fill(whole, a.pattern(s.pick('stars', 'scales', 'leaves'), '#FFE9A0', s.pick(0.6, 0.2, 0.13), 1.3))
        elif s.paper in ('motif', 'fronds'):

            def row():
                for i in range(12):
                    if s.paper == 'motif':
                        motif(a, s, -BACK + i * 128, 0, 17, pale(s.main, 0.3))
                        a.fill(el(-BACK + 64 + i * 128, 0, 5), ink)
                    else:
                        [leaf(a, -BACK + i * 128, 34, 58 - abs(t) * 0.25, t + (14 if i % 2 else -14), '#3DBE7A') for t in (-48, 48, 0)]

            for j in range(-4, 6):
                with a.at(opacity=0.45):
                    a.stamp('row', row, j % 2 * -64, 20 + j * 88)
        else:
            a.fill(
                whole,
                a.pattern(
                    s.paper,
                    mix(colour, '#2FA36B', 0.5) if s.paper == 'leaves' else ink,
                    dict(stripes=0.55, diamonds=0.35, leaves=0.5, bands=0.5, check=0.45, zigzag=0.5).get(s.paper, 0.7),
                    2 if s.paper == 'stripes' else 1.5,
                ),
            )
        lower = B(0, SKIRTING, 2 * BACK + 4, 170, 0)
        if room.ground == 'tile':
            a.fill(lower, a.lin([(0, pale(s.main, 0.45)), (1, pale(s.main, 0.2))], 0, 0, 0, 1))
            a.fill(lower, a.pattern(s.pick('bricks', 'scales', 'diamonds'), ink, s.pick(0.85, 0.85, 0.5)))
        elif s.form == WOVEN:
            stalk = '#7CC47A' if s.way % 2 == 0 else mix(base(s.main), '#FFFFFF', 0.25)
            a.fill(lower, deep(stalk) if s.name == 'island' else pale(s.main, 0.3))

            def poles():
                for i in range(4):
                    pole(
                        a,
                        s,
                        11 + i * 22,
                        30 + i * 17 % 30,
                        200 + i * 17 % 30,
                        21 if s.name == 'island' else 14,
                        stalk if s.name == 'island' else WHITE,
                    )

            with a.inside(lower):
                for x in range(-BACK, BACK, 88):
                    a.stamp('poles', poles, x, SKIRTING)
        else:
            c = s.wood if s.form == SQUARE and (s.way in (3, 5) or room.dark) else PINE if s.name == 'christmas' else s.body
            a.fill(
                lower, a.lin([(0, light(c)), (1, base(c))] if c is s.body else [(0, base(c)), (1, mix(base(c), deep(c), 0.4))], 0, 0, 0, 1)
            )

            def panel():
                a.sunk(
                    B(0, 0, 138, 96, s.pick(8, 30, 0)),
                    (light(c), base(c), base(c)) if s.form == SQUARE else (pale(s.main, 0.8), pale(s.main, 0.7), pale(s.main, 0.6)),
                    4,
                )
                if s.form == CURVED:
                    a.stroke(B(0, 0, 138, 96, 30), base(s.metal), 3.5)

            for x in range(-BACK + 88, BACK, 176):
                a.stamp('panel', panel, x, 558)
        a.fill(B(0, 456, 2 * BACK + 4, 18, 0), a.fade(SHADE, 0.22, 0))
        for y, h, c in ((440, 18, s.pick(s.main, s.body, CANE)), (SKIRTING + 1, 26, s.pick(s.main, s.body, TEAK))):
            a.fill(B(0, y, 2 * BACK + 4, h, 0), a.lin([(0, light(c)), (0.35, base(c)), (1, mix(base(c), deep(c), 0.7))], 0, 0, 0, 1))

    with around_windows(a, room):
        each_wall(a, 'wall', draw, tone)
        a.glow(0, 250, 760, '#FFF8E0', 0.1 if room.dark else 0.25, 330)
        corners(a, tone)
    frames(a, s, room)


def old_wall(a, s, room):
    def draw():
        a.fill(B(0, SKIRTING, 2 * BACK + 4, 1040, 0), '#E2D8CB')
        a.fill(B(0, SKIRTING, 2 * BACK + 4, 165, 0), '#B9C0C0')
        a.stroke(''.join(f'M{x} -440V600' for x in range(-BACK, BACK, 176)) + f'M{-BACK} 435H{BACK}', '#9C9088', 3, 0.5)
        a.stroke(''.join(f'M{x + 13} -420V590' for x in range(-BACK, BACK, 176)), '#A79B92', 7, 0.6, '0 52')
        a.fill(B(0, SKIRTING + 1, 2 * BACK + 4, 22, 0), '#9D9290')

    dice = random.Random(room.number)
    with around_windows(a, room):
        each_wall(a, 'wall', draw, '#8C7C84')
        for i, x in enumerate(spread(7, -610, 610)):
            y, r = dice.randint(90, 520), dice.randint(26, 52)
            a.glow(x + 50, dice.randint(60, 500), 130, '#A58C68', 0.28, 90)
            if i % 2:
                flake = poly([polar(x, y, r * dice.uniform(0.7, 1.5), t, r * dice.uniform(0.5, 0.9)) for t in range(0, 360, 40)], 5)
                with a.at(2, 3):
                    a.fill(flake, '#FFFFFF', 0.6)
                a.fill(flake, '#C0A58C')
            else:
                a.stroke(f'M{x} {y}l14 22l-10 18l16 24m-6 -42l22 4', '#8F827C', 2.5, 0.7)
        corners(a, '#8C7C84')
        for d in (-1, 1):
            with a.at(d * BACK, 0, flip=d > 0):
                a.stroke(
                    'M0 0L150 40M0 0L110 110M0 0L40 160M120 32Q86 50 88 88Q50 90 32 128Q14 116 0 130M76 20Q54 32 55 55Q32 56 20 80Q9 74 0 82',
                    '#fff',
                    2,
                    0.75,
                )
    frames(a, s, room)


def boards(a, tones, joint, dice, count=22):
    runs = ['' for _ in tones]
    for i in range(count):
        u, v = -1 + 2 * i / count, -dice.random() * 0.5
        while v < 1:
            runs[dice.randrange(len(tones))] += path(
                [on_floor(u, max(0, v)), on_floor(u + 2 / count, max(0, v)), on_floor(u + 2 / count, v + 0.5), on_floor(u, v + 0.5)]
            )
            v += 0.5
    lay(a, runs, tones, joint)


def lay(a, runs, tones, joint, width=2.2):
    for d, c in zip(runs, tones):
        if d:
            a.flat(d, c, extra=f' stroke="{joint}" stroke-width="{width}" stroke-linejoin="round"')


def floor(a, s, room):
    dice = random.Random(room.number)
    runs = ['', '', '']

    def tile(tone, *points):
        runs[tone] += path([on_floor(*p) for p in points])

    def woods(c):
        return [c, mix(c, '#FFF3D6', 0.16), mix(c, '#A85A2A', 0.12)]

    a.mark(FLOOR)
    with a.inside(FLOOR):
        a.fill(FLOOR, '#EBC08C')
        if s.bare:
            boards(
                a,
                ['#BFAA94', '#C8B5A0', '#B39E8A'] if s.name == 'worn' else woods('#E8CFAA'),
                '#8E7868' if s.name == 'worn' else '#C9A880',
                dice,
                16,
            )
            for i in range(9 if s.name == 'worn' else 0):
                x, y = on_floor(dice.uniform(-0.85, 0.85), dice.uniform(0.1, 0.95))
                a.glow(x, y, 120, '#6E5A50', 0.25, 34)
                a.stroke(f'M{x + 60} {y}l40 -5m-26 14l44 -6', '#EFE4D6', 2, 0.6)
                if i < 2:
                    a.puffy(poly([(x - 50, y), (x + 44, y - 8), (x + 50, y + 16), (x - 46, y + 24)], 4), '#CDB08A')
                    a.stroke(f'M{x - 38} {y + 11}L{x + 38} {y + 5}', '#75655E', 5, 1, '0 75')
        elif room.ground != 'tile' and s.form == SQUARE:
            boards(
                a,
                woods('#C4844E' if room.dark or s.festive else ('#F0BE82', '#E8AE70', '#F4CE9C')[s.variant]),
                '#8A5230' if room.dark or s.festive else '#C58A52',
                dice,
            )
        elif room.ground != 'tile' and s.form == CURVED:
            for i in range(12):
                for j in range(-2, 14):
                    u, v, t = -1 + i / 6, j / 12, 1 / 8
                    p, q = (0, t) if i % 2 else (t, 0)
                    tile(
                        i % 2 if dice.random() < 0.8 else 2,
                        (u, v + p),
                        (u + 1 / 6, v + q),
                        (u + 1 / 6, v + q + 1 / 12),
                        (u, v + p + 1 / 12),
                    )
            lay(a, runs, woods('#C896A0' if room.dark else '#F5D6B4'), '#A8737F' if room.dark else '#D9AE88', 1.8)
        elif room.ground != 'tile':
            for i in range(10):
                for j in range(6):
                    for m in range(3):
                        u, v = -1 + i / 5, j / 6
                        if (i + j) % 2:
                            tile(m % 2, (u + m / 15, v), (u + (m + 1) / 15, v), (u + (m + 1) / 15, v + 1 / 6), (u + m / 15, v + 1 / 6))
                        else:
                            tile(2, (u, v + m / 18), (u + 0.2, v + m / 18), (u + 0.2, v + (m + 1) / 18), (u, v + (m + 1) / 18))
            lay(a, runs, woods('#BE7448' if s.name == 'island' else '#F8E6C0'), '#94502F' if s.name == 'island' else '#DDBC88', 1.8)
        else:
            for i in range(15):
                for j in range(9):
                    u, v, w, h = -1 + i / 7, j / 8, 1 / 14, 1 / 16
                    if s.form == CURVED:
                        tile(0, (u - w, v), (u, v - h), (u + w, v), (u, v + h))
                        tile(1, (u, v + h), (u + w, v), (u + 2 * w, v + h), (u + w, v + 2 * h))
                    else:
                        tile((i + j) % 2, (u, v), (u + 2 * w, v), (u + 2 * w, v + 2 * h), (u, v + 2 * h))
                    if s.form == WOVEN:
                        tile(2, (u - w / 2, v), (u, v - h / 2), (u + w / 2, v), (u, v + h / 2))
            lay(
                a,
                runs,
                s.pick(['#FFFAF0', pale(s.main, 0.62)], ['#FFFAF6', pale(s.main, 0.6)], ['#FFF3E2', '#FBE6D0', pale(s.main, 0.15)]),
                s.pick('#E5DCE0', '#F3D9A8', '#EBC5A4'),
            )
        a.glow(0, 820, 700, '#FFFBEA', 0.1 if room.dark else 0.24, 200)
        a.fill(B(0, SKIRTING + 90, 2 * HALF, 90, 0), a.fade('#7A2850', 0.12 if room.open else 0.24, 0))
        a.line(f'M{-BACK} {SKIRTING}L{-HALF} {HEIGHT}M{BACK} {SKIRTING}L{HALF} {HEIGHT}', '#7A2850', 50, 0.1 if room.open else 0.22, 18)


def railing(a, s, room):
    def run(x0, x1, count):
        step = (x1 - x0) / count

        def bay():
            if s.form == SQUARE:
                if not s.bare:
                    a.fill(B(step / 2, -22, step - 26, 96, 10), a.face(s.main))
                    a.fill(B(step / 2, -56, step - 26, 26, 0), '#FFFFFF', 0.92)
                else:
                    a.rod(f'M0 -50H{step}M0 -100Q{step / 2} -70 {step} -100', s.metal, 8)
            elif s.form == CURVED:
                for q in spread(6, 0, step)[1:-1]:
                    a.fill(f'M{q - 6} -146q8 30 -3 56q-14 40 3 62l-5 18h22l-5 -18q17 -22 3 -62q-11 -26 -3 -56Z', a.side(WHITE))
                a.fill(B(step / 2, 2, step + 1, 18, 0), a.face(WHITE))
            else:
                a.rod(f'M0 -24L{step} -136M0 -136L{step} -24M0 -20H{step}', CANE, 11)
                leaf(a, step / 2, -80, 38, -75)
                leaf(a, step / 2, -80, 38, 75)
                motif(a, s, step / 2, -80, 19)

        for i in range(count):
            a.stamp(('bay', step), bay, x0 + i * step, SKIRTING + 4)
        a.rod(f'M{x0} {SKIRTING - 146}H{x1}', s.wood, 20)

    def post(x, y):
        def draw():
            pole(a, s, 0, 6, 176, 24, s.body)
            a.orb(0, -178, 15, s.metal if s.form != WOVEN else s.main)

        a.stamp('post', draw, x, y)

    run(-BACK, BACK, 8)
    for x in spread(9, -BACK, BACK):
        post(x, SKIRTING)
    for d in (-1, 1):
        with on_side(a, d):
            run(0, 480, 3)
        for u in (160, 320, 470):
            post(d * (BACK + u * 0.352), SKIRTING + u * 0.8)


def daylight(a, room):
    """Lies over floor and rugs, under the furniture."""
    sun = HOURS[room.hour][5]
    if room.hour == 'night' and room.place:
        a.fill(FLOOR, a.rad([(0, '#FFD98A', 0.2), (0.45, '#C078C0', 0.14), (1, '#3A2A9C', 0.56 if room.open else 0.3)], 0.5, 0.55, 0.62))
    for kind, x, w in room.windows:
        near, far = x * 1.03 + 40, x * 1.16 + 150
        patch = (
            el((near + far) / 2, 770, w * 0.62, 62)
            if kind == 'round'
            else ''.join(
                poly([(near + w * p, 680), (near + w * q, 680), (far + w * q * 1.12, 880), (far + w * p * 1.12, 880)], 14)
                for p, q in ((-0.5, -0.03), (0.03, 0.5))
            )
        )
        with a.inside(FLOOR):
            a.fill(patch, sun, 0.18 if room.hour == 'night' else 0.46, 5)
        a.fill(
            path([(x - w / 2, 280), (x + w / 2, 250), (far + w * 0.55, 830), (far - w * 0.55, 830)]),
            a.lin([(0, sun, 0), (0.25, sun, 0.12 if room.hour == 'night' else 0.3), (1, sun, 0)], 0, 0, 0, 1),
            1,
            9,
        )
