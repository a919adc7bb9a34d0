/*
 * Shows the table's picture and fits its layout to the window and the gutter. Prepare applies the
 * layout at once; OnLateUpdate waits until it has stayed the same for SecondsOfRest.
 */
using System.Numerics;
using Art.Table;
using Orvex;

namespace Common.Core.Visualizers.Table;

/// <summary>The table itself. While the window is being resized its picture is stretched; a new one is painted after that.</summary>
public class Pool8Walls(Gutter gutter) : BaseWalls
{
    private const float SecondsOfRest = 0.15f;

    private TablePicture _picture = null!;
    private TableLayout _layout;
    private float _restsSince;

    public TableLook look { get; init; } = TableLook.classic;

    public override Vector2 size => TableShapes.eightBall.outerSize;
    public override Vector3 position => transform.position;

    public override void Prepare() => _picture.layout = _layout = GetLayout();

    protected override Node Build() => new Node("").With<TablePicture>(picture => picture.look = look).As(out _picture);

    protected override void OnLateUpdate()
    {
        var layout = GetLayout();
        if (layout != _layout)
        {
            _layout = layout;
            // Each further change starts the wait again, so nothing is repainted during a steady
            // resize. Unscaled time keeps this independent of the game's speed.
            _restsSince = frame.unscaledTime;
        }
        if (frame.unscaledTime - _restsSince >= SecondsOfRest)
            _picture.layout = _layout;
    }

    /// <summary>
    /// The gutter's visibility is part of the layout, so its appearing or vanishing leads to a new
    /// picture too.
    /// </summary>
    private TableLayout GetLayout()
        => new((int)engine.screenSize.X, (int)engine.screenSize.Y) { hasBallReturn = gutter.isActive };
}
