/*
 * Lets readers see the level index but not set it.
 */
namespace Common.Core.Components.AccountProgress;

public interface IModel
{
    int levelIndex { get; }
}
