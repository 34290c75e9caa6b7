"""The writer under every manner."""

from clay.files import write


class Drawing:
    """Definitions and a body. A manner adds its volumes, and `text`, which puts the file together."""

    def __init__(self):
        self.defs, self.body, self.shared, self.count = [], [], {}, 0

    def add(self, text):
        self.body.append(text)
        return self

    def end(self):
        """Closes a group."""
        return self.add('</g>')

    def id(self, prefix):
        self.count += 1
        return f'{prefix}{self.count}'

    def define(self, key, prefix, text):
        """One definition for equal keys, or a new one without a key; `text` gets the new id."""
        if key is None or key not in self.shared:
            self.shared[key] = self.id(prefix)
            self.defs.append(text(self.shared[key]))
        return f'url(#{self.shared[key]})'

    def clip(self, path, key=None):
        return self.define(key, 'c', lambda i: f'<clipPath id="{i}"><path d="{path}"/></clipPath>')

    def gaussian(self, key, area, deviation):
        return self.define(key, 'b', lambda i: f'<filter id="{i}" {area}><feGaussianBlur stdDeviation="{deviation}"/></filter>')

    def save(self, path):
        write(path, self.text())


def stops(rows, number=str):
    """The stops of a gradient from rows of offset, colour and perhaps opacity."""

    def stop(offset, colour, opacity=None):
        thin = '' if opacity is None else f' stop-opacity="{number(opacity)}"'
        return f'<stop offset="{number(offset)}" stop-color="{colour}"{thin}/>'

    return ''.join(stop(*row) for row in rows)
