/*
 * Contract for showing a reaction that is picked by its string key.
 */
namespace Common.Core.Input;

public interface IReactionsController
{
    void ShowReaction(string reactionKey);
}
