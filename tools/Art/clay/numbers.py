"""Numbers as short as SVG allows."""


def tenths(v):
    return f'{v:.1f}'.removesuffix('.0')


def hundredths(v):
    return f'{v:.2f}'.rstrip('0').rstrip('.')


def thousandths(v):
    text = f'{v:.3f}'.rstrip('0').rstrip('.')
    return '0' if text == '-0' else text
