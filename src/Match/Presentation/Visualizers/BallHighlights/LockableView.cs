/*
 * Dims every visual found below viewNode while locked and gives the colours back afterwards.
 * SetLocked only notes a change; the next late update carries it out, so several switches in one
 * frame lead to a single pass. The _unlockedColors dictionary holds the colours from before
 * dimming and is emptied on unlocking.
 */
using Orvex;

namespace Common.Core.Visualizers.BallHighlights;

/// <summary>Takes colour and light out of everything below an object while it is locked.</summary>
public sealed class LockableView : KelvoBehavior
{
    private const float SaturationCoef = 0.4f;
    private const float BrightnessCoef = 0.65f;

    private readonly Dictionary<Visual, Color> _unlockedColors = [];
    private readonly List<Visual> _found = [];
    private bool _dirty;

    public SceneObject? viewNode { get; set; }

    /// <summary>Used instead of the usual ones when set.</summary>
    public (float saturation, float brightness)? customLockedCoefs { get; set; }

    public bool isLocked { get; private set; }

    public void SetLocked(bool locked)
    {
        if (isLocked == locked)
            return;
        isLocked = locked;
        _dirty = true;
    }

    protected override void OnLateUpdate()
    {
        if (!_dirty)
            return;
        _dirty = false;
        // The request is already used up here, so viewNode has to be set before this update runs.
        if (viewNode == null)
            return;
        if (isLocked)
            Lock(viewNode);
        else
            Unlock();
    }

    private void Lock(SceneObject view)
    {
        var (saturation, brightness) = customLockedCoefs ?? (SaturationCoef, BrightnessCoef);
        _found.Clear();
        view.GetComponentsInChildren(_found, true);
        // TryAdd fails for a visual that is already dimmed, so locking again after a quick unlock
        // and lock neither dims it twice nor stores the dimmed colour as its own.
        foreach (var visual in _found)
            if (_unlockedColors.TryAdd(visual, visual.color))
                visual.color = Dim(visual.color, saturation, brightness);
    }

    private void Unlock()
    {
        foreach (var (visual, color) in _unlockedColors)
            if (!visual.isDestroyed)
                visual.color = color.WithAlpha(visual.color.a);
        _unlockedColors.Clear();
    }

    /// <summary>The brightest channel is the value; less saturation brings the others nearer to it.</summary>
    private static Color Dim(Color color, float saturation, float brightness)
    {
        // With the usual coefficients (1, 0.5, 0) becomes (0.65, 0.52, 0.39): green, for instance,
        // is (1 - 0.5 * 0.4) * 0.65. Alpha is left alone.
        var value = MathF.Max(color.r, MathF.Max(color.g, color.b));
        return new Color(Channel(color.r), Channel(color.g), Channel(color.b), color.a);

        float Channel(float channel) => (value - (value - channel) * saturation) * brightness;
    }
}
