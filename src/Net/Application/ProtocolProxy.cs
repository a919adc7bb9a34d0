/*
 * Implements an interface at run time and passes each call on it, as method and arguments, to the
 * one delegate given to Create, which decides what the call does and returns.
 */
using System.Reflection;

namespace QuarnMobile.Network.Application;

/// <summary>Stands for the calling side of any protocol.</summary>
public class ProtocolProxy : DispatchProxy
{
    private Func<MethodInfo, object?[], object?> _call = null!;

    public static T Create<T>(Func<MethodInfo, object?[], object?> call) where T : class
    {
        var proxy = Create<T, ProtocolProxy>();
        ((ProtocolProxy)(object)proxy)._call = call;
        return proxy;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => _call(targetMethod!, args ?? []);
}
