using Orvex;
using QuarnMobile.MathHelpers;

namespace Common.Core.Common.Ui.Utilities;

/// <summary>Lets a clip drive the counter beside it.</summary>
public sealed class CounterAnimationProgressSetter : KelvoBehavior
{
    private BaseCounterAnimationWidget _counter = null!;
    private float _previousT;

    /// <summary>From 0 to 1.</summary>
    public float t { get; set; }

    protected override void OnCreated()
    {
        _counter = GetComponent<BaseCounterAnimationWidget>()!;
        _counter.OnFilled += () => t = 0;
    }

    protected override void OnUpdate()
    {
        if (_counter.needForceRefresh || !Floats.Approximately(t, _previousT))
            Apply();
    }

    protected override void OnDisabled() => Apply();

    private void Apply()
    {
        // a clip may end a hair too early
        _previousT = Floats.Approximately(t, 1) ? 1 : t;
        _counter.SetProgress(_previousT);
    }
}
