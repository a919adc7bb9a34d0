using System.Diagnostics.CodeAnalysis;
using System.Text;
using Orvex;

/// <summary>Lends text builders to whoever writes texts again and again.</summary>
public static class StringBuilderPool
{
    private const int MaxSize = 10000;

    [ThreadStatic]
    [SuppressMessage("Style", "IDE1006")]
    private static ObjectPool<StringBuilder>? s_Pool;

    private static ObjectPool<StringBuilder> pool => s_Pool ??= new ObjectPool<StringBuilder>(
        static () => new StringBuilder(), onRelease: static builder => builder.Clear(), maxFree: MaxSize);

    public static StringBuilder Get() => pool.Get();

    /// <summary>For a `using`: the builder goes back at its end.</summary>
    public static Handle Get(out StringBuilder builder) => new(builder = Get());

    public static void Release(StringBuilder builder) => pool.Release(builder);

    public readonly struct Handle(StringBuilder builder) : IDisposable
    {
        public void Dispose() => Release(builder);
    }
}
