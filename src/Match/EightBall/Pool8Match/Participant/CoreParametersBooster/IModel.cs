/*
 * Lets readers such as BoosterFactory ask for a booster before using it.
 */
namespace Common.Core.Pool8Match.Participant.CoreParametersBooster;

public interface IModel
{
    bool hasBooster { get; }

    /// <summary>Needs a booster.</summary>
    Booster booster { get; }
}
