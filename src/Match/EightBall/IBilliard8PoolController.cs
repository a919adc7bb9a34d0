using Client.Core.Analytics;

namespace Client.Core;

public interface IBilliard8PoolController
{
    /// <summary>Takes out the oldest record that waits.</summary>
    IAnalyticEvent ConsumeStepAnalytics();

    void AllowStartMatchCycle();
}
