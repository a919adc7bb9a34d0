using System.Numerics;
using Common.Core.BilliardBall;
using Common.Core.Camera;
using Common.Core.Visualizers.BallHighlights;
using Common.Core.Visualizers.Cue;
using Common.Core.Visualizers.Effects;
using Common.Core.Visualizers.Predict;
using Orvex;
using static Orvex.Nodes;

namespace Common.Core.Presentation;

using Cue = Visualizers.Cue.Cue;
using Table = Visualizers.Table.Table;

/// <summary>The places of all that is seen on and around the table of a match.</summary>
public sealed class MatchStage : KelvoBehavior
{
    private const float CameraHeight = 10;

    private BilliardCamera _billiardCamera = null!;
    private Table _table = null!;
    private Cue _cue = null!;
    private BallViewFactory _ballViewFactory = null!;
    private CueRotationArrows _cueRotationArrows = null!;
    private PredictVisualizer _predictVisualizer = null!;
    private BilliardBallsHighlighter _ballsHighlighter = null!;
    private BallDragHighlights _ballDragHighlights = null!;
    private DragZoneHighlights _dragZoneHighlights = null!;
    private BilliardEffects _effects = null!;
    private BilliardEffects _wordEffects = null!;

    public BilliardCamera billiardCamera => _billiardCamera;
    public Table table => _table;
    public Cue cue => _cue;
    public BallViewFactory ballViewFactory => _ballViewFactory;
    public CueRotationArrows cueRotationArrows => _cueRotationArrows;
    public PredictVisualizer predictVisualizer => _predictVisualizer;
    public BilliardBallsHighlighter ballsHighlighter => _ballsHighlighter;
    public BallDragHighlights ballDragHighlights => _ballDragHighlights;
    public DragZoneHighlights dragZoneHighlights => _dragZoneHighlights;

    /// <summary>Lights on the table.</summary>
    public BilliardEffects effects => _effects;

    /// <summary>Words over it, at places on the screen.</summary>
    public BilliardEffects wordEffects => _wordEffects;

    protected override Node Build() =>
        Box(
            new Node("Camera").As(out _billiardCamera),
            new Node("Table").As(out _table),
            new Node("Balls").As(out _ballViewFactory),
            new Node("Cue").As(out _cue),
            New(out _cueRotationArrows),
            New(out _predictVisualizer),
            New(out _ballsHighlighter),
            New(out _dragZoneHighlights),
            New(out _ballDragHighlights),
            New(() => new BilliardEffects(MatchEffects.CreateTableEffects()), out _effects),
            Box(New(() => new BilliardEffects(MatchEffects.CreateWordEffects()), out _wordEffects)).Name("Words").With<Canvas>())
        .Style(_ => _billiardCamera.transform.localPosition = new Vector3(0, CameraHeight, 0), _ => _billiardCamera.Refit(),
            _ => _ballViewFactory.lighting = () => _table.lighting);
}
