namespace QuarnMobile.Ui.AnimationController.Logic;

/// <summary>Tells the current state that the object comes on or goes off.</summary>
public sealed class ActivityTrigger
{
    public event Action? onEnable;
    public event Action? onDisable;

    public void FireOnEnable() => onEnable?.Invoke();

    public void FireOnDisable() => onDisable?.Invoke();
}
