"""Places that the kitchens need beside the devices: grill cells that join, their closed lids, dust sheets."""
from food.ware import *
from kitchen.parts import knob, foot
S2 = {}
GRATE = (-92, -84, 184, 156, 28)     # the opening; (0, 0) is where the food lies


def coals(a, ramp_, seed=7):
    R = random.Random(seed)
    for r in range(4):
        for q in range(5):
            k = 19 + R.random() * 5; a.ball(-78 + q * 38 + (r % 2) * 16 + R.random() * 6, -66 + r * 38 + R.random() * 8, k, ramp_, k * .78)


def bars(a):
    for j in range(5):
        x = -74 + j * 37; a.line(f'M{x+3} -84V78', '#2B2145', 13, .45, 3); a.pipe(f'M{x} -90V80', ('#CFC6E4', '#8E84AE', '#4A3F69'), 10)


def lock(a, x, y, k=1):
    a.group(f'translate({n(x)} {n(y)}) scale({k})')
    a.line('M-13 4V-10A13 13 0 0 1 13 -10V4', '#3A1D4D', 13, .25, 3); a.pipe('M-13 2V-10A13 13 0 0 1 13 -10V2', 'steel', 9)
    b = rr(-24, -2, 48, 38, 11); a.cast(b, 1, 4, 3, .35); a.vol(b, 'honey', e=7, flat=.6); a.flat(el(0, 14, 5.5), '#7C4526'); a.flat(rr(-2.6, 14, 5.2, 12, 2.6), '#7C4526'); a.end()


K = 1.068      # cells stand 220 apart


def cell(shut=False):
    a = Food(); a.group(f'scale({K})'); x, y, w, h = -103, -98, 206, 226
    a.drop(2, 128, 98, 14, .36, 7); foot(a, -66, 114, 40, 20); foot(a, 66, 114, 40, 20)
    a.vol(puff(x, y + 40, w, h - 44, 34, 2), 'paint', e=13)
    a.vol(rr(x, y, w, 186, 38), 'trim', e=11, flat=.35)
    d = rr(*GRATE); a.hole(d, 'iron', e=15)
    i = a.id('c'); a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.add(f'<g clip-path="url(#{i})">'); coals(a, ('#8B7DAE', '#56497A', '#2F2450')); bars(a); a.add('</g>')
    knob(a, 0, 104, 15, turn=-40)
    if shut:
        l = rr(-94, -88, 188, 162, 34); a.cast(l, 2, 7, 6, .45); a.vol(l, 'steel', e=15, flat=.6, hi=[(-52, -58, 30, 9, -16, .6)])
        a.vol(rr(-74, -68, 148, 116, 26), 'steel', e=8, flat=.4); a.cast(rr(-34, -46, 68, 18, 9), 1, 7, 4, .4); a.vol(rr(-34, -46, 68, 18, 9), 'iron', e=5)
        lock(a, 0, 0)
    return a.end()
S2['grill-cell'] = cell(); S2['grill-cell-shut'] = cell(True)


def hot():
    a = Food(); a.group(f'scale({K})'); d = rr(*GRATE); i = a.id('c'); a.defs.append(f'<clipPath id="{i}"><path d="{d}"/></clipPath>')
    a.flat(d, a.rad([(0, '#F2782F'), (.6, '#C9442B'), (1, '#6B2440')], .5, .5, .72))
    a.add(f'<g clip-path="url(#{i})">'); coals(a, ('#FFC766', '#EE7A33', '#B73A2C'), 3); a.flat(d, a.rad([(0, '#FFB23E', .5), (.6, '#F5822F', .3), (1, '#6B2440', .5)], .5, .5, .74)); bars(a); a.add('</g>'); return a.end()
S2['grill-cell-glow'] = hot()


WINDOW = (-82, -74, 164, 124, 24)


def roaster(shut=False, door=False, glow=False):
    """Roasting oven cell with a glass door; (0, 0) is the middle of the rack."""
    a = Food(); a.group(f'scale({K})'); x, y, w, h = -103, -128, 206, 256
    d = rr(*WINDOW)
    if glow:
        a.flat(d, a.rad([(0, '#FFF3B0', .95), (.5, '#FFB23E', .85), (1, '#F0523D', .6)], .5, .1, .95)); a.line('M-58 -64H58', '#FFF8EA', 7, .95, 2.5); return a.end()
    if door:
        f = rr(-90, -82, 180, 142, 30)
        a.vol(f + cut(-70, -62, 140, 96, 18), 'trim', e=7, rule='evenodd')
        from kitchen.parts import glass, streak, handle
        glass(a, rr(-70, -62, 140, 96, 18), 7, .16, '#DDF3FB', [streak(-46, -70, 26, 116), streak(-8, -70, 10, 116)]); handle(a, -44, 40, 88, 'paint', 14); return a.end()
    a.drop(2, 128, 98, 14, .36, 7); foot(a, -66, 114, 40, 20); foot(a, 66, 114, 40, 20)
    a.box(x, y, w, h, 34, 'paint', r=34, e=12)
    f = rr(-92, -84, 184, 146, 32); a.cast(f, 2, 5, 5, .35); a.vol(f, 'trim', e=9)
    a.hole(d, 'iron', e=14)
    for yy in (28, 36): a.line(f'M-76 {yy}H76', '#8E84AE' if yy == 28 else '#2B2145', 5 if yy == 28 else 4, .9)
    knob(a, -40, 92, 14, turn=-40); a.hole(rr(-14, 80, 74, 24, 12), 'iron', e=5)
    for i in range(3): a.flat(el(4 + i * 19, 92, 4.6), '#FFD978', .9)
    if shut:
        l = rr(-88, -80, 176, 138, 30); a.cast(l, 2, 5, 5, .4); a.vol(l, 'steel', e=12, flat=.6, hi=[(-50, -54, 26, 8, -16, .6)])
        for i in range(4): a.line(f'M-66 {-52+i*30}H66', '#7D89A3', 5, .4, 1.2); a.line(f'M-66 {-48+i*30}H66', '#FFFFFF', 3.4, .7, .8)
        lock(a, 0, -4)
    return a.end()


S2['roaster-cell'] = roaster(); S2['roaster-cell-shut'] = roaster(True); S2['roaster-cell-door'] = roaster(door=True); S2['roaster-cell-glow'] = roaster(glow=True)


def sheet(w, h, name):
    """Dust sheet over a device that is not bought yet; (0, 0) its foot."""
    a = Food(); a.drop(3, -4, w * .5, 17, .34, 8)
    m = 7; p = [(-w * .46, -h), (-w * .2, -h - 8), (w * .14, -h - 6), (w * .45, -h), (w * .5, -h * .62), (w * .515, -20)]
    for i in range(m, -1, -1): p.append((-w * .52 + w * 1.04 * i / m, -2 - (16 if i % 2 else 0)))
    p += [(-w * .515, -20), (-w * .5, -h * .62)]
    d = blob(p)
    def folds(a):
        for q, b, s in ((-.38, -.02, 1), (-.2, .03, -1), (.02, -.03, 1), (.2, .03, -1), (.4, .02, 1)):
            a.line(f'M{n(w*q)} {n(-h*.74)}C{n(w*(q+b))} {n(-h*.5)} {n(w*(q-b))} {n(-h*.3)} {n(w*(q+b*1.6))} 6', '#B79A86', 15, .4, 6); a.line(f'M{n(w*q+12)} {n(-h*.7)}C{n(w*(q+b)+12)} {n(-h*.5)} {n(w*(q-b)+12)} {n(-h*.3)} {n(w*(q+b*1.6)+13)} 6', '#FFFFFF', 9, .75, 4)
        a.line(f'M{n(-w*.47)} {n(-h*.8)}Q0 {n(-h*.72)} {n(w*.47)} {n(-h*.8)}', '#FFFFFF', 12, .7, 5); a.line(f'M{n(-w*.47)} {n(-h*.75)}Q0 {n(-h*.67)} {n(w*.47)} {n(-h*.75)}', '#B79A86', 9, .3, 5)
    a.vol(d, ('#FFFDF8', '#F3E6D6', '#CDB4A2'), e=14, flat=.5, inner=folds)
    lock(a, 0, -h * .46, 1.05)
    S2[name] = a
sheet(356, 286, 'sheet-wide'); sheet(196, 300, 'sheet-narrow')


def parcel(w=184):
    """The nailed-up crate of an ingredient that is still to come; its picture goes onto the label, at (0, -62). Pale, so that open boxes stand out."""
    a = Food(); f, d = 118, 40; ground(a, w)
    a.vol(poly([(-w / 2 + 16, -f - d), (w / 2 - 16, -f - d), (w / 2 - 1, -f + 8), (-w / 2 + 1, -f + 8)], 12), ('#FFF3DA', '#F8E2BA', '#DDBB88'), e=6, flat=.6)
    for s in (-1, 1): a.line(f'M{s*26} {-f-d+4}L{s*31} {-f}', '#A5682F', 3, .45, .6)
    for i in range(3):
        q = rr(-w / 2, -f + i * f / 3, w, f / 3 - 1, 9); a.cast(q, 0, 1.5, 2.4, .3); a.vol(q, ('#FBE9C6', '#F0D2A0', '#D2A872'), e=7, flat=.6)
    for s in (-1, 1):
        x = s * (w / 2 - 12); q = rr(x - 13, -f - 3, 26, f + 5, 7); a.cast(q, 1, 1.5, 2.4, .3); a.vol(q, ('#F3D9AC', '#E3BE88', '#BE915A'), e=5, flat=.6)
        for y in (-f + 16, -16): a.ball(x, y, 3.6, 'steel')
    q = rr(-52, -106, 104, 90, 22); a.cast(q, 1, 3, 3, .35); a.vol(q, ('#FFFFFF', '#FFF8EA', '#E6D2B8'), e=6, flat=.7)
    lock(a, 62, -36, .82)
    return a
S2['parcel'] = parcel()


def stream():
    """A drink on its way down; (0, 0) is the spout."""
    a = Food(); L, B, D = ramp('fill')
    a.line('M0 2V82', D, 13, 1); a.line('M0 2V82', B, 10, 1); a.line('M-2 2V82', L, 4, .95)
    return a
S2['stream'] = stream()


def bit(kind):
    """What the salad machine throws about."""
    a = Food()
    if kind == 'leaf':
        a.vol(blob([(-26, 4), (-18, -14), (-2, -12), (10, -20), (26, -6), (18, 12), (2, 12), (-10, 20)]), ('#C9F09A', '#7CCB52', '#3F9648'), e=5, flat=.8); a.line('M-16 6L16 -5', '#E4F8D0', 3, .8, .5)
    else:
        a.ball(0, 0, 18, 'tomato')
    return a
for kind in ('leaf', 'tomato'): S2['bit-' + kind] = bit(kind)


def mat(w, h):
    """A stitched cloth; (0, 0) is its middle. Stretching one for all would tear the stitches apart."""
    a = Food(w + 80, 2 * h); L, B, D = ramp('mat'); d = rr(-w / 2 + 8, -h / 2 + 6, w - 16, h - 16, 42)
    def weave(a):
        for x in range(-w // 2 + 20, w // 2, 64): a.flat(rr(x, -h / 2, 32, h, 0), L, .2)
        for y in range(-h // 2 + 18, h // 2, 64): a.flat(rr(-w / 2, y, w, 32, 0), L, .2)
    a.cast(d, 0, 5, 5, .2); a.vol(d, 'mat', e=7, flat=.42, bounce=0, inner=weave)
    a.add(f'<path d="{rr(-w / 2 + 24, -h / 2 + 22, w - 48, h - 48, 28)}" fill="none" stroke="{L}" stroke-width="5" stroke-dasharray="18 14" stroke-linecap="round"/>')
    return a
for w, h in ((1720, 308), (690, 430), (684, 356), (544, 356), (566, 224)): S2[f'mat-{w}x{h}'] = mat(w, h)
