/*
 * Rebuilds an int or long goal from its raw form, chosen by the raw goal's type argument; other
 * types and null throw.
 */
namespace QuarnMobile.MathHelpers;

public static class GoalsRetriever
{
    public static IGoal Retrieve(IRawGoal context) => context switch
    {
        RawRawGoal<int> raw => new IntGoal(raw),
        RawRawGoal<long> raw => new LongGoal(raw),
        _ => throw new ArgumentOutOfRangeException(nameof(context)),
    };

    public static IGoal<T> Retrieve<T>(IRawGoal context) => (IGoal<T>)Retrieve(context);
}
