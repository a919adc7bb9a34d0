namespace QuarnMobile.Ui.MenuSystem.DependenciesInjector;

public sealed class Builder
{
    private readonly Dictionary<Type, object> _injections = [];

    public Builder RegisterInjection<T>(T injection) where T : notnull
    {
        _injections.Add(typeof(T), injection);
        return this;
    }

    public IController Build() => new Injector(_injections);
}
