namespace Common.Ui.Buttons;

/// <summary>Stands for the latch of a button that may be replaced by another one.</summary>
public sealed class ClickRegistratorProxy : IClickRegistrator
{
    private IClickRegistrator? _target;

    public bool isClicked => _target is { isClicked: true };

    public void ResetClicked() => _target?.ResetClicked();

    /// <summary>Clicks made before, on either button, don't count.</summary>
    public void SetTarget(IClickRegistrator target)
    {
        ResetClicked();
        target.ResetClicked();
        _target = target;
    }

    public void ResetTarget()
    {
        ResetClicked();
        _target = null;
    }
}
