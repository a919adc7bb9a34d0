namespace QuarnMobile.Monitoring.Profiling;

public interface ICurrentTimeProvider
{
    float currentTime { get; }
}
