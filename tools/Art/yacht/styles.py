"""The styles, and the small things from which furniture of any style is put together."""

import math
from types import SimpleNamespace

from clay.outlines import basin, can, el
from clay.ramps import SHADE
from core import ROUND, B, arch, base, deep, egg, frame, heart, hem, light, lobes, mix, pale, polar, spread, star

NAVY, SKY, TEAL, CORAL, BLUSH, LILAC, MINT, PINE, RED = (
    '#3D62BC',
    '#7CC6F0',
    '#22B0A8',
    '#FF8062',
    '#FF9FBA',
    '#B392EA',
    '#6FD6BA',
    '#2E9668',
    '#E8443F',
)
WHITE, IVORY, GOLD = ('#FFFFFF', '#FBF7F6', '#D9CFE2'), ('#FFFEF8', '#FFF3E2', '#E6CBB4'), ('#FFEFA6', '#FFC33C', '#D98616')
TEAK, CANE, INK, WATER = ('#EDB074', '#CD8546', '#8F4F28'), ('#FCE3A4', '#EBB863', '#B87A34'), '#41365F', ('#C9F6FA', '#5FD3EC', '#2B9AD6')
LIT, GLASS = ('#FFFDEB', '#FFEDA8', '#FFC45C'), ('#F2FCFF', '#C5E9F7', '#8CC0E4')
SQUARE, CURVED, WOVEN = range(3)

# A room takes one colourway of each style: cloth, second cloth, wall, wallpaper.
STYLES = dict(
    harbour=dict(
        form=SQUARE,
        wood=TEAK,
        body=WHITE,
        cloth='stripes',
        motif='anchor',
        bloom='honey',
        ways=[
            (NAVY, 'tomato', '#BFE0F5', 'stripes'),
            ('sea', 'honey', '#FFE9B0', 'motif'),
            ('tomato', NAVY, '#CDEBEA', 'waves'),
            (PINE, '#EE6A50', '#FBE4BE', 'pins'),
            ('#1FA3B5', CORAL, '#FFE6C4', 'bands'),
            ('#CC3D5A', 'honey', '#FBDDC8', 'diamonds'),
            ('#FFB52E', NAVY, '#9FD4F4', 'stars'),
            ('#4F5FCC', '#FFC23E', '#BFD2F6', 'check'),
        ],
    ),
    pearl=dict(
        form=CURVED,
        wood=IVORY,
        body=IVORY,
        cloth='quilt',
        motif='shell',
        bloom='rose',
        ways=[
            ('#F77FA3', LILAC, '#FFD5DF', 'motif'),
            ('#9E74DE', BLUSH, '#E2D2F8', 'quilt'),
            ('#4FC7B0', BLUSH, '#CFF0E2', 'scales'),
            ('#6DB2F0', BLUSH, '#FBD9E6', 'diamonds'),
            ('#FF9474', MINT, '#FFE3C2', 'stripes'),
            ('#E4528A', '#FFD27A', '#C2E0F8', 'quilt'),
            ('#7F8CF0', BLUSH, '#FFE9B8', 'stripes'),
            ('#38B8D8', LILAC, '#D9CCF8', 'motif'),
        ],
    ),
    island=dict(
        form=WOVEN,
        wood=CANE,
        body=CANE,
        cloth='leaves',
        motif='flower',
        bloom='#FF5F7E',
        ways=[
            (TEAL, CORAL, '#C8ECC4', 'leaves'),
            (CORAL, TEAL, '#B5E8E0', 'fronds'),
            ('#FF6F91', TEAL, '#FFEDC8', 'leaves'),
            ('leaf', '#FF6F91', '#A8E2E0', 'fronds'),
            ('#2F9BE0', '#FF7F6A', '#D2F0E4', 'zigzag'),
            ('#9B62D6', '#FF9F45', '#CDEFD8', 'motif'),
            ('#F0603D', 'leaf', '#8FD6CC', 'leaves'),
            ('#12A08A', '#FF6F91', '#FFD8D0', 'fronds'),
        ],
    ),
    christmas=dict(
        form=SQUARE,
        wood=('#D9976A', '#A9623A', '#6E3622'),
        body=WHITE,
        cloth='check',
        motif='star',
        bloom=RED,
        ways=[(RED, PINE, '#FBD9A2', 'stars')],
    ),
    valentine=dict(
        form=CURVED, wood=WHITE, body=WHITE, cloth='hearts', motif='heart', bloom='#F2456F', ways=[('#F2557F', BLUSH, '#FFC9D8', 'motif')]
    ),
    easter=dict(form=WOVEN, wood=CANE, body=IVORY, cloth='dots', motif='egg', bloom='#FFD54A', ways=[(MINT, LILAC, '#FFF0B4', 'motif')]),
    plain=dict(
        form=SQUARE,
        wood='#E6C398',
        body=IVORY,
        cloth=None,
        motif=None,
        bloom='cream',
        bare=True,
        ways=[('#A9C3DA', '#E4D3BC', '#F1E6D8', 'pins')],
    ),
    worn=dict(
        form=SQUARE,
        wood='#B99C82',
        body='#D8CFC6',
        metal='#A8A0A4',
        cloth=None,
        motif=None,
        bloom='#B7AE8E',
        bare=True,
        ways=[('#A3A9B8', '#BBA79E', '#DDD3C6', 'pins')],
    ),
)


def style(name, way=0, variant=0):
    """way: the room's colourway; variant: which of three rugs and plants it gets."""
    look = {'metal': GOLD, 'bare': False, **STYLES[name]}
    main, second, wall, paper = look['ways'][way % len(look['ways'])]
    s = SimpleNamespace(
        name=name,
        festive=name in ('christmas', 'valentine', 'easter'),
        way=way,
        variant=variant,
        main=main,
        second=second,
        wall=wall,
        paper=paper,
        **look,
    )
    s.pick = lambda *by_form: by_form[s.form]
    s.colours = [main, 'honey', second, 'cream', WHITE if name == 'christmas' else s.pick(SKY, MINT, 'leaf'), s.pick('tomato', SKY, 'rose')]
    return s


def trimming(draw):
    """What only a furnished look has: the worn and the plain ones leave it out."""
    return lambda a, s, *args, **options: None if s.bare else draw(a, s, *args, **options)


def cloth(a, s, k=1):
    return s.cloth and a.pattern(s.cloth, '#FFFBF2', dict(stripes=0.92, quilt=0.5, leaves=0.5, check=0.5).get(s.cloth, 0.8), k)


def weave(a, s):
    return a.pattern('cane', deep(CANE), 0.45)


@trimming
def motif(a, s, x, y, r, c=None):
    def draw():
        if s.motif == 'anchor':
            a.rod('M0 -22V38M-16 -8H16M-32 12Q-26 38 0 38Q26 38 32 12M-38 20L-32 10L-22 16M38 20L32 10L22 16' + el(0, -32, 9), c or GOLD, 9)
        elif s.motif == 'shell':
            a.puffy(lobes(0, 4, 37, 37, 7, 1.2, -105, 105) + 'L11 32L15 41H-15L-11 32Z', c or GOLD)
            a.stroke(''.join('M0 32L%s %s' % polar(0, 4, 33, t) for t in spread(6, -75, 75)), deep(c or GOLD), 2.4, 0.55)
        elif s.motif == 'flower':
            a.puffy(lobes(0, 0, 19, 19, 5, 2.9) + 'Z', c or s.bloom)
            a.orb(0, 0, 9, 'honey')
        elif s.motif == 'egg':
            a.puffy(egg(0, 0, 42), c or BLUSH, a.pattern('zigzag', '#FFFFFF', 0.85, 0.7))
        else:
            a.puffy(star(0, 2, 48) if s.motif == 'star' else heart(0, 2, 40), c or (GOLD if s.motif == 'star' else s.bloom))
            a.shine(-13, -12, 10, 6)

    a.stamp(('motif', c), draw, x, y, r / 42)


def crest(s, x, y, w, h):
    """The outline of a back rest, head board or mirror."""
    if s.form == SQUARE:
        return f'M{x - w / 2} {y}V{y - h * 0.8}q0 {-h * 0.11} {w * 0.09} {-h * 0.13}Q{x} {y - h * 1.06} {x + w * 0.41} {y - h * 0.93}q{w * 0.09} {h * 0.02} {w * 0.09} {h * 0.13}V{y}Z'
    rise = min(h * 0.6, w * 0.5)
    if s.form == CURVED:
        return lobes(x, y - h + rise, w * 0.47, rise * 0.92, 7 if w > 150 else 5, 1.15, -90, 90) + f'L{x + w * 0.44} {y}H{x - w * 0.44}Z'
    return f'M{x - w * 0.42} {y}C{x - w * 0.72} {y - h * 0.8} {x - w * 0.3} {y - h} {x} {y - h}C{x + w * 0.3} {y - h} {x + w * 0.72} {y - h * 0.8} {x + w * 0.42} {y}Z'


def backrest(a, s, x, y, w, h, c=None):
    t = min(15, w * 0.08)
    inner = crest(s, x, y, w - 2 * t, h - t)
    a.puffy(crest(s, x, y, w, h), s.pick(s.wood, s.metal, s.wood), most=40)
    if s.form == WOVEN:
        a.puffy(inner, pale(CANE, 0.45), weave(a, s), cast=False)
        with a.inside(inner):
            a.rod(''.join(f'M{x} {y}L%s %s' % polar(x, y, w, t, h * 1.3) for t in spread(7, -50, 50)), CANE, 6)
        a.stroke(crest(s, x, y, w - 3.4 * t, h - 1.7 * t), base(c or s.main), 6)
        return
    a.puffy(inner, c or s.main, cast=False)
    rise = min(h * 0.6, w * 0.5)
    with a.inside(inner):
        seams = s.pick(
            ''.join(f'M{q} {y}V{y - h}' for q in spread(int(w / 62) + 2, x - w / 2, x + w / 2)[1:-1]),
            ''.join(
                f'M{x + t * w / 900} {y}L%s %s' % polar(x, y - h + rise, w * 0.47, t, rise * 0.95)
                for t in spread(8 if w > 150 else 6, -90, 90)[1:-1]
            ),
            '',
        )
        if seams:
            a.stroke(seams, deep(c or s.main), 9, 0.16)
            a.stroke(seams, deep(c or s.main), 3, 0.55)
            with a.at(7, 0):
                a.stroke(seams, light(c or s.main), 5, 0.35)


def pole(a, s, x, y, h, w=14, c=None):
    a.fill(B(x, y, w, h, w / 2.5), a.side(c or s.wood))
    if s.form == WOVEN and h > 30:
        a.stroke(''.join(f'M{x - w / 2} {q}q{w / 2} 4 {w} 0' for q in spread(int(h / 44) + 3, y - h, y)[1:-1]), deep(c or s.wood), 3, 0.8)


def legs(a, s, w, h, depth, x=0, thick=17):
    for z in (depth - 6, 4):
        for d in (-1, 1):
            with a.back(z, x + d * (w / 2 - thick), flip=d < 0):
                if s.form == CURVED:
                    a.rod(f'M0 {-h}C{h * 0.16} {-h * 0.7} {-h * 0.1} {-h * 0.3} {h * 0.05} -5', s.metal, thick * 0.8)
                    a.orb(h * 0.05 + 2, -5, thick * 0.5, s.metal)
                else:
                    pole(a, s, 0, 0, h, thick)
                if s.form == SQUARE:
                    a.fill(B(0, 1, thick + 1, min(12, h / 2), 4), a.side(s.metal))


def door(a, s, x, y, w, h, knob=0, c=None):
    c = c or s.pick(s.main, pale(s.main, 0.35), pale(s.main, 0.15))
    shape = arch(x, y, w, h, 10) if s.form == CURVED and h > w else B(x, y, w, h, s.pick(7, 18, 9))
    a.puffy(shape, c, a.pattern('cane', '#FFF3D0', 0.6) if s.form == WOVEN else None, most=30)
    if s.form == SQUARE and h > 70:
        a.stroke(''.join(f'M{x - w / 2 + 14} {q}h{w - 28}' for q in spread(int(h / 19), y - h + 16, y - 16)), deep(c), 3, 0.45)
    if s.form != SQUARE:
        a.stroke(shape, base(s.pick(0, s.metal, TEAK)), s.pick(0, 3.5, 5))
    a.orb(x + knob * (w / 2 - 13), y - h / 2, 7.5, s.metal)


def cupboard(a, s, w, h, depth=46, doors=2, drawers=0, top=None, lift=22, x=0):
    a.ground(w, depth, x)
    legs(a, s, w, lift + 8, depth, x)
    a.block(x, -lift, w, h - lift - 12, depth, s.body)
    step, room = (w - 18) / doors, h - lift - 36
    for i in range(doors):
        q = x - w / 2 + 9 + step * (i + 0.5)
        if drawers:
            for j in range(drawers):
                door(a, s, q, -lift - 11 - j * (room + 5) / drawers, step - 10, (room + 5) / drawers - 7)
        else:
            door(a, s, q, -lift - 11, step - 10, room, 1 if i % 2 == 0 else -1)
    a.block(x, -h + 16, w + 18, 16, depth + 6, top or s.wood, -4, 7)


@trimming
def cushion(a, s, x, y, r, kind=0, turn=0):
    with a.at(x, y - r * 0.9, turn=turn):
        if kind == 2 and s.form == CURVED:
            return motif(a, s, 0, 0, r * 1.1, WHITE)
        c = (s.second, s.main, 'cream')[kind]
        shape = (
            lobes(0, 0, r * 0.92, r * 0.86, 10, 1.16) + 'Z'
            if s.form == CURVED
            else f'M{-r} {-r * 0.9}Q0 {-r * 0.68} {r} {-r * 0.9}Q{r * 1.06} {-r * 0.85} {r * 0.92} 0Q{r * 1.1} {r * 0.9} {r * 0.94} {r * 0.9}Q0 {r * 0.8} {-r * 0.94} {r * 0.9}Q{-r * 1.1} {r * 0.9} {-r * 0.92} 0Q{-r * 1.06} {-r * 0.85} {-r} {-r * 0.9}Z'
        )
        a.puffy(shape, c, cloth(a, s, 0.55) if kind < 2 else None)
        if kind == 2:
            motif(a, s, 0, 0, r * 0.55, s.pick(s.main, 0, s.bloom))


def leaf(a, x, y, length, turn, c='leaf'):
    def draw():
        a.fill('M0 0C-40 -22 -30 -74 0 -100C30 -74 40 -22 0 0Z', a.face(c))
        a.fill('M0 0C40 -22 30 -74 0 -100Z', deep(c), 0.3)
        a.stroke('M0 -4V-84M0 -26l-15 -16M0 -26l15 -16M0 -50l-11 -13M0 -50l11 -13', light(c), 2.4, 0.7)

    a.stamp(('leaf', c), draw, x, y, length / 100, turn)


def frond(a, x, y, length, turn, c='leaf'):
    def draw():
        spine = [(46 * t * t, -118 * t + 22 * t**3) for t in spread(9, 0.2, 1)]
        for side, paint in ((-1, a.face(c)), (1, mix(base(c), deep(c), 0.45))):
            d = ''
            for i, (px, py) in enumerate(spine):
                reach = 37 - abs(i - 3) * 3.2
                t = i * 6 + side * (64 - i * 6)
                d += f'M{px} {py}Q%s %s %s %sQ%s %s {px} {py}' % (
                    *polar(px, py, reach * 0.6, t - 20),
                    *polar(px, py, reach, t),
                    *polar(px, py, reach * 0.6, t + 20),
                )
            a.fill(d, paint)
        a.stroke('M0 0Q2 -66 46 -96', light(c), 2.4)

    a.stamp(('frond', c), draw, x, y, length / 110, turn, flip=turn < 0)


def blossom(a, s, x, y, r, c=None):
    c = c or s.bloom

    def draw():
        if s.form == CURVED:
            a.orb(0, 0, 20, c)
            a.stroke('M-2 -2q5 -5 7 2q-2 9 -11 4q-8 -11 5 -15q15 -1 14 13M-14 6q10 13 23 4', deep(c), 2.4, 0.65)
        else:
            a.fill(lobes(0, 0, 9, 9, s.pick(8, 0, 5), s.pick(2.8, 0, 3.1)) + 'Z', a.rad([(0.2, deep(c)), (0.55, base(c)), (1, light(c))]))
            a.orb(0, 0, 6, s.pick('toast', 0, LIT))

    a.stamp(('blossom', c), draw, x, y, r / 20, x * 7 % 60)


def bush(a, s, x, y, rx, ry, flowers=7, c='leaf', size=14):
    a.puffy(lobes(x, y, rx * 0.9, ry * 0.9, max(8, int((rx + ry) / 11)), 1.17) + 'Z', mix(base(c), deep(c), 0.35))
    count = max(6, int(rx * ry / 230))

    def place(i, total, reach):
        return polar(x, y, rx * reach * math.sqrt((i + 0.5) / total), i * 137.5, ry * reach * math.sqrt((i + 0.5) / total))

    for i in reversed(range(count)):
        leaf(a, *place(i, count, 0.76), min(34, ry * 0.8), i * 137.5, c if i % 3 else '#8BD66A')
    for i in range(0 if s.bare else flowers):
        blossom(a, s, *place(i, flowers, 0.86), size + i % 3 * 1.5, (s.bloom, WHITE, s.bloom, s.second)[i % 4])


def pot(a, s, x, y, r, h, c=None):
    if s.form == SQUARE:
        a.drum(x, y, r, h, c or s.main, r * 0.78, pattern=None if s.bare else a.pattern('bands', '#FFFFFF', 0.9, r / 55))
    elif s.form == CURVED:
        a.drum(x, y, r * 0.55, h * 0.12, s.metal)
        a.puffy(basin(x, y - h, r, h * 0.92, r * ROUND, 0.35), c or WHITE)
        a.shine(x - r * 0.5, y - h * 0.55, r * 0.13, h * 0.2)
    else:
        a.puffy(
            f'M{x - r * 0.9} {y - h}C{x - r * 1.35} {y - h * 0.4} {x - r} {y + r * 0.25} {x} {y + r * 0.25}S{x + r * 1.35} {y - h * 0.4} {x + r * 0.9} {y - h}Z',
            c or CANE,
            a.pattern('zigzag', base(s.main), 0.85, r / 70),
        )
    a.fill(el(x, y - h, r * 0.94, r * 0.3), '#6B4030')
    a.rod(el(x, y - h, r * 0.96, r * 0.31), s.pick(WHITE, s.metal, CANE), max(4, r * 0.16))


@trimming
def posy(a, s, x, y, k=1):
    def draw():
        a.puffy('M-9 -46C-8 -34 -24 -30 -20 -12Q-17 3 0 3Q17 3 20 -12C24 -30 8 -34 9 -46Z', s.pick(s.main, WHITE, s.second))
        a.shine(-9, -20, 4, 8, 10)
        for t in (-68, -30, 28, 66):
            leaf(a, 0, -44, 54, t)
        for i, (px, py) in enumerate(((0, -92), (-23, -76), (23, -78), (-9, -60), (13, -62))):
            blossom(a, s, px, py, 16, (s.bloom, WHITE, s.second)[i % 3])

    a.stamp('posy', draw, x, y, k)


def books(a, s, x, y, w, h=58):
    q = x - w / 2
    while q < x + w / 2 - 14:
        t, tall, c = a.dice.randint(14, 22), h * a.dice.uniform(0.72, 1), a.dice.randrange(6)

        def draw():
            a.fill(B(10, 0, 20, 60, 3), a.side(s.colours[c]))
            a.stroke('M4 -50h12M4 -10h12M10 -38v14', '#FFF3C4', 2.6, 0.9)

        with a.at(q, y, t / 20, ky=tall / 60):
            a.stamp(('book', c), draw, 0, 0)
        q += t


def bottle(a, x, y, c, k=1):
    def draw():
        a.fill('M-5 -60h10v16q10 5 10 16v24q0 5 -6 5h-18q-6 0 -6 -5v-24q0 -11 10 -16Z', a.side(c))
        a.fill(B(0, -8, 24, 17, 3), '#FFF8EA')
        a.fill(B(0, -55, 13, 10, 3), a.side(GOLD))

    a.stamp(('bottle', c), draw, x, y, k)


def jar(a, x, y, c, k=1):
    def draw():
        a.fill(B(0, 0, 40, 48, 12), a.side(GLASS))
        a.fill(B(0, -3, 33, 32, 9), a.side(c))
        a.fill(B(0, -44, 34, 11, 4), a.side(TEAK))
        a.stroke('M-12 -36v22', '#fff', 4, 0.6)

    a.stamp(('jar', c), draw, x, y, k)


def cup(a, x, y, c, k=1):
    def draw():
        a.fill(el(0, 0, 24, 8), a.face(WHITE))
        a.rod('M14 -19q14 0 8 9q-3 3 -10 3', c, 4)
        a.fill(basin(0, -22, 17, 21, 6), a.side(c))
        a.fill(el(0, -22, 17, 6), '#FFFFFF')
        a.fill(el(0, -21.5, 13, 4), '#A9694A')

    a.stamp(('cup', c), draw, x, y, k)


def teapot(a, s, x, y):
    a.rod(f'M{x + 22} {y - 38}q26 -2 16 18q-4 7 -16 8M{x - 22} {y - 16}q-16 -4 -20 -24', s.second, 8)
    a.orb(x, y - 24, 30, s.second, 26)
    a.orb(x, y - 52, 6, s.metal)
    motif(a, s, x, y - 22, 11, WHITE)


def drink(a, x, y, c, k=1):
    def draw():
        a.stroke('M3 -40l7 -24l9 -3', '#F2688F', 3.5)
        a.fill(can(0, -46, 15, 44, 5, 11), a.side(GLASS))
        a.fill(can(0, -36, 12, 32, 4, 9), a.side(c))
        a.orb(-14, -46, 9, '#FFD83F')
        a.stroke('M-6 -32l1 24', '#fff', 3, 0.6)

    a.stamp(('drink', c), draw, x, y, k)


def candle(a, x, y, h=40, lit=True):
    a.fill(B(x, y, 13, h, 4), a.side(IVORY))
    if lit:
        a.glow(x, y - h - 10, 38)
        a.lamp(x, y - h - 10, 44)
        a.fill(f'M{x} {y - h - 24}q14 20 0 23q-14 -3 0 -23Z', a.face('glow'))


def boat(a, s, x, y, k=1):
    with a.at(x, y, k):
        a.stroke('M0 -14V-84', deep(TEAK), 3)
        a.puffy('M4 -82Q34 -54 36 -24H4Z', WHITE)
        a.puffy('M-4 -72Q-24 -50 -32 -24H-4Z', s.second)
        a.puffy('M-42 -20H44Q36 0 22 0H-24Q-38 -2 -42 -20Z', s.main)


def towels(a, s, x, y, k=1):
    for i, c in enumerate((s.main, WHITE, s.second)):
        a.puffy(B(x + i % 2 * 3, y - i * 17 * k, (76 - i * 5) * k, 19 * k, 9 * k), c)


def teddy(a, x, y, k=1, c='toast', bow='tomato', ears=0):
    with a.at(x, y, k):
        for d in (-1, 1):
            a.orb(d * (23 - ears * 0.3), -94 - ears * 0.7, 12, c, 12 + ears)
            a.orb(d * (23 - ears * 0.3), -94 - ears * 0.7, 6, BLUSH, 6 + ears * 0.8)
            a.orb(d * 27, -36, 11, c, 16)
        a.orb(0, -28, 28, c)
        a.orb(0, -25, 16, 'cream')
        a.orb(0, -72, 31, c, 27)
        a.orb(0, -63, 12, 'cream', 9)
        for d in (-1, 1):
            a.orb(d * 23, -9, 14, c, 12)
            a.orb(d * 24, -9, 7, 'cream')
            a.orb(d * 12, -76, 3.8, INK)
            a.fill(f'M0 -46l{d * 17} -8v16Z', a.face(bow))
            a.fill(el(d * 20, -66, 5, 3), '#FF8FA8', 0.6)
        a.orb(0, -67, 4, INK, 3)
        a.orb(0, -46, 4, bow)


def present(a, x, y, w, h, c, ribbon=GOLD, pattern=None):
    a.block(x, y, w, h, w * 0.26, c, r=6, pattern=pattern)
    top = a.P(x, y - h, w * 0.13)
    a.stroke(f'M{x} {y - 4}V{y - h}L%s %s' % a.P(x, y - h, w * 0.22), base(ribbon), w * 0.15)
    a.rod(
        'M%s %s' % top + f'c{-w * 0.6} {-w * 0.1} {-w * 0.2} {-w * 0.55} 0 0c{w * 0.2} {-w * 0.55} {w * 0.6} {-w * 0.1} 0 0',
        ribbon,
        w * 0.1,
    )


def serve(a, food, x, y, k):
    left, top, w, h = frame('food/' + food)
    a.borrow('food/' + food, x - (left + w / 2) * k, y - (top + h - 8) * k, k)


@trimming
def dish(a, s, food, x, y, k=0.5, stand=0):
    if stand:
        a.drum(x, y, 34 * k, 4, s.metal)
        pole(a, s, x, y - 2, stand, 9, s.metal)
    a.fill(el(x + 2, y - stand + 4, 92 * k, 32 * k), SHADE, 0.18)
    a.fill(el(x, y - stand, 92 * k, 32 * k), a.face(WHITE))
    a.stroke(el(x, y - stand, 82 * k, 27 * k), base(s.main), 2, 0.7)
    serve(a, food, x, y - stand + 22 * k, k)


@trimming
def fruit(a, s, x, y, k=1):
    with a.at(x, y, k):
        leaf(a, 6, -36, 40, 30)
        for px, py, c in ((-8, -48, 'leaf'), (14, -44, 'tomato'), (-26, -33, 'honey'), (0, -32, '#FF9438'), (27, -31, '#FFD83F')):
            a.orb(px, py, 15, c)
        a.puffy('M-46 -27Q0 -14 46 -27Q40 4 0 4Q-40 4 -46 -27Z', s.pick(s.main, s.metal, TEAK))


@trimming
def knack(a, s, kind, x, y, w=90):
    """One small group of things for a shelf."""
    if kind == 'books':
        books(a, s, x, y, w)
    elif kind == 'posy':
        posy(a, s, x, y, 0.66)
    elif kind == 'boat':
        boat(a, s, x, y, 0.8) if s.name == 'harbour' else motif(a, s, x, y - 27, 27, s.second)
    elif kind == 'fern':
        bush(a, s, x, y - 42, 30, 22, 0)
        pot(a, s, x, y - 4, 19, 24)
    elif kind == 'towels':
        towels(a, s, x, y)
    elif kind == 'teddy':
        teddy(a, x, y, 0.62, bow=s.main)
    elif kind == 'fruit':
        fruit(a, s, x, y, 0.9)
    elif kind == 'teapot':
        teapot(a, s, x, y)
    elif kind == 'candles':
        candle(a, x - 16, y, 30)
        candle(a, x + 2, y + 2, 46)
        candle(a, x + 19, y, 24)
    elif kind == 'plates':
        for q in spread(max(1, int(w / 48)), x - w / 2 + 26, x + w / 2 - 26):
            a.orb(q, y - 27, 27, WHITE)
            a.stroke(el(q, y - 27, 19), base(s.main), 3)
            motif(a, s, q, y - 27, 10, s.second)
    elif kind == 'hat':
        a.drum(x, y - 8, 34, 24, s.second, pattern=cloth(a, s, 0.4))
        a.orb(x, y - 38, 42, CANE, 11)
        a.drum(x, y - 40, 21, 10, s.main)
        a.orb(x, y - 54, 20, CANE, 12)
    else:
        draw = dict(bottles=bottle, jars=jar, cups=cup, drinks=drink)[kind]
        for i, q in enumerate(spread(max(2, int(w / 42)), x - w / 2 + 20, x + w / 2 - 20)):
            draw(a, q, y - (4 if draw is cup else 0), s.colours[(i * 2 + int(abs(x + y) / 7)) % 6], 0.92)


@trimming
def halo(a, s, x, y, r):
    a.glow(x, y - r * 0.2, r * 2.9, '#FFF0B0', 0.85)
    a.lamp(x, y - r * 0.2, r * 2.2)


def shade(a, s, x, y, r):
    """A lit lamp shade with its lower rim at y."""
    lit = a.lin([(0, base(s.second)), (0.55, pale(s.second, 0.35)), (1, '#FFEFB8')], 0, 0, 0, 1) if not s.bare else a.face(s.body)
    if s.form == SQUARE:
        a.puffy(
            can(x, y - r * 1.15, r * 0.66, r * 1.15, r * 0.14, r),
            LIT,
            None if s.bare else a.pattern('bands', base(s.main), 0.85, r / 80),
            a.face(s.body if s.bare else LIT),
        )
    elif s.form == CURVED:
        a.puffy(
            f'M{x + r * 1.08} {y}C{x + r * 0.6} {y - r * 0.4} {x + r * 0.7} {y - r * 1.2} {x} {y - r * 1.2}S{x - r * 0.6} {y - r * 0.4} {x - r * 1.08} {y}'
            + hem(-r * 1.08, r * 1.08, 5, r * 0.3)
            + 'Z',
            LIT,
            paint=lit,
        )
        a.stroke(
            ''.join(f'M{x + q * 0.25} {y - r * 1.1}Q{x + q * 0.62} {y - r * 0.8} {x + q} {y}' for q in spread(4, -r * 0.65, r * 0.65)),
            base(s.metal),
            2,
            0.8,
        )
        for q in spread(5, -r * 0.86, r * 0.86):
            a.orb(x + q, y + r * 0.34, r * 0.085, WHITE)
    else:
        a.puffy(
            f'M{x - r} {y}C{x - r * 1.2} {y - r * 1.7} {x + r * 1.2} {y - r * 1.7} {x + r} {y}Q{x} {y + r * 0.35} {x - r} {y}Z',
            LIT,
            a.pattern('cane', deep(CANE), 0.75, 1.1),
        )
        a.rod(f'M{x - r} {y}Q{x} {y + r * 0.35} {x + r} {y}', CANE, 7)


def bulbs(a, s, points, r=6):
    def draw():
        if not s.bare:
            a.glow(0, 0, 26, opacity=0.8)
        a.orb(0, 0, 10, WHITE if s.bare else LIT)

    for x, y in points:
        a.stamp('bulb', draw, x, y, r / 10)
    for x, y in points:
        a.lamp(x, y, r * 4)


def canopy(a, s, x, y, w, h, count=7):
    """An awning with its valance hanging from y."""
    top = w * s.pick(0.42, 0.16, 0.3)
    outline = f'M{x + w / 2} {y}Q{x + w * 0.46} {y - h * s.pick(0.5, 0.9, 0.4)} {x + top} {y - h}H{x - top}Q{x - w * 0.46} {y - h * s.pick(0.5, 0.9, 0.4)} {x - w / 2} {y}'
    if s.form == WOVEN and s.name == 'island':
        a.puffy(outline + f'l{w / 32} 24l{w / 32} -18l0 -6' * 16 + 'Z', CANE)
        a.stroke(
            ''.join(
                f'M{x + t * top * 0.95} {y - h + 8 + i % 3 * 10}L{x + t * w * 0.47} {y + 4 - i % 2 * 14}'
                for i, t in enumerate(spread(23, -1, 1))
            ),
            deep(CANE),
            2.5,
            0.5,
        )
        for q in (-1, 0, 1):
            leaf(a, x + q * w * 0.3, y - 12, 38, -70)
            leaf(a, x + q * w * 0.3, y - 12, 38, 70)
            blossom(a, s, x + q * w * 0.3, y - 14, 16)
        return
    bow = y - h * s.pick(0.5, 0.9, 0.4)
    a.mark((x - w / 2, y - h, x + w / 2, y + 34), 24)
    with a.moulded(40):
        for i in range(count):
            p, q, c = 2 * i / count - 1, 2 * (i + 1) / count - 1 + 0.004, WHITE if i % 2 else s.main
            a.fill(
                f'M{x + p * top} {y - h}Q{x + p * w * 0.46} {bow} {x + p * w / 2} {y + 1}H{x + q * w / 2}Q{x + q * w * 0.46} {bow} {x + q * top} {y - h}Z',
                a.lin([(0, light(c)), (1, base(c))], 0, 0, 0, 1),
            )
            a.fill(f'M{x + p * w / 2} {y}v10' + hem(0, (q - p) * w / 2, 1, 26) + 'v-10Z', mix(base(c), deep(c), 0.35))
