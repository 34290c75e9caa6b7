"""Places that the kitchens need beside the devices: grill cells that join, their closed lids, dust sheets."""

import math
import random

from clay.food import Food, ramp
from clay.numbers import tenths as n
from clay.outlines import blob, el, poly, puff, rr
from food.ware import ground
from kitchen.parts import foot, knob

S2 = {}
ASH = ('#D8C0CA', '#9C8294', '#664C68')
GRATE = (-92, -84, 184, 156, 28)  # the opening; (0, 0) is where the food lies


def coals(a, ramp_, seed=7):
    R = random.Random(seed)
    for r in range(4):
        for q in range(5):
            k = 19 + R.random() * 5
            a.ball(-78 + q * 38 + (r % 2) * 16 + R.random() * 6, -66 + r * 38 + R.random() * 8, k, ramp_, k * 0.78)


def embers(a, d):
    """The bed of an idle grill: grey coals over a red gleam."""
    a.hole(d, ('#D8583A', '#A83A36', '#6E2A3C'), edge=13)
    a.add(f'<g clip-path="{a.clip(d)}">')
    a.flat(el(0, -2, 88, 70), a.rad([(0, '#FFA850', 0.95), (0.7, '#F06A3C', 0.85), (1, '#C8443A', 0.3)]))
    R = random.Random(7)
    for r in range(4):
        for q in range(5):
            x, y, k = -80 + q * 39 + (r % 2) * 18 + R.random() * 5, -68 + r * 41 + R.random() * 6, 17 + R.random() * 3
            lump = blob(
                [
                    (x + math.cos(t) * k * w, y + math.sin(t) * k * w * 0.9)
                    for t, w in ((i * 1.05, 0.92 + R.random() * 0.2) for i in range(6))
                ]
            )
            a.clay(lump, ASH, soft=8, rim=0.05)
    a.flat(el(0, 0, 96, 80), a.rad([(0, '#FFA050', 0.3), (0.6, '#F4703C', 0.16), (1, '#E0523C', 0)]))
    a.add('</g>')


def bars(a):
    for j in range(5):
        x = -74 + j * 37
        a.line(f'M{x + 3} -84V78', '#2B2145', 13, 0.45, 3)
        a.pipe(f'M{x} -90V80', ('#F6F2FF', '#BCB2D6', '#72669A'), 10)


def lock(a, x, y, k=1):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    a.line('M-13 4V-10A13 13 0 0 1 13 -10V4', '#3A1D4D', 13, 0.25, 3)
    a.pipe('M-13 2V-10A13 13 0 0 1 13 -10V2', 'steel', 9)
    b = rr(-24, -2, 48, 38, 11)
    a.cast(b, 1, 4, 3, 0.35)
    a.vol(b, 'honey', edge=7, flat=0.6)
    a.flat(el(0, 14, 5.5), '#7C4526')
    a.flat(rr(-2.6, 14, 5.2, 12, 2.6), '#7C4526')
    a.end()


K = 1.068  # cells stand 220 apart


def cell(shut=False):
    a = Food()
    a.group(f'scale({K})')
    x, y, w, h = -103, -98, 206, 226
    a.drop(2, 128, 98, 14, 0.36, 7)
    foot(a, -66, 114, 40, 20)
    foot(a, 66, 114, 40, 20)
    a.vol(puff(x, y + 40, w, h - 44, 34, 2), 'paint', edge=13)
    a.vol(rr(x, y, w, 186, 38), 'trim', edge=11, flat=0.35)
    d = rr(*GRATE)
    embers(a, d)
    a.add(f'<g clip-path="{a.clip(d)}">')
    bars(a)
    a.add('</g>')
    knob(a, 0, 104, 15, turn=-40)
    if shut:
        l = rr(-94, -88, 188, 162, 34)
        a.cast(l, 2, 7, 6, 0.45)
        a.vol(l, 'steel', edge=15, flat=0.6, highlight=[(-52, -58, 30, 9, -16, 0.6)])
        a.vol(rr(-74, -68, 148, 116, 26), 'steel', edge=8, flat=0.4)
        a.cast(rr(-34, -46, 68, 18, 9), 1, 7, 4, 0.4)
        a.vol(rr(-34, -46, 68, 18, 9), 'iron', edge=5)
        lock(a, 0, 0)
    return a.end()


S2['grill-cell'] = cell()
S2['grill-cell-shut'] = cell(True)


def hot():
    a = Food()
    a.group(f'scale({K})')
    d = rr(*GRATE)
    i = a.id('c')
    a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.flat(d, a.rad([(0, '#F2782F'), (0.6, '#C9442B'), (1, '#6B2440')], 0.5, 0.5, 0.72))
    a.add(f'<g clip-path="url(#{i})">')
    coals(a, ('#FFEE9A', '#FFA23A', '#EA5228'), 3)
    a.flat(d, a.rad([(0, '#FFD850', 0.5), (0.6, '#FF9A34', 0.3), (1, '#A8303A', 0.4)], 0.5, 0.5, 0.74))
    bars(a)
    a.add('</g>')
    return a.end()


S2['grill-cell-glow'] = hot()


def sheet(w, h, name):
    """Dust sheet over a device that is not bought yet; (0, 0) its foot."""
    a = Food()
    a.drop(3, -4, w * 0.5, 17, 0.34, 8)
    m = 7
    p = [(-w * 0.46, -h), (-w * 0.2, -h - 8), (w * 0.14, -h - 6), (w * 0.45, -h), (w * 0.5, -h * 0.62), (w * 0.515, -20)]
    for i in range(m, -1, -1):
        p.append((-w * 0.52 + w * 1.04 * i / m, -2 - (16 if i % 2 else 0)))
    p += [(-w * 0.515, -20), (-w * 0.5, -h * 0.62)]
    d = blob(p)

    def folds(a):
        for q, b, s in ((-0.38, -0.02, 1), (-0.2, 0.03, -1), (0.02, -0.03, 1), (0.2, 0.03, -1), (0.4, 0.02, 1)):
            a.line(
                f'M{n(w * q)} {n(-h * 0.74)}C{n(w * (q + b))} {n(-h * 0.5)} {n(w * (q - b))} {n(-h * 0.3)} {n(w * (q + b * 1.6))} 6',
                '#B79A86',
                15,
                0.4,
                6,
            )
            a.line(
                f'M{n(w * q + 12)} {n(-h * 0.7)}C{n(w * (q + b) + 12)} {n(-h * 0.5)} {n(w * (q - b) + 12)} {n(-h * 0.3)} {n(w * (q + b * 1.6) + 13)} 6',
                '#FFFFFF',
                9,
                0.75,
                4,
            )
        a.line(f'M{n(-w * 0.47)} {n(-h * 0.8)}Q0 {n(-h * 0.72)} {n(w * 0.47)} {n(-h * 0.8)}', '#FFFFFF', 12, 0.7, 5)
        a.line(f'M{n(-w * 0.47)} {n(-h * 0.75)}Q0 {n(-h * 0.67)} {n(w * 0.47)} {n(-h * 0.75)}', '#B79A86', 9, 0.3, 5)

    a.vol(d, ('#FFFDF8', '#F3E6D6', '#CDB4A2'), edge=14, flat=0.5, inner=folds)
    lock(a, 0, -h * 0.46, 1.05)
    S2[name] = a


sheet(356, 286, 'sheet-wide')
sheet(196, 300, 'sheet-narrow')


def parcel(w=184):
    """The nailed-up crate of an ingredient that is still to come; its picture goes onto the label, at (0, -62). Pale, so that open boxes stand out."""
    a = Food()
    f, d = 118, 40
    ground(a, w)
    a.vol(
        poly([(-w / 2 + 16, -f - d), (w / 2 - 16, -f - d), (w / 2 - 1, -f + 8), (-w / 2 + 1, -f + 8)], 12),
        ('#FFF3DA', '#F8E2BA', '#DDBB88'),
        edge=6,
        flat=0.6,
    )
    for s in (-1, 1):
        a.line(f'M{s * 26} {-f - d + 4}L{s * 31} {-f}', '#A5682F', 3, 0.45, 0.6)
    for i in range(3):
        q = rr(-w / 2, -f + i * f / 3, w, f / 3 - 1, 9)
        a.cast(q, 0, 1.5, 2.4, 0.3)
        a.vol(q, ('#FBE9C6', '#F0D2A0', '#D2A872'), edge=7, flat=0.6)
    for s in (-1, 1):
        x = s * (w / 2 - 12)
        q = rr(x - 13, -f - 3, 26, f + 5, 7)
        a.cast(q, 1, 1.5, 2.4, 0.3)
        a.vol(q, ('#F3D9AC', '#E3BE88', '#BE915A'), edge=5, flat=0.6)
        for y in (-f + 16, -16):
            a.ball(x, y, 3.6, 'steel')
    q = rr(-52, -106, 104, 90, 22)
    a.cast(q, 1, 3, 3, 0.35)
    a.vol(q, ('#FFFFFF', '#FFF8EA', '#E6D2B8'), edge=6, flat=0.7)
    lock(a, 62, -36, 0.82)
    return a


S2['parcel'] = parcel()


def stream():
    """A drink on its way down; (0, 0) is the spout."""
    a = Food()
    L, B, D = ramp('fill')
    a.line('M0 2V82', D, 13, 1)
    a.line('M0 2V82', B, 10, 1)
    a.line('M-2 2V82', L, 4, 0.95)
    return a


S2['stream'] = stream()


def turn_over():
    """The sign over food that waits to be turned."""
    a = Food()
    a.cast(el(0, 0, 44), 1, 5, 4, 0.35)
    a.vol(el(0, 0, 44), 'honey', edge=8, flat=0.7)
    for half in (0, 180):
        a.group(f'rotate({half})')
        a.line('M-24 -4A24 24 0 0 1 15 -19', '#FFFFFF', 9)
        a.flat(poly([(5, -8), (31, -4), (24, -31)], 4), '#FFFFFF')
        a.end()
    return a


S2['turn-over'] = turn_over()
