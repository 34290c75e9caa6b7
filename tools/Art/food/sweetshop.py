"""What the kitchens of the sweet events have in common: fluffy sugar, icing with sprinkles, striped sweets, pastel enamel."""

import math

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import bbox, el, poly, rr
from clay.ramps import SHADE
from food.shapes import hsh, scatter

PINK = ('#FFE2EE', '#FF9EC4', '#DE5E98')
BLUE = ('#DDF4FF', '#86CDF6', '#4588D2')
LEMON = ('#FFFBD2', '#FFDF74', '#E2A232')
LILAC = ('#F2E4FF', '#C49AF0', '#8452C0')
MINTY = ('#DFFBEE', '#86DFC0', '#3C9E92')
WHITE = ('#FFFFFF', '#FBF4FC', '#CBBBDC')
ROSE = ('#FFC0D4', '#F5648F', '#B42E68')
CHOCO = ('#B97A58', '#7A4430', '#462218')
GOLD = ('#FFF2B0', '#F3C04A', '#B07A20')
SILVER = ('#FFFFFF', '#D8DFEC', '#8690AC')
SPRINKLES = (ROSE, BLUE, LEMON, MINTY, WHITE, LILAC)


def bumpy(points, high=5, step=17, uneven=0):
    """An outline with a soft bump every `step` units."""
    ring_ = points + points[:1]
    length = sum(math.dist(p, q) for p, q in zip(ring_, ring_[1:]))
    m = max(5, round(length / step))
    r = hsh(points[0], m)
    sizes = [1 + uneven * r.uniform(-0.5, 0.6) for _ in range(m)]
    ends = [length * sum(sizes[:i]) / sum(sizes) for i in range(m + 1)]
    side = 1 if sum(p[0] * q[1] - q[0] * p[1] for p, q in zip(ring_, ring_[1:])) > 0 else -1
    gone, bump, out = 0, 0, []
    for (x0, y0), (x1, y1) in zip(ring_, ring_[1:]):
        d = math.dist((x0, y0), (x1, y1)) or 1
        parts = max(1, round(d / 3))
        for i in range(parts):
            u = i / parts
            while bump < m - 1 and gone + d * u > ends[bump + 1]:
                bump += 1
            h = (
                high * sizes[bump] * math.sin(math.pi * (gone + d * u - ends[bump]) / (ends[bump + 1] - ends[bump])) ** 0.7
                if ends[bump] < gone + d * u < ends[bump + 1]
                else 0
            )
            out.append((x0 + (x1 - x0) * u + side * (y1 - y0) / d * h, y0 + (y1 - y0) * u - side * (x1 - x0) / d * h))
        gone += d
    return 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in out) + 'Z'


def oval(x, y, rx, ry=None, m=44):
    return [(x + rx * math.cos(t * 2 * math.pi / m), y + (ry or rx) * math.sin(t * 2 * math.pi / m)) for t in range(m)]


def heart_of(x, y, s, m=60):
    """The points of a heart, s wide, its middle at (x, y)."""
    return [
        (
            x + s / 32 * 16 * math.sin(t) ** 3,
            y - s / 32 * (13 * math.cos(t) - 5 * math.cos(2 * t) - 2 * math.cos(3 * t) - math.cos(4 * t) + 2.5),
        )
        for t in (i * 2 * math.pi / m for i in range(m))
    ]


def smooth(points):
    return 'M' + 'L'.join(f'{n(x)} {n(y)}' for x, y in points) + 'Z'


def star_of(x, y, r, turn=0, inner=0.5):
    return [
        (x + math.cos(t) * q, y + math.sin(t) * q)
        for i in range(10)
        for t, q in ((math.radians(turn - 90 + i * 36), r * (inner if i % 2 else 1)),)
    ]


def fluff(a, points, c, seed=1, high=8, step=27, soft=15):
    """Spun sugar: a cloud full of fine threads."""
    d = bumpy(points, high, step, 0.7)
    x0, y0, x1, y1 = bbox(d)
    L, B, D = ramp(c)
    r = hsh(seed)
    a.flat(d, SHADE, 0.2, 5, ' transform="translate(3 7)"')
    a.flat(d, L, 0.75, 2.4)

    def threads():
        for i in range(int((x1 - x0) * (y1 - y0) / 190)):
            x, y, w, t = r.uniform(x0, x1), r.uniform(y0, y1), r.uniform(14, 34), r.uniform(-40, 40)
            a.group(f'translate({n(x)} {n(y)}) rotate({n(t)})')
            a.line(
                f'M{n(-w / 2)} 0Q0 {n(r.uniform(-13, 3))} {n(w / 2)} 0',
                ('#FFFFFF', L, D)[i % 3],
                (2.4, 3, 2.2)[i % 3],
                (0.55, 0.7, 0.2)[i % 3],
                0.7,
            )
            a.end()

    return a.clay(d, c, soft=soft, shade=0.62, light=0.85, rim=0.2, inside=threads)


def sprinkle(a, x, y, rx, ry, count, seed=1, size=4.6, length=11, hole=0):
    """Coloured sugar sticks."""
    r = hsh(seed, 'sprinkles')
    for i, (u, v) in enumerate(scatter(x, y, rx, ry, count, seed)):
        if hole and ((u - x) / rx) ** 2 + ((v - y) / ry) ** 2 < hole**2:
            continue
        c = SPRINKLES[i % 6]
        t = r.uniform(0, math.pi)
        dx, dy = math.cos(t) * length / 2, math.sin(t) * length * 0.36
        a.line(f'M{n(u - dx + 0.8)} {n(v - dy + 2)}L{n(u + dx + 0.8)} {n(v + dy + 2)}', SHADE, size, 0.3)
        a.line(f'M{n(u - dx)} {n(v - dy)}L{n(u + dx)} {n(v + dy)}', c[1], size)
        a.line(f'M{n(u - dx * 0.6)} {n(v - dy * 0.6 - 1)}L{n(u + dx * 0.5)} {n(v + dy * 0.5 - 1)}', c[0], size * 0.36, 0.95)


def sugar_star(a, x, y, r, c, turn=0):
    d = poly(star_of(x, y, r, turn, 0.54), r * 0.3)
    a.cast(d, 1, 3, 2, 0.32)
    a.vol(d, c, edge=r * 0.22)


def striped(a, d, colours, turn=-35, width=9, soft=7, **how):
    """A sweet with slanting stripes."""
    x0, y0, x1, y1 = bbox(d)
    x, y, r = (x0 + x1) / 2, (y0 + y1) / 2, math.hypot(x1 - x0, y1 - y0) / 2 + width

    def stripes():
        a.group(f'translate({n(x)} {n(y)}) rotate({turn})')
        [a.flat(rr(u, -r, width, 2 * r, 0), ramp(colours[1])[1], 0.95) for u in range(int(-r), int(r), width * 2)]
        a.end()

    a.cast(d, 1.5, 4, 3, 0.3)
    return a.clay(d, colours[0], soft=soft, inside=stripes, **how)


def spiral(a, x, y, r, colours, turns=2.4):
    """The face of a lollipop."""
    a.cast(el(x, y, r), 2, 5, 4, 0.32)
    d = 'M' + 'L'.join(
        f'{n(x + math.cos(t) * q)} {n(y + math.sin(t) * q)}'
        for i in range(71)
        for t, q in ((i / 70 * turns * 2 * math.pi, r * 0.98 * i / 70),)
    )
    a.clay(el(x, y, r), colours[0], soft=r * 0.24, inside=lambda: a.line(d, ramp(colours[1])[1], r * 0.2, 0.96))
    a.gloss(x - r * 0.36, y - r * 0.5, r * 0.34, r * 0.14, -34, 0.85)


def enamel(a, d, c, edge=10, **how):
    a.cast(d, 2, 5, 4.6, 0.25)
    return a.vol(d, c, edge=edge, **how)


def drip(a, x, w, y, deep, c, seed=1, edge=6):
    """Icing that runs down from a straight edge."""
    r = hsh(seed, 'drip')
    m = max(3, round(w / 34))
    s = w / m
    p = f'M{n(x)} {n(y)}H{n(x + w)}'
    for i in range(m):
        q = x + w - i * s
        h = deep * r.uniform(0.45, 1)
        p += f'V{n(y + deep * 0.3)}C{n(q)} {n(y + h + deep * 0.2)} {n(q - s * 0.5)} {n(y + h + deep * 0.2)} {n(q - s * 0.52)} {n(y + deep * 0.36)}C{n(q - s * 0.56)} {n(y + deep * 0.12)} {n(q - s * 0.92)} {n(y + deep * 0.12)} {n(q - s)} {n(y + deep * 0.3)}'
    p += 'Z'
    a.cast(p, 1, 4, 3, 0.28)
    a.vol(p, c, edge=edge, flat=0.6)
    return a


def candy_cane(a, d, w, colours=(WHITE, ROSE), step=17):
    """A striped bar along a line."""
    a.line(d, SHADE, w, 0.26, 3)
    a.pipe(d, colours[0], w)
    c = ramp(colours[1])
    a.add(
        f'<path d="{d}" fill="none" stroke="{c[1]}" stroke-width="{n(w * 0.9)}" stroke-dasharray="{step * 0.42:.1f} {step * 0.58:.1f}" opacity=".95"/>'
    )
    a.line(d, '#FFFFFF', w * 0.2, 0.6, 0.8)


def lace_plate(w, h, c, lace=WHITE):
    """A pastel plate with a scalloped rim; its foot takes the colour of the level."""
    a = Food()
    a.drop(2, h * 0.5, w * 0.45, 12, 0.34, 5)
    a.vol(el(0, 8, w / 2 - 4, h / 2), 'trim', edge=5)
    d = bumpy(oval(0, 0, w / 2 - 4, h / 2 - 3, 60), 4, 21)
    a.vol(d, lace, edge=6)
    a.vol(el(0, 1, w / 2 - 14, h / 2 - 11), c, edge=5, flat=0.6)
    return a.hole(el(0, 2, w / 2 - 27, h / 2 - 20), (WHITE[0], c[0], c[1]), edge=5, opacity=0.32)
