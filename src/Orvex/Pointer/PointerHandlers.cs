using System.Numerics;

namespace Orvex;

/// <summary>Lights up under the mouse, which becomes a hand over it.</summary>
public interface IButton
{
    bool isOff => false;
}

/// <summary>Answers in some of its places only: the mouse becomes a hand over them.</summary>
public interface IGrip
{
    bool IsAt(Vector2 screenPoint);
}

public interface IPointerDown
{
    void OnPointerDown(PointerEvent pointer);
}

public interface IPointerUp
{
    void OnPointerUp(PointerEvent pointer);
}

public interface IPointerClick
{
    void OnPointerClick(PointerEvent pointer);
}

public interface IPointerEnter
{
    void OnPointerEnter(PointerEvent pointer);
}

public interface IPointerExit
{
    void OnPointerExit(PointerEvent pointer);
}

public interface IPointerMove
{
    void OnPointerMove(PointerEvent pointer);
}

/// <summary>Told at the press that a drag may follow.</summary>
public interface IPrepareDrag
{
    void OnPrepareDrag(PointerEvent pointer);
}

public interface IBeginDrag
{
    void OnBeginDrag(PointerEvent pointer);
}

public interface IDrag
{
    void OnDrag(PointerEvent pointer);
}

public interface IEndDrag
{
    void OnEndDrag(PointerEvent pointer);
}

public interface IWheel
{
    void OnWheel(Vector2 delta);
}

/// <summary>Lets a component keep pointers from its object and all below it, as a mask does outside its shape.</summary>
public interface IPointerFilter
{
    bool Accepts(Vector2 screenPoint);
}
