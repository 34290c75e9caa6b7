"""A pictures.xml for each folder of drawings: they become the sprites that the game asks for."""

from clay.files import ART, write

HOME = '../../../Assets/Home'
ICON, ROOM_ICON = (230, 180), (620, 520)
FIRST_ROOMS = {1: 1, 2: 11, 3: 21}  # a floor's ship is baked with its first room


def save(folder, lines, more=''):
    write(
        ART / 'yacht' / folder / 'pictures.xml',
        f'<!-- Written by tools/Art/redraw yacht -->\n<pictures onlyNamed="true"{more}>\n'
        + ''.join(f'  {line}\n' for line in lines)
        + '</pictures>\n',
    )


def whole(name, draw, more=''):
    return f'<picture name="{name}" draw="yacht/{draw}" pivot="origin"{more} />'


def cut_out(name, item, look, fit):
    x, y, w, h = item['icon']
    k = min(fit[0] / w, fit[1] / h)
    size = fit if fit == ICON else (w * k, h * k)  # icons are all of one size
    return (
        f'<picture name="{name}" size="{size[0]:.0f} {size[1]:.0f}" clip="box">'
        f'<layer draw="yacht/{look["draw"]}" pivot="origin" grow="{k:.3f}" at="{-(x + w / 2) * k:.0f} {-(y + h / 2) * k:.0f}" /></picture>'
    )


def emblem(room):
    """The item that stands for a room."""
    return next((item for item in room['items'] if room['key'] == 'foredeck' and item['name'] == 'parasol'), room['items'][0])


def room_pictures(room):
    own, static = f'{HOME}/HomeRes{room["id"]}/Texture', f'{HOME}/HomeRes/Texture/Static/Room{room["id"]}'
    bare = static if 2 <= room['id'] <= 10 else f'{own}/Skin'
    for part in room['shell']:
        yield whole(f'{static}/shell-{part["z"]}', part['draw'], ' scale="0.25"' if part['z'] else '')
    for item in room['items']:
        yield whole(f'{bare}/{item["name"]}', item['before']['draw'] if item['before'] else 'nothing')
    for item in room['items']:
        for look in item['skins']:
            name = f'{item["name"]}_{look["skin"]}'
            yield whole(f'{own}/Skin/{name}', look['draw'])
            yield cut_out(f'{own}/Icons/{name}', item, item['before'] if look['draw'] == 'nothing' else look, ICON)
    item = emblem(room)
    yield cut_out(f'../../../Assets/Extend/Texture/RoomPassIcon/RoomPassIcon/{room["id"]}', item, item['skins'][0], ROOM_ICON)
    if room['id'] > 1:
        yield cut_out(f'{HOME}/HomeRes/Texture/HomeTask/{4000001 + room["id"] * 1000}', item, item['skins'][0], ICON)


def ship_pictures(yacht, flag_pictures, tile):
    for floor in yacht['floors']:
        for part, scale in (('backdrop', 0.5), ('ship', 0.75), ('cover', 0.5)):
            yield whole(f'{HOME}/HomeRes{FIRST_ROOMS[floor["floor"]]}/Ship/{part}', floor[part]['draw'], f' tiles="{tile}" scale="{scale}"')
        # For the view of the whole ship, where the squares would be a hundred tiny pictures.
        for part in ('backdrop', 'ship'):
            yield whole(f'{HOME}/HomeRes{FIRST_ROOMS[floor["floor"]]}/Ship/{part}-far', floor[part]['draw'], ' scale="0.3"')
        yield whole(f'cloud-{floor["hour"]}', f'ship/cloud-{floor["hour"]}')
    for colour in ('honey', 'tomato', 'sea'):
        yield f'<each n="0..{flag_pictures - 1}">' + whole(f'flag-{colour}-{{n}}', f'ship/flag-{colour}-{{n}}', ' scale="0.6"') + '</each>'
    yield whole('wash', 'ship/wash', ' scale="0.28"')
    yield whole('gleams', 'ship/gleams', ' scale="0.4"')
    for name in ('ripple', 'closed-cabin', 'drop', 'ring', 'ring-track', 'roller'):
        yield whole(name, f'ship/{name}')
    yield whole('water', yacht['water']['draw'], ' scale="2"')


def write_all(yacht, flag_pictures, tile):
    for room in yacht['rooms']:
        save(room['key'], room_pictures(room), ' quality="85" alone="true"')
    save('ship', ship_pictures(yacht, flag_pictures, tile), ' quality="85"')
