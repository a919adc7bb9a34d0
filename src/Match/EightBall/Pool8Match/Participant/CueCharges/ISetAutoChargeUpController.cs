namespace Common.Core.Pool8Match.Participant.CueCharges;

public interface ISetAutoChargeUpController
{
    /// <summary>Switched on, it charges an empty cue at once.</summary>
    void SetAutoChargeUp(bool isAutoChargeUp);
}
