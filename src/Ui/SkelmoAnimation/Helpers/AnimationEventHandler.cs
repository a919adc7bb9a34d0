namespace QuarnMobile.SkelmoAnimation.Helpers;

/// <summary>Remembers for a process that an event of an animation came.</summary>
public sealed class AnimationEventHandler
{
    private bool _isTriggered;

    public bool isTriggered => _isTriggered;

    public void Trigger() => _isTriggered = true;
}
