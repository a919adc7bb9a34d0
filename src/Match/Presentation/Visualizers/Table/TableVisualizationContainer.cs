/*
 * Exposes the parts of a built table to the scene. The backing fields are null until Build fills
 * them, so the properties are of use only on a built table. Subclasses must supply the walls, and
 * may replace the look and the lighting.
 */
using Art.Table;
using Common.Core.Visualizers.Shadows;
using Orvex;

namespace Common.Core.Visualizers.Table;

using BallMovingHand = BilliardBall.BallMovingHand;
using BallsLightingConfig = BilliardBall.BallsLightingConfig;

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

    /// <summary>
    /// TablePainting reads this from the loaded resource without instantiating it, so an override
    /// should not depend on a running match.
    /// </summary>
    public virtual TableLook look => TableLook.classic;

    /// <summary>How this table's lamp falls on its balls.</summary>
    public virtual BallsLightingConfig lighting => BallsLightingConfig.club;
    public BallMovingHand ballMovingHand => _ballMovingHand;
    public SceneObject tutorialStaticArrows => _tutorialStaticArrows;
}
