/*
 * Gives access to all pockets of a table by their physics id and passes settings on to each of
 * them. Bind must supply the bindings first; until then the list is empty and every lookup by id
 * fails.
 */
using System.Numerics;
using Orvex;

namespace Common.Core.Visualizers.Table;

public sealed class Pockets : KelvoBehavior, IPockets
{
    private PocketBinding[] _pockets = [];

    public PocketsConfig pocketsConfig { get; } = new()
    {
        minFallingVelocityMagnitude = 0.6f,
        fallingToCenterMovementCurve = Curve.Linear(0, 1, 1, 0),
        rotationFallingAngleByEntryAngleCurve = Curve.Linear(0, 0, 1, 1),
        minEntryAngle = 5,
        maxEntryAngle = 60,
        minFallingAngle = 20,
        maxFallingAngle = 160,
    };

    /// <summary>
    /// The table's own code gets the full bindings with pocket and locker; through IPockets only
    /// the narrower interface is seen.
    /// </summary>
    public IReadOnlyList<PocketBinding> pockets => _pockets;

    IReadOnlyList<IPocketBinding> IPockets.pockets => _pockets;

    public int GetPocketsCount() => _pockets.Length;

    public Vector3 GetUnderTablePosition(int pocketId) => Find(pocketId).underTablePosition;

    public Vector3 GetPocketEffectPosition(int pocketId) => Find(pocketId).effectPosition;

    public Vector3 GetPotPocketEffectPosition(int pocketId) => Find(pocketId).potEffectPosition;

    public void Prepare()
    {
        SetTutorialHighlightActive(false);
        foreach (var binding in _pockets)
        {
            binding.pocket.Prepare();
            // Only pockets that can be closed have a locker.
            binding.locker?.Prepare();
        }
    }

    public void SetTutorialHighlightActive(bool isActive)
    {
        foreach (var binding in _pockets)
            binding.pocket.tutorialHighlighterFx.SetActive(isActive);
    }

    public void SetPocketHighlightsColorIndex(Color color)
    {
        // Reaches the disc for called pockets only; the one for calling keeps its mint.
        foreach (var binding in _pockets)
            binding.pocket.pocketHighlighter.SetCalledColor(color);
    }

    internal void Bind(PocketBinding[] bindings) => _pockets = bindings;

    /// <summary>
    /// The id is compared, not used as an index, so the order of bindings doesn't matter. An
    /// unknown id makes First throw.
    /// </summary>
    private Pocket Find(int pocketId) => _pockets.First(binding => binding.id == pocketId).pocket;
}
