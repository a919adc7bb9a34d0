namespace QuarnMobile.ConfigLoader;

public interface IConfigLoader<T>
{
    T Load();
    DateTime GetSourceLastUpdateUtc();

    /// <summary>The minimum until the first load that succeeded.</summary>
    DateTime GetLastLoadUtc();
}
