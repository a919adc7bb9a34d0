/*
 * Tells which of two compared values has the advantage, or that neither has.
 */
namespace Common.Ui.CueParametersHelpers;

public enum AdvantageMode
{
    First,
    Equal,
    Second,
}
