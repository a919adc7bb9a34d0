using Common.Ui.Graphics;
using Orvex;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Takes colour, light and effects from everything below it while it is locked.</summary>
public class LockableWidget : KelvoBehavior
{
    private const float LockedSaturationCoef = .4f;
    private const float LockedBrightnessCoef = .65f;

    private readonly List<Graphic> _graphics = [];
    private readonly List<ParticleSystem> _particleSystems = [];
    private readonly List<ShineEffect> _shineEffects = [];
    private readonly Dictionary<Graphic, DimmingEffect> _dimmed = [];
    private bool _dirty;

    /// <summary>The widget itself unless only a part of it is meant.</summary>
    public Transform viewNode
    {
        get => field ?? transform;
        set;
    }

    /// <summary>Used instead of the usual ones when set.</summary>
    public (float saturation, float brightness)? customLockedCoefs { get; set; }

    public bool isLocked { get; private protected set; }

    protected virtual bool isDimmed => isLocked;

    public void SetLocked(bool value)
    {
        if (isLocked == value)
            return;
        isLocked = value;
        SetDirty();
    }

    protected void SetDirty() => _dirty = true;

    protected virtual bool IsDimmable(Graphic graphic) => true;

    protected virtual void RefreshViewLockedState()
    {
        SwitchEffects(!isDimmed);
        if (isDimmed)
            Dim();
        else
            Restore();
    }

    protected override void OnLateUpdate()
    {
        if (!_dirty)
            return;
        RefreshViewLockedState();
        _dirty = false;
    }

    private void SwitchEffects(bool areOn)
    {
        _particleSystems.Clear();
        _shineEffects.Clear();
        viewNode.sceneObject.GetComponentsInChildren(_particleSystems, true);
        viewNode.sceneObject.GetComponentsInChildren(_shineEffects, true);
        foreach (var particles in _particleSystems)
            particles.sceneObject.SetActive(areOn);
        foreach (var shine in _shineEffects)
            shine.enabled = areOn;
    }

    /// <summary>What has come since the last time is dimmed too, nothing is dimmed twice.</summary>
    private void Dim()
    {
        _graphics.Clear();
        viewNode.sceneObject.GetComponentsInChildren(_graphics, true);
        var (saturation, brightness) = customLockedCoefs ?? (LockedSaturationCoef, LockedBrightnessCoef);
        foreach (var graphic in _graphics)
        {
            if (_dimmed.ContainsKey(graphic) || !IsDimmable(graphic))
                continue;
            var effect = graphic.GetOrAdd<DimmingEffect>();
            effect.SetUp(saturation, brightness);
            effect.enabled = true;
            _dimmed.Add(graphic, effect);
        }
    }

    private void Restore()
    {
        foreach (var effect in _dimmed.Values)
            effect.enabled = false;
        _dimmed.Clear();
    }
}
