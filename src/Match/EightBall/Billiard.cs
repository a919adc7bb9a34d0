#pragma warning disable CS0067, CS0649 // raised and set by what lands next
using System.Diagnostics.CodeAnalysis;
using Common.Core;
using Common.Core.BilliardBall;
using Common.Core.Camera;
using Common.Core.Visualizers.Cue;
using Common.Core.Visualizers.Table;
using Orvex;

namespace Client.Core;

/// <summary>
/// The root of every table that is played on the device. Whoever enters a match sets the parameters, then loads its scene.
/// </summary>
public sealed partial class Billiard : KelvoBehavior
{
    /// <summary>Those of the next table, which takes them.</summary>
    [ThreadStatic]
    [SuppressMessage("Style", "IDE1006")]
    public static IBilliardParameters? billiardParameters;

    [ThreadStatic]
    private static Billiard? _instance;

    private readonly LocksContainer _localPlayerInputLock = new();
    private ITable _table = null!;
    private Transform _tableTransform = null!;
    private ICue _cue = null!;
    private IBallViewFactory _ballViewFactory = null!;
    private IBilliardCamera _billiardCamera = null!;

    /// <summary>The live table, or none.</summary>
    public static Billiard instance => _instance!;
}
