/*
 * Holds an optional streak count, null until the first Set. Passing null empties it again, and no
 * event tells of either.
 */
namespace Common.Core.Components.StreakToShow;

public interface IModel
{
    int? streaksCount { get; }
}

public interface IController
{
    void Set(int? streaksCount);
}

public sealed class Component : IModel, IController
{
    public int? streaksCount { get; private set; }

    public void Set(int? streaksCount) => this.streaksCount = streaksCount;
}
