using Orvex;
using QuarnMobile.Ui.GuiElemetns;

namespace Ui.Templates;

/// <summary>Shows whether something is on; the ball rolls over when that changes.</summary>
public sealed class Switch : KelvoBehavior
{
    private const float Seconds = .14f;

    private bool _isOn;

    public bool isOn
    {
        get => _isOn;
        set
        {
            if (_isOn == value)
                return;
            _isOn = value;
            var body = GetOrAdd<SwitchBody>();
            StopProcedures();
            if (isActiveAndEnabled)
                StartProcedure(new Tween(Easings.OutQuad).Play(Seconds, t => body.position = value ? t : 1 - t));
            else
                body.position = value ? 1 : 0;
        }
    }

    protected override void OnDisabled() => GetOrAdd<SwitchBody>().position = _isOn ? 1 : 0;
}
