namespace Common.Core.Components.CueOutOfChargeToShow;

public interface IController
{
    void SetOutOfCharge(bool outOfCharge);

    /// <summary>Once shown, it is not asked for again in this match.</summary>
    void SetShown();
}
