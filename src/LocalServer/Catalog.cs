using System.Reflection;

namespace LocalServer;

/// <summary>All classes that make up a server, in the order of their names.</summary>
internal sealed class Catalog(IEnumerable<Type> extraTypes)
{
    private readonly Type[] _types =
    [
        .. typeof(Catalog).Assembly.GetTypes().Concat(extraTypes).Where(type => !type.IsAbstract).OrderBy(type => type.Name, StringComparer.Ordinal)
    ];

    public IEnumerable<Type> features => _types.Where(type => type.IsSubclassOf(typeof(Feature)));
    public IEnumerable<Type> services => _types.Where(type => type.IsSubclassOf(typeof(Service)));
    public IEnumerable<Type> contentFiles => _types.Where(type => type.IsDefined(typeof(ContentFileAttribute)));
}
