"""City maps from their descriptions: city [NAME] [folder]; without a name all of them

    Reads content/art/map/cities/NAME.json and writes, into content/art/map/built unless told:
        NAME-ground.svg    sea, coast, roads, pavements and the level path; baked to tiles
        NAME-layout.json   places of level buttons, buildings, decorations and living things, ship routes, reward points
        NAME/              the drawings that only this city has
        ShipPath.json      the ship's routes of all cities whose layouts lie there
        pictures.xml       their grounds, for the baker
    and the names of all sights into content/ui/Map/Buildings/texts.json.

The description is explained in content/art/map/README.md. Equal descriptions give equal maps: the name is the random seed.
"""

import json
import sys
from pathlib import Path

from city.ground import paint
from city.layout import layout
from city.town import Town
from city.voyage import ship_paths
from clay.files import CONTENT, write
from map.drawings import MAP

FIRST_NAME = 207000
SIGHTS = [0, 5, 6, 6] + [8] * 4 + [12] * 8  # how many of the names each city may take
GROUND_PIXELS = 21e6  # a larger city has a softer ground, and so takes hardly more memory


def read(path):
    """A description, with its `restaurants` and `sights` put in a row as `buildings`."""
    d = json.loads(Path(path).read_text('utf-8'))
    if 'buildings' in d:
        return d
    restaurants, sights = iter(d['restaurants']), enumerate(d['sights'], FIRST_NAME + sum(SIGHTS[: d['city'] - 1]))
    d['buildings'] = []
    for number in range(1, len(d['restaurants']) + len(d['sights']) + 1):
        if number in d['restaurants_at']:
            art, sign, *more = next(restaurants)
            building = dict(kind='restaurant', art=art, sign=sign)
        else:
            name, (art, en, zh, *more) = next(sights)
            building = dict(kind='landmark', art=art, name=name, called=dict(en=en, zh=zh))
        d['buildings'].append({'id': number, **building, **(more[0] if more else {})})
    return d


def pictures(cities):
    yield '<pictures onlyNamed="true">'
    for city in cities:
        name, scale = f'{city["name"]}-ground', min(1, round((GROUND_PIXELS / city['width'] / city['height']) ** 0.5, 1))
        yield f'  <picture name="{name}" draw="{name}" tiles="1000" scale="{scale:g}" quality="86" />'
        for b in city['buildings']:
            if b['picture'].startswith(f'built/{city["name"]}-'):
                yield '  <picture name="{0}" draw="{0}" pivot="foot 24" />'.format(Path(b['picture']).stem)
    yield '</pictures>'


def posters(buildings):
    """A poster is a restaurant with the dish on its sign."""
    for b in (b for b in buildings if b['shop']):
        x, y, w = b['signAt']
        yield f'  <picture name="poster-{b["shop"]}" pivot="centre">'
        yield f'    <layer draw="map/{b["picture"].removesuffix(".svg")}" pivot="origin" />'
        yield f'    <layer ready="{b["sign"]}" fit="{w} {w}" at="{x:g} {y:g}" />'
        yield '  </picture>'


def names(descriptions):
    sights = sorted((b['name'], b['called']) for d in descriptions for b in d['buildings'] if 'called' in b)
    return '{\n' + ',\n'.join(f'  "{number}": {json.dumps(called, ensure_ascii=False)}' for number, called in sights) + '\n}\n'


def make(name, folder):
    city = Town(read(MAP / 'cities' / f'{name}.json'), folder)
    ground, waves = paint(city)
    ground.save(folder / f'{name}-ground.svg')
    laid_out = layout(city, waves)
    write(folder / f'{name}-layout.json', json.dumps(laid_out, separators=(',', ':')))
    city.stock.close(posters(laid_out['buildings']))
    print(f'{name}: {len(city.items)} decorations, {city.step:.0f} units between levels')


def main(name='all', elsewhere=None):
    folder, described = Path(elsewhere or MAP / 'built'), sorted((MAP / 'cities').glob('*.json'))
    folder.mkdir(parents=True, exist_ok=True)
    for one in [path.stem for path in described] if name == 'all' else name.split(','):
        make(one, folder)
    cities = sorted((json.loads(path.read_text()) for path in folder.glob('*-layout.json')), key=lambda city: city['city'])
    write(folder / 'ShipPath.json', json.dumps(ship_paths(cities), indent=2) + '\n')
    write(folder / 'pictures.xml', '\n'.join(pictures(cities)) + '\n')
    if not elsewhere:
        write(CONTENT / 'ui/Map/Buildings/texts.json', names(map(read, described)))


if __name__ == '__main__':
    main(*sys.argv[1:3])
