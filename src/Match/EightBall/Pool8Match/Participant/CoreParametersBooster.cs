/*
 * Wraps a booster that may be missing, so that callers ask hasBooster instead of testing the
 * context for null.
 */
namespace Common.Core.Pool8Match.Participant.CoreParametersBooster;

public interface IModel
{
    bool hasBooster { get; }

    /// <summary>Needs a booster.</summary>
    Booster booster { get; }
}

public sealed class ParticipantComponent(CoreParametersBoosterContext? context) : IModel
{
    public bool hasBooster => context != null;
    /// <summary>
    /// Throws a NullReferenceException when hasBooster is false.
    /// </summary>
    public Booster booster => context!.booster;
}
