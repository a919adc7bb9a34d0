namespace Orvex;

/// <summary>While it is on, a player who closes the window may be asked something first. The last one to come on decides.</summary>
public sealed class CloseGuard : KelvoBehavior
{
    /// <summary>False when there is nothing to ask, or the question is seen already: then the window closes.</summary>
    public Func<bool> ask { get; set; } = static () => false;

    protected override void OnEnabled() => engine.closeGuards.Add(this);

    protected override void OnDisabled() => engine.closeGuards.Remove(this);
}
