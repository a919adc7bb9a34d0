namespace QuarnMobile.MathHelpers;

public interface IGoal
{
    bool achieved { get; }
    bool started { get; }
    float normalizedProgress { get; }

    IGoal ApplyDelta(IDelta delta);
    IRawGoal GetRaw();
    string TargetValueToString();
}

public interface IGoal<T> : IGoal
{
    T currentValue { get; }
    T targetValue { get; }

    /// <summary>Adds as much of the progress as the goal can take, which <paramref name="appliedDelta"/> tells.</summary>
    IGoal<T> AddProgress(T progress, out Delta<T> appliedDelta);
}
