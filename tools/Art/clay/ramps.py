"""The palette: light, base and deep of each colour. The game recolours by these exact values."""

PALETTE = dict(
    cream=('#FFF8EA', '#FBE8C8', '#E8C79A'),
    honey=('#FFD978', '#FFB52E', '#E08A12'),
    tomato=('#FF8A70', '#F0523D', '#B92C3A'),
    leaf=('#9BE07A', '#4FB35A', '#2A7F55'),
    sea=('#8FE0F0', '#35A9D8', '#2269A8'),
    plum=('#C79BE8', '#8A55C0', '#5A2F8C'),
    rose=('#FFB3C7', '#F2688F', '#B83A70'),
    wood=('#E2A66B', '#B9743E', '#7C4526'),
    steel=('#F2F5FA', '#C3CCDB', '#7D89A3'),
)
SHADE = '#3a1d4d'  # plum of every shadow
