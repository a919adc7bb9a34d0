/*
 * Takes the count to show, or null for none.
 */
namespace Common.Core.Components.StreakToShow;

public interface IController
{
    void Set(int? streaksCount);
}
