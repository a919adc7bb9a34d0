namespace Common.Ui.CueParametersHelpers;

public class ComparisionResult
{
    public AdvantageMode advantageMode;

    /// <summary>How much of the bar of the better cue to fill, from 0 to 1.</summary>
    public float advantageScaledValue;
}
