namespace QuarnMobile.Platform;

public interface IFpsLimiter
{
    void Limit(int maxFps);
}
