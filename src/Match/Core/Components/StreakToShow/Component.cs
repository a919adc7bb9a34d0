/*
 * Keeps the last streak count given, null until the first Set.
 */
namespace Common.Core.Components.StreakToShow;

public sealed class Component : IModel, IController
{
    public int? streaksCount { get; private set; }

    public void Set(int? streaksCount) => this.streaksCount = streaksCount;
}
