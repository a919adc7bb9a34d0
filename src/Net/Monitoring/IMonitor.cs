/*
 * Lets a caller either shift a counter by a delta or overwrite it with an absolute value.
 */
namespace QuarnMobile.Network.Monitoring;

/// <summary>Collects the network's counters.</summary>
public interface IMonitor
{
    void Add(MonitorValueType valueType, long delta);
    void Set(MonitorValueType valueType, long value);
}
