namespace Tobrellan.Game;

public enum PlaceKind
{
    plate,
    pan,
    cup,
    stock,   // portions of one food, counted
    slot,   // an ingredient's box
    prop,   // holds nothing that the frame knows of
}
