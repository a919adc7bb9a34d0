using Common.Core.Configuration.Table;
using Common.Core.Visualizers.Shadows;
using Orvex;

namespace Common.Core.Visualizers.Table;

using BallMovingHand = BilliardBall.BallMovingHand;

/// <summary>A table with all that belongs to it.</summary>
public abstract partial class TableVisualizationContainer : KelvoBehavior
{
    private Pockets _pockets = null!;
    private Gutter _gutter = null!;
    private ShadowsGenerator _shadows = null!;
    private BallMovingHand _ballMovingHand = null!;
    private SceneObject _tutorialStaticArrows = null!;

    public abstract BaseWalls walls { get; }
    public Pockets pockets => _pockets;
    public Gutter gutter => _gutter;
    public ShadowsGenerator shadows => _shadows;
    public BallMovingHand ballMovingHand => _ballMovingHand;
    public SceneObject tutorialStaticArrows => _tutorialStaticArrows;
}
