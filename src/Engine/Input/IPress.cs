namespace Tobrellan.Engine;

/// <summary>Hears presses on its object or on what lies below it. The release always follows, wherever the finger is by then.</summary>
public interface IPress
{
    void OnPress(PointerData pointer);

    void OnRelease(PointerData pointer);
}

public interface IClick
{
    void OnClick(PointerData pointer);
}

/// <summary>Hears a finger that moved 10 units or more from where it was pressed.</summary>
public interface IDrag
{
    void OnDragBegin(PointerData pointer);

    void OnDrag(PointerData pointer);

    void OnDragEnd(PointerData pointer);
}

/// <summary>Hears the mouse come and go.</summary>
public interface IHover
{
    void OnEnter(PointerData pointer);

    void OnLeave(PointerData pointer);
}

/// <summary>Hears that a finger rests on it or on something within it, dragging or not.</summary>
interface IGrab
{
    void OnGrab(PointerData pointer);

    void OnLetGo(PointerData pointer);
}

/// <summary>Scrolls under the mouse wheel.</summary>
interface IWheel
{
    void OnWheel(float notches);
}
