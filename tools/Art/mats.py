"""The cloths on the kitchens' tables. The baker cuts each to size: it fills in {w} and {h}."""

from clay.files import ART, write
from clay.kitchen import RAMP
from clay.ramps import SHADE

LIGHT, BASE, DEEP = RAMP['mat']


def bands(across, colour, dashes, opacity):
    """One line as broad as the cloth, dashed."""
    d = 'M20 0H{w}' if across else 'M0 18V{h}'
    return f'<path d="{d}" fill="none" stroke="{colour}" stroke-width="6000" stroke-dasharray="{dashes}" opacity="{opacity}"/>'


def box(inset, radius, more):
    return f'<rect x="{8 + inset}" y="{6 + inset}" width="{{w-{16 + 2 * inset}}}" height="{{h-{16 + 2 * inset}}}" rx="{radius}" {more}/>'


def cloth(weave, radius=42, stitched=True):
    stitches = box(16, radius - 14, f'fill="none" stroke="{LIGHT}" stroke-width="5" stroke-dasharray="18 14" stroke-linecap="round"')
    return '\n'.join(
        [
            '<svg xmlns="http://www.w3.org/2000/svg" width="{w}" height="{h+10}" viewBox="0 0 {w} {h+10}">',
            '<defs>',
            *(
                f'<filter id="{name}"><feGaussianBlur stdDeviation="{blur}"/></filter>'
                for name, blur in (('cast', 4), ('dark', 3.5), ('lit', 2.5))
            ),
            f'<linearGradient id="light" x1="-0.5" y1="-0.5" x2="1.5" y2="1.5"><stop offset="0" stop-color="{LIGHT}"/><stop offset="0.5" stop-color="{BASE}"/><stop offset="1" stop-color="{DEEP}"/></linearGradient>',
            f'<clipPath id="edge">{box(0, radius, "")}</clipPath></defs>',
            box(0, radius, f'fill="{SHADE}" opacity="0.2" transform="translate(0 5)" filter="url(#cast)"'),
            box(0, radius, 'fill="url(#light)"'),
            '<g clip-path="url(#edge)">',
            *weave,
            box(
                0, radius, f'fill="none" stroke="{DEEP}" stroke-width="10" opacity="0.55" transform="translate(-2 -3)" filter="url(#dark)"'
            ),
            box(0, radius, f'fill="none" stroke="{LIGHT}" stroke-width="8" opacity="0.7" transform="translate(2 3)" filter="url(#lit)"'),
            '</g>',
            stitches if stitched else '',
            '</svg>\n',
        ]
    )


def lozenges():
    return [
        f'<g transform="{turn} translate(-1500 -1500)"><path d="M0 0H6000" fill="none" stroke="{LIGHT}" stroke-width="9000" stroke-dasharray="40 40" opacity="0.34"/></g>'
        for turn in ('rotate(35)', 'rotate(-35)')
    ]


def bricks():
    """Courses whose joints are set off by half a brick."""
    joints = ''.join(f'M{x} {y}v34' for y in range(-6, 700, 40) for x in range(14 + y // 40 % 2 * 44, 1800, 88))
    return [
        bands(False, DEEP, '0 34 6 0', 0.45),
        f'<path d="{joints}" fill="none" stroke="{DEEP}" stroke-width="6" opacity="0.45"/>',
        bands(False, LIGHT, '0 0 5 35', 0.5),
    ]


CLOTHS = {
    'checked': cloth([bands(True, LIGHT, '32 32', 0.2), bands(False, LIGHT, '32 32', 0.2)]),
    'striped': cloth([bands(True, LIGHT, '26 22 6 22', 0.42)]),
    'lozenges': cloth(lozenges()),
    'plain': cloth([]),
    'bamboo': cloth(
        [bands(True, DEEP, '3 17', 0.4), bands(True, LIGHT, '0 4 5 11', 0.5), bands(False, DEEP, '0 40 4 70', 0.35)],
        radius=18,
        stitched=False,
    ),
    'bricks': cloth(bricks(), radius=20, stitched=False),
    'slate': cloth([], radius=24, stitched=False),
}
for name, text in CLOTHS.items():
    write(ART / f'mats/{name}.svg', text)
write(ART / 'mats/pictures.xml', '<!-- Cloths are cut to size for the kitchens that name them. -->\n<pictures onlyNamed="true" />\n')
