/*
 * Decides whether the out-of-charge notice is due: the cue must be out of charge and the notice
 * not yet shown.
 */
namespace Common.Core.Components.CueOutOfChargeToShow;

public interface IModel
{
    bool needShow { get; }
}

public interface IController
{
    void SetOutOfCharge(bool outOfCharge);

    /// <summary>Once shown, it is not asked for again in this match.</summary>
    void SetShown();
}

public sealed class Component(bool outOfCharge) : IModel, IController
{
    private bool _outOfCharge = outOfCharge;
    /// <summary>
    /// Nothing sets this back, so running out again later leaves needShow false.
    /// </summary>
    private bool _wasShown;

    public bool needShow => _outOfCharge && !_wasShown;

    public void SetOutOfCharge(bool outOfCharge) => _outOfCharge = outOfCharge;

    public void SetShown() => _wasShown = true;
}
