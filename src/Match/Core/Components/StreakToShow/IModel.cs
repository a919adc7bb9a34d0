/*
 * Null means that no count is set, which differs from zero.
 */
namespace Common.Core.Components.StreakToShow;

public interface IModel
{
    int? streaksCount { get; }
}
