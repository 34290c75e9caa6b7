"""The drawings of one city. A name is one of the kit ("tree-fir"), or a form with its words ("terrace brick slate")."""

import os
import re
from typing import NamedTuple, Optional

from city import boulevards, coast, desert, fronts, homes, sights, things, wonders
from city.works import FORMS
from clay.files import write
from map import drawings
from map.drawings import MAP

assert boulevards and coast and desert and fronts and homes and sights and things and wonders  # they fill FORMS


class Piece(NamedTuple):
    text: str
    lights: Optional[str]
    w: float
    h: float
    spots: dict
    kit: Optional[str] = None  # its file, seen from the folder of the map


def read(path):
    return (MAP / path).read_text('utf-8') if path else None


def dimmed(text, tint):
    """Every colour multiplied by the tint."""

    def dim(found):
        return '#' + ''.join(f'{int(found[0][k : k + 2], 16) * int(tint[k : k + 2], 16) // 255:02X}' for k in (1, 3, 5))

    return re.sub(r'#[0-9A-Fa-f]{6}(?=")', dim, text)


def body(text, prefix):
    """What a drawing holds, to be put into another."""
    inner = text[text.index('>') + 1 : text.rindex('</svg>')]
    return inner.replace('id="', f'id="{prefix}').replace('url(#', f'url(#{prefix}')


class Stock:
    def __init__(self, city, folder, tint, lit):
        self.city, self.folder, self.tint, self.lit = city, os.path.join(folder, city), tint, lit
        self.pieces, self.written = {}, set()

    def __getitem__(self, name):
        if name not in self.pieces:
            self.pieces[name] = self.draw(name)
        return self.pieces[name]

    @staticmethod
    def draw(name):
        form, *words = name.split()
        if form not in FORMS:
            file = drawings.find(name)
            return Piece(read(file), read(drawings.lights(name)), *drawings.size(name), drawings.place(name), file)
        site = FORMS[form](*(int(word) if word.isdigit() else word for word in words))
        return Piece(site.text(), site.lights(), site.w, site.h, site.spots)

    def size(self, name):
        return self[name].w, self[name].h

    def keep(self, name, text):
        file = name.replace(' ', '-') + '.svg'
        if file not in self.written:
            self.written.add(file)
            write(os.path.join(self.folder, file), text)
        return f'built/{self.city}/{file}'

    def thing(self, name, called=None):
        """The file of a decoration. Evening and lit windows are painted in: a second layer would double the cost of drawing."""
        piece = self[name]
        if piece.kit and not self.tint and not called:
            return piece.kit
        if (called or name).replace(' ', '-') + '.svg' in self.written:
            return self.keep(called or name, '')
        return self.keep(called or name, self.look(name))

    def look(self, name):
        """A drawing as it is seen at this city's time of day."""
        piece = self[name]
        text = dimmed(piece.text, self.tint) if self.tint else piece.text
        return text.replace('</svg>', body(piece.lights, 'l') + '</svg>') if self.lit and piece.lights else text

    def building(self, name, number):
        """The files of a building and of its lights, which come on when it is opened."""
        piece = self[name]
        if piece.kit:
            return piece.kit, drawings.lights(name) if self.lit else None
        lights = self.keep(f'building-{number}-lights', piece.lights) if self.lit and piece.lights else None
        return self.keep(f'building-{number}', piece.text), lights

    def close(self, recipes):
        """Tells the baker where the drawings stand, and clears away those of earlier runs."""
        lines = '<pictures pivot="foot 14">', '  <drawings match="building-*" pivot="foot 24" />', *recipes, '</pictures>\n'
        write(os.path.join(self.folder, 'pictures.xml'), '\n'.join(lines))
        for file in set(os.listdir(self.folder)) - self.written - {'pictures.xml'}:
            os.remove(os.path.join(self.folder, file))
