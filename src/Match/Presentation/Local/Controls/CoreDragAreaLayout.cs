using System.Numerics;
using Common.Core.UI.InputHandlers;
using Orvex;

namespace Client.Core.Controls;

/// <summary>Lays out the room beside this match's table, and again whenever the window changes.</summary>
public sealed class CoreDragAreaLayout : KelvoBehavior
{
    private DragAreaLayout _layout = null!;
    private Vector2 _screenSize;

    public void Rebuild()
    {
        _screenSize = engine.screenSize;
        var (leftUp, rightBottom) = Billiard.instance.screenTable.GetWallsScreenBorder();
        _layout.Rebuild(leftUp, rightBottom);
    }

    protected override void OnCreated() => _layout = GetOrAdd<DragAreaLayout>();

    // after the camera has fitted the table to the window
    protected override void OnLateUpdate()
    {
        if (_screenSize != engine.screenSize)
            Rebuild();
    }
}
