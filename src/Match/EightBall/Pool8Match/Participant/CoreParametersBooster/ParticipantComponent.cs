/*
 * Answers from the participant's booster context, where null means no booster.
 */
namespace Common.Core.Pool8Match.Participant.CoreParametersBooster;

public sealed class ParticipantComponent(CoreParametersBoosterContext? context) : IModel
{
    public bool hasBooster => context != null;
    /// <summary>
    /// Throws a NullReferenceException without a context, so check hasBooster first.
    /// </summary>
    public Booster booster => context!.booster;
}
